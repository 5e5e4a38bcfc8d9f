import { useState } from "react";
import { apiSend } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { namedChoices } from "../../core/forms/Options";
import { EmptyState } from "../../core/kit/EmptyState";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { useWrite } from "../../core/loading/useWrite";
import { initialPupil } from "../../core/school/lastChosen";
import { useSchool } from "../../core/school/SchoolContext";
import { useScrollToEnd } from "../log/useScrollToEnd";
import "./FamilyPracticePanel.css";

/** Gives a parent a summary of their child's school work and an activity for both. */
export function FamilyPracticePanel() {
  const { b } = useSchool();
  const [studentId, setStudentId] = useState(initialPupil(b)?.id ?? "");
  const [reply, setReply] = useState("");
  const { run, busy, error } = useWrite("requestIdPerPress");
  // On a phone the response is below the button.
  const responseCard = useScrollToEnd(reply);

  async function prepare() {
    const sent = await run(
      () => ({ studentId }),
      (body) => apiSend<{ reply: string }>("/ai/parent-summary", body),
    );
    if (sent) setReply(sent.result.reply);
  }

  return (
    <div className="family-practice">
      <section className="card">
        <Icon name="HeartHandshake" size={34} />
        <h2>Dziesięć minut razem</h2>
        <p>
          Poproś Veltę o podsumowanie dostępnych ocen, frekwencji i prac oraz prostą propozycję
          ćwiczenia. Prywatne rozmowy dziecka nie są używane.
        </p>
        <Field
          label="Dziecko"
          choices={namedChoices(b.children)}
          value={studentId}
          onValue={setStudentId}
        />
        <ErrorNotice error={error} />
        <button
          type="button"
          className="button primary"
          disabled={busy || !studentId}
          onClick={prepare}
        >
          {busy ? "Przygotowuję propozycję…" : "Przygotuj podsumowanie i ćwiczenie"}
        </button>
      </section>
      <section ref={responseCard} className="card" aria-live="polite">
        <h2>Pomysł na wspólną naukę</h2>
        {reply ? (
          <p className="written" translate="no">
            {reply}
          </p>
        ) : (
          <EmptyState
            title="Chwila, która ma znaczenie"
            text="Wybierz dziecko, aby przygotować ćwiczenie dopasowane do dostępnych informacji."
          />
        )}
      </section>
    </div>
  );
}
