import type { BankQuestion } from "../../journal/records/recordRules";
import type { SchoolRecord } from "../../journal/records/schoolRecord";

export type BankEntry = SchoolRecord<BankQuestion>;

export interface BankResponse {
  items: BankEntry[];
  /** `SCHOOL`: questions of all teachers. `OWN`: only those of the user. */
  scope: "SCHOOL" | "OWN";
}

export const testTypes = ["Sprawdzian", "Kartkówka", "Praca domowa"] as const;

/** The most questions that a test from the question bank can have. */
export const MAX_QUESTIONS = 40;
