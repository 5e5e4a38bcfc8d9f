/*
 * Tests the conversation runner's phases with fake timers and promises that the test settles by
 * hand. `open` builds a runner whose questions, speeches, recordings and sounds stay pending until
 * a test settles the newest one through `last`. A test starts a runner method without awaiting it,
 * settles the call, awaits `settle` so that the runner can react, and then checks `view()`. The
 * order matters, because a call must exist before `last` can return it.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { ApiError } from "../../core/api/apiError";
import type { SoundEnd } from "../../core/sound/playSound";
import type { AiChatRequest, AiChatResponse } from "../tutor/tutor";
import { ConversationRunner, type ConversationSettings } from "./ConversationRunner";
import type { SpeechRequest, SpokenReply } from "./studioSpeech";

/** A fake for requests, recordings or sounds. The test resolves or rejects each call. */
function manualCalls<Input, Result>() {
  // Calls stay in the list after they are settled, so tests can also count how many were made.
  const calls: {
    input: Input;
    resolve: (result: Result) => void;
    reject: (error: Error) => void;
  }[] = [];
  const start = (input: Input) =>
    new Promise<Result>((resolve, reject) => {
      // A promise runs this function at once, so the call is listed before `start` returns and
      // `last` finds it without waiting.
      calls.push({ input, resolve, reject });
    });
  const last = () => {
    const call = calls.at(-1);
    if (!call) throw new Error("there was no call");
    return call;
  };
  return { calls, start, last };
}

/**
 * The question is message 0 and the answer message 1. The runner sends this index as
 * `messageIndex` when it asks for the speech.
 */
const response: AiChatResponse = { reply: "Co już wiesz?", answerIndex: 1, conversationId: "c1" };
const spoken: SpokenReply = {
  audio: "",
  spokenText: "Co już wiesz?",
  truncated: false,
  visemes: [{ start: 0, end: 0.1, target: "viseme_O" }],
};
/**
 * Must match the runner's own text, which it doesn't export.
 */
const STOPPED = "Zatrzymano. Mikrofon jest wyłączony.";

/**
 * Builds a runner with fakes and returns both. The two voices differ in avatar and speed, so a
 * test can tell which one was requested.
 */
function open(change: Partial<ConversationSettings> = {}) {
  const settings: ConversationSettings = {
    mode: "tutor",
    characterVoice: { voice: "pl_PL-gosia-medium", avatar: "velta", speed: 1.2 },
    companionVoice: { voice: "pl_PL-darkman-medium", avatar: "olek", speed: 1.09 },
    canSpeak: true,
    canHear: true,
    ...change,
  };
  const questions = manualCalls<AiChatRequest, AiChatResponse>();
  const speeches = manualCalls<SpeechRequest, SpokenReply>();
  const recordings = manualCalls<undefined, string | undefined>();
  const sounds = manualCalls<Blob | string, SoundEnd>();
  const stopRecording = vi.fn();
  // The runner only hands the audio element on to `speech.current`, so an empty object is enough.
  const player = {} as HTMLAudioElement;
  const runner = new ConversationRunner({
    text: "",
    settings: () => settings,
    ask: questions.start,
    speak: speeches.start,
    // `stop` is only counted and doesn't settle the recording, so a test can still deliver a late
    // result.
    listen: () => ({ said: recordings.start(undefined), stop: stopRecording }),
    player: {
      unlock: () => {},
      play: (sound) => {
        const ended = sounds.start(sound);
        // Taken right after the start, so that `stop` ends this sound and not a later one. Once it
        // has resolved the promise, a further `resolve` has no effect.
        const { resolve } = sounds.last();
        return { player, started: Promise.resolve(), ended, stop: () => resolve("stopped") };
      },
    },
  });
  // Lets waiting promise callbacks run without moving the clock, so the 20-second listening limit
  // doesn't come closer.
  const settle = () => vi.advanceTimersByTimeAsync(0);
  /** Sends a question and continues until its response is being read aloud. */
  async function hearResponse() {
    runner.setText("Ułamki");
    void runner.send();
    questions.last().resolve(response);
    // The speech is requested only after the runner has handled the response. Without this wait,
    // `last` would throw.
    await settle();
    speeches.last().resolve(spoken);
    await settle();
  }
  return {
    runner,
    settings,
    questions,
    speeches,
    recordings,
    sounds,
    stopRecording,
    settle,
    hearResponse,
  };
}

beforeEach(() => {
  vi.useFakeTimers();
  // Vitest runs the returned function after each test, which brings the real timers back.
  return () => vi.useRealTimers();
});

