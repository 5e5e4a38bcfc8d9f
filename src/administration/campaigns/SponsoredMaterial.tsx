import { sponsoredMediaUrl } from "./campaignMedia";
import type { SponsoredItem } from "./sponsoredItem";

interface SponsoredMaterialProps {
  item: SponsoredItem;
  /** Called when the video starts or stops. */
  onPlaying: (isPlaying: boolean) => void;
}

/** One material, labelled as advertising. Its video loads only when the user starts it. */
export function SponsoredMaterial({ item, onPlaying }: SponsoredMaterialProps) {
  const { sponsor, title, description, hasImage, hasVideo } = item;
  const image = hasImage ? sponsoredMediaUrl(item, "image") : undefined;
  const stop = () => onPlaying(false);
  return (
    <>
      {hasVideo ? (
        // biome-ignore lint/a11y/useMediaCaption: advertisers provide no captions.
        <video
          src={sponsoredMediaUrl(item, "video")}
          poster={image}
          controls
          playsInline
          preload="none"
          aria-label={title}
          onPlay={() => onPlaying(true)}
          onPause={stop}
          onEnded={stop}
          onError={stop}
        />
      ) : (
        image && <img src={image} alt="" />
      )}
      <div className="sponsor-text">
        <p>
          <span className="eyebrow">Reklama</span> <small translate="no">{sponsor}</small>
        </p>
        <h2 translate="no">{title}</h2>
        <p translate="no">{description}</p>
      </div>
    </>
  );
}
