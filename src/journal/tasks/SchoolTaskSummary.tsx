/*
 * Combines the task figures and a short list in one card, both fed by a single load from
 * useSchoolTasks.
 */
import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { SchoolTaskRows } from "./SchoolTaskRows";
import { TaskFigures } from "./TaskFigures";
import { useSchoolTasks } from "./useSchoolTasks";

/** The next tasks, for the start page. */
export function SchoolTaskSummary() {
  // The filter and pager that the hook also returns are not used, so this card has no controls for
  // them.
  const { tasks } = useSchoolTasks();
  // The figures come from the list's own `counts`, not from the rows, so they can exceed the four
  // tasks shown.
  return (
    <section className="card tasks compact">
      <header className="tasks-title">
        <div>
          <p className="eyebrow">ORGANIZACJA SZKOŁY</p>
          <h2>Od decyzji do wykonania</h2>
          <p className="lead">Przydzielona osoba, termin i historia realizacji w jednym miejscu.</p>
        </div>
        <Link className="button" to="/app/operations">
          Otwórz centrum
          <Icon name="ArrowRight" size={18} />
        </Link>
      </header>
      <LoadedPart from={tasks}>
        {(list) => (
          <>
            <TaskFigures counts={list.counts} />
            <SchoolTaskRows list={list} maxRows={4} />
          </>
        )}
      </LoadedPart>
    </section>
  );
}
