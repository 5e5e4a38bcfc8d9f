import { useEffect, useRef } from "react";
import { useNavigate } from "react-router";
import { ApiError } from "../../core/api/apiError";
import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { useWrite } from "../../core/loading/useWrite";
import { useSchool } from "../../core/school/SchoolContext";
import type { ReadySetDetail } from "./readySet";
import type { SetPreview } from "./useSetPreview";

/** Copies a set into a class as a private draft. A repeated request makes no second copy. */
export function useSetCopy({ variant, reload }: SetPreview) {
  const { toast } = useSchool();
  const navigate = useNavigate();
  const { run, busy, error } = useWrite("requestIdPerContent");
  const isOpen = useRef(false);

  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  async function copySet({ id, digest }: ReadySetDetail, classId: string) {
    const saved = await run(
      () => ({ classId, variant, digest }),
      (body) =>
        apiSend<{ id: string }>(apiPath`/assessment/library/${id}/use`, body).catch(handleFailure),
    );
    if (!saved) return;
    toast("Gotowy zestaw zapisany jako prywatny szkic.");
    // If the user has closed the preview meanwhile, don't navigate.
    if (isOpen.current)
      navigate(`/app/materials?${new URLSearchParams({ open: saved.result.id })}`);
  }

  function handleFailure(failure: unknown): never {
    if (!(failure instanceof ApiError)) throw failure;
    const { message, status, code, issues } = failure;
    // The set has changed, so no draft was made. Load the new content.
    if (status === 409) {
      void reload();
      throw failure;
    }
    // The draft may have been saved, so suggest another try: it returns the same draft.
    const text = `${message} Ponów zapis, aby odzyskać ten sam szkic.`;
    throw new ApiError(text, status, code, issues);
  }

  return { copySet, busy, error };
}
