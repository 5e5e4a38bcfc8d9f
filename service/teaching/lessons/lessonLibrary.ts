import { teachingStaffRoles } from "../../../src/core/school/roles";
import { schoolSubjectList } from "../../../src/core/school/subjects";
import { difficultyLevels } from "../../../src/journal/records/recordOptions";
import type {
  LibraryOverview,
  LibraryTopic,
  LibraryTopicList,
  SubjectPackageCell,
  TopicLesson,
  TopicProgress,
} from "../../../src/teaching/lessons/libraryTopic";
import { schoolLevels } from "../../../src/teaching/lessons/schoolLevels";
import { inHistory } from "../../history";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { numberedPage } from "../../http/numberedPage";
import { Refusal } from "../../http/refusal";
import { findByWords, findNearest } from "../findByWords";
import { setsOfTopic } from "../questionBank/readySets";
import { assignHomework } from "./assignHomework";
import { englishOf } from "./englishOf";
import { scheduleLesson } from "./scheduleLesson";
import { findTopic, type SchoolTopic, schoolTopics } from "./schoolTopics";
import { readTopicProgress, saveOutline } from "./topicOutline";

const PAGE_SIZE = 20;

/** Prepared lessons by topic. Only teaching staff may see them, since they link to answer keys. */
export const lessonLibrary: ApiModule = (api) => {
  api.get("/assessment/library/overview", (call): LibraryOverview => {
    call.allow(teachingStaffRoles);
    return overview;
  });

  api.get("/assessment/library/packages", (call): { cells: SubjectPackageCell[] } => {
    call.allow(teachingStaffRoles);
    return { cells: packages };
  });

  api.get("/assessment/library/topics", (call): LibraryTopicList => {
    call.allow(teachingStaffRoles);
    return searchTopics(call);
  });

  api.get("/assessment/library/topics/:topic/lesson", (call): TopicLesson => {
    const topic = topicOf(call);
    const { lesson = null, unit } = topic;
    return { topic: showTopic(topic), lesson: lesson && { ...lesson, unit } };
  });

  api.post(
    "/assessment/library/topics/:topic/homework",
    { history: inHistory("lekcje", "dodano"), activity: "library" },
    (call) => assignHomework(call, topicOf(call)),
  );
  api.post(
    "/assessment/library/topics/:topic/schedule",
    { history: inHistory("lekcje", "dodano"), activity: "library" },
    (call) => scheduleLesson(call, topicOf(call)),
  );

  api.get("/assessment/library/outline", (call): TopicProgress => {
    call.allow(teachingStaffRoles);
    return readTopicProgress(call);
  });
  api.post(
    "/assessment/library/outline",
    { history: inHistory("curriculum", "dodano"), activity: "library" },
    (call) => {
      call.allow(teachingStaffRoles);
      return saveOutline(call);
    },
  );
};

function topicOf(call: Call<"topic">): SchoolTopic {
  call.allow(teachingStaffRoles);
  const topic = findTopic(call.params.topic);
  if (!topic) throw Refusal.notFound("Nie ma takiego tematu. Poszukaj go w bibliotece.");
  return topic;
}

function showTopic({ lesson, ...topic }: SchoolTopic): LibraryTopic {
  const sets = setsOfTopic(topic.topicId).map((set) => {
    const { id, type, level, questionCount, points, duration } = set;
    return { id, type, level, questionCount, points, duration };
  });
  return { ...topic, hasLesson: lesson !== undefined, sets };
}

function searchTopics(call: Call): LibraryTopicList {
  const grade = Number(call.query("grade"));
  const subject = call.query("subject");
  const withLesson = call.query("withLesson") === "1";
  const query = call.query("q");
  const fitting = schoolTopics.filter(
    (topic) => (!grade || topic.grades.includes(grade)) && (!withLesson || topic.lesson),
  );
  const ofSubject = (topic: SchoolTopic) => !subject || topic.subject === subject;
  const matches = findByWords(fitting, query, searchTextOf);
  // Teachers often search for the title of a lesson, which rarely matches a topic word for word.
  const similar = matches.some(ofSubject)
    ? []
    : findNearest(fitting, query, ({ title, unit }) => `${title} ${unit}`);
  // If only other subjects have matches, keep these, so that the user can choose such a subject. If
  // nothing matches, show all topics of the chosen subject: "Pomoc w lekcji" searches for the title
  // of a lesson, which may be about something that the library doesn't have.
  let found = matches;
  if (similar.some(ofSubject)) found = similar;
  else if (!matches.length) found = subject ? fitting : similar;
  const shown = found.filter(ofSubject);
  const { items, ...page } = numberedPage(call, shown, PAGE_SIZE);
  return {
    items: items.map(showTopic),
    subjects: bySubject(found).map(({ subject, topics }) => ({
      subject,
      topics: topics.length,
      lessons: countLessons(topics),
    })),
    total: shown.length,
    ...page,
  };
}

const searchTextOf = ({ title, subject, unit, objectives, lesson }: SchoolTopic): string => {
  const texts = [title, subject, unit, objectives, ...(lesson?.goals ?? [])];
  return [...texts, ...texts.map(englishOf), ...(lesson?.keywords ?? [])].join(" ");
};

/** Groups topics by subject. Subjects without topics are left out. */
const bySubject = (all: readonly SchoolTopic[]) =>
  schoolSubjectList
    .map((subject) => ({ subject, topics: all.filter((topic) => topic.subject === subject) }))
    .filter(({ topics }) => topics.length > 0);

const inGrade = (grade: number) => schoolTopics.filter(({ grades }) => grades.includes(grade));
const countLessons = (topics: readonly SchoolTopic[]) =>
  topics.filter(({ lesson }) => lesson).length;
const setsOf = (topics: readonly SchoolTopic[]) =>
  topics.flatMap(({ topicId }) => setsOfTopic(topicId));

const overview: LibraryOverview = {
  totals: {
    topics: schoolTopics.length,
    lessons: countLessons(schoolTopics),
    sets: setsOf(schoolTopics).length,
    questions: setsOf(schoolTopics).reduce((sum, { questionCount }) => sum + questionCount, 0),
    homework: countLessons(schoolTopics) * difficultyLevels.length,
  },
  grades: schoolLevels
    .map((grade) => ({ grade, topics: inGrade(grade).length }))
    .filter(({ topics }) => topics > 0),
};

const packages: SubjectPackageCell[] = schoolLevels
  .filter((grade) => grade <= 8)
  .flatMap((grade) =>
    bySubject(inGrade(grade)).map(({ subject, topics }) => ({
      grade,
      subject,
      topics: topics.length,
      lessons: countLessons(topics),
      sets: setsOf(topics).length,
      homework: countLessons(topics) * difficultyLevels.length,
      units: [...new Set(topics.map(({ unit }) => unit))],
    })),
  );
