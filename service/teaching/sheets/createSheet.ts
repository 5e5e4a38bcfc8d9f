import { z } from "zod";
import { uuidString } from "../../../src/core/school/fieldRules";
import { type SheetTask, sheetCategories } from "../../../src/teaching/sheets/answerSheet";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { readRecord } from "../../journal/records/findRecords";
import { checkClass, visibleTo } from "../../rights";
import { isKind } from "../../store/records";
import { inVariant, type Task } from "../questionBank/testSheet";
import { contentDigest, fitsSheet, setsBySource } from "./sheetSets";
import { type StoredSheet, sheetsIn } from "./sheetStore";

const readySource = z.object({
  kind: z.enum(["library", "bank"]),
  id: z.string(),
  variant: z.enum(["A", "B"]),
  digest: z.string(),
});
const materialSource = z.object({
  kind: z.literal("material"),
  id: uuidString,
  version: z.number().int(),
});

const sheetInput = z.object({
  classId: uuidString,
  title: z.string().trim().min(3).max(180).optional(),
  category: z.enum(sheetCategories),
  source: z.discriminatedUnion("kind", [readySource, materialSource]),
  extraMaxPoints: z.unknown().optional(),
});

type SheetContent = Pick<StoredSheet, "title" | "subject" | "variant" | "tasks" | "structured">;

/** Creates a sheet for a class with a copy of the tasks and answers. Returns the sheet's id. */
export function createSheet(call: Call): { id: string } {
  const { store, school, user } = call;
  const { classId, title, category, source, extraMaxPoints } = call.read(sheetInput);
  checkClass(visibleTo(store, user), classId);
  const isMaterial = source.kind === "material";
  const copied = isMaterial ? readMaterial(call, source, classId) : readSet(source);
  const extraMax = isMaterial ? readExtraPoints(extraMaxPoints) : 0;
  const sheet = { classId, category, extraMax, ...copied, title: title ?? copied.title };
  const { id } = sheetsIn(store).add(school.id, user.id, sheet);
  call.reloadScreens([user.id]);
  return { id };
}

function readSet({ kind, id, variant, digest }: z.infer<typeof readySource>): SheetContent {
  const set = setsBySource[kind].find((one) => one.id === id);
  if (!set) throw Refusal.notFound("Nie ma takiego zestawu. Poszukaj go w bibliotece.");
  if (digest !== contentDigest(set.title, set.tasks)) throw outdated();
  checkFits(set.tasks);
  const tasks = numberedTasks(inVariant(set.tasks, variant));
  const title = `${set.title} · ${set.type}`;
  return { title, subject: set.subject, variant, tasks, structured: true };
}

function readMaterial(
  call: Call,
  { id, version }: z.infer<typeof materialSource>,
  classId: string,
): SheetContent {
  const record = readRecord(call, id);
  if (!isKind(record, "materials")) throw Refusal.notFound();
  if (record.version !== version) throw outdated();
  if (record.classId && record.classId !== classId) {
    throw Refusal.field("classId", "Ten materiał należy do innej klasy.");
  }
  const { title, type, subject, questions } = record.data;
  const tasks = questions.map(({ explanation, ...task }) => ({ ...task, solution: explanation }));
  checkFits(tasks);
  return { title: `${title} · ${type}`, subject, tasks: numberedTasks(tasks), structured: false };
}

export const numberedTasks = (tasks: readonly Task[]): SheetTask[] =>
  tasks.map(({ prompt, options, correct, points, solution }, index) => ({
    n: index + 1,
    prompt,
    options,
    correct,
    points,
    solution,
  }));

function checkFits(tasks: readonly Task[]): void {
  if (!fitsSheet(tasks)) {
    throw Refusal.field(
      "source",
      "Ten zestaw nie mieści się na karcie: potrzeba od 1 do 40 zadań zamkniętych, każde z najwyżej 5 odpowiedziami.",
    );
  }
}

const outdated = () =>
  new Refusal(409, "Ten zestaw ma już nowszą treść. Wybierz go jeszcze raz.", "CONFLICT");

/** Rejects invalid points instead of ignoring them, since a printed sheet can't be changed. */
function readExtraPoints(sent: unknown): number {
  if (sent === undefined) return 0;
  const points = z.number().min(0).max(1000).multipleOf(0.5).safeParse(sent);
  if (points.success) return points.data;
  throw Refusal.field(
    "extraMaxPoints",
    "Punkty za zadania otwarte wpisz samą liczbą, na przykład 6 albo 6,5.",
  );
}
