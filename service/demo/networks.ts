/*
 * Sets up two organizations with which schools can share figures, adds the town's other schools
 * with their state of sharing, and generates attendance for those that record it. addNetworks
 * writes to the store, while otherSchoolsAttendance only returns records. The two fit together
 * because both derive the ids of schools, classes, pupils and staff from the same list of
 * neighbours.
 */
import type { SharingState } from "../../src/administration/networks/networks";
import { addDays } from "../../src/core/time/dates";
import { networksIn } from "../administration/networks/networkStore";
import { plansIn } from "../administration/planStore";
import type { Store } from "../store/openStore";
import { type DemoRecord, timestampOf } from "./demoContext";
import { demoSchoolId, staffIdOf } from "./ids";
import {
  addOtherSchool,
  classIdAt,
  type OtherSchool,
  pupilIdAt,
  schoolIdOf,
  staffIdAt,
} from "./otherSchool";
import { isSchoolDay } from "./schoolDays";
import { demoId, SeededRandom } from "./seeded";

interface Neighbour extends OtherSchool {
  status: SharingState;
  /** True if the school takes attendance in this system, not on paper. */
  takesAttendance?: true;
}

/** Other schools of the town. Not all of them share their figures with its network. */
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

/** Adds two school networks, and the other schools of the town. */
export function addNetworks(store: Store, year: string): void {
  const networks = networksIn(store);
  // The town stands for the whole set. Once it is stored, nothing below runs again, so changes
  // that users make to the sharing are kept, and a neighbour added to the list later doesn't
  // appear in a store filled before.
  if (networks.organizations().some(({ id }) => id === town.id)) return;
  for (const organization of [town, explorers]) networks.addOrganization(organization);
  // The default reason describes the agreement with the town, so sharing with any other
  // organization should pass its own.
  const addSharing = (
    organizationId: string,
    schoolId: string,
    status: SharingState,
    reason = "Porozumienie gminy ze szkołami o wspólnym planowaniu sieci oddziałów.",
  ) => networks.saveSharing({ organizationId, schoolId, status, reason, version: 1 });
  addSharing(town.id, demoSchoolId, "ACTIVE");
  addSharing(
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

  // Each school is saved first, since its sharing and its subscription refer to its id. The plan
  // allows 50 pupils, and the largest neighbour, DEBOWA, has 13 + 15 + 12 = 40.
  for (const neighbour of neighbours) {
    addOtherSchool(store, neighbour, { year, isTest: true });
    addSharing(town.id, schoolIdOf(neighbour), neighbour.status);
    plansIn(store).subscribe(schoolIdOf(neighbour), { planId: "szkola-probna", paidUntil: "" });
  }
}

/** The other schools' attendance of this month, with one entry for each pupil and day. */
export function otherSchoolsAttendance(now: string): DemoRecord[] {
  const today = now.slice(0, 10);
  const first = `${today.slice(0, 7)}-01`;
  // Counting 31 days covers the longest month. In a shorter one the last days run into the next
  // month, but they are later than today and are dropped by the filter. On 2026-02-10 the school
  // days from 1 to 9 February remain, and on the first day of a month there are none.
  const days = Array.from({ length: 31 }, (_, later) => addDays(first, later)).filter(
    (day) => day < today && isSchoolDay(day),
  );
  // Only DEBOWA takes attendance here, which gives 40 records for each school day.
  return neighbours
    .filter(({ takesAttendance }) => takesAttendance)
    .flatMap((neighbour) =>
      Object.entries(neighbour.classes).flatMap(([name, count]) =>
        days.flatMap((day) => {
          // Each class and day has its own seed, so a new day or class doesn't change the statuses
          // already generated for others. Within a class there is one draw for each pupil in order
          // of index, so pupils added at the end leave the earlier ones as they were.
          const random = new SeededRandom(`${neighbour.code}:${name}:${day}`);
          return Array.from({ length: count }, (_, index): DemoRecord => {
            const studentId = pupilIdAt(neighbour, name, index);
            // With a chance of 0.07, a class of 15 has about one absent pupil a day.
            const status = random.happens(0.07) ? "Nieobecny" : "Obecny";
            return {
              id: demoId(`attendance:${studentId}:${day}`),
              schoolId: schoolIdOf(neighbour),
              kind: "attendance",
              classId: classIdAt(neighbour, name),
              studentId,
              ownerId: staffIdAt(neighbour, 1),
              status: "ACTIVE",
              version: 1,
              createdAt: timestampOf(`${day} 08:00`),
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
