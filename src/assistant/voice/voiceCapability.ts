import { apiJson } from "../../core/api/client";
import { maySupportSpeech, speechCapabilities } from "../../core/phone/speech";
import type { SpeechCapabilities } from "../../core/phone/veltaSpeech";

/** Whether the server allows this user to use the device's speech recognition. */
export interface VoicePermission {
  allowed: boolean;
  /** Why speech is not available. */
  reason?: string;
}

/** The server's permission, and the phone's capabilities. */
export type VoiceCapability = VoicePermission & Partial<SpeechCapabilities>;

export const voicePermissionPath = "/voice/capability?localOnly=1";

export async function loadVoiceCapability(signal?: AbortSignal): Promise<VoiceCapability> {
  const [permission, device] = await Promise.all([
    apiJson<VoicePermission>(voicePermissionPath, { signal }),
    maySupportSpeech ? speechCapabilities() : {},
  ]);
  return { ...permission, ...device };
}

/** Whether to show the microphone. */
export const canUseMicrophone = (capability: VoiceCapability | undefined): boolean =>
  maySupportSpeech &&
  capability?.allowed === true &&
  capability.available === true &&
  capability.offline === true &&
  capability.polishReady !== false;
