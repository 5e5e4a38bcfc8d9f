interface PhoneRuntime {
  isNativePlatform?: () => boolean;
  getPlatform?: () => string;
}

// The phone app's runtime stands on the window before any script of the page runs.
const runtime = (globalThis as { Capacitor?: PhoneRuntime }).Capacitor;

/** Whether this client runs inside the phone app. */
export const isNativeApp = runtime?.isNativePlatform?.() ?? false;

/** `android` or `ios` inside the phone app, else nothing. */
export const phonePlatform = isNativeApp ? runtime?.getPlatform?.() : undefined;
