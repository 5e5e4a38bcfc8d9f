import { App } from "@capacitor/app";
import type { NavigateOptions } from "react-router";
import { isWrittenInto } from "../kit/isWriting";
import { closeTopDialog } from "../kit/openDialogs";
import { stripLocalePrefix } from "../locale/locale";
import { mayLeave } from "../unsaved/leaving";

/** What the phone's back button does, one step at each press. */
export async function goBack(
  canGoBack: boolean,
  go: (path: string, options?: NavigateOptions) => void,
): Promise<void> {
  const focused = document.activeElement;
  if (isWrittenInto(focused)) {
    // The phone's keyboard goes first.
    focused.blur();
  } else if (closeTopDialog() || closeByKey()) {
    // A dialog asks by itself before anything typed in it is lost.
  } else if (canGoBack) {
    history.back();
  } else if (stripLocalePrefix(location.pathname) === "/app") {
    await App.minimizeApp();
  } else if (await mayLeave()) {
    // In its place, or back and forth between the two would never leave the app.
    go("/app", { replace: true });
  }
}

/** Closes whatever else Escape closes, such as the open menu; answers whether there was anything. */
const closeByKey = () =>
  !window.dispatchEvent(new KeyboardEvent("keydown", { key: "Escape", cancelable: true }));
