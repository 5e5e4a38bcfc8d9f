/*
 * Shows a form for pasting a message and, below it, the verdict of the local rules. Typing only
 * updates the state; the rules run when the form is submitted, and their result is kept until the
 * text changes. The verdict then turns the risk into a heading and each signal into a list item,
 * and adds advice that depends on whether the reader is a student.
 */
import { type FormEvent, useState } from "react";
import { Icon } from "../../../core/kit/Icon";
import { detectScamSignals, type ScamCheckResult, scamCheckMaxLength } from "./detectScamSignals";
import { scamSignalLabels } from "./scamSignals";
import "./ScamCheckCard.css";

/**
 * The Record type makes the compiler demand a heading for each risk level. The one for `unknown`
 * says only that no rule matched, not that the message is genuine.
 */
const verdicts: Record<ScamCheckResult["risk"], string> = {
  strong: "Silne sygnały oszustwa",
  caution: "Wiadomość wymaga sprawdzenia",
  unknown: "Brak wykrytych sygnałów",
};

/** Checks a suspicious message on the device only: nothing is sent, opened or stored. */
export function ScamCheckCard({ student }: { student: boolean }) {
  const [message, setMessage] = useState("");
  // Undefined means that the current text has not been checked, which differs from a checked text
  // with the risk `unknown`.
  const [result, setResult] = useState<ScamCheckResult>();

  // Both typing and the clear button go through here, so a verdict never stays beside a text that
  // it was not made for.
  const changeMessage = (text: string) => {
    setMessage(text);
    setResult(undefined);
  };
  const check = (event: FormEvent) => {
    // Without this, the browser would submit the form itself and load a page, which would lose the
    // message and the verdict.
    event.preventDefault();
    setResult(detectScamSignals(message));
  };

  return (
    <section className="card scam-check" aria-labelledby="scam-check-heading">
      <div className="scam-head">
        <span className="scam-icon">
          <Icon name="ShieldCheck" size={30} />
        </span>
        <p className="eyebrow">DazirOdur · analiza lokalna</p>
        <h2 id="scam-check-heading">Sprawdź podejrzaną wiadomość</h2>
        <p className="lead">
          Wklej treść SMS-a, e-maila lub wiadomości z komunikatora. Sprawdzenie odbywa się w
          aplikacji, bez wysyłania tekstu i otwierania linków.
        </p>
      </div>
      <form className="scam-form" onSubmit={check}>
        <label className="field" htmlFor="scam-message">
          Treść wiadomości
        </label>
        <textarea
          id="scam-message"
          rows={4}
          maxLength={scamCheckMaxLength}
          spellCheck={false}
          autoComplete="off"
          autoCorrect="off"
          autoCapitalize="off"
          placeholder="Wklej treść bez haseł, kodów i danych prywatnych"
          value={message}
          onChange={(event) => changeMessage(event.target.value)}
        />
        <div className="scam-actions">
          <button type="submit" className="button primary" disabled={!message.trim()}>
            <Icon name="Search" size={18} />
            Sprawdź sygnały
          </button>
          {message && (
            <button type="button" className="button text" onClick={() => changeMessage("")}>
              Wyczyść treść
            </button>
          )}
        </div>
      </form>
      {/* This element must exist before it has text, or screen readers don't announce the text. */}
      <div role="status" className="scam-status">
        {result && <Verdict result={result} student={student} />}
      </div>
    </section>
  );
}

/**
 * The risk serves twice, as the key of the heading and as a CSS class, so renaming a level also
 * affects the stylesheet. The list is empty exactly when the risk is `unknown`, and then a
 * paragraph asks the reader to confirm the sender in another way.
 */
function Verdict({ result, student }: { result: ScamCheckResult; student: boolean }) {
  const { risk, signals } = result;
  return (
    <div className={`scam-result ${risk}`}>
      <h3>{verdicts[risk]}</h3>
      {signals.length ? (
        <ul>
          {signals.map((signal) => (
            <li key={signal}>{scamSignalLabels[signal]}</li>
          ))}
        </ul>
      ) : (
        <p>
          Reguły rozpoznają część znanych wzorców. Zanim odpowiesz, potwierdź nadawcę niezależnym
          kanałem.
        </p>
      )}
      <p className="scam-advice">
        {student
          ? "Pokaż wiadomość zaufanemu dorosłemu. Zostaw linki nieotwarte i zachowaj kody dla siebie."
          : "Sprawdź nadawcę przez znany numer telefonu, oficjalną aplikację lub ręcznie wpisany adres. Wstrzymaj płatność do wyjaśnienia."}
      </p>
    </div>
  );
}
