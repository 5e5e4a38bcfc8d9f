import { useState } from "react";
import { Field } from "../../core/forms/Field";
import { type Choice, choicesFrom } from "../../core/forms/Options";
import { UnsentForms } from "../../core/forms/UnsentForms";
import { EmptyState } from "../../core/kit/EmptyState";
import { Icon } from "../../core/kit/Icon";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { Pager } from "../../core/lists/Pager";
import { useQueryParameters } from "../../core/lists/useQueryParameters";
import { PageHead } from "../../core/school/PageHead";
import { allStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { SchoolTaskDetailDialog } from "./SchoolTaskDetailDialog";
import { SchoolTaskFormDialog } from "./SchoolTaskFormDialog";
import { SchoolTaskRows } from "./SchoolTaskRows";
import { SchoolTaskSummary } from "./SchoolTaskSummary";
import {
  isSentTask,
  type ListedTask,
  schoolTaskStateLabels,
  schoolTaskStates,
  type TaskFilter,
} from "./schoolTasks";
import { TaskFigures } from "./TaskFigures";
import { useSchoolTasks } from "./useSchoolTasks";
import "./SchoolTaskCentre.css";

/** Tasks that the school's leaders have given to staff, with their progress. */
export function SchoolTaskCentre({ compact = false }: { compact?: boolean }) {
  const { user } = useSchool().b;
  if (allStaffRoles.includes(user.role)) {
    return compact ? <SchoolTaskSummary /> : <FullTaskCentre />;
  }
  return compact ? null : (
    <EmptyState
      title="Zadania organizacyjne"
      text="Ten obszar jest przeznaczony dla pracowników szkoły."
    />
  );
}

const filters: readonly Choice<TaskFilter>[] = [
  { value: "active", label: "Otwarte i w realizacji" },
  { value: "all", label: "Wszystkie" },
  ...choicesFrom(schoolTaskStateLabels, schoolTaskStates),
];

function FullTaskCentre() {
  const { read, change } = useQueryParameters();
  const [assigning, setAssigning] = useState(false);
  const { tasks, filter, changeFilter, pager } = useSchoolTasks();
  const openId = read("open");
  const staff = tasks.data?.staff ?? [];

  const items = tasks.data?.items;
  const isSaved = (body: object, task: ListedTask) => isSentTask(body, task, staff);

  const closeTask = () => change({ open: "" }, "inPlace");

  return (
    <>
      <PageHead
        overline="ORGANIZACJA SZKOŁY"
        title="Sprawy szkoły pod kontrolą"
        text="Przydzielona osoba, termin i historia realizacji w jednym miejscu."
      >
        {tasks.data?.canManage && (
          <button
            type="button"
            className="button primary icon-on-phone"
            onClick={() => setAssigning(true)}
          >
            <Icon name="Plus" size={18} />
            Przydziel zadanie
          </button>
        )}
      </PageHead>
      {!assigning && !openId && (
        <UnsentForms
          of="task"
          items={items}
          isSaved={isSaved}
          isPartial
          onOpen={(task) => (task ? change({ open: task.id }, "step") : setAssigning(true))}
        />
      )}
      <LoadedPart from={tasks}>
        {(list) => (
          <section className="card tasks">
            <header className="tasks-head">
              <TaskFigures counts={list.counts} />
              <Field label="Status" choices={filters} value={filter} onValue={changeFilter} />
            </header>
            <SchoolTaskRows list={list} />
            {pager.pages > 1 && (
              <Pager {...pager} label="Strony zadań" previous="Poprzednia" next="Następna" />
            )}
          </section>
        )}
      </LoadedPart>
      {openId && (
        <SchoolTaskDetailDialog
          key={openId}
          taskId={openId}
          staff={staff}
          onClose={closeTask}
          onSaved={tasks.reload}
        />
      )}
      {assigning && (
        <SchoolTaskFormDialog
          staff={staff}
          findSaved={(body) => items?.filter((task) => isSaved(body, task))}
          onClose={() => setAssigning(false)}
          onSaved={tasks.reload}
        />
      )}
    </>
  );
}
