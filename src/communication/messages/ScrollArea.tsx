import type { ReactNode, Ref } from "react";

interface ScrollAreaProps {
  ref?: Ref<HTMLElement>;
  label: string;
  /** Whether screen readers announce new content. */
  isLog?: boolean;
  children: ReactNode;
}

/** The scrolling part of a conversation. */
export function ScrollArea({ ref, label, isLog, children }: ScrollAreaProps) {
  return (
    <section
      ref={ref}
      className="bubbles"
      aria-label={label}
      aria-live={isLog ? "polite" : undefined}
      // biome-ignore lint/a11y/noNoninteractiveTabindex: without focus, the keyboard can't scroll it.
      tabIndex={0}
    >
      {children}
    </section>
  );
}
