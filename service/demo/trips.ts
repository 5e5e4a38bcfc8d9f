/*
 * Writes four demo trips through the context's `add`, with dates computed from the current day.
 * Each trip's day is worked out first, and its id, consent deadline and return day follow from it.
 * Creation times lie in the past, which leaves a span in which guardians' answers can fall.
 */
import { addDays } from "../../src/core/time/dates";
import type { DemoContext } from "./demoContext";
import { schoolDaysBefore } from "./schoolDays";

/**
 * These titles are also the link to the code that adds guardians' decisions, which compares them
 * for equality. A stored trip that still has an old title would no longer get any. The walk needs
 * no consent, so its title isn't here.
 */
export const tripTitles = {
  railway: "Muzeum Kolei w Miłogrodzie",
  toys: "Wycieczka do Muzeum Zabawek",
  mountains: "Dwa dni w górach z wizytą w obserwatorium",
};

/**
 * Adds a past trip, two coming trips that need consents, and a short walk. The demo data is
 * generated again each day, but a trip that parents have answered stays as it is. The ids contain
 * the month, so that the next month still gets a new trip.
 */
export function addTrips({ add, day, schoolDay }: DemoContext): void {
  // Takes the nearest school day before the one 25 days ago. The default covers an empty result.
  const [railwayDay = day(-26)] = schoolDaysBefore(day(-25), 1);
  // The first seven characters of the day are the year and month. A trip on the 20th is entered on
  // the 6th and its consents close on the 18th.
  add(
    "events",
    `muzeum-kolei:5a:${railwayDay.slice(0, 7)}`,
    { by: "teacher", at: `${addDays(railwayDay, -14)} 13:20`, className: "5a" },
    {
      title: tripTitles.railway,
      day: railwayDay,
      start: "08:45",
      type: "Wycieczka",
      description:
        "Idziemy pieszo. Oglądamy stare lokomotywy i budujemy własne semafory.\n\nOpieka: Marta Poranek i Jan Gródek. Proszę o ciepłe buty, picie i drugie śniadanie.",
      location: "Muzeum Kolei, zbiórka przed szkołą",
      consentRequired: true,
      consentDeadline: addDays(railwayDay, -2),
      returnDay: "",
      returnTime: "13:00",
      cost: 18,
      organizerPhone: "600 100 215",
    },
  );

  const toysDay = schoolDay(16);
  // The month in the id comes from the day of the trip, not from today.
  add(
    "events",
    `muzeum-zabawek:5a:${toysDay.slice(0, 7)}`,
    { by: "teacher", at: `${day(-3)} 12:40`, className: "5a" },
    {
      title: tripTitles.toys,
      day: toysDay,
      start: "08:30",
      type: "Wycieczka",
      description:
        "Jedziemy autokarem. Zwiedzamy wystawę, a na warsztatach każdy zbuduje i pomaluje własnego bączka.\n\nOpieka: Marta Poranek i Zofia Nutka. Proszę o wygodne buty, kurtkę przeciwdeszczową, picie i drugie śniadanie.",
      location: "Muzeum Zabawek, zbiórka przed szkołą",
      consentRequired: true,
      consentDeadline: addDays(toysDay, -5),
      returnDay: toysDay,
      returnTime: "14:30",
      cost: 45,
      organizerPhone: "600 100 215",
    },
  );

  const walkDay = schoolDay(18);
  add(
    "events",
    `spacer:4a:${walkDay.slice(0, 7)}`,
    { by: "urszula.paprotka", at: `${day(-6)} 11:45`, className: "4a" },
    {
      title: "Spacer tropem ptaków",
      day: walkDay,
      start: "10:45",
      type: "Wycieczka",
      description:
        "Idziemy pieszo do Parku Dębowego, liczymy ptaki i rysujemy ich ślady. Wracamy na obiad.",
      location: "Szatnia przy wejściu głównym",
      consentRequired: false,
      consentDeadline: "",
      returnDay: "",
      returnTime: "12:20",
      cost: 0,
      organizerPhone: "",
    },
  );

  const mountainsDay = schoolDay(23);
  // Start time and creation day are tied to the later change of departure: that change sets 07:15
  // and its text says half an hour earlier, and it is dated three days ago, so the trip must be
  // older than that.
  add(
    "events",
    `gory:7b:${mountainsDay.slice(0, 7)}`,
    { by: "daniel.mgielka", at: `${day(-17)} 15:10`, className: "7b" },
    {
      title: tripTitles.mountains,
      day: mountainsDay,
      start: "07:45",
      type: "Wycieczka",
      description:
        "Dzień 1: łatwy szlak na polanę, obiad w schronisku, nocne obserwacje nieba przez teleskop.\nDzień 2: warsztaty o planetach i powrót autokarem.\n\nOpieka: Daniel Mgiełka, Filip Sprężynka i przewodnik. Prosimy zabrać buty za kostkę, czapkę, latarkę i legitymację. Leki oddajemy opiekunowi przed wyjazdem.",
      location: "Schronisko młodzieżowe „Pod Wielkim Wozem”",
      consentRequired: true,
      consentDeadline: addDays(mountainsDay, -7),
      returnDay: addDays(mountainsDay, 1),
      returnTime: "18:00",
      cost: 320.5,
      organizerPhone: "600 100 218",
    },
  );
}
