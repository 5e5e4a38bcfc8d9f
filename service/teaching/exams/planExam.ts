/*
 * Turns an approved class material into a scheduled exam. planExam makes all its checks before it
 * stores anything, then adds the exam and, under the new exam's id, the questions. newExam and
 * copyQuestions both work from the same material that was read at the start, so the stored totals
 * fit the stored questions. Notices and reloads follow once both are saved.
 */
import { z } from "zod";
import { uuidString } from "../../../src/core/school/fieldRules";
import { teachingStaffRoles } from "../../../src/core/school/roles";
import { workMinutes } from "../../../src/core/school/workMinutes";
import type { Material } from "../../../src/journal/records/recordRules";
import { notifyAll } from "../../communication/notify";
import type { Call } from "../../http/call";
import { rememberClass } from "../../http/lastChosen";
import { Refusal } from "../../http/refusal";
import { readRecord } from "../../journal/records/findRecords";
import { checkClassOpen } from "../../journal/year/yearLock";
import { visibleTo } from "../../rights";
import { isKind } from "../../store/records";
import { noticesOfNewExam } from "./examNotices";
import { examQuestionsIn, examsIn, type StoredExam, type StoredQuestion } from "./examStore";

/**
 * Brings every offset to UTC in one format, so that plain string comparison orders the times:
 * 2026-12-10T09:00:00+01:00 becomes 2026-12-10T08:00:00.000Z.
 */
const stamp = z.iso.datetime({ offset: true }).transform((text) => new Date(text).toISOString());

const planInput = z.strictObject({
  materialId: uuidString,
  materialVersion: z.number().int(),
  title: z.string().trim().min(3).max(180),
  opensAt: stamp,
  closesAt: stamp,
  duration: z.number().int().min(workMinutes.min).max(workMinutes.max),
});

/**
 * Plans an exam with copies of the questions and the class list, so that later changes don't affect
 * it.
 */
export function planExam(call: Call): { id: string } {
  call.allow(teachingStaffRoles);
  const { store, school, user } = call;
  const { materialId, materialVersion, ...input } = call.read(planInput);
  const material = readRecord(call, materialId);
  const isReady = material.status === "APPROVED" || material.status === "PUBLISHED";
  if (!isKind(material, "materials") || !material.classId || !isReady) {
    throw Refusal.field("materialId", "Wybierz zatwierdzony materiał klasy.");
  }
  // The teacher chose the material as it was at this version. If it has changed since, the exam
  // would copy questions they haven't seen.
  if (material.version !== materialVersion) throw Refusal.stale();
  if (!material.data.questions.length) {
    throw Refusal.field("materialId", "Ten materiał nie ma pytań wyboru.");
  }
  if (input.closesAt <= input.opensAt) {
    throw Refusal.field("closesAt", "Koniec dostępności musi być późniejszy niż początek.");
  }
  // Only the end must lie ahead. An opening time in the past passes.
  if (input.closesAt <= new Date().toISOString()) {
    throw Refusal.field("closesAt", "Ten czas już minął. Wybierz późniejszy koniec.");
  }
  const { classId, data } = material;
  checkClassOpen(call, classId);
  const roster = visibleTo(store, user).pupilsOf(classId);
  if (!roster.length) throw Refusal.field("materialId", "Ta klasa nie ma jeszcze uczniów.");

  const exam = examsIn(store).add(
    school.id,
    user.id,
    newExam(data, { ...input, classId, materialId, roster: roster.map(({ id }) => id) }),
  );
  examQuestionsIn(store).add(school.id, user.id, copyQuestions(data), exam.id);
  rememberClass(call, classId);
  notifyAll(call, noticesOfNewExam(store, exam));
  call.reloadScreens();
  return { id: exam.id };
}

type Plan = Pick<
  StoredExam,
  "classId" | "materialId" | "roster" | "title" | "opensAt" | "closesAt" | "duration"
>;

/**
 * The count and the sum are stored with the exam instead of being worked out on each read.
 * Questions worth 1, 2 and 2 points give a questionCount of 3 and a maximumPoints of 5.
 */
export const newExam = (
  material: Pick<Material, "subject" | "type" | "sourceAttribution" | "questions">,
  plan: Plan,
): StoredExam => ({
  ...plan,
  subject: material.subject,
  category: material.type,
  sourceAttribution: material.sourceAttribution,
  questionCount: material.questions.length,
  maximumPoints: material.questions.reduce((sum, { points }) => sum + points, 0),
  status: "SCHEDULED",
  resultsReleased: false,
  decisions: [],
});

/** Returns the multiple-choice questions, each with its number in the material's text. */
export function copyQuestions({
  questions,
  content,
}: Pick<Material, "questions" | "content">): StoredQuestion[] {
  // Takes only lines with one to three digits, a dot, a space and some text, such as "12. Oblicz".
  // The m flag makes ^ and $ match at every line.
  const numberedLines = Array.from(
    content.matchAll(/^(\d{1,3})\. (.+)$/gm),
    ([, number, text = ""]) => ({ number: Number(number), text }),
  );
  // Several questions can begin with the same line, so look for each one below the last one.
  let start = 0;
  return questions.map(({ id, prompt, options, correct, points }) => {
    // The text above is captured line by line, so a longer prompt can only be compared by its
    // first line.
    const [firstLine = prompt] = prompt.split("\n");
    const index = numberedLines.findIndex(
      ({ text }, index) => index >= start && text.startsWith(firstLine),
    );
    // With the lines "1. Oblicz:", "2. Podaj" and "3. Oblicz:", the first "Oblicz:" question takes
    // index 0 and the next one starts at 1, so it finds number 3. A question that isn't found
    // leaves start unchanged, and later ones can still match.
    if (index >= 0) start = index + 1;
    // Without a match, the index is -1 and the number undefined, so the question gets no number
    // key at all.
    const number = numberedLines[index]?.number;
    return { id, ...(number && { number }), prompt, options, correct, points };
  });
}
