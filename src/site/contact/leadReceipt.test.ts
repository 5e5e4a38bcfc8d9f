/*
 * Checks the downloadable receipt and the defaults that the form derives from an audience. The
 * receipt tests run a lead and a server response through both builders and compare the resulting
 * text, so they pin the wording, the order of lines and the CRLF line ends.
 */
import { expect, it } from "vitest";
import { buildLeadReceipt, buildLeadReceiptText } from "./leadReceipt";
import { type LeadRequest, startingRole, studentsDefaultForRole } from "./leadRules";

/**
 * A minimal lead without a plan or a number of users; the second test extends a copy of it.
 */
const lead: LeadRequest = {
  application: "VovazEzozer",
  topic: "Reklamacja",
  name: "Anna Nowak",
  school: "indywidualnie",
  role: "Rodzic",
  email: "anna@poczta.example",
  phone: "600 100 200",
  preferredContact: "email",
  message: "Proszę o korektę.",
  locale: "pl",
  consent: true,
  website: "",
};
/**
 * `as const` keeps the delivery status a literal type instead of widening it to string.
 */
const response = { reference: "VE-2026-1", delivery: "QUEUED" } as const;

it("writes the receipt with one line for each fact", () => {
  // The builder's own time is overwritten, so that the date in the text is predictable. The hour
  // still depends on the machine's time zone, which is why the pattern below accepts any two
  // digits there.
  const receipt = { ...buildLeadReceipt(response, lead), createdAt: "2026-12-10T10:00:00.000Z" };
  expect(buildLeadReceiptText(receipt).split("\r\n")).toEqual([
    "Potwierdzenie zgłoszenia VovazEzozer",
    "",
    "Numer sprawy: VE-2026-1",
    expect.stringMatching(/^Data zapisu: 10\.12\.2026, \d\d:00:00$/),
    "Aplikacja i temat: VovazEzozer · Reklamacja",
    "Preferowany kontakt: E-mail anna@poczta.example",
    "Status wysyłki potwierdzenia: w kolejce wysyłki",
    "",
    expect.stringMatching(/^VovazEzozer · Corvanta · \S+@\S+$/),
  ]);
  // Without a plan the name is an empty string, not undefined, and the text above has no line for
  // it.
  expect(receipt).toMatchObject({ plan: "", billing: undefined });
});

it("shows the plan's name, or its id if the name is unknown", () => {
  const leadWithPlan = {
    ...lead,
    plan: "dom",
    billing: "annual",
    preferredContact: "phone",
  } as const;
  // The name differs from the id only in its capital letter, which is enough to tell which of them
  // was used.
  const plan = { id: "dom", name: "Dom" };
  const responseWithoutEmail = { ...response, delivery: "WAITING_SMTP_CONFIGURATION" } as const;
  const text = buildLeadReceiptText(buildLeadReceipt(responseWithoutEmail, leadWithPlan, plan));
  expect(text).toContain("\r\nWybrany pakiet: Dom · Rozliczenie roczne\r\n");
  expect(text).toContain("\r\nPreferowany kontakt: Telefon 600 100 200\r\n");
  expect(text).toContain("potwierdzenia: wysyłka e-mail chwilowo niedostępna\r\n");
  // Leaving out the third argument stands for a plan whose name isn't known.
  expect(buildLeadReceipt(response, leadWithPlan).plan).toBe("dom");
});

// The rows chain two rules: the audience gives a role, and that role gives the number. "Rodzic"
// leads to "1", while an unknown or empty audience falls back to "Szkoła" with no number.
it.each([
  ["Samorząd", "Samorząd / organ prowadzący", ""],
  ["Ministerstwo", "Ministerstwo / instytucja", ""],
  ["Rodzic", "Rodzic", "1"],
  ["Kosmonauta", "Szkoła", ""],
  ["", "Szkoła", ""],
])(
  "for the audience %j, preselects the role %j and the number of users %j",
  (audience, role, students) => {
    expect(startingRole(audience)).toBe(role);
    expect(studentsDefaultForRole(role)).toBe(students);
  },
);
