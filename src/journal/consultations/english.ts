export const english: Record<string, string> = {
  "SZKOŁA ZACZYNA SIĘ OD ROZMOWY": "SCHOOL BEGINS WITH A CONVERSATION",
  "Zarezerwuj czas na dobrą rozmowę.": "Make time for a good conversation.",
  "Udostępnij termin swojej klasie. Rodzic wybierze spotkanie, a Ty zobaczysz rezerwację od razu.":
    "Offer your class a slot. A parent picks the meeting, and you see the booking at once.",
  "Porozmawiajmy o Twoim dziecku.": "Let’s talk about your child.",
  "Wybierz wolny termin u nauczyciela, potwierdź rezerwację i dodaj spotkanie do kalendarza.":
    "Choose a free slot with a teacher, confirm the booking and add the meeting to your calendar.",
  "Ważne rozmowy. Wspólne wsparcie.": "Conversations that matter. Support we give together.",
  "Zobacz terminy rozmów Twojej rodziny ze szkołą oraz ich aktualny status.":
    "See when your family has meetings with the school, and the status of each one.",
  "Dodaj termin konsultacji": "Add a meeting slot",
  "Wybierz termin": "Choose a slot",
  "Zobacz spotkania": "See the meetings",
  "Przestrzeń na dialog": "Time to talk",
  "Zmiana została zapisana.": "The change has been saved.",

  "Dostępne terminy": "Free slots",
  "Rezerwacje w Twoim zakresie": "Bookings that concern you",
  "Umówione spotkania": "Booked meetings",
  "Twoja przestrzeń": "Your space",
  "Terminy i uprawnienia powiązane ze szkołą": "Slots and access are set by your school",

  KONSULTACJE: "PARENT MEETINGS",
  "Terminy i rezerwacje": "Slots and bookings",
  "Wybierz dogodny czas": "Choose a time that suits you",
  "Godziny spotkań: Polska (Europe/Warsaw).": "Meeting times: Poland (Europe/Warsaw).",
  Widok: "View",
  "Widok konsultacji": "View of parent meetings",
  Nadchodzące: "Upcoming",
  "Moje rezerwacje": "My bookings",
  Odśwież: "Refresh",
  "Pokazujemy pierwszych 200 terminów z ostatnich 30 dni i przyszłych spotkań.":
    "Showing the first 200 slots of the last 30 days and of meetings to come.",
  "Tu jest czas na rozmowę": "There is time to talk here",
  "Dodaj termin, aby rodzice mogli umówić konsultację.":
    "Add a slot so that parents can book a meeting.",
  "Nie ma terminów w tym widoku. Sprawdź inne filtry lub napisz do nauczyciela.":
    "There are no slots in this view. Try another view or write to the teacher.",
  "Potrzebujesz innego terminu? Napisz do nauczyciela.": "Need another time? Write to the teacher.",

  "Wolny termin": "Free slot",
  Zarezerwowany: "Booked",
  Odwołany: "Cancelled",
  Zakończony: "Completed",
  "W szkole": "At school",
  Online: "Online",
  "Rodzic:": "Parent:",
  "Zarezerwuj termin": "Book this slot",
  "Odwołaj rezerwację": "Cancel the booking",
  "Dodaj do kalendarza": "Add to calendar",
  "Odwołaj termin": "Cancel the slot",
  "Zakończ spotkanie": "Mark as completed",

  "Termin będzie dostępny dla rodziców uczniów wybranej klasy. Jedna rezerwacja obejmuje jedną rodzinę.":
    "Parents of the chosen class will be able to book this slot. One booking is for one family.",
  "Wybierz klasę": "Choose a class",
  "Początek spotkania": "Start of the meeting",
  "Czas urządzenia: {p0}": "Device time: {p0}",
  "Czas spotkania": "Length of the meeting",
  "{p0} minut": "{p0} minutes",
  Forma: "Form",
  "Miejsce lub instrukcja dołączenia": "Place, or how to join",
  "np. sala 12, parter": "e.g. room 12, ground floor",
  "Udostępnij termin": "Publish the slot",
  "Ponowienie wysyła tę samą operację. Po odświeżeniu sprawdź również listę terminów.":
    "Trying again sends the same operation. After a refresh, check the list of slots as well.",

  "Zarezerwuj konsultację": "Book a parent meeting",
  "Odwołaj swoją rezerwację": "Cancel your booking",
  "Wybierz dziecko": "Choose a child",
  "Temat rozmowy (opcjonalnie)": "What to talk about (optional)",
  "np. jak wspierać samodzielną naukę": "e.g. how to help my child study independently",
  "Rezerwację potwierdzimy od razu. Instrukcję spotkania zobaczysz po rezerwacji.":
    "Your booking is confirmed straight away. You will then see where to go or how to join.",
  "Termin ponownie stanie się dostępny dla innych rodzin.":
    "The slot will be free again for other families.",
  "Rodzina z rezerwacją otrzyma powiadomienie o odwołaniu.":
    "If a family has booked this slot, they will be told that it is cancelled.",
  "Oznaczysz spotkanie jako zakończone. Nie zmienia to frekwencji ani ocen ucznia.":
    "This marks the meeting as completed. It changes neither attendance nor grades.",
};
