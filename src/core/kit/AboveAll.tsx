import { type ReactNode, useLayoutEffect, useState } from "react";
import { createPortal } from "react-dom";
import "./AboveAll.css";
import { followTopDialog, topDialog } from "./openDialogs";
import { quietRoot } from "./quietRoot";

/**
 * Draws above everything and within reach. An open dialog makes the rest of the page inert, so
 * whatever arrives meanwhile stands inside it; no press there counts as a press beside the dialog.
 */
export function AboveAll({ children }: { children: ReactNode }) {
  const [place] = useState(() => {
    const element = quietRoot(document.createElement("div"));
    element.className = "above-all";
    element.popover = "manual";
    return element;
  });

  useLayoutEffect(() => {
    const settle = () => {
      const home = topDialog() ?? document.body;
      if (place.parentNode !== home) home.append(place);
      // Safari has these functions from 17.0 on; before, the style alone keeps it above.
      if (!place.showPopover) return;
      // Moving it has closed it; of two in the browser's top layer the later one lies above.
      if (place.matches(":popover-open")) place.hidePopover();
      place.showPopover();
    };
    settle();
    const stop = followTopDialog(settle);
    return () => {
      stop();
      place.remove();
    };
  }, [place]);

  return createPortal(children, place);
}
