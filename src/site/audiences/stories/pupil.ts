/*
 * Holds the Polish copy that speaks to a pupil, as one constant object with no logic of its own.
 * The text moves from a promise, through a day of learning and one worked request for help, to the
 * questions a pupil may ask and the limits of the offer. Several statements return in more than
 * one place, so a change to one has to be carried to the others. The import is type-only and
 * vanishes at compile time, so loading this story doesn't load the page module.
 */
import type { AudienceStory } from "../audiencePages";

/**
 * The example leads to 7 × 8 without giving the answer, in line with the promise of no ready-made
 * results: seven rows of eight dots, then the easier 5 × 8 = 40, then the two missing rows, 16,
 * which make 56. Change the numbers together or the hints stop fitting. The escaped no-break
 * spaces keep each product on one line, and foldSiteText turns them into ordinary spaces for
 * searching. Consent for talks with Velta is stated in the last answer and again in the scope, and
 * the two must agree.
 */
export const pupil: AudienceStory = {
  heading: "Twój pomysł. Twoje odkrycie.",
  accent: "Twoja supermoc.",
  intro:
    "Na starcie czeka plan na dziś, najwyżej pięć kroków. Ćwiczysz działania, zegar i ułamki, przechodzisz misje na mapie VeltaQuest i oddajesz zadania nauczycielom. Gdy utkniesz, prosisz o wskazówkę. Odznaki dostajesz za wysiłek, a nie za miejsce w rankingu.",
  features: [
    "ai-tutor",
    "sciezka-nauki",
    "veltaquest",
    "dazirodur",
    "zadania-ocenianie",
    "sprawdziany-online",
    "tablica-projekty",
    "aplikacja-glos",
    "plan-zastepstwa",
  ],
  day: [
    {
      moment: "Na początek",
      title: "Wiesz, od czego zacząć.",
      text: "Plan łączy zadania ze szkoły, powtórkę i misję. Przy każdym kroku widzisz, ile minut zajmie.",
    },
    {
      moment: "Podczas nauki",
      title: "Prosisz o podpowiedź, kiedy chcesz.",
      text: "Ćwiczenie ma trzy małe etapy. Wskazówka pomaga ruszyć dalej, a wynik liczysz po swojemu.",
    },
    {
      moment: "Po ćwiczeniu",
      title: "Kolejny poziom przychodzi sam.",
      text: "Po trzech ćwiczeniach rozwiązanych samodzielnie dostajesz trudniejsze. Przerwa w nauce nie zabiera odznak.",
    },
  ],
  example: {
    title: "Trzy wskazówki do 7\u00a0×\u00a08",
    prompt: "„Nie pamiętam, ile to 7\u00a0×\u00a08, a w zadaniu jest właśnie to.”",
    result: [
      "Narysuj siedem rzędów po osiem kropek i zapisz ten rysunek dodawaniem.",
      "Poszukaj łatwiejszego działania tuż obok, na przykład 5\u00a0×\u00a08.",
      "Sprawdź, ilu rzędów tam brakuje, i dolicz je po swojemu.",
    ],
  },
  benefits: [
    {
      icon: "Lightbulb",
      title: "Własne rozwiązanie",
      text: "Velta pyta i podpowiada, a do wyniku dochodzisz bez gotowca.",
    },
    {
      icon: "Heart",
      title: "Błąd nic nie kosztuje",
      text: "Za codzienne ćwiczenia nikt nie stawia ocen, a próba z podpowiedzią też się liczy.",
    },
    {
      icon: "Compass",
      title: "Pięć krain do wyboru",
      text: "Na mapie misji decydujesz, czy dziś liczysz, czytasz, czy tropisz fałszywe wiadomości.",
    },
  ],
  faq: [
    [
      "Skąd wezmę konto?",
      "Zakłada je szkoła. Dostaniesz kartę z kodem QR i PIN-em albo adres e-mail i hasło do logowania. Jeśli Twoja szkoła nie używa VovazEzozer, konto może Ci założyć rodzic we własnej przestrzeni rodziny.",
    ],
    [
      "Czy Velta odrobi za mnie lekcje?",
      "Nie. Zada pytanie, pokaże łatwiejszy przykład i poczeka na Twój pomysł. AI czasem się myli, więc jeśli coś się nie zgadza, zapytaj nauczyciela.",
    ],
    [
      "Czy na lekcji potrzebuję telefonu?",
      "Nie. Wszystko otworzysz w przeglądarce na szkolnym komputerze, a kartkówkę nauczyciel może dać na papierze. O telefonach w klasie decyduje szkoła.",
    ],
    [
      "Kto widzi moje wyniki?",
      "Ty, Twoi rodzice, nauczyciele i specjaliści Twojej klasy oraz dyrekcja i administrator szkoły. Inni uczniowie ich nie widzą. Rozmów z Veltą nie czytają ani rodzice, ani nauczyciele. Szkoła zobaczy tylko taką odpowiedź Velty, którą jej zgłosisz.",
    ],
    [
      "Co działa bez AI?",
      "Codzienna nauka, misje, zadania, sprawdziany i plan lekcji. Na rozmowy z Veltą musi się zgodzić szkoła i Twój rodzic lub opiekun.",
    ],
  ],
  scope:
    "O tym, z czego korzystasz, decyduje Twoja szkoła. Rozmowy z Veltą zależą też od Twojego wieku i zgody rodzica lub opiekuna.",
  cta: "Poznaj możliwości nauki",
};
