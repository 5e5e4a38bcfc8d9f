import type { ReactNode } from "react";
import { inPln } from "../../core/text/formatPrice";
import { NoTranslate } from "../../core/translation/NoTranslate";
import type { TripData } from "./trips";
import "./TripSlip.css";

interface TripSlipProps {
  trip: TripData;
  /** The trip's title and dates. */
  children: ReactNode;
}

/** The details of the trip that a parent decides on, or has decided on. */
export const TripSlip = ({ trip, children }: TripSlipProps) => (
  <section className="slip">
    {children}
    <p className="written" translate="no">
      {trip.description}
    </p>
    <p>
      <NoTranslate>{trip.location}</NoTranslate>
      {" · koszt "}
      <b>{inPln(trip.cost ?? 0)}</b>
    </p>
  </section>
);
