import { useId } from "react";
import { TabList, tabPanel } from "../../core/kit/TabList";
import { CertificateRegister } from "./CertificateRegister";
import { ClassPublications } from "./ClassPublications";
import { PromotionDecisions } from "./PromotionDecisions";
import { RolloverPlanPanel } from "./RolloverPlanPanel";
import type { SchoolYearCycle } from "./schoolYear";
import type { OperationCallbacks } from "./useSchoolYearOperation";
import { YearClosing } from "./YearClosing";
import type { YearOperation } from "./yearOperations";
import "./ReadinessTable.css";

const yearAreas = {
  readiness: "Gotowość i decyzje",
  documents: "Rejestr dokumentów",
  closing: "Zamknięcie i archiwum",
  next: "Kolejny rok",
} as const;

export type YearArea = keyof typeof yearAreas;

interface YearAreasProps {
  cycle: SchoolYearCycle;
  area: YearArea;
  onArea: (area: YearArea) => void;
  callbacks: OperationCallbacks;
  onOperation: (operation: YearOperation) => void;
}

export function YearAreas({ cycle, area, onArea, callbacks, onOperation }: YearAreasProps) {
  const id = useId();
  return (
    <>
      <div className="year-tabs">
        <TabList label="Obszar roku" tabs={yearAreas} value={area} onValue={onArea} id={id} />
      </div>
      <div {...tabPanel(id, area)}>
        {area === "readiness" && (
          <div className="readiness">
            <ClassPublications cycle={cycle} callbacks={callbacks} />
            <PromotionDecisions cycle={cycle} onOperation={onOperation} />
          </div>
        )}
        {area === "documents" && <CertificateRegister cycle={cycle} onOperation={onOperation} />}
        {area === "closing" && <YearClosing cycle={cycle} onOperation={onOperation} />}
        {area === "next" && <RolloverPlanPanel cycle={cycle} callbacks={callbacks} />}
      </div>
    </>
  );
}
