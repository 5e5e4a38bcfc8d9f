import { ErrorNotice } from "../../../core/kit/ErrorNotice";
import { Icon } from "../../../core/kit/Icon";
import type { AvatarCategory } from "../avatarConfig";
import type { AvatarProfile } from "../avatarStore";
import { StudentAvatar } from "../StudentAvatar";
import "./AvatarMotion.css";
import "./AvatarStage.css";

interface AvatarStageProps {
  config: AvatarProfile["config"];
  /** The part that changed last; it is animated. */
  changedPart: AvatarCategory | undefined;
  /** There are unsaved changes and no save is running. */
  canSave: boolean;
  isSaving: boolean;
  isSaved: boolean;
  error: string;
  onSave: () => void;
  onUndo: () => void;
}

/** The directions of the stars after a save, in degrees. */
const starAngles = [10, 62, 118, 170, 226, 278, 330];

/** The avatar as it looks now, with the buttons to save it and to undo. */
export function AvatarStage(props: AvatarStageProps) {
  const { config, changedPart = "", canSave, isSaving, isSaved, error, onSave, onUndo } = props;
  return (
    <div className="avatar-stage">
      {/* The new key after each change restarts the animations. */}
      <div key={JSON.stringify(config)} className={`avatar-figure ${changedPart}`}>
        <StudentAvatar config={config} size={220} />
      </div>
      {isSaved && (
        <span className="avatar-stars" aria-hidden="true">
          {starAngles.map((angle) => (
            <Icon key={angle} name="Star" size={18} style={{ rotate: `${angle}deg` }} />
          ))}
        </span>
      )}
      <div className="avatar-actions">
        <button type="button" className="button primary" disabled={!canSave} onClick={onSave}>
          <Icon name="Save" />
          {isSaving ? "Zapisuję…" : "Zapisz avatara"}
        </button>
        <button type="button" className="button" disabled={!canSave} onClick={onUndo}>
          Cofnij zmiany
        </button>
        <p role="status" className="avatar-saved">
          {isSaved && (
            <>
              <Icon name="CheckCircle2" size={16} />
              Zapisano Twojego avatara.
            </>
          )}
        </p>
      </div>
      <ErrorNotice error={error} />
    </div>
  );
}
