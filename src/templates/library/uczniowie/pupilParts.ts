/*
 * Holds the audience, fields and signature line that pupil templates share, so that a change here
 * reaches each template that uses them. requests.ts takes the audience as it is and spreads the
 * field list in front of its own fields.
 */
import type { TemplateAudience } from "../../templateCategories";
import { markup } from "../markup";
import { commonTemplateFields } from "../templateFields";

/**
 * requests.ts assigns this same array to each of its records without copying it. The readonly type
 * stops one template from changing the audience of the others at compile time.
 */
export const pupilAudience: readonly TemplateAudience[] = ["STUDENT", "TEACHER", "HOMEROOM"];

/**
 * These are the shared field definitions, not copies, so a change in commonTemplateFields shows up
 * in the pupil templates too.
 */
const { szkola, uczen, klasa, data } = commonTemplateFields;

/**
 * The order here is the order in which the fields open each list in requests.ts. The sender lines
 * there use {{szkola}}, {{uczen}}, {{klasa}} and {{data}}, so dropping a field from this array
 * would leave one of those placeholders without its field.
 */
export const pupilFields = [szkola, uczen, klasa, data];

/**
 * The signature is a separate piece because not every pupil text needs one: the messages in
 * requests.ts end with the sender's name, class, school and date instead.
 */
export const pupilSignature = markup`
  ::podpis Podpis ucznia
`;
