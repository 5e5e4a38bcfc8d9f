export const english: Record<string, string> = {
  "Nieedytowalny rejestr czynności i ich autorów.":
    "A record of who did what, which nobody can edit.",
  Czynność: "Action",
  Wpis: "Entry",
  Autor: "Author",
  System: "System",
};
