import { addDays } from "../../src/core/time/dates";
import type { DemoContext } from "./demoContext";
import { schoolDaysBefore } from "./schoolDays";

export const demoTrips = {
  railway: "Muzeum Kolei w Miłogrodzie",
  toys: "Wycieczka do Muzeum Zabawek",
  mountains: "Dwa dni w górach z wizytą w obserwatorium",
};

/**
 * Adds a past trip, one that needs consents, one that has changed, and a short walk. Their names
 * contain the month: a trip with users' decisions stays, and a new one is added in the next month.
 */
export function addTrips({ add, day, schoolDay }: DemoContext): void {
  const [railway = day(-26)] = schoolDaysBefore(day(-25), 1);
  add(
    "events",
    `muzeum-kolei:5a:${railway.slice(0, 7)}`,
    { by: "teacher", at: `${addDays(railway, -14)} 13:20`, className: "5a" },
    {
      title: demoTrips.railway,
      day: railway,
      start: "08:45",
      type: "Wycieczka",
      description:
        "Idziemy pieszo. Oglądamy stare lokomotywy i budujemy własne semafory.\n\nOpieka: Marta Poranek i Jan Gródek. Proszę o ciepłe buty, picie i drugie śniadanie.",
      location: "Muzeum Kolei, zbiórka przed szkołą",
      consentRequired: true,
      consentDeadline: addDays(railway, -2),
      returnDay: "",
      returnTime: "13:00",
      cost: 18,
      organizerPhone: "600 100 215",
    },
  );

  const toys = schoolDay(16);
  add(
    "events",
    `muzeum-zabawek:5a:${toys.slice(0, 7)}`,
    { by: "teacher", at: `${day(-3)} 12:40`, className: "5a" },
    {
      title: demoTrips.toys,
      day: toys,
      start: "08:30",
      type: "Wycieczka",
      description:
        "Jedziemy autokarem. Zwiedzamy wystawę, a na warsztatach każdy zbuduje i pomaluje własnego bączka.\n\nOpieka: Marta Poranek i Zofia Nutka. Proszę o wygodne buty, kurtkę przeciwdeszczową, picie i drugie śniadanie.",
      location: "Muzeum Zabawek, zbiórka przed szkołą",
      consentRequired: true,
      consentDeadline: addDays(toys, -5),
      returnDay: toys,
      returnTime: "14:30",
      cost: 45,
      organizerPhone: "600 100 215",
    },
  );

  const walk = schoolDay(18);
  add(
    "events",
    `spacer:4a:${walk.slice(0, 7)}`,
    { by: "urszula.paprotka", at: `${day(-6)} 11:45`, className: "4a" },
    {
      title: "Spacer tropem ptaków",
      day: walk,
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

  const mountains = schoolDay(23);
  add(
    "events",
    `gory:7b:${mountains.slice(0, 7)}`,
    { by: "daniel.mgielka", at: `${day(-17)} 15:10`, className: "7b" },
    {
      title: demoTrips.mountains,
      day: mountains,
      start: "07:45",
      type: "Wycieczka",
      description:
        "Dzień 1: łatwy szlak na polanę, obiad w schronisku, nocne obserwacje nieba przez teleskop.\nDzień 2: warsztaty o planetach i powrót autokarem.\n\nOpieka: Daniel Mgiełka, Filip Sprężynka i przewodnik. Prosimy zabrać buty za kostkę, czapkę, latarkę i legitymację. Leki oddajemy opiekunowi przed wyjazdem.",
      location: "Schronisko młodzieżowe „Pod Wielkim Wozem”",
      consentRequired: true,
      consentDeadline: addDays(mountains, -7),
      returnDay: addDays(mountains, 1),
      returnTime: "18:00",
      cost: 320.5,
      organizerPhone: "600 100 218",
    },
  );
}
