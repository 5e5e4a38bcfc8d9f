/*
 * Holds the Polish copy for public institutions that may want to examine the system, as a single
 * literal that does no work beyond being exported. Its argument moves from agreeing on questions,
 * through a pilot with consents and an end date, to conclusions that include what failed. The
 * example turns this into a concrete comparison, and the questions and closing scope then mark
 * what must not be inferred from it.
 */
import type { AudienceStory } from "../audiencePages";

/**
 * Disclaimers are spread over several fields and depend on one another: the intro, the first faq
 * answer and scope each deny official status, and the last answer says no certificate or finished
 * audit is relied on. Editing one alone can leave the page contradicting itself. The example keeps
 * its comparison fair by using one maths topic and groups of similar level, one with the AI tutor
 * and one with ready-made hints, then giving both the same tasks to solve unaided. Without that
 * shared final step the results couldn't be compared.
 */
export const institution: AudienceStory = {
  heading: "Technologia dla edukacji.",
  accent: "Współpraca oparta na faktach.",
  intro:
    "Pokażemy działający system: jak uczeń dostaje wskazówkę zamiast wyniku, jak nauczyciel zatwierdza materiał i jak szkoła wyznacza granice dla AI. Chcemy, żeby oceniły to osoby spoza naszej firmy. VovazEzozer jest produktem Corvanta, a nie systemem państwowym.",
  features: [
    "sieci-szkol",
    "uprawnienia",
    "wdrozenie",
    "raporty",
    "rok-szkolny",
    "generator-lekcji",
    "ai-tutor",
    "dazirodur",
  ],
  day: [
    {
      moment: "Dialog",
      title: "Zaczynamy od pytań.",
      text: "Ustalamy, czego instytucja chce się dowiedzieć i jakich danych naprawdę do tego potrzeba.",
    },
    {
      moment: "Badanie",
      title: "Szkoły wiedzą, w czym biorą udział.",
      text: "Pilotaż ma opisany zakres, zgody i datę zakończenia.",
    },
    {
      moment: "Wspólne wnioski",
      title: "Liczy się też to, co się nie udało.",
      text: "Opis wyników obejmuje ograniczenia i warunki, w których powstały.",
    },
  ],
  example: {
    title: "Czy pytania uczą lepiej niż odpowiedzi?",
    prompt:
      "„Czy uczeń, któremu AI zadaje pytania, zamiast podać wynik, radzi sobie potem bez pomocy?”",
    result: [
      "Szkoły wybierają jeden dział matematyki i grupy na podobnym poziomie.",
      "Jedna grupa ćwiczy z tutorem AI, a druga z gotowymi wskazówkami, bez AI.",
      "Na koniec wszyscy rozwiązują te same zadania samodzielnie, a wyniki ocenia niezależny zespół.",
    ],
  },
  benefits: [
    {
      icon: "ClipboardCheck",
      title: "Kryteria przed startem",
      text: "Pytania i miary zapisujemy, zanim pojawią się pierwsze wyniki.",
    },
    {
      icon: "Users",
      title: "Głos szkół",
      text: "O tym, co pomaga, a co przeszkadza, mówią nauczyciele, uczniowie i rodzice.",
    },
    {
      icon: "Lightbulb",
      title: "Otwarcie o ograniczeniach",
      text: "Mówimy, czego system nie robi i czego jeszcze nikt nie zbadał.",
    },
  ],
  faq: [
    [
      "Czy VovazEzozer jest systemem ministerstwa?",
      "Nie. To produkt firmy Corvanta. Ta strona zaprasza do rozmowy i nie oznacza, że jakaś instytucja z nami współpracuje albo poleca system.",
    ],
    [
      "Czy system tworzy raporty ogólnopolskie?",
      "Nie. Liczby zbiorcze dotyczą tylko placówek, które się na to zgodziły. Widzą je upoważnione osoby z organu prowadzącego lub sieci szkół oraz obsługa platformy.",
    ],
    [
      "Czy można ocenić system w kontrolowanym pilotażu?",
      "Tak. Wspólnie ustalamy szkoły, pytania, zgody i datę zakończenia. Ocenę może prowadzić niezależny zespół.",
    ],
    [
      "Czy VovazEzozer ma certyfikat zgodności?",
      "Nie powołujemy się na żaden certyfikat ani na zakończony audyt. Zakres sprawdzenia bezpieczeństwa i ochrony danych ustalamy przed pilotażem.",
    ],
  ],
  scope:
    "Nie reprezentujemy żadnej instytucji publicznej. Wyniki pilotażu mówią tylko o szkołach i warunkach, w których powstały.",
  cta: "Porozmawiajmy o współpracy",
};
