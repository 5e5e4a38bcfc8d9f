import { Link } from "react-router";
import { ErrorNotice } from "../kit/ErrorNotice";
import { leadershipRoles } from "./roles";
import { useSchool } from "./SchoolContext";

interface NoClassNoticeProps {
  /** The error for users who can't create a class themselves. By default, they get a note. */
  text?: string;
}

/** Tells users without a class how to get one. */
export function NoClassNotice({ text }: NoClassNoticeProps) {
  const { user, entitlements } = useSchool().b;
  const canCreate = entitlements.isOwner || leadershipRoles.includes(user.role);
  if (text && !canCreate) return <ErrorNotice error={text} />;
  return (
    <p className="note">
      {canCreate ? (
        <Link className="button text" to={entitlements.isOwner ? "/app/workspace" : "/app/classes"}>
          Najpierw utwórz klasę lub grupę
        </Link>
      ) : (
        "Najpierw potrzebny jest przydział do klasy. Skontaktuj się z administratorem szkoły."
      )}
    </p>
  );
}
