import { useState } from "react";
import { Link, useSearchParams } from "react-router";
import { apiPath } from "../../core/api/apiPath";
import { downloadApiFile } from "../../core/files/saveOrShareFile";
import { EmptyState } from "../../core/kit/EmptyState";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { LoadingState } from "../../core/kit/LoadingState";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { useLocalizedPath } from "../../core/loading/useLocalizedPath";
import { initialPupil, useRememberChild, visiblePupils } from "../../core/school/lastChosen";
import { PageHead } from "../../core/school/PageHead";
import { leadershipRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { addReportDefaults } from "./addReportDefaults";
import type { DevelopmentReport, ReportWeeks } from "./developmentReport";
import { ReportHero } from "./ReportHero";
import { ReportToolbar } from "./ReportToolbar";
import { ReportView } from "./ReportView";
import "./StudentDevelopmentPage.css";

/** A report on one pupil's progress, to talk about with the pupil and the parents. */
export function StudentDevelopmentPage() {
  const { b } = useSchool();
  const { isOwner } = b.entitlements;
  const createsAccounts = isOwner || leadershipRoles.includes(b.user.role);
  const [searchParams, setSearchParams] = useSearchParams();
  const [initialId] = useState(initialPupil(b)?.id);
  const [weeks, setWeeks] = useState<ReportWeeks>(8);
  const pupilId = searchParams.get("student") || initialId;
  const path = pupilId && apiPath`/school/student-progress/${pupilId}`;
  const localizedPath = useLocalizedPath(`${path}?weeks=${weeks}`);
  const report = useLoad<DevelopmentReport>(path && localizedPath, {
    on: ["vs:school"],
    onFailure: "keep",
    addDefaults: addReportDefaults,
  });
  useRememberChild(report.data && pupilId);
  const download = useAction();
  /** Loads another report. An error of the last download is about the old one, so remove it. */
  const clearErrorAnd = (load: () => void) => {
    download.showError("");
    load();
  };

  return (
    <div className="development">
      <PageHead
        overline="MAŁE KROKI. WIDOCZNE POSTĘPY."
        title="Rozwój ucznia"
        text="Wspólny obraz nauki, oparty na zapisanej pracy i informacji nauczycieli."
      >
        {report.data && (
          <button
            type="button"
            className="button icon-on-phone"
            disabled={download.busy}
            onClick={() =>
              download.run(() =>
                downloadApiFile(
                  `${path}/report.pdf?weeks=${weeks}`,
                  "VovazEzozer-rozwoj-ucznia.pdf",
                ),
              )
            }
          >
            <Icon name="Download" size={18} />
            {download.busy ? "Przygotowuję…" : "Pobierz raport PDF"}
          </button>
        )}
      </PageHead>
      <ReportHero />
      <ReportToolbar
        pupils={visiblePupils(b)}
        pupilId={pupilId}
        onPupil={(student) => clearErrorAnd(() => setSearchParams({ student }))}
        weeks={weeks}
        onWeeks={(weeks) => clearErrorAnd(() => setWeeks(weeks))}
        onReload={() => clearErrorAnd(report.reload)}
        report={report}
      />
      <ErrorNotice error={download.error || report.error} />
      {!pupilId && (
        <EmptyState
          title="Brak uczniów w Twoim zakresie"
          text={
            createsAccounts
              ? "Utwórz pierwsze konto i przekaż dane do logowania."
              : "Administrator szkoły nadaje uprawnienia i powiązania rodzic–dziecko. Wybór roli nie daje dostępu do innych uczniów."
          }
        >
          {createsAccounts && (
            <Link className="button" to={isOwner ? "/app/workspace" : "/app/users"}>
              {isOwner ? "Moja przestrzeń" : "Konta i uprawnienia"}
            </Link>
          )}
        </EmptyState>
      )}
      {report.loading && <LoadingState />}
      {report.data && pupilId && <ReportView report={report.data} pupilId={pupilId} />}
    </div>
  );
}
