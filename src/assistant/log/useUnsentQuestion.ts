import { type Dispatch, type SetStateAction, useSyncExternalStore } from "react";
import { unsentWork } from "../../core/api/unsentWork";
import { useSchool } from "../../core/school/SchoolContext";

const questions = unsentWork<{ text: string }>({ storedAs: "questions" });

/**
 * The question that the user has typed in a panel but not sent. It is still there when the panel is
 * opened again, even after a new sign-in, so leaving the screen needs no warning. The setter also
 * works after the panel was closed, so a question that could not be sent can be put back.
 */
export function useUnsentQuestion(panel: string): [string, Dispatch<SetStateAction<string>>] {
  const { id } = useSchool().b.user;
  const read = () => questions.read(id, panel)?.text ?? "";
  const text = useSyncExternalStore(questions.changes.subscribe, read);
  const setText: Dispatch<SetStateAction<string>> = (next) => {
    const changed = typeof next === "function" ? next(read()) : next;
    if (changed) questions.keep(id, panel, { text: changed });
    else questions.drop(id, panel);
  };
  return [text, setText];
}
