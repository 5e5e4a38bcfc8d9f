export const english: Record<string, string> = {
  "Nie udało się wczytać pulpitu.": "The dashboard couldn’t be loaded.",
  "Zobacz wszystkie": "See all",
  "Pokaż wszystkich ({p0})": "Show all ({p0})",
};
