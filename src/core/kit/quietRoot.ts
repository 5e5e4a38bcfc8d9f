/**
 * Prepares an element that React draws into. React listens there for every event that exists; for this
 * one alone the browser would wake the page at each turn of each endless animation, and draw it anew.
 */
export function quietRoot<Root extends HTMLElement>(root: Root): Root {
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
