import { MascotIllustration } from "../../core/kit/MascotIllustration";
import { studioAvatar } from "./studioAvatars";
import "./AvatarPortrait.css";

interface AvatarPortraitProps {
  id?: string;
  state?: "idle" | "listening" | "thinking" | "speaking";
  small?: boolean;
}

/** An avatar of the AI assistant, animated while it listens, thinks and speaks. */
export function AvatarPortrait({ id = "velta", state = "idle", small }: AvatarPortraitProps) {
  const { name, image, tone } = studioAvatar(id);
  return (
    <div className={["velta-avatar", tone, state, small && "small"].filter(Boolean).join(" ")}>
      <span className="avatar-halo" />
      {image ? <img src={image} alt={`${name} — wirtualny portret`} /> : <MascotIllustration />}
      <span className="avatar-orbit" />
      <span className="avatar-orbit" />
      {!small && (
        <p className="avatar-label">
          <span className="avatar-dot" />
          {`${name} · asystent AI`}
        </p>
      )}
    </div>
  );
}
