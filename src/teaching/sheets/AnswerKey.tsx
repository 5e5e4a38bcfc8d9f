import { answerLetters } from "../exams/scoreRules";
import { type AnswerSheet, formatSheetNumber, type SheetTask } from "./answerSheet";

/** The correct answers. They are collapsed at first, since pupils may see the screen. */
export function AnswerKey({ sheet }: { sheet: AnswerSheet }) {
  const { tasks, structured, extraMax } = sheet;
  return (
    <details className="card sheet-key">
      <summary>Klucz odpowiedzi (widoczny tylko dla nauczyciela)</summary>
      <ol>
        {tasks.map((task) => (
          <li key={task.n} value={task.n}>
            <KeyAnswer task={task} />
            {` · ${formatSheetNumber(task.points)} pkt`}
          </li>
        ))}
      </ol>
      {!structured && (
        <p className="muted">
          {extraMax > 0
            ? `Materiał ma własną treść. Na karcie są tylko jego pytania zamknięte; pozostałe zadania: ${formatSheetNumber(extraMax)} pkt wpisywane ręcznie.`
            : "Materiał ma własną treść. Na karcie są tylko jego pytania zamknięte."}
        </p>
      )}
    </details>
  );
}

function KeyAnswer({ task: { correct, options } }: { task: SheetTask }) {
  if (typeof correct !== "number") return "zadanie otwarte";
  return (
    <span translate="no">
      <b>{answerLetters[correct]}</b>
      {` · ${options[correct]}`}
    </span>
  );
}
