import { useState } from "react";
import { apiSend } from "../../core/api/client";
import { Icon } from "../../core/kit/Icon";
import type { Write } from "../../core/loading/useWrite";
import { useSchool } from "../../core/school/SchoolContext";
import type { SchoolRecord } from "../records/schoolRecord";
import { type RubricProposal, shareRubricCriteria } from "./shareRubricCriteria";
import "./RubricPanel.css";

interface RubricPanelProps {
  assignment: SchoolRecord;
  write: Write;
}

export function RubricPanel({ assignment, write }: RubricPanelProps) {
  const { toast } = useSchool();
  const [rubric, setRubric] = useState<RubricProposal>();

  async function propose() {
    const proposed = await write.run(
      () => ({ assignmentId: assignment.id, version: assignment.version }),
      (body) => apiSend<{ rubric: RubricProposal }>("/assessment/rubric", body),
    );
    if (proposed) setRubric(proposed.result.rubric);
  }

  async function share(shown: RubricProposal) {
    const copied = await shareRubricCriteria(shown);
    if (copied) toast("Kryteria skopiowane.");
    if (copied === false) write.showError("Zaznacz i skopiuj kryteria z panelu.");
  }

  return (
    <section className="card rubric-panel" aria-labelledby="rubric-title">
      <h2 id="rubric-title">
        <Icon name="Sparkles" />
        Kryteria z pomocą AI
      </h2>
      <p>
        Przygotuj propozycję na podstawie treści zadania. Ta funkcja wysyła dostawcy AI polecenie
        zadania, bez prac i listy uczniów.
      </p>
      <button type="button" className="button" disabled={write.busy} onClick={propose}>
        {write.busy ? "Przygotowuję propozycję…" : "Zaproponuj kryteria"}
      </button>
      {rubric && (
        <div className="rubric">
          <p className="muted">
            Propozycja robocza. Przeczytaj i dostosuj ją przed użyciem. Nie wystawia oceny.
          </p>
          <ul>
            {rubric.criteria.map(({ name, points, description }) => (
              <li key={name + description}>
                <b>
                  <span translate="no">{name}</span> · <span>{`${points} pkt`}</span>
                </b>
                <p className="written" translate="no">
                  {description}
                </p>
              </li>
            ))}
          </ul>
          <p className="written" translate="no">
            {rubric.guidance}
          </p>
          <button type="button" className="button" onClick={() => share(rubric)}>
            Kopiuj / udostępnij kryteria
          </button>
        </div>
      )}
    </section>
  );
}
