import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { CheckField } from "../../core/forms/CheckField";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { namedChoices, withStored } from "../../core/forms/Options";
import { unknownOutcomeTexts } from "../../core/forms/unknownOutcomeTexts";
import { Icon } from "../../core/kit/Icon";
import { useWrite } from "../../core/loading/useWrite";
import { useSchool } from "../../core/school/SchoolContext";
import { hasSentContent } from "../records/hasSentContent";
import type { Trip, TripData } from "./trips";
import "./TripForm.css";

interface TripFormProps {
  /** The trip to change; undefined for a new one. */
  record?: Trip;
  /** The class of a new trip; empty for the first in the list. */
  classId: string;
  /** The saved trips, which show whether a new trip was saved although its response was lost. */
  trips: readonly Trip[] | undefined;
  onClose: () => void;
  onSaved: () => void;
}

export function TripForm({ record, classId, trips, onClose, onSaved }: TripFormProps) {
  const { classes } = useSchool().b;
  const write = useWrite("lockUntilKnown", { classId: record?.classId });
  const initial: Partial<TripData> = record?.data ?? {
    start: "08:00",
    cost: 0,
    consentRequired: true,
  };

  async function save(form: FormReader) {
    const data = readTrip(form);
    const saved = await write.run(
      () =>
        record
          ? { version: record.version, data, reason: form.text("reason") }
          : { classId: form.text("classId"), data },
      (body) =>
        record
          ? apiSend(apiPath`/records/events/${record.id}`, body, "PATCH")
          : apiSend("/records/events", body),
    );
    if (!saved) return;
    onSaved();
  }

  return (
    <FormDialog
      wide
      title={record ? "Zmień informacje o wycieczce" : "Nowa wycieczka"}
      write={write}
      onSubmit={save}
      onClose={onClose}
      draftKey={`trip ${record?.id ?? "new"}`}
      detectsConflicts={record !== undefined}
      findSaved={(body) =>
        record ? hasSentContent(body, record) : trips?.filter((trip) => hasSentContent(body, trip))
      }
      unknown={unknownOutcomeTexts}
      needsClass={!record}
      submit={{ label: record ? "Zapisz zmianę" : "Zapisz i poinformuj klasę" }}
    >
      <FormFields>
        <Field
          label="Nazwa wycieczki"
          name="title"
          wide
          required
          maxLength={200}
          defaultValue={initial.title}
        />
        <Field
          label="Klasa"
          name="classId"
          required
          disabled={!!record}
          defaultValue={record?.classId ?? classId}
          choices={withStored(namedChoices(classes), record?.classId, (value) => ({
            value,
            label: "Klasa spoza bieżącej listy",
          }))}
        />
        <Field
          label="Miejsce / punkt zbiórki"
          name="location"
          required
          maxLength={200}
          defaultValue={initial.location}
        />
        <div className="wide trip-moment">
          <Field label="Data wyjazdu" name="day" type="date" required defaultValue={initial.day} />
          <Field
            label="Godzina wyjazdu"
            name="start"
            type="time"
            required
            defaultValue={initial.start}
          />
        </div>
        <div className="wide trip-moment">
          <Field
            label="Data powrotu"
            name="returnDay"
            type="date"
            defaultValue={initial.returnDay}
          />
          <Field
            label="Godzina powrotu"
            name="returnTime"
            type="time"
            defaultValue={initial.returnTime}
          />
        </div>
        <Field
          label="Koszt udziału (zł)"
          name="cost"
          type="number"
          min={0}
          max={10_000}
          step={0.01}
          defaultValue={initial.cost}
        />
        <Field
          label="Kontakt do organizatora"
          name="organizerPhone"
          maxLength={80}
          defaultValue={initial.organizerPhone}
        />
        <Field
          label="Plan, transport i warunki uczestnictwa"
          name="description"
          rows={6}
          required
          maxLength={6000}
          placeholder="Przebieg wyjazdu, godziny, transport, opieka, co zabrać i jak skontaktować się z organizatorem."
          defaultValue={initial.description}
        />
        <CheckField
          label="Zbierz decyzję każdego opiekuna w VovazEzozer"
          name="consentRequired"
          defaultChecked={initial.consentRequired}
        />
        <Field
          label="Termin odpowiedzi"
          name="consentDeadline"
          type="date"
          defaultValue={initial.consentDeadline}
        />
        {record && (
          <>
            <p className="note wide">
              <Icon name="Info" />
              Zmiana podniesie wersję wycieczki. Wcześniejsze zgody będą wymagały ponownego
              potwierdzenia; szkoła i opiekunowie zachowają historię.
            </p>
            <Field label="Powód zmiany" name="reason" wide required minLength={3} maxLength={500} />
          </>
        )}
      </FormFields>
    </FormDialog>
  );
}

const readTrip = (form: FormReader): TripData => ({
  type: "Wycieczka",
  title: form.text("title"),
  day: form.text("day"),
  start: form.text("start"),
  returnDay: form.text("returnDay"),
  returnTime: form.text("returnTime"),
  location: form.text("location"),
  description: form.text("description"),
  consentRequired: form.checked("consentRequired"),
  consentDeadline: form.text("consentDeadline"),
  cost: form.number("cost") || 0,
  organizerPhone: form.text("organizerPhone"),
});
