/** The mouth shapes for speech; the last one is silence. */
export const visemeMorphNames = [
  "viseme_PP",
  "viseme_kk",
  "viseme_E",
  "viseme_aa",
  "viseme_O",
  "viseme_U",
  "viseme_FF",
  "viseme_nn",
  "viseme_sil",
] as const;

/** A mouth shape with its start and end, in seconds from the start of the audio. */
export interface VoiceCue {
  start: number;
  end: number;
  target: (typeof visemeMorphNames)[number];
}

/** What a companion is saying. The code that plays the audio must drop this once the audio ends. */
export interface CompanionSpeech {
  audio: HTMLAudioElement;
  cues: readonly VoiceCue[];
}
