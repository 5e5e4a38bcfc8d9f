import { expect, it } from "vitest";
import { gradeListLabel, readLessonHelpAddress, topicsPath } from "./lessonHelpAddress";

const classes = [
  { id: "5a", name: "5a", grade: 5, teacherId: "" },
  { id: "0", name: "Oddział przedszkolny", grade: 0, teacherId: "" },
];

const read = (search: string) => {
  const parameters = new URLSearchParams(search);
  return readLessonHelpAddress((name) => parameters.get(name) ?? "", classes);
};

it.each([
  ["", 0],
  ["grade=13", 13],
  ["grade=14", 0],
  ["grade=2.5", 0],
  ["classId=5a", 5],
  ["classId=5a&grade=7", 7],
  ["classId=5a&grade=14", 5],
  ["classId=0", 0],
  ["classId=nikt", 0],
])("reads from '%s' the class level %i", (search, level) => {
  expect(read(search).level).toBe(level);
  expect(topicsPath(read(search))).toBe(
    `/assessment/library/topics${level ? `?grade=${level}` : ""}`,
  );
});

it.each([
  ["0", 1],
  ["1", 1],
  ["1000", 1000],
  ["1001", 1],
  ["2.5", 1],
  ["1e2", 1],
  ["druga", 1],
])("reads page %s as %i", (text, page) => expect(read(`page=${text}`).page).toBe(page));

it.each([
  ["classId=5a&grade=5", false],
  ["q=+", false],
  ["browse=0", false],
  ["page=1", false],
  ["subject=Muzyka", true],
  ["q=nuty", true],
  ["browse=1", true],
  ["withLesson=1", true],
  ["page=2", true],
])("'%s' shows the list of topics: %s", (search, showsTopics) =>
  expect(read(search).showsTopics).toBe(showsTopics),
);

it("puts the filters into the request, trims the search text and never cuts a character in half", () => {
  const { searchText } = read(`q=${"a".repeat(159)}🙂🙂`);
  expect(searchText).toBe("a".repeat(159));
  expect(topicsPath(read("q=+++"))).toBe("/assessment/library/topics");
  expect(topicsPath(read("page=2&withLesson=1&q=+u%C5%82amki+&subject=WF&grade=4"))).toBe(
    "/assessment/library/topics?grade=4&subject=WF&q=u%C5%82amki&withLesson=1&page=2",
  );
});

it("lists the class levels of a topic by their short names", () => {
  expect(gradeListLabel([1, 8, 9, 12, 13])).toBe("SP 1, SP 8, PP 1, PP 4, Technikum V");
});
