/*
 * Shows the opening of the home page: a wide picture and, after it in the markup, the heading with
 * a short text, two links and the badges. The component has no props or state. The tag, title,
 * accent and lead go to PageHeading as props, and the rest as its children.
 */
import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { LinkArrow } from "../blocks/LinkArrow";
import { PageHeading } from "../blocks/PageHeading";
import { TrustBadges } from "../blocks/TrustBadges";
import "./SiteHomeHero.css";

/**
 * The common start of the two files, 960 and 1916 pixels wide. As the picture spans the window
 * (100vw), the browser chooses by the window's width and the screen's density. It is the first
 * large thing on the page, so it loads with high priority, not lazily like the pictures further
 * down.
 */
const pictures = "/campaign-20261017/hero";

/** The start of the home page: the text covers the empty part of the picture, beside the pupils. */
export const SiteHomeHero = () => (
  <section className="vx-home-hero vx-campaign">
    <picture>
      <source
        type="image/webp"
        srcSet={`${pictures}-960.webp 960w, ${pictures}-1916.webp 1916w`}
        sizes="100vw"
      />
      <img
        src={`${pictures}-1916.webp`}
        width="1916"
        height="821"
        fetchPriority="high"
        decoding="async"
        alt="Wspólna nauka uczniów z nauczycielką w nowoczesnej przestrzeni edukacyjnej"
      />
    </picture>
    <div className="vx-wide">
      <PageHeading
        tag="BLISKO · JASNO · RAZEM"
        title="Szkoła bliżej ucznia."
        accent="Możliwości bliżej Ciebie."
        lead="Jedno miejsce dla ucznia, rodziny i całej szkoły."
      >
        <p className="vx-text">
          Dziennik, komunikacja, nauka ze wsparciem AI, przygotowanie lekcji i organizacja szkoły na
          jednej platformie Corvanta.
        </p>
        <p className="vx-actions">
          <Link to="/kontakt" className="button primary">
            Poznaj VovazEzozer
            <LinkArrow />
          </Link>
          <Link to="/jak-to-dziala" className="button">
            <Icon name="PlayCircle" />
            Zobacz, jak to działa
          </Link>
        </p>
        <TrustBadges />
      </PageHeading>
    </div>
  </section>
);
