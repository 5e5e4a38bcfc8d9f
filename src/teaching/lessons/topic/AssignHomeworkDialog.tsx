import { useState } from "react";
import { apiPath } from "../../../core/api/apiPath";
import { apiSend } from "../../../core/api/client";
import { Field } from "../../../core/forms/Field";
import { FormDialog } from "../../../core/forms/FormDialog";
import { FormFields } from "../../../core/forms/FormFields";
import type { FormReader } from "../../../core/forms/formReader";
import { StatusBadge } from "../../../core/kit/StatusBadge";
import { useWrite } from "../../../core/loading/useWrite";
import type { SchoolClass } from "../../../core/school/bootstrap";
import { useSchool } from "../../../core/school/SchoolContext";
import { cutText } from "../../../core/text/cutText";
import { localToday } from "../../../core/time/dates";
import { useDueLabel } from "../../../core/translation/useUiWord";
import type { LessonPlan } from "../../lessonPlans/LessonPlan";
import { classAndLevelChoices } from "../classAndLevelChoices";
import type { LibraryTopic } from "../libraryTopic";
import { SavedDialog } from "../SavedDialog";
import { useTopicDraftKey } from "./useTopicDraftKey";

interface AssignHomeworkDialogProps {
  topic: LibraryTopic;
  proposal: LessonPlan["homework"][number];
  /** The class that the page was opened for, if any. */
  schoolClass: SchoolClass | undefined;
  onClose: () => void;
}

const dialogTitle = "Zadaj pracę domową";

/** Sets the lesson's suggested homework for a class. The teacher can change it first. */
export function AssignHomeworkDialog(props: AssignHomeworkDialogProps) {
  const { topic, proposal, schoolClass, onClose } = props;
  const { b, toast } = useSchool();
  const dueLabel = useDueLabel();
  const { level, task } = proposal;
  const [classId, setClassId] = useState(schoolClass?.id ?? b.classes[0]?.id ?? "");
  const [saved, setSaved] = useState<{ id: string; title: string; due: string }>();
  const draftKey = useTopicDraftKey(`homework ${topic.topicId} ${level}`, schoolClass);
  const write = useWrite("requestIdPerContent");
  const chosen = b.classes.find(({ id }) => id === classId);

  async function save(form: FormReader) {
    const texts = { title: form.text("title").trim(), due: form.text("due") };
    const sent = await write.run(
      () => ({
        classId,
        level,
        ...texts,
        instructions: form.text("instructions").trim(),
        points: form.number("points") || 1,
      }),
      (body) =>
        apiSend<{ id: string }>(
          apiPath`/assessment/library/topics/${topic.topicId}/homework`,
          body,
        ),
    );
    if (!sent) return;
    setSaved({ ...texts, id: sent.result.id });
    toast("Praca domowa została zadana klasie.");
  }

  if (saved) {
    return (
      <SavedDialog
        title={dialogTitle}
        to={`/app/assignments?${new URLSearchParams({ open: saved.id })}`}
        link="Zobacz w zadaniach"
        onClose={onClose}
      >
        {`Praca domowa „${saved.title}” została zadana klasie ${chosen?.name} z terminem ${saved.due}. Uczniowie i rodzice zobaczą ją w zadaniach.`}
      </SavedDialog>
    );
  }
  return (
    <FormDialog
      title={dialogTitle}
      write={{ ...write, error: write.error && `${write.error} ${RETRY_HINT}` }}
      onSubmit={save}
      onClose={onClose}
      draftKey={draftKey}
      needsClass="Nie masz przypisanej klasy. Poproś dyrekcję o przypisanie do klasy, aby zadawać prace domowe."
      submit={{ label: dialogTitle, icon: "NotebookPen", blocked: !chosen }}
    >
      <p className="homework-proposal">
        <StatusBadge value={level} />
        <span>{`${topic.subject} · ${topic.title}`}</span>
      </p>
      <FormFields>
        {b.classes.length > 0 && (
          <Field
            name="classId"
            label="Klasa"
            wide
            required
            choices={classAndLevelChoices(b.classes)}
            value={classId}
            onValue={setClassId}
          />
        )}
        {chosen && <ClassNotes grade={chosen.grade} topicGrades={topic.grades} />}
        <Field
          name="title"
          label="Tytuł"
          wide
          required
          maxLength={200}
          defaultValue={cutText(`Praca domowa: ${topic.title}`, 200)}
        />
        <Field
          name="instructions"
          label="Polecenie dla uczniów"
          rows={7}
          required
          maxLength={12_000}
          defaultValue={`${task}\n\nTemat: ${asSentence(topic.title)} Poziom: ${level}.`}
        />
        <Field
          name="due"
          label={dueLabel}
          type="date"
          required
          min={localToday()}
          defaultValue={localToday(7)}
        />
        <Field
          name="points"
          label="Maks. punkty"
          type="number"
          min={1}
          max={1000}
          // An empty field counts as one point.
          placeholder="1"
          defaultValue={5}
        />
      </FormFields>
      <p className="muted">
        Po zapisaniu uczniowie i rodzice wybranej klasy zobaczą zadanie w module Zadania. Praca
        domowa nie zawiera klucza odpowiedzi.
      </p>
    </FormDialog>
  );
}

const RETRY_HINT = "Ponów zapis — ta sama praca domowa nie zostanie utworzona dwa razy.";

/** Adds a full stop, unless the title already ends with a punctuation mark. */
const asSentence = (title: string) => (/[.?!…]$/.test(title) ? title : `${title}.`);

/** What the teacher should know before setting this topic's homework for this class. */
function ClassNotes({ grade, topicGrades }: { grade: number; topicGrades: readonly number[] }) {
  return (
    <>
      {!topicGrades.includes(grade) && (
        <p className="note wide">
          {`Temat jest przygotowany dla klas ${topicGrades.join(", ")}. Sprawdź, czy pasuje do tej klasy.`}
        </p>
      )}
      {grade >= 1 && grade <= 3 && (
        <p className="note info wide">
          Publiczna szkoła podstawowa, klasy I–III: pisemne i praktyczno-techniczne zadania wykonuj
          na lekcji; wyjątek dotyczący pracy pisemnej obejmuje ćwiczenia motoryki małej. Dostosuj
          propozycję przed wysłaniem.
        </p>
      )}
      {grade >= 4 && grade <= 8 && (
        <p className="note info wide">
          Publiczna szkoła podstawowa, klasy IV–VIII: pisemna praca domowa jest dobrowolna i wymaga
          informacji zwrotnej, bez oceny bieżącej. Ewentualne podwyższenie oceny rocznej wymaga
          odpowiednich zasad w statucie szkoły.
        </p>
      )}
    </>
  );
}
