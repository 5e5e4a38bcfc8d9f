import type { ReactNode } from "react";
import { Icon } from "../../core/kit/Icon";
import type { IconName } from "../../core/kit/iconRegistry";
import { type TripData, tripReturn } from "./trips";

interface TripFactProps {
  icon: IconName;
  label: string;
  children: ReactNode;
}

/** Use this inside a `dl` with the class `trip-facts`. */
export function TripFact({ icon, label, children }: TripFactProps) {
  return (
    <div>
      <dt>
        <Icon name={icon} size={17} />
        {label}
      </dt>
      <dd>{children}</dd>
    </div>
  );
}

export const DepartureFact = ({ trip: { day, start } }: { trip: TripData }) => (
  <TripFact icon="Clock" label="Wyjazd">
    {`${day} · ${start}`}
  </TripFact>
);

export const ReturnFact = ({ trip }: { trip: TripData }) => (
  <TripFact icon="CornerDownLeft" label="Powrót">
    {tripReturn(trip) || "Do ustalenia"}
  </TripFact>
);
