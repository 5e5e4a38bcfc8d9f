import type { AvatarConfig } from "./avatarConfig";
import { skinColours } from "./resolveAvatarColor";

/** Neck, ears and an empty face. `AvatarFace` adds the eyes, nose and mouth. */
export function AvatarHead({ config }: { config: AvatarConfig }) {
  const [face, shade] = skinColours(config);
  return (
    <>
      <rect x="88" y="116" width="24" height="30" rx="10" fill={shade} />
      <ellipse cx="66" cy="98" rx="7" ry="9" fill={shade} />
      <ellipse cx="134" cy="98" rx="7" ry="9" fill={shade} />
      <ellipse cx="100" cy="94" rx="34" ry="38" fill={face} />
    </>
  );
}
