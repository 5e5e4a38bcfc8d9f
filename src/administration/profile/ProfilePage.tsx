import { withDefaults } from "../../core/api/withDefaults";
import { lazyScreen } from "../../core/loading/lazyScreen";
import { type Action, useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { PageHead } from "../../core/school/PageHead";
import { teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { AccountDeletionCard } from "../deletion/AccountDeletionCard";
import { AccountCard } from "./AccountCard";
import type { SignInSession } from "./accountRequests";
import { DevicesCard } from "./DevicesCard";
import { PasswordCard } from "./PasswordCard";
import "./ProfilePage.css";

// These two parts load only for the roles that see them.
const AvatarEditor = lazyScreen(
  async () => (await import("../../adventure/avatar/editor/AvatarEditor")).AvatarEditor,
);

const PracticeOverviewCard = lazyScreen(
  async () => (await import("../../adventure/practice/PracticeOverviewCard")).PracticeOverviewCard,
);

interface Sessions {
  items: SignInSession[];
}

const addDefaults = (response: Sessions) =>
  withDefaults<Sessions>({ items: [{ device: "", created_at: "" }] }, response);

/** The user's own account. */
export function ProfilePage() {
  const { role } = useSchool().b.user;
  const isPupil = role === "STUDENT";
  const sessions = useLoad<Sessions>("/auth/sessions", { addDefaults });
  const passwordChange = useAction();
  const otherActions = useAction();

  // The page shows only the latest error, so starting one action clears the error of the other.
  const clearingErrorOf = (earlier: Action, action: Action): Action => ({
    ...action,
    run(act) {
      earlier.showError("");
      return action.run(act);
    },
  });
  const action = clearingErrorOf(passwordChange, otherActions);

  return (
    <>
      <PageHead
        title={isPupil ? "Ja i mój świat" : "Mój profil"}
        text="Twoje konto i bezpieczny dostęp do szkoły."
      />
      {isPupil && <AvatarEditor />}
      {teachingStaffRoles.includes(role) && <PracticeOverviewCard />}
      <div className="profile">
        <AccountCard action={action} />
        <PasswordCard
          write={clearingErrorOf(otherActions, passwordChange)}
          error={passwordChange.error || otherActions.error || sessions.error}
          onChanged={sessions.reload}
        />
        <DevicesCard action={action} sessions={sessions} />
      </div>
      <AccountDeletionCard />
    </>
  );
}
