import { Suspense, useState } from "react";
import { useLocation } from "react-router";
import { LoadingState } from "../../core/kit/LoadingState";
import { Tabs } from "../../core/kit/Tabs";
import { PageHead } from "../../core/school/PageHead";
import type { Role } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { mayLeave } from "../../core/unsaved/leaving";
import { readVoiceDraft } from "../voiceDraft";
import { AiUnavailable } from "./AiUnavailable";
import { type AiTab, aiTabEntry, aiTabsFor, isTeaching } from "./aiTabs";
import "./AiPage.css";

/** All that the AI does for the user's role, a tab for each. */
export function AiPage() {
  const { user } = useSchool().b;
  // Nobody goes on with another person's words.
  return <AiTabs key={user.id} />;
}

function AiTabs() {
  const { b } = useSchool();
  const offered = aiTabsFor(b);
  const [tab, setTab] = useState<AiTab>(offered[0] ?? "chat");
  const { key: visit, state } = useLocation();
  const [seen, setSeen] = useState("");
  if (seen !== visit) {
    setSeen(visit);
    // What another screen has handed over is worked out there.
    if (readVoiceDraft(state) && isTeaching(b)) setTab("studio");
  }
  const { checksAccess, isFresh, Panel } = aiTabEntry(tab);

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
              offered.map((key) => [key, aiTabEntry(key).label(isTeaching(b))]),
            )}
            icons={Object.fromEntries(offered.map((key) => [key, aiTabEntry(key).icon]))}
            value={tab}
            onValue={async (next) => {
              if (await mayLeave()) setTab(next);
            }}
          />
        )}
      </div>
      {!b.ai.configured && !checksAccess && <AiUnavailable />}
      <Suspense fallback={<LoadingState />}>
        <Panel key={isFresh ? `${tab} ${visit}` : tab} />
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
