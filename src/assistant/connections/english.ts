/**
 * Maps each Polish interface text of the AI connection screens to its English wording. The Polish
 * text is itself the key, so it must match the text being looked up character for character,
 * including dashes, quotation marks and final full stops; rewording the Polish elsewhere means
 * changing the key here too. Placeholders such as {p0} stand in both key and value, and they must
 * keep their names even where English moves the words around them. Polish endings need separate
 * entries although the English is the same: "Włączony" and "Włączone" both give "On". The section
 * comments only group entries, as order does not affect a lookup by key.
 */
export const english: Record<string, string> = {
  "Połączeniami AI zarządza administrator szkoły lub właściciel przestrzeni indywidualnej.":
    "AI connections are managed by a school administrator or the owner of a personal space.",
  "Dostawca został włączony.": "The provider is on.",
  "Dostawca został wyłączony. Klucz i model pozostają zapisane.":
    "The provider is off. Its key and model stay saved.",
  "Konfiguracja dostawcy zapisana.": "Provider settings saved.",
  "TWOJE POŁĄCZENIA AI": "YOUR AI CONNECTIONS",
  "POŁĄCZENIA SZKOŁY": "YOUR SCHOOL’S CONNECTIONS",
  "Tavenor i dostawcy AI": "Tavenor and AI providers",
  "Jedna konfiguracja na serwerze obsługuje web, Androida i iPhone’a. Zmiana modelu nie wymaga nowej instalacji aplikacji.":
    "One set-up on the server serves the web, Android and iPhone. To change the model, nobody has to install the app again.",
  "Tavenor jest usługą centralną. Nie uruchamiaj jej na telefonie. Dziennik, wyszukiwanie, materiały autorskie i wiadomości działają również przy wyłączonym AI.":
    "Tavenor is a central service and does not run on your phone. The gradebook, search, your own materials and messages work with AI switched off, too.",
  "Odśwież połączenie": "Refresh the connection",
  "Sprawdzam Tavenor…": "Checking Tavenor…",
  "Tavenor jest niedostępny lub nie został podłączony": "Tavenor is unavailable or not connected",
  "Serwer dostępny": "Server available",
  "oczekuje na odbiór bezpieczeństwa": "waiting for its safety approval",
  "model oczekuje na odbiór jakości": "the model is waiting for its quality approval",

  // Providers
  "Stan dostawców": "Providers",
  "Test połączenia sprawdza adres, klucz i model bez generowania treści (zero tokenów). Udany test niczego nie włącza — dostawcę włączasz osobno.":
    "A connection test checks the address, the key and the model without generating anything (no tokens). A successful test doesn’t switch the provider on: you do that separately.",
  "Gdzie działa wybrany dostawca": "Where the chosen provider works",
  "Asystent w aplikacji zawsze korzysta z Tavenor. VeltaTeacher Studio, poprawki materiałów i podsumowania dla rodziców korzystają z dostawcy aktywnego w tej przestrzeni. Uczniowie nigdy nie korzystają z dostawców zewnętrznych. Tryb „Bez AI” zatrzymuje nowe generowanie oraz asystenta w aplikacji.":
    "The assistant in the app always uses Tavenor. VeltaTeacher Studio, revisions of materials and summaries for parents use the provider that is active here. Pupils never use outside providers. “No AI” stops all new generation and the assistant in the app.",
  "Tryb „Bez AI” jest aktywny": "“No AI” is on",
  "Włącz tryb „Bez AI”": "Switch “No AI” on",
  "Tavenor lokalny": "Local Tavenor",
  Tavenor: "Tavenor",
  OpenAI: "OpenAI",
  Claude: "Claude",
  Anthropic: "Anthropic",
  "Bez AI": "No AI",
  aktywny: "active",
  Aktywny: "Active",
  Domyślny: "Default",
  Nieaktywny: "Inactive",
  "Brak klucza": "No key",
  "Klucz zapisany": "Key saved",
  "Poświadczenie na serwerze": "Credential on the server",
  "Brak poświadczenia na serwerze": "No credential on the server",
  "Model:": "Model:",
  "nie wybrano": "none chosen",
  "Ostatnia zmiana konfiguracji: {p0}": "Settings last changed: {p0}",
  "Profil Tavenor z testu": "Tavenor’s profile from the test",
  "Wynik dotyczy wpisanego klucza lub modelu — nie zapisano go w konfiguracji.":
    "This result is for the key or model you typed. It has not been saved.",
  "Model u dostawcy:": "The provider’s model:",
  "Zapisz klucz i model w formularzu poniżej, aby przetestować lub włączyć dostawcę.":
    "Save a key and a model in the form below to test this provider or switch it on.",
  "Testuję…": "Testing…",
  "Testuj połączenie": "Test connection",
  Wyłącz: "Switch off",
  Włącz: "Switch on",
  "Używaj Tavenor": "Use Tavenor",
  "Nie przeprowadzono jeszcze testu połączenia.": "The connection has not been tested yet.",
  "Ostatni test: {p0}": "Last test: {p0}",
  "· model": "· model",

  // How a test has ended
  "Połączenie działa": "Connection works",
  "Klucz odrzucony": "Key refused",
  "Nieznany model": "Unknown model",
  "Limit zapytań u dostawcy": "Provider’s request limit",
  "Brak połączenia": "No connection",
  "Przekroczony czas odpowiedzi": "No answer in time",
  "Nieoczekiwana odpowiedź": "Unexpected answer",
  "Błąd po stronie dostawcy": "Error at the provider’s end",
  "Brak konfiguracji": "Not set up",
  "Niezgodna usługa": "Not the right service",
  "Niezgodny kontrakt": "Contract doesn’t match",

  // Settings
  "Ustawienia dostawcy": "Provider settings",
  "Model OpenAI": "OpenAI model",
  "Model Claude": "Claude model",
  "Oddzielny klucz OpenAI": "Separate OpenAI key",
  "Oddzielny klucz Anthropic": "Separate Anthropic key",
  "Identyfikator modelu z konta dostawcy": "Model ID from your provider account",
  "Klucz zapisany — puste pole zachowuje go": "Key saved; leave empty to keep it",
  "Wklej klucz API": "Paste the API key",
  "Wpisz klucz albo zapisz go wcześniej, aby przetestować połączenie.":
    "Type a key, or save one first, to test the connection.",
  "Testuj połączenie z wpisanymi danymi": "Test with what I typed",
  "Test wpisanego klucza nie zapisuje go. Wynik pojawi się na karcie dostawcy powyżej.":
    "Testing a typed key does not save it. The result appears on the provider’s card above.",
  "Usuń zapisany klucz tego dostawcy": "Remove this provider’s saved key",
  "Potwierdzam zewnętrzne przetwarzanie i koszty według mojego konta API.":
    "I agree to outside processing and to its costs on my API account.",
  "Używaj tej opcji w mojej przestrzeni": "Use this in my space",
  "Używaj tej opcji w szkole": "Use this at school",
  "{p0} — jawnie włącz wybranego dostawcę": "{p0} and switch the chosen provider on",
  "Bez zaznaczenia zapisujesz konfigurację nieaktywną.":
    "If you leave this unticked, the settings are saved but not used.",
  "Ta opcja jest aktywna. Zapisanie zmian jej nie wyłącza — do wyłączenia służy przycisk „Wyłącz” na karcie dostawcy albo wybór innej opcji.":
    "This is active, and saving changes won’t switch it off. To do that, press “Switch off” on the provider’s card or choose something else.",
  "Poświadczenie Tavenor jest już zapisane na backendzie.":
    "Tavenor’s credential is already saved on the server.",
  "Poświadczenie Tavenor przygotowuje operator na serwerze.":
    "The operator sets Tavenor’s credential up on the server.",
  "Wybranie tego trybu zatrzymuje nowe generowanie i asystenta w aplikacji. Zapisane materiały i historia pozostają dostępne.":
    "This stops all new generation and the assistant in the app. Saved materials and history stay available.",
  "Klucze są osobne, szyfrowane i nigdy nie wracają do formularza ani instalatora. Funkcje tekstowe dorosłych korzystają tylko z wybranego dostawcy, bez automatycznego przełączania. Dostęp uczniów wymaga osobnego odbioru.":
    "Keys are separate and encrypted, and never come back to this form or to the installer. Adults’ text features use the chosen provider only and never switch by themselves. Access for pupils needs separate approval.",
  "Włącz dostawcę zewnętrznego": "Switch an outside provider on",
  "Włącz dostawcę": "Switch provider on",
  "Włączam…": "Switching on…",
  "{p0} będzie obsługiwać funkcje tekstowe dorosłych w tej przestrzeni zamiast Tavenor. Uczniowie nadal nie korzystają z dostawców zewnętrznych, a asystent w aplikacji pozostaje przy Tavenor.":
    "{p0} will take over adults’ text features here from Tavenor. Pupils still don’t use outside providers, and the assistant in the app stays with Tavenor.",

  // A school's limits
  "Limity i polityka szkoły": "School limits and policy",
  "Te ustawienia obowiązują niezależnie od wybranego dostawcy. Dostawcę, model oraz oddzielne klucze wybierz w panelu powyżej. Asystent Tavenor wymaga włączonej polityki szkoły i odpowiednich zgód opiekuna. Konfiguracja starszych generatorów jest osobna.":
    "These apply whichever provider is chosen. Choose the provider, the model and separate keys above. The Tavenor assistant needs the school’s policy to be on and the right consents from guardians. Older generators are set up separately.",
  "Limit odpowiedzi w tokenach": "Longest answer in tokens",
  "Wersja polityki": "Policy version",
  "Szkoła potwierdziła zasady ochrony danych małoletnich dla asystenta. Wymagane są również indywidualne zgody opiekuna.":
    "The school has confirmed its rules for protecting minors’ data with the assistant. Each guardian’s own consent is needed, too.",
  "Zapisz limity": "Save limits",
  "Limity i wersja polityki zapisane.": "Limits and policy version saved.",

  // The server's own connection
  "SERWER PLATFORMY": "PLATFORM SERVER",
  "Tavenor — połączenie serwera": "Tavenor: the server’s connection",
  "Ustawienia wspólne dla wszystkich klientów. Adres i poświadczenie Tavenor ustawia operator w konfiguracji serwera. Panel ich nie zmienia, aby klucz serwera nie mógł trafić pod inny adres.":
    "These are shared by all clients. The operator sets Tavenor’s address and credential in the server’s configuration. They can’t be changed here, so that the server’s key can never reach another address.",
  "Bramki bezpieczeństwa": "Safety gates",
  "Bramek nie można zmienić z panelu. Odbiór jakości i bezpieczeństwa odbywa się w Tavenor.":
    "The gates can’t be changed here. Quality and safety are approved in Tavenor.",
  "Test połączenia": "Connection test",
  "Test odczytuje tylko metadane usługi (/health i profil możliwości). Nie wysyła treści rozmowy.":
    "The test only reads what the service says about itself (/health and its profile). It never sends anything from a chat.",
  "Adres usługi (zamaskowany)": "Service address (masked)",
  "Adres wymaga sprawdzenia": "Address needs checking",
  "· adres domyślny": "· default address",
  "Rodzaj połączenia": "Kind of connection",
  "Lokalne (ten serwer)": "Local (this server)",
  Nieprawidłowe: "Not valid",
  "Klucz aplikacji": "Application key",
  "Identyfikator najemcy": "Tenant ID",
  "Zapisany na serwerze": "Saved on the server",
  Brak: "None",
  "Włącznik serwera": "Server switch",
  Włączony: "On",
  Wyłączony: "Off",
  "Asystent w aplikacji": "Assistant in the app",
  Skonfigurowany: "Set up",
  Nieskonfigurowany: "Not set up",
  "Kontrakt aplikacji": "Application contract",
  "Aktywne wybory w przestrzeniach": "Choices made by spaces",
  "Tavenor: {p0} · Claude: {p1} · OpenAI: {p2} · Bez AI: {p3}":
    "Tavenor: {p0} · Claude: {p1} · OpenAI: {p2} · No AI: {p3}",
  Włączone: "On",
  Wyłączone: "Off",
  "Wymaga odbioru": "Needs approval",
  Odebrane: "Approved",
  Nieznany: "Unknown",
  "Osobny odbiór": "Separate approval",
  Usługa: "Service",
  Wersja: "Version",
  Kontrakt: "Contract",
  Tryb: "Mode",
  "Profil konfiguracji": "Configuration profile",
  "Odbiór jakości (usługa)": "Quality approval (service)",
  "Odbiór jakości (profil)": "Quality approval (profile)",
  Gotowość: "Readiness",
  "Rozmowy tekstowe": "Text chats",
  "Materiały strukturalne": "Structured materials",
  Głos: "Voice",
  Chmura: "Cloud",
  Tak: "Yes",
  Nie: "No",

  // A client's policy
  "Dostawca AI i polityka klienta": "AI provider and the client’s policy",
  "Polityka AI klienta": "The client’s AI policy",
  "Te ustawienia obowiązują dla wszystkich dostawców: włączenie AI w przestrzeni, głos, zdjęcia zadań i ochrona danych małoletnich. Klucze i aktywnego dostawcę ustawiasz w panelu powyżej.":
    "These apply to every provider: AI in the space, voice, photos of tasks and the protection of minors’ data. Keys and the active provider are set above.",
  "Maksymalna długość odpowiedzi": "Longest answer",
  "Włącz AI w przestrzeni klienta": "Switch AI on in the client’s space",
  "Zdjęcia zadań": "Photos of tasks",
  "Potwierdzam konfigurację ochrony danych małoletnich, w tym wymagany Zero Data Retention u dostawcy przed przetwarzaniem danych dzieci poniżej właściwego wieku zgody.":
    "I confirm that the protection of minors’ data is set up, including Zero Data Retention at the provider, which is required before data of children below the age of consent is processed.",
  "Sam przełącznik nie włącza ZDR u dostawcy. AI ucznia dodatkowo wymaga zgodnego wieku i aktualnej zgody opiekuna.":
    "This box does not switch ZDR on at the provider. For a pupil to use AI, their age must allow it and a guardian’s consent must be in force.",
  "Starsze ustawienia zgodności (nieużywane do wysyłki)":
    "Older compatibility settings (never sent anywhere)",
  "Te pola pochodzą z wcześniejszej wersji konfiguracji i pozostają zapisane wyłącznie dla zgodności. Klucz wpisany tutaj nie jest używany do żadnych zapytań — do połączeń z OpenAI lub Claude służą oddzielne klucze w panelu „Tavenor i dostawcy AI” powyżej.":
    "These come from an earlier version and are kept for compatibility only. A key typed here isn’t used for any request: OpenAI and Claude have separate keys under “Tavenor and AI providers” above.",
  "Starszy klucz zgodności (nieużywany do wysyłki)": "Older compatibility key (never sent)",
  "Klucz zapisany — pozostaw puste, aby zachować": "Key saved; leave empty to keep it",
  "Pole opcjonalne — nie jest wymagane do działania AI": "Optional: AI works without it",
  "Model tekstowy (starsze ustawienie)": "Text model (older setting)",
  "Model rozpoznawania mowy (starsze ustawienie)": "Speech recognition model (older setting)",
  "Model syntezy mowy (starsze ustawienie)": "Speech model (older setting)",
  "Usuń zapisany starszy klucz klienta": "Remove the client’s saved older key",
  "Ustawienia klienta zapisane.": "Client settings saved.",
  "Zapisz konfigurację AI": "Save AI settings",
};
