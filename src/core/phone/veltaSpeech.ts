import { registerPlugin } from "@capacitor/core";

type LanguageStatus = "ready" | "missing" | "pending" | "unsupported" | "unavailable" | "unknown";

export interface SpeechCapabilities {
  /** The device has a recognition service. */
  available: boolean;
  /** It needs no network. */
  offline: boolean;
  /** False while the device lacks its Polish package. */
  polishReady?: boolean;
  languageStatus?: LanguageStatus;
  /** The system can be asked to fetch the Polish package. */
  canDownload?: boolean;
}

/** The phone app's own plugin, which turns Polish speech into text on the device. */
export const VeltaSpeech = registerPlugin<{
  capabilities: () => Promise<SpeechCapabilities>;
  /** Completes with one utterance. */
  listen: (options: { offlineOnly: true }) => Promise<{ text: string }>;
  /** Ends a running `listen`. */
  cancel: () => Promise<void>;
  requestPolishModel: () => Promise<void>;
}>("VeltaSpeech");
