import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { staffIdOf } from "../demo/ids";
import { openSchool } from "../testing/openSchool";

beforeEach(() => vi.useFakeTimers({ toFake: ["setInterval", "clearInterval"] }));
afterEach(() => vi.useRealTimers());

it("announces each write to the school and tells when the sign-in is gone", async () => {
  const school = openSchool();
  const phone = school.visitor();
  const credentials = { schoolCode: "DEMO", email: "teacher@demo.example" };
  const { body } = await phone.send(
    "POST",
    "/auth/login",
    { ...credentials, password: school.password },
    { "X-VovazEzozer-Native": "1" },
  );
  const headers = { Authorization: `Bearer ${body.token}` };
  const stream = await school.app.request("/api/v1/live", { headers });
  const reader = stream.body?.pipeThrough(new TextDecoderStream()).getReader();
  const next = async () => (await reader?.read())?.value;
  const first = await next();
  const form = /^event: refresh\ndata: {"notifications":(\d+),"notificationCount":(\d+)}\n\n$/;
  const [, unread, count] = form.exec(first ?? "")?.map(Number) ?? [];

  const parent = await school.as("parent");
  const data = { title: "Pytanie", category: "Pytanie", content: "Gdzie jest klucz?" };
  await parent.post("/records/tickets", { data });
  expect(await next()).toBe(first);
  const message = { recipientId: staffIdOf("teacher"), subject: "Pytanie", body: "Gdzie klucz?" };
  await parent.post("/messages", message);
  const counts = { notifications: Number(unread) + 1, notificationCount: Number(count) + 1 };
  expect(await next()).toBe(`event: refresh\ndata: ${JSON.stringify(counts)}\n\n`);

  vi.advanceTimersByTime(15_000);
  expect(await next()).toMatch(/^:/);

  const log = vi.spyOn(console, "error").mockImplementation(() => {});
  vi.spyOn(school.store.sessions, "find").mockImplementationOnce(() => {
    throw new Error("the disk is gone");
  });
  expect(() => vi.advanceTimersByTime(15_000)).not.toThrow();
  expect(log).toHaveBeenCalledOnce();

  school.store.sessions.endAll(staffIdOf("teacher"));
  expect(await next()).toBe("event: expired\n\n");
  expect(await next()).toBeUndefined();
  school.close();
});
