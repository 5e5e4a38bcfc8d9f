import { isUnreadMessage } from "../src/communication/notifications/isUnreadMessage";
import type { Bootstrap, NotificationItem } from "../src/core/school/bootstrap";
import { recordKindKeys } from "../src/journal/records/recordKindKeys";
import { recordKinds } from "../src/journal/records/recordKinds";
import { personalPlan } from "./administration/commerce/orders";
import { isOwner } from "./administration/isOwner";
import { plansIn } from "./administration/planStore";
import { hasAi } from "./assistant/allowedAi";
import { notificationsOf, showNotification } from "./communication/notifications";
import type { ApiModule } from "./http/api";
import type { Call } from "./http/call";
import { lastChosen } from "./http/lastChosen";
import { type VisiblePeople, visibleTo } from "./rights";
import type { StoredClass, User } from "./store/users";

const RECENT_NOTIFICATIONS = 50;

/** What the client needs to know of the user and their school after sign-in. */
export const bootstrap: ApiModule = (api) => {
  api.get("/bootstrap", describeSchool);
};

function describeSchool(call: Call): Bootstrap {
  const { store, user, school } = call;
  const visible = visibleTo(store, user);
  const { pupils, staff, classIdsOf } = visible;
  const person = ({ id, name }: User) => ({ id, name, classIds: classIdsOf(id) });
  const students = pupils.map(person);
  const plans = plansIn(store);
  return {
    user: {
      ...person(user),
      role: user.role,
      email: user.email,
      avatar: user.profile.avatar ?? "",
      platformScope: user.profile.platformScope ?? "",
    },
    school: {
      name: school.name,
      code: school.code,
      isTest: school.isTest,
      settings: school.settings,
    },
    entitlements: {
      accountType: school.accountType,
      isOwner: isOwner(school, user),
      schoolPlan: plans.find(plans.subscriptionOf(school.id)?.planId ?? "")?.name,
      personal: personalPlan(store, user, school),
    },
    permissions: recordKindKeys.filter(
      (key) =>
        recordKinds[key].read.includes(user.role) &&
        // A learning space has nobody who answers them.
        (key !== "tickets" || school.accountType === "SCHOOL"),
    ),
    notifications: recentNotifications(call),
    classes: likelyFirst(call, visible).map(({ schoolId: _, ...schoolClass }) => ({
      ...schoolClass,
      name: classLabel(school.settings.year, schoolClass),
    })),
    students,
    children: user.role === "PARENT" ? students : [],
    childId: user.role === "PARENT" ? lastChosen(call) : undefined,
    staff: staff.map((member) => ({ ...person(member), role: member.role })),
    ai: { configured: hasAi(call) },
    version: "1.0",
  };
}

/** Forms preselect the first class, so put the class that the user most likely works with first. */
function likelyFirst(call: Call, { classes, classesThisYear }: VisiblePeople): StoredClass[] {
  const lastId = lastChosen(call);
  const likely =
    classesThisYear.find(({ id }) => id === lastId) ??
    classesThisYear.find(({ teacherId }) => teacherId === call.user.id);
  return [...(likely ? [likely] : []), ...classes.filter((entry) => entry !== likely)];
}

/** Each year has a class 5a, so classes of other years show their year. */
const classLabel = (currentYear: string, { name, year }: Pick<StoredClass, "name" | "year">) =>
  year === currentYear ? name : `${name} · ${year}`;

/**
 * The newest notifications and all older unread messages. The menu shows a mark beside "Wiadomości"
 * if this list contains an unread message.
 */
function recentNotifications(call: Call): NotificationItem[] {
  return notificationsOf(call)
    .filter(({ archivedAt }) => !archivedAt)
    .filter((item, index) => index < RECENT_NOTIFICATIONS || isUnreadMessage(item))
    .map((item) => forMenu(showNotification(call, item)));
}

/**
 * Lets notifications of messages open the messages screen, not a single conversation. The menu
 * shows its mark only if they do.
 */
const forMenu = (item: NotificationItem): NotificationItem =>
  item.category === "messages" ? { ...item, link: "/app/messages" } : item;
