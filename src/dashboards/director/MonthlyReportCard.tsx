import { downloadApiFile } from "../../core/files/saveOrShareFile";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { MascotIllustration } from "../../core/kit/MascotIllustration";
import { useAction } from "../../core/loading/useAction";
import { PanelLink } from "../pieces/PanelLink";
import { schoolReport } from "../reports/schoolReport";
import type { DirectorDashboardData } from "./directorDashboard";
import { MonthInSentences } from "./MonthInSentences";
import { useDirectorFormats } from "./useDirectorFormats";
import "./MonthlyReportCard.css";

/** The last 30 days in five sentences, with the report to download. */
export function MonthlyReportCard({ data }: { data: DirectorDashboardData }) {
  const { day } = useDirectorFormats();
  const { busy, error, run } = useAction();
  const { from, to } = data.ranges.month;

  return (
    <section className="card dashboard-panel month-report">
      <h2>
        <Icon name="Sparkles" size={28} />
        Raport miesięczny
      </h2>
      <p className="lead">
        {`Podsumowanie ${day(from)} – ${day(to)}: wydarzenia, trendy i rekomendacje z danych Twojej szkoły.`}
      </p>
      <MonthInSentences data={data} />
      <div className="month-report-actions">
        <button
          type="button"
          className="button primary"
          disabled={busy}
          onClick={() => run(() => downloadApiFile(schoolReport.path, schoolReport.fileName))}
        >
          <Icon name="Download" size={18} />
          {busy ? "Przygotowuję PDF…" : "Pobierz raport PDF"}
        </button>
        <PanelLink to="/app/reports">Otwórz raporty</PanelLink>
        <ErrorNotice error={error} />
      </div>
      <div className="month-report-mascot">
        <p aria-hidden="true">Dane na lepsze decyzje!</p>
        <MascotIllustration />
      </div>
    </section>
  );
}
