import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { useSchool } from "../../core/school/SchoolContext";
import { firstName } from "../../core/text/personName";

/** The greeting on the start page of roles without a dashboard of their own. */
export function HubHero() {
  const { user } = useSchool().b;
  return (
    <header className="hub-hero">
      <div>
        <p className="eyebrow">DOBRY PLAN. WIĘCEJ CZASU DLA UCZNIÓW.</p>
        <h1>
          Dzień dobry, <span translate="no">{firstName(user.name)}</span>
        </h1>
        <p className="lead">
          Przygotuj materiały, sprawdź prace i odpowiedz rodzicom. Każda decyzja należy do Ciebie.
        </p>
        <div className="hub-actions">
          <Link className="button primary" to="/app/messages">
            <Icon name="MessagesSquare" size={18} />
            Porozmawiaj z nauczycielem
          </Link>
          <Link className="button" to="/app/planner">
            <Icon name="CalendarRange" size={18} />
            Plan tygodnia
          </Link>
        </div>
      </div>
      <figure aria-hidden="true">
        <img src="/art/marketing/avatar-teacher.webp" alt="" width={480} height={480} />
        <figcaption>Wiedza · rozwój · relacje</figcaption>
      </figure>
    </header>
  );
}
