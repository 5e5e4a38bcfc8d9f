import type { Page } from "@playwright/test";
import { schoolSubjectList } from "../../src/core/school/subjects";
import { addDays } from "../../src/core/time/dates";

/** Fakes a timetable in which every week has the lessons of a large school, for this page only. */
export async function serveLessons(page: Page, count: number): Promise<void> {
  await page.route("**/api/v1/planner?*", (route) => {
    const monday = new URL(route.request().url()).searchParams.get("from") ?? "";
    const lessons = Array.from({ length: count }, (_, number) => ({
      id: `lesson-${number}`,
      classId: "",
      changed: false,
      cancelled: false,
      data: {
        title: `Temat na tydzień od ${monday}`,
        subject: schoolSubjectList[number % 20],
        day: addDays(monday, number % 5),
        start: "08:00",
        end: "08:45",
        room: "16",
        teacherId: "",
      },
    }));
    return route.fulfill({ json: { lessons, events: [], assignments: [] } });
  });
}
