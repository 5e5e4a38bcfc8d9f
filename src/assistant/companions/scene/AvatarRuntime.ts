import {
  type AnimationAction,
  AnimationClip,
  AnimationMixer,
  MathUtils,
  type Mesh,
  type Object3D,
} from "three";
import { type VoiceCue, visemeMorphNames } from "../companionSpeech";
import {
  cueAt,
  DURATION_MISMATCH,
  type ExpressionMorph,
  expressionMorphNames,
  fitsAudio,
  MAX_SPEECH_SECONDS,
  validateVoiceTimeline,
} from "./voiceTimeline";

interface AvatarReply {
  text: string;
  emotion?: string;
  /** The name of the motion to play with the reply. */
  animation?: string;
  audio?: { visemes: readonly VoiceCue[] };
}

/** The motion of a figure that does nothing else. */
// untranslated: the name of a clip
export const IDLE_MOTION = "Idle";
const MAX_TEXT_LENGTH = 4000;
const FADE_SECONDS = 0.18;
/**
 * In seconds; one frame never moves a figure further than this, so that it does not jump after a
 * pause.
 */
const MAX_STEP = 0.1;
const MOUTH_SPEED = 20;
const MOUTH_OPEN = 0.75;
/** In seconds: the eyes blink once in each period. */
const BLINK = { period: 3.6, start: 3.4, duration: 0.16 };

type VisemeMorph = VoiceCue["target"];
type Expression = Partial<Record<ExpressionMorph, number>>;

const smile = (weight: number): Expression => ({ mouthSmileLeft: weight, mouthSmileRight: weight });

const expressions: ReadonlyMap<string, Expression> = new Map([
  ["HAPPY", smile(0.35)],
  ["ENCOURAGING", smile(0.35)],
  ["EXCITED", smile(0.45)],
  ["CONCERNED", { browInnerUp: 0.35 }],
  ["SAD", { browInnerUp: 0.35, mouthFrownLeft: 0.25, mouthFrownRight: 0.25 }],
  ["CONFUSED", { browInnerUp: 0.35, browDownLeft: 0.15, browOuterUpRight: 0.2 }],
  ["THINKING", { browDownLeft: 0.15, browOuterUpRight: 0.2 }],
]);

/** The motion's name in a clip's name: "TalkNatural" for "Armature|TalkNatural.001". */
const normaliseClipName = (name: string): string =>
  name.slice(name.lastIndexOf("|") + 1).replace(/\.\d+$/, "");

/** Animates a loaded figure: its motions, its face, and its lips in sync with speech. */
export class AvatarRuntime {
  readonly mixer: AnimationMixer;
  readonly motions = new Map<string, AnimationAction>();
  /** The meshes that have each morph, and its index there. */
  readonly bindings = new Map<string, { mesh: Mesh; index: number }[]>();
  current?: AnimationAction;
  /** The current weight of each mouth shape. */
  readonly targets = new Map<VisemeMorph, number>();
  expression: Expression = {};
  cues: readonly VoiceCue[] = [];
  /** Belongs to the caller: pausing it stops the caller's sound. */
  audio?: HTMLAudioElement;
  blinkClock = 0;
  disposed = false;

  constructor(
    readonly scene: Object3D,
    clips: readonly AnimationClip[],
  ) {
    this.mixer = new AnimationMixer(scene);
    scene.traverse((object) => this.bindMorphs(object as Mesh));
    for (const clip of clips) this.addMotion(clip);
    document.addEventListener("visibilitychange", this.stopWhenHidden);
    this.playMotion(IDLE_MOTION, 0);
  }

  /** Plays a motion; returns false if the figure does not have it or is disposed. */
  playMotion(name: string, fade = FADE_SECONDS): boolean {
    const next = this.motions.get(normaliseClipName(name));
    if (this.disposed || !next) return false;
    const last = this.current;
    if (next === last) return true;
    next.reset().setEffectiveTimeScale(1).setEffectiveWeight(1).play();
    if (last && fade > 0) last.crossFadeTo(next, Math.min(fade, 1), false);
    else last?.stop();
    this.current = next;
    return true;
  }

  /** Sets a morph's value; returns false if no mesh has that morph. */
  setMorph(name: string, value: number): boolean {
    if (!Number.isFinite(value)) throw new Error("Invalid morph value");
    const bound = this.bindings.get(name);
    for (const { mesh, index } of bound ?? []) {
      if (mesh.morphTargetInfluences) {
        mesh.morphTargetInfluences[index] = MathUtils.clamp(value, 0, 1);
      }
    }
    return bound !== undefined;
  }

