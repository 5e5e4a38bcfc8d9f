import { z } from "zod";
import { uuidString } from "../../src/core/school/fieldRules";
import { teachingStaffRoles } from "../../src/core/school/roles";
import { cutText, shortenText } from "../../src/core/text/cutText";
import type { AssignmentReview } from "../../src/journal/assessment/assignmentReview";
import type {
  RubricCriterion,
  RubricProposal,
} from "../../src/journal/assessment/shareRubricCriteria";
import type { Assignment } from "../../src/journal/records/recordRules";
import type { ApiModule } from "../http/api";
import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";
import { visibleTo } from "../rights";
import { isKind, type StoredRecord } from "../store/records";
import { readRecord, readRecords, showRecord } from "./records/findRecords";

const rubricInput = z.strictObject({ assignmentId: uuidString, version: z.number().int() });

/** Submitted work for teachers to review, and proposed criteria for its points. */
export const assessment: ApiModule = (api) => {
  api.get("/assessment/review/:id", (call): AssignmentReview => {
    const { id, classId } = findAssignment(call, call.params.id);
    const { people } = call.store;
    const submissions = readRecords(call, "submissions").filter(
      ({ data }) => data.assignmentId === id,
    );
    // The work of pupils who have left the class since waits for feedback, too.
    const studentIds = new Set([
      ...visibleTo(call.store, call.user)
        .pupilsOf(classId)
        .map((pupil) => pupil.id),
      ...submissions.map(({ studentId }) => studentId),
    ]);
    return {
      students: [...studentIds].map((id) => ({ id, name: people.nameOf(id) })),
      submissions: submissions.map((record) => showRecord(call, record)),
    };
  });

  api.post(
    "/assessment/rubric",
    { history: false, activity: "assessment" },
    (call): { rubric: RubricProposal } => {
      const { assignmentId, version } = call.read(rubricInput);
      const assignment = findAssignment(call, assignmentId);
      if (assignment.version !== version) throw Refusal.stale();
      return { rubric: composeRubric(assignment.data) };
    },
  );
};

function findAssignment(call: Call, id: string): StoredRecord<"assignments"> {
  call.allow(teachingStaffRoles);
  const record = readRecord(call, id);
  if (!isKind(record, "assignments")) throw Refusal.notFound();
  return record;
}

const MAX_PARTS = 5;

/** Makes a criterion from each part of the instructions, and one for readable work. */
export function composeRubric({
  instructions,
  points,
}: Pick<Assignment, "instructions" | "points">): RubricProposal {
  const tasks = tasksOf(instructions);
  // Join tasks if there are too many, so that each criterion, the last one included, gets a point
  // or more.
  const tasksPerPart = Math.ceil(tasks.length / Math.max(1, Math.min(MAX_PARTS, points - 1)));
  const parts = tasks.flatMap((_, index) =>
    index % tasksPerPart ? [] : [tasks.slice(index, index + tasksPerPart).join(" ")],
  );
  const count = points > 1 ? parts.length + 1 : 1;
  const pointsOf = (index: number) => Math.floor(points / count) + (index < points % count ? 1 : 0);
  const criteria = parts.map((part, index) => criterionOf(part, pointsOf(index)));
  if (points > 1) {
    criteria.push({
      name: "Czytelność pracy",
      points: pointsOf(parts.length),
      description: "Praca jest uporządkowana i widać, jak uczeń doszedł do rozwiązania.",
    });
  }
  return {
    criteria,
    guidance:
      "Propozycja powstała z treści polecenia, bez użycia AI. Punkty są rozdzielone po równo: przesuń je tam, gdzie uczniowie mają najwięcej do pokazania.",
  };
}

function criterionOf(part: string, points: number): RubricCriterion {
  const whole = part.replace(/[.:;]$/, "");
  const name = shortenText(whole, 80);
  const scale = `${points} pkt za całość, ${Math.floor(points / 2)} pkt za rozwiązanie niepełne lub z drobnym błędem.`;
  return { name, points, description: name === whole ? scale : `${cutText(part, 1300)}\n${scale}` };
}

const listMark = /^(\d+[.)]|[-–•*])\s+/;
const sentences = new Intl.Segmenter("pl", { granularity: "sentence" });

/** Returns the numbered or bulleted lines. If there are fewer than two, returns the sentences. */
function tasksOf(instructions: string): string[] {
  const lines = instructions.split("\n").map((line) => line.trim());
  const marked = lines.filter((line) => listMark.test(line));
  if (marked.length > 1) return marked.map((line) => line.replace(listMark, ""));
  return lines
    .flatMap((line) => [...sentences.segment(line.replace(listMark, ""))])
    .map(({ segment }) => segment.trim())
    .filter(Boolean);
}
