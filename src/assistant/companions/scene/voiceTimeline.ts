import { type VoiceCue, visemeMorphNames } from "../companionSpeech";

export const expressionMorphNames = [
  "mouthSmileLeft",
  "mouthSmileRight",
  "mouthFrownLeft",
  "mouthFrownRight",
  "browInnerUp",
  "browDownLeft",
  "browOuterUpRight",
  "eyeBlinkLeft",
  "eyeBlinkRight",
] as const;

export type ExpressionMorph = (typeof expressionMorphNames)[number];

const MAX_CUES = 1000;
/** The maximum length of a speech in seconds. */
export const MAX_SPEECH_SECONDS = 60;
/** In seconds; how much later than the audio the last cue may end. */
const TOLERANCE = 0.1;

// untranslated: never shown
export const DURATION_MISMATCH = "Voice timeline/audio duration mismatch";

/** Returns a copy of the cues. Throws if they are invalid, overlap or don't fit the audio. */
export function validateVoiceTimeline(cues: unknown, duration?: number): VoiceCue[] {
  if (!Array.isArray(cues) || cues.length > MAX_CUES) {
    throw new Error("Voice timeline exceeds limit");
  }
  let last = 0;
  const checked = cues.map((cue: VoiceCue | null): VoiceCue => {
    const { start, end, target } = cue ?? {};
    const isValid =
      isNumber(start) &&
      isNumber(end) &&
      start >= last &&
      end >= start &&
      end <= MAX_SPEECH_SECONDS &&
      visemeMorphNames.some((name) => name === target);
    if (!isValid || !target) throw new Error("Invalid verified voice timeline");
    last = end;
    return { start, end, target };
  });
  if (duration !== undefined && checked.length && !fitsAudio(checked, duration)) {
    throw new Error(DURATION_MISMATCH);
  }
  return checked;
}

/** Whether an audio of this duration is short enough, and long enough for all cues. */
export function fitsAudio(cues: readonly VoiceCue[], duration: number): boolean {
  return (
    duration >= 0 &&
    duration <= MAX_SPEECH_SECONDS &&
    cues.every(({ end }) => end <= duration + TOLERANCE)
  );
}

/** The cue at this time of the audio; undefined between two cues. */
export function cueAt(cues: readonly VoiceCue[], time: number): VoiceCue | undefined {
  return cues.find(({ start, end }) => start <= time && end > time);
}

const isNumber = (value: unknown): value is number => Number.isFinite(value);
