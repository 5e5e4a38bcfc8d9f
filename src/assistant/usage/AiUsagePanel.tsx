import { EmptyState } from "../../core/kit/EmptyState";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { IconChip } from "../../core/kit/IconChip";
import { LoadingState } from "../../core/kit/LoadingState";
import { StatusBadge } from "../../core/kit/StatusBadge";
import { useLoad } from "../../core/loading/useLoad";
import { sumValues } from "../../core/sumValues";
import { formatNumber } from "../../core/text/formatNumber";
import type { AiUsageItem } from "./aiUsage";
import "./AiUsagePanel.css";

// The server may return counts as text.
const formatCount = (value: number) => formatNumber(Number(value), 0);

/** The use of AI this month, in the user's school or learning space. */
export function AiUsagePanel() {
  const { data, error } = useLoad<{ items: AiUsageItem[] }>("/ai/usage");
  const done = data?.items.filter(({ status }) => status === "SUCCESS") ?? [];
  return (
    <section className="card ai-usage">
      <div>
        <h2>Wykorzystanie w tym miesiącu</h2>
        <ErrorNotice error={error} />
        {data && (
          <>
            <IconChip name="Sparkles" tone="violet" size={26} />
            <p>
              <b className="figure">
                {formatCount(sumValues(done.map(({ requests }) => Number(requests))))}
              </b>{" "}
              <b>Zakończone zapytania</b>
            </p>
          </>
        )}
      </div>
      {!data && !error && <LoadingState />}
      {data?.items.length === 0 && (
        <EmptyState
          icon="Sparkles"
          title="W tym miesiącu nikt jeszcze nie pytał AI"
          text="Każde zapytanie z tej przestrzeni pojawi się tutaj jako liczba, bez treści."
        />
      )}
      {data && data.items.length > 0 && (
        <table>
          <thead>
            <tr>
              <th scope="col">Operacja</th>
              <th scope="col">Model</th>
              <th scope="col">Status</th>
              <th scope="col">Liczba</th>
              <th scope="col">Tokeny wejście / wyjście</th>
            </tr>
          </thead>
          <tbody>
            {data.items.map(({ task, model, status, requests, inputTokens, outputTokens }) => (
              <tr key={[task, model, status].join()}>
                <td>{task}</td>
                <td translate="no" className="muted">
                  {model}
                </td>
                <td>
                  <StatusBadge value={status} quiet={status === "SUCCESS"} />
                </td>
                <td>
                  <b>{formatCount(requests)}</b>
                </td>
                <td>{`${formatCount(inputTokens)} / ${formatCount(outputTokens)}`}</td>
              </tr>
            ))}
          </tbody>
        </table>
      )}
    </section>
  );
}
