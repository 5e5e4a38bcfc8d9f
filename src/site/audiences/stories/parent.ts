/*
 * Defines the Polish copy for parents, following a family day from the morning timetable to a few
 * minutes of learning together without a screen. It balances two promises: the parent sees
 * progress and matters needing a decision, while the child's conversations with the AI tutor stay
 * private. The questions also separate an account issued by a school from the voluntary family
 * package, and scope repeats that boundary at the end.
 */
import type { AudienceStory } from "../audiencePages";

export const parent: AudienceStory = {
  heading: "Rozumiej postępy.",
  accent: "Wspieraj bez presji.",
  intro:
    "Rano wiesz, co czeka dziecko. Po lekcjach widzisz nowe oceny i sprawy, które wymagają Twojej decyzji. Na wieczór masz pomysł na krótką wspólną naukę bez ekranu. Rozmowy dziecka z tutorem AI pozostają jego prywatną sprawą.",
  features: [
    "konsultacje",
    "wsparcie-rodziny",
    "raporty",
    "zadania-ocenianie",
    "sprawdziany-online",
    "frekwencja",
    "komunikacja",
    "plan-zastepstwa",
    "dazirodur",
  ],
  day: [
    {
      moment: "Rano",
      title: "Wiesz, co dziś czeka.",
      text: "Plan lekcji, zastępstwa i terminy sprawdzianów przejrzysz przy śniadaniu.",
    },
    {
      moment: "Po szkole",
      title: "Widzisz, co się zmieniło.",
      text: "O nowej ocenie i nieobecności dowiesz się z powiadomień. O zgodzie na wycieczkę przypomni ekran startowy.",
    },
    {
      moment: "Razem",
      title: "Kilka minut bez ekranu.",
      text: "Co tydzień czeka inny pomysł, a gdy jakiś przedmiot idzie trudniej, zwykle dotyczy właśnie jego. Wystarczą rzeczy, które macie w domu.",
    },
  ],
  example: {
    title: "Tabliczka mnożenia z klocków",
    prompt:
      "„Córka ćwiczy mnożenie i myli się przy 6\u00a0×\u00a07. Jak jej pomóc, kiedy w domu mamy tylko klocki?”",
    result: [
      "Ułóżcie sześć rzędów po siedem klocków i policzcie je razem.",
      "Zabierzcie jeden rząd i zapytaj, ile zostało.",
      "Niech córka ułoży własne działanie i wyjaśni je Tobie.",
    ],
  },
  benefits: [
    {
      icon: "HeartHandshake",
      title: "Wsparcie zamiast kontroli",
      text: "Widzisz, co dziecko ćwiczy i gdzie przyda się pomoc, bez porównań z klasą.",
    },
    {
      icon: "Leaf",
      title: "Spokój po lekcjach",
      text: "Wybierasz tematy powiadomień i godziny, w których telefon ma milczeć.",
    },
    {
      icon: "ShieldCheck",
      title: "Prywatność dziecka",
      text: "Znasz postępy i ukończone ćwiczenia, a treść rozmów z tutorem zostaje u dziecka.",
    },
  ],
  faq: [
    [
      "Czy muszę kupić abonament, żeby czytać wiadomości ze szkoły?",
      "Nie. Jeśli szkoła dziecka używa VovazEzozer, wystarczy konto, które od niej dostaniesz. Pakiet rodzinny to osobna, dobrowolna oferta do nauki w domu.",
    ],
    [
      "Czy mogę korzystać, gdy szkoła dziecka nie używa VovazEzozer?",
      "Tak. Założysz przestrzeń rodziny i konta dzieci, a w nich ćwiczenia, misje i tutora. Nie będzie tam ocen ani wiadomości ze szkoły.",
    ],
    [
      "Czy zobaczę całe rozmowy dziecka z AI?",
      "Nie. Zobaczysz ćwiczenia, misje i postępy. To Ty decydujesz jednak, czy dziecko może rozmawiać z tutorem, i możesz tę zgodę cofnąć.",
    ],
    [
      "Jak usprawiedliwić nieobecność?",
      "W aplikacji wybierasz dni i podajesz powód. Decyduje wychowawca lub dyrekcja, a Ty widzisz odpowiedź razem z komentarzem.",
    ],
    [
      "Mam kilkoro dzieci. Czy potrzebuję kilku kont?",
      "W jednej szkole wystarczy jedno konto: dziecko wybierasz na ekranie startowym. Jeśli dzieci chodzą do różnych szkół, każda z nich założy Ci osobne.",
    ],
  ],
  scope:
    "To, co widzisz, zależy od szkoły i od Twojego powiązania z dzieckiem. Pakiet rodzinny nie otwiera dziennika szkoły, która nie używa VovazEzozer.",
  cta: "Poznaj pakiet dla rodziny",
};
