import type { ReactNode } from "react";
import { Icon } from "../../core/kit/Icon";
import { DataTable } from "../../core/lists/DataTable";
import { type NetworkSchool, type OrganizationDetail, sharingStateLabel } from "./networks";
import "./NetworkSchoolsCard.css";

interface NetworkSchoolsCardProps {
  detail: OrganizationDetail;
  busy: boolean;
  /** Undefined if the user may not invite schools. */
  onInvite?: () => void;
  onExport: () => void;
}

/** The figures that schools share with an organization. */
export function NetworkSchoolsCard(props: NetworkSchoolsCardProps) {
  const { detail, busy, onInvite, onExport } = props;
  return (
    <section className="card network network-figures">
      <header>
        <h2 translate="no">{detail.organization.name}</h2>
        {onInvite && (
          <button type="button" className="button" onClick={onInvite}>
            <Icon name="School" size={18} />
            Zaproś szkołę
          </button>
        )}
      </header>
      <p className="muted">
        Frekwencja dotyczy wpisów od początku bieżącego miesiąca. Małe próby są ukrywane; brak
        danych nie oznacza zerowej frekwencji.
      </p>
      <DataTable
        head={[
          "Szkoła",
          "Status",
          "Uczniowie",
          "Nauczyciele",
          "Klasy w bieżącym roku",
          "Frekwencja",
        ]}
      >
        {detail.schools.map((school) => (
          <SchoolRow key={school.id} {...school} />
        ))}
      </DataTable>
      <footer>
        <button type="button" className="button" disabled={busy} onClick={onExport}>
          <Icon name="Download" size={18} />
          Eksportuj widoczne dane zbiorcze
        </button>
      </footer>
    </section>
  );
}

const statusTones: Record<string, string> = { ACTIVE: "quiet", PENDING: "warn" };

function SchoolRow({ name, code, status, students, teachers, classes, attendance }: NetworkSchool) {
  return (
    <tr>
      <td>
        <b translate="no">{name}</b>
        <small translate="no">{code}</small>
      </td>
      {/* On a phone the figures already show that a school shares them. */}
      <td className={status === "ACTIVE" ? "desktop-only" : "wide"}>
        <span className={`badge ${statusTones[status] ?? ""}`}>{sharingStateLabel(status)}</span>
      </td>
      <Figure of="Uczniowie">{students}</Figure>
      <Figure of="Nauczyciele">{teachers}</Figure>
      <Figure of="Klasy w bieżącym roku">{classes}</Figure>
      <Figure of="Frekwencja" isMain>
        {attendance === null ? (
          <span className="withheld">Za mała próba / brak wpisów</span>
        ) : (
          attendance !== undefined && `${attendance}%`
        )}
      </Figure>
    </tr>
  );
}

interface FigureProps {
  /** The figure's name, which a phone shows below it. */
  of: string;
  /** Shown larger than the others. */
  isMain?: boolean;
  children: ReactNode;
}

function Figure({ of, isMain, children }: FigureProps) {
  const isKnown = children !== undefined && children !== null && children !== false;
  const mainClasses = isMain ? "side leading" : "";
  return (
    <td className={`figure ${isKnown ? mainClasses : "desktop-only"}`}>
      {isKnown ? children : "—"}
      {isKnown && <small aria-hidden="true">{of}</small>}
    </td>
  );
}
