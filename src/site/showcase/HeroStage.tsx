import { LaptopFrame, PhoneFrame } from "./DeviceFrames";
import { findShowcaseScreen } from "./findShowcaseScreen";
import { PictureSources } from "./PictureSources";
import "./HeroStage.css";

export interface HeroStageProps {
  /** The name of one of the site's photos. */
  photo: string;
  photoAlt: string;
  /** The ids of the screens on the two devices. */
  laptop: string;
  phone: string;
}

/** Two devices with real screens, in front of a photo of school life. */
export function HeroStage({ photo, photoAlt, laptop, phone }: HeroStageProps) {
  const onLaptop = findShowcaseScreen(laptop);
  const onPhone = findShowcaseScreen(phone);
  const address = (width: number, format: string) => `/art/photos/${photo}-${width}.${format}`;
  return (
    <figure className="vx-hero-stage">
      <picture className="vx-photo">
        <PictureSources
          widths={[600, 960, 1344]}
          address={address}
          sizes="(max-width: 900px) 100vw, 640px"
        />
        <img
          fetchPriority="high"
          decoding="async"
          src={address(960, "webp")}
          alt={photoAlt}
          width="1344"
          height="768"
        />
      </picture>
      <div className="vx-devices">
        <LaptopFrame screen={onLaptop} eager label={`Komputer: ${onLaptop.title}`} />
        <PhoneFrame screen={onPhone} eager label={`Telefon: ${onPhone.title}`} />
      </div>
      <figcaption>Ilustracja poglądowa i prawdziwe ekrany aplikacji VovazEzozer</figcaption>
    </figure>
  );
}
