import { DevicePlatform } from '#/lib/enumerations.ts'
import { onKeyboard } from '#/phone/keyboard.ts'
import { getDevicePlatform } from '#/phone/platform.ts'

const id = 'placeholder'

/** On Android the keyboard covers the page: some room below the screen lets the field in use scroll above it. */
export const keepFieldsAboveKeyboard = () =>
  onKeyboard({
    shown: () => {
      if (getDevicePlatform() !== DevicePlatform.android || document.getElementById(id)) return
      const room = Object.assign(document.createElement('div'), { id })
      room.style.height = '15rem'
      document.querySelector('.feature')?.append(room)
    },
    hidden: () => document.getElementById(id)?.remove(),
  })
