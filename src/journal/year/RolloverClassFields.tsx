import { Field } from "../../core/forms/Field";
import { ManyChoice } from "../../core/forms/ManyChoice";
import { namedChoices } from "../../core/forms/Options";
import { Icon } from "../../core/kit/Icon";
import type { PlacedPupil } from "./rolloverPlan";
import type { RolloverClassPlan } from "./schoolYear";

interface RolloverClassFieldsProps {
  /** In the list; an issue names the class by it. */
  place: number;
  plan: RolloverClassPlan;
  teachers: readonly { id: string; name: string }[];
  pupils: readonly PlacedPupil[];
  isLocked: boolean;
  onChange: (plan: RolloverClassPlan) => void;
  onRemove: () => void;
}

/** One class of the next year. */
export function RolloverClassFields(props: RolloverClassFieldsProps) {
  const { place, plan, teachers, pupils, isLocked, onChange, onRemove } = props;
  return (
    <fieldset className="class-plan">
      <Field
        label="Nazwa klasy"
        name={`classes.${place}.name`}
        required
        maxLength={40}
        value={plan.name}
        onValue={(name) => onChange({ ...plan, name })}
      />
      <Field
        label="Poziom"
        name={`classes.${place}.grade`}
        type="number"
        required
        min={0}
        max={13}
        defaultValue={plan.grade}
        onValue={(grade) => onChange({ ...plan, grade: Number(grade) })}
      />
      <Field
        label="Wychowawca"
        name={`classes.${place}.teacherId`}
        wide
        choices={namedChoices(teachers)}
        value={plan.teacherId}
        onValue={(teacherId) => onChange({ ...plan, teacherId })}
      />
      <ManyChoice
        label="Uczniowie (wielokrotny wybór)"
        rows={6}
        choices={pupils.map(({ id, name, from }) => ({
          value: id,
          label: `${name} · ${from.name}`,
        }))}
        value={plan.students}
        onValue={(students) => onChange({ ...plan, students })}
        disabled={isLocked}
      />
      <button type="button" className="button text quiet" onClick={onRemove}>
        <Icon name="Trash2" size={18} />
        Usuń klasę z planu
      </button>
    </fieldset>
  );
}
