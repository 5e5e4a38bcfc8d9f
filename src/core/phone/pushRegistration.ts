import { registerPlugin } from "@capacitor/core";
import { PushNotifications } from "@capacitor/push-notifications";
import { isInsideAppArea } from "../addresses";
import { apiJson } from "../api/client";
import { phonePlatform } from "./platform";
import {
  isRegistering,
  type PushPlatform,
  registerForPush,
  registerPushToken,
} from "./registerForPush";

interface PushStatus {
  configured: boolean;
  /** Settings for Android's push client; only the phone's plugin reads them. */
  android?: object;
}

const VeltaFirebase = registerPlugin<{
  configure: (settings?: object) => Promise<{ restartRequired: boolean }>;
}>("VeltaFirebase");

const pushPlatform = (): PushPlatform | undefined =>
  phonePlatform === "android" || phonePlatform === "ios" ? phonePlatform : undefined;

/**
 * Turns notifications on at the user's request. Every failure is an error with a text for the user.
 */
export async function enablePush(): Promise<void> {
  const platform = pushPlatform();
  if (!platform) throw new Error("Ta platforma nie obsługuje powiadomień systemowych.");
  const obstacle = await preparePhone(platform);
  if (obstacle) throw new Error(obstacle);
  const { receive } = await PushNotifications.requestPermissions();
  if (receive !== "granted") {
    throw new Error("Powiadomienia nie zostały dozwolone w ustawieniach telefonu.");
  }
  if (!(await registerForPush(platform))) {
    throw new Error("Nie udało się zarejestrować powiadomień.");
  }
}

/** Renews the registration without asking the user. Returns whether it is still valid. */
export async function renewPushRegistration(): Promise<boolean> {
  const platform = pushPlatform();
  if (!platform) return false;
  const { receive } = await PushNotifications.checkPermissions();
  if (receive !== "granted" || (await preparePhone(platform))) return false;
  return registerForPush(platform, true);
}

/** Call this when the system has changed the phone's token. */
export async function renewPushToken(token: string): Promise<void> {
  const platform = pushPlatform();
  if (platform && !isRegistering() && isInsideAppArea()) {
    await registerPushToken(token, platform, true);
  }
}

/** Prepares the phone's push client. Returns an error text if that is impossible. */
async function preparePhone(platform: PushPlatform): Promise<string | undefined> {
  const { configured, android } = await apiJson<PushStatus>(`/push/status?platform=${platform}`);
  if (configured !== true) {
    return "Administrator nie skonfigurował jeszcze dostawcy powiadomień mobilnych.";
  }
  if (platform !== "android") return undefined;
  try {
    const { restartRequired } = await VeltaFirebase.configure(android);
    return restartRequired === true
      ? "Zmieniono konfigurację powiadomień. Zamknij aplikację, uruchom ją ponownie i włącz powiadomienia."
      : undefined;
  } catch {
    return "Ta wersja aplikacji nie obsługuje jeszcze powiadomień. Zaktualizuj aplikację VovazEzozer.";
  }
}
