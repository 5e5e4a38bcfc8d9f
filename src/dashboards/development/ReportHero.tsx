import { Icon } from "../../core/kit/Icon";
import "./ReportHero.css";

export function ReportHero() {
  return (
    <section className="report-hero">
      <div>
        <Icon name="HeartHandshake" size={78} />
        <p className="eyebrow">UCZEŃ W CENTRUM UWAGI</p>
        <h2>
          <span>Doceniaj wysiłek.</span> <span>Znajdź kolejny krok.</span>
        </h2>
      </div>
      <p>
        To wskazówki do rozmowy, nie diagnoza ani automatyczna ocena dziecka. Rozmowy z tutorem i
        poufne notatki specjalistów pozostają poza raportem.
      </p>
    </section>
  );
}
