import { useState } from "react";
import { Link } from "react-router";
import type { LeadStatus, WebsiteLead } from "../../business/lead";
import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { withDefaults } from "../../core/api/withDefaults";
import { ErrorScrolledIntoView } from "../../core/kit/ErrorScrolledIntoView";
import { Icon } from "../../core/kit/Icon";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { isNativeApp } from "../../core/phone/platform";
import { PageHead } from "../../core/school/PageHead";
import { useSchool } from "../../core/school/SchoolContext";
import { SponsorCampaignsAdmin } from "../campaigns/SponsorCampaignsAdmin";
import { ClientDetailDialog } from "./ClientDetailDialog";
import { ClientsCard } from "./ClientsCard";
import { NewClientDialog } from "./NewClientDialog";
import { PlanDialog } from "./PlanDialog";
import { PlanPricesCard } from "./PlanPricesCard";
import { PlatformFigures } from "./PlatformFigures";
import type { PlatformClientDetail, PlatformOverview } from "./platform";
import { WebsiteLeadsCard } from "./WebsiteLeadsCard";
import "./OperationsCentrePage.css";

const addOverviewDefaults = (response: PlatformOverview) =>
  withDefaults<PlatformOverview>(
    {
      schools: [{ name: "", code: "" }],
      plans: [{ name: "", features: [""] }],
      leads: [{ school: "", name: "" }],
    },
    response,
  );

const addDetailDefaults = (response: PlatformClientDetail) =>
  withDefaults<PlatformClientDetail>({ school: { name: "", code: "" }, usage: [{}] }, response);

/** Shows the platform's operators all clients, plans and leads. */
export function OperationsCentrePage() {
  const { toast } = useSchool();
  const overview = useLoad<PlatformOverview>("/platform", {
    addDefaults: addOverviewDefaults,
    on: ["vs:school"],
    onFailure: "keep",
  });
  const [clientId, setClientId] = useState<string>();
  const client = useLoad<PlatformClientDetail>(clientId && apiPath`/platform/clients/${clientId}`, {
    addDefaults: addDetailDefaults,
  });
  const [planId, setPlanId] = useState<string>();
  const plan = overview.data?.plans.find(({ id }) => id === planId);
  const [isAddingClient, setAddingClient] = useState(false);
  const leadChange = useAction();

  function openClient(id: string) {
    leadChange.showError("");
    if (id === clientId) void client.reload();
    else setClientId(id);
  }

  async function changeLeadStatus({ id }: WebsiteLead, status: LeadStatus) {
    // The user has moved on, so hide the error of a client that failed to load.
    if (client.error) setClientId(undefined);
    const change = () => apiSend(apiPath`/platform/leads/${id}`, { status }, "PATCH");
    if (await leadChange.run(change)) await overview.reload();
  }

  async function showSaved(text: string) {
    toast(text);
    await overview.reload();
  }

  return (
    <>
      <PageHead
        overline="CORVANTA · CENTRUM OPERACYJNE"
        title="Twój VovazEzozer"
        text="Klienci, pakiety, funkcje i rozwój platformy."
      >
        <Link to="/app/commerce" className="button icon-on-phone">
          <Icon name="Building2" size={18} />
          Firma i płatności
        </Link>
        <button
          type="button"
          className="button primary"
          disabled={!overview.data}
          onClick={() => setAddingClient(true)}
        >
          <Icon name="Plus" size={18} />
          Nowy klient
        </button>
      </PageHead>
      <LoadedPart from={overview}>
        {({ scope, schools, plans, billingConfigured, leads }) => (
          <div className="platform">
            {scope === "TEST" && (
              <p className="note info">
                <Icon name="FlaskConical" size={20} />
                Administrator demonstracyjny. Zarządzasz wyłącznie klientami TEST. Cennik publiczny,
                rzeczywiste zgłoszenia i publikacja artykułów wymagają konta właściciela.
              </p>
            )}
            <ErrorScrolledIntoView error={leadChange.error || client.error} />
            <PlatformFigures
              schools={schools}
              plans={plans}
              billingConfigured={billingConfigured}
            />
            <div className={scope === "ALL" ? "platform-areas with-leads" : "platform-areas"}>
              <ClientsCard
                clients={schools}
                plans={plans}
                onOpen={openClient}
                opening={client.loading ? clientId : undefined}
              />
              <PlanPricesCard
                plans={plans}
                canEditPublic={scope === "ALL"}
                onEdit={({ id }) => setPlanId(id)}
              />
              {!isNativeApp && <SponsorCampaignsAdmin />}
              {scope === "ALL" && (
                <WebsiteLeadsCard
                  leads={leads}
                  plans={plans}
                  busy={leadChange.busy}
                  onStatus={changeLeadStatus}
                />
              )}
            </div>
            {plan && (
              <PlanDialog
                plan={plan}
                onClose={() => setPlanId(undefined)}
                onSaved={() => showSaved("Plan został zapisany.")}
              />
            )}
            {isAddingClient && (
              <NewClientDialog
                plans={plans}
                testOnly={scope === "TEST"}
                onClose={() => setAddingClient(false)}
                onCreated={() => showSaved("Klient i konto właściciela zostały utworzone.")}
              />
            )}
          </div>
        )}
      </LoadedPart>
      {clientId && client.data && (
        <ClientDetailDialog detail={client.data} onClose={() => setClientId(undefined)} />
      )}
    </>
  );
}
