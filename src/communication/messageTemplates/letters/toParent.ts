import { letter } from "./letter";

export const toParent = {
  "nieobecnosc-prosba": {
    title: "Prośba o usprawiedliwienie nieobecności",
    ...letter`
      Nieobecność {data}: {uczen}

      Dzień dobry,
      {uczen} ma w dzienniku nieusprawiedliwioną nieobecność z {data}.
      Czekam na usprawiedliwienie do {termin}. Jeśli to pomyłka, proszę dać mi znać.
      Pozdrawiam
      {nauczyciel}`,
  },
  "praca-domowa-brak": {
    title: "Brak pracy domowej",
    ...letter`
      Brakująca praca domowa: {uczen}, {przedmiot}

      Dzień dobry,
      {uczen} ma jeszcze do oddania pracę domową.
      Zadanie: {zadanie}
      Pracę można oddać do {termin}. Jeśli polecenie jest niejasne, chętnie je wyjaśnię.
      Pozdrawiam
      {nauczyciel}`,
  },
  "pochwala-rodzic": {
    title: "Pochwała dziecka",
    ...letter`
      Dobra wiadomość: {uczen}

      Dzień dobry,
      dziś piszę z prawdziwą przyjemnością: {uczen} zasługuje na pochwałę!
      Powód: {osiagniecie}.
      Proszę przekazać w domu moje gratulacje i dołożyć własne.
      Pozdrawiam serdecznie
      {nauczyciel}`,
  },
  "zachowanie-informacja": {
    title: "Informacja o zachowaniu ucznia",
    ...letter`
      Prośba o rozmowę w sprawie zachowania: {uczen}

      Szanowni Państwo,
      piszę w sprawie zdarzenia z {data}, w którym uczestniczyło Państwa dziecko.
      Opis sytuacji: {sytuacja}
      Proszę spokojnie wysłuchać dziecka i napisać mi, kiedy możemy porozmawiać.
      Z poważaniem
      {nauczyciel}`,
  },
  "zachowanie-postep": {
    title: "Poprawa zachowania ucznia",
    ...letter`
      Zmiana na lepsze: {uczen}

      Dzień dobry,
      widzę, jak bardzo stara się {uczen}, i chcę się tym z Państwem podzielić.
      Co się zmieniło: {zmiana}
      Taka zmiana wymaga wysiłku, dlatego tak ważne jest teraz dobre słowo w domu.
      Dziękuję za Państwa wsparcie!
      {nauczyciel}`,
  },
  "konsultacje-potwierdzenie": {
    title: "Potwierdzenie spotkania z rodzicem",
    ...letter`
      Potwierdzenie spotkania: {data}, godz. {godzina}

      Dzień dobry,
      potwierdzam nasze spotkanie {data} o {godzina} (sala {sala}).
      Porozmawiamy o tym, jak {uczen} radzi sobie w szkole i czego potrzebuje.
      Gdyby coś Państwu wypadło, proszę dać znać. Umówimy się na inny dzień.
      Do zobaczenia!
      {nauczyciel}`,
  },
  "zagrozenie-ocena-niedostateczna": {
    title: "Zagrożenie oceną niedostateczną",
    ...letter`
      Zagrożenie oceną niedostateczną: {uczen}, {przedmiot}

      Szanowni Państwo,
      {uczen} ma przewidywaną ocenę niedostateczną. Przedmiot: {przedmiot}.
      Do nadrobienia: {zakres}
      Ocenę można poprawić do {termin}. Proszę o pilną odpowiedź, a ustalimy, jak pomóc dziecku.
      Z poważaniem
      {nauczyciel}`,
  },
  "frekwencja-prosba-o-kontakt": {
    title: "Częste nieobecności: prośba o kontakt",
    ...letter`
      Częste nieobecności: {uczen}

      Szanowni Państwo,
      {uczen} często opuszcza lekcje. Niepokoi mnie liczba nieobecności od {od} do {do}.
      Chcę poznać ich przyczynę i pomóc, zanim urosną zaległości.
      Proszę napisać do {termin}, kiedy możemy porozmawiać.
      Z poważaniem
      {nauczyciel}`,
  },
};
