import { PictureSources } from "./PictureSources";
import { type PictureKind, pictureKinds, screenPictureVersion } from "./screenPictures";

interface ScreenPictureProps {
  id: string;
  kind: PictureKind;
  alt: string;
  /** Load the image immediately, for the top of a page. */
  eager?: boolean;
}

export function ScreenPicture({ id, kind, alt, eager }: ScreenPictureProps) {
  const { widths, height, sizes } = pictureKinds[kind];
  const [small, large] = widths;
  const address = (width: number, format: string) =>
    `/art/screens/${id}-${kind}-${width}.${format}?v=${screenPictureVersion}`;
  return (
    <picture>
      <PictureSources widths={widths} address={address} sizes={sizes} />
      <img
        // Must come before `src`: otherwise the browser starts loading the image immediately.
        loading={eager ? "eager" : "lazy"}
        fetchPriority={eager ? "high" : undefined}
        decoding="async"
        src={address(small, "webp")}
        alt={alt}
        width={large}
        height={height}
      />
    </picture>
  );
}
