import { afterAll, expect, it } from "vitest";
import { openSchool, type Visitor } from "../testing/openSchool";
import { addMember } from "./addMember";
import { createSpace } from "./createSpace";

const school = openSchool();
afterAll(school.close);

it("shows school leaders who changed what, without the content", async () => {
  const teacher = await school.as("teacher");
  const ticket = {
    requestId: crypto.randomUUID(),
    data: { title: "Sekret", category: "Pytanie", content: "Tego nie ma w rejestrze." },
  };
  const saved = await teacher.post("/records/tickets", ticket);
  expect(saved.status).toBe(200);
  await teacher.post("/records/tickets", ticket);
  const report = {
    title: "Proszę o rozmowę",
    category: "OTHER_RISK",
    content: "Boję się dyrekcji.",
    resolution: "",
  };
  expect((await teacher.post("/records/safety", { data: report })).status).toBe(200);

  const { items } = (await (await school.as("director")).get("/audit")).body;
  const own = items.filter(({ entityId }: { entityId: string }) => entityId === saved.body.id);
  expect(own, "a repeated request is logged once").toMatchObject([
    { actor: "Marta Poranek", action: "Pomoc i zgłoszenia · dodano" },
  ]);
  expect(JSON.stringify(items)).not.toMatch(/Sekret|Bezpieczeństwo|Boję/);

  const english = await (await school.as("director")).get("/audit", { "Accept-Language": "en" });
  expect(english.body.items[0].action).toBe("Help and requests · added");
  expect((await teacher.get("/audit")).status).toBe(403);
});

it("logs an operator's change in the history of the changed school only", async () => {
  const { store } = school;
  const { id: schoolId } = createSpace(store, { name: "Druga", accountType: "SCHOOL" });
  const who = { schoolId, role: "DIRECTOR", name: "Ewa", email: "ewa@druga.example" } as const;
  const changedSchoolHead = school.signedIn(addMember(store, who));
  const demoSchoolHead = await school.as("director");
  const actions = async (leader: Visitor) =>
    (await leader.get("/audit")).body.items.map(({ action }: { action: string }) => action);
  const before = await actions(demoSchoolHead);

  const operator = await school.as("super_admin");
  const path = `/platform/clients/${schoolId}/ai/connections/openai`;
  expect((await operator.send("PATCH", path, { enabled: false })).status).toBe(200);
  expect(await actions(changedSchoolHead)).toEqual(["Połączenia AI · zmieniono"]);
  expect(await actions(demoSchoolHead)).toEqual(before);
});
