import type { ReactNode } from "react";
import { Icon } from "../../core/kit/Icon";
import type { IconName } from "../../core/kit/iconRegistry";
import { type TripData, tripReturn } from "./trips";

interface FactProps {
  icon: IconName;
  label: string;
  children: ReactNode;
}

/** Use this inside a `dl` with the class `trip-facts`. */
export function Fact({ icon, label, children }: FactProps) {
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
  <Fact icon="Clock" label="Wyjazd">
    {`${day} · ${start}`}
  </Fact>
);

export const ReturnFact = ({ trip }: { trip: TripData }) => (
  <Fact icon="CornerDownLeft" label="Powrót">
    {tripReturn(trip) || "Do ustalenia"}
  </Fact>
);
