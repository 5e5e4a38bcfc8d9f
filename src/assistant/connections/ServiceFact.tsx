import type { ReactNode } from "react";

interface ServiceFactProps {
  term: string;
  /** Don't translate the value: it is another system's own name. */
  plain?: boolean;
  children: ReactNode;
}

export const ServiceFact = ({ term, plain, children }: ServiceFactProps) => (
  <div>
    <dt>{term}</dt>
    <dd translate={plain ? "no" : undefined}>{children}</dd>
  </div>
);
