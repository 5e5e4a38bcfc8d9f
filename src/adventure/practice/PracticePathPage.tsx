import { useEffect, useState } from "react";
import { Link } from "react-router";
import { apiSend } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { namedChoices } from "../../core/forms/Options";
import { ErrorScrolledIntoView } from "../../core/kit/ErrorScrolledIntoView";
import { Icon } from "../../core/kit/Icon";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { useFilters } from "../../core/lists/useFilters";
import { useQueryParameters } from "../../core/lists/useQueryParameters";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { initialPupil, useRememberChild, visiblePupils } from "../../core/school/lastChosen";
import { PageHead } from "../../core/school/PageHead";
import { useSchool } from "../../core/school/SchoolContext";
import { ExerciseDialog } from "./ExerciseDialog";
import { PracticeHero } from "./PracticeHero";
import { type PracticeSession, type PracticeState, practicePath } from "./practice";
import { SkillCard } from "./SkillCard";
import "./PracticePathPage.css";

/** The daily path of short exercises. Pupils do them; adults see the progress. */
export function PracticePathPage() {
  const { b } = useSchool();
  const isPupil = b.user.role === "STUDENT";
  const choice = useFilters({ studentId: initialPupil(b)?.id ?? "" });
  const pupilId = choice.filters.studentId;
  const practice = useLoad<PracticeState>(practicePath(pupilId), {
    on: ["vs:school"],
    onFailure: "keep",
  });
  useRememberChild(practice.data && pupilId);
  const [exercise, setExercise] = useState<PracticeSession>();
  const action = useAction();
  const { read, change } = useQueryParameters();

  async function start(skill: string) {
    const started = await action.run(() => apiSend<PracticeSession>("/practice", { skill }));
    if (started) setExercise(started.result);
  }

  // A link from the day's plan starts its exercise once; Back does not start it again.
  const linkedSkill = read("skill");
  const hasLoaded = practice.data !== undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new address starts an exercise.
  useEffect(() => {
    if (!isPupil || !hasLoaded || !/^[a-z]{3,20}$/.test(linkedSkill)) return;
    change({ skill: "" }, "inPlace");
    void start(linkedSkill);
  }, [isPupil, hasLoaded, linkedSkill]);

  return (
    <div className="practice">
      <PageHead
        overline="MAŁE KROKI. WŁASNE ODKRYCIA."
        title={isPupil ? "Twoja codzienna ścieżka" : "Postępy w samodzielnej nauce"}
        text="Ćwiczenia prowadzone · bez generowania przez AI · działają bez klucza dostawcy."
      >
        {!isPupil && (
          <Field
            label="Uczeń"
            value={pupilId}
            onValue={(studentId) => choice.change({ studentId })}
            choices={[{ value: "", label: "Wybierz ucznia" }, ...namedChoices(visiblePupils(b))]}
          />
        )}
      </PageHead>
      <ErrorScrolledIntoView error={action.error} />
      <LoadedPart from={practice}>
        {({ skills = [], progress = [], recommendation }) => (
          <>
            <PracticeHero
              isPupil={isPupil}
              busy={action.busy}
              onStart={() => start(recommendation || "addition")}
            />
            <ul className="skills">
              {skills.map((skill) => (
                <SkillCard
                  key={skill.id}
                  skill={skill}
                  progress={progress.find(({ id }) => id === skill.id)}
                  isPupil={isPupil}
                  busy={action.busy}
                  onStart={() => start(skill.id)}
                />
              ))}
            </ul>
            <NotGradedNote />
          </>
        )}
      </LoadedPart>
      {exercise && (
        <ExerciseDialog
          // A late response must not reach another exercise.
          key={exercise.id}
          initialExercise={exercise}
          action={action}
          onProgress={practice.reload}
          onClose={() => {
            setExercise(undefined);
            void practice.reload();
          }}
        />
      )}
    </div>
  );
}

function NotGradedNote() {
  return (
    <section className="card not-graded">
      <Icon name="HeartHandshake" size={28} />
      <div>
        <h2>Postęp nie jest oceną</h2>
        <p>
          Próba z podpowiedzią też ma wartość. Ten widok opisuje wyłącznie wykonane ćwiczenia, nie
          diagnozuje ucznia ani nie zastępuje oceny nauczyciela.
        </p>
        <Link className="button text" to="/app/ai">
          Chcesz omówić inny temat? Otwórz Velta AI
          <Icon name="ArrowRight" size={18} />
        </Link>
      </div>
    </section>
  );
}
