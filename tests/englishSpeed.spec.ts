import type { Page } from "@playwright/test";
import { schoolSubjectList } from "../src/core/school/subjects";
import { settled } from "../tools/settled";
import { expect, test } from "./school";

const pupils = Array.from({ length: 30 }, (_, number) => ({
  id: `pupil-${number}`,
  name: `Uczennica ${number}`,
}));

/** Gives the first class 30 pupils, and each of them 20 grades. */
async function fillGradebook(page: Page) {
  let classId = "";
  await page.route("**/api/v1/bootstrap", async (route) => {
    const record = await (await route.fetch()).json();
    classId = record.classes[0].id;
    const students = pupils.map((pupil) => ({ ...pupil, classIds: [classId] }));
    await route.fulfill({ json: { ...record, students } });
  });
  await page.route("**/api/v1/records/grades", (route) => {
    const items = pupils.flatMap(({ id }) =>
      schoolSubjectList.slice(0, 20).map((subject, number) => ({
        id: `${id}-${number}`,
        classId,
        studentId: id,
        status: "ACTIVE",
        version: 1,
        createdAt: "2026-10-01T08:00:00.000Z",
        data: {
          subject,
          value: "4+",
          category: "Sprawdzian",
          weight: 1,
          day: "2026-10-01",
          description: `Dział ${number}: dobra, solidna praca przez całą lekcję.`,
        },
      })),
    );
    return route.fulfill({ json: { items } });
  });
}

test("a full gradebook draws at most a tenth slower in English", async ({ page, signIn }) => {
  await fillGradebook(page);
  await signIn(page, "teacher");
  await page.goto("/app/gradebook");
  await settled(page);
  await expect(page.locator(".grade-chip")).toHaveCount(600);

  // The processor time of the page's own thread, which a busy machine hardly changes.
  const devtools = await page.context().newCDPSession(page);
  await devtools.send("Performance.enable", { timeDomain: "threadTicks" });
  const spent = async () => {
    const { metrics } = await devtools.send("Performance.getMetrics");
    return metrics.find(({ name }) => name === "TaskDuration")?.value ?? 0;
  };
  const since = page.locator("input[type=date]").first();
  const filter = async (day: string) => {
    await since.fill(day);
    await page.evaluate(() => new Promise((done) => requestAnimationFrame(() => setTimeout(done))));
  };
  const draw = async (address: string) => {
    await filter("2030-01-01");
    await page.evaluate((address) => {
      history.replaceState(history.state, "", address);
      dispatchEvent(new PopStateEvent("popstate"));
    }, address);
    const times: number[] = [];
    for (let time = 0; time < 3; time++) {
      await filter("2030-01-01");
      const before = await spent();
      await filter("");
      times.push((await spent()) - before);
    }
    return times;
  };

  const polish: number[] = [];
  const english: number[] = [];
  const measure = async () => {
    for (let round = 0; round < 5; round++) {
      polish.push(...(await draw("/app/gradebook")));
      english.push(...(await draw("/en/app/gradebook")));
    }
    console.log(
      polish.length,
      typical(polish),
      typical(english),
      typical(english) / typical(polish),
    );
    return typical(english) / typical(polish);
  };
  await measure();
  await expect.poll(measure, { timeout: 60_000 }).toBeLessThan(1.1);
});

/** The mean of the middle half. */
function typical(times: number[]): number {
  const middle = times
    .toSorted((one, other) => one - other)
    .slice(times.length / 4, (times.length * 3) / 4);
  return middle.reduce((sum, time) => sum + time, 0) / middle.length;
}
