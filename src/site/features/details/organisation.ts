/*
 * Describes at length the five features for a school's daily and yearly routine, from the lesson
 * log and attendance to closing the year. The keys equal the ids of the five cards whose group is
 * "Organizacja", so a card's id is enough to find its entry. For example, the card "frekwencja"
 * promises that a parent can send an absence note by phone, and the entry "frekwencja" explains
 * who decides on it and what accepting it changes. Nothing is computed here, so card and entry
 * agree only as long as both texts are edited together.
 */
import type { FeatureDetails } from "./FeatureDetails";

/**
 * The `steps` arrays are ordered, and their sentences depend on that order. Under
 * "plan-zastepstwa" the second step skips days with clashes and the third saves the lessons, which
 * fits the `control` text saying that a series with clashes is not saved; swapping the two would
 * contradict it. The limit of 90 days there is only wording, not a value that code reads. Keys
 * with a hyphen need quotes, while `dziennik` and `frekwencja` are valid identifiers and go
 * without. Repeating a key is a compile error, so one entry cannot silently replace another.
 */
export const organisation = {
  "rok-szkolny": {
    detail:
      "Dyrekcja widzi, które klasy mają opublikowaną klasyfikację roczną i którym uczniom brakuje decyzji o promocji. Gdy wszystko jest gotowe, zamknięcie roku zapisuje dziennik, frekwencję, oceny i decyzje w jednym pakiecie z sumą kontrolną. Wydane świadectwa szkoła wpisuje do rejestru.",
    steps: [
      "Wskazujesz opublikowaną klasyfikację roczną każdej klasy.",
      "Wpisujesz decyzję o promocji każdego ucznia i jej uzasadnienie.",
      "Zamykasz rok i pobierasz pakiet archiwalny.",
      "Rejestrujesz wydane dokumenty i układasz klasy na nowy rok.",
    ],
    control:
      "O promocji decyduje człowiek, nigdy średnia ani AI. Zamknięcie blokuje dziennik tego roku. Korektę może otworzyć tylko dyrekcja, podając powód, a wcześniejsze pakiety pozostają nienaruszone.",
    availability:
      "Działa bez AI, najwygodniej na komputerze. Pakiet i rejestr nie zastępują urzędowych druków, podpisów ani archiwizacji wymaganej przepisami.",
  },
  "wycieczki-zgody": {
    detail:
      "Organizator opisuje plan, koszt i termin odpowiedzi. Opiekun wyraża zgodę albo odmawia, osobno dla każdego dziecka. Gdy plan się zmieni, powstaje nowa wersja i wcześniejsze zgody trzeba potwierdzić jeszcze raz. Nauczyciel cały czas widzi, na czyją decyzję czeka.",
    steps: [
      "Organizator zapisuje plan wyjazdu i wybiera klasę.",
      "Rodzic czyta plan i warunki, a potem podejmuje decyzję.",
      "Gdy plan się zmieni, rodzic potwierdza zgodę jeszcze raz.",
      "Przed wyjazdem organizator pobiera listę uczestników w pliku CSV.",
    ],
    control:
      "Brak odpowiedzi nie oznacza zgody. Zgodę można wycofać aż do wyjazdu, a historia pokazuje, której wersji planu dotyczyła każda decyzja.",
    availability:
      "Rodzic odpowie z telefonu albo komputera, bez AI. Aplikacja nie przyjmuje wpłat za wyjazd: sposób rozliczenia ustala szkoła.",
  },
  dziennik: {
    detail:
      "Nauczyciel zapisuje temat lekcji i oceny z krótkim komentarzem. Jedna tabela zbiera oceny bieżące, przewidywane i końcowe całej klasy, dla wybranego przedmiotu i okresu. Uczeń widzi swoje oceny, a rodzic oceny swoich dzieci, razem z wagą i informacją zwrotną.",
    steps: [
      "Wybierasz klasę, przedmiot i okres.",
      "Dodajesz ocenę, jej wagę i krótką informację zwrotną.",
      "Poprawę łączysz z oceną, której dotyczy.",
      "Rodzic potwierdza, że zna ocenę przewidywaną.",
    ],
    control:
      "Średnia tylko pomaga, a ocenę końcową wystawia nauczyciel. Każda zmiana wpisu zostaje w historii razem z autorem i datą.",
    availability:
      "Zanim VovazEzozer zastąpi obecny dziennik elektroniczny szkoły, trzeba sprawdzić jej procedury, dokumenty i przeniesienie danych. Oceny i tematy wpiszesz na komputerze lub w telefonie, bez AI.",
  },
  "plan-zastepstwa": {
    detail:
      "Powtarzające się lekcje planujesz w jednym formularzu, z pominięciem świąt i wyjazdów. Zanim je zapiszesz, zobaczysz dni, w których klasa, nauczyciel lub sala są zajęte. Zastępstwo, inna sala albo odwołana lekcja od razu pojawiają się w planie tygodnia uczniów, rodziców i nauczycieli.",
    steps: [
      "Podajesz dni tygodnia, godziny i okres do 90 dni.",
      "W podglądzie pomijasz dni wolne i te z kolizją.",
      "Zapisujesz wszystkie lekcje naraz.",
      "Gdy ktoś zachoruje, dyrekcja wyznacza zastępstwo lub odwołuje lekcję.",
    ],
    control:
      "System nie układa planu za szkołę. Pokazuje kolizje i nie zapisze cyklu, który je ma, a wybór zostawia ludziom.",
    availability:
      "System szuka kolizji wśród lekcji zapisanych w VovazEzozer, bez AI. Plan otworzysz w przeglądarce i w aplikacji na Androida.",
  },
  frekwencja: {
    detail:
      "Na lekcji nauczyciel zaznacza obecność całej klasy i zapisuje ją jednym przyciskiem. Rodzic widzi nieobecność dziecka i prosi o usprawiedliwienie wybranych dni. Wniosek przyjmuje lub odrzuca wychowawca albo dyrekcja, a rodzic dostaje odpowiedź.",
    steps: [
      "Otwierasz lekcję i zaznaczasz, kogo na niej nie ma.",
      "Zapisujesz listę całej klasy.",
      "Rodzic wskazuje dni i podaje powód nieobecności.",
      "Wychowawca czyta wniosek i podejmuje decyzję.",
    ],
    control:
      "O każdym wniosku decyduje człowiek. Przyjęcie zmienia tylko nieobecności tego ucznia w podanych dniach, a spóźnienia i zwolnienia zostawia bez zmian.",
    availability:
      "Na komputerze listę wypełnisz z samej klawiatury, na telefonie dotykiem. Działa bez AI, wymaga połączenia z internetem.",
  },
} satisfies Record<string, FeatureDetails>;
