import { type CSSProperties, useEffect, useState, useSyncExternalStore } from "react";
import { Link } from "react-router";
import { ErrorScrolledIntoView } from "../../core/kit/ErrorScrolledIntoView";
import { useSchool } from "../../core/school/SchoolContext";
import { TwoLineHead } from "../../core/school/TwoLineHead";
import { createSoundPlayer } from "../../core/sound/soundPlayer";
import { CompanionIntroduction } from "./CompanionIntroduction";
import { CompanionRunner } from "./CompanionRunner";
import { CompanionStage } from "./CompanionStage";
import { loadLine } from "./companionLines";
import { companionForRole, personaOf } from "./companionPersonas";
import { PersonaChoice } from "./PersonaChoice";
import { stopWhenHidden } from "./stopWhenHidden";
import "./CompanionsScreen.css";

/** The companions are being tried out: only test schools can see them. */
export function CompanionsScreen() {
  return useSchool().b.school.isTest ? <Companions /> : <ComingSoon />;
}

function Companions() {
  const own = companionForRole(useSchool().b.user.role);
  const [runner] = useState(
    () => new CompanionRunner(own, { load: loadLine, player: createSoundPlayer() }),
  );
  const view = useSyncExternalStore(runner.subscribe, runner.view);
  useEffect(() => stopWhenHidden(runner), [runner]);
  const persona = personaOf(view.personaId);

  return (
    <>
      <TwoLineHead
        overline="POZNAJ SWÓJ ZESPÓŁ VOVAZEZOZER"
        title={["Różne role.", "Wspólna ciekawość."]}
        text="Cztery postacie zaprojektowane dla codzienności szkoły. Wybierz osobę i poznaj jej sposób pomagania."
      >
        <span className="badge warn companions-test-badge">Podgląd TEST · postacie do odbioru</span>
      </TwoLineHead>
      <PersonaChoice own={own} chosen={persona.id} onChoose={runner.choose} />
      <ErrorScrolledIntoView error={view.error} />
      <div
        className="companion companion-colors"
        style={{ "--companion-color": persona.color } as CSSProperties}
      >
        <CompanionStage persona={persona} view={view} runner={runner} />
        <CompanionIntroduction persona={persona} view={view} runner={runner} />
      </div>
    </>
  );
}

const ComingSoon = () => (
  <section className="card companions-coming-soon">
    <h1>Postacie VovazEzozer</h1>
    <p>
      Nowe postacie 3D są obecnie sprawdzane w szkole testowej. Możesz już korzystać ze studia
      rozmowy.
    </p>
    <Link className="button primary" to="/app/studio">
      Otwórz studio
    </Link>
  </section>
);
