import { createRoot } from "react-dom/client";
import { StudioPreferencesProvider } from "../src/assistant/preferences/StudioPreferencesProvider";
import { useStudioPreferences } from "../src/assistant/preferences/useStudioPreferences";

/** A page for `preferences.spec.ts`: it shows the preferences and has buttons that change them. */
function Preferences() {
  const context = useStudioPreferences();
  if (!context) return null;
  const { save, reload, ready, busy, error, canReadAloud, preferences } = context;
  const choose = (avatar: "leon" | "maja") => save({ avatar }).catch(() => {});
  return (
    <>
      <button type="button" onClick={() => choose("leon")}>
        Leon
      </button>
      <button type="button" onClick={() => choose("maja")}>
        Maja
      </button>
      <button type="button" onClick={reload}>
        Wczytaj
      </button>
      <output>{JSON.stringify({ ready, busy, error, canReadAloud, preferences })}</output>
    </>
  );
}

createRoot(document.body).render(
  <StudioPreferencesProvider>
    <Preferences />
  </StudioPreferencesProvider>,
);
