import type { ConsultationMode } from "../../../src/journal/consultations/consultationSlot";
import type { ClassName } from "../staff";

interface DemoEvening {
  by: string;
  className: ClassName;
  /** Last week or next week, breaks aside. */
  week: "last" | "next";
  /** From 0 for Monday. */
  weekday: number;
  start: string;
  minutes: number;
  mode: ConsultationMode;
  location: string;
  /** One slot after the other: the pupil and the topic, or a free one. */
  talks: readonly (readonly [pupil: string, topic: string] | "free" | "cancelled")[];
}

/** When the teachers of the demo school talk with families; each has one evening ahead at most. */
export const consultationEvenings: readonly DemoEvening[] = [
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
