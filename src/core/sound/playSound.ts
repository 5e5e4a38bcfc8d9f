export type PlayedSound = ReturnType<typeof playSound>;

/**
 * How a sound ended: by itself, by its `stop`, by someone else who paused it, such as a call on the
 * phone, or because the device doesn't let it begin or can't play it.
 */
export type SoundEnd = "over" | "stopped" | "paused" | "refused" | "broken";

/**
 * Plays a sound, or the one at an address, once, and releases it however that ends. A device that
 * only lets a press begin a sound lets the same player go on by itself with further ones.
 */
export function playSound(sound: Blob | string, player = new Audio()) {
  const address = typeof sound === "string" ? sound : URL.createObjectURL(sound);
  const playing = new AbortController();
  const { signal } = playing;
  let end = (_how: SoundEnd) => {};
  const ended = new Promise<SoundEnd>((resolve) => {
    end = resolve;
  });
  const release = (how: SoundEnd) => {
    // The player may have gone on to another sound.
    if (signal.aborted) return;
    playing.abort();
    player.pause();
    // A key for music would wake it again.
    player.removeAttribute("src");
    if (sound !== address) URL.revokeObjectURL(address);
    end(how);
  };
  player.src = address;
  player.addEventListener("ended", () => release("over"), { signal });
  player.addEventListener("error", () => release("broken"), { signal });
  player.addEventListener(
    "pause",
    () => {
      // One comes ahead of each natural end, and one late from the sound before.
      if (player.paused && !player.ended) release("paused");
    },
    { signal },
  );

  return {
    player,
    /** Fails where the device doesn't let it begin. */
    started: player.play().catch((failure) => {
      release(failure?.name === "NotAllowedError" ? "refused" : "broken");
      throw failure;
    }),
    /** Completes when it is over, has been stopped, or can't be played. */
    ended,
    stop: () => release("stopped"),
  };
}
