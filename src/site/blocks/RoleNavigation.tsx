/*
 * Lets a visitor switch between the audience pages. The shared audience cards supply the order,
 * names and addresses, and the card whose id equals the active one is marked both for the eye and
 * for screen readers. An unknown or omitted active id marks no link.
 */
import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { type AudienceCard, audienceCards } from "../audiences/audienceCards";
import { LinkArrow } from "./LinkArrow";
import "./RoleNavigation.css";

interface RoleNavigationProps {
  /** The audience whose page is open. */
  active?: string;
  /** A larger version, for the pages that introduce all audiences. */
  full?: boolean;
}

/** Links to the pages of all audiences. */
export const RoleNavigation = ({ active, full }: RoleNavigationProps) => (
  <nav
    className={full ? "vx-roles vx-roles-full" : "vx-roles"}
    aria-label="Wybierz swoją perspektywę"
  >
    {audienceCards.map((audience) => (
      <Link
        key={audience.id}
        to={`/dla/${audience.id}`}
        className={audience.id === active ? "active" : undefined}
        aria-current={audience.id === active ? "page" : undefined}
      >
        <AudiencePicture {...audience} />
        <span>
          <b>{audience.name}</b>
          <small>{audience.tagline}</small>
        </span>
        <LinkArrow />
      </Link>
    ))}
  </nav>
);

/**
 * Partial, because a card's art may have no portrait here; such a card falls back to its icon.
 */
const portraits: Partial<Record<AudienceCard["art"], string>> = {
  student: "/art/marketing/avatar-student-photo.webp",
  teacher: "/art/marketing/avatar-teacher.webp",
  parent: "/art/marketing/avatar-parent.webp",
  director: "/art/marketing/avatar-director.webp",
};

/**
 * Receives the whole card through a spread, but reads just the art and the icon.
 */
function AudiencePicture({ art, icon }: AudienceCard) {
  const picture = portraits[art];
  // The empty alt hides the portrait from screen readers, as the name stands next to it in the
  // same link. The fixed size reserves the space before the image loads.
  if (picture) return <img src={picture} width="68" height="68" alt="" />;
  return (
    <span className="vx-role-icon">
      <Icon name={icon} size={30} />
    </span>
  );
}
