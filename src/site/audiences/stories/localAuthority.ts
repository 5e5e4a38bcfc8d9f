/*
 * Provides the Polish copy for bodies that run several schools, again as plain data behind a
 * compile-time type. The thread running through it is consent: a school's figures appear after its
 * management agrees, and that agreement can be withdrawn. The day, example and benefits describe a
 * pilot taken one stage at a time, while the questions spell out what an overseeing person can see
 * and what stays inside each school.
 */
import type { AudienceStory } from "../audiencePages";

/**
 * The privacy threshold is worded twice, loosely in the benefits as very small groups and exactly
 * in the first faq answer. Attendance is hidden when entries concern fewer than ten pupils, so
 * nine are hidden and ten are shown. These are only sentences, and nothing here enforces the
 * number, so changing it means editing the text by hand. The features entries are likewise bare
 * strings, several of them repeated in the sibling stories, so renaming an identifier has to be
 * done in each list that uses it.
 */
export const localAuthority: AudienceStory = {
  heading: "Wiele szkół.",
  accent: "Przemyślany kierunek.",
  intro:
    "Widzisz liczbę uczniów, nauczycieli i klas oraz frekwencję tych szkół, które się na to zgodziły. Nazwiska, oceny i rozmowy zostają w szkołach. Pilotaż planujemy tak, by każda placówka znała jego cel, czas i zasady, zanim powie „tak”.",
  features: [
    "sieci-szkol",
    "uprawnienia",
    "raporty",
    "rok-szkolny",
    "rozliczenia",
    "wdrozenie",
    "generator-lekcji",
    "dazirodur",
  ],
  day: [
    {
      moment: "Rozpoznanie",
      title: "Zaczynamy od pytań do szkół.",
      text: "Dyrektorzy mówią, co zabiera im najwięcej czasu. Wybieramy jedną sprawę, którą da się rzetelnie sprawdzić.",
    },
    {
      moment: "Realizacja",
      title: "Każda szkoła decyduje sama.",
      text: "Dyrekcja dostaje zaproszenie i potwierdza udostępnienie liczb. Później może tę zgodę cofnąć.",
    },
    {
      moment: "Ocena",
      title: "Sprawdzamy, co się zmieniło.",
      text: "Wracamy do miar ustalonych na początku i pytamy nauczycieli. Wniosek może też brzmieć: nie rozszerzamy.",
    },
  ],
  example: {
    title: "Pilotaż AI w czterech szkołach",
    prompt:
      "„Chcemy sprawdzić, czy AI pomaga nauczycielom przygotować lekcje. Mamy cztery chętne szkoły i jedno półrocze.”",
    result: [
      "W każdej szkole kilkoro nauczycieli przygotowuje z AI materiały do jednego przedmiotu.",
      "Dla uczniów AI może w tym czasie pozostać wyłączone.",
      "Po półroczu nauczyciele mówią, które szkice trafiły na lekcje i ile wymagały poprawek.",
    ],
  },
  benefits: [
    {
      icon: "Compass",
      title: "Cel znany wszystkim",
      text: "Szkoły wiedzą, co sprawdzają i po czym poznają efekt.",
    },
    {
      icon: "ShieldCheck",
      title: "Liczby bez nazwisk",
      text: "Zestawienie zawiera tylko sumy, a frekwencja bardzo małych grup jest ukryta.",
    },
    {
      icon: "Layers",
      title: "Jeden etap naraz",
      text: "Kolejne placówki dołączają, kiedy znamy wnioski z pierwszych.",
    },
  ],
  faq: [
    [
      "Co widzi osoba z organu prowadzącego?",
      "Liczbę uczniów, nauczycieli i klas oraz frekwencję z bieżącego miesiąca, osobno dla każdej szkoły, która się zgodziła. Gdy wpisy dotyczą mniej niż dziesięciu uczniów, frekwencji nie pokazujemy. Dzienniki, rozmowy i dokumentacja specjalistów są dla niej zamknięte.",
    ],
    [
      "Czy możemy dostać jedną ofertę dla kilku szkół?",
      "Tak, zakres i warunki ustalimy wspólnie. Dane szkół pozostaną oddzielne, a każda dyrekcja sama zdecyduje o udostępnieniu liczb.",
    ],
    [
      "Czy powstaną publiczne porównania szkół lub uczniów?",
      "Nie. Nie tworzymy rankingów szkół ani uczniów. Liczby zbiorcze widzą tylko osoby upoważnione z imienia i nazwiska oraz obsługa platformy.",
    ],
    [
      "Jakie efekty można zmierzyć?",
      "Szkoły zobaczą w systemie frekwencję, oddane prace i ćwiczenia rozwiązane samodzielnie. Czas przygotowania lekcji i zdanie nauczycieli trzeba zbadać ankietą. Same liczby nie dowodzą, że zmiana to zasługa VovazEzozer.",
    ],
  ],
  scope:
    "Zakres pilotażu, koszty i odpowiedzialność za dane ustalamy z organem prowadzącym i z każdą szkołą. Udział w pilotażu nie daje szkołom wglądu w dane pozostałych.",
  cta: "Ustalmy zakres pilotażu",
};
