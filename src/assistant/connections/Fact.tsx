import type { ReactNode } from "react";

interface FactProps {
  term: string;
  /** Don't translate the value: it is another system's own name. */
  plain?: boolean;
  children: ReactNode;
}

export const Fact = ({ term, plain, children }: FactProps) => (
  <div>
    <dt>{term}</dt>
    <dd translate={plain ? "no" : undefined}>{children}</dd>
  </div>
);