  /**
   * Applies a reply's motion, expression and speech. Throws and changes nothing if the reply is
   * invalid or its cues don't fit the audio.
   */
  applyReply(reply: AvatarReply, audio?: HTMLAudioElement): void {
    if (this.disposed) throw new Error("Avatar runtime disposed");
    if (typeof reply?.text !== "string" || reply.text.length > MAX_TEXT_LENGTH) {
      throw new Error("Invalid avatar reply");
    }
    const duration = Number.isFinite(audio?.duration) ? audio?.duration : undefined;
    const cues = validateVoiceTimeline(reply.audio?.visemes ?? [], duration);

    this.stopSpeech();
    for (const name of expressionMorphNames) this.setMorph(name, 0);
    this.cues = cues;
    this.audio = audio;
    this.expression = expressions.get((reply.emotion ?? "NEUTRAL").toUpperCase()) ?? {};
    if (!this.playMotion(reply.animation ?? IDLE_MOTION)) this.playMotion(IDLE_MOTION);
  }

  async playSpeech(): Promise<void> {
    const { audio } = this;
    if (this.disposed || !audio) throw new Error("No verified speech attached");
    try {
      await audio.play();
    } catch (error) {
      if (this.audio === audio) this.stopSpeech();
      throw error;
    }
    if (this.audio !== audio) audio.pause();
  }

  /** Moves the mouth towards its shape at this time of the audio. */
  evaluateSpeech(time: number, dt: number): void {
    const active = cueAt(this.cues, time)?.target;
    const factor = 1 - Math.exp(-MOUTH_SPEED * Math.max(0, dt));
    for (const name of visemeMorphNames) {
      const goal = name === active && name !== "viseme_sil" ? MOUTH_OPEN : 0;
      const weight = this.targets.get(name) ?? 0;
      this.setViseme(name, weight + (goal - weight) * factor);
    }
  }

  /** Advances the figure by `dt` seconds. */
  update(dt: number): void {
    if (this.disposed) return;
    if (!Number.isFinite(dt) || dt < 0) throw new Error("Invalid frame delta");
    const step = Math.min(dt, MAX_STEP);
    this.mixer.update(step);
    for (const name of expressionMorphNames) this.setMorph(name, this.expression[name] ?? 0);

    const { audio } = this;
    if (audio && !this.fits(audio)) {
      this.stopSpeech();
      throw new Error(DURATION_MISMATCH);
    }
    const isPlaying = audio && !audio.paused && !audio.ended;
    // No cue has a negative time, so without sound the mouth closes.
    this.evaluateSpeech(isPlaying ? audio.currentTime : -1, step);
    this.blink(step);
  }

  /** Stops the speech; the face keeps the reply's expression. */
  stopSpeech(): void {
    this.audio?.pause();
    this.audio = undefined;
    this.cues = [];
    for (const name of visemeMorphNames) this.setViseme(name, 0);
  }

  dispose(): void {
    if (this.disposed) return;
    this.stopSpeech();
    this.mixer.stopAllAction();
    this.mixer.uncacheRoot(this.scene);
    for (const name of expressionMorphNames) this.setMorph(name, 0);
    document.removeEventListener("visibilitychange", this.stopWhenHidden);
    this.disposed = true;
  }

  private readonly stopWhenHidden = () => {
    if (document.hidden) this.stopSpeech();
  };

  private bindMorphs(mesh: Mesh): void {
    for (const [morph, index] of Object.entries(mesh.morphTargetDictionary ?? {})) {
      const name = morph.slice(morph.lastIndexOf(".") + 1);
      this.bindings.set(name, [...(this.bindings.get(name) ?? []), { mesh, index }]);
    }
  }

  /** Adds a clip's motion without its morphs: only speech and expressions move the face. */
  private addMotion({ name, duration, tracks }: AnimationClip): void {
    const motion = normaliseClipName(name);
    const moving = tracks.filter((track) => !track.name.includes("morphTargetInfluences"));
    if (!moving.length || this.motions.has(motion)) return;
    this.motions.set(motion, this.mixer.clipAction(new AnimationClip(name, duration, moving)));
  }

  private setViseme(name: VisemeMorph, weight: number): void {
    this.targets.set(name, weight);
    this.setMorph(name, weight);
  }

  /** Some audio reports its duration only after it has started. */
  private fits({ currentTime, duration }: HTMLAudioElement): boolean {
    const isKnown = Number.isFinite(duration);
    return currentTime <= MAX_SPEECH_SECONDS && (!isKnown || fitsAudio(this.cues, duration));
  }

  private blink(step: number): void {
    this.blinkClock = (this.blinkClock + step) % BLINK.period;
    const part = (this.blinkClock - BLINK.start) / BLINK.duration;
    const closed = part >= 0 && part < 1 ? Math.sin(Math.PI * part) : 0;
    this.setMorph("eyeBlinkLeft", closed);
    this.setMorph("eyeBlinkRight", closed);
  }
}
