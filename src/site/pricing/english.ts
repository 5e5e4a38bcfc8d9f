export const english: Record<string, string> = {
  "miesiąc gratis": "month free",
  "miesiące gratis": "months free",
  "miesięcy gratis": "months free",
  "Taniej o {p0}%": "Save {p0}%",
  "Rozliczenie roczne": "Billed yearly",
  "Rozliczenie miesięczne": "Billed monthly",
  "{p0} za rok": "{p0} a year",
  "{p0} za miesiąc": "{p0} a month",
};
