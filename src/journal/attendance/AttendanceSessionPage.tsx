import { useEffect, useMemo, useState } from "react";
import { useSearchParams } from "react-router";
import { ApiError, isVersionConflict, wasRefused } from "../../core/api/apiError";
import { apiJson, apiSend } from "../../core/api/client";
import { unsentWork } from "../../core/api/unsentWork";
import { Field } from "../../core/forms/Field";
import { Form } from "../../core/forms/Form";
import { FormError } from "../../core/forms/FormError";
import type { FormReader } from "../../core/forms/formReader";
import { SubmitButton } from "../../core/forms/SubmitButton";
import { Icon } from "../../core/kit/Icon";
import { LoadedList } from "../../core/lists/LoadedList";
import { useFilters } from "../../core/lists/useFilters";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { useRememberClass } from "../../core/school/lastChosen";
import { PageHead } from "../../core/school/PageHead";
import { reloadAfterConflict } from "../../core/school/reloadAfterConflict";
import { useSchool } from "../../core/school/SchoolContext";
import { warsawDateTime } from "../../core/time/dates";
import { useNow } from "../../core/time/useNow";
import { confirmLeave } from "../../core/unsaved/leaving";
import { useKeptState } from "../../core/unsaved/useKeptState";
import { AttendanceTable } from "./AttendanceTable";
import {
  type AttendanceBulkItem,
  type AttendanceRegister,
  attendanceRows,
  currentLessons,
  lessonChoices,
  lessonName,
  likelyLesson,
  withDraft,
  withSavedVersions,
} from "./attendanceRows";
import "./AttendanceSessionPage.css";

/** The teacher's unsaved changes to the rows. */
interface Draft {
  register?: AttendanceRegister;
  rows: AttendanceBulkItem[];
  /**
   * The last save request since `register` was loaded. It may have created versions that this page
   * has not loaded.
   */
  sent?: { rows: AttendanceBulkItem[] };
  /**
   * Set once the rows are saved, or the teacher discards them for the server's list: the next
   * loaded list replaces them.
   */
  outcome?: "saved" | "discarded";
}

const drafts = unsentWork<Draft>({
  storedAs: "attendance",
  // After a page reload, the register is fetched again.
  pack: ({ register, ...draft }) => draft,
  isUnsent: ({ outcome }) => !outcome,
});

/** The last lesson with unsaved rows, for example after a page reload. */
const unsavedLesson = (userId: string) =>
  drafts.keys(userId).findLast((lessonId) => !drafts.read(userId, lessonId)?.outcome);

/** The attendance of a whole class at one lesson, saved with one request. */
export function AttendanceSessionPage() {
  const [address] = useSearchParams();
  const lessonId = address.get("lesson") ?? "";
  // A link to another lesson replaces the lesson that the user selected here.
  return <AttendanceSession key={lessonId} linkedLessonId={lessonId} />;
}

