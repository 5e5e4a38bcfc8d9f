import { createContext, type ReactNode, useContext, useMemo, useRef, useState } from "react";

interface Lock {
  isActionRunning: boolean;
  /** Returns whether the action may start. If so, it must call `unlock` at its end. */
  lock: () => boolean;
  unlock: () => void;
}

const LockContext = createContext<Lock>({
  isActionRunning: false,
  lock: () => true,
  unlock: () => {},
});

export const useActionLock = () => useContext(LockContext);

/** Only one of the actions inside can run at a time. */
export function ActionLock({ children }: { children: ReactNode }) {
  const [isActionRunning, setActionRunning] = useState(false);
  // A second click can come before React has rendered the first one's state.
  const locked = useRef(false);
  const value = useMemo(() => {
    const set = (isRunning: boolean) => {
      locked.current = isRunning;
      setActionRunning(isRunning);
    };
    return {
      isActionRunning,
      lock() {
        if (locked.current) return false;
        set(true);
        return true;
      },
      unlock: () => set(false),
    };
  }, [isActionRunning]);
  return <LockContext value={value}>{children}</LockContext>;
}
