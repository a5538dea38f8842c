import { copyFile, writeFile } from 'node:fs/promises'
import { edit } from './edit.ts'
import { drawPictures } from './pictures.ts'
import { android, type PhoneApp } from './settings.ts'

const main = 'android/app/src/main'
const internet = '<uses-permission android:name="android.permission.INTERNET" />'

const linkFilter = (host: string) => `
            <intent-filter android:autoVerify="true">
                <action android:name="android.intent.action.VIEW" />
                <category android:name="android.intent.category.DEFAULT" />
                <category android:name="android.intent.category.BROWSABLE" />
                <data android:scheme="https" android:host="${host}" />
            </intent-filter>
        </activity>`

/** Since Android 12, `allowBackup` no longer keeps the data from moving to a new phone. */
const extractionRules = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
    <device-transfer>
${['root', 'file', 'database', 'sharedpref', 'external'].map((domain) => `        <exclude domain="${domain}" />`).join('\n')}
    </device-transfer>
</data-extraction-rules>
`

/** Makes the template's project ours. */
export const finishAndroid = async ({ tenantId, linkHost, pushFiles, isProduction }: PhoneApp) => {
  await edit(`${main}/AndroidManifest.xml`, {
    [internet]: android.permissions.map((name) => internet.replace('INTERNET', name)).join('\n    '),
    // A backup would bring back the encrypted tokens without the key that reads them. While developing, the backend is
    // a computer on the desk that speaks plain HTTP.
    'android:allowBackup="true"': [
      'android:allowBackup="false"',
      'android:dataExtractionRules="@xml/data_extraction_rules"',
      ...(isProduction ? [] : ['android:usesCleartextTraffic="true"']),
    ].join('\n        '),
    ...(linkHost && { '</activity>': linkFilter(linkHost) }),
  })
  await writeFile(`${main}/res/xml/data_extraction_rules.xml`, extractionRules)
  await edit('android/variables.gradle', { 'minSdkVersion = 24': `minSdkVersion = ${android.minSdkVersion}` })
  await drawPictures(`${main}/res`, tenantId)
  if (pushFiles.android) await copyFile(pushFiles.android, 'android/app/google-services.json')
}
