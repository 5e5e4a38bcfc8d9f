import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";

/** The page begins anew, with whom to turn to now: a report alone helps nobody at once. */
function beginAnew(saved: HTMLElement | null) {
  if (!saved) return;
  saved.focus({ preventScroll: true });
  scrollTo({ top: 0, behavior: "instant" });
}

/** Takes the form's place, and the keyboard with it. */
export function HelpSaved({ id }: { id: string }) {
  return (
    <section className="card help-saved" role="status" tabIndex={-1} ref={beginAnew}>
      <span className="help-done">
        <Icon name="CheckCircle2" size={34} />
      </span>
      <h2>Zgłoszenie zostało zapisane</h2>
      <p>
        Uprawnione osoby w szkole otrzymały powiadomienie w VovazEzozer. Nie jest to potwierdzenie
        odczytu ani obietnica natychmiastowej odpowiedzi.
      </p>
      <p className="help-number">
        {"Numer zgłoszenia: "}
        <b translate="no">{id}</b>
      </p>
      <p className="muted">
        Rozmowę i działania dotyczące sprawy prowadzi szkoła. Prywatna dokumentacja pracowników nie
        jest udostępniana innym uczniom ani rodzinom.
      </p>
      <Link className="button primary" to="/app">
        Wróć do swojego dnia
      </Link>
    </section>
  );
}
