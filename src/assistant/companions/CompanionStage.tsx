import { useState } from "react";
import { Icon } from "../../core/kit/Icon";
import { useStudioPreferences } from "../preferences/useStudioPreferences";
import type { CompanionGesture, CompanionRunner, CompanionState } from "./CompanionRunner";
import { CompanionView } from "./CompanionView";
import type { CompanionPersona } from "./companionPersonas";

const gestures: Record<CompanionGesture, string> = {
  Idle: "Spokój",
  Greet: "Powitanie",
  Explain: "Wyjaśnienie",
  Listen: "Słuchanie",
  Encourage: "Wsparcie",
};

export interface CompanionProps {
  persona: CompanionPersona;
  view: CompanionState;
  runner: CompanionRunner;
}

/** The companion's animated figure. */
export function CompanionStage({ persona, view, runner }: CompanionProps) {
  const [fullBody, setFullBody] = useState(false);
  const motion = useStudioPreferences()?.preferences.motion ?? true;
  return (
    <section className="card companion-stage">
      <div className="companion-bar">
        <span className="badge">Wirtualny asystent AI</span>
        <button
          type="button"
          className="icon-button"
          aria-label={fullBody ? "Zbliżenie postaci" : "Pokaż całą postać"}
          onClick={() => setFullBody(!fullBody)}
        >
          <Icon name={fullBody ? "Search" : "Expand"} size={20} />
        </button>
      </div>
      <CompanionView
        persona={persona}
        gesture={view.gesture}
        motion={motion}
        fullBody={fullBody}
        speech={runner.speech}
        loadingText="Przygotowuję widok 3D…"
      />
      <div className="companion-name">
        <p className="muted">{persona.role}</p>
        <h2>
          <span translate="no">{persona.name}</span> <small>AI</small>
        </h2>
        <p>{persona.tag}</p>
        <div className="gestures">
          {(Object.keys(gestures) as CompanionGesture[]).map((gesture) => (
            <button
              key={gesture}
              type="button"
              aria-pressed={gesture === view.gesture}
              onClick={() => runner.setGesture(gesture)}
            >
              {gestures[gesture]}
            </button>
          ))}
        </div>
      </div>
    </section>
  );
}
