import { copyFile, mkdir, readFile, writeFile } from 'node:fs/promises'
import { edit } from './edit.ts'
import { drawPictures } from './pictures.ts'
import { ios, type PhoneApp } from './settings.ts'

const app = 'ios/App/App'
const project = 'ios/App/App.xcodeproj/project.pbxproj'

const plist = (entries: string) => `<?xml version="1.0" encoding="UTF-8"?>
<!DOCTYPE plist PUBLIC "-//Apple//DTD PLIST 1.0//EN" "http://www.apple.com/DTDs/PropertyList-1.0.dtd">
<plist version="1.0">
<dict>
${entries}
</dict>
</plist>
`
const text = (key: string, value: string) => `\t<key>${key}</key>\n\t<string>${value}</string>`
const list = (key: string, values: string[]) =>
  `\t<key>${key}</key>\n\t<array>${values.map((value) => `<string>${value}</string>`).join('')}</array>`

/** Hands the phone's answer about push messages on to the plugin. */
const pushMethods = `
    func application(_ application: UIApplication, didRegisterForRemoteNotificationsWithDeviceToken deviceToken: Data) {
        NotificationCenter.default.post(name: .capacitorDidRegisterForRemoteNotifications, object: deviceToken)
    }

    func application(_ application: UIApplication, didFailToRegisterForRemoteNotificationsWithError error: Error) {
        NotificationCenter.default.post(name: .capacitorDidFailToRegisterForRemoteNotifications, object: error)
    }

    func application(_ application: UIApplication, didReceiveRemoteNotification userInfo: [AnyHashable: Any],
                     fetchCompletionHandler completionHandler: @escaping (UIBackgroundFetchResult) -> Void) {
        NotificationCenter.default.post(name: Notification.Name("didReceiveRemoteNotification"),
                                        object: completionHandler, userInfo: userInfo)
    }
`

/** Why the plugins read the times of files and the app's own preferences; the store asks. */
const reasons = { FileTimestamp: 'C617.1', UserDefaults: 'CA92.1' }
const privacy = plist(`	<key>NSPrivacyAccessedAPITypes</key>
	<array>
${Object.entries(reasons)
  .map(
    ([kind, reason]) =>
      `<dict>${text('NSPrivacyAccessedAPIType', `NSPrivacyAccessedAPICategory${kind}`)}\n${list('NSPrivacyAccessedAPITypeReasons', [reason])}</dict>`,
  )
  .join('\n')}
	</array>`)

/** Lists a file in the project wherever the template lists its configuration, so that it is packed into the app. */
const packFile = async (name: string, id: string) => {
  const lines = (await readFile(project, 'utf8')).split('\n')
  const packed = lines.flatMap((line) =>
    line.includes('capacitor.config.json')
      ? [
          line,
          line
            .replaceAll('capacitor.config.json', name)
            .replaceAll('50379B2', id)
            .replace('text.json', 'text.plist.xml'),
        ]
      : line,
  )
  await writeFile(project, packed.join('\n'))
}

/** What the app may do by its signature. Either takes a paid team: an app that does neither can be signed without one. */
export const entitlements = ({ linkHost, pushFiles, isProduction }: PhoneApp) =>
  plist(
    [
      pushFiles.ios && text('aps-environment', isProduction ? 'production' : 'development'),
      linkHost && list('com.apple.developer.associated-domains', [`applinks:${linkHost}`]),
    ]
      .filter(Boolean)
      .join('\n'),
  )

/** Hands on the message whose tap has started the app, as the template does with links. */
const startingMessage = `
        if let response = connectionOptions.notificationResponse,
           let page = window?.rootViewController as? CAPBridgeViewController {
            page.loadViewIfNeeded()
            page.bridge?.notificationRouter.userNotificationCenter(.current(), didReceive: response) {}
        }
`

/** Test folders that packages declare but don't bring, for which Xcode may refuse them. */
const missingFolders = [
  '@capacitor-community/file-opener/ios/PluginTests',
  '@capgo/capacitor-inappbrowser/ios/Tests/InAppBrowserPluginTests',
]

/** Makes the template's project ours. */
export const finishIos = async (phoneApp: PhoneApp) => {
  const { tenantId, version, buildNumber, pushFiles, isProduction } = phoneApp
  const entries = [
    ...Object.entries(ios.usage).map(([key, value]) => text(key, value)),
    // The app encrypts by the phone's own means only, which the store would ask about at each upload.
    '\t<key>ITSAppUsesNonExemptEncryption</key>\n\t<false/>',
    list('UIBackgroundModes', ['remote-notification']),
    // While developing, the backend is a computer on the desk that speaks plain HTTP.
    ...(isProduction
      ? []
      : ['\t<key>NSAppTransportSecurity</key>\n\t<dict><key>NSAllowsLocalNetworking</key><true/></dict>']),
  ]
  await edit(`${app}/Info.plist`, { '</dict>\n</plist>': `${entries.join('\n')}\n</dict>\n</plist>` })

  await writeFile(`${app}/App.entitlements`, entitlements(phoneApp))
  await edit(project, {
    'CODE_SIGN_STYLE = Automatic;':
      'CODE_SIGN_ENTITLEMENTS = App/App.entitlements;\n\t\t\t\tCODE_SIGN_STYLE = Automatic;',
    'MARKETING_VERSION = 1.0;': `MARKETING_VERSION = ${version};`,
    'CURRENT_PROJECT_VERSION = 1;': `CURRENT_PROJECT_VERSION = ${buildNumber};`,
    'IPHONEOS_DEPLOYMENT_TARGET = 15.0;': `IPHONEOS_DEPLOYMENT_TARGET = ${ios.deploymentTarget};`,
  })

  await writeFile(`${app}/PrivacyInfo.xcprivacy`, privacy)
  await packFile('PrivacyInfo.xcprivacy', '50379C1')
  if (pushFiles.ios) {
    await copyFile(pushFiles.ios, `${app}/GoogleService-Info.plist`)
    await packFile('GoogleService-Info.plist', '50379C2')
  }
  const delegate = await readFile(`${app}/AppDelegate.swift`, 'utf8')
  await writeFile(`${app}/AppDelegate.swift`, delegate.replace(/\}\s*$/, `${pushMethods}}\n`))
  const sceneStarts = 'SceneDelegateProxy.shared.scene(scene, willConnectTo: session, options: connectionOptions)\n'
  await edit(`${app}/SceneDelegate.swift`, {
    'import Capacitor\n': 'import Capacitor\nimport UserNotifications\n',
    [sceneStarts]: sceneStarts + startingMessage,
  })
  for (const folder of missingFolders) await mkdir(`node_modules/${folder}`, { recursive: true })
  await drawPictures(`${app}/Assets.xcassets`, tenantId)
}
