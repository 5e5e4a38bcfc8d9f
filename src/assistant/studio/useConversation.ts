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
import { listenToSpeech, maySupportSpeech, speechCapabilities } from "../../core/phone/speech";
import { useSchool } from "../../core/school/SchoolContext";
import { createSoundPlayer } from "../../core/sound/soundPlayer";
import { companionForRole, personaOf } from "../companions/companionPersonas";
import { stopWhenHidden } from "../companions/stopWhenHidden";
import { useUnsentQuestion } from "../log/useUnsentQuestion";
import { useStudioPreferences } from "../preferences/useStudioPreferences";
import { type AiChatRequest, type AiChatResponse, askVelta, chatModeOf } from "../tutor/tutor";
import { useSafetyAnswer } from "../tutor/useSafetyAnswer";
import {
  canUseMicrophone,
  type VoiceCapability,
  type VoicePermission,
  voicePermissionPath,
} from "../voice/voiceCapability";
import { ConversationRunner, type ConversationSettings } from "./ConversationRunner";
import { speakReply } from "./studioSpeech";

export type StudioConversation = ReturnType<typeof useConversation>;

/** The signed-in user's conversation with the assistant, by voice and in writing. */
export function useConversation() {
  const { id, role } = useSchool().b.user;
  const studio = usePreferences();
  const { preferences, canReadAloud } = studio;
  const persona = personaOf(companionForRole(role));
  const { data: capability, error: capabilityError } = useLoad<VoiceCapability>(
    voicePermissionPath,
    { read: loadCapability },
  );
  const canHear = canUseMicrophone(capability);

  const { voice, avatar, speed } = preferences;
  const settings: ConversationSettings = {
    mode: chatModeOf(role),
    characterVoice: { voice, avatar, speed },
    companionVoice: { voice: persona.voice, avatar: persona.id, speed: persona.speed },
    canSpeak: canReadAloud,
    canHear,
  };
  const latest = useRef(settings);
  useLayoutEffect(() => {
    latest.current = settings;
  });
  const { text: question, setText: setQuestion, waitFor } = useUnsentQuestion("studio");
  const [safetyAnswer, setSafetyAnswer, hideSafetyAnswerLater] = useSafetyAnswer("studio", id);

  async function ask(request: AiChatRequest): Promise<AiChatResponse> {
    const hideEarlierAnswer = hideSafetyAnswerLater();
    const response = await askVelta({ ...request, requestId: crypto.randomUUID() });
    // The earlier answer belongs to another conversation. It is still needed if the question fails,
    // or if the user has stopped waiting and sees no new answer.
    const isAwaited = runner.pendingQuestion()?.text.trim() === request.message;
    if (!request.conversationId && isAwaited) hideEarlierAnswer();
    if (response.safety) {
      setSafetyAnswer(response.reply);
      // The user may have stopped waiting, which leaves the question in the field.
      setQuestion((text) => (text.trim() === request.message ? "" : text));
    }
    return response;
  }

  const [runner] = useState(
    () =>
      new ConversationRunner({
        text: question,
        settings: () => latest.current,
        ask,
        speak: speakReply,
        listen: listenToSpeech,
        player: createSoundPlayer(),
      }),
  );
  const view = useSyncExternalStore(runner.subscribe, runner.view);
  const saveQuestion = useEffectEvent(() => setQuestion(runner.view().text));
  const leave = useEffectEvent(() => {
    const pending = runner.pendingQuestion();
    if (pending) waitFor(pending.text, pending.response).catch(() => {});
  });
  useEffect(() => {
    const stopSaving = runner.subscribe(() => saveQuestion());
    const stopMedia = stopWhenHidden(runner);
    return () => {
      stopSaving();
      leave();
      stopMedia();
    };
  }, [runner]);

  // A question from the last visit returns if it could not be answered.
  useEffect(() => {
    if (question !== runner.view().text) runner.setText(question);
  }, [question, runner]);

  return { runner, view, studio, persona, canHear, capability, capabilityError, safetyAnswer };
}

function usePreferences() {
  const studio = useStudioPreferences();
  if (!studio) throw new Error("useConversation outside the signed-in application");
  return studio;
}

/** If a phone fails to report whether it supports speech recognition, assume that it does not. */
async function loadCapability(signal?: AbortSignal): Promise<VoiceCapability> {
  const [permission, device] = await Promise.all([
    apiJson<VoicePermission>(voicePermissionPath, { signal }),
    maySupportSpeech ? speechCapabilities().catch(() => undefined) : undefined,
  ]);
  return { ...permission, ...device };
}
