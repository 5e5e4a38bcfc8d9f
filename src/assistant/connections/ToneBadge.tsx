import { Icon } from "../../core/kit/Icon";
import type { IconName } from "../../core/kit/iconRegistry";
import { ownEntry } from "../../core/text/ownEntry";
import { providerTestStatusLabels, type StatusLabel } from "./aiConnections";

interface ToneBadgeProps extends Partial<StatusLabel> {
  icon?: IconName;
}

export const ToneBadge = ({ label, tone = "plain", icon }: ToneBadgeProps) => (
  <span className={`badge status-${tone} ${tone === "pending" ? "warn" : ""}`.trim()}>
    {icon && <Icon name={icon} size={14} />}
    {label}
  </span>
);

/** The result of a connection test. An unknown code is shown as it is. */
export function ProviderStatusBadge({ status }: { status: string }) {
  const known = ownEntry(providerTestStatusLabels, status);
  return <ToneBadge {...(known ?? { label: status, icon: "AlertCircle", tone: "rejected" })} />;
}
