import { useEffect, useId, useRef, useState } from "react";
import type { ModeratedReview, ReviewStatus } from "../../business/reviews/review";
import { isVersionConflict } from "../../core/api/apiError";
import { apiPath } from "../../core/api/apiPath";
import { apiJson, apiSend } from "../../core/api/client";
import { withDefaults } from "../../core/api/withDefaults";
import { downloadApiFile } from "../../core/files/saveOrShareFile";
import { FormDialog } from "../../core/forms/FormDialog";
import { useDropSavedInput } from "../../core/forms/useDropSavedInput";
import { EmptyState } from "../../core/kit/EmptyState";
import { ErrorScrolledIntoView } from "../../core/kit/ErrorScrolledIntoView";
import { Icon } from "../../core/kit/Icon";
import { LoadingState } from "../../core/kit/LoadingState";
import { RetryButton } from "../../core/kit/RetryButton";
import { TabList, tabPanel } from "../../core/kit/TabList";
import { Pager } from "../../core/lists/Pager";
import { useFocusAfterRemoval } from "../../core/lists/useFocusAfterRemoval";
import { ActionLock, useActionLock } from "../../core/loading/ActionLock";
import { type Action, useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { PageHead } from "../../core/school/PageHead";
import { platformAdminRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { confirmLeave } from "../../core/unsaved/leaving";
import { ModerationReviewCard } from "./ModerationReviewCard";
import { ModerationSettings } from "./ModerationSettings";
import { hasSentReply, isGone, moderationPageSize, type ReviewModerationList } from "./reviewApi";
import "./ReviewModerationPage.css";

/** Lets the platform's operators decide which reviews are public. */
export function ReviewModerationPage() {
  const { role } = useSchool().b.user;
  if (!platformAdminRoles.includes(role)) {
    return (
      <section className="card moderation-no-access">
        <h1>Moderacja opinii</h1>
        <p>Dostęp mają wyłącznie operatorzy platformy Corvanta.</p>
      </section>
    );
  }
  return (
    <ActionLock>
      <Moderation />
    </ActionLock>
  );
}

/** Sends a change, shows its result and reloads the list. */
export type Moderate = (
  action: Pick<Action, "run">,
  change: () => Promise<unknown>,
  successText: string,
  onDone?: () => void,
) => Promise<void>;

const moderationTabs: Record<ReviewStatus, string> = {
  PENDING: "Oczekujące",
  PUBLISHED: "Opublikowane",
  HIDDEN: "Ukryte",
  REJECTED: "Odrzucone",
};

const addDefaults = (response: ReviewModerationList) =>
  withDefaults<ReviewModerationList>(
    {
      items: [{ title: "", body: "", displayName: "", flags: [""], reply: null }],
      total: 0,
      counts: {},
      summary: { average: null, count: 0 },
      settings: { autoPublish: false },
    },
    response,
  );

function Moderation() {
  const [tab, setTab] = useState<ReviewStatus>("PENDING");
  const [offset, setOffset] = useState(0);
  const list = useLoad<ReviewModerationList>(
    `/reviews/moderation?status=${tab}&limit=${moderationPageSize}&offset=${offset}`,
    { addDefaults, onFailure: "keep", keepLast: true },
  );
  const action = useAction();
  const removal = useAction();
  const { isActionRunning } = useActionLock();
  const [outcome, setOutcome] = useState("");
  const [toRemove, setToRemove] = useState<ModeratedReview>();
  const id = useId();
  const panel = useRef<HTMLDivElement>(null);

  useDropSavedInput(list.data?.items, (reviews, draftKey, body) =>
    reviews.some((one) => draftKey === `review-reply ${one.id}` && hasSentReply(body, one)),
  );

  const { data } = list;
  const shown = data?.status === tab ? data : undefined;
  const pages = Math.max(1, Math.ceil((shown?.total ?? 0) / moderationPageSize));
  const lastOffset = (pages - 1) * moderationPageSize;
  const isPastLastPage =
    shown !== undefined && !list.busy && !shown.items.length && offset > lastOffset;
  useFocusAfterRemoval(!shown || isPastLastPage);

  // The last page is empty after its last review has moved to another tab.
  useEffect(() => {
    if (isPastLastPage) setOffset(lastOffset);
  }, [isPastLastPage, lastOffset]);

  const moderate: Moderate = async (write, change, successText, onDone) => {
    action.showError("");
    setOutcome("");
    let failure: unknown;
    await write.run(async () => {
      try {
        await change();
      } catch (error) {
        failure = error;
        throw error;
      }
      onDone?.();
      setOutcome(successText);
      await list.reload();
    });
    if (!isVersionConflict(failure) && !isGone(failure)) return;
    // The card disappears together with the form that would have shown the error.
    if (isGone(failure) && failure instanceof Error) action.showError(failure.message);
    await list.reload();
  };

  /** Asks the user first, as an unsent reply would be lost with the list. */
  async function leaveList(go: () => void) {
    if (panel.current && !(await confirmLeave(panel.current))) return;
    go();
  }

  const openTab = (next: ReviewStatus) =>
    leaveList(() => {
      setTab(next);
      setOffset(0);
      setOutcome("");
    });

  const setAutoPublish = (autoPublish: boolean) =>
    moderate(
      action,
      () => apiSend("/reviews/settings", { version: data?.settings.version, autoPublish }, "PUT"),
      autoPublish
        ? "Czyste opinie będą publikowane automatycznie."
        : "Każda opinia wymaga zatwierdzenia przez moderatora.",
    );

  const remove = ({ id, version }: ModeratedReview) =>
    moderate(
      removal,
      () => apiJson(`${apiPath`/reviews/${id}`}?version=${version}`, { method: "DELETE" }),
      "Opinia została trwale usunięta.",
      () => setToRemove(undefined),
    );

  function exportReviews() {
    action.showError("");
    void action.run(() => downloadApiFile("/reviews/export", "vovazezozer-opinie-eksport.json"));
  }

  return (
    <>
      <PageHead
        overline="PANEL CORVANTA"
        title="Opinie i moderacja"
        text="Zatwierdzaj, ukrywaj i odpowiadaj na opinie użytkowników VovazEzozer. Każda zmiana trafia do historii zmian."
      >
        <button type="button" className="button" disabled={isActionRunning} onClick={exportReviews}>
          <Icon name="Download" size={18} />
          Eksport JSON
        </button>
      </PageHead>
      <div className={data || list.error ? "moderation" : "moderation first-load"}>
        {data && <ModerationSettings list={data} onAutoPublish={setAutoPublish} />}
        <p className="muted moderation-rules">
          Ukrywaj lub usuwaj opinie naruszające zasady (wulgaryzmy, dane osobowe, reklamy,
          nieprawdziwe treści). Nie ukrywaj opinii wyłącznie dlatego, że są negatywne.
        </p>
        <TabList
          label="Stan opinii"
          tabs={moderationTabs}
          counts={data?.counts}
          value={tab}
          onValue={openTab}
          id={id}
        />
        <ErrorScrolledIntoView error={action.error || list.error} />
        <p role="status" className={outcome && "success"}>
          {outcome}
        </p>
        <div ref={panel} {...tabPanel(id, tab)}>
          {!shown || isPastLastPage ? (
            list.error && !list.busy ? (
              <RetryButton onRetry={list.reload} />
            ) : (
              <LoadingState />
            )
          ) : shown.items.length ? (
            <ul className="moderated">
              {shown.items.map((review) => (
                <ModerationReviewCard
                  key={review.id}
                  review={review}
                  action={action}
                  moderate={moderate}
                  onRemove={() => {
                    removal.showError("");
                    setToRemove(review);
                  }}
                />
              ))}
            </ul>
          ) : (
            <EmptyState
              icon="MessagesSquare"
              title="Brak opinii w tej kategorii"
              text="Nowe opinie pojawią się tutaj po wysłaniu przez użytkowników."
            />
          )}
        </div>
        {shown && pages > 1 && (
          <Pager
            page={Math.floor(offset / moderationPageSize) + 1}
            pages={pages}
            busy={isActionRunning || list.busy}
            turnTo={(page) => leaveList(() => setOffset((page - 1) * moderationPageSize))}
          />
        )}
      </div>
      {toRemove && (
        <FormDialog
          brief
          title="Usunąć opinię na stałe?"
          write={removal}
          onSubmit={() => remove(toRemove)}
          onClose={() => setToRemove(undefined)}
          submit={{ label: "Usuń na stałe", icon: "Trash2", danger: true }}
          draftKey={`review-removal ${toRemove.id}`}
        >
          <p>
            Opinia zniknie z panelu i strony publicznej. Tej operacji nie można cofnąć. Jeśli opinia
            może wrócić po poprawkach, wybierz „Ukryj”.
          </p>
          <p>
            <b translate="no">{toRemove.title}</b>
          </p>
        </FormDialog>
      )}
    </>
  );
}
