import type { Page } from "@playwright/test";
import { bankQuestions } from "../../service/demo/texts/bankQuestions";

/** Fakes a question bank with this many questions, for this page only. */
export async function serveQuestions(page: Page, count: number) {
  const items = Array.from({ length: count }, (_, number) => ({
    id: `question-${number}`,
    classId: "",
    studentId: "",
    ownerId: "",
    status: "ACTIVE",
    version: 1,
    createdAt: "2026-10-01T08:00:00.000Z",
    data: bankQuestions[number % bankQuestions.length]?.data,
  }));
  await page.route("**/api/v1/assessment/bank", (route) =>
    route.fulfill({ json: { items, scope: "SCHOOL" } }),
  );
}
