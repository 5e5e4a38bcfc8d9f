import { useSchool } from "../../core/school/SchoolContext";
import { ScamCheckCard } from "../safety/scamCheck/ScamCheckCard";
import { QuestsScreen } from "./QuestsScreen";

/** The missions of all lands, or only those about online safety. */
export function Learning({ safe = false }: { safe?: boolean }) {
  const { role } = useSchool().b.user;
  return (
    <>
      {safe && <ScamCheckCard student={role === "STUDENT"} />}
      <QuestsScreen safe={safe} />
    </>
  );
}
