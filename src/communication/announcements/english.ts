export const english: Record<string, string> = {
  // Confirmations
  "Potwierdzenia przeczytania": "Read receipts",
  "Potwierdziło {p0} z {p1} ({p2}%)": "{p0} of {p1} have confirmed ({p2}%)",
  z: "of",
  "Brak adresatów": "No recipients",
  "To ogłoszenie nie ma jeszcze odbiorców w wybranej grupie.":
    "This announcement has no recipients in the chosen group yet.",
  "Potwierdzono {p0}": "Confirmed {p0}",
  Szczegóły: "Details",
  "Potwierdzam przeczytanie": "I have read this",
  "Potwierdzono przeczytanie": "You confirmed reading this",
  "Potwierdzono przeczytanie · {p0}": "You confirmed reading this · {p0}",
  "Pokaż, kto potwierdził": "See who has confirmed",

  // An announcement to the whole school
  "Komunikat do całej szkoły": "Announcement to the whole school",
  "Komunikat trafi do wszystkich wybranych odbiorców w szkole, bez wybierania klas.":
    "It goes to everyone you choose across the whole school, whatever their class.",
  "Np. zmiana godzin pracy sekretariatu": "E.g. new opening hours of the school office",
  "Pilny komunikat jest wyróżniony w aplikacji. Używaj go tylko w sprawach wymagających szybkiej reakcji.":
    "An urgent announcement stands out in the app. Use it only when people need to act quickly.",
  "Opublikuj komunikat": "Publish announcement",
  "Publikuję…": "Publishing…",
  "Komunikat został opublikowany.": "The announcement has been published.",
  "Cała społeczność szkoły": "The whole school community",
  "Pracownicy szkoły": "School staff",
};
