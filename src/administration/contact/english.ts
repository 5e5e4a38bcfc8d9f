export const english: Record<string, string> = {
  // The inbox
  "Obsługa kontaktów": "Contact requests",
  "Publiczne zgłoszenia są dostępne wyłącznie właścicielowi. Izolowany administrator TEST nie ma dostępu do danych osób kontaktujących się z firmą.":
    "Only the owner can see public enquiries. The isolated TEST administrator has no access to the details of people who contact the company.",
  "Kontakt i odpowiedzi": "Contact and replies",
  "Odpowiedź trafia do trwałej kolejki SMTP. Dane z formularza nie zmieniają adresu nadawcy skonfigurowanego przez właściciela.":
    "Replies go into a permanent SMTP queue. What the form says never changes the sender address that the owner has set.",
  "Odśwież zgłoszenia": "Refresh enquiries",
  Numer: "Number",
  "Aplikacja i temat": "App and topic",
  Stan: "State",
  "Wybierz zgłoszenie": "Choose an enquiry",
  "Tu przeczytasz całą wiadomość i odpiszesz.": "Read the whole message here, and reply.",
  "Retencja rozpoczyna się po zamknięciu sprawy. Otwarte zgłoszenia pozostają dostępne.":
    "The storage period begins when the case is closed. Open enquiries stay available.",
  "Otwórz ponownie": "Reopen",
  "Zamknij sprawę": "Close case",
  "Treść odpowiedzi": "Reply",
  "Zapisz i dodaj do kolejki wysyłki": "Save and queue for sending",
  "Ponów tę samą odpowiedź": "Send the same reply again",
  "Odpowiedź zapisana. Wysyłka oczekuje na konfigurację SMTP.":
    "Reply saved. Sending waits until SMTP is set up.",
  "Odpowiedź dodana do kolejki. Doręczenie wymaga potwierdzenia serwera poczty.":
    "Reply queued. Delivery still has to be confirmed by the mail server.",
};
