import { letter } from "./letter";

export const fromPupils = {
  "uczen-prosba-o-poprawe": {
    title: "Prośba o poprawę oceny",
    ...letter`
      Prośba o poprawę oceny: {przedmiot}, klasa {klasa}

      Dzień dobry,
      czy mogę poprawić ocenę z {data}?
      Powtarzam teraz cały ten materiał i mogę przyjść przed lekcjami albo po nich.
      Dziękuję
      {uczen}`,
  },
  "uczen-zalegly-sprawdzian": {
    title: "Zaległy sprawdzian",
    ...letter`
      Zaległy sprawdzian: {przedmiot}, klasa {klasa}

      Dzień dobry,
      nie było mnie na sprawdzianie {data} i chcę go napisać.
      Czy może to być {termin}? Jeśli nie, dostosuję się do innego dnia.
      Pozdrawiam
      {uczen}`,
  },
  "uczen-pytanie-o-zadanie": {
    title: "Pytanie o zadanie",
    ...letter`
      Pytanie o zadanie: {przedmiot}, klasa {klasa}

      Dzień dobry,
      mam kłopot z tym zadaniem: {zadanie}
      Moje pytanie: {pytanie}
      Wystarczy mi wskazówka, resztę spróbuję zrobić bez pomocy.
      Dziękuję
      {uczen}`,
  },
  "uczen-przedluzenie-terminu": {
    title: "Prośba o więcej czasu na pracę",
    ...letter`
      Prośba o więcej czasu: „{praca}”, klasa {klasa}

      Dzień dobry,
      czy mogę oddać pracę „{praca}” trochę później, do {termin}?
      Powód: {przyczyna}. To, co już mam, mogę pokazać w każdej chwili.
      Dziękuję za zrozumienie
      {uczen}`,
  },
  "uczen-material-po-nieobecnosci": {
    title: "Pytanie o materiał po nieobecności",
    ...letter`
      Zaległości po nieobecności: {przedmiot}, klasa {klasa}

      Dzień dobry,
      nie było mnie na lekcjach od {od} do {do} i chcę wszystko nadrobić.
      Notatki wezmę od kogoś z klasy. Które zadania mam zrobić najpierw?
      Pozdrawiam
      {uczen}`,
  },
  "uczen-prosba-o-konsultacje": {
    title: "Prośba o konsultacje",
    ...letter`
      Prośba o konsultacje: {przedmiot}, klasa {klasa}

      Dzień dobry,
      nie wszystko jeszcze rozumiem i proszę o pomoc.
      Z czym mam kłopot: {zakres}
      Czy mogę przyjść na konsultacje przed {termin}? Przygotuję pytania.
      Dziękuję
      {uczen}`,
  },
  "uczen-zgloszenie-do-konkursu": {
    title: "Zgłoszenie do konkursu",
    ...letter`
      Konkurs „{konkurs}”: zgłoszenie, klasa {klasa}

      Dzień dobry,
      bardzo chcę wziąć udział w konkursie „{konkurs}”. Proszę o dopisanie mnie do listy.
      Od czego najlepiej zacząć przygotowania?
      Pozdrawiam
      {uczen}`,
  },
  "uczen-propozycja-inicjatywy": {
    title: "Pomysł na szkolne wydarzenie",
    ...letter`
      Pomysł klasy {klasa}: {wydarzenie}

      Dzień dobry,
      mamy pomysł, który może ucieszyć całą szkołę: {wydarzenie}.
      Najlepszy dzień to {data}. Przygotowania i sprzątanie bierzemy na siebie.
      Czy możemy o tym porozmawiać?
      {uczen}`,
  },
  "uczen-prosba-o-rozmowe": {
    title: "Prośba o rozmowę",
    ...letter`
      Prośba o rozmowę

      Dzień dobry,
      mam sprawę, o której trudno mi pisać. Chcę spokojnie porozmawiać z kimś dorosłym.
      Czy znajdzie się dla mnie chwila, najlepiej po lekcjach i na osobności?
      {uczen}`,
  },
  "uczen-oddanie-pracy": {
    title: "Oddanie pracy",
    ...letter`
      Oddaję pracę „{praca}”, klasa {klasa}

      Dzień dobry,
      moja praca „{praca}” jest gotowa do sprawdzenia.
      Jeśli czegoś w niej brakuje, proszę o wskazówki. Zdążę ją poprawić do {termin}.
      Pozdrawiam
      {uczen}`,
  },
};
