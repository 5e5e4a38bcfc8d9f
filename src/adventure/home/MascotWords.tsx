import { Link } from "react-router";
import type { DayPlan } from "./dayPlan";
import type { SchoolHomeState } from "./schoolHome";

/** What Velta says to the day: where to begin, or that all is done. */
export function MascotWords({ home, plan }: { home: SchoolHomeState; plan: DayPlan }) {
  const [next] = plan.open;
  if (home === undefined) return <p>Chwileczkę, układam Twój plan…</p>;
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
