import { isPhone } from '#/phone/platform.ts'

export const onKeyboard = async (listeners: { shown: () => void; hidden: () => void }) => {
  if (!isPhone) return
  const { Keyboard } = await import('@capacitor/keyboard')
  await Keyboard.addListener('keyboardDidShow', listeners.shown)
  await Keyboard.addListener('keyboardDidHide', listeners.hidden)
}
