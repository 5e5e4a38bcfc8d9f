import { Link } from "react-router";
import type { DayPlan } from "./dayPlan";

/** What the mascot says about the day's plan: where to start, or that everything is done. */
export function MascotMessage({ plan }: { plan: DayPlan | undefined }) {
  if (!plan) return <p>Chwileczkę, układam Twój plan…</p>;
  const [next] = plan.open;
  if (next) {
    return (
      <p>
        Zacznijmy od:{" "}
        <Link to={next.to} translate={next.plainTitle ? "no" : undefined}>
          {next.title}
        </Link>
        . Dasz radę!
      </p>
    );
  }
  return plan.steps.length ? (
    <p>Plan na dziś zrobiony. Brawo!</p>
  ) : (
    <p>Wybierz krainę na mapie i odkryj coś nowego!</p>
  );
}
