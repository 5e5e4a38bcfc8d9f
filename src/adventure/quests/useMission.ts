import { useEffect, useRef, useState } from "react";
import { errorText } from "../../core/api/apiError";
import { apiPath } from "../../core/api/apiPath";
import { apiJson, apiSend } from "../../core/api/client";
import { useLocale } from "../../core/locale/LocaleProvider";
import type { MissionAnswerResult, OpenMissionStep } from "./learning";

/** An open mission at one step, with the pupil's answers there. */
export interface OpenMission {
  /** A new number for each attempt to load a step, even if it is the same step again. */
  loadId: number;
  step: OpenMissionStep;
  result?: MissionAnswerResult;
  /** The index of the right answer, once it was given, and those of the wrong answers so far. */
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
  // The load id of the step whose answer the server is checking; 0 if there is none.
  const [answering, setAnswering] = useState(0);
  const answeringRef = useRef(0);
  const [error, setError] = useState("");
  const lastLoadId = useRef(0);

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
    const loadId = ++lastLoadId.current;
    setOpening(id);
    setError("");
    try {
      const step = await apiJson<OpenMissionStep>(apiPath`/learning/${id}`);
      if (loadId === lastLoadId.current) setOpen({ loadId, step, wrong: [] });
    } catch (failure) {
      if (loadId !== lastLoadId.current) return;
      setError(errorText(failure));
      // The step stays open. If it was answered, its button can try to load the next one again.
      setOpen((shown) => shown && { ...shown, loadId });
    }
    if (loadId === lastLoadId.current) setOpening("");
  }

  async function answer(index: number): Promise<void> {
    // A second click can come before React has disabled the buttons.
    if (!open || answeringRef.current === open.loadId) return;
    const { loadId, step } = open;
    const isShown = () => loadId === lastLoadId.current;
    answeringRef.current = loadId;
    setAnswering(loadId);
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
    if (answeringRef.current === loadId) answeringRef.current = 0;
    setAnswering((now) => (now === loadId ? 0 : now));
  }

  function close(): void {
    lastLoadId.current++;
    setOpen(undefined);
    setOpening("");
  }

  return {
    open,
    /** The id of the mission that is loading. */
    opening,
    busy: open !== undefined && (answering === open.loadId || opening !== ""),
    error,
    start,
    answer,
    close,
  };
}
