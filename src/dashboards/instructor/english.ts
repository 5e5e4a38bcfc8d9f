export const english: Record<string, string> = {
  "Pasja rośnie z każdym spotkaniem!": "Passion grows with every meeting!",
  "Moje zajęcia": "My clubs",
  Uczestnicy: "Members",
  "Frekwencja (30 dni)": "Attendance (30 days)",
  "Zgłoszenia i lista rezerwowa": "Requests and waiting list",

  "{p0} uczestników. Po zajęciach zaznacz obecność jednym kliknięciem.":
    "Members: {p0}. After the meeting, mark attendance with one click.",
  "Otwórz zajęcia": "Open clubs",
  "Napisz do rodziców": "Write to parents",
  "Brak zaplanowanych zajęć": "No meetings planned",
  "Gdy szkoła przypisze Ci zajęcia, pojawią się tutaj razem z listą uczestników.":
    "Once the school assigns a club to you, it will appear here with the list of its members.",

  "Obecność do uzupełnienia": "Attendance to fill in",
  "Przejdź do zajęć": "Go to clubs",
  "Brak zapisanej obecności": "No attendance saved",
  "Wszystkie obecności z ostatnich dwóch tygodni są zapisane.":
    "All attendance of the last two weeks is saved.",

  "Nie prowadzisz jeszcze żadnych zajęć. Administrator szkoły przypisuje prowadzących w module Zajęcia dodatkowe.":
    "You don’t lead any clubs yet. The school’s administrator assigns leaders under Clubs.",
  "{p0} uczestników": "Members: {p0}",
  "{p0} / {p1} uczestników": "Members: {p0} of {p1}",
  "Frekwencja {p0}": "Attendance {p0}",
  "Frekwencja {p0}%": "Attendance {p0}%",

  "Plan na dwa tygodnie": "Plan for two weeks",
  "os.": "pupils",
  "Brak zajęć w najbliższych dwóch tygodniach.": "No meetings in the next two weeks.",
  "Nie masz nowych powiadomień.": "You have no new notifications.",
};
