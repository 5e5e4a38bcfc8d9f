/*
 * Stores homework from a library topic as an assignment of one class and then sends the notices
 * about it. The subject comes from the topic and not from the client, while the texts, due date
 * and points are the ones the teacher sent.
 */
import { z } from "zod";
import { isoDate, requiredText, uuidString } from "../../../src/core/school/fieldRules";
import { difficultyLevels } from "../../../src/journal/records/recordOptions";
import { notifyAll } from "../../communication/notify";
import type { Call } from "../../http/call";
import { addRecord } from "../../journal/records/changeRecord";
import { noticesOfNewRecord } from "../../journal/records/notices/noticesOfNewRecord";
import { checkClass, visibleTo } from "../../rights";
import type { SchoolTopic } from "./schoolTopics";

/**
 * A strict object refuses unknown keys, so the level has to be listed here although it is dropped
 * later.
 */
const homeworkInput = z.strictObject({
  classId: uuidString,
  level: z.enum(difficultyLevels),
  title: requiredText(200),
  instructions: requiredText(12_000),
  due: isoDate,
  points: z.number().int().min(1).max(1000),
});

/** Assigns homework from the library to a class, with the teacher's changes. */
export function assignHomework(call: Call, { subject }: SchoolTopic): { id: string } {
  // The client also sends the suggestion's level, which an assignment doesn't have.
  const { classId, level: _, ...texts } = call.read(homeworkInput);
  // Must come before addRecord, so that a refused class leaves no assignment behind.
  checkClass(visibleTo(call.store, call.user), classId);
  const data = { ...texts, subject, materialId: "" };
  const assignment = addRecord(call, { kind: "assignments", classId, data });
  notifyAll(call, noticesOfNewRecord(call.store, assignment));
  return { id: assignment.id };
}
