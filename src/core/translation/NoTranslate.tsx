import type { ReactNode } from "react";

/** Keeps what people wrote, such as their names, as it is in every language. */
export function NoTranslate({ children }: { children: ReactNode }) {
  return <span translate="no">{children}</span>;
}
