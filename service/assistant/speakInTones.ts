import { wavFile } from "../../src/core/sound/wavFile";
import { sumValues } from "../../src/core/sumValues";

const RATE = 16_000;
const LONGEST = 60;
const SYLLABLE = 0.16;
const PAUSE = 0.22;

/** Hertz; the voice goes up and down as it speaks. */
const notes = [262, 294, 330, 294, 247] as const;

/**
 * Speaks a text as a soft tone for each syllable, since nothing on this machine turns words into a
 * voice. Answers a WAV file of a minute at the most.
 */
export function speakInTones(text: string): Uint8Array<ArrayBuffer> {
  const parts = text.toLowerCase().match(/[aeiouyąęó]+|[.,;:?!\n]+/g) ?? [];
  const sounds = parts.map((part) => (/[.,;:?!\n]/.test(part) ? undefined : part));
  const lengths = sounds.map((sound) => (sound ? SYLLABLE : PAUSE));
  const total = Math.min(LONGEST, PAUSE + sumValues(lengths));
  const samples = Buffer.alloc(Math.floor(total * RATE) * 2);
  let start = 0;
  sounds.forEach((sound, index) => {
    const length = lengths[index] ?? 0;
    if (sound) addTone(samples, start, length, notes[index % notes.length] ?? notes[0]);
    start += length;
  });
  return wavFile(samples, RATE, 2);
}

function addTone(samples: Buffer, start: number, length: number, pitch: number): void {
  const first = Math.floor(start * RATE);
  const count = Math.floor(length * RATE);
  for (let at = 0; at < count && (first + at) * 2 < samples.length; at++) {
    // It swells and fades, so that no edge clicks.
    const loudness = Math.sin((Math.PI * at) / count) ** 2;
    const wave = Math.sin((2 * Math.PI * pitch * at) / RATE);
    samples.writeInt16LE(Math.round(6000 * loudness * wave), (first + at) * 2);
  }
}
