import type { ConsultationMode } from "../../../src/journal/consultations/consultationSlot";
import type { ClassName } from "../staff";

interface DemoEvening {
  by: string;
  className: ClassName;
  /** Days after the Monday of this week. */
  day: number;
  start: string;
  minutes: number;
  mode: ConsultationMode;
  location: string;
  /** One slot after the other: the pupil and the topic, or a free one. */
  talks: readonly (readonly [pupil: string, topic: string] | "free" | "cancelled")[];
}

/** When the teachers of the demo school talk with families, from last week to the next. */
export const consultationEvenings: readonly DemoEvening[] = [
  {
    by: "teacher",
    className: "5a",
    day: -5,
    start: "16:00",
    minutes: 20,
    mode: "IN_PERSON",
    location: "sala 16",
    talks: [
      ["Antoni Skowronek", "Jak ćwiczyć ułamki w domu, żeby nie kończyło się łzami"],
      ["Zofia Gwiazdka", "Lekcje po skręconym palcu"],
      "free",
      ["Gaja Zorza", ""],
    ],
  },
  {
    by: "teacher",
    className: "5a",
    day: 3,
    start: "17:00",
    minutes: 20,
    mode: "IN_PERSON",
    location: "sala 16",
    talks: [["Lena Rzeczka", "Powrót po chorobie i zaległe kartkówki"], "free", "cancelled"],
  },
  {
    by: "psychologist",
    className: "5a",
    day: 7,
    start: "15:30",
    minutes: 30,
    mode: "IN_PERSON",
    location: "pokój 11",
    talks: [["Maria Borówka", "Stres przed sprawdzianami"], "free", "free"],
  },
  {
    by: "teacher",
    className: "5a",
    day: 8,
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
    day: 10,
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
    day: 11,
    start: "07:15",
    minutes: 15,
    mode: "IN_PERSON",
    location: "biblioteka",
    talks: [["Antoni Skowronek", "Głośne czytanie i lektury"], "free"],
  },
];
