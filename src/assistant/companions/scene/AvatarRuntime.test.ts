import {
  AnimationClip,
  BufferGeometry,
  Mesh,
  NumberKeyframeTrack,
  VectorKeyframeTrack,
} from "three";
import { beforeEach, expect, it, vi } from "vitest";
import type { VoiceCue } from "../companionSpeech";
import { AvatarRuntime } from "./AvatarRuntime";
import { CompanionActor } from "./CompanionActor";
import { validateVoiceTimeline } from "./voiceTimeline";

const page = Object.assign(new EventTarget(), { hidden: false });

beforeEach(() => {
  page.hidden = false;
  vi.stubGlobal("document", page);
  return () => vi.unstubAllGlobals();
});

const clip = (name: string, x = 1) =>
  new AnimationClip(name, 1, [new VectorKeyframeTrack(".position", [0, 1], [x, 0, 0, x, 0, 0])]);

function figure(...clips: AnimationClip[]) {
  const mesh = new Mesh(new BufferGeometry());
  const morphs = ["Head.viseme_aa", "viseme_sil", "mouthSmileLeft", "eyeBlinkLeft"];
  mesh.morphTargetDictionary = Object.fromEntries(morphs.map((name, index) => [name, index]));
  mesh.morphTargetInfluences = morphs.map(() => 0);
  const runtime = new AvatarRuntime(mesh, clips);
  const playing = () => runtime.current?.getClip().name;
  const weight = (morph: string) =>
    mesh.morphTargetInfluences?.[morphs.findIndex((name) => name.endsWith(morph))];
  return { runtime, mesh, playing, weight };
}

/** A fake audio whose position the test sets. */
function fakeAudio(state: Partial<HTMLAudioElement> = {}) {
  const audio = { paused: false, ended: false, currentTime: 0, duration: 2, ...state };
  return Object.assign(audio, {
    pause: () => {
      audio.paused = true;
    },
  }) as typeof audio & HTMLAudioElement;
}

const openMouth: VoiceCue = { start: 0, end: 1, target: "viseme_aa" };
const reply = { text: "Dzień dobry", emotion: "happy", audio: { visemes: [openMouth] } };

it.each<[why: string, cues: unknown, duration: number | undefined, error: string]>([
  ["an object in place of a list", {}, undefined, "Voice timeline exceeds limit"],
  ["too many cues", Array(1001).fill(openMouth), undefined, "Voice timeline exceeds limit"],
  ["a missing cue", [null], undefined, "Invalid verified voice timeline"],
  [
    "an overlap",
    [openMouth, { ...openMouth, start: 0.9 }],
    undefined,
    "Invalid verified voice timeline",
  ],
  [
    "an end before its start",
    [{ ...openMouth, start: 2 }],
    undefined,
    "Invalid verified voice timeline",
  ],
  [
    "more than a minute",
    [{ ...openMouth, end: 60.1 }],
    undefined,
    "Invalid verified voice timeline",
  ],
  [
    "an invalid time",
    [{ ...openMouth, end: Number.NaN }],
    undefined,
    "Invalid verified voice timeline",
  ],
  [
    "an unknown mouth shape",
    [{ ...openMouth, target: "jaw" }],
    undefined,
    "Invalid verified voice timeline",
  ],
  ["audio that is too short", [openMouth], 0.8, "Voice timeline/audio duration mismatch"],
  ["audio that is too long", [openMouth], 61, "Voice timeline/audio duration mismatch"],
])("refuses a timeline with %s", (_why, cues, duration, error) => {
  expect(() => validateVoiceTimeline(cues, duration)).toThrow(error);
});

it("copies a timeline without unknown properties", () => {
  expect(validateVoiceTimeline([{ ...openMouth, note: "x" }], 0.95)).toEqual([openMouth]);
  expect(validateVoiceTimeline([], 900)).toEqual([]);
});

