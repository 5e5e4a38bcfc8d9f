const MAX_BYTES = 60_000;

/** Reads the text of a key file. No key file is larger, so a larger one was chosen by mistake. */
export async function readSmallTextFile(file: File): Promise<string> {
  if (file.size > MAX_BYTES) throw new Error("Plik jest zbyt duży (maks. 60 KB).");
  return file.text();
}
