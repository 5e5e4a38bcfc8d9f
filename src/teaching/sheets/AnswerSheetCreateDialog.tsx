import { useState } from "react";
import { apiSend } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import { namedChoices } from "../../core/forms/Options";
import { Tabs } from "../../core/kit/Tabs";
import { useWrite } from "../../core/loading/useWrite";
import type { SchoolClass } from "../../core/school/bootstrap";
import { reloadAfterConflict } from "../../core/school/reloadAfterConflict";
import { type SheetCategory, sheetCategories } from "./answerSheet";
import { SheetSetList } from "./SheetSetList";
import { type SheetSetSummary, sheetRequest } from "./sheetSet";
import { type SheetSource, sheetSources, useSheetSets } from "./useSheetSets";
import "./AnswerSheetCreateDialog.css";

interface AnswerSheetCreateDialogProps {
  classes: readonly SchoolClass[];
  onClose: () => void;
  onSaved: (sheetId: string) => void;
}

/** Creates an answer sheet with closed questions for one class. */
export function AnswerSheetCreateDialog(props: AnswerSheetCreateDialogProps) {
  const { classes, onClose, onSaved } = props;
  const write = useWrite("requestIdPerContent");
  const [classId, setClassId] = useState(classes[0]?.id ?? "");
  const [query, setQuery] = useState("");
  const [source, setSource] = useState<SheetSource>("library");
  const schoolClass = classes.find(({ id }) => id === classId);
  const sets = useSheetSets({ source, query, schoolClass });
  const [choice, setChoice] = useState({ key: "", setId: "" });
  const [title, setTitle] = useState("");
  const [category, setCategory] = useState<SheetCategory>("Kartkówka");
  const [variant, setVariant] = useState("A");
  const [extraPoints, setExtraPoints] = useState("");
  // Another search, source or class loads other sets, which clears the choice.
  const set =
    choice.key === sets.key ? sets.items.find(({ id }) => id === choice.setId) : undefined;

  function choose(set: SheetSetSummary) {
    setChoice({ key: sets.key, setId: set.id });
    setTitle(set.type ? `${set.title} · ${set.type}` : set.title);
    setCategory(set.type === "Sprawdzian" ? "Sprawdzian" : "Kartkówka");
    setExtraPoints("");
  }

  async function save() {
    if (!set) return;
    const input = { classId, title, category, variant, extraPoints };
    const saved = await write.run(
      () => sheetRequest(source, set, input),
      (body) => apiSend<{ id: string }>("/paper/sheets", body).catch(reloadAfterConflict),
    );
    if (!saved) return;
    onSaved(saved.result.id);
  }

  return (
    <FormDialog
      wide
      title="Nowa karta odpowiedzi"
      write={write}
      draftKey="answer-sheet"
      onClose={onClose}
      onSubmit={save}
      needsClass
      submit={{
        label: "Utwórz kartę odpowiedzi",
        busyLabel: "Przygotowuję…",
        icon: "ScanLine",
        blocked: !set || !classId,
      }}
    >
      <p className="muted">
        Wybierz zestaw z pytaniami zamkniętymi. System zapisze niezmienną kopię zadań i klucza
        odpowiedzi — późniejsze zmiany w materiale nie wpływają na wydrukowane karty.
      </p>
      <fieldset className="sheet-set-filters" disabled={write.busy}>
        <Field
          label="Klasa"
          name="classId"
          required
          choices={namedChoices(classes)}
          value={classId}
          onValue={setClassId}
        />
        {/*
         * The search only filters the list. Without a `name`, it does not count as unsaved input; with
         * `form=""`, Enter does not create the sheet.
         */}
        <label className="field">
          <span>Szukaj</span>
          <input
            form=""
            type="search"
            placeholder="Temat lub przedmiot"
            maxLength={120}
            value={query}
            onChange={(event) => setQuery(event.target.value)}
          />
        </label>
      </fieldset>
      <Tabs
        label="Źródło zadań"
        tabs={sheetSources}
        value={source}
        onValue={setSource}
        disabled={write.busy}
      />
      <div className={set ? "set-choice chosen" : "set-choice"}>
        <SheetSetList
          sets={sets}
          chosen={set}
          onChoose={choose}
          disabled={write.busy}
          empty={
            source === "material"
              ? "Brak materiałów z pytaniami zamkniętymi dla tej klasy."
              : "Brak zestawów dla wybranych filtrów."
          }
        />
        {set && (
          <FormFields>
            <Field
              label="Tytuł na wydruku"
              name={`title:${set.id}`}
              wide
              minLength={3}
              maxLength={180}
              value={title}
              onValue={setTitle}
            />
            <Field
              label="Rodzaj oceny"
              name={`category:${set.id}`}
              choices={sheetCategories}
              value={category}
              onValue={setCategory}
            />
            {source === "material" ? (
              <Field
                label="Punkty za zadania otwarte (opcjonalnie)"
                name={`extraMaxPoints:${set.id}`}
                inputMode="decimal"
                placeholder="np. 6"
                value={extraPoints}
                onValue={setExtraPoints}
                hint="Jeśli materiał ma zadania sprawdzane ręcznie, wpisz ich łączną liczbę punktów."
              />
            ) : (
              <Field
                label="Wariant"
                name="variant"
                value={variant}
                onValue={setVariant}
                choices={["A", { value: "B", label: "B — inna kolejność pytań i odpowiedzi" }]}
              />
            )}
          </FormFields>
        )}
      </div>
    </FormDialog>
  );
}
