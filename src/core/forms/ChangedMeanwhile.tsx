import { Icon } from "../kit/Icon";
import { Tabs } from "../kit/Tabs";
import type { ClashSide } from "./clash";
import { useForm } from "./FormContext";
import "./ChangedMeanwhile.css";

const sides = { mine: "Twoja treść", theirs: "Treść ze szkoły" };

/** Focus is in the dialog's first empty field, which may be far below. */
const show = (notice: HTMLElement | null) => notice?.scrollIntoView({ block: "nearest" });

/**
 * Shows what someone else has changed while the user's input was unsent, and lets the user decide.
 */
export function ChangedMeanwhile() {
  const { clashes, choose } = useForm();
  if (!clashes.length) return null;
  return (
    <section ref={show} className="note changed-meanwhile" role="status">
      <Icon name="Users" />
      <div>
        <b>W międzyczasie ktoś zmienił te same informacje</b>
        <p>Wybierz, co zapisać. Możesz przełączać, aby porównać.</p>
        <ul>
          {clashes.map(({ name, label, told, chosen }) => (
            <li key={name}>
              <b>{label}</b>
              {told && <blockquote translate="no">{told}</blockquote>}
              <Tabs<ClashSide | "">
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
