import { Suspense, useEffect, useRef, useState } from "react";
import { useLocation } from "react-router";
import { isObject } from "../../core/isObject";
import { LoadingState } from "../../core/kit/LoadingState";
import { Tabs } from "../../core/kit/Tabs";
import { PageHead } from "../../core/school/PageHead";
import type { Role } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { confirmLeave } from "../../core/unsaved/leaving";
import { readMaterialDraft } from "../materialDraft";
import { AiUnavailable } from "./AiUnavailable";
import { type AiTab, aiTabEntry, aiTabsFor, isTeaching } from "./aiTabs";
import "./AiPage.css";

/** All AI features for the user's role, one tab for each. */
export function AiPage() {
  const { user } = useSchool().b;
  // Another user must not see this user's unsent text.
  return <AiTabs key={user.id} />;
}

function AiTabs() {
  const { b } = useSchool();
  const offered = aiTabsFor(b);
  const { key, state } = useLocation();
  // A draft from another screen opens in the material studio.
  const draftTab = isTeaching(b) && readMaterialDraft(state) ? "studio" : undefined;
  // A link from another screen may name a tab.
  const linkedTab = offered.find((id) => isObject(state) && state.aiTab === id);
  const [{ tab, visit }, open] = useState<{ tab: AiTab; visit: string }>({
    tab: draftTab ?? linkedTab ?? offered[0] ?? "chat",
    visit: key,
  });
  const { checksAccess, restartsOnVisit, Panel } = aiTabEntry(tab);

  const lastVisit = useRef(key);
  useEffect(() => {
    if (lastVisit.current === key) return;
    lastVisit.current = key;
    if (!draftTab && !restartsOnVisit) return;
    // The address has not changed, so the router has not asked about unsaved input.
    void confirmLeave().then((leaves) => leaves && open({ tab: draftTab ?? tab, visit: key }));
  }, [key, draftTab, restartsOnVisit, tab]);

  return (
    <div className="ai-page">
      <div className="ai-head">
        <PageHead
          overline="TWÓJ POMYSŁ. WSPARCIE VELTY."
          {...headFor(b.user.role, isTeaching(b))}
        />
        {offered.length > 1 && (
          <Tabs
            label="Funkcje AI"
            tabs={Object.fromEntries(
              offered.map((id) => [id, aiTabEntry(id).label(isTeaching(b))]),
            )}
            icons={Object.fromEntries(offered.map((id) => [id, aiTabEntry(id).icon]))}
            value={tab}
            onValue={async (next) => {
              if (await confirmLeave()) open({ tab: next, visit: key });
            }}
          />
        )}
      </div>
      {!b.ai.configured && !checksAccess && <AiUnavailable />}
      <Suspense fallback={<LoadingState />}>
        <Panel key={restartsOnVisit ? `${tab} ${visit}` : tab} />
      </Suspense>
    </div>
  );
}

function headFor(role: Role, teaches: boolean): { title: string; text: string } {
  if (teaches) {
    return {
      title: "VeltaTeacher Studio",
      text: "Od rozdziału w podręczniku do Twojej własnej lekcji.",
    };
  }
  if (role === "PARENT") {
    return { title: "Velta dla Twojej rodziny", text: "Blisko dziecka, małymi krokami." };
  }
  return role === "STUDENT"
    ? {
        title: "Odkrywaj z Veltą",
        text: "Możesz pytać, próbować i popełniać błędy. Tak się uczymy.",
      }
    : {
        title: "Twój asystent Velta",
        text: "Porządkuj pomysły i korzystaj ze wsparcia w swojej pracy.",
      };
}
