export type PlayedSound = ReturnType<typeof playSound>;

/**
 * Plays a sound once, and releases it however that ends. A device that only lets a press begin a
 * sound lets the same player go on by itself with further ones.
 */
export function playSound(sound: Blob, player = new Audio()) {
  const address = URL.createObjectURL(sound);
  const playing = new AbortController();
  const { signal } = playing;
  let end = () => {};
  const ended = new Promise<void>((resolve) => {
    end = resolve;
  });
  const release = () => {
    // The player may have gone on to another sound.
    if (signal.aborted) return;
    playing.abort();
    player.pause();
    URL.revokeObjectURL(address);
    end();
  };
  player.src = address;
  player.addEventListener("ended", release, { signal });
  player.addEventListener("error", release, { signal });

  return {
    /** Fails where the device doesn't let it begin. */
    started: player.play().catch((failure) => {
      release();
      throw failure;
    }),
    /** Completes when it is over, has been stopped, or can't be played. */
    ended,
    stop: release,
  };
}
