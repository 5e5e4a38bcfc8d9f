/*
 * Holds the Polish texts of the interactive examples, one scenario for each perspective and four
 * steps in each. DemoScenario shows them, and DemoPicture draws a matching picture for the same
 * perspective and step number. The order of the steps is therefore part of the meaning: moving or
 * rewording one can make the picture wrong, such as the worksheet with three quarters of eight
 * fields coloured.
 */
import type { IconName } from "../../core/kit/iconRegistry";

type Step = readonly [label: string, heading: string, text: string];

interface Scenario {
  /**
   * The label of the tab.
   */
  name: string;
  /**
   * Shown both on the tab and beside the words of each step.
   */
  icon: IconName;
  title: string;
  /**
   * A tuple of exactly four, as the drawings tell the steps 0 to 3 apart. It also lets
   * DemoScenario fall back on steps[0] without a check. A fifth step would need a new type here
   * and new conditions in the drawings.
   */
  steps: readonly [Step, Step, Step, Step];
}

/**
 * The key that the texts here share with the tabs, tones and icons in DemoScenario and the
 * drawings in DemoPicture. A new member needs an entry in each of them.
 */
export type DemoPerspective = "teacher" | "student" | "director";

/** The texts of the interactive examples of users' work. */
export const demoScenarios: Record<DemoPerspective, Scenario> = {
  teacher: {
    name: "Nauczyciel",
    icon: "Sparkles",
    title: "Od rozdziału do materiału",
    steps: [
      [
        "Opisz potrzeby",
        "Klasa 4 · matematyka\u00a0· ułamki zwykłe",
        "„Potrzebuję karty pracy, quizu i pracy domowej. Na początek dodaj jeden prostszy przykład.”",
      ],
      [
        "Wybierz szkic",
        "Karta pracy · wersja do sprawdzenia",
        [
          "1. Pokoloruj trzy czwarte prostokąta z ośmiu pól.",
          "2. Jaka część koła jest zamalowana?",
          "3. Co jest większe: jedna trzecia czy jedna czwarta?",
        ].join("\n"),
      ],
      [
        "Sprawdź i popraw",
        "Twoja decyzja przed publikacją",
        "Uzupełnij polecenie, sprawdź klucz odpowiedzi i poziom trudności. Na koniec zapisz poprawki.",
      ],
      [
        "Udostępnij klasie",
        "Materiał zatwierdzony przez nauczyciela",
        "W aplikacji wybierasz klasę i termin. Uczeń dostaje zadanie, a Ty możesz sprawdzić jego odpowiedź.",
      ],
    ],
  },
  student: {
    name: "Uczeń",
    icon: "Rocket",
    title: "Do odpowiedzi krok po kroku",
    steps: [
      ["Zadaj pytanie", "Jak obliczyć 24\u00a0×\u00a06?", "„Nie wiem, od czego zacząć.”"],
      [
        "Zauważ",
        "Co wiesz o liczbie 24?",
        "Spróbuj rozłożyć ją na dziesiątki i jedności. Ile czego wychodzi?",
      ],
      [
        "Spróbuj",
        "Policz każdą część osobno",
        "Zacznij od 20\u00a0×\u00a06. Potem zastanów się, ile to 4\u00a0×\u00a06.",
      ],
      [
        "Wyjaśnij",
        "Teraz połącz swój pomysł",
        "Dodaj obie części i powiedz własnymi słowami, dlaczego ten sposób działa.",
      ],
    ],
  },
  director: {
    name: "Dyrektor",
    icon: "School",
    title: "Zmiana w planie z kontrolą",
    steps: [
      [
        "Wybierz zajęcia",
        "Matematyka\u00a0· klasa\u00a04A\u00a0· poniedziałek",
        "Nauczycielka zgłosiła nieobecność. Otwórz jej lekcję w planie tygodnia.",
      ],
      [
        "Ustal zastępstwo",
        "Uprawniony nauczyciel i dostępna sala",
        "Na liście są osoby przypisane do klasy. Przy zapisie system sprawdza, czy wybrana osoba nie ma wtedy lekcji i czy sala jest wolna.",
      ],
      [
        "Sprawdź zmianę",
        "Plan i frekwencja pozostają spójne",
        "Jeśli lekcje się nakładają, najpierw wybierz inną osobę lub salę. Zmiany z kolizją nie da się zapisać.",
      ],
      [
        "Zapisz decyzję",
        "Właściwe dane dla właściwych osób",
        "Zmieniona lekcja jest już w planie. Zastępujący nauczyciel otwiera na niej listę obecności.",
      ],
    ],
  },
};
