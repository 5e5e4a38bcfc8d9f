import { apiJson } from "../../core/api/client";
import { isSpeechPhone, speechCapabilities } from "../../core/phone/speech";
import type { SpeechCapabilities } from "../../core/phone/veltaSpeech";

/** What the school says: whether this user may speak, with recognition on the device alone. */
export interface VoicePermission {
  allowed: boolean;
  /** Why speaking is not offered. */
  reason?: string;
}

/** What the school allows, and what the phone is able to do. */
export type VoiceCapability = VoicePermission & Partial<SpeechCapabilities>;

export const voicePermissionPath = "/voice/capability?localOnly=1";

export async function askVoiceCapability(signal?: AbortSignal): Promise<VoiceCapability> {
  const [school, device] = await Promise.all([
    apiJson<VoicePermission>(voicePermissionPath, { signal }),
    isSpeechPhone ? speechCapabilities() : {},
  ]);
  return { ...school, ...device };
}

/** Whether the microphone is offered. */
export const maySpeak = (capability: VoiceCapability | undefined): boolean =>
  isSpeechPhone &&
  capability?.allowed === true &&
  capability.available === true &&
  capability.offline === true &&
  capability.polishReady !== false;
