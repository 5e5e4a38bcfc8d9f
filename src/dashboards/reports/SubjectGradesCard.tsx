import { useMemo } from "react";
import { IconChip } from "../../core/kit/IconChip";
import { groupBy } from "../../core/lists/groupBy";
import { LoadedList } from "../../core/lists/LoadedList";
import type { useRecordList } from "../../journal/records/useRecordList";
import "./SubjectGradesCard.css";

const SHOWN = 8;

interface SubjectGradesCardProps {
  grades: ReturnType<typeof useRecordList<"grades">>;
}

export function SubjectGradesCard({ grades }: SubjectGradesCardProps) {
  const subjects = useMemo(
    () => [...groupBy(grades.items, ({ data }) => data.subject)],
    [grades.items],
  );
  return (
    <section className="card subjects">
      <h2>Przedmioty i oceny</h2>
      {(grades.loading || grades.error || subjects.length > 0) && (
        <LoadedList from={grades} items={subjects} hidesError>
          {(found) => (
            <ul>
              {found.map(([subject, entries]) => (
                <li key={subject}>
                  <IconChip name="BookOpen" tone="violet" size={18} />
                  <p>
                    <b>{subject}</b>
                    {/* The Polish text is always "wpisów", even with 1. The text for 1 is separate
                        only for the English translation. */}
                    <small>{entries.length === 1 ? "1 wpisów" : `${entries.length} wpisów`}</small>
                  </p>
                  <p className="grade-pills" translate="no">
                    {entries.slice(0, SHOWN).map(({ data }, index) => (
                      // biome-ignore lint/suspicious/noArrayIndexKey: equal grades have no other key.
                      <span key={index}>{data.value}</span>
                    ))}
                  </p>
                </li>
              ))}
            </ul>
          )}
        </LoadedList>
      )}
      <p className="muted">
        Oceny są informacją o konkretnych pracach. Nie zastępują oceny rozwoju ucznia przez
        nauczyciela.
      </p>
    </section>
  );
}
