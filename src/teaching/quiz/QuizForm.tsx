import { ApiError } from "../../core/api/apiError";
import { apiSend } from "../../core/api/client";
import { Form } from "../../core/forms/Form";
import { FormError } from "../../core/forms/FormError";
import type { FormReader } from "../../core/forms/formReader";
import { SubmitButton } from "../../core/forms/SubmitButton";
import { useAction } from "../../core/loading/useAction";
import { useSchool } from "../../core/school/SchoolContext";
import { fieldNameOf, QuestionCard } from "./QuestionCard";
import type { QuizQuestion, QuizResult } from "./quizPaper";

interface QuizFormProps {
  path: string;
  questions: readonly QuizQuestion[];
  onHandedIn: (result: QuizResult) => void;
  /**
   * Called when the server has something newer: changed questions, or an earlier hand-in whose
   * response was lost.
   */
  onOutdated: () => Promise<void>;
}

export function QuizForm({ path, questions, onHandedIn, onOutdated }: QuizFormProps) {
  const isPupil = useSchool().b.user.role === "STUDENT";
  // A repeated request is safe: the server keeps a pupil's first hand-in and responds with its
  // result.
  const action = useAction();

  async function handIn(form: FormReader) {
    const answers = Object.fromEntries(
      questions.map((question) => [question.id, Number(form.text(fieldNameOf(question)))]),
    );
    const sent = await action.run(() =>
      apiSend<QuizResult>(path, { answers }).catch(async (failure) => {
        if (failure instanceof ApiError && failure.status === 409) await onOutdated();
        throw failure;
      }),
    );
    if (sent) onHandedIn(sent.result);
  }

  return (
    <Form
      write={action}
      onSubmit={handIn}
      draftKey={path}
      closesSilently
      onEarlierWriteDone={onOutdated}
    >
      <FormError />
      <fieldset className="quiz-questions" disabled={action.busy || !isPupil}>
        {questions.map((question, index) => (
          <QuestionCard key={fieldNameOf(question)} question={question} number={index + 1} />
        ))}
      </fieldset>
      {isPupil && <SubmitButton label="Oddaj quiz" icon="Send" busyLabel="Oddaję…" />}
    </Form>
  );
}
