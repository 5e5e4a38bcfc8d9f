import type { LegalDocument, SellerTexts } from "./LegalDocument";

export const cookiesNotice = ({ privacyContact }: SellerTexts): LegalDocument => ({
  title: "Cookies i pamięć urządzenia",
  sections: [
    {
      title: "Niezbędna sesja",
      paragraphs: [
        "Plik cookie „vs_session” służy bezpiecznemu logowaniu. Skrypty strony nie mają do niego dostępu, a na połączeniach szyfrowanych przeglądarka wysyła go wyłącznie takim połączeniem. Zwykłe logowanie trwa najwyżej 12 godzin, a wylogowanie kończy je również na serwerze. Ten plik nie służy reklamie ani profilowaniu.",
      ],
    },
    {
      title: "Ustawienia i aplikacja",
      paragraphs: [
        "Pamięć przeglądarki przechowuje między innymi wybór jasnego lub ciemnego motywu oraz niezbędne ustawienia interfejsu. Aplikacja na telefon przechowuje logowanie w bezpiecznym magazynie systemu. Wyczyszczenie danych aplikacji lub pamięci przeglądarki usuwa ustawienia lokalne. Dane szkolne pozostają na serwerze.",
      ],
    },
    {
      title: "Materiały sponsorowane i cookies",
      paragraphs: [
        "Po zalogowaniu w panelu internetowym mogą pojawić się oznaczone materiały sponsorowane. Widzi je tylko osoba dorosła, której pełnoletność potwierdzają rola i zapisany rok urodzenia. Obrazy udostępnia sam VovazEzozer. Kampanie nie używają reklamowych plików cookie, zewnętrznych pikseli śledzących ani profili reklamowych. Dostawca płatności stosuje na swojej stronie własne zasady.",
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
