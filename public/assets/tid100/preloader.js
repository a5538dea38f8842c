/*
 * Starts the shared loading screen in red, cycling through three paler tints.
 */
import { preload } from '../preloader.js'

preload('#ff0000', ['#FFD3AB', '#FF606E', '#FFC9DF'])
