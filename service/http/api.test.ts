import { randomUUID } from "node:crypto";
import { afterAll, expect, it, vi } from "vitest";
import { createService } from "../createService";
import { openSchool } from "../testing/openSchool";

const school = openSchool();
afterAll(school.close);

const ticket = { title: "Nie działa projektor", category: "Problem", content: "Sala 12." };

it.each([
  ["damaged JSON", "POST", "/records/tickets", "{oops", 400, "DAMAGED_BODY"],
  ["a body that is not an object", "POST", "/records/tickets", "[1]", 400, "DAMAGED_BODY"],
  [
    "a body that is nested too deeply",
    "POST",
    "/records/tickets",
    `{"data":${"[".repeat(100_000)}${"]".repeat(100_000)}}`,
    400,
    "DAMAGED_BODY",
  ],
  [
    "a list that is too long to check",
    "PUT",
    "/studio/preferences",
    { favorites: Array(400_000).fill(0) },
    400,
    "DAMAGED_BODY",
  ],
  ["an oversized body", "POST", "/records/tickets", "x".repeat(1_000_001), 413, "TOO_LARGE"],
  ["an unknown address", "GET", "/nothing/here", undefined, 404, "NOT_FOUND"],
  ["an unknown record kind", "GET", "/records/constructor", undefined, 404, "NOT_FOUND"],
  ["an invalid requestId", "POST", "/records/tickets", { requestId: 7 }, 400, "INVALID_DATA"],
  [
    "a password that can't become a text",
    "POST",
    "/public/register",
    { password: { toString: 1 } },
    400,
    "INVALID_DATA",
  ],
])("rejects %s with a message for the user", async (_why, method, path, body, status, code) => {
  const teacher = await school.as("teacher");
  const response = await teacher.send(method, path, body);
  expect(response).toMatchObject({ status, body: { code, error: expect.stringMatching(/\.$/) } });
});

it("rejects requests without a session, and writes without its CSRF value", async () => {
  const stranger = school.visitor();
  expect(await stranger.get("/bootstrap")).toMatchObject({
    status: 401,
    body: { code: "SESSION_EXPIRED" },
  });
  expect((await stranger.post("/records/tickets", "{oops")).status, "before parsing").toBe(401);

  const teacher = await school.as("teacher");
  for (const value of ["", "A".repeat(43)]) {
    const headers = { "X-CSRF-Token": value };
    const response = await teacher.send("POST", "/records/tickets", { data: ticket }, headers);
    expect(response).toMatchObject({ status: 403, body: { code: "CSRF" } });
  }
});

it.each([
  ["reads no body before the sign-in is checked", "/records/tickets", 401, 1],
  ["reads at most 50 KB from people who need no sign-in", "/public/leads", 413, 7],
])("%s", async (_what, path, status, mostParts) => {
  let parts = 0;
  const endless = new ReadableStream<Uint8Array>({
    pull(stream) {
      parts++;
      stream.enqueue(new Uint8Array(10_000));
    },
  });
  const request = { method: "POST", body: endless, duplex: "half" };
  const headers = { "Content-Type": "application/json" };
  const response = await school.app.request(`/api/v1${path}`, { ...request, headers });
  expect(response.status).toBe(status);
  expect(parts).toBeLessThanOrEqual(mostParts);
});

const credentials = {
  schoolCode: "demo",
  email: "TEACHER@demo.example",
  password: school.password,
};

it.each([
  [
    "HTTPS-only cookies for an HTTPS origin, even if a proxy forwards plain HTTP",
    "https://school.example",
    true,
  ],
  ["cookies that work without HTTPS on the local machine", "http://localhost", false],
])("sets %s", async (_what, origin, secure) => {
  const initialData = school.store.copy();
  const options = { database: ":memory:", password: school.password, origin, initialData };
  const { app, close } = createService(options);
  const response = await app.request("http://localhost/api/v1/auth/login", {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify(credentials),
  });
  const cookies = response.headers.getSetCookie();
  expect(cookies.map((line) => line.includes("; Secure"))).toEqual([secure, secure]);
  close();
  initialData.release();
});

it.each(["text/plain", "application/x-www-form-urlencoded", "multipart/form-data; boundary=b"])(
  "rejects a sign-in sent as %s, as a form on another site could send it",
  async (type) => {
    const response = await school
      .visitor()
      .send("POST", "/auth/login", credentials, { "Content-Type": type });
    expect(response).toMatchObject({ status: 415, body: { code: "NOT_JSON" } });
    expect(response.headers.getSetCookie()).toEqual([]);
  },
);

