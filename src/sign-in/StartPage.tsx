import { type ChangeEvent, useRef, useState } from "react";
import { Link, useNavigate } from "react-router";
import { ErrorNotice } from "../core/kit/ErrorNotice";
import { Icon } from "../core/kit/Icon";
import { LoadingState } from "../core/kit/LoadingState";
import { MascotIllustration } from "../core/kit/MascotIllustration";
import { scrollMotion } from "../core/kit/scrollMotion";
import { useAction } from "../core/loading/useAction";
import { LanguageSelect } from "../core/locale/LanguageSelect";
import { isNativeApp } from "../core/phone/platform";
import { storedValue, storeValue } from "../core/storedValue";
import { decodeLoginQr } from "./decodeLoginQr";
import { FirstSignInDialog } from "./FirstSignInDialog";
import { type StartRole, startRoles } from "./startRoles";
import { useRedirectSignedIn } from "./useRedirectSignedIn";
import "../core/kit/tones.css";
import "./StartPage.css";

/** The first screen of the phone app. */
export function StartPage() {
  return useRedirectSignedIn() ? <LoadingState /> : <Start />;
}

function Start() {
  const navigate = useNavigate();
  const [roleId, setRoleId] = useState(() => storedValue("vs-start-role"));
  const [isGuideOpen, setGuideOpen] = useState(false);
  const { busy, error, run, showError } = useAction();
  const signInButton = useRef<HTMLButtonElement>(null);
  const photoChooser = useRef<HTMLInputElement>(null);
  const role = startRoles.find(({ id }) => id === roleId);

  const signIn = () => navigate(role?.id === "student" ? "/logowanie?mode=pin" : "/logowanie");

  const choose = (id: string) => {
    setRoleId(id);
    storeValue("vs-start-role", id);
    showError("");
    requestAnimationFrame(() =>
      signInButton.current?.scrollIntoView({ block: "center", behavior: scrollMotion() }),
    );
  };

  const read = (photo: Blob) =>
    run(async () => {
      const link = await decodeLoginQr(photo);
      navigate(`/logowanie?${new URLSearchParams({ ...link })}`);
    });

  const scan = async () => {
    showError("");
    if (!isNativeApp) return photoChooser.current?.click();
    try {
      const { takePhoto } = await import("../core/phone/takePhoto");
      const photo = await takePhoto({ quality: 85 });
      if (photo) await read(photo);
    } catch {
      showError("Nie udało się uruchomić aparatu. Sprawdź uprawnienia aplikacji.");
    }
  };

  const readChosen = ({ currentTarget }: ChangeEvent<HTMLInputElement>) => {
    const photo = currentTarget.files?.[0];
    // Otherwise choosing the same photo again would fire no event.
    currentTarget.value = "";
    if (photo) void read(photo);
  };

  return (
    <main className="start-page">
      <div className="start-top">
        <b translate="no">VovazEzozer</b>
        <LanguageSelect />
      </div>
      <Hello role={role} />
      <div className="start-choice">
        <Roles chosen={role} onChoose={choose} />
        <button
          type="button"
          ref={signInButton}
          className="button primary start-go"
          onClick={signIn}
        >
          <Icon name="LockKeyhole" size={20} />
          Zaloguj się
        </button>
        <div className="start-actions">
          <Link to="/logowanie">
            <Icon name="KeyRound" />
            Mam kod szkoły
          </Link>
          <button type="button" className="start-scan" disabled={busy} onClick={scan}>
            <Icon name="ScanLine" />
            {busy ? "Odczytuję…" : "Zeskanuj QR"}
          </button>
          <button type="button" className="start-guide" onClick={() => setGuideOpen(true)}>
            <Icon name="Sparkles" />
            Pierwsze logowanie
          </button>
          <Link to="/pomoc">
            <Icon name="LifeBuoy" />
            Pomoc
          </Link>
        </div>
        <input
          ref={photoChooser}
          type="file"
          accept="image/*"
          capture="environment"
          hidden
          onChange={readChosen}
        />
        <ErrorNotice error={error} />
        <footer>Wiedza · rozwój · lepsze jutro</footer>
      </div>
      {isGuideOpen && <FirstSignInDialog onClose={() => setGuideOpen(false)} onSignIn={signIn} />}
    </main>
  );
}

function Hello({ role }: { role: StartRole | undefined }) {
  return (
    <div className="start-hello">
      <div className="start-brand">
        <img
          src="/brand/vovazezozer-icon.svg"
          width="84"
          height="84"
          alt=""
          aria-hidden="true"
          draggable={false}
        />
        <p className="brand-family" translate="no">
          Corvanta
        </p>
        <h1 translate="no">
          Velta<span>School</span>
        </h1>
        <p>Szkoła, która dopasowuje się do Ciebie.</p>
      </div>
      <div className="start-mascot">
        <MascotIllustration />
        <p key={role?.id} className="start-bubble">
          <b>{role?.greeting ?? "Cześć! Jestem Velta."}</b>{" "}
          {role ? "Zaloguj się danymi ze szkoły." : "Powiedz mi, kim jesteś."}
        </p>
      </div>
    </div>
  );
}

interface RolesProps {
  chosen: StartRole | undefined;
  onChoose: (id: string) => void;
}

function Roles({ chosen, onChoose }: RolesProps) {
  return (
    <fieldset className="start-roles" aria-label="Wybierz swoją rolę">
      {startRoles.map(({ id, label, hint, icon, tone }) => (
        <button
          key={id}
          type="button"
          className={`start-role tone-${tone}`}
          aria-pressed={id === chosen?.id}
          onClick={() => onChoose(id)}
        >
          <Icon name={icon} size={24} />
          <b>{label}</b>
          <small>{hint}</small>
        </button>
      ))}
    </fieldset>
  );
}
