/*
 * Builds the privacy policy from fixed Polish paragraphs and a few inserted values. The seller,
 * the privacy contact and the retention period come from the caller, which has already replaced
 * missing data with fallbacks, so the template has no conditions of its own. The version comes
 * from a shared constant that the terms of service print too. The result is plain data: the page
 * that shows it adds the numbers, the fragments and the table of contents.
 */
import { legalDocumentsVersion } from "../../business/seller";
import type { LegalDocument, SellerTexts } from "./LegalDocument";

/**
 * The seller's text is a paragraph of its own, because it is either a company line or a complete
 * sentence saying that the data is missing, and neither would fit inside another sentence. The
 * privacy contact appears twice, under the controller and under the reader's rights. The retention
 * period goes into "do … miesięcy": a company value of 7 gives "do 7 miesięcy", and a value of 0
 * or none gives "do 12 miesięcy". The order of sections matters to links: retention is the sixth,
 * so its fragment is `#legal-5`, and a section inserted before it would move that.
 */
export const privacyPolicy = (texts: SellerTexts): LegalDocument => ({
  title: "Polityka prywatności",
  sections: [
    {
      title: "Administrator i zakres odpowiedzialności",
      paragraphs: [
        texts.seller,
        `Kontakt w sprawach danych: ${texts.privacyContact}. Administratorem danych szkolnych jest szkoła lub organ wskazany w jej klauzuli informacyjnej. Dostawca platformy przetwarza te dane w granicach umowy powierzenia i nie zastępuje szkoły w obowiązku informacyjnym. Usługodawca jest administratorem danych własnych kont indywidualnych, zapytań i rozliczeń.`,
      ],
    },
    {
      title: "Dane i cele",
      paragraphs: [
        "Przetwarzamy dane konta, rolę oraz przypisanie do szkoły, klas i dzieci. W granicach przyznanego dostępu przetwarzamy także wpisy w dzienniku, zadania, odpowiedzi, oceny, frekwencję, usprawiedliwienia, wiadomości, zgody i udostępnione materiały. Zapisujemy też, kiedy i z jakiego urządzenia się logujesz, jakie wpisy zmieniasz i jak często pracujesz w poszczególnych częściach aplikacji. Dane konta i zamówienia służą wykonaniu umowy, rozliczeniom i obsłudze. Zapytanie kontaktowe zawiera dobrowolnie podane dane kontaktowe, rolę, liczbę uczniów, wybraną aplikację, pakiet, temat i treść.",
        "Podstawą prowadzenia kont i działań przed zawarciem umowy jest art. 6 ust. 1 lit. b RODO, obowiązków rachunkowych – art. 6 ust. 1 lit. c, a bezpieczeństwa, zapobiegania nadużyciom oraz ustalania i obrony roszczeń – art. 6 ust. 1 lit. f, czyli prawnie uzasadniony interes. Podstawy przetwarzania dokumentacji szkolnej, w tym szczególnych kategorii danych, określa szkoła. Dobrowolne zgody na oznaczone funkcje dodatkowe nie zastępują właściwej podstawy przetwarzania danych przez szkołę.",
      ],
    },
    {
      title: "Uprawnienia i prywatność rozmów",
      paragraphs: [
        "Uczeń widzi własne dane, rodzic – dane dzieci aktualnie przypisanych do jego konta, a nauczyciel – dane przydzielonych klas. Dyrekcja korzysta z uprawnień do zarządzania szkołą i widzi, jak często pracują w aplikacji nauczyciele i klasy. Administrator platformy ma oddzielny, kontrolowany zakres dostępu. Raporty dla rodzica nie pokazują pełnych prywatnych rozmów dziecka z tutorem. Szkoła widzi tylko tę odpowiedź tutora, którą ktoś jej zgłosi. Prośba o pomoc jest osobnym, świadomym działaniem. Dostęp do poufnych zapisów specjalisty jest ograniczony.",
      ],
    },
    {
      title: "Sztuczna inteligencja i dostawcy",
      paragraphs: [
        "Funkcje AI działają dopiero po skonfigurowaniu i tylko w granicach zasad dostępu. Tavenor jest połączeniem z oddzielną usługą, a zapisany adres lub klucz nie dowodzi, że model jest dostępny. Jeżeli wybrano i włączono OpenAI lub Anthropic, temu dostawcy może zostać przekazana treść polecenia wraz z niezbędnym kontekstem. Dotyczy to tylko funkcji dla dorosłych: poleceń uczniów nie przekazujemy tym dostawcom. Nigdy nie wysyłamy automatycznie całego dziennika ani rozmów innych osób. Przed użyciem rzeczywistych danych administrator potwierdza umowę, region, warunki przetwarzania i zabezpieczenia przekazywania danych poza EOG.",
        "Rozmowa, analiza zdjęć i głos mają odrębne zasady, zgody i uprawnienia. Wycofanie wymaganej zgody blokuje kolejne polecenia. Zewnętrzne rozpoznawanie mowy może przekazać nagranie dostawcy systemu lub przeglądarki, a działanie bez internetu zależy od urządzenia i języka. AI może się mylić i nigdy nie decyduje o ocenach końcowych ani o promocji.",
      ],
    },
    {
      title: "Odbiorcy, płatności i bezpieczeństwo",
      paragraphs: [
        "Odbiorcami danych są osoby upoważnione oraz dostawca hostingu i utrzymania. Po włączeniu danej usługi są nimi także Stripe lub Przelewy24, system faktur Fakturownia oraz dostawcy poczty i powiadomień – tylko w zakresie, w jakim te usługi rzeczywiście działają. Dane karty podajesz u dostawcy płatności; VovazEzozer nie przechowuje numerów kart ani kodów CVC. Sekrety integracji są zaszyfrowane na serwerze i nigdy nie trafiają do pakietu na Androida ani do przeglądarki. Szyfrowanie nie chroni przed każdym ryzykiem.",
      ],
    },
    {
      title: "Okresy przechowywania",
      paragraphs: [
        `Zapytania bez zawartej umowy przechowujemy do ${texts.retentionMonths} miesięcy od zakończenia sprawy, chyba że dłuższego okresu wymaga uzasadnione roszczenie lub obowiązek prawny. Właściciel usługi zamyka sprawy i odpowiada za usuwanie zapytań w terminie. Dane rozliczeniowe przechowujemy przez okres wymagany przepisami o dokumentacji rachunkowej i roszczeniach.`,
        "Logowanie jest ważne najwyżej 12 godzin. Rozmowy z AI są usuwane po czasie ustawionym przez organizację (od 1 do 365 dni). Kopia odpowiedzi zgłoszonej szkole pozostaje przy zgłoszeniu. Ustawienie to nie wyznacza okresu przechowywania wiadomości ani formalnej dokumentacji szkolnej. O dokumentacji szkolnej i kopiach zapasowych decydują umowa, obowiązki szkoły i zasady archiwizacji. Zakończenie abonamentu nie usuwa samo z siebie obowiązkowej dokumentacji.",
      ],
    },
    {
      title: "Twoje prawa",
      paragraphs: [
        `Masz prawo dostępu do danych i ich sprostowania, a w przypadkach przewidzianych prawem także ich usunięcia, ograniczenia przetwarzania i przeniesienia. Możesz sprzeciwić się przetwarzaniu opartemu na prawnie uzasadnionym interesie i wycofać dobrowolną zgodę; wycofanie nie wpływa na wcześniejsze przetwarzanie. Obowiązek przechowywania dokumentacji szkolnej lub rachunkowej może ograniczać te prawa. O usunięcie konta wystąpisz w swoim profilu. Wnioski dotyczące dziennika kieruj do szkoły, pozostałe na ${texts.privacyContact}. Możemy poprosić o potwierdzenie tożsamości.`,
        "Masz prawo wnieść skargę do Prezesa Urzędu Ochrony Danych Osobowych. Podanie danych potrzebnych do założenia konta lub zakupu jest warunkiem skorzystania z tej usługi, a numer telefonu w formularzu kontaktowym jest dobrowolny, chyba że prosisz o kontakt telefoniczny. O ocenach i promocji nie zapadają decyzje wyłącznie zautomatyzowane, które wywołują skutki prawne.",
      ],
    },
    {
      title: "Cookies, zmiany i kontakt",
      paragraphs: [
        `Do logowania używamy niezbędnych plików cookie, a poza tym ustawień zapisanych na urządzeniu. Rola konta decyduje o tym, czy w panelu internetowym można pokazać oznaczone materiały sponsorowane. Nigdy nie otrzymują ich uczniowie ani użytkownicy aplikacji na telefon. Szczegóły zawiera dokument /cookies. Istotne zmiany publikujemy z nową wersją dokumentu, z zachowaniem obowiązków informacyjnych i ustawowych praw wynikających z zawartych umów. Wersja dokumentu: ${legalDocumentsVersion}.`,
      ],
    },
  ],
});
