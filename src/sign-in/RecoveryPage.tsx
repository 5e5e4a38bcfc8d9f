import { type FormEvent, useRef, useState } from "react";
import { Link, useLocation, useNavigate } from "react-router";
import { storeSession } from "../core/api/session";
import { SchoolCodeField } from "../core/forms/SchoolCodeField";
import { ErrorNotice } from "../core/kit/ErrorNotice";
import { useFocusOnNewScreen } from "../core/kit/useFocusOnNewScreen";
import { useAction } from "../core/loading/useAction";
import { focusFirstEmpty } from "./focusFirstEmpty";
import { ignoreHeldEnter } from "./ignoreHeldEnter";
import { RecoveryTop } from "./RecoveryTop";
import { type RecoveryPurpose, recoveryPurpose } from "./recoveryPurpose";
import { requireCookies } from "./requireCookies";
import { SignInSubmitButton } from "./SignInSubmitButton";
import {
  consumeToken,
  type PendingSignIn,
  requestReset,
  type SignInResult,
} from "./signInRequests";
import "./SignInCard.css";
import "./RecoveryPage.css";

const texts: Record<RecoveryPurpose, { title: string; note: string; action: string }> = {
  request: {
    title: "Odzyskaj dostęp",
    note: "Link przyjdzie na adres e-mail przypisany do konta.",
    action: "Wyślij link",
  },
  magic: {
    title: "Przywróć dostęp",
    note: "Potwierdź logowanie jednorazowym linkiem.",
    action: "Potwierdź",
  },
  password: {
    title: "Przywróć dostęp",
    note: "Hasło musi mieć co najmniej 12 znaków.",
    action: "Potwierdź",
  },
};

export function RecoveryPage() {
  const { search } = useLocation();
  // Another link opened on this page starts over.
  return <Recovery key={search} query={new URLSearchParams(search)} />;
}

function Recovery({ query }: { query: URLSearchParams }) {
  const navigate = useNavigate();
  const [sent, setSent] = useState("");
  // A link works only once. If the phone can't store the session, the next try uses this response.
  const [signIn, setSignIn] = useState<SignInResult>();
  const { busy, error, run } = useAction();
  const purpose = recoveryPurpose(query);
  const { title, note, action } = texts[purpose];
  const main = useRef<HTMLElement>(null);
  useFocusOnNewScreen(main);

  const submit = (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    const fields = new FormData(event.currentTarget);
    run(async () => {
      if (purpose === "request") {
        const { message } = await requestReset(Object.fromEntries(fields));
        setSent(message);
      } else {
        await signInByLink(fields);
      }
    });
  };

  async function signInByLink(fields: FormData) {
    requireCookies();
    const response = signIn ?? (await redeemLink(fields));
    setSignIn(response);
    await storeSession(response);
    // Removes the token from the browser's history, without the router: it would render the form
    // for requesting a link.
    history.replaceState(history.state, "", location.pathname);
    const mfa: PendingSignIn = { mfaEnrolled: response.mfaEnrolled };
    if (response.mfaRequired) navigate("/logowanie", { state: { mfa } });
    else navigate("/app");
  }

  function redeemLink(fields: FormData) {
    const password = fields.get("password")?.toString();
    if (password !== fields.get("confirm")?.toString()) {
      throw new Error("Hasła muszą być identyczne.");
    }
    return consumeToken({ token: query.get("token") ?? "", password });
  }

  return (
    <main ref={main} className="recovery" tabIndex={-1} aria-label={title}>
      <RecoveryTop />
      <form
        ref={focusFirstEmpty}
        className="sign-in-card sign-in-form card"
        onSubmit={submit}
        onKeyDown={ignoreHeldEnter}
      >
        <h1>{title}</h1>
        {purpose === "request" && <AccountFields />}
        {purpose === "password" && <NewPasswordFields isSet={Boolean(signIn)} />}
        <div className="hint-or-message">
          <p className="lead">{note}</p>
          <div>
            <ErrorNotice error={error} />
            <div role="status">{sent && <p className="success">{sent}</p>}</div>
          </div>
        </div>
        <SignInSubmitButton busy={busy} label={busy ? "Proszę czekać…" : action} />
        <Link to="/logowanie" className="button text">
          Wróć do logowania
        </Link>
      </form>
    </main>
  );
}

function AccountFields() {
  return (
    <>
      <SchoolCodeField />
      <label className="field">
        E-mail
        <input name="email" type="email" required autoComplete="username" />
      </label>
    </>
  );
}

function NewPasswordFields({ isSet }: { isSet: boolean }) {
  const rules = {
    readOnly: isSet,
    type: "password",
    required: true,
    minLength: 12,
    maxLength: 200,
    autoComplete: "new-password",
  };
  return (
    <>
      <label className="field">
        Nowe hasło
        <input name="password" {...rules} />
      </label>
      <label className="field">
        Powtórz hasło
        <input name="confirm" {...rules} />
      </label>
    </>
  );
}
