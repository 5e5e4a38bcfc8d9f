/*
 * Gives the long descriptions of the five features teachers use to plan lessons, prepare material
 * and check work. Its keys match the ids of the cards in the group "Nauczanie", and each entry has
 * the same four parts: a paragraph, ordered steps, the rules and the availability. The entries
 * also lean on one another in meaning: material starts as a draft or a copy, the teacher approves
 * it, and an online test is then built from approved material. A change to one stage of that path
 * can therefore make another entry untrue.
 */
import type { FeatureDetails } from "./FeatureDetails";

/**
 * Several promises are repeated across entries and should stay in step. Both "generator-lekcji"
 * and "bank-pytan" have the teacher approve material before the class gets it, and
 * "sprawdziany-online" starts from approved material. Points and grades are kept apart too:
 * "zadania-ocenianie" says points do not become a grade by themselves, and "sprawdziany-online"
 * leaves the choice of grade to the teacher. The types check only the shape of an entry, so they
 * cannot notice when two texts disagree. The key order here is independent of the card order,
 * which the array in featureCards.ts sets.
 */
export const teaching = {
  "rozklady-lekcji": {
    detail:
      "Nauczyciel zaznacza gotowe tematy swojego przedmiotu i układa je w kolejności dla klasy. W rozkładzie zostają cele i liczba godzin, a każdy temat prowadzi do materiałów w bibliotece, zwykle ze scenariuszem lekcji. Zestawienie pokazuje, ile tematów ma już potwierdzoną lekcję w dzienniku.",
    steps: [
      "Wybierasz klasę i przedmiot, a potem zaznaczasz tematy.",
      "Ustalasz ich kolejność, cele i liczbę godzin.",
      "Planujesz temat w dzienniku razem ze scenariuszem lekcji.",
      "Po zajęciach zaznaczasz, że lekcja się odbyła.",
    ],
    control:
      "Sam rozkład nie tworzy lekcji i niczego nie potwierdza: realizację i godziny zatwierdza nauczyciel. Przy planowaniu lekcji z biblioteki system sprawdza, czy klasa, sala i prowadzący są wolni.",
    availability:
      "Biblioteka nie obejmuje całego programu nauczania, dlatego rozkład możesz też napisać od początku. Powstaje bez AI, w przeglądarce albo w aplikacji na Androida.",
  },
  "generator-lekcji": {
    detail:
      "Nauczyciel podaje rozdział, cele, czas i poziom klasy, a AI proponuje kartkówkę, kartę pracy, scenariusz albo prezentację. Arkusz ucznia, klucz i punktacja są osobno, więc każdą część można poprawić. Propozycja trafia do biblioteki jako szkic, którego uczniowie nie widzą.",
    steps: [
      "Opisujesz temat tak, jak koleżance z pokoju nauczycielskiego.",
      "Wybierasz rodzaj materiału, liczbę zadań i poziom.",
      "Sprawdzasz zadania i klucz, poprawiasz, co trzeba.",
      "Zatwierdzasz materiał i decydujesz, kiedy zobaczy go klasa.",
    ],
    control:
      "AI może się pomylić i niczego nie publikuje. Uczniowie zobaczą tylko to, co nauczyciel sprawdzi i udostępni. Do opisu nie wpisuj nazwisk, ocen ani diagnoz uczniów.",
    availability:
      "Na komputerze i w telefonie, gdy w szkole jest włączone AI. Edytor i gotowe zestawy działają także bez niego.",
  },
  "bank-pytan": {
    detail:
      "Kartkówkę lub sprawdzian znajdziesz według przedmiotu, klasy i trudności. Każdy gotowy zestaw ma klucz odpowiedzi, punktację i warianty A i B. Obok powstaje Twój własny bank: pytania, które się sprawdziły i z których ułożysz następną pracę.",
    steps: [
      "Szukasz zestawu według przedmiotu, poziomu i rodzaju pracy.",
      "Przeglądasz arkusz ucznia i klucz nauczyciela.",
      "Kopiujesz zestaw do swojej klasy i zmieniasz go po swojemu.",
      "Po zatwierdzeniu drukujesz go, pokazujesz na tablicy albo zadajesz.",
    ],
    control:
      "Kopia jest Twoja, a oryginał zostaje bez zmian. Warianty A i B mają te same pytania w innej kolejności. Własne pytania widzisz tylko Ty i dyrekcja szkoły.",
    availability:
      "Gotowe zestawy obejmują wybrane tematy, a nie cały program nauczania. Działają bez AI, na komputerze i w telefonie.",
  },
  "sprawdziany-online": {
    detail:
      "Nauczyciel wybiera zatwierdzony materiał i ustala, kiedy klasa może go rozwiązać. Odpowiedzi zapisują się na bieżąco, a czas liczy serwer, więc odświeżenie strony go nie cofnie. Punkty liczą się same, lecz uczniowie i rodzice widzą je dopiero wtedy, gdy nauczyciel udostępni wyniki.",
    steps: [
      "Wybierasz materiał, godziny otwarcia i czas na rozwiązanie.",
      "Uczniowie zaczynają w tym oknie i widzą, ile czasu zostało.",
      "Przeglądasz punkty i udostępniasz wyniki klasie.",
      "Jeśli chcesz, wybierasz ocenę, która trafi do dziennika.",
    ],
    control:
      "Skala szkoły podpowiada stopień, ale wybiera go nauczyciel. Pytania zostają zapisane w chwili planowania, więc późniejsza poprawka materiału nie zmienia sprawdzianu.",
    availability:
      "Na komputerze, tablecie i w telefonie, bez AI. Potrzebne jest połączenie z internetem. Online rozwiązuje się pytania wyboru, a zadania otwarte sprawdzasz osobno.",
  },
  "zadania-ocenianie": {
    detail:
      "Uczeń czyta polecenie, oddaje odpowiedź, a po sprawdzeniu wraca do komentarza. Nauczyciel ma przed sobą całą klasę: widzi, kto oddał pracę, kto czeka na informację zwrotną, a od kogo pracy jeszcze nie ma. Termin widzą też rodzice.",
    steps: [
      "Zapisujesz polecenie, termin i liczbę punktów.",
      "Uczeń pisze odpowiedź i oddaje ją w aplikacji.",
      "Przyznajesz punkty i piszesz, co się udało, a co poprawić.",
      "Jeśli praca tego potrzebuje, otwierasz ją ponownie do poprawy.",
    ],
    control:
      "Prace czyta i punktuje nauczyciel. AI może najwyżej zaproponować kryteria na podstawie polecenia. Punkty same nie zamieniają się w ocenę w dzienniku.",
    availability:
      "Odpowiedź ma postać tekstu, a rysunek czy model uczeń pokazuje na lekcji. Prace oddaje się i sprawdza w przeglądarce albo w aplikacji na Androida, także bez AI.",
  },
} satisfies Record<string, FeatureDetails>;
