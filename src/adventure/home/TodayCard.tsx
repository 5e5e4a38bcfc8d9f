import { DrawnSign } from "../../core/kit/DrawnSign";
import { Icon } from "../../core/kit/Icon";
import { ProgressBar } from "../../core/kit/ProgressBar";
import { plural } from "../../core/text/plural";
import type { DayPlan } from "./dayPlan";
import "./TodayCard.css";

export function TodayCard({ plan, failed }: { plan: DayPlan; failed: boolean }) {
  const { steps, open, done } = plan;
  const all = steps.length;
  // An empty plan is praised only when it is known to be empty.
  const isUnknown = failed && !all;
  return (
    <section className="card home-today" aria-label="Postęp dzisiejszych misji">
      <Icon name="Star" size={30} fill="currentColor" />
      <div>
        <h2>{isUnknown ? "Nie widać jeszcze planu" : headline(plan)}</h2>
        {isUnknown ? (
          <p>Spróbuj odświeżyć stronę.</p>
        ) : (
          <p>
            {open.length ? "Dasz radę! " : "Świetna robota! "}
            <DrawnSign sign={open.length ? "🚀" : "✨"} />
          </p>
        )}
      </div>
      <ProgressBar label="Ukończone kroki planu" value={done} max={Math.max(all, 1)} />
      <b>{`${done}/${all}`}</b>
    </section>
  );
}

function headline({ steps, open }: DayPlan): string {
  const all = steps.length;
  if (open.length) return `Dzisiaj masz ${all} ${plural(all, "misję", "misje", "misji")}`;
  return all ? "Plan na dziś ukończony!" : "Na dziś wszystko gotowe";
}
