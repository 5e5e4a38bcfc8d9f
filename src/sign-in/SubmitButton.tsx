import { Icon } from "../core/kit/Icon";

interface SubmitButtonProps {
  busy: boolean;
  label: string;
}

export function SubmitButton({ busy, label }: SubmitButtonProps) {
  return (
    <button type="submit" className="button primary submit" disabled={busy}>
      {label}
      {busy ? <span className="spinner" /> : <Icon name="ArrowRight" size={19} />}
    </button>
  );
}
