export const english: Record<string, string> = {
  "VOVAZEZOZER · POMOC W LEKCJI": "VOVAZEZOZER · LESSON HELP",
  "Scenariusz, zadania i praca domowa": "A lesson plan, tasks and homework",
  "w jednym miejscu": "in one place",
  "Wybierz klasę, przedmiot i temat. Zobaczysz plan 45-minutowej lekcji, propozycje pracy domowej na trzech poziomach, wskazówki do różnicowania oraz gotowe kartkówki i sprawdzian.":
    "Choose a class, a subject and a topic. You get a plan for 45 minutes, homework on three levels, hints for every pupil, and short tests that are ready to use.",
  "Gotowe zestawy": "Ready-made tests",
  "Scenariusze lekcji i prace domowe są dostępne dla nauczycieli i dyrekcji szkoły.":
    "Lesson plans and homework are there for teachers and the school’s leaders.",

  // Class levels
  "poziom {p0}": "level {p0}",
  "Podstawowa · klasa {p0}": "Primary · class {p0}",
  "Ponadpodstawowa · rok {p0}": "Secondary · year {p0}",
  "Technikum · klasa V": "Technical · class 5",
};
