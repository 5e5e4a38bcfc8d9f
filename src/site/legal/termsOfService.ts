/*
 * Builds the terms of service, which also serve as the fallback for a kind of document that isn't
 * known. Most of the text is fixed; the seller and the contact details fill the first section, and
 * a shared version constant goes into the last. The contact sentence is the one part whose form
 * depends on the data, so `contactParagraph` chooses among complete paragraphs for it. The
 * seller's texts must have been prepared by the caller, since a missing name or address is
 * replaced there and not here.
 */
import { legalDocumentsVersion } from "../../business/seller";
import type { LegalDocument, SellerTexts } from "./LegalDocument";

/**
 * The first section holds two paragraphs in a fixed order: the seller, then the contact. The tests
 * look for the contact directly after the seller's line break, so a paragraph put between them
 * would fail there. They also expect nine sections, so adding or removing one means changing that
 * number. Periods in the prose, such as the 14 days before personal data is deleted, are plain
 * words and don't follow a setting. The references to `/pobierz` and `/odstapienie` are plain text
 * too, so a changed address has to be corrected here by hand.
 */
export const termsOfService = (texts: SellerTexts): LegalDocument => ({
  title: "Regulamin VovazEzozer",
  sections: [
    { title: "Usługodawca i kontakt", paragraphs: [texts.seller, contactParagraph(texts)] },
    {
      title: "Konta i role",
      paragraphs: [
        "Konto indywidualne zakłada osoba dorosła. Konta szkolne nadaje uprawniony administrator, a konta dzieci – szkoła, uprawniony opiekun albo, za zgodą opiekuna, nauczyciel we własnej przestrzeni. Podawaj prawdziwe dane, chroń hasło i nie udostępniaj nikomu swojego logowania. Wyznaczone role administracyjne muszą korzystać z weryfikacji dwuetapowej. O tym, jakie dane widzisz, decydują role i powiązania rodzinne. Wybór roli nie daje dostępu do danych innej szkoły.",
      ],
    },
    {
      title: "Zakres usługi i wymagania",
      paragraphs: [
        "Usługa obejmuje narzędzia szkolne, komunikację, materiały, zadania, naukę i dostępne moduły dodatkowe, zgodnie z zasadami organizacji. Szczegółowy zakres pokazujemy przed zakupem i w panelu abonamentu. Nie każda funkcja AI, sprzętowa lub integracyjna działa bez konfiguracji i na każdym urządzeniu. Nie obiecujemy określonych wyników w nauce.",
        "Wersja internetowa wymaga aktualnej przeglądarki z włączoną obsługą skryptów i plików cookie oraz połączenia szyfrowanego. Aplikację na Androida udostępniamy jako podpisany plik APK, a jej wymagania systemowe określa instalator. Na iPhonie korzystasz z wersji w przeglądarce do czasu opublikowania podpisanej aplikacji na iOS. Strona /pobierz pokazuje, którą z nich można już pobrać. Aparat, mikrofon, drukowanie i powiadomienia zależą od uprawnień urządzenia. Aktualizacje bezpieczeństwa i zgodności zapewniamy przez okres wymagany prawem.",
      ],
    },
    {
      title: "Ceny i zawarcie umowy",
      paragraphs: [
        "Ceny podajemy w złotych jako kwoty brutto za wybrany miesiąc lub rok. Przed zakupem pokazujemy zakres, okres, cenę i zasady odnowienia. Płatna umowa wymaga świadomego potwierdzenia zamówienia z obowiązkiem zapłaty oraz udanej płatności. Potwierdzone warunki zapisujemy razem z zamówieniem i możesz je pobrać.",
        "Stripe obsługuje abonamenty odnawialne i portal do rezygnacji, a Przelewy24 – pojedyncze okresy bez automatycznych obciążeń. Dopóki żaden dostawca nie jest skonfigurowany, nie pobieramy płatności. Powrót ze strony dostawcy nie dowodzi zapłaty: dostęp rozpoczyna się po potwierdzeniu zweryfikowanym przez serwer. Fakturę wystawiamy na dane podane przy zakupie.",
      ],
    },
    {
      title: "Odnowienia, zmiany i zakończenie",
      paragraphs: [
        "Abonament odnawialny zakończysz w portalu Stripe. Dostęp trwa co do zasady do końca opłaconego okresu, który wskazuje potwierdzenie. Przy płatności jednorazowej następny okres jest osobnym zakupem. Zmiana cennika nie zmienia ceny opłaconego okresu. Zmiana trwającego abonamentu wymaga zgodnego z prawem powiadomienia i rzeczywistej możliwości rezygnacji.",
        "Po zakończeniu umowy usługodawca nadal ma obowiązki dotyczące dostępu do własnych danych, dokumentacji szkolnej, eksportu i przechowywania. O usunięcie konta wystąpisz w swoim profilu, potwierdzając je hasłem lub PIN-em. Własną przestrzeń wyłączamy od razu, a dane osobowe usuwamy po 14 dniach; do tego czasu możesz ją przywrócić. O koncie szkolnym decyduje dyrekcja lub administrator szkoły, o koncie w cudzej przestrzeni jej właściciel, a o kontach osób kierujących szkołą – obsługa platformy. Dokumentacja objęta obowiązkiem przechowywania nie jest usuwana automatycznie.",
      ],
    },
    {
      title: "Odpowiedzialne korzystanie i AI",
      paragraphs: [
        "Nie wolno obchodzić uprawnień, naruszać prywatności, publikować cudzych danych bez podstawy prawnej, przesyłać treści bezprawnych ani zakłócać działania platformy. Korzystaj z materiałów tylko w granicach swoich praw lub odpowiedniej licencji. Bez upoważnienia nie umieszczaj w treściach haseł, kluczy, danych wrażliwych ani danych uczniów.",
        "Materiały AI są propozycjami, które sprawdza nauczyciel. Tutor prowadzi do zrozumienia i samodzielnej odpowiedzi ucznia; nie zastępuje nauczyciela, specjalisty ani nadzoru opiekuna. Oceny, klasyfikację, promocję i dokumenty zatwierdzają osoby uprawnione. Funkcje pomocy nie są kanałem alarmowym. W razie bezpośredniego zagrożenia natychmiast wezwij służby ratunkowe.",
      ],
    },
    {
      title: "Materiały i dokumentacja szkolna",
      paragraphs: [
        "Prawa do własnych materiałów pozostają przy ich autorze. Autor udziela tylko praw technicznych, które są potrzebne do przechowywania materiałów i udostępniania ich w wybranym zakresie. Biblioteka zachowuje oznaczenia źródeł i licencji, a prawa do materiałów innych autorów nie przechodzą na użytkownika.",
        "Eksport ani dokument przygotowany w usłudze nie jest sam przez się urzędowym zaświadczeniem. Dokumenty urzędowe wymagają właściwego wzoru, danych, podpisów, oznaczeń i formalnej procedury szkoły. Uruchomienie VovazEzozer nie oznacza odbioru wymaganej dokumentacji szkoły ani urzędowej certyfikacji systemu.",
      ],
    },
    {
      title: "Dostępność, reklamacje i prawa konsumenta",
      paragraphs: [
        "Awarię lub niezgodność zgłoś obsłudze: opisz, co i kiedy się stało. Numer sprawy dostaniesz po wysłaniu formularza; podawaj go, gdy piszesz ponownie. Do diagnozy technicznej nie są potrzebne dane dzieci. Zasady reklamacji i odstąpienia znajdziesz pod adresem /odstapienie. Konsument zachowuje ustawowe prawa dotyczące zgodności usług cyfrowych z umową, ich naprawy, obniżenia ceny, odstąpienia i zwrotu płatności. Żadne postanowienie nie wyłącza odpowiedzialności, której prawo nie pozwala wyłączyć.",
        "Planowane prace, zakres utrzymania i ewentualny poziom usług dla szkoły określa umowa. Bez osobno uzgodnionych warunków nie obiecujemy nieprzerwanego działania. W sprawach nieuregulowanych stosuje się właściwe przepisy prawa, bez ograniczania obowiązkowej ochrony konsumentów.",
      ],
    },
    {
      title: "Zmiany i wersja",
      paragraphs: [
        `O zmianach wynikających z prawa, bezpieczeństwa lub rozwoju usługi informujemy w odpowiedni sposób. Zmiana istotnych warunków zawartej umowy wymaga właściwej podstawy, informacji na trwałym nośniku i zachowania praw ustawowych. Zachowaj ten dokument i dane usługodawcy razem z potwierdzeniem zakupu. Wersja: ${legalDocumentsVersion}. Informacje o prywatności i plikach cookie zawierają osobne dokumenty.`,
      ],
    },
  ],
});

