import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { takeFocus } from "../../core/kit/takeFocus";
import type { QuizResult } from "./quizPaper";

/** Saved comes first, then the points: the same calm face for every score. */
export function QuizResultCard({ score, total }: QuizResult) {
  return (
    <section className="card quiz-result" role="status" tabIndex={-1} ref={takeFocus}>
      <header>
        <Icon name="Award" size={40} />
        <h2>Zapisano Twoją pracę</h2>
        <p className="quiz-score">
          <b>{score}</b>
          {` / ${total} punktów`}
        </p>
      </header>
      <p>Porozmawiaj z nauczycielem o zadaniach, które sprawiły Ci trudność.</p>
      <Link className="button primary" to="/app/materials">
        Wróć do materiałów
      </Link>
    </section>
  );
}

/** It takes the questions' place, and the keyboard with it. */
