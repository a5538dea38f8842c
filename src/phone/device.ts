import { registerPlugin } from '@capacitor/core'
import type { DevicePlugin } from '@capacitor/device'
import { isPhone } from '#/phone/platform.ts'

const device = registerPlugin<DevicePlugin>('Device')

/** The id under which the backend keeps what belongs to this phone. */
export const getDeviceId = async () => (isPhone ? (await device.getId()).identifier : 'browser')
