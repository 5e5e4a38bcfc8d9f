import { useMemo, useState } from "react";
import { FAVORITES_LIMIT } from "../../assistant/preferences/studioPreferences";
import { useStudioPreferences } from "../../assistant/preferences/useStudioPreferences";
import { EmptyState } from "../../core/kit/EmptyState";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { useFilters } from "../../core/lists/useFilters";
import { useFocusAfterRemoval } from "../../core/lists/useFocusAfterRemoval";
import { useAction } from "../../core/loading/useAction";
import { PageHead } from "../../core/school/PageHead";
import { useSchool } from "../../core/school/SchoolContext";
import { useUiText } from "../../core/translation/useUiText";
import { modulesOfUser } from "../catalogue/modulesOfUser";
import { findModules } from "./findModules";
import { type ModuleChoice, ModuleFilter } from "./ModuleFilter";
import { ModuleTile } from "./ModuleTile";
import "./moduleTones.css";
import "./ModuleCentreScreen.css";

const everyModule: ModuleChoice = { query: "", group: "all", onlyPinned: false };

/** All modules that the user can open, each with a button to pin it as a shortcut. */
export function ModuleCentreScreen() {
  const { b } = useSchool();
  const uiText = useUiText();
  const studio = useStudioPreferences();
  const retry = useAction();
  const { filters: choice, change, clear } = useFilters(everyModule);
  /** The module whose pin is being saved. It already shows its new state. */
  const [changing, setChanging] = useState("");
  const modules = useMemo(() => modulesOfUser(b), [b]);
  const groups = new Set(modules.map((entry) => entry.group));
  // With "Tylko przypięte", a module disappears when its pin is removed.
  useFocusAfterRemoval();
  if (!studio) return null;

  const { preferences, save, ready, busy, error, reload } = studio;
  const pins = preferences.favorites;
  const { onlyPinned } = choice;
  const shown = findModules(modules, { ...choice, pins: onlyPinned ? pins : undefined }, uiText);
  const isFull = pins.length >= FAVORITES_LIMIT;

  function togglePin(id: string) {
    if (busy) return;
    setChanging(id);
    const others = pins.filter((pin) => pin !== id);
    // The page shows the error from `studio`.
    save({ favorites: others.length < pins.length ? others : [...pins, id] }).catch(() => {});
  }

  return (
    <>
      <PageHead
        overline="ZAPROJEKTUJ SWÓJ DZIEŃ"
        title="Centrum możliwości"
        text="Wybierz obszar pracy. Przypnij do ośmiu ulubionych skrótów na start."
      >
        <p className="badge module-count">{`${modules.length} obszarów`}</p>
      </PageHead>
      {error && (
        <div className="module-failure">
          <ErrorNotice error={error} />
          <button
            type="button"
            className="button"
            disabled={retry.busy}
            onClick={() => retry.run(reload)}
          >
            Wczytaj ustawienia ponownie
          </button>
        </div>
      )}
      <ModuleFilter groups={[...groups]} choice={choice} onChoice={change} />
      {shown.length > 0 ? (
        <ul className="card modules">
          {shown.map((entry) => {
            const isPinned = pins.includes(entry.id);
            const isChanging = busy && changing === entry.id;
            return (
              <ModuleTile
                key={entry.id}
                entry={entry}
                pinned={isChanging ? !isPinned : isPinned}
                isSaving={busy}
                disabled={!ready || (isFull && !isPinned)}
                onPin={() => togglePin(entry.id)}
              />
            );
          })}
        </ul>
      ) : (
        <div className="card">
          <EmptyState
            icon="Compass"
            title={onlyPinned ? "Przypnij swoje pierwsze skróty" : "Nie ma takiego wyniku"}
            text="Zmień filtry lub wybierz inny obszar."
          >
            <button type="button" className="button" onClick={clear}>
              Pokaż wszystkie możliwości
            </button>
          </EmptyState>
        </div>
      )}
    </>
  );
}
