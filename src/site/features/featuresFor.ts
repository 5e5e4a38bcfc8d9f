import { foldSiteText } from "../blocks/foldSiteText";
import type { FeatureId } from "./featureCards";
import { featureCatalogue } from "./featureCatalogue";

const folded = featureCatalogue.map(({ id, group, title, intro, detail }) => ({
  id,
  group,
  text: foldSiteText(`${title} ${intro} ${detail}`),
}));

/**
 * The ids of the features in the area, or in all areas, whose texts contain the search text. Case
 * and accents don't matter, but spaces do. It always searches the Polish texts, even in the English
 * version.
 */
export function featuresFor(search: string, area: string | undefined): FeatureId[] {
  const foldedSearch = foldSiteText(search);
  return folded
    .filter(
      ({ group, text }) => (area === undefined || group === area) && text.includes(foldedSearch),
    )
    .map(({ id }) => id);
}
