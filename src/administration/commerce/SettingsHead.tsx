/*
 * Sets an icon beside a card's title and a muted explanation, so that settings cards begin alike.
 */
import type { ReactNode } from "react";
import { IconChip } from "../../core/kit/IconChip";
import "./SettingsHead.css";

interface SettingsHeadProps {
  icon: string;
  title: string;
  /**
   * Rendered inside a paragraph, so it must be text or inline elements.
   */
  children: ReactNode;
}

/** The heading of a settings card. */
export const SettingsHead = ({ icon, title, children }: SettingsHeadProps) => (
  <header className="settings-head">
    <IconChip name={icon} tone="blue" />
    <div>
      <h2>{title}</h2>
      <p className="muted">{children}</p>
    </div>
  </header>
);
