/** English for the server's sentences about accounts, clients and the platform. */
export const english: Record<string, string> = {
  "Potwierdź swój adres w VovazEzozer": "Confirm your address at VovazEzozer",
  "Dzień dobry!": "Hello,",
  "Ktoś zakłada na ten adres własną przestrzeń nauki w VovazEzozer. Jeśli to Ty, otwórz link i potwierdź adres:":
    "Someone is using this address to open their own learning space at VovazEzozer. If that is you, open the link and confirm the address:",
  "Link działa przez dwa dni. Jeśli to nie Ty, zignoruj tę wiadomość: konto nie powstanie.":
    "The link works for two days. If this wasn’t you, ignore this message and no account will be created.",
  "Sprawdź pocztę: wysłaliśmy Ci link, którym potwierdzisz adres. Działa przez dwa dni.":
    "Check your e-mail: we have sent you a link to confirm your address. It works for two days.",
  "Ten link wygasł lub jest niepełny. Otwórz go jeszcze raz z wiadomości albo zarejestruj się ponownie.":
    "This link has expired or is incomplete. Open it again from the message, or register once more.",
  "Twój kod logowania do VovazEzozer": "Your sign-in code for VovazEzozer",
  "Twoja przestrzeń nauki jest gotowa. Kod logowania: {p0}":
    "Your learning space is ready. Sign-in code: {p0}",
  "Tym samym kodem loguje się każdy, komu utworzysz w niej konto.":
    "Everyone you create an account for there signs in with the same code.",
  "Imię i nazwisko wpisz w jednym wierszu, bez tabulatorów.":
    "Enter the name on one line, without tabs.",
  "To pole nie może zawierać nowej linii.": "This field cannot hold more than one line.",
  "Nieprawidłowy identyfikator pakietu.": "This is not a valid plan.",
  "Dostajemy teraz wyjątkowo dużo zgłoszeń. Odczekaj kwadrans i wyślij swoje ponownie.":
    "We are receiving far more enquiries than usual. Wait a quarter of an hour and send yours again.",
  "Klasy i konta tej szkoły prowadzi jej dyrekcja.":
    "This school’s classes and accounts are managed by its leaders.",

  // Accounts and classes
  "To jedyne aktywne konto dyrekcji w tej szkole. Najpierw daj taki dostęp innej osobie.":
    "This is the school’s only active leader account. Give someone else that access first.",
  "Podaj pełny adres e-mail, na przykład anna.nowak@szkola.pl.":
    "Enter a full e-mail address, such as anna.nowak@szkola.pl.",
  "Kartę logowania dostają tylko uczniowie.": "Only pupils get a sign-in card.",
  "To konto jest wyłączone, więc karta by nie działała. Najpierw je włącz.":
    "This account is switched off, so the card wouldn’t work. Switch it on first.",
  "Tym kontem nie zarządza szkoła.": "The school does not manage this account.",
  "Wybierz klasy z listy.": "Choose classes from the list.",
  "Wybierz uczniów z listy.": "Choose pupils from the list.",
  "Podaj rok, który już się zaczął.": "Enter a year that has already begun.",

  // Lists of pupils
  "Pierwszy wiersz musi mieć nagłówki: {p0}. Sprawdź też, czy wybrany jest właściwy separator.":
    "The first line must have the headings: {p0}. Check also that the right separator is chosen.",
  "Pod nagłówkami nie ma żadnego ucznia.": "There are no pupils below the headings.",
  "Ten podgląd już wygasł. Sprawdź dane przed importem jeszcze raz.":
    "This preview has expired. Check the data again before the import.",
  "Od sprawdzenia ktoś zmienił klasy lub konta szkoły. Sprawdź dane przed importem jeszcze raz.":
    "Someone has changed the school’s classes or accounts since you checked the data. Check it again before the import.",
  "Liczba kolumn w wierszu to {p0}, a nie 5": "The number of columns in the line is {p0}, not 5",
  "Wiersz ma nieczytelne znaki: zapisz plik w kodowaniu UTF-8":
    "The line has unreadable characters: save the file as UTF-8",
  "Brakuje imienia i nazwiska ucznia": "The pupil’s name is missing",
  "Brakuje imienia i nazwiska opiekuna": "The guardian’s name is missing",
  "Brakuje adresu e-mail ucznia": "The pupil’s e-mail address is missing",
  "Brakuje adresu e-mail opiekuna": "The guardian’s e-mail address is missing",
  "Adres e-mail ucznia jest niepełny": "The pupil’s e-mail address is incomplete",
  "Adres e-mail opiekuna jest niepełny": "The guardian’s e-mail address is incomplete",
  "Adres ucznia ma już inna osoba w wierszu {p0}":
    "Someone else on line {p0} already has the pupil’s address",
  "Adres opiekuna ma już inna osoba w wierszu {p0}":
    "Someone else on line {p0} already has the guardian’s address",
  "Adres ucznia ma już w szkole inne konto: {p0}":
    "Another account at the school already has the pupil’s address: {p0}",
  "Adres opiekuna ma już w szkole inne konto: {p0}":
    "Another account at the school already has the guardian’s address: {p0}",
  "Konto ucznia jest wyłączone": "The pupil’s account is switched off",
  "Konto opiekuna jest wyłączone": "The guardian’s account is switched off",
  "Brakuje klasy": "The class is missing",
  "Klasy {p0} nie ma w tym roku szkolnym": "There is no class {p0} this school year",
  "Uczeń ma inną klasę w wierszu {p0}": "The pupil has another class on line {p0}",
  "Ten uczeń jest już w wierszu {p0}": "This pupil is already on line {p0}",
  "Uczeń jest już w klasie {p0}": "The pupil is already in class {p0}",

  // Networks of schools
  "Możesz utworzyć tylko organizację z fikcyjnymi danymi.":
    "You can only create an organisation with made-up data.",
  "Ta szkoła ma już zaproszenie do tej organizacji.":
    "This school has already been invited to this organisation.",
  "Wybierz szkołę z listy.": "Choose a school from the list.",
  "Zaproszenie do sieci szkół": "Invitation to a network of schools",

  // The log of changes
  "wniosek o usunięcie konta": "request to delete an account",
  dodano: "added",
  zmieniono: "changed",
  usunięto: "removed",
  "zmieniono status": "status changed",
  "zapisano decyzję": "decision saved",
  "zapisano na zajęcia": "enrolled",
  "zatwierdzono ocenę": "grade approved",
  "zaimportowano dane": "data imported",
  "wydano nowy PIN": "new PIN issued",
  "zamknięto rok": "year closed",
  "otwarto rok ponownie": "year reopened",
  "utworzono kolejny rok": "next year created",
  "zarejestrowano dokument": "document registered",
  "unieważniono dokument": "document voided",
  "utworzono konto operatora": "operator account created",
  "zaproszono szkołę": "school invited",
  "zapisano decyzję szkoły": "school’s decision saved",
  opublikowano: "published",
  ukryto: "hidden",
  "zmieniono odpowiedź": "reply changed",

  // Reviews
  "Opinię może dodać rodzic, nauczyciel lub pracownik szkoły.":
    "Parents, teachers and school staff can write a review.",
  "Ta opinia czeka, aż jej autor usunie niedozwolone słowa.":
    "This review is on hold until its author removes the words that are not allowed.",

  // Deleting an account
  "To konto obsługuje platformę i nie można go usunąć z profilu.":
    "This account runs the platform and can’t be deleted from the profile.",
  "Podaj kod z aplikacji uwierzytelniającej.": "Enter the code from your authenticator app.",
  "Ten wniosek został już rozpatrzony. Odśwież stronę.":
    "This request has already been dealt with. Refresh the page.",
  "Wniosek został wycofany. Twoje konto działa bez zmian.":
    "Your request has been withdrawn. Your account works as before.",
  "Twoje konto w VovazEzozer zostało wyłączone": "Your VovazEzozer account has been switched off",
  "Konto i powiązane z nim konta są wyłączone. Dane osobowe usuniemy po {p0}.":
    "Your account and those connected with it are switched off. We will erase the personal data after {p0}.",
  "Jeśli zmienisz zdanie, do tego dnia przywrócisz wszystko tym linkiem:":
    "If you change your mind, you can restore everything with this link up to that date:",
  "Konto zostało wyłączone.": "The account has been switched off.",
  "Wniosek o usunięcie konta": "Request to delete an account",
  "Wniosek został wysłany. Do czasu decyzji konto działa bez zmian.":
    "Your request has been sent. Your account works as before until it is decided.",
  "Uzupełnij uzasadnienie.": "Give a reason.",
  "Wniosek o usunięcie konta odrzucony": "Request to delete your account declined",
  "Wniosek został odrzucony, a osoba dostała powiadomienie.":
    "The request has been declined and the person has been told.",
  "Twój wniosek o usunięcie konta został przyjęty. Konto jest wyłączone.":
    "Your request to delete your account has been accepted. The account is switched off.",
  "Ten link już nie działa: minął termin albo konto usunięto ponownie.":
    "This link no longer works: its time is up, or the account has been deleted again.",
  "Nieprawidłowy kod, e-mail lub hasło.": "Wrong code, e-mail or password.",
  "To konto nie ma zaplanowanego usunięcia.": "No deletion is scheduled for this account.",
  "Konto znów działa i nic nie zostało usunięte. Kod logowania: {p0}":
    "The account works again and nothing has been erased. Sign-in code: {p0}",

  // The platform's plans and clients
  "Cennik publiczny zmienia tylko właściciel platformy.":
    "Only the platform’s owner changes the public prices.",

  // The seller
  "nazwa firmy": "company name",
  "NIP firmy": "company’s tax number",
  "wpis do rejestru": "register entry",
  "ulica i numer": "street and number",
  "kod pocztowy": "postcode",
  miejscowość: "town",
  "e-mail obsługi": "support e-mail",
  telefon: "phone",
  "e-mail do spraw danych": "data protection e-mail",
  "rachunek bankowy": "bank account",
  "potwierdzenie dokumentów": "confirmed documents",
  "klucz tajny Stripe": "Stripe secret key",
  "sekret podpisu Stripe": "Stripe signing secret",
  "Merchant ID Przelewy24": "Przelewy24 merchant ID",
  "POS ID Przelewy24": "Przelewy24 POS ID",
  "klucz API Przelewy24": "Przelewy24 API key",
  "klucz CRC Przelewy24": "Przelewy24 CRC key",
  "nazwa konta Fakturowni": "Fakturownia account name",
  "token API Fakturowni": "Fakturownia API token",
  "Kod pocztowy wpisz w formacie 00-000.": "Enter the postcode as 00-000.",
  "Adres strony musi zaczynać się od https://.": "The website’s address must begin with https://.",
  "Środowisko produkcyjne ustawia tylko właściciel.":
    "Only the owner sets up the live environment.",
  "Zanim włączysz integrację, uzupełnij jej dane i klucze: {p0}.":
    "Before you switch the integration on, complete its details and keys: {p0}.",
  "Produkcja wymaga danych firmy i akceptacji dokumentów. Uzupełnij je albo wybierz środowisko testowe.":
    "Live sales need the company’s details and approved documents. Complete them or choose the test environment.",

  // Invoices
  "Zamówień klientów testowych nie fakturujemy.": "Orders of test clients are not invoiced.",
  "Fakturę wystawisz po potwierdzeniu zapłaty.":
    "You can issue the invoice once the payment is confirmed.",
  "Nie wiadomo, na kogo wystawić fakturę. Kupujący musi najpierw zapisać „Dane odbiorcy” na stronie „Mój pakiet”.":
    "We don’t know who the invoice is for. The buyer first has to save “Billing details” under “My subscription”.",
  "Najpierw włącz Fakturownię w zakładce „Firma i integracje”.":
    "First switch Fakturownia on under “Company and integrations”.",
  "Ta faktura nie czeka na uzgodnienie.": "This invoice is not waiting to be reconciled.",
  "Ta faktura należy już do innego zamówienia.": "This invoice already belongs to another order.",

  // Buying a plan
  "Sprawdź NIP odbiorcy.": "Check the buyer’s tax number.",
  "Nie masz abonamentu, który się odnawia. Nie ma więc z czego rezygnować.":
    "You have no subscription that renews itself, so there is nothing to cancel.",
  "Ta szkoła działa na Twoim komputerze i nie łączy się z operatorem płatności. Jego portal jest tu niedostępny.":
    "This school runs on your own computer and does not connect to a payment provider. Its portal is not available here.",
  "To zamówienie zostało już zapisane z inną treścią. Odśwież stronę i zamów ponownie.":
    "This order has already been saved with other content. Reload the page and order again.",
  "To zamówienie jest już opłacone. Odśwież stronę, aby zamówić kolejny okres.":
    "This order has been paid. Reload the page to order another period.",
  "Ten pakiet ma już abonament, który sam się odnawia. Drugi nie jest potrzebny.":
    "This plan already has a subscription that renews itself. There is no need for a second one.",
  "Regulamin zmienił się od otwarcia tej strony. Odśwież ją i przeczytaj nową wersję.":
    "The terms have changed since you opened this page. Reload it and read the new version.",
  "Ten sposób płatności nie jest teraz dostępny.": "This payment method isn’t available right now.",
  "Tego pakietu nie można już zamówić. Odśwież stronę.":
    "This plan can no longer be ordered. Reload the page.",
  "Ten pakiet wyceniamy indywidualnie. Napisz do nas.":
    "This plan is quoted individually. Write to us.",
  "Zamówienie jest zapisane, ale nieopłacone: ta szkoła działa na Twoim komputerze i nie łączy się z operatorem płatności. Numer: {p0}":
    "The order is saved but not paid: this school runs on your own computer and does not connect to a payment provider. Number: {p0}",
  "Twój abonament wciąż się odnawia. Potwierdź, że odnawianie jest wyłączone albo je wyłączysz.":
    "Your subscription still renews itself. Confirm that you have stopped the renewal or will stop it.",
  "Kod ma od 4 do 30 znaków: cyfry, łączniki lub litery bez polskich znaków.":
    "Use 4 to 30 characters: digits, hyphens or letters without accents.",
  "Możesz utworzyć tylko klienta z fikcyjnymi danymi.":
    "You can only create a client with made-up data.",
  "Ten kod ma już inny klient.": "Another client already has this code.",
  "Wybierz plan z listy.": "Choose a plan from the list.",
  "Ten plan jest dla klientów innego typu.": "This plan is for clients of another type.",
  "Zgłoszenia ze strony obsługuje tylko właściciel platformy.":
    "Only the platform’s owner looks after requests from the site.",
  "Ta sprawa jest zamknięta. Otwórz ją ponownie, aby odpowiedzieć.":
    "This case is closed. Reopen it to reply.",

  // Mail, notifications and downloads
  "Ta szkoła działa na Twoim komputerze i nie wysyła poczty. Wiadomość testowa nie została wysłana.":
    "This school runs on your own computer and doesn’t send e-mail. The test message was not sent.",
  "Ta szkoła działa na Twoim komputerze i nie łączy się z Firebase. Klucz nie został sprawdzony.":
    "This school runs on your own computer and does not connect to Firebase. The key was not checked.",
  "Wpisz tekst w jednym wierszu.": "Write this in one line.",
  "Wpisz samą nazwę serwera, na przykład poczta.firma.pl.":
    "Enter just the server’s name, such as mail.company.com.",
  "Ten plik nie jest kluczem konta usługi Firebase. Wygeneruj nowy klucz prywatny i wybierz pobrany plik JSON.":
    "This file isn’t a Firebase service account key. Generate a new private key and choose the JSON file that you download.",
  "Ten plik google-services.json nie zawiera aplikacji {p0}. Pobierz go dla właściwej aplikacji Android.":
    "This google-services.json does not contain the app {p0}. Download it for the right Android app.",
  "Wklej całą treść pliku P8, razem z pierwszym i ostatnim wierszem.":
    "Paste the whole P8 file, with its first and its last line.",
  "Wpisz 10 wielkich liter i cyfr.": "Enter 10 capital letters and digits.",
  "Podaj prawidłowy adres HTTPS bez loginu, hasła i fragmentu.":
    "Enter a valid HTTPS address without a login, a password or a fragment.",
  "Android musi wskazywać podpisany plik APK w katalogu pobierania VovazEzozer.":
    "The Android address must lead to a signed APK file in VovazEzozer’s download folder.",
  "Użyj prawdziwego adresu App Store, TestFlight albo podpisanego IPA VovazEzozer.":
    "Use a real address in the App Store or TestFlight, or of a signed VovazEzozer IPA.",
  "Najpierw podaj rzeczywistą dystrybucję iOS.": "First enter the real iOS distribution.",

  // Sponsored campaigns
  "Koniec emisji musi przypadać po jej początku.": "The campaign must end after it starts.",
  "Emisję włączysz po zatwierdzeniu kampanii.":
    "You can switch the campaign on once it is approved.",
  "Najpierw wyłącz emisję tej kampanii.": "Switch this campaign off first.",
  "Grafika musi być plikiem JPEG, PNG lub WebP.": "The picture must be a JPEG, PNG or WebP file.",
  "Klip musi być plikiem MP4 H.264.": "The clip must be an MP4 H.264 file.",
  "Klip musi trwać od 1 do 30 sekund.": "The clip must last from 1 to 30 seconds.",
  "Zaczekaj na koniec analizy tej kampanii.": "Wait until this campaign has been analysed.",
  "Potwierdź, że sprawdzono sygnały i cały klip.":
    "Confirm that you have checked the signals and the whole clip.",
  "To zgłoszenie zostało już rozpatrzone.": "This report has already been dealt with.",
  "Ta kampania nie jest już zatwierdzona.": "This campaign is no longer approved.",
};
