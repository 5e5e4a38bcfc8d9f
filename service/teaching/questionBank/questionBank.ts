/*
 * Serves the question bank to teaching staff: it lists the questions, copies those of a checked
 * material into the bank, and composes a test from chosen ones. Import and composition both
 * compare the version that the client saw with the stored one, and refuse the request if they
 * differ. Both also finish their checks on the questions before they add the first record. A
 * composed test is saved through `addDraft`, once for each variant, in the class named by the
 * request.
 */
import { z } from "zod";
import { requiredText, schoolSubjects, uuidString } from "../../../src/core/school/fieldRules";
import { leadershipRoles, teachingStaffRoles } from "../../../src/core/school/roles";
import { workMinutes } from "../../../src/core/school/workMinutes";
import { type BankQuestion, recordRules } from "../../../src/journal/records/recordRules";
import {
  type BankResponse,
  MAX_QUESTIONS,
  testTypes,
} from "../../../src/teaching/questionBank/bankTypes";
import { inHistory } from "../../history";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { addRecord } from "../../journal/records/changeRecord";
import { checkClassAndPupil } from "../../journal/records/checkRecord";
import { readRecord, readRecords, showRecord } from "../../journal/records/findRecords";
import { isKind, type StoredRecord } from "../../store/records";
import { addDraft } from "./addDraft";
import { inVariant, writeSheet } from "./testSheet";

const importInput = z.object({
  materialId: uuidString,
  version: z.number().int(),
  topic: requiredText(160),
});

const examInput = z.object({
  classId: uuidString,
  title: requiredText(180),
  subject: schoolSubjects,
  type: z.enum(testTypes),
  duration: z.number().int().min(workMinutes.min).max(workMinutes.max),
  variants: z.enum(["AB", "A"]),
  questions: z.array(z.object({ id: uuidString, version: z.number().int() })).min(1),
});

/**
 * The teachers' question bank: questions are stored, copied from materials, and combined into
 * tests.
 */
export const questionBank: ApiModule = (api) => {
  api.get("/assessment/bank", (call): BankResponse => {
    call.allow(teachingStaffRoles);
    return {
      items: readRecords(call, "questionbank").map((record) => showRecord(call, record)),
      scope: leadershipRoles.includes(call.user.role) ? "SCHOOL" : "OWN",
    };
  });

  api.post(
    "/assessment/bank/import",
    { history: inHistory("questionbank", "dodano"), activity: "questionbank" },
    (call) => {
      call.allow(teachingStaffRoles);
      const { materialId, version, topic } = call.read(importInput);
      const material = findMaterial(call, materialId);
      if (material.version !== version) throw Refusal.stale();
      const imports = call.store.collection<{ count: number }>("questionImports");
      // After a lost response, the client imports again with a new `requestId`. Don't copy the
      // questions twice.
      const importId = [call.user.id, materialId, version, topic].join(":");
      const earlier = imports.find(call.school.id, importId);
      // Returns the stored count, so the repeated request gets the same answer as the first one.
      if (earlier) return earlier.data;

      const { classId } = material;
      // `questionsOf` converts the whole list before the loop starts. If one question is refused,
      // none has been added yet.
      for (const data of questionsOf(material, topic)) {
        addRecord(call, { kind: "questionbank", classId, data });
      }
      const count = material.data.questions.length;
      return imports.add(call.school.id, call.user.id, { count }, importId).data;
    },
  );

  api.post(
    "/assessment/exam",
    { history: inHistory("questionbank", "dodano"), activity: "assessment" },
    (call) => {
      call.allow(teachingStaffRoles);
      const { classId } = checkClassAndPupil(call, "materials");
      const { title, subject, type, duration, variants, questions } = call.read(examInput);
      const tasks = questions.map(({ id, version }) => findQuestion(call, id, version));
      // Must come before the drafts are made, since it refuses mixed subjects and sheets that are
      // too long.
      checkTasks(tasks, subject);
      // The set keeps each level once. Tasks with "Łatwy" and "Łatwy" leave `otherLevels` empty,
      // and the test is "Łatwy"; with "Łatwy" and "Zaawansowany" it becomes "Standard".
      const [level = "Standard", ...otherLevels] = new Set(tasks.map(({ level }) => level));
      const ids = (variants === "A" ? (["A"] as const) : (["A", "B"] as const)).map((variant) => {
        // The sheet and the tasks both use this order, so the numbers in the printed text and the
        // answer key belong to the same questions.
        const ordered = inVariant(tasks, variant);
        return addDraft(call, classId, {
          title: variants === "A" ? title : `${title} – wariant ${variant}`,
          subject,
          type,
          duration,
          variant,
          level: otherLevels.length ? "Standard" : level,
          ...writeSheet(ordered),
          teacherNotes: "",
          sourceAttribution: "",
          tasks: ordered,
        });
      });
      return { ids };
    },
  );
};

/**
 * Finds a material that may be imported. A record of another kind is reported as not found, and a
 * material must be approved or published and still have questions.
 */
function findMaterial(call: Call, id: string): StoredRecord<"materials"> {
  const record = readRecord(call, id);
  if (!isKind(record, "materials")) throw Refusal.notFound();
  const isChecked = record.status === "APPROVED" || record.status === "PUBLISHED";
  if (!isChecked || !record.data.questions.length) {
    throw new Refusal(
      409,
      "Ten materiał nie jest zatwierdzony albo nie ma już pytań. Wybierz inny.",
      "NOT_IMPORTABLE",
    );
  }
  return record;
}

/** Converts a material's questions to questions of the bank. */
function questionsOf({ data }: StoredRecord<"materials">, topic: string): BankQuestion[] {
  const { subject, level } = data;
  return data.questions.map(({ prompt, options, correct, explanation, points }, index) => {
    // The bank keeps subject and level on each question, while a material has them once for all.
    // The topic comes from the teacher's request.
    const question = { prompt, subject, topic, level, type: "Wybór", options, correct, points };
    // What a material calls `explanation` is the `solution` in the bank.
    const checked = recordRules.questionbank.safeParse({ ...question, solution: explanation });
    if (checked.success) return checked.data;
    // Unlike materials, the bank doesn't allow two equal options.
    throw new Refusal(
      409,
      `Pytanie ${index + 1} ma powtórzone odpowiedzi. Popraw je najpierw w materiale.`,
      "INVALID_DATA",
    );
  });
}

function findQuestion(call: Call, id: string, version: number): BankQuestion {
  const record = readRecord(call, id);
  if (!isKind(record, "questionbank")) throw Refusal.notFound();
  // Stops the test from being composed with a text other than the one the teacher chose.
  if (record.version !== version) throw Refusal.stale();
  return record.data;
}

function checkTasks(tasks: readonly BankQuestion[], subject: string): void {
  if (tasks.some((task) => task.subject !== subject)) {
    throw Refusal.field("questions", "Wybierz pytania z jednego przedmiotu.");
  }
  // The length limits are taken from the rules for materials, because the sheet will be stored as
  // one. This way the teacher gets a message about the number of questions and not about a text
  // field.
  const { content, answerKey } = recordRules.materials.shape;
  const sheet = writeSheet(tasks);
  const fits =
    content.safeParse(sheet.content).success && answerKey.safeParse(sheet.answerKey).success;
  // Few questions can still be too long together, so both the count and the finished texts are
  // checked.
  if (tasks.length > MAX_QUESTIONS || !fits) {
    throw Refusal.field("questions", "Ten zestaw jest za długi. Wybierz mniej pytań.");
  }
}
