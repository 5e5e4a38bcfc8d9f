export const english: Record<string, string> = {
  "VovazEzozer — szkoła pełna możliwości | Corvanta":
    "VovazEzozer — a school full of possibilities | Corvanta",
  "Dziennik, komunikacja i wsparcie nauki w jednym środowisku dla uczniów, rodziców i pracowników szkoły.":
    "Gradebook, communication and help with learning in one place for pupils, parents and school staff.",
  "Nie znaleziono strony": "Page not found",
  "Nie znaleziono widoku": "Screen not found",
  "Wybierz moduł z menu szkoły.": "Choose a section from the school menu.",
  "Najpierw utwórz klasę lub grupę": "First create a class or group",
  "Najpierw potrzebny jest przydział do klasy. Skontaktuj się z administratorem szkoły.":
    "You need to be assigned to a class first. Please contact the school administrator.",
  "Termin oddania": "Due date",
  "sala {p0}": "room {p0}",
  "sala gimnastyczna": "gym",
  gimnastyczna: "gym",

  // Errors
  "Nie udało się połączyć. Spróbuj ponownie za chwilę.":
    "Could not connect. Please try again in a moment.",
  "Jesteś offline. Połącz się z internetem, aby odczytać aktualne dane szkoły.":
    "You are offline. Connect to the internet to see your school’s latest data.",
  "Serwer nie zwrócił poprawnej odpowiedzi.": "The server did not send a valid response.",
  "Nie udało się połączyć z serwerem.": "Could not reach the server.",
  "Przywróć swój szkolny widok": "Back to your school",
  "Nie udało się wyświetlić ekranu. Sprawdź połączenie i uruchom widok ponownie. Zapisane dane pozostają na koncie; niezapisane zmiany mogą wymagać ponownego wpisania.":
    "This screen could not be shown. Check your connection and reload it. Saved data stays in your account; you may need to enter unsaved changes again.",
  "Uruchom widok ponownie": "Reload this screen",
  "Nieprawidłowa data": "This date is not valid",
  "Nie można odczytać tego pliku. Wybierz zdjęcie JPG, PNG lub WebP.":
    "This file can’t be read. Choose a JPG, PNG or WebP photo.",

  // The phone
  "Telefon nie pozwolił zapisać logowania. Uruchom go ponownie i spróbuj jeszcze raz.":
    "Your phone could not save the sign-in. Restart it and try again.",
  "Brak internetu · nowe dane i zapisy będą dostępne po połączeniu.":
    "No internet · new data and saving will be back once you are connected.",
  "Powiadomienia systemowe włączysz w aplikacji mobilnej. W przeglądarce korzystaj z dzwonka w panelu.":
    "Turn on system notifications in the mobile app. In a browser, use the bell in the top bar.",
  "Ta platforma nie obsługuje powiadomień systemowych.":
    "This platform does not support system notifications.",
  "Administrator nie skonfigurował jeszcze dostawcy powiadomień mobilnych.":
    "The administrator has not set up mobile notifications yet.",
  "Ta wersja aplikacji nie obsługuje jeszcze powiadomień. Zaktualizuj aplikację VovazEzozer.":
    "This version of the app does not support notifications yet. Update the VovazEzozer app.",
  "Zmieniono konfigurację powiadomień. Zamknij aplikację, uruchom ją ponownie i włącz powiadomienia.":
    "The notification settings have changed. Close the app, open it again and turn notifications on.",
  "Powiadomienia nie zostały dozwolone w ustawieniach telefonu.":
    "Notifications are not allowed in your phone’s settings.",
  "Nie udało się zarejestrować powiadomień.": "Could not register for notifications.",
  "Informacje ze szkoły": "School news",
  "Komunikaty i pozostałe informacje ze szkoły": "Announcements and other school news",
  Wiadomości: "Messages",
  "Nowe wiadomości w VovazEzozer": "New messages in VovazEzozer",
  "Oceny i frekwencja": "Grades and attendance",
  "Informacje z dziennika: oceny, frekwencja, usprawiedliwienia i uwagi":
    "News from the gradebook: grades, attendance, absence notes and concerns",
  "Nauka i zadania": "Learning and homework",
  "Zadania domowe, materiały, projekty i sprawdziany": "Homework, materials, projects and tests",
  "Plan i wydarzenia": "Timetable and events",
  "Zmiany planu lekcji, wydarzenia i wycieczki": "Timetable changes, events and trips",
  "Wymaga uwagi": "Needs attention",
  "Informacje z bezpiecznego panelu zgłoszeń": "Updates on safeguarding reports",

  // Shared parts of every screen
  "Wczytuję Twoją szkołę…": "Loading your school…",
  "Wczytuję…": "Loading…",
  "Nic do wyboru": "Nothing to choose from",
  "Jeszcze nic tu nie ma": "Nothing here yet",
  "Nowe informacje pojawią się w tym miejscu.": "New information will appear here.",
  "Spróbuj ponownie": "Try again",
  Zamknij: "Close",
  "Velta, przyjazny asystent nauki": "Velta, the friendly learning assistant",
  "Zapisz lub udostępnij dokument": "Save or share the document",

  // Record states
  Aktywny: "Active",
  Szkic: "Draft",
  "Przygotowany przez AI": "Prepared by AI",
  "Do sprawdzenia": "To review",
  Zatwierdzony: "Approved",
  Opublikowany: "Published",
  Archiwum: "Archived",
  Oczekuje: "Pending",
  Przyjęty: "Accepted",
  Odrzucony: "Rejected",
  "Brak zgody": "No consent",
  Sprawdzony: "Marked",
  Otwarte: "Open",
  "W toku": "In progress",
  Rozwiązane: "Resolved",
  Wstrzymany: "Suspended",
  Odwołany: "Cancelled",
  Zakończony: "Completed",
  Zamknięty: "Closed",
  Zarezerwowany: "Booked",
  "Zaległa płatność": "Payment overdue",
  Nieudane: "Failed",
  Wysłane: "Sent",
  "Do ponowienia": "To be retried",
  Nieaktywne: "Inactive",
  Wyciszone: "Muted",

  // Subjects
  Matematyka: "Maths",
  "Język polski": "Polish",
  "Język angielski": "English",
  Przyroda: "Science",
  Historia: "History",
  Biologia: "Biology",
  Geografia: "Geography",
  Fizyka: "Physics",
  Chemia: "Chemistry",
  Informatyka: "Computing",
  Muzyka: "Music",
  Plastyka: "Art",
  WF: "PE",
  "Edukacja wczesnoszkolna": "Early primary education",
  "Godzina wychowawcza": "Form time",
  "Bezpieczeństwo cyfrowe": "Online safety",
  Technika: "Design and technology",
  "Zajęcia praktyczno-techniczne": "Practical skills",
  "Wiedza o społeczeństwie": "Social studies",
  "Edukacja dla bezpieczeństwa": "Safety education",
  "Język niemiecki": "German",
  Etyka: "Ethics",
  "Biznes i zarządzanie": "Business and management",
  "Edukacja zdrowotna": "Health education",
  "Edukacja obywatelska": "Citizenship",
  "Doradztwo zawodowe": "Careers guidance",
  Religia: "Religious education",
  "Wychowanie do życia w rodzinie": "Family life education",
  Filozofia: "Philosophy",
  "Język hiszpański": "Spanish",
  "Język francuski": "French",
  "Język łaciński": "Latin",
  Inne: "Other",

  // Roles
  Uczeń: "Pupil",
  Rodzic: "Parent",
  Nauczyciel: "Teacher",
  "Prowadzący zajęcia": "Club leader",
  Dyrektor: "Head teacher",
  Wicedyrektor: "Deputy head",
  "Administrator szkoły": "School administrator",
  "Administrator platformy": "Platform administrator",
  Pedagog: "School counsellor",
  Doradca: "Careers adviser",
  Psycholog: "Psychologist",
  "Administrator IT": "IT administrator",
  "Organ prowadzący": "School authority",

  // Days of the week
  Pon: "Mon",
  Wt: "Tue",
  Śr: "Wed",
  Czw: "Thu",
  Pt: "Fri",
  Sob: "Sat",
  Nd: "Sun",
  "Historia do przeczytania": "Story",
};