/** Each variant is a whole paragraph, because only whole paragraphs can be translated. */
function contactParagraph({ contact, phone, supportHours }: SellerTexts): string {
  // The case with both values has to come first. If the check for the phone alone stood above it,
  // a seller with a phone and support hours would match there and the hours would be lost.
  // Together the four returns cover each combination of the two optional values.
  if (phone && supportHours) {
    // With phone 600 100 300 and hours 8:00–16:00, the sentence lists the contact, then the phone,
    // then the hours. The sentences after it are the same in all four variants, so a change to
    // their wording must be made four times.
    return `Kontakt: ${contact}, telefon ${phone}, godziny obsługi: ${supportHours}. Regulamin dotyczy platformy VovazEzozer udostępnianej przez stronę i aplikację. Wdrożenie w szkole z rzeczywistą dokumentacją wymaga umowy, która określa jego zakres i zasady przetwarzania danych.`;
  }
  // Reached when at least one value is missing, so a phone here means that there are no support
  // hours.
  if (phone) {
    // With phone `1` and no e-mail address this starts "Kontakt: formularz /kontakt, telefon 1."
    return `Kontakt: ${contact}, telefon ${phone}. Regulamin dotyczy platformy VovazEzozer udostępnianej przez stronę i aplikację. Wdrożenie w szkole z rzeczywistą dokumentacją wymaga umowy, która określa jego zakres i zasady przetwarzania danych.`;
  }
  // The phone is known to be missing by now, so the hours follow the contact directly.
  if (supportHours) {
    // Hours of `9–15` without an e-mail address give "Kontakt: formularz /kontakt, godziny
    // obsługi: 9–15."
    return `Kontakt: ${contact}, godziny obsługi: ${supportHours}. Regulamin dotyczy platformy VovazEzozer udostępnianej przez stronę i aplikację. Wdrożenie w szkole z rzeczywistą dokumentacją wymaga umowy, która określa jego zakres i zasady przetwarzania danych.`;
  }
  // Neither optional value is set. The contact itself needs no check, because the caller puts the
  // contact form in place of a missing e-mail address, so the sentence is never left without a way
  // to get in touch.
  return `Kontakt: ${contact}. Regulamin dotyczy platformy VovazEzozer udostępnianej przez stronę i aplikację. Wdrożenie w szkole z rzeczywistą dokumentacją wymaga umowy, która określa jego zakres i zasady przetwarzania danych.`;
}
