import type { ReactNode } from "react";
import { Icon } from "../../core/kit/Icon";

interface ConversationHeadProps {
  backLabel: string;
  onBack: () => void;
  /** The heading and the line below. */
  children: ReactNode;
}

export function ConversationHead({ backLabel, onBack, children }: ConversationHeadProps) {
  return (
    <header className="conversation-head">
      <button type="button" className="icon-button" aria-label={backLabel} onClick={onBack}>
        <Icon name="ArrowLeft" />
      </button>
      {children}
    </header>
  );
}
