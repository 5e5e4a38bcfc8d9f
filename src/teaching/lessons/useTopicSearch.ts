import { useQueryParameters } from "../../core/lists/useQueryParameters";
import { useLoad } from "../../core/loading/useLoad";
import { useSchool } from "../../core/school/SchoolContext";
import { readLessonHelpAddress, topicsPath } from "./lessonHelpAddress";
import type { LibraryTopicList } from "./libraryTopic";
import { readLibrary } from "./readLibrary";
import { isSchoolLevel } from "./schoolLevels";

export type TopicSearch = ReturnType<typeof useTopicSearch>;

const TYPING_PAUSE = 250;

/**
 * The filters from the address, the topics that match them, and the functions that change the
 * filters.
 */
export function useTopicSearch() {
  const { classes } = useSchool().b;
  const { read, change } = useQueryParameters();
  const address = readLessonHelpAddress(read, classes);
  const { schoolClass, subject } = address;

  const path = topicsPath(address);
  const topics = useLoad<LibraryTopicList>(path, {
    read: (signal) => readLibrary(path, signal),
    delay: address.searchText ? TYPING_PAUSE : 0,
    keepLast: true,
  });

  /** A new filter gives other topics, so go back to the first page. */
  const filter = (changed: Record<string, string>) => change({ ...changed, page: "" }, "inPlace");

  return {
    ...address,
    topics,
    search: (q: string) => change({ q, page: "" }, "typing"),
    /** Shows all subjects of a level: clears the chosen class and subject. */
    browseLevel: (level: number) =>
      filter({ grade: level ? String(level) : "", classId: "", subject: "" }),
    /** Shows a package: all topics of one subject at one class level. */
    choosePackage: (subject: string, grade: number) =>
      filter({ grade: String(grade), subject, browse: "1", classId: "" }),
    chooseClass(id: string) {
      const grade = classes.find((one) => one.id === id)?.grade;
      filter({ classId: id, grade: isSchoolLevel(grade) ? String(grade) : "" });
    },
    /** Keeps the subject, and the class if it is at the new level. */
    changeLevel: (grade: string) =>
      filter({ grade, ...(String(schoolClass?.grade) !== grade && { classId: "" }) }),
    chooseSubject: (name: string) => filter({ subject: name === subject ? "" : name }),
    filterByLesson: (only: boolean) => filter({ withLesson: only ? "1" : "" }),
    showAll: () => filter({ browse: "1" }),
    turnTo: (page: number) => change({ page: page > 1 ? String(page) : "", browse: "1" }, "step"),
    openTopic: (topic: string) => change({ topic }, "inPlace"),
  };
}
