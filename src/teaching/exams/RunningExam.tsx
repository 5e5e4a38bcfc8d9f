import { useEffect } from "react";
import { useLocation, useNavigate } from "react-router";
import { apiJson } from "../../core/api/client";
import { leaveNote } from "../../core/locale/historyEntry";
import type { ExamList, ExamSummary } from "./exam";

/** Leads a pupil who has signed in again back to where their time runs. */
export function RunningExam() {
  const navigate = useNavigate();
  const { key } = useLocation();
  useEffect(() => {
    // Back to this entry is no new sign-in.
    leaveNote(key, { signedIn: false });
    const leaving = new AbortController();
    const find = async () => {
      const { items } = await apiJson<ExamList>("/exams", { signal: leaving.signal });
      const exam = items.find(isBeingWritten);
      if (exam && !leaving.signal.aborted) {
        navigate(`/app/exams?${new URLSearchParams({ open: exam.id })}`, { replace: true });
      }
    };
    // The pupil still finds it in the list.
    find().catch(() => {});
    return () => leaving.abort();
  }, [navigate, key]);
  return null;
}

const isBeingWritten = ({ state, children = [] }: ExamSummary): boolean =>
  state === "OPEN" && children.some(({ attempt }) => attempt?.status === "RUNNING");
