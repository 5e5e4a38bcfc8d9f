/*
 * Fills the store once with a fixed list of published, pending, hidden and rejected reviews. Ages
 * in days become dates counted back from the current one, the author's record supplies the school
 * and the displayed first name, and the review filter computes the flags from the finished text.
 * The TEST settings double as the marker that this has run. The authors must be in the store
 * beforehand, because a review whose author isn't found is left out.
 */
import type { ReviewStatus, ReviewText } from "../../src/business/reviews/review";
import { firstName } from "../../src/core/text/personName";
import { addDays } from "../../src/core/time/dates";
import { findReviewFlags } from "../administration/reviews/reviewFilter";
import {
  reviewSettingsIn,
  reviewsIn,
  setNeedsModerator,
} from "../administration/reviews/storedReviews";
import type { Store } from "../store/openStore";
import { timestampOf } from "./demoContext";
import { demoFamilies } from "./families";
import { staffIdOf } from "./ids";
import { staffIdAt } from "./otherSchool";
import { demoId } from "./seeded";

/**
 * Partial makes the inherited text fields optional, such as roleLabel, which becomes empty when
 * left out. The fields declared below without a question mark must be given.
 */
interface DemoReview extends Partial<ReviewText> {
  authorId: string;
  /**
   * Counted back from the date in `now`, so 0 means today.
   */
  daysAgo: number;
  status: ReviewStatus;
  rating: number;
  title: string;
  body: string;
  /**
   * Saved with a date one day after the review, at 09:30.
   */
  reply?: string;
}

const parentId = (index: number) => demoFamilies[index]?.parent.id ?? "";
const secondarySchool = { code: "LO-MILOGROD" };

/**
 * The parent indexes go up to 20, so demoFamilies needs at least 21 families for each of them to
 * name a parent. The order of the entries has no effect on their dates.
 */
