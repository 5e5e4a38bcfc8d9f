/*
 * Lets platform administrators set up sales and look after orders, and turns other roles away
 * before the data is requested. CommerceCentre loads the configuration and the orders once for the
 * whole page and shares them between the tabs. Nothing below the page head appears until the
 * configuration is there, because the seller's state and the tabs are drawn from it. A form that
 * has saved something calls the shared reload, which fetches both again, and the new data flows
 * back down through the props.
 */
import { useId, useRef, useState } from "react";
import { Link } from "react-router";
import type { CommerceConfig } from "../../business/seller";
import { confirmHide } from "../../core/forms/confirmHide";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { TabList, tabPanel } from "../../core/kit/TabList";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { ActionLock } from "../../core/loading/ActionLock";
import { useLoad } from "../../core/loading/useLoad";
import { PageHead } from "../../core/school/PageHead";
import { platformAdminRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { ContactInboxPanel } from "../contact/ContactInboxPanel";
import { ApplePushSettingsPanel } from "../delivery/ApplePushSettingsPanel";
import { DeliverySettingsForm } from "../delivery/DeliverySettingsForm";
import { DistributionSettings } from "../distribution/DistributionSettings";
import { LaunchChecklist } from "./LaunchChecklist";
import type { SoldOrder } from "./planOrder";
import { SellerForm } from "./SellerForm";
import { SoldOrdersCard } from "./SoldOrdersCard";
import "./CommerceCentrePage.css";

/**
 * The keys are the values that the open tab can have, and the labels go to the tab list. A new key
 * also needs its own branch in the panel of CommerceCentre: no branch there acts as a default, so
 * the tab would open empty without one.
 */
const tabs = {
  contact: "Kontakt i odpowiedzi",
  distribution: "Pobieranie Android / iOS",
  company: "Firma i integracje",
  delivery: "Poczta i powiadomienia",
  orders: "Zamówienia i faktury",
  legal: "Dokumenty i uruchomienie",
};

/** Where the platform's operators configure sales and see the orders. */
export function CommerceCentrePage() {
  const { user } = useSchool().b;
  // The check stands in a component of its own because hooks can't follow an early return. This
  // way CommerceCentre, whose hooks load the seller's data, is not even mounted for other roles.
  if (!platformAdminRoles.includes(user.role)) {
    return <ErrorNotice error="Konfiguracja sprzedawcy wymaga konta administratora platformy." />;
  }
  return <CommerceCentre />;
}

/**
 * Holds what the tabs share: both loads, the open tab and whether a load error is hidden. Only the
 * open tab's content is mounted, so state kept inside a tab's components is gone after a switch.
 */
function CommerceCentre() {
  const config = useLoad<CommerceConfig>("/commerce/config", { onFailure: "keep" });
  // Loaded here and not in the orders tab, so that one reload can refresh both. Its loading state
  // or failure shows only in that tab and does not block the others.
  const orders = useLoad<{ items: SoldOrder[] }>("/commerce/orders", { onFailure: "keep" });
  const [tab, setTab] = useState<keyof typeof tabs>("company");
  /** Once the user has opened another tab, don't repeat that loading failed. */
  const [hidesLoadError, setHidesLoadError] = useState(false);
  const id = useId();
  // The element around the open tab's content, which confirmHide gets to decide whether the user
  // must be asked.
  const panel = useRef<HTMLDivElement>(null);

  async function openTab(next: keyof typeof tabs) {
    // The question must come before setTab, since the switch unmounts the forms in the panel.
    // Going from "company" to "orders" waits for the answer, and a refusal leaves both states as
    // they were. Choosing the tab that is already open skips the question, as nothing gets hidden.
    if (next !== tab && !(await confirmHide(panel.current))) return;
    setTab(next);
    setHidesLoadError(true);
  }

  function reload() {
    // Makes errors visible again before the new attempt. Without this, a reload that fails after
    // the user has switched tabs would go unnoticed.
    setHidesLoadError(false);
    // Runs both requests side by side. The returned promise lets the forms wait until the two are
    // finished.
    return Promise.all([config.reload(), orders.reload()]);
  }

  // SellerForm has the configuration's version as its key. Its fields take their values only when
  // they mount, so a reload that brings version 5 after 4 has to build the form anew to show the
  // saved data. The orders have a LoadedPart inside that of the configuration, so their tab needs
  // both loads.
  return (
    <>
      <PageHead
        overline="CENTRUM ROZLICZEŃ"
        title="Firma, płatności i dokumenty"
        text="Dane sprzedawcy, dwa sposoby płatności, fakturowanie, poczta i powiadomienia."
      >
        <Link to="/app/platform" className="button icon-on-phone">
          <Icon name="ArrowLeft" size={18} />
          Klienci i abonamenty
        </Link>
      </PageHead>
      <LoadedPart from={config} hidesReloadError={hidesLoadError}>
        {(loaded) => (
          <ActionLock>
            <SellerState {...loaded} />
            <TabList label="Obszary rozliczeń" tabs={tabs} value={tab} onValue={openTab} id={id} />
            <div ref={panel} className="commerce-area" {...tabPanel(id, tab)}>
              {tab === "contact" && (
                <ActionLock>
                  <ContactInboxPanel live={loaded.scope === "LIVE"} />
                </ActionLock>
              )}
              {tab === "distribution" && (
                <ActionLock>
                  <DistributionSettings />
                </ActionLock>
              )}
              {tab === "company" && (
                <SellerForm key={loaded.version} config={loaded} onSaved={reload} />
              )}
              {tab === "delivery" && (
                <>
                  <DeliverySettingsForm />
                  <ApplePushSettingsPanel />
                </>
              )}
              {tab === "orders" && (
                <LoadedPart from={orders} hidesReloadError={hidesLoadError}>
                  {({ items }) => <SoldOrdersCard orders={items} onChanged={reload} />}
                </LoadedPart>
              )}
              {tab === "legal" && <LaunchChecklist missing={loaded.missing} />}
            </div>
          </ActionLock>
        )}
      </LoadedPart>
    </>
  );
}

/** Whether this is the test or the live configuration, and whether it is complete. */
function SellerState({ scope, missing }: CommerceConfig) {
  // Picks the texts only. The badge depends on the list of missing data instead, so a TEST
  // configuration can be complete and a live one incomplete.
  const isTest = scope === "TEST";
  return (
    <section className="seller-state">
      <Icon name="ShieldCheck" size={24} />
      <div>
        <h2>{isTest ? "Izolowana konfiguracja TEST" : "Konfiguracja właściciela"}</h2>
        <p>
          {isTest
            ? "Te ustawienia nie zmieniają publicznej strony, rzeczywistych płatności ani danych firmy. Nie wystawiają faktur."
            : "Zapisanie klucza nie włącza integracji. Każdego dostawcę aktywujesz osobno. Dane firmy pojawią się w dokumentach publicznych."}
        </p>
      </div>
      {missing.length ? (
        <span className="badge warn">Do uzupełnienia</span>
      ) : (
        <span className="badge good">Dane uzupełnione</span>
      )}
    </section>
  );
}
