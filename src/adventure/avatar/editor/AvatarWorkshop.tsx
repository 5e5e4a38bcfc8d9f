import { useDeferredValue, useState } from "react";
import { unsentWork } from "../../../core/api/unsentWork";
import { Icon } from "../../../core/kit/Icon";
import { useKeptState } from "../../../core/unsaved/useKeptState";
import { useLatest } from "../../../core/useLatest";
import type { AvatarCategory } from "../avatarConfig";
import type { AvatarProfile } from "../avatarStore";
import { AvatarOptions } from "./AvatarOptions";
import { AvatarParts } from "./AvatarParts";
import { AvatarStage } from "./AvatarStage";
import { isSameAvatar, useAvatarSave } from "./useAvatarSave";
import "./AvatarWorkshop.css";

type Config = AvatarProfile["config"];

const unsavedAvatars = unsentWork<Config>({
  storedAs: "avatar",
  // It may be equal to the saved one.
  isUnsent: () => false,
});

interface AvatarWorkshopProps {
  profile: AvatarProfile;
  change: (change: (profile: AvatarProfile) => AvatarProfile) => void;
}

/** The editor, once the avatar has loaded. */
export function AvatarWorkshop({ profile, change }: AvatarWorkshopProps) {
  // Unsaved changes are still there when the pupil comes back, so leaving needs no warning.
  const [unsavedConfig, setUnsavedConfig] = useKeptState(unsavedAvatars, "avatar", {
    whenLeft: () => "restorable",
  });
  const config = unsavedConfig ?? profile.config;
  const isChanged = !isSameAvatar(config, profile.config);
  const latest = useLatest(config);
  /** The part that changed last; it is animated. */
  const [changedPart, setChangedPart] = useState<AvatarCategory>();
  const [part, setPart] = useState<AvatarCategory>("hair");
  const { busy, error, isSaved, save } = useAvatarSave(profile, (saved) => {
    change((old) => ({ ...old, ...saved }));
    // Changes made during the save are still unsaved.
    if (isSameAvatar(latest.current, saved.config)) setUnsavedConfig(undefined);
  });
  // The many small pictures render later, so that the avatar and the buttons respond at once.
  const deferredConfig = useDeferredValue(config);
  const deferredPart = useDeferredValue(part);

  const chooseOption = (option: string) => {
    const next = { ...config, [deferredPart]: option };
    setChangedPart(deferredPart);
    // During a save, going back to the previously stored avatar is a change, too.
    setUnsavedConfig(!busy && isSameAvatar(next, profile.config) ? undefined : next);
  };

  return (
    <section id="avatar" className="card avatar-workshop" aria-label="Mój świat — avatar">
      <header className="avatar-heading">
        <p className="eyebrow">MÓJ ŚWIAT</p>
        <h2>Stwórz swojego avatara</h2>
        <p>Nowe elementy odblokowujesz nauką, misjami i współpracą — nie za pieniądze.</p>
        <p className="avatar-level">
          <Icon name="Star" size={16} />
          {`Poziom ${profile.level} · ${profile.xp} XP`}
        </p>
      </header>
      <div className="avatar-sticky">
        <AvatarStage
          config={config}
          changedPart={changedPart}
          canSave={isChanged && !busy}
          isSaving={busy}
          isSaved={isSaved}
          error={error}
          onSave={() => save(config)}
          onUndo={() => {
            setChangedPart(undefined);
            setUnsavedConfig(undefined);
          }}
        />
        <AvatarParts config={deferredConfig} part={part} onPart={setPart} />
      </div>
      <AvatarOptions
        config={deferredConfig}
        part={deferredPart}
        chosen={config[deferredPart]}
        profile={profile}
        onChoose={chooseOption}
      />
    </section>
  );
}
