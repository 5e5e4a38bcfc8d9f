import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { StatusBadge } from "../../core/kit/StatusBadge";
import { type GeneratedMaterial, materialAddress } from "../generation/materialGeneration";

/** What the school keeps by now, to be read before it is worked on. */
export function MaterialPreview({ material }: { material: GeneratedMaterial }) {
  const { title, content, answerKey, rubric, teacherNotes } = material.data;
  return (
    <>
      <header>
        <StatusBadge value={material.status} />
        <h2 translate="no">{title}</h2>
      </header>
      <p className="written" translate="no">
        {content}
      </p>
      <details>
        <summary>Klucz odpowiedzi · tylko nauczyciel</summary>
        <p className="written" translate="no">
          {answerKey}
        </p>
      </details>
      <details>
        <summary>Kryteria i wskazówki</summary>
        <p className="written" translate="no">
          {`${rubric}\n\n${teacherNotes}`.trim()}
        </p>
      </details>
      <Link className="button primary" to={materialAddress(material.id)}>
        Sprawdź, edytuj i zatwierdź
        <Icon name="ArrowRight" size={18} />
      </Link>
    </>
  );
}
