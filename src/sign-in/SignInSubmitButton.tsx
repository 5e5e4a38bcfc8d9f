import { Icon } from "../core/kit/Icon";

interface SignInSubmitButtonProps {
  busy: boolean;
  label: string;
}

export function SignInSubmitButton({ busy, label }: SignInSubmitButtonProps) {
  return (
    <button type="submit" className="button primary submit" disabled={busy}>
      {label}
      {busy ? <span className="spinner" /> : <Icon name="ArrowRight" size={19} />}
    </button>
  );
}
