import { Link } from "react-router";

/** The help page for users without a school. */
export function HelpWithoutSchool() {
  return (
    <section className="card help-without-school">
      <h2>Porozmawiaj z kimś, komu ufasz</h2>
      <p>
        Twoja przestrzeń indywidualna nie ma szkolnego zespołu prowadzącego zgłoszenia. Skontaktuj
        się bezpośrednio z rodzicem, wychowawcą lub pedagogiem.
      </p>
      <Link className="button" to="/pomoc">
        Pomoc techniczna VovazEzozer
      </Link>
    </section>
  );
}
