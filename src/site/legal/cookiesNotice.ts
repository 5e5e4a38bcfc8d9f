/*
 * Builds the notice about cookies and device storage. The text is fixed apart from the privacy
 * contact in the last paragraph, which is why this is a function of the seller's texts and not a
 * constant.
 */
import type { LegalDocument, SellerTexts } from "./LegalDocument";

export const cookiesNotice = ({ privacyContact }: SellerTexts): LegalDocument => ({
  title: "Cookies i pamięć urządzenia",
  sections: [
    {
      title: "Niezbędna sesja",
      paragraphs: [
        "Plik cookie „vs_session” służy bezpiecznemu logowaniu. Skrypty strony nie mają do niego dostępu, a na połączeniach szyfrowanych przeglądarka wysyła go wyłącznie takim połączeniem. Towarzyszy mu plik „vs_csrf”, po którym serwer poznaje, że polecenie wysyła strona otwarta przez Ciebie. Zwykłe logowanie trwa najwyżej 12 godzin. Wylogowanie kończy je na serwerze i usuwa oba pliki. Nie służą one reklamie ani profilowaniu.",
      ],
    },
    {
      title: "Ustawienia i aplikacja",
      paragraphs: [
        "Pamięć przeglądarki przechowuje wybór jasnego lub ciemnego motywu, język i rolę wskazaną na ekranie powitalnym. W pamięci otwartej karty pozostają też treści, których jeszcze nie wysłano, oraz bieżąca rozmowa z asystentem. Znikają one po wylogowaniu lub zamknięciu karty. Aplikacja na telefon przechowuje logowanie w bezpiecznym magazynie systemu. Wyczyszczenie danych aplikacji lub pamięci przeglądarki usuwa ustawienia lokalne. Dane szkolne pozostają na serwerze.",
      ],
    },
    {
      title: "Materiały sponsorowane i cookies",
      paragraphs: [
        "Po zalogowaniu w panelu internetowym mogą pojawić się oznaczone materiały sponsorowane. Decyduje o tym rola konta: widzą je rodzice, nauczyciele i inni pracownicy szkoły, a uczniowie nigdy. Możesz je wyłączyć na ekranie startowym. Obrazy i filmy udostępnia sam VovazEzozer. Kampanie nie używają reklamowych plików cookie, zewnętrznych pikseli śledzących ani profili reklamowych. Dostawca płatności stosuje na swojej stronie własne zasady.",
      ],
    },
    {
      title: "Twoje ustawienia",
      paragraphs: [
        `Pliki cookie i pamięć strony możesz usunąć w ustawieniach przeglądarki. Zablokowanie niezbędnego pliku logowania uniemożliwia zalogowanie się. Mikrofon, aparat i powiadomienia to osobne uprawnienia urządzenia, które możesz wycofać. Kontakt: ${privacyContact}.`,
      ],
    },
  ],
});
