import { useRef, useState } from "react";
import { apiPath } from "../../core/api/apiPath";
import { apiJson, apiSend } from "../../core/api/client";
import { checkNewest } from "../../core/forms/checkNewest";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { hasSameValues } from "../../core/forms/hasSameValues";
import { hasKeptInput } from "../../core/forms/keptInput";
import { choicesFrom, namedChoices } from "../../core/forms/Options";
import { Icon } from "../../core/kit/Icon";
import { useWrite } from "../../core/loading/useWrite";
import type { Pupil } from "../../core/school/bootstrap";
import { useSchool } from "../../core/school/SchoolContext";
import { surnameFirst } from "../../core/school/surnameFirst";
import { warsawToday } from "../../core/time/dates";
import {
  isSentPredictedGrade,
  type PredictedGrade,
  predictedPeriodLabels,
  predictedPeriods,
  predictedSubjects,
  predictedValues,
  usualPeriod,
} from "./predictedGrades";
import "./GradeDialogs.css";

interface PredictedGradeDialogProps {
  classId: string;
  pupils: readonly Pupil[];
  /** The predicted grade to change; undefined for a new one. */
  grade?: PredictedGrade;
  /** The saved predicted grades, to find changes by colleagues, and one whose response was lost. */
  grades: readonly PredictedGrade[] | undefined;
  /** What a new grade starts with. */
  initial: { subject: string; period?: string };
  reload: () => Promise<void>;
  onClose: () => void;
  onSaved: (sent: { subject: string; period: string }) => void;
}

/** There is only one predicted grade for each combination of these. */
const identity = ["studentId", "period", "subject"];
const periods = choicesFrom(predictedPeriodLabels, predictedPeriods);

export function PredictedGradeDialog(props: PredictedGradeDialogProps) {
  const { classId, pupils, grades, initial, reload, onClose, onSaved } = props;
  const { user } = useSchool().b;
  const draftKey = `predicted-grade ${props.grade?.id ?? classId}`;
  // What the teacher has seen before typing. Unsent input may be older than the list.
  const [seenGrades] = useState(() => (hasKeptInput(user.id, draftKey) ? [] : grades));
  /** What this dialog sent last. The server may have it, although the response was lost. */
  const lastSent = useRef<{ requestId: string }>(undefined);
  // A new grade becomes a change if a colleague enters one for the same pupil and subject first.
  const [toChange, setToChange] = useState(props.grade);
  const listed = grades?.find(({ id }) => id === toChange?.id);
  // The list may not have the colleague's grade yet.
  const grade = listed && listed.version >= (toChange?.version ?? 0) ? listed : toChange;
  const [subject, setSubject] = useState<string>(grade?.subject ?? initial.subject);
  // With the ID of an earlier request, the server would not save the same grade again after a
  // colleague has replaced it. `hasArrived` prevents a second write after a lost response.
  const write = { ...useWrite("requestIdPerPress"), repeatsSafely: true };

  const hasLeftClass = grade && !pupils.some((pupil) => pupil.id === grade.studentId);
  const offered = hasLeftClass
    ? [{ id: grade.studentId, name: grade.studentName }, ...pupils]
    : pupils;

  async function save(form: FormReader) {
    const saved = await write.run(
      () => ({
        classId: grade?.classId ?? classId,
        studentId: form.text("studentId"),
        period: form.text("period"),
        subject,
        value: form.text("value"),
        comment: form.text("comment"),
        deadline: form.text("deadline"),
      }),
      async (body) => {
        if (!(await hasArrived(body))) {
          if (!lastSent.current || hasSameValues(body, lastSent.current, identity))
            lastSent.current = body;
          // For another pupil, keep the earlier ID: if that request has arrived, the server refuses
          // this one, and the teacher learns that the wrong pupil has the grade.
          await apiSend("/proposed-grades", { ...body, requestId: lastSent.current.requestId });
        }
        // If the user changes the grade again at once, this change must not look like a colleague's.
        await reload();
      },
    );
    if (saved) onSaved({ subject, period: form.text("period") });
  }

  /**
   * Whether the server has this grade from an earlier request of this dialog. Throws if a colleague
   * has entered, changed or withdrawn the grade in the meantime. The request has no version, so the
   * server would replace it.
   */
  async function hasArrived(sent: { classId: string; requestId: string }): Promise<boolean> {
    const path = apiPath`/proposed-grades?classId=${sent.classId}`;
    const { items } = await apiJson<{ items: PredictedGrade[] }>(path);
    const newest = items.find((one) => hasSameValues(one, sent, identity));
    if (newest && lastSent.current && isSentPredictedGrade(lastSent.current, newest))
      return isSentPredictedGrade(sent, newest);
    const shown = grade ?? seenGrades?.find(({ id }) => id === newest?.id) ?? {};
    try {
      checkNewest({ sent: { ...sent, status: "PUBLISHED" }, shown, newest });
    } catch (conflict) {
      setToChange(newest);
      throw conflict;
    }
    return false;
  }

  return (
    <FormDialog
      title={grade ? "Zmień ocenę przewidywaną" : "Nowa ocena przewidywana"}
      write={write}
      onClose={onClose}
      draftKey={draftKey}
      detectsConflicts={grade !== undefined}
      stored={grade}
      findSaved={(body) =>
        grade
          ? isSentPredictedGrade(body, grade)
          : grades?.filter((one) => isSentPredictedGrade(body, one))
      }
      onSubmit={save}
      submit={{ label: grade ? "Zapisz zmianę" : "Przekaż rodzicom", icon: "Send" }}
    >
      {grade?.status === "WITHDRAWN" && (
        <p className="note">
          <Icon name="Archive" />
          Wycofana
        </p>
      )}
      <FormFields className="grade-fields">
        <Field
          label="Uczeń"
          name="studentId"
          required
          disabled={!!grade}
          defaultValue={grade?.studentId}
          choices={[{ value: "", label: "Wybierz ucznia" }, ...namedChoices(surnameFirst(offered))]}
        />
        <Field
          label="Okres"
          name="period"
          disabled={!!grade}
          defaultValue={grade?.period ?? initial.period ?? usualPeriod(warsawToday())}
          choices={periods}
        />
        <Field
          label="Przedmiot"
          name="subject"
          required
          disabled={!!grade}
          value={subject}
          onValue={setSubject}
          choices={[{ value: "", label: "Wybierz przedmiot" }, ...predictedSubjects]}
        />
        <Field
          key={subject}
          label="Ocena przewidywana"
          name="value"
          required
          defaultValue={grade?.value}
          choices={[{ value: "", label: "Wybierz ocenę" }, ...predictedValues(subject)]}
        />
        <Field
          label="Termin poinformowania (opcjonalnie)"
          name="deadline"
          type="date"
          defaultValue={grade?.deadline}
        />
        <Field
          label="Informacja dla rodzica (opcjonalnie)"
          name="comment"
          rows={4}
          maxLength={2000}
          placeholder="Np. co uczeń może zrobić, aby uzyskać wyższą ocenę."
          defaultValue={grade?.comment}
        />
      </FormFields>
      <p className="muted">
        Rodzic i uczeń otrzymają powiadomienie. Każda zmiana oceny wymaga ponownego potwierdzenia
        przez rodzica.
      </p>
    </FormDialog>
  );
}
