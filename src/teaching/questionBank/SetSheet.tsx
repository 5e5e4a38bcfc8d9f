import type { ReadySetDetail } from "./readySet";

interface SetSheetProps {
  set: ReadySetDetail;
  showsKey: boolean;
}

/** The sheet as pupils get it, or the part that only teachers may see. */
export function SetSheet({ set, showsKey }: SetSheetProps) {
  const { title, content, answerKey, rubric, teacherNotes } = set.data;
  return (
    <article className={showsKey ? "set-paper key" : "set-paper"}>
      <p className="eyebrow">{showsKey ? "WYŁĄCZNIE DLA KADRY" : "ARKUSZ UCZNIA"}</p>
      {/* Lessons are taught in Polish, whatever language the teacher uses here. */}
      <div translate="no" lang="pl">
        <h3>{title}</h3>
        <p className="written">{showsKey ? answerKey : content}</p>
      </div>
      {showsKey && (
        <details open>
          <summary>Punktacja i wskazówki</summary>
          <p className="written" translate="no" lang="pl">
            {`${rubric}\n\n${teacherNotes}`}
          </p>
        </details>
      )}
    </article>
  );
}
