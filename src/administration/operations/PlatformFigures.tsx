import type { ReactNode } from "react";
import { Icon } from "../../core/kit/Icon";
import type { PlatformOverview } from "./platform";
import "./PlatformFigures.css";

type PlatformFiguresProps = Pick<PlatformOverview, "schools" | "plans" | "billingConfigured">;

export function PlatformFigures({ schools, plans, billingConfigured }: PlatformFiguresProps) {
  const accounts = schools.reduce((sum, { users }) => sum + (Number(users) || 0), 0);
  return (
    <dl className="card platform-figures">
      <Figure icon="Building2" label="Klienci w zakresie">
        {schools.length}
      </Figure>
      <Figure icon="Users" label="Aktywne konta">
        {accounts}
      </Figure>
      <Figure icon="Layers" label="Plany abonamentowe">
        {plans.length}
      </Figure>
      <Figure icon="CreditCard" label="Płatności online" isDue={!billingConfigured}>
        {billingConfigured ? "Skonfigurowane" : "Do konfiguracji"}
      </Figure>
    </dl>
  );
}

interface FigureProps {
  icon: string;
  label: string;
  /** The figure needs action. */
  isDue?: boolean;
  children: ReactNode;
}

function Figure({ icon, label, isDue, children }: FigureProps) {
  return (
    <div className={isDue ? "due" : undefined}>
      <dt>
        <Icon name={icon} size={22} />
        {label}
      </dt>
      <dd>{children}</dd>
    </div>
  );
}
