/*
 * Starts the shared loading screen in white, so its colour cycle is invisible.
 */
import { preload } from '../preloader.js'

preload('#fff', ['#FFF', '#FFF', '#FFF'])
