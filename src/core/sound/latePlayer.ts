import { type PlayedSound, playSound } from "./playSound";
import { silentSound } from "./silentSound";

export interface LatePlayer {
  /** Within the press: a sound has been asked for. */
  expect: () => void;
  play: (sound: Blob | string) => PlayedSound;
}

/**
 * Plays sounds that come some time after the press that asked for them. Some devices let only a press
 * begin a sound, so a silent one keeps the player open. Each sound has a player of its own: whoever
 * still holds an earlier one can't pause the next.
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
