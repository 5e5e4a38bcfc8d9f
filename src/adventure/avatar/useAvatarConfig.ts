import { useEffect, useState } from "react";
import type { AvatarProfile } from "./avatarStore";
import { knownAvatar, loadAvatar } from "./avatarStore";

/** The signed-in pupil's avatar; nothing until it is loaded, which `StudentAvatar` draws as well. */
export function useAvatarConfig(): AvatarProfile["config"] | undefined {
  const [config, setConfig] = useState(knownAvatar);

  useEffect(() => {
    let isShown = true;
    const follow = (event: Event) =>
      setConfig((event as CustomEvent<AvatarProfile["config"]>).detail);
    // Whoever leaves the editor during a save sees what was saved as soon as it is.
    window.addEventListener("vs:avatar", follow);
    if (!knownAvatar()) {
      loadAvatar().then(
        (loaded) => isShown && setConfig(loaded),
        // The next screen that shows it tries again.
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
