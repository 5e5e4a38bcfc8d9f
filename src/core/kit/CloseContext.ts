import { createContext } from "react";

/** The wish to close the nearest dialog, as its own "Zamknij" expresses it; none on the page itself. */
export const CloseContext = createContext<(() => void) | undefined>(undefined);
