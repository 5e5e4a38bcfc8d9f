import type { ReactNode } from "react";
import { Link } from "react-router";
import { BrandLogo } from "../core/kit/BrandLogo";
import { Icon } from "../core/kit/Icon";
import { MascotIllustration } from "../core/kit/MascotIllustration";
import { useAfterFirstPaint } from "../core/loading/useAfterFirstPaint";
import "./Greeting.css";

/** The icons around the mascot. */
const orbit = [
  { icon: "Calculator", tone: "mint" },
  { icon: "BookOpen", tone: "blue" },
  { icon: "Palette", tone: "pink" },
  { icon: "Rocket", tone: "violet" },
  { icon: "Star", tone: "orange" },
  { icon: "Globe2", tone: "sky" },
];

interface GreetingProps {
  title: ReactNode;
  /** The text below the title. */
  children: ReactNode;
}

export function Greeting({ title, children }: GreetingProps) {
  const isAfterFirstPaint = useAfterFirstPaint();
  return (
    <section className="greeting">
      <Link to="/" className="greeting-logo">
        <BrandLogo />
      </Link>
      <div className="greeting-words">
        <h1>{title}</h1>
        <p>{children}</p>
      </div>
      {isAfterFirstPaint && (
        <div className="greeting-stage">
          {orbit.map(({ icon, tone }) => (
            <span key={icon} className={`orbit-tile ${tone}`}>
              <Icon name={icon} size={25} />
            </span>
          ))}
          <MascotIllustration />
        </div>
      )}
      {isAfterFirstPaint && <p className="greeting-note">Razem możemy więcej.</p>}
    </section>
  );
}
