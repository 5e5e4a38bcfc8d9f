import { DrawnEmoji } from "../../core/kit/DrawnEmoji";
import { Icon } from "../../core/kit/Icon";
import { ProgressBar } from "../../core/kit/ProgressBar";
import { plural } from "../../core/text/plural";
import type { DayPlanCardProps } from "./DayPlanCard";
import type { DayPlan } from "./dayPlan";
import "./TodayCard.css";

export function TodayCard({ plan, failed }: DayPlanCardProps) {
  const total = plan?.steps.length ?? 0;
  // An empty plan is praised only if everything has loaded.
  const shownPlan = failed && !total ? undefined : plan;
  return (
    <section className="card home-today" aria-label="Postęp dzisiejszych misji">
      <Icon name="Star" size={30} fill="currentColor" />
      <div>
        {shownPlan ? (
          <>
            <h2>{headline(shownPlan)}</h2>
            <p>
              {shownPlan.open.length ? "Dasz radę! " : "Świetna robota! "}
              <DrawnEmoji emoji={shownPlan.open.length ? "🚀" : "✨"} />
            </p>
          </>
        ) : (
          <>
            <h2>{plan ? "Nie widać jeszcze planu" : "Zaraz zobaczysz plan dnia"}</h2>
            <p>{plan ? "Spróbuj odświeżyć stronę." : "Jeszcze momencik…"}</p>
          </>
        )}
      </div>
      {shownPlan && (
        <>
          <ProgressBar
            label="Ukończone kroki planu"
            value={shownPlan.done}
            max={Math.max(total, 1)}
          />
          <b>{`${shownPlan.done}/${total}`}</b>
        </>
      )}
    </section>
  );
}

function headline({ steps, open }: DayPlan): string {
  const all = steps.length;
  if (open.length) return `Dzisiaj masz ${all} ${plural(all, "misję", "misje", "misji")}`;
  return all ? "Plan na dziś ukończony!" : "Na dziś wszystko gotowe";
}
