import { DrawnEmoji } from "../../core/kit/DrawnEmoji";
import { Icon } from "../../core/kit/Icon";
import { ProgressBar } from "../../core/kit/ProgressBar";
import { plural } from "../../core/text/plural";
import type { DayPlanCardProps } from "./DayPlanCard";
import type { DayPlan } from "./dayPlan";
import "./TodayCard.css";

export function TodayCard({ plan, failed }: DayPlanCardProps) {
  const all = plan?.steps.length ?? 0;
  // An empty plan is praised only if everything has loaded.
  const known = failed && !all ? undefined : plan;
  return (
    <section className="card home-today" aria-label="Postęp dzisiejszych misji">
      <Icon name="Star" size={30} fill="currentColor" />
      <div>
        {known ? (
          <>
            <h2>{headline(known)}</h2>
            <p>
              {known.open.length ? "Dasz radę! " : "Świetna robota! "}
              <DrawnEmoji emoji={known.open.length ? "🚀" : "✨"} />
            </p>
          </>
        ) : (
          <>
            <h2>{plan ? "Nie widać jeszcze planu" : "Zaraz zobaczysz plan dnia"}</h2>
            <p>{plan ? "Spróbuj odświeżyć stronę." : "Jeszcze momencik…"}</p>
          </>
        )}
      </div>
      {known && (
        <>
          <ProgressBar label="Ukończone kroki planu" value={known.done} max={Math.max(all, 1)} />
          <b>{`${known.done}/${all}`}</b>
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
