import type { ConsultationMode } from "../../../src/journal/consultations/consultationSlot";
import type { DemoClassName } from "../staff";

interface DemoConsultationDay {
  /** The teacher or specialist's `key` in `demoStaff`. */
  by: string;
  className: DemoClassName;
  /** The last or next week with lessons. */
  week: "last" | "next";
  /** 0 for Monday. */
  weekday: number;
  start: string;
  /** The length of each slot. */
  minutes: number;
  mode: ConsultationMode;
  location: string;
  /** The slots in their order: a pupil with a topic, or a free or cancelled slot. */
  talks: readonly (readonly [pupil: string, topic: string] | "free" | "cancelled")[];
}

/**
 * The days on which staff talk with families. Nobody has two such days next week, since days off
 * could move both to the same date.
 */
export const consultationDays: readonly DemoConsultationDay[] = [
  {
    by: "teacher",
    className: "5a",
    week: "last",
    weekday: 2,
    start: "16:00",
    minutes: 20,
    mode: "IN_PERSON",
    location: "sala 16",
    talks: [
      ["Antoni Skowronek", "Jak ćwiczyć ułamki w domu, żeby nie kończyło się łzami"],
      ["Zofia Gwiazdka", "Lekcje po skręconym palcu"],
      "cancelled",
      ["Lena Rzeczka", "Powrót po chorobie i zaległe kartkówki"],
    ],
  },
  {
    by: "psychologist",
    className: "5a",
    week: "next",
    weekday: 0,
    start: "15:30",
    minutes: 30,
    mode: "IN_PERSON",
    location: "pokój 11",
    talks: [["Maria Borówka", "Stres przed sprawdzianami"], "free", "free"],
  },
  {
    by: "teacher",
    className: "5a",
    week: "next",
    weekday: 1,
    start: "16:00",
    minutes: 20,
    mode: "IN_PERSON",
    location: "sala 16",
    talks: [
      ["Kajetan Listek", "Konkurs matematyczny: czy to dobry moment?"],
      ["Julian Wiaterek", "Praca w grupie"],
      "free",
      ["Helena Jaskółka", "Zadania domowe zajmują nam całe popołudnie"],
      ["Łucja Brzózka", "Nowe okulary i miejsce bliżej tablicy"],
      "free",
      ["Wojciech Lipka", ""],
      "free",
    ],
  },
  {
    by: "daniel.mgielka",
    className: "7b",
    week: "next",
    weekday: 3,
    start: "17:00",
    minutes: 30,
    mode: "ONLINE",
    location: "Link przyjdzie w wiadomości godzinę przed spotkaniem",
    talks: [
      ["Alicja Skowronek", "Wyjazd w góry: alergia na orzechy"],
      "free",
      ["Gustaw Chmurka", "Angielski przed egzaminem"],
      "free",
    ],
  },
  {
    by: "joanna.wierszyk",
    className: "5a",
    week: "next",
    weekday: 4,
    start: "07:15",
    minutes: 15,
    mode: "IN_PERSON",
    location: "biblioteka",
    talks: [["Antoni Skowronek", "Głośne czytanie i lektury"], "free"],
  },
];
