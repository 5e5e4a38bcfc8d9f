import { z } from "zod";
import {
  clockTime,
  isoDate,
  optionalText,
  requiredText,
  schoolSubjects,
  uuidString,
} from "../../core/school/fieldRules";
import { workMinutes } from "../../core/school/workMinutes";
import { gradeCategories, gradeValues } from "../grades/gradeValues";
import type { RecordKindKey } from "./recordKinds";
import {
  announcementAudiences,
  announcementPriorities,
  attendanceStatuses,
  clubTypes,
  consentTypes,
  difficultyLevels,
  documentAudiences,
  documentTypes,
  eventTypes,
  materialTypes,
  noteTypes,
  registerTypes,
  safetyCategories,
  supportTypes,
  ticketCategories,
} from "./recordOptions";

/** Accepts numbers and also strings, which older versions of the client send. */
const coercedNumber = z.coerce.number<unknown>();
const coercedWhole = (min: number, max: number) => coercedNumber.int().min(min).max(max);
const whole = (min: number, max: number) => z.number().int().min(min).max(max);

const orEmpty = <Rule extends z.ZodType<string>>(rule: Rule) => rule.or(z.literal("")).default("");

/** At least three lower-case words, joined by single hyphens. */
const libraryTopicId = z
  .string()
  .max(220)
  .regex(/^[a-z0-9]+(?:-[a-z0-9]+){2,}$/);

const allDiffer = (values: readonly string[]) => new Set(values).size === values.length;

const materialQuestion = z
  .strictObject({
    id: requiredText(40),
    prompt: requiredText(2000),
    options: z.array(requiredText(500)).min(2).max(6),
    correct: whole(0, 5),
    explanation: requiredText(1500),
    points: whole(1, 20),
  })
  .refine((question) => question.correct < question.options.length, {
    path: ["correct"],
    error: "Wybierz poprawną odpowiedź",
  });

