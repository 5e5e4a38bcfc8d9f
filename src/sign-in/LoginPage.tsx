import { useRef, useState } from "react";
import { Link, useLocation, useNavigate } from "react-router";
import { Icon } from "../core/kit/Icon";
import { useFocusOnNewScreen } from "../core/kit/useFocusOnNewScreen";
import { CredentialsStep } from "./CredentialsStep";
import { Greeting } from "./Greeting";
import { HomeLink } from "./HomeLink";
import { SecondFactorStep } from "./SecondFactorStep";
import { initialMode } from "./signInMode";
import type { PendingSignIn } from "./signInRequests";
import "./SignInCard.css";
import "./LoginPage.css";

export function LoginPage() {
  const { search } = useLocation();
  // If the user opens another pupil's link on this page, fill in the form again.
  return <SignIn key={search} />;
}

function SignIn() {
  const navigate = useNavigate();
  const { search, state } = useLocation();
  const [query] = useState(() => new URLSearchParams(search));
  const [mode, setMode] = useState(() => initialMode(query));
  const [pending, setPending] = useState<PendingSignIn | undefined>(state?.mfa);
  const main = useRef<HTMLElement>(null);
  useFocusOnNewScreen(main);
  const [next] = useState<string>(state?.afterSignIn ?? "/app");

  const enter = () => navigate(next, { replace: true, state: { justSignedIn: true } });

  const leaveSecondFactor = () => {
    setPending(undefined);
    // Removes `mfa` from the history state. Otherwise a reload would show this step again.
    navigate({ search }, { replace: true });
  };

  return (
    <main ref={main} className="sign-in" tabIndex={-1} aria-label="Zaloguj się">
      <Greeting title="Dobrze Cię znowu widzieć.">
        Twój szkolny świat czeka.
        <br />
        Zacznijmy od kolejnego małego odkrycia.
      </Greeting>
      <div className="sign-in-pane">
        <section className="sign-in-card card">
          <HomeLink />
          <span className="sign-in-tile">
            <Icon name="School" size={26} />
          </span>
          {pending ? (
            <SecondFactorStep
              enrolled={pending.mfaEnrolled}
              onConfirmed={enter}
              onLeave={leaveSecondFactor}
            />
          ) : (
            <CredentialsStep
              mode={mode}
              onMode={setMode}
              query={query}
              onAccepted={(response) => (response.mfaRequired ? setPending(response) : enter())}
            />
          )}
          <p className="sign-in-role muted">
            <Icon name="ShieldCheck" size={17} />
            Twoja rola jest przypisana do konta.
          </p>
          <Link to="/rejestracja" className="button text">
            Utwórz konto nauczyciela lub rodziny
          </Link>
        </section>
      </div>
    </main>
  );
}
