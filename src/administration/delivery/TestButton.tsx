import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import type { IconName } from "../../core/kit/iconRegistry";
import { useActionLock } from "../../core/loading/ActionLock";
import type { Action } from "../../core/loading/useAction";

interface TestButtonProps {
  label: string;
  busyLabel: string;
  icon: IconName;
  test: Pick<Action, "busy" | "error">;
  /** There is nothing to test yet. */
  blocked: boolean;
  onPress: () => void;
}

/** The error that a test returned for the field with this path. */
export const issueText = ({ issues }: Pick<Action, "issues">, path: string) =>
  issues.find((issue) => issue.path === path)?.message;

/** Tests saved settings and shows the error if that fails. */
export function TestButton({ label, busyLabel, icon, test, blocked, onPress }: TestButtonProps) {
  const { isActionRunning } = useActionLock();
  return (
    <>
      <button
        type="button"
        className="button"
        disabled={isActionRunning || blocked}
        onClick={onPress}
      >
        <Icon name={icon} size={18} />
        {test.busy ? busyLabel : label}
      </button>
      <ErrorNotice error={test.error} />
    </>
  );
}
