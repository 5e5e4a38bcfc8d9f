import type { IconName } from "../../core/kit/iconRegistry";
import type { MaterialType } from "../../journal/records/recordOptions";

/** What can be prepared here, in the order in which it is offered. */
export const copilotFormats: readonly { value: MaterialType; icon: IconName }[] = [
  { value: "Praca domowa", icon: "NotebookPen" },
  { value: "Kartkówka", icon: "FileCheck" },
  { value: "Sprawdzian", icon: "FileCheck2" },
  { value: "Karta pracy", icon: "PencilRuler" },
  { value: "Scenariusz", icon: "CalendarRange" },
  { value: "Prezentacja", icon: "Presentation" },
];
