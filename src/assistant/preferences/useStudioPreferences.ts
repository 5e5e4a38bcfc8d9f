import { createContext, useContext } from "react";
import type { StudioPreferences } from "./studioPreferences";

interface StudioPreferencesState {
  /** The defaults until the first load has succeeded. */
  preferences: StudioPreferences;
  /** Saves a change. Does nothing before the first load and while another change is being saved. */
  save: (change: Partial<Omit<StudioPreferences, "revision">>) => Promise<void>;
  ready: boolean;
  busy: boolean;
  /** The error of the last failed load or save. */
  error: string;
  /** The server can read the assistant's responses aloud. */
  canReadAloud: boolean;
  reload: () => Promise<void>;
}

export const StudioPreferencesContext = createContext<StudioPreferencesState | null>(null);

/**
 * The user's settings for the assistant and the application. Null outside the signed-in
 * application.
 */
export const useStudioPreferences = () => useContext(StudioPreferencesContext);
