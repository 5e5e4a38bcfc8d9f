import { errorText } from "../../core/api/apiError";
import type { LatePlayer } from "../../core/sound/latePlayer";
import type { PlayedSound } from "../../core/sound/playSound";
import { TurnRunner } from "../TurnRunner";
import type { CompanionLine, RecordedLine } from "./companionLines";
import type { CompanionPersona } from "./companionPersonas";
import type { CompanionSpeech } from "./companionSpeech";

export type CompanionGesture = "Idle" | "Greet" | "Explain" | "Listen" | "Encourage";

export interface LineView {
  personaId: CompanionPersona["id"];
  gesture: CompanionGesture;
  caption: string;
  error: string;
  isLoading: boolean;
  isPlaying: boolean;
}

interface LineStart {
  load: (
    id: CompanionPersona["id"],
    line: CompanionLine,
    signal: AbortSignal,
  ) => Promise<RecordedLine>;
  player: LatePlayer;
}

export const SOUND_REFUSED =
  "Urządzenie zablokowało odtwarzanie. Naciśnij przycisk głosu ponownie.";
const UNPLAYABLE = "Nie udało się odtworzyć nagrania. Treść pozostaje w napisach.";

const still = {
  // untranslated: the name of a movement
  gesture: "Idle",
  isLoading: false,
  isPlaying: false,
} as const;

const nothingSaid = { caption: "Wybierz powitanie albo krótką wskazówkę.", error: "" };

/** The chosen companion's speech and gestures. Only the latest requested line is played. */
export class LineRunner extends TurnRunner<LineView> {
  /** The companion on the screen reads this in every frame. */
  readonly speech: { current: CompanionSpeech | undefined } = { current: undefined };
  readonly #start: LineStart;
  #played: PlayedSound | undefined;

  constructor(personaId: CompanionPersona["id"], start: LineStart) {
    super({ personaId, ...still, ...nothingSaid });
    this.#start = start;
  }

  readonly setGesture = (gesture: CompanionGesture): void => this.show({ gesture });

  readonly choose = (personaId: CompanionPersona["id"]): void => {
    this.stop();
    this.show({ personaId, ...nothingSaid });
  };

  readonly stop = (): void => {
    this.begin();
    this.speech.current = undefined;
    this.#played?.stop();
    this.#played = undefined;
    this.show(still);
  };

  readonly play = async (line: CompanionLine): Promise<void> => {
    this.stop();
    const { isCurrent, signal } = this.begin();
    this.show({ error: "", isLoading: true });
    this.#start.player.expect();
    try {
      const { sound, text, cues } = await this.#start.load(this.view().personaId, line, signal);
      if (!isCurrent()) return;
      this.show({ caption: text });
      const played = this.#start.player.play(sound);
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
