import { Icon } from "../../core/kit/Icon";
import { useDirectorFormats } from "./useDirectorFormats";
import "./DirectorHeader.css";

interface DirectorHeaderProps {
  /** Undefined until the first response, like `generatedAt`. */
  today?: string;
  generatedAt?: string;
  busy: boolean;
  onRefresh: () => void;
}

export function DirectorHeader({ today, generatedAt, busy, onRefresh }: DirectorHeaderProps) {
  const { day, dateTime } = useDirectorFormats();
  return (
    <header className="director-head">
      <div>
        <p>
          <Icon name="Building2" size={16} />
          Centrum dyrekcji
        </p>
        <h1>Panel Dyrektora</h1>
        <p className="lead">Pełny obraz Twojej szkoły. Lepsze decyzje.</p>
      </div>
      <p className="director-note" aria-hidden="true">
        <span>Więcej niż szkoła.</span>
        <span>To jego jutro.</span>
      </p>
      {today && (
        <time dateTime={today} className="director-day">
          <Icon name="CalendarDays" size={18} />
          <span>
            {day(today, { weekday: "long", day: "numeric", month: "long", year: "numeric" })}
          </span>
        </time>
      )}
      <button
        type="button"
        className="button"
        title="Odśwież dane panelu"
        // `aria-disabled`, because a disabled button would lose focus.
        aria-disabled={busy}
        onClick={() => busy || onRefresh()}
      >
        <Icon name="RefreshCw" size={16} className={busy ? "spinning" : ""} />
        <span className="visually-hidden">Odśwież dane panelu</span>
        <span>
          {generatedAt ? dateTime(generatedAt.slice(0, 19)) : busy ? "Wczytuję…" : "Odśwież"}
        </span>
      </button>
    </header>
  );
}
