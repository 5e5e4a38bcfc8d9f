import { Link } from "react-router";
import { SiteLayout } from "../SiteLayout";
import "./SiteNotFoundPage.css";

/** Shown for every unknown address outside `/app`. */
export const SiteNotFoundPage = () => (
  <SiteLayout>
    <section className="vx-not-found vx-wide">
      <p className="eyebrow">404 · TEJ STRONY TU NIE MA</p>
      <h1>Znajdźmy właściwy kierunek.</h1>
      <p className="vx-text">
        Adres mógł się zmienić. Wróć do strony głównej lub poznaj katalog funkcji.
      </p>
      <p className="vx-actions">
        <Link to="/" className="button primary">
          Strona główna
        </Link>
        <Link to="/funkcje" className="button">
          Wszystkie funkcje
        </Link>
      </p>
    </section>
  </SiteLayout>
);
