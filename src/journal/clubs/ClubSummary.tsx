import { Icon } from "../../core/kit/Icon";
import { PriceFigure } from "../../core/kit/PriceFigure";
import { roomText } from "../../core/school/roomText";
import { withDecimalSign } from "../../core/text/formatNumber";
import { ClubTime } from "./ClubTime";
import { clubStateLabels, type FullClub } from "./club";
import { SeatBar } from "./SeatBar";

export function ClubSummary({ club }: { club: FullClub }) {
  const { status, enrollmentOpen, description, teacher, room, dateFrom, dateTo, fee } = club;
  const { statusReason, capacity, free, enrolled, waitlist } = club;
  return (
    <section className="club-summary">
      <p className="club-state">
        <span className={status === "ACTIVE" ? undefined : "bad"}>{clubStateLabels[status]}</span>
        {" · "}
        <span className={enrollmentOpen && status === "ACTIVE" ? "good" : undefined}>
          {enrollmentOpen ? "Zapisy otwarte" : "Zapisy zamknięte"}
        </span>
      </p>
      {description && (
        <p className="written" translate="no">
          {description}
        </p>
      )}
      <p className="club-slot">
        <ClubTime club={club} />
        <span>
          <span translate="no">{teacher.name}</span>
          {room && (
            <>
              {" · "}
              {roomText(room)}
            </>
          )}
        </span>
        <span>{`${dateFrom} – ${dateTo}`}</span>
      </p>
      {statusReason && (
        <p className="note">
          <Icon name="Info" />
          <span>
            {"Powód odwołania: "}
            <span translate="no">{statusReason}</span>
          </span>
        </p>
      )}
      <p className={free ? "club-seats free" : "club-seats"}>
        <SeatBar capacity={capacity} free={free} />
        {capacity === null ? (
          "Bez limitu miejsc"
        ) : (
          <>
            <b>{free}</b>
            {` wolnych miejsc z ${capacity}`}
          </>
        )}
        {` · ${enrolled} zapisanych · ${waitlist} na liście rezerwowej.`}
      </p>
      {fee.amount !== null && (
        <p className="note info club-fee">
          <Icon name="Info" />
          <span>
            {"Informacja o opłacie: "}
            <PriceFigure figure={withDecimalSign(fee.amount.toFixed(2))} />
            {". "}
            {fee.note && <span translate="no">{fee.note}</span>}
            {" Płatność i szczegółowe warunki ustalasz ze szkołą."}
          </span>
        </p>
      )}
    </section>
  );
}
