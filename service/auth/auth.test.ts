import { EventEmitter } from "node:events";
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { afterAll, expect, it } from "vitest";
import { demoFamilies } from "../demo/families";
import { demoSchoolId } from "../demo/ids";
import { openSchool } from "../testing/openSchool";
import { codeAt, codeStep } from "./oneTimeCode";
import { makeLink } from "./recoveryRoutes";

const school = openSchool();
afterAll(school.close);

const pupil = demoFamilies[0]?.children[0];

it.each([
  [59, "287082"],
  [1_111_111_109, "081804"],
  [2_000_000_000, "279037"],
])("computes the code of RFC 6238 at second %i", (seconds, code) => {
  const secret = "GEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQ";
  expect(codeAt(secret, Math.floor(seconds / 30))).toBe(code);
});

it("requires the second factor, and the password alone is not enough to replace it", async () => {
  const admin = await school.as("school_admin");
  expect(await admin.get("/bootstrap")).toMatchObject({
    status: 403,
    body: { code: "MFA_REQUIRED" },
  });
  expect((await admin.post("/auth/logout-all")).body.code).toBe("MFA_REQUIRED");
  const { secret, qr } = (await admin.post("/auth/mfa/setup")).body;
  expect(qr).toMatch(/^data:image\//);
  expect((await admin.post("/auth/mfa/verify", { code: "000000" })).status).toBe(400);

  const code = codeAt(secret, codeStep());
  expect((await admin.post("/auth/mfa/verify", { code })).status).toBe(200);
  expect((await admin.get("/bootstrap")).body.user.role).toBe("SCHOOL_ADMIN");
  expect((await admin.post("/auth/logout-all")).status).toBe(200);

  const thief = await school.as("school_admin");
  expect((await thief.post("/auth/mfa/setup")).status).toBe(409);
  expect((await thief.post("/auth/mfa/verify", { code })).status).toBe(400);
  // A code works only once, even if two devices send it at the same time.
  const next = { code: codeAt(secret, codeStep() + 1) };
  const other = await school.as("school_admin");
  const responses = await Promise.all(
    [thief, other].map((device) => device.post("/auth/mfa/verify", next)),
  );
  expect(responses.map(({ status }) => status).sort()).toEqual([200, 400]);
});

it("lets a pupil sign in by PIN although a classmate has typed ten wrong passwords", async () => {
  const visitor = school.visitor();
  const credentials = { schoolCode: "DEMO", email: pupil?.email, password: "zgaduj-zgadula" };
  // All at once: no more than ten may be checked.
  const guesses = await Promise.all(
    Array.from({ length: 15 }, () => visitor.post("/auth/login", credentials)),
  );
  expect(guesses.filter(({ status }) => status === 401)).toHaveLength(10);
  const card = { schoolCode: "DEMO", studentId: pupil?.id, pin: "20262026" };
  expect((await visitor.post("/auth/pin", card)).status).toBe(200);
});

it("signs a pupil in by PIN, and blocks the account after ten wrong ones", async () => {
  const visitor = school.visitor();
  const credentials = { schoolCode: "DEMO", studentId: pupil?.id };
  const right = await visitor.post("/auth/pin", { ...credentials, pin: "20262026" });
  expect(right.status).toBe(200);

  const statuses: number[] = [];
  for (let guess = 0; guess < 11; guess++) {
    const response = await visitor.post("/auth/pin", {
      ...credentials,
      pin: `0000000${guess % 10}`,
    });
    statuses.push(response.status);
  }
  expect(statuses).toEqual([...Array(10).fill(400), 429]);
  expect((await visitor.post("/auth/pin", { ...credentials, pin: "20262026" })).status).toBe(429);
});

it.each(["greta.jablonka", "nikt"])(
  "counts wrong passwords for %s@demo.example regardless of case and spaces",
  async (name) => {
    const visitor = school.visitor();
    const tryAs = async (schoolCode: string, email: string) =>
      (await visitor.post("/auth/login", { schoolCode, email, password: "zgaduj-zgadula" })).status;
    const address = `${name}@demo.example`;
    for (let guess = 0; guess < 10; guess++) expect(await tryAs("DEMO", address)).toBe(401);
    expect(await tryAs("demo ", ` ${address.toUpperCase()}`)).toBe(429);
    // The kelvin sign: JavaScript's lower case makes it a "k", but the database doesn't.
    expect(await tryAs("DEMO", address.replace("k", "\u212A"))).toBe(401);
  },
);

it("resets a forgotten password by a link that works once", async () => {
  const signedIn = await school.as("parent");
  const visitor = school.visitor();
  const requestReset = (email: string) =>
    visitor.post("/auth/request-reset", { schoolCode: "DEMO", email });
  const unknown = await requestReset("nobody@demo.example");
  expect((await requestReset("parent@demo.example")).body).toEqual(unknown.body);

  const folder = school.store.mails.folder();
  const mails = readdirSync(folder).map((name) => readFileSync(join(folder, name), "utf8"));
  expect(mails).toHaveLength(1);
  const link = new URL(mails[0]?.match(/http\S+/)?.[0] ?? "");
  expect(link.pathname).toBe("/odzyskaj");

  const signIn = (password: string) =>
    school.visitor().post("/auth/login", {
      schoolCode: "DEMO",
      email: "parent@demo.example",
      password,
    });
  for (let guess = 0; guess < 10; guess++) await signIn("zapomniane");
  expect((await signIn(school.password)).status, "too many wrong tries").toBe(429);

  const consume = (password: string) =>
    visitor.post("/auth/consume-token", { token: link.searchParams.get("token"), password });
  expect((await consume("za-krotkie")).status).toBe(400);
  expect((await consume("nowe-dlugie-haslo")).status).toBe(200);
  expect((await consume("nowe-dlugie-haslo")).body.code).toBe("DEAD_LINK");
  expect((await visitor.get("/auth/me")).body.user.email).toBe("parent@demo.example");
  expect((await signedIn.get("/auth/me")).status).toBe(401);
  expect((await signIn(school.password)).body.code).toBe("WRONG_PASSWORD");
  expect((await signIn("nowe-dlugie-haslo")).status).toBe(200);
});

it("sends the mail after the response, whose time would otherwise tell who has an account", async () => {
  const { folder } = school.store.mails;
  const before = readdirSync(folder()).length;
  const outgoing = Object.assign(new EventEmitter(), { closed: false });
  const request = {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify({ schoolCode: "DEMO", email: "counselor@demo.example" }),
  };
  const response = await school.app.request("/api/v1/auth/request-reset", request, { outgoing });
  expect(response.status).toBe(200);
  expect(readdirSync(folder())).toHaveLength(before);
  outgoing.emit("close");
  expect(readdirSync(folder())).toHaveLength(before + 1);

  outgoing.closed = true;
  await school.app.request("/api/v1/auth/request-reset", request, { outgoing });
  expect(readdirSync(folder()), "the browser has gone away").toHaveLength(before + 2);
});

it("sends at most five mails an hour to an address, without text that a stranger may have typed", async () => {
  const mailsTo = (email: string) => {
    const folder = school.store.mails.folder();
    const mails = readdirSync(folder).map((name) => readFileSync(join(folder, name), "utf8"));
    return mails.filter((text) => text.toLowerCase().startsWith(`do: ${email}\n`));
  };
  const visitor = school.visitor();
  const sendOften = async (path: string, body: object) => {
    const responses: unknown[] = [];
    for (const language of ["pl", "en", "pl", "en", "pl", "en", "pl"]) {
      const response = await visitor.send("POST", path, body, { "Accept-Language": language });
      if (language === "pl") responses.push(response.body);
    }
    // The responses don't tell whether a mail was sent.
    expect(responses).toEqual(responses.map(() => responses[0]));
  };
  const form = { password: "dwanascie-znakow", accountType: "TEACHER", terms: true };
  await sendOften("/public/register", { ...form, name: "Jan Las", email: "Ktos@obcy.example" });
  expect(mailsTo("ktos@obcy.example")).toHaveLength(5);

  const email = "psychologist@demo.example";
  await sendOften("/auth/request-reset", { schoolCode: "DEMO", email });
  expect(mailsTo(email)).toHaveLength(5);
  const { name = "" } = school.store.people.userByEmail(demoSchoolId, email) ?? {};
  expect(mailsTo(email).join()).not.toContain(name);
});

it("signs in by a one-time link without a password", async () => {
  const user = school.store.people.user(pupil?.id ?? "");
  const link = new URL(makeLink(school.store, "magic", user), "http://localhost");
  expect(link.searchParams.get("purpose")).toBe("magic");
  const visitor = school.visitor();
  const response = await visitor.post("/auth/consume-token", {
    token: link.searchParams.get("token"),
  });
  expect(response.body).toMatchObject({ mfaRequired: false });
  expect((await visitor.get("/auth/me")).body.user.id).toBe(pupil?.id);
});
