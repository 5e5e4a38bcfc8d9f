import { shortDay } from "../../../src/core/time/dates";
import { toFamily, toGuardians } from "../../communication/noticeRecipients";
import type { AddressedNotice, Notice } from "../../communication/notify";
import type { Store } from "../../store/openStore";
import { currentEnrollments, withStatus } from "./clubPupils";
import type { ClubDocument, EnrollmentDocument, StoredMeeting } from "./clubStore";

type Category = Notice["category"];

function noticeOf({ id, data }: ClubDocument, title: string, category: Category, detail = "") {
  const body = [data.title, detail].filter(Boolean).join(" · ");
  return { title, body, link: `/app/clubs?open=${id}`, category };
}

/** Tells the guardians that the pupil asks to join, since they decide. */
export const noticeOfRequest = (
  store: Store,
  club: ClubDocument,
  { data }: EnrollmentDocument,
): AddressedNotice =>
  toGuardians(store, data, noticeOf(club, "Prośba o udział w zajęciach", "school"));

const enrollmentTitles = {
  ENROLLED: "Zapis na zajęcia dodatkowe",
  WAITLIST: "Miejsce na liście rezerwowej zajęć",
  MOVED_UP: "Zwolniło się miejsce na zajęciach",
  DECLINED: "Odrzucona prośba o udział w zajęciach",
  WITHDRAWN: "Wycofana prośba o udział w zajęciach",
  LEFT: "Koniec udziału w zajęciach",
};

/**
 * For the pupil and the guardians. The club's leader is notified too, unless a request to join was
 * declined or withdrawn.
 */
export function noticesOfEnrollment(
  store: Store,
  club: ClubDocument,
  { data }: EnrollmentDocument,
  event: keyof typeof enrollmentTitles,
): AddressedNotice[] {
  const title = enrollmentTitles[event];
  const family = toFamily(store, data, noticeOf(club, title, "school"));
  // A request keeps this status when it is declined or withdrawn.
  if (data.status === "REQUESTED") return family;
  const pupil = store.people.nameOf(data.studentId);
  return [...family, { to: [club.data.teacherId], ...noticeOf(club, title, "school", pupil) }];
}

const clubTitles = {
  NEW_LEADER: "Prowadzisz zajęcia dodatkowe",
  CHANGED: "Zmiana w zajęciach dodatkowych",
  CANCEL: "Odwołane zajęcia dodatkowe",
  REACTIVATE: "Wznowione zajęcia dodatkowe",
};

/**
 * For the club's leader. Also for the families of members and of pupils who wait or ask to join,
 * unless only the leader has changed.
 */
export const noticesOfClub = (
  store: Store,
  schoolId: string,
  club: ClubDocument,
  event: keyof typeof clubTitles,
): AddressedNotice[] => {
  const notice = noticeOf(club, clubTitles[event], "calendar");
  const pupils = event === "NEW_LEADER" ? [] : currentEnrollments(store, schoolId, club);
  return [
    { to: [club.data.teacherId], ...notice },
    ...pupils.flatMap(({ data }) => toFamily(store, data, notice)),
  ];
};

export function noticesOfMeeting(
  store: Store,
  schoolId: string,
  club: ClubDocument,
  { day, cancelled }: StoredMeeting,
): AddressedNotice[] {
  const title = cancelled ? "Odwołany termin zajęć" : "Termin zajęć jednak się odbędzie";
  const notice = noticeOf(club, title, "calendar", `${shortDay(day)}, ${club.data.start}`);
  const members = withStatus(currentEnrollments(store, schoolId, club), "ENROLLED");
  return [
    { to: [club.data.teacherId], ...notice },
    ...members.flatMap(({ data }) => toFamily(store, data, notice)),
  ];
}

export const noticeOfAbsence = (
  store: Store,
  club: ClubDocument,
  studentId: string,
  day: string,
): AddressedNotice =>
  toGuardians(
    store,
    { studentId },
    noticeOf(club, "Nieobecność na zajęciach dodatkowych", "journal", shortDay(day)),
  );
