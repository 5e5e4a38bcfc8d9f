import { type FormEvent, type ReactNode, useState } from "react";
import { Link, useLocation } from "react-router";
import { ApiError } from "../../core/api/apiError";
import { oneTimeCode } from "../../core/forms/codeField";
import { formReader } from "../../core/forms/formReader";
import { SchoolCodeField } from "../../core/forms/SchoolCodeField";
import { BrandLogo } from "../../core/kit/BrandLogo";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { focusOnMount } from "../../core/kit/focusOnMount";
import { useAction } from "../../core/loading/useAction";
import { cancelByLink, cancelBySignIn } from "./accountDeletion";
import "./AccountDeletionPage.css";

/** Explains how accounts are deleted, and lets users cancel a deletion in time. */
export function AccountDeletionPage() {
  const { search } = useLocation();
  const [query] = useState(() => new URLSearchParams(search));
  const [cancelledMessage, setCancelledMessage] = useState("");
  const token = query.get("anuluj");
  const contact = import.meta.env.VITE_CONTACT_EMAIL;

  const showCancelled = (message: string) => {
    // Remove the token from the address bar and the history. After a reload, the page must also no
    // longer say that the account is disabled.
    history.replaceState(history.state, "", location.pathname);
    setCancelledMessage(message);
  };

  return (
    <main className="deletion-page">
      <Link to="/" className="deletion-logo">
        <BrandLogo />
      </Link>
      <article className="card">
        <h1>Usuwanie konta VovazEzozer</h1>
        {query.get("zaplanowano") === "1" && !cancelledMessage && (
          <p className="success" role="status">
            Konto zostało wyłączone. Dane osobowe zostaną trwale usunięte po 14 dniach. Do tego
            czasu możesz anulować usunięcie poniżej.
          </p>
        )}
        <h2>Jak usunąć konto</h2>
        <ol>
          <li>
            {"Zaloguj się w aplikacji lub na stronie i otwórz "}
            <b>Profil</b>.
          </li>
          <li>
            {"W sekcji "}
            <b>Usuń konto</b>
            {
              " potwierdź tożsamość hasłem (i kodem z aplikacji uwierzytelniającej, jeśli go używasz)."
            }
          </li>
          <li>
            Konto indywidualne nauczyciela lub rodziny zostanie od razu wyłączone, a dane osobowe
            trwale usunięte po 14 dniach.
          </li>
          <li>
            Konto prowadzone przez szkołę oraz konto dziecka: wniosek trafi do administratora szkoły
            lub rodzica zarządzającego kontem.
          </li>
        </ol>
        <h2>Co usuwamy, a co zostaje</h2>
        <ul>
          <li>
            Usuwamy imię i nazwisko, adres e-mail, hasło, kody dostępu, urządzenia powiadomień i
            rozmowy z asystentem.
          </li>
          <li>Faktury i dokumenty rozliczeniowe przechowujemy przez okres wymagany przepisami.</li>
          <li>
            Dokumentację przebiegu nauczania (np. oceny, frekwencję) przechowuje szkoła zgodnie z
            przepisami oświatowymi.
          </li>
        </ul>
        <p>
          {"Nie możesz się zalogować? Napisz na "}
          <a href={`mailto:${contact}`} translate="no">
            {contact}
          </a>
          {" z adresu przypisanego do konta."}
        </p>
      </article>
      <section className="card" id="anuluj-usuniecie">
        <h2>Anuluj zaplanowane usunięcie</h2>
        {cancelledMessage ? (
          <div className="deletion-cancelled" ref={focusOnMount} tabIndex={-1} role="status">
            <p className="success">{cancelledMessage}</p>
            <Link to="/logowanie" className="button primary">
              Przejdź do logowania
            </Link>
          </div>
        ) : token === null ? (
          <CancelBySignInForm onCancelled={showCancelled} />
        ) : (
          <CancelByLinkForm
            cancel={async () => showCancelled((await cancelByLink(token)).message)}
          />
        )}
      </section>
    </main>
  );
}

function CancelByLinkForm({ cancel }: { cancel: () => Promise<void> }) {
  const { busy, error, run } = useAction();
  return (
    <CancelForm busy={busy} error={error} label="Zachowaj moje konto" onSubmit={() => run(cancel)}>
      <p>Potwierdź, że chcesz zachować konto.</p>
    </CancelForm>
  );
}

function CancelBySignInForm({ onCancelled }: { onCancelled: (message: string) => void }) {
  const { busy, error, run } = useAction();
  const [needsCode, setNeedsCode] = useState(false);

  const cancel = (event: FormEvent<HTMLFormElement>) => {
    const form = formReader(event.currentTarget);
    const otp = form.text("otp").trim();
    const account = {
      schoolCode: form.text("schoolCode"),
      email: form.text("email"),
      password: form.text("password"),
      ...(otp && { otp }),
    };
    run(async () => {
      const { message } = await cancelBySignIn(account).catch((failure) => {
        if (failure instanceof ApiError && failure.code === "OTP_REQUIRED") setNeedsCode(true);
        throw failure;
      });
      onCancelled(message);
    });
  };

  return (
    <CancelForm busy={busy} error={error} label="Anuluj usunięcie konta" onSubmit={cancel}>
      <SchoolCodeField maxLength={30} />
      <label className="field">
        E-mail
        <input name="email" type="email" required maxLength={254} autoComplete="username" />
      </label>
      <label className="field">
        Hasło
        <input
          name="password"
          type="password"
          required
          maxLength={200}
          autoComplete="current-password"
        />
      </label>
      {needsCode && (
        <label className="field">
          Kod z aplikacji uwierzytelniającej
          <input name="otp" ref={focusOnMount} {...oneTimeCode} />
        </label>
      )}
    </CancelForm>
  );
}

interface CancelFormProps {
  busy: boolean;
  error: string;
  label: string;
  onSubmit: (event: FormEvent<HTMLFormElement>) => void;
  children: ReactNode;
}

function CancelForm({ busy, error, label, onSubmit, children }: CancelFormProps) {
  return (
    <form
      onSubmit={(event) => {
        event.preventDefault();
        onSubmit(event);
      }}
    >
      {children}
      <ErrorNotice error={error} />
      <button type="submit" className="button primary" disabled={busy}>
        {busy ? "Proszę czekać…" : label}
      </button>
    </form>
  );
}
