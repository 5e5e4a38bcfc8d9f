import type { Dispatch, SetStateAction } from "react";
import { unsentWork } from "../../core/api/unsentWork";
import { useSchool } from "../../core/school/SchoolContext";
import { useKeptState } from "../../core/unsaved/useKeptState";

const questions = unsentWork<{ text: string }>({ storedAs: "questions" });

/**
 * What is being written to the assistant on a panel. It is there again after a look at another one,
 * and after a sign-in that ran out; it is too little to ask anybody about when they leave.
 */
export function useQuestion(panel: string): [string, Dispatch<SetStateAction<string>>] {
  const { id } = useSchool().b.user;
  const [kept, keep] = useKeptState(questions, panel, { whenLeft: () => "unchanged" });
  const setText: Dispatch<SetStateAction<string>> = (next) => {
    // An answer may come long after the question, which has changed since.
    const typed = questions.read(id, panel)?.text ?? "";
    const text = typeof next === "function" ? next(typed) : next;
    keep(text ? { text } : undefined);
  };
  return [kept?.text ?? "", setText];
}
