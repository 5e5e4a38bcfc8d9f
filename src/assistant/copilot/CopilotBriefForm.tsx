import { Link } from "react-router";
import { Field } from "../../core/forms/Field";
import { handleFormKey } from "../../core/forms/formKeys";
import { namedChoices } from "../../core/forms/Options";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import type { Bootstrap } from "../../core/school/bootstrap";
import { NoClassNotice } from "../../core/school/NoClassNotice";
import { schoolSubjectList } from "../../core/school/subjects";
import { workMinutes } from "../../core/school/workMinutes";
import { difficultyLevels } from "../../journal/records/recordOptions";
import { ChoiceButtons } from "../generation/ChoiceButtons";
import { LostResponseNote } from "../generation/LostResponseNote";
import { type AiStatus, canGenerate } from "../generation/materialGeneration";
import { type CopilotRunner, type CopilotView, canPrepare } from "./CopilotRunner";
import { copilotFormats } from "./copilotFormats";

interface CopilotBriefFormProps {
  runner: CopilotRunner;
  view: CopilotView;
  classes: Bootstrap["classes"];
  onPrepare: () => void;
}

const modes = [
  { value: "complete", label: "Kompletny pakiet materiału" },
  { value: "note", label: "Konsultacja z Tavenor" },
] as const;

/** The form in which the teacher describes what to prepare. */
export function CopilotBriefForm({ runner, view, classes, onPrepare }: CopilotBriefFormProps) {
  const { brief, status, config, error, isPreparing, isSaving, pending, stored, lostSave } = view;
  const isPackage = brief.mode === "complete";
  // A pending request is repeated unchanged, so its fields are locked.
  const disabled = isPreparing || pending !== undefined;
  const change = runner.changeBrief;

  return (
    <form
      className="preparation-brief copilot-brief"
      onKeyDown={handleFormKey}
      onSubmit={(event) => {
        event.preventDefault();
        onPrepare();
      }}
    >
      <header>
        <p className="eyebrow">
          <Icon name="Sparkles" size={16} />
          ASYSTENT NAUCZYCIELA
        </p>
        <h2>
          <span>Twój temat.</span> <span>Pierwsza propozycja od Velty.</span>
        </h2>
        <p className="lead">
          Wskaż dział i zakres. Potem popraw treść, sprawdź zadania i zapisz własny materiał.
        </p>
      </header>
      <ChoiceButtons
        label="Tryb przygotowania"
        options={modes}
        disabled={disabled}
        value={brief.mode}
        onValue={(mode) => change({ mode })}
      />
      <ChoiceButtons
        label="Format"
        options={copilotFormats}
        disabled={disabled}
        value={brief.type}
        onValue={(type) => change({ type })}
      />
      <Field
        label="Rozdział, temat i Twoje wskazówki"
        rows={4}
        maxLength={2200}
        placeholder="Np. ułamki zwykłe: porównywanie i skracanie. Uwzględnij dwa zadania z życia codziennego."
        disabled={disabled}
        value={brief.topic}
        onValue={(topic) => change({ topic })}
      />
      <div className="copilot-details">
        <Field
          label="Klasa"
          aria-label="Klasa materiału"
          choices={namedChoices(classes)}
          // A saved draft can't move to another class.
          disabled={disabled || isSaving || stored !== undefined || lostSave !== undefined}
          value={brief.classId}
          onValue={(classId) => change({ classId })}
        />
        <Field
          label="Przedmiot"
          choices={schoolSubjectList}
          disabled={disabled}
          value={brief.subject}
          onValue={(subject) => change({ subject })}
        />
        <Field
          label="Liczba zadań / etapów"
          type="number"
          min={1}
          max={12}
          disabled={disabled}
          value={brief.count}
          onValue={(count) => change({ count })}
          onLeave={runner.correctNumbers}
        />
        <Field
          label="Czas w minutach"
          type="number"
          {...workMinutes}
          disabled={disabled}
          value={brief.minutes}
          onValue={(minutes) => change({ minutes })}
          onLeave={runner.correctNumbers}
        />
        <Field
          label="Poziom"
          choices={difficultyLevels}
          disabled={disabled}
          value={brief.level}
          onValue={(level) => change({ level })}
        />
      </div>
      {config?.cloudNotice && <p className="note info">{config.cloudNotice}</p>}
      <Field
        label="Cele i zakres umiejętności"
        rows={2}
        maxLength={4000}
        placeholder="Co uczniowie mają umieć po lekcji?"
        disabled={disabled}
        value={brief.objectives}
        onValue={(objectives) => change({ objectives })}
      />
      <Field
        label="Dostosowania i sposób prowadzenia"
        rows={2}
        maxLength={1000}
        placeholder="Np. krótkie polecenia, większa czcionka, ćwiczenie offline; bez danych konkretnych dzieci."
        disabled={disabled}
        value={brief.accessibility}
        onValue={(accessibility) => change({ accessibility })}
      />
      {isPackage && <ProviderNotice status={status} />}
      <p className="muted">
        Nie wpisuj nazwisk, ocen ani diagnoz uczniów. Wysyłasz temat i poziom klasy.
      </p>
      <div className="preparation-submit">
        <ErrorNotice error={error} />
        <NoClassNotice />
        {pending && !isPreparing && <LostResponseNote />}
        <button
          type="submit"
          className={view.sheet.content ? "button" : "button primary"}
          disabled={!canPrepare(view)}
        >
          {isPreparing ? (
            <>
              <span className="spinner" />
              Przygotowuję propozycję…
            </>
          ) : (
            <>
              <Icon name="WandSparkles" size={18} />
              {labelOf(isPackage, pending !== undefined)}
            </>
          )}
        </button>
        {isPreparing && (
          <button type="button" className="button" onClick={runner.stop}>
            Przerwij
          </button>
        )}
      </div>
      {!(config && status) && (
        // The check would abort the running preparation.
        <button
          type="button"
          className="button text"
          disabled={isPreparing}
          onClick={runner.checkAvailability}
        >
          Sprawdź dostępność AI
        </button>
      )}
      <Link className="button text" to="/app/questionbank">
        <Icon name="BookOpen" size={18} />
        Wybierz gotowy zestaw bez AI
      </Link>
      <p className="muted">
        AI nigdy nie udostępnia tego materiału uczniom. Edytor działa także bez AI.
      </p>
    </form>
  );
}

function labelOf(isPackage: boolean, isPending: boolean): string {
  if (!isPackage) return "Przygotuj z Tavenor";
  return isPending ? "Sprawdź wynik poprzedniej próby" : "Przygotuj kompletny pakiet";
}

/** untranslated: names. */
const providers = new Map([
  ["openai", "OpenAI"],
  ["claude", "Claude"],
]);

function ProviderNotice({ status }: { status?: AiStatus }) {
  return (
    <p className="muted">
      <span>Dostawca:</span>{" "}
      <span translate="no">{providers.get(status?.selectedProvider ?? "") ?? "Tavenor"}.</span>{" "}
      <span>
        {canGenerate(status)
          ? "Pakiet obejmuje arkusz, klucz, punktację i wskazówki."
          : "Kompletne generowanie oczekuje na dostępnego dostawcę materiałów. Administrator konfiguruje połączenie w ustawieniach AI."}
      </span>
    </p>
  );
}
