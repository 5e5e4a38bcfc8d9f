/*
 * Registers the phone for push messages: it attaches listeners, asks the system for a token and
 * sends that token to the server. `registerForPush` lets one registration run at a time and keeps
 * it in `running`, which `isRegistering` exposes to the code that handles token changes. The
 * listeners stay attached until the server has answered or a step has failed. `registerPushToken`
 * can also be called alone with a token that is already known.
 */
import { App } from "@capacitor/app";
import { type Channel, PushNotifications } from "@capacitor/push-notifications";
import { apiSend } from "../api/client";
import { uiText } from "../translation/translateText";
import { nativeListeners } from "./nativeListeners";
import { pushChannels } from "./pushChannels";

export type PushPlatform = "android" | "ios";

const TOKEN_TIMEOUT = 20_000;

let running: { isRenewal: boolean; result: Promise<boolean> } | undefined;

/**
 * Gets this phone's token from the system and sends it to the server. Returns whether the server
 * has linked it to the user. Concurrent calls share one registration, but a request by the user
 * never uses the result of a silent renewal.
 */
export async function registerForPush(platform: PushPlatform, isRenewal = false): Promise<boolean> {
  // This must be a loop, because another call may have started a registration during the wait. If
  // two user requests wait for a renewal, the first starts a new registration and the second finds
  // and shares it.
  while (running) {
    if (isRenewal || !running.isRenewal) return running.result;
    await running.result.catch(() => {});
  }
  // Nothing is awaited between the loop and setting `running`, so two calls can't both start.
  // `finally` runs its callback later, so it can't clear `running` before it is set.
  const result = register(platform, isRenewal).finally(() => {
    running = undefined;
  });
  running = { isRenewal, result };
  return result;
}

/** While a registration runs, it handles new tokens itself. */
export const isRegistering = () => running !== undefined;

async function register(platform: PushPlatform, isRenewal: boolean): Promise<boolean> {
  const listeners = nativeListeners();
  try {
    return await registerPushToken(await askForToken(platform, listeners), platform, isRenewal);
  } finally {
    listeners.end();
  }
}

type NativeListeners = ReturnType<typeof nativeListeners>;

function askForToken(platform: PushPlatform, listeners: NativeListeners): Promise<string> {
  let limit: ReturnType<typeof setTimeout>;
  // Stops the remaining steps after a timeout or refusal, so that a late step doesn't register the
  // phone after the caller has seen an error.
  let isSettled = false;

  return new Promise<string>((resolve, reject) => {
    const refuse = () => reject(new Error("Nie udało się zarejestrować powiadomień."));
    limit = setTimeout(refuse, TOKEN_TIMEOUT);
    // These are functions so that each step starts after the previous one. Both listeners must be
    // attached before `register`, or its result could be missed.
    const steps = [
      () =>
        listeners.add(PushNotifications.addListener("registration", ({ value }) => resolve(value))),
      () => listeners.add(PushNotifications.addListener("registrationError", refuse)),
      ...(platform === "android" ? pushChannels : []).map(
        (channel) => () => PushNotifications.createChannel(translated(channel)),
      ),
      () => PushNotifications.register(),
    ];
    const ask = async () => {
      for (const step of steps) if (!isSettled) await step();
    };
    // Finishing the steps does not settle the promise; only the token, an error or the timeout
    // does.
    ask().catch(reject);
  }).finally(() => {
    isSettled = true;
    clearTimeout(limit);
  });
}

const translated = ({ name, description = "", ...channel }: Channel): Channel => ({
  ...channel,
  name: uiText(name),
  description: uiText(description),
});

export async function registerPushToken(
  token: string,
  platform: PushPlatform,
  isRenewal = false,
): Promise<boolean> {
  const { linked } = await apiSend<{ linked?: boolean }>("/push/register", {
    token,
    platform,
    appBuild: await appBuildNumber(),
    resume: isRenewal || undefined,
  });
  return linked === true;
}

/**
 * The build `57` is sent as the number 57, while `beta` or `1.5` gives undefined.
 */
async function appBuildNumber(): Promise<number | undefined> {
  const { build } = await App.getInfo().catch(() => ({ build: "" }));
  const number = Number(build);
  return Number.isInteger(number) && number > 0 && number < 100_000_000 ? number : undefined;
}
