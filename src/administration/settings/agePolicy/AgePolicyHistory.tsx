import { formatMoment } from "../../../core/time/dates";
import { aiAgeFeatures, type SavedAgePolicy } from "./agePolicy";

export function AgePolicyHistory({ versions }: { versions: readonly SavedAgePolicy[] }) {
  return (
    <details className="card age-history">
      <summary>{`Historia zapisanych zasad (${versions.length})`}</summary>
      <p className="muted">
        Ostatnie 30 zmian. Nowy zapis tworzy kolejną wersję; nie nadpisuje historii. Nie zapisujemy
        tu danych dzieci.
      </p>
      {versions.length ? (
        <ol>
          {versions.map((saved) => (
            <li key={saved.version}>
              <span>
                <b>{`Wersja ${saved.version}`}</b>
                {" · "}
                {saved.actor ? <span translate="no">{saved.actor}</span> : "Administrator szkoły"}
                {" · "}
                {formatMoment(saved.createdAt)}
              </span>
              <span className="muted">
                {`Liczba ograniczeń w grupach wieku: ${countLimits(saved)}`}
              </span>
            </li>
          ))}
        </ol>
      ) : (
        <p>
          Nie zapisano jeszcze osobnej polityki wieku. Obowiązują dotychczasowe globalne zasady
          szkoły.
        </p>
      )}
    </details>
  );
}

const countLimits = ({ rules }: SavedAgePolicy) =>
  rules.flatMap((rule) => aiAgeFeatures.filter(({ id }) => rule[id] === false)).length;
