import { wavFile } from "./wavFile";

/** Fifty milliseconds of silence. */
export const silentSound = (): Blob =>
  new Blob([wavFile(new Uint8Array(400).fill(128), 8000, 1)], { type: "audio/wav" });
