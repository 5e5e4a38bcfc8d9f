import { Options } from "../../core/forms/Options";
import { Icon } from "../../core/kit/Icon";
import { useSchool } from "../../core/school/SchoolContext";
import { classAndLevelChoices } from "../lessons/classAndLevelChoices";

interface UseSetProps {
  classId: string;
  onClass: (classId: string) => void;
  busy: boolean;
  /** Whether the set to copy is still loading. */
  blocked: boolean;
  onUse: () => void;
}

export function UseSet({ classId, onClass, busy, blocked, onUse }: UseSetProps) {
  const { classes } = useSchool().b;
  return (
    <>
      <label>
        <span>Klasa, dla której przygotujesz szkic</span>
        <select value={classId} disabled={busy} onChange={(event) => onClass(event.target.value)}>
          <Options of={classAndLevelChoices(classes)} />
        </select>
      </label>
      <button
        type="button"
        className="button primary"
        disabled={busy || blocked || !classId}
        onClick={onUse}
      >
        <Icon name="Files" size={18} />
        {busy ? "Zapisuję…" : "Użyj i edytuj w mojej klasie"}
      </button>
    </>
  );
}
