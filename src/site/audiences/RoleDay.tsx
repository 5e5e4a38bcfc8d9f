import { Icon } from "../../core/kit/Icon";
import { SectionHeading } from "../blocks/SectionHeading";
import { twoDigits } from "../blocks/twoDigits";
import type { SiteAudience } from "./audiencePages";
import { DayScene } from "./DayScene";
import "./RoleDay.css";

const icons = ["Compass", "PencilRuler", "ChartNoAxesCombined"] as const;

/** The pages of these audiences show the stages of a plan instead of a person's day. */
const audiencesWithPlan = ["samorzadu", "ministerstwa", "szkoly"];

/** Three moments of a day or stages of a plan, on pictures of morning, noon and evening. */
export function RoleDay({ id, day }: Pick<SiteAudience, "id" | "day">) {
  const isPlan = audiencesWithPlan.includes(id);
  return (
    <section className="vx-wide">
      <SectionHeading
        title={isPlan ? "Od rozmowy do wspólnego działania." : "Twój dzień z VovazEzozer."}
        text="Każdy etap ma swój cel i jasną rolę człowieka."
      />
      <ol className="vx-day">
        {day.map(({ moment, title, text }, index) => (
          <li key={moment}>
            <DayScene index={index} isPlan={isPlan} />
            <Icon name={icons[index] ?? "Compass"} size={36} />
            <p className="vx-moment">
              <span>{twoDigits(index + 1)}</span>
              <b>{moment}</b>
            </p>
            <h3>{title}</h3>
            <p>{text}</p>
          </li>
        ))}
      </ol>
    </section>
  );
}
