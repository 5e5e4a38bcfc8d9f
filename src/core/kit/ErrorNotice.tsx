import { wayToSignIn } from "../api/signInGuard";
import { Icon } from "./Icon";

export function ErrorNotice({ error }: { error?: string }) {
  if (!error) return null;
  const signIn = wayToSignIn();
  return (
    <div className="error" role="alert">
      <Icon name="AlertCircle" />
      <span>{error}</span>
      {signIn && (
        <button type="button" className="button" onClick={signIn}>
          Zaloguj się
        </button>
      )}
    </div>
  );
}
