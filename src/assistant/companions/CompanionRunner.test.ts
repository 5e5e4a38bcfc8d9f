import { expect, it, vi } from "vitest";
import type { SoundEnd } from "../../core/sound/playSound";
import { CompanionRunner } from "./CompanionRunner";

it.each<[SoundEnd, string]>([
  ["over", ""],
  ["paused", ""],
  ["refused", "Urządzenie zablokowało odtwarzanie. Naciśnij przycisk głosu ponownie."],
  ["broken", "Nie udało się odtworzyć nagrania. Treść pozostaje w napisach."],
])("becomes idle and keeps the caption when the sound ends: %s", async (how, error) => {
  let end = (_how: SoundEnd) => {};
  const ended = new Promise<SoundEnd>((resolve) => {
    end = resolve;
  });
  const sound = { player: {} as HTMLAudioElement, started: Promise.resolve(), ended };
  const runner = new CompanionRunner("olek", {
    load: async () => ({ sound: new Blob(), text: "Cześć!", cues: [] }),
    player: { unlock: () => {}, play: () => ({ ...sound, stop: () => end("stopped") }) },
  });
  const playing = runner.play("greeting");
  await vi.waitFor(() => expect(runner.view()).toMatchObject({ isPlaying: true }));
  expect(runner.speech.current).toBeDefined();
  runner.setGesture("Greet");
  end(how);
  await playing;
  const idle = { gesture: "Idle", isPlaying: false, isLoading: false };
  expect(runner.view()).toMatchObject({ ...idle, caption: "Cześć!", error });
  expect(runner.speech.current).toBeUndefined();
});
