import { useMemo } from "react";
import { IconChip } from "../../core/kit/IconChip";
import { LoadedList } from "../../core/lists/LoadedList";
import type { useRecordList } from "../../journal/records/useRecordList";
import { gradesBySubject } from "./gradesBySubject";

const SHOWN = 8;

interface SubjectsCardProps {
  grades: ReturnType<typeof useRecordList<"grades">>;
}

export function SubjectsCard({ grades }: SubjectsCardProps) {
  const subjects = useMemo(() => gradesBySubject(grades.items), [grades.items]);
  return (
    <section className="card subjects">
      <h2>Przedmioty i oceny</h2>
      {(grades.loading || grades.error || subjects.length > 0) && (
        <LoadedList from={grades} items={subjects} quiet>
          {(found) => (
            <ul>
              {found.map(({ subject, values }) => (
                <li key={subject}>
                  <IconChip name="BookOpen" tone="violet" size={18} />
                  <p>
                    <b>{subject}</b>
                    <small>{`${values.length} wpisów`}</small>
                  </p>
                  <p className="grade-pills" translate="no">
                    {values.slice(0, SHOWN).map((value, place) => (
                      // biome-ignore lint/suspicious/noArrayIndexKey: equal grades differ in nothing else.
                      <span key={place}>{value}</span>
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
