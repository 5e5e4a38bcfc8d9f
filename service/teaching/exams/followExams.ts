import { leadershipRoles } from "../../../src/core/school/roles";
import { userIdsWithRoles } from "../../communication/noticeRecipients";
import { peopleOf } from "../../communication/peopleOf";
import type { LiveHub } from "../../http/liveHub";
import { runSafely } from "../../http/runSafely";
import type { Store } from "../../store/openStore";
import { type ExamDocument, examsIn, GRACE_PERIOD } from "./examStore";

/**
 * Check at least every hour: timers can't wait longer than 24 days, and the system's clock may be
 * changed meanwhile.
 */
const MAX_WAIT = 3_600_000;
/** Timers can fire a moment too early. */
const MARGIN = 20;

/**
 * Reloads screens when an exam opens, so that waiting pupils can start, and when its last attempts
 * have ended. Returns the function that stops this.
 */
export function followExams(store: Store, hub: LiveHub): () => void {
  let lastCheck = Date.now();
  let timer: NodeJS.Timeout | undefined;

  const waitForNext = () => {
    clearTimeout(timer);
    const next = Math.min(
      ...store.people
        .schools()
        .flatMap(({ id }) => examsIn(store).list(id))
        .flatMap(changeTimesOf)
        .filter((time) => time > lastCheck),
    );
    const wait = Math.min(Math.max(0, next + MARGIN - Date.now()), MAX_WAIT);
    timer = setTimeout(() => runSafely("following exams", reloadScreens), wait).unref();
  };

  function reloadScreens() {
    const since = lastCheck;
    lastCheck = Date.now();
    for (const { id: schoolId } of store.people.schools()) {
      const userIds = examsIn(store)
        .list(schoolId)
        .filter((exam) => changeTimesOf(exam).some((time) => time > since && time <= lastCheck))
        .flatMap((exam) => audienceOf(store, schoolId, exam));
      if (userIds.length) hub.publish({ schoolId, userIds });
    }
    waitForNext();
  }

  waitForNext();
  // Any change may have added or moved an exam.
  const unlisten = hub.listen(() => runSafely("following exams", waitForNext));
  return () => {
    clearTimeout(timer);
    unlisten();
  };
}

const changeTimesOf = ({ data }: ExamDocument): number[] =>
  data.status === "SCHEDULED" && !data.resultsReleased
    ? [Date.parse(data.opensAt), Date.parse(data.closesAt) + GRACE_PERIOD]
    : [];

const audienceOf = (store: Store, schoolId: string, { ownerId, data }: ExamDocument) => [
  ownerId,
  ...data.roster,
  ...data.roster.flatMap((id) => store.people.guardiansOf(id)),
  ...peopleOf(store, schoolId, data.classId).staff.map(({ id }) => id),
  ...userIdsWithRoles(leadershipRoles, store, { schoolId }),
];
