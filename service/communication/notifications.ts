/*
 * Keeps each user's notifications and notification preferences, and answers requests about them.
 * Lists are filtered, then paged, then translated for the request. Changes to the read and archive
 * states all pass through one function, which touches just the caller's own items and reloads
 * their screens if something changed. Empty strings in readAt and archivedAt mean "not read" and
 * "not archived", and the two states are independent.
 */
import { z } from "zod";
import type {
  NotificationPage,
  NotificationSummary,
} from "../../src/communication/notifications/notificationPage";
import {
  defaultNotificationPreferences,
  type NotificationPreferences,
  notificationCategoryIds,
  type PreferencesResponse,
} from "../../src/communication/notifications/notificationPreferences";
import type { NotificationItem } from "../../src/core/school/bootstrap";
import { clockTime } from "../../src/core/school/fieldRules";
import { foldSearchText } from "../../src/core/search/searchText";
import type { ApiModule } from "../http/api";
import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";
import { ownDocument } from "../rights";
import type { Store } from "../store/openStore";
import { pageOf } from "./pageOf";

/**
 * Adds what is needed to build the displayed text. showNotification removes both fields before an
 * item goes to the client.
 */
export interface StoredNotification extends NotificationItem {
  /** The first name of the child, in notifications for guardians. */
  child?: string;
  /** The text was written by a user, so it is not translated. */
  isQuoted?: true;
}

export const notificationsIn = (store: Store) =>
  store.collection<StoredNotification>("notifications");

/**
 * The revision is not stored with the settings, because the version of the stored document serves
 * as the revision.
 */
export const preferencesIn = (store: Store) =>
  store.collection<Omit<NotificationPreferences, "revision">>("notificationPreferences");

const stateInput = z.strictObject({
  ids: z.array(z.string()).max(1000),
  action: z.enum(["read", "unread", "archive", "restore"]),
});
const readAllInput = z.strictObject({ snapshot: z.string() });
/**
 * Repeated categories are reduced to one, so ["safety", "safety"] is stored as ["safety"].
 */
const preferencesInput = z.object({
  revision: z.number().int(),
  pushEnabled: z.boolean(),
  remindersEnabled: z.boolean().optional(),
  quietEnabled: z.boolean(),
  quietFrom: clockTime,
  quietTo: clockTime,
  categories: z.array(z.enum(notificationCategoryIds)).transform((ids) => [...new Set(ids)]),
});

/** The user's notifications, newest first, including archived ones. */
export const notificationsOf = ({ store, school, user }: Call): StoredNotification[] =>
  notificationsIn(store)
    .list(school.id, user.id)
    .map(({ data }) => data);

/**
 * An archived notification does not count as unread, even if it has no read time. Archiving thus
 * lowers the unread count and restoring can raise it again.
 */
export const isUnread = ({ readAt, archivedAt }: NotificationItem) => !readAt && !archivedAt;

/** Each user's notifications, and how they want to be notified. */
export const notifications: ApiModule = (api) => {
  api.get("/notifications/summary", (call): NotificationSummary => {
    return { unread: notificationsOf(call).filter(isUnread).length };
  });

  api.get("/notifications", (call): NotificationPage => {
    const all = notificationsOf(call);
    // The totals below describe all matches, not just the page that is returned.
    const matching = all.filter(listFilter(call));
    // Tests the read time alone instead of using isUnread, which would give 0 for every item in
    // the archive view.
    const unreadMatching = matching.filter(({ readAt }) => !readAt);
    return {
      items: pageOf(call, matching).items.map((item) => showNotification(call, item)),
      total: matching.length,
      unread: all.filter(isUnread).length,
      unreadMatching: unreadMatching.length,
      // The client marks exactly these ids as read, and never a notification that came later.
      readSnapshot: unreadMatching.map(({ id }) => id).join(","),
    };
  });

  api.get("/notifications/item/:id", (call): { item: NotificationItem } => {
    // An id that belongs to another user is refused like one that does not exist.
    const { data } = ownDocument(call, notificationsIn(call.store), call.params.id);
    return { item: showNotification(call, data) };
  });

  api.post("/notifications/state", { history: false }, (call) => {
    const { ids, action } = call.read(stateInput);
    // The action sets one field to a time or clears it. "archive" writes the time into archivedAt
    // and "restore" empties it, while readAt stays untouched. "read" and "unread" do the same with
    // readAt.
    const stamp = action === "read" || action === "archive" ? new Date().toISOString() : "";
    const key = action === "read" || action === "unread" ? "readAt" : "archivedAt";
    // Skip notifications already in this state, so that they keep their time.
    const matches = (item: NotificationItem) =>
      ids.includes(item.id) && (item[key] === "") !== (stamp === "");
    // Ids that are not among the user's notifications match nothing and are passed over without an
    // error.
    changeNotifications(call, matches, () => ({ [key]: stamp }));
  });

  api.post("/notifications/read-all", { history: false }, (call) => {
    // Takes back the readSnapshot of the list, so "a,b" marks the two notifications a and b. A set
    // keeps the lookup quick when the snapshot is long.
    const ids = new Set(call.read(readAllInput).snapshot.split(","));
    markRead(call, ({ id }) => ids.has(id));
  });

  api.get("/notifications/preferences", (call): PreferencesResponse => {
    return { preferences: readPreferences(call), pushConfigured: false };
  });

  api.put(
    "/notifications/preferences",
    { history: false },
    (call): Pick<PreferencesResponse, "preferences"> => {
      const { store, school, user } = call;
      const { revision, ...wanted } = call.read(preferencesInput);
      // Prepared in advance and handed to the save, for the case that the client's revision is
      // outdated and its settings differ from the stored ones.
      const conflict = new Refusal(
        409,
        "Te ustawienia zmieniono w międzyczasie, na przykład na innym urządzeniu.",
        "CONFLICT",
      );
      preferencesIn(store).saveOwn(school.id, user.id, wanted, revision, conflict);
      // Reads the settings back, because saving raises the revision and the client needs the new
      // number for its next change.
      return { preferences: readPreferences(call) };
    },
  );
};

