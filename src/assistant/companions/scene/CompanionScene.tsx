import { type RefObject, useEffect, useEffectEvent, useRef, useState } from "react";
import type { CompanionSpeech } from "../companionSpeech";
import { IDLE_MOTION } from "./AvatarRuntime";
import { openCompanion } from "./openCompanion";
import "./CompanionScene.css";

interface CompanionSceneProps {
  /** The companion's id. */
  id: string;
  /** What the figure does while it does not speak, such as "Greet". */
  gesture?: string;
  /** Whether the figure moves at all. */
  motion?: boolean;
  fullBody?: boolean;
  /** The speech that the page is playing; read in every frame. */
  speech: RefObject<CompanionSpeech | undefined>;
}

/** A 3D companion that users can turn. Its mouth moves in sync with the speech. */
export default function CompanionScene({
  id,
  gesture = IDLE_MOTION,
  motion = true,
  fullBody = false,
  speech,
}: CompanionSceneProps) {
  const host = useRef<HTMLDivElement>(null);
  const [state, setState] = useState<"loading" | "ready" | "failed">("loading");
  const desiredState = useEffectEvent(() => ({
    gesture,
    motion,
    fullBody,
    speech: speech.current,
  }));

  useEffect(() => {
    if (!host.current) return;
    const controller = new AbortController();
    const { signal } = controller;
    setState("loading");
    openCompanion(host.current, id, () => desiredState(), signal).then(
      () => signal.aborted || setState("ready"),
      () => signal.aborted || setState("failed"),
    );
    return () => controller.abort();
  }, [id]);

  return (
    <div className="companion-model" aria-busy={state === "loading"}>
      <div ref={host} className="companion-canvas" />
      {state === "loading" && <p role="status">Przygotowuję postać…</p>}
      {state === "failed" && (
        <p role="status">
          Widok 3D jest niedostępny na tym urządzeniu. Nadal możesz korzystać z napisów, głosu i
          rozmowy.
        </p>
      )}
    </div>
  );
}
