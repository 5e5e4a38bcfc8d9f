import { DashboardPanel } from "../pieces/DashboardPanel";
import type { DevelopmentProject } from "./developmentReport";
import "./ReportRows.css";

export function ProjectsPanel({ projects }: { projects: readonly DevelopmentProject[] }) {
  return (
    <DashboardPanel className="card" title="Projekty i współpraca" icon="Users">
      {projects.length ? (
        <ul className="report-rows">
          {projects.map(({ id, title, role, updates, lastUpdate, due }) => (
            <li key={id}>
              <div>
                <b translate="no">{title}</b>
                <small>
                  {role ? (
                    <>
                      {"Rola: "}
                      <span translate="no">{role}</span>
                    </>
                  ) : (
                    "Rola nie została jeszcze odnotowana"
                  )}
                  {/* The Polish text is always "wpisów", even with 1. */}
                  {` · ${updates} wpisów pracy`}
                </small>
              </div>
              <time>{lastUpdate || due}</time>
            </li>
          ))}
        </ul>
      ) : (
        <p className="muted">Brak opublikowanych projektów lub wpisów pracy w tym zakresie.</p>
      )}
    </DashboardPanel>
  );
}
