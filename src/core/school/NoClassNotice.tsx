import { Link } from "react-router";
import { ErrorNotice } from "../kit/ErrorNotice";
import { leadershipRoles } from "./roles";
import { useSchool } from "./SchoolContext";

interface NoClassNoticeProps {
  /** The error for users who can't create a class themselves. Without a text, they get a note. */
  error?: string | true;
}

/** For forms that need a class: tells users without one how to get it. */
export function NoClassNotice({ error }: NoClassNoticeProps) {
  const { user, entitlements, classes } = useSchool().b;
  const isLeader = leadershipRoles.includes(user.role);
  if (classes.length) return null;
  if (isLeader || entitlements.isOwner) {
    return (
      <p className="note">
        <span>
          <Link className="button text" to={isLeader ? "/app/classes" : "/app/workspace"}>
            Najpierw utwórz klasę lub grupę
          </Link>
        </span>
      </p>
    );
  }
  if (typeof error === "string") return <ErrorNotice error={error} />;
  return (
    <p className="note">
      Najpierw potrzebny jest przydział do klasy. Skontaktuj się z administratorem szkoły.
    </p>
  );
}
