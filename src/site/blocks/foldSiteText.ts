import { foldLetters } from "../../core/search/searchText";

/** Folds a text for the site's search: ignores case and accents, keeps spaces and punctuation. */
export const foldSiteText = (text: string) => foldLetters(text).replaceAll("\u00a0", " ");
