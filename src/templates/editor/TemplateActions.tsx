import { useMemo, useState } from "react";
import { useNavigate } from "react-router";
import {
  buildTemplateMessageDraft,
  draftState,
  type MessageDraft,
} from "../../communication/messages/messageDraft";
import { usePrint } from "../../core/documents/usePrint";
import { saveOrShareFile } from "../../core/files/saveOrShareFile";
import { Icon } from "../../core/kit/Icon";
import type { Action } from "../../core/loading/useAction";
import { isNativeApp } from "../../core/phone/platform";
import { teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { copyText } from "../../core/text/copyText";
import type { DocumentTemplate } from "../library/DocumentTemplate";
import type { TemplateValues } from "../markup/placeholders";
import { renderTemplateDocument, renderTemplateSheet } from "../markup/renderTemplateDocument";
import { renderTemplateText } from "../markup/renderTemplateText";
import { canSendTemplateAsMessage, templateFileName } from "../templateRules";
import { ConfirmGroupDialog } from "./ConfirmGroupDialog";
import "./TemplateActions.css";

interface TemplateActionsProps {
  template: DocumentTemplate;
  values: TemplateValues;
  /** The values that the preview already shows. */
  shown: TemplateValues;
  saving: Action;
  showError: (error: string) => void;
  /** Returns whether the form has everything that a message needs, and marks what is missing. */
  checkForm: () => boolean;
  /** Called when the user has printed or saved the document with these values. */
  onSaved: (values: TemplateValues) => void;
  /** Called before a new message opens with the document's text. The form is no longer needed. */
  onMessageStart: () => void;
}

const messageText = (template: DocumentTemplate, values: TemplateValues) =>
  renderTemplateText(template, values, { title: false, skipEmpty: true });

/** The buttons that print, save, copy or send the filled document. */
export function TemplateActions(props: TemplateActionsProps) {
  const { template, values, shown, saving, showError, checkForm, onSaved, onMessageStart } = props;
  const { b, toast } = useSchool();
  const navigate = useNavigate();
  const print = usePrint();
  const [isConfirmingGroup, setConfirmingGroup] = useState(false);
  const isSendable = useMemo(
    () => canSendTemplateAsMessage(template, messageText(template, shown)),
    [template, shown],
  );
  const pupil = values.uczen?.trim();

  function printSheet() {
    showError("");
    print(template.title, renderTemplateSheet(template, values));
    onSaved(values);
  }

  async function copy() {
    const isCopied = await copyText(renderTemplateText(template, values));
    showError(
      isCopied ? "" : "Nie udało się skopiować. Zaznacz tekst w podglądzie i skopiuj go ręcznie.",
    );
    if (isCopied) toast("Skopiowano treść dokumentu.");
  }

  function save() {
    showError("");
    void saving.run(async () => {
      const type = "text/html;charset=utf-8";
      const file = new Blob([renderTemplateDocument(template, values)], { type });
      let isSaved: boolean;
      try {
        isSaved = await saveOrShareFile(file, templateFileName(template));
      } catch {
        throw new Error("Nie udało się zapisać pliku. Spróbuj ponownie.");
      }
      if (isSaved) onSaved(values);
    });
  }

  function send(mode: MessageDraft["mode"], isConfirmed = false) {
    setConfirmingGroup(false);
    showError("");
    if (!checkForm()) return;
    const text = messageText(template, values);
    if (!canSendTemplateAsMessage(template, text)) {
      showError(
        "Ten dokument jest za długi lub nie może być wysłany jako wiadomość. Wydrukuj go albo zapisz jako plik.",
      );
      return;
    }
    if (mode === "GROUP" && pupil && !isConfirmed) {
      setConfirmingGroup(true);
      return;
    }
    const subject = pupil ? `${template.title} — ${pupil}` : template.title;
    onMessageStart();
    navigate("/app/messages", {
      state: draftState(buildTemplateMessageDraft(template.id, subject, text, mode)),
    });
  }

  return (
    <fieldset className="template-actions" aria-label="Działania na dokumencie">
      <button
        type="button"
        className="button primary"
        disabled={saving.busy}
        onClick={isNativeApp ? save : printSheet}
      >
        <Icon name={isNativeApp ? "Download" : "Printer"} size={18} />
        {isNativeApp ? "Zapisz lub udostępnij" : "Drukuj lub zapisz PDF"}
      </button>
      <button type="button" className="button" onClick={copy}>
        <Icon name="Files" size={18} />
        Kopiuj tekst
      </button>
      {!isNativeApp && (
        <button type="button" className="button" disabled={saving.busy} onClick={save}>
          <Icon name="Download" size={18} />
          Pobierz plik
        </button>
      )}
      {isSendable && (
        <button type="button" className="button" onClick={() => send("DIRECT")}>
          <Icon name="Send" size={18} />
          Wyślij jako wiadomość
        </button>
      )}
      {isSendable && teachingStaffRoles.includes(b.user.role) && (
        <button type="button" className="button" onClick={() => send("GROUP")}>
          <Icon name="Users" size={18} />
          Wyślij do grupy
        </button>
      )}
      {isConfirmingGroup && pupil && (
        <ConfirmGroupDialog
          pupil={pupil}
          onClose={() => setConfirmingGroup(false)}
          onSend={(mode) => send(mode, true)}
        />
      )}
    </fieldset>
  );
}
