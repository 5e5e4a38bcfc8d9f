/*
 * Provides the record with which an adult pupil excuses their own absence, combining the shared
 * pupil fields with the dates and the reason.
 */
import { markup } from "../markup";
import { templateField } from "../templateFields";
import type { TemplateRecord } from "../templatesOf";
import { pupilFields } from "./pupilParts";

/**
 * The body also names {{data}}, {{klasa}}, {{szkola}} and {{uczen}}, which the three fields added
 * here don't supply; they depend on pupilFields. Removing one of those keys there would leave a
 * placeholder without a field.
 */
export const absences: readonly TemplateRecord[] = [
  {
    id: "usprawiedliwienie-pelnoletni-uczen",
    group: "usprawiedliwienia",
    title: "Usprawiedliwienie nieobecności przez pełnoletniego ucznia",
    description:
      "Dla ucznia, który ma ukończone 18 lat i sam usprawiedliwia nieobecność, jeżeli pozwala na to statut szkoły.",
    audience: ["STUDENT", "HOMEROOM"],
    adjustToStatute: true,
    messageReady: true,
    keywords: ["pełnoletni", "nieobecność", "usprawiedliwienie"],
    fields: [
      ...pupilFields,
      templateField("od", "Nieobecność od", "date"),
      templateField("do", "Nieobecność do", "date"),
      templateField("przyczyna", "Przyczyna"),
    ],
    body: markup`
      >> {{data}}

      >> Wychowawca klasy {{klasa}}
      >> {{szkola}}

      # USPRAWIEDLIWIENIE NIEOBECNOŚCI
      Jako osoba pełnoletnia proszę o usprawiedliwienie mojej nieobecności od {{od}} do {{do}}
        (przyczyna: {{przyczyna}}).
      Zobowiązuję się uzupełnić materiał z tego okresu.

      ::podpis {{uczen}}
    `,
  },
];
