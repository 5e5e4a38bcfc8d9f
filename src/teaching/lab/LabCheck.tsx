import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import type { Write } from "../../core/loading/useWrite";
import type { SchoolClass } from "../../core/school/bootstrap";
import type { LessonIdea } from "./lessonIdea";

interface LabCheckProps {
  idea: LessonIdea;
  schoolClass?: SchoolClass;
  action: Write;
  onBack: () => void;
  onSave: () => void;
}

/** Shows the material as pupils would see it, without the answer key. */
export function LabCheck({ idea, schoolClass, action, onBack, onSave }: LabCheckProps) {
  const { format, title, subject, texts } = idea;
  return (
    <>
      <div className="lab-paper">
        <header>
          <p className="eyebrow">PODGLĄD TREŚCI UCZNIA</p>
          <h2 translate="no">{title}</h2>
          <p>
            {subject}
            <span translate="no">{` · ${schoolClass?.name}`}</span>
          </p>
        </header>
        {format.sections.map((heading, index) => (
          <section key={heading}>
            {/* Not translated, since the draft is saved with Polish headings. */}
            <h3 translate="no">{heading}</h3>
            <p className="written" translate="no">
              {texts[index]}
            </p>
          </section>
        ))}
        <ErrorNotice error={action.error} />
      </div>
      <footer className="lab-next">
        <p>Materiał nie zostanie opublikowany. Klucz pozostaje dostępny wyłącznie nauczycielowi.</p>
        <button type="button" className="button" disabled={action.busy} onClick={onBack}>
          Wróć do edycji
        </button>
        <button type="button" className="button primary" disabled={action.busy} onClick={onSave}>
          <Icon name="Save" size={18} />
          {action.busy ? "Zapisuję…" : "Zapisz szkic"}
        </button>
      </footer>
    </>
  );
}
