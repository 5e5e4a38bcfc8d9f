import { foldLetters } from "../../core/search/searchText";

/** Prepares a text for comparison in the site's search; keeps blanks and punctuation. */
export const foldSiteText = (text: string) => foldLetters(text).replaceAll("\u00a0", " ");
