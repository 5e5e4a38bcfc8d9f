import type { ReactNode } from "react";
import { Icon } from "../../core/kit/Icon";
import type { IconName } from "../../core/kit/iconRegistry";
import "./Feedback.css";

interface FeedbackProps {
  /** `good` for what is right, `hint` for what helps on, `discuss` for what is to be talked over. */
  kind: "good" | "hint" | "discuss";
  icon: IconName;
  title: string;
  text: string;
  /** The way on. */
  children?: ReactNode;
}

/** What a step says back. */
export const Feedback = ({ kind, icon, title, text, children }: FeedbackProps) => (
  <div className={`feedback ${kind}`}>
    <Icon name={icon} />
    <b>{title}</b>
    <p>{text}</p>
    {children}
  </div>
);
