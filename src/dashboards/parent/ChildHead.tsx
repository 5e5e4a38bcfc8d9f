import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { useSchool } from "../../core/school/SchoolContext";
import { longDay } from "../../core/time/dates";
import type { ChildDashboard, ParentChild } from "./parentDashboard";
import "./ChildHead.css";

interface ChildHeadProps {
  dashboard: ChildDashboard;
  onChild: (id: string) => void;
}

/** The selected child, with buttons to switch to their siblings. */
export function ChildHead({ dashboard, onChild }: ChildHeadProps) {
  const { child, children, today } = dashboard;
  const named = useSchool().b.children;
  const day = longDay(today);
  // Siblings can share the first word of their names: "Thi Lan Nguyen" and "Thi Mai Nguyen".
  const isShared = new Set(children.map(({ first }) => first)).size < children.length;
  const nameOf = ({ id, first }: ParentChild) =>
    (isShared && named.find((one) => one.id === id)?.name) || first;
  return (
    <header className="child-head">
      <span className="avatar" aria-hidden="true" translate="no">
        {child.initials}
      </span>
      <div className="child-name">
        <p className="eyebrow">BLISKO SZKOŁY. BLISKO TWOJEGO DZIECKA.</p>
        <h1 translate="no">{nameOf(child)}</h1>
        <p className="lead">
          <ChildClasses names={child.classes} />
          <span>{`· ${day}`}</span>
        </p>
      </div>
      {children.length > 1 && (
        <fieldset className="child-switch" aria-label="Wybierz dziecko">
          {children.map((one) => (
            <button
              key={one.id}
              type="button"
              aria-pressed={one.id === child.id}
              translate="no"
              onClick={() => onChild(one.id)}
            >
              <span className="avatar">{one.initials}</span>
              {nameOf(one)}
            </button>
          ))}
        </fieldset>
      )}
      <div className="child-links">
        <Link className="button primary" to="/app/messages">
          <Icon name="MessagesSquare" size={18} />
          Napisz do nauczyciela
        </Link>
        <Link className="button" to="/app/excuses">
          <Icon name="FileCheck" size={18} />
          Usprawiedliwienia
        </Link>
      </div>
    </header>
  );
}

function ChildClasses({ names }: { names: readonly string[] }) {
  const [first, ...others] = names;
  if (first === undefined) return <span>Bez przypisanej klasy</span>;
  return (
    <>
      <Icon name="School" size={16} />
      <span>
        {"Klasa "}
        <span translate="no">{first}</span>
      </span>
      {others.length > 0 && (
        <span className="badge" translate="no" title={names.join(", ")}>{`+${others.length}`}</span>
      )}
    </>
  );
}
