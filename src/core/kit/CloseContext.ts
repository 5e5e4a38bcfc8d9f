import { createContext } from "react";

/** Asks to close the nearest dialog, as its "Zamknij" does; undefined outside dialogs. */
export const CloseContext = createContext<(() => void) | undefined>(undefined);
