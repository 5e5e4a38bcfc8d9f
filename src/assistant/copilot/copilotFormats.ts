import type { IconName } from "../../core/kit/iconRegistry";
import type { MaterialType } from "../../journal/records/recordOptions";

/** What can be prepared here, in the order in which it is offered. */
export const copilotFormats: readonly { type: MaterialType; icon: IconName }[] = [
  { type: "Praca domowa", icon: "NotebookPen" },
  { type: "Kartkówka", icon: "FileCheck" },
  { type: "Sprawdzian", icon: "FileCheck2" },
  { type: "Karta pracy", icon: "PencilRuler" },
  { type: "Scenariusz", icon: "CalendarRange" },
  { type: "Prezentacja", icon: "Presentation" },
];
