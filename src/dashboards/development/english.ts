export const english: Record<string, string> = {
  "MAŁE KROKI. WIDOCZNE POSTĘPY.": "SMALL STEPS. PROGRESS YOU CAN SEE.",
  "Wspólny obraz nauki, oparty na zapisanej pracy i informacji nauczycieli.":
    "A shared picture of learning, based on recorded work and what teachers have noted.",
  "Pobierz raport PDF": "Download the PDF report",
  "Przygotowuję…": "Preparing…",
  "UCZEŃ W CENTRUM UWAGI": "THE PUPIL COMES FIRST",
  "Doceniaj wysiłek.": "Value the effort.",
  "Znajdź kolejny krok.": "Find the next step.",
  "To wskazówki do rozmowy, nie diagnoza ani automatyczna ocena dziecka. Rozmowy z tutorem i poufne notatki specjalistów pozostają poza raportem.":
    "These are starting points for a conversation, not a diagnosis or an automatic judgement of the child. Chats with the tutor and specialists’ confidential notes stay out of this report.",
  Okres: "Period",
  "Ostatnie {p0} tygodni": "Last {p0} weeks",
  "Brak uczniów w Twoim zakresie": "No pupils are linked to your account",
  "Administrator szkoły nadaje uprawnienia i powiązania rodzic–dziecko. Wybór roli nie daje dostępu do innych uczniów.":
    "The school’s administrator grants rights and links parents to their children. Choosing a role doesn’t give access to other pupils.",
  "Bez przypisanej klasy": "No class yet",
  "Bieżące oceny": "Current grades",
  "{p0} ocen w okresie": "Grades in this period: {p0}",
  "{p0} odnotowanych lekcji": "Lessons recorded: {p0}",
  "Oddane zadania": "Assignments handed in",
  "Liczba prac zapisanych w VovazEzozer": "Work recorded in VovazEzozer",
  "Samodzielne ćwiczenia": "Solved without help",
  "Bez błędów i podpowiedzi w tym okresie": "Exercises without a mistake or hint in this period",
  "Mocne strony": "Strengths",
  "Następne małe kroki": "Next small steps",
  "Zbieramy dane z kolejnych prób i ocen. Każdy wysiłek ma znaczenie.":
    "We are still collecting results and grades. Every effort counts.",
  "W tym okresie nie ma dostatecznych danych wskazujących konkretny obszar do ćwiczeń.":
    "There isn’t enough data from this period to suggest what to practise.",
  "Wnioski opisują umiejętności i pracę. Nie porównujemy ucznia z innymi.":
    "These notes describe skills and work. We never compare pupils with each other.",
  "Przedmioty w czasie": "Subjects over time",
  "Średnia ważona bieżących ocen. Oceny roczne i śródroczne są pominięte. Brak wpisów pozostaje pustym polem.":
    "Weighted average of current grades. Mid-year and annual grades are left out. Weeks without entries stay empty.",
  "Oceny według przedmiotu i tygodnia": "Grades by subject and week",
  Średnia: "Average",
  Od: "From",
  Zmiana: "Change",
  "Za mało danych": "Not enough data",
  "Jeszcze bez ocen w tym okresie": "No grades in this period yet",
  "Raport będzie się uzupełniał na podstawie wpisów nauczycieli.":
    "The report will grow as teachers add their entries.",
  "Umiejętności i próby": "Skills and attempts",
  "{p0} ukończonych · {p1} samodzielnych · {p2} prób":
    "Finished: {p0} · without help: {p1} · attempts: {p2}",
  "{p0} — odsetek samodzielnych rozwiązań": "{p0} — share solved without help",
  "Jeszcze bez ukończonych ćwiczeń": "No finished exercises yet",
  "{p0}% ukończonych ćwiczeń bez błędów i podpowiedzi":
    "{p0}% of finished exercises without mistakes or hints",
  "Otwórz codzienną naukę": "Open Daily learning",
  "Czas i regularność": "Time and routine",
  "około {p0} min": "about {p0} min",
  "Szacowany czas ukończonych misji i ćwiczeń w tym okresie. To nie pomiar czasu ekranowego.":
    "Estimated time of the missions and exercises finished in this period. It does not measure screen time.",
  "Podstawa: {p0} min z planów misji + {p1} ćwiczeń × {p2} min. Nie doliczamy czasu rozmów ani pracy poza aplikacją.":
    "Based on {p0} min planned for missions + exercises: {p1} × {p2} min. Conversations and work outside the app are not counted.",
  "Minuty w kolejnych tygodniach": "Minutes week by week",
  "{p0} zdobytych odznak. Odznaki opisują dotychczasową aktywność, niezależnie od wybranego okresu.":
    "Badges earned: {p0}. They cover all activity so far, whichever period you choose.",
  Zdobyta: "Earned",
  "Zadania i terminowość": "Assignments and deadlines",
  "{p0} w terminie · {p1} po terminie · {p2} bez oddanej pracy po terminie · {p3} przed terminem.":
    "{p0} on time · {p1} late · {p2} overdue and not handed in · {p3} not due yet.",
  "termin {p0}": "due {p0}",
  "W terminie": "On time",
  "Brak pracy": "Not handed in",
  "Przed terminem": "Not due yet",
  "Projekty i współpraca": "Projects and teamwork",
  "Rola nie została jeszcze odnotowana": "No role recorded yet",
  "Rola:": "Role:",
  "· {p0} wpisów pracy": "· {p0} work entries",
  "· 1 wpisów pracy": "· 1 work entry",
  "Brak opublikowanych projektów lub wpisów pracy w tym zakresie.":
    "No published projects or work entries here.",
  "Dane ograniczają się do Twoich uprawnień i wybranego okresu. Ocena sytuacji i decyzje edukacyjne należą do nauczycieli oraz opiekunów.":
    "What you see depends on your access and the chosen period. Judging the situation and making decisions is up to teachers and parents.",
};
