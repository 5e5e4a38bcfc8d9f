/*
 * Lists, for each demo class, the subjects with a curriculum, their hours and their learning
 * goals. It is constant data looked up by class name, and every class has three subjects, with
 * mathematics first.
 */
import type { SchoolSubject } from "../../../src/core/school/subjects";
import type { DemoClassName } from "../staff";

/**
 * The class is not stored here, since the key in `curriculumTexts` gives it. An entry taken out of
 * its list no longer shows which class it is for.
 */
interface CurriculumText {
  /**
   * Appears at most once per class, so class and subject together identify an entry. The type does
   * not enforce this.
   */
  subject: SchoolSubject;
  /**
   * A plain number, the same for a subject in each class that has it: 128 for mathematics, and 160
   * for Polish in both "4a" and "5a".
   */
  hours: number;
  /**
   * One string with a line break after each numbered goal. The numbers are typed by hand, so
   * adding a goal in the middle means renumbering the rest. All entries but one end with an
   * unnumbered sentence on what the pupil can do.
   */
  objectives: string;
}

/**
 * `Record` over `DemoClassName` requires a key for every class, so a class added to that type
 * fails the type check here until it gets a list. An empty list would pass.
 */
export const curriculumTexts: Record<DemoClassName, readonly CurriculumText[]> = {
  "4a": [
    {
      subject: "Matematyka",
      hours: 128,
      objectives:
        "1. Działania pamięciowe i pisemne na liczbach naturalnych.\n2. Ułamki zwykłe jako część całości, porównywanie.\n3. Figury: odcinki, kąty, prostokąty i ich obwód.\n4. Zegar, kalendarz, masa i pieniądze w zadaniach.\nUczeń wyjaśnia swój sposób i sprawdza, czy wynik ma sens.",
    },
    {
      subject: "Język polski",
      hours: 160,
      objectives:
        "1. Czytanie baśni, opowiadań i wierszy; narrator, bohater, wydarzenia.\n2. Opis, list, dialog i opowiadanie.\n3. Rzeczownik, czasownik, przymiotnik.\n4. Pisownia „ó”, „u”, „rz”, „ż”.\nUczeń czyta ze zrozumieniem i chętnie zabiera głos.",
    },
    {
      subject: "Przyroda",
      hours: 64,
      objectives:
        "1. Kierunki świata, plan i mapa.\n2. Pogoda i jej obserwacja.\n3. Woda w przyrodzie.\n4. Organizmy wokół nas i zdrowie człowieka.\nUczeń obserwuje, mierzy i zapisuje wnioski.",
    },
  ],
  "5a": [
    {
      subject: "Matematyka",
      hours: 128,
      objectives:
        "1. Ułamki zwykłe: rozszerzanie, skracanie, cztery działania.\n2. Ułamki dziesiętne i ich zastosowania.\n3. Kąty, trójkąty i czworokąty, pola figur.\n4. Zadania tekstowe w kilku krokach.\nUczeń wybiera sposób i potrafi go uzasadnić.",
    },
    {
      subject: "Język polski",
      hours: 160,
      objectives:
        "1. Mity, legendy i przypowieści; sens dosłowny i ukryty.\n2. Sprawozdanie, charakterystyka, opowiadanie z dialogiem.\n3. Części zdania i interpunkcja.\n4. Pisownia „nie” oraz „h” i „ch”.",
    },
    {
      subject: "Biologia",
      hours: 32,
      objectives:
        "1. Komórka i jej budowa.\n2. Odżywianie się i oddychanie organizmów.\n3. Bakterie, grzyby i rośliny.\nUczeń prowadzi proste obserwacje mikroskopowe.",
    },
  ],
  "7b": [
    {
      subject: "Matematyka",
      hours: 128,
      objectives:
        "1. Procenty i ich zastosowania.\n2. Potęgi i pierwiastki.\n3. Wyrażenia algebraiczne i równania.\n4. Twierdzenie Pitagorasa, pola wielokątów.\nUczeń układa równanie do sytuacji i sprawdza rozwiązanie.",
    },
    {
      subject: "Fizyka",
      hours: 64,
      objectives:
        "1. Pomiary i niepewność pomiaru.\n2. Ruch jednostajny i przyspieszony.\n3. Siły i zasady dynamiki.\n4. Ciśnienie, wypór, praca i energia.\nUczeń planuje doświadczenie i opisuje jego wynik.",
    },
    {
      subject: "Chemia",
      hours: 64,
      objectives:
        "1. Substancje i ich właściwości.\n2. Budowa atomu i układ okresowy.\n3. Wiązania i reakcje chemiczne.\n4. Woda i roztwory.\nUczeń pracuje zgodnie z zasadami bezpieczeństwa w pracowni.",
    },
  ],
};
