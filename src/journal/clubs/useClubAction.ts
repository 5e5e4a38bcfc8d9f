/*
 * Gives the club pages one shared way to send changes. Enrolling and deciding both go through
 * runClubAction, which sends the request, shows the success text, announces the change and then
 * waits for the reload. A ref tracks the request alone, so a dialog can close while the reload is
 * still going on. Enrolling also takes a request ID from a map that the caller owns.
 */
import { useRef } from "react";
import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { useActionLock } from "../../core/loading/ActionLock";
import { useAction } from "../../core/loading/useAction";
import { reloadAfterConflict } from "../../core/school/reloadAfterConflict";
import { useSchool } from "../../core/school/SchoolContext";
import { announce } from "../../core/school/schoolEvents";
import type { EnrollmentKey } from "./club";
import { type ClubRequestIds, enrollmentRequestId, forgetRequestId } from "./clubRequestIds";

/**
 * Derived from the hook, so it follows whatever the hook returns.
 */
export type ClubAction = ReturnType<typeof useClubAction>;

/** Runs one write of a club at a time. The next can start only after the club has been reloaded. */
export function useClubAction(
  clubId: string,
  clubRequestIds: ClubRequestIds,
  reload: () => Promise<void>,
) {
  const { b, toast } = useSchool();
  const { run, busy, error } = useAction();
  const { isActionRunning } = useActionLock();
  // Starts as true so that a dialog can close before anything has been sent. As a ref, it gives
  // mayClose the current value without waiting for a render.
  const hasResponded = useRef(true);

  /** Returns whether the write succeeded. */
  async function runClubAction(
    request: () => Promise<unknown>,
    successText: string,
  ): Promise<boolean> {
    const finished = await run(async () => {
      hasResponded.current = false;
      await request()
        .catch(reloadAfterConflict)
        .finally(() => {
          // Runs after a failure as well, otherwise a failed request would keep the dialog from
          // closing.
          hasResponded.current = true;
        });
      // Comes before the reload, so the user doesn't wait for it to learn that the change was
      // saved.
      toast(successText);
      announce("vs:school");
      await reload();
    });
    return finished !== undefined;
  }

  async function enroll(studentId: string): Promise<boolean> {
    // Gives the same ID for this club and pupil until it is forgotten below.
    const requestId = enrollmentRequestId(clubRequestIds, clubId, studentId);
    const isDone = await runClubAction(
      () => apiSend(apiPath`/clubs/${clubId}/enrollments`, { studentId, requestId }),
      b.user.role === "STUDENT"
        ? "Prośba o udział została przekazana opiekunowi."
        : "Zgłoszenie zostało zapisane. Sprawdź aktualny status.",
    );
    // After a failure the ID is kept, so another try sends the same one. After a success, a later
    // enrolment gets a new one.
    if (isDone) forgetRequestId(clubRequestIds, clubId, studentId);
    return isDone;
  }

  // Without an enrollmentId, the id is used instead: { id: "a" } decides on "a", while { id: "a",
  // enrollmentId: "b" } decides on "b". The version tells the server which state of the enrolment
  // the user saw.
  const decide = (
    { id = "", enrollmentId = id, version }: EnrollmentKey,
    action: "CONFIRM" | "DECLINE" | "CANCEL",
  ) =>
    runClubAction(
      () =>
        apiSend(apiPath`/clubs/${clubId}/enrollments/${enrollmentId}/decision`, {
          version,
          action,
          reason: "",
        }),
      "Decyzja zapisana. Powiadomienia przekazano uprawnionym osobom.",
    );

  return {
    runClubAction,
    enroll,
    decide,
    busy: busy || isActionRunning,
    error,
    /** The dialog may close as soon as the server has responded, without waiting for the reload. */
    mayClose: () => hasResponded.current,
  };
}