function AttendanceSession({ linkedLessonId }: { linkedLessonId: string }) {
  const { b, refresh, toast } = useSchool();
  const rememberClass = useRememberClass();
  // The selected lesson survives a page reload, so the user finds their unsaved rows again.
  const { filters, change } = useFilters({ lesson: "" }, { lesson: linkedLessonId || undefined });
  /** The lesson to show until the user selects one. */
  const [likelyId, setLikelyId] = useState(() => unsavedLesson(b.user.id) ?? "");
  const lessonId = filters.lesson || likelyId;
  const [draft, setDraft] = useKeptState(drafts, lessonId, {
    whenLeft: ({ outcome }) => (outcome === "saved" ? "unchanged" : "changed"),
  });
  const isUnsaved = draft !== undefined && draft.outcome !== "saved";
  const write = useAction();

  const register = useLoad<AttendanceRegister>("attendance-session", {
    on: ["vs:school"],
    holdReloads: isUnsaved || write.busy,
    onFailure: "keep",
    async read(signal) {
      const loaded = await readRegister(signal);
      const likely = likelyLesson(loaded, b.user.id, warsawDateTime());
      setLikelyId((shown) => shown || likely?.id || "");
      return loaded;
    },
  });
  const { data } = register;
  if (draft?.outcome && draft.register !== data) setDraft(undefined);

  const lesson = data?.lessons.find(({ id }) => id === lessonId);
  // Someone who has just taken the lesson over doesn't have its class yet.
  const isNewClass = lesson && b.classes.every(({ id }) => id !== lesson.classId);
  useEffect(() => {
    if (isNewClass) void refresh();
  }, [isNewClass, refresh]);
  const choices = useMemo(() => lessonChoices(data?.lessons ?? [], b.classes), [data, b.classes]);
  const stored = useMemo(
    () => (lesson && data ? attendanceRows(lesson, b.students, data.entries) : []),
    [lesson, data, b.students],
  );
  const rows = draft ? withDraft(stored, draft.rows) : stored;
  const now = warsawDateTime(new Date(useNow()));
  const current = useMemo(
    () => (data ? currentLessons(data, b.user.id, now) : []),
    [data, b.user.id, now],
  );
  const otherLesson = lesson && !current.includes(lesson) ? current.at(-1) : undefined;

  // The rows are locked until the current list has loaded: a change made meanwhile would be lost.
  const loadCurrent = () =>
    write.run(() => {
      setDraft({ ...draft, register: data, rows, outcome: "discarded" });
      return register.reload();
    });

  async function save(form: FormReader) {
    const reason = form.text("reason");
    const saved = await write.run(async () => {
      const items = draft?.sent
        ? withSavedVersions(rows, draft.sent.rows, await readStored())
        : rows;
      // Without a draft, the rows are the server's own, so the next loaded list may replace them.
      const kept: Draft = { ...(draft ?? { outcome: "saved" }), register: data, rows: items };
      try {
        await apiSend("/attendance/bulk", { lessonId, items, reason });
      } catch (failure) {
        const { status } = failure instanceof ApiError ? failure : {};
        if (!status || !wasRefused(status)) {
          // The server may have saved the rows even though the request failed.
          setDraft({ ...kept, sent: { rows: items } });
        }
        // Other refusals, such as for a closed year, don't mean that an entry has changed.
        if (!isVersionConflict(failure)) {
          // But a pupil may have joined or left the class.
          if (status && status !== 401 && wasRefused(status)) void refresh();
          throw failure;
        }
        // Someone else has changed an entry. Without `sent`, the page offers to load the new list.
        if (draft) setDraft({ ...kept, sent: undefined });
        return reloadAfterConflict(failure);
      }
      setDraft({ ...kept, sent: { rows: items }, outcome: "saved" });
      await register.reload();
    });
    if (!saved) return;
    toast("Obecność całej klasy zapisana.");
    if (lesson) rememberClass(lesson.classId);
  }

  async function readStored() {
    const { entries } = await readRegister();
    return lesson ? attendanceRows(lesson, b.students, entries) : [];
  }

  return (
    <>
      <PageHead
        title="Sprawdź obecność"
        text="Jedna lista. Cała klasa. Każda zmiana zapisana w historii."
      />
      <fieldset className="card attendance" disabled={write.busy}>
        <div className="attendance-changes" role="status">
          {/* The page may be open since an earlier lesson, perhaps of the same class. */}
          {otherLesson && (
            <p className="note">
              <Icon name="Clock" />
              <span>
                <span>To lista z innej lekcji. Teraz trwa:</span>{" "}
                <b translate="no">{lessonName(otherLesson, b.classes)}</b>
              </span>
            </p>
          )}
          {isUnsaved && !write.busy && register.stale && !draft.sent && (
            <div className="note info attendance-notice">
              <Icon name="Info" />
              <p>Dane zostały zmienione w innej karcie. Twoje niezapisane zmiany są zachowane.</p>
              <button type="button" className="button" onClick={loadCurrent}>
                Wczytaj aktualną listę
              </button>
            </div>
          )}
        </div>
        <div className="attendance-lesson">
          <Field
            label="Wybierz lekcję"
            choices={lesson ? choices : [{ value: "", label: "Wybierz lekcję" }, ...choices]}
            value={lesson?.id ?? ""}
            onValue={async (lesson) => {
              if (!(await confirmLeave())) return;
              change({ lesson });
              write.showError("");
            }}
          />
          {rows.length > 0 && (
            <p className="muted attendance-keys">
              Klawisze O, N, S, U i Z ustawiają obecność, a Enter przechodzi do następnego pola.
            </p>
          )}
        </div>
        <LoadedList
          from={register}
          items={rows}
          empty="Brak uczniów na liście"
          emptyText="Wybierz lekcję klasy z przypisanymi uczniami."
        >
          {() => (
            <Form write={write} onSubmit={save} draftKey={`attendance ${lessonId}`}>
              <AttendanceTable
                rows={rows}
                pupils={b.students}
                onChange={(changed) =>
                  setDraft({ register: data, rows: changed, sent: draft?.sent })
                }
              />
              <div className="attendance-foot">
                <Field
                  label="Opis zapisu"
                  name="reason"
                  defaultValue="Sprawdzenie obecności na lekcji"
                  required
                  minLength={3}
                />
                <FormError />
                <SubmitButton label="Zapisz obecność" busyLabel="Zapisz obecność" />
              </div>
            </Form>
          )}
        </LoadedList>
      </fieldset>
    </>
  );
}

async function readRegister(signal?: AbortSignal): Promise<AttendanceRegister> {
  const [lessons, entries, changes] = await Promise.all([
    apiJson<{ items: AttendanceRegister["lessons"] }>("/records/lessons", { signal }),
    apiJson<{ items: AttendanceRegister["entries"] }>("/records/attendance", { signal }),
    // These only help to choose the lesson, so the register opens without them, too.
    apiJson<{ items: AttendanceRegister["changes"] }>("/records/substitutions", { signal }).catch(
      () => ({
        items: [],
      }),
    ),
  ]);
  return { lessons: lessons.items, entries: entries.items, changes: changes.items };
}
