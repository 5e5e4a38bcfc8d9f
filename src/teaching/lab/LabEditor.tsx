import { Field } from "../../core/forms/Field";
import { namedChoices } from "../../core/forms/Options";
import { Icon } from "../../core/kit/Icon";
import type { SchoolClass } from "../../core/school/bootstrap";
import { NoClassNotice } from "../../core/school/NoClassNotice";
import { schoolSubjectList } from "../../core/school/subjects";
import { isComplete, type LessonIdea } from "./lessonIdea";

interface LabEditorProps {
  idea: LessonIdea;
  classes: readonly SchoolClass[];
  onChange: (part: Partial<LessonIdea>) => void;
  onNext: () => void;
}

export function LabEditor({ idea, classes, onChange, onNext }: LabEditorProps) {
  const { format, title, classId, subject, texts, key } = idea;
  const write = (position: number, text: string) =>
    onChange({
      texts: format.sections.map((_, index) => (index === position ? text : (texts[index] ?? ""))),
    });

  return (
    <>
      <div className={`lab-editor ${format.tone}`}>
        <h2>
          <span className="lab-icon">
            <Icon name={format.icon} />
          </span>
          {format.title}
        </h2>
        <NoClassNotice />
        <Field
          label="Tytuł materiału"
          value={title}
          maxLength={200}
          placeholder="Np. Ułamki w codziennym życiu"
          onValue={(title) => onChange({ title })}
        />
        <Field
          label="Klasa"
          value={classId}
          choices={namedChoices(classes)}
          onValue={(classId) => onChange({ classId })}
        />
        <Field
          label="Przedmiot"
          value={subject}
          choices={schoolSubjectList}
          onValue={(chosen) =>
            onChange({ subject: schoolSubjectList.find((one) => one === chosen) ?? subject })
          }
        />
        <div className="lab-parts">
          {format.sections.map((heading, index) => (
            <Field
              key={heading}
              label={heading}
              rows={3}
              value={texts[index] ?? ""}
              maxLength={3500}
              placeholder="Wpisz własne polecenie, pytanie lub opis aktywności…"
              onValue={(text) => write(index, text)}
            />
          ))}
        </div>
        <div className="lab-key">
          <Field
            label="Klucz i wskazówki · tylko nauczyciel"
            rows={3}
            value={key}
            maxLength={8000}
            onValue={(key) => onChange({ key })}
          />
        </div>
      </div>
      <footer className="lab-next">
        <p>Uzupełnij tytuł, klasę i wszystkie części.</p>
        <button
          type="button"
          className="button primary"
          disabled={!isComplete(idea)}
          onClick={onNext}
        >
          Sprawdź materiał
          <Icon name="ArrowRight" size={18} />
        </button>
      </footer>
    </>
  );
}
