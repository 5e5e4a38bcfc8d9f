import { useEffect, useState } from "react";
import type { AvatarProfile } from "./avatarStore";
import { knownAvatar, loadAvatar } from "./avatarStore";

/**
 * The signed-in pupil's avatar; undefined while it loads, for which `StudentAvatar` has a default.
 */
export function useAvatarConfig(): AvatarProfile["config"] | undefined {
  const [config, setConfig] = useState(knownAvatar);

  useEffect(() => {
    let isShown = true;
    const follow = (event: Event) =>
      setConfig((event as CustomEvent<AvatarProfile["config"]>).detail);
    // A save may finish after the pupil has left the editor.
    window.addEventListener("vs:avatar", follow);
    if (!knownAvatar()) {
      loadAvatar().then(
        (loaded) => isShown && setConfig(loaded),
        // The next component that needs it tries again.
        () => {},
      );
    }
    return () => {
      isShown = false;
      window.removeEventListener("vs:avatar", follow);
    };
  }, []);

  return config;
}
