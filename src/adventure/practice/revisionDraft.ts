import { materialDraftState } from "../../assistant/materialDraft";
import type { PracticeClassSummary } from "./practice";

/** The navigation state that fills the AI page's form for a lesson on the class's hardest skill. */
export const revisionDraft = ({ name, focus }: Pick<PracticeClassSummary, "name" | "focus">) =>
  materialDraftState({
    className: name.toLowerCase(),
    type: "Scenariusz",
    // untranslated: it is a request that the teacher sends in Polish.
    chapter: `Przygotuj lekcję powtórkową dla klasy ${name}. Temat: ${focus || "podstawy działań matematycznych"}. Uwzględnij ćwiczenie z przedmiotami i pytania o sposób rozumowania.`,
  });
