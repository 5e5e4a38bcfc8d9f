import { addDays } from "../../src/core/time/dates";
import type { Composer } from "./composer";
import { schoolDaysBefore } from "./schoolDays";

/** One trip behind the school, one that waits for consents, one that has changed and a short walk. */
export function addTrips({ add, day, schoolDay }: Composer): void {
  const [railway = day(-26)] = schoolDaysBefore(day(-25), 1);
  add(
    "events",
    "muzeum-kolei:5a",
    { by: "teacher", at: `${addDays(railway, -14)} 13:20`, className: "5a" },
    {
      title: "Muzeum Kolei w Miłogrodzie",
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
    "wycieczka:5a",
    { by: "teacher", at: `${day(-3)} 12:40`, className: "5a" },
    {
      title: "Wycieczka do Muzeum Zabawek",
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
    "spacer:4a",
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
    mountainTrip,
    { by: "daniel.mgielka", at: `${day(-17)} 15:10`, className: "7b" },
    {
      title: "Dwa dni w górach z wizytą w obserwatorium",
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

/** Its name among the records: it has changed since it was planned. */
export const mountainTrip = "planetarium:7b";
