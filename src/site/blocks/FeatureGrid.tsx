/*
 * Turns feature ids into cards that link to each feature's page, taking the texts and icons from
 * the shared catalogue.
 */
import { Link } from "react-router";
import { IconChip } from "../../core/kit/IconChip";
import { type FeatureId, featureCards } from "../features/featureCards";
import { LinkArrow } from "./LinkArrow";
import "./FeatureGrid.css";

const tones = ["violet", "blue", "mint", "pink"] as const;

/** The given features in the given order, or the whole catalogue. */
export function FeatureGrid({ ids }: { ids?: readonly FeatureId[] }) {
  // An id without a card becomes an empty array, which flatMap drops, so no gap remains. An empty
  // ids list is still truthy and shows nothing, not the catalogue.
  const shown = ids
    ? ids.flatMap((id) => featureCards.find((feature) => feature.id === id) ?? [])
    : featureCards;
  // Tones repeat by position, not by feature: the fifth card has index 4, and 4 % 4 = 0 gives
  // violet again.
  return (
    <div className="vx-features">
      {shown.map(({ id, title, icon, intro }, index) => (
        <Link key={id} to={`/funkcje/${id}`}>
          <IconChip name={icon} tone={tones[index % tones.length] ?? "violet"} size={27} />
          <h3>{title}</h3>
          <p>{intro}</p>
          <span className="vx-text-link">
            <span>Poznaj działanie</span>
            <LinkArrow />
          </span>
        </Link>
      ))}
    </div>
  );
}
