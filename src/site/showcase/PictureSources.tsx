interface PictureSourcesProps {
  widths: readonly number[];
  /** Where the picture of a width and a format lies. */
  address: (width: number, format: string) => string;
  sizes: string;
}

// untranslated: the names of formats, the lighter first.
const formats = ["avif", "webp"];

/** What the browser chooses from, by what it can read and how large it shows the picture. */
export const PictureSources = ({ widths, address, sizes }: PictureSourcesProps) =>
  formats.map((format) => (
    <source
      key={format}
      type={`image/${format}`}
      srcSet={widths.map((width) => `${address(width, format)} ${width}w`).join(", ")}
      sizes={sizes}
    />
  ));
