/** What each native method answers. An answer {code} is a failure. */
export type Answers = Record<string, Record<string, unknown>>

/** A phone as it comes: every plugin that the app calls, with its methods. */
export const usualAnswers: Answers = {
  App: { getInfo: { version: '1.0.0', id: 'com.halvex.lumo4' }, minimizeApp: {} },
  StatusBar: { setOverlaysWebView: {} },
  Keyboard: {},
  Badge: { checkPermissions: { display: 'granted' }, set: {} },
  Device: { getId: { identifier: 'phone-1' } },
  FirebaseMessaging: { requestPermissions: { receive: 'granted' }, getToken: { token: 'push-1' }, deleteToken: {} },
  CapgoInAppBrowser: { openWebView: { id: 'window-1' }, show: {}, close: {}, executeScript: {} },
  Geolocation: { getCurrentPosition: { coords: { latitude: 43.6, longitude: 0 } } },
  Filesystem: { writeFile: { uri: 'file:///cache/pay-stub.pdf' }, rmdir: {} },
  FileOpener: { open: {} },
  Share: { share: {} },
  BiometricAuthNative: {
    checkBiometry: { isAvailable: false, strongBiometryIsAvailable: false, biometryType: 0 },
    internalAuthenticate: {},
  },
  BiometricKey: { encrypt: { token: 'enrolled-1' }, decrypt: {}, remember: {}, hasChanged: { hasChanged: false } },
  LiveUpdate: {
    ready: {},
    getCurrentBundle: { bundleId: null },
    getDownloadedBundles: { bundleIds: [] },
    getBlockedBundles: { bundleIds: [] },
    downloadBundle: {},
    setNextBundle: {},
    reload: {},
  },
  SecureStorage: {
    internalGetItem: {},
    internalSetItem: {},
    internalRemoveItem: {},
    internalClearItemsWithPrefix: {},
    internalGetPrefixedKeys: {},
  },
}
