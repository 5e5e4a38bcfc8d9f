import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { IconChip } from "../../core/kit/IconChip";
import { SectionHeading } from "../blocks/SectionHeading";
import type { SiteAudience } from "./audiencePages";
import "./RoleBenefits.css";

const tones = ["pink", "mint", "blue"] as const;

/** The benefits, and below them what the page does not promise. */
export const RoleBenefits = ({ benefits, scope }: Pick<SiteAudience, "benefits" | "scope">) => (
  <section className="vx-wide">
    <SectionHeading title="Więcej przestrzeni na to, co ważne." />
    <ul className="vx-benefits">
      {benefits.map(({ icon, title, text }, index) => (
        <li key={title}>
          <IconChip name={icon} tone={tones[index] ?? "blue"} size={27} />
          <h3>{title}</h3>
          <p>{text}</p>
        </li>
      ))}
    </ul>
    <p className="vx-note vx-scope">
      <Icon name="Info" />
      <span>
        <span>{scope}</span> <Link to="/wdrozenie">Poznaj zasady pilotażu.</Link>
      </span>
    </p>
  </section>
);
