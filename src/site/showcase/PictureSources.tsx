interface PictureSourcesProps {
  widths: readonly number[];
  /** Returns the URL of the image with this width and format. */
  address: (width: number, format: string) => string;
  sizes: string;
}

// untranslated: the names of formats, the smaller files first.
const formats = ["avif", "webp"];

/** The versions of an image from which the browser chooses by format and size. */
export const PictureSources = ({ widths, address, sizes }: PictureSourcesProps) =>
  formats.map((format) => (
    <source
      key={format}
      type={`image/${format}`}
      srcSet={widths.map((width) => `${address(width, format)} ${width}w`).join(", ")}
      sizes={sizes}
    />
  ));
