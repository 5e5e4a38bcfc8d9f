import type { Choice } from "../../core/forms/Options";
import { classDisplayName } from "./classDisplayName";

/** Shows "Klasa 4b" for "4b". Names such as "Orły" are never changed or translated. */
export function ClassLabel({ name }: { name: string }) {
  const shown = classDisplayName(name);
  return <span translate={shown === name ? "no" : undefined}>{shown}</span>;
}

export const classLabelChoices = (classes: readonly { id: string; name: string }[]): Choice[] =>
  classes.map(({ id, name }) => {
    const label = classDisplayName(name);
    return { value: id, label, untranslated: label === name };
  });
