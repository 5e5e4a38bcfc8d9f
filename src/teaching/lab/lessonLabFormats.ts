/*
 * Lists the formats in which a teacher can start a material, each with the record type it produces
 * and the headings to write under. An idea holds one of these objects: `isComplete` asks for a
 * text for each heading, and `materialOf` copies the type and writes each heading above the text
 * with the same index. The headings therefore become part of the saved content and are more than
 * labels for a form.
 */
import type { IconName } from "../../core/kit/iconRegistry";
import type { Material } from "../../journal/records/recordRules";

/**
 * Ties the look of a format to the material it creates. `type` is taken from `Material`, so a
 * format whose type the records do not allow fails to compile.
 */
export interface LessonLabFormat {
  /**
   * Must be unique, since a lookup with `find` stops at the first match. `materialOf` compares it
   * with "slides" to decide on slide breaks, and as it is a plain string, the compiler will not
   * notice if that id is renamed in only one place.
   */
  id: string;
  /**
   * Also used outside the display: when an idea has no title, `aiDraftOf` puts this one in lower
   * case after "Przygotuj", so "Zadanie domowe" gives the chapter "Przygotuj zadanie domowe".
   */
  title: string;
  /** The type of the material that is created. */
  type: Material["type"];
  icon: IconName;
  /**
   * Does not identify a format, as "home" and "offline" are both "mint".
   */
  tone: "violet" | "blue" | "pink" | "mint" | "orange";
  description: string;
  /**
   * Order and length matter because texts are matched by index: `texts[1]` is written under
   * `sections[1]`. A heading inserted in the middle would move the later texts of an idea already
   * begun under different headings, and a heading added at the end leaves such an idea incomplete
   * until it has a text.
   */
  sections: readonly string[];
}

/**
 * The tuple type requires at least one format, so code can fall back to the first element without
 * a check for undefined; the order therefore also decides which format is that fallback. The
 * numbers in headings such as "Slajd 2" are plain text and have to be changed by hand when
 * sections are moved. The five headings of "slides" are joined by four breaks, which gives five
 * slides on the board.
 */
export const lessonLabFormats: readonly [LessonLabFormat, ...LessonLabFormat[]] = [
  {
    id: "lesson",
    title: "Lekcja pełna odkryć",
    type: "Scenariusz",
    icon: "Lightbulb",
    tone: "violet",
    description: "Cele, aktywność, ćwiczenie i refleksja.",
    sections: [
      "Cel lekcji i kryteria sukcesu",
      "Pytanie na początek",
      "Odkrywamy na przykładzie",
      "Ćwiczymy samodzielnie",
      "Aktywność bez ekranu",
      "Sprawdzamy zrozumienie",
    ],
  },
  {
    id: "worksheet",
    title: "Karta pracy",
    type: "Karta pracy",
    icon: "PencilRuler",
    tone: "blue",
    description: "Czytelne polecenia i miejsce na własny sposób.",
    sections: [
      "Przeczytaj i zastanów się",
      "Pierwsza próba",
      "Pokaż swój sposób",
      "Sprawdź na innym przykładzie",
      "Co było dla Ciebie najważniejsze?",
    ],
  },
  {
    id: "test",
    title: "Kartkówka z pomysłem",
    type: "Kartkówka",
    icon: "FileCheck",
    tone: "pink",
    description: "Krótkie zadania i kryteria ustalone przez Ciebie.",
    sections: [
      "Instrukcja dla ucznia",
      "Zadanie 1 · rozumienie",
      "Zadanie 2 · zastosowanie",
      "Zadanie 3 · wyjaśnij swój sposób",
    ],
  },
  {
    id: "home",
    title: "Zadanie domowe",
    type: "Praca domowa",
    icon: "House",
    tone: "mint",
    description: "Cel, czas i wskazówka pomagająca zacząć.",
    sections: [
      "Co ćwiczymy?",
      "Twoje zadanie",
      "Od czego możesz zacząć?",
      "Jak sprawdzisz swoją pracę?",
    ],
  },
  {
    id: "slides",
    title: "Opowieść na tablicę",
    type: "Prezentacja",
    icon: "Presentation",
    tone: "orange",
    description: "Zbuduj prezentację z pytaniami dla klasy.",
    sections: [
      "Slajd 1 · zaciekawienie",
      "Slajd 2 · wyjaśnienie",
      "Slajd 3 · wspólny przykład",
      "Slajd 4 · spróbuj sam",
      "Slajd 5 · podsumowanie",
    ],
  },
  {
    id: "offline",
    title: "Uczymy się bez ekranu",
    type: "Ćwiczenie",
    icon: "Trees",
    tone: "mint",
    description: "Doświadczenie, współpraca i refleksja.",
    sections: [
      "Przygotuj materiały",
      "Zadanie w parze lub grupie",
      "Obserwuj i porównuj",
      "Podziel się odkryciem",
    ],
  },
];
