export const english: Record<string, string> = {
  "W przygotowaniu": "In preparation",
  "Do zatwierdzenia": "Awaiting approval",
  Opublikowane: "Published",
  "Ocena 1–6": "Grade 1–6",
  "Ocena opisowa": "Descriptive assessment",
  "Ocena zachowania": "Behaviour grade",
  "Przekaż do zatwierdzenia": "Hand over for approval",
  "Zwróć do przygotowania": "Return for changes",
  "Zatwierdź i opublikuj": "Approve and publish",
  "Otwórz korektę zestawienia": "Open for correction",
  Nieklasyfikowany: "Not classified",
};
