import { useId } from "react";
import { Icon } from "../../core/kit/Icon";
import { StatusBadge } from "../../core/kit/StatusBadge";
import { shortLevelName } from "../lessons/schoolLevels";
import { subjectIcon } from "../lessons/subjectIcons";
import type { ReadySet } from "./readySet";
import "./SetCard.css";

interface SetCardProps {
  set: ReadySet;
  hasPlan: boolean;
  /** Whether a set is being opened. */
  busy: boolean;
  onOpen: () => void;
}

export function SetCard({ set, hasPlan, busy, onOpen }: SetCardProps) {
  const { title, subject, type, level, unit, objectives, questionCount, origin } = set;
  const isAdapted = origin === "ADAPTED";
  const id = useId();
  /** The elements whose texts form the button's accessible name. Its visible text comes last. */
  const labelIds = ["verb", "title", "type", "level", "open"].map((part) => `${id}-${part}`);
  return (
    <article className="set">
      <span className={isAdapted ? "set-icon adapted" : "set-icon"} aria-hidden="true">
        <Icon name={subjectIcon(subject)} size={20} />
        {/* A line for each question, so that a short quiz looks different from a long test. */}
        <i style={{ height: 4 * Math.min(questionCount, 20) }} />
      </span>
      <p className="set-kind">
        <span id={`${id}-level`}>
          <StatusBadge value={level} />
        </span>
        <span>
          {subject}
          {" · "}
          <b id={`${id}-type`}>{type}</b>
          {unit && <span translate="no">{` · ${unit}`}</span>}
        </span>
      </p>
      <h3 id={`${id}-title`} translate="no">
        {title}
      </h3>
      <p className="set-goal" translate="no">
        {objectives}
      </p>
      <ul className="set-tags">
        <li>
          <b>{set.duration}</b> min
        </li>
        <li>
          <b>{questionCount}</b> zadań
        </li>
        <li>
          <b>{set.points}</b> pkt
        </li>
        {hasPlan && <li className="set-tag">Scenariusz lekcji</li>}
        {set.exam8 && <li className="set-tag">Egzamin ósmoklasisty</li>}
      </ul>
      <footer>
        <span>
          Poziom: <span translate="no">{set.grades.map(compactLevelName).join(", ")}</span>
        </span>
        <span>{isAdapted ? "ZPE · CC BY 3.0" : "Materiał autorski"}</span>
        <span id={`${id}-verb`} hidden>
          Otwórz zestaw
        </span>
        <button
          id={`${id}-open`}
          type="button"
          className="button text"
          aria-labelledby={labelIds.join(" ")}
          disabled={busy}
          onClick={onOpen}
        >
          Podgląd
        </button>
      </footer>
    </article>
  );
}

/** Writes "SP8" instead of "SP 8", so that a list such as "SP7, SP8" is easy to read. */
const compactLevelName = (level: number) => shortLevelName(level).replace(" ", "");
