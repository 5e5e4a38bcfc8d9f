/*
 * Holds the audience, basic fields, header and signature that the head teacher's documents share;
 * the markup parts contain only placeholders, so a form that uses them must supply the matching
 * fields.
 */
import type { TemplateAudience } from "../../templateCategories";
import { markup } from "../markup";
import { commonTemplateFields } from "../templateFields";

/**
 * Some letters spread this list and add teachers or homeroom teachers, so a role added here
 * reaches those documents too.
 */
export const directorAudience: readonly TemplateAudience[] = ["LEADERSHIP", "SECRETARY"];

const { szkola, numer, miejscowosc, data, dyrektor } = commonTemplateFields;

/**
 * Covers exactly the placeholders of `decisionHeader` and `directorSignature`, so a document built
 * from those two parts adds only the fields of its own text.
 */
export const orderFields = [szkola, numer, miejscowosc, data, dyrektor];

/**
 * Needs a case number. A document without `numer` in its form writes its own opening lines
 * instead, as the accident notice does.
 */
export const decisionHeader = markup`
  {{szkola}}
  Znak sprawy: {{numer}}
  >> {{miejscowosc}}, {{data}}
`;

/**
 * Fits only documents signed by the head teacher. The accident notice may be signed by someone
 * else, so it has its own `::podpis` line and no `dyrektor` field.
 */
export const directorSignature = markup`
  ::podpis {{dyrektor}} — dyrektor szkoły (pieczęć i podpis)
`;
