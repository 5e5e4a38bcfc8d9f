/*
 * Shows how far a class has come with the library's topics in one subject. One request brings
 * lessons and outlines together, and the three parts below the header all read from that answer:
 * figures, outline cards and the list of lessons. The header stands outside LoadedPart, so its
 * link to the planner does not depend on the request. Closing notes say whether older entries were
 * left out.
 */
import { Link } from "react-router";
import { Icon } from "../../../core/kit/Icon";
import { LoadedPart } from "../../../core/lists/LoadedPart";
import { useLoad } from "../../../core/loading/useLoad";
import { LibraryFigures } from "../library/LibraryFigures";
import type { TopicProgress } from "../libraryTopic";
import { ProgressLessons } from "./ProgressLessons";
import { countProgress } from "./topicProgress";
import "./TopicProgressOutline.css";

interface TopicProgressOutlineProps {
  classId: string;
  subject: string;
}

/** How far one class has come with the library's topics of one subject. */
export function TopicProgressOutline({ classId, subject }: TopicProgressOutlineProps) {
  // URLSearchParams escapes the values, so a subject with spaces or Polish letters is still a
  // valid part of the address.
  const query = new URLSearchParams({ classId, subject });
  // The class and the subject are part of the address, so a change of either asks for different
  // data. "vs:school" is the event that CurriculumOutlineDialog announces after saving an outline.
  const loaded = useLoad<TopicProgress>(`/assessment/library/outline?${query}`, {
    on: ["vs:school"],
  });
  return (
    <section className="topic-progress" aria-label="Realizacja tematów biblioteki">
      <header>
        <p className="eyebrow">OD SCENARIUSZA DO LEKCJI</p>
        <h2>Realizacja tematów biblioteki</h2>
        <Link className="button text" to="/app/planner">
          <Icon name="CalendarDays" size={18} />
          Otwórz plan lekcji
        </Link>
        <p className="muted">
          Wpisy dotyczą wybranej klasy i przedmiotu. Realizację potwierdza nauczyciel w dzienniku;
          zestawienie obejmuje lekcje dodane z biblioteki.
        </p>
      </header>
      <LoadedPart from={loaded}>
        {(progress) => (
          <>
            <ProgressFigures items={progress.items} />
            <OutlineCards progress={progress} />
            <ProgressLessons items={progress.items} classId={classId} subject={subject} />
            <p className="muted">
              {progress.truncated
                ? "Widok ograniczony do 1000 najnowszych wpisów."
                : "Pełna historia wpisów jest dostępna w dzienniku."}{" "}
              To zestawienie nie potwierdza pokrycia całego programu nauczania.
            </p>
          </>
        )}
      </LoadedPart>
    </section>
  );
}

/**
 * Turns the lessons into three figures. The first two are about lessons, planned and completed,
 * while the third is about different topics, so several lessons on one topic need not raise it
 * each time.
 */
function ProgressFigures({ items }: Pick<TopicProgress, "items">) {
  const { planned, completed, topics } = countProgress(items);
  return (
    <LibraryFigures
      figures={[
        { icon: "Clock", value: planned, label: "Do realizacji" },
        { icon: "CheckCircle2", value: completed, label: "Zrealizowane" },
        { icon: "BookOpen", value: topics, label: "Różne zrealizowane tematy" },
      ]}
    />
  );
}

/** The class's curriculum outlines, and how much of each has been taught. */
function OutlineCards({ progress }: { progress: TopicProgress }) {
  // Each card shows two separate measures: topics with a confirmed lesson and hours confirmed in
  // the outline. One can read "3 / 8" while the other still reads "0 / 8", because hours are
  // confirmed on their own. Without outlines there are no cards, and the note about older ones
  // appears only if the server has left some out.
  return (
    <>
      {progress.plans.map(({ id, title, topics, observedTopics, hours, confirmedHours }) => (
        <article key={id} className="progress-outline">
          <h3 translate="no">{title}</h3>
          <p>{`${observedTopics} / ${topics} · Tematy z potwierdzoną lekcją`}</p>
          <p>{`${confirmedHours} / ${hours} · Godziny potwierdzone w rozkładzie`}</p>
          <Link className="button text" to={`/app/curriculum?${new URLSearchParams({ open: id })}`}>
            Otwórz rozkład
          </Link>
        </article>
      ))}
      {progress.plansTruncated && (
        <p className="note">
          Pokazano 100 najnowszych rozkładów. Pozostałe otworzysz w module Rozkłady materiału.
        </p>
      )}
    </>
  );
}
