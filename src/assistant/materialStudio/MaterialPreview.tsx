import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { StatusBadge } from "../../core/kit/StatusBadge";
import type { MaterialRecord } from "../../teaching/MaterialRecord";
import { materialAddress } from "../generation/materialGeneration";

/** The saved material, to read before editing it. */
export function MaterialPreview({ material }: { material: MaterialRecord }) {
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
      <FoldedTexts title="Klucz odpowiedzi · tylko nauczyciel" texts={[answerKey]} />
      <FoldedTexts title="Kryteria i wskazówki" texts={[rubric, teacherNotes]} />
      <Link className="button primary" to={materialAddress(material.id)}>
        Sprawdź, edytuj i zatwierdź
        <Icon name="ArrowRight" size={18} />
      </Link>
    </>
  );
}

interface FoldedTextsProps {
  title: string;
  texts: readonly (string | undefined)[];
}

/** Renders nothing without a text: a lesson plan, for example, has no answer key. */
function FoldedTexts({ title, texts }: FoldedTextsProps) {
  const text = texts.filter(Boolean).join("\n\n");
  if (!text) return null;
  return (
    <details>
      <summary>{title}</summary>
      <p className="written" translate="no">
        {text}
      </p>
    </details>
  );
}
