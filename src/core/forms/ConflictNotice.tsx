import { Icon } from "../kit/Icon";
import { Tabs } from "../kit/Tabs";
import type { ConflictSide } from "./conflict";
import { useForm } from "./FormContext";
import "./ConflictNotice.css";

const sides = { mine: "Twoja treść", theirs: "Treść ze szkoły" };

/** Scrolls to the notice, since focus may be in a field far below it. */
const show = (notice: HTMLElement | null) => notice?.scrollIntoView({ block: "nearest" });

/**
 * Shows the fields that someone else has also changed. The user decides which value to save.
 */
export function ConflictNotice() {
  const { conflicts, choose } = useForm();
  if (!conflicts.length) return null;
  return (
    <section ref={show} className="note conflict-notice" role="status" tabIndex={-1}>
      <Icon name="Users" />
      <div>
        <b>W międzyczasie ktoś zmienił te same informacje</b>
        <p>Wybierz, co zapisać. Możesz przełączać, aby porównać.</p>
        <ul>
          {conflicts.map(({ name, label, theirText, chosen }) => (
            <li key={name}>
              <b>{label}</b>
              {theirText && <blockquote translate="no">{theirText}</blockquote>}
              <Tabs<ConflictSide | "">
                label="Treść do zapisania"
                tabs={sides}
                value={chosen ?? ""}
                onValue={(side) => side && choose(name, side)}
              />
            </li>
          ))}
        </ul>
      </div>
    </section>
  );
}
