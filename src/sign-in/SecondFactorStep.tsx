import { type FormEvent, useState } from "react";
import { oneTimeCode } from "../core/forms/codeField";
import { focusOnMount } from "../core/kit/focusOnMount";
import { Icon } from "../core/kit/Icon";
import { useAction } from "../core/loading/useAction";
import { ignoreHeldEnter } from "./ignoreHeldEnter";
import { SignInSubmitButton } from "./SignInSubmitButton";
import { StepHead } from "./StepHead";
import {
  type AuthenticatorSetup,
  confirmCode,
  prepareAuthenticator,
  signOut,
} from "./signInRequests";

interface SecondFactorStepProps {
  /** The account already has an authenticator. */
  enrolled: boolean;
  onConfirmed: () => void;
  onLeave: () => void;
}

export function SecondFactorStep({ enrolled, onConfirmed, onLeave }: SecondFactorStepProps) {
  const [setup, setSetup] = useState<AuthenticatorSetup>();
  const { busy, error, run, showError } = useAction();
  const preparing = useAction();

  const submit = (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    const code = String(new FormData(event.currentTarget).get("code"));
    preparing.showError("");
    run(async () => {
      await confirmCode(code);
      onConfirmed();
    });
  };

  const prepare = () => {
    showError("");
    preparing.run(async () => setSetup(await prepareAuthenticator()));
  };

  const leave = () =>
    run(async () => {
      // The user can go back to sign-in even when they are offline.
      await signOut().catch(() => {});
      onLeave();
    });

  return (
    <>
      <StepHead
        title="Bezpieczne logowanie"
        text="Potwierdź dostęp kodem z aplikacji uwierzytelniającej."
        error={error || preparing.error}
      />
      <form className="sign-in-form" onSubmit={submit} onKeyDown={ignoreHeldEnter}>
        {setup && <SetupKey {...setup} />}
        {!enrolled && !setup && (
          <button type="button" className="button" ref={focusOnMount} onClick={prepare}>
            <Icon name="ScanLine" size={19} />
            Skonfiguruj uwierzytelnianie
          </button>
        )}
        <label className="field">
          Kod jednorazowy
          <input
            className="digits"
            name="code"
            ref={enrolled ? focusOnMount : undefined}
            {...oneTimeCode}
          />
        </label>
        <SignInSubmitButton busy={busy} label="Potwierdź" />
      </form>
      <button type="button" className="button text" disabled={busy} onClick={leave}>
        Zaloguj się na inne konto
      </button>
    </>
  );
}

function SetupKey({ qr, secret }: AuthenticatorSetup) {
  return (
    <div className="setup-key" ref={focusOnMount} tabIndex={-1}>
      <img src={qr} width="176" height="176" alt="Kod konfiguracji uwierzytelniania" />
      <p>Dodaj konto do aplikacji uwierzytelniającej.</p>
      <code translate="no">{secret}</code>
    </div>
  );
}
