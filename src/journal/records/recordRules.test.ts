import { expect, it } from "vitest";
import type { RecordKindKey } from "./recordKinds";
import { recordRules } from "./recordRules";

const id = "0b8f9a52-5a57-4d6e-9d0e-2f3f6a1c7b10";
const question = {
  id: "q1",
  prompt: "Ile to 2 + 2?",
  options: ["3", "4"],
  correct: 1,
  explanation: "Dodawanie",
  points: 1,
};

const valid = {
  questionbank: {
    prompt: "Ile to 2 + 2?",
    subject: "Matematyka",
    topic: "Dodawanie",
    level: "Łatwy",
    type: "Wybór",
    options: ["3", "4"],
    correct: 1,
    solution: "4",
    points: 1,
  },
  lessons: {
    title: "Ułamki",
    subject: "Matematyka",
    day: "2026-09-14",
    start: "08:00",
    end: "08:45",
    teacherId: id,
  },
  grades: {
    subject: "Matematyka",
    value: "4−",
    category: "Bieżąca",
    weight: "3",
    description: "Praca na lekcji",
    day: "2026-09-14",
  },
  materials: {
    title: "Ułamki",
    subject: "Matematyka",
    type: "Quiz",
    level: "Standard",
    content: "Rozwiąż zadania.",
    questions: [question],
  },
  events: { title: "Zamek", day: "2026-10-02", start: "10:00", type: "Wycieczka" },
  specialist: {
    title: "Rozmowa",
    day: "2026-09-14",
    duration: 45,
    supportType: "Pedagog",
    content: "Notatka",
  },
  curriculum: {
    title: "Klasa 5",
    subject: "Historia",
    objectives: "Cele",
    hours: 40,
    completedHours: "",
    libraryTopics: [{ id: "historia-klasa-5", title: "Mieszko I" }],
  },
} satisfies Partial<Record<RecordKindKey, object>>;

type Kind = keyof typeof valid;

const issuesOf = (kind: Kind, change: object) =>
  recordRules[kind]
    .safeParse({ ...valid[kind], ...change })
    .error?.issues.map(({ path, message }) => [path.join("."), message]) ?? [];

it.each<[string, Kind, object]>([
  ["a choice question", "questionbank", {}],
  ["an open question", "questionbank", { type: "Otwarte", options: [], correct: null }],
  ["a library topic ID of three words", "lessons", { libraryTopicId: "matematyka-ulamki-1" }],
  ["a weight as text", "grades", {}],
  ["a consent deadline on the day of the trip", "events", { consentDeadline: "2026-10-02" }],
  [
    "a return on the next day, earlier than the start",
    "events",
    { returnDay: "2026-10-03", returnTime: "09:30" },
  ],
  ["a cost with a fraction", "events", { cost: 12.5 }],
  ["an empty number of completed hours", "curriculum", {}],
])("accepts %s", (_what, kind, change) => {
  expect(issuesOf(kind, change)).toEqual([]);
});

it.each<[string, Kind, object, string, string?]>([
  [
    "an open question with an option",
    "questionbank",
    { type: "Otwarte", options: ["4"], correct: null },
    "",
    "Pytanie otwarte ma opis rozwiązania bez opcji wyboru.",
  ],
  [
    "a correct answer that is not among the options",
    "questionbank",
    { correct: 2 },
    "correct",
    "Wybierz poprawną odpowiedź z co najmniej dwóch opcji.",
  ],
  ["equal options", "questionbank", { options: ["4", "4"] }, "", "Odpowiedzi muszą być różne."],
  [
    "a library topic ID of two words",
    "lessons",
    { libraryTopicId: "matematyka-ulamki" },
    "libraryTopicId",
  ],
  [
    "a library topic ID with a capital letter",
    "lessons",
    { libraryTopicId: "Matematyka-ulamki-1" },
    "libraryTopicId",
  ],
  ["a day that does not exist", "lessons", { day: "2026-02-30" }, "day", "Nieprawidłowa data"],
  ["a title of spaces only", "lessons", { title: "   " }, "title"],
  ["a grade with a hyphen instead of a minus", "grades", { value: "4-" }, "value"],
  ["a weight over ten", "grades", { weight: 11 }, "weight"],
  ["a weight that is not whole", "grades", { weight: 2.5 }, "weight"],
  [
    "41 questions",
    "materials",
    { questions: Array.from({ length: 41 }, (_, n) => ({ ...question, id: `q${n}` })) },
    "questions",
  ],
  [
    "two questions with the same ID",
    "materials",
    { questions: [question, question] },
    "",
    "Pytania muszą mieć różne identyfikatory",
  ],
  [
    "a correct answer that is not among the question's options",
    "materials",
    { questions: [{ ...question, correct: 2 }] },
    "questions.0.correct",
    "Wybierz poprawną odpowiedź",
  ],
  [
    "a consent deadline after the start",
    "events",
    { consentDeadline: "2026-10-03" },
    "consentDeadline",
    "Termin zgody nie może być późniejszy niż rozpoczęcie.",
  ],
  [
    "a return on an earlier day",
    "events",
    { returnDay: "2026-10-01" },
    "returnDay",
    "Powrót nie może poprzedzać wyjazdu.",
  ],
  [
    "a return on the same day, before the start",
    "events",
    { returnTime: "09:30" },
    "returnTime",
    "Powrót musi być po wyjeździe.",
  ],
  [
    "a consent deadline on a day that does not exist",
    "events",
    { consentDeadline: "2026-02-30" },
    "consentDeadline",
    "Nieprawidłowa data",
  ],
  [
    "consents for a meeting",
    "events",
    { type: "Zebranie", consentRequired: true },
    "",
    "Zgody na udział są dostępne dla wycieczek.",
  ],
  ["a meeting of four minutes", "specialist", { duration: 4 }, "duration"],
  [
    "the same topic twice",
    "curriculum",
    { libraryTopics: [valid.curriculum.libraryTopics[0], valid.curriculum.libraryTopics[0]] },
    "",
    "Usuń powtórzone tematy rozkładu.",
  ],
  ["an unknown key", "lessons", { homework: "str. 5" }, ""],
])("refuses %s", (_what, kind, change, path, message = expect.any(String)) => {
  expect(issuesOf(kind, change)).toEqual([[path, message]]);
});
