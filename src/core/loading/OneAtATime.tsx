import { createContext, type ReactNode, useContext, useMemo, useRef, useState } from "react";

interface Turn {
  /** An action is under way. */
  isTaken: boolean;
  /** Answers whether the action may begin; then it calls `leave` at its end. */
  take: () => boolean;
  leave: () => void;
}

const TurnContext = createContext<Turn>({ isTaken: false, take: () => true, leave: () => {} });

export const useTurn = () => useContext(TurnContext);

/** All actions inside share one turn: while one is under way, no other begins. */
export function OneAtATime({ children }: { children: ReactNode }) {
  const [isTaken, setTaken] = useState(false);
  // A second press arrives before React has drawn the first one's turn.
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
