export const english: Record<string, string> = {
  // Mail
  "Poczta wychodząca (SMTP)": "Outgoing mail (SMTP)",
  "Link do zmiany hasła, potwierdzenie rejestracji i powiadomienia e-mail.":
    "Links to change a password, confirmations of registration and e-mail notifications.",
  "Poczta włączona": "Mail is on",
  "Poczta nie jest skonfigurowana": "Mail is not set up",
  "Serwer SMTP": "SMTP server",
  "poczta.firma.example": "mail.company.example",
  Port: "Port",
  "465 — SSL/TLS": "465 — SSL/TLS",
  "587 — STARTTLS (zalecany)": "587 — STARTTLS (recommended)",
  "2525 — STARTTLS (alternatywny)": "2525 — STARTTLS (alternative)",
  "25 — STARTTLS (serwer w sieci firmy)": "25 — STARTTLS (server in the company’s network)",
  Szyfrowanie: "Encryption",
  "STARTTLS (port 587, 2525, 25)": "STARTTLS (port 587, 2525, 25)",
  "SSL/TLS (port 465)": "SSL/TLS (port 465)",
  "Użytkownik (login)": "User name (login)",
  "Zapisane — pozostaw puste, aby zachować": "Saved — leave empty to keep it",
  "Hasło do konta poczty": "Password of the mail account",
  "Usuń zapisane hasło": "Delete the saved password",
  "Adres nadawcy": "Sender’s address",
  "szkola@firma.example": "school@company.example",
  "Nazwa nadawcy": "Sender’s name",
  "Włącz wysyłanie poczty": "Send mail",
  "Adres do testu": "Address for the test",
  "Wyślij wiadomość testową": "Send a test message",
  "Wysyłam…": "Sending…",
  "Test używa zapisanych ustawień. Wynik pokazuje, czy serwer poczty przyjął wiadomość; sprawdź też skrzynkę odbiorcy.":
    "The test uses the saved settings. Its result shows whether the mail server accepted the message; check the recipient’s inbox, too.",
  "Serwer poczty przyjął wiadomość testową dla {p0}.":
    "The mail server accepted the test message for {p0}.",
  "Serwer poczty nie przyjął adresata.": "The mail server did not accept the recipient.",

  // Android
  "Powiadomienia w telefonie (Firebase)": "Notifications on the phone (Firebase)",
  "Powiadomienia systemowe aplikacji Android o nowych wiadomościach i zdarzeniach w szkole.":
    "System notifications of the Android app about new messages and events at school.",
  "Powiadomienia włączone": "Notifications are on",
  "Powiadomienia nie są skonfigurowane": "Notifications are not set up",
  "· projekt": "· project",
  "Klucz konta usługi (serwer)": "Service account key (server)",
  "Konfiguracja aplikacji Android": "Configuration of the Android app",
  "Klucz konta usługi (plik JSON)": "Service account key (JSON file)",
  "Plik google-services.json": "The file google-services.json",
  "Plik jest zbyt duży (maks. 60 KB).": "The file is too large (60 KB at most).",
  "Usuń zapisaną konfigurację powiadomień": "Delete the saved notification settings",
  "Oba pliki pobierzesz w konsoli Firebase: Ustawienia projektu → Konta usługi → „Wygeneruj nowy klucz prywatny” oraz Ustawienia projektu → aplikacja Android {p0}. Klucz jest zapisywany zaszyfrowany i nie wraca do przeglądarki ani aplikacji.":
    "You can download both files in the Firebase console: Project settings → Service accounts → “Generate new private key”, and Project settings → Android app {p0}. The key is stored encrypted and returns neither to the browser nor to the app.",
  "Włącz powiadomienia w telefonie": "Send notifications to phones",
  "Sprawdź klucz Firebase": "Check the Firebase key",
  "Sprawdzam…": "Checking…",
  "Google zaakceptował klucz OAuth dla projektu {p0}. Doręczenie sprawdzisz na swoim telefonie w profilu VovazEzozer.":
    "Google accepted the OAuth key for the project {p0}. You can check the delivery on your own phone, in your VovazEzozer profile.",

  // Both
  "Konfiguracja TEST jest odizolowana: służy do sprawdzenia formularza i testu wysyłki, nie zmienia poczty ani powiadomień produkcyjnych. Łączy się wyłącznie z publicznymi serwerami poczty.":
    "The TEST configuration is separate: it is for trying out this form and a test message, and changes neither live mail nor live notifications. It connects to public mail servers only.",
  "Teraz działa konfiguracja zapisana w pliku serwera. Zapis tego formularza ją zastąpi.":
    "The settings in the server’s own file are in use now. Saving this form replaces it.",
  "Zapis nie wysyła wiadomości. Testy wykonasz po zapisaniu ustawień.":
    "Saving doesn’t send a message. You can run the tests once the settings are saved.",
  "Zapisz pocztę i powiadomienia": "Save mail and notifications",
  "Ustawienia zapisane. Hasło i klucz pozostają zaszyfrowane na serwerze.":
    "Settings saved. The password and the key stay encrypted on the server.",

  // iPhone
  "iPhone — powiadomienia Apple APNs": "iPhone — Apple APNs notifications",
  "Osobne klucze Apple, przechowywane wyłącznie po stronie serwera. Bez konfiguracji Apple informacje nadal są dostępne w dzwonku aplikacji. Rejestracja i doręczenie wymagają podpisu oraz testu na urządzeniu Apple.":
    "Separate Apple keys, kept on the server only. Without them everything can still be found under the app’s bell. Registration and delivery need a signed app and a test on an Apple device.",
  "· Bundle ID:": "· Bundle ID:",
  "Apple Team ID": "Apple Team ID",
  "APNs Key ID": "APNs Key ID",
  "Wpisz 10 wielkich liter i cyfr.": "Enter 10 capital letters and digits.",
  "Sandbox / Development": "Sandbox / Development",
  "App Store / TestFlight": "App Store / TestFlight",
  "Prywatny klucz Apple P8": "Apple private key (P8)",
  "Klucz zapisany — pozostaw puste, aby zachować": "Key saved; leave empty to keep it",
  "Uzupełnisz po przygotowaniu Apple Developer": "Enter it once Apple Developer is ready",
  "Włącz skonfigurowaną usługę APNs": "Switch the configured APNs service on",
  "Zapisz ustawienia Apple": "Save Apple settings",
};
