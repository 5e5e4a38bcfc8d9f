import { useLayoutEffect, useRef } from "react";
import { Icon } from "../core/kit/Icon";
import "./Notice.css";

export function Notice({ text }: { text: string }) {
  const notice = useRef<HTMLDivElement>(null);

  // Only the browser's top layer lies above an open dialog and the blurred page behind it.
  useLayoutEffect(() => {
    const element = notice.current;
    element?.showPopover?.();
    return () => element?.hidePopover?.();
  }, []);

  return (
    <div ref={notice} className="toast" role="status" popover="manual">
      <Icon name="CheckCircle2" />
      {text}
    </div>
  );
}
