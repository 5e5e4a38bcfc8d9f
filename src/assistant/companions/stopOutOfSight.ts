/** What makes or hears a sound stops when its page is hidden, and when its user leaves the screen. */
export function stopOutOfSight({ stop }: { stop: () => void }): () => void {
  const look = () => {
    if (document.hidden) stop();
  };
  document.addEventListener("visibilitychange", look);
  return () => {
    document.removeEventListener("visibilitychange", look);
    stop();
  };
}
