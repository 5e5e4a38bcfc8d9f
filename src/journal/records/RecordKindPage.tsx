import { useLayoutEffect, useMemo, useRef, useState } from "react";
import { UnsentForms } from "../../core/forms/UnsentForms";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { ErrorScrolledIntoView } from "../../core/kit/ErrorScrolledIntoView";
import { Icon } from "../../core/kit/Icon";
import { LoadedList } from "../../core/lists/LoadedList";
import { Pager } from "../../core/lists/Pager";
import { usePages } from "../../core/lists/usePages";
import { isNativeApp } from "../../core/phone/platform";
import { PageHead } from "../../core/school/PageHead";
import { useSchool } from "../../core/school/SchoolContext";
import { useUiWord } from "../../core/translation/useUiWord";
import { hasSentContent } from "./hasSentContent";
import { RecordDetailDialog } from "./RecordDetailDialog";
import { RecordFilterBar } from "./RecordFilterBar";
import { RecordFormDialog } from "./RecordFormDialog";
import { RecordTable } from "./RecordTable";
import { ReloadingRecordDialog } from "./ReloadingRecordDialog";
import { extrasOf } from "./recordExtras";
import { type RecordKindKey, recordKinds } from "./recordKinds";
import { mayWrite } from "./recordRights";
import { sharedStatus } from "./recordText";
import type { SchoolRecord } from "./schoolRecord";
import { useLinkedRecords } from "./useLinkedRecords";
import { useNextRecord } from "./useNextRecord";
import { type RecordFilters, useRecordFilters } from "./useRecordFilters";
import { useRecordFromAddress } from "./useRecordFromAddress";
import { useRecordList } from "./useRecordList";
import "./RecordKindPage.css";

/** The list of one kind's records, with all actions that the user may take. */
export function RecordKindPage({ kind }: { kind: RecordKindKey }) {
  const { permissions, user } = useSchool().b;
  if (!permissions.includes(kind)) {
    return <ErrorNotice error="Nie masz dostępu do tego modułu." />;
  }
  // The key resets all state when the kind or the user changes.
  return <RecordScreen key={`${kind} ${user.id}`} kind={kind} />;
}

/**
 * The open dialog: a record to read, the additional dialog of its kind, or a form (for a new record
 * if `record` is undefined).
 */
type OpenDialog =
  | { shows: "detail" | "additional"; record: SchoolRecord }
  | { shows: "form"; record?: SchoolRecord };

