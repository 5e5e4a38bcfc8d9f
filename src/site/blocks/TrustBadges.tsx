/*
 * Shows a fixed row of short assurances, each with an icon.
 */
import { Icon } from "../../core/kit/Icon";
import "./TrustBadges.css";

/**
 * The const assertion keeps the icon names as literal types. Icons double as React keys, so none
 * may appear twice.
 */
const badges = [
  ["ShieldCheck", "Kontrola człowieka"],
  ["MonitorSmartphone", "Komputer i telefon"],
  ["HeartHandshake", "Szkoła i rodzina"],
] as const;

export const TrustBadges = () => (
  <ul className="vx-trust">
    {badges.map(([icon, label]) => (
      <li key={icon}>
        <Icon name={icon} />
        {label}
      </li>
    ))}
  </ul>
);
