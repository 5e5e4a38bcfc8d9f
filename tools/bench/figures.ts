import type { Person } from "../localSchool";
import { clientPage } from "../settled";
import { firstRequests } from "./firstRequests";
import { archive, classSignsIn, longestWait } from "./longestWait";
import {
  longestScrollFrame,
  type Measure,
  timeToChoose,
  timeToPaint,
  timeToType,
} from "./measures";
import { serveGrades } from "./serveGrades";
import { serveLessons } from "./serveLessons";
import { servePupils } from "./servePupils";
import { serveQuestions } from "./serveQuestions";

export interface Figure {
  name: string;
  measure: Measure;
  /**
   * Measured alternately with `measure`. The figure is then how many times longer `measure` takes.
   */
  comparedWith?: Measure;
  /** The highest allowed figure: in milliseconds, or with `comparedWith` a factor. */
  goal: number;
}

const gradebook = (address: string) =>
  timeToType({
    address,
    as: "teacher",
    serve: (page) => serveGrades(page, { pupils: 30, gradesPerPupil: 20 }),
    field: "input[type=date]",
    // All grades appear when the start date is cleared.
    from: "2030-01-01",
    to: "",
  });

const startScreen = (as: Person, selector: string): Figure => ({
  name: `the start screen of a ${as} is painted on a phone, compared with the sign-in page`,
  measure: timeToPaint("/app", selector, { as, onPhone: true }),
  comparedWith: timeToPaint("/logowanie", `${clientPage} input[name=email]`, { onPhone: true }),
  goal: 1.5,
});

/** What `npm run bench` measures. Add a line for each screen that renders a lot. */
export const figures: Figure[] = [
  {
    name: "the sign-in form is visible, compared with an empty page",
    measure: timeToPaint("/logowanie", "input[name=email]"),
    comparedWith: timeToPaint("empty", "main"),
    goal: 1.5,
  },
  {
    name: "the sign-in page is interactive, compared with an empty page",
    measure: timeToPaint("/logowanie", `${clientPage} input[name=email]`),
    comparedWith: timeToPaint("empty", "main"),
    goal: 2,
  },
  {
    name: "the home page is painted on a phone with a slow network, compared with the sign-in page",
    measure: timeToPaint("/", ".vx-home-hero h1", { onPhone: true, onSlowNetwork: true }),
    comparedWith: timeToPaint("/logowanie", "input[name=email]", {
      onPhone: true,
      onSlowNetwork: true,
    }),
    goal: 1.05,
  },
  {
    name: "the home page is interactive on a phone, compared with the sign-in page",
    measure: timeToPaint("/", `${clientPage} .vx-home-hero h1`, { onPhone: true }),
    comparedWith: timeToPaint("/logowanie", `${clientPage} input[name=email]`, { onPhone: true }),
    goal: 1.5,
  },
  startScreen("student", ".home-grid:not(.waiting)"),
  startScreen("parent", ".parent-home [role=tabpanel]"),
  startScreen("teacher", ".day-plan"),
  startScreen("director", ".director > .stat-tiles"),
  {
    name: "the first requests at a school ten times as large, compared with the demo school",
    measure: firstRequests(({ largeSchool }) => largeSchool()),
    comparedWith: firstRequests(({ school }) => school),
    goal: 2,
  },
  {
    name: "another user's wait at a large school while a class signs in",
    measure: longestWait(classSignsIn),
    goal: 100,
  },
  {
    name: "another user's wait at a large school while the XML archive is sent",
    measure: longestWait(archive),
    goal: 500,
  },
  { name: "600 grades are rendered", measure: gradebook("/app/gradebook"), goal: 100 },
  {
    name: "600 grades in English, compared with Polish",
    measure: gradebook("/en/app/gradebook"),
    comparedWith: gradebook("/app/gradebook"),
    goal: 1.1,
  },
  {
    name: "a week with 600 lessons is rendered",
    measure: timeToType({
      address: "/app/planner",
      as: "director",
      serve: (page) => serveLessons(page, 600),
      field: "input[type=date]",
      from: "2026-11-02",
      to: "2026-11-09",
      shownIn: ".plan-week",
    }),
    goal: 300,
  },
  {
    name: "a letter is typed in the search of 5,000 records",
    measure: timeToType({
      address: "/app/grades",
      as: "teacher",
      serve: (page) => serveGrades(page, { pupils: 50, gradesPerPupil: 100 }),
      field: "input[type=search]",
      // A typing mistake takes longest, since no text contains the exact word.
      from: "ulamkah",
      to: "ulamkahc",
    }),
    goal: 100,
  },
  {
    name: "a letter is typed in the search of 5,000 questions",
    measure: timeToType({
      address: "/app/questionbank",
      as: "director",
      press: "Moje pytania",
      serve: (page) => serveQuestions(page, 5000),
      field: ".bank-tools input",
      from: "ułamk",
      to: "ułamki",
    }),
    goal: 100,
  },
  {
    name: "a letter of a misspelt name is typed in the search of 3,000 pupils",
    measure: timeToType({
      address: "/app/szukaj",
      as: "director",
      serve: (page) => servePupils(page, 3000),
      field: ".search-query input",
      from: "kowlask",
      to: "kowlaski",
    }),
    goal: 50,
  },
  {
    name: "the first letter of a name is typed in the search of 3,000 pupils",
    measure: timeToType({
      address: "/app/szukaj",
      as: "director",
      serve: (page) => servePupils(page, 3000),
      field: ".search-query input",
      from: "",
      to: "k",
    }),
    goal: 50,
  },
  {
    name: "a letter typed in the largest document appears in its preview",
    measure: timeToType({
      address: "/app/wzory?kategoria=wycieczki&wzor=karta-wycieczki",
      as: "teacher",
      field: "#doc-field-szkola",
      from: "Szkoła Podstawowa",
      to: "Szkoła Podstawowa n",
      shownIn: ".document-sheet",
    }),
    goal: 50,
  },
  {
    name: "a pupil's avatar shows the chosen clothes or hair",
    measure: timeToChoose("/app/profile", "student", ["Bob", "Afro"]),
    goal: 50,
  },
  {
    name: "the map of the lands scrolls on a phone",
    measure: longestScrollFrame("/app/quests", "student"),
    goal: 50,
  },
];
