import { useEffect, useState } from "react";
import { Icon } from "../core/kit/Icon";
import { TopLayer } from "../core/kit/TopLayer";
import type { Notice } from "./useToast";
import "./Toast.css";

/** It is always mounted, since screen readers only announce changes in a status that they know. */
export const Toast = ({ notice }: { notice: Notice | undefined }) => (
  <TopLayer>
    <div role="status">{notice && <ToastText key={notice.id} text={notice.text} />}</div>
  </TopLayer>
);

/**
 * A closing dialog moves the status, which makes it a new one for screen readers. So the text is
 * visible at once, but enters the status for them a moment later.
 */
function ToastText({ text }: { text: string }) {
  const [isAnnounced, setAnnounced] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setAnnounced(true), 150);
    return () => clearTimeout(timer);
  }, []);
  return (
    <div className="toast" aria-hidden={!isAnnounced}>
      <Icon name="CheckCircle2" />
      {text}
    </div>
  );
}
