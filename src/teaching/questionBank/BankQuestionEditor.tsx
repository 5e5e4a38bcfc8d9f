import { useState } from "react";
import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { namedChoices, withStored } from "../../core/forms/Options";
import { useWrite } from "../../core/loading/useWrite";
import { useSchool } from "../../core/school/SchoolContext";
import { schoolSubjectList } from "../../core/school/subjects";
import { difficultyLevels } from "../../journal/records/recordOptions";
import { readQuestion } from "./bankRules";
import type { BankEntry } from "./bankTypes";
import "./BankQuestionEditor.css";

interface BankQuestionEditorProps {
  /** The question to edit; undefined for a new one. */
  entry?: BankEntry;
  /** The subject that the list shows, for a new question. Empty for all. */
  subject: string;
  onClose: () => void;
  onSaved: () => void;
}

export function BankQuestionEditor(props: BankQuestionEditorProps) {
  const { entry, subject, onClose, onSaved } = props;
  const { classes } = useSchool().b;
  const write = useWrite("requestIdPerContent");
  const data = entry?.data;
  const [type, setType] = useState<string>(data?.type ?? "Otwarte");
  const isChoice = type === "Wybór";

  async function save(form: FormReader) {
    const question = readQuestion(form);
    const saved = await write.run(
      () =>
        entry
          ? { version: entry.version, data: question, reason: form.text("reason") }
          : { classId: form.text("class") || null, data: question },
      (body) =>
        entry
          ? apiSend(apiPath`/records/questionbank/${entry.id}`, body, "PATCH")
          : apiSend("/records/questionbank", body),
    );
    if (saved) onSaved();
  }

  return (
    <FormDialog
      wide
      title={entry ? "Edytuj pytanie" : "Nowe pytanie"}
      write={write}
      onSubmit={save}
      onClose={onClose}
      draftKey={`questionbank ${entry?.id ?? "new"}`}
      detectsConflicts={entry !== undefined}
      needsClass={!entry}
      submit={{ label: "Zapisz pytanie" }}
    >
      <FormFields>
        <div className="wide question-topic">
          <Field
            name="class"
            label="Klasa biblioteki"
            required
            disabled={entry !== undefined}
            choices={withStored(namedChoices(classes), entry?.classId, (value) => ({
              value,
              label: "Klasa spoza bieżącej listy",
            }))}
            defaultValue={entry?.classId}
          />
          <Field
            name="subject"
            label="Przedmiot"
            choices={schoolSubjectList}
            defaultValue={data?.subject ?? subject}
          />
          <Field
            name="topic"
            label="Dział / temat"
            required
            maxLength={160}
            defaultValue={data?.topic}
          />
          <Field
            name="level"
            label="Poziom"
            choices={difficultyLevels}
            defaultValue={data?.level ?? "Standard"}
          />
        </div>
        {/* When an existing question opens, focus starts here, not on the first empty field. */}
        <div className="wide question-parts" data-initial-focus={entry && ""}>
          <Field
            name="prompt"
            label="Polecenie"
            rows={4}
            required
            maxLength={2000}
            defaultValue={data?.prompt}
          />
          <div className="question-kind">
            <Field
              name="type"
              label="Rodzaj"
              choices={["Otwarte", "Wybór"]}
              value={type}
              onValue={setType}
            />
            <Field
              name="points"
              label="Punkty"
              type="number"
              required
              min={1}
              max={20}
              defaultValue={data?.points ?? 2}
            />
          </div>
          {isChoice && (
            <Field
              name="options"
              label="Odpowiedzi — każda w osobnym wierszu"
              rows={5}
              required
              defaultValue={data?.options.join("\n")}
            />
          )}
          <div className={isChoice ? "question-answer" : "question-answer alone"}>
            {isChoice && (
              <Field
                name="correct"
                label="Numer poprawnej odpowiedzi (1–6)"
                type="number"
                required
                min={1}
                max={6}
                defaultValue={(data?.correct ?? 0) + 1}
              />
            )}
            <Field
              name="solution"
              label="Rozwiązanie i sposób oceniania (tylko nauczyciel)"
              rows={isChoice ? 3 : 4}
              required
              maxLength={3000}
              defaultValue={data?.solution}
            />
          </div>
          <Field name="tags" label="Tagi" maxLength={250} defaultValue={data?.tags} />
          {entry && <Field name="reason" label="Powód zmiany" required minLength={3} />}
        </div>
      </FormFields>
    </FormDialog>
  );
}
