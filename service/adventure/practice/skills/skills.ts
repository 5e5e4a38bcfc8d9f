import type { Skill } from "../exercise";
import { addition } from "./addition";
import { clock } from "./clock";
import { division } from "./division";
import { fractions } from "./fractions";
import { multiplication } from "./multiplication";
import { subtraction } from "./subtraction";

/** In the order in which pupils learn them. */
export const skills: readonly Skill[] = [
  addition,
  subtraction,
  multiplication,
  division,
  clock,
  fractions,
];

export const findSkill = (id: string) => skills.find((skill) => skill.id === id);
