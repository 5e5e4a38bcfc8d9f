/** Part of the images' URLs, so that browsers don't use cached images of an earlier release. */
export const screenPictureVersion = "1.10.0";

/**
 * For each device: the widths of its images, the height of the larger one, and how large the site
 * shows them.
 */
export const pictureKinds = {
  desktop: { widths: [960, 1600], height: 1000, sizes: "(max-width: 760px) 92vw, 760px" },
  mobile: { widths: [390, 780], height: 1688, sizes: "(max-width: 760px) 46vw, 260px" },
} as const;

export type PictureKind = keyof typeof pictureKinds;
