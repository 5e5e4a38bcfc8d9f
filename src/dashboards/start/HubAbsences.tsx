import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { IconChip } from "../../core/kit/IconChip";
import { PupilName } from "../../core/school/PupilName";
import { HubPanel } from "./HubPanel";
import type { SchoolOverview } from "./schoolOverview";

const SHOWN = 6;

export function HubAbsences({ overview }: { overview: SchoolOverview }) {
  const { pendingExcuses } = overview.counts;

  return (
    <HubPanel
      overline="KONTAKT I DECYZJE"
      title="Frekwencja i usprawiedliwienia"
      action="Przejdź"
      to="/app/excuses"
    >
      {overview.absences.length ? (
        <ul className="hub-rows">
          {overview.absences.slice(0, SHOWN).map(({ id, studentId, data, pendingExcuse }) => {
            const state = pendingExcuse ? "Wniosek oczekuje na decyzję" : "Brak usprawiedliwienia";
            return (
              <li key={id}>
                <Link className="hub-row" to="/app/excuses">
                  <IconChip name="CalendarX" tone="orange" size={20} />
                  <div>
                    <b>
                      <PupilName id={studentId} named={overview.students} />
                    </b>
                    <small>{`${data.day} · ${state}`}</small>
                  </div>
                  <Icon name="ChevronRight" size={16} />
                </Link>
              </li>
            );
          })}
        </ul>
      ) : (
        <p className="muted">Brak nieusprawiedliwionych wpisów w tym zakresie.</p>
      )}
      {pendingExcuses > 0 && (
        <Link className="button hub-panel-button" to="/app/excuses">
          <Icon name="FileCheck" size={18} />
          {`${pendingExcuses} wniosków oczekuje na rozpatrzenie`}
          <Icon name="ArrowRight" size={18} />
        </Link>
      )}
    </HubPanel>
  );
}
