export const english: Record<string, string> = {
  "Postępy i raporty": "Progress and reports",
  "Informacje z wpisów szkoły. Punkt wyjścia do rozmowy.":
    "Based on the school’s entries. A starting point for a conversation.",
  "Raport PDF": "PDF report",
  "Wpisy ocen": "Grade entries",
  "Wpisy obecności": "Attendance entries",
  obecności: "attendance",
  "{p0} z {p1} zarejestrowanych zajęć. Spóźnienia liczone jako obecność.":
    "{p0} of {p1} recorded lessons. Arriving late counts as present.",
  "Przedmioty i oceny": "Subjects and grades",
  "Oceny są informacją o konkretnych pracach. Nie zastępują oceny rozwoju ucznia przez nauczyciela.":
    "Each grade is about one piece of work. Grades don’t replace a teacher’s view of a pupil’s progress.",
  "10 minut razem": "Ten minutes together",
  "Mały sklep, wielkie odkrycia": "A little shop, big discoveries",
  "Przygotuj 12 klocków i trzy miseczki. Poproś dziecko, aby rozdzieliło klocki po równo. Następnie zamieńcie się rolami: dziecko wymyśla sposób podziału, a Ty próbujesz go opisać.":
    "Take 12 blocks and three bowls. Ask your child to share the blocks out equally. Then swap roles: your child thinks of a way to share, and you try to describe it.",
  "Pytanie na koniec:": "One last question:",
  "skąd wiesz, że każda grupa jest równa?": "how do you know that the groups are equal?",
  "Ćwiczenie redakcyjne do wykonania offline. Dostosuj trudność do dziecka.":
    "An activity from our editors to do offline. Make it easier or harder to suit your child.",
};
