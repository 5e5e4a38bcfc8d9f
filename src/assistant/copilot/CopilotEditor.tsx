import { type ReactNode, type Ref, useRef, useState } from "react";
import { CheckField } from "../../core/forms/CheckField";
import { Field } from "../../core/forms/Field";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { RateAnswer } from "../log/RateAnswer";
import { assistantProviderNotice } from "../protocol/providers";
import { type CopilotRunner, type CopilotView, canSave } from "./CopilotRunner";

interface CopilotEditorProps {
  ref: Ref<HTMLElement>;
  runner: CopilotRunner;
  view: CopilotView;
  onSave: () => void;
  onRate: (rating: 1 | -1) => void;
}

const ratings = [
  [1, "Pomocna propozycja", "+ Pomocna"],
  [-1, "Propozycja do poprawy", "− Do poprawy"],
] as const;

/** The editor for a proposal or for the teacher's own text. */
export function CopilotEditor({ ref, runner, view, onSave, onRate }: CopilotEditorProps) {
  const { sheet, config, reply, stored, lostSave, isPreparing, isSaving } = view;
  const disabled = isPreparing || isSaving;
  const { edit } = runner;
  const saveButton = useRef<HTMLButtonElement>(null);

  return (
    <section ref={ref} className="card copilot-editor" tabIndex={-1}>
      <header>
        <p className="eyebrow">TWOJA PRACOWNIA</p>
        <h2>Sprawdź. Dopasuj. Zapisz.</h2>
      </header>
      {reply && (
        <div className="copilot-reply">
          <p className="muted">
            {assistantProviderNotice(reply.provider) ?? "Propozycja lokalnego asystenta AI"}
          </p>
          {reply.requestId && config?.feedback?.enabled && (
            <RateAnswer
              ratings={ratings}
              rating={view.rating}
              disabled={view.isRating}
              onRate={onRate}
            />
          )}
        </div>
      )}
      <div className="copilot-page">
        <Field
          label="Tytuł materiału"
          rows={1}
          maxLength={200}
          disabled={disabled}
          value={sheet.title}
          // A long title wraps, but must not contain line breaks.
          onValue={(title) => edit({ title: title.replace(/\n/g, " ") })}
        />
        <Field
          label="Arkusz ucznia · bez rozwiązań"
          rows={18}
          maxLength={30_000}
          placeholder="Tutaj pojawi się propozycja. Możesz również napisać cały materiał samodzielnie."
          disabled={disabled}
          value={sheet.content}
          onValue={(content) => edit({ content })}
        />
      </div>
      {/* Each new proposal opens the sections that it has filled. */}
      <div key={view.proposalCount} className="copilot-teacher-only">
        <FoldedSection
          title="Klucz odpowiedzi · wyłącznie dla nauczyciela"
          isFilled={sheet.answerKey !== ""}
        >
          <div className="copilot-key">
            <p className="muted">
              Sprawdź rozwiązania i punktację. Możesz je poprawić lub uzupełnić. Usuń odpowiedzi z
              arkusza ucznia, jeśli AI je tam umieściło.
            </p>
            <Field
              label="Klucz odpowiedzi"
              rows={4}
              maxLength={18_000}
              disabled={disabled}
              value={sheet.answerKey}
              onValue={(answerKey) => edit({ answerKey })}
            />
          </div>
        </FoldedSection>
        <FoldedSection
          title="Punktacja i kryteria · tylko nauczyciel"
          isFilled={sheet.rubric !== ""}
        >
          <div className="copilot-pair">
            <Field
              label="Kryteria oceniania"
              rows={3}
              maxLength={10_000}
              disabled={disabled}
              value={sheet.rubric}
              onValue={(rubric) => edit({ rubric })}
            />
            <Field
              label="Wskazówki do prowadzenia lekcji"
              rows={3}
              maxLength={8000}
              disabled={disabled}
              value={sheet.teacherNotes}
              onValue={(teacherNotes) => edit({ teacherNotes })}
            />
          </div>
          {sheet.questions.length > 0 && (
            <p className="muted">
              {sheet.questions.length} pytań interaktywnych. Edycja opcji i kluczy będzie dostępna w
              bibliotece.
            </p>
          )}
        </FoldedSection>
      </div>
      {stored && (
        <div className="copilot-stored">
          <Icon name="LockKeyhole" size={18} />
          <p>
            Propozycja jest już zachowana jako prywatny szkic AI. Uczniowie nie mają do niej
            dostępu. Po sprawdzeniu zapisz poprawki i przejdź do publikacji w bibliotece.
          </p>
          <button
            type="button"
            className="button"
            disabled={disabled || lostSave !== undefined}
            onClick={runner.copy}
          >
            Utwórz kopię dla innej klasy
          </button>
        </div>
      )}
      <footer>
        <ErrorNotice error={view.saveError} />
        {view.needsCopy && (
          <button
            type="button"
            className="button"
            disabled={!canSave(view)}
            onClick={() => {
              // This button disappears and would lose the focus.
              saveButton.current?.focus({ preventScroll: true });
              // `copy` clears the confirmation, but the teacher has just confirmed this text.
              runner.copy();
              runner.confirm(true);
              onSave();
            }}
          >
            <Icon name="Files" size={18} />
            Zapisz jako kopię
          </button>
        )}
        <CheckField
          label="Sprawdziłem poprawność, dopasowanie do klasy i brak odpowiedzi w arkuszu ucznia."
          disabled={disabled}
          checked={view.isConfirmed}
          onChecked={runner.confirm}
        />
        <button
          ref={saveButton}
          type="button"
          className="button primary"
          disabled={!canSave(view)}
          onClick={onSave}
        >
          <Icon name="Save" size={18} />
          {isSaving ? "Zapisuję…" : "Zapisz prywatny szkic"}
        </button>
        <p className="muted">
          Udostępnienie, PDF i tablica są dostępne z biblioteki po Twoim zatwierdzeniu.
        </p>
      </footer>
    </section>
  );
}

interface FoldedSectionProps {
  title: string;
  isFilled: boolean;
  children: ReactNode;
}

/** Open at first if it has content; afterwards the teacher decides. */
function FoldedSection({ title, isFilled, children }: FoldedSectionProps) {
  const [startsOpen] = useState(isFilled);
  return (
    <details open={startsOpen}>
      <summary>{title}</summary>
      {children}
    </details>
  );
}
