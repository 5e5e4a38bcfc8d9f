import type { IconName } from "../../core/kit/iconRegistry";
import type { MaterialType } from "../../journal/records/recordOptions";

/** The kinds of material that the studio can prepare, in the order of the choices. */
export const materialStudioTypes: readonly { value: MaterialType; icon: IconName }[] = [
  { value: "Praca domowa", icon: "NotebookPen" },
  { value: "Kartkówka", icon: "FileCheck" },
  { value: "Sprawdzian", icon: "FileCheck2" },
  { value: "Quiz", icon: "CircleHelp" },
  { value: "Karta pracy", icon: "NotebookPen" },
  { value: "Scenariusz", icon: "CalendarRange" },
  { value: "Prezentacja", icon: "Presentation" },
  { value: "Ćwiczenie", icon: "PencilRuler" },
  { value: "Fiszki", icon: "Layers" },
  { value: "Historia", icon: "BookOpen" },
];
