import { Icon } from "../../core/kit/Icon";
import { LoadedList } from "../../core/lists/LoadedList";
import type { Loaded } from "../../core/loading/useLoad";
import { classificationStatusLabels, type StatementItem } from "./classificationStatement";
import "./StatementList.css";

/** A notification may open a statement that is far down the list. */
const showInList = (button: HTMLElement | null) => button?.scrollIntoView({ block: "nearest" });

interface StatementListProps {
  from: Loaded<{ items: StatementItem[] }>;
  selectedId: string;
  isStaff: boolean;
  onChoose: (id: string) => void;
}

export function StatementList({ from, selectedId, isStaff, onChoose }: StatementListProps) {
  return (
    <nav className="card statement-list" aria-label="Zestawienia klas">
      <LoadedList
        hidesError
        from={from}
        items={from.data?.items ?? []}
        empty="Nie ma jeszcze zestawień"
        emptyText={
          isStaff
            ? "Dyrekcja tworzy okres, przedmioty i przydziały."
            : "Twoja szkoła udostępni tu zatwierdzone zestawienie."
        }
      >
        {(items) => (
          <ul>
            {items.map(({ id, title, className, year, status }) => (
              <li key={id}>
                <button
                  ref={id === selectedId ? showInList : undefined}
                  type="button"
                  className={status.toLowerCase()}
                  aria-pressed={id === selectedId}
                  onClick={() => onChoose(id)}
                >
                  <Icon name="GraduationCap" size={18} />
                  <b translate="no">{title}</b>
                  <Icon name="ChevronRight" size={15} />
                  <small>
                    <span translate="no">{`${className} · ${year} · `}</span>
                    <span className="statement-status">{classificationStatusLabels[status]}</span>
                  </small>
                </button>
              </li>
            ))}
          </ul>
        )}
      </LoadedList>
    </nav>
  );
}
