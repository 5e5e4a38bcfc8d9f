/**
 * Maps the Polish texts of the sales pages to English, with the Polish text itself as the key. A
 * key has to match the text in the component character for character, so whoever rewords a text
 * there must change it here as well; the type accepts any string and the compiler won't notice a
 * mismatch. Where a component inserts a value, the key and the translation hold {p0} in its place,
 * as for the version of the legal documents. Text that a component wraps over several lines is
 * written here as one line with single spaces, and spaces at its ends are left out.
 */
export const english: Record<string, string> = {
  "Firma i integracje": "Company and integrations",
  "Pobieranie Android / iOS": "App downloads",
  "Poczta i powiadomienia": "Mail and notifications",
  "Wczytaj ponownie": "Load again",
  "Zamówienia i faktury": "Orders and invoices",
  "Dokumenty i uruchomienie": "Documents and launch",
  "Konfiguracja sprzedawcy wymaga konta administratora platformy.":
    "Only an administrator of the platform can set up the seller.",
  "CENTRUM ROZLICZEŃ": "BILLING CENTRE",
  "Firma, płatności i dokumenty": "Company, payments and documents",
  "Dane sprzedawcy, dwa sposoby płatności, fakturowanie, poczta i powiadomienia.":
    "The seller’s details, two payment methods, invoicing, mail and notifications.",
  "Klienci i abonamenty": "Clients and subscriptions",
  "Obszary rozliczeń": "Areas of billing",
  "Izolowana konfiguracja TEST": "Separate TEST configuration",
  "Konfiguracja właściciela": "Owner’s configuration",
  "Te ustawienia nie zmieniają publicznej strony, rzeczywistych płatności ani danych firmy. Nie wystawiają faktur.":
    "These settings change neither the public site nor real payments or company details. They don’t issue invoices.",
  "Zapisanie klucza nie włącza integracji. Każdego dostawcę aktywujesz osobno. Dane firmy pojawią się w dokumentach publicznych.":
    "Saving a key does not switch an integration on. You activate each provider separately. The company’s details appear in public documents.",
  "Do uzupełnienia": "To be completed",
  "Dane uzupełnione": "Details complete",

  // Company
  "Dane firmy": "Company details",
  "Wpisz dane rzeczywistego sprzedawcy; nie używamy danych przykładowych.":
    "Enter the real seller’s details; we use no sample data.",
  "Przechowywanie zapytań bez umowy (miesiące)": "Keep enquiries without a contract (months)",
  "Potwierdzam prawdziwość danych firmy i sprawdzenie dokumentów prawnych dla oferowanej usługi. Wersja {p0}.":
    "I confirm that the company’s details are true and that the legal documents have been reviewed for this service. Version {p0}.",
  "Popraw zaznaczone pole.": "Correct the marked field.",
  "Produkcja wymaga danych firmy i akceptacji dokumentów. Żaden zapis tego formularza nie pobiera opłaty.":
    "Live sales need the company’s details and approved documents. Saving this form never takes a payment.",
  "Zapisz dane i integracje": "Save details and integrations",
  "Konfiguracja zapisana. Klucze pozostają na serwerze.":
    "Configuration saved. The keys stay on the server.",

  // Providers
  "Integracja włączona": "Integration on",
  "Integracja wyłączona": "Integration off",
  Środowisko: "Environment",
  "Test / przygotowanie": "Test and preparation",
  Produkcja: "Live",
  "Merchant ID": "Merchant ID",
  "POS ID": "POS ID",
  "Nazwa konta (część adresu przed .{p0})": "Account name (the part before .{p0})",
  "Wpisz małe litery, cyfry i łączniki.": "Use lower-case letters, digits and hyphens.",
  "ID działu (opcjonalne)": "Department ID (optional)",
  "Wpisz same cyfry.": "Use digits only.",
  "Stawka podatku": "Tax rate",
  "Klucz tajny Stripe": "Stripe secret key",
  "Klucz API": "API key",
  "Token API Fakturowni": "Fakturownia API token",
  "Sekret podpisu webhook (whsec_)": "Webhook signing secret (whsec_)",
  "Klucz CRC": "CRC key",
  "Zapisany — pozostaw puste, aby zachować": "Saved — leave empty to keep it",
  "Wpiszesz przy uruchomieniu": "Enter it when you launch",
  "Usuń zapisany klucz": "Delete the saved key",
  "Usuń sekret podpisu": "Delete the signing secret",
  "Adres powiadomień operatora": "Provider’s notification address",
  "Abonament odnawialny. Rezygnacja przez portal Stripe.":
    "A renewing subscription. Cancelled through the Stripe portal.",
  "Jednorazowa opłata za miesiąc lub rok, bez automatycznych odnowień.":
    "One payment for a month or a year, without automatic renewal.",
  "Faktury tylko dla potwierdzonych zamówień. Po niepewnym wyniku najpierw uzgodnij dokument; system nie wystawi kolejnego automatycznie.":
    "Invoices for confirmed orders only. After an uncertain result, reconcile the document first; no second one is issued automatically.",
  "Włącz tę integrację": "Switch this integration on",

  // Orders
  "Zamówienia w Twoim zakresie": "Orders within your scope",
  Zamówienie: "Order",
  Klient: "Client",
  Kwota: "Amount",
  "Operator / status": "Provider and status",
  Faktura: "Invoice",
  "Brak zamówień": "No orders",
  "Historia pojawi się po świadomym rozpoczęciu zakupu.":
    "Orders appear here once somebody starts a purchase.",
  Niewystawiona: "Not issued",
  "Wystaw w Fakturowni": "Issue in Fakturownia",
  "Dokument zapisany.": "Document saved.",
  "ID istniejącej faktury": "ID of the existing invoice",
  "Wpisz same cyfry, bez zera na początku.": "Use digits only, without a leading zero.",
  "Sprawdź i powiąż": "Check and link",
  "Dokument uzgodniony.": "Document reconciled.",

  // Launch
  "Przed rozpoczęciem sprzedaży": "Before sales begin",
  "Brakujące elementy danych:": "Missing details:",
  brak: "none",
  "Zapis danych nie jest pozytywnym testem połączenia z operatorem.":
    "Saving the details doesn’t test the connection to the provider.",
  "Regulamin usług i abonamentów": "Terms of service and subscriptions",
  "Polityka prywatności": "Privacy policy",
  "Niezbędne cookies i pamięć urządzenia": "Essential cookies and device storage",
  "Odstąpienie i reklamacje": "Withdrawal and complaints",
  "Formularz kontaktowy z tematami": "Contact form with topics",
  "Właściciel uzupełnia dane i klucze. Przed realną sprzedażą należy wykonać płatność w środowisku testowym, sprawdzić podpisy i ponowienia webhooków oraz potwierdzić prawidłowe dokumenty księgowe i warunki umowy. Klucze testowe i produkcyjne są odrębne.":
    "The owner fills in details and keys. Before real sales, make a payment in the test environment, check the webhooks’ signatures and retries, and confirm that the accounting documents and contract terms are right. Test keys and live keys are separate.",
};
