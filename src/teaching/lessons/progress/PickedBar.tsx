/*
 * Shows the number of selected topics, with buttons to create an outline from them or to clear
 * them. The selection itself lives in `picked`, which the topic cards change.
 */
import type { PickedTopics } from "./usePickedTopics";
import "./PickedBar.css";

interface PickedBarProps {
  picked: PickedTopics;
  onCreateOutline: () => void;
}

/** Shows how many topics are selected for the class's curriculum outline. */
export function PickedBar({ picked, onCreateOutline }: PickedBarProps) {
  // At 0 both buttons are disabled, so an outline cannot be started from here without topics.
  const count = picked.topics.length;
  return (
    <div className="picked-topics">
      <p>Zaznacz tematy z listy, aby ułożyć własny rozkład materiału.</p>
      <b role="status">{`${count} · Wybrane tematy`}</b>
      <button type="button" className="button" disabled={!count} onClick={onCreateOutline}>
        Utwórz rozkład
      </button>
      <button type="button" className="button text" disabled={!count} onClick={picked.clear}>
        Wyczyść wybór
      </button>
    </div>
  );
}
