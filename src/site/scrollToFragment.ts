/** Shows the element that an address names after its `#`, once it is drawn. */
export function scrollToFragment(hash: string): void {
  requestAnimationFrame(() => {
    const target = document.getElementById(hash.slice(1));
    target?.scrollIntoView();
    // The keyboard goes on from here, too.
    target?.focus({ preventScroll: true });
  });
}
