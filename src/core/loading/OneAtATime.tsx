import { createContext, type ReactNode, useContext, useMemo, useRef, useState } from "react";

interface Turn {
  isActionRunning: boolean;
  /** Returns whether the action may start. If so, it must call `leave` at its end. */
  take: () => boolean;
  leave: () => void;
}

const TurnContext = createContext<Turn>({
  isActionRunning: false,
  take: () => true,
  leave: () => {},
});

export const useTurn = () => useContext(TurnContext);

/** Only one of the actions inside can run at a time. */
export function OneAtATime({ children }: { children: ReactNode }) {
  const [isActionRunning, setActionRunning] = useState(false);
  // A second click can come before React has rendered the first one's state.
  const running = useRef(false);
  const turn = useMemo(() => {
    const set = (value: boolean) => {
      running.current = value;
      setActionRunning(value);
    };
    return {
      isActionRunning,
      take() {
        if (running.current) return false;
        set(true);
        return true;
      },
      leave: () => set(false),
    };
  }, [isActionRunning]);
  return <TurnContext value={turn}>{children}</TurnContext>;
}
