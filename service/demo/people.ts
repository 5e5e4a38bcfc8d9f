/*
 * Stores the demo school itself, with its staff, classes and families, and records who belongs to
 * which class. Staff are saved before the classes that name them as tutors, and classes before the
 * pupils who join them. The membership of teachers follows from the timetable, so a change there
 * also changes which classes they belong to.
 */
import { specialistRoles } from "../../src/core/school/roles";
import { hashSecret } from "../auth/secrets";
import type { Store } from "../store/openStore";
import type { User } from "../store/users";
import { demoFamilies } from "./families";
import { classIdOf, demoSchoolId, staffIdOf } from "./ids";
import { demoVoivodeship } from "./schoolDays";
import { classNames, type DemoClassName, type DemoStaff, demoStaff } from "./staff";
import { hoursOfWeek } from "./timetable";

export const DEMO_PIN = "20262026";
export const demoSchoolName = "Szkoła Podstawowa im. Odkrywców w Miłogrodzie";

/**
 * Adds the school with its classes and people. All accounts with an e-mail address have the same
 * password.
 */
export function addPeople({ people }: Store, passwordHash: string, year: string): void {
  people.saveSchool({
    id: demoSchoolId,
    code: "DEMO",
    name: demoSchoolName,
    accountType: "SCHOOL",
    isTest: true,
    version: 1,
    settings: {
      year,
      address: "ul. Klonowa 12, 05-999 Miłogród",
      email: "sekretariat@demo.example",
      phone: "22 555 01 12",
      website: "odkrywcy.example",
      safetyContact: "Piotr Przystań, pedagog szkolny, pokój 12",
      aiMinAge: 7,
      voivodeship: demoVoivodeship,
      gradeCorrection: "BOTH",
    },
  });

  // Hash the PIN only once, since one slow hash for each pupil would delay the first start.
  const pinHash = hashSecret(DEMO_PIN);
  // The given fields are spread last and replace the defaults. Pupils use this to get a PIN and,
  // in some cases, to go without the password.
  const add = (user: Pick<User, "id" | "role" | "name" | "email"> & Partial<User>) =>
    people.saveUser({
      schoolId: demoSchoolId,
      passwordHash,
      pinHash: "",
      active: true,
      mfaRequired: user.role === "SCHOOL_ADMIN",
      mfaSecret: "",
      mfaStep: 0,
      createdAt: `${year.slice(0, 4)}-08-28T10:00:00.000Z`,
      profile: {},
      ...user,
    });

  for (const { key, name, role } of demoStaff) {
    add({ id: staffIdOf(key), role, name, email: `${key}@demo.example` });
  }
  for (const name of classNames) {
    // A class without a form tutor of its own falls to the staff member with the key "teacher",
    // who must therefore exist.
    const teacher = demoStaff.find((member) => member.formTutorOf === name)?.key ?? "teacher";
    people.saveClass({
      id: classIdOf(name),
      schoolId: demoSchoolId,
      name,
      grade: Number.parseInt(name, 10),
      teacherId: staffIdOf(teacher),
      year,
    });
    // Being the form tutor isn't enough to join the class here. The tutor also needs an hour with
    // it on the timetable or a specialist role.
    for (const member of demoStaff.filter((member) => worksWith(member, name))) {
      people.joinClass(classIdOf(name), staffIdOf(member.key));
    }
  }
  for (const { parent, children } of demoFamilies) {
    add({ ...parent, role: "PARENT" });
    for (const { className, ...child } of children) {
      // Each pupil gets the shared PIN hash, but only those with an e-mail address also get the
      // password. The class name is taken out beforehand, because it is stored as a membership and
      // not on the user.
      add({ ...child, role: "STUDENT", pinHash, passwordHash: child.email ? passwordHash : "" });
      people.joinClass(classIdOf(className), child.id);
      people.addGuardian(parent.id, child.id);
    }
  }
}

/** Specialists work with every class, teachers only with those on their timetable. */
function worksWith({ role, key }: DemoStaff, className: DemoClassName): boolean {
  // Every week has the same timetable, so any Monday works.
  const teaches = hoursOfWeek("2024-09-02").some(
    (hour) => hour.className === className && hour.teacher.key === key,
  );
  return teaches || specialistRoles.includes(role);
}
