/*
 * Shows how a school starts using the product, at /wdrozenie, as a numbered list of stages
 * followed by a note on what needs separate agreement. The stages come from deploymentStages, and
 * the page adds only the numbers and the markup.
 */
import { Icon } from "../../core/kit/Icon";
import { ContactCallToAction } from "../blocks/ContactCallToAction";
import { PageHeading } from "../blocks/PageHeading";
import { SiteBreadcrumbs } from "../blocks/SiteBreadcrumbs";
import { twoDigits } from "../blocks/twoDigits";
import { SiteLayout } from "../SiteLayout";
import { deploymentStages } from "./deploymentStages";
import "./DeploymentPage.css";

/**
 * The numbers come from the position in deploymentStages: index 0 is passed to twoDigits as 1 and
 * the sixth entry as 6, so moving an entry renumbers the list by itself. The title doubles as the
 * React key, so two stages must not share one.
 */
export const DeploymentPage = () => (
  <SiteLayout>
    <SiteBreadcrumbs items={[["/wdrozenie", "Wdrożenie"]]} />
    <section className="vx-wide">
      <PageHeading
        tag="DOBRZE PRZYGOTOWANY START"
        title="Od pierwszej rozmowy"
        accent="do szkolnej codzienności."
        lead="Zakres wdrożenia ustalamy razem. Każdy etap powinien mieć jasne kryteria odbioru."
      />
      <ol className="vx-stages">
        {deploymentStages.map(([title, text], index) => (
          <li key={title}>
            <span className="vx-number">{twoDigits(index + 1)}</span>
            <div>
              <h2>{title}</h2>
              <p>{text}</p>
            </div>
          </li>
        ))}
      </ol>
      <p className="vx-note vx-stages-note">
        <Icon name="Info" />
        <span>
          Połączenie z innym dostawcą, formalna archiwizacja, świadectwa szkolne, logowanie
          jednokrotne i zestawienia wielu szkół wymagają osobnych ustaleń. Nie obiecujemy
          automatycznego przeniesienia wszystkich danych ani gotowego zamiennika każdego systemu.
        </span>
      </p>
    </section>
    <ContactCallToAction title="Ustalmy dobry zakres pierwszego pilotażu." />
  </SiteLayout>
);
