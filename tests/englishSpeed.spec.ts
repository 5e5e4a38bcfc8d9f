import type { Page } from "@playwright/test";
import type { Bootstrap } from "../src/core/school/bootstrap";
import { settled } from "../tools/settled";
import { expect, test } from "./school";

test("speed", async ({ page, signIn }) => {
  test.setTimeout(200000);
  await signIn(page, "teacher");
  let ids: string[] = [];
  let classId = "";
  await page.route("**/api/v1/bootstrap", async (route) => {
    const answer = await route.fetch();
    const b = (await answer.json()) as Bootstrap;
    classId = b.classes[0]!.id;
    b.students = Array.from({ length: 30 }, (_, i) => ({
      id: `p${i}`,
      name: `Uczennica Testowa ${i}`,
      classIds: [classId],
    }));
    ids = b.students.map((s) => s.id);
    await route.fulfill({ json: b });
  });
  await page.route("**/api/v1/records/grades", async (route) => {
    const answer = await route.fetch();
    const { items } = await answer.json();
    const out = ids.flatMap((studentId, p) =>
      Array.from({ length: 20 }, (_, i) => ({
        ...items[p * 20 + i],
        id: `g${p}-${i}`,
        studentId,
        classId,
        data: { ...items[p * 20 + i].data, improvesGradeId: undefined },
      })),
    );
    await route.fulfill({ json: { items: out } });
  });
  await page.goto("/app/gradebook");
  await settled(page);
  console.log(await page.locator(".grade-chip").count());
  const cdp = await page.context().newCDPSession(page);
  await cdp.send("Performance.enable", { timeDomain: "threadTicks" });
  const cpu = async () =>
    (await cdp.send("Performance.getMetrics")).metrics.find((m) => m.name === "TaskDuration")!
      .value * 1000;
  const from = page.locator(".gradebook-filters input[type=date]").first();
  const painted = (page: Page) =>
    page.evaluate(
      () => new Promise<void>((r) => requestAnimationFrame(() => requestAnimationFrame(() => r()))),
    );
  const times = { pl: [] as number[], en: [] as number[] };
  const med = (x: number[]) => [...x].sort((a, b) => a - b)[x.length >> 1]!;
  for (let i = 0; i < 30; i++) {
    for (const l of ["pl", "en"] as const) {
      await page.evaluate((l) => {
        history.replaceState(history.state, "", (l === "en" ? "/en" : "") + "/app/gradebook");
        dispatchEvent(new PopStateEvent("popstate"));
      }, l);
      await from.fill("2099-01-01");
      await painted(page);
      const a = await cpu();
      await from.fill("");
      await painted(page);
      times[l].push((await cpu()) - a);
    }
    if (i % 5 === 4)
      console.log(
        i,
        med(times.pl).toFixed(1),
        med(times.en).toFixed(1),
        (med(times.en) / med(times.pl)).toFixed(3),
      );
  }
});
