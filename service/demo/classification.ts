/*
 * Generates the statements of final grades for each class and term, with their entries and, after
 * approval, a publication. `addClassification` lists the terms, and `addStatement` builds the
 * steps first, because the status and version follow from them. It then stores the statement and
 * continues with what the store returns, which may be a statement that users have changed. Only
 * terms without an approval day lead to notifications.
 */
import { addDays, weekStart } from "../../src/core/time/dates";
import type { ClassificationType } from "../../src/journal/classification/classificationStatement";
import { periodOf, statementTitles } from "../../src/journal/classification/newStatement";
import { snapshotOf } from "../journal/classification/publications";
import { noticesOfNewStatement, noticesOfReview } from "../journal/classification/statementNotices";
import {
  entriesIn,
  publicationsIn,
  type StoredStatement,
  statementEntryId,
  statementsIn,
} from "../journal/classification/statementStore";
import { bySurname } from "../rights";
import type { Store } from "../store/openStore";
import { addDemoNotice } from "./addDemoNotice";
import { generateEntries, subjectsAt } from "./classificationEntries";
import { createDemoContext, type DemoContext, timestampOf } from "./demoContext";
import { pupilsOf } from "./families";
import { classIdOf, demoSchoolId, staffIdOf } from "./ids";
import { demoSchoolName } from "./people";
import { demoId } from "./seeded";
import { classNames, type DemoClassName } from "./staff";

interface Term {
  type: ClassificationType;
  year: string;
  /** How many years ago the term was. The classes were that many grades lower. */
  yearsAgo: number;
  /** The day on which the teachers' council approved the grades. Undefined for the current term. */
  approved?: string;
}

/** Adds this term's unfinished statements, and the published results of earlier terms. */
export function addClassification(store: Store, now: string, year: string): void {
  const demo = createDemoContext(now);
  const first = Number(year.slice(0, 4));
  // The Friday of the week of 25 January. For the year 2026/2027, `first` is 2026 and that week
  // starts on 2027-01-25, so the approval is on 2027-01-29.
  const january = addDays(weekStart(`${first + 1}-01-25`), 4);
  const terms: Term[] = demo.isSecondTerm
    ? [
        { type: "ANNUAL", year, yearsAgo: 0 },
        { type: "MIDYEAR", year, yearsAgo: 0, approved: january },
      ]
    : [{ type: "MIDYEAR", year, yearsAgo: 0 }];
  // Last year's final results exist in both terms. In 2026/2027 this is 2025/2026, approved on
  // Monday 2026-06-15.
  terms.push({
    type: "ANNUAL",
    year: `${first - 1}/${first}`,
    yearsAgo: 1,
    approved: weekStart(`${first}-06-20`),
  });
  for (const term of terms) {
    for (const className of classNames) addStatement(store, demo, className, term);
  }
}

function addStatement(store: Store, demo: DemoContext, className: DemoClassName, term: Term): void {
  const { type, year, yearsAgo, approved } = term;
  // The id uses the present class name and not the one in that term, so a class keeps its own
  // statements as it moves up.
  const id = demoId(`classification:${type}:${year}:${className}`);
  const grade = Number.parseInt(className, 10) - yearsAgo;
  // The present 5a was 4a one year ago: 5 - 1 = 4, plus the rest of the name. `slice(1)` requires
  // a grade with one digit.
  const nameInTerm = `${grade}${className.slice(1)}`;
  const approvedAt = approved && timestampOf(`${approved} 15:40`);
  const reviewedAt = timestampOf(`${approved ? addDays(approved, -3) : demo.day(-3)} 13:05`);
  // Created 17 days before the approval and reviewed three days before it: for 2027-01-29, that is
  // 2027-01-12 and 2027-01-26. A current term counts back from this week's Monday instead.
  const createdAt = timestampOf(`${addDays(approved ?? demo.monday, -17)} 09:20`);
  const resolution = `Uchwała rady pedagogicznej nr ${type === "ANNUAL" ? 9 : 3}/${year}`;

  const steps: StoredStatement["steps"] = [];
  const addStep = (
    at: string,
    by: string,
    status: "REVIEW" | "PUBLISHED",
    reason: string,
    councilReference = "",
  ) => {
    // The staff must already be in the store, or the step is recorded with an empty name.
    const actor = store.people.user(staffIdOf(by))?.name ?? "";
    steps.push({ at, actor, status, reason, councilReference });
  };
  // Approved statements get both steps, the review first. In the current term, 7b gets only the
  // review and the other classes get no step, so their statements stay drafts.
  if (approved || className === "7b") {
    addStep(reviewedAt, "vice_director", "REVIEW", "Wszystkie oceny są potwierdzone.");
  }
  if (approvedAt) {
    addStep(
      approvedAt,
      "director",
      "PUBLISHED",
      "Rada zatwierdziła wyniki klasyfikacji.",
      resolution,
    );
  }

  const subjects = subjectsAt(grade, className, id);
  const roster = pupilsOf(className)
    .map((pupil) => ({ id: pupil.id, name: pupil.name }))
    .sort(bySurname);
  const generated: StoredStatement = {
    title: `${statementTitles[type]} ${nameInTerm}`,
    classId: classIdOf(className),
    className: nameInTerm,
    year,
    type,
    ...periodOf(year, type),
    status: steps.at(-1)?.status ?? "DRAFT",
    subjects,
    roster,
    steps,
  };
  // The version counts the creation and each step: 1 for a draft, 2 in review, 3 when published.
  const statement = statementsIn(store).addDemo(demoSchoolId, {
    id,
    ownerId: staffIdOf("director"),
    version: steps.length + 1,
    createdAt,
    data: generated,
  });

  // Until the council approves the grades, leave some out for users to enter. A statement that
  // users have changed stays as it is, so it may lack the approval even after the end of the term.
  const isApproved = statement.data.steps.some(({ at }) => at === approvedAt);
  const entries = generateEntries(demo, { className, subjects, roster, isComplete: isApproved });
  for (const entry of entries) {
    // The id follows from the statement and the entry, so a later fill addresses the same document
    // again.
    const document = { id: statementEntryId(id, entry), ownerId: id, createdAt, data: entry };
    entriesIn(store).addDemo(demoSchoolId, document);
  }
  // Both conditions are needed. After the end of a term, a statement that a user changed can lack
  // the approval step, and then no results are published for it.
  if (approvedAt && isApproved) {
    const publication = { sequence: 1, publishedAt: approvedAt, councilReference: resolution };
    publicationsIn(store).addDemo(demoSchoolId, {
      id: demoId(`${id}:publication`),
      ownerId: id,
      createdAt: approvedAt,
      data: snapshotOf(demoSchoolName, generated, entries, publication),
    });
  }
  // Approved terms are over, so nobody is notified about them.
  if (approved) return;
  for (const notice of noticesOfNewStatement(statement)) {
    addDemoNotice(store, notice, { about: id, createdAt, isRead: true });
  }
  if (!steps.length) return;
  for (const notice of noticesOfReview(store, demoSchoolId, statement)) {
    // The suffix gives these notifications other ids than those about the new statement. Without
    // it, someone who receives both would have two notifications with the same id.
    const details = { about: `${id}:review`, createdAt: reviewedAt, isRead: false };
    addDemoNotice(store, notice, details);
  }
}
