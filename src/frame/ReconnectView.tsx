import { BrandLogo } from "../core/kit/BrandLogo";
import { ErrorNotice } from "../core/kit/ErrorNotice";
import { RetryButton } from "../core/kit/RetryButton";
import { useBackOnline } from "../core/loading/useBackOnline";

interface ReconnectViewProps {
  error: string;
  onRetry: () => void;
}

export function ReconnectView({ error, onRetry }: ReconnectViewProps) {
  useBackOnline(onRetry);
  return (
    <main className="connection-state">
      <BrandLogo />
      <h1>Połączmy się ponownie</h1>
      <ErrorNotice error={error} />
      <RetryButton onRetry={onRetry} primary />
      <p className="muted">Twoje zapisane dane pozostają na serwerze.</p>
    </main>
  );
}
