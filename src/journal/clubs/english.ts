/**
 * Maps the Polish texts of the club pages to English, with the whole Polish text as the key. A key
 * has to match its source to the character, including dashes, full stops and a leading "·"; the
 * success texts in useClubAction, for example, are keys here. The type accepts any string, so the
 * compiler won't notice a misspelt key. Placeholders such as {p0} and {p1} keep their numbers in
 * the translation, which may therefore move them. Several Polish texts share one English text,
 * such as the two for "Decline", so the map can't be reversed.
 */
export const english: Record<string, string> = {
  // The list
  "ROZWIJAJ PASJE. ZNAJDŹ SWOJE MIEJSCE.": "FOLLOW WHAT YOU LOVE. FIND YOUR PLACE.",
  "Koła, sport, świetlica i zajęcia wspierające — od zgłoszenia po obecność.":
    "Hobby clubs, sport, after-school care and extra help, from joining to the register.",
  "Utwórz zajęcia": "Create a club",
  "PRZESTRZEŃ NA WIĘCEJ": "ROOM FOR MORE",
  "Talenty rosną": "Talents grow",
  "we wspólnym działaniu.": "when we do things together.",
  "Uczeń może zgłosić chęć udziału, a opiekun ją potwierdza. Limit miejsc i kolejka są wspólne dla wszystkich zapisów. O odwołaniu terminu poinformujemy uczestników.":
    "Pupils can ask to join, and a parent confirms. There is one waiting list for everyone. We tell members when a session is cancelled.",
  Pokaż: "Show",
  "Aktualne zajęcia": "Current clubs",
  "Zakończone zajęcia": "Past clubs",
  "Wszystkie dostępne": "All available",
  "Jeszcze bez zajęć w tym zakresie": "No clubs here yet",
  "Utwórz zajęcia i udostępnij zapisy swojej klasie.":
    "Create a club and open enrolment to your class.",
  "Zajęcia pojawią się po udostępnieniu ich przez szkołę dla odpowiedniej klasy lub poziomu.":
    "Clubs appear once the school opens them to the right class or year.",
  "Dotychczasowe wpisy zajęć są zachowane. Zajęcia z poprawnym terminem są udostępniane również w nowym widoku. Opłaty za zajęcia są informacją od szkoły; ten moduł nie pobiera należności.":
    "Earlier club entries are kept. Those with a valid schedule are offered here, too. Fees are information from the school; nothing is paid here.",
  "Najbliższy termin:": "Next session:",
  "Bez limitu miejsc": "No limit on places",
  "wolnych z {p0}": "free out of {p0}",
  "{p0} na liście rezerwowej": "{p0} on the waiting list",
  "Szczegóły i zapisy": "Details and places",

  // Statuses
  "Zajęcia aktywne": "Running",
  Odwołane: "Cancelled",
  Archiwum: "Archived",
  "Czeka na potwierdzenie opiekuna": "Waiting for a parent to confirm",
  Zapisany: "Enrolled",
  "Lista rezerwowa": "Waiting list",
  "· pozycja {p0}": "· place {p0}",
  Poniedziałek: "Monday",
  Wtorek: "Tuesday",
  Środa: "Wednesday",
  Czwartek: "Thursday",
  Piątek: "Friday",
  Sobota: "Saturday",
  Niedziela: "Sunday",

  // One club
  "Szczegóły zajęć": "Club details",
  "Zapisy otwarte": "Enrolment open",
  "Zapisy zamknięte": "Enrolment closed",
  "Powód odwołania:": "Why it was cancelled:",
  "wolnych miejsc z {p0}": "free out of {p0}",
  "· {p0} zapisanych · {p1} na liście rezerwowej.": "· {p0} enrolled · {p1} on the waiting list.",
  "Informacja o opłacie:": "About the fee:",
  "Płatność i szczegółowe warunki ustalasz ze szkołą.":
    "Payment and details are between you and the school.",
  "Udział dziecka": "Taking part",
  "Może dołączyć": "Can join",
  "Poza klasą lub poziomem zajęć": "Not for this class or year",
  "Poproś opiekuna o zapis": "Ask a parent to enrol you",
  "Zapisz dziecko": "Enrol child",
  "Potwierdź udział": "Confirm",
  "Odrzuć prośbę": "Decline",
  "Wycofaj prośbę": "Withdraw request",
  "Zrezygnuj z udziału": "Give up the place",
  "Prośba o udział została przekazana opiekunowi.": "Your parent has received your request.",
  "Zgłoszenie zostało zapisane. Sprawdź aktualny status.": "Saved. See where it stands now.",
  "Decyzja zapisana. Powiadomienia przekazano uprawnionym osobom.":
    "Decision saved. Those it concerns have been notified.",
  "Historia obecności Twojego dziecka": "Your child’s attendance",
  "Jeszcze bez odnotowanych obecności.": "No attendance recorded yet.",

  "· {p0} min": "· {p0} min",

  // For managers
  "Uczestnicy i kolejka": "Members and queue",
  "Obecnych: {p0} · spóźnień: {p1} · nieobecnych: {p2}":
    "Present: {p0} · late: {p1} · absent: {p2}",
  "Potwierdź zgłoszenie": "Confirm request",
  Odrzuć: "Decline",
  "Anuluj zapis": "Remove",
  "Nie ma jeszcze uczestników ani zgłoszeń.": "No members or requests yet.",
  "Dodaj uprawnionego ucznia": "Add an eligible pupil",
  "Zapisz na zajęcia": "Enrol",
  "Zapis przez prowadzącego wymaga ustalenia udziału z opiekunem zgodnie z zasadami szkoły.":
    "Before you enrol a pupil, agree it with a parent as the school’s rules require.",
  "Terminy zajęć": "Sessions",
  "{p0} · odwołane": "{p0} · cancelled",
  "Brak terminów w zakresie pięciu tygodni wstecz i dziesięciu tygodni naprzód.":
    "No sessions from five weeks back to ten weeks ahead.",
  "Obecność w terminie {p0}": "Attendance on {p0}",
  "Wybierz statusy i zapisz. Puste pozycje pozostają nieodnotowane.":
    "Choose a status for each and save. Those left empty stay unrecorded.",
  "Wszyscy obecni": "All present",
  "Pozostali obecni": "The rest present",
  "Obecność — {p0}": "Attendance: {p0}",
  "Minuty spóźnienia — {p0}": "Minutes late: {p0}",
  "Uwagi do obecności — {p0}": "Attendance note: {p0}",
  "Nie odnotowano": "Not recorded",
  "Krótka uwaga do obecności": "Short attendance note",
  "Ktoś zapisał w tym czasie:": "Someone has recorded meanwhile:",
  "Obecność zapisana. Nieobecności przekazano uprawnionym opiekunom.":
    "Attendance saved. Parents have been told of absences.",
  "Powód zmiany terminu": "Reason for changing this session",
  "Np. nieobecność prowadzącego": "E.g. the leader is away",
  "Odwołaj ten termin": "Cancel this session",
  "Przywróć ten termin": "Restore this session",
  "Termin został zaktualizowany. Uczestnicy otrzymali powiadomienie.":
    "Session updated. Members have been notified.",
  "Zarządzanie zajęciami": "Managing the club",
  "Edytuj zajęcia": "Edit the club",
  "Powód zmiany stanu": "Reason for the change",
  "Zamknij zapisy": "Close enrolment",
  "Otwórz zapisy": "Open enrolment",
  "Odwołaj całe zajęcia": "Cancel the whole club",
  "Wznów zajęcia": "Start the club again",
  Zarchiwizuj: "Archive",
  "Stan zajęć został zapisany.": "Saved.",

  // The form
  "Nowe zajęcia dodatkowe": "New club",
  "Edycja zajęć": "Edit the club",
  "Opis i warunki udziału": "Description and who can join",
  "Dzień tygodnia": "Weekday",
  "Limit miejsc — puste oznacza bez limitu": "Places (leave empty for no limit)",
  "Godzina rozpoczęcia": "Starts at",
  "Godzina zakończenia": "Ends at",
  "Pierwszy dzień okresu": "First day",
  "Ostatni dzień okresu": "Last day",
  "Klasy uprawnione do udziału": "Classes that can join",
  "Bez wybranych klas i poziomów zajęcia są dostępne dla całej szkoły.":
    "With no class or year chosen, the club is open to the whole school.",
  "Nauczyciel wybiera przynajmniej jedną ze swoich klas.":
    "A teacher chooses at least one of their own classes.",
  "Informacyjna kwota opłaty w zł — opcjonalnie": "Fee in PLN, for information — optional",
  "Zasady opłaty": "About the fee",
  "Np. opłata miesięczna w sekretariacie": "E.g. monthly, at the school office",
  "Opłata ma charakter informacyjny. Ustalenie udziału i warunków następuje zgodnie z zasadami szkoły.":
    "The fee is for information only. Places are agreed as the school’s rules say.",
  "Zapisz zajęcia": "Save the club",
  "Zajęcia zapisane.": "Club saved.",
};
