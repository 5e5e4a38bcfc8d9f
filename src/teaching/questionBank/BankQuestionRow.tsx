import { useId } from "react";
import { Icon } from "../../core/kit/Icon";
import { StatusBadge } from "../../core/kit/StatusBadge";
import { useSchool } from "../../core/school/SchoolContext";
import { optionLetters } from "../../journal/records/optionLetters";
import type { BankEntry } from "./bankTypes";

interface BankQuestionRowProps {
  entry: BankEntry;
  isPicked: boolean;
  onPick: (isPicked: boolean) => void;
  onEdit: () => void;
}

export function BankQuestionRow({ entry, isPicked, onPick, onEdit }: BankQuestionRowProps) {
  const id = useId();
  const { prompt, subject, topic, level, type, options, correct, solution, points, tags } =
    entry.data;
  const letter = correct === null ? undefined : optionLetters[correct];
  return (
    <article className={isPicked ? "bank-row picked" : "bank-row"}>
      <input
        id={id}
        type="checkbox"
        aria-label={`Wybierz pytanie: ${prompt}`}
        checked={isPicked}
        onChange={(event) => onPick(event.target.checked)}
      />
      <label htmlFor={id}>{subject}</label>
      <StatusBadge value={level} />
      <p className="bank-about">
        <span translate="no">{topic}</span>
        {" · "}
        {type}
        {` · ${points} pkt`}
        <BankAuthor ownerId={entry.ownerId} />
      </p>
      <h3 id={`${id}-prompt`} className="written" translate="no">
        {prompt}
      </h3>
      {options.length > 0 && (
        <ol className="bank-options" translate="no">
          {options.map((option, index) => (
            <li key={option}>
              <b>{optionLetters[index]}</b>
              {option}
            </li>
          ))}
        </ol>
      )}
      <details>
        <summary>
          <Icon name="ChevronRight" size={16} />
          Rozwiązanie nauczyciela
        </summary>
        <p className="written" translate="no">
          {letter && <b>{`${letter}. `}</b>}
          {solution}
        </p>
      </details>
      <button
        type="button"
        className="button text"
        aria-describedby={`${id}-prompt`}
        onClick={onEdit}
      >
        Edytuj pytanie
      </button>
      {tags && (
        <p className="bank-tags" translate="no">
          {tags}
        </p>
      )}
    </article>
  );
}

/** Who wrote the question. Only school leaders see it: others get only their own questions. */
function BankAuthor({ ownerId }: { ownerId: string }) {
  const { user, staff } = useSchool().b;
  if (!ownerId || ownerId === user.id) return null;
  const author = staff.find(({ id }) => id === ownerId);
  return (
    <span className="bank-author">
      {" Autor: "}
      {author ? <span translate="no">{author.name}</span> : "inny pracownik szkoły"}
    </span>
  );
}
