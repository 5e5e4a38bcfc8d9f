import { Options } from "../../core/forms/Options";
import { Icon } from "../../core/kit/Icon";
import { useSchool } from "../../core/school/SchoolContext";
import { classAndLevelChoices } from "../lessons/classAndLevelChoices";

interface CopySetToClassProps {
  classId: string;
  onClass: (classId: string) => void;
  busy: boolean;
  /** Whether the set to copy is still loading. */
  blocked: boolean;
  onCopy: () => void;
}

/** Lets the teacher choose a class and copy the set into it as a draft. */
export function CopySetToClass({ classId, onClass, busy, blocked, onCopy }: CopySetToClassProps) {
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
        onClick={onCopy}
      >
        <Icon name="Files" size={18} />
        {busy ? "Zapisuję…" : "Użyj i edytuj w mojej klasie"}
      </button>
    </>
  );
}
