import { Link } from "react-router";
import { MascotIllustration } from "../../core/kit/MascotIllustration";
import { contactUrlForAudience } from "./contactUrlForAudience";
import { LinkArrow } from "./LinkArrow";
import "./ContactCallToAction.css";

interface ContactCallToActionProps {
  title?: string;
  /** The audience that is selected in the contact form. */
  id?: string;
}

/** The last section of a page: an invitation with a link to the contact form. */
export const ContactCallToAction = ({
  title = "Porozmawiajmy o Twoich możliwościach.",
  id,
}: ContactCallToActionProps) => (
  <section className="vx-cta vx-wide">
    <div>
      <p className="eyebrow">DOBRY POCZĄTEK ZACZYNA SIĘ OD ROZMOWY</p>
      <h2>{title}</h2>
      <p>Opisz, czego potrzebujesz. Razem ustalimy zakres prezentacji i wdrożenia.</p>
      <Link to={contactUrlForAudience(id)} className="button">
        Umów prezentację
        <LinkArrow />
      </Link>
    </div>
    <MascotIllustration />
  </section>
);
