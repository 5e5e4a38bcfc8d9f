/*
 * Holds the audience, the opening and the signature line for applications to the head teacher, so
 * that they can be shared between templates. The opening builds on the general header of parents'
 * letters and adds the addressee, which means a change to that header carries over to this one.
 */
import type { TemplateAudience } from "../../templateCategories";
import { markup } from "../markup";
import { parentLetterHeader } from "../parentLetter";

/**
 * Pupils are not in this audience, although the signature line below also provides for an adult
 * pupil.
 */
export const applicantAudience: readonly TemplateAudience[] = ["PARENT", "SECRETARY", "LEADERSHIP"];

/**
 * The parent letter header is inserted when the module loads, so it must already have its value by
 * then, which the import ensures. {{szkola}} remains a placeholder, so a template that uses this
 * header needs a field of that name among its fields.
 */
export const applicationHeader = markup`
  ${parentLetterHeader}

  >> Dyrektor
  >> {{szkola}}
`;

/**
 * One line covers both possible signatories, a parent (or legal guardian) and a pupil who has come
 * of age, so a template need not choose between two versions.
 */
export const applicantSignature = markup`
  ::podpis Czytelny podpis rodzica (opiekuna prawnego) lub pełnoletniego ucznia
`;
