import type { ReactNode } from "react";

/** Keeps names and other user text from being translated. */
export function NoTranslate({ children }: { children: ReactNode }) {
  return <span translate="no">{children}</span>;
}
