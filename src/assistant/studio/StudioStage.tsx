import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { useSchool } from "../../core/school/SchoolContext";
import { useUiWords } from "../../core/translation/useUiWord";
import { CompanionView } from "../companions/CompanionView";
import { AvatarPortrait } from "../preferences/AvatarPortrait";
import { studioAvatar } from "../preferences/studioAvatars";
import type { ConversationView } from "./ConversationRunner";
import { READ_SUPPORT } from "./ConversationRunner";
import type { StudioConversation } from "./useConversation";

const phases: Record<ConversationView["phase"], string> = {
  idle: "Gotowość",
  listening: "Mikrofon włączony",
  thinking: "Przygotowanie",
  speaking: "Odtwarzanie",
};

/** Elsewhere "Gotowość" means a school year's readiness, which is another word in English. */
const phaseMeanings = { Gotowość: "Gotowość do rozmowy" };

const bars = Array.from({ length: 11 }, (_, index) => ({ animationDelay: `${index * 80}ms` }));

/**
 * The assistant's character, what it is doing, and the buttons that start and end the conversation.
 */
export function StudioStage({ conversation }: { conversation: StudioConversation }) {
  const { runner, view, studio, persona, safetyAnswer } = conversation;
  const { phase, caption, spoken, showsCompanion, transcript } = view;
  // On a phone, the answer from before the user left is below the character, out of sight.
  const hasKeptAnswer = phase === "idle" && safetyAnswer !== "" && transcript.length === 0;
  const { motion, avatar } = studio.preferences;
  const { isTest } = useSchool().b.school;
  const uiWord = useUiWords(phaseMeanings);
  const portrait = studioAvatar(avatar).image ? "Portret 2D" : "Animowana ilustracja";

  return (
    <section className={`card studio-stage ${phase}`}>
      <div className="studio-state">
        <span className="badge">{uiWord(phases[phase])}</span>
        <span className="badge">
          {showsCompanion ? `${persona.name} · Podgląd 3D TEST` : portrait}
        </span>
      </div>
      {showsCompanion ? (
        <CompanionView
          persona={persona}
          motion={motion}
          speech={runner.speech}
          loadingText="Przygotowuję postać 3D…"
        />
      ) : (
        <AvatarPortrait id={avatar} state={phase} />
      )}
      <div className="studio-caption">
        <span className="sound-bars" aria-hidden="true">
          {bars.map((style) => (
            <i key={style.animationDelay} style={style} />
          ))}
        </span>
        <p role="status">
          {hasKeptAnswer ? READ_SUPPORT : caption}
          {spoken && <span translate="no">{spoken}</span>}
        </p>
      </div>
      <ConversationButtons conversation={conversation} />
      {isTest && (
        <div className="studio-3d">
          <label>
            <input
              type="checkbox"
              checked={showsCompanion}
              onChange={({ target }) => runner.setShowsCompanion(target.checked)}
            />
            {`Poznaj ${persona.name} · własna postać 3D do odbioru`}
          </label>
          <Link className="button text" to="/app/avatars">
            Poznaj wszystkie postacie
          </Link>
        </div>
      )}
    </section>
  );
}

/** Highlights the microphone when it is the user's turn, and otherwise the stop button. */
function ConversationButtons({ conversation }: { conversation: StudioConversation }) {
  const { runner, view, studio, canHear } = conversation;
  const { phase } = view;
  const isListening = phase === "listening";
  const isUserTurn = phase === "idle" || isListening;
  return (
    <div className="studio-buttons">
      <button type="button" onClick={() => runner.playSample(studio.preferences.voice)}>
        <span>
          <Icon name="Volume2" size={23} />
        </span>
        Posłuchaj wybranego głosu
      </button>
      <button
        type="button"
        className={isUserTurn ? "mic highlighted" : "mic"}
        disabled={!canHear || phase === "thinking"}
        onClick={isListening ? runner.stop : runner.listen}
      >
        <span>
          <Icon name="Mic" size={30} />
        </span>
        {isListening ? "Zatrzymaj mikrofon" : "Rozpocznij wypowiedź"}
      </button>
      <button type="button" className={isUserTurn ? "" : "highlighted"} onClick={runner.stop}>
        <span>
          <Icon name="Square" size={20} />
        </span>
        Zatrzymaj rozmowę i dźwięk
      </button>
      <p className="muted">Postać i głos są syntetyczne. Asystent nie jest prawdziwą osobą.</p>
    </div>
  );
}
