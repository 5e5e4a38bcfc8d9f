import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { useAction } from "../../core/loading/useAction";
import { ownEntry } from "../../core/text/ownEntry";
import {
  audioEvidenceLabels,
  type ScreeningEvidence,
  type SponsorCampaign,
  screeningSignalTexts,
  screeningStateLabels,
  visualRiskLabels,
} from "./campaign";

interface ScreeningFindingsProps extends Pick<SponsorCampaign, "id" | "version"> {
  screening: NonNullable<SponsorCampaign["screening"]>;
  onRetried: () => void;
}

/** What the automatic screening found in a campaign's media. */
export function ScreeningFindings(props: ScreeningFindingsProps) {
  const { id, version, screening, onRetried } = props;
  const { state, evidence } = screening;
  const retry = useAction();

  async function screenAgain() {
    const send = () => apiSend(apiPath`/platform/sponsors/${id}/screening/retry`, { version });
    if (await retry.run(send)) onRetried();
  }

  return (
    <div className="screening">
      <b role="status">{ownEntry(screeningStateLabels, state) ?? state}</b>
      {state === "FAILED" && (
        <button type="button" className="button" disabled={retry.busy} onClick={screenAgain}>
          Ponów analizę
        </button>
      )}
      <ErrorNotice error={retry.error} />
      {evidence && <Evidence {...evidence} />}
    </div>
  );
}

function Evidence(evidence: ScreeningEvidence) {
  const { visualRisk, visualSamples, ocrSamples, audio, audioSeconds, signals } = evidence;
  return (
    <>
      {visualRisk && (
        <p>
          <span>Próbki obrazu:</span>{" "}
          <span translate="no">{`${visualSamples} · OCR: ${ocrSamples}`}</span> ·{" "}
          <span>{ownEntry(visualRiskLabels, visualRisk) ?? visualRisk}</span>
        </p>
      )}
      <p>
        <span>Dźwięk:</span> <span>{ownEntry(audioEvidenceLabels, audio) ?? audio}</span> ·{" "}
        <span translate="no">{`${audioSeconds} s`}</span>
      </p>
      {signals.length > 0 && (
        <ul>
          {signals.map((signal) => (
            <li key={signal}>
              <Icon name="AlertTriangle" size={18} />
              <span>{ownEntry(screeningSignalTexts, signal) ?? signal}</span>
            </li>
          ))}
        </ul>
      )}
      <p className="muted">
        Analiza obejmuje próbki obrazu, tekst i mowę po polsku oraz angielsku. Sprawdź cały materiał
        przed decyzją.
      </p>
    </>
  );
}
