/*
 * Supplies the full descriptions of the four features that pupils use themselves, keyed by the ids
 * of the cards in the group "Nauka ucznia". Each entry follows a pupil through the feature in
 * `steps`, then uses `control` for the rules and limits that parents and teachers should know, and
 * `availability` for where it works and whether AI is needed. The module has no state and no
 * functions; a reader takes an entry by its key.
 */
import type { FeatureDetails } from "./FeatureDetails";

/**
 * Take care with the number three under "sciezka-nauki", which has separate meanings: an exercise
 * has three stages, and three exercises solved without help raise the level. The matching card
 * adds that there are three levels. Changing one of these does not imply changing the others. The
 * conditions under "ai-tutor", with AI switched on by the school and consent given by a parent,
 * also appear under "uprawnienia" in management.ts, so a new rule has to be written in both
 * places. An entry that does not fit FeatureDetails fails to compile here, beside the text at
 * fault.
 */
export const pupils = {
  "ai-tutor": {
    detail:
      "Uczeń pisze, co sprawia mu trudność, a Velta pyta, tłumaczy i podsuwa pierwszy krok. Wynik zostaje do samodzielnego odkrycia. Za zgodą szkoły i rodzica można też zadać pytanie głosem albo pokazać zdjęcie zadania. Do rozmowy o zadaniu można później wrócić.",
    steps: [
      "Uczeń opisuje zadanie i miejsce, w którym utknął.",
      "Odpowiada na krótkie pytanie i robi pierwszy krok.",
      "Jeśli trzeba, prosi o następną wskazówkę.",
      "Ważne rzeczy sprawdza potem z nauczycielem.",
    ],
    control:
      "Rodzice i nauczyciele nie czytają tych rozmów. AI może się pomylić, o czym uczeń dowiaduje się od razu. Gdy dziecko pisze, że dzieje mu się coś złego, zobaczy, jak poprosić o pomoc dorosłego.",
    availability:
      "Tutor odpowiada w przeglądarce i w aplikacji na Androida, gdy szkoła włączy AI, a rodzic wyrazi zgodę. Szkoła może go wyłączyć w wybranych grupach wieku.",
  },
  "sciezka-nauki": {
    detail:
      "Dodawanie, odejmowanie, mnożenie i dzielenie, a do tego zegar i ułamki. Każde ćwiczenie ma trzy etapy: pomysł, krok pośredni i wynik. Po trzech rozwiązanych bez pomocy rośnie poziom. Przerwane zadanie czeka tam, gdzie uczeń je zostawił.",
    steps: [
      "Uczeń wybiera, co dziś poćwiczy.",
      "Zastanawia się, od czego wygodnie zacząć.",
      "Liczy krok po kroku, a w razie potrzeby prosi o wskazówkę.",
      "Kończy ćwiczenie i widzi, ile ma ich już za sobą.",
    ],
    control:
      "Wskazówka nie odbiera postępów, a wynik nie jest oceną szkolną. Rodzic widzi, co ćwiczyło dziecko, a nauczyciel, z czym klasa radzi sobie samodzielnie.",
    availability:
      "Ćwiczenia powstają bez AI, więc nie potrzebują klucza ani ustawień dostawcy. Uczeń rozwiąże je na komputerze i w telefonie.",
  },
  veltaquest: {
    detail:
      "Pięć krain prowadzi przez liczby, słowa, wiedzę o świecie, AI i bezpieczeństwo w sieci. Misja to krótka wyprawa z trzema zagadkami, a misje dla klasy ucznia są na początku. Za ukończenie każdej uczeń dostaje punkty doświadczenia, a odznaki doceniają wysiłek i wytrwałość.",
    steps: [
      "Uczeń wybiera krainę na mapie.",
      "Otwiera misję i rozwiązuje trzy zagadki.",
      "Po pomyłce dostaje wskazówkę i próbuje dalej.",
      "Zbiera punkty i rusza do następnej misji.",
    ],
    control:
      "Nie ma rankingu ani zakupów za prawdziwe pieniądze. Ukończenie misji zapisuje serwer, a punkty za każdą z nich przyznaje tylko raz.",
    availability:
      "Misje uzupełniają naukę i nie wpływają na oceny. Działają bez AI, w przeglądarce i w aplikacji na Androida.",
  },
  dazirodur: {
    detail:
      "Fałszywa promocja, prośba o kod z SMS-a, przykry komentarz: każda historia stawia ucznia przed wyborem i wyjaśnia, co z niego wynika. Obok można wkleić podejrzaną wiadomość i sprawdzić, co w niej ostrzega. Jej treść nie opuszcza urządzenia.",
    steps: [
      "Uczeń wybiera temat, na przykład hasła albo nieznajomych w sieci.",
      "Czyta krótką historię o życiu w sieci.",
      "Decyduje, co zrobią jej bohaterowie.",
      "Dowiaduje się, dlaczego ten wybór pomaga albo szkodzi.",
    ],
    control:
      "Wybory w historiach nie służą do oceniania dziecka. Brak ostrzeżeń nie dowodzi, że wiadomość jest bezpieczna, dlatego w razie wątpliwości warto pokazać ją dorosłemu.",
    availability:
      "W niebezpieczeństwie ćwiczenie nie zastąpi rozmowy z dorosłym ani numeru 112. Historie działają bez AI, na komputerze i w telefonie.",
  },
} satisfies Record<string, FeatureDetails>;
