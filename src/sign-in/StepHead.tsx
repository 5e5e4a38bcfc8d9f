import { useEffect, useRef } from "react";
import { ErrorNotice } from "../core/kit/ErrorNotice";

interface StepHeadProps {
  title: string;
  text: string;
  error: string;
}

/** The head of a sign-in step. An error covers the subtitle, so that no field moves. */
export function StepHead({ title, text, error }: StepHeadProps) {
  const note = useRef<HTMLDivElement>(null);

  useEffect(() => {
    // While a phone's keyboard is open, the head is outside the visible part.
    if (error) note.current?.scrollIntoView({ block: "nearest" });
  }, [error]);

  return (
    <div className="step-head">
      <h2>{title}</h2>
      <div className="hint-or-message" ref={note}>
        <p className="lead">{text}</p>
        <ErrorNotice error={error} />
      </div>
    </div>
  );
}
