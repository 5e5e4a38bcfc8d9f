import { Field } from "../../core/forms/Field";
import type { ReadySetDetail, SetVariant } from "./readySet";
import type { SetPreview } from "./useSetPreview";

interface SetToolsProps {
  preview: SetPreview;
  set: ReadySetDetail;
  /** Whether a copy is being saved. */
  locked: boolean;
  showsKey: boolean;
  onShowsKey: (shows: boolean) => void;
}

const variants: readonly SetVariant[] = ["A", "B"];

export function SetTools({ preview, set, locked, showsKey, onShowsKey }: SetToolsProps) {
  const { variant, busy, open } = preview;
  return (
    <div className="set-tools">
      <p>
        {set.subject} · {`${set.questionCount} zadań`} · {`${set.points} pkt`}
      </p>
      <Field
        label="Wariant"
        choices={variants}
        value={variant}
        disabled={locked || busy}
        onValue={(wanted) => {
          // Show the pupils' sheet first when another variant opens.
          onShowsKey(false);
          open(set.id, wanted);
        }}
      />
      <button
        type="button"
        className="button"
        aria-pressed={showsKey}
        disabled={busy}
        onClick={() => onShowsKey(!showsKey)}
      >
        {showsKey ? "Pokaż arkusz ucznia" : "Pokaż klucz nauczyciela"}
      </button>
    </div>
  );
}
