import { App } from "@capacitor/app";
import type { NavigateOptions } from "react-router";
import { isWrittenInto } from "../kit/isWriting";
import { closeTopDialog } from "../kit/openDialogs";
import { stripLocalePrefix } from "../locale/locale";
import { mayLeave } from "../unsaved/leaving";

/** The phone's back button: each press does one of these steps. */
export async function goBack(
  canGoBack: boolean,
  go: (path: string, options?: NavigateOptions) => void,
): Promise<void> {
  const focused = document.activeElement;
  if (isWrittenInto(focused)) {
    // First close the phone's keyboard.
    focused.blur();
  } else if (closeTopDialog() || closeByKey()) {
    // A dialog asks by itself before input is lost.
  } else if (canGoBack) {
    history.back();
  } else if (stripLocalePrefix(location.pathname) === "/app") {
    await App.minimizeApp();
  } else if (await mayLeave()) {
    // Replace the entry: otherwise Back would go back and forth between two screens and never leave
    // the app.
    go("/app", { replace: true });
  }
}

/**
 * Closes anything else that Escape closes, such as the open menu. Returns whether there was
 * anything.
 */
const closeByKey = () =>
  !window.dispatchEvent(new KeyboardEvent("keydown", { key: "Escape", cancelable: true }));
