import type { SchoolSubject } from "../../../src/core/school/subjects";
import type { DifficultyLevel } from "../../../src/journal/records/recordOptions";
import type { ReadySetType } from "../../../src/teaching/questionBank/readySet";
import { readySets, setsOfTopic } from "../questionBank/readySets";
import type { Task } from "../questionBank/testSheet";

/** A set of tasks from which an answer sheet can be made. */
export interface SheetSet {
  id: string;
  title: string;
  subject: SchoolSubject;
  type: ReadySetType;
  level: DifficultyLevel;
  /** Grades in the sense of school years. */
  grades: number[];
  tasks: readonly Task[];
}

/** All questions of a topic: first those of its quizzes, then those of its test. */
const tasksOfTopic = (topicId: string) => setsOfTopic(topicId).flatMap(({ tasks }) => tasks);
const tasksOfSet = (id: string) => readySets.find((set) => set.id === id)?.tasks ?? [];
const onePointEach = (tasks: readonly Task[]) => tasks.map((task) => ({ ...task, points: 1 }));

const openTask = (prompt: string, solution: string, points: number): Task => ({
  prompt,
  solution,
  points,
  options: [],
  correct: null,
});

const orchard = openTask(
  "Sad zajmuje 3/4 działki, a jabłonie 2/3 sadu. Jaką część działki zajmują jabłonie?",
  "2/3 · 3/4 = 6/12 = 1/2",
  4,
);

const largestContinent: Task = {
  prompt: "Który kontynent ma największą powierzchnię?",
  options: ["Afryka", "Ameryka Północna", "Ameryka Południowa", "Antarktyda", "Azja", "Europa"],
  correct: 4,
  solution: "Azja zajmuje prawie jedną trzecią lądów.",
  points: 1,
};

/** Sets written for paper. Some combine several topics or contain open tasks. */
export const authoredSets: readonly SheetSet[] = [
  {
    id: "sheet-fractions",
    title: "Ułamki zwykłe",
    subject: "Matematyka",
    type: "Sprawdzian",
    level: "Standard",
    grades: [5, 6],
    tasks: [
      ...onePointEach(tasksOfSet("mat-ulamki-4")),
      openTask(
        "Oblicz 3/4 + 5/6. Wynik zapisz jako liczbę mieszaną.",
        "9/12 + 10/12 = 19/12 = 1 i 7/12",
        4,
      ),
      orchard,
    ],
  },
  {
    id: "sheet-counting",
    title: "Mnożenie i kolejność działań",
    subject: "Matematyka",
    type: "Kartkówka",
    level: "Łatwy",
    grades: [4, 5],
    tasks: onePointEach([...tasksOfSet("mat-mnozenie-1"), ...tasksOfSet("math-kolejnosc-1")]),
  },
  {
    id: "sheet-fraction-problems",
    title: "Ułamki w zadaniach z treścią",
    subject: "Matematyka",
    type: "Sprawdzian",
    level: "Zaawansowany",
    grades: [5, 6],
    tasks: [
      orchard,
      openTask(
        "Z wstążki o długości 2 1/2 m odcięto kawałki po 1/4 m. Ile ich jest? Zapisz obliczenia.",
        "2 1/2 : 1/4 = 5/2 · 4 = 10 kawałków",
        4,
      ),
      openTask(
        "Ola przeczytała 2/5 książki, a potem jeszcze 30 stron i jest w połowie. Ile stron ma książka?",
        "1/2 − 2/5 = 1/10 książki to 30 stron, więc książka ma 300 stron",
        5,
      ),
    ],
  },
  {
    id: "sheet-fraction-year",
    title: "Powtórka z ułamków przed końcem roku",
    subject: "Matematyka",
    type: "Sprawdzian",
    level: "Standard",
    grades: [5, 6],
    // One task too many for a sheet, so a teacher has to divide the set before printing it.
    tasks: onePointEach([
      ...tasksOfTopic("mat-ulamki"),
      ...tasksOfTopic("math-dziesietne").slice(0, 14),
    ]),
  },
  {
    id: "sheet-before-exam",
    title: "Przed egzaminem: procenty i twierdzenie Pitagorasa",
    subject: "Matematyka",
    type: "Sprawdzian",
    level: "Standard",
    grades: [7, 8],
    tasks: onePointEach([
      ...tasksOfTopic("mat-procenty").slice(0, 20),
      ...tasksOfTopic("math-pitagoras").slice(0, 20),
    ]),
  },
  {
    id: "sheet-continents",
    title: "Kontynenty i oceany",
    subject: "Geografia",
    type: "Kartkówka",
    level: "Łatwy",
    grades: [5, 6],
    tasks: onePointEach([largestContinent, ...tasksOfSet("geo-kontynenty-1")]),
  },
  {
    id: "sheet-spelling",
    title: "Części mowy i ortografia",
    subject: "Język polski",
    type: "Sprawdzian",
    level: "Standard",
    grades: [5, 6],
    tasks: onePointEach([...tasksOfSet("pol-gramatyka-4"), ...tasksOfSet("pol-ortografia-4")]),
  },
];
