import type { Role } from "../../core/school/roles";

const forPupils = [
  "Jak mogę zacząć zadanie z ułamkami?",
  "Pomóż mi zrozumieć czytany tekst.",
  "Jak rozpoznać fałszywą wiadomość?",
];

const forParents = [
  "Zaproponuj 10 minut nauki bez ekranu.",
  "Jak wspierać dziecko bez podawania odpowiedzi?",
  "Gdzie znajdę zadania dziecka?",
];

const forOthers = [
  "Pomóż mi zaplanować lekcję powtórkową.",
  "Zaproponuj aktywność w grupach.",
  "Jak znaleźć materiały do mojej klasy?",
];

/** Suggestions for the first question. */
export function suggestionsFor(role: Role): readonly string[] {
  if (role === "STUDENT") return forPupils;
  return role === "PARENT" ? forParents : forOthers;
}
