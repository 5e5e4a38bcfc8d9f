import { letter } from "./letter";

export const fromParents = {
  "usprawiedliwienie-od-rodzica": {
    title: "Usprawiedliwienie nieobecności",
    ...letter`
      Usprawiedliwienie nieobecności: {uczen}, klasa {klasa}

      Dzień dobry,
      proszę o usprawiedliwienie nieobecności mojego dziecka od {od} do {do}.
      Powód: {przyczyna}.
      Z poważaniem
      {rodzic}`,
  },
  "zwolnienie-z-lekcji": {
    title: "Zwolnienie z lekcji",
    ...letter`
      Zwolnienie z lekcji {data}: {uczen}, klasa {klasa}

      Dzień dobry,
      proszę o zwolnienie mojego dziecka z lekcji {data} od godz. {godzina}. Powód: {przyczyna}.
      Do szkoły przyjdzie po nie {odbierajacy}.
      Z poważaniem
      {rodzic}`,
  },
  "odbior-dziecka-zmiana": {
    title: "Zmiana osoby odbierającej dziecko",
    ...letter`
      Odbiór dziecka {data}: {uczen}, klasa {klasa}

      Dzień dobry,
      po lekcjach {data} moje dziecko odbierze {odbierajacy}.
      Upoważniam tę osobę do odbioru. Proszę sprawdzić jej dokument i powiadomić świetlicę.
      Dziękuję
      {rodzic}`,
  },
  "rodzic-prosba-o-spotkanie": {
    title: "Prośba o spotkanie z nauczycielem",
    ...letter`
      Prośba o spotkanie: {uczen}, klasa {klasa}

      Dzień dobry,
      proszę o spotkanie w sprawie mojego dziecka.
      Tematy, które chcę poruszyć: {tematy}
      Dostosuję się do proponowanej godziny. Może to być też rozmowa telefoniczna.
      Dziękuję i pozdrawiam
      {rodzic}`,
  },
  "rodzic-planowana-nieobecnosc": {
    title: "Planowana nieobecność dziecka",
    ...letter`
      Planowana nieobecność: {uczen}, klasa {klasa}

      Dzień dobry,
      {uczen} nie przyjdzie do szkoły od {od} do {do}. Powód: {przyczyna}.
      Proszę o usprawiedliwienie tych dni. Chętnie dowiem się, co warto w tym czasie przerobić.
      Pozdrawiam
      {rodzic}`,
  },
  "rodzic-spoznienie": {
    title: "Spóźnienie dziecka",
    ...letter`
      Spóźnienie: {uczen}, klasa {klasa}

      Dzień dobry,
      {uczen} dotrze dziś do szkoły około {godzina}. Powód: {przyczyna}.
      Proszę usprawiedliwić to spóźnienie.
      Dziękuję
      {rodzic}`,
  },
  "rodzic-zwolnienie-z-cwiczen": {
    title: "Zwolnienie z ćwiczeń na WF-ie",
    ...letter`
      Zwolnienie z ćwiczeń na WF-ie: {uczen}, klasa {klasa}

      Szanowni Państwo,
      proszę o zwolnienie mojego dziecka z ćwiczeń na WF-ie od {od} do {do}.
      Powód: {przyczyna}. Jeśli potrzebne jest zaświadczenie lekarskie, dostarczę je.
      {uczen} będzie na lekcjach, ale nie może się forsować.
      Z poważaniem
      {rodzic}`,
  },
  "rodzic-informacja-o-zdrowiu": {
    title: "Ważna informacja o zdrowiu dziecka",
    ...letter`
      Ważna informacja o zdrowiu: {uczen}, klasa {klasa}

      Szanowni Państwo,
      chcę, aby nauczyciele wiedzieli o ważnej sprawie, która dotyczy zdrowia mojego dziecka.
      {sytuacja}
      Proszę przekazać to tylko osobom, które opiekują się dzieckiem w szkole.
      Z poważaniem
      {rodzic}`,
  },
  "rodzic-material-po-nieobecnosci": {
    title: "Pytanie o zaległy materiał",
    ...letter`
      Co nadrobić po nieobecności: {uczen}, {przedmiot}

      Dzień dobry,
      {uczen} wraca do szkoły i chce nadrobić zaległości.
      Które tematy i zadania są najważniejsze? Czy zbliża się jakiś sprawdzian?
      Dziękuję za pomoc
      {rodzic}`,
  },
  "rodzic-pytanie-o-ocene": {
    title: "Pytanie o ocenę dziecka",
    ...letter`
      Pytanie o ocenę: {uczen}, {przedmiot}

      Dzień dobry,
      proszę o kilka słów na temat oceny, którą {uczen} ma z {data}.
      Co poszło dobrze, a nad czym warto popracować w domu? Czy ocenę można poprawić?
      Dziękuję i pozdrawiam
      {rodzic}`,
  },
  "rodzic-potwierdzenie-wycieczki": {
    title: "Zgoda rodzica na udział w wycieczce",
    ...letter`
      Zgoda na wycieczkę {data}: {uczen}, klasa {klasa}

      Dzień dobry,
      zgadzam się na udział mojego dziecka w wycieczce. Cel: {miejsce}.
      {uczen} nie może się już doczekać! W dniu wyjazdu będę pod telefonem.
      Pozdrawiam serdecznie
      {rodzic}`,
  },
  "rodzic-rezygnacja-z-wycieczki": {
    title: "Rezygnacja z wycieczki",
    ...letter`
      Rezygnacja z wycieczki ({miejsce}): {uczen}, klasa {klasa}

      Dzień dobry,
      niestety {uczen} nie pojedzie z klasą na wycieczkę. Powód: {przyczyna}.
      Czy możliwy jest zwrot wpłaty? Na które lekcje dziecko ma przyjść tego dnia?
      Pozdrawiam
      {rodzic}`,
  },
  "rodzic-zgloszenie-niepokojacej-sytuacji": {
    title: "Zgłoszenie niepokojącej sytuacji",
    ...letter`
      Pilna sprawa: {uczen}, klasa {klasa}

      Szanowni Państwo,
      zgłaszam sytuację z {data}, która bardzo mnie niepokoi.
      Co się wydarzyło: {sytuacja}
      Proszę o szybki kontakt i informację, jak szkoła zadba o bezpieczeństwo dzieci.
      Z poważaniem
      {rodzic}`,
  },
  "rodzic-zmiana-danych": {
    title: "Zmiana danych kontaktowych",
    ...letter`
      Zmiana danych: {uczen}, klasa {klasa}

      Szanowni Państwo,
      zmieniły się nasze dane. Proszę poprawić je w dokumentach szkoły.
      Nowe dane: {zmiana}
      Proszę o krótkie potwierdzenie.
      Z poważaniem
      {rodzic}`,
  },
  "rodzic-prosba-o-zaswiadczenie": {
    title: "Prośba o zaświadczenie lub inny dokument",
    ...letter`
      Prośba o dokument: {uczen}, klasa {klasa}

      Szanowni Państwo,
      proszę o przygotowanie dokumentu: {dokument}.
      Jest mi potrzebny do {termin}. Proszę o wiadomość, kiedy mogę go odebrać w sekretariacie.
      Z poważaniem
      {rodzic}`,
  },
  "rodzic-zapis-na-zajecia": {
    title: "Zapis dziecka na zajęcia dodatkowe",
    ...letter`
      Zapis na zajęcia „{zajecia}”: {uczen}, klasa {klasa}

      Dzień dobry,
      {uczen} bardzo chce chodzić na zajęcia „{zajecia}” i ma na to moją zgodę.
      Czy są jeszcze wolne miejsca? I co trzeba zabrać na pierwsze spotkanie?
      Pozdrawiam serdecznie
      {rodzic}`,
  },
  "rodzic-swietlica": {
    title: "Zapis dziecka do świetlicy",
    ...letter`
      Świetlica od {od}: {uczen}, klasa {klasa}

      Dzień dobry,
      proszę o zapisanie mojego dziecka do świetlicy od {od}. Godziny: {swietlica}.
      Po zajęciach będzie je odbierać {odbierajacy}.
      Jeśli trzeba wypełnić kartę zgłoszenia, proszę o wiadomość.
      Dziękuję
      {rodzic}`,
  },
  "rodzic-podziekowanie": {
    title: "Podziękowanie dla nauczycieli",
    ...letter`
      Dziękujemy z całego serca

      Dzień dobry,
      {uczen} coraz chętniej chodzi do szkoły i wiemy, ile w tym Państwa zasługi.
      Dziękujemy za cierpliwość, uśmiech i dobre słowo, które przychodzi w samą porę.
      Wszystkiego dobrego!
      {rodzic}`,
  },
  "rodzic-nieobecnosc-na-zebraniu": {
    title: "Nieobecność rodzica na zebraniu",
    ...letter`
      Nie mogę przyjść na zebranie {data}

      Dzień dobry,
      niestety nie mogę być na zebraniu klasy {klasa}. Proszę o kilka słów podsumowania.
      Chcę też wiedzieć, jak radzi sobie {uczen} i czy mam coś podpisać.
      Dziękuję i pozdrawiam
      {rodzic}`,
  },
  "rodzic-prosba-o-kontakt-specjalisty": {
    title: "Prośba o rozmowę z pedagogiem lub psychologiem",
    ...letter`
      Prośba o rozmowę ze specjalistą: {uczen}, klasa {klasa}

      Dzień dobry,
      {uczen} potrzebuje teraz wsparcia. Proszę o rozmowę z pedagogiem lub psychologiem.
      Co nas martwi: {sytuacja}
      Możemy spotkać się w szkole albo porozmawiać przez telefon. Proszę o dyskrecję.
      Dziękuję
      {rodzic}`,
  },
};
