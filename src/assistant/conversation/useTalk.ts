import {
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from "react";
import { apiJson } from "../../core/api/client";
import { useLoad } from "../../core/loading/useLoad";
import { isSpeechPhone, listenToSpeech, speechCapabilities } from "../../core/phone/speech";
import { useSchool } from "../../core/school/SchoolContext";
import { latePlayer } from "../../core/sound/latePlayer";
import { companionForRole, personaOf } from "../companions/companionPersonas";
import { stopOutOfSight } from "../companions/stopOutOfSight";
import { useUnsentQuestion } from "../log/useUnsentQuestion";
import { useStudioPreferences } from "../preferences/useStudioPreferences";
import { askVelta, chatModeOf } from "../tutor/tutor";
import {
  maySpeak,
  type VoiceCapability,
  type VoicePermission,
  voicePermissionPath,
} from "../voice/voiceCapability";
import { speakReply } from "./studioSpeech";
import { TalkRunner, type TalkWishes } from "./TalkRunner";

export type Talk = ReturnType<typeof useTalk>;

/** The signed-in user's conversation, with all settings for its sound. */
export function useTalk() {
  const { role } = useSchool().b.user;
  const studio = usePreferences();
  const { preferences, bridge } = studio;
  const persona = personaOf(companionForRole(role));
  const { data: capability, error: capabilityError } = useLoad<VoiceCapability>(
    voicePermissionPath,
    { read: askCapability },
  );
  const canHear = maySpeak(capability);

  const { voice, avatar, speed } = preferences;
  const wishes: TalkWishes = {
    mode: chatModeOf(role),
    voice: { voice, avatar, speed },
    companion: { voice: persona.voice, avatar: persona.id, speed: persona.speed },
    canSpeak: bridge,
    canHear,
  };
  const latest = useRef(wishes);
  useLayoutEffect(() => {
    latest.current = wishes;
  });
  const [question, setQuestion] = useUnsentQuestion("studio");
  const [runner] = useState(() => openRunner(question, () => latest.current));
  const view = useSyncExternalStore(runner.follow, runner.view);
  const keepQuestion = useEffectEvent(() => setQuestion(runner.view().text));
  useEffect(() => runner.follow(() => keepQuestion()), [runner]);
  useEffect(() => stopOutOfSight(runner), [runner]);

  return { runner, view, studio, persona, canHear, capability, capabilityError };
}

function openRunner(text: string, wishes: () => TalkWishes): TalkRunner {
  return new TalkRunner({
    text,
    wishes,
    ask: (request, signal) => askVelta({ ...request, requestId: crypto.randomUUID() }, signal),
    speak: speakReply,
    listen: listenToSpeech,
    player: latePlayer(),
  });
}

function usePreferences() {
  const studio = useStudioPreferences();
  if (!studio) throw new Error("useTalk outside the signed-in application");
  return studio;
}

/** If a phone fails to report whether it supports speech recognition, assume that it does not. */
async function askCapability(signal?: AbortSignal): Promise<VoiceCapability> {
  const [school, device] = await Promise.all([
    apiJson<VoicePermission>(voicePermissionPath, { signal }),
    isSpeechPhone ? speechCapabilities().catch(() => undefined) : undefined,
  ]);
  return { ...school, ...device };
}
