import type { LessonModeId } from "../../../src/teaching/lessons/scenario/lessonModes";

/** Lessons that were prepared with the lesson library, by title. */
export const lessonsFromLibrary: Record<string, readonly [topicId: string, mode: LessonModeId]> = {
  "Ułamki zwykłe: rozszerzanie i skracanie": ["mat-ulamki", "INTRODUCTION"],
  "Mnożenie ułamka przez liczbę naturalną": ["mat-ulamki", "PRACTICE"],
  "Ułamki dziesiętne: odczytywanie i porównywanie": ["math-dziesietne", "INTRODUCTION"],
  "Dodawanie i odejmowanie ułamków dziesiętnych": ["math-dziesietne", "PRACTICE"],
  "Kąty: rodzaje i mierzenie kątomierzem": ["math-katy", "INTRODUCTION"],
  "Powtórzenie: działania na ułamkach": ["mat-ulamki", "REVIEW"],
};

/** The mathematics topics that class 5a will learn, in this order. */
export const topicsOfYear: readonly string[] = [
  "math-kolejnosc",
  "mat-ulamki",
  "math-dziesietne",
  "math-katy",
  "math-statystyka",
];
