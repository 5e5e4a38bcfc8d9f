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
import { openPlaceholders } from "../messageTemplates/templateValues";
import { messageBodyLimit, messageSubjectLimit } from "./directMessages";
import { MessageTemplatePicker } from "./MessageTemplatePicker";
import { startWriting } from "./startWriting";
import type { TemplateHelp } from "./templateHelp";

export interface LetterProps {
  /** Why the recipients could not be loaded. */
  error: string;
  intro: string;
  /** The fields that select the recipients. */
  to: ReactNode;
  /** Undefined if this user gets no templates. */
  templates?: TemplateHelp;
  subjectExample: string;
  submitLabel: string;
  /** True if there is no valid recipient. */
  blocked: boolean;
}

/** The content of a message dialog, from the recipients to the send button. */
export function Letter(props: LetterProps) {
  const { error, intro, to, templates, subjectExample, submitLabel, blocked } = props;
  const subjectLabel = useUiWord("Temat", "Temat wiadomości");
  const sheet = useRef<HTMLDivElement>(null);
  const [subject, setSubject] = useState("");
  const [body, setBody] = useState("");
  // Stored with the text, so that unfilled placeholders are still found when the dialog opens
  // again.
  const [template, setTemplate] = useFormValue<MessageTemplate | null>("template", null);
  // If the user has deleted the whole text, the template no longer counts.
  const used = subject || body ? template : null;
  const open = used ? openPlaceholders(used, `${subject} ${body}`) : [];

  function insert(chosen: MessageTemplate, filledSubject: string, filledBody: string) {
    const form = sheet.current?.closest("form");
    if (!form) return;
    setTemplate(chosen);
    fillField(form, "subject", cutText(filledSubject, messageSubjectLimit));
    fillField(form, "body", filledBody);
    startWriting(form);
  }

  return (
    <>
      <div ref={sheet} className="modal-body letter">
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
          />
          <Field
            label="Wiadomość"
            name="body"
            required
            rows={used ? 11 : 7}
            maxLength={messageBodyLimit}
            value={body}
            onValue={setBody}
          />
        </FormFields>
      </div>
      <footer className="modal-foot letter-foot">
        {used &&
          (open.length > 0 ? (
            <p className="note" role="alert">
              {`Uzupełnij lub usuń pola w nawiasach klamrowych: ${open.join(", ")}.`}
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
          blocked={blocked || !subject.trim() || !body.trim() || open.length > 0}
        />
      </footer>
    </>
  );
}
