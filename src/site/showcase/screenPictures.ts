/** Makes browsers fetch the pictures again that they keep from an earlier release. */
export const screenPictureVersion = "1.10.0";

/** What a screen's pictures measure on each device, and how large the site shows them. */
export const pictureKinds = {
  desktop: { widths: [960, 1600], height: 1000, sizes: "(max-width: 760px) 92vw, 760px" },
  mobile: { widths: [390, 780], height: 1688, sizes: "(max-width: 760px) 46vw, 260px" },
} as const;

export type PictureKind = keyof typeof pictureKinds;
