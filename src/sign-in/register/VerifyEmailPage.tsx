import { useState } from "react";
import { Link, useLocation } from "react-router";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { focusOnMount } from "../../core/kit/focusOnMount";
import { Icon } from "../../core/kit/Icon";
import { useAction } from "../../core/loading/useAction";
import { RecoveryTop } from "../RecoveryTop";
import { confirmEmail } from "./registerRequests";
import "../SignInCard.css";
import "../RecoveryPage.css";
import "./RegisterPage.css";

/**
 * The mailed link opens this page. Mail programs also open links by themselves, so the user must
 * press a button to confirm.
 */
export function VerifyEmailPage() {
  const { search } = useLocation();
  const [schoolCode, setSchoolCode] = useState("");
  const { busy, error, run } = useAction();

  const confirm = () =>
    run(async () => {
      const token = new URLSearchParams(search).get("token");
      setSchoolCode((await confirmEmail(token)).schoolCode);
    });

  return (
    <main className="recovery">
      <RecoveryTop />
      <section className="sign-in-card card">
        <h1>Potwierdź swój adres</h1>
        {schoolCode ? (
          <div className="register-done" ref={focusOnMount} tabIndex={-1} role="status">
            <Icon name="MailCheck" size={38} />
            <p>Adres potwierdzony. Konto jest aktywne.</p>
            <p>
              {"Kod logowania: "}
              <b translate="no">{schoolCode}</b>
            </p>
            <Link to={`/logowanie?school=${schoolCode}`} className="button primary">
              Zaloguj się
            </Link>
          </div>
        ) : (
          <>
            <p className="lead">Naciśnij przycisk, a Twoje konto zacznie działać.</p>
            <ErrorNotice error={error} />
            <button
              type="button"
              className="button primary submit"
              disabled={busy}
              onClick={confirm}
            >
              Potwierdzam adres e-mail
            </button>
          </>
        )}
      </section>
    </main>
  );
}