it("gives the phone app a token in place of cookies", async () => {
  const phone = school.visitor();
  const native = { "X-VovazEzozer-Native": "1" };
  const response = await phone.send("POST", "/auth/login", credentials, native);
  expect(response.headers.getSetCookie()).toEqual([]);
  const headers = { Authorization: `Bearer ${response.body.token}` };
  expect(await phone.get("/auth/me", headers)).toMatchObject({
    body: { user: { role: "TEACHER" } },
  });

  const browser = await school.as("teacher");
  const again = await browser.post("/auth/login", credentials);
  expect(again.body).not.toHaveProperty("token");
});

it.each([
  ["lets the phone app on Android", "https://localhost", true],
  ["lets the phone app on iPhone", "capacitor://localhost", true],
  ["does not let another site", "https://example.com", false],
])("%s read responses", async (_who, origin, mayRead) => {
  const request = (method: string, headers: HeadersInit) =>
    school.app.request("/api/v1/auth/login", { method, headers: { Origin: origin, ...headers } });
  const allowed = mayRead ? origin : null;
  const preflight = await request("OPTIONS", {
    "Access-Control-Request-Method": "POST",
    "Access-Control-Request-Headers": "authorization,x-vovazezozer-native",
  });
  expect(preflight.headers.get("Access-Control-Allow-Origin")).toBe(allowed);
  expect(preflight.headers.get("Access-Control-Allow-Headers")).toContain("authorization");
  const refusal = await request("POST", {});
  expect(refusal.status).toBe(415);
  expect(refusal.headers.get("Access-Control-Allow-Origin")).toBe(allowed);
  expect(refusal.headers.has("Access-Control-Allow-Credentials")).toBe(false);
});

it.each(["/bootstrap", "/public/commerce", "/live", "/nothing/here"])(
  "sends security headers with the response of %s",
  async (path) => {
    const { headers, body } = await (await school.as("teacher")).fetch(`/api/v1${path}`);
    await body?.cancel();
    expect(headers.get("Content-Security-Policy")).toBe(
      "script-src 'self'; object-src 'none'; base-uri 'none'; frame-ancestors 'self'",
    );
    expect(headers.get("X-Content-Type-Options")).toBe("nosniff");
    expect(headers.get("Cache-Control")).toBe("no-store");
    // Other sites load the assistant's script. HTTPS is not forced, since that would also affect
    // everything else under this host name.
    expect(headers.has("Cross-Origin-Resource-Policy")).toBe(false);
    expect(headers.has("Strict-Transport-Security")).toBe(false);
  },
);

it("runs a repeated write once, and rejects another write with the same requestId", async () => {
  const parent = await school.as("parent");
  const count = async () => (await parent.get("/records/tickets")).body.items.length;
  const before = await count();
  const requestId = randomUUID();

  const refused = await parent.post("/records/tickets", { requestId, data: { title: "" } });
  expect(refused.status).toBe(400);
  const first = await parent.post("/records/tickets", { requestId, data: ticket });
  const second = await parent.post("/records/tickets", { requestId, data: ticket });
  expect(first.status).toBe(200);
  expect(second).toMatchObject({ status: 200, body: first.body });
  expect(await count()).toBe(before + 1);

  const other = { requestId, data: { ...ticket, title: "Inna sprawa" } };
  expect(await parent.post("/records/tickets", other)).toMatchObject({
    status: 409,
    body: { code: "REQUEST_REPEATED" },
  });
  // The same id from another user is a different request.
  const teacher = await school.as("teacher");
  const own = await teacher.post("/records/tickets", other);
  expect(own.status).toBe(200);
  expect(own.body.id).not.toBe(first.body.id);
});

it("returns messages in the language of the request", async () => {
  const teacher = await school.as("teacher");
  const broken = { data: { ...ticket, title: "x".repeat(201) } };
  const polish = await teacher.send("POST", "/records/tickets", broken);
  const english = await teacher.send("POST", "/records/tickets", broken, {
    "Accept-Language": "en",
  });
  expect(polish.body.issues).toEqual([
    { path: "data.title", message: "Tekst może mieć najwyżej 200 znaków." },
  ]);
  expect(english.body.issues).toEqual([
    { path: "data.title", message: "Use 200 characters or fewer." },
  ]);
});

it("undoes a failed write, and neither returns nor logs the error's message", async () => {
  const log = vi.spyOn(console, "error").mockImplementation(() => {});
  const teacher = await school.as("teacher");
  const before = (await teacher.get("/records/tickets")).body.items.length;
  const add = vi.spyOn(school.store.operations, "add").mockImplementation(() => {
    throw new Error("disk of Zofia is full");
  });
  const response = await teacher.post("/records/tickets", {
    requestId: randomUUID(),
    data: ticket,
  });
  add.mockRestore();

  expect(response).toMatchObject({ status: 500, body: { code: "INTERNAL" } });
  expect(JSON.stringify([response.body, log.mock.calls])).not.toMatch(/Zofia|\n/);
  expect((await teacher.get("/records/tickets")).body.items).toHaveLength(before);
  log.mockRestore();
});