const reviews: readonly DemoReview[] = [
  {
    authorId: staffIdOf("teacher"),
    daysAgo: 41,
    status: "PUBLISHED",
    rating: 5,
    title: "Oceny wpisuję jeszcze na lekcji",
    body: "Dawniej zabierałam kartkówki do domu, a oceny trafiały do dziennika po tygodniu. Teraz cała klasa mieści się na jednym ekranie i kończę razem z dzwonkiem.",
    roleLabel: "Nauczycielka matematyki",
    reply: "Dziękujemy! O dziennik mieszczący się na jednym ekranie prosiło wielu nauczycieli.",
  },
  {
    authorId: parentId(3),
    daysAgo: 34,
    status: "PUBLISHED",
    rating: 5,
    title: "Wiem, co jest na jutro",
    body: "Zaglądam raz, wieczorem. Widzę prace domowe, sprawdziany i to, czy trzeba spakować strój na WF. Koniec z dopytywaniem na grupie rodziców.",
    roleLabel: "Mama czwartoklasistki",
  },
  {
    authorId: parentId(11),
    daysAgo: 27,
    status: "PUBLISHED",
    rating: 3,
    title: "Dobre, ale powiadomień jest za dużo",
    body: "Usprawiedliwienia i wiadomości działają świetnie. Przez pierwszy tydzień telefon dzwonił jednak przy każdej ocenie, zanim znalazłam, gdzie to wyciszyć.",
    reply:
      "To cenna uwaga. Rodzaje powiadomień można wybrać w ustawieniach powiadomień, także godziny ciszy.",
  },
  {
    authorId: staffIdOf("pedagogue"),
    daysAgo: 18,
    status: "PUBLISHED",
    rating: 4,
    title: "Spokojne narzędzie do trudnych spraw",
    body: "Notatki ze spotkań mam w jednym miejscu i wiem, kto je widzi. Przydałby się jeszcze wydruk całego półrocza.",
  },
  {
    authorId: parentId(20),
    daysAgo: 9,
    status: "PUBLISHED",
    rating: 5,
    title: "Syn sam prosi o ćwiczenia",
    body: "Dziesięć minut ułamków przed kolacją i bez kłótni. Tego się nie spodziewałem.",
  },
  {
    authorId: staffIdOf("daniel.mgielka"),
    daysAgo: 3,
    status: "PENDING",
    rating: 5,
    title: "Quizy na początek lekcji",
    body: "Klasa 7b zaczyna angielski od trzech pytań na tablicy. Opisałem, jak to robię, na www.mgielka-uczy.example.",
    roleLabel: "Anglista",
  },
  {
    authorId: parentId(7),
    daysAgo: 1,
    status: "PENDING",
    rating: 4,
    title: "Zgoda na wycieczkę w pół minuty",
    body: "Żadnych kartek na dnie plecaka. Chętnie widziałabym jeszcze przypomnienie o wpłacie.",
    roleLabel: "Mama dwójki uczniów",
  },
  {
    authorId: staffIdOf("filip.sprezynka"),
    daysAgo: 0,
    status: "PENDING",
    rating: 2,
    title: "Na boisku gubi zasięg",
    body: "Obecność sprawdzam na dworze, a tam internet znika. Muszę potem wracać do listy w pokoju nauczycielskim.",
    roleLabel: "Nauczyciel WF",
  },
  {
    authorId: staffIdOf("instructor"),
    daysAgo: 15,
    status: "HIDDEN",
    rating: 5,
    title: "Zapraszam na treningi żeglarskie",
    body: "Prowadzę zajęcia w kilku szkołach i mam jeszcze wolne miejsca na wiosnę. Zapisy: 600 100 482.",
  },
  {
    authorId: parentId(14),
    daysAgo: 6,
    status: "REJECTED",
    rating: 1,
    title: "Znowu zapomniałem hasła",
    body: "Trzeci raz w tym miesiącu. Kto wymyślił ten kretyński wymóg dziesięciu znaków?",
  },
  {
    authorId: staffIdAt(secondarySchool, 0),
    daysAgo: 2,
    status: "PENDING",
    rating: 5,
    title: "Rada pedagogiczna skończyła się przed czasem",
    body: "Zestawienia klasyfikacji były gotowe, zanim usiedliśmy do stołu. Pierwszy raz od lat rozmawialiśmy o uczniach, a nie o tabelach.",
    roleLabel: "Dyrekcja liceum",
  },
  {
    authorId: staffIdAt(secondarySchool, 3),
    daysAgo: 5,
    status: "PENDING",
    rating: 4,
    title: "Sprawdziany online bez nerwów",
    body: "Odpowiedzi zapisują się same, więc zerwane połączenie nikomu nie zabrało pracy. Brakuje mi edytora wzorów.",
  },
];

/** Adds the reviews only once, since authors and operators work on them afterwards. */
export function addReviews(store: Store, now: string): void {
  const settings = reviewSettingsIn(store);
  // These settings are saved together with the reviews, so the reviews were added before.
  if (settings.find("TEST")) return;
  // From here on a later call returns early, so a review that is added to the list above reaches
  // only stores without these settings.
  settings.save("TEST", { autoPublish: false }, 0);
  // `now` has to begin with the date, as YYYY-MM-DD.
  const today = now.slice(0, 10);
  for (const { authorId, daysAgo, status, reply, ...written } of reviews) {
    const author = store.people.user(authorId);
    if (!author) continue;
    const day = addDays(today, -daysAgo);
    const createdAt = timestampOf(`${day} 07:12`);
    // The written fields are spread last, so that a roleLabel from the list replaces the empty
    // default.
    const text = { displayName: firstName(author.name), roleLabel: "", ...written };
    // With daysAgo 41, a published review is created and published 41 days ago, and its reply is
    // dated 40 days ago. In any other state publishedAt stays empty.
    const review = {
      ...text,
      status,
      flags: findReviewFlags(text),
      publishedAt: status === "PUBLISHED" ? createdAt : "",
      changedAt: createdAt,
      reply: reply ? { text: reply, at: timestampOf(`${addDays(day, 1)} 09:30`) } : null,
    };
    // The id derives from the title, so each review needs a different one, and a new title means a
    // new id. The school is the author's own, since the list also has authors from another school.
    reviewsIn(store).add(author.schoolId, authorId, review, demoId(`review:${written.title}`));
    // Hiding a review goes together with marking its author, here the instructor, as someone who
    // needs a moderator.
    if (status === "HIDDEN") setNeedsModerator(store, authorId, true);
  }
}
