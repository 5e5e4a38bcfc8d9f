import { Icon } from "./Icon";

interface RetryButtonProps {
  onRetry: () => void;
  /** The page's main button. */
  primary?: boolean;
}

/** Tries to load again after a failure. */
export function RetryButton({ onRetry, primary }: RetryButtonProps) {
  return (
    <button type="button" className={primary ? "button primary" : "button"} onClick={onRetry}>
      <Icon name="RefreshCw" size={18} />
      Spróbuj ponownie
    </button>
  );
}
