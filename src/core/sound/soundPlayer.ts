import { type PlayedSound, playSound } from "./playSound";
import { silentSound } from "./silentSound";

export interface SoundPlayer {
  /** Call this during the click that requests a sound. */
  unlock: () => void;
  play: (sound: Blob | string) => PlayedSound;
}

/**
 * Plays sounds that arrive some time after the click that requested them. Some devices start a
 * sound only during a click, so a silent one keeps the player unlocked. `play` returns a new object
 * for each sound, and stopping an old sound never stops a newer one.
 */
export function createSoundPlayer(): SoundPlayer {
  let silence: PlayedSound | undefined;
  return {
    unlock() {
      silence?.stop();
      silence = playSound(silentSound());
      silence.started.catch(() => {});
    },
    play(sound) {
      const player = silence?.player;
      silence?.stop();
      silence = undefined;
      return playSound(sound, player);
    },
  };
}
