/*
 * Joins the separate skills into one ordered list, which lookups by id and searches by stem go
 * through, so a skill missing from it is never found.
 */
import type { Skill } from "../exercise";
import { additionSkill } from "./additionSkill";
import { clockSkill } from "./clockSkill";
import { divisionSkill } from "./divisionSkill";
import { fractionsSkill } from "./fractionsSkill";
import { multiplicationSkill } from "./multiplicationSkill";
import { subtractionSkill } from "./subtractionSkill";

/** In the order in which pupils learn them. */
export const skills: readonly Skill[] = [
  additionSkill,
  subtractionSkill,
  multiplicationSkill,
  divisionSkill,
  clockSkill,
  fractionsSkill,
];

/**
 * Gives undefined for an unknown id.
 */
export const findSkill = (id: string) => skills.find((skill) => skill.id === id);
