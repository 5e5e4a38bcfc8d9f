/*
 * Joins the short card of each feature with its longer details into one catalogue, from which
 * callers look up a feature or take the areas. The order of featureCards carries through to the
 * catalogue and the areas. All of it is built once, when the module loads, so lookups only read
 * the finished array.
 */
import { collaboration } from "./details/collaboration";
import type { FeatureDetails } from "./details/FeatureDetails";
import { management } from "./details/management";
import { organisation } from "./details/organisation";
import { pupils } from "./details/pupils";
import { teaching } from "./details/teaching";
import { type FeatureCard, type FeatureId, featureCards } from "./featureCards";

/** All texts about a feature. */
interface SiteFeature extends FeatureCard, FeatureDetails {
  /**
   * Callers depend on this narrow type: featuresFor returns these ids as FeatureId[].
   */
  id: FeatureId;
}

/**
 * The Record type makes a feature without details a compile error. If two groups had an entry for
 * the same id, the later spread would win.
 */
const details: Record<FeatureId, FeatureDetails> = {
  ...teaching,
  ...organisation,
  ...management,
  ...pupils,
  ...collaboration,
};

/**
 * The details are spread last, so a field that both sides have takes its value from the details.
 */
export const featureCatalogue: readonly SiteFeature[] = featureCards.map((card) => ({
  ...card,
  ...details[card.id],
}));

/** In the order of the catalogue. */
export const featureAreas: readonly string[] = [...new Set(featureCards.map(({ group }) => group))];

/**
 * Takes a plain string, so the caller needn't know beforehand that the id exists. The comparison
 * is exact: "dziennik" is found, but "Dziennik" gives undefined.
 */
export const findFeature = (id: string): SiteFeature | undefined =>
  featureCatalogue.find((feature) => feature.id === id);
