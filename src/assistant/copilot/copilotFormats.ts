import type { IconName } from "../../core/kit/iconRegistry";
import type { MaterialType } from "../../journal/records/recordOptions";

/** The kinds of material that the copilot can prepare, in the order of the choices. */
export const copilotFormats: readonly { value: MaterialType; icon: IconName }[] = [
  { value: "Praca domowa", icon: "NotebookPen" },
  { value: "Kartkówka", icon: "FileCheck" },
  { value: "Sprawdzian", icon: "FileCheck2" },
  { value: "Karta pracy", icon: "PencilRuler" },
  { value: "Scenariusz", icon: "CalendarRange" },
  { value: "Prezentacja", icon: "Presentation" },
];
