import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { useSchool } from "../../core/school/SchoolContext";
import { isTeaching } from "./aiTabs";

/** Explains what works without AI. */
export function AiUnavailable() {
  const { b } = useSchool();
  return (
    <div className="note">
      <Icon name="KeyRound" />
      <div>
        <b>AI jest teraz niedostępne</b>
        <p>
          Dziennik, zadania, wiadomości i ćwiczenia działają bez AI. Administrator może sprawdzić
          dostępność Tavenor albo skonfigurować oddzielnie OpenAI lub Claude.
        </p>
        {isTeaching(b) ? (
          <Link className="button text" to="/app/lab">
            Utwórz materiał samodzielnie
          </Link>
        ) : (
          <Link className="button text" to="/app/practice">
            Otwórz ćwiczenia
          </Link>
        )}
      </div>
    </div>
  );
}
