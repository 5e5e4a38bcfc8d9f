export const english: Record<string, string> = {
  "Wczesne ostrzeżenia": "Early warnings",
  "Uczniowie, którym warto teraz pomóc — według ocen, frekwencji i uwag. Stałe reguły szkoły, bez AI.":
    "Pupils who could do with help now, going by grades, attendance and recorded concerns. Fixed school rules, no AI involved.",
  "Wszystkie moje klasy": "All my classes",
  "Odśwież wczesne ostrzeżenia": "Refresh early warnings",
  "Pilne wsparcie": "Urgent support",
  "Wymaga uwagi": "Needs attention",
  "Pilne wsparcie: {p0}": "Urgent support: {p0}",
  "Wymaga uwagi: {p0}": "Needs attention: {p0}",
  "Sprawdzeni uczniowie: {p0}": "Pupils checked: {p0}",
  "{p0} z {p1} uczniów": "{p0} of {p1} pupils",
  "Pokaż mniej": "Show fewer",
  "Klasa ma bardzo dużo wpisów; uwzględniono najnowszy dostępny zakres danych.":
    "The class has a great many entries; only the newest were taken into account.",
  "Szczegóły: {p0}": "Details: {p0}",
  "Dziennik ocen": "Gradebook",
  "Napisz do rodzica": "Write to a parent",
  "Brak sygnałów zagrożenia": "No warning signs",
  "Żaden uczeń nie spełnia dziś reguł wczesnego ostrzegania. Stan na {p0}.":
    "No pupil meets the early warning rules today. As of {p0}.",
  "{p0}: średnia ważona {p1} (poniżej {p2}) — zagrożenie oceną niedostateczną.":
    "{p0}: weighted average {p1} (below {p2}), at risk of a failing grade.",
  "{p0}: średnia ważona {p1} spada (wcześniej {p2}).":
    "{p0}: weighted average {p1} and falling (earlier {p2}).",
  "{p0}: nieusprawiedliwione nieobecności na {p1}% lekcji ({p2} z {p3}).":
    "{p0}: unexcused absence from {p1}% of the lessons ({p2} of {p3}).",
  "{p0}: nieobecności na {p1}% lekcji ({p2} z {p3}) — zagrożenie nieklasyfikowaniem.":
    "{p0}: absent from {p1}% of the lessons ({p2} of {p3}), at risk of getting no final grade.",
  "Nieusprawiedliwione nieobecności: {p0}% wszystkich lekcji ({p1} z {p2}).":
    "Unexcused absences: {p0}% of all lessons ({p1} of {p2}).",
  "Uwagi negatywne w ostatnich {p0} dniach: {p1}.":
    "Concerns recorded in the last {p0} days: {p1}.",
  "Uwagi negatywne w tym roku szkolnym: {p0}.": "Concerns recorded this school year: {p0}.",
  "Reguły: średnia ważona poniżej {p0} lub poniżej {p1} i spadająca; nieobecności powyżej {p2} lekcji przedmiotu; nieusprawiedliwione nieobecności od {p3} wszystkich lekcji; co najmniej {p4} uwagi negatywne w ciągu {p5} dni. To wskazówka do rozmowy i wsparcia, nie ocena ucznia.":
    "Rules: a weighted average below {p0}, or below {p1} and falling; absent from more than {p2} of a subject’s lessons; unexcused absence from {p3} of all lessons or more; at least {p4} concerns recorded within {p5} days. This is a prompt to talk and to offer support, not a judgement of the pupil.",
};
