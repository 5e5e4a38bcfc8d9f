import { registerPlugin } from "@capacitor/core";

type LanguageStatus = "ready" | "missing" | "pending" | "unsupported" | "unavailable" | "unknown";

export interface SpeechCapabilities {
  /** The device can recognise speech. */
  available: boolean;
  /** Speech recognition works without a network. */
  offline: boolean;
  /** False if the device lacks the Polish language package. */
  polishReady?: boolean;
  languageStatus?: LanguageStatus;
  /** The system can download the Polish package. */
  canDownload?: boolean;
}

/** The phone app's own plugin, which turns Polish speech into text on the device. */
export const VeltaSpeech = registerPlugin<{
  capabilities: () => Promise<SpeechCapabilities>;
  /** Resolves with one sentence. */
  listen: (options: { offlineOnly: true }) => Promise<{ text: string }>;
  /** Ends a running `listen`. */
  cancel: () => Promise<void>;
  requestPolishModel: () => Promise<void>;
}>("VeltaSpeech");
