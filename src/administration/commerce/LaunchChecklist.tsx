/*
 * Tells the operator what is still missing before sales can begin and links to the public legal
 * pages to look through. The missing names come from the loaded configuration through the page,
 * and the component keeps no state, so the list changes only when the page loads the configuration
 * again. An empty list reads "brak".
 */
import { Fragment } from "react";
import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import "./LaunchChecklist.css";

/**
 * The paths serve as React keys too, so each may occur only once.
 */
const legalChecklistLinks = [
  { path: "/regulamin", label: "Regulamin usług i abonamentów" },
  { path: "/prywatnosc", label: "Polityka prywatności" },
  { path: "/cookies", label: "Niezbędne cookies i pamięć urządzenia" },
  { path: "/odstapienie", label: "Odstąpienie i reklamacje" },
  { path: "/kontakt", label: "Formularz kontaktowy z tematami" },
];

/** What is missing before the first real sale. */
export const LaunchChecklist = ({ missing }: { missing: readonly string[] }) => (
  <section className="card launch">
    <div>
      <h2>Przed rozpoczęciem sprzedaży</h2>
      <p>
        {"Brakujące elementy danych: "}
        <span className="missing">
          {missing.length ? missing.map(markMissing) : "brak"}
          {"."}
        </span>
        <span className="muted">
          {" Zapis danych nie jest pozytywnym testem połączenia z operatorem."}
        </span>
      </p>
    </div>
    <ul>
      {legalChecklistLinks.map(({ path, label }) => (
        <li key={path}>
          <Link to={path}>
            <Icon name="FileText" size={18} />
            {label}
            <Icon name="ArrowUpRight" size={18} />
          </Link>
        </li>
      ))}
    </ul>
    <p className="muted">
      Właściciel uzupełnia dane i klucze. Przed realną sprzedażą należy wykonać płatność w
      środowisku testowym, sprawdzić podpisy i ponowienia webhooków oraz potwierdzić prawidłowe
      dokumenty księgowe i warunki umowy. Klucze testowe i produkcyjne są odrębne.
    </p>
  </section>
);

/**
 * Puts the comma before each name but the first, so that ["a", "b"] reads "a, b" and the full stop
 * can follow directly. The names are the keys of the fragments and must therefore differ. They are
 * marked as not translatable because they are shown exactly as they arrive. This constant may
 * stand below the component, which reads it only when it renders.
 */
const markMissing = (name: string, index: number) => (
  <Fragment key={name}>
    {index > 0 && ", "}
    <mark translate="no">{name}</mark>
  </Fragment>
);
