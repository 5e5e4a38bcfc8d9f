import { useEffect } from "react";
import { setPageTitle } from "../text/pageTitle";
import { useUiText } from "./useUiText";

/** Sets the window's title, in the current language. */
export function usePageTitle(title: string): void {
  const shown = useUiText()(title);
  useEffect(() => setPageTitle(shown), [shown]);
}
