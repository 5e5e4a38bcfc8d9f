export const english: Record<string, string> = {
  Filtry: "Filters",
  "Nic nie znaleziono": "Nothing found",
  "Nic nie pasuje do wyszukiwania i filtrów.": "Nothing matches your search and filters.",
  "Wyczyść i pokaż wszystko": "Clear and show everything",
  Działania: "Actions",
  "Strony listy": "Pages of the list",
  "Strona {p0} z {p1}": "Page {p0} of {p1}",
  "Strona {p0}": "Page {p0}",
  "Poprzednia strona": "Previous page",
  "Następna strona": "Next page",
};
