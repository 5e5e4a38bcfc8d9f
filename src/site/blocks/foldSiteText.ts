import { foldLetters } from "../../core/search/searchText";

/** A text as the site's filter compares it: its blanks and punctuation stay. */
export const foldSiteText = (text: string) => foldLetters(text).replaceAll("\u00a0", " ");
