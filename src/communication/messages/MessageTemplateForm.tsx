import { useEffect, useId, useRef } from "react";
import { Field } from "../../core/forms/Field";
import { Icon } from "../../core/kit/Icon";
import {
  type MessageTemplate,
  messageTemplateAudiences,
} from "../messageTemplates/messageTemplate";
import { templateDateKeys, templateTimeKeys } from "../messageTemplates/templateValues";

interface MessageTemplateFormProps {
  template: MessageTemplate;
  labels: Readonly<Record<string, string>>;
  values: Readonly<Record<string, string>>;
  onValue: (key: string, value: string) => void;
  pupilNames: readonly string[];
  classes: readonly string[];
  onInsert: () => void;
  onBack: () => void;
}

/**
 * The fields for a template's placeholders. `form=""` keeps them out of the message's form, which
 * would store their values.
 */
export function MessageTemplateForm(props: MessageTemplateFormProps) {
  const { template, labels, values, onValue, pupilNames, classes, onInsert, onBack } = props;
  const listId = useId();
  const fields = useRef<HTMLDivElement>(null);
  const suggestions: Readonly<Record<string, readonly string[]>> = {
    uczen: pupilNames,
    klasa: classes,
  };

  useEffect(() => {
    const inputs = [...(fields.current?.querySelectorAll("input") ?? [])];
    (inputs.find(({ value }) => value === "") ?? inputs[0])?.focus();
  }, []);

  return (
    <fieldset
      className="message-template-form"
      onKeyDown={(event) => {
        // Enter must insert the filled-in template, not send the message.
        if (event.key !== "Enter" || !(event.target instanceof HTMLInputElement)) return;
        event.preventDefault();
        event.stopPropagation();
        onInsert();
      }}
    >
      <header>
        <b>{template.title}</b>
        <span className="badge">{messageTemplateAudiences[template.audience]}</span>
      </header>
      <p className="muted">
        Uzupełnij pola — puste pola zostaną w tekście w nawiasach klamrowych, abyś mógł je dopisać
        później.
      </p>
      <div ref={fields} className="form-fields">
        {template.placeholders.map((key) => (
          <Field
            key={key}
            form=""
            label={labels[key] ?? key}
            type={fieldType(key)}
            maxLength={200}
            list={suggestions[key] && `${listId}-${key}`}
            value={values[key] ?? ""}
            onValue={(value) => onValue(key, value)}
          />
        ))}
      </div>
      {Object.entries(suggestions).map(([key, texts]) => (
        <datalist key={key} id={`${listId}-${key}`} translate="no">
          {texts.map((text) => (
            <option key={text} value={text} />
          ))}
        </datalist>
      ))}
      <div className="message-template-actions">
        <button type="button" className="button primary" onClick={onInsert}>
          <Icon name="Pencil" size={18} />
          Wstaw do wiadomości
        </button>
        <button type="button" className="button text" onClick={onBack}>
          Wybierz inny szablon
        </button>
      </div>
    </fieldset>
  );
}

function fieldType(key: string) {
  if (templateDateKeys.includes(key)) return "date";
  return templateTimeKeys.includes(key) ? "time" : "text";
}
