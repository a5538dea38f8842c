package com.lumo4.biometrickey;

import android.security.keystore.KeyGenParameterSpec;
import android.security.keystore.KeyProperties;
import android.util.Base64;
import androidx.annotation.NonNull;
import androidx.biometric.BiometricManager;
import androidx.biometric.BiometricPrompt;
import androidx.core.content.ContextCompat;
import com.getcapacitor.JSObject;
import com.getcapacitor.Plugin;
import com.getcapacitor.PluginCall;
import com.getcapacitor.PluginMethod;
import com.getcapacitor.annotation.CapacitorPlugin;
import java.io.IOException;
import java.nio.charset.StandardCharsets;
import java.security.GeneralSecurityException;
import java.security.KeyStore;
import java.security.ProviderException;
import javax.crypto.Cipher;
import javax.crypto.KeyGenerator;
import javax.crypto.SecretKey;
import javax.crypto.spec.GCMParameterSpec;

/**
 * Encrypts a text under a key that only the user's finger or face unlocks. Its keys die when another finger or face is
 * added to the phone.
 */
@CapacitorPlugin(name = "BiometricKey")
public class BiometricKeyPlugin extends Plugin {

    private static final String KEY_STORE = "AndroidKeyStore";
    private static final String TRANSFORMATION = "AES/GCM/NoPadding";
    private static final int TAG_BITS = 128;
    private static final String KNOWN_BIOMETRICS = "known-biometrics";

    private interface Work {
        JSObject apply(Cipher cipher) throws GeneralSecurityException;
    }

    /** Makes a new key of that name, and answers the token that {@link #decrypt} takes. */
    @PluginMethod
    public void encrypt(PluginCall call) {
        try {
            Cipher cipher = Cipher.getInstance(TRANSFORMATION);
            cipher.init(Cipher.ENCRYPT_MODE, createKey(call.getString("keyName", "")));
            unlock(call, cipher, unlocked -> {
                byte[] text = call.getString("text", "").getBytes(StandardCharsets.UTF_8);
                JSObject result = new JSObject();
                result.put("token", encode(unlocked.getIV()) + "." + encode(unlocked.doFinal(text)));
                return result;
            });
        } catch (GeneralSecurityException | ProviderException error) {
            call.reject(error.getMessage(), "KEY", error);
        }
    }

    /** Succeeds for a token that this phone has made, when the same user unlocks it. */
    @PluginMethod
    public void decrypt(PluginCall call) {
        try {
            String[] parts = call.getString("token", "").split("\\.");
            if (parts.length != 2) {
                call.reject("This is no token", "TOKEN");
                return;
            }
            Cipher cipher = Cipher.getInstance(TRANSFORMATION);
            GCMParameterSpec start = new GCMParameterSpec(TAG_BITS, decode(parts[0]));
            cipher.init(Cipher.DECRYPT_MODE, findKey(call.getString("keyName", "")), start);
            unlock(call, cipher, unlocked -> {
                unlocked.doFinal(decode(parts[1]));
                return new JSObject();
            });
        } catch (GeneralSecurityException | ProviderException | IOException | IllegalArgumentException error) {
            call.reject(error.getMessage(), "KEY", error);
        }
    }

    /** Notes the fingers and faces that the phone knows now, without asking for one. */
    @PluginMethod
    public void remember(PluginCall call) {
        try {
            createKey(KNOWN_BIOMETRICS);
            call.resolve();
        } catch (GeneralSecurityException | ProviderException error) {
            call.reject(error.getMessage(), "KEY", error);
        }
    }

    /** Tells whether another one has been added since, of which that key has died. */
    @PluginMethod
    public void hasChanged(PluginCall call) {
        boolean isAlive;
        try {
            Cipher.getInstance(TRANSFORMATION).init(Cipher.ENCRYPT_MODE, findKey(KNOWN_BIOMETRICS));
            isAlive = true;
        } catch (GeneralSecurityException | ProviderException | IOException error) {
            isAlive = false;
        }
        JSObject result = new JSObject();
        result.put("hasChanged", !isAlive);
        call.resolve(result);
    }

    private void unlock(PluginCall call, Cipher cipher, Work work) {
        BiometricPrompt.AuthenticationCallback answer = new BiometricPrompt.AuthenticationCallback() {
            @Override
            public void onAuthenticationSucceeded(@NonNull BiometricPrompt.AuthenticationResult result) {
                try {
                    call.resolve(work.apply(result.getCryptoObject().getCipher()));
                } catch (GeneralSecurityException | ProviderException error) {
                    call.reject(error.getMessage(), "KEY", error);
                }
            }

            @Override
            public void onAuthenticationError(int code, @NonNull CharSequence message) {
                boolean isCancelled =
                    code == BiometricPrompt.ERROR_USER_CANCELED || code == BiometricPrompt.ERROR_NEGATIVE_BUTTON;
                call.reject(message.toString(), isCancelled ? "CANCELLED" : "PROMPT");
            }
        };
        BiometricPrompt.PromptInfo texts = new BiometricPrompt.PromptInfo.Builder()
            .setTitle(getContext().getApplicationInfo().loadLabel(getContext().getPackageManager()))
            .setNegativeButtonText(getContext().getString(android.R.string.cancel))
            .setAllowedAuthenticators(BiometricManager.Authenticators.BIOMETRIC_STRONG)
            .build();
        getActivity().runOnUiThread(() -> {
            // Behind another app the prompt neither shows nor answers.
            if (getActivity().getSupportFragmentManager().isStateSaved()) {
                call.reject("The app is in the background", "PROMPT");
                return;
            }
            new BiometricPrompt(getActivity(), ContextCompat.getMainExecutor(getContext()), answer).authenticate(
                texts,
                new BiometricPrompt.CryptoObject(cipher)
            );
        });
    }

    private static SecretKey createKey(String name) throws GeneralSecurityException {
        KeyGenerator generator = KeyGenerator.getInstance(KeyProperties.KEY_ALGORITHM_AES, KEY_STORE);
        generator.init(
            new KeyGenParameterSpec.Builder(name, KeyProperties.PURPOSE_ENCRYPT | KeyProperties.PURPOSE_DECRYPT)
                .setBlockModes(KeyProperties.BLOCK_MODE_GCM)
                .setEncryptionPaddings(KeyProperties.ENCRYPTION_PADDING_NONE)
                .setUserAuthenticationRequired(true)
                .setInvalidatedByBiometricEnrollment(true)
                .build()
        );
        return generator.generateKey();
    }

    private static SecretKey findKey(String name) throws GeneralSecurityException, IOException {
        KeyStore store = KeyStore.getInstance(KEY_STORE);
        store.load(null);
        return (SecretKey) store.getKey(name, null);
    }

    private static String encode(byte[] bytes) {
        return Base64.encodeToString(bytes, Base64.NO_WRAP);
    }

    private static byte[] decode(String text) {
        return Base64.decode(text, Base64.NO_WRAP);
    }
}
