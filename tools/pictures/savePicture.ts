import { mkdir, readFile, writeFile } from "node:fs/promises";
import { dirname } from "node:path";
import sharp, { type Sharp } from "sharp";

const encoders = {
  avif: (picture: Sharp, quality: number) =>
    picture.avif({ quality, effort: 3, chromaSubsampling: "4:4:4" }),
  webp: (picture: Sharp, quality: number) =>
    picture.webp({ quality, effort: 5, smartSubsample: true }),
};

type PictureFormat = keyof typeof encoders;

/** The formats, each with its quality. */
export type Qualities = Partial<Record<PictureFormat, number>>;

/**
 * Writes a picture in one width into the web root, and returns which files changed. The same pixels
 * always give the same files, so only changed ones are written.
 */
export async function savePicture(
  source: Buffer,
  name: string,
  width: number,
  qualities: Qualities,
): Promise<string[]> {
  const files = Object.entries(qualities).map(async ([format, quality]) => {
    const encode = encoders[format as PictureFormat];
    const bytes = await encode(sharp(source).resize({ width }), quality).toBuffer();
    const file = `public/${name}.${format}`;
    const known = await readFile(file).catch(() => undefined);
    if (known?.equals(bytes)) return [];
    await mkdir(dirname(file), { recursive: true });
    await writeFile(file, bytes);
    return [file];
  });
  return (await Promise.all(files)).flat();
}
