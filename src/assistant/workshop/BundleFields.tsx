import { useState } from "react";
import { CheckField } from "../../core/forms/CheckField";
import { Field } from "../../core/forms/Field";
import { FormFields } from "../../core/forms/FormFields";
import { namedChoices } from "../../core/forms/Options";
import { useFormValue } from "../../core/forms/useFormValue";
import { NoClassNotice } from "../../core/school/NoClassNotice";
import { useSchool } from "../../core/school/SchoolContext";
import { schoolSubjectList } from "../../core/school/subjects";
import { workMinutes } from "../../core/school/workMinutes";
import type { MaterialType } from "../../journal/records/recordOptions";
import { levelChoices } from "../generation/levelChoices";
import { WorkshopSubmitButton, type WorkshopSubmitButtonProps } from "./WorkshopSubmitButton";

const offered: readonly MaterialType[] = [
  "Scenariusz",
  "Karta pracy",
  "Quiz",
  "Praca domowa",
  "Prezentacja",
  "Kartkówka",
];

const MAX_ELEMENTS = 4;

/**
 * The fields for a bundle of materials for one lesson: their common description, and their types.
 * The materials are created in the order in which the user chose the types.
 */
export function BundleFields(
  progress: Pick<WorkshopSubmitButtonProps, "count" | "isStopped" | "onStop">,
) {
  const { classes } = useSchool().b;
  // The order of the classes may change after a reload.
  const [firstClass] = useState(classes[0]?.id);
  const [types, setTypes] = useFormValue<readonly MaterialType[]>("types", [
    "Scenariusz",
    "Karta pracy",
    "Praca domowa",
  ]);

  return (
    <>
      <NoClassNotice />
      <FormFields>
        <Field
          label="Temat lub rozdział"
          name="chapter"
          rows={4}
          required
          minLength={4}
          maxLength={6000}
          placeholder="Czego dotyczy lekcja? Co uczniowie już umieją?"
        />
        <div className="wide workshop-details">
          <Field
            label="Klasa"
            name="classId"
            required
            choices={namedChoices(classes)}
            defaultValue={firstClass}
          />
          <Field label="Przedmiot" name="subject" choices={schoolSubjectList} />
          <Field
            label="Czas lekcji"
            name="duration"
            type="number"
            required
            {...workMinutes}
            defaultValue={45}
          />
          <Field label="Poziom" name="level" choices={levelChoices} />
        </div>
        <fieldset className="wide workshop-types">
          <legend>Elementy pakietu</legend>
          <input type="hidden" name="types" value={JSON.stringify(types)} />
          {offered.map((type) => (
            <CheckField
              key={type}
              name={`types.${type}`}
              label={type}
              checked={types.includes(type)}
              disabled={types.length >= MAX_ELEMENTS && !types.includes(type)}
              onChecked={(on) =>
                setTypes(on ? [...types, type] : types.filter((one) => one !== type))
              }
            />
          ))}
        </fieldset>
        <p className="wide muted">
          {`Każdy element to osobna operacja AI (${types.length} łącznie). Pakiet korzysta ze wspólnego opisu; sprawdź spójność propozycji przed lekcją.`}
        </p>
        <Field label="Cele" name="objectives" rows={2} maxLength={4000} />
        <Field
          label="Dopasowanie do grupy"
          name="accessibility"
          rows={2}
          maxLength={1000}
          placeholder="Np. krótkie polecenia i ćwiczenie bez ekranu. Bez danych osobowych."
        />
      </FormFields>
      <WorkshopSubmitButton
        {...progress}
        label="Przygotuj wybrany pakiet"
        againLabel="Dokończ pakiet"
        blocked={types.length === 0}
        lostResponseNote={
          <p className="note">
            Nie wiemy, czy ostatni element powstał. Dokończ pakiet: najpierw to sprawdzimy, a nic
            nie powstanie drugi raz.
          </p>
        }
      />
    </>
  );
}
