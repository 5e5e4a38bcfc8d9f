/*
 * Shows either the list of exams or a single exam, depending on the `open` query parameter.
 * Choosing an exam writes its id there, and going back writes an empty one, so the address holds
 * which of the two is on screen. The user's role picks the heading and the view given to the list,
 * and only the teacher view gets the planning button. Planning and the grade scale open as dialogs
 * over the list.
 */
import { useState } from "react";
import { Icon } from "../../core/kit/Icon";
import { useFilters } from "../../core/lists/useFilters";
import { useQueryParameters } from "../../core/lists/useQueryParameters";
import { useLoad } from "../../core/loading/useLoad";
import { PageHead } from "../../core/school/PageHead";
import { useSchool } from "../../core/school/SchoolContext";
import { ExamDetail } from "./ExamDetail";
import { ExamListCard } from "./ExamListCard";
import { ExamPlanDialog } from "./ExamPlanDialog";
import type { ExamList } from "./exam";
import { type ExamView, examViewOf } from "./examViews";
import { GradeScaleEditor } from "./GradeScaleEditor";
import "./OnlineExamsPage.css";

/**
 * The record type makes the compiler demand an entry for each view. These texts also stand as keys
 * in english.ts, so a change here needs the same change there.
 */
const heads: Record<ExamView, { title: string; text: string }> = {
  teacher: {
    title: "Sprawdzaj wiedzę. Wspieraj rozwój.",
    text: "Zatwierdzony materiał, określony czas i zamrożony zestaw. Wyniki udostępniasz sam, a o ocenie zawsze decydujesz Ty.",
  },
  parent: {
    title: "Wynik z kontekstem. Wsparcie bez presji.",
    text: "Zobacz terminy i wyniki udostępnione przez nauczyciela dla Twoich dzieci.",
  },
  pupil: {
    title: "Twój sprawdzian. Twój sposób myślenia.",
    text: "Przeczytaj instrukcję, zapisz odpowiedzi i oddaj pracę w wyznaczonym czasie. AI nie rozwiązuje tego sprawdzianu za Ciebie.",
  },
};

/**
 * Timed tests of a class: teachers plan and grade them, pupils take them, parents see the results.
 */
export function OnlineExamsPage() {
  const view = examViewOf(useSchool().b.user.role);
  const { read, change } = useQueryParameters();
  const { filters, change: changeFilters } = useFilters({ state: "all" });
  // One value for both dialogs, so they can't be open together; undefined means that neither is.
  const [dialog, setDialog] = useState<"plan" | "scale">();
  const id = read("open");
  // Hooks must run in the same order on each render, so the call stays and gets no path while an
  // exam is open, rather than being skipped.
  const exams = useLoad<ExamList>(id ? undefined : "/exams", {
    on: ["vs:school"],
    onFailure: "keep",
    keepLast: true,
  });
  // An empty id leads back to the list, because the check below treats it like a missing one.
  const open = (examId: string) => change({ open: examId }, "step");

  // This return must stay below all the hooks. The key makes React build a new detail view when
  // the id changes, so no component state carries over from one exam to another.
  if (id) return <ExamDetail key={id} id={id} onBack={() => open("")} />;
  return (
    <>
      <PageHead overline="VOVAZEZOZER · SPRAWDZIANY ONLINE" {...heads[view]}>
        {view === "teacher" && (
          <button
            type="button"
            className={
              exams.data?.items.length === 0
                ? "button primary icon-on-phone"
                : "button icon-on-phone"
            }
            onClick={() => setDialog("plan")}
          >
            <Icon name="Plus" size={18} />
            Zaplanuj sprawdzian
          </button>
        )}
      </PageHead>
      <div className="exams">
        <ExamListCard
          from={exams}
          view={view}
          filter={filters.state}
          onFilter={(state) => changeFilters({ state })}
          onOpen={open}
          onEditGradeScale={() => setDialog("scale")}
        />
        <p className="exams-note">
          <Icon name="Info" size={18} />
          Sprawdzian online obejmuje część z pytaniami wyboru. Pytania otwarte pozostają w
          materiale/PDF do ręcznego oceniania. Automatyczna punktacja nie jest automatyczną oceną
          szkolną. Potrzebne jest połączenie z internetem.
        </p>
      </div>
      {dialog === "plan" && (
        <ExamPlanDialog
          onClose={() => setDialog(undefined)}
          onPlanned={(examId) => {
            // This page stays mounted while it shows an exam, so without this the planning dialog
            // would be there again on the way back to the list.
            setDialog(undefined);
            open(examId);
          }}
        />
      )}
      {dialog === "scale" && <GradeScaleEditor onClose={() => setDialog(undefined)} />}
    </>
  );
}
