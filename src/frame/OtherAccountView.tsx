import { Link } from "react-router";
import { BrandLogo } from "../core/kit/BrandLogo";

/** Replaces the application if someone else has signed in in another tab of this browser. */
export function OtherAccountView() {
  return (
    <main className="connection-state">
      <BrandLogo />
      <h1>Ta karta się zatrzymała</h1>
      <p>
        W tej przeglądarce zalogowano się na inne konto, a nic nie powinno zapisać się pod cudzym
        nazwiskiem. To, co nie zostało wysłane, czeka tu na Ciebie.
      </p>
      <Link to="/logowanie" className="button primary">
        Zaloguj się ponownie
      </Link>
      <button type="button" className="button text" onClick={() => location.reload()}>
        Przejdź na zalogowane konto
      </button>
    </main>
  );
}
