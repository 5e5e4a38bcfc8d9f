import { App } from "@capacitor/app";
import type { NavigateOptions } from "react-router";
import { isTextField } from "../kit/isWriting";
import { closeTopDialog } from "../kit/openDialogs";
import { stripLocalePrefix } from "../locale/locale";
import { confirmLeave } from "../unsaved/leaving";

/**
 * Where Back leaves the app if there is nothing to go back to. From the sign-in page, `/app` would
 * only lead there again.
 */
const lastScreens = ["/app", "/logowanie"];

/** Handles the phone's back button. Each press does one of these steps. */
export async function goBack(
  canGoBack: boolean,
  go: (path: string, options?: NavigateOptions) => void,
): Promise<void> {
  const focused = document.activeElement;
  if (isTextField(focused)) {
    // First close the phone's keyboard.
    focused.blur();
  } else if (closeTopDialog() || closeByEscape()) {
    // Something closed. A dialog itself asks before input is lost.
  } else if (canGoBack) {
    history.back();
  } else if (lastScreens.includes(stripLocalePrefix(location.pathname))) {
    await App.minimizeApp();
  } else if (await confirmLeave()) {
    // Replace the entry. Otherwise Back would alternate between two screens and never leave the
    // app.
    go("/app", { replace: true });
  }
}

/**
 * Closes anything else that Escape closes, such as the open menu. Returns whether there was
 * anything.
 */
const closeByEscape = () =>
  !window.dispatchEvent(new KeyboardEvent("keydown", { key: "Escape", cancelable: true }));
