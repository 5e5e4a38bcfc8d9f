export const english: Record<string, string> = {
  "Mój dzień": "My day",
  "Zmień swojego avatara": "Change your avatar",
  "Cześć,": "Hi,",
  "Masz w sobie wielką moc!": "You’ve got this!",
  "Punkty do kolejnego poziomu": "Points to the next level",
  "Chwileczkę, układam Twój plan…": "Just a moment, I’m putting your plan together…",
  "Zacznijmy od:": "Let’s start with:",
  ". Dasz radę!": ". You can do it!",
  "Plan na dziś zrobiony. Brawo!": "Today’s plan is finished. Well done!",
  "Wybierz krainę na mapie i odkryj coś nowego!":
    "Pick a land on the map and discover something new!",

  "Postęp dzisiejszych misji": "Progress on today’s missions",
  "Dzisiaj masz {p0} {p1}": "{p0} {p1} today",
  misję: "mission",
  misje: "missions",
  misji: "missions",
  "Plan na dziś ukończony!": "Today’s plan is complete!",
  "Na dziś wszystko gotowe": "All done for today",
  "Dasz radę!": "You can do it!",
  "Świetna robota!": "Great job!",
  "Ukończone kroki planu": "Plan steps completed",

  "Twoje miejsca": "Your places",
  "Ucz się z AI": "Learn with AI",
  "Rozmowa z osobistym tutorem": "Chat with your own tutor",
  "Moje misje": "My missions",
  "Zadania od nauczyciela i AI": "Challenges from your teacher and AI",
  "Mój świat": "My world",
  "Avatar, przedmioty i odznaki": "Avatar, items and badges",
  "Moja klasa": "My class",
  "Wspólne projekty i aktywności": "Projects and things to do together",

  "TWÓJ PLAN NA DZIŚ": "YOUR PLAN FOR TODAY",
  "Krok po kroku": "Step by step",
  Zaczynam: "Let’s go",
  "Odkryj kolejną misję": "Discover another mission",
  "Zrobione!": "Done!",
  "ukończona dzisiaj": "finished today",
  "Brak zaplanowanych kroków. Wybierz misję w VeltaQuest.":
    "No steps planned. Choose a mission in VeltaQuest.",
  "Zaraz zobaczysz plan dnia": "You’ll see your day’s plan in a moment",
  "Jeszcze momencik…": "Just a moment…",
  "Nie widać jeszcze planu": "Your plan isn’t here yet",
  "Spróbuj odświeżyć stronę.": "Try refreshing the page.",
  "Nie udało się wczytać planu. Możesz już wybrać misję w VeltaQuest.":
    "Your plan couldn’t be loaded. You can still choose a mission in VeltaQuest.",
  "Zostało: {p0} min": "{p0} min to go",
  "{p0} z {p1} zrobione": "{p0} of {p1} done",

  "MOJE PRZEDMIOTY": "MY SUBJECTS",
  "Twój postęp": "Your progress",
  "AI i technologia": "AI and technology",
  "Bezpieczeństwo cyfrowe": "Online safety",
  "Postęp: {p0}": "Progress: {p0}",
  "Nie udało się wczytać postępów. Spróbuj odświeżyć stronę.":
    "Your progress couldn’t be loaded. Try refreshing the page.",
  "Po pierwszych misjach i ćwiczeniach zobaczysz tu swój postęp.":
    "After your first missions and exercises you’ll see your progress here.",
  "Procent to ukończone kroki misji i ćwiczenia rozwiązane samodzielnie, bez podpowiedzi.":
    "The percentage counts mission steps you’ve finished and exercises you solved on your own, without hints.",

  OSIĄGNIĘCIA: "ACHIEVEMENTS",
  "Odznaki za wysiłek, nie za ranking": "Badges for effort, not ranking",
  "Wszystkie odznaki ({p0} z {p1})": "All badges ({p0} of {p1})",
};
