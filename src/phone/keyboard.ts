/*
 * Tells its caller when the phone's keyboard has appeared or gone, through two plugin listeners;
 * in a browser it returns without registering any.
 */
import { registerPlugin } from '@capacitor/core'
import type { KeyboardPlugin } from '@capacitor/keyboard'
import { isPhone } from '#/phone/platform.ts'

const keyboard = registerPlugin<KeyboardPlugin>('Keyboard')

export const onKeyboard = async (listeners: { shown: () => void; hidden: () => void }) => {
  if (!isPhone) return
  await keyboard.addListener('keyboardDidShow', listeners.shown)
  await keyboard.addListener('keyboardDidHide', listeners.hidden)
}
