export type ReviewDecision = "APPROVED" | "REJECTED";
export type ReviewStatus = "PENDING" | ReviewDecision;
export type ScreeningState = "QUEUED" | "RUNNING" | "DONE" | "FAILED";
export type VisualRisk = "LOW" | "UNCERTAIN" | "HIGH";
export type AudioEvidence = "ABSENT" | "SILENT" | "WORDS" | "UNCLEAR";

/** What the automatic screening has found in a campaign's picture and clip. */
export interface ScreeningEvidence {
  /** Absent where no image was looked at. */
  visualRisk?: VisualRisk;
  visualSamples: number;
  /** Samples that were read for text. */
  ocrSamples: number;
  audio: AudioEvidence;
  audioSeconds: number;
  /** Codes of `screeningSignalTexts`. */
  signals: string[];
}

/** A sponsored campaign, as the platform's operator sees it. */
export interface SponsorCampaign {
  id: string;
  version: number;
  sponsor: string;
  title: string;
  description: string;
  /** On the air between `startsAt` and `endsAt`, which only an approved one can be. */
  enabled: boolean;
  startsAt: string;
  endsAt: string;
  /** How long it stays on screen before the next one. */
  seconds: number;
  hasImage: boolean;
  hasVideo: boolean;
  reviewStatus: ReviewStatus;
  /** Why it was last decided as it was. */
  reviewNote?: string;
  /** Absent where there is neither a picture nor a clip. */
  screening?: { state: ScreeningState; evidence?: ScreeningEvidence };
}

/** What somebody has reported about a campaign. */
export interface SponsorReport {
  id: string;
  title: string;
  category: string;
  /** The version that they saw. */
  version: number;
  /** `OPEN`, `STOPPED` where the campaign was taken off the air, anything else when closed. */
  status: string;
  note: string;
  canStop: boolean;
}

export const campaignLimits = {
  sponsor: { minLength: 2, maxLength: 100 },
  title: { minLength: 3, maxLength: 120 },
  description: { minLength: 3, maxLength: 320 },
  seconds: { min: 15, max: 300 },
  note: { minLength: 10, maxLength: 500 },
} as const;

export const campaignReviewStatusLabels: Record<ReviewStatus, string> = {
  PENDING: "Do sprawdzenia",
  APPROVED: "Zatwierdzona",
  REJECTED: "Odrzucona",
};

export const screeningStateLabels: Record<ScreeningState, string> = {
  QUEUED: "Analiza w kolejce",
  RUNNING: "Trwa automatyczna analiza",
  DONE: "Analiza zakończona",
  FAILED: "Analiza nie powiodła się",
};

export const visualRiskLabels: Record<VisualRisk, string> = {
  LOW: "niski sygnał",
  UNCERTAIN: "wymaga uwagi",
  HIGH: "wysoki sygnał",
};

export const audioEvidenceLabels: Record<AudioEvidence, string> = {
  ABSENT: "brak ścieżki dźwiękowej",
  SILENT: "cisza",
  WORDS: "rozpoznano mowę",
  UNCLEAR: "brak wiarygodnego rozpoznania",
};

export const screeningSignalTexts: Record<string, string> = {
  VISUAL_ADULT_RISK: "Obraz może zawierać treści dla dorosłych.",
  AUDIO_UNCLEAR: "Sprawdź ścieżkę dźwiękową w całości.",
  AUDIO_THREAT: "W nagraniu wykryto sformułowanie przypominające groźbę.",
  AUDIO_SENSITIVE_REQUEST: "W nagraniu wykryto możliwą prośbę o poufne dane.",
  OCR_THREAT: "W tekście na obrazie wykryto sformułowanie przypominające groźbę.",
  OCR_SENSITIVE_REQUEST: "W tekście na obrazie wykryto możliwą prośbę o poufne dane.",
};

/** What has neither a picture nor a clip needs no screening; all else waits for its findings. */
export const mayApprove = ({ hasImage, hasVideo, screening }: SponsorCampaign): boolean =>
  (!hasImage && !hasVideo) || (screening?.state === "DONE" && screening.evidence !== undefined);