function RecordScreen({ kind }: { kind: RecordKindKey }) {
  const { b, toast } = useSchool();
  const { label, description, singular, addLabel, addMeaning = addLabel } = recordKinds[kind];
  const addText = useUiWord(addLabel, addMeaning);
  const { AddLink, Dialog, startedElsewhere } = extrasOf(kind);
  const list = useRecordList(kind);
  // After an error the list is empty, although the server may have records.
  const known = list.loading || list.error ? undefined : list.items;
  const latest = useRef(known);
  useLayoutEffect(() => {
    if (known) latest.current = known;
  }, [known]);
  const records = () => latest.current;
  const linked = useLinkedRecords(kind, { on: ["vs:school"] });
  const status = useMemo(() => sharedStatus(list.items), [list.items]);
  const found = useRecordFilters(kind, list.items, linked.data, status);
  const { filters, matching, change } = found;
  const { items, ...pages } = usePages(matching, filters);
  const [actionError, setActionError] = useState("");
  /** The record that the user may have changed, with the list from before the change. */
  const [changedRecord, setChangedRecord] = useState<{
    id: string;
    before: readonly SchoolRecord[];
  }>();
  const next = useNextRecord(kind);
  const [dialog, setDialog] = useState<OpenDialog | undefined>(() =>
    startedElsewhere?.read(b.user.id) ? { shows: "form" } : undefined,
  );
  useRecordFromAddress(list.items, {
    // A record that loads late must not replace a form that the user is filling in.
    open: (record) =>
      setDialog((current) =>
        current && current.shows !== "detail" ? current : { shows: "detail", record },
      ),
    close: () => setDialog(undefined),
  });

  const name = label.toLocaleLowerCase("pl");
  const writes = mayWrite(kind, b.user);
  const pupil = b.students.find(({ id }) => id === filters.studentId);
  // A pupil may also belong to classes that the user does not teach.
  const pupilClassId = pupil?.classIds.find((id) => b.classes.some((one) => one.id === id));
  const opened = dialog?.shows === "detail" ? dialog.record : undefined;
  const listed = opened && list.items.find(({ id }) => id === opened.id);
  const shown = listed ?? opened;
  // Until the list has reloaded, don't show the old version: it would mislead the user, and the
  // server would reject the next change.
  const isOld =
    changedRecord?.id === shown?.id && (!listed || list.items === changedRecord?.before);

  function changeFilters(changed: Partial<RecordFilters>) {
    change(changed);
    // The next form starts with the class that was selected last, here or in the previous form.
    if (changed.classId !== undefined || changed.studentId) next.forgetClass();
  }
  function close(notice?: string) {
    setDialog(undefined);
    setActionError("");
    if (notice) toast(notice);
  }
  function closeAndLoad(notice?: string) {
    close(notice);
    setChangedRecord(dialog?.record && { id: dialog.record.id, before: list.items });
    void list.load();
  }

  return (
    <>
      <PageHead title={label} text={description}>
        {/* The phone app's web view can't print. */}
        {!isNativeApp && (
          <button type="button" className="button icon-on-phone" onClick={() => window.print()}>
            <Icon name="Printer" size={18} />
            Drukuj
          </button>
        )}
        {writes && AddLink && <AddLink />}
        {writes && (
          <button
            type="button"
            className="button primary icon-on-phone"
            onClick={() => setDialog({ shows: "form" })}
          >
            <Icon name="Plus" size={18} />
            {addText}
          </button>
        )}
      </PageHead>
      <ErrorNotice error={list.error} />
      {/* An action can fail after its dialog has closed, such as a download. */}
      <ErrorScrolledIntoView error={dialog ? "" : actionError} />
      {!dialog && (
        <UnsentForms
          of={kind}
          items={known}
          isSaved={hasSentContent}
          // The form of a record that was started on another screen has an ID of its own.
          isNew={(id) => id === (startedElsewhere?.read(b.user.id)?.id ?? "new")}
          onOpen={(record) => setDialog({ shows: "form", record })}
        />
      )}
      <section className="card">
        <RecordFilterBar
          kind={kind}
          filters={filters}
          onChange={changeFilters}
          count={known && matching.length}
        />
        <LoadedList
          // Some rows show the title of a linked record, such as a submission's assignment.
          from={{ ...list, loading: list.loading || linked.loading }}
          items={items}
          onClear={found.clear}
          // Not a template literal like `empty`, since the two have different English translations.
          notFound={<>Brak wpisów: {name}</>}
          empty={`Brak wpisów: ${name}`}
          emptyText={
            writes
              ? "Dodaj pierwszy wpis, aby rozpocząć."
              : "Nowe informacje pojawią się po dodaniu przez szkołę."
          }
          hidesError
        >
          {(records) => (
            <RecordTable
              kind={kind}
              records={records}
              linked={linked.data}
              sharedStatus={status}
              onOpen={(record) => setDialog({ shows: "detail", record })}
            />
          )}
        </LoadedList>
        <Pager {...pages} />
      </section>

      {shown && isOld && (
        <ReloadingRecordDialog title={singular} list={list} onClose={() => close()} />
      )}
      {shown && !isOld && (
        <RecordDetailDialog
          key={shown.id}
          kind={kind}
          record={shown}
          records={records}
          linked={linked.data}
          error={actionError}
          onError={setActionError}
          onClose={() => close()}
          onEdit={() => setDialog({ shows: "form", record: shown })}
          onOpenDialog={() => setDialog({ shows: "additional", record: shown })}
          onDecided={(saved) => closeAndLoad(saved ? "Decyzja została zapisana." : undefined)}
        />
      )}
      {dialog?.shows === "form" && (
        <RecordFormDialog
          key={next.formKey}
          kind={kind}
          record={dialog.record}
          initial={{
            ...next.initial,
            classId: next.initial.classId ?? (filters.classId || pupilClassId),
          }}
          records={records}
          onClose={() => closeAndLoad()}
          onSaved={(sent) => {
            closeAndLoad("Wpis został zapisany.");
            if (!dialog.record) next.afterSave(sent);
          }}
        />
      )}
      {dialog?.shows === "additional" && Dialog && (
        <Dialog record={dialog.record} onClose={close} />
      )}
    </>
  );
}
