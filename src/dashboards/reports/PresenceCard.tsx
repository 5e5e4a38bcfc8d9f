import { LoadedList } from "../../core/lists/LoadedList";
import type { useRecordList } from "../../journal/records/useRecordList";
import { DonutGauge } from "../charts/DonutGauge";
import { countPresence } from "../pieces/countPresence";
import "./PresenceCard.css";

interface PresenceCardProps {
  attendance: ReturnType<typeof useRecordList<"attendance">>;
}

export function PresenceCard({ attendance }: PresenceCardProps) {
  return (
    <section className="card presence">
      <h2>Frekwencja</h2>
      <LoadedList from={attendance} items={attendance.items} hidesError>
        {(entries) => {
          const { present, share = 0 } = countPresence(entries);
          return (
            <>
              <DonutGauge value={share} label="Frekwencja" caption="obecności" size={210} />
              <p>{`${present} z ${entries.length} zarejestrowanych zajęć. Spóźnienia liczone jako obecność.`}</p>
            </>
          );
        }}
      </LoadedList>
    </section>
  );
}
