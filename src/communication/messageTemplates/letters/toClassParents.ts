import { letter } from "./letter";

export const toClassParents = {
  "wywiadowka-zaproszenie": {
    title: "Zaproszenie na wywiadówkę",
    ...letter`
      Wywiadówka klasy {klasa}, {data}

      Szanowni Państwo,
      zapraszam na wywiadówkę klasy {klasa}: {data}, godz. {godzina}, sala {sala}.
      Tematy spotkania: {tematy}
      Po części wspólnej chętnie porozmawiam z każdym z Państwa osobno.
      Z poważaniem
      {nauczyciel}`,
  },
  "wywiadowka-przypomnienie": {
    title: "Przypomnienie o wywiadówce",
    ...letter`
      Przypomnienie: wywiadówka {data}, godz. {godzina}

      Dzień dobry,
      przypominam o wywiadówce klasy {klasa}. Czekam na Państwa {data} o {godzina} (sala {sala}).
      Jeśli nie mogą Państwo przyjść, proszę o wiadomość. Znajdziemy inną porę na rozmowę.
      Do zobaczenia!
      {nauczyciel}`,
  },
  "zebranie-podsumowanie": {
    title: "Podsumowanie zebrania z rodzicami",
    ...letter`
      Zebranie klasy {klasa}: o czym rozmawialiśmy

      Szanowni Państwo,
      dziękuję wszystkim, którzy przyszli na zebranie. Nieobecnym przekazuję, co omówiliśmy.
      Tematy: {tematy}
      Uwagi do ustaleń proszę przesłać do {termin}.
      Z poważaniem
      {nauczyciel}`,
  },
  "praca-domowa-informacja": {
    title: "Informacja o pracy domowej",
    ...letter`
      Praca domowa: {przedmiot}, do {termin}

      Dzień dobry,
      klasa {klasa} dostała pracę domową na {termin}.
      Zadanie: {zadanie}
      Proszę zachęcić dziecko, żeby pracowało samodzielnie. Jeśli utknie, pomogę mu na lekcji.
      Pozdrawiam
      {nauczyciel}`,
  },
  "sprawdzian-zapowiedz-rodzice": {
    title: "Zapowiedź sprawdzianu dla rodziców",
    ...letter`
      Sprawdzian w klasie {klasa}: {przedmiot}, {data}

      Szanowni Państwo,
      klasa {klasa} pisze sprawdzian {data}. Przedmiot: {przedmiot}.
      Zakres: {zakres}
      Najlepiej powtarzać po trochu przez kilka dni. Trudniejsze zagadnienia omówimy na lekcji.
      Z poważaniem
      {nauczyciel}`,
  },
  "wycieczka-zgoda": {
    title: "Prośba o zgodę na wycieczkę",
    ...letter`
      Wycieczka klasy {klasa}: zgoda potrzebna do {termin}

      Szanowni Państwo,
      klasa {klasa} wybiera się na wycieczkę. Cel: {miejsce}, data: {data}.
      Wracamy około {powrot}. Koszt: {koszt}.
      Proszę odpisać do {termin}, czy zgadzają się Państwo na udział dziecka.
      Z poważaniem
      {nauczyciel}`,
  },
  "wycieczka-przypomnienie": {
    title: "Przypomnienie przed wycieczką",
    ...letter`
      Wycieczka {data}: co spakować i o której zbiórka

      Drodzy Rodzice,
      przed nami wycieczka: {miejsce}! Zbiórka {data} o {godzina}, powrót około {powrot}.
      Do plecaka: {przybory}
      Gdyby dziecko zachorowało, proszę napisać do mnie jeszcze przed zbiórką.
      Pozdrawiam serdecznie
      {nauczyciel}`,
  },
  "zgoda-wizerunek": {
    title: "Zgoda na publikację zdjęć dziecka",
    ...letter`
      Zdjęcia klasy {klasa}: prośba o decyzję do {termin}

      Szanowni Państwo,
      na stronie szkoły pokazujemy zdjęcia z życia klas. Czy może się na nich znaleźć Państwa dziecko?
      Proszę odpisać „tak” lub „nie” do {termin}.
      Zgoda jest dobrowolna i można ją zawsze wycofać. Bez niej nie opublikujemy zdjęć dziecka.
      Z poważaniem
      {nauczyciel}`,
  },
  "zgoda-zajecia-dodatkowe": {
    title: "Zgoda na zajęcia dodatkowe",
    ...letter`
      Zajęcia „{zajecia}”: zgoda do {termin}

      Dzień dobry,
      w naszej szkole zaczynają się zajęcia dodatkowe „{zajecia}”.
      Pierwsze spotkanie: {data}, godz. {godzina}, sala {sala}.
      Jeśli dziecko chce na nie chodzić, proszę odpisać „zgadzam się” do {termin}.
      Pozdrawiam
      {nauczyciel}`,
  },
  "zmiana-planu": {
    title: "Zmiana planu lekcji",
    ...letter`
      Klasa {klasa}: zmiana planu lekcji, {data}

      Dzień dobry,
      klasa {klasa} będzie miała {data} inny plan lekcji.
      Co się zmienia: {zmiana}
      Proszę pamiętać o tym przy pakowaniu plecaka i odbieraniu dziecka ze szkoły.
      Pozdrawiam
      {nauczyciel}`,
  },
  "pochwala-klasa": {
    title: "Pochwała dla całej klasy",
    ...letter`
      Brawa dla klasy {klasa}!

      Drodzy Rodzice,
      klasa {klasa} ma powód do dumy: {osiagniecie}.
      Proszę zapytać dzieci, jak im się to udało. Opowiedzą o tym lepiej niż ja!
      Serdecznie gratuluję całej klasie!
      {nauczyciel}`,
  },
  "wszawica-informacja": {
    title: "Wszawica w klasie",
    ...letter`
      Klasa {klasa}: proszę dziś sprawdzić włosy dziecka

      Szanowni Państwo,
      w klasie {klasa} pojawiła się wszawica. Może spotkać każdego i nie świadczy o braku higieny.
      Proszę jeszcze dziś dokładnie obejrzeć włosy dziecka i pozostałych domowników.
      Jeśli znajdą Państwo wszy lub gnidy, odpowiedni preparat poleci farmaceuta.
      Z poważaniem
      {nauczyciel}`,
  },
  "choroba-zakazna": {
    title: "Choroba zakaźna w klasie",
    ...letter`
      Choroba zakaźna w klasie {klasa}: {choroba}

      Szanowni Państwo,
      w klasie {klasa} wystąpiła choroba zakaźna: {choroba}.
      Proszę w najbliższych dniach uważnie obserwować, jak czuje się dziecko.
      Przy pierwszych objawach proszę zostawić je w domu, poradzić się lekarza i zawiadomić szkołę.
      Z poważaniem
      {dyrektor}`,
  },
  "slubowanie-klas-pierwszych": {
    title: "Ślubowanie klas pierwszych",
    ...letter`
      Ślubowanie klasy {klasa}, {data}

      Drodzy Rodzice,
      przed klasą {klasa} wielka chwila: ślubowanie! Zapraszam {data} o {godzina}.
      Miejsce: {miejsce}
      Dzieci przychodzą kwadrans wcześniej, w strojach galowych. Warto zabrać aparat i chusteczki!
      Do zobaczenia!
      {nauczyciel}`,
  },
  "konsultacje-zaproszenie": {
    title: "Zaproszenie na konsultacje",
    ...letter`
      Konsultacje dla rodziców klasy {klasa}, {data}

      Szanowni Państwo,
      zapraszam na indywidualne rozmowy o postępach dzieci: {data}, od godz. {godzina}, sala {sala}.
      Proszę odpisać, która pora najbardziej Państwu odpowiada. Potwierdzę godzinę spotkania.
      Z poważaniem
      {nauczyciel}`,
  },
  "bezpieczenstwo-w-sieci": {
    title: "Rozmowa o bezpieczeństwie w sieci",
    ...letter`
      Klasa {klasa}: porozmawiajmy o internecie

      Drodzy Rodzice,
      rozmawiamy z klasą {klasa} o bezpieczeństwie w sieci. Temat ostatniej lekcji: {temat}.
      Proszę zapytać dziecko, z kim pisze w internecie i czy coś je tam zmartwiło.
      Warto też ustalić w domu zasadę: o przykrej wiadomości od razu mówimy dorosłemu.
      Pozdrawiam serdecznie
      {nauczyciel}`,
  },
  "przybory-lista": {
    title: "Lista potrzebnych przyborów",
    ...letter`
      Przybory dla klasy {klasa}: {przedmiot}, na {termin}

      Dzień dobry,
      proszę, aby dziecko przyniosło {termin} kilka rzeczy na lekcję.
      Lista: {przybory}
      Jeśli czegoś nie uda się kupić, proszę napisać do mnie. Pożyczymy to w szkole.
      Pozdrawiam
      {nauczyciel}`,
  },
  "egzamin-osmoklasisty-informacja": {
    title: "Egzamin ósmoklasisty: co trzeba wiedzieć",
    ...letter`
      Egzamin ósmoklasisty: {przedmiot}, {data}

      Szanowni Państwo,
      egzamin ósmoklasisty rozpocznie się {data} o {godzina}. Przedmiot: {przedmiot}.
      Proszę, aby uczniowie przyszli pół godziny wcześniej, wyspani i po śniadaniu.
      Potrzebne są legitymacja i długopis z czarnym tuszem. Telefony zostają poza salą.
      Z poważaniem
      {dyrektor}`,
  },
  "fotograf-szkolny": {
    title: "Wizyta fotografa w szkole",
    ...letter`
      Fotograf w klasie {klasa}, {data}

      Dzień dobry,
      do klasy {klasa} przyjdzie fotograf. Dzień zdjęć: {data}.
      Komplet zdjęć kosztuje {koszt}, a zakup jest dobrowolny.
      Jeśli nie chcą Państwo, żeby dziecko było fotografowane, proszę mi o tym wcześniej napisać.
      Pozdrawiam
      {nauczyciel}`,
  },
  "przewidywane-oceny-informacja": {
    title: "Informacja o przewidywanych ocenach",
    ...letter`
      Przewidywane oceny klasy {klasa}: proszę sprawdzić

      Szanowni Państwo,
      w dzienniku są już przewidywane oceny klasy {klasa}.
      Proszę zapoznać się z nimi i potwierdzić to w dzienniku do {termin}.
      Nie są to jeszcze oceny ostateczne. O możliwość poprawy proszę pytać nauczyciela przedmiotu.
      Z poważaniem
      {nauczyciel}`,
  },
  "stroj-galowy": {
    title: "Prośba o strój galowy",
    ...letter`
      Strój galowy: {data}

      Dzień dobry,
      w szkole szykuje się uroczystość: {wydarzenie}, {data}.
      Proszę, aby tego dnia dzieci przyszły odświętnie ubrane.
      Strój: {stroj}
      Pozdrawiam
      {nauczyciel}`,
  },
  "dobrowolna-wplata": {
    title: "Prośba o dobrowolną wpłatę",
    ...letter`
      Dobrowolna wpłata: {wydarzenie}, do {termin}

      Drodzy Rodzice,
      klasa {klasa} zbiera na wspólny cel: {wydarzenie}. Proponowana kwota to {koszt}.
      Wpłaty przyjmuje skarbnik klasy do {termin}.
      Wpłata jest dobrowolna, a udział weźmie każde dziecko.
      Dziękuję za każdą pomoc!
      {nauczyciel}`,
  },
  "wyjscie-poza-szkole": {
    title: "Wyjście poza szkołę",
    ...letter`
      Wyjście klasy {klasa}: {miejsce}, {data}

      Dzień dobry,
      część lekcji odbędzie się poza szkołą. Dokąd idziemy: {miejsce}.
      Wychodzimy {data} o {godzina}, wracamy o {powrot}.
      Czy dziecko może iść z nami? Wystarczy krótka odpowiedź. Kto zostaje, ma opiekę w szkole.
      Pozdrawiam
      {nauczyciel}`,
  },
  "przypomnienie-o-zgodach": {
    title: "Przypomnienie o brakujących zgodach",
    ...letter`
      Czekam na Państwa decyzję: {dokument}

      Dzień dobry,
      od części rodziców klasy {klasa} nie mam jeszcze odpowiedzi. Dokument: {dokument}.
      Proszę o decyzję do {termin}, także wtedy, gdy brzmi „nie”.
      Kto już odpowiedział, może pominąć to przypomnienie.
      Dziękuję i pozdrawiam
      {nauczyciel}`,
  },
};
