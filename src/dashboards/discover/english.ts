export const english: Record<string, string> = {
  "Co dzisiaj odkryjemy? Wybierz swój pierwszy krok.":
    "What shall we discover today? Choose your first step.",
  "Małe postępy, ważne odkrycia. Jesteś blisko.":
    "Small steps, big discoveries. And you are there to see them.",
  "Pełniejszy obraz szkoły. Więcej miejsca na rozwój.":
    "A fuller picture of your school. More room to grow.",
  "Dobry dzień zaczyna się od dobrego planu.": "A good day begins with a good plan.",

  // Numbers
  "W Twoim zakresie dostępu": "Visible to you",
  "Zaplanowane lekcje": "Planned lessons",
  "Według dostępnych wpisów": "From the entries you can see",
  "Moje dzieci": "My children",
  "Moje klasy": "My classes",

  // For pupils
  "MASZ W SOBIE WIELKĄ MOC": "YOU’VE GOT IT IN YOU",
  "Twoja przygoda": "Your adventure",
  "zaczyna się tutaj.": "starts here.",
  "Nowe misje, pytania i pomysły.": "New missions, questions and ideas.",
  "W swoim tempie. Po swojemu.": "At your own pace. In your own way.",
  "Odkryj misje": "Discover missions",
  Przygody: "Adventures",
  "Ucz się z Veltą": "Learn with Velta",
  "Moje misje": "My missions",
  CyberMiasto: "CyberCity",
  "Moja klasa": "My class",

  // Cards
  "Najbliższe zajęcia": "Coming up",
  "Dziś i w najbliższych dniach": "Today and the coming days",
  "Cały plan": "All lessons",
  "Spokojny kalendarz": "Nothing planned",
  "Nie masz zaplanowanych nadchodzących zajęć.": "You have no upcoming lessons.",
  "Przygotuj lekcję z AI": "Prepare a lesson with AI",
  "Od pomysłu do scenariusza. Twoje doświadczenie, wsparcie Velty.":
    "From an idea to a lesson plan. Your experience, Velta’s support.",
  "Otwórz VeltaTeacher": "Open VeltaTeacher",
  "Wspólnie przez 10 minut": "Ten minutes together",
  "Odkryj prostą aktywność do wykonania razem z dzieckiem.":
    "Discover a simple activity to do with your child.",
  "Zobacz postępy": "See progress",
  "Rozłóżmy to na małe kroki.": "Let’s break it into small steps.",
  "Velta zada pytania i pomoże Ci znaleźć własny sposób.":
    "Velta asks questions and helps you find your own way.",
  "Porozmawiaj z Veltą": "Talk to Velta",
  "Nauczyciel zachowuje kontrolę nad materiałami.": "Teachers stay in control of the materials.",
  "AI oczekuje na konfigurację szkoły.": "The school has not set up AI yet.",
  "Szkoła na bieżąco": "News from school",
  "Brak nowych ogłoszeń": "No new announcements",
  "Twoje dzieci": "Your children",
  "Nasze klasy": "Our classes",
  "Zobacz więcej": "See more",
  "Postępy i szkolny dzień": "Progress and the school day",
  "Ostatnie zadania": "Latest assignments",
  "Twoje zadania": "Your assignments",
  do: "due",
  "Szybkie kroki": "Quick steps",
  "Wyślij zadanie": "Send an assignment",
  "Zobacz oceny": "See grades",
  "Sprawdź kalendarz": "Check the calendar",
};
