import { mkdir, readFile, writeFile } from "node:fs/promises";
import { dirname } from "node:path";
import sharp, { type Sharp } from "sharp";

const encoders = {
  avif: (picture: Sharp) => picture.avif({ quality: 68, chromaSubsampling: "4:4:4" }),
  // Below this the drawings' wide, soft skies fall into steps.
  webp: (picture: Sharp) => picture.webp({ quality: 91, smartSubsample: true, effort: 5 }),
};

export type PictureFormat = keyof typeof encoders;

/**
 * Writes a picture into the web root, unless the file already holds it, and answers its name if it
 * was written. The same pixels always give the same file, so that only what has changed is written.
 */
export async function savePicture(
  source: Buffer,
  name: string,
  width: number,
  format: PictureFormat,
): Promise<string[]> {
  const file = `public/${name}.${format}`;
  const bytes = await encoders[format](sharp(source).resize({ width })).toBuffer();
  const known = await readFile(file).catch(() => undefined);
  if (known?.equals(bytes)) return [];
  await mkdir(dirname(file), { recursive: true });
  await writeFile(file, bytes);
  return [file];
}
