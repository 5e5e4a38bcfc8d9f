import { createContext, useContext } from "react";
import type { StudioPreferences } from "./studioPreferences";

interface PreferencesInUse {
  /** The defaults until the first load has succeeded. */
  preferences: StudioPreferences;
  /** Stores a change; does nothing before the first load and while another change is being stored. */
  save: (change: Partial<Omit<StudioPreferences, "revision">>) => Promise<void>;
  ready: boolean;
  busy: boolean;
  /** Of the last load or save that failed. */
  error: string;
  /** The server can speak new answers aloud. */
  bridge: boolean;
  reload: () => Promise<void>;
}

export const StudioPreferencesContext = createContext<PreferencesInUse | null>(null);

/** Nothing outside the signed-in application. */
export const useStudioPreferences = () => useContext(StudioPreferencesContext);
