/** Stops sound and recording when the page is hidden or the user leaves the screen. */
export function stopWhenHidden({ stop }: { stop: () => void }): () => void {
  const onVisibilityChange = () => {
    if (document.hidden) stop();
  };
  document.addEventListener("visibilitychange", onVisibilityChange);
  return () => {
    document.removeEventListener("visibilitychange", onVisibilityChange);
    stop();
  };
}