function listFilter(call: Call): (item: StoredNotification) => boolean {
  // A parameter that is missing sets no limit, except that without a view the archived items are
  // left out.
  const [view, category, priority] = ["view", "category", "priority"].map((name) =>
    call.query(name),
  );
  const search = foldSearchText(call.query("q"));
  return (item) => {
    // The archive view shows just archived items, and each other view leaves them out.
    if ((view === "archive") !== (item.archivedAt !== "")) return false;
    if (view === "unread" && item.readAt) return false;
    if (category && category !== "all" && item.category !== category) return false;
    if (priority === "urgent" && item.priority !== "URGENT") return false;
    if (!search) return true;
    // Searches the text as the user sees it, in their language and with the child's name, not the
    // stored text.
    const { title, body } = showNotification(call, item);
    return foldSearchText(`${title} ${body}`).includes(search);
  };
}

/**
 * Translates a notification into the language of the request, and puts the child's name before the
 * title.
 */
export function showNotification(
  call: Call,
  { child, isQuoted, ...item }: StoredNotification,
): NotificationItem {
  // Text written by a user is returned as it is, so it gets no child's name before the title
  // either.
  if (isQuoted) return item;
  const title = call.translate(item.title);
  // With the child "Zosia", the translated title "Nowa ocena" becomes "Zosia: nowa ocena". The
  // body may consist of parts joined by " · ", which are translated one by one, since each is a
  // text of its own.
  return {
    ...item,
    title: child ? `${child}: ${title.charAt(0).toLowerCase()}${title.slice(1)}` : title,
    body: item.body
      .split(" · ")
      .map((part) => call.translate(part))
      .join(" · "),
  };
}

function readPreferences({ store, school, user }: Call): NotificationPreferences {
  // A user who has not saved any settings gets the defaults.
  const own = preferencesIn(store).find(school.id, user.id);
  return own ? { revision: own.version, ...own.data } : defaultNotificationPreferences;
}

/**
 * Marks the user's matching notifications as read, and skips those already read so that they keep
 * their first time. The caller chooses the items: read-all goes by ids, and opening a conversation
 * goes by link.
 */
export function markRead(call: Call, matches: (item: StoredNotification) => boolean): void {
  const readAt = new Date().toISOString();
  changeNotifications(
    call,
    (item) => !item.readAt && matches(item),
    () => ({ readAt }),
  );
}

/** Marks an announcement's notification as confirmed, and so as read. */
export function markAcknowledged(call: Call, recordId: string): void {
  const readAt = new Date().toISOString();
  // Notifications that were read before are included, since reading is not the same as confirming.
  // They keep their earlier read time and gain the confirmation.
  changeNotifications(
    call,
    ({ ack }) => ack?.recordId === recordId,
    (item) => ({
      readAt: item.readAt || readAt,
      ack: { ...item.ack, recordId, acknowledged: true },
    }),
  );
}

/** Changes some of the user's notifications, and reloads the user's other screens. */
function changeNotifications(
  call: Call,
  matches: (item: StoredNotification) => boolean,
  changesTo: (item: StoredNotification) => Partial<StoredNotification>,
): void {
  const { store, school, user } = call;
  // The search covers the caller's own notifications, whatever the condition in matches, so no
  // caller of this function can change another user's items.
  const found = notificationsIn(store)
    .list(school.id, user.id)
    .filter(({ data }) => matches(data));
  for (const item of found) {
    // The changes are laid over the stored data, so fields that changesTo does not name keep their
    // values.
    notificationsIn(store).update(school.id, item, { ...item.data, ...changesTo(item.data) });
  }
  // Without this condition, a screen that marks notifications as read whenever it loads would
  // cause its own next reload.
  if (found.length) call.reloadScreens([user.id]);
}
