import { type RefObject, useState } from "react";
import { Icon } from "../core/kit/Icon";
import { Collapsible } from "./Collapsible";
import { type TemplateCategoryId, templateCategories } from "./templateCategories";
import { templateCountForRole, templatePlural } from "./templateRules";
import type { Templates } from "./useTemplates";
import "./TemplateCategories.css";

/** Decides the colour of a category's icon. The other categories belong to the school. */
const owners: Partial<Record<TemplateCategoryId, "family" | "class">> = {
  rodzice: "family",
  wnioski: "family",
  uczniowie: "family",
  wycieczki: "class",
  wychowawca: "class",
  specjalisci: "class",
  "oceny-opisowe": "class",
  uwagi: "class",
};

interface TemplateCategoriesProps {
  templates: Templates;
  /** The heading of the list that opens when a category is chosen. */
  results: RefObject<HTMLElement | null>;
}

export function TemplateCategories({ templates, results }: TemplateCategoriesProps) {
  const { role, category, change } = templates;
  const [isOpen, setOpen] = useState(false);
  const offered = templateCategories
    .map((one) => ({ ...one, count: templateCountForRole(one, role) }))
    .filter(({ count }) => count > 0);

  function choose(id: TemplateCategoryId) {
    change({ kategoria: id === category ? "" : id, rodzaj: "", wzor: "" }, "step");
    setOpen(false);
    requestAnimationFrame(() => {
      results.current?.scrollIntoView({ block: "nearest" });
      // The pressed button may be hidden now, because the categories have collapsed.
      if (!document.activeElement?.checkVisibility()) results.current?.focus();
    });
  }

  return (
    <nav className="card template-categories" aria-label="Kategorie wzorów">
      <Collapsible label="Kategorie wzorów" isOpen={isOpen} onOpen={setOpen}>
        <div className="template-grid">
          {offered.map(({ id, icon, label, description, count }) => (
            <button
              key={id}
              type="button"
              className={owners[id] && `of-${owners[id]}`}
              aria-pressed={id === category}
              onClick={() => choose(id)}
            >
              <Icon name={icon} size={22} />
              <b>{label}</b>
              <span className="badge">
                {count}
                <span className="visually-hidden"> {templatePlural(count)}</span>
              </span>
              <span className="about">{description}</span>
            </button>
          ))}
        </div>
      </Collapsible>
    </nav>
  );
}