it("listens again after reading a response aloud, if the user has chosen that", async () => {
  const { runner, questions, recordings, sounds, settle, speeches } = open();
  runner.setListensAgain(true);
  void runner.listen();
  // No wait is needed, because `listen` sets the phase before its first `await`.
  expect(runner.view()).toMatchObject({ phase: "listening" });
  recordings.last().resolve("Ułamki");
  await settle();
  expect(runner.view()).toMatchObject({ phase: "thinking", text: "Ułamki" });
  // There is no `conversationId` yet, because the runner leaves it out while it is empty.
  expect(questions.last().input).toEqual({ message: "Ułamki", mode: "tutor", companion: false });
  questions.last().resolve(response);
  await settle();
  expect(speeches.last().input).toEqual({
    conversationId: "c1",
    messageIndex: 1,
    voice: "pl_PL-gosia-medium",
    avatar: "velta",
    speed: 1.2,
  });
  speeches.last().resolve({ ...spoken, truncated: true });
  await settle();
  expect(runner.view()).toMatchObject({
    phase: "speaking",
    text: "",
    caption: "Początek odpowiedzi: ",
    spoken: "Co już wiesz?",
  });
  sounds.last().resolve("over");
  await settle();
  expect(runner.view()).toMatchObject({ phase: "listening", spoken: "" });
  // One recording by the user's request, and one that the runner opened after the sound was over.
  expect(recordings.calls).toHaveLength(2);
});

it.each<[string, SoundEnd, string, string]>([
  [
    "a sound that played to its end",
    "over",
    "",
    "Twoja kolej. Możesz odpowiedzieć głosem lub napisać.",
  ],
  ["a phone call that paused the sound", "paused", "", STOPPED],
  [
    "a sound that can't be played",
    "broken",
    "Nie udało się odtworzyć dźwięku. Tekst pozostaje dostępny.",
    "Twoja kolej.",
  ],
  [
    "a device that blocked the sound",
    "refused",
    "Urządzenie zablokowało odtwarzanie. Naciśnij przycisk głosu ponownie.",
    "Twoja kolej.",
  ],
])(
  "becomes idle after %s, and stops the companion's speech",
  async (_what, end, error, caption) => {
    const { runner, sounds, recordings, settle, hearResponse } = open();
    // Comes before the response, because the switch clears the conversation. The cues are
    // published only while the companion is shown.
    runner.setShowsCompanion(true);
    await hearResponse();
    expect(runner.speech.current?.cues).toEqual(spoken.visemes);
    sounds.last().resolve(end);
    await settle();
    expect(runner.view()).toMatchObject({ phase: "idle", error, caption });
    expect(runner.speech.current).toBeUndefined();
    // `listensAgain` is off by default, so even a sound that ended normally opens no microphone.
    expect(recordings.calls).toEqual([]);
  },
);

it("does not open the microphone if something else paused the sound", async () => {
  const { runner, sounds, recordings, settle, hearResponse } = open();
  runner.setListensAgain(true);
  await hearResponse();
  sounds.last().resolve("paused");
  await settle();
  expect(recordings.calls).toEqual([]);
  // A pause is handled like the user's own stop, which turns `listensAgain` off too.
  expect(runner.view()).toMatchObject({ phase: "idle", listensAgain: false });
});

it.each(["question", "speech", "sound", "listening"] as const)(
  "ignores a late result after the user has stopped the %s",
  async (stage) => {
    const { runner, questions, speeches, sounds, recordings, stopRecording, settle } = open();
    runner.setText("Ułamki");
    if (stage === "listening") void runner.listen();
    else void runner.send();
    // Later stages need the earlier calls answered first: "speech" needs the response, and "sound"
    // needs the prepared speech as well.
    if (stage === "speech" || stage === "sound") {
      questions.last().resolve(response);
      await settle();
    }
    if (stage === "sound") {
      speeches.last().resolve(spoken);
      await settle();
    }
    runner.stop();
    // The whole view is kept, so the comparison below notices a late change to any field.
    const stopped = runner.view();
    expect(stopped).toMatchObject({ phase: "idle", caption: STOPPED, error: "" });
    if (stage === "question") questions.last().resolve(response);
    // Rejects instead of resolving, so that the failure path is also shown to ignore a stopped
    // phase.
    if (stage === "speech") speeches.last().reject(new Error("late"));
    if (stage === "sound") sounds.last().resolve("over");
    if (stage === "listening") recordings.last().resolve("Pogoda");
    await settle();
    expect(runner.view()).toEqual(stopped);
    // The runner drops its stop function when it calls it, so a recording is stopped once.
    expect(stopRecording).toHaveBeenCalledTimes(stage === "listening" ? 1 : 0);
  },
);

it("keeps an unanswered question, so that the user can send it again", async () => {
  const { runner, questions, settle } = open({ canSpeak: false });
  runner.setText(" Ułamki ");
  void runner.send();
  // Ignored, because the first call has already set the phase to "thinking".
  void runner.send();
  expect(questions.calls).toHaveLength(1);
  questions.last().reject(new ApiError("Nie udało się połączyć."));
  await settle();
  expect(runner.view()).toMatchObject({
    phase: "idle",
    text: " Ułamki ",
    error: "Nie udało się połączyć.",
    caption: "Nie wiadomo, czy wiadomość dotarła. Możesz wysłać ją ponownie.",
  });
  void runner.send();
  expect(runner.view().error).toBe("");
  // The field now differs from the sent text, so the response must not empty it.
  runner.setText("A potem?");
  questions.last().resolve(response);
  await settle();
  expect(runner.view()).toMatchObject({ text: "A potem?", conversationId: "c1", phase: "idle" });

  void runner.send();
  expect(questions.last().input.conversationId).toBe("c1");
  questions.last().reject(new ApiError("Tej rozmowy już nie ma.", 404));
  await settle();
  expect(runner.view().caption).toBe("Wiadomość nie została wysłana. Możesz spróbować ponownie.");
  void runner.send();
  // The 404 made the runner forget "c1", so the next question starts a new conversation.
  expect(questions.last().input.conversationId).toBeUndefined();
});

