import { foldSiteText } from "../blocks/foldSiteText";
import type { FeatureId } from "./featureCards";
import { featureCatalogue } from "./featureCatalogue";

const folded = featureCatalogue.map(({ id, group, title, intro, detail }) => ({
  id,
  group,
  text: foldSiteText(`${title} ${intro} ${detail}`),
}));

/**
 * The ids of the features whose words hold the search as it was typed, blanks included. They are
 * looked for in Polish in either language. Without an area they may be of any.
 */
export function featuresFor(search: string, area: string | undefined): FeatureId[] {
  const sought = foldSiteText(search);
  return folded
    .filter(({ group, text }) => (area === undefined || group === area) && text.includes(sought))
    .map(({ id }) => id);
}
