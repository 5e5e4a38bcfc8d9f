import type { BankQuestion, Material } from "../../journal/records/recordRules";
import type { SchoolRecord } from "../../journal/records/schoolRecord";

export type BankEntry = SchoolRecord<BankQuestion>;
export type MaterialRecord = SchoolRecord<Material>;

export interface BankAnswer {
  items: BankEntry[];
  /** `SCHOOL`: those of all teachers; otherwise only the user's own. */
  scope: "SCHOOL" | "OWN";
}

export const testTypes = ["Sprawdzian", "Kartkówka", "Praca domowa"] as const;

/** A material holds no more questions, and a paper answer sheet neither. */
export const MOST_QUESTIONS = 40;
