import { ownEntry } from "../core/text/ownEntry";
import { screenLabels } from "./appScreenLabels";

/** Screens that have no entry in a menu. */
const otherTitles = {
  "attendance-session": "Sprawdź obecność",
  quiz: "Quiz",
  szukaj: "Wyszukiwanie",
};

/** The title of the screen at an address under `/app`. */
export function screenTitle(path: string): string {
  const key = path.split("/")[2] || "dashboard";
  return (
    ownEntry(screenLabels, key)?.label ?? ownEntry(otherTitles, key) ?? "Nie znaleziono widoku"
  );
}
