import type { FeatureDetails } from "./FeatureDetails";

/** Features for working together, and the phone app with its voice commands. */
export const collaboration = {
  konsultacje: {
    detail:
      "Nauczyciel udostępnia klasie terminy rozmów, w szkole lub online. Rodzic rezerwuje wolną godzinę dla swojego dziecka i może dopisać, o czym chce porozmawiać. Obie strony dostają powiadomienie, także wtedy, gdy spotkanie zostanie odwołane.",
    steps: [
      "Nauczyciel dodaje termin i miejsce rozmowy.",
      "Rodzic wybiera wolną godzinę i dziecko, o którym chce porozmawiać.",
      "Zapisuje spotkanie w swoim kalendarzu.",
      "Po rozmowie nauczyciel oznacza ją jako zakończoną.",
    ],
    control:
      "Jeden termin należy do jednej rodziny. Temat rozmowy znają tylko rodzice, nauczyciel i dyrekcja. Spotkanie nie wpływa na oceny ani frekwencję.",
    availability:
      "VovazEzozer nie prowadzi rozmów wideo: link do spotkania online podaje nauczyciel. Termin zarezerwujesz na komputerze lub w telefonie, bez AI.",
  },
  komunikacja: {
    detail:
      "Nauczyciel pisze do rodzica, ucznia albo całej klasy, a odpowiedzi wracają w osobnych rozmowach. Przy ważnym ogłoszeniu może poprosić o potwierdzenie i sprawdzić, kogo jeszcze brakuje. Na częste sprawy czekają gotowe szablony.",
    steps: [
      "Wybierasz osobę albo grupę z listy swoich kontaktów.",
      "Piszesz od początku lub zaczynasz od szablonu.",
      "Czytasz wiadomość jeszcze raz i wysyłasz.",
      "Odpowiedź znajdziesz w tej samej rozmowie.",
    ],
    control:
      "Kontakty zależą od roli: rodzice piszą do pracowników szkoły, nie do innych rodzin. Polecenie głosowe otworzy wiadomości, ale żadnej nie wyśle.",
    availability:
      "Piszesz w przeglądarce albo w aplikacji na Androida, bez AI. Powiadomienia na telefonie wymagają zgody na urządzeniu i konfiguracji usługi.",
  },
  "tablica-projekty": {
    detail:
      "Zatwierdzony materiał otwierasz na ekranie w klasie, a slajdy zmieniasz z telefonu lub komputera. Z jego pytań wyboru powstaje quiz, który każdy uczeń rozwiązuje u siebie. Projekt klasowy ma role, etapy i termin, a uczniowie dopisują, co już zrobili.",
    steps: [
      "Uruchamiasz tablicę z zatwierdzonego materiału.",
      "Otwierasz jej link na dużym ekranie i zmieniasz slajdy.",
      "Publikujesz materiał, a klasa rozwiązuje quiz.",
      "Przy większym temacie zakładasz projekt i dzielisz role.",
    ],
    control:
      "Tablica pokazuje wyłącznie treść dla ucznia, nigdy klucz odpowiedzi. Jej link wygasa po 8 godzinach albo wcześniej, gdy ją zamkniesz. Wynik quizu nie staje się oceną.",
    availability:
      "Na ekranie w klasie wystarczy przeglądarka z internetem. Działa bez AI, także z materiałem napisanym w całości przez Ciebie.",
  },
  "aplikacja-glos": {
    detail:
      "To samo konto działa w przeglądarce i w aplikacji na Androida. „Co mam dziś?” albo „Otwórz frekwencję” prowadzi prosto do właściwego ekranu. Gdy nauczyciel powie „Przygotuj kartkówkę dla klasy 4a”, formularz otworzy się z wybraną klasą i rodzajem pracy.",
    steps: [
      "Mówisz albo piszesz, czego potrzebujesz.",
      "Czytasz, jak VovazEzozer rozumie polecenie.",
      "Poprawiasz je albo naciskasz „Wykonaj”.",
      "Na otwartym ekranie decydujesz, co dalej.",
    ],
    control:
      "Polecenie niczego nie wysyła, nie publikuje i nie usuwa. Mikrofon działa dopiero po naciśnięciu przycisku, a nagrań ani historii poleceń nie zapisujemy.",
    availability:
      "Polecenie głosowe wydasz w aplikacji na telefonie, który rozpoznaje polską mowę, a w przeglądarce je wpiszesz. Głos może wyłączyć szkoła.",
  },
  "wsparcie-rodziny": {
    detail:
      "Rodzic widzi, co dziecko ostatnio ćwiczyło i ile zadań rozwiązało bez podpowiedzi. Do każdej umiejętności dostaje krótką zabawę z tym, co jest w domu: guzikami, zegarem albo jabłkiem do podziału. Nie trzeba znać programu ani niczego drukować.",
    steps: [
      "Wybierasz dziecko i sprawdzasz, co ostatnio ćwiczyło.",
      "Czytasz pomysł na dziesięć minut bez ekranu.",
      "Bawicie się razem, a potem zamieniacie rolami.",
      "Na koniec pytasz, skąd wiadomo, że wynik się zgadza.",
    ],
    control:
      "Rodzic widzi postępy, nigdy treść rozmów dziecka z tutorem. Wspólna zabawa nie wpływa na oceny i nikogo z nikim nie porównuje.",
    availability:
      "Gotowe pomysły działają bez AI, w przeglądarce i w aplikacji na Androida. Podsumowanie przygotowane przez AI jest dodatkiem, który włącza szkoła.",
  },
} satisfies Record<string, FeatureDetails>;
