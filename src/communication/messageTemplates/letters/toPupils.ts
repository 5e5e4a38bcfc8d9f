import { letter } from "./letter";

export const toPupils = {
  "sprawdzian-zapowiedz-uczniowie": {
    title: "Zapowiedź sprawdzianu dla uczniów",
    ...letter`
      Sprawdzian {data}: {przedmiot}

      Dzień dobry, klaso {klasa}!
      Zbliża się sprawdzian: {przedmiot}, {data}.
      Zakres: {zakres}
      Powtarzajcie codziennie po trochu, a pytania przynieście na lekcję. Powodzenia!
      {nauczyciel}`,
  },
  "kartkowka-wyniki": {
    title: "Wyniki kartkówki",
    ...letter`
      Oceny z kartkówki: {przedmiot}

      Dzień dobry!
      Ostatnia kartkówka jest już sprawdzona, a oceny czekają w dzienniku.
      Na najbliższej lekcji rozwiążemy razem zadania, które sprawiły najwięcej kłopotu.
      Kto chce poprawić ocenę, niech zgłosi się do {termin}.
      {nauczyciel}`,
  },
  zastepstwo: {
    title: "Zastępstwo",
    ...letter`
      Zastępstwo {data}: {przedmiot}

      Dzień dobry!
      Mamy zastępstwo: {data}, lekcja nr {lekcja}. Zajęcia poprowadzi {zastepca}.
      Przynieście podręczniki i zeszyty, bo to będzie zwykła lekcja.
      {nauczyciel}`,
  },
  "zajecia-wyrownawcze": {
    title: "Zaproszenie na zajęcia wyrównawcze",
    ...letter`
      Zajęcia wyrównawcze: {przedmiot}, {data}

      Cześć!
      Coś z ostatnich lekcji jest jeszcze niejasne? Przyjdźcie na zajęcia wyrównawcze!
      Spotykamy się {data} o {godzina} (sala {sala}).
      Weźcie zeszyt i swoje pytania. Zaczniemy od tego, co sprawia Wam największy kłopot.
      {nauczyciel}`,
  },
  "projekt-informacja": {
    title: "Nowy projekt dla klasy",
    ...letter`
      Projekt „{praca}”: oddajemy do {termin}

      Cześć!
      Zaczynamy nowy projekt: „{praca}”. Liczę na Wasze pomysły!
      Co trzeba zrobić: {zadanie}
      Na gotowe prace czekam do {termin}. Pierwsze pomysły możecie pokazać mi wcześniej.
      {nauczyciel}`,
  },
  "lektura-przypomnienie": {
    title: "Przypomnienie o lekturze",
    ...letter`
      Lektura „{lektura}”: czytamy do {termin}

      Cześć!
      Przypominam o lekturze „{lektura}”. Przeczytajcie ją do {termin}.
      Zaznaczajcie miejsca, które Was rozbawią, wzruszą albo zezłoszczą. Od nich zaczniemy rozmowę.
      Miłego czytania!
      {nauczyciel}`,
  },
  "poprawa-zaproszenie": {
    title: "Zaproszenie na poprawę oceny",
    ...letter`
      Poprawa oceny: {przedmiot}, {data}

      Cześć!
      Możesz poprawić ocenę! Zapraszam {data} o {godzina} (sala {sala}).
      Do powtórzenia: {zakres}
      Jeśli wcześniej chcesz coś przećwiczyć, napisz do mnie. Dasz radę!
      {nauczyciel}`,
  },
  "pochwala-uczen": {
    title: "Pochwała dla ucznia",
    ...letter`
      Gratulacje: {osiagniecie}

      Cześć!
      Masz prawdziwy powód do dumy: {osiagniecie}.
      Widzę, ile pracy w to wkładasz, i bardzo mnie to cieszy. Tak trzymaj!
      {nauczyciel}`,
  },
};
