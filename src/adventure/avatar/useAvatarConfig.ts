import { useEffect, useState } from "react";
import type { AvatarProfile } from "./avatarStore";
import { knownAvatar, loadAvatar } from "./avatarStore";

/**
 * The signed-in pupil's avatar. It is undefined while it loads, and `StudentAvatar` then shows the
 * default avatar.
 */
export function useAvatarConfig(): AvatarProfile["config"] | undefined {
  const [config, setConfig] = useState(knownAvatar);

  useEffect(() => {
    let isShown = true;
    const showSaved = (event: Event) =>
      setConfig((event as CustomEvent<AvatarProfile["config"]>).detail);
    // A save in the editor may finish when the pupil is already on another screen.
    window.addEventListener("vs:avatar", showSaved);
    if (!knownAvatar()) {
      loadAvatar().then(
        (loaded) => isShown && setConfig(loaded),
        // The next component that needs the avatar loads it again.
        () => {},
      );
    }
    return () => {
      isShown = false;
      window.removeEventListener("vs:avatar", showSaved);
    };
  }, []);

  return config;
}
