import { Link } from "react-router";
import { focusOnMount } from "../../core/kit/focusOnMount";
import { Icon } from "../../core/kit/Icon";
import type { QuizResult } from "./quizPaper";

/** Replaces the questions, so it takes focus. It looks the same for every score. */
export function QuizResultCard({ score, total }: QuizResult) {
  return (
    <section className="card quiz-result" role="status" tabIndex={-1} ref={focusOnMount}>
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
