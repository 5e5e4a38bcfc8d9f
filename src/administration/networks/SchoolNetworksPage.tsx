import { useId, useState } from "react";
import { apiPath } from "../../core/api/apiPath";
import { withDefaults } from "../../core/api/withDefaults";
import { ChoiceSelect } from "../../core/forms/ChoiceSelect";
import { EmptyState } from "../../core/kit/EmptyState";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { ErrorScrolledIntoView } from "../../core/kit/ErrorScrolledIntoView";
import { LoadingState } from "../../core/kit/LoadingState";
import { RetryButton } from "../../core/kit/RetryButton";
import { useLoad } from "../../core/loading/useLoad";
import { useSchool } from "../../core/school/SchoolContext";
import { exportNetworkSchoolsCsv } from "./exportNetworkSchoolsCsv";
import { NetworkDialog } from "./NetworkDialog";
import { NetworkOperatorsCard } from "./NetworkOperatorsCard";
import { NetworkSchoolsCard } from "./NetworkSchoolsCard";
import { NetworksHead } from "./NetworksHead";
import type { NetworkDialogSubject } from "./networkDialogs";
import { type NetworkOverview, networkRoles, type OrganizationDetail } from "./networks";
import { OwnSharingCard } from "./OwnSharingCard";
import { type NetworkChange, useNetworkChange } from "./useNetworkChange";
import "./SchoolNetworksPage.css";

const addOverviewDefaults = (response: NetworkOverview) =>
  withDefaults<NetworkOverview>({ items: [{ name: "" }], invitations: [{}] }, response);

const addDetailDefaults = (response: OrganizationDetail) =>
  withDefaults<OrganizationDetail>(
    {
      organization: { name: "" },
      schools: [{ name: "" }],
      operators: [{ name: "" }],
      availableSchools: [{}],
      availableOperators: [{}],
    },
    response,
  );

/** The figures that schools share with a network or school authority, and who can see them. */
export function SchoolNetworksPage() {
  const { role } = useSchool().b.user;
  if (networkRoles.includes(role)) return <Networks />;
  return (
    <ErrorNotice error="Panel sieci szkół jest dostępny dla uprawnionej dyrekcji i organu prowadzącego." />
  );
}

function Networks() {
  const { b, toast } = useSchool();
  const choiceId = useId();
  const overview = useLoad<NetworkOverview>("/organizations", {
    addDefaults: addOverviewDefaults,
    on: ["vs:school"],
    onFailure: "keep",
  });
  const { items = [], invitations = [], canManage = false } = overview.data ?? {};
  const [chosen, choose] = useState<string>();
  // Most users have only one organization, so open it.
  const organizationId = chosen ?? (items.length === 1 ? (items[0]?.id ?? "") : "");
  const organization = useLoad<OrganizationDetail>(
    organizationId ? apiPath`/organizations/${organizationId}` : undefined,
    { addDefaults: addDetailDefaults, on: ["vs:school"], onFailure: "keep" },
  );
  const write = useNetworkChange();
  const [subject, setSubject] = useState<NetworkDialogSubject>();
  const detail = organization.data;

  function open(next: NetworkDialogSubject | undefined) {
    write.showError("");
    setSubject(next);
  }

  async function save(change: NetworkChange) {
    if (!(await write.submit(change))) return;
    setSubject(undefined);
    toast("Uprawnienia i historia zostały zapisane.");
    await Promise.all([overview.reload(), organizationId && organization.reload()]);
  }

  const failed = [overview, organization].find(({ error }) => error);
  return (
    <div className="networks">
      <NetworksHead onCreate={canManage ? () => open({ type: "create" }) : undefined} />
      {/* An open dialog shows the error of its own change. */}
      <ErrorScrolledIntoView error={(!subject && write.error) || failed?.error} />
      {failed && !failed.data && <RetryButton onRetry={failed.reload} />}
      {overview.loading && <LoadingState />}
      {invitations.length > 0 && (
        <OwnSharingCard
          invitations={invitations}
          onDecide={(invitation) => open({ type: "decision", invitation })}
        />
      )}
      {overview.data && (
        <div className="networks-choice">
          <label htmlFor={choiceId}>Organizacja</label>
          <ChoiceSelect
            id={choiceId}
            value={organizationId}
            onChange={(event) => choose(event.target.value)}
            choices={[
              { value: "", label: "Wybierz organizację" },
              ...items.map(({ id, name, isTest }) => ({
                value: id,
                label: isTest ? name.concat(" · TEST") : name,
                untranslated: true,
              })),
            ]}
          />
        </div>
      )}
      {overview.data && !items.length && (
        <EmptyState
          icon="Network"
          title="Nie masz przypisanej sieci szkół"
          text="Administrator platformy przygotuje organizację i imienne uprawnienia. Potwierdzenie szkoły nie przyznaje automatycznie uprawnień operatora całej sieci."
        />
      )}
      {organization.loading && <LoadingState />}
      {detail && (
        <NetworkSchoolsCard
          detail={detail}
          busy={write.busy}
          onInvite={canManage ? () => open({ type: "invite" }) : undefined}
          onExport={() => write.run(() => exportNetworkSchoolsCsv(detail))}
        />
      )}
      {detail && canManage && (
        <NetworkOperatorsCard
          operators={detail.operators}
          onNew={() => open({ type: "new-operator" })}
          onAccess={(operator) => open({ type: "operator", operator })}
        />
      )}
      {subject && (
        <NetworkDialog
          subject={subject}
          organizationId={organizationId}
          detail={detail}
          testOnly={b.user.platformScope !== "ALL"}
          write={write}
          onSubmit={save}
          onClose={() => open(undefined)}
        />
      )}
    </div>
  );
}
