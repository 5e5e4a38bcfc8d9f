import { hasUnsentWork } from "../core/api/unsentWork";
import { Avatar } from "../core/kit/Avatar";
import { ErrorNotice } from "../core/kit/ErrorNotice";
import { Icon } from "../core/kit/Icon";
import { useAction } from "../core/loading/useAction";
import { roleLabels } from "../core/school/roles";
import { useSchool } from "../core/school/SchoolContext";
import { stripTestMarker } from "../core/text/personName";
import { confirmLeave } from "../core/unsaved/leaving";

export function SidebarUser({ signOut }: { signOut: () => Promise<void> }) {
  const { user } = useSchool().b;
  const { busy, error, run } = useAction();
  const leave = async () => {
    const hasUnsentElsewhere = hasUnsentWork();
    if (await confirmLeave(undefined, { signsOut: true, hasUnsentElsewhere })) await signOut();
  };

  return (
    <div className="sidebar-user">
      {/* On a shared computer, the user must know if signing out has failed. */}
      <ErrorNotice error={error} />
      <Avatar name={user.name} />
      <div>
        <b translate="no">{stripTestMarker(user.name)}</b>
        <small>{roleLabels[user.role]}</small>
      </div>
      <button
        type="button"
        className="icon-button"
        aria-label="Wyloguj"
        disabled={busy}
        onClick={() => run(leave)}
      >
        <Icon name="LogOut" size={17} />
      </button>
    </div>
  );
}
