import { Link } from "react-router";
import { AvatarPortrait } from "../../assistant/preferences/AvatarPortrait";
import { useStudioPreferences } from "../../assistant/preferences/useStudioPreferences";
import { Icon } from "../../core/kit/Icon";
import { roleLabels, teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { QuickLaunchShortcuts } from "./QuickLaunchShortcuts";
import { firstStep, roleWelcome } from "./roleWelcome";
import "./RoleWelcomeHero.css";

/** A welcome for the user's role, with their assistant and their shortcuts. */
export function RoleWelcomeHero() {
  const { role } = useSchool().b.user;
  const avatar = useStudioPreferences()?.preferences.avatar;
  const { look, title, text } = roleWelcome(role);
  const step = firstStep(role);
  const teaches = teachingStaffRoles.includes(role);

  return (
    <>
      <section className={`welcome ${look}`}>
        <div className="welcome-text">
          <p className="eyebrow">
            TWOJA PRZESTRZEŃ · <span>{roleLabels[role]}</span>
          </p>
          <h2>{title}</h2>
          <p className="lead">{text}</p>
          <div className="welcome-links">
            <Link className="button primary" to={step.to}>
              <Icon name={step.icon} size={20} />
              {step.label}
            </Link>
            <Link className="button" to="/app/studio">
              <Icon name="AudioLines" size={20} />
              Poznaj swojego asystenta
            </Link>
          </div>
          <p className="welcome-tagline">
            <Icon name="ShieldCheck" size={16} />
            Twój wybór. Twoje tempo. Wsparcie Velty.
          </p>
        </div>
        <div className="welcome-aside">
          <p className="welcome-idea">
            <Icon name={teaches ? "NotebookPen" : "Lightbulb"} size={20} />
            {teaches ? "Pomysł → materiał → lekcja" : "Pytaj. Sprawdzaj. Odkrywaj."}
          </p>
          <p className="welcome-slogan">
            Małe kroki.
            <br />
            Wielkie możliwości.
          </p>
        </div>
        <AvatarPortrait id={avatar} />
      </section>
      <QuickLaunchShortcuts />
    </>
  );
}
