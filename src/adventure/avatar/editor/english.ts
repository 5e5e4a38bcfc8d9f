/**
 * Maps the editor's Polish texts to English. The keys must match the wording in the components
 * exactly, with `{p0}` and `{p1}` where a component inserts values such as the level and the XP.
 */
export const english: Record<string, string> = {
  "Mój świat — avatar": "My world: avatar",
  "MÓJ ŚWIAT": "MY WORLD",
  "Stwórz swojego avatara": "Create your avatar",
  "Nowe elementy odblokowujesz nauką, misjami i współpracą — nie za pieniądze.":
    "You unlock new things by learning, going on missions and helping each other, never with money.",
  "Poziom {p0} · {p1} XP": "Level {p0} · {p1} XP",
  "Poziom {p0}": "Level {p0}",
  "Odznaka: {p0}": "Badge: {p0}",
  "Zapisz avatara": "Save avatar",
  "Zapisuję…": "Saving…",
  "Cofnij zmiany": "Undo changes",
  "Zapisano Twojego avatara.": "Your avatar has been saved.",
  "Część avatara": "Part of the avatar",
  "Do odblokowania": "Still to unlock",
};
