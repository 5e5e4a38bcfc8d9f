import type { Choice } from "../../core/forms/Options";
import { classDisplayName } from "./dayLabels";

/** A class name with "Klasa" where needed. Individual names are never translated. */
export function ClassLabel({ name }: { name: string }) {
  const shown = classDisplayName(name);
  return <span translate={shown === name ? "no" : undefined}>{shown}</span>;
}

export const classLabelChoices = (classes: readonly { id: string; name: string }[]): Choice[] =>
  classes.map(({ id, name }) => {
    const label = classDisplayName(name);
    return { value: id, label, plain: label === name };
  });
