import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { formatNumber } from "../../core/text/formatNumber";
import { lessonHelpPath } from "../lessons/lessonHelpPath";
import type { ReadySetSearchResult } from "./readySet";
import "./SetsHead.css";

const scope = [
  ["sets", "zestawów"],
  ["topics", "tematów"],
  ["questions", "pytań"],
  ["subjects", "dziedzin"],
] as const;

export function SetsHead({ stats }: { stats: ReadySetSearchResult["stats"] | undefined }) {
  return (
    <header className="sets-head">
      <p className="eyebrow">VOVAZEZOZER · GOTOWE DO DOPASOWANIA</p>
      <h1>
        Dobra lekcja zaczyna się <br />
        od dobrego materiału.
      </h1>
      <p className="lead">
        Wybierz gotową kartkówkę lub sprawdzian. Dopasuj do klasy, sprawdź treść i wykorzystaj na
        papierze, tablicy albo jako zadanie.
      </p>
      <ul className="sets-scope" aria-label="Zakres biblioteki">
        {scope.map(([key, label]) => {
          const count = stats?.[key];
          return (
            <li key={key}>
              <b>{count === undefined ? "—" : formatNumber(count, 0)}</b> {label}
            </li>
          );
        })}
      </ul>
    </header>
  );
}

/** Links to other pages for preparing a lesson. */
export function SetsAside({ classId }: { classId: string }) {
  return (
    <aside className="sets-aside">
      <h2>Gotowe materiały bez AI</h2>
      <p>
        Autorskie zestawy, scenariusze lekcji i adaptacje ZPE z podanym autorstwem. Twój własny
        temat? Otwórz pracownię AI.
      </p>
      <div>
        <Link className="button" to={lessonHelpPath({ classId })}>
          <Icon name="Presentation" size={18} />
          Pomoc w lekcji
        </Link>
        <Link className="button" to="/app/ai">
          <Icon name="Sparkles" size={18} />
          Generuj osobno z AI
        </Link>
      </div>
    </aside>
  );
}
