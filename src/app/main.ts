/*
 * Begins the start-up without giving it anything to draw, and doesn't wait for its promise.
 */
import { startUp } from '#/app/startUp.ts'

void startUp()
