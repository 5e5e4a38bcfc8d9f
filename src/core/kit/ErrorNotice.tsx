import type { ReactNode } from "react";
import { signInAction } from "../api/signInGuard";
import { Icon } from "./Icon";

interface ErrorNoticeProps {
  error?: string;
  /** More details or what to do next, in small print. */
  children?: ReactNode;
}

/** Shows an error, with a button to sign in if the session has ended. */
export function ErrorNotice({ error, children }: ErrorNoticeProps) {
  if (!error) return null;
  const signIn = signInAction();
  return (
    <div className="error" role="alert">
      <Icon name="AlertCircle" />
      <div>
        {error}
        {children}
      </div>
      {signIn && (
        <button type="button" className="button" onClick={signIn}>
          Zaloguj się
        </button>
      )}
    </div>
  );
}
