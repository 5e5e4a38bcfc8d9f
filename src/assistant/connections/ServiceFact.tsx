import type { ReactNode } from "react";

interface ServiceFactProps {
  term: string;
  /** Don't translate the value: it is another system's own name. */
  untranslated?: boolean;
  children: ReactNode;
}

export const ServiceFact = ({ term, untranslated, children }: ServiceFactProps) => (
  <div>
    <dt>{term}</dt>
    <dd translate={untranslated ? "no" : undefined}>{children}</dd>
  </div>
);
