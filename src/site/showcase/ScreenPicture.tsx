import { PictureSources } from "./PictureSources";

/** Makes browsers fetch the pictures again that they keep from an earlier release. */
export const screenPictureVersion = "1.10.0";

/** What the pictures measure on each device, and how large the site shows them. */
export const pictureKinds = {
  desktop: { widths: [960, 1600], height: 1000, sizes: "(max-width: 760px) 92vw, 760px" },
  mobile: { widths: [390, 780], height: 1688, sizes: "(max-width: 760px) 46vw, 260px" },
} as const;

export type PictureKind = keyof typeof pictureKinds;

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
