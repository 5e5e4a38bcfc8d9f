import type { SchoolClass } from "../../core/school/bootstrap";
import { cutText } from "../../core/text/cutText";
import { isSchoolLevel, shortLevelName } from "./schoolLevels";

/** What the page shows, read from its address. */
interface LessonHelpAddress {
  schoolClass: SchoolClass | undefined;
  /** The chosen class level; 0 for all. */
  level: number;
  subject: string;
  topicId: string;
  /** The text in the search field. */
  searchText: string;
  page: number;
  withLesson: boolean;
  /** Whether to show topics: the user has chosen a filter or wants to see them all. */
  showsTopics: boolean;
}

export function readLessonHelpAddress(
  read: (name: string) => string,
  classes: readonly SchoolClass[],
): LessonHelpAddress {
  const schoolClass = classes.find(({ id }) => id === read("classId"));
  const level = [Number(read("grade")), schoolClass?.grade].find(isSchoolLevel) ?? 0;
  const subject = read("subject");
  const searchText = cutText(read("q"), 160);
  const page = readPage(read("page"));
  const withLesson = read("withLesson") === "1";
  return {
    schoolClass,
    level,
    subject,
    searchText,
    page,
    withLesson,
    topicId: read("topic"),
    showsTopics:
      subject !== "" ||
      searchText.trim() !== "" ||
      withLesson ||
      page > 1 ||
      read("browse") === "1",
  };
}

const readPage = (text: string): number =>
  /^\d{1,4}$/.test(text) && Number(text) >= 1 && Number(text) <= 1000 ? Number(text) : 1;

/** The API path for the topics that match the page's address. */
export function topicsPath({
  level,
  subject,
  searchText,
  withLesson,
  page,
}: LessonHelpAddress): string {
  const query = new URLSearchParams(
    [
      ["grade", level ? String(level) : ""],
      ["subject", subject],
      ["q", searchText.trim()],
      ["withLesson", withLesson ? "1" : ""],
      ["page", page > 1 ? String(page) : ""],
    ].filter(([, value]) => value),
  ).toString();
  return `/assessment/library/topics${query && `?${query}`}`;
}

/** The classes that a topic suits, such as "SP 4, PP 1". */
// untranslated: abbreviations of Polish school types.
export const gradeListLabel = (levels: readonly number[]): string =>
  levels.map((level) => (level === 13 ? "Technikum V" : shortLevelName(level))).join(", ");
