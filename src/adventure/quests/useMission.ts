import { useEffect, useRef, useState } from "react";
import { errorText } from "../../core/api/apiError";
import { apiPath } from "../../core/api/apiPath";
import { apiJson, apiSend } from "../../core/api/client";
import { useLocale } from "../../core/locale/LocaleProvider";
import type { MissionAnswerResult, OpenMissionStep } from "./learning";

/** An open mission at one step, with the pupil's answers there. */
export interface OpenMission {
  /** A new number for every step that opens, even if it is the same step again. */
  turn: number;
  step: OpenMissionStep;
  result?: MissionAnswerResult;
  /** The index of the right answer, and those of the wrong ones so far. */
  right?: number;
  wrong: readonly number[];
}

/**
 * The state of the mission dialog. A response for a step that is no longer open changes nothing in
 * the dialog, but `onAnswered` is still called, since the server has counted the answer.
 */
export function useMission(onAnswered: (result: MissionAnswerResult) => void) {
  const [open, setOpen] = useState<OpenMission>();
  const [opening, setOpening] = useState("");
  const [answering, setAnswering] = useState(0);
  const [error, setError] = useState("");
  const turn = useRef(0);
  const answeredTurn = useRef(0);

  // The server writes a step in the language of the request.
  const locale = useLocale();
  const lastLocale = useRef(locale);
  const shownId = open?.step.id;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new language reloads the step.
  useEffect(() => {
    if (lastLocale.current !== locale && shownId) void start(shownId);
    lastLocale.current = locale;
  }, [locale]);

  /** Opens a mission at its current step, or moves on to the next one. */
  async function start(id: string): Promise<void> {
    const turnId = ++turn.current;
    setOpening(id);
    setError("");
    try {
      const step = await apiJson<OpenMissionStep>(apiPath`/learning/${id}`);
      if (turnId === turn.current) setOpen({ turn: turnId, step, wrong: [] });
    } catch (failure) {
      if (turnId !== turn.current) return;
      setError(errorText(failure));
      // Keep the button to the next step: answering again would praise the pupil twice.
      setOpen((shown) => shown && { ...shown, turn: turnId });
    }
    if (turnId === turn.current) setOpening("");
  }

  async function answer(index: number): Promise<void> {
    // A second click can come before React has disabled the buttons.
    if (!open || answeredTurn.current === open.turn) return;
    const { turn: turnId, step } = open;
    const isShown = () => turnId === turn.current;
    answeredTurn.current = turnId;
    setAnswering(turnId);
    setError("");
    try {
      const body = { step: step.step, answer: index };
      const result = await apiSend<MissionAnswerResult>(apiPath`/learning/${step.id}/answer`, body);
      onAnswered(result);
      if (isShown()) {
        setOpen((shown) => {
          if (!shown) return shown;
          return result.correct
            ? { ...shown, result, right: index }
            : { ...shown, result, wrong: [...shown.wrong, index] };
        });
      }
    } catch (failure) {
      if (isShown()) setError(errorText(failure));
    }
    if (answeredTurn.current === turnId) answeredTurn.current = 0;
    setAnswering((now) => (now === turnId ? 0 : now));
  }

  function close(): void {
    turn.current++;
    setOpen(undefined);
    setOpening("");
  }

  return {
    open,
    /** The id of the mission that is loading. */
    opening,
    busy: open !== undefined && (answering === open.turn || opening !== ""),
    error,
    start,
    answer,
    close,
  };
}
