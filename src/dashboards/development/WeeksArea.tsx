import type { ReactNode } from "react";

interface WeeksAreaProps {
  className: string;
  label: string;
  children: ReactNode;
}

/** Scrolls sideways where not all weeks have room, and begins at the last ones. */
export function WeeksArea({ className, label, children }: WeeksAreaProps) {
  return (
    <section
      ref={showLatest}
      className={className}
      aria-label={label}
      // biome-ignore lint/a11y/noNoninteractiveTabindex: the keyboard scrolls only what it can reach.
      tabIndex={0}
    >
      {children}
    </section>
  );
}

function showLatest(area: HTMLElement | null): void {
  area?.scrollTo({ left: area.scrollWidth });
}
