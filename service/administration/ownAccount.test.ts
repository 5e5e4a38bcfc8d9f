import { afterAll, expect, it } from "vitest";
import { demoFamilies } from "../demo/families";
import { openSchool } from "../testing/openSchool";

const school = openSchool();
afterAll(school.close);

const { password } = school;
const newPassword = "nowe-dlugie-haslo";

it("changes the user's password and signs out their other devices", async () => {
  const [here, elsewhere] = [await school.as("teacher"), await school.as("teacher")];
  const change = (current: string, wanted: string) =>
    here.post("/auth/password", { current, password: wanted });
  expect((await change(password, "za-krotkie")).body.issues[0].path).toBe("password");
  expect((await change("zgadywane", newPassword)).status).toBe(403);
  expect((await elsewhere.get("/auth/me")).status).toBe(200);

  expect((await change(password, newPassword)).status).toBe(200);
  expect((await change(password, newPassword)).status, "sent again after a lost response").toBe(
    200,
  );
  expect((await change(password, "inne-dlugie-haslo")).status).toBe(403);
  expect((await here.get("/auth/me")).status).toBe(200);
  expect((await elsewhere.get("/auth/me")).status).toBe(401);
  const signIn = { schoolCode: "DEMO", email: "teacher@demo.example", password: newPassword };
  expect((await school.visitor().post("/auth/login", signIn)).status).toBe(200);

  const childWithPin = demoFamilies.flatMap(({ children }) => children).find(({ email }) => !email);
  const pupil = await school.asPupil(childWithPin);
  const response = await pupil.post("/auth/password", {
    current: "20262026",
    password: newPassword,
  });
  expect(response.body.code).toBe("NO_PASSWORD");
});

it("counts wrong passwords together with those typed at sign-in", async () => {
  const signedIn = await school.as("parent");
  const guess = { schoolCode: "DEMO", email: "parent@demo.example", password: "zgadywane" };
  for (let tries = 0; tries < 5; tries++) {
    expect((await school.visitor().post("/auth/login", guess)).status).toBe(401);
    const change = { current: "zgadywane", password: newPassword };
    expect((await signedIn.post("/auth/password", change)).status).toBe(403);
  }
  expect(
    (await signedIn.post("/auth/password", { current: password, password: newPassword })).status,
  ).toBe(429);
  expect((await school.visitor().post("/auth/login", { ...guess, password })).status).toBe(429);
});

it("signs out one of the user's devices, and never another user's", async () => {
  const [phone, browser] = [await school.as("director"), await school.as("director")];
  const { items } = (await browser.get("/auth/sessions")).body;
  expect(items).toHaveLength(2);
  expect(items[0].created_at).toMatch(/^\d{4}-\d\d-\d\d \d\d:\d\d$/);

  const stranger = await school.as("counselor");
  expect((await stranger.send("DELETE", `/auth/sessions/${items[0].id}`)).status).toBe(404);
  expect((await browser.send("DELETE", `/auth/sessions/${items[0].id}`)).status).toBe(200);
  const responses = [await phone.get("/auth/me"), await browser.get("/auth/me")];
  expect(responses.map(({ status }) => status).sort()).toEqual([200, 401]);
});

it("saves only an avatar from the list", async () => {
  const teacher = await school.as("instructor");
  expect((await teacher.send("PATCH", "/profile", { avatar: "<b>" })).status).toBe(400);
  expect((await teacher.send("PATCH", "/profile", { avatar: "artist" })).status).toBe(200);
  expect((await teacher.get("/bootstrap")).body.user.avatar).toBe("artist");
});
