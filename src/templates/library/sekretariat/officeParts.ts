/*
 * Provides the pieces that the office templates share: their basic audience, the letterhead with
 * its fields, and the school's signature line. The letterhead text and its field list are two
 * halves of one contract, so a template that includes the first must spread the second.
 */
import type { TemplateAudience } from "../../templateCategories";
import { markup } from "../markup";
import { commonTemplateFields } from "../templateFields";

/**
 * Templates use this list as it stands or spread it into a longer one, such as SECRETARY,
 * LEADERSHIP, TEACHER. It is readonly because the same array is shared by many records, and a
 * change made through one would show in the others.
 */
export const officeAudience: readonly TemplateAudience[] = ["SECRETARY", "LEADERSHIP"];

/**
 * Taking the shared definitions, not new ones, keeps the ids equal to the names that the
 * letterhead refers to.
 */
const { szkola, numer, miejscowosc, data } = commonTemplateFields;

/**
 * Holds one field for each name in the letterhead, in the order in which they are printed. Adding
 * a name to the letterhead means adding its field here; the templates that spread this list then
 * pick it up without further edits. A template that spreads it should not list any of these four
 * again.
 */
export const letterheadFields = [szkola, numer, miejscowosc, data];

/**
 * The place and date follow the school and case number in one block with no blank line between
 * them. Templates put a blank line after the block, so an addressee written below it starts a
 * paragraph of its own, unlike in the parent letters.
 */
export const letterhead = markup`
  {{szkola}}
  Znak sprawy: {{numer}}
  >> {{miejscowosc}}, {{data}}
`;

/**
 * Meant for papers that the school issues under its stamp. Templates that a teacher, a form tutor
 * or an office worker may sign write their own line starting with ::podpis instead.
 */
export const schoolSignature = markup`
  ::podpis Pieczęć szkoły i podpis dyrektora lub osoby upoważnionej
`;
