import type { ReactNode } from "react";

interface FactProps {
  term: string;
  /** What another system calls itself stays as it is in every language. */
  plain?: boolean;
  children: ReactNode;
}

export const Fact = ({ term, plain, children }: FactProps) => (
  <div>
    <dt>{term}</dt>
    <dd translate={plain ? "no" : undefined}>{children}</dd>
  </div>
);
