import { type ReactNode, useRef, useState } from "react";
import { Field } from "../../core/forms/Field";
import { FormError } from "../../core/forms/FormError";
import { FormFields } from "../../core/forms/FormFields";
import { fillField } from "../../core/forms/fieldValue";
import { SubmitButton } from "../../core/forms/SubmitButton";
import { useFormValue } from "../../core/forms/useFormValue";
import { cutText } from "../../core/text/cutText";
import { useUiWord } from "../../core/translation/useUiWord";
import type { MessageTemplate } from "../messageTemplates/messageTemplate";
import { unfilledPlaceholders } from "../messageTemplates/templateValues";
import { messageBodyLimit, messageSubjectLimit } from "./directMessages";
import { MessageTemplatePicker } from "./MessageTemplatePicker";
import { startWriting } from "./startWriting";
import type { TemplatePickerData } from "./templatePickerData";

export interface MessageDialogContentProps {
  /** Why the recipients could not be loaded; otherwise empty. */
  error: string;
  intro: string;
  /** The fields that select the recipients. */
  to: ReactNode;
  /** Undefined if this user gets no templates. */
  templates?: TemplatePickerData;
  subjectExample: string;
  submitLabel: string;
  /** True if there is no valid recipient, or too many for one message. */
  blocked: boolean;
}

/** Replaces a field's text in a way that the user can undo. */
function replaceText(form: HTMLFormElement, name: string, text: string): void {
  const field = form.elements.namedItem(name);
  if (!(field instanceof HTMLInputElement || field instanceof HTMLTextAreaElement)) return;
  field.focus();
  field.select();
  if (!document.execCommand("insertText", false, text)) fillField(form, name, text);
}

/** The content of a message dialog, from the recipients to the send button. */
export function MessageDialogContent(props: MessageDialogContentProps) {
  const { error, intro, to, templates, subjectExample, submitLabel, blocked } = props;
  const subjectLabel = useUiWord("Temat", "Temat wiadomości");
  const content = useRef<HTMLDivElement>(null);
  const [subject, setSubject] = useState("");
  const [body, setBody] = useState("");
  // Stored with the text, so that unfilled placeholders are still found when the dialog opens
  // again.
  const [template, setTemplate] = useFormValue<MessageTemplate | null>("template", null);
  // If the user has deleted the whole text, the template no longer counts.
  const usedTemplate = subject || body ? template : null;
  const unfilled = usedTemplate ? unfilledPlaceholders(usedTemplate, `${subject} ${body}`) : [];

  function insert(chosen: MessageTemplate, filledSubject: string, filledBody: string) {
    const form = content.current?.closest("form");
    if (!form) return;
    // Undoing can bring back the text of the template before.
    const placeholders = new Set([...chosen.placeholders, ...(template?.placeholders ?? [])]);
    setTemplate({ ...chosen, placeholders: [...placeholders] });
    replaceText(form, "subject", cutText(filledSubject, messageSubjectLimit));
    replaceText(form, "body", filledBody);
    startWriting(form);
  }

  return (
    <>
      <div ref={content} className="modal-body message-form">
        <FormError other={error} />
        <p className="muted">{intro}</p>
        <FormFields>
          {to}
          {templates && <MessageTemplatePicker {...templates} onInsert={insert} />}
          <Field
            label={subjectLabel}
            name="subject"
            wide
            required
            maxLength={messageSubjectLimit}
            placeholder={subjectExample}
            value={subject}
            onValue={setSubject}
            enterKeyHint="next"
          />
          <Field
            label="Wiadomość"
            name="body"
            required
            rows={usedTemplate ? 11 : 7}
            maxLength={messageBodyLimit}
            value={body}
            onValue={setBody}
          />
        </FormFields>
      </div>
      <footer className="modal-foot message-form-foot">
        {usedTemplate &&
          (unfilled.length > 0 ? (
            <p className="note" role="alert">
              {`Uzupełnij lub usuń pola w nawiasach klamrowych: ${unfilled.join(", ")}.`}
            </p>
          ) : (
            <p className="muted">
              Szablon to tylko propozycja — przeczytaj i dopasuj treść przed wysłaniem.
            </p>
          ))}
        <SubmitButton
          label={submitLabel}
          icon="Send"
          busyLabel="Wysyłanie…"
          blocked={blocked || !subject.trim() || !body.trim() || unfilled.length > 0}
        />
      </footer>
    </>
  );
}
