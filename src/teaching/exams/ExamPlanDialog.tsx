import { useState } from "react";
import { apiSend } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { Icon } from "../../core/kit/Icon";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { useLoad } from "../../core/loading/useLoad";
import { useWrite } from "../../core/loading/useWrite";
import { earlierClassIds, newestYear } from "../../core/school/classesThisYear";
import { useSchool } from "../../core/school/SchoolContext";
import { workMinutes } from "../../core/school/workMinutes";
import type { Material } from "../../journal/records/recordRules";
import type { MaterialRecord } from "../MaterialRecord";
import { examGradeCategory, localDateTimeInMinutes } from "./exam";

interface ExamPlanDialogProps {
  onClose: () => void;
  onPlanned: (examId: string) => void;
}

/**
 * An exam needs a material that belongs to a class, was approved by a teacher and has questions
 * that can be scored.
 */
const canBeExam = ({ classId, status, data }: MaterialRecord): boolean =>
  classId !== "" && ["APPROVED", "PUBLISHED"].includes(status) && data.questions.length > 0;

export function ExamPlanDialog({ onClose, onPlanned }: ExamPlanDialogProps) {
  const materials = useLoad<{ items: MaterialRecord[] }>("/records/materials", {
    onFailure: "keep",
  });
  const { b } = useSchool();
  const { classes } = b;
  const otherYears = earlierClassIds(b, newestYear(b));
  const suitable = materials.data?.items.filter(canBeExam) ?? [];
  const offered = suitable.filter(({ classId }) => !otherYears.includes(classId));
  const [chosenId, setChosenId] = useState("");
  const chosen = offered.find(({ id }) => id === chosenId) ?? offered[0];
  const write = useWrite("requestIdPerContent", { classId: chosen?.classId });
  const className = classes.find(({ id }) => id === chosen?.classId)?.name ?? "";
  const [defaultTimes] = useState(() =>
    [-1, 120].map((minutes) => localDateTimeInMinutes(minutes)),
  );

  async function plan(form: FormReader) {
    if (!chosen) return;
    // Remember the choice: after a reload, another material may be first in the list.
    setChosenId(chosen.id);
    const stamp = (name: string) => new Date(form.text(name)).toISOString();
    const planned = await write.run(
      () => ({
        materialId: chosen.id,
        materialVersion: chosen.version,
        title: form.text(`title:${chosen.id}`),
        opensAt: stamp("opensAt"),
        closesAt: stamp("closesAt"),
        duration: form.number("duration"),
      }),
      (body) => apiSend<{ id: string }>("/exams", body),
    );
    if (planned) onPlanned(planned.result.id);
    // A colleague may have changed the material, so the next try must use its current content.
    else void materials.reload();
  }

  return (
    <FormDialog
      title="Zaplanuj sprawdzian online"
      write={write}
      onSubmit={plan}
      onClose={onClose}
      draftKey="exam plan"
      submit={{ label: "Zaplanuj dla klasy", icon: "CalendarPlus", blocked: !chosen }}
      wide
    >
      <p className="lead">
        System zapisze niezależną kopię pytań i listę obecnych uczniów klasy. Późniejsza edycja
        materiału nie zmienia trwającego testu.
      </p>
      <LoadedPart from={materials}>
        {() =>
          chosen ? (
            <FormFields>
              <Field
                label="Zatwierdzony materiał"
                name="materialId"
                wide
                required
                choices={offered.map(({ id, data }) => ({
                  value: id,
                  label: `${data.title} · ${data.questions.length} pytań wyboru`,
                }))}
                value={chosen.id}
                onValue={setChosenId}
                hint={<MaterialFacts data={chosen.data} className={className} />}
              />
              {chosen.status === "PUBLISHED" && (
                <p className="note wide">
                  <Icon name="AlertTriangle" />
                  {`Klasa ${className} może już przeczytać te zadania, bo materiał jest opublikowany. Od początku sprawdzianu do udostępnienia wyników nie otworzy ani materiału, ani quizu.`}
                </p>
              )}
              <Field
                // The key resets the title to that of the newly chosen material.
                key={chosen.id}
                label="Tytuł"
                name={`title:${chosen.id}`}
                wide
                required
                minLength={3}
                maxLength={180}
                defaultValue={chosen.data.title}
              />
              <Field
                label="Dostępny od"
                name="opensAt"
                type="datetime-local"
                required
                defaultValue={defaultTimes[0]}
              />
              <Field
                label="Dostępny do"
                name="closesAt"
                type="datetime-local"
                required
                defaultValue={defaultTimes[1]}
              />
              <Field
                label="Czas od rozpoczęcia (min)"
                name="duration"
                type="number"
                required
                {...workMinutes}
                defaultValue={30}
              />
            </FormFields>
          ) : (
            <p className="note">
              {suitable.length
                ? "Zatwierdzone materiały z pytaniami wyboru są z poprzednich lat. Przygotuj nowy dla obecnej klasy."
                : "Brak zatwierdzonego materiału z pytaniami wyboru. Przygotuj i zatwierdź go w bibliotece."}
            </p>
          )
        }
      </LoadedPart>
      <p className="muted">
        Daty wpisujesz w lokalnej strefie urządzenia. Podsumowanie pokaże czas Europe/Warsaw. Czas
        ucznia kończy się najpóźniej wraz z oknem dostępności. Lista uczestników zostaje zamrożona;
        nowy uczeń wymaga nowej sesji.
      </p>
    </FormDialog>
  );
}

interface MaterialFactsProps {
  data: Material;
  className: string;
}

function MaterialFacts({ data: { questions, type }, className }: MaterialFactsProps) {
  const points = questions.reduce((sum, question) => sum + question.points, 0);
  return (
    <>
      {`${questions.length} pytań wyboru · ${points} pkt. Zadania otwarte nie wchodzą do tej punktacji.`}
      <br />
      Kategoria w dzienniku: {examGradeCategory(type)}
      <br />
      {className && `Klasa: ${className}`}
    </>
  );
}
