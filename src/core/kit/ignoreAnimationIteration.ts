/**
 * Prepares an element as a React root. React listens there for every type of event. A listener for
 * `animationiteration` would make the browser restyle the page at each repetition of each
 * animation.
 */
export function ignoreAnimationIteration<Root extends HTMLElement>(root: Root): Root {
  const listen = root.addEventListener.bind(root);
  root.addEventListener = (
    type: string,
    listener: EventListenerOrEventListenerObject,
    options?: boolean | AddEventListenerOptions,
  ) => {
    if (type !== "animationiteration") listen(type, listener, options);
  };
  return root;
}
