import { memo } from "react";
import { Icon } from "../core/kit/Icon";
import type { DocumentTemplate } from "./library/DocumentTemplate";
import { templateAudienceLabels, templateCategoryLabels } from "./templateCategories";
import { useTemplateGroupName } from "./useTemplateGroupName";
import type { Templates } from "./useTemplates";
import "./DocumentTemplateList.css";

interface DocumentTemplateListProps {
  templates: readonly DocumentTemplate[];
  /** Whether to show each document's category: search results may come from several. */
  showsCategory: boolean;
  change: Templates["change"];
}

/**
 * Memoised, since it may hold the whole library: it renders only when its props change, not with
 * every typed letter.
 */
export const DocumentTemplateList = memo(function DocumentTemplateList(
  props: DocumentTemplateListProps,
) {
  const { templates, showsCategory, change } = props;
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
            <TemplateTags template={template} showsCategory={showsCategory} />
          </button>
        </li>
      ))}
    </ul>
  );
});

interface TemplateTagsProps {
  template: DocumentTemplate;
  showsCategory: boolean;
}

function TemplateTags({ template, showsCategory }: TemplateTagsProps) {
  const { category, group, audience, legal, confidential, messageReady } = template;
  const groupName = useTemplateGroupName();
  const readers = audience.map((one) => templateAudienceLabels[one]);
  return (
    <span className="tags">
      <span className="badge">{groupName(group)}</span>
      {showsCategory && (
        <span className="badge quiet">{templateCategoryLabels[category].label}</span>
      )}
      {confidential && (
        <span className="badge warn">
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
