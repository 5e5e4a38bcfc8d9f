import { useState } from "react";
import type { OwnReview, ReviewStatus } from "../../business/reviews/review";
import { isVersionConflict } from "../../core/api/apiError";
import { apiJson, apiSend } from "../../core/api/client";
import { withDefaults } from "../../core/api/withDefaults";
import { FormDialog } from "../../core/forms/FormDialog";
import { Icon } from "../../core/kit/Icon";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { PageHead } from "../../core/school/PageHead";
import { useSchool } from "../../core/school/SchoolContext";
import { OwnReviewForm } from "./OwnReviewForm";
import { OwnReviewStatus } from "./OwnReviewStatus";
import type { MyReviewState, OwnReviewRequest } from "./reviewApi";
import "./MyReviewPage.css";

const addDefaults = (response: MyReviewState) =>
  withDefaults<MyReviewState>(
    {
      defaults: { displayName: "" },
      limits: { title: 120, body: 2000, displayName: 60, roleLabel: 80 },
      review: null,
    },
    response,
  );

const outcomes: Record<ReviewStatus, string> = {
  PUBLISHED: "Dziękujemy! Opinia jest już widoczna na stronie VovazEzozer.",
  REJECTED:
    "Opinia nie została opublikowana: filtr treści wykrył niedozwolone słowa. Popraw treść i wyślij ponownie.",
  HIDDEN: "Zapisano zmianę oceny. Opinia pozostaje ukryta przez moderatora.",
  PENDING: "Dziękujemy! Opinia trafiła do moderacji i pojawi się po zatwierdzeniu.",
};

/** Lets an adult write their one review of the service and shows its status. */
export function MyReviewPage() {
  const { toast } = useSchool();
  const myReview = useLoad<MyReviewState>("/reviews/mine", { addDefaults, onFailure: "keep" });
  const save = useAction();
  const withdrawal = useAction();
  const [outcome, setOutcome] = useState<{ text: string; isBad?: boolean }>();
  const [isWithdrawing, setWithdrawing] = useState(false);
  /** Changing this key mounts a new form with the saved review. */
  const [formKey, setFormKey] = useState(0);

  async function send(review: OwnReviewRequest) {
    setOutcome(undefined);
    let isStale = false;
    const done = await save.run(async () => {
      try {
        return await apiSend<{ review: OwnReview }>("/reviews/mine", review, "PUT");
      } catch (failure) {
        isStale = isVersionConflict(failure);
        if (isStale) await myReview.reload();
        throw failure;
      }
    });
    if (isStale) setFormKey(formKey + 1);
    if (!done) return;
    const { review: saved } = done.result;
    myReview.change((state) => ({ ...state, review: saved }));
    const isBad = saved.status === "REJECTED";
    setOutcome({ text: outcomes[saved.status] ?? outcomes.PENDING, isBad });
    if (!isBad) toast("Dziękujemy za opinię.");
  }

  async function withdraw() {
    setOutcome(undefined);
    save.showError("");
    const done = await withdrawal.run(() => apiJson("/reviews/mine", { method: "DELETE" }));
    if (!done) return;
    // Discard what was typed meanwhile: it belongs to the withdrawn review.
    save.sentForm.current?.done();
    setWithdrawing(false);
    setOutcome({ text: "Opinia została wycofana i usunięta ze strony." });
    myReview.change((state) => ({ ...state, review: null }));
    setFormKey(formKey + 1);
    await myReview.reload();
  }

  return (
    <LoadedPart from={myReview}>
      {({ eligible, reason, review, defaults, limits }) => (
        <>
          <PageHead
            overline="TWOJA OPINIA"
            title="Oceń VovazEzozer"
            text="Opinia pomaga innym szkołom i rodzinom. Po zatwierdzeniu pojawi się na stronie VovazEzozer z wybranym podpisem — bez adresu e-mail."
          />
          {eligible ? (
            <div className={review ? "own-review with-status" : "own-review"}>
              <OwnReviewForm
                key={formKey}
                review={review}
                signature={defaults.displayName}
                limits={limits}
                // After a conflict this page has already reloaded.
                write={{ ...save, isStale: false }}
                outcome={outcome}
                onSend={send}
                onWithdraw={() => setWithdrawing(true)}
              />
              {review && <OwnReviewStatus review={review} />}
            </div>
          ) : (
            <section className="card no-review">
              <Icon name="Info" size={26} />
              <h2>Opinie dodają dorośli użytkownicy</h2>
              <p>
                {reason === "REVIEW_SCHOOL_INACTIVE"
                  ? "Konto szkoły jest obecnie nieaktywne, dlatego nie można dodać opinii."
                  : "Opinię o aplikacji może dodać rodzic, nauczyciel lub pracownik szkoły. Konta uczniów i operatorów platformy nie publikują opinii."}
              </p>
            </section>
          )}
          {isWithdrawing && (
            <FormDialog
              brief
              title="Wycofać opinię?"
              write={withdrawal}
              onSubmit={withdraw}
              onClose={() => setWithdrawing(false)}
              submit={{ label: "Tak, wycofaj opinię", icon: "Trash2", danger: true }}
              draftKey="review-withdrawal"
            >
              <p>
                Opinia zostanie usunięta z VovazEzozer i ze strony publicznej. Możesz później dodać
                nową.
              </p>
            </FormDialog>
          )}
        </>
      )}
    </LoadedPart>
  );
}
