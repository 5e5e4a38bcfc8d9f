import { useState } from "react";
import { CheckField } from "../../core/forms/CheckField";
import { ErrorScrolledIntoView } from "../../core/kit/ErrorScrolledIntoView";
import { Icon } from "../../core/kit/Icon";
import { Modal } from "../../core/kit/Modal";
import { useFocusAfterAction } from "../../core/loading/useFocusAfterAction";
import { withDecimalSign } from "../../core/text/formatNumber";
import { AvatarPortrait } from "../preferences/AvatarPortrait";
import { studioAvatars } from "../preferences/studioAvatars";
import { type StudioPreferences, studioSpeed } from "../preferences/studioPreferences";
import { studioVoices } from "../preferences/studioVoices";
import type { StudioConversation } from "./useConversation";

interface StudioSettingsDialogProps {
  conversation: StudioConversation;
  onClose: () => void;
}

/**
 * The assistant's character, voice and speed, and the settings for motion and contrast. Each choice
 * is saved immediately.
 */
export function StudioSettingsDialog({ conversation, onClose }: StudioSettingsDialogProps) {
  const { runner, view, studio } = conversation;
  const { preferences, save, ready, busy, error } = studio;
  /** Show the new choice while it is being saved. */
  const [unsavedChange, setUnsavedChange] = useState<Partial<StudioPreferences>>();
  const { avatar, voice, speed, motion, contrast } = { ...preferences, ...unsavedChange };
  const isLocked = !ready || busy;
  useFocusAfterAction(busy);

  async function saveChange(change: Partial<StudioPreferences>) {
    setUnsavedChange(change);
    // The dialog shows this failure, which is also in `error`.
    await save(change).catch(() => {});
    setUnsavedChange(undefined);
  }

  const saveSpeed = () => {
    if (unsavedChange?.speed !== undefined && !busy) void saveChange({ speed });
  };

  return (
    <Modal wide title="Twój asystent, Twój sposób rozmowy" onClose={onClose}>
      <div className="modal-body studio-settings">
        <ErrorScrolledIntoView error={error || view.error} />
        <h3>Wybierz postać</h3>
        <fieldset className="studio-avatars" aria-label="Wybierz postać" disabled={isLocked}>
          {studioAvatars.map(({ id, name, tag, description }) => (
            <button
              key={id}
              type="button"
              aria-pressed={id === avatar}
              onClick={() => saveChange({ avatar: id })}
            >
              <AvatarPortrait id={id} small />
              <b translate="no">{name}</b>
              <small>{tag}</small>
              <span>{description}</span>
            </button>
          ))}
        </fieldset>
        <h3>Polski głos</h3>
        <div className="studio-voices">
          <fieldset aria-label="Polski głos" disabled={isLocked}>
            {studioVoices.map(({ id, name, description }) => (
              <label key={id}>
                <input
                  type="radio"
                  name="voice"
                  checked={id === voice}
                  onChange={() => {
                    runner.stop();
                    void saveChange({ voice: id });
                  }}
                />
                <span>
                  <b translate="no">{name}</b>
                  <small>{description}</small>
                </span>
              </label>
            ))}
          </fieldset>
          <button type="button" className="button" onClick={() => runner.playSample(voice)}>
            <Icon name="Volume2" size={18} />
            Odsłuchaj próbkę
          </button>
        </div>
        <fieldset className="studio-looks" aria-label="Tempo i wygląd" disabled={isLocked}>
          <label className="studio-speed">
            {`Tempo nowych odpowiedzi: ${withDecimalSign(speed.toFixed(2))}×`}
            <input
              type="range"
              {...studioSpeed}
              step={0.05}
              value={speed}
              onChange={({ target }) => setUnsavedChange({ speed: target.valueAsNumber })}
              onPointerUp={saveSpeed}
              onPointerCancel={saveSpeed}
              onKeyUp={saveSpeed}
            />
          </label>
          <CheckField
            label="Animacje postaci i otoczenia"
            checked={motion}
            onChecked={(motion) => saveChange({ motion })}
          />
          <CheckField
            label="Wyższy kontrast panelu"
            checked={contrast}
            onChecked={(contrast) => saveChange({ contrast })}
          />
        </fieldset>
        <p className="muted">
          Próbki powstały lokalnie: to miękkie tony, po jednym na sylabę. Nie są klonami Twojego
          głosu. Portrety są ilustracjami 2D, a realistyczny model 3D z mimiką wymaga osobnego
          przeglądu i zatwierdzenia w procesie zasobów Corvanta.
        </p>
      </div>
    </Modal>
  );
}
