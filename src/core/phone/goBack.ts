import { App } from "@capacitor/app";
import type { NavigateOptions } from "react-router";
import { closeTopDialog } from "../kit/openDialogs";
import { stripLocalePrefix } from "../locale/locale";
import { mayLeave } from "../unsaved/leaving";

/** What the phone's back button does, one step at each press. */
export async function goBack(
  canGoBack: boolean,
  go: (path: string, options?: NavigateOptions) => void,
): Promise<void> {
  const focused = document.activeElement;
  if (focused instanceof HTMLElement && isWrittenInto(focused)) {
    // The phone's keyboard goes first.
    focused.blur();
  } else if (closeTopDialog()) {
    // It asks by itself before anything typed in it is lost.
  } else if (canGoBack) {
    history.back();
  } else if (stripLocalePrefix(location.pathname) === "/app") {
    await App.minimizeApp();
  } else if (await mayLeave()) {
    // In its place, or back and forth between the two would never leave the app.
    go("/app", { replace: true });
  }
}

const isWrittenInto = (element: HTMLElement) =>
  element.matches("input, textarea") || element.isContentEditable;
