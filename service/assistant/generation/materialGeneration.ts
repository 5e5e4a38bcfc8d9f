import { z } from "zod";
import {
  type AiGenerationStatus,
  type AiStatus,
  MAX_SOURCES,
} from "../../../src/assistant/generation/materialGeneration";
import {
  optionalText,
  requiredText,
  schoolSubjects,
  uuidString,
} from "../../../src/core/school/fieldRules";
import { teachingStaffRoles } from "../../../src/core/school/roles";
import { workMinutes } from "../../../src/core/school/workMinutes";
import { difficultyLevels, materialTypes } from "../../../src/journal/records/recordOptions";
import type { Material } from "../../../src/journal/records/recordRules";
import type { MaterialRecord } from "../../../src/teaching/MaterialRecord";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { addRecord } from "../../journal/records/changeRecord";
import { checkClassAndPupil } from "../../journal/records/checkRecord";
import { readRecord, showRecord } from "../../journal/records/findRecords";
import { mayChange } from "../../journal/records/recordRights";
import { visibleTo } from "../../rights";
import { isKind, type StoredRecord } from "../../store/records";
import { countUse } from "../aiUsage";
import { checkAi, isAllowed } from "../allowedAi";
import { aiChoicesOf } from "../connections/aiChoices";
import { localRouting } from "../connections/aiConnections";
import { composeMaterial } from "./composeMaterial";
import { namedTopic } from "./namedTopic";
import { reviseMaterial } from "./reviseMaterial";

const generationInput = z.object({
  subject: schoolSubjects,
  type: z.enum(materialTypes),
  chapter: requiredText(6000),
  objectives: optionalText(4000),
  accessibility: optionalText(1000),
  duration: z.number().int().min(workMinutes.min).max(workMinutes.max),
  questionCount: z.number().int().min(1).max(30),
  level: z.enum(difficultyLevels),
  variant: z.enum(["A", "B", "C"]),
  sourceIds: z.array(uuidString).max(MAX_SOURCES).default([]),
});

const revisionInput = z.object({
  materialId: uuidString,
  version: z.number().int(),
  instructions: requiredText(4000),
  level: z.enum(difficultyLevels),
});

/** Creates private drafts of materials, only one for each `requestId`. */
export const materialGeneration: ApiModule = (api) => {
  api.get("/ai/status", (call): AiStatus => {
    const { active = "core" } = aiChoicesOf(call.store, call.school.id);
    return {
      ...localRouting,
      selectedProvider: active,
      capabilities: [{ id: "structured-output", available: isAllowed(call, "tutor") }],
    };
  });

  api.get("/ai/generation/:requestId", (call): AiGenerationStatus => {
    const attempt = attemptsIn(call).find(call.school.id, attemptId(call, call.params.requestId));
    if (!attempt) throw Refusal.notFound();
    const material = findDraft(call, attempt.data.materialId);
    return material ? { ...material, state: "COMPLETE" } : { state: "FAILED" };
  });

  api.post("/ai/generate", { history: false, activity: "ai" }, generate);
  api.post("/ai/revise", { history: false, activity: "ai" }, revise);
};

const attemptsIn = ({ store }: Call) => store.collection<{ materialId: string }>("aiGenerations");

/** Contains the user's id, so that nobody else can find the draft by its `requestId`. */
const attemptId = ({ user }: Call, requestId: string) => `${user.id}:${requestId}`;

function findDraft(call: Call, id: string): MaterialRecord | undefined {
  const { store, school } = call;
  // The teacher may have deleted the draft since.
  if (store.records.find(school.id, id)?.archived !== false) return undefined;
  const record = readRecord(call, id);
  return isKind(record, "materials") ? showRecord(call, record) : undefined;
}

function generate(call: Call): MaterialRecord {
  checkAi(call);
  call.allow(teachingStaffRoles);
  const { sourceIds, ...request } = call.read(generationInput);
  const { classId } = checkClassAndPupil(call, "materials");
  const { classes } = visibleTo(call.store, call.user);
  const grade = classes.find(({ id }) => id === classId)?.grade ?? 0;
  // Throws if the user may not read one of the sources.
  const sources = sourceIds.map((id) => readRecord(call, id));
  const data = composeMaterial(
    { ...request, sources: titlesOf(sources) },
    namedTopic({ ...request, grade }),
  );
  countUse(call, {
    task: "Materiał do lekcji",
    question: request.chapter,
    answer: data.content,
    byChosenProvider: true,
  });
  return saveDraft(call, classId, data);
}

const titlesOf = (records: readonly StoredRecord[]) =>
  records.flatMap(({ data }) => ("title" in data ? [data.title] : []));

/** Creates a copy with the teacher's remarks. The original material stays unchanged. */
function revise(call: Call): MaterialRecord {
  checkAi(call);
  call.allow(teachingStaffRoles);
  const { materialId, version, instructions, level } = call.read(revisionInput);
  const material = readRecord(call, materialId);
  if (!isKind(material, "materials")) throw Refusal.notFound();
  if (!mayChange(call.user, material)) throw Refusal.forbidden();
  if (material.version !== version) throw Refusal.stale();
  const data = reviseMaterial(material.data, { instructions, level });
  countUse(call, {
    task: "Poprawka materiału",
    question: instructions,
    answer: data.content,
    byChosenProvider: true,
  });
  return saveDraft(call, material.classId, data);
}

function saveDraft(call: Call, classId: string, data: Material): MaterialRecord {
  const material = addRecord(call, { kind: "materials", classId, data });
  attemptsIn(call).add(
    call.school.id,
    call.user.id,
    { materialId: material.id },
    attemptId(call, call.requestId),
  );
  return showRecord(call, material);
}
