import Capacitor
import Foundation
import LocalAuthentication

/// Tells whether the phone still knows the same fingers and faces as when the user switched the sign-in on.
@objc(BiometricKeyPlugin)
public class BiometricKeyPlugin: CAPPlugin, CAPBridgedPlugin {
    public let identifier = "BiometricKeyPlugin"
    public let jsName = "BiometricKey"
    public let pluginMethods: [CAPPluginMethod] = [
        CAPPluginMethod(name: "remember", returnType: CAPPluginReturnPromise),
        CAPPluginMethod(name: "hasChanged", returnType: CAPPluginReturnPromise)
    ]
    private let storageKey = "enrolledBiometrics"

    @objc func remember(_ call: CAPPluginCall) {
        guard let known = knownBiometrics() else {
            call.reject("Biometric identification isn't available")
            return
        }
        UserDefaults.standard.set(known, forKey: storageKey)
        call.resolve()
    }

    @objc func hasChanged(_ call: CAPPluginCall) {
        call.resolve(["hasChanged": knownBiometrics() != UserDefaults.standard.data(forKey: storageKey)])
    }

    /// An opaque value that changes with every finger or face that is added or removed.
    private func knownBiometrics() -> Data? {
        let context = LAContext()
        guard context.canEvaluatePolicy(.deviceOwnerAuthenticationWithBiometrics, error: nil) else { return nil }
        return context.evaluatedPolicyDomainState
    }
}
