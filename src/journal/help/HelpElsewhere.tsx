import { Link } from "react-router";

/** For people whose learning space belongs to no school. */
export function HelpElsewhere() {
  return (
    <section className="card help-elsewhere">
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
