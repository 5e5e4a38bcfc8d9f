import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { CheckField } from "../../core/forms/CheckField";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { namedChoices, withStored } from "../../core/forms/Options";
import { unknownOutcomeTexts } from "../../core/forms/unknownOutcomeTexts";
import { useWrite } from "../../core/loading/useWrite";
import { leadershipRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { addDays, warsawToday, weekday } from "../../core/time/dates";
import { clubTypes } from "../records/recordOptions";
import { ClubClasses } from "./ClubClasses";
import {
  type Club,
  clubDraftKey,
  clubLeaderRoles,
  type FullClub,
  hasClubChanges,
  isSentClub,
  weekdayNames,
} from "./club";
import type { ClubInput } from "./clubRules";
import "./ClubForm.css";

interface ClubFormProps {
  /** The club to change; undefined for a new one. */
  initial?: FullClub;
  /** The saved clubs, to find a new one whose response was lost. */
  clubs: readonly Club[] | undefined;
  onClose: () => void;
  onSaved: (clubId: string) => void;
}

const weekdays = Object.entries(weekdayNames).map(([value, label]) => ({ value, label }));

export function ClubForm({ initial, clubs, onClose, onSaved }: ClubFormProps) {
  const { user, staff } = useSchool().b;
  const write = useWrite("lockUntilKnown");
  const isSchoolLeader = leadershipRoles.includes(user.role);
  // Users who may not choose a leader lead the club themselves.
  const leaders = isSchoolLeader
    ? staff.filter(({ role }) => clubLeaderRoles.includes(role))
    : [user];
  const savedLeader = isSchoolLeader ? initial?.teacher : undefined;
  const today = warsawToday();

  async function save(form: FormReader) {
    const saved = await write.run(
      () => readClub(form, initial?.grades),
      ({ requestId, ...input }) =>
        initial
          ? // With the version, a repeated request can't apply the change twice.
            apiSend<{ id: string }>(
              apiPath`/clubs/${initial.id}`,
              { ...input, version: initial.version, reason: "" },
              "PATCH",
            )
          : apiSend<{ id: string }>("/clubs", { ...input, requestId }),
    );
    if (saved) onSaved(saved.result.id);
  }

  return (
    <FormDialog
      wide
      title={initial ? "Edycja zajęć" : "Nowe zajęcia dodatkowe"}
      write={write}
      onSubmit={save}
      onClose={onClose}
      draftKey={clubDraftKey(initial)}
      detectsConflicts={initial !== undefined}
      findSaved={(body) =>
        initial ? hasClubChanges(body, initial) : clubs?.filter((club) => isSentClub(body, club))
      }
      unknown={unknownOutcomeTexts}
      needsClass={!initial && !isSchoolLeader}
      submit={{ label: "Zapisz zajęcia", icon: "Check" }}
      noCancel
    >
      <div className="club-form">
        <FormFields>
          <Field
            label="Nazwa zajęć"
            name="title"
            required
            minLength={2}
            maxLength={200}
            defaultValue={initial?.title}
          />
          <Field label="Rodzaj" name="kind" choices={clubTypes} defaultValue={initial?.kind} />
          <Field
            label="Opis i warunki udziału"
            name="description"
            rows={4}
            maxLength={5000}
            defaultValue={initial?.description}
          />
          <Field
            label="Prowadzący"
            name="teacherId"
            required
            disabled={!isSchoolLeader}
            choices={withStored(namedChoices(leaders), savedLeader?.id, (value) => ({
              value,
              label: savedLeader?.name ?? "",
              untranslated: true,
            }))}
            defaultValue={savedLeader?.id ?? user.id}
          />
          <Field label="Sala" name="room" maxLength={80} defaultValue={initial?.room} />
          <Field
            label="Dzień tygodnia"
            name="weekday"
            choices={weekdays}
            defaultValue={initial?.weekday ?? weekday(today)}
          />
          <Field
            label="Limit miejsc — puste oznacza bez limitu"
            name="capacity"
            type="number"
            min={1}
            max={500}
            defaultValue={initial?.capacity ?? ""}
          />
          <Field
            label="Godzina rozpoczęcia"
            name="start"
            type="time"
            required
            defaultValue={initial?.start ?? "14:00"}
          />
          <Field
            label="Godzina zakończenia"
            name="end"
            type="time"
            required
            defaultValue={initial?.end ?? "15:00"}
          />
          <Field
            label="Pierwszy dzień okresu"
            name="dateFrom"
            type="date"
            required
            defaultValue={initial?.dateFrom ?? today}
          />
          <Field
            label="Ostatni dzień okresu"
            name="dateTo"
            type="date"
            required
            defaultValue={initial?.dateTo ?? addDays(today, 91)}
          />
          <ClubClasses chosen={initial?.classes ?? []} isSchoolLeader={isSchoolLeader} />
          <Field
            label="Informacyjna kwota opłaty w zł — opcjonalnie"
            name="feeAmount"
            type="number"
            min={0}
            max={5000}
            step={0.01}
            defaultValue={initial?.fee.amount ?? ""}
          />
          <Field
            label="Zasady opłaty"
            name="feeNote"
            maxLength={300}
            placeholder="Np. opłata miesięczna w sekretariacie"
            defaultValue={initial?.fee.note}
          />
          <CheckField
            label="Otwórz zapisy"
            name="enrollmentOpen"
            defaultChecked={initial?.enrollmentOpen ?? true}
          />
        </FormFields>
        <p className="muted">
          Opłata ma charakter informacyjny. Ustalenie udziału i warunków następuje zgodnie z
          zasadami szkoły.
        </p>
      </div>
    </FormDialog>
  );
}

/** Reads the form. It does not show the club's levels (`grades`), so they stay as they were. */
function readClub(
  { text, number, checked }: FormReader,
  grades: readonly number[] = [],
): Omit<ClubInput, "kind"> & { kind: string } {
  const numberOrNull = (name: string) => (Number.isNaN(number(name)) ? null : number(name));
  return {
    title: text("title"),
    kind: text("kind"),
    description: text("description"),
    teacherId: text("teacherId"),
    room: text("room"),
    weekday: Number(text("weekday")),
    start: text("start"),
    end: text("end"),
    dateFrom: text("dateFrom"),
    dateTo: text("dateTo"),
    classIds: JSON.parse(text("classIds")),
    grades: [...grades],
    capacity: numberOrNull("capacity"),
    feeAmount: numberOrNull("feeAmount"),
    feeNote: text("feeNote"),
    enrollmentOpen: checked("enrollmentOpen"),
  };
}
