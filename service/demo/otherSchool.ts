/*
 * Builds a whole school or learning space in the store from a short description: the school, its
 * head or owner, the teachers, the classes and their pupils. Ids are derived from the school's
 * code, the class name and an index, so other code can work them out without reading the store.
 * Names are drawn from one random sequence, so they depend on the order in which people are added.
 */
import type { AccountType } from "../../src/core/school/bootstrap";
import type { Role } from "../../src/core/school/roles";
import { ownerRoles } from "../administration/createSpace";
import type { Store } from "../store/openStore";
import { demoFamilies } from "./families";
import { demoId, SeededRandom } from "./seeded";

/** Another school or learning space. Nobody can sign in to its accounts. */
export interface OtherSchool {
  /**
   * Seeds both the ids and the names, so it must differ between schools, and changing it turns the
   * school into another one.
   */
  code: string;
  name: string;
  accountType?: AccountType;
  /** The number of teachers, without the head or owner. */
  teachers?: number;
  /** The number of pupils by class name. */
  classes: Record<string, number>;
}

export const schoolIdOf = ({ code }: OtherSchool) => demoId(`school:${code}`);
export const classIdAt = ({ code }: OtherSchool, name: string) => demoId(`class:${code}:${name}`);
export const pupilIdAt = ({ code }: OtherSchool, className: string, index: number) =>
  demoId(`pupil:${code}:${className}:${index}`);
/**
 * Index 0 is the head or owner, and the teachers count from 1 to `teachers`.
 */
export const staffIdAt = ({ code }: Pick<OtherSchool, "code">, index: number) =>
  demoId(`staff:${code}:${index}`);

export function addOtherSchool(
  { people }: Store,
  school: OtherSchool,
  { year, isTest }: { year: string; isTest: boolean },
): void {
  const { code, name, accountType = "SCHOOL", teachers = 0, classes } = school;
  const schoolId = schoolIdOf(school);
  people.saveSchool({
    id: schoolId,
    code,
    name,
    accountType,
    isTest,
    version: 1,
    settings: { year },
  });

  const random = new SeededRandom(code);
  const add = (id: string, role: Role) =>
    people.saveUser({
      id,
      schoolId,
      role,
      name: chooseName(random),
      email: "",
      passwordHash: "",
      pinHash: "",
      active: true,
      mfaRequired: false,
      mfaSecret: "",
      mfaStep: 0,
      createdAt: `${year.slice(0, 4)}-08-28T10:00:00.000Z`,
      profile: {},
    });
  add(staffIdAt(school, 0), ownerRoles[accountType]);
  for (let index = 1; index <= teachers; index++) add(staffIdAt(school, index), "TEACHER");
  for (const [className, pupilCount] of Object.entries(classes)) {
    const id = classIdAt(school, className);
    // The class name must begin with the grade: "4a" gives 4 and "1T" gives 1. The first teacher
    // leads every class, and in a space without teachers the index becomes 0, which is the owner.
    people.saveClass({
      id,
      schoolId,
      name: className,
      grade: Number.parseInt(className, 10),
      teacherId: staffIdAt(school, Math.min(teachers, 1)),
      year,
    });
    for (let index = 0; index < pupilCount; index++) {
      const pupilId = pupilIdAt(school, className, index);
      add(pupilId, "STUDENT");
      people.joinClass(id, pupilId);
    }
  }
}

const pupilNames = demoFamilies.flatMap(({ children }) =>
  children.map(({ name }) => name.split(" ")),
);

/**
 * Draws twice, so the first name and the surname can come from different pupils. Two people may
 * get the same name.
 */
const chooseName = (random: SeededRandom) =>
  [0, 1].map((part) => pupilNames[random.integerBelow(pupilNames.length)]?.[part]).join(" ");
