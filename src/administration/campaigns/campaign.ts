type ReviewDecision = "APPROVED" | "REJECTED";
export type CampaignReviewStatus = "PENDING" | ReviewDecision;
type ScreeningState = "QUEUED" | "RUNNING" | "DONE" | "FAILED";
type VisualRisk = "LOW" | "UNCERTAIN" | "HIGH";
type AudioEvidence = "ABSENT" | "SILENT" | "WORDS" | "UNCLEAR";

/** What the automatic screening found in a campaign's image and video. */
export interface ScreeningEvidence {
  /** Undefined if no image was checked. */
  visualRisk?: VisualRisk;
  visualSamples: number;
  /** Number of images that were searched for text. */
  ocrSamples: number;
  audio: AudioEvidence;
  audioSeconds: number;
  /** Keys of `screeningSignalTexts`. */
  signals: string[];
}

/** A sponsored campaign as the platform's operator sees it. */
export interface SponsorCampaign {
  id: string;
  version: number;
  sponsor: string;
  title: string;
  description: string;
  /** Live between `startsAt` and `endsAt`. Only an approved campaign can be enabled. */
  enabled: boolean;
  startsAt: string;
  endsAt: string;
  /** How long it is visible before the next one. */
  seconds: number;
  hasImage: boolean;
  hasVideo: boolean;
  reviewStatus: CampaignReviewStatus;
  /** The reason for the last decision. */
  reviewNote?: string;
  /** Undefined if there is neither an image nor a video. */
  screening?: { state: ScreeningState; evidence?: ScreeningEvidence };
}

/** A user's report about a campaign. */
export interface SponsorReport {
  id: string;
  /** The campaign's title. */
  title: string;
  category: string;
  /** The version of the campaign that the user saw. */
  version: number;
  /**
   * `OPEN`, `STOPPED` if the operator stopped the campaign, or any other value if they closed the
   * report without that.
   */
  status: string;
  note: string;
  /** Whether the operator can still stop the campaign. */
  canStop: boolean;
}

export const campaignLimits = {
  sponsor: { minLength: 2, maxLength: 100 },
  title: { minLength: 3, maxLength: 120 },
  description: { minLength: 3, maxLength: 320 },
  seconds: { min: 15, max: 300 },
  note: { minLength: 10, maxLength: 500 },
} as const;

export const campaignReviewStatusLabels: Record<CampaignReviewStatus, string> = {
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

/** A campaign without image and video needs no screening; any other needs its findings first. */
export const mayApprove = ({ hasImage, hasVideo, screening }: SponsorCampaign): boolean =>
  (!hasImage && !hasVideo) || (screening?.state === "DONE" && screening.evidence !== undefined);