/** The valid `data` of each record kind. Unknown keys are rejected. */
export const recordRules = {
  questionbank: z
    .strictObject({
      prompt: requiredText(2000),
      subject: schoolSubjects,
      topic: requiredText(160),
      level: z.enum(difficultyLevels),
      type: z.enum(["Otwarte", "Wybór"]),
      options: z.array(requiredText(500)).max(6).default([]),
      correct: whole(0, 5).nullable().default(null),
      solution: requiredText(3000),
      points: whole(1, 20),
      tags: optionalText(250),
    })
    .refine(({ options }) => allDiffer(options), "Odpowiedzi muszą być różne.")
    .refine(
      ({ type, options, correct }) =>
        type !== "Wybór" || (options.length >= 2 && correct !== null && correct < options.length),
      { path: ["correct"], error: "Wybierz poprawną odpowiedź z co najmniej dwóch opcji." },
    )
    .refine(
      ({ type, options, correct }) =>
        type !== "Otwarte" || (options.length === 0 && correct === null),
      "Pytanie otwarte ma opis rozwiązania bez opcji wyboru.",
    ),
  lessons: z
    .strictObject({
      title: requiredText(200),
      subject: schoolSubjects,
      day: isoDate,
      start: clockTime,
      end: clockTime,
      room: optionalText(50),
      teacherId: uuidString,
      notes: optionalText(4000),
      completed: z.boolean().default(false),
      libraryTopicId: libraryTopicId.optional(),
      preparationMode: z
        .enum(["INTRODUCTION", "PRACTICE", "REVIEW", "PROJECT", "ASSESSMENT"])
        .optional(),
    })
    .refine(({ start, end }) => start < end, {
      path: ["end"],
      error: "Koniec musi być późniejszy niż początek.",
    }),
  grades: z.strictObject({
    subject: schoolSubjects,
    value: z.enum(gradeValues),
    category: z.enum(gradeCategories),
    weight: coercedWhole(1, 10),
    description: requiredText(3000),
    day: isoDate,
    improvesGradeId: uuidString.optional(),
  }),
  attendance: z.strictObject({
    lessonId: uuidString,
    day: isoDate,
    status: z.enum(attendanceStatuses),
    minutes: coercedWhole(0, 180).default(0),
    note: optionalText(500),
  }),
  excuses: z
    .strictObject({ from: isoDate, to: isoDate, reason: requiredText(1500) })
    .refine(({ from, to }) => from <= to, {
      path: ["to"],
      error: "Koniec nieobecności nie może poprzedzać jej początku.",
    }),
  assignments: z.strictObject({
    title: requiredText(200),
    subject: schoolSubjects,
    instructions: requiredText(12_000),
    due: isoDate,
    points: coercedWhole(1, 1000),
    materialId: orEmpty(uuidString),
  }),
  submissions: z.strictObject({
    assignmentId: uuidString,
    answer: requiredText(16_000),
    attachmentId: orEmpty(uuidString),
  }),
  materials: z
    .strictObject({
      title: requiredText(200),
      subject: schoolSubjects,
      type: z.enum(materialTypes),
      level: z.enum(difficultyLevels),
      content: requiredText(30_000),
      sourceAttribution: optionalText(5000),
      answerKey: optionalText(18_000),
      rubric: optionalText(10_000),
      teacherNotes: optionalText(8000),
      variant: z.enum(["A", "B", "C"]).default("A"),
      duration: coercedWhole(workMinutes.min, workMinutes.max).default(45),
      questions: z.array(materialQuestion).max(40).default([]),
      aiGenerated: z.boolean().default(false),
    })
    .refine(
      ({ questions }) => allDiffer(questions.map(({ id }) => id)),
      "Pytania muszą mieć różne identyfikatory",
    ),
  events: z
    .strictObject({
      title: requiredText(200),
      day: isoDate,
      start: clockTime,
      type: z.enum(eventTypes),
      description: optionalText(6000),
      location: optionalText(200),
      consentRequired: z.boolean().default(false),
      consentDeadline: orEmpty(isoDate),
      returnDay: orEmpty(isoDate),
      returnTime: orEmpty(clockTime),
      cost: coercedNumber.min(0).max(10_000).default(0),
      organizerPhone: optionalText(80),
    })
    // ISO dates can be compared as strings.
    .refine(({ consentDeadline, day }) => consentDeadline <= day, {
      path: ["consentDeadline"],
      error: "Termin zgody nie może być późniejszy niż rozpoczęcie.",
    })
    .refine(({ returnDay, day }) => !returnDay || returnDay >= day, {
      path: ["returnDay"],
      error: "Powrót nie może poprzedzać wyjazdu.",
    })
    .refine(
      ({ returnDay, returnTime, day, start }) =>
        !returnTime || (returnDay || day) !== day || returnTime >= start,
      { path: ["returnTime"], error: "Powrót musi być po wyjeździe." },
    )
    .refine(
      ({ consentRequired, type }) => !consentRequired || type === "Wycieczka",
      "Zgody na udział są dostępne dla wycieczek.",
    ),
  substitutions: z.strictObject({
    lessonId: uuidString,
    teacherId: uuidString,
    room: optionalText(50),
    reason: requiredText(1000),
    cancelled: z.boolean().default(false),
  }),
  notes: z.strictObject({
    title: requiredText(200),
    type: z.enum(noteTypes),
    description: requiredText(3000),
    day: isoDate,
  }),
  announcements: z.strictObject({
    title: requiredText(200),
    content: requiredText(10_000),
    audience: z.enum(announcementAudiences),
    priority: z.enum(announcementPriorities).default("Zwykły"),
    requireAck: z.boolean().default(false),
  }),
  projects: z.strictObject({
    title: requiredText(200),
    description: requiredText(10_000),
    due: isoDate,
    roles: optionalText(3000),
    milestones: optionalText(6000),
  }),
  projectwork: z.strictObject({
    projectId: uuidString,
    role: requiredText(100),
    progress: requiredText(5000),
  }),
  specialist: z.strictObject({
    title: requiredText(200),
    day: isoDate,
    duration: coercedWhole(5, 240),
    supportType: z.enum(supportTypes),
    content: requiredText(10_000),
  }),
  clubs: z.strictObject({
    title: requiredText(200),
    type: z.enum(clubTypes),
    day: isoDate,
    start: clockTime,
    end: clockTime,
    description: requiredText(5000),
    teacherId: uuidString,
  }),
  consents: z.strictObject({
    type: z.enum(consentTypes),
    version: requiredText(80),
    accepted: z.boolean(),
    legalBasis: requiredText(500),
    description: requiredText(2000),
  }),
  tickets: z.strictObject({
    title: requiredText(200),
    category: z.enum(ticketCategories),
    content: requiredText(8000),
  }),
  safety: z.strictObject({
    title: requiredText(200),
    content: requiredText(5000),
    category: z.enum(safetyCategories),
    resolution: optionalText(3000),
  }),
  documents: z.strictObject({
    title: requiredText(200),
    type: z.enum(documentTypes),
    content: requiredText(40_000),
    audience: z.enum(documentAudiences),
  }),
  curriculum: z
    .strictObject({
      title: requiredText(200),
      subject: schoolSubjects,
      objectives: requiredText(12_000),
      hours: coercedWhole(1, 1500),
      completedHours: coercedWhole(0, 1500),
      libraryTopics: z
        .array(z.strictObject({ id: libraryTopicId, title: requiredText(120) }))
        .min(1)
        .max(400)
        .optional(),
    })
    .refine(
      ({ libraryTopics = [] }) => allDiffer(libraryTopics.map(({ id }) => id)),
      "Usuń powtórzone tematy rozkładu.",
    ),
  duties: z.strictObject({
    title: requiredText(200),
    day: isoDate,
    start: clockTime,
    end: clockTime,
    teacherId: uuidString,
    location: requiredText(200),
  }),
  register: z.strictObject({
    title: requiredText(200),
    number: requiredText(100),
    type: z.enum(registerTypes),
    day: isoDate,
    content: requiredText(5000),
  }),
} satisfies Record<RecordKindKey, z.ZodType>;

/** The `data` of a record of the given kind. */
export type RecordDataOf<Kind extends RecordKindKey> = z.infer<(typeof recordRules)[Kind]>;

export type BankQuestion = RecordDataOf<"questionbank">;
export type Lesson = RecordDataOf<"lessons">;
export type Grade = RecordDataOf<"grades">;
export type AttendanceEntry = RecordDataOf<"attendance">;
export type Assignment = RecordDataOf<"assignments">;
export type Material = RecordDataOf<"materials">;
export type MaterialQuestion = z.infer<typeof materialQuestion>;
export type Substitution = RecordDataOf<"substitutions">;
