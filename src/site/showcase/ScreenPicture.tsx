import { PictureSources } from "./PictureSources";
import { type PictureKind, pictureKinds, screenPictureVersion } from "./screenPictures";

interface ScreenPictureProps {
  id: string;
  kind: PictureKind;
  alt: string;
  /** Fetched at once, for what stands at the top of a page. */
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
        // The browser reads this before the address, which would otherwise be fetched at once.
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
