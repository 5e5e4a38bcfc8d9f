import type { ReactNode } from "react";

interface WeeksAreaProps {
  className: string;
  label: string;
  children: ReactNode;
}

/** If there is no room for all weeks, they scroll sideways, starting at the latest. */
export function WeeksArea({ className, label, children }: WeeksAreaProps) {
  return (
    <section
      ref={showLatest}
      className={className}
      aria-label={label}
      // biome-ignore lint/a11y/noNoninteractiveTabindex: without focus, the keyboard can't scroll it.
      tabIndex={0}
    >
      {children}
    </section>
  );
}

/** Waits until the texts are translated, since English columns have other widths. */
function showLatest(area: HTMLElement | null): void {
  requestAnimationFrame(() => area?.scrollTo({ left: area.scrollWidth }));
}
