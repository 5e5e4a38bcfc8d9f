/*
 * Holds the pieces that the form tutor templates share: the basic audience, the fields and opening
 * of a letter to a parent, and two signature lines. The field list and the texts depend on each
 * other through placeholder names, so a record that inserts one of the texts must also list the
 * fields it mentions. The sibling modules read these values while they load, so importing one of
 * those modules here would create a cycle in which a constant could be read before it is set.
 */
import type { TemplateAudience } from "../../templateCategories";
import { markup } from "../markup";
import { commonTemplateFields } from "../templateFields";

/**
 * Readonly because several records hold this very array; those with a wider audience spread it
 * into a new one, as in [...formTutorAudience, "LEADERSHIP"].
 */
export const formTutorAudience: readonly TemplateAudience[] = ["HOMEROOM", "TEACHER"];

const { szkola, miejscowosc, data, rodzic, uczen, klasa } = commonTemplateFields;

/**
 * The first four fields fill the placeholders in letterHeader. The other two, uczen and klasa, do
 * not occur there, so the body of each letter that spreads this list mentions them itself.
 */
export const letterFields = [szkola, miejscowosc, data, rodzic, uczen, klasa];

/**
 * Builds the opening of a letter. The title is inserted at once, so "ZAPROSZENIE NA ROZMOWĘ" gives
 * the heading "# ZAPROSZENIE NA ROZMOWĘ", while the four {{...}} markers remain as placeholders. A
 * template that calls this needs szkola, miejscowosc, data and rodzic among its fields, which
 * letterFields supplies.
 */
export const letterHeader = (title: string) => markup`
  {{szkola}}
  >> {{miejscowosc}}, {{data}}

  >> Pan/Pani {{rodzic}}

  # ${title}
`;

/**
 * A record that inserts this line must list the nauczyciel field.
 */
export const teacherSignature = "::podpis {{nauczyciel}}";

/**
 * Unlike teacherSignature, this puts a fixed label before the name, and it needs the wychowawca
 * field instead.
 */
export const formTutorSignature = "::podpis Wychowawca: {{wychowawca}}";
