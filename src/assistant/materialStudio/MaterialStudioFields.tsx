import { useState } from "react";
import { Field } from "../../core/forms/Field";
import { useForm } from "../../core/forms/FormContext";
import { FormError } from "../../core/forms/FormError";
import { FormFields } from "../../core/forms/FormFields";
import { SubmitButton } from "../../core/forms/SubmitButton";
import { useFormValue } from "../../core/forms/useFormValue";
import { Icon } from "../../core/kit/Icon";
import { NoClassNotice } from "../../core/school/NoClassNotice";
import { useSchool } from "../../core/school/SchoolContext";
import { schoolSubjectList } from "../../core/school/subjects";
import { workMinutes } from "../../core/school/workMinutes";
import { useMaterialTypeLabel } from "../../core/translation/useUiWord";
import { ChoiceButtons } from "../generation/ChoiceButtons";
import { LostResponseNote } from "../generation/LostResponseNote";
import { levelChoices } from "../generation/levelChoices";
import type { MaterialDraft } from "../materialDraft";
import { materialStudioTypes } from "./materialStudioTypes";
import { SourceChoice } from "./SourceChoice";

interface MaterialStudioFieldsProps {
  /** The initial values. The class name is in lower case. */
  draft: Record<keyof MaterialDraft, string>;
  /** There is a proposal, so the form's button is no longer the primary one. */
  hasProposal: boolean;
}

/** The fields in which the teacher describes the material. */
export function MaterialStudioFields({ draft, hasProposal }: MaterialStudioFieldsProps) {
  const { classes } = useSchool().b;
  const { write } = useForm();
  const materialType = useMaterialTypeLabel();
  const [type, setType] = useFormValue<string>("type", draft.type || "Sprawdzian");
  const [firstClass] = useState(() => {
    const named = classes.find(({ name }) => name.toLowerCase() === draft.className);
    return (named ?? classes[0])?.id ?? "";
  });
  const [classId, setClassId] = useState(firstClass);

  return (
    <>
      <NoClassNotice />
      <FormFields>
        <input type="hidden" name="type" value={JSON.stringify(type)} />
        <ChoiceButtons
          label="Rodzaj materiału"
          options={materialStudioTypes.map((option) => ({
            ...option,
            label: materialType(option.value),
          }))}
          value={type}
          onValue={setType}
        />
        <Field
          label="Jaki rozdział lub temat teraz omawiacie?"
          name="chapter"
          rows={5}
          required
          minLength={4}
          maxLength={6000}
          placeholder="Np. klasa 4, ułamki zwykłe. Umiemy już skracać ułamki i porównywać je przy wspólnym mianowniku. Przygotuj kartkówkę z 8 zadań na 15 minut."
          defaultValue={draft.chapter}
        />
        <Field
          label="Klasa"
          name="classId"
          required
          choices={classes.map(({ id, name, grade }) => ({
            value: id,
            label: `${name} · poziom ${grade}`,
          }))}
          defaultValue={firstClass}
          onValue={setClassId}
        />
        <Field label="Przedmiot" name="subject" choices={schoolSubjectList} />
        <div className="wide studio-details">
          <Field
            label="Czas (minuty)"
            name="duration"
            type="number"
            required
            {...workMinutes}
            defaultValue={45}
          />
          <Field
            label="Liczba zadań"
            name="questionCount"
            type="number"
            required
            min={1}
            max={30}
            defaultValue={8}
          />
          <Field label="Poziom" name="level" choices={levelChoices} />
          <Field label="Wariant" name="variant" choices={["A", "B", "C"]} />
        </div>
        <Field
          label="Cele i umiejętności"
          name="objectives"
          rows={3}
          maxLength={4000}
          placeholder="Co uczeń powinien zrozumieć lub potrafić po zajęciach?"
        />
        <details className="wide studio-more">
          <summary>
            <Icon name="SlidersHorizontal" size={18} />
            Dopasowanie i źródła
            <Icon name="ChevronRight" size={18} />
          </summary>
          <Field
            label="Potrzeby grupy"
            name="accessibility"
            rows={3}
            maxLength={1000}
            placeholder="Np. krótsze polecenia, większe odstępy, jedna instrukcja na raz. Nie wpisuj diagnoz ani danych osobowych uczniów."
          />
          <SourceChoice classId={classId} />
        </details>
      </FormFields>
      <div className="preparation-submit">
        <FormError />
        {write.pending && !write.busy && <LostResponseNote />}
        <SubmitButton
          label="Przygotuj propozycję z AI"
          icon="Sparkles"
          busyLabel="Velta przygotowuje materiał…"
          againLabel="Sprawdź wynik poprzedniej próby"
          spins
          secondary={hasProposal}
        />
      </div>
      <p className="muted">Wynik trafia do biblioteki jako nieopublikowany materiał.</p>
    </>
  );
}
