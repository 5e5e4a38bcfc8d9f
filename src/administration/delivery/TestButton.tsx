import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import type { IconName } from "../../core/kit/iconRegistry";
import { useTurn } from "../../core/loading/OneAtATime";
import type { Action } from "../../core/loading/useAction";

interface TestButtonProps {
  label: string;
  busyLabel: string;
  icon: IconName;
  test: Pick<Action, "busy" | "error">;
  /** What it would test is not there yet. */
  blocked: boolean;
  onPress: () => void;
}

/** What a test has found wrong with the field of this path. */
export const issueText = ({ issues }: Pick<Action, "issues">, path: string) =>
  issues.find((issue) => issue.path === path)?.message;

/** Tries out stored settings, and tells beside it why that failed. */
export function TestButton({ label, busyLabel, icon, test, blocked, onPress }: TestButtonProps) {
  const { isTaken } = useTurn();
  return (
    <>
      <button type="button" className="button" disabled={isTaken || blocked} onClick={onPress}>
        <Icon name={icon} size={18} />
        {test.busy ? busyLabel : label}
      </button>
      <ErrorNotice error={test.error} />
    </>
  );
}
