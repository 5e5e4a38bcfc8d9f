import type { FormEvent } from "react";
import { Link } from "react-router";
import { storeSession } from "../core/api/session";
import { codeField } from "../core/forms/codeField";
import { SchoolCodeField } from "../core/forms/SchoolCodeField";
import { Tabs } from "../core/kit/Tabs";
import { useAction } from "../core/loading/useAction";
import { focusFirstEmpty } from "./focusFirstEmpty";
import { ignoreHeldEnter } from "./ignoreHeldEnter";
import { requireCookies } from "./requireCookies";
import { SignInSubmitButton } from "./SignInSubmitButton";
import { StepHead } from "./StepHead";
import type { SignInMode } from "./signInMode";
import { type SignInResult, sendCredentials } from "./signInRequests";

interface CredentialsStepProps {
  mode: SignInMode;
  onMode: (mode: SignInMode) => void;
  query: URLSearchParams;
  onAccepted: (response: SignInResult) => void;
}

const heads = {
  email: {
    title: "Witaj w VovazEzozer",
    text: "Zaloguj się danymi otrzymanymi ze szkoły lub kontem indywidualnym.",
  },
  pin: {
    title: "Witaj, Odkrywco!",
    text: "Otwórz kod QR z karty ucznia i wpisz swój PIN.",
  },
};

const tabs = { email: "E-mail i hasło", pin: "PIN ucznia" };

export function CredentialsStep({ mode, onMode, query, onAccepted }: CredentialsStepProps) {
  const { busy, error, run, showError } = useAction();

  const submit = (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    const form = event.currentTarget;
    // After Enter, typing replaces a wrong password: nobody sees where it ends.
    form.querySelector<HTMLInputElement>("[type=password]:focus")?.select();
    const fields = Object.fromEntries(new FormData(form));
    run(async () => {
      requireCookies();
      const response = await sendCredentials(mode, fields);
      await storeSession(response);
      onAccepted(response);
    });
  };

  return (
    <>
      <StepHead {...heads[mode]} error={error} />
      <Tabs
        label="Sposób logowania"
        tabs={tabs}
        value={mode}
        disabled={busy}
        onValue={(chosen) => {
          onMode(chosen);
          showError("");
        }}
      />
      <form
        key={mode}
        ref={focusFirstEmpty}
        className="sign-in-form"
        onSubmit={submit}
        onKeyDown={ignoreHeldEnter}
      >
        <SchoolCodeField
          defaultValue={query.get("school") ?? ""}
          placeholder="Kod otrzymany ze szkoły lub e-mailem"
        />
        {mode === "pin" ? <PinFields student={query.get("student") ?? ""} /> : <PasswordFields />}
        <SignInSubmitButton busy={busy} label={busy ? "Loguję…" : "Wejdź do swojej szkoły"} />
      </form>
    </>
  );
}

function PinFields({ student }: { student: string }) {
  return (
    <>
      <label className="field">
        Kod ucznia
        <input
          name="studentId"
          required
          defaultValue={student}
          placeholder="Uzupełniany po otwarciu kodu QR"
          autoComplete="username"
          autoCapitalize="none"
          spellCheck={false}
        />
      </label>
      <label className="field">
        Twój PIN
        <input
          className="digits"
          name="pin"
          type="password"
          title="PIN ma osiem cyfr."
          autoComplete="current-password"
          {...codeField(8)}
        />
      </label>
    </>
  );
}

function PasswordFields() {
  return (
    <>
      <label className="field">
        E-mail
        <input
          name="email"
          type="email"
          required
          placeholder="imie.nazwisko@szkola.example"
          autoComplete="username"
        />
      </label>
      <div className="password-field">
        <label className="field">
          Hasło
          <input name="password" type="password" required autoComplete="current-password" />
        </label>
        <Link to="/odzyskaj" className="button text">
          Nie pamiętam hasła
        </Link>
      </div>
    </>
  );
}
