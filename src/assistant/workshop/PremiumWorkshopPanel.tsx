import { useState } from "react";
import { Icon } from "../../core/kit/Icon";
import { ActionLock, useActionLock } from "../../core/loading/ActionLock";
import { useLoad } from "../../core/loading/useLoad";
import type { MaterialRecord } from "../../teaching/MaterialRecord";
import { ChoiceButtons } from "../generation/ChoiceButtons";
import { useScrollToResult } from "../generation/useScrollToResult";
import { BundleForm } from "./BundleForm";
import { RevisionForm } from "./RevisionForm";
import { WorkshopResults } from "./WorkshopResults";
import "../generation/Preparation.css";
import "./PremiumWorkshop.css";

const modes = [
  { value: "bundle", label: "Pakiet do lekcji" },
  { value: "revise", label: "Popraw z moimi uwagami" },
] as const;

/** Creates several materials for one lesson, or improves an existing material. */
export function PremiumWorkshopPanel() {
  return (
    <ActionLock>
      <Workshop />
    </ActionLock>
  );
}

function Workshop() {
  const [mode, setMode] = useState<(typeof modes)[number]["value"]>("bundle");
  const [made, setMade] = useState<readonly MaterialRecord[]>([]);
  const library = useLoad<{ items: MaterialRecord[] }>("/records/materials");
  const { isActionRunning } = useActionLock();
  const results = useScrollToResult(isActionRunning ? undefined : made.at(-1)?.id);

  const progress = {
    count: made.length,
    onStart: () => setMade([]),
    onCreated(material: MaterialRecord) {
      setMade((before) => [...before, material]);
      // Add the new material to the list, so that the user can improve it immediately.
      library.change(({ items }) => ({
        items: [material, ...items.filter(({ id }) => id !== material.id)],
      }));
    },
  };

  return (
    <div className="preparation">
      <div className="preparation-brief">
        <header>
          <h2>
            <Icon name="Layers" size={22} />
            Twój warsztat premium
          </h2>
          <p className="lead">Buduj zestawy i dopracowuj własne materiały.</p>
        </header>
        <ChoiceButtons
          label="Tryb warsztatu"
          options={modes}
          value={mode}
          disabled={isActionRunning}
          onValue={(next) => {
            setMode(next);
            setMade([]);
          }}
        />
        {mode === "bundle" ? (
          <BundleForm {...progress} />
        ) : (
          <RevisionForm {...progress} library={library} />
        )}
      </div>
      <section ref={results} className="card workshop-side" tabIndex={-1}>
        <header>
          <p className="eyebrow">TWOJA KOLEJ, TWOJA DECYZJA</p>
          <h2>Od pomysłu do gotowej lekcji</h2>
          <p className="lead">
            Każdy materiał ma osobny arkusz ucznia, klucz odpowiedzi i kryteria. Przejrzyj treść,
            popraw szczegóły i zatwierdź ją w bibliotece.
          </p>
        </header>
        <WorkshopResults made={made} />
      </section>
    </div>
  );
}
