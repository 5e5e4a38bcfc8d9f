import { afterAll, expect, it } from "vitest";
import type {
  ImportPreview,
  ImportPreviewRow,
} from "../../../src/administration/import/pupilImport";
import { classIdOf, demoSchoolId } from "../../demo/ids";
import { openSchool } from "../../testing/openSchool";
import { readCsv } from "./readCsv";

const school = openSchool();
afterAll(school.close);
const { people } = school.store;

const HEADER = "name;email;class;parentName;parentEmail";
const check = async (lines: readonly string[], delimiter = ";", account = "director") =>
  (await school.as(account)).post("/import/preview", {
    csv: [HEADER.replaceAll(";", delimiter), ...lines].join("\r\n"),
    delimiter,
  });
const commit = async ({ id }: ImportPreview, account = "director") =>
  (await school.as(account)).post(`/import/${id}/commit`);

it.each([
  [
    "quotes, doubled quotes and the separator",
    '"Nowak; Jan";"„Zu""zia"',
    [["Nowak; Jan", '„Zu"zia']],
  ],
  [
    "a line break within a cell",
    'a;"b\nc"\n\nd;e',
    [
      ["a", "b\nc"],
      ["d", "e"],
    ],
  ],
  [
    "a quote without a closing one",
    'a;"b\nc;d',
    [
      ["a", '"b'],
      ["c", "d"],
    ],
  ],
  [
    "texts without the blank lines and spaces around them",
    " a ; b\r\n;;\r\nc;d\r\n",
    [
      ["a", "b"],
      ["c", "d"],
    ],
  ],
])("reads %s", (_what, text, cells) => {
  expect(readCsv(text, ";").map((row) => row.cells)).toEqual(cells);
});

it("numbers lines as a text editor does", () => {
  expect(readCsv('a\n"b\nc"\n\nd', ";").map(({ line }) => line)).toEqual([1, 2, 5]);
});

it("reports the errors of each line", async () => {
  const lines: [text: string, errors: string[]][] = [
    ["Ala Kot;ala.kot@x.pl;5a;Ewa Kot;ewa.kot@x.pl", []],
    ["Olek Kot;olek.kot@x.pl;5A;Ewa Kot;EWA.kot@x.pl", []],
    ["Ala Kot;ala.kot@x.pl;5a;Jan Kot;jan.kot@x.pl", []],
    ["Iga Bez;iga.bez@x.pl;7b;;", []],
    ["Jan Las;jan.las@x.pl;9z;Ida Las;ida.las@x.pl", ["Klasy 9z nie ma w tym roku szkolnym"]],
    [
      "Jan Ły\uFFFDwa;jan.l@x.pl;5a;;",
      ["Wiersz ma nieczytelne znaki: zapisz plik w kodowaniu UTF-8"],
    ],
    ["Jan Las;jan.l@x.pl;5a;Ida Las", ["Liczba kolumn w wierszu to 4, a nie 5"]],
    [
      ";;5a;Ida Las;ida@x",
      [
        "Brakuje imienia i nazwiska ucznia",
        "Brakuje adresu e-mail ucznia",
        "Adres e-mail opiekuna jest niepełny",
      ],
    ],
    [
      "Jan Dąb;jan.dab@x.pl;;;jan.dab@x.pl",
      [
        "Brakuje klasy",
        "Brakuje imienia i nazwiska opiekuna",
        "Adres opiekuna ma już inna osoba w wierszu 10",
      ],
    ],
    [
      "Ela Lis;ela.lis@x.pl;5a;Ewa Lis;ewa.kot@x.pl",
      ["Adres opiekuna ma już inna osoba w wierszu 2"],
    ],
    ["Ala Kot;ala.kot@x.pl;5a;Ewa Kot;ewa.kot@x.pl", ["Ten uczeń jest już w wierszu 2"]],
    ["Ala Kot;ala.kot@x.pl;7b;Ewa Kot;ewa.kot@x.pl", ["Uczeń ma inną klasę w wierszu 2"]],
    // The head is not a parent at this school, and the demo parent has another name.
    [
      "Jan Rak;jan.rak@x.pl;5a;Halina Klonowicz;director@demo.example",
      ["Adres opiekuna ma już w szkole inne konto: Halina Klonowicz"],
    ],
    [
      "Ula Rak;ula.rak@x.pl;5a;Obcy Człowiek;parent@demo.example",
      [
        `Adres opiekuna ma już w szkole inne konto: ${people.userByEmail(demoSchoolId, "parent@demo.example")?.name}`,
      ],
    ],
  ];
  const { body } = await check(lines.map(([text]) => text));
  expect(body.items.map(({ errors }: ImportPreviewRow) => errors)).toEqual(
    lines.map(([, errors]) => errors),
  );
  expect(body).toMatchObject({ valid: false, items: { 0: { line: 2 } } });
  expect((await commit(body)).status).toBe(404);
});

