import { type PlayedSound, playSound } from "./playSound";
import { silentSound } from "./silentSound";

export interface LatePlayer {
  /** Call this during the press that requests a sound. */
  expect: () => void;
  play: (sound: Blob | string) => PlayedSound;
}

/**
 * Plays sounds that arrive some time after the press that requested them. Some devices start a
 * sound only during a press, so a silent one keeps the player unlocked. Each sound has its own
 * handle, so an old handle can't pause a newer sound.
 */
export function latePlayer(): LatePlayer {
  let silence: PlayedSound | undefined;
  return {
    expect() {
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
