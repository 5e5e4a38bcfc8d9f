/*
 * Shows the kinds of customer as linked cards, each with a photo, an icon and a short text. The
 * cards come from one constant list, and the component only maps it to markup, so a new kind of
 * customer needs an entry there and a photo, but no new markup.
 */
import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import type { IconName } from "../../core/kit/iconRegistry";
import type { AudienceId } from "../audiences/audienceCards";
import { LinkArrow } from "../blocks/LinkArrow";
import "./CustomerCards.css";

interface CustomerCard {
  icon: IconName;
  title: string;
  /**
   * Serves as the React key and as the end of the link, so it must be unique: "szkoly" leads to
   * /dla/szkoly.
   */
  id: AudienceId;
  /**
   * The middle of the file name: "school" becomes /art/photos/school-960.webp. The markup gives
   * each photo the size 960 × 549, so a new one should have these proportions.
   */
  photo: string;
  text: string;
}

/**
 * The cards appear in this order.
 */
const customers: CustomerCard[] = [
  {
    icon: "School",
    title: "Szkoła",
    id: "szkoly",
    photo: "school",
    text: "Jedna przestrzeń dla kadry, uczniów i rodzin. Moduły i tempo wdrożenia dobieramy do Twojej szkoły.",
  },
  {
    icon: "Sparkles",
    title: "Nauczyciel",
    id: "nauczyciela",
    photo: "lesson",
    text: "Własne materiały, bank pytań i wsparcie AI w indywidualnym pakiecie.",
  },
  {
    icon: "Heart",
    title: "Rodzina",
    id: "rodzica",
    photo: "family",
    text: "Ćwiczenia, misje i pomoc w nauce w osobnej przestrzeni rodziny.",
  },
];

/** A card for each kind of customer. The school comes first and is the largest. */
export const CustomerCards = () => (
  <div className="vx-customer-cards">
    {customers.map(({ icon, title, id, photo, text }) => (
      <Link key={id} to={`/dla/${id}`}>
        <div className="vx-customer-photo">
          <img
            src={`/art/photos/${photo}-960.webp`}
            width="960"
            height="549"
            loading="lazy"
            decoding="async"
            alt=""
          />
        </div>
        <div>
          <Icon name={icon} size={34} />
          <h3>{title}</h3>
          <p>{text}</p>
          <span className="vx-text-link">
            Poznaj swoją ścieżkę
            <LinkArrow />
          </span>
        </div>
      </Link>
    ))}
  </div>
);
