/**
 * Builds a tiny WAV file in memory: a 44-byte header, then 400 one-byte samples, which at 8000 a
 * second last 0.05 seconds. The header's sizes are computed from the same constants as the buffer,
 * so they stay in agreement.
 */
const SAMPLES = 400;
const RATE = 8000;

/** Fifty milliseconds of silence as a WAV file. */
export function silentSound(): Blob {
  const file = new DataView(new ArrayBuffer(44 + SAMPLES));
  // Writes one byte a letter, which is enough for the ASCII tags of the header.
  const write = (at: number, text: string) => {
    for (const [index, letter] of [...text].entries()) {
      file.setUint8(at + index, letter.charCodeAt(0));
    }
  };
  write(0, "RIFF");
  // Counts what follows the first 8 bytes: 36 + 400 = 436 of 444. `true` means little-endian,
  // which WAV needs and `DataView` doesn't use by default.
  file.setUint32(4, 36 + SAMPLES, true);
  write(8, "WAVEfmt ");
  file.setUint32(16, 16, true);
  // Uncompressed, one channel, one byte a sample.
  file.setUint16(20, 1, true);
  file.setUint16(22, 1, true);
  file.setUint32(24, RATE, true);
  // Bytes a second; the same as the sample rate because a sample takes one byte on one channel.
  file.setUint32(28, RATE, true);
  file.setUint16(32, 1, true);
  file.setUint16(34, 8, true);
  write(36, "data");
  file.setUint32(40, SAMPLES, true);
  // Eight-bit WAV samples are unsigned, so silence is the middle value 128, not 0.
  new Uint8Array(file.buffer, 44).fill(128);
  return new Blob([file.buffer], { type: "audio/wav" });
}
