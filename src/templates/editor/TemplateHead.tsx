import { memo, useLayoutEffect, useRef } from "react";
import { Icon } from "../../core/kit/Icon";
import type { DocumentTemplate } from "../library/DocumentTemplate";
import { templateCategoryLabels } from "../templateCategories";
import { useTemplateGroupName } from "../useTemplateGroupName";
import { verifiedDay } from "./verifiedDay";
import "./TemplateHead.css";

interface TemplateHeadProps {
  template: DocumentTemplate;
  onBack: () => void;
}

export const TemplateHead = memo(function TemplateHead({ template, onBack }: TemplateHeadProps) {
  const { title, description, category, group, legal } = template;
  const groupName = useTemplateGroupName();
  const heading = useRef<HTMLHeadingElement>(null);

  useLayoutEffect(() => {
    // The list may have been scrolled far down.
    scrollTo({ top: 0, behavior: "instant" });
    heading.current?.focus({ preventScroll: true });
  }, []);

  return (
    <header className="template-head">
      <p>
        <button type="button" className="button text" onClick={onBack}>
          <Icon name="ArrowLeft" size={18} />
          Wróć do listy
        </button>
        <span>{`${templateCategoryLabels[category].label} · ${groupName(group)}`}</span>
      </p>
      <h1 ref={heading} tabIndex={-1}>
        {title}
      </h1>
      <p>
        <span className="lead">{description}</span>
        <span className="template-badges">
          {template.adjustToStatute && (
            <span className="badge">
              <Icon name="Info" size={14} />
              Dostosuj do statutu szkoły
            </span>
          )}
          {template.confidential && (
            <span className="badge warn">
              <Icon name="LockKeyhole" size={14} />
              Dokument poufny — tylko dla pracowników szkoły
            </span>
          )}
          {legal && (
            <span className="badge">
              <Icon name="Landmark" size={14} />
              {`Podstawa prawna sprawdzona ${verifiedDay(legal)} r.`}
            </span>
          )}
        </span>
      </p>
    </header>
  );
});
