export type PlayedSound = ReturnType<typeof playSound>;

/** Plays a sound once, and releases it however that ends. */
export function playSound(sound: Blob) {
  const address = URL.createObjectURL(sound);
  const audio = new Audio(address);
  let end = () => {};
  const ended = new Promise<void>((resolve) => {
    end = resolve;
  });
  const release = () => {
    audio.pause();
    URL.revokeObjectURL(address);
    end();
  };
  audio.addEventListener("ended", release);
  audio.addEventListener("error", release);

  return {
    /** Fails where the device doesn't let it begin. */
    started: audio.play().catch((failure) => {
      release();
      throw failure;
    }),
    /** Completes when it is over, has been stopped, or can't be played. */
    ended,
    stop: release,
  };
}
