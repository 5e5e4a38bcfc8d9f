/*
 * Holds the long Polish descriptions of five features about running a school: networks of schools,
 * payments, reports, permissions and moving data in. It is plain data with no logic, and each key
 * repeats the id of a card in featureCards.ts, all five from the group "Zarządzanie". The card
 * carries the short title and intro, while the entry under the same key adds the longer paragraph,
 * the steps, the limits and the availability. That shared string is the link between the two. The
 * type import is erased when compiled, so it loads nothing at run time.
 */
import type { FeatureDetails } from "./FeatureDetails";

/**
 * `satisfies` checks each entry against FeatureDetails yet keeps the five literal keys in the
 * type, so `keyof typeof management` stays a union containing "raporty" and "rozliczenia".
 * Annotating the constant as Record<string, FeatureDetails> would lose that union. The constraint
 * accepts any string as a key, so it does not compare spelling with the card ids: rename an id
 * here and in featureCards.ts together. Figures in the prose are typed by hand, such as the 4 to
 * 20 weeks under "raporty", and nothing updates them when the rule they describe changes.
 */
export const management = {
  "sieci-szkol": {
    detail:
      "Organ prowadzący widzi w jednej tabeli liczbę uczniów, nauczycieli i klas oraz frekwencję z bieżącego miesiąca. Dane szkoły pojawiają się dopiero wtedy, gdy jej dyrekcja przyjmie zaproszenie. Może się też w każdej chwili wycofać, a wtedy liczby znikają z tabeli.",
    steps: [
      "Administrator platformy tworzy organizację i zaprasza szkołę.",
      "Dyrekcja czyta, na jakiej podstawie ma udostępnić dane.",
      "Włącza udostępnianie albo odmawia i zapisuje powód.",
      "Organ prowadzący porównuje szkoły i pobiera dane w pliku CSV.",
    ],
    control:
      "Sieć nie daje wglądu w dzienniki, rozmowy ani dokumentację specjalistów. Gdy wpisów jest zbyt mało, frekwencja pozostaje ukryta, żeby nikogo nie dało się rozpoznać.",
    availability:
      "W przeglądarce, dla dyrekcji i osób, którym administrator platformy nadał imienny dostęp. Podstawę prawną udostępnienia danych ustalają szkoła i jej organ prowadzący.",
  },
  rozliczenia: {
    detail:
      "Wybierasz pakiet na miesiąc albo rok i płacisz na stronie operatora: Stripe odnawia abonament, Przelewy24 przyjmuje jedną wpłatę za jeden okres. Zamówienie ma numer, stan i potwierdzenie do pobrania. Fakturę do opłaconego zamówienia sprzedawca wystawia w Fakturowni.",
    steps: [
      "Zapisujesz dane odbiorcy.",
      "Wybierasz pakiet, okres i sposób płatności.",
      "Płacisz na stronie operatora płatności.",
      "Sprawdzasz, do kiedy pakiet jest opłacony, i pobierasz potwierdzenie.",
    ],
    control:
      "Powrót ze strony operatora nie jest jeszcze dowodem zapłaty: stan zmienia się po jej potwierdzeniu. Ponowiona próba wraca do tego samego zamówienia i nie tworzy drugiego.",
    availability:
      "Pakiet kupisz w przeglądarce, a w aplikacji na telefon sprawdzisz zamówienia. Płatności i faktury działają, gdy sprzedawca połączy i włączy swoje konta u dostawców.",
  },
  raporty: {
    detail:
      "Rodzic widzi tydzień swojego dziecka, nauczyciel postępy klas, a dyrekcja liczby całej szkoły. Raport rozwoju ucznia łączy oceny, frekwencję, oddane prace i samodzielne ćwiczenia. Pokazuje mocne strony i następny mały krok, a na zebranie można go zabrać jako PDF.",
    steps: [
      "Wybierasz ucznia i okres, od 4 do 20 tygodni.",
      "Sprawdzasz, co się zmieniło w ocenach i frekwencji.",
      "Czytasz o mocnych stronach i następnym kroku.",
      "Pobierasz raport i rozmawiasz o nim z uczniem lub rodzicem.",
    ],
    control:
      "Raport nie stawia diagnoz i nie porównuje dzieci ze sobą. Osobna lista podpowiada nauczycielowi, komu warto pomóc: według stałych reguł, bez AI. Rozmowy z tutorem i notatki specjalistów pozostają poza raportem.",
    availability:
      "Obraz powstaje z wpisów w VovazEzozer, więc nie obejmuje nauki poza nim. Raporty otworzysz w przeglądarce i w aplikacji na Androida.",
  },
  uprawnienia: {
    detail:
      "Rola, przypisana klasa i powiązanie z dzieckiem decydują, co zobaczy dana osoba. Dyrekcja osobno włącza rozmowę z AI, głos i analizę zdjęć, także dla poszczególnych grup wieku. Na każdą z tych funkcji musi się też zgodzić rodzic ucznia, który może potem zgodę wycofać.",
    steps: [
      "Dodajesz konto i wybierasz jego rolę.",
      "Przypisujesz klasy albo łączysz rodzica z dzieckiem.",
      "Ustalasz, z czego i od jakiego wieku uczniowie mogą korzystać.",
      "W historii zmian sprawdzasz, kto i kiedy coś zmienił.",
    ],
    control:
      "Uprawnienia sprawdza serwer, a nie tylko widok na ekranie. Administrator szkoły i organ prowadzący potwierdzają logowanie drugim składnikiem. Historii zmian nie da się edytować.",
    availability:
      "Zasady ustala dyrekcja, na komputerze lub w telefonie. Uczeń nie skorzysta z AI, dopóki szkoła nie potwierdzi zasad, a rodzic nie wyrazi zgody.",
  },
  wdrozenie: {
    detail:
      "Uczniów i rodziców przenosisz z pliku CSV. Podgląd pokazuje każdy wiersz z uwagami, a zapisać można tylko listę bez błędów. Nowe osoby dostają własne dane do logowania. Dziennik, konta i klasy szkoła pobierze, kiedy zechce, w archiwum XML.",
    steps: [
      "Ustalamy zakres pilotażu i klasy, które zaczną.",
      "Dodajesz te klasy i wczytujesz listę uczniów z opiekunami.",
      "Poprawiasz wskazane wiersze i zatwierdzasz import.",
      "Po pilotażu szkoła decyduje, czy i kiedy dołączą następne klasy.",
    ],
    control:
      "Podgląd niczego nie zapisuje, a istniejące konta zachowują swoje hasła. W archiwum nie ma haseł, kluczy API ani rozmów z tutorem.",
    availability:
      "W przeglądarce, bez AI. Przed pracą na prawdziwych danych potrzebne są umowy i odbiór przez szkołę. Archiwum nie jest gotowym importem do innych dzienników.",
  },
} satisfies Record<string, FeatureDetails>;
