/** The mouth's shapes while it speaks; the last one is silence. */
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

/** When a sound needs which mouth, in seconds from its beginning. */
export interface VoiceCue {
  start: number;
  end: number;
  target: (typeof visemeMorphNames)[number];
}

/** What a companion says now. Whoever plays it drops it as soon as it is over. */
export interface CompanionSpeech {
  audio: HTMLAudioElement;
  cues: readonly VoiceCue[];
}
