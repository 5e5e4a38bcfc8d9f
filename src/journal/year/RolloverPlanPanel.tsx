import { type ReactNode, useCallback, useMemo, useState } from "react";
import { apiPath } from "../../core/api/apiPath";
import { CheckField } from "../../core/forms/CheckField";
import { Field } from "../../core/forms/Field";
import { Form } from "../../core/forms/Form";
import { FormError } from "../../core/forms/FormError";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { SubmitButton } from "../../core/forms/SubmitButton";
import { useFocusNewEntry } from "../../core/forms/useFocusNewEntry";
import { useFormValue } from "../../core/forms/useFormValue";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { useFocusAfterRemoval } from "../../core/lists/useFocusAfterRemoval";
import { teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { useLatest } from "../../core/useLatest";
import { RolloverClassFields } from "./RolloverClassFields";
import { planNextClasses, pupilsToPlace, withoutPlaced, yearAfter } from "./rolloverPlan";
import { type RolloverClassPlan, type SchoolYearCycle, schoolYearPattern } from "./schoolYear";
import { type OperationCallbacks, useSchoolYearOperation } from "./useSchoolYearOperation";
import "./RolloverPlanPanel.css";

interface RolloverPlanPanelProps {
  cycle: SchoolYearCycle;
  callbacks: OperationCallbacks;
}

/**
 * Plans the next year's classes. The suggestion follows the promotion decisions, and a person
 * checks it.
 */
export function RolloverPlanPanel({ cycle, callbacks }: RolloverPlanPanelProps) {
  /** Grows with each saved plan, so that React replaces the form with a new one. */
  const [plansMade, setPlansMade] = useState(0);
  const { refresh } = useSchool();
  const write = useSchoolYearOperation(
    {
      ...callbacks,
      // The next plan is for the pupils whom this one has left out.
      onSaved: refresh,
      onDone(yearId) {
        setPlansMade(plansMade + 1);
        callbacks.onDone(yearId);
      },
    },
    // If the response is lost, the page may load the version that this plan has created. Unlike a
    // decision, a plan can't be replaced in the meantime, so the same plan is always a repeat.
    { ignoredKeys: ["version"] },
  );

  const send = (form: FormReader) =>
    write.runSchoolYearOperation(apiPath`/school-years/${cycle.id}/rollover`, {
      version: cycle.version,
      nextYear: form.text("nextYear"),
      classes: JSON.parse(form.text("classes")),
      activateYear: form.checked("activateYear"),
      reason: form.text("reason"),
      acknowledge: form.checked("acknowledge"),
    });

  const isLocked = cycle.status !== "CLOSED";
  return (
    <section className="card rollover">
      <h2>Przygotuj kolejny rok</h2>
      <p className="muted">
        Weryfikujesz skład nowych klas, poziom i wychowawcę. Konta i relacje rodzic–dziecko
        pozostają te same; stare klasy i oceny są zachowane. Żadna decyzja nie powstaje
        automatycznie. Uczniów powtarzających klasę przypisz do odpowiedniego poziomu.
      </p>
      {/* The unsent input belongs to one closing of the year. If the year is closed again, decisions
          may have changed, so the form starts with a new plan. */}
      <Form
        key={plansMade}
        write={write}
        onSubmit={send}
        draftKey={`rollover ${cycle.id} ${cycle.archives[0]?.sequence}`}
        closesSilently
      >
        <fieldset disabled={isLocked}>
          <PlanFields cycle={cycle} isLocked={isLocked || write.busy} />
        </fieldset>
      </Form>
    </section>
  );
}

interface PlanFieldsProps {
  cycle: SchoolYearCycle;
  isLocked: boolean;
}

function PlanFields({ cycle, isLocked }: PlanFieldsProps) {
  const { staff, classes, students } = useSchool().b;
  const teachers = useMemo(
    () => staff.filter(({ role }) => teachingStaffRoles.includes(role)),
    [staff],
  );
  const nextYear = yearAfter(cycle.school_year);
  const [left, nextClasses] = useMemo(() => {
    const nextClasses = classes.filter(({ year }) => year === nextYear);
    return [withoutPlaced(cycle, nextClasses, students), nextClasses];
  }, [cycle, classes, students, nextYear]);
  const [plan, setPlan] = useFormValue("classes", planNextClasses(left, teachers, nextClasses));
  const [unplaced, pupils] = useMemo(() => {
    const unplaced = pupilsToPlace(left);
    const ids = new Set(unplaced.map(({ id }) => id));
    // Unsent input may contain pupils who have got a class since. They stay in the list, so that the
    // user can remove them.
    return [unplaced, [...unplaced, ...pupilsToPlace(cycle).filter(({ id }) => !ids.has(id))]];
  }, [cycle, left]);
  const planned = new Set(plan.flatMap(({ students }) => students));
  const missing = unplaced.filter(({ id }) => !planned.has(id));
  // They get a class only after their resit, so nobody may forget them.
  const postponed = left.decisions.flatMap(({ studentId, decision }) =>
    decision === "DEFERRED" ? left.students.filter(({ id }) => id === studentId) : [],
  );
  const cards = useFocusNewEntry<HTMLDivElement>(plan.length, (index) => `classes.${index}.name`);
  useFocusAfterRemoval();

  // Keeps `change` stable, so that editing one class does not render the others: each lists the
  // whole school.
  const latest = useLatest({ plan, setPlan });
  const change = useCallback(
    (key: string, next?: RolloverClassPlan) => {
      const { plan, setPlan } = latest.current;
      setPlan(plan.flatMap((one) => (one.key === key ? (next ?? []) : one)));
    },
    [latest],
  );
  const add = () =>
    setPlan([
      ...plan,
      {
        key: crypto.randomUUID(),
        name: "",
        grade: 1,
        teacherId: "",
        students: [],
      },
    ]);

  return (
    <>
      {plan.some(({ grade }) => grade > 13) && (
        <ErrorNotice error="Zweryfikuj poziomy i decyzje ukończenia szkoły." />
      )}
      <FormFields>
        <Field
          label="Kolejny rok"
          name="nextYear"
          required
          pattern={schoolYearPattern}
          title="Wpisz rok tak: 2026/2027."
          defaultValue={nextYear}
        />
        <input type="hidden" name="classes" value={JSON.stringify(plan)} />
        <div ref={cards} className="wide class-plans">
          {plan.map((one, index) => (
            <RolloverClassFields
              key={one.key}
              index={index}
              plan={one}
              teachers={teachers}
              pupils={pupils}
              isLocked={isLocked}
              onChange={change}
            />
          ))}
        </div>
        <button type="button" className="button" onClick={add}>
          <Icon name="Plus" size={18} />
          Dodaj klasę do planu
        </button>
        <PupilsNote title="Uczniowie bez klasy w nowym roku" pupils={missing}>
          {nextClasses.length > 0 &&
            "Do istniejącej klasy dodasz ich na ekranie „Konta i uprawnienia”."}
        </PupilsNote>
        <PupilsNote title="Decyzja odroczona" pupils={postponed} />
        <Field
          label="Uzasadnienie"
          name="reason"
          rows={3}
          required
          minLength={10}
          maxLength={2000}
        />
        <CheckField label="Ustaw ten rok jako bieżący w ustawieniach szkoły" name="activateYear" />
        <CheckField
          label="Zweryfikowano ręczne decyzje, przydział każdego ucznia i wychowawców. Utwórz wskazane klasy."
          name="acknowledge"
          required
        />
      </FormFields>
      <FormError />
      <SubmitButton
        label="Zatwierdź przygotowanie kolejnego roku"
        icon="CalendarCheck"
        blocked={plan.length === 0}
      />
    </>
  );
}

interface PupilsNoteProps {
  title: string;
  pupils: readonly { name: string }[];
  children?: ReactNode;
}

function PupilsNote({ title, pupils, children }: PupilsNoteProps) {
  if (!pupils.length) return null;
  return (
    <div className="wide note">
      <Icon name="Users" />
      <div>
        <b>{title}</b>
        <p translate="no">{pupils.map(({ name }) => name).join(", ")}</p>
        {children && <p>{children}</p>}
      </div>
    </div>
  );
}
