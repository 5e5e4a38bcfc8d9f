import { useRef } from "react";
import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { unsentWork } from "../../core/api/unsentWork";
import { Icon } from "../../core/kit/Icon";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { useLoad } from "../../core/loading/useLoad";
import { useKeptState } from "../../core/unsaved/useKeptState";
import { ClubRollRow } from "./ClubRollRow";
import type { ClubAttendanceSheet } from "./club";
import { markedRows, type RollMarks, rollRows, withMark, withRestPresent } from "./rollRows";
import type { ClubAction } from "./useClubAction";
import "./ClubRoll.css";

interface ClubRollProps {
  clubId: string;
  day: string;
  /** Whether the user leads the club. On a phone, this user sees the attendance first. */
  isLeader: boolean;
  action: ClubAction;
}

const unsent = unsentWork<RollMarks>({ storedAs: "club-roll" });

/** On a phone, scrolls the leader straight to the attendance, which is far down the dialog. */
function scrollToAttendance(element: HTMLElement | null): void {
  if (matchMedia("(width <= 47.5rem)").matches) element?.closest("section")?.scrollIntoView();
}

/** The attendance at one meeting. Unsaved changes survive a reload. */
export function ClubRoll({ clubId, day, isLeader, action }: ClubRollProps) {
  const path = apiPath`/clubs/${clubId}/attendance`;
  const sheet = useLoad<ClubAttendanceSheet>(`${path}?${new URLSearchParams({ day })}`, {
    on: ["vs:school"],
    onFailure: "keep",
  });
  const section = useRef<HTMLDivElement>(null);
  const [marks = {}, setMarks] = useKeptState(unsent, `${clubId} ${day}`, { within: section });
  const { canEdit = false, entries = [] } = sheet.data ?? {};
  const rows = rollRows(entries, marks);
  const canMarkRest = canEdit && rows.some(({ status }) => !status);

  const save = () =>
    action.runClubAction(async () => {
      const sent = markedRows(rows);
      await apiSend(path, { day, entries: sent }, "PUT");
      const saved = new Map(sent.map((row) => [row.studentId, row]));
      sheet.change((old) => ({
        ...old,
        entries: old.entries.map((entry) => ({ ...entry, ...saved.get(entry.studentId) })),
      }));
      setMarks(undefined);
    }, "Obecność zapisana. Nieobecności przekazano uprawnionym opiekunom.");

  return (
    <div ref={section} className="club-roll">
      <LoadedPart from={sheet} hidesReloadError>
        {() => (
          <>
            <header ref={isLeader && canEdit ? scrollToAttendance : undefined}>
              <h4>{`Obecność w terminie ${day}`}</h4>
              <p className="muted">
                {canEdit
                  ? "Wybierz statusy i zapisz. Puste pozycje pozostają nieodnotowane."
                  : "Ten termin nie jest dostępny do zapisu obecności."}
              </p>
              {canMarkRest && (
                <button
                  type="button"
                  className="button"
                  disabled={action.busy}
                  onClick={() => setMarks(withRestPresent(marks, rows))}
                >
                  <Icon name="CheckCheck" size={18} />
                  {rows.some(({ status }) => status) ? "Pozostali obecni" : "Wszyscy obecni"}
                </button>
              )}
            </header>
            <ul className={canEdit ? undefined : "closed"}>
              {rows.map((row) => (
                <ClubRollRow
                  key={row.studentId}
                  row={row}
                  disabled={!canEdit || action.busy}
                  onChange={(change) => setMarks(withMark(marks, row, change))}
                />
              ))}
            </ul>
            <footer>
              <button
                type="button"
                className="button primary"
                disabled={!canEdit || action.busy || rows.every(({ status }) => !status)}
                onClick={save}
              >
                Zapisz obecność
              </button>
            </footer>
          </>
        )}
      </LoadedPart>
    </div>
  );
}
