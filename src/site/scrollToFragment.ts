/** Scrolls to the element that the address names after `#`, once it is rendered. */
export function scrollToFragment(hash: string): void {
  requestAnimationFrame(() => {
    const target = document.getElementById(hash.slice(1));
    target?.scrollIntoView();
    // Continue keyboard navigation from here too.
    target?.focus({ preventScroll: true });
  });
}
