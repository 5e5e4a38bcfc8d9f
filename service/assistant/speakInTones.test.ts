import { createHash } from "node:crypto";
import { readFileSync } from "node:fs";
import { expect, it } from "vitest";
import { pitchOf, speakInTones } from "./speakInTones";

/** A WAV file has a header of 44 bytes, then 32,000 bytes for each second. */
const secondsOf = (sound: Uint8Array) => (sound.length - 44) / 32_000;

it("makes a tone and a mouth shape for each syllable, and none for a pause", () => {
  const { cues, spokenText, truncated } = speakInTones("Góra, i mama!");
  expect(cues.map(({ target }) => target)).toEqual([
    "viseme_U",
    "viseme_aa",
    "viseme_E",
    "viseme_aa",
    "viseme_aa",
  ]);
  cues.forEach(({ start, end }, index) => {
    expect(start).toBeGreaterThanOrEqual(cues[index - 1]?.end ?? 0);
    expect(end).toBeGreaterThan(start);
  });
  expect({ spokenText, truncated }).toEqual({ spokenText: "Góra, i mama!", truncated: false });
});

it.each([
  ["a long answer", "Mama ma kota. ".repeat(200), 0.7],
  ["one endless word", "ma".repeat(900), 1.35],
])("speaks for at most a minute: %s", (_what, text, speed) => {
  const { cues, spokenText, sound, truncated } = speakInTones(text, { speed });
  expect(truncated).toBe(true);
  expect(text.startsWith(spokenText)).toBe(true);
  expect(spokenText).toMatch(/\w[.]?$/);
  expect(cues.length).toBeLessThanOrEqual(1000);
  expect(secondsOf(sound)).toBeGreaterThan(55);
  expect(secondsOf(sound)).toBeLessThanOrEqual(60);
  expect(cues.at(-1)?.end).toBeLessThanOrEqual(secondsOf(sound));
});

it("makes the voice samples in `public` exactly as their credits describe", () => {
  const folder = "public/audio/studio";
  const { voices } = JSON.parse(readFileSync(`${folder}/credits.json`, "utf8"));
  expect(voices).toHaveLength(2);
  for (const { voice, text, file, sha256 } of voices) {
    const sample = readFileSync(`${folder}/${file}`);
    const { sound } = speakInTones(text, { pitch: pitchOf[voice as keyof typeof pitchOf] });
    expect(Buffer.compare(sample, sound)).toBe(0);
    expect(createHash("sha256").update(sample).digest("hex")).toBe(sha256);
  }
});
