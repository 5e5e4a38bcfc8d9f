import { createHash } from "node:crypto";
import { MOST_CLOSED_TASKS } from "../../../src/teaching/sheets/answerSheet";
import type { SheetSetPage } from "../../../src/teaching/sheets/sheetSet";
import type { Call } from "../../http/call";
import { findByWords } from "../findByWords";
import { readySets } from "../questionBank/readySets";
import type { Task } from "../questionBank/testSheet";
import { authoredSets, type SheetSet } from "./authoredSets";

const PAGE = 12;
/** A sheet has the letters A to E. */
const MOST_OPTIONS = 5;

export const setsBySource = {
  library: authoredSets,
  bank: readySets,
} satisfies Record<string, readonly SheetSet[]>;

const isClosed = ({ correct }: Task) => correct !== null;

/** Whether the closed tasks have their place on one sheet. */
export function fitsSheet(tasks: readonly Task[]): boolean {
  const closed = tasks.filter(isClosed);
  const isCount = closed.length > 0 && closed.length <= MOST_CLOSED_TASKS;
  return isCount && closed.every(({ options }) => options.length <= MOST_OPTIONS);
}

/** Other content has another mark. */
export const markOf = (title: string, tasks: readonly object[]): string =>
  createHash("sha256")
    .update(JSON.stringify([title, tasks]))
    .digest("hex")
    .slice(0, 32);

/** One page of the sets that fit what the address asks for. */
export function findSets(call: Call): SheetSetPage {
  const sets: readonly SheetSet[] =
    setsBySource[call.query("source") === "BANK" ? "bank" : "library"];
  const grade = Number(call.query("grade"));
  const fitting = sets.filter(({ grades }) => !grade || grades.includes(grade));
  const found = findByWords(fitting, call.query("q"), ({ title, subject, type }) =>
    [title, subject, type].join(" "),
  );
  const pages = Math.max(1, Math.ceil(found.length / PAGE));
  const page = Math.min(Math.max(1, Math.trunc(Number(call.query("page"))) || 1), pages);
  const items = found.slice((page - 1) * PAGE, page * PAGE).map((set) => ({
    id: set.id,
    title: set.title,
    subject: set.subject,
    type: set.type,
    level: set.level,
    questionCount: set.tasks.length,
    closedCount: set.tasks.filter(isClosed).length,
    printable: fitsSheet(set.tasks),
    digest: markOf(set.title, set.tasks),
  }));
  return { items, page, pages };
}
