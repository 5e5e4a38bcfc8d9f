export const english: Record<string, string> = {
  // The bell and the inbox
  "Powiadomienia, nieprzeczytane: {p0}": "Notifications, unread: {p0}",
  "BLISKO TEGO, CO WAŻNE": "CLOSE TO WHAT MATTERS",
  "Twój szkolny": "Your school",
  "punkt kontaktu.": "news desk.",
  "Zadania, wiadomości i wydarzenia dotyczące Twoich dzieci. W jednym spokojnym miejscu.":
    "Your children’s homework, messages and events. In one calm place.",
  "Sprawdź wiadomości, nowe zadania i to, co czeka Cię w szkole.":
    "See your messages, new homework and what awaits you at school.",
  "Informacje z Twojej szkolnej przestrzeni. Przejrzyj, uporządkuj i przejdź do działania.":
    "News from your school. Read it, tidy it away and get on with your day.",
  "do przeczytania": "to read",
  "Ustawienia powiadomień": "Notification settings",
  "Twoje informacje": "Your news",
  "Tylko pilne": "Urgent only",
  "Wszystkie tematy": "All topics",
  "Życie szkoły": "School life",
  "Szukaj powiadomień": "Search notifications",
  "Szukaj w swoich informacjach…": "Search your news…",
  "Przeczytane na tej stronie": "Mark this page as read",
  "Przeczytaj wszystkie pasujące": "Mark all matching as read",
  "Wczytuję informacje…": "Loading your news…",
  informacji: "items",
  "1 informacji": "1 item",
  archiwum: "archive",
  "Twoja skrzynka": "your inbox",
  "Lista informacji": "List of news",
  "Brak pasujących informacji": "No matching news",
  "Zmień słowa lub wybierz inny temat.": "Try other words or another topic.",
  "Wszystko na bieżąco": "You are up to date",
  "Nowe wiadomości ze szkoły pojawią się tutaj.": "News from the school will appear here.",
  Poprzednie: "Previous",
  Następne: "Next",

  // One notification
  Pilne: "Urgent",
  Nowe: "New",
  "Przeczytaj i potwierdź": "Read and confirm",
  "Oznacz jako nowe": "Mark as new",
  Przeczytane: "Mark as read",
  Przywróć: "Restore",
  "Do archiwum": "Archive",
  "Oznacz pasujące informacje jako przeczytane": "Mark matching news as read",
  "Oznaczysz {p0} nieprzeczytanych informacji pasujących do wybranych filtrów. Nowe informacje przychodzące po otwarciu tego widoku pozostaną nieprzeczytane.":
    "Unread items that match your filters and will be marked as read: {p0}. News that has arrived since you opened this view stays unread.",
  "Potwierdź odczyt": "Mark as read",

  // Settings
  "Spokojny rytm powiadomień": "Notifications at your pace",
  "Informacje o zmianach pozostają w skrzynce. Ustawienia telefonu dotyczą push, a przypomnienia także dodatkowych wpisów w aplikacji.":
    "Your inbox always shows what has changed. The phone settings control push notifications; reminders also appear in the app.",
  "Dostawca powiadomień jest skonfigurowany. Włącz je także w profilu urządzenia.":
    "Push notifications are set up. Turn them on in My profile on your phone, too.",
  "Skrzynka działa. Powiadomienia systemowe wymagają jeszcze konfiguracji Firebase przez administratora.":
    "Your inbox works. An administrator still has to set up Firebase for push notifications.",
  "Powiadomienia na telefonie": "Notifications on the phone",
  "Tematy na telefonie": "Topics on the phone",
  "Przypomnienia o sprawach do załatwienia": "Reminders of things to do",
  "Przypominaj o terminach, pracach do sprawdzenia i potwierdzeniach":
    "Remind me of deadlines, work to mark and confirmations",
  "Możesz wyłączyć dodatkowe przypomnienia. Nowe oceny, wiadomości i zmiany frekwencji nadal trafiają do skrzynki.":
    "You can turn extra reminders off. New grades, messages and changes of attendance still reach your inbox.",
  "Moje godziny ciszy": "My quiet hours",
  "Czas polski. Obowiązują również godziny ciszy szkoły. VovazEzozer nie zastępuje telefonu alarmowego ani pilnego kontaktu ze szkołą.":
    "Polish time. The school’s quiet hours apply as well. VovazEzozer does not replace an emergency number or an urgent call to the school.",
  "Zapisz ustawienia": "Save settings",

  // The push test
  "Przetestuj na tym telefonie": "Test on this phone",
  "Dostawca przyjął test. Czekam na potwierdzenie z aplikacji.":
    "The provider accepted the test. Waiting for the app to confirm it.",
  "Dostawca nie przyjął testu. Sprawdź konfigurację powiadomień.":
    "The provider did not accept the test. Check the notification settings.",
  "Aplikacja potwierdziła odbiór powiadomienia.": "The app has received the notification.",
  "Dostawca przyjął test. Telefon jeszcze nie potwierdził odbioru.":
    "The provider accepted the test. The phone has not confirmed it yet.",
};
