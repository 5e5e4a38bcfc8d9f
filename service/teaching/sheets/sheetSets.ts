import { MAX_CLOSED_QUESTIONS } from "../../../src/teaching/sheets/answerSheet";
import type { SheetSetPage } from "../../../src/teaching/sheets/sheetSet";
import type { Call } from "../../http/call";
import { numberedPage } from "../../http/numberedPage";
import { sha256 } from "../../store/sha256";
import { findByWords } from "../findByWords";
import { readySets } from "../questionBank/readySets";
import type { Task } from "../questionBank/testSheet";
import { authoredSets, type SheetSet } from "./authoredSets";

const PAGE_SIZE = 12;
/** A sheet has the letters A to E. */
const MAX_OPTIONS = 5;

export const setsBySource = {
  library: authoredSets,
  bank: readySets,
} satisfies Record<string, readonly SheetSet[]>;

const isClosed = ({ correct }: Task) => correct !== null;

/** Whether the multiple-choice tasks fit on one sheet. */
export function fitsSheet(tasks: readonly Task[]): boolean {
  const closed = tasks.filter(isClosed);
  return (
    closed.length > 0 &&
    closed.length <= MAX_CLOSED_QUESTIONS &&
    closed.every(({ options }) => options.length <= MAX_OPTIONS)
  );
}

/** A digest that changes with the content. */
export const contentDigest = (title: string, tasks: readonly object[]): string =>
  sha256(JSON.stringify([title, tasks])).slice(0, 32);

/** Returns one page of the sets that match the query. */
export function findSets(call: Call): SheetSetPage {
  const sets: readonly SheetSet[] =
    setsBySource[call.query("source") === "BANK" ? "bank" : "library"];
  const grade = Number(call.query("grade"));
  const setsOfGrade = sets.filter(({ grades }) => !grade || grades.includes(grade));
  const found = findByWords(setsOfGrade, call.query("q"), ({ title, subject, type }) =>
    [title, subject, type].join(" "),
  );
  const { items, ...page } = numberedPage(call, found, PAGE_SIZE);
  const shown = items.map((set) => ({
    id: set.id,
    title: set.title,
    subject: set.subject,
    type: set.type,
    level: set.level,
    questionCount: set.tasks.length,
    closedCount: set.tasks.filter(isClosed).length,
    printable: fitsSheet(set.tasks),
    digest: contentDigest(set.title, set.tasks),
  }));
  return { items: shown, ...page };
}
