import { type Dispatch, type SetStateAction, useSyncExternalStore } from "react";
import { unsentWork } from "../../core/api/unsentWork";
import { useSchool } from "../../core/school/SchoolContext";

const questions = unsentWork<{ text: string }>({ storedAs: "questions" });

/**
 * The unsent question of a panel. It survives a change of panels and the end of a session, but it
 * is too short to ask the user about it when they leave. A closed panel may still change it, and
 * the open one shows the change.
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
