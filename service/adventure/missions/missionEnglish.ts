import { english as ai } from "./ai/english";
import { english as overview } from "./english";
import { english as habits } from "./habits/english";
import { english as numbers } from "./numbers/english";
import { english as people } from "./people/english";
import { english as planet } from "./planet/english";
import { english as privacy } from "./privacy/english";
import { english as scams } from "./scams/english";
import { english as truth } from "./truth/english";
import { english as words } from "./words/english";

/** English for all texts of the missions. */
export const missionEnglish: Record<string, string> = {
  ...overview,
  ...ai,
  ...habits,
  ...numbers,
  ...people,
  ...planet,
  ...privacy,
  ...scams,
  ...truth,
  ...words,
};
