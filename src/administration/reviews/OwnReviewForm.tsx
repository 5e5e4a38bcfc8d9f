import { useState } from "react";
import type { OwnReview } from "../../business/reviews/review";
import { ConflictNotice } from "../../core/forms/ConflictNotice";
import { Field } from "../../core/forms/Field";
import { Form } from "../../core/forms/Form";
import { useForm } from "../../core/forms/FormContext";
import { FormError } from "../../core/forms/FormError";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { SubmitButton } from "../../core/forms/SubmitButton";
import { Icon } from "../../core/kit/Icon";
import type { Action } from "../../core/loading/useAction";
import { RatingInput } from "./RatingInput";
import type { MyReviewState, OwnReviewRequest } from "./reviewApi";
import "./OwnReviewForm.css";

interface OwnReviewFormProps {
  review: OwnReview | null;
  /** The signature that is used if the field is empty. */
  signature: string;
  limits: MyReviewState["limits"];
  write: Action;
  /** The result of the last change. */
  outcome?: { text: string; isBad?: boolean };
  onSend: (review: OwnReviewRequest) => void;
  onWithdraw: () => void;
}

export function OwnReviewForm(props: OwnReviewFormProps) {
  const { review, signature, limits, write, outcome, onSend, onWithdraw } = props;
  const [rating, setRating] = useState(review?.rating ?? 0);
  const [length, setLength] = useState(review?.body.length ?? 0);

  const send = (form: FormReader) =>
    onSend({
      rating,
      title: form.text("title"),
      body: form.text("body"),
      displayName: form.text("displayName"),
      roleLabel: form.text("roleLabel"),
      ...(review && { version: review.version }),
    });

  return (
    <section className="card own-review-form">
      <h2>{review ? "Edytuj swoją opinię" : "Twoja opinia"}</h2>
      <Form write={write} onSubmit={send} draftKey="own-review" detectsConflicts closesSilently>
        <ConflictNotice />
        <FormFields>
          <Rating value={rating} onValue={setRating} />
          <Field
            label="Tytuł"
            name="title"
            wide
            required
            minLength={3}
            maxLength={limits.title}
            defaultValue={review?.title}
            placeholder="np. Wszystko o szkole w jednym miejscu"
          />
          <Field
            label="Treść opinii"
            name="body"
            rows={7}
            required
            minLength={10}
            maxLength={limits.body}
            defaultValue={review?.body}
            placeholder="Co działa dobrze, a co warto poprawić?"
            onValue={(text) => setLength(text.length)}
            hint={<span aria-live="polite">{`${length}/${limits.body}`}</span>}
          />
          <Field
            label="Podpis (imię)"
            name="displayName"
            autoComplete="given-name"
            maxLength={limits.displayName}
            defaultValue={review?.displayName === signature ? "" : review?.displayName}
            placeholder={signature}
          />
          <Field
            label="Rola lub szkoła (opcjonalnie)"
            name="roleLabel"
            maxLength={limits.roleLabel}
            defaultValue={review?.roleLabel}
            placeholder="np. Nauczycielka, SP nr 12"
          />
        </FormFields>
        <p className="muted review-rules">
          <Icon name="ShieldCheck" size={18} />
          Nie podawaj nazwisk uczniów, adresów e-mail ani numerów telefonu. Opinie z wulgaryzmami są
          odrzucane automatycznie, a linki i dane kontaktowe trafiają do ręcznej moderacji.
        </p>
        <FormError />
        <p role="status" className={outcome && (outcome.isBad ? "note" : "success")}>
          {outcome?.text}
        </p>
        <footer>
          {review && (
            <button
              type="button"
              className="button text quiet"
              disabled={write.busy}
              onClick={onWithdraw}
            >
              <Icon name="Trash2" size={18} />
              Wycofaj opinię
            </button>
          )}
          <SubmitButton label={review ? "Zapisz zmiany" : "Wyślij opinię"} icon="Send" />
        </footer>
      </Form>
    </section>
  );
}

function Rating(props: { value: number; onValue: (value: number) => void }) {
  const isMissing = useForm().marked.has("rating") && !props.value;
  return (
    <div className="wide">
      <RatingInput {...props} />
      {isMissing && (
        <span className="field-error" role="alert">
          Wybierz ocenę od 1 do 5 gwiazdek.
        </span>
      )}
    </div>
  );
}
