/**
 * Maps Polish interface texts about reporting an AI answer to English ones. Each key repeats the
 * Polish wording exactly, so a text changed in a component, even in its punctuation, needs the
 * same change here or its key no longer matches.
 */
export const english: Record<string, string> = {
  "Zgłoś tę odpowiedź": "Report this answer",
  "Odpowiedź zgłoszona zespołowi szkoły.": "This answer has been reported to the school’s team.",
  "Zgłoś odpowiedź Velty": "Report Velta’s answer",
  "Zespół bezpieczeństwa szkoły zobaczy wybraną odpowiedź AI i Twój opis. Pozostała część rozmowy pozostaje prywatna.":
    "The school’s safeguarding team will see this AI answer and what you write. The rest of the conversation stays private.",
  "Inna nieodpowiednia treść": "Other inappropriate content",
  "Nękanie lub obrażanie": "Bullying or insults",
  Nadużycie: "Abuse",
  "Zagrożenie dla zdrowia": "Risk to health",
  "Co wymaga sprawdzenia?": "What should be looked at?",
  "Odpowiedź AI załączona do zgłoszenia": "The AI answer that this report is about",
  "Pokaż zgłoszoną odpowiedź": "Show the reported answer",
};
