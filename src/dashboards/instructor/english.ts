export const english: Record<string, string> = {
  "Pasja rośnie z każdym spotkaniem!": "Passion grows with every session!",
  "Moje zajęcia": "My clubs",
  Uczestnicy: "Members",
  "Frekwencja (30 dni)": "Attendance (30 days)",
  "Zgłoszenia i lista rezerwowa": "Requests and waiting list",

  "{p0} uczestników. Po zajęciach zaznacz obecność jednym kliknięciem.":
    "Members: {p0}. Take attendance after the session with one click.",
  "Otwórz zajęcia": "Open the club",
  "Napisz do rodziców": "Write to parents",
  "Brak zaplanowanych zajęć": "No sessions planned",
  "Gdy szkoła przypisze Ci zajęcia, pojawią się tutaj razem z listą uczestników.":
    "Once the school assigns a club to you, it will appear here with the list of its members.",

  "Obecność do uzupełnienia": "Attendance to take",
  "Przejdź do zajęć": "Go to clubs",
  "Brak zapisanej obecności": "No attendance taken yet",
  "Wszystkie obecności z ostatnich dwóch tygodni są zapisane.":
    "Attendance is up to date for the last two weeks.",

  "Nie prowadzisz jeszcze żadnych zajęć. Administrator szkoły przypisuje prowadzących w module Zajęcia dodatkowe.":
    "You don’t run any clubs yet. The school’s administrator assigns club leaders under After-school clubs.",
  "{p0} uczestników": "Members: {p0}",
  "{p0} / {p1} uczestników": "Members: {p0} of {p1}",
  "Frekwencja {p0}": "Attendance {p0}",
  "Frekwencja {p0}%": "Attendance {p0}%",

  "Plan na dwa tygodnie": "The next two weeks",
  "os.": "pupils",
  "1 os.": "1 pupil",
  "Brak zajęć w najbliższych dwóch tygodniach.": "No sessions in the next two weeks.",
  "Nie masz nowych powiadomień.": "You have no new notifications.",
};
