/*
 * Joins the four groups of organisation documents into one list under their category.
 */
import { templatesOf } from "../templatesOf";
import { notices } from "./notices";
import { procedures } from "./procedures";
import { rules } from "./rules";
import { schedulesAndPlans } from "./schedulesAndPlans";

/**
 * The order of the spreads is the order in which templatesOf receives the records.
 */
export const templates = templatesOf("organizacja", [
  ...rules,
  ...procedures,
  ...schedulesAndPlans,
  ...notices,
]);
