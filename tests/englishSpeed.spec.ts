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
  await page.goto("/en/app/gradebook");
  await settled(page);
  await expect(page.getByTitle(/^Maths · Test · /)).toHaveCount(30);
  await expect(page.locator(".grade-chip")).toHaveCount(600);

  const fastest = { "/app/gradebook": Infinity, "/en/app/gradebook": Infinity };
  const measure = async () => {
    for (const address of ["/app/gradebook", "/en/app/gradebook"] as const) {
      fastest[address] = Math.min(fastest[address], await page.evaluate(drawGrades, address));
    }
    return fastest["/en/app/gradebook"] / fastest["/app/gradebook"];
  };
  // A busy machine makes either language slow by chance, so a single round proves nothing.
  for (let round = 0; round < 4; round++) await measure();
  await expect.poll(measure, { intervals: [0], timeout: 30_000 }).toBeLessThan(1.1);
});

/** Runs in the page: the time from an empty table to a painted full one, the shortest of ten. */
async function drawGrades(address: string): Promise<number> {
  const since = document.querySelector<HTMLInputElement>("input[type=date]");
  const filter = (day: string) =>
    new Promise<number>((done) => {
      requestAnimationFrame(() => {
        const start = performance.now();
        // React takes over the element's own `value`.
        Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, "value")?.set?.call(since, day);
        since?.dispatchEvent(new Event("input", { bubbles: true }));
        const { port1, port2 } = new MessageChannel();
        // The message waits for the picture that this frame paints.
        port1.onmessage = () => done(performance.now() - start);
        port2.postMessage(undefined);
      });
    });

  await filter("2030-01-01");
  history.replaceState(history.state, "", address);
  dispatchEvent(new PopStateEvent("popstate"));
  const times: number[] = [];
  for (let time = 0; time < 10; time++) {
    await filter("2030-01-01");
    times.push(await filter(""));
  }
  return Math.min(...times);
}
