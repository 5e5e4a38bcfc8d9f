import { createContext } from "react";

/** Closes the nearest dialog, as its "Zamknij" button does. Undefined outside dialogs. */
export const CloseContext = createContext<(() => void) | undefined>(undefined);
