import { createContext } from "react";

/** The wish to close the nearest dialog, as its own "Zamknij" expresses it. */
export const CloseContext = createContext<() => void>(() => {});
