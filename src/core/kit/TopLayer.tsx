import { type ReactNode, useLayoutEffect, useState } from "react";
import { createPortal } from "react-dom";
import "./TopLayer.css";
import { ignoreAnimationIteration } from "./ignoreAnimationIteration";
import { followTopDialog, topDialog } from "./openDialogs";

/**
 * Renders above everything else. An open dialog makes the rest of the page inert, so the content
 * moves into the dialog; a click on it does not count as a click on the backdrop.
 */
export function TopLayer({ children }: { children: ReactNode }) {
  const [element] = useState(() => {
    const element = ignoreAnimationIteration(document.createElement("div"));
    element.className = "top-layer";
    element.popover = "manual";
    return element;
  });

  useLayoutEffect(() => {
    const moveToTop = () => {
      const home = topDialog() ?? document.body;
      if (element.parentNode !== home) home.append(element);
      // Safari has these functions from 17.0 on. Before that, CSS alone keeps the content on top.
      if (!element.showPopover) return;
      // Moving the element has closed it. The popover or dialog opened last is on top.
      if (element.matches(":popover-open")) element.hidePopover();
      element.showPopover();
    };
    moveToTop();
    const stop = followTopDialog(moveToTop);
    return () => {
      stop();
      element.remove();
    };
  }, [element]);

  return createPortal(children, element);
}
