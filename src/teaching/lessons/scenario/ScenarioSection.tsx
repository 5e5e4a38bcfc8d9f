/*
 * Gives the blocks of a lesson plan a common frame: a section with an icon and a heading, and the
 * caller's content below.
 */
import type { ReactNode } from "react";
import { Icon } from "../../../core/kit/Icon";
import type { IconName } from "../../../core/kit/iconRegistry";

interface ScenarioSectionProps {
  icon: IconName;
  title: string;
  /**
   * Needed only where a block has its own styles, as the steps of the lesson do; without it the
   * section gets no class attribute.
   */
  className?: string;
  children: ReactNode;
}

export function ScenarioSection({ icon, title, className, children }: ScenarioSectionProps) {
  // The heading is an h4 because the plan's title above it is an h3. A section used under another
  // heading would have to keep that order.
  return (
    <section className={className}>
      <h4>
        <Icon name={icon} size={18} />
        {title}
      </h4>
      {children}
    </section>
  );
}
