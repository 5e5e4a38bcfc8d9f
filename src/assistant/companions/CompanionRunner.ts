import { errorText } from "../../core/api/apiError";
import type { PlayedSound } from "../../core/sound/playSound";
import type { SoundPlayer } from "../../core/sound/soundPlayer";
import { TurnRunner } from "../TurnRunner";
import type { CompanionLine, RecordedLine } from "./companionLines";
import type { CompanionPersona } from "./companionPersonas";
import type { CompanionSpeech } from "./companionSpeech";

export type CompanionGesture = "Idle" | "Greet" | "Explain" | "Listen" | "Encourage";

export interface CompanionState {
  personaId: CompanionPersona["id"];
  gesture: CompanionGesture;
  caption: string;
  error: string;
  isLoading: boolean;
  isPlaying: boolean;
}

interface CompanionRunnerOptions {
  load: (
    id: CompanionPersona["id"],
    line: CompanionLine,
    signal: AbortSignal,
  ) => Promise<RecordedLine>;
  player: SoundPlayer;
}

export const SOUND_REFUSED =
  "Urządzenie zablokowało odtwarzanie. Naciśnij przycisk głosu ponownie.";
const UNPLAYABLE = "Nie udało się odtworzyć nagrania. Treść pozostaje w napisach.";

const idleState = {
  // untranslated: the name of a gesture
  gesture: "Idle",
  isLoading: false,
  isPlaying: false,
} as const;

const initialTexts = { caption: "Wybierz powitanie albo krótką wskazówkę.", error: "" };

/** The chosen companion's speech and gestures. Plays only the latest requested recording. */
export class CompanionRunner extends TurnRunner<CompanionState> {
  /** The companion on the screen reads this in every frame. */
  readonly speech: { current: CompanionSpeech | undefined } = { current: undefined };
  readonly #options: CompanionRunnerOptions;
  #played: PlayedSound | undefined;

  constructor(personaId: CompanionPersona["id"], options: CompanionRunnerOptions) {
    super({ personaId, ...idleState, ...initialTexts });
    this.#options = options;
  }

  readonly setGesture = (gesture: CompanionGesture): void => this.show({ gesture });

  readonly choose = (personaId: CompanionPersona["id"]): void => {
    this.stop();
    this.show({ personaId, ...initialTexts });
  };

  readonly stop = (): void => {
    // A new turn aborts the current one.
    this.begin();
    this.speech.current = undefined;
    this.#played?.stop();
    this.#played = undefined;
    this.show(idleState);
  };

  readonly play = async (line: CompanionLine): Promise<void> => {
    this.stop();
    const { isCurrent, signal } = this.begin();
    this.show({ error: "", isLoading: true });
    this.#options.player.unlock();
    try {
      const { sound, text, cues } = await this.#options.load(this.view().personaId, line, signal);
      if (!isCurrent()) return;
      this.show({ caption: text });
      const played = this.#options.player.play(sound);
      this.#played = played;
      // `ended` also reports why the sound did not start.
      played.started.then(
        () => {
          if (!isCurrent()) return;
          this.speech.current = { audio: played.player, cues };
          this.show({ isLoading: false, isPlaying: true });
        },
        () => {},
      );
      const end = await played.ended;
      if (!isCurrent()) return;
      this.stop();
      if (end === "refused") this.show({ error: SOUND_REFUSED });
      if (end === "broken") this.show({ error: UNPLAYABLE });
    } catch (failure) {
      if (!isCurrent()) return;
      this.stop();
      this.show({ error: errorText(failure) });
    }
  };
}
