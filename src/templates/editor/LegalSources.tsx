import { Icon } from "../../core/kit/Icon";
import type { TemplateLegalBasis } from "../library/DocumentTemplate";
import { verifiedDay } from "./verifiedDay";
import "./LegalSources.css";

/** Links to the laws on which a document is based. */
export function LegalSources({ legal }: { legal: TemplateLegalBasis }) {
  const { references, note } = legal;
  return (
    <details className="legal-sources">
      <summary>
        <Icon name="ChevronRight" size={18} />
        Podstawa prawna i źródła
      </summary>
      <ul lang="pl" translate="no">
        {references.map(({ act, article, url }) => (
          <li key={act + article}>
            <a href={url} target="_blank" rel="noopener noreferrer">
              {act}
            </a>
            , {article}
          </li>
        ))}
      </ul>
      {note && <p>{note}</p>}
      <p className="muted">
        {`Stan prawny sprawdzony ${verifiedDay(legal)} r. Przed użyciem sprawdź aktualne brzmienie przepisów i statut szkoły.`}
      </p>
    </details>
  );
}
