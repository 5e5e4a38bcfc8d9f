export const english: Record<string, string> = {
  "Promocja do następnej klasy": "Moves up to the next class",
  "Powtarzanie klasy": "Repeats the year",
  "Ukończenie szkoły": "Finishes the school",
  "Decyzja odroczona": "Decision postponed",
  "Brak zestawienia rocznego": "No annual summary",
  "Zestawienie w przygotowaniu": "Summary in preparation",
  "Publikacja do wyboru": "Publication to be chosen",
  "Publikacja w korekcie": "Publication being corrected",
  "Publikacja bez całej klasy": "Publication lacks pupils",
};
