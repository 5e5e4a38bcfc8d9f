import { type Dispatch, type SetStateAction, useSyncExternalStore } from "react";
import { unsentWork } from "../../core/api/unsentWork";
import { useSchool } from "../../core/school/SchoolContext";

const questions = unsentWork<{ text: string }>({ storedAs: "questions" });

/**
 * What is being written to the assistant on a panel. It is there again after a look at another one,
 * and after a sign-in that ran out; it is too little to ask anybody about when they leave. A panel
 * that has closed may still change it, and the one that is open shows that.
 */
export function useQuestion(panel: string): [string, Dispatch<SetStateAction<string>>] {
  const { id } = useSchool().b.user;
  const read = () => questions.read(id, panel)?.text ?? "";
  const text = useSyncExternalStore(questions.changes.follow, read);
  const setText: Dispatch<SetStateAction<string>> = (next) => {
    const changed = typeof next === "function" ? next(read()) : next;
    if (changed) questions.keep(id, panel, { text: changed });
    else questions.drop(id, panel);
  };
  return [text, setText];
}
