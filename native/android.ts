/*
 * Turns the generated Android project into the app of one tenant. It replaces known pieces of the
 * template's manifest, Gradle files and main activity, then adds the backup rules, the pictures
 * and, if there is one, the Firebase file. The template must already lie in `android/`, and the
 * texts used as keys must match what it contains.
 */
import { copyFile, writeFile } from 'node:fs/promises'
import { edit } from './edit.ts'
import { drawNotificationIcon, drawPictures } from './pictures.ts'
import { android, type PhoneApp } from './settings.ts'

const main = 'android/app/src/main'
/**
 * Serves both as the text to look for and as the pattern for each permission, so INTERNET itself
 * stays only if the list names it.
 */
const internet = '<uses-permission android:name="android.permission.INTERNET" />'

/**
 * Takes the place of the closing `</activity>` and therefore ends with that tag; without it the
 * manifest would be broken XML.
 */
const linkFilter = (host: string) => `
            <intent-filter android:autoVerify="true">
                <action android:name="android.intent.action.VIEW" />
                <category android:name="android.intent.category.DEFAULT" />
                <category android:name="android.intent.category.BROWSABLE" />
                <data android:scheme="https" android:host="${host}" />
            </intent-filter>
        </activity>`

const notificationIcon = `
        <meta-data
            android:name="com.google.firebase.messaging.default_notification_icon"
            android:resource="@drawable/notification" />
    </application>`

/** Since Android 12, `allowBackup` no longer keeps the data from moving to a new phone. */
const extractionRules = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
    <device-transfer>
${['root', 'file', 'database', 'sharedpref', 'external'].map((domain) => `        <exclude domain="${domain}" />`).join('\n')}
    </device-transfer>
</data-extraction-rules>
`

/**
 * The intent is exchanged before `super.onCreate`, so that the parent class starts with the empty
 * one. A saved state also means that Android is restoring the activity.
 */
const mainActivity = `public class MainActivity extends BridgeActivity {

    /** Android opens an app that it has ended with the link or message that first started it, which is long dealt with. */
    @Override
    protected void onCreate(Bundle savedInstanceState) {
        boolean isFromHistory = (getIntent().getFlags() & Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0;
        if (savedInstanceState != null || isFromHistory) setIntent(new Intent(Intent.ACTION_MAIN));
        super.onCreate(savedInstanceState);
    }
}`

/** Makes the template's project ours. */
export const finishAndroid = async (app: PhoneApp) => {
  // Without a `linkHost` the activity's closing tag stays untouched and the app claims no web
  // links.
  const { id, tenantId, version, buildNumber, linkHost, pushFiles, isProduction } = app
  await edit(`${main}/AndroidManifest.xml`, {
    [internet]: android.permissions.map((name) => internet.replace('INTERNET', name)).join('\n    '),
    // A backup would bring back the encrypted tokens without the key that reads them. While developing, the backend is
    // a computer on the desk that speaks plain HTTP.
    'android:allowBackup="true"': [
      'android:allowBackup="false"',
      'android:dataExtractionRules="@xml/data_extraction_rules"',
      ...(isProduction ? [] : ['android:usesCleartextTraffic="true"']),
    ].join('\n        '),
    '\n    </application>': notificationIcon,
    ...(linkHost && { '</activity>': linkFilter(linkHost) }),
  })
  await writeFile(`${main}/res/xml/data_extraction_rules.xml`, extractionRules)
  await edit('android/variables.gradle', { 'minSdkVersion = 24': `minSdkVersion = ${android.minSdkVersion}` })
  await edit('android/app/build.gradle', {
    'versionCode 1': `versionCode ${buildNumber}`,
    'versionName "1.0"': `versionName "${version}"`,
  })
  // The folders follow the app's id: `com.example.app` leads to `com/example/app`. The new class
  // needs both added imports to compile.
  await edit(`${main}/java/${id.replaceAll('.', '/')}/MainActivity.java`, {
    'import com': 'import android.content.Intent;\nimport android.os.Bundle;\nimport com',
    'public class MainActivity extends BridgeActivity {}': mainActivity,
  })
  await drawPictures(`${main}/res`, tenantId)
  await drawNotificationIcon(`${main}/res/drawable-xxxhdpi`, tenantId)
  if (pushFiles.android) await copyFile(pushFiles.android, 'android/app/google-services.json')
}
