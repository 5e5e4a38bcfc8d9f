import { isNativeApp } from "./platform";

/** Turns on the phone's notifications. If it fails, the error tells the user why. */
export async function enablePushNotifications(): Promise<void> {
  if (!isNativeApp) {
    throw new Error(
      "Powiadomienia systemowe włączysz w aplikacji mobilnej. W przeglądarce korzystaj z dzwonka w panelu.",
    );
  }
  const { enablePush } = await import("./pushRegistration");
  await enablePush();
}
