export const english: Record<string, string> = {
  "404 · TEJ STRONY TU NIE MA": "404 · THIS PAGE ISN’T HERE",
  "Znajdźmy właściwy kierunek.": "Let’s find the right way.",
  "Adres mógł się zmienić. Wróć do strony głównej lub poznaj katalog funkcji.":
    "The address may have changed. Go back to the home page or look through the features.",
};
