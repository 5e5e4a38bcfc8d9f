import { useState } from "react";
import { ErrorNotice } from "../core/kit/ErrorNotice";
import { Icon } from "../core/kit/Icon";
import { roleLabels } from "../core/school/roles";
import { useSchool } from "../core/school/SchoolContext";
import { firstLetter } from "./firstLetter";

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
      <span className="avatar" aria-hidden="true" translate="no">
        {firstLetter(user.name)}
      </span>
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
