/*
 * Turns readable keys into prefixed seeds for the ids.
 */
import { demoId } from "./seeded";

export const demoSchoolId = demoId("school");
export const classIdOf = (className: string) => demoId(`class:${className}`);
export const staffIdOf = (key: string) => demoId(`staff:${key}`);
