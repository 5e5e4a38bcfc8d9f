import { audienceCards } from "./audiences/audienceCards";
import { featureCards } from "./features/featureCards";
import { pageMeta } from "./pageMeta";

/** The pages in the sitemap, without the language prefix. It does not list the articles. */
export const sitePaths: readonly string[] = [
  ...Object.keys(pageMeta),
  ...audienceCards.map(({ id }) => `/dla/${id}`),
  ...featureCards.map(({ id }) => `/funkcje/${id}`),
  "/pomoc",
];
