import { Icon } from "../core/kit/Icon";
import type { DocumentTemplate } from "./library/DocumentTemplate";
import {
  templateAudienceLabels,
  templateCategoryLabels,
  templateGroupLabels,
} from "./templateCategories";

interface TemplateRowProps {
  template: DocumentTemplate;
  /** Among the results of a search, which come from everywhere. */
  namesCategory: boolean;
  onOpen: () => void;
}

export function TemplateRow({ template, namesCategory, onOpen }: TemplateRowProps) {
  const { id, title, description, category, group, audience, legal } = template;
  const readers = audience.map((one) => templateAudienceLabels[one]);
  return (
    <button type="button" id={`wzor-${id}`} className="template-row" onClick={onOpen}>
      <b>{title}</b>
      <span className="about">{description}</span>
      <span className="tags">
        <span className="badge">{templateGroupLabels[group]}</span>
        {namesCategory && (
          <span className="badge quiet">{templateCategoryLabels[category].label}</span>
        )}
        {template.confidential && (
          <span className="badge wait">
            <Icon name="LockKeyhole" size={13} />
            Poufny
          </span>
        )}
        {template.messageReady && !template.confidential && (
          <span className="badge quiet">
            <Icon name="Send" size={13} />
            Można wysłać
          </span>
        )}
        <span>{[...readers, ...(legal ? ["z podstawą prawną"] : [])].join(" · ")}</span>
      </span>
    </button>
  );
}
