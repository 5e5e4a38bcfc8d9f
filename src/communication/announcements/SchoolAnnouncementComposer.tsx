import { useState } from "react";
import { apiSend } from "../../core/api/client";
import { CheckField } from "../../core/forms/CheckField";
import { Field } from "../../core/forms/Field";
import { Form } from "../../core/forms/Form";
import { FormError } from "../../core/forms/FormError";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { type Choice, choicesFrom } from "../../core/forms/Options";
import { SubmitButton } from "../../core/forms/SubmitButton";
import { Icon } from "../../core/kit/Icon";
import { Modal } from "../../core/kit/Modal";
import { useWrite } from "../../core/loading/useWrite";
import { useSchool } from "../../core/school/SchoolContext";
import { announce } from "../../core/school/schoolEvents";
import { announcementAudienceLabels } from "./announcementAudiences";
import "./SchoolAnnouncementComposer.css";

interface SchoolAnnouncementComposerProps {
  onClose: () => void;
  onSaved: () => void;
}

const audiences: readonly Choice[] = [
  { value: "", label: "Wybierz odbiorców" },
  ...choicesFrom(announcementAudienceLabels),
];
const priorities = ["Zwykły", "Ważny", "Pilny"];

/** Writes an announcement to the whole school, without selecting classes. */
export function SchoolAnnouncementComposer(props: SchoolAnnouncementComposerProps) {
  const { onClose, onSaved } = props;
  const { toast } = useSchool();
  const write = useWrite("requestIdPerContent");
  const [title, setTitle] = useState("");
  const [content, setContent] = useState("");
  const [priority, setPriority] = useState("Zwykły");

  async function publish({ text, checked }: FormReader) {
    const data = {
      title: text("title").trim(),
      content: text("content").trim(),
      audience: text("audience"),
      priority: text("priority"),
      requireAck: checked("requireAck"),
    };
    const sent = await write.run(
      () => ({ data }),
      (body) => apiSend("/records/announcements", body),
    );
    if (!sent) return;
    toast("Komunikat został opublikowany.");
    announce("vs:school");
    onSaved();
  }

  return (
    <Modal title="Komunikat do całej szkoły" onClose={() => write.busy || onClose()}>
      <Form draftKey="school-announcement" write={write} onSubmit={publish}>
        <div className="modal-body">
          <FormError />
          <p className="lead">
            Komunikat trafi do wszystkich wybranych odbiorców w szkole, bez wybierania klas.
          </p>
          <FormFields>
            <Field
              wide
              label="Tytuł"
              name="title"
              required
              maxLength={200}
              placeholder="Np. zmiana godzin pracy sekretariatu"
              onValue={setTitle}
              enterKeyHint="next"
            />
            <Field label="Odbiorcy" name="audience" required choices={audiences} />
            <Field label="Priorytet" name="priority" choices={priorities} onValue={setPriority} />
            {priority === "Pilny" && (
              <p className="note wide">
                <Icon name="AlertTriangle" />
                Pilny komunikat jest wyróżniony w aplikacji. Używaj go tylko w sprawach wymagających
                szybkiej reakcji.
              </p>
            )}
            <Field
              label="Treść"
              name="content"
              rows={8}
              required
              maxLength={10_000}
              onValue={setContent}
            />
          </FormFields>
        </div>
        <footer className="modal-foot announcement-foot">
          <CheckField
            label="Poproś o potwierdzenie przeczytania"
            name="requireAck"
            disabled={write.busy}
          />
          <SubmitButton
            label="Opublikuj komunikat"
            icon="Megaphone"
            busyLabel="Publikuję…"
            blocked={!title.trim() || !content.trim()}
          />
        </footer>
      </Form>
    </Modal>
  );
}
