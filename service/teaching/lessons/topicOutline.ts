/*
 * Reads and saves what a class does with the library topics of one subject. For reading, completed
 * lessons give the set of topics already taught, and the topics of each saved outline are compared
 * with that set. For saving, the input and the class are checked, each chosen topic is looked up,
 * and the ids are stored with their titles in a "curriculum" record. The reading side later shows
 * these records as plans.
 */
import { z } from "zod";
import { requiredText, schoolSubjects, uuidString } from "../../../src/core/school/fieldRules";
import type { TopicProgress } from "../../../src/teaching/lessons/libraryTopic";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { addRecord } from "../../journal/records/changeRecord";
import { readRecords } from "../../journal/records/findRecords";
import { checkClass, visibleTo } from "../../rights";
import type { StoredRecord } from "../../store/records";
import { findTopic } from "./schoolTopics";

const MAX_LESSONS = 1000;
const MAX_OUTLINES = 100;

const outlineInput = z.strictObject({
  classId: uuidString,
  subject: schoolSubjects,
  title: requiredText(200),
  objectives: requiredText(12_000),
  hours: z.number().int().min(1).max(1500),
  topicIds: z.array(z.string()).min(1).max(400),
});

/**
 * How far a class has come in one subject: its lessons on library topics, held and planned, and the
 * outlines that its teachers have saved.
 */
export function readTopicProgress(call: Call): TopicProgress {
  const classId = call.query("classId");
  const subject = call.query("subject");
  const matches = (record: StoredRecord<"lessons" | "curriculum">) =>
    record.classId === classId && record.data.subject === subject;
  const lessons = readRecords(call, "lessons").filter(
    (lesson) => matches(lesson) && lesson.data.libraryTopicId,
  );
  const outlines = readRecords(call, "curriculum").filter(
    (outline) => matches(outline) && outline.data.libraryTopics,
  );
  // Built from all matching lessons, before the cut to MAX_LESSONS, so the counts in the plans
  // stay right when the list of lessons is shortened.
  const taught = new Set(
    lessons.filter(({ data }) => data.completed).map(({ data }) => data.libraryTopicId),
  );
  return {
    items: lessons.slice(0, MAX_LESSONS).map(({ id, data }) => ({
      id,
      topicId: data.libraryTopicId ?? "",
      title: data.title,
      day: data.day,
      start: data.start,
      mode: data.preparationMode ?? "INTRODUCTION",
      completed: data.completed,
    })),
    plans: outlines.slice(0, MAX_OUTLINES).map(({ id, data }) => {
      const { title, hours, completedHours, libraryTopics = [] } = data;
      // With topics a, b and c in the outline and completed lessons on a and c, this gives 2.
      // Several lessons on one topic count once.
      const observedTopics = libraryTopics.filter((topic) => taught.has(topic.id)).length;
      const topics = libraryTopics.length;
      return { id, title, topics, observedTopics, hours, confirmedHours: completedHours };
    }),
    plansTruncated: outlines.length > MAX_OUTLINES,
    truncated: lessons.length > MAX_LESSONS,
  };
}

/** Saves an outline: the topics that the teacher has chosen for a year, in their order. */
export function saveOutline(call: Call): { id: string } {
  const { classId, topicIds, ...texts } = call.read(outlineInput);
  checkClass(visibleTo(call.store, call.user), classId);
  // The set drops repeated ids and keeps the place of the first one: a, b, a becomes a, b.
  const libraryTopics = [...new Set(topicIds)].map((id) => {
    const topic = findTopic(id);
    // An unknown id gives undefined here, so it is refused in the same way as a topic of another
    // subject.
    if (topic?.subject !== texts.subject) {
      throw Refusal.field("topicIds", "Wybierz tematy jednego przedmiotu z biblioteki.");
    }
    return { id, title: topic.title };
  });
  const data = { ...texts, completedHours: 0, libraryTopics };
  return { id: addRecord(call, { kind: "curriculum", classId, data }).id };
}
