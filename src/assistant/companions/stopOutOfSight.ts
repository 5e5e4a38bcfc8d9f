/** Stops sound and recording when the page is hidden or the user leaves the screen. */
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
