import { Link } from "react-router";
import { withDefaults } from "../../core/api/withDefaults";
import { EmptyState } from "../../core/kit/EmptyState";
import { Icon } from "../../core/kit/Icon";
import { IconChip } from "../../core/kit/IconChip";
import { ProgressBar } from "../../core/kit/ProgressBar";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { useLoad } from "../../core/loading/useLoad";
import type { PracticeClassSummary, PracticeOverview } from "./practice";
import { revisionDraft } from "./revisionDraft";
import "./PracticeOverviewCard.css";

const addDefaults = (response: PracticeOverview) =>
  withDefaults<PracticeOverview>(
    {
      classes: [
        {
          id: "",
          name: "",
          students: 0,
          active: 0,
          completed: 0,
          independent: 0,
          skills: [{ id: "", name: "", completed: 0, independent: 0 }],
        },
      ],
    },
    response,
  );

/** For teaching staff: what their classes practised in the last 30 days. */
export function PracticeOverviewCard() {
  const overview = useLoad<PracticeOverview>("/practice/overview", { addDefaults });
  return (
    <section className="card practice-overview">
      <header>
        <IconChip name="Footprints" tone="mint" size={26} />
        <div>
          <p className="eyebrow">OSTATNIE 30 DNI</p>
          <h2>Jak uczą się Twoje klasy?</h2>
        </div>
      </header>
      <p className="lead">
        Podsumowanie ćwiczeń prowadzonych. Oparte na zapisanych próbach, bez analizowania prywatnych
        rozmów.
      </p>
      <LoadedPart from={overview}>
        {({ classes }) =>
          classes.length ? (
            <div className="practice-classes">
              {classes.map((entry) => (
                <ClassSummary key={entry.id} entry={entry} />
              ))}
            </div>
          ) : (
            <EmptyState title="Postępy pojawią się po pierwszych ćwiczeniach" />
          )
        }
      </LoadedPart>
      <p className="muted">
        Samodzielnie oznacza ukończenie bez wskazówek i błędnej próby. Wskaźnik nie jest oceną ani
        diagnozą. Zestawienie nie obejmuje aktywności poza VovazEzozer.
      </p>
    </section>
  );
}

function ClassSummary({ entry }: { entry: PracticeClassSummary }) {
  const { name, students, active, completed, independent, skills } = entry;
  return (
    <section className="practice-class">
      <header>
        <h3>{`Klasa ${name}`}</h3>
        <span className="badge">{`${students} uczniów`}</span>
      </header>
      <dl>
        <Figure value={active} label="ćwiczyło" />
        <Figure value={completed} label="ukończonych ćwiczeń" />
        <Figure value={independent} label="bez wskazówek" />
      </dl>
      <ul>
        {skills
          .filter((skill) => skill.completed > 0)
          .map((skill) => (
            <SkillShare key={skill.id} {...skill} />
          ))}
      </ul>
      <Link className="button" to="/app/ai" state={revisionDraft(entry)}>
        Przygotuj powtórkę
        <Icon name="ArrowRight" size={16} />
      </Link>
    </section>
  );
}

const Figure = ({ value, label }: { value: number; label: string }) => (
  <div>
    <dt>{label}</dt>
    <dd>{value}</dd>
  </div>
);

function SkillShare({ name, completed, independent }: PracticeClassSummary["skills"][number]) {
  return (
    <li>
      <b>{name}</b>
      <span>{`${independent}/${completed} samodzielnie`}</span>
      <ProgressBar value={independent} max={completed} />
    </li>
  );
}
