import { type FormEvent, useEffect, useState, useSyncExternalStore } from "react";
import { Field } from "../../core/forms/Field";
import { handleFormKey } from "../../core/forms/formKeys";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { MascotIllustration } from "../../core/kit/MascotIllustration";
import { PageLink } from "../../core/kit/PageLink";
import { useFocusAfterAction } from "../../core/loading/useFocusAfterAction";
import { useSchool } from "../../core/school/SchoolContext";
import { useUiText } from "../../core/translation/useUiText";
import { returnFocusToField } from "../log/returnFocusToField";
import { useScrollToEnd } from "../log/useScrollToEnd";
import { useSuggestion } from "../log/useSuggestion";
import { useUnsentQuestion } from "../log/useUnsentQuestion";
import { assistantLimits } from "../protocol/limits";
import { assistantMessages } from "../protocol/messages";
import { loadAssistantAccess, openSchoolAssistant } from "../schoolAssistant";
import { ChatRunner, type ChatTurn } from "./ChatRunner";
import { ChatTurns } from "./ChatTurns";
import { suggestionsFor } from "./suggestions";
import "../log/AssistantLog.css";
import "./AiChatPanel.css";

/** A plain conversation with the assistant. It changes no school data. */
export function AiChatPanel() {
  const { b, toast } = useSchool();
  const { role } = b.user;
  const isPupil = role === "STUDENT";
  const [runner] = useState(
    () => new ChatRunner({ client: openSchoolAssistant(), loadAccess: loadAssistantAccess }),
  );
  useEffect(() => runner.open(), [runner]);
  const { config, turns, error, isAsking, isRating } = useSyncExternalStore(
    runner.subscribe,
    runner.view,
  );
  const uiText = useUiText();
  const { text, setText } = useUnsentQuestion("chat");
  const { fieldId, suggest } = useSuggestion(setText);
  const log = useScrollToEnd(`${turns.length} ${isAsking}`);

  useFocusAfterAction(isAsking);

  async function send(event: FormEvent<HTMLFormElement>) {
    event.preventDefault();
    returnFocusToField(event);
    if (await runner.ask(text)) setText("");
  }

  const rate = async (turn: ChatTurn, rating: 1 | -1) => {
    if (await runner.rate(turn, rating)) toast(assistantMessages.feedbackThanks);
  };

  const isUnavailable = !config && error !== "";
  const state = turns.length ? "ai-chat begun" : isUnavailable ? "ai-chat unavailable" : "ai-chat";

  return (
    <div className={state}>
      <header className="ai-chat-intro">
        <MascotIllustration />
        <div>
          <p className="eyebrow">TWÓJ PARTNER W NAUCE</p>
          <h2>
            {isPupil ? "Mały krok. Wielkie odkrycie." : "Mniej pustej kartki. Więcej pomysłów."}
          </h2>
          <p className="lead">
            {isPupil
              ? "Będę pytać i tłumaczyć. Do rozwiązania dojdziesz samodzielnie."
              : "Opisz swój pomysł lub zapytaj o funkcję. Sprawdź propozycję przed użyciem."}
          </p>
        </div>
      </header>
      <section className="card ai-conversation ai-chat-card">
        <header>
          <h3>
            <span translate="no">Velta</span>
            {" · "}
            {isPupil ? "krok po kroku" : "porozmawiajmy"}
          </h3>
          <p>{config ? "Asystent Tavenor" : "Sprawdzamy dostęp do asystenta"}</p>
        </header>
        {config?.cloudNotice && <p className="note info">{config.cloudNotice}</p>}
        <div ref={log} className="ai-log" aria-live="polite">
          {!turns.length && (
            <div className="ai-chat-start">
              <h3>{config?.greeting || "Szkolne wsparcie w Twoim tempie"}</h3>
              <p>Nie podawaj danych osobowych. Odpowiedź AI może wymagać poprawienia.</p>
              <ul>
                {suggestionsFor(role).map((suggestion) => (
                  <li key={suggestion}>
                    <button
                      type="button"
                      disabled={isAsking}
                      onClick={() => suggest(uiText(suggestion))}
                    >
                      {suggestion}
                    </button>
                  </li>
                ))}
              </ul>
            </div>
          )}
          <ChatTurns
            turns={turns}
            canRate={config?.feedback?.enabled === true}
            isRating={isRating}
            onRate={rate}
          />
          {isAsking && (
            <p className="ai-progress" role="status">
              <span className="spinner" />
              Przygotowuję odpowiedź…
              <button type="button" className="button text" onClick={runner.stop}>
                Przerwij
              </button>
            </p>
          )}
        </div>
        <form onKeyDown={handleFormKey} onSubmit={send}>
          <ErrorNotice error={error} />
          {isUnavailable && (
            <button type="button" className="button" onClick={runner.checkAccess}>
              Sprawdź ponownie
            </button>
          )}
          <Field
            id={fieldId}
            label="Twoje pytanie"
            rows={3}
            maxLength={assistantLimits.message}
            placeholder={isPupil ? "Czego chcesz się nauczyć?" : "W czym mogę pomóc?"}
            disabled={isAsking}
            value={text}
            onValue={setText}
          />
          <small className="muted">Po polsku · bez automatycznych zmian w szkole</small>
          <button
            type="submit"
            className="button primary"
            disabled={!config || isAsking || !text.trim()}
          >
            <Icon name="Send" size={18} />
            Zapytaj Veltę
          </button>
        </form>
      </section>
      <footer className="ai-chat-about">
        <button
          type="button"
          className="button"
          disabled={isAsking}
          onClick={() => {
            runner.startOver();
            setText("");
          }}
        >
          Nowy temat
        </button>
        <p className="muted">
          Nowy temat czyści widok tej rozmowy, nie stanowi żądania usunięcia danych u dostawcy.
        </p>
        <PageLink className="button text" to="/prywatnosc">
          <Icon name="ShieldCheck" size={18} />
          Jak działa prywatność AI
        </PageLink>
      </footer>
    </div>
  );
}
