/**
 * All stories: mission, topic, first and last class level, characters. Albert is a pigeon who
 * believes everything.
 */
// untranslated: names are the same in both languages
export const storyList = [
  ["safe-prize", "phishing", 2, 4, ["Albert", "Zuzia"]],
  ["safe-password", "hasla", 3, 5, ["Albert", "Olek"]],
  ["safe-photo", "prywatnosc", 2, 4, ["Albert", "Lena"]],
  ["safe-kindness", "cyberprzemoc", 2, 5, ["Hania", "Iga", "Tymek"]],
  ["safe-deepfake", "deepfake", 5, 8, ["Wiktor", "Amina"]],
  ["safe-ai", "odpowiedzialne-ai", 4, 6, ["Franek", "Albert"]],
  ["safe-break", "higiena-cyfrowa", 1, 3, ["Albert"]],
  ["safe-stranger-chat", "nieznajomi", 1, 3, ["Nela", "Albert", "Panda7"]],
  ["safe-fake-ad", "falszywe-reklamy", 1, 3, ["Kuba", "Albert"]],
  ["safe-password-pet", "hasla", 1, 3, ["Pola", "Klops"]],
  ["safe-screen-time", "higiena-cyfrowa", 1, 3, ["Staś", "Zosia"]],
  ["safe-game-coins", "oszustwa", 2, 3, ["Albert", "Bartek"]],
  ["safe-share-location", "prywatnosc", 2, 3, ["Maja", "Albert"]],
  ["safe-group-chat", "cyberprzemoc", 2, 3, ["Ola", "Igor", "Danylo"]],
  ["safe-ai-picture", "tresci-ai", 2, 3, ["Julka", "Albert"]],
  ["safe-mail-link", "phishing", 3, 4, ["Albert", "Lena"]],
  ["safe-sms-code", "oszustwa", 4, 6, ["Lena", "Zosia"]],
  ["safe-fake-news-school", "fake-news", 4, 6, ["Filip", "Nina"]],
  ["safe-fake-shop", "falszywe-reklamy", 5, 7, ["Marcel", "Kornelia"]],
  ["safe-app-permissions", "prywatnosc", 5, 7, ["Bruno", "Sara"]],
  ["safe-stranger-meet", "nieznajomi", 5, 7, ["Tosia", "Adam", "Nova13"]],
  ["safe-ai-text", "tresci-ai", 5, 8, ["Leon", "Miłka"]],
  ["safe-hurtful-meme", "cyberprzemoc", 5, 8, ["Gabrysia", "Maks", "Oskar"]],
  ["safe-headline", "fake-news", 6, 8, ["Tymon", "Róża"]],
  ["safe-voice-clone", "deepfake", 6, 8, ["Jadzia", "Szymon"]],
  ["safe-ai-homework", "odpowiedzialne-ai", 6, 8, ["Eryk", "Łucja", "Kamil"]],
] as const;

/** The ids of the missions that have a story. */
export type StoryId = (typeof storyList)[number][0];
