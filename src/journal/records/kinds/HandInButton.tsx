import { useNavigate } from "react-router";
import { Icon } from "../../../core/kit/Icon";
import { useSchool } from "../../../core/school/SchoolContext";
import type { SchoolRecord } from "../schoolRecord";
import { storeStartedSubmission } from "./startedSubmission";

/** Lets pupils hand in their work for an assignment. */
export function HandInButton({ record }: { record: SchoolRecord }) {
  const { user } = useSchool().b;
  const navigate = useNavigate();
  if (user.role !== "STUDENT") return null;

  function handIn() {
    storeStartedSubmission(record, user.id);
    navigate("/app/submissions");
  }

  return (
    <button type="button" className="button primary" onClick={handIn}>
      Oddaj pracę
      <Icon name="Send" size={18} />
    </button>
  );
}
