import { apiSend } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { namedChoices } from "../../core/forms/Options";
import { Icon } from "../../core/kit/Icon";
import { useSchool } from "../../core/school/SchoolContext";
import { localDateTime } from "../../core/time/dates";
import { consultationDurations } from "./consultationSlot";
import { useConsultationWrite } from "./useConsultationWrite";

/** The form's values. */
export interface SlotInput {
  classId: string;
  start: string;
  duration: string;
  mode: string;
  location: string;
}

interface NewConsultationSlotDialogProps {
  /** The last published slot. The next one starts where it ended. */
  last?: SlotInput;
  onClose: () => void;
  onSaved: (slot: SlotInput) => void;
}

export function NewConsultationSlotDialog(props: NewConsultationSlotDialogProps) {
  const { last, onClose, onSaved } = props;
  const { classes } = useSchool().b;
  const { write, draftKey, close } = useConsultationWrite("new", onClose);

  async function publish(form: FormReader) {
    const input: SlotInput = {
      classId: form.text("classId"),
      start: form.text("startsAt"),
      duration: form.text("duration"),
      mode: form.text("mode"),
      location: form.text("location"),
    };
    const { start, duration, ...slot } = input;
    const saved = await write.run(
      () => ({ ...slot, startsAt: new Date(start).toISOString(), duration: Number(duration) }),
      (body) => apiSend("/consultations", body),
    );
    if (saved) onSaved(input);
  }

  return (
    <FormDialog
      title="Dodaj termin konsultacji"
      write={write}
      onSubmit={publish}
      onClose={close}
      draftKey={draftKey}
      closesSilently
      needsClass
      submit={{ label: "Udostępnij termin", icon: "CalendarPlus" }}
      noCancel
    >
      <p className="lead">
        Termin będzie dostępny dla rodziców uczniów wybranej klasy. Jedna rezerwacja obejmuje jedną
        rodzinę.
      </p>
      <FormFields>
        <Field
          label="Klasa"
          name="classId"
          required
          choices={[{ value: "", label: "Wybierz klasę" }, ...namedChoices(classes)]}
        />
        <Field
          label="Początek spotkania"
          name="startsAt"
          type="datetime-local"
          required
          defaultValue={last && endOf(last)}
          hint={`Czas urządzenia: ${Intl.DateTimeFormat().resolvedOptions().timeZone}`}
        />
        <Field
          label="Czas spotkania"
          name="duration"
          choices={consultationDurations.map((minutes) => ({
            value: String(minutes),
            label: `${minutes} minut`,
          }))}
          defaultValue={last?.duration ?? "20"}
        />
        <Field
          label="Forma"
          name="mode"
          choices={[
            { value: "IN_PERSON", label: "W szkole" },
            { value: "ONLINE", label: "Online" },
          ]}
          defaultValue={last?.mode}
        />
        <Field
          label="Miejsce lub instrukcja dołączenia"
          name="location"
          wide
          required
          minLength={2}
          maxLength={200}
          placeholder="np. sala 12, parter"
          defaultValue={last?.location}
        />
      </FormFields>
      {write.pending && !write.busy && (
        <p className="note">
          <Icon name="RefreshCw" />
          Ponowienie wysyła tę samą operację. Po odświeżeniu sprawdź również listę terminów.
        </p>
      )}
    </FormDialog>
  );
}

/** The end of the slot, in the device's time zone. */
const endOf = ({ start, duration }: SlotInput): string =>
  localDateTime(new Date(start).getTime() + Number(duration) * 60_000);
