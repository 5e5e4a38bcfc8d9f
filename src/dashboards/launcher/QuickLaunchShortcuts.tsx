import { Link } from "react-router";
import { useStudioPreferences } from "../../assistant/preferences/useStudioPreferences";
import { Icon } from "../../core/kit/Icon";
import { useSchool } from "../../core/school/SchoolContext";
import { modulesOfUser } from "../catalogue/modulesOfUser";
import { PanelLink } from "../pieces/PanelLink";
import { findShortcuts } from "./findShortcuts";
import "./moduleTones.css";
import "./QuickLaunchShortcuts.css";

/** The modules that the user has pinned, or the defaults of their role. */
export function QuickLaunchShortcuts() {
  const { b } = useSchool();
  const pins = useStudioPreferences()?.preferences.favorites ?? [];
  const modules = findShortcuts(b.user.role, pins, modulesOfUser(b));
  return (
    <section className="quick-launch">
      <header>
        <h2 id="at-hand" className="eyebrow">
          POD RĘKĄ
        </h2>
        <PanelLink to="/app/centrum">Dostosuj skróty</PanelLink>
      </header>
      {modules.length > 0 && (
        <nav className="shortcuts" aria-labelledby="at-hand">
          {modules.map(({ id, path, color, icon, title }) => (
            <Link key={id} className={`shortcut tone-${color}`} to={path}>
              <span>
                <Icon name={icon} size={22} />
              </span>
              <b>{title}</b>
              <Icon name="ArrowUpRight" size={18} />
            </Link>
          ))}
        </nav>
      )}
    </section>
  );
}
