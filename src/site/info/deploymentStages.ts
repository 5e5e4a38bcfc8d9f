/** The stages from a first talk to everyday use: title and description. */
export const deploymentStages: readonly (readonly [title: string, text: string])[] = [
  [
    "Rozpoznanie potrzeb",
    "Ustalamy role, wielkość szkoły, dotychczasowe narzędzia i to, co warto wypróbować najpierw. Zastąpienie całego dziennika elektronicznego wymaga osobnej analizy obowiązków i danych.",
  ],
  [
    "Prezentacja na przykładowej szkole",
    "Pracownicy i rodziny oglądają prawdziwe ekrany przykładowej szkoły. Pokazujemy też to, czego brakuje, i to, co zależy od innych dostawców.",
  ],
  [
    "Uzgodnienie zasad",
    "W umowie zapisujemy, kto za co odpowiada, jak przetwarzamy dane i jak długo je przechowujemy. Ustalamy też zasady AI, wsparcie i plan na wypadek problemów.",
  ],
  [
    "Przygotowanie i test importu",
    "Przeglądamy format danych, konta oraz powiązania klas i rodzin. Podgląd importu sprawdza każdy wiersz, zanim cokolwiek zostanie zapisane.",
  ],
  [
    "Pilotaż ograniczonego zakresu",
    "Wybrana grupa pracuje w prawdziwych szkolnych sytuacjach. Mierzymy to, na co się umówiliśmy: poprawność, wygodę, jakość materiałów i obsługę błędów.",
  ],
  [
    "Odbiór i dalszy rozwój",
    "Rozszerzenie planujemy dopiero po odbiorze. Uzgadniamy osoby odpowiedzialne, aktualizacje i ciągłość pracy.",
  ],
];
