import { EmptyState } from "../../core/kit/EmptyState";
import { Icon } from "../../core/kit/Icon";
import { DataTable } from "../../core/lists/DataTable";
import { formatSheetNumber, type SheetResult } from "./answerSheet";
import "./CheckedSheets.css";

interface CheckedSheetsProps {
  results: readonly SheetResult[];
  onOpen: (result: SheetResult) => void;
}

const head = ["Uczeń", "Numer z karty", "Wynik", "Propozycja", "Status"];

/** The results that have been read from photos so far. */
export function CheckedSheets({ results, onOpen }: CheckedSheetsProps) {
  return (
    <section className="card checked-sheets">
      <h2>Sprawdzone karty</h2>
      {results.length === 0 ? (
        <EmptyState
          title="Brak sprawdzonych kart"
          text="Wyniki pojawią się tutaj po sfotografowaniu pierwszej karty."
        />
      ) : (
        <DataTable caption="Wyniki sprawdzonych kart" head={head} actions>
          {results.map((result) => {
            const { score, maxPoints, percent, studentNumber, studentName } = result;
            const isDraft = result.status === "DRAFT";
            return (
              <tr key={result.id}>
                <td>{studentName ? <b translate="no">{studentName}</b> : <b>nie przypisano</b>}</td>
                <td className="desktop-only">{studentNumber ?? "—"}</td>
                <td>
                  {`${formatSheetNumber(score)}/${formatSheetNumber(maxPoints)} pkt · ${formatSheetNumber(percent)}%`}
                </td>
                <td>
                  <span className="sheet-grade">{result.suggestedGrade}</span>
                </td>
                <td className="side">
                  {result.status === "GRADED" ? (
                    <span className="sheet-saved">
                      <Icon name="Check" size={16} />
                      Ocena zapisana
                    </span>
                  ) : (
                    <span className="sheet-pending">Do zatwierdzenia</span>
                  )}
                </td>
                <td>
                  {isDraft && (
                    <button
                      type="button"
                      className="button"
                      aria-label={`Otwórz kartę: ${studentName || "nie przypisano"}`}
                      onClick={() => onOpen(result)}
                    >
                      Otwórz
                    </button>
                  )}
                </td>
              </tr>
            );
          })}
        </DataTable>
      )}
    </section>
  );
}
