import { Icon } from "./Icon";

interface RetryButtonProps {
  onRetry: () => void;
  /** Nothing else is left to do on the page. */
  primary?: boolean;
}

/** The way on from what could not be loaded. */
export function RetryButton({ onRetry, primary }: RetryButtonProps) {
  return (
    <button type="button" className={primary ? "button primary" : "button"} onClick={onRetry}>
      <Icon name="RefreshCw" size={18} />
      Spróbuj ponownie
    </button>
  );
}
