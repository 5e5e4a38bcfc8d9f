import type { SharingState } from "../../src/administration/networks/networks";
import { addDays } from "../../src/core/time/dates";
import type { Store } from "../store/openStore";
import { type DemoRecord, momentOf } from "./composer";
import { demoFamilies } from "./families";
import { demoSchoolId, staffIdOf } from "./ids";
import { isSchoolDay } from "./schoolDays";
import { Chance, demoId } from "./seeded";

interface Neighbour {
  code: string;
  name: string;
  status: SharingState;
  teachers: number;
  /** How many pupils each class has. */
  classes: Record<string, number>;
  /** It takes the attendance here, and not on paper. */
  takesAttendance?: true;
}

/** Other schools of the town: one for each answer that a school can give to its network. */
const neighbours: readonly Neighbour[] = [
  {
    code: "DEBOWA",
    name: "Szkoła Podstawowa w Dębowej Górce",
    status: "ACTIVE",
    teachers: 9,
    classes: { "4a": 13, "6a": 15, "8a": 12 },
    takesAttendance: true,
  },
  {
    code: "OLSZYNA",
    name: "Szkoła Filialna w Olszynie",
    status: "ACTIVE",
    teachers: 4,
    classes: { "1a": 6, "2a": 8, "3a": 5 },
  },
  {
    code: "ZALESIE",
    name: "Szkoła Podstawowa w Zalesiu Leśnym",
    status: "PENDING",
    teachers: 6,
    classes: { "5a": 11 },
  },
  {
    code: "ZSTMILO",
    name: "Zespół Szkół Technicznych w Miłogrodzie",
    status: "REVOKED",
    teachers: 7,
    classes: { "1T": 14 },
  },
];

const town = { id: demoId("organization:town"), name: "Gmina Miłogród", isTest: true };
const explorers = {
  id: demoId("organization:explorers"),
  name: "Sieć Szkół Odkrywców",
  isTest: true,
};

const schoolIdOf = ({ code }: Neighbour) => demoId(`school:${code}`);
const classIdOf = ({ code }: Neighbour, name: string) => demoId(`class:${code}:${name}`);
const pupilIdOf = ({ code }: Neighbour, name: string, place: number) =>
  demoId(`pupil:${code}:${name}:${place}`);

/** The town's network of schools, with those that belong to it. Nobody signs in at the others. */
export function addNetworks({ networks, people }: Store, year: string): void {
  if (networks.organizations().some(({ id }) => id === town.id)) return;
  for (const organization of [town, explorers]) networks.addOrganization(organization);
  const invite = (
    organizationId: string,
    schoolId: string,
    status: SharingState,
    reason = "Porozumienie gminy ze szkołami o wspólnym planowaniu sieci oddziałów.",
  ) => networks.saveSharing({ organizationId, schoolId, status, reason, version: 1 });
  invite(town.id, demoSchoolId, "ACTIVE");
  invite(
    explorers.id,
    demoSchoolId,
    "PENDING",
    "List intencyjny szkół imienia Odkrywców: porównanie frekwencji i liczby uczniów.",
  );
  networks.saveOperator({
    organizationId: town.id,
    userId: staffIdOf("district_admin"),
    active: true,
    version: 1,
  });

  for (const neighbour of neighbours) {
    const { code, name, status, teachers, classes } = neighbour;
    const schoolId = schoolIdOf(neighbour);
    people.saveSchool({
      id: schoolId,
      code,
      name,
      accountType: "SCHOOL",
      isTest: true,
      version: 1,
      settings: { year },
    });
    invite(town.id, schoolId, status);

    const chance = new Chance(code);
    const add = (id: string, role: "DIRECTOR" | "TEACHER" | "STUDENT") =>
      people.saveUser({
        id,
        schoolId,
        role,
        name: chooseName(chance),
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
    add(demoId(`staff:${code}:0`), "DIRECTOR");
    for (let place = 1; place <= teachers; place++)
      add(demoId(`staff:${code}:${place}`), "TEACHER");
    for (const [className, pupils] of Object.entries(classes)) {
      const id = classIdOf(neighbour, className);
      const teacherId = demoId(`staff:${code}:1`);
      people.saveClass({
        id,
        schoolId,
        name: className,
        grade: Number.parseInt(className, 10),
        teacherId,
        year,
      });
      for (let place = 0; place < pupils; place++) {
        const pupilId = pupilIdOf(neighbour, className, place);
        add(pupilId, "STUDENT");
        people.joinClass(id, pupilId);
      }
    }
  }
}

const pupils = demoFamilies.flatMap(({ children }) => children.map(({ name }) => name.split(" ")));

const chooseName = (chance: Chance) =>
  [0, 1].map((part) => pupils[chance.whole(pupils.length)]?.[part]).join(" ");

/** This month's attendance at the other schools, one entry a day. */
export function neighboursAttendance(now: string): DemoRecord[] {
  const today = now.slice(0, 10);
  const first = `${today.slice(0, 7)}-01`;
  const days = Array.from({ length: 31 }, (_, later) => addDays(first, later)).filter(
    (day) => day < today && isSchoolDay(day),
  );
  return neighbours
    .filter(({ takesAttendance }) => takesAttendance)
    .flatMap((neighbour) =>
      Object.entries(neighbour.classes).flatMap(([name, count]) =>
        days.flatMap((day) => {
          const chance = new Chance(`${neighbour.code}:${name}:${day}`);
          return Array.from({ length: count }, (_, place): DemoRecord => {
            const studentId = pupilIdOf(neighbour, name, place);
            const status = chance.happens(0.07) ? "Nieobecny" : "Obecny";
            return {
              id: demoId(`attendance:${studentId}:${day}`),
              schoolId: schoolIdOf(neighbour),
              kind: "attendance",
              classId: classIdOf(neighbour, name),
              studentId,
              ownerId: demoId(`staff:${neighbour.code}:1`),
              status: "ACTIVE",
              version: 1,
              createdAt: momentOf(`${day} 08:00`),
              archived: false,
              data: {
                lessonId: demoId(`lesson:${name}:${day}`),
                day,
                status,
                minutes: 0,
                note: "",
              },
            };
          });
        }),
      ),
    );
}
