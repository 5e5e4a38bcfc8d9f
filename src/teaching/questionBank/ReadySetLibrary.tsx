import { useState } from "react";
import { useSearchParams } from "react-router";
import { EmptyState } from "../../core/kit/EmptyState";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { LoadingState } from "../../core/kit/LoadingState";
import { RetryButton } from "../../core/kit/RetryButton";
import { Pager } from "../../core/lists/Pager";
import { useDebounced } from "../../core/lists/useDebounced";
import { useFilters } from "../../core/lists/useFilters";
import { useLoad } from "../../core/loading/useLoad";
import { useLocalizedPath } from "../../core/loading/useLocalizedPath";
import { useSchool } from "../../core/school/SchoolContext";
import { cutText } from "../../core/text/cutText";
import { plural } from "../../core/text/plural";
import { LibraryFilterBar } from "./LibraryFilterBar";
import { type LibraryFilters, libraryPath, noFilters } from "./libraryFilters";
import type { ReadySetSearchResult } from "./readySet";
import { SetCard } from "./SetCard";
import { SetPreviewDialog } from "./SetPreviewDialog";
import { SetsAside, SetsHead } from "./SetsHead";
import { useSetPlan } from "./useSetPlan";
import { useSetPreview } from "./useSetPreview";
import "./ReadySetLibrary.css";

/**
 * Ready quizzes and tests. Teachers find them by topic and class, preview them and copy them into a
 * class.
 */
export function ReadySetLibrary() {
  const { classes } = useSchool().b;
  const [searchParams] = useSearchParams();
  const search = searchParams.get("q") || undefined;
  const {
    filters: { page, ...filters },
    change: changeFilters,
  } = useFilters({ ...noFilters, page: 1 }, { q: search && cutText(search, 160) });
  /** The class for which the user copies sets; empty until the user chooses one. */
  const [classId, setClassId] = useState(filters.classId);
  const preview = useSetPreview(searchParams.get("open") ?? "");
  const path = libraryPath(filters, page);
  const isSettled = useDebounced(path) === path;
  const key = useLocalizedPath(path);
  const sets = useLoad<ReadySetSearchResult>(isSettled ? key : undefined, { keepLast: true });
  const failed = sets.error ? sets : preview.error ? preview : undefined;
  const lessonPlans = useSetPlan(preview.set);
  const { items = [], total = 0, pages = 1, subjects = [], stats } = sets.data ?? {};

  function change(next: LibraryFilters) {
    // A set that did not open is no longer wanted, nor is its error.
    if (preview.error) preview.close();
    if (next.classId && next.classId !== filters.classId) setClassId(next.classId);
    changeFilters({ ...next, page: 1 });
  }

  return (
    <>
      <div className="sets-top">
        <SetsHead stats={stats} />
        <SetsAside classId={filters.classId || classId || (classes[0]?.id ?? "")} />
      </div>
      <LibraryFilterBar
        filters={filters}
        subjects={subjects}
        classes={classes}
        hasExamSets={!stats || stats.exam8Topics > 0}
        onChange={change}
        onClear={() => change(noFilters)}
      />
      <ErrorNotice error={failed?.error} />
      {failed && <RetryButton onRetry={failed.reload} />}
      <section className="card sets" aria-busy={sets.busy}>
        <header>
          <h2>Znajdź zestaw dla swojej klasy</h2>
          <p role="status">
            {sets.busy ? "Wyszukuję…" : `${total} ${plural(total, "wynik", "wyniki", "wyników")}`}
          </p>
        </header>
        {sets.busy ? (
          <LoadingState />
        ) : items.length ? (
          <div className="set-grid">
            {items.map((set) => (
              <SetCard
                key={set.id}
                set={set}
                hasPlan={lessonPlans.hasPlan(set)}
                busy={preview.busy}
                onOpen={() => preview.open(set.id)}
              />
            ))}
          </div>
        ) : (
          <EmptyState
            title="Nie znaleziono zestawu"
            text="Zmień filtry lub opisz własny temat w pracowni AI. Biblioteka nie obejmuje wszystkich tematów podstawy programowej."
          />
        )}
        <Pager
          page={page}
          pages={pages}
          busy={sets.busy}
          turnTo={(page) => changeFilters({ page })}
          previous="Poprzednia"
          next="Następna"
        />
      </section>
      <p className="muted sets-note">
        Klasy są wskazówką doboru, a nie certyfikacją zgodności z całą podstawą programową.
        Kartkówka ma 4–5 pytań wybranego poziomu; sprawdzian ma od 12 do 20 pytań z trzech poziomów,
        a w zestawach z banku tematów składa się z innych pytań niż kartkówki. Materiały wymagają
        dopasowania przez nauczyciela.
      </p>
      {preview.set && (
        <SetPreviewDialog
          preview={preview}
          set={preview.set}
          plan={lessonPlans.plan}
          isPlanLoading={lessonPlans.loading}
          chosenClassId={classId}
          onClass={setClassId}
        />
      )}
    </>
  );
}
