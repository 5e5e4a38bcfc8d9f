import { useParams } from "react-router";
import { apiPath } from "../../core/api/apiPath";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { useLoad } from "../../core/loading/useLoad";
import { PageHead } from "../../core/school/PageHead";
import { QuizForm } from "./QuizForm";
import { QuizResultCard } from "./QuizResultCard";
import type { QuizPaper } from "./quizPaper";
import "./Quiz.css";

/**
 * The multiple-choice questions of a material. A pupil answers them once and then sees the points.
 */
export function Quiz() {
  const { id = "" } = useParams();
  const path = apiPath`/quiz/${id}`;
  const quiz = useLoad<QuizPaper>(path);

  return (
    <div className="quiz">
      <PageHead
        title={quiz.data?.title ?? "Quiz"}
        plainTitle={quiz.data !== undefined}
        text="Sprawdź, co już rozumiesz. Wynik to wskazówka do dalszej nauki."
      />
      <LoadedPart from={quiz}>
        {({ questions, attempt }) =>
          attempt ? (
            <QuizResultCard {...attempt} />
          ) : (
            <QuizForm
              // The key resets everything for another quiz, including the error of a failed
              // hand-in.
              key={path}
              path={path}
              questions={questions}
              onHandedIn={(attempt) => quiz.change((paper) => ({ ...paper, attempt }))}
              onOutdated={quiz.reload}
            />
          )
        }
      </LoadedPart>
    </div>
  );
}
