import { useLocale } from "../../core/locale/LocaleProvider";
import { type DirectorFormats, directorFormats } from "./directorFormats";

/** The formats of numbers and dates on the dashboard, in the user's language. */
export function useDirectorFormats(): DirectorFormats {
  // Renders the component again when the language changes.
  useLocale();
  return directorFormats;
}
