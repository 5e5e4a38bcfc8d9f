import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";

/** Scrolls to the top, where the contacts are: a saved report alone brings no immediate help. */
function focusAtTop(saved: HTMLElement | null) {
  if (!saved) return;
  saved.focus({ preventScroll: true });
  scrollTo({ top: 0, behavior: "instant" });
}

/** Replaces the form and takes its focus. */
export function HelpSaved({ id }: { id: string }) {
  return (
    <section className="card help-saved" role="status" tabIndex={-1} ref={focusAtTop}>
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
