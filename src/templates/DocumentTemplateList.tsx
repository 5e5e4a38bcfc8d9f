import { memo } from "react";
import { Icon } from "../core/kit/Icon";
import type { DocumentTemplate } from "./library/DocumentTemplate";
import { templateAudienceLabels, templateCategoryLabels } from "./templateCategories";
import { useTemplateGroup } from "./useTemplateGroup";
import type { Templates } from "./useTemplates";
import "./DocumentTemplateList.css";

interface DocumentTemplateListProps {
  templates: readonly DocumentTemplate[];
  /** Whether to show each document's category, since search results come from all of them. */
  namesCategory: boolean;
  change: Templates["change"];
}

/**
 * Memoised, since it may hold the whole library: it renders only when its props change, not with
 * every typed letter.
 */
export const DocumentTemplateList = memo(function DocumentTemplateList(
  props: DocumentTemplateListProps,
) {
  const { templates, namesCategory, change } = props;
  return (
    <ul>
      {templates.map((template) => (
        <li key={template.id}>
          <button
            type="button"
            id={`wzor-${template.id}`}
            className="template-row"
            onClick={() => change({ wzor: template.id }, "step")}
          >
            <b>{template.title}</b>
            <span className="about">{template.description}</span>
            <TemplateTags template={template} namesCategory={namesCategory} />
          </button>
        </li>
      ))}
    </ul>
  );
});

interface TemplateTagsProps {
  template: DocumentTemplate;
  namesCategory: boolean;
}

function TemplateTags({ template, namesCategory }: TemplateTagsProps) {
  const { category, group, audience, legal, confidential, messageReady } = template;
  const nameGroup = useTemplateGroup();
  const readers = audience.map((one) => templateAudienceLabels[one]);
  return (
    <span className="tags">
      <span className="badge">{nameGroup(group)}</span>
      {namesCategory && (
        <span className="badge quiet">{templateCategoryLabels[category].label}</span>
      )}
      {confidential && (
        <span className="badge wait">
          <Icon name="LockKeyhole" size={13} />
          Poufny
        </span>
      )}
      {messageReady && !confidential && (
        <span className="badge quiet">
          <Icon name="Send" size={13} />
          Można wysłać
        </span>
      )}
      <span>{[...readers, ...(legal ? ["z podstawą prawną"] : [])].join(" · ")}</span>
    </span>
  );
}
