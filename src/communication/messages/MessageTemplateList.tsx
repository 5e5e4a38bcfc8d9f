import { Field } from "../../core/forms/Field";
import { Icon } from "../../core/kit/Icon";
import { plural } from "../../core/text/plural";
import { useUiText } from "../../core/translation/useUiText";
import { useUiWords } from "../../core/translation/useUiWord";
import { findTemplates } from "../messageTemplates/findTemplates";
import {
  type MessageTemplate,
  type MessageTemplateCategory,
  messageTemplateAudiences,
  messageTemplateCategories,
} from "../messageTemplates/messageTemplate";

interface MessageTemplateListProps {
  templates: readonly MessageTemplate[];
  filter: MessageTemplateFilter;
  onFilter: (filter: MessageTemplateFilter) => void;
  onChoose: (template: MessageTemplate) => void;
  /** The template that the user has just come back from. */
  lastId?: string;
}

/**
 * In English, this category needs another name than the screen with safety reports, which is also
 * called "Bezpieczeństwo".
 */
const meanings = { Bezpieczeństwo: "Bezpieczeństwo na co dzień" };

export interface MessageTemplateFilter {
  category: string;
  search: string;
}

/**
 * The templates with their filters. `form=""` keeps the filters out of the message's form, which
 * would store their values.
 */
export function MessageTemplateList(props: MessageTemplateListProps) {
  const { templates, filter, onFilter, onChoose, lastId } = props;
  const uiText = useUiText();
  const uiWord = useUiWords(meanings);
  const categoryName = (one: MessageTemplateCategory) => uiWord(messageTemplateCategories[one]);
  const categories = [...new Set(templates.map(({ category }) => category))];
  const category = categories.find((one) => one === filter.category) ?? "";
  const found = findTemplates(templates, category, filter.search, uiText);
  const noun = plural(found.length, "szablon", "szablony", "szablonów");
  return (
    <>
      <div className="template-filter">
        <Field
          form=""
          label="Kategoria"
          choices={[
            { value: "", label: "Wszystkie kategorie" },
            ...categories.map((value) => ({ value, label: categoryName(value) })),
          ]}
          value={category}
          onValue={(category) => onFilter({ ...filter, category })}
        />
        <Field
          form=""
          type="search"
          label="Szukaj szablonu"
          maxLength={80}
          placeholder="np. wycieczka, nieobecność"
          value={filter.search}
          onValue={(search) => onFilter({ ...filter, search })}
        />
        <p className="muted" role="status">{`${found.length} ${noun}`}</p>
      </div>
      {found.length === 0 ? (
        <p className="template-none">Brak szablonów dla wybranych filtrów.</p>
      ) : (
        <ul className="template-list" aria-label="Szablony wiadomości">
          {found.map((template) => (
            <li key={template.id}>
              <button
                type="button"
                // biome-ignore lint/a11y/noAutofocus: focus returns to the last selected template.
                autoFocus={template.id === lastId}
                onClick={() => onChoose(template)}
              >
                <Icon name="FileText" size={19} />
                <b>{template.title}</b>
                <span translate="no">{template.subject.replace(/\{[a-z]+\}/g, "…")}</span>
                <small>
                  {`${messageTemplateAudiences[template.audience]} · ${categoryName(template.category)}`}
                </small>
              </button>
            </li>
          ))}
        </ul>
      )}
    </>
  );
}
