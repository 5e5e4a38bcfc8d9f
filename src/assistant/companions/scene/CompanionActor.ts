import { type CompanionSpeech, visemeMorphNames } from "../companionSpeech";
import { type AvatarRuntime, IDLE_MOTION } from "./AvatarRuntime";
import { cueAt } from "./voiceTimeline";

/** What the page currently wants the companion to do. */
export interface DesiredState {
  /** What the figure does while it does not speak, such as "Greet". */
  gesture: string;
  /** Whether the figure moves at all. */
  motion: boolean;
  fullBody: boolean;
  speech?: CompanionSpeech;
}

/** Brings a figure to the state that the page wants, frame by frame. */
export class CompanionActor {
  private speech?: CompanionSpeech;
  private lastMotion?: string;

  constructor(private readonly runtime: AvatarRuntime) {}

  /** Advances the figure by `step` seconds and returns its state; undefined if the frame failed. */
  act({ gesture, motion, speech }: DesiredState, step: number) {
    const { runtime } = this;
    const isSpeaking = speech !== undefined && !speech.audio.paused && !speech.audio.ended;
    if (speech !== this.speech) this.setSpeech(speech);

    const activeMotion = isSpeaking ? "TalkNatural" : gesture;
    const wantedMotion = motion ? activeMotion : IDLE_MOTION;
    // Without motion there is nothing to fade.
    const fade = motion ? undefined : 0;
    if (wantedMotion !== this.lastMotion && !runtime.playMotion(wantedMotion, fade))
      runtime.playMotion(IDLE_MOTION, fade);
    this.lastMotion = wantedMotion;

    if (motion) {
      try {
        runtime.update(step);
      } catch {
        this.stopSpeaking();
        return undefined;
      }
    } else {
      runtime.mixer.update(0);
      for (const name of runtime.bindings.keys()) runtime.setMorph(name, 0);
    }

    const cue = isSpeaking ? cueAt(speech.cues, speech.audio.currentTime) : undefined;
    return {
      motion: wantedMotion,
      morphMax: this.widestViseme(),
      speaking: isSpeaking,
      viseme: cue?.target ?? "none",
    };
  }

  private setSpeech(speech?: CompanionSpeech): void {
    this.speech = speech;
    if (!speech) {
      this.stopSpeaking();
      return;
    }
    const reply = {
      // untranslated: never shown
      text: "Wypowiedź asystenta VovazEzozer",
      emotion: "ENCOURAGING",
      animation: "TalkNatural",
      audio: { visemes: speech.cues },
    };
    try {
      this.runtime.applyReply(reply, speech.audio);
    } catch {
      this.stopSpeaking();
    }
  }

  private stopSpeaking(): void {
    this.runtime.stopSpeech();
    // The figure may still be in its talking motion, so play the next motion even if the page
    // wanted the same one before.
    this.lastMotion = undefined;
  }

  private widestViseme(): number {
    const weights = visemeMorphNames.flatMap((name) =>
      (this.runtime.bindings.get(name) ?? []).map(
        ({ mesh, index }) => mesh.morphTargetInfluences?.[index] ?? 0,
      ),
    );
    return Math.max(0, ...weights);
  }
}
