/*
 * Holds the staff of the demo school as plain constants, along with the class names that form
 * tutors refer to. Other demo code names people by `key`, so a key that changes here must also
 * change wherever it is spelled out, as in the duty lists. The order of the list carries meaning:
 * `staffRoleAccounts` copies the first twelve entries, which have twelve different roles, so
 * someone inserted among them would push the last one out of that slice.
 */
import type { Role } from "../../src/core/school/roles";
import type { SchoolSubject } from "../../src/core/school/subjects";

/**
 * `as const` keeps the literal values, so that `DemoClassName` follows from this list and can't
 * drift from it. The curriculum code looks up its texts under each of these names, so a new class
 * needs an entry there too.
 */
export const classNames = ["4a", "5a", "7b"] as const;
export type DemoClassName = (typeof classNames)[number];

export interface DemoStaff {
  /** The part of the e-mail address before the @. */
  key: string;
  name: string;
  role: Role;
  /**
   * Left out for staff without listed subjects, such as the director, so readers must allow for
   * undefined.
   */
  subjects?: readonly SchoolSubject[];
  /** The class of which this teacher is the form tutor. */
  formTutorOf?: DemoClassName;
}

/** Everyone who works at or for the demo school. */
export const demoStaff: readonly DemoStaff[] = [
  { key: "super_admin", name: "Oskar Kompas", role: "SUPER_ADMIN" },
  { key: "corvanta_admin", name: "Iga Latarnik", role: "CORVANTA_ADMIN" },
  { key: "district_admin", name: "Roman Mostek", role: "DISTRICT_ADMIN" },
  { key: "school_admin", name: "Beata Kluczyk", role: "SCHOOL_ADMIN" },
  { key: "director", name: "Halina Klonowicz", role: "DIRECTOR" },
  { key: "vice_director", name: "Wiktor Jesionek", role: "VICE_DIRECTOR" },
  {
    key: "teacher",
    name: "Marta Poranek",
    role: "TEACHER",
    subjects: ["Matematyka"],
    formTutorOf: "5a",
  },
  { key: "instructor", name: "Kacper Żagielek", role: "INSTRUCTOR" },
  { key: "counselor", name: "Lidia Drogowskaz", role: "COUNSELOR" },
  { key: "psychologist", name: "Ewa Zacisze", role: "PSYCHOLOGIST" },
  { key: "pedagogue", name: "Piotr Przystań", role: "PEDAGOGUE" },
  { key: "it_admin", name: "Adam Kabelek", role: "IT_ADMIN" },
  {
    key: "joanna.wierszyk",
    name: "Joanna Wierszyk",
    role: "TEACHER",
    subjects: ["Język polski"],
    formTutorOf: "4a",
  },
  {
    key: "daniel.mgielka",
    name: "Daniel Mgiełka",
    role: "TEACHER",
    subjects: ["Język angielski"],
    formTutorOf: "7b",
  },
  {
    key: "urszula.paprotka",
    name: "Urszula Paprotka",
    role: "TEACHER",
    subjects: ["Przyroda", "Biologia", "Geografia"],
  },
  { key: "jan.grodek", name: "Jan Gródek", role: "TEACHER", subjects: ["Historia"] },
  { key: "filip.sprezynka", name: "Filip Sprężynka", role: "TEACHER", subjects: ["WF"] },
  {
    key: "olga.trybik",
    name: "Olga Trybik",
    role: "TEACHER",
    subjects: ["Informatyka", "Technika"],
  },
  {
    key: "zofia.nutka",
    name: "Zofia Nutka",
    role: "TEACHER",
    subjects: ["Muzyka", "Plastyka"],
  },
  {
    key: "igor.magnesik",
    name: "Igor Magnesik",
    role: "TEACHER",
    subjects: ["Fizyka", "Chemia"],
  },
  { key: "greta.jablonka", name: "Greta Jabłonka", role: "TEACHER", subjects: ["Język niemiecki"] },
];

/** One account for each staff role. `demoStaff` must begin with these. */
export const staffRoleAccounts = demoStaff.slice(0, 12);
