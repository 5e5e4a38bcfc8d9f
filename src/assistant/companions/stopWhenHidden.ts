/**
 * Stops sound and recording when the page is hidden. For an effect: the returned cleanup function
 * stops them too.
 */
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
