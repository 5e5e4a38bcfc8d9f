import type { RefObject } from "react";
import { Icon } from "../../core/kit/Icon";
import type { CompanionPersona } from "./companionPersonas";
import type { CompanionSpeech } from "./companionSpeech";
import "./CompanionView.css";

interface CompanionViewProps {
  persona: CompanionPersona;
  gesture?: string;
  motion: boolean;
  fullBody?: boolean;
  speech: RefObject<CompanionSpeech | undefined>;
  /** Said until the figure's module has come. */
  waiting: string;
}

/** A companion's figure, and its sign as long as there is none. */
export function CompanionView({ persona }: CompanionViewProps) {
  return (
    <div className="companion-view">
      <span className="companion-sign">
        <Icon name={persona.icon} size={72} />
      </span>
    </div>
  );
}
