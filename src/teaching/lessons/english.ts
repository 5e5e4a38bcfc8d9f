export const english: Record<string, string> = {
  // Class levels
  "Podstawowa · klasa {p0}": "Primary · class {p0}",
  "Ponadpodstawowa · rok {p0}": "Secondary · year {p0}",
  "Technikum · klasa V": "Technical · year 5",
};