it("finds motions by their plain names, and ignores clips that only move the face", () => {
  const blink = new AnimationClip("Blink", 1, [
    new NumberKeyframeTrack(".morphTargetInfluences[0]", [0, 1], [0, 1]),
  ]);
  const { runtime, playing, mesh } = figure(
    clip("Armature|Wave", 5),
    clip("Rig|Wave.002", 9),
    blink,
  );
  expect([...runtime.motions.keys()]).toEqual(["Wave"]);
  expect(playing()).toBeUndefined();
  expect(runtime.playMotion("Idle")).toBe(false);
  expect(runtime.playMotion("Wave", 0)).toBe(true);
  runtime.update(0.1);
  expect(mesh.position.x).toBe(5);
});

it("opens the mouth with the audio, and closes it when the audio pauses", () => {
  const { runtime, weight } = figure(clip("Idle"));
  const audio = fakeAudio();
  runtime.applyReply(reply, audio);
  runtime.update(0.1);
  expect(weight("viseme_aa")).toBeCloseTo(0.649, 2);
  expect(weight("mouthSmileLeft")).toBe(0.35);

  expect(() =>
    runtime.applyReply({ text: "", audio: { visemes: [openMouth, openMouth] } }),
  ).toThrow();
  expect(runtime.audio, "a refused reply changes nothing").toBe(audio);

  audio.paused = true;
  for (let frame = 0; frame < 9; frame++) runtime.update(0.1);
  expect(weight("viseme_aa")).toBeCloseTo(0, 3);
  // The eyes close 3.4 seconds after the start.
  for (let frame = 0; frame < 25; frame++) runtime.update(0.0992);
  expect(weight("eyeBlinkLeft")).toBeGreaterThan(0.9);
});

it.each([
  ["turns out to be too long", (audio: { duration: number }) => (audio.duration = 61)],
  ["turns out to be too short", (audio: { duration: number }) => (audio.duration = 0.5)],
])("stops audio that %s while it plays", (_why, setDuration) => {
  const { runtime, weight } = figure(clip("Idle"));
  const audio = fakeAudio({ duration: Number.NaN });
  runtime.applyReply(reply, audio);
  runtime.update(0.1);
  setDuration(audio);
  expect(() => runtime.update(0.1)).toThrow("Voice timeline/audio duration mismatch");
  expect(audio.paused).toBe(true);
  expect(weight("viseme_aa")).toBe(0);
});

it("stops speaking on a hidden page, and for good once it is disposed", () => {
  const { runtime } = figure(clip("Idle"));
  const [first, second] = [fakeAudio(), fakeAudio()];
  runtime.applyReply(reply, first);
  page.hidden = true;
  page.dispatchEvent(new Event("visibilitychange"));
  expect(first.paused).toBe(true);

  runtime.applyReply(reply, second);
  runtime.dispose();
  expect(second.paused).toBe(true);
  runtime.update(1);
  expect(runtime.playMotion("Idle")).toBe(false);
  expect(() => runtime.applyReply(reply)).toThrow("Avatar runtime disposed");
});

it("plays the talking motion while there is speech", () => {
  const { runtime, playing, weight } = figure(clip("Idle"), clip("Greet"), clip("TalkNatural"));
  const actor = new CompanionActor(runtime);
  const desired = { gesture: "Greet", motion: true, fullBody: false };
  const step = 0.05;
  actor.act(desired, step);
  expect(playing()).toBe("Greet");

  const audio = fakeAudio({ paused: true });
  const speech = { audio, cues: [openMouth] };
  expect(actor.act({ ...desired, speech }, step)).toMatchObject({ speaking: false });
  expect(playing(), "the motion starts before the audio").toBe("TalkNatural");
  actor.act(desired, step);
  expect(playing(), "the motion also ends if the audio never started").toBe("Greet");

  audio.paused = false;
  const still = actor.act({ ...desired, motion: false, speech }, step);
  expect(still).toEqual({ motion: "Idle", speaking: true, viseme: "viseme_aa", morphMax: 0 });
  expect(actor.act({ ...desired, speech }, step)).toMatchObject({ motion: "TalkNatural" });
  expect(weight("viseme_aa")).toBeGreaterThan(0.3);

  audio.duration = 70;
  expect(actor.act({ ...desired, speech }, step), "the frame failed").toBeUndefined();
  expect(audio.paused).toBe(true);
  expect(actor.act({ ...desired, speech }, step)).toMatchObject({ motion: "Greet", morphMax: 0 });
});
