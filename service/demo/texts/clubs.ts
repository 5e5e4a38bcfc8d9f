/*
 * Holds sample school clubs and the attendance notes that go with them, as constant data without
 * logic. Each club takes its descriptive fields from `ClubInput` and adds what the demo needs on
 * top, such as weeks counted from the current one and members given by name or only by number.
 * Since weeks are relative and most members are merely counted, whoever reads the list has to turn
 * them into dates and pupils.
 */
import type { ClubInput } from "../../../src/journal/clubs/clubRules";
import type { DemoClassName } from "../staff";

/**
 * The picked fields keep the types of `ClubInput`, so renaming one there fails the type check
 * here.
 */
export interface DemoClub
  extends Pick<ClubInput, "title" | "kind" | "description" | "room" | "weekday" | "start" | "end"> {
  /** The part of the club leader's e-mail address before the @. */
  leader: string;
  /** Undefined for the whole school. */
  classes?: readonly DemoClassName[];
  /**
   * Left out for one club, the extra mathematics lessons. Where it is set, `memberCount` stays at
   * or below it, for example 12 of 14 or 12 of 12.
   */
  places?: number;
  /**
   * The amount and its note come as a pair, so a club cannot have a fee without an explanation.
   */
  fee?: { amount: number; note: string };
  /** The first and last week, relative to the current one. */
  weeks?: readonly [from: number, to: number];
  /** The reason if the club is cancelled. */
  cancelled?: string;
  /** `week` is the number of weeks from the current one. */
  cancelledMeeting?: { week: number; reason: string };
  /** Includes the named members. The others are chosen at random. */
  memberCount: number;
  /**
   * With 12 members and two names, ten are left to choose. The names are plain strings, so a
   * misspelt one passes the type check.
   */
  namedMembers?: readonly string[];
  /**
   * Set for the club whose 12 members fill its 12 places, so the queue agrees with the numbers.
   */
  waitingList?: readonly string[];
  /**
   * The club with a request has 12 members for 14 places, so there is still room to accept it.
   */
  joinRequests?: readonly string[];
}

/**
 * Between them the entries cover a full club, a cancelled one, a single cancelled meeting and a
 * club that ran from 15 to 7 weeks ago. Changing a count or a range can remove one of these cases.
 */
export const clubTexts: readonly DemoClub[] = [
  {
    leader: "instructor",
    title: "Koło modelarzy i żeglarzy",
    kind: "Koło zainteresowań",
    description:
      "Budujemy modele żaglówek, uczymy się węzłów i czytamy mapy. Wiosną wypływamy na jezioro.",
    room: "21",
    weekday: 2,
    start: "14:45",
    end: "16:15",
    classes: ["7b"],
    places: 14,
    memberCount: 12,
    namedMembers: ["Maja Poziomka", "Gustaw Chmurka"],
    joinRequests: ["Alicja Skowronek"],
  },
  {
    leader: "instructor",
    title: "Szachy od zera",
    kind: "Koło zainteresowań",
    description: "Zasady, pierwsze kombinacje i dużo grania. Szachownice są na miejscu.",
    room: "12",
    weekday: 3,
    start: "13:45",
    end: "14:45",
    classes: ["4a", "5a"],
    places: 12,
    memberCount: 12,
    waitingList: ["Klara Sójka", "Antoni Skowronek", "Natan Muszelka"],
  },
  {
    leader: "teacher",
    title: "Matematyka na spokojnie",
    kind: "Zajęcia wyrównawcze",
    description: "Wracamy do tego, co sprawia trudność. Można przyjść z własnym pytaniem.",
    room: "16",
    weekday: 5,
    start: "13:00",
    end: "13:45",
    classes: ["5a"],
    memberCount: 8,
    namedMembers: ["Antoni Skowronek", "Lena Rzeczka"],
  },
  {
    leader: "filip.sprezynka",
    title: "Tenis stołowy",
    kind: "Sport",
    description: "Serwis, odbicia i mecze w parach. Rakietki są na miejscu, weź buty na zmianę.",
    room: "gimnastyczna",
    weekday: 1,
    start: "15:00",
    end: "16:30",
    classes: ["4a", "5a"],
    places: 18,
    fee: { amount: 20, note: "Składka na rakietki i piłeczki, wpłata w sekretariacie." },
    cancelledMeeting: { week: 3, reason: "Turniej szachowy w sali gimnastycznej" },
    memberCount: 13,
  },
  {
    leader: "zofia.nutka",
    title: "Chór „Echo”",
    kind: "Koło zainteresowań",
    description:
      "Śpiewamy na głosy, od kolęd po piosenki z filmów. Nie trzeba znać nut, wystarczy lubić śpiewać.",
    room: "5",
    weekday: 4,
    start: "14:30",
    end: "15:30",
    places: 30,
    memberCount: 21,
  },
  {
    leader: "olga.trybik",
    title: "Roboty i czujniki",
    kind: "Koło zainteresowań",
    description: "Składamy i programujemy małe pojazdy, które same omijają przeszkody.",
    room: "8",
    weekday: 4,
    start: "15:00",
    end: "16:30",
    classes: ["5a", "7b"],
    places: 10,
    cancelled: "Zestawy wróciły do producenta. Szukamy nowych na drugie półrocze.",
    memberCount: 7,
  },
  {
    leader: "filip.sprezynka",
    title: "Rowerowa jesień",
    kind: "Sport",
    description: "Krótkie wycieczki po okolicy, sprawny rower i przepisy, które się przydają.",
    room: "",
    weekday: 3,
    start: "15:00",
    end: "16:30",
    places: 12,
    weeks: [-15, -7],
    memberCount: 10,
    namedMembers: ["Antoni Skowronek"],
  },
];

/** Notes that club leaders write about attendance. */
export const presenceNotes = {
  LATE: ["Autobus utknął w korku", "Obiad się przedłużył", ""],
  EXCUSED: ["Konkurs biologiczny", "Wizyta u lekarza", "Zawody pływackie"],
  ABSENT: ["", "", "Choroba"],
} as const;
