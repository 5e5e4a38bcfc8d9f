import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { StatusBadge } from "../../core/kit/StatusBadge";
import type { MaterialRecord } from "../../teaching/MaterialRecord";
import { materialAddress } from "../generation/materialGeneration";

const benefits = [
  "Wspólny temat i cele pakietu",
  "Dopasowanie trudności",
  "Ćwiczenia bez ekranu",
  "Klucz widoczny tylko dla kadry",
  "Ręczne zatwierdzenie i publikacja",
];

/**
 * Links to the materials created so far; before the first one, an explanation of what to expect.
 */
export function WorkshopResults({ made }: { made: readonly MaterialRecord[] }) {
  if (!made.length) {
    return (
      <ul className="workshop-benefits">
        {benefits.map((benefit) => (
          <li key={benefit}>
            <Icon name="CheckCircle2" size={20} />
            {benefit}
          </li>
        ))}
      </ul>
    );
  }
  return (
    <ul className="workshop-results">
      {made.map(({ id, status, data }) => (
        <li key={id}>
          <div>
            <StatusBadge value={status} />
            <h3 id={`material-${id}`} translate="no">
              {data.title}
            </h3>
            <p className="muted">{`${data.type} · ${data.level}`}</p>
          </div>
          <Link className="button" aria-describedby={`material-${id}`} to={materialAddress(id)}>
            Otwórz do przeglądu
            <Icon name="ArrowRight" size={18} />
          </Link>
        </li>
      ))}
    </ul>
  );
}
