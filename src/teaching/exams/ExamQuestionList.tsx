import { Icon } from "../../core/kit/Icon";
import { ownEntry } from "../../core/text/ownEntry";
import { optionLetters } from "../../journal/records/optionLetters";
import type { ExamPupil, ExamQuestion } from "./exam";

interface ExamQuestionListProps {
  questions: readonly ExamQuestion[];
  pupils: readonly ExamPupil[];
}

/** The questions as they were copied for the exam, with each pupil's answers. */
export function ExamQuestionList({ questions, pupils }: ExamQuestionListProps) {
  const participants = pupils.filter(({ attempt }) => attempt);
  return (
    <section className="card exam-set">
      <h2>Podgląd zamrożonego zestawu</h2>
      {questions.map((question) => (
        <details key={question.id}>
          <summary>
            <Icon name="ChevronRight" size={18} />
            <span>
              {question.number !== undefined && `Zadanie ${question.number}: `}
              <span translate="no">{question.prompt}</span>
              <small>{` · ${question.points} pkt`}</small>
            </span>
          </summary>
          <ol className="exam-choices">
            {question.options.map((option, index) => {
              const isRight = index === question.correct;
              return (
                // biome-ignore lint/suspicious/noArrayIndexKey: options have no id, and two may have the same text.
                <li key={index} className={isRight ? "right" : undefined}>
                  <b aria-hidden="true">{optionLetters[index]}</b>
                  <span>
                    <span translate="no">{option}</span>
                    {isRight && " · poprawna odpowiedź"}
                  </span>
                </li>
              );
            })}
          </ol>
          {participants.length > 0 && <PupilAnswers question={question} pupils={participants} />}
        </details>
      ))}
    </section>
  );
}

interface PupilAnswersProps {
  question: ExamQuestion;
  pupils: readonly ExamPupil[];
}

function PupilAnswers({ question, pupils }: PupilAnswersProps) {
  return (
    <>
      <h3>Odpowiedzi uczniów</h3>
      <ul className="exam-answers">
        {pupils.map(({ id, name, answers = {} }) => {
          const choice = ownEntry(answers, question.id);
          const option = choice === undefined ? undefined : question.options[choice];
          return (
            <li key={id} className={choice === question.correct ? "right" : undefined}>
              <span translate="no">{`${name}: `}</span>
              <b translate={option === undefined ? undefined : "no"}>
                {option ?? "brak odpowiedzi"}
              </b>
            </li>
          );
        })}
      </ul>
    </>
  );
}
