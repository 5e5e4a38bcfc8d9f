import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { LoadingState } from "../../core/kit/LoadingState";
import type { DayPlan, DayPlanStep } from "./dayPlan";
import "./DayPlanCard.css";

const planStepIcons: Record<DayPlanStep["kind"], string> = {
  exam: "ClipboardCheck",
  practice: "Footprints",
  mission: "Map",
  safe: "ShieldCheck",
  task: "NotebookPen",
  done: "Check",
};

export interface DayPlanCardProps {
  /** Undefined while it loads. */
  plan: DayPlan | undefined;
  /** A part of the plan could not be loaded. */
  failed: boolean;
}

export function DayPlanCard({ plan, failed }: DayPlanCardProps) {
  const start = plan?.start;
  return (
    <section className="card home-card home-plan">
      <header>
        <div>
          <p className="eyebrow">TWÓJ PLAN NA DZIŚ</p>
          <h2>Krok po kroku</h2>
        </div>
        {start && (
          // The button is beside the heading, so that starting needs no scrolling.
          <Link className="button primary" to={plan.open.length ? start.to : "/app/quests"}>
            <Icon name="Rocket" size={22} />
            {plan.open.length ? "Zaczynam" : "Odkryj kolejną misję"}
          </Link>
        )}
      </header>
      {!plan ? (
        <LoadingState />
      ) : plan.steps.length ? (
        <PlanSteps {...plan} />
      ) : (
        <p className="muted">
          {failed
            ? "Nie udało się wczytać planu. Możesz już wybrać misję w VeltaQuest."
            : "Brak zaplanowanych kroków. Wybierz misję w VeltaQuest."}
        </p>
      )}
    </section>
  );
}

function PlanSteps({ steps, open, done, minutesLeft }: DayPlan) {
  return (
    <>
      <ol>
        {steps.map((step, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two steps may have the same text.
          <li key={index}>
            <PlanStep step={step} isNext={step === open[0]} />
          </li>
        ))}
      </ol>
      <footer>
        <span>
          <Icon name="Clock" size={16} />
          {`Zostało: ${minutesLeft} min`}
        </span>
        <span>{`${done} z ${steps.length} zrobione`}</span>
      </footer>
    </>
  );
}

function PlanStep({ step, isNext }: { step: DayPlanStep; isNext: boolean }) {
  const { kind, title, plainTitle, subtitle, minutes, to, done } = step;
  const classNames = ["plan-step", done && "done", isNext && "next"];
  return (
    <Link className={classNames.filter(Boolean).join(" ")} to={to}>
      <span className="plan-icon">
        <Icon name={done ? "Check" : planStepIcons[kind]} size={20} />
      </span>
      <span>
        <b translate={plainTitle ? "no" : undefined}>{title}</b>
        <small>
          {done && "Zrobione! "}
          <span>{subtitle}</span>
        </small>
      </span>
      <small>{`${minutes} min`}</small>
    </Link>
  );
}
