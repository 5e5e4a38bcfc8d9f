import { type FormEvent, useRef, useState } from "react";
import { Link, useLocation } from "react-router";
import { handleFormKey } from "../../core/forms/formKeys";
import { formReader } from "../../core/forms/formReader";
import { Options } from "../../core/forms/Options";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { focusOnMount } from "../../core/kit/focusOnMount";
import { Icon } from "../../core/kit/Icon";
import { PageLink } from "../../core/kit/PageLink";
import { useFocusOnNewScreen } from "../../core/kit/useFocusOnNewScreen";
import { useAction } from "../../core/loading/useAction";
import { focusFirstEmpty } from "../focusFirstEmpty";
import { Greeting } from "../Greeting";
import { HomeLink } from "../HomeLink";
import { SignInSubmitButton } from "../SignInSubmitButton";
import { register } from "./registerRequests";
import "../SignInCard.css";
import "../LoginPage.css";
import "./RegisterPage.css";

const accountTypes = [
  { value: "TEACHER", label: "Nauczyciel indywidualny" },
  { value: "FAMILY", label: "Rodzic / opiekun" },
];

/** The registration of an adult without a school. */
export function RegisterPage() {
  const [message, setMessage] = useState("");
  const main = useRef<HTMLElement>(null);
  useFocusOnNewScreen(main);
  return (
    <main ref={main} className="sign-in" tabIndex={-1} aria-label="Utwórz konto">
      <Greeting
        title={
          <>
            Twoja własna
            <br />
            przestrzeń nauki.
          </>
        }
      >
        Pracuj z Veltą także wtedy,
        <br />
        gdy Twoja szkoła jeszcze jej nie używa.
      </Greeting>
      <div className="sign-in-pane">
        <section className="sign-in-card card">
          <HomeLink />
          <div className="step-head">
            <h2>Zacznij odkrywać</h2>
            <p className="lead">
              Konto dorosłego właściciela. Konta dzieci utworzysz po potwierdzeniu adresu.
            </p>
          </div>
          {message ? <Registered message={message} /> : <RegisterForm onRegistered={setMessage} />}
        </section>
      </div>
    </main>
  );
}

function RegisterForm({ onRegistered }: { onRegistered: (message: string) => void }) {
  const { search } = useLocation();
  const isFamily = new URLSearchParams(search).get("typ") === "rodzina";
  const { busy, error, run } = useAction();

  const submit = (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    const form = formReader(event.currentTarget);
    run(async () => {
      const { message } = await register({
        name: form.text("name"),
        email: form.text("email"),
        password: form.text("password"),
        accountType: form.text("accountType"),
        terms: form.checked("terms"),
      });
      onRegistered(message);
    });
  };

  return (
    <form
      ref={focusFirstEmpty}
      className="sign-in-form"
      onKeyDown={handleFormKey}
      onSubmit={submit}
    >
      <label className="field">
        Chcę korzystać jako
        <select name="accountType" defaultValue={isFamily ? "FAMILY" : "TEACHER"}>
          <Options of={accountTypes} />
        </select>
      </label>
      <label className="field">
        Imię i nazwisko
        <input name="name" required minLength={2} maxLength={200} autoComplete="name" />
      </label>
      <label className="field">
        E-mail
        <input name="email" type="email" required maxLength={254} autoComplete="email" />
      </label>
      <label className="field">
        Hasło (minimum 12 znaków)
        <input
          name="password"
          type="password"
          required
          minLength={12}
          maxLength={200}
          autoComplete="new-password"
        />
      </label>
      <label className="terms">
        <input name="terms" type="checkbox" required />
        <span>
          {"Zapoznałem/am się z "}
          <PageLink to="/prywatnosc">informacją o danych</PageLink>
          {" i "}
          <PageLink to="/regulamin">warunkami korzystania z usługi</PageLink>. Jestem osobą
          pełnoletnią.
        </span>
      </label>
      <ErrorNotice error={error} />
      <SignInSubmitButton busy={busy} label={busy ? "Tworzę konto…" : "Utwórz konto"} />
    </form>
  );
}

function Registered({ message }: { message: string }) {
  return (
    <div className="register-done" ref={focusOnMount} tabIndex={-1} role="status">
      <Icon name="MailCheck" size={38} />
      <p>{message}</p>
      <Link to="/logowanie" className="button">
        Przejdź do logowania
      </Link>
    </div>
  );
}
