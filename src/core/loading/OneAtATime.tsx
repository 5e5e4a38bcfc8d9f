import { createContext, type ReactNode, useContext, useMemo, useRef, useState } from "react";

interface Turn {
  /** Whether an action is running. */
  isTaken: boolean;
  /** Returns whether the action may start. If so, it must call `leave` at its end. */
  take: () => boolean;
  leave: () => void;
}

const TurnContext = createContext<Turn>({ isTaken: false, take: () => true, leave: () => {} });

export const useTurn = () => useContext(TurnContext);

/** Only one of the actions inside can run at a time. */
export function OneAtATime({ children }: { children: ReactNode }) {
  const [isTaken, setTaken] = useState(false);
  // A second click can come before React has rendered the first one's state.
  const taken = useRef(false);
  const turn = useMemo(() => {
    const set = (value: boolean) => {
      taken.current = value;
      setTaken(value);
    };
    return {
      isTaken,
      take() {
        if (taken.current) return false;
        set(true);
        return true;
      },
      leave: () => set(false),
    };
  }, [isTaken]);
  return <TurnContext value={turn}>{children}</TurnContext>;
}
