import { useState } from "react";
import { ApiError, errorText, wasRefused } from "../../core/api/apiError";
import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { ErrorScrolledIntoView } from "../../core/kit/ErrorScrolledIntoView";
import { Icon } from "../../core/kit/Icon";
import { FilterBar } from "../../core/lists/FilterBar";
import { LoadedList } from "../../core/lists/LoadedList";
import { SearchField } from "../../core/lists/SearchField";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { PageHead } from "../../core/school/PageHead";
import { leadershipRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { findWords, foldName } from "../../core/search/searchText";
import { AccountDialog } from "./AccountDialog";
import { AccountTable } from "./AccountTable";
import { LoginCardDialog } from "./LoginCardDialog";
import type { PupilLoginCard, SchoolAccount } from "./schoolAccount";
import "./AccountsPage.css";

/** Who can sign in to the school, with which role, and which classes and children they can see. */
export function AccountsPage() {
  const { b, refresh, toast } = useSchool();
  const accounts = useLoad<{ items: SchoolAccount[] }>("/users", {
    on: ["vs:school"],
    onFailure: "keep",
  });
  const [search, setSearch] = useState("");
  const [edited, setEdited] = useState<SchoolAccount | "new">();
  const [card, setCard] = useState<PupilLoginCard & { name: string }>();
  const issuing = useAction();
  const isLeader = leadershipRoles.includes(b.user.role);
  const all = accounts.data?.items ?? [];
  const words = foldName(search);
  const found = all.filter(
    ({ name, email }) => findWords(words, foldName(`${name} ${email}`)) === "all",
  );

  /** A colleague may have changed the account since the dialog opened. */
  const newest = (account: SchoolAccount) => all.find(({ id }) => id === account.id) ?? account;

  function open(account: SchoolAccount | "new") {
    issuing.showError("");
    setEdited(account);
  }

  async function issueCard({ id, name }: SchoolAccount) {
    const issued = await issuing.run(async () => {
      try {
        return await apiSend<PupilLoginCard>(apiPath`/users/${id}/pin`, {});
      } catch (failure) {
        const { status = 0 } = failure instanceof ApiError ? failure : {};
        if (wasRefused(status)) throw failure;
        // The response was lost, but the server may have replaced the PIN.
        throw new ApiError(
          `${errorText(failure)} Poprzedni PIN mógł już przestać działać.`,
          status,
        );
      }
    });
    if (issued) setCard({ ...issued.result, name });
  }

  async function showSaved() {
    setEdited(undefined);
    await accounts.reload();
    await refresh();
    toast("Dane konta zapisane.");
  }

  return (
    <>
      <PageHead title="Konta i uprawnienia" text="Kontroluj dostęp do klas i powiązania z dziećmi.">
        {isLeader && (
          <button
            type="button"
            className="button primary icon-on-phone"
            onClick={() => open("new")}
          >
            <Icon name="UserPlus" size={18} />
            Dodaj konto
          </button>
        )}
      </PageHead>
      <ErrorScrolledIntoView error={issuing.error} />
      <section className="card accounts">
        <FilterBar count={`${all.length} kont`}>
          <SearchField
            label="Szukaj kont"
            placeholder="Imię, nazwisko lub e-mail…"
            value={search}
            onValue={setSearch}
          />
        </FilterBar>
        <LoadedList
          from={accounts}
          items={found}
          onClear={search ? () => setSearch("") : undefined}
          notFoundText="Nikt nie ma takiego nazwiska ani adresu."
        >
          {(items) => (
            <AccountTable
              key={search}
              items={items}
              isLeader={isLeader}
              isIssuing={issuing.busy}
              onEdit={open}
              onCard={issueCard}
            />
          )}
        </LoadedList>
      </section>
      {edited && (
        <AccountDialog
          account={edited === "new" ? undefined : newest(edited)}
          accounts={all}
          onClose={() => setEdited(undefined)}
          onSaved={showSaved}
        />
      )}
      {card && <LoginCardDialog {...card} onClose={() => setCard(undefined)} />}
    </>
  );
}
