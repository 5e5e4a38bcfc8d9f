import type { Person } from "../localSchool";
import { firstRequests } from "./firstRequests";
import { choice, entry, type Measure, scroll, visit } from "./measures";
import { serveGrades } from "./serveGrades";
import { serveLessons } from "./serveLessons";
import { servePupils } from "./servePupils";
import { serveQuestions } from "./serveQuestions";

export interface Figure {
  name: string;
  measure: Measure;
  /** Measured in turns with `measure`. The figure is then how many times longer `measure` takes. */
  against?: Measure;
  /** The highest allowed figure: in milliseconds, or with `against` a factor. */
  goal: number;
}

const gradebook = (address: string) =>
  entry({
    address,
    as: "teacher",
    serve: (page) => serveGrades(page, { pupils: 30, each: 20 }),
    field: "input[type=date]",
    from: "2030-01-01",
    to: "",
  });

const startScreen = (as: Person, selector: string): Figure => ({
  name: `the start screen of a ${as} stands on a phone, against the sign-in page`,
  measure: visit("/app", selector, { as }),
  against: visit("/logowanie", ":root:not([data-picture]) input[name=email]", {}),
  goal: 1.5,
});

/** What `npm run bench` measures. Add a line for each screen that renders a lot. */
export const figures: Figure[] = [
  {
    name: "the sign-in page takes what is typed and pressed, against an empty page",
    measure: visit("/logowanie", "input[name=email]"),
    against: visit("empty", "main"),
    goal: 1.5,
  },
  {
    name: "the sign-in page answers a press, against an empty page",
    measure: visit("/logowanie", ":root:not([data-picture]) input[name=email]"),
    against: visit("empty", "main"),
    goal: 2,
  },
  {
    name: "the home page stands on a phone with a slow network, against the sign-in page",
    measure: visit("/", ".vx-home-hero h1", { outdoors: true }),
    against: visit("/logowanie", "input[name=email]", { outdoors: true }),
    goal: 1.05,
  },
  {
    name: "the home page answers a press on a phone, against the sign-in page",
    measure: visit("/", ":root:not([data-picture]) .vx-home-hero h1", {}),
    against: visit("/logowanie", ":root:not([data-picture]) input[name=email]", {}),
    goal: 1.5,
  },
  startScreen("student", ".home-grid:not(.waiting)"),
  startScreen("parent", ".parent-home [role=tabpanel]"),
  startScreen("teacher", ".day-plan"),
  startScreen("director", ".director > .stat-tiles"),
  {
    name: "a school ten times as large answers what people ask for first, against the demo school",
    measure: firstRequests(({ largeSchool }) => largeSchool()),
    against: firstRequests(({ school }) => school),
    goal: 2,
  },
  { name: "600 grades are drawn", measure: gradebook("/app/gradebook"), goal: 100 },
  {
    name: "600 grades in English, against Polish",
    measure: gradebook("/en/app/gradebook"),
    against: gradebook("/app/gradebook"),
    goal: 1.1,
  },
  {
    name: "a week with 600 lessons is drawn",
    measure: entry({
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
    name: "a letter is typed among 5,000 records",
    measure: entry({
      address: "/app/grades",
      as: "teacher",
      serve: (page) => serveGrades(page, { pupils: 50, each: 100 }),
      field: "input[type=search]",
      // A typing mistake takes longest, since no text contains the exact word.
      from: "ulamkah",
      to: "ulamkahc",
    }),
    goal: 100,
  },
  {
    name: "a letter is typed among 5,000 questions",
    measure: entry({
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
    name: "a letter of a misspelt name is sought among 3,000 pupils",
    measure: entry({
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
    name: "the first letter of a name is sought among 3,000 pupils",
    measure: entry({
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
    name: "a letter typed into the largest document stands in its preview",
    measure: entry({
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
    name: "a pupil's avatar wears what they choose",
    measure: choice("/app/profile", "student", ["Bob", "Afro"]),
    goal: 50,
  },
  {
    name: "the map of the lands scrolls on a phone",
    measure: scroll("/app/quests", "student"),
    goal: 50,
  },
];
