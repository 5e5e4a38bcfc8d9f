import { useEffect } from "react";
import { useLocation, useNavigate } from "react-router";
import { apiJson } from "../../core/api/client";
import { saveEntryState } from "../../core/locale/historyEntry";
import type { ExamList, ExamSummary } from "./exam";

/** After a new sign-in, takes pupils back to the exam whose time is still running. */
export function RunningExamRedirect() {
  const navigate = useNavigate();
  const { key } = useLocation();
  useEffect(() => {
    // Going back to this history entry must not count as a new sign-in.
    saveEntryState(key, { justSignedIn: false });
    const leaving = new AbortController();
    const find = async () => {
      const { items } = await apiJson<ExamList>("/exams", { signal: leaving.signal });
      const exam = items.find(isInProgress);
      if (exam && !leaving.signal.aborted) {
        navigate(`/app/exams?${new URLSearchParams({ open: exam.id })}`, { replace: true });
      }
    };
    // If this fails, the pupil still finds the exam in the list.
    find().catch(() => {});
    return () => leaving.abort();
  }, [navigate, key]);
  return null;
}

const isInProgress = ({ state, children = [] }: ExamSummary): boolean =>
  state === "OPEN" && children.some(({ attempt }) => attempt?.status === "RUNNING");