it("imports a list once, and returns the same passwords for a repeated request", async () => {
  const parent = people.userByEmail(demoSchoolId, "parent@demo.example");
  const { body } = await check(
    [
      "Jaś Nowy,jas@x.pl,5a,Maria Nowa,maria@x.pl",
      "Jaś Nowy,jas@x.pl,5a,Piotr Nowy,piotr@x.pl",
      `Mała Nowa,mala@x.pl,4a,${parent?.name},${parent?.email}`,
    ],
    ",",
  );
  expect(body).toMatchObject({ valid: true, count: 2 });
  expect((await commit(body, "vice_director")).status, "a list of another leader").toBe(404);

  const responses = await Promise.all([commit(body), commit(body)]);
  const [first, again] = responses.map((response) => response.body);
  expect(first).toEqual(again);
  expect(first.count).toBe(2);
  expect(first.access.map(({ email }: { email: string }) => email)).toEqual([
    "jas@x.pl",
    "maria@x.pl",
    "piotr@x.pl",
    "mala@x.pl",
  ]);
  const pupil = people.userByEmail(demoSchoolId, "jas@x.pl");
  expect(people.classIdsByUser(demoSchoolId).get(pupil?.id ?? "")).toEqual([classIdOf("5a")]);
  expect(people.guardiansOf(pupil?.id ?? "")).toHaveLength(2);
  expect(people.user(parent?.id ?? "")?.passwordHash).toBe(parent?.passwordHash);

  const visitor = school.visitor();
  const { schoolCode, email, password } = first.access[1];
  expect((await visitor.post("/auth/login", { schoolCode, email, password })).status).toBe(200);
  expect((await visitor.get("/bootstrap")).body.children).toMatchObject([{ name: "Jaś Nowy" }]);

  const next = (await check(["Jaś Nowy;jas@x.pl;5a;;"])).body;
  expect((await commit(next)).body).toEqual({ count: 1, access: [] });
  expect((await commit(body)).body, "the passwords are still available").toEqual(first);
  expect((await check(["Jaś Nowy;jas@x.pl;4a;;"])).body.items[0].errors).toEqual([
    "Uczeń jest już w klasie 5a",
  ]);
});

it("imports nothing if the school's accounts have changed since the preview", async () => {
  const list = (await check(["Jan Krok;krok@x.pl;5a;;", "Ida Krok;ida.krok@x.pl;5a;;"])).body;
  const input = { name: "Kto Inny", email: "ida.krok@x.pl", password: "dwanascie-znakow" };
  await (await school.as("director")).post("/users", {
    ...input,
    role: "TEACHER",
    classIds: [],
    childIds: [],
    birthYear: null,
  });
  expect((await commit(list)).body.code).toBe("SCHOOL_CHANGED");
  expect(people.userByEmail(demoSchoolId, "krok@x.pl")).toBeUndefined();

  // Two leaders import the same people. Only the first import counts, so only its passwords are
  // valid.
  const leaders = ["director", "vice_director"];
  const lists = await Promise.all(
    leaders.map(async (leader) => (await check(["Jan Krok;krok@x.pl;5a;;"], ";", leader)).body),
  );
  const saved = await Promise.all(lists.map((one, index) => commit(one, leaders[index])));
  const outcomes = saved.map(({ body }) => body.code ?? body.access.length);
  expect(outcomes.sort()).toEqual([1, "SCHOOL_CHANGED"]);
});

it("rejects a wrong header, an empty list, and users who are not school leaders", async () => {
  const director = await school.as("director");
  const csv = `\uFEFF${HEADER};;\nJan Las;jan.las@x.pl;5a;;;;`;
  expect((await director.post("/import/preview", { csv, delimiter: ";" })).body.valid).toBe(true);
  for (const [text, delimiter] of [
    [csv, ","],
    [csv.replaceAll(";", ","), ";"],
  ]) {
    const { body } = await director.post("/import/preview", { csv: text, delimiter });
    expect(body.code).toBe("WRONG_HEADER");
  }
  expect((await check([])).body.code).toBe("NO_PUPILS");
  expect((await check(["Jan Las;jan.las@x.pl;5a;;"], ";", "teacher")).status).toBe(403);
});
