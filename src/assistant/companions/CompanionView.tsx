import { type RefObject, useEffect, useState } from "react";
import { Icon } from "../../core/kit/Icon";
import { lazyLibrary } from "../../core/loading/lazyLibrary";
import type { CompanionPersona } from "./companionPersonas";
import type { CompanionSpeech } from "./companionSpeech";
import "./CompanionView.css";

/** A large module that only test schools need, so load it on demand. */
const loadScene = lazyLibrary(() => import("./scene/CompanionScene"));

interface CompanionViewProps {
  persona: CompanionPersona;
  gesture?: string;
  motion: boolean;
  fullBody?: boolean;
  speech: RefObject<CompanionSpeech | undefined>;
  /** The text that is shown until the figure's module has loaded. */
  loadingText: string;
}

/** A companion's figure, or its icon if the figure is not available. */
export function CompanionView({ persona, loadingText, ...view }: CompanionViewProps) {
  const [scene, setScene] = useState<Awaited<ReturnType<typeof loadScene>>>();
  const [hasFailed, setHasFailed] = useState(false);
  useEffect(() => {
    loadScene().then(setScene, () => setHasFailed(true));
  }, []);

  return (
    <div className="companion-view" aria-busy={!scene && !hasFailed}>
      <span className="companion-icon">
        <Icon name={persona.icon} size={64} />
      </span>
      {scene ? (
        <scene.default id={persona.id} {...view} />
      ) : (
        <p role="status">
          {hasFailed
            ? "Widok 3D jest niedostępny na tym urządzeniu. Nadal możesz korzystać z napisów, głosu i rozmowy."
            : loadingText}
        </p>
      )}
    </div>
  );
}
