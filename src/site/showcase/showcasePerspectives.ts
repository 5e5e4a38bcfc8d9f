import type { IconName } from "../../core/kit/iconRegistry";
import type { AudienceId } from "../audiences/audienceCards";

/** A real screen of the application that the site shows images of. */
export interface ShowcaseScreen {
  /** Also the start of its images' file names. */
  id: string;
  /** The user and the address with which the images are taken. */
  who: "nauczyciel" | "uczen" | "rodzic" | "dyrektor" | "admin" | "platforma";
  route: string;
  /** Whether there is an image for a computer, and one for a phone. */
  desktop: boolean;
  mobile: boolean;
  title: string;
  text: string;
  points: readonly string[];
  /** The page of the feature that the screen belongs to. */
  link?: string;
}

export interface ShowcasePerspective {
  id: AudienceId;
  name: string;
  icon: IconName;
  screens: readonly [ShowcaseScreen, ...ShowcaseScreen[]];
}

const onBoth = { desktop: true, mobile: true };

export const showcasePerspectives: readonly [ShowcasePerspective, ...ShowcasePerspective[]] = [
  {
    id: "nauczyciela",
    name: "Nauczyciel",
    icon: "Sparkles",
    screens: [
      {
        ...onBoth,
        id: "t-start",
        who: "nauczyciel",
        route: "/app",
        title: "Pulpit na dziś",
        text: "Dzisiejsze lekcje, prace do sprawdzenia, nieobecności i wiadomości.",
        points: ["Z planu prosto do obecności", "Postępy i stan klas", "Przygotowanie lekcji z AI"],
        link: "/funkcje/dziennik",
      },
      {
        ...onBoth,
        id: "t-lab",
        who: "nauczyciel",
        route: "/app/lab",
        title: "Pracownia lekcji",
        text: "Wybierasz format, opisujesz pomysł i sprawdzasz materiał, zanim zobaczą go uczniowie.",
        points: [
          "Sześć gotowych formatów",
          "Trzy poziomy trudności z AI",
          "Nic nie publikuje się samo",
        ],
        link: "/funkcje/generator-lekcji",
      },
      {
        ...onBoth,
        id: "t-gradebook",
        who: "nauczyciel",
        route: "/app/gradebook",
        title: "Dziennik ocen",
        text: "Oceny z wagą, kategorią i informacją zwrotną, a obok klasyfikacja.",
        points: [
          "Filtry klasy, przedmiotu i dat",
          "Pomocnicza średnia przedmiotu",
          "Historia każdego wpisu",
        ],
        link: "/funkcje/zadania-ocenianie",
      },
      {
        ...onBoth,
        id: "t-exams",
        who: "nauczyciel",
        route: "/app/exams",
        title: "Sprawdziany online",
        text: "Praca na czas, odpowiedzi zapisywane na bieżąco, a o ocenie decydujesz Ty.",
        points: [
          "Stała treść i lista uczniów",
          "Wyniki dopiero po udostępnieniu",
          "Eksport do pliku CSV",
        ],
        link: "/funkcje/sprawdziany-online",
      },
      {
        ...onBoth,
        id: "t-planner",
        who: "nauczyciel",
        route: "/app/planner",
        title: "Plan tygodnia",
        text: "Cykle lekcji, zastępstwa, wycieczki i terminy w jednym tygodniu.",
        points: ["Kontrola kolizji", "Odwołania i zastępstwa", "Terminy szkoły obok lekcji"],
        link: "/funkcje/plan-zastepstwa",
      },
    ],
  },
  {
    id: "ucznia",
    name: "Uczeń",
    icon: "Rocket",
    screens: [
      {
        ...onBoth,
        id: "s-start",
        who: "uczen",
        route: "/app",
        title: "Mój dzień",
        text: "Powitanie, dzisiejsze misje i krótki plan nauki.",
        points: ["Kroki planu z czasem", "Nauka, misje, avatar i klasa", "Odznaki bez rankingów"],
        link: "/funkcje/sciezka-nauki",
      },
      {
        ...onBoth,
        id: "s-quests",
        who: "uczen",
        route: "/app/quests",
        title: "VeltaQuest",
        text: "Pięć krain z misjami, a w każdej misji trzy zagadki.",
        points: [
          "Poziom i punkty doświadczenia",
          "Wskazówka zamiast odpowiedzi",
          "Misje o bezpieczeństwie w sieci",
        ],
        link: "/funkcje/veltaquest",
      },
      {
        ...onBoth,
        id: "s-ai",
        who: "uczen",
        route: "/app/ai",
        title: "Tutor Velta",
        text: "Tutor prowadzi pytaniami, a dostęp zależy od zgody opiekuna i zasad szkoły.",
        points: [
          "Bez gotowych odpowiedzi",
          "Rozmowa pozostaje prywatna",
          "Rodzic widzi same postępy",
        ],
        link: "/funkcje/ai-tutor",
      },
      {
        ...onBoth,
        id: "s-practice",
        who: "uczen",
        route: "/app/practice",
        title: "Codzienna nauka",
        text: "Krótkie ćwiczenia z działań, zegara i ułamków.",
        points: ["Wskazówka na każdym etapie", "Trudność rośnie z uczniem", "Działa także bez AI"],
        link: "/funkcje/sciezka-nauki",
      },
    ],
  },
  {
    id: "rodzica",
    name: "Rodzic",
    icon: "HeartHandshake",
    screens: [
      {
        ...onBoth,
        id: "p-start",
        who: "rodzic",
        route: "/app",
        title: "Ten tydzień dziecka",
        text: "Oceny, obecność, zadania i krótkie podsumowanie.",
        points: [
          "Przedmioty z ostatnich 7 dni",
          "Pomysł na 10 minut bez ekranu",
          "Sprawy do Twojej decyzji",
        ],
        link: "/funkcje/wsparcie-rodziny",
      },
      {
        ...onBoth,
        id: "p-messages",
        who: "rodzic",
        route: "/app/messages",
        title: "Wiadomości",
        text: "Rozmowy ze szkołą z potwierdzeniem przeczytania.",
        points: [
          "Jeden wątek na jeden temat",
          "Odpowiedź widać od razu",
          "Ponowienie bez duplikatów",
        ],
        link: "/funkcje/komunikacja",
      },
      {
        ...onBoth,
        id: "p-excuses",
        who: "rodzic",
        route: "/app/excuses",
        title: "Usprawiedliwienia",
        text: "Z telefonu prosisz o usprawiedliwienie i widzisz decyzję wychowawcy.",
        points: [
          "Powiadomienie o nieobecności",
          "Wniosek z dniami i powodem",
          "Status każdego wniosku",
        ],
        link: "/funkcje/frekwencja",
      },
      {
        ...onBoth,
        id: "p-trips",
        who: "rodzic",
        route: "/app/trips",
        title: "Wycieczki i zgody",
        text: "Zgadzasz się na konkretną wersję planu wyjazdu, a każda decyzja zostaje w historii.",
        points: [
          "Nowa wersja, nowa zgoda",
          "Powiadomienie z terminem decyzji",
          "Historia wszystkich decyzji",
        ],
        link: "/funkcje/wycieczki-zgody",
      },
    ],
  },
  {
    id: "dyrektora",
    name: "Dyrektor",
    icon: "School",
    screens: [
      {
        ...onBoth,
        id: "d-start",
        who: "dyrektor",
        route: "/app",
        title: "Centrum szkoły",
        text: "Liczba uczniów i nauczycieli, aktywność tygodnia oraz użycie modułów i AI.",
        points: [
          "Zgłoszenia i sprawy w toku",
          "Aktywność klas z 7 dni",
          "Nauka bezpieczeństwa w sieci",
        ],
        link: "/funkcje/raporty",
      },
      {
        ...onBoth,
        id: "d-reports",
        who: "dyrektor",
        route: "/app/reports",
        title: "Postępy i raporty",
        text: "Ćwiczenia, oceny i frekwencja w jednym zestawieniu.",
        points: ["Podsumowanie klasy z 30 dni", "Powtórka dopasowana do klasy", "Raport w PDF"],
        link: "/funkcje/raporty",
      },
      {
        ...onBoth,
        id: "d-years",
        who: "dyrektor",
        route: "/app/school-years",
        title: "Rok szkolny i dokumenty",
        text: "Klasyfikacja, decyzje o promocji, zamknięcie roku i przygotowanie nowego.",
        points: [
          "Archiwum i blokada dziennika",
          "Korekta tylko z uzasadnieniem",
          "Rejestr wydanych dokumentów",
        ],
        link: "/funkcje/rok-szkolny",
      },
    ],
  },
  {
    id: "szkoly",
    name: "Administracja",
    icon: "Building2",
    screens: [
      {
        ...onBoth,
        id: "a-users",
        who: "admin",
        route: "/app/users",
        title: "Konta i uprawnienia",
        text: "Role i klasy uczniów, rodziców i pracowników, PIN-y dla dzieci oraz import kont.",
        points: [
          "Powiązania rodzica z dzieckiem",
          "Import kont z podglądem",
          "Drugi składnik logowania",
        ],
        link: "/funkcje/uprawnienia",
      },
      {
        ...onBoth,
        id: "x-commerce",
        who: "platforma",
        route: "/app/commerce",
        title: "Firma, płatności i faktury",
        text: "Dane sprzedawcy, Przelewy24, Stripe i Fakturownia, osobno do prób i do sprzedaży.",
        points: [
          "Klucze szyfrowane na serwerze",
          "Faktury do opłaconych zamówień",
          "Zakup dopiero po konfiguracji",
        ],
        link: "/funkcje/rozliczenia",
      },
      {
        ...onBoth,
        id: "x-platform",
        who: "platforma",
        route: "/app/platform",
        title: "Panel Corvanta",
        text: "Klienci, subskrypcje i cenniki w jednym panelu operatora.",
        points: ["Limity i zasady AI klienta", "Zużycie AI w liczbach"],
      },
    ],
  },
];
