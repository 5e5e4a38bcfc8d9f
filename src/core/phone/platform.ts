interface PhoneRuntime {
  isNativePlatform?: () => boolean;
  getPlatform?: () => string;
}

// The phone app sets its runtime on the window before any script of the page runs.
const runtime = (globalThis as { Capacitor?: PhoneRuntime }).Capacitor;

/** Whether this client runs inside the phone app. */
export const isNativeApp = runtime?.isNativePlatform?.() ?? false;

/** `android` or `ios` in the phone app; undefined in a browser. */
export const phonePlatform = isNativeApp ? runtime?.getPlatform?.() : undefined;
