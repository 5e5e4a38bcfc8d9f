import { memo, useMemo } from "react";
import { Field } from "../../core/forms/Field";
import { MultiSelect } from "../../core/forms/MultiSelect";
import { namedChoices } from "../../core/forms/Options";
import { Icon } from "../../core/kit/Icon";
import { type PupilToPlace, sortPupilsForClass } from "./rolloverPlan";
import type { RolloverClassPlan } from "./schoolYear";

interface RolloverClassFieldsProps {
  /** The class's index in the plan. The server's validation errors contain it. */
  index: number;
  plan: RolloverClassPlan;
  teachers: readonly { id: string; name: string }[];
  pupils: readonly PupilToPlace[];
  isLocked: boolean;
  /** Replaces the class with this key, or removes it if `plan` is undefined. */
  onChange: (key: string, plan?: RolloverClassPlan) => void;
}

/** The fields of one class of the next year. */
export const RolloverClassFields = memo(function RolloverClassFields(
  props: RolloverClassFieldsProps,
) {
  const { index, plan, teachers, pupils, isLocked, onChange } = props;
  const { key, grade } = plan;
  const choices = useMemo(
    () =>
      sortPupilsForClass(pupils, { key, grade }).map(({ id, name, from }) => ({
        value: id,
        label: `${name} · ${from.name}`,
      })),
    [pupils, key, grade],
  );
  const change = (next: Partial<RolloverClassPlan>) => onChange(key, { ...plan, ...next });
  return (
    <fieldset className="class-plan">
      <Field
        label="Nazwa klasy"
        name={`classes.${index}.name`}
        required
        maxLength={40}
        value={plan.name}
        onValue={(name) => change({ name })}
      />
      <Field
        label="Poziom"
        name={`classes.${index}.grade`}
        type="number"
        required
        min={0}
        max={13}
        defaultValue={plan.grade}
        onValue={(grade) => change({ grade: Number(grade) })}
      />
      <Field
        label="Wychowawca"
        name={`classes.${index}.teacherId`}
        wide
        required
        choices={[{ value: "", label: "Wybierz nauczyciela" }, ...namedChoices(teachers)]}
        value={plan.teacherId}
        onValue={(teacherId) => change({ teacherId })}
      />
      <MultiSelect
        label="Uczniowie (wielokrotny wybór)"
        rows={6}
        choices={choices}
        value={plan.students}
        onValue={(students) => change({ students })}
        disabled={isLocked}
      />
      <button type="button" className="button text quiet" onClick={() => onChange(key)}>
        <Icon name="Trash2" size={18} />
        Usuń klasę z planu
      </button>
    </fieldset>
  );
});
