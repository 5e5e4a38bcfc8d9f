import { useSchool } from "../../core/school/SchoolContext";
import { ScamCheckCard } from "../safety/scamCheck/ScamCheckCard";
import { QuestsScreen } from "./QuestsScreen";

/** The pupils' missions: of all lands, or of the one about safety online. */
export function Learning({ safe = false }: { safe?: boolean }) {
  const { role } = useSchool().b.user;
  return (
    <>
      {safe && <ScamCheckCard student={role === "STUDENT"} />}
      <QuestsScreen safe={safe} />
    </>
  );
}
