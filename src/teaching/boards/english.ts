export const english: Record<string, string> = {
  "Tryb tablicy": "Whiteboard mode",
  "Otwórz widok na ekranie klasy. Zmieniaj slajdy z telefonu lub komputera.":
    "Open the view on the classroom screen. Change slides from your phone or computer.",

  "Zatwierdzony materiał": "Approved material",
  "Wybierz materiał…": "Choose a material…",
  "Wybierz materiał z listy.": "Choose a material from the list.",
  "Uruchom na tablicy": "Start on the whiteboard",
  "Prezentację dzielisz na slajdy wierszem z trzema myślnikami: ---. Widok tablicy pokazuje wyłącznie treść ucznia. Link jest ważny przez 8 godzin.":
    "A line of three hyphens, ---, begins a new slide. The whiteboard shows only what pupils may see. The link works for 8 hours.",
  "Ten materiał nie jest jeszcze zatwierdzony.": "This material has not been approved yet.",
  "Nie masz jeszcze zatwierdzonych materiałów.": "You have no approved materials yet.",
  "Przejdź do materiałów": "Go to materials",

  "Tablica uruchomiona.": "The whiteboard is on.",
  "Otwórz tablicę": "Open the whiteboard",
  "Link do otwarcia na tablicy": "Link to open on the whiteboard",
  "Kopiuj link": "Copy link",
  "Link skopiowany.": "Link copied.",
  "Skopiuj link ręcznie.": "Copy the link by hand.",
  Poprzedni: "Back",
  Następny: "Next",
  "Zamknij tablicę": "Close the whiteboard",
  "Tablica zamknięta.": "The whiteboard is closed.",

  "Wcześniejsze tablice": "Earlier whiteboards",
  "Strony wcześniejszych tablic": "Pages of earlier whiteboards",
  Materiał: "Material",
  " · slajd {p0} · ": " · slide {p0} · ",

  Tablica: "Whiteboard",
  "Pełny ekran": "Full screen",
  "Corvanta · Odkrywamy razem": "Corvanta · Discovering together",
};
