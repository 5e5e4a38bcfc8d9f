import { useState } from "react";
import { useLocation } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { useLoad } from "../../core/loading/useLoad";
import { useSchool } from "../../core/school/SchoolContext";
import { EmergencyContacts } from "./EmergencyContacts";
import { HelpForm } from "./HelpForm";
import { HelpSaved } from "./HelpSaved";
import { HelpWithoutSchool } from "./HelpWithoutSchool";
import { OwnReports } from "./OwnReports";
import type { OwnReport } from "./ownReports";
import "./HelpRequestPage.css";

/** Users report a problem to their school here. The emergency contacts come first. */
export function HelpRequestPage() {
  const { entitlements } = useSchool().b;
  // A personal account has no school that could receive a report.
  const hasSchool = entitlements.accountType === "SCHOOL";
  const { key: visit } = useLocation();
  // Opening the page again, from the menu, starts another report.
  const [saved, setSaved] = useState({ id: "", visit });
  const savedId = saved.visit === visit ? saved.id : "";
  const reports = useLoad<{ items: OwnReport[] }>(hasSchool ? "/records/safety/mine" : undefined, {
    on: ["vs:school"],
  });

  return (
    <>
      <header className="help-head">
        <div>
          <p className="eyebrow">JEST MIEJSCE NA ROZMOWĘ</p>
          <h1>Poproś o pomoc</h1>
          <p className="lead">
            {hasSchool
              ? "Powiedz, co się dzieje. Zgłoszenie trafia do uprawnionej osoby w Twojej szkole."
              : "W trudnej sytuacji wybierz rozmowę z osobą, której ufasz."}
          </p>
        </div>
        <span className="help-icon">
          <Icon name="HandHeart" size={30} />
        </span>
      </header>
      <div className="help-page">
        <EmergencyContacts />
        {!hasSchool ? (
          <HelpWithoutSchool />
        ) : savedId ? (
          <HelpSaved id={savedId} />
        ) : (
          <HelpForm
            onSaved={(id) => {
              setSaved({ id, visit });
              void reports.reload();
            }}
          />
        )}
        {hasSchool && <OwnReports from={reports} savedId={savedId} />}
      </div>
    </>
  );
}
