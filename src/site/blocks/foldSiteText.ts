/** A text as the site's filter compares it: its blanks and punctuation stay. */
export { foldLetters as foldSiteText } from "../../core/search/searchText";
