import type { Page } from "@playwright/test";
import { schoolSubjectList } from "../../src/core/school/subjects";

/** Fakes many pupils and grades in the first class of the list, for this page only. */
export async function serveGrades(page: Page, count: { pupils: number; gradesPerPupil: number }) {
  const pupils = Array.from({ length: count.pupils }, (_, number) => ({
    id: `pupil-${number}`,
    name: `Uczennica ${number}`,
  }));
  let classId = "";

  await page.route("**/api/v1/bootstrap", async (route) => {
    const record = await (await route.fetch()).json();
    classId = record.classes[0].id;
    const students = pupils.map((pupil) => ({ ...pupil, classIds: [classId] }));
    await route.fulfill({ json: { ...record, students } });
  });
  await page.route("**/api/v1/records/grades", (route) => {
    const items = pupils.flatMap(({ id }) =>
      Array.from({ length: count.gradesPerPupil }, (_, number) => ({
        id: `${id}-${number}`,
        classId,
        studentId: id,
        status: "ACTIVE",
        version: 1,
        createdAt: "2026-10-01T08:00:00.000Z",
        data: {
          subject: schoolSubjectList[number % 20],
          value: "4+",
          category: "Sprawdzian",
          weight: 1,
          day: "2026-10-01",
          description: `Dział ${number}: dobra znajomość działań na ułamkach, solidna praca przez całą lekcję.`,
        },
      })),
    );
    return route.fulfill({ json: { items } });
  });
}
