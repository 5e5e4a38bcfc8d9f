import { useRef, useState } from "react";
import { flushSync } from "react-dom";
import { apiPath } from "../../core/api/apiPath";
import { downloadApiFile } from "../../core/files/saveOrShareFile";
import { hasSameValues } from "../../core/forms/hasSameValues";
import { UnsentForms } from "../../core/forms/UnsentForms";
import { useDropSavedInput } from "../../core/forms/useDropSavedInput";
import { EmptyState } from "../../core/kit/EmptyState";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { LoadingState } from "../../core/kit/LoadingState";
import { focusNextRow } from "../../core/lists/focusNextRow";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { PageHead } from "../../core/school/PageHead";
import { leadershipRoles, teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { ClassificationConfigurationDialog } from "./ClassificationConfigurationDialog";
import { ClassificationDecisionDialog } from "./ClassificationDecisionDialog";
import { ClassificationEntryDialog } from "./ClassificationEntryDialog";
import type { ClassificationStatement, StatementItem } from "./classificationStatement";
import { NewClassificationStatementDialog } from "./NewClassificationStatementDialog";
import { PublishedVersions } from "./PublishedVersions";
import { StatementIntro } from "./StatementIntro";
import { StatementList } from "./StatementList";
import { StatementSummary } from "./StatementSummary";
import { isSavedIn } from "./statementForms";
import { useSelectedStatement } from "./useSelectedStatement";
import { type StatementDialog, WorkingSheet } from "./WorkingSheet";
import "./ClassificationPage.css";

export function ClassificationPage() {
  const { accountType } = useSchool().b.entitlements;
  if (accountType === "SCHOOL") return <SchoolClassification />;
  return (
    <EmptyState
      title="Klasyfikację prowadzi szkoła"
      text="W przestrzeni indywidualnej korzystaj z własnych materiałów, ćwiczeń i podsumowań nauki."
    />
  );
}

function SchoolClassification() {
  const { b, toast } = useSchool();
  const isStaff = teachingStaffRoles.includes(b.user.role);
  const [isCreating, setCreating] = useState(false);
  const [dialog, setDialog] = useState<StatementDialog>();
  const [selectedId, select] = useSelectedStatement();
  const region = useRef<HTMLElement>(null);
  const download = useAction();
  const list = useLoad<{ items: StatementItem[] }>("/classification", {
    onFailure: "keep",
    on: ["vs:school"],
  });
  const selected = useLoad<ClassificationStatement>(
    selectedId ? apiPath`/classification/${selectedId}` : undefined,
    { on: ["vs:school"], holdReloads: dialog !== undefined },
  );
  const statement = selected.data;
  useDropSavedInput(statement, isSavedIn);

  /**
   * Whether this is the statement that a form has sent. It compares only the beginning of the class
   * name, since the bootstrap data adds the year to classes of other years.
   */
  const isSentStatement = (sent: { classId?: string }, item: StatementItem) =>
    hasSameValues(sent, item, ["title", "year"]) &&
    b.classes.some(({ id, name }) => id === sent.classId && name.startsWith(item.className));

  function reload() {
    download.showError("");
    void list.reload();
    void selected.reload();
  }

  function choose(id: string) {
    download.showError("");
    if (list.error) void list.reload();
    if (id === selectedId) void selected.reload();
    else select(id);
  }

  function close() {
    setDialog(undefined);
    void selected.reload();
  }

  /** If a response was lost, the reloaded data shows whether the write was saved. */
  function closeAndReload() {
    setCreating(false);
    setDialog(undefined);
    reload();
  }

  function finishSave() {
    flushSync(closeAndReload);
    // The button that opened the dialog may disappear, and focus would be lost with it. After a
    // grade was saved, focus moves to the next pupil whose grade is missing or a draft.
    if (dialog?.kind === "entry") focusNextRow(".missing, .draft");
    else region.current?.focus({ preventScroll: true });
    toast("Zmiana została zapisana.");
  }

  const dialogProps = { onClose: close, onCheck: closeAndReload, onSaved: finishSave };

  return (
    <>
      <PageHead
        overline="DECYZJE NAUCZYCIELA · CZYTELNA INFORMACJA DLA RODZINY"
        title="Zestawienia klasyfikacji"
        text="Oceny śródroczne i roczne, ręczne potwierdzenie oraz historia publikacji."
      >
        {leadershipRoles.includes(b.user.role) && (
          <button
            type="button"
            className="button primary icon-on-phone"
            onClick={() => setCreating(true)}
          >
            <Icon name="Plus" size={18} />
            Nowe zestawienie
          </button>
        )}
      </PageHead>
      <ErrorNotice error={download.error || selected.error || list.error} />
      {!isCreating && (
        <UnsentForms
          of="classification"
          items={list.data?.items}
          isSaved={isSentStatement}
          onOpen={() => setCreating(true)}
        />
      )}
      {list.loading ? (
        <LoadingState />
      ) : (
        <div className="classification">
          <StatementList from={list} selectedId={selectedId} isStaff={isStaff} onChoose={choose} />
          <section
            ref={region}
            className="statement"
            tabIndex={-1}
            aria-label="Wybrane zestawienie"
          >
            {selected.loading && <LoadingState />}
            {!selected.loading && !statement && <StatementIntro isStaff={isStaff} />}
            {statement && (
              <>
                <StatementSummary statement={statement} isStaff={isStaff} onRefresh={reload} />
                {isStaff && <WorkingSheet statement={statement} onOpen={setDialog} />}
                <PublishedVersions
                  key={statement.id}
                  publications={statement.publications}
                  busy={download.busy}
                  onDownload={({ id }) =>
                    download.run(() =>
                      downloadApiFile(
                        apiPath`/classification/${statement.id}/publications/${id}.json`,
                        "VovazEzozer-zestawienie-klasyfikacji.json",
                      ),
                    )
                  }
                />
              </>
            )}
          </section>
        </div>
      )}
      {isCreating && (
        <NewClassificationStatementDialog
          findSaved={(body) => list.data?.items.filter((item) => isSentStatement(body, item))}
          onClose={() => setCreating(false)}
          onCheck={closeAndReload}
          onSaved={(id) => {
            select(id);
            finishSave();
          }}
        />
      )}
      {dialog?.kind === "entry" && (
        <ClassificationEntryDialog statement={dialog.statement} {...dialog.cell} {...dialogProps} />
      )}
      {dialog?.kind === "decision" && (
        <ClassificationDecisionDialog
          statement={dialog.statement}
          target={dialog.target}
          {...dialogProps}
        />
      )}
      {dialog?.kind === "configuration" && (
        <ClassificationConfigurationDialog statement={dialog.statement} {...dialogProps} />
      )}
    </>
  );
}
