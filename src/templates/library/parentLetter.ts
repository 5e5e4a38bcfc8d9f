import { markup } from "./markup";
import { commonTemplateFields } from "./templateFields";

const { rodzic, telefon, miejscowosc, data, szkola, uczen, klasa } = commonTemplateFields;

/** The first fields of every letter from a parent to the school. */
export const parentLetterFields = [rodzic, telefon, miejscowosc, data, szkola, uczen, klasa];

export const parentLetterHeader = markup`
  {{rodzic}}
  Telefon kontaktowy: {{telefon}}
  >> {{miejscowosc}}, {{data}}
`;
