/*
 * Builds the Polish page on withdrawing from a contract, refunds, complaints and cancelling a
 * renewal. The function takes the seller's details and contact address, puts them into otherwise
 * fixed paragraphs and returns a plain document object. It renders nothing, loads nothing and
 * keeps no state, so equal inputs give equal texts.
 */
import type { LegalDocument, SellerTexts } from "./LegalDocument";

/**
 * `contact` appears in two places, the withdrawal and the complaint sections, so one value changes
 * both. The form topics „Odstąpienie od umowy” and „Reklamacja” are plain text here: if the
 * contact form renames them, these instructions no longer lead the reader to the right choice. The
 * square brackets in the sample statement are blanks for the reader to fill in, not values to
 * insert.
 */
export const withdrawalNotice = ({ seller, contact }: SellerTexts): LegalDocument => {
  // The seller's details end a paragraph, so they need exactly one full stop. A name that ends in
  // "sp. z o.o." already has it and stays as it is; "Jan" becomes "Jan.". A trailing space after
  // the dot would hide it from this test and give a second one.
  const sellerSentence = seller.endsWith(".") ? seller : `${seller}.`;
  return {
    title: "Odstąpienie i reklamacje",
    sections: [
      {
        title: "Prawo odstąpienia",
        paragraphs: [
          "Konsument oraz osoba, której prawo przyznaje ochronę konsumencką, może co do zasady odstąpić od umowy zawartej na odległość w ciągu 14 dni od jej zawarcia, bez podawania przyczyny. Niniejsze zasady nie ograniczają praw, które wynikają z bezwzględnie obowiązujących przepisów.",
          "Rozpoczęcie abonamentu przed upływem tego terminu wymaga wyraźnego żądania kupującego. Samo zalogowanie się nie jest takim żądaniem, a samo rozpoczęcie korzystania z usługi nie odbiera prawa odstąpienia. Jeżeli kupujący zażądał wcześniejszego rozpoczęcia i spełnione są warunki ustawowe, rozliczamy rzeczywiście wykonaną część usługi w sposób przewidziany prawem.",
        ],
      },
      {
        title: "Jak przekazać oświadczenie",
        paragraphs: [
          `Wyślij oświadczenie na ${contact} albo wybierz w formularzu kontaktowym temat „Odstąpienie od umowy”. Podaj imię i nazwisko, adres e-mail konta, numer i datę zamówienia oraz jednoznaczne oświadczenie o odstąpieniu. Nie musisz podawać przyczyny ani zachować szczególnej formy. Zachowaj kopię i potwierdzenie wysłania.`,
          `Przykład: „Odstępuję od umowy dotyczącej zamówienia [numer], zawartej dnia [data]. Imię i nazwisko: [dane]. E-mail konta: [adres]. Data oświadczenia: [data]”. Dane usługodawcy: ${sellerSentence}`,
        ],
      },
      {
        title: "Zwrot środków",
        paragraphs: [
          "Płatność zwracamy niezwłocznie, najpóźniej w ustawowym terminie 14 dni od otrzymania skutecznego oświadczenia. Używamy co do zasady tego samego sposobu płatności, chyba że uzgodnimy inne rozwiązanie, które nic Cię nie kosztuje. Najpierw sprawdzamy zamówienie: samo wysłanie formularza nie uruchamia zwrotu.",
        ],
      },
      {
        title: "Reklamacja usługi",
        paragraphs: [
          `Reklamację prześlij na ${contact} albo wybierz w formularzu kontaktowym temat „Reklamacja”. Opisz niezgodność, moment jej wystąpienia, używane urządzenie i przeglądarkę oraz oczekiwane rozwiązanie. Nie przesyłaj hasła, kluczy API ani danych uczniów. Konsument otrzymuje odpowiedź co do zasady w ciągu 14 dni, na trwałym nośniku. Zachowuje też ustawowe prawa związane ze zgodnością usługi z umową: do doprowadzenia jej do zgodności, obniżenia ceny i odstąpienia od umowy.`,
        ],
      },
      {
        title: "Rezygnacja z odnowienia",
        paragraphs: [
          "Rezygnacja z przyszłego odnowienia nie jest odstąpieniem od umowy. Abonament opłacany przez Stripe zakończysz w portalu rozliczeń, który w przeglądarce otworzysz z ekranu „Mój pakiet”. Dostęp do opłaconego okresu trwa tak, jak potwierdzi to dostawca płatności. Płatność przez Przelewy24 obejmuje jeden wybrany okres i nie uruchamia automatycznych obciążeń.",
        ],
      },
    ],
  };
};
