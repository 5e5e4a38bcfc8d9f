import { EmptyState } from "../../core/kit/EmptyState";
import { StatusBadge } from "../../core/kit/StatusBadge";
import { Pager } from "../../core/lists/Pager";
import { usePages } from "../../core/lists/usePages";
import { PupilName } from "../../core/school/PupilName";
import { useSchool } from "../../core/school/SchoolContext";
import { canDecideExcuse, type ExcuseRequest } from "./excuses";

interface ExcuseRequestListProps {
  requests: readonly ExcuseRequest[];
  onDecide: (request: ExcuseRequest) => void;
}

export function ExcuseRequestList({ requests, onDecide }: ExcuseRequestListProps) {
  const { b } = useSchool();
  const { items, ...pager } = usePages(requests, undefined, 10);
  return (
    <section className="card">
      <h2>Wnioski i decyzje</h2>
      {items.length ? (
        <ul>
          {items.map((request) => {
            const { id, studentId, status, data } = request;
            const canDecide = status === "PENDING" && canDecideExcuse(request, b);
            return (
              <li key={id} className="excuse">
                <header id={`excuse-${id}`}>
                  <b>
                    <PupilName id={studentId} />
                  </b>
                  <StatusBadge value={status} />
                </header>
                <small>{`${data.from} — ${data.to}`}</small>
                <p className="written" translate="no">
                  {data.reason}
                </p>
                {data.decisionComment && (
                  <blockquote className="written" translate="no">
                    {data.decisionComment}
                  </blockquote>
                )}
                {canDecide && (
                  <button
                    type="button"
                    className="button primary"
                    aria-describedby={`excuse-${id}`}
                    onClick={() => onDecide(request)}
                  >
                    Rozpatrz wniosek
                  </button>
                )}
              </li>
            );
          })}
        </ul>
      ) : (
        <EmptyState
          title="Brak wniosków"
          text="Wybierz nieobecność obok, aby przygotować wniosek."
        />
      )}
      {pager.pages > 1 && <Pager {...pager} label="Strony wniosków" />}
    </section>
  );
}
