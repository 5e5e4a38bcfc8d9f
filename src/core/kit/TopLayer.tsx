import { type ReactNode, useLayoutEffect, useState } from "react";
import { createPortal } from "react-dom";
import "./TopLayer.css";
import { followTopDialog, topDialog } from "./openDialogs";
import { rootWithoutAnimationEvents } from "./rootWithoutAnimationEvents";

/**
 * Renders above everything else. An open dialog makes the rest of the page inert, so the content
 * moves into the dialog; a click on it does not count as a click on the backdrop.
 */
export function TopLayer({ children }: { children: ReactNode }) {
  const [place] = useState(() => {
    const element = rootWithoutAnimationEvents(document.createElement("div"));
    element.className = "top-layer";
    element.popover = "manual";
    return element;
  });

  useLayoutEffect(() => {
    const settle = () => {
      const home = topDialog() ?? document.body;
      if (place.parentNode !== home) home.append(place);
      // Safari has these functions from 17.0 on. Before that, CSS alone keeps the content on top.
      if (!place.showPopover) return;
      // Moving the element has closed it. In the browser's top layer, the one opened last is on
      // top.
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
