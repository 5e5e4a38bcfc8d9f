import { BadgeFace } from "../../adventure/badges/BadgeFace";
import { DashboardPanel } from "../pieces/DashboardPanel";
import type { DevelopmentReport } from "./developmentReport";
import "./AwardsPanel.css";

export function AwardsPanel({ badges }: Pick<DevelopmentReport, "badges">) {
  return (
    <DashboardPanel className="card" title="Osiągnięcia" icon="Award">
      <p>
        {`${badges.earned} zdobytych odznak. Odznaki opisują dotychczasową aktywność, niezależnie od wybranego okresu.`}
      </p>
      <ul className="awards">
        {badges.items.map((badge) => (
          <li key={badge.id}>
            <BadgeFace badge={badge} size={44} />
            <div>
              <b>{badge.title}</b>
              <small>{badge.earned ? `Zdobyta · ${badge.hint}` : badge.hint}</small>
            </div>
          </li>
        ))}
      </ul>
    </DashboardPanel>
  );
}
