import { useLocale } from "../../core/locale/LocaleProvider";
import { type DirectorFormats, directorFormats } from "./directorFormats";

/** How the head's figures and dates are written, in the interface language. */
export function useDirectorFormats(): DirectorFormats {
  // Draws them again in the other language.
  useLocale();
  return directorFormats;
}
