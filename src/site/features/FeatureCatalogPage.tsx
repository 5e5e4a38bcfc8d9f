import { useState } from "react";
import { Field } from "../../core/forms/Field";
import { Icon } from "../../core/kit/Icon";
import { ContactCallToAction } from "../blocks/ContactCallToAction";
import { FeatureGrid } from "../blocks/FeatureGrid";
import { PageHeading } from "../blocks/PageHeading";
import { SiteBreadcrumbs } from "../blocks/SiteBreadcrumbs";
import { SiteLayout } from "../SiteLayout";
import { featureAreas } from "./featureCatalogue";
import { featuresFor } from "./featuresFor";
import "../../core/lists/SearchField.css";
import "./FeatureCatalogPage.css";

const everyArea = "Wszystkie";

/** All features, with a search and a filter. */
export function FeatureCatalogPage() {
  const [search, setSearch] = useState("");
  const [area, setArea] = useState(everyArea);
  const found = featuresFor(search, area === everyArea ? undefined : area);

  return (
    <SiteLayout>
      <SiteBreadcrumbs items={[["/funkcje", "Funkcje"]]} />
      <section className="vx-wide">
        <div className="vx-catalogue-head">
          <div>
            <PageHeading
              tag="KATALOG MOŻLIWOŚCI"
              title="Twój szkolny dzień."
              accent="Połączony w całość."
              lead="Sprawdź, co robi każda funkcja i kiedy możesz z niej korzystać."
            />
          </div>
          <div className="vx-catalogue-filters">
            <div className="field">
              <label htmlFor="vx-feature-search">Szukaj funkcji</label>
              <span className="search-field">
                <Icon name="Search" size={19} />
                <input
                  id="vx-feature-search"
                  type="search"
                  autoComplete="off"
                  placeholder="np. sprawdzian, oceny, głos…"
                  value={search}
                  onChange={(event) => setSearch(event.target.value)}
                />
              </span>
            </div>
            <Field
              label="Obszar"
              choices={[everyArea, ...featureAreas]}
              value={area}
              onValue={setArea}
            />
          </div>
        </div>
        <p className="vx-catalogue-count" aria-live="polite">
          {found.length}
          {" funkcji pasuje do wyboru"}
        </p>
        <h2 className="visually-hidden">Lista funkcji</h2>
        {found.length > 0 ? (
          <FeatureGrid ids={found} />
        ) : (
          <p className="note info">
            Nie znaleziono funkcji. Zmień hasło lub wybierz wszystkie obszary.
          </p>
        )}
      </section>
      <ContactCallToAction />
    </SiteLayout>
  );
}
