import { useEffect } from "react";
import { nameWindow } from "../text/pageTitle";
import { useUiText } from "./useUiText";

/** Names the window after what it shows, in the language shown. */
export function usePageTitle(title: string): void {
  const shown = useUiText()(title);
  useEffect(() => nameWindow(shown), [shown]);
}