it("does not read a safety response aloud, and starts a new conversation after it", async () => {
  const { runner, questions, speeches, settle, sounds, hearResponse } = open();
  await hearResponse();
  sounds.last().resolve("over");
  await settle();
  runner.setText("Boję się");
  void runner.send();
  questions.last().resolve({ reply: "Zadzwoń: 112", conversationId: "c1", safety: true });
  await settle();
  // The one speech is from `hearResponse`; the safety response added none.
  expect(speeches.calls).toHaveLength(1);
  expect(runner.view()).toMatchObject({
    caption: "Przeczytaj informację o wsparciu.",
    conversationId: "",
  });
  // "c1" was still open when the safety response arrived, so its two messages join the first two.
  // Only the id is cleared.
  expect(runner.view().transcript).toHaveLength(4);
  runner.setText("Ułamki");
  void runner.send();
  questions.last().resolve(response);
  await settle();
  // With no open id, the next exchange replaces the four messages with its own two.
  expect(runner.view().transcript).toHaveLength(2);
});

it("explains once why reading aloud is not allowed, and continues in writing", async () => {
  const { runner, questions, speeches, settle } = open();
  runner.setText("Ułamki");
  void runner.send();
  questions.last().resolve(response);
  await settle();
  speeches.last().reject(new ApiError("Poproś o zgodę.", 403));
  await settle();
  // The refusal becomes the caption and not an error, because this reading started by itself.
  expect(runner.view()).toMatchObject({ caption: "Poproś o zgodę.", error: "", readsAloud: false });
  runner.setText("A potem?");
  void runner.send();
  questions.last().resolve(response);
  await settle();
  // Still one, because the refusal turned `readsAloud` off.
  expect(speeches.calls).toHaveLength(1);
  expect(runner.view()).toMatchObject({ phase: "idle", caption: "Twoja kolej." });

  void runner.readAgain(1);
  speeches.last().reject(new ApiError("Poproś o zgodę.", 403));
  await settle();
  expect(runner.view().error, "this time the user has asked for the sound").toBe("Poproś o zgodę.");
});

it("keeps the typed text if nothing was recognised, and stops listening after 20 seconds", async () => {
  const { runner, recordings, speeches, questions, stopRecording, settle } = open();
  runner.setText("Zaczęte pytanie");
  void runner.listen();
  recordings.last().resolve(undefined);
  await settle();
  expect(runner.view()).toMatchObject({ phase: "idle", text: "Zaczęte pytanie" });

  void runner.listen();
  recordings.last().reject(new Error(""));
  await settle();
  expect(runner.view()).toMatchObject({ phase: "idle", error: "Mikrofon jest niedostępny." });

  void runner.send();
  questions.last().resolve(response);
  await settle();
  // Three times the listening limit. That timer was cleared when the recordings ended, and
  // preparing speech has no limit in the runner.
  await vi.advanceTimersByTimeAsync(60_000);
  expect(runner.view(), "the speech is still being prepared").toMatchObject({ phase: "thinking" });
  expect(speeches.calls).toHaveLength(1);

  runner.stop();
  void runner.listen();
  // Exactly the runner's limit, so its timer fires, stops the recording and makes the runner idle.
  await vi.advanceTimersByTimeAsync(20_000);
  expect(stopRecording).toHaveBeenCalled();
  expect(runner.view()).toMatchObject({
    phase: "idle",
    caption: "Minął czas nasłuchiwania. Naciśnij mikrofon ponownie.",
  });
});

it("does not send a spoken command, and starts a new conversation for another character", async () => {
  const { runner, recordings, questions, speeches, settle, hearResponse } = open();
  runner.openTab("commands");
  void runner.listen();
  recordings.last().resolve("pokaż oceny");
  await settle();
  expect(runner.view()).toMatchObject({ phase: "idle", text: "pokaż oceny" });
  // Recognised words are put in the field on either tab, but sent only from the conversation tab.
  expect(questions.calls).toEqual([]);

  // Works with the commands tab open, because `send` doesn't look at the tab.
  await hearResponse();
  runner.setShowsCompanion(true);
  expect(runner.view()).toMatchObject({ phase: "idle", transcript: [], conversationId: "" });
  await hearResponse();
  expect(questions.last().input).toEqual({ message: "Ułamki", mode: "tutor", companion: true });
  // The companion's voice, where the default character would give "velta" and 1.2.
  expect(speeches.last().input).toMatchObject({ avatar: "olek", speed: 1.09 });
});
