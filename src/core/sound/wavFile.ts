const HEADER_LENGTH = 44;

/** An uncompressed WAV file with one channel. */
export function wavFile(
  samples: Uint8Array,
  rate: number,
  sampleBytes: 1 | 2,
): Uint8Array<ArrayBuffer> {
  const file = new Uint8Array(HEADER_LENGTH + samples.length);
  const header = new DataView(file.buffer, 0, HEADER_LENGTH);
  const writeText = (at: number, text: string) => file.set(new TextEncoder().encode(text), at);
  writeText(0, "RIFF");
  header.setUint32(4, file.length - 8, true);
  writeText(8, "WAVEfmt ");
  header.setUint32(16, 16, true);
  header.setUint16(20, 1, true);
  header.setUint16(22, 1, true);
  header.setUint32(24, rate, true);
  header.setUint32(28, rate * sampleBytes, true);
  header.setUint16(32, sampleBytes, true);
  header.setUint16(34, 8 * sampleBytes, true);
  writeText(36, "data");
  header.setUint32(40, samples.length, true);
  file.set(samples, HEADER_LENGTH);
  return file;
}
