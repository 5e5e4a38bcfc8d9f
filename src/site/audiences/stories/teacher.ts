/*
 * Holds the Polish copy for a teacher, as static data in the same shape as the other audience
 * stories. One idea runs through it: AI drafts, the teacher reads, corrects and decides when
 * pupils see the result. The introduction, the example, the answers and the scope each repeat part
 * of that idea, so a new wording in one place must not weaken it in another. The copy also
 * separates what needs AI from what works without it.
 */
import type { AudienceStory } from "../audiencePages";

/**
 * The example title promises three materials from one description, and the first result names
 * exactly three: a lesson plan, a worksheet and homework. Adding or removing one means changing
 * the title too. The results must stay in the order draft, check, approve, since publishing before
 * checking would contradict the scope. On grading, the answers draw a line: the system counts
 * points for choice questions and suggests a grade, while the teacher picks the one for the
 * gradebook. That an earlier version survives a correction is said both in the benefits and in the
 * answers.
 */
export const teacher: AudienceStory = {
  heading: "Twoja wiedza.",
  accent: "Więcej możliwości z AI.",
  intro:
    "Wybierasz gotowy scenariusz albo opisujesz temat, a Velta szkicuje kartę pracy, quiz czy pracę domową. Uczniowie zobaczą materiał dopiero wtedy, gdy go opublikujesz. Obok masz dziennik: obecność, oceny, prace do sprawdzenia i wiadomości od rodziców.",
  features: [
    "rozklady-lekcji",
    "konsultacje",
    "generator-lekcji",
    "bank-pytan",
    "zadania-ocenianie",
    "sprawdziany-online",
    "tablica-projekty",
    "dziennik",
    "plan-zastepstwa",
    "raporty",
    "komunikacja",
    "aplikacja-glos",
  ],
  day: [
    {
      moment: "Przed lekcją",
      title: "Wiesz, z czym wchodzisz do klasy.",
      text: "Ekran startowy pokazuje najbliższe lekcje. Przy każdej sprawdzisz, co biblioteka ma do tematu, i otworzysz listę obecności.",
    },
    {
      moment: "W klasie",
      title: "Wszyscy patrzą na tablicę.",
      text: "Na dużym ekranie prowadzisz slajdy ze swojego materiału. Kartkówkę możesz dać na papierze, a zaznaczone odpowiedzi odczytać ze zdjęcia.",
    },
    {
      moment: "Po lekcji",
      title: "Prace masz w jednym miejscu.",
      text: "Widzisz, kto oddał zadanie, a kto jeszcze nie. Wpisujesz punkty i komentarz, który uczeń od razu przeczyta.",
    },
  ],
  example: {
    title: "Jeden opis, trzy materiały",
    prompt:
      "„Klasa 4, ułamki zwykłe, 45 minut. Połowa grupy dopiero zaczyna, a kilka osób prosi o trudniejsze zadania.”",
    result: [
      "Velta szkicuje scenariusz, kartę pracy i pracę domową do tego samego tematu.",
      "Czytasz każdy szkic, poprawiasz polecenia i sprawdzasz klucz odpowiedzi.",
      "Zatwierdzasz to, co się przyda, i wybierasz chwilę publikacji.",
    ],
  },
  benefits: [
    {
      icon: "Clock",
      title: "Początek bez pustej kartki",
      text: "Gotowe scenariusze, kartkówki i prace domowe są w bibliotece od pierwszego dnia, także bez AI.",
    },
    {
      icon: "PencilRuler",
      title: "Materiał po Twojemu",
      text: "Każdy szkic zmienisz samodzielnie lub z uwagami dla Velty, a poprzednia wersja zostanie.",
    },
    {
      icon: "Users",
      title: "Trzy poziomy trudności",
      text: "Ten sam temat zadasz w wersji łatwej, standardowej i zaawansowanej.",
    },
  ],
  faq: [
    [
      "Czy mogę korzystać, jeśli moja szkoła nie ma umowy?",
      "Tak. Założysz własną przestrzeń, a w niej grupy i konta uczniów, na które zgodzili się ich opiekunowie. Danych swojej szkoły w niej nie zobaczysz.",
    ],
    [
      "Czy zmienię materiał przygotowany przez AI?",
      "Tak, w całości. Możesz też napisać Velcie, co poprawić: powstanie nowa wersja, a wcześniejsza zostanie bez zmian.",
    ],
    [
      "Czy AI ocenia uczniów?",
      "Nie. AI może zaproponować kryteria do zadania i nie dostaje przy tym prac uczniów. W sprawdzianie online system liczy punkty za pytania wyboru i podpowiada stopień według skali szkoły. Ocenę do dziennika wybierasz Ty.",
    ],
    [
      "Czy są gotowe sprawdziany w wersjach A i B?",
      "Tak, z kluczem i punktacją. Obie wersje mają te same pytania w innej kolejności. Sprawdzian wydrukujesz, przeprowadzisz online albo ułożysz z własnych pytań.",
    ],
    [
      "Co działa bez klucza AI?",
      "Dziennik, plan, frekwencja, wiadomości, gotowe scenariusze i zestawy, sprawdziany online oraz papierowe karty odpowiedzi. AI jest potrzebne tylko do rozmów z Veltą i szkiców, które przygotowuje.",
    ],
  ],
  scope:
    "Biblioteka obejmuje wybrane tematy, a nie całą podstawę programową. Szkic od AI może zawierać błędy, dlatego zanim trafi do klasy, sprawdza go nauczyciel.",
  cta: "Porozmawiaj o swojej pracowni",
};
