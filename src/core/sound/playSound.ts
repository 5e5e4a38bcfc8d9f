export type PlayedSound = ReturnType<typeof playSound>;

/**
 * How a sound ended: at its end, by `stop`, paused from outside (for example by a phone call),
 * because the device did not allow it, or because it can't be played.
 */
export type SoundEnd = "over" | "stopped" | "paused" | "refused" | "broken";

/**
 * Plays a sound once, from its data or its address, and releases it however it ends. Some devices
 * start a sound only during a click. To play a later one there, pass the player of a sound that
 * started during a click.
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
    // The player may already be playing another sound.
    if (signal.aborted) return;
    playing.abort();
    player.pause();
    // Otherwise a media key would play it again.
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
      // Ignore the `pause` event before each natural end, and a late one from the previous sound.
      if (player.paused && !player.ended) release("paused");
    },
    { signal },
  );

  return {
    player,
    /** Rejects if the sound can't start. */
    started: player.play().catch((failure) => {
      release(failure?.name === "NotAllowedError" ? "refused" : "broken");
      throw failure;
    }),
    /** Resolves with how the sound ended, and never rejects. */
    ended,
    stop: () => release("stopped"),
  };
}
