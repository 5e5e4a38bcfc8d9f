import { useState } from "react";
import { Avatar } from "../core/kit/Avatar";
import { ErrorNotice } from "../core/kit/ErrorNotice";
import { Icon } from "../core/kit/Icon";
import { roleLabels } from "../core/school/roles";
import { useSchool } from "../core/school/SchoolContext";

interface SidebarUserProps {
  /** Answers why the user is still signed in, if they are. */
  signOut: () => Promise<string | undefined>;
}

export function SidebarUser({ signOut }: SidebarUserProps) {
  const { user } = useSchool().b;
  const [failure, setFailure] = useState<string>();

  return (
    <div className="sidebar-user">
      {/* Whoever leaves a shared computer must know that they are still signed in. */}
      <ErrorNotice error={failure} />
      <Avatar name={user.name} />
      <div>
        <b translate="no">{user.name.replace(" · TEST", "")}</b>
        <small>{roleLabels[user.role]}</small>
      </div>
      <button
        type="button"
        className="icon-button"
        aria-label="Wyloguj"
        onClick={async () => {
          setFailure(undefined);
          setFailure(await signOut());
        }}
      >
        <Icon name="LogOut" size={17} />
      </button>
    </div>
  );
}
