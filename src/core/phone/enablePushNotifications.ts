import { isNativeApp } from "./platform";

/** Turns on the phone's notifications for this user; a failure tells them what stands in the way. */
export async function enablePushNotifications(): Promise<void> {
  if (!isNativeApp) {
    throw new Error(
      "Powiadomienia systemowe włączysz w aplikacji mobilnej. W przeglądarce korzystaj z dzwonka w panelu.",
    );
  }
  const { enablePush } = await import("./pushRegistration");
  await enablePush();
}
