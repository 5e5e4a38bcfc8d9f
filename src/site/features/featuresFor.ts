import { foldSiteText } from "../blocks/foldSiteText";
import type { FeatureId } from "./featureCards";
import { featureCatalogue } from "./featureCatalogue";

const folded = featureCatalogue.map(({ id, group, title, intro, detail }) => ({
  id,
  group,
  text: foldSiteText(`${title} ${intro} ${detail}`),
}));

/**
 * The ids of the features whose texts contain the search exactly as typed, including blanks. The
 * search uses the Polish texts in both languages. Without an area it includes all areas.
 */
export function featuresFor(search: string, area: string | undefined): FeatureId[] {
  const foldedSearch = foldSiteText(search);
  return folded
    .filter(
      ({ group, text }) => (area === undefined || group === area) && text.includes(foldedSearch),
    )
    .map(({ id }) => id);
}
