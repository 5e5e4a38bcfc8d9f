/**
 * Polish interface texts map to their English wording for the guided exercises and for the summary
 * of how classes practise. A key is the Polish text itself, so a changed letter, dot or space
 * there makes an exact lookup miss the entry. Placeholders such as `{p0}` stand in both key and
 * value and must keep their names, though the sentence around them may be rebuilt: “{p0} ćwiczeń”
 * becomes “Exercises: {p0}”, which reads well for 1 and for 5. “1 uczniów” has its own entry
 * because English needs “1 pupil” beside the plain “pupils”. The `Record` type accepts whatever
 * string is used as a key, so the compiler does not report a missing phrase.
 */
export const english: Record<string, string> = {
  "MAŁE KROKI. WŁASNE ODKRYCIA.": "SMALL STEPS. YOUR OWN DISCOVERIES.",
  "Twoja codzienna ścieżka": "Your daily path",
  "Postępy w samodzielnej nauce": "Progress in independent learning",
  "Ćwiczenia prowadzone": "Guided exercises",
  "bez generowania przez AI": "no AI involved",
  "działają bez klucza dostawcy.": "they work even when AI is off.",
  "DZIŚ WYSTARCZY JEDEN DOBRY KROK": "ONE GOOD STEP IS ENOUGH FOR TODAY",
  "Rozumiem, więc potrafię.": "I get it, so I can do it.",
  "Zobacz sposób, nie tylko wynik.": "See how it works, not just the answer.",
  "Każde ćwiczenie dzielimy na trzy etapy. Wskazówki pomagają ruszyć dalej; wynik wypracowuje uczeń. Po trzech samodzielnych ćwiczeniach trudność wzrasta.":
    "Every exercise comes in three steps. Hints help you get going; the answer is the pupil’s own work. After three exercises without help, the next ones are a little harder.",
  "Zaczynam · około 5 minut": "Let’s go · about 5 minutes",
  "{p0} ćwiczeń · {p1} bez podpowiedzi": "Exercises: {p0} · without hints: {p1}",
  "Poziom kolejnego ćwiczenia: {p0} / 3": "Level of the next exercise: {p0} / 3",
  "Poziom {p0}": "Level {p0}",
  "Wskazówki: {p0}, błędne próby: {p1}": "Hints: {p0}, wrong answers: {p1}",
  "Ostatnie próby": "Latest exercises",
  Poćwicz: "Practise",
  "10 minut razem bez ekranu": "10 minutes together without a screen",
  "Postęp nie jest oceną": "Progress is not a grade",
  "Próba z podpowiedzią też ma wartość. Ten widok opisuje wyłącznie wykonane ćwiczenia, nie diagnozuje ucznia ani nie zastępuje oceny nauczyciela.":
    "An answer with a hint counts too. This page only shows the exercises that were done. It doesn’t diagnose a pupil or take the place of a teacher’s judgement.",
  "Chcesz omówić inny temat? Otwórz Velta AI": "Want to talk about something else? Open Velta AI",

  // An exercise
  "KROK {p0} Z {p1}": "STEP {p0} OF {p1}",
  "Wybierz odpowiedź": "Choose an answer",
  "Sprawdź mój krok": "Check my step",
  "Poproszę o wskazówkę": "Give me a hint, please",
  "Spróbuj jeszcze raz.": "Have another go.",
  "Udało Ci się przejść całą drogę!": "You made it all the way!",
  "Opowiedz własnymi słowami, jak to obliczasz. Potem odpocznij przez chwilę od ekranu.":
    "Tell someone in your own words how you worked it out. Then take a little break from the screen.",
  "Zapisano · wróć do ścieżki": "Saved · back to the path",

  // How classes practise
  "OSTATNIE 30 DNI": "LAST 30 DAYS",
  "Jak uczą się Twoje klasy?": "How are your classes learning?",
  "Podsumowanie ćwiczeń prowadzonych. Oparte na zapisanych próbach, bez analizowania prywatnych rozmów.":
    "A summary of guided exercises. It is based on saved answers; nobody’s private conversations are looked at.",
  "Klasa {p0}": "Class {p0}",
  uczniów: "pupils",
  "1 uczniów": "1 pupil",
  ćwiczyło: "practised",
  "ukończonych ćwiczeń": "exercises finished",
  "bez wskazówek": "without hints",
  "{p0}/{p1} samodzielnie": "{p0}/{p1} on their own",
  "Przygotuj powtórkę": "Prepare a revision lesson",
  "Postępy pojawią się po pierwszych ćwiczeniach": "Progress will show after the first exercises",
  "Samodzielnie oznacza ukończenie bez wskazówek i błędnej próby. Wskaźnik nie jest oceną ani diagnozą. Zestawienie nie obejmuje aktywności poza VovazEzozer.":
    "“On their own” means without a hint or a wrong answer. The figure is neither a grade nor a diagnosis. Activity outside VovazEzozer is not included.",
};
