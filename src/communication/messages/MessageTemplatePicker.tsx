import { useId, useState } from "react";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { LoadingState } from "../../core/kit/LoadingState";
import { RetryButton } from "../../core/kit/RetryButton";
import { localToday } from "../../core/time/dates";
import { loadMessageTemplates } from "../messageTemplates/loadMessageTemplates";
import type { MessageTemplate } from "../messageTemplates/messageTemplate";
import { formatTemplateDate, templateDateKeys } from "../messageTemplates/templateValues";
import { MessageTemplateForm } from "./MessageTemplateForm";
import { type MessageTemplateFilter, MessageTemplateList } from "./MessageTemplateList";
import type { TemplatePickerData } from "./templatePickerData";
import "./MessageTemplatePicker.css";

type Library = Awaited<ReturnType<typeof loadMessageTemplates>>;
type Values = Readonly<Record<string, string>>;

interface MessageTemplatePickerProps extends TemplatePickerData {
  onInsert: (template: MessageTemplate, subject: string, body: string) => void;
}

/** Shows the templates, and the fields for the placeholders of the selected one. */
export function MessageTemplatePicker(props: MessageTemplatePickerProps) {
  const { role, audiences, defaults, pupilNames, classes, onInsert } = props;
  const panelId = useId();
  const [isOpen, setOpen] = useState(false);
  const [library, setLibrary] = useState<Library>();
  const [error, setError] = useState("");
  const [filter, setFilter] = useState<MessageTemplateFilter>({ category: "", search: "" });
  const [chosen, setChosen] = useState<{ template: MessageTemplate; typed: Values }>();
  /** The template that the user has just come back from. The list focuses it. */
  const [lastId, setLastId] = useState<string>();

  const templates = library?.templatesForRole(role, audiences) ?? [];
  // If the recipients have changed, the selected template may no longer be available.
  const template = templates.find(({ id }) => id === chosen?.template.id);
  // The defaults may change, too: the class is the recipients'. The placeholder `data` is the Polish
  // word for "date".
  const values: Values = { data: localToday(), ...defaults, ...chosen?.typed };

  function load() {
    if (library) return;
    setError("");
    loadMessageTemplates().then(setLibrary, () =>
      setError("Nie udało się wczytać szablonów. Spróbuj ponownie."),
    );
  }

  function insert(template: MessageTemplate) {
    if (!library) return;
    const formatted = Object.fromEntries(
      Object.entries(values).map(([key, value]) => [
        key,
        templateDateKeys.includes(key) ? formatTemplateDate(value) : value,
      ]),
    );
    setOpen(false);
    setChosen(undefined);
    setLastId(undefined);
    const { subject, body } = template;
    onInsert(
      template,
      library.fillTemplate(subject, formatted),
      library.fillTemplate(body, formatted),
    );
  }

  return (
    <div className="template-picker wide">
      <button
        type="button"
        className="button text"
        aria-expanded={isOpen}
        aria-controls={panelId}
        onClick={() => {
          setOpen(!isOpen);
          load();
        }}
      >
        <Icon name="Files" size={18} />
        {isOpen ? "Ukryj gotowe szablony" : "Użyj gotowego szablonu"}
        <Icon name={isOpen ? "ChevronDown" : "ChevronRight"} size={16} />
      </button>
      {isOpen && (
        <div id={panelId} className="template-panel">
          <ErrorNotice error={error} />
          {error && <RetryButton onRetry={load} />}
          {!library && !error && <LoadingState />}
          {library && !template && (
            <MessageTemplateList
              templates={templates}
              filter={filter}
              onFilter={setFilter}
              onChoose={(template) => setChosen({ template, typed: {} })}
              lastId={lastId}
            />
          )}
          {library && template && chosen && (
            <MessageTemplateForm
              template={template}
              labels={library.placeholderLabels}
              values={values}
              onValue={(key, value) =>
                setChosen({ template, typed: { ...chosen.typed, [key]: value } })
              }
              pupilNames={pupilNames}
              classes={classes}
              onInsert={() => insert(template)}
              onBack={() => {
                setChosen(undefined);
                setLastId(template.id);
              }}
            />
          )}
        </div>
      )}
    </div>
  );
}
