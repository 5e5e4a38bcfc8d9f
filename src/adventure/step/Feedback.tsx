import type { ReactNode } from "react";
import { Icon } from "../../core/kit/Icon";
import type { IconName } from "../../core/kit/iconRegistry";
import "./Feedback.css";

interface FeedbackProps {
  /** Sets the colours: for a right answer, for a hint, or for a question to discuss. */
  kind: "good" | "hint" | "discuss";
  icon: IconName;
  title: string;
  text: string;
  /** A button to continue. */
  children?: ReactNode;
}

/** The message that follows an answer. */
export const Feedback = ({ kind, icon, title, text, children }: FeedbackProps) => (
  <div className={`feedback ${kind}`}>
    <Icon name={icon} />
    <b>{title}</b>
    <p>{text}</p>
    {children}
  </div>
);
