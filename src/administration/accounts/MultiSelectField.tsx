import { useForm } from "../../core/forms/FormContext";
import type { FormReader } from "../../core/forms/formReader";
import { MultiSelect } from "../../core/forms/MultiSelect";
import { useFormValue } from "../../core/forms/useFormValue";

interface MultiSelectFieldProps {
  label: string;
  name: string;
  offered: readonly { id: string; name: string }[];
  /** The ids that are saved. Those that are not offered here stay unchanged. */
  stored?: readonly string[];
}

/** Selects any number of classes or pupils and writes their ids into the form. */
export function MultiSelectField({ label, name, offered, stored = [] }: MultiSelectFieldProps) {
  const { write } = useForm();
  // Sorted, so that another order of the same ids doesn't count as a change.
  const [ids, setIds] = useFormValue(name, stored.toSorted(), label);
  const isOffered = (id: string) => offered.some((one) => one.id === id);
  const others = ids.filter((id) => !isOffered(id));
  return (
    <>
      <input type="hidden" name={name} value={JSON.stringify(ids)} />
      <MultiSelect
        label={label}
        choices={offered.map(({ id, name }) => ({ value: id, label: name }))}
        value={ids.filter(isOffered)}
        onValue={(chosen) => setIds([...others, ...chosen].sort())}
        rows={5}
        disabled={write.busy}
      />
    </>
  );
}

export const readIds = (form: FormReader, name: string): string[] => JSON.parse(form.text(name));
