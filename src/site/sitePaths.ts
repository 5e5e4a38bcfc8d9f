import { audienceCards } from "./audiences/audienceCards";
import { featureCards } from "./features/featureCards";
import { pageMeta } from "./pageMeta";

/** Every page that search engines should index, without the language prefix. */
export const sitePaths: readonly string[] = [
  ...Object.keys(pageMeta),
  ...audienceCards.map(({ id }) => `/dla/${id}`),
  ...featureCards.map(({ id }) => `/funkcje/${id}`),
  "/pomoc",
];
