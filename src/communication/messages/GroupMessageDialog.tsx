import { apiSend } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { namedChoices } from "../../core/forms/Options";
import { Icon } from "../../core/kit/Icon";
import { useLoad } from "../../core/loading/useLoad";
import { useWrite } from "../../core/loading/useWrite";
import { NoClassNotice } from "../../core/school/NoClassNotice";
import { leadershipRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import {
  type BroadcastAudience,
  broadcastAudienceLabels,
  broadcastAudiences,
  broadcastTemplateAudiences,
  personWord,
} from "./groupMessages";
import { MessageDialog } from "./MessageDialog";
import { templatePickerData } from "./templatePickerData";
import "./GroupMessageDialog.css";

/** The key under which an unsent group message is stored. */
export const groupMessageDraftKey = "group-message";

export interface RecipientGroup {
  audience: BroadcastAudience;
  /** Empty if no class is selected, or for the whole school's staff. */
  classId: string;
}

interface GroupMessageDialogProps {
  /**
   * `groupMessageDraftKey`, or a separate key if another screen has opened the dialog while there
   * was already an unsent message.
   */
  draftKey: string;
  /** The selected recipients, which stay selected when the dialog opens again. */
  group: RecipientGroup;
  onGroup: (group: RecipientGroup) => void;
  onClose: () => void;
  onSent: (response: { broadcastId: string; recipients: number }) => void;
  /** If the user closes and reopens the dialog during sending: called once the message is sent. */
  onFoundSent: () => void;
}

export function GroupMessageDialog(props: GroupMessageDialogProps) {
  const { draftKey, group, onGroup, onClose, onSent, onFoundSent } = props;
  const { b } = useSchool();
  const write = useWrite("requestIdPerContent");
  const { audience, classId } = group;
  const needsClass = audience !== "STAFF";

  const query = new URLSearchParams({ audience, ...(classId && { classId }) });
  const preview = useLoad<{ count: number; limit: number }>(
    needsClass && !classId ? undefined : `/messages/broadcast/recipients?${query}`,
  );
  const { count = 0, limit = 0 } = preview.data ?? {};

  function choose(next: RecipientGroup) {
    onGroup(next);
    // The last error was about the previous group.
    write.showError("");
  }

  function chooseAudience(audience: BroadcastAudience) {
    const defaultClassId = audience === "STAFF" ? "" : (b.classes[0]?.id ?? "");
    choose({ audience, classId: classId || defaultClassId });
  }

  return (
    <MessageDialog
      title="Wiadomość do grupy"
      write={write}
      draftKey={draftKey}
      closesSilently={draftKey === groupMessageDraftKey}
      onClose={onClose}
      onFoundSent={onFoundSent}
      onSubmit={async (message) => {
        const sent = await write.run(
          () => ({ audience, ...(classId && { classId }), ...message }),
          (body) =>
            apiSend<{ broadcastId: string; recipients: number }>("/messages/broadcast", body),
        );
        if (sent) onSent(sent.result);
      }}
      error={preview.error}
      intro="Każda osoba otrzyma osobną wiadomość. Odpowiedzi trafią tylko do Ciebie, każda w osobnej rozmowie."
      to={
        <div className="group-to wide">
          <fieldset className="group-audience">
            <legend>Odbiorcy</legend>
            {broadcastAudiences.map((key) => (
              <label key={key}>
                <input
                  type="radio"
                  name="audience"
                  value={key}
                  checked={audience === key}
                  onChange={() => chooseAudience(key)}
                />
                {broadcastAudienceLabels[key]}
              </label>
            ))}
          </fieldset>
          <Field
            label="Klasa"
            name="classId"
            required={needsClass}
            value={classId}
            onValue={(classId) => choose({ audience, classId })}
            choices={[
              {
                value: "",
                label:
                  audience === "STAFF" && leadershipRoles.includes(b.user.role)
                    ? "Wszyscy pracownicy szkoły"
                    : "Wybierz klasę",
              },
              ...namedChoices(b.classes),
            ]}
          />
          {needsClass && <NoClassNotice />}
          <p className="group-count" role="status">
            {needsClass && !classId ? (
              "Wybierz klasę, aby zobaczyć liczbę odbiorców."
            ) : preview.loading ? (
              "Sprawdzam liczbę odbiorców…"
            ) : count > 0 ? (
              <>
                <Icon name="Users" size={19} />
                {`Wiadomość otrzyma ${count} ${personWord(count)}.`}
              </>
            ) : (
              preview.data && "W tej grupie nie ma jeszcze odbiorców."
            )}
          </p>
          {preview.error && (
            <button type="button" className="button" onClick={preview.reload}>
              Spróbuj ponownie
            </button>
          )}
          {count > limit && (
            <p className="muted">{`Jedna wiadomość dotrze najwyżej do ${limit} osób.`}</p>
          )}
        </div>
      }
      templates={templatePickerData(b, broadcastTemplateAudiences[audience], classId)}
      subjectExample="Np. zebranie z rodzicami"
      submitLabel={count > 0 ? `Wyślij do: ${count} ${personWord(count)}` : "Wyślij wiadomość"}
      blocked={count === 0 || count > limit}
    />
  );
}
