import { Icon } from "../../core/kit/Icon";
import { studioAvatar } from "../preferences/studioAvatars";
import { ReportAiAnswer } from "../report/ReportAiAnswer";
import type { StudioConversation } from "./useConversation";

/** The whole conversation. Its answers can be played and reported until the conversation ends. */
export function Transcript({ conversation }: { conversation: StudioConversation }) {
  const { runner, view, studio, persona } = conversation;
  const { transcript, conversationId, phase, showsCompanion } = view;
  const { name } = showsCompanion ? persona : studioAvatar(studio.preferences.avatar);

  return transcript.map(({ role, content, answerIndex }, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: messages are only added at the end.
    <div key={index} className={role === "user" ? "ai-turn own" : "ai-turn"}>
      <h3>{role === "user" ? "Ty" : `${name} · AI`}</h3>
      <p className={role === "user" ? "ai-bubble own written" : "ai-bubble written"} translate="no">
        {content}
      </p>
      {conversationId && typeof answerIndex === "number" && (
        <div className="studio-answer">
          {studio.canReadAloud && (
            <button
              type="button"
              className="button text"
              disabled={phase !== "idle"}
              onClick={() => runner.readAgain(answerIndex)}
            >
              <Icon name="Volume2" size={18} />
              Posłuchaj
            </button>
          )}
          <ReportAiAnswer conversationId={conversationId} index={answerIndex} answer={content} />
        </div>
      )}
    </div>
  ));
}
