export const english: Record<string, string> = {
  "Spróbuj ponownie": "Try again",
  Działania: "Actions",
  "Strony listy": "Pages of the list",
  "Strona {p0} z {p1}": "Page {p0} of {p1}",
  "Poprzednia strona": "Previous page",
  "Następna strona": "Next page",
};
