import { ApiError } from "../../core/api/apiError";
import { apiSend } from "../../core/api/client";
import { Form } from "../../core/forms/Form";
import { FormError } from "../../core/forms/FormError";
import type { FormReader } from "../../core/forms/formReader";
import { SubmitButton } from "../../core/forms/SubmitButton";
import { useAction } from "../../core/loading/useAction";
import { useSchool } from "../../core/school/SchoolContext";
import { fieldOf, QuestionCard } from "./QuestionCard";
import type { QuizQuestion, QuizResult } from "./quizPaper";

interface QuizFormProps {
  address: string;
  questions: readonly QuizQuestion[];
  onHandedIn: (result: QuizResult) => void;
  /** The school has something newer: other questions, or the work that was on its way. */
  onOutdated: () => Promise<void>;
}

export function QuizForm({ address, questions, onHandedIn, onOutdated }: QuizFormProps) {
  const isPupil = useSchool().b.user.role === "STUDENT";
  // Without an id for repeats: the school keeps a pupil's first work and answers with its result.
  const action = useAction();

  async function handIn(form: FormReader) {
    const answers = Object.fromEntries(
      questions.map((question) => [question.id, Number(form.text(fieldOf(question)))]),
    );
    const sent = await action.run(() =>
      apiSend<QuizResult>(address, { answers }).catch(async (failure) => {
        if (failure instanceof ApiError && failure.status === 409) await onOutdated();
        throw failure;
      }),
    );
    if (sent) onHandedIn(sent.answer);
  }

  return (
    <Form write={action} onSubmit={handIn} keepAs={address} waits onArrived={onOutdated}>
      <FormError />
      <fieldset className="quiz-questions" disabled={action.busy || !isPupil}>
        {questions.map((question, index) => (
          <QuestionCard key={question.id} question={question} number={index + 1} />
        ))}
      </fieldset>
      {isPupil && <SubmitButton label="Oddaj quiz" icon="Send" busyLabel="Oddaję…" />}
    </Form>
  );
}
