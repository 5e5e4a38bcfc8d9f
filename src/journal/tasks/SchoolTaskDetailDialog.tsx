/*
 * Shows one task with its history and a form for the next status, and swaps itself for the edit
 * form while `editing` is set. A progress save sends the loaded `version`, then tells the caller,
 * then reloads the detail, so the history and the offered statuses follow from fresh data. The
 * edit form sends its changes itself, and closing it leads back here with a reload. The progress
 * form shares its `write` with this dialog, which blocks closing, editing and reloading while a
 * save runs.
 */
import { useState } from "react";
import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import type { FormReader } from "../../core/forms/formReader";
import { useDropSavedInput } from "../../core/forms/useDropSavedInput";
import { Icon } from "../../core/kit/Icon";
import { Modal } from "../../core/kit/Modal";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { useLoad } from "../../core/loading/useLoad";
import { useWrite } from "../../core/loading/useWrite";
import { SchoolTaskFormDialog, taskDraftKey } from "./SchoolTaskFormDialog";
import {
  hasSentChanges,
  isActive,
  nextTaskStates,
  type SchoolTaskDetail,
  schoolTaskStateLabels,
  type TaskAssignee,
} from "./schoolTasks";
import { TaskHistory } from "./TaskHistory";
import { TaskProgressForm } from "./TaskProgressForm";

interface SchoolTaskDetailDialogProps {
  taskId: string;
  staff: readonly TaskAssignee[];
  /**
   * Closes the detail itself. Closing the edit form only leads back to the detail and does not
   * call this.
   */
  onClose: () => void;
  /** Called after a save, since the list shows the task too. */
  onSaved: () => void;
}

/** One task with its history, and the form for its next step. */
export function SchoolTaskDetailDialog(props: SchoolTaskDetailDialogProps) {
  const { taskId, staff, onClose, onSaved } = props;
  // Serves both as the load address and as the base for status changes: task 7 loads from
  // /school-tasks/7 and posts to /school-tasks/7/state.
  const path = apiPath`/school-tasks/${taskId}`;
  const detail = useLoad<SchoolTaskDetail>(path, { onFailure: "keep" });
  const [editing, setEditing] = useState(false);
  // Used only as the key of the progress form. Going from 0 to 1 mounts a fresh form, while a
  // failed save leaves the number, and so the typed note, alone.
  const [savedSteps, setSavedSteps] = useState(0);
  const write = useWrite("requestIdPerContent");
  // The task list has too few fields to tell whether a change was saved, so this checks the full
  // task.
  useDropSavedInput(
    detail.data?.task,
    (task, draftKey, body) => draftKey === taskDraftKey(task) && hasSentChanges(body, task),
  );

  // This return must stay below all the hooks, because React needs the same hooks in the same
  // order on every render.
  if (editing && detail.data) {
    const { task } = detail.data;
    return (
      <SchoolTaskFormDialog
        staff={staff}
        existing={task}
        findSaved={(body) => hasSentChanges(body, task)}
        onClose={() => {
          // Runs after a successful edit as well as after a cancel, since the form also calls
          // onClose at the end of its save.
          setEditing(false);
          // The server often rejects a change because someone else has changed the task.
          void detail.reload();
        }}
        onSaved={onSaved}
      />
    );
  }

  async function saveProgress(form: FormReader) {
    // The server gets the version that was loaded when the user submitted, not one fetched later.
    const version = detail.data?.task.version;
    const saved = await write.run(
      () => ({ state: form.text("state"), note: form.text("note"), version }),
      (body) => apiSend(`${path}/state`, body),
    );
    if (!saved) return;
    setSavedSteps(savedSteps + 1);
    onSaved();
    // The next save reads `version` from this data. Without the reload, a second step would send
    // the old version again.
    await detail.reload();
  }

  // Managers keep the progress form on a finished task, so they can reopen it: for DONE it offers
  // OPEN, IN_PROGRESS and CANCELLED. The edit button is stricter and needs an active task even for
  // managers. It is also disabled when there is no staff to assign.
  return (
    <Modal title="Realizacja zadania" wide onClose={() => !write.busy && onClose()}>
      <div className="modal-body task-detail">
        <LoadedPart from={detail}>
          {({ task, canManage, updates }) => (
            <>
              <div className="task-read">
                <div className="task-info">
                  <h3 translate="no">{task.title}</h3>
                  <p className="lead">
                    <span translate="no">{task.assigneeName}</span>
                    {` · ${task.due} · `}
                    <span>{schoolTaskStateLabels[task.state]}</span>
                  </p>
                  <p className="written" translate="no">
                    {task.description}
                  </p>
                  {canManage && isActive(task) && (
                    <button
                      type="button"
                      className="button text"
                      disabled={write.busy || staff.length === 0}
                      onClick={() => setEditing(true)}
                    >
                      <Icon name="Pencil" size={18} />
                      Zmień dane zadania
                    </button>
                  )}
                </div>
                <TaskHistory updates={updates} />
              </div>
              <div className="task-write">
                {(canManage || isActive(task)) && (
                  <TaskProgressForm
                    // A new key after each save empties the form. A reload keeps an unsent note.
                    key={savedSteps}
                    taskId={taskId}
                    states={nextTaskStates(task, canManage)}
                    write={write}
                    onSubmit={saveProgress}
                  />
                )}
                <button
                  type="button"
                  className="button text"
                  disabled={write.busy}
                  onClick={detail.reload}
                >
                  <Icon name="RefreshCw" size={18} />
                  Odśwież szczegóły
                </button>
              </div>
            </>
          )}
        </LoadedPart>
      </div>
    </Modal>
  );
}
