import { markup } from "./markup";
import { commonTemplateFields } from "./templateFields";

const { rodzic, telefon, miejscowosc, data, szkola, uczen, klasa } = commonTemplateFields;

/** What every letter of a parent to the school asks for first. */
export const parentLetterFields = [rodzic, telefon, miejscowosc, data, szkola, uczen, klasa];

export const parentLetterHeader = markup`
  {{rodzic}}
  Telefon kontaktowy: {{telefon}}
  >> {{miejscowosc}}, {{data}}
`;
