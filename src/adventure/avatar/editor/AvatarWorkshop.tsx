import { useDeferredValue, useRef, useState } from "react";
import { unsentWork } from "../../../core/api/unsentWork";
import { Icon } from "../../../core/kit/Icon";
import { useAction } from "../../../core/loading/useAction";
import { useKeptState } from "../../../core/unsaved/useKeptState";
import type { AvatarCategory } from "../avatarConfig";
import { type AvatarProfile, saveAvatar } from "../avatarStore";
import { AvatarOptions } from "./AvatarOptions";
import { AvatarParts } from "./AvatarParts";
import { AvatarStage } from "./AvatarStage";
import "./AvatarWorkshop.css";

type Config = AvatarProfile["config"];

const unsavedAvatars = unsentWork<Config>();
const isSame = (one: Config, other: Config) => JSON.stringify(one) === JSON.stringify(other);

interface AvatarWorkshopProps {
  profile: AvatarProfile;
  change: (change: (profile: AvatarProfile) => AvatarProfile) => void;
}

export function AvatarWorkshop({ profile, change }: AvatarWorkshopProps) {
  // What a child has tried on is there again when they come back, so leaving asks nothing.
  const [tried, setTried] = useKeptState(unsavedAvatars, "avatar", { whenLeft: () => "waiting" });
  const config = tried ?? profile.config;
  const isChanged = !isSame(config, profile.config);
  const latest = useRef(config);
  latest.current = config;
  /** The part that was changed last, which shows it. */
  const [changed, setChanged] = useState<AvatarCategory>();
  const [part, setPart] = useState<AvatarCategory>("hair");
  const [isSaved, setSaved] = useState(false);
  const { busy, error, run } = useAction();
  // The small pictures are many: neither the avatar nor what is pressed waits for them.
  const shown = useDeferredValue(config);
  const openPart = useDeferredValue(part);

  const wear = (option: string) => {
    const next = { ...config, [openPart]: option };
    setChanged(openPart);
    setTried(isSame(next, profile.config) ? undefined : next);
  };

  const save = () =>
    run(async () => {
      setSaved(false);
      const revision = await saveAvatar(config, profile.revision);
      change((old) => ({ ...old, config, revision }));
      // What was chosen meanwhile has yet to be saved.
      if (isSame(latest.current, config)) setTried(undefined);
      setSaved(true);
    });

  return (
    <section id="avatar" className="card avatar-workshop" aria-label="Mój świat — avatar">
      <header className="avatar-head">
        <p className="eyebrow">MÓJ ŚWIAT</p>
        <h2>Stwórz swojego avatara</h2>
        <p>Nowe elementy odblokowujesz nauką, misjami i współpracą — nie za pieniądze.</p>
        <p className="avatar-level">
          <Icon name="Star" size={16} />
          {`Poziom ${profile.level} · ${profile.xp} XP`}
        </p>
      </header>
      <div className="avatar-top">
        <AvatarStage
          config={config}
          changed={changed}
          mayAct={isChanged && !busy}
          isSaving={busy}
          isSaved={isSaved}
          error={error}
          onSave={save}
          onUndo={() => {
            setChanged(undefined);
            setTried(undefined);
          }}
        />
        <AvatarParts config={shown} part={part} onPart={setPart} />
      </div>
      <AvatarOptions
        config={shown}
        part={openPart}
        chosen={config[openPart]}
        profile={profile}
        onWear={wear}
      />
    </section>
  );
}
