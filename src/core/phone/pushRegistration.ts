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
  /** Settings of Android's push client, which only the phone's own plugin understands. */
  android?: object;
}

const VeltaFirebase = registerPlugin<{
  configure: (settings?: object) => Promise<{ restartRequired: boolean }>;
}>("VeltaFirebase");

const pushPlatform = (): PushPlatform | undefined =>
  phonePlatform === "android" || phonePlatform === "ios" ? phonePlatform : undefined;

/** Turns notifications on as the user asked; any obstacle is an error with words for them. */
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

/** Renews the registration without a question to the user; answers whether it holds. */
export async function resumePushRegistration(): Promise<boolean> {
  const platform = pushPlatform();
  if (!platform) return false;
  const { receive } = await PushNotifications.checkPermissions();
  if (receive !== "granted" || (await preparePhone(platform))) return false;
  return registerForPush(platform, true);
}

/** The system gives the phone another token now and then. */
export async function renewPushToken(token: string): Promise<void> {
  const platform = pushPlatform();
  if (platform && !isRegistering() && isInsideAppArea()) {
    await registerPushToken(token, platform, true);
  }
}

/** Gives the phone what its push client needs; answers what stands in the way, if anything. */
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
