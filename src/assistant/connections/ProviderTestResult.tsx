import { Icon } from "../../core/kit/Icon";
import { formatProviderTime, type ProviderTestSummary } from "./aiConnections";
import { ProviderStatusBadge } from "./ToneBadge";

export function ProviderTestResult({ test }: { test?: ProviderTestSummary | null }) {
  if (!test) {
    return (
      <p className="provider-test muted untested">
        <Icon name="Clock" size={17} />
        {" Nie przeprowadzono jeszcze testu połączenia."}
      </p>
    );
  }
  const { at, model, status, message } = test;
  return (
    <div className="provider-test" role="status">
      <small className="muted">
        {`Ostatni test: ${formatProviderTime(at) || "—"}`}
        {model && (
          <>
            {" · model "}
            <span translate="no">{model}</span>
          </>
        )}
      </small>
      <ProviderStatusBadge status={status} />
      {message && <small>{message}</small>}
    </div>
  );
}
