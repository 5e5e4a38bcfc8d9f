import { useState } from "react";
import { Link } from "react-router";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { TabList, tabId, tabPanel } from "../../core/kit/TabList";
import { useSchool } from "../../core/school/SchoolContext";
import { PanelPlaceholders } from "../pieces/PanelPlaceholders";
import { ChildHead } from "./ChildHead";
import { dateRangeLabel } from "./calendarLabels";
import { ParentAchievementsTab } from "./ParentAchievementsTab";
import { ParentActivityTab } from "./ParentActivityTab";
import { ParentSummaryTab } from "./ParentSummaryTab";
import { useParentDashboard } from "./useParentDashboard";
import "./ParentDashboard.css";

const tabs = { summary: "Podsumowanie", activity: "Aktywność", achievements: "Osiągnięcia" };
// untranslated: names of icons
const icons = { summary: "House", activity: "History", achievements: "Award" } as const;
/** The IDs of the tabs and their panel start with this. */
const TABS_ID = "fd";

/**
 * A parent's start page: how one child is doing, what comes next, and what the parent needs to do.
 */
export function ParentDashboard() {
  const dashboard = useParentDashboard();
  const { data, error, loading, choose, switching } = dashboard;
  const [tab, setTab] = useState<keyof typeof tabs>("summary");

  if (!data) {
    return (
      <section className="parent-home" aria-busy={loading}>
        <PanelPlaceholders
          from={dashboard}
          rows={[
            [1, 64],
            [2, 320],
            [2, 220],
          ]}
        />
      </section>
    );
  }
  if (!data.child) return <NoChild />;

  const { child, week } = data;
  return (
    <section
      className="parent-home"
      aria-label={`Pulpit rodzica: ${child.name}`}
      aria-busy={switching}
    >
      <ChildHead
        dashboard={data}
        onChild={(id) => {
          setTab("summary");
          choose(id);
        }}
      />
      <ErrorNotice error={error} />
      <TabList
        label="Widok pulpitu"
        tabs={tabs}
        icons={icons}
        value={tab}
        onValue={setTab}
        id={TABS_ID}
      />
      <div {...tabPanel(TABS_ID, tab)}>
        {tab === "summary" && (
          <ParentSummaryTab
            dashboard={data}
            onAchievements={() => {
              setTab("achievements");
              // The pressed link is far down the page, so focus moves to the tab at the top.
              document.getElementById(tabId(TABS_ID, "achievements"))?.focus();
            }}
          />
        )}
        {tab === "activity" && <ParentActivityTab dashboard={data} />}
        {tab === "achievements" && <ParentAchievementsTab achievements={data.achievements} />}
      </div>
      <p className="parent-privacy muted">
        <Icon name="ShieldCheck" size={16} />
        <span>
          {`Rozmowy dziecka z tutorem AI są prywatne — widzisz postępy, ćwiczenia i misje, nigdy treść rozmów. Dane: dziennik, Codzienna nauka i VeltaQuest · ${dateRangeLabel(week.from, week.to)}.`}
        </span>
      </p>
    </section>
  );
}

function NoChild() {
  const { classes, entitlements } = useSchool().b;
  if (entitlements.isOwner) {
    return (
      <section className="card no-child">
        <Icon name="Users" size={42} />
        <h1>Zaproś do wspólnej nauki</h1>
        <p>
          {classes.length
            ? "Utwórz pierwsze konto i przekaż dane do logowania."
            : "Najpierw dodaj grupę, a potem konta."}
        </p>
        <Link className="button primary" to="/app/workspace">
          <Icon name={classes.length ? "UserPlus" : "Users"} size={18} />
          {classes.length ? "Dodaj dziecko" : "Nowa grupa"}
        </Link>
      </section>
    );
  }
  return (
    <section className="card no-child">
      <Icon name="Users" size={42} />
      <h1>Brak połączonego konta dziecka</h1>
      <p>
        Poproś sekretariat lub wychowawcę o połączenie Twojego konta z kontem ucznia. Wtedy
        zobaczysz tu tydzień nauki, osiągnięcia i najbliższe terminy.
      </p>
      <Link className="button primary" to="/app/messages">
        <Icon name="MessagesSquare" size={18} />
        Napisz do szkoły
      </Link>
    </section>
  );
}
