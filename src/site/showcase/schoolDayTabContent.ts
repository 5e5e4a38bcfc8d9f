import type { IconName } from "../../core/kit/iconRegistry";

/** An everyday task and its steps. */
interface SchoolDayTab {
  role: string;
  icon: IconName;
  /** The text above the title. */
  label: string;
  title: string;
  text: string;
  /** The task in the user's own words. */
  task: string;
  steps: readonly [string, string, string, string];
  /** The address of the audience's page. */
  href: string;
  color: "violet" | "teal" | "blue";
}

export const schoolDayTabContent: readonly [SchoolDayTab, SchoolDayTab, SchoolDayTab] = [
  {
    role: "Nauczyciel",
    icon: "NotebookPen",
    label: "Pracownia nauczyciela",
    title: "Od omawianego działu do Twojego materiału.",
    text: "Asystent przygotowuje propozycję z tego, co właśnie omawiasz. Karta ucznia i klucz odpowiedzi mają osobne miejsca, a o udostępnieniu decydujesz Ty.",
    task: "Klasa 4 · ułamki zwykłe · 15 minut",
    steps: [
      "Wybierasz format i zakres",
      "Oceniasz propozycję AI",
      "Zapisujesz prywatny szkic",
      "Udostępniasz po zatwierdzeniu",
    ],
    href: "/dla/nauczyciela",
    color: "violet",
  },
  {
    role: "Rodzic",
    icon: "MessagesSquare",
    label: "Szkolny kontakt",
    title: "Rozmowa, do której łatwo wrócić.",
    text: "Każda sprawa ma swój wątek z potwierdzeniem przeczytania. Piszesz do osób, które w szkole pracują z Twoim dzieckiem, i do dyrekcji.",
    task: "Konsultacja · plan dalszej nauki",
    steps: [
      "Wybierasz właściwego nauczyciela",
      "Ustalasz temat rozmowy",
      "Odpowiadasz w tym samym wątku",
      "Wracasz do ustaleń w dowolnej chwili",
    ],
    href: "/dla/rodzica",
    color: "teal",
  },
  {
    role: "Uczeń",
    icon: "Lightbulb",
    label: "Nauka w Twoim tempie",
    title: "Zrozumienie zostaje na dłużej.",
    text: "Tutor pyta i podpowiada, zamiast rozwiązywać za Ciebie. O dostępie decydują szkoła i Twój opiekun. Ćwiczenia z podpowiedziami działają także bez AI.",
    task: "Nie rozumiem, od czego zacząć…",
    steps: [
      "Mówisz, co jest trudne",
      "Otrzymujesz jedną wskazówkę",
      "Próbujesz własnego rozwiązania",
      "Rozmawiasz o kolejnym kroku",
    ],
    href: "/dla/ucznia",
    color: "blue",
  },
];
