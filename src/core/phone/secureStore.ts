import { KeychainAccess, SecureStorage } from "@aparajita/capacitor-secure-storage";

/** The phone's key store: for this device only, and readable only while it is unlocked. */
export async function openSecureStore() {
  await SecureStorage.setKeyPrefix("vovazezozer_");
  await SecureStorage.setSynchronize(false);
  await SecureStorage.setDefaultKeychainAccess(KeychainAccess.whenUnlockedThisDeviceOnly);
  return {
    read: (key: string) => SecureStorage.get(key, false),
    write: (key: string, value: Record<string, string | number>) =>
      SecureStorage.set(key, value, false),
    remove: (key: string) => SecureStorage.remove(key),
  };
}
