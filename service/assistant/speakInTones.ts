import type { VoiceCue } from "../../src/assistant/companions/companionSpeech";
import type { StudioPreferences } from "../../src/assistant/preferences/studioPreferences";
import { wavFile } from "../../src/core/sound/wavFile";

interface Tone {
  /** The index in the text. */
  at: number;
  /** `start` and `length` are in seconds. */
  start: number;
  length: number;
  /** Undefined for a pause. */
  vowel?: string;
}

/** Different pitches, so that users can tell the voices apart. */
export const pitchOf: Record<StudioPreferences["voice"], number> = {
  "pl_PL-gosia-medium": 1.4,
  "pl_PL-darkman-medium": 0.8,
};

interface ToneVoice {
  /** 1 is the normal speed. */
  speed?: number;
  /** A factor for the frequency. */
  pitch?: number;
}

const SAMPLE_RATE = 16_000;
const SAMPLE_BYTES = 2;
const MAX_SECONDS = 60;
const SYLLABLE_SECONDS = 0.16;
const PAUSE_SECONDS = 0.22;

/** Frequencies in hertz, which make the voice go up and down. */
const notes = [262, 294, 330, 294, 247] as const;

/** The mouth shapes of vowels. All others have that of an E. */
const mouths: Record<string, VoiceCue["target"]> = {
  a: "viseme_aa",
  ą: "viseme_aa",
  o: "viseme_O",
  u: "viseme_U",
  ó: "viseme_U",
};

/**
 * Speaks a text as one soft tone for each syllable, since this server has no speech synthesis.
 * Returns a WAV file of up to a minute, the part of the text that fits into it, and a mouth shape
 * for each tone.
 */
export function speakInTones(text: string, { speed = 1, pitch = 1 }: ToneVoice = {}) {
  const all = splitIntoTones(text, speed);
  const firstOmitted = all.find(
    ({ start, length }) => start + length > MAX_SECONDS - PAUSE_SECONDS,
  );
  // A text that is cut ends with a whole word.
  const spokenText = firstOmitted ? text.slice(0, firstOmitted.at).replace(/\s+\S*$/, "") : text;
  const tones = all.filter(({ at }) => at < spokenText.length);
  const last = tones.at(-1);
  const seconds = (last ? last.start + last.length : 0) + PAUSE_SECONDS;
  const samples = Buffer.alloc(Math.floor(seconds * SAMPLE_RATE) * SAMPLE_BYTES);
  const cues: VoiceCue[] = [];
  tones.forEach(({ start, length, vowel }, index) => {
    if (!vowel) return;
    addTone(samples, start, length, pitch * (notes[index % notes.length] ?? notes[0]));
    cues.push({ start, end: start + length, target: mouths[vowel] ?? "viseme_E" });
  });
  return {
    sound: wavFile(samples, SAMPLE_RATE, SAMPLE_BYTES),
    spokenText,
    truncated: firstOmitted !== undefined,
    cues,
  };
}

function splitIntoTones(text: string, speed: number): Tone[] {
  let start = 0;
  return [...text.matchAll(/[aeiouyąęó]+|[.,;:?!\n]+/gi)].map(({ 0: part, index }) => {
    const isPause = /[.,;:?!\n]/.test(part);
    const length = (isPause ? PAUSE_SECONDS : SYLLABLE_SECONDS) / speed;
    const tone = {
      at: index,
      start,
      length,
      vowel: isPause ? undefined : part.at(-1)?.toLowerCase(),
    };
    start += length;
    return tone;
  });
}

function addTone(samples: Buffer, start: number, length: number, frequency: number): void {
  const first = Math.floor(start * SAMPLE_RATE);
  const count = Math.floor(length * SAMPLE_RATE);
  for (let index = 0; index < count && (first + index) * SAMPLE_BYTES < samples.length; index++) {
    // Fade each tone in and out, so that it doesn't click.
    const loudness = Math.sin((Math.PI * index) / count) ** 2;
    const wave = Math.sin((2 * Math.PI * frequency * index) / SAMPLE_RATE);
    samples.writeInt16LE(Math.round(6000 * loudness * wave), (first + index) * SAMPLE_BYTES);
  }
}
