import { useState } from "react";
import { flushSync } from "react-dom";
import { Link, useSearchParams } from "react-router";
import { apiPath } from "../../core/api/apiPath";
import { Field } from "../../core/forms/Field";
import { EmptyState } from "../../core/kit/EmptyState";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { focusNextRow } from "../../core/lists/focusNextRow";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { useFilters } from "../../core/lists/useFilters";
import { ActionLock } from "../../core/loading/ActionLock";
import { useLoad } from "../../core/loading/useLoad";
import { PageHead } from "../../core/school/PageHead";
import { isFamily, leadershipRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { FamilyDocuments } from "./FamilyDocuments";
import { SchoolYearOperationDialog } from "./SchoolYearOperationDialog";
import type { SchoolYearCycle, SchoolYearItem } from "./schoolYear";
import { type YearArea, YearAreas } from "./YearAreas";
import { YearFigures } from "./YearFigures";
import { addYear, type YearOperation } from "./yearOperations";
import "./SchoolYearPage.css";

/** The end of a school year: leaders close it, and families get their documents. */
export function SchoolYearPage() {
  return (
    <ActionLock>
      <SchoolYear />
    </ActionLock>
  );
}

interface Filters {
  /** Undefined until the user selects one. Until then, the page shows the first. */
  year: string | undefined;
  area: YearArea;
}

function SchoolYear() {
  const { b, toast, refresh } = useSchool();
  const { role } = b.user;
  const isLeader = leadershipRoles.includes(role);
  const linkedYear = useSearchParams()[0].get("year") ?? undefined;
  const { filters, change } = useFilters<Filters>(
    { year: undefined, area: "readiness" },
    { year: linkedYear },
  );
  const [operation, setOperation] = useState<YearOperation>();
  /** The error of the last dialog's operation, which stays visible after the dialog has closed. */
  const [failure, setFailure] = useState("");
  const years = useLoad<{ items: SchoolYearItem[] }>("/school-years", { onFailure: "keep" });
  const items = years.data?.items ?? [];
  const yearId = filters.year ?? items[0]?.id ?? "";
  const cycle = useLoad<SchoolYearCycle>(
    isLeader && yearId ? apiPath`/school-years/${yearId}` : undefined,
    { on: ["vs:school"], onFailure: "keep" },
  );

  function open(next: YearOperation) {
    setFailure("");
    setOperation(next);
  }

  const callbacks = {
    onDone(newYearId = yearId) {
      setFailure("");
      // Close the dialog first, so that focus is back on the button that opened it.
      flushSync(() => setOperation(undefined));
      if (operation?.isDecision) focusNextRow(".open");
      change({ year: newYearId });
      void years.reload();
      void cycle.reload();
      void refresh();
      toast("Operacja zapisana w historii szkoły.");
    },
    onFailed: () => void cycle.reload(),
  };

  return (
    <>
      <PageHead
        overline="CYKL PRACY SZKOŁY"
        title="Rok szkolny i dokumenty"
        text="Klasyfikacja, ręczne decyzje, zamknięcie i ciągłość kolejnego roku."
      >
        {isLeader && (
          <button
            type="button"
            className="button primary icon-on-phone"
            onClick={() => open(addYear(b.classes[0]?.year ?? b.school.settings.year))}
          >
            <Icon name="CalendarPlus" />
            Dodaj rok
          </button>
        )}
      </PageHead>
      <section className="card year-card">
        <div className="year-intro">
          <Icon name="FolderLock" size={22} />
          <h2>Odpowiedzialne zamknięcie</h2>
          <p>
            Zamknięcie utrwala pakiet z sumą kontrolną i blokuje zmiany w dzienniku tego roku.
            Kontrolowane otwarcie korekty zachowuje poprzednie archiwa. Rejestr dokumentów
            potwierdza wydanie przez szkołę; nie zastępuje urzędowego wzoru, podpisów i obowiązkowej
            archiwizacji.
          </p>
        </div>
        <div className="year-choice">
          <Field
            label="Rok szkolny"
            choices={[
              { value: "", label: "Wybierz rok" },
              ...items.map((item) => ({ value: item.id, label: labelOf(item, cycle.data) })),
            ]}
            value={yearId}
            onValue={(id) => {
              setFailure("");
              change({ year: id });
            }}
          />
          <Link className="button" to="/app/classification">
            <Icon name="GraduationCap" size={18} />
            Zestawienia klasyfikacji
          </Link>
        </div>
        {isLeader && yearId && <YearFigures cycle={cycle.data} />}
      </section>
      <ErrorNotice error={failure} />
      {!isLeader && !isFamily(role) && <TeacherClassificationCard />}
      <LoadedPart from={years}>
        {() =>
          items.length === 0 && (
            <EmptyState
              title="Rok nie został jeszcze dodany"
              text={
                isLeader
                  ? "Dodaj rok zgodny z klasami szkoły."
                  : "Dyrekcja udostępni informacje po przygotowaniu roku."
              }
            />
          )
        }
      </LoadedPart>
      {isFamily(role) && yearId && <FamilyDocuments yearId={yearId} />}
      {isLeader && yearId && (
        <LoadedPart from={cycle}>
          {(data) => (
            <YearAreas
              cycle={data}
              area={filters.area}
              onArea={(area) => change({ area })}
              callbacks={callbacks}
              onOperation={open}
            />
          )}
        </LoadedPart>
      )}
      {operation && (
        <SchoolYearOperationDialog
          operation={operation}
          callbacks={{
            ...callbacks,
            onFailed(error) {
              setFailure(error);
              callbacks.onFailed();
            },
          }}
          onClose={() => setOperation(undefined)}
        />
      )}
    </>
  );
}

/** The list reloads less often than the year itself, so the year's own status is more recent. */
function labelOf({ id, year, status }: SchoolYearItem, cycle?: SchoolYearCycle): string {
  const isClosed = (cycle?.id === id ? cycle.status : status) === "CLOSED";
  return isClosed ? `${year} · Zamknięty` : `${year} · Otwarty`;
}

function TeacherClassificationCard() {
  return (
    <section className="card teacher-classification">
      <h2>Twoja część klasyfikacji</h2>
      <p>
        Oceny końcowe uzupełniasz i potwierdzasz w zestawieniach klasyfikacji. Dyrekcja weryfikuje
        pełny rok i podejmuje decyzję o zamknięciu.
      </p>
      <Link className="button" to="/app/classification">
        Otwórz klasyfikację
      </Link>
    </section>
  );
}
