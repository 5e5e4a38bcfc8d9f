/*
 * Defines five letters from a parent about a child missing school or part of it: excusing an
 * absence or a late arrival, asking for early release, announcing a longer absence and asking for
 * one lesson without exercise. Each form begins with parentLetterFields, and the texts rely on
 * that list for the child, class and school, which no record here declares itself. Four letters
 * open with letterToFormTutor; the last builds its own opening from parentLetterHeader, because it
 * is addressed to the physical education teacher. All of them end with parentSignature.
 */
import { markup } from "../markup";
import { parentLetterFields, parentLetterHeader } from "../parentLetter";
import { optionalTemplateField, selectTemplateField, templateField } from "../templateFields";
import type { TemplateRecord } from "../templatesOf";
import { letterToFormTutor, parentSignature } from "./parentParts";

/**
 * Shared by the early release and the exercise request, which both concern a single day. The late
 * arrival letter uses the same id with its own label, so {{termin}} has the same role in all three
 * texts.
 */
const day = templateField("termin", "Dzień", "date");
/**
 * A short phrase is expected, since both texts that use it supply the punctuation: one puts a full
 * stop after it, the other sets it in brackets. The late arrival letter declares a text area under
 * the same id instead, and adds nothing after the value.
 */
const reason = templateField("przyczyna", "Przyczyna");

/**
 * The excuse takes a first and a last day, so for a one-day absence the same date goes into both
 * "od" and "do". Its reason comes from a list and is followed by the optional "opis": "choroba"
 * can stand alone, while the last option announces an explanation and needs that field filled in.
 * In the early release letter the options of "odbior" are whole clauses, as in "Sposób opuszczenia
 * szkoły: dziecko odbierze rodzic". The planned absence letter only gives notice; its text
 * promises a separate excuse later, so it doesn't replace the first template.
 */
export const absences: readonly TemplateRecord[] = [
  {
    id: "usprawiedliwienie-nieobecnosci",
    group: "usprawiedliwienia",
    title: "Usprawiedliwienie nieobecności dziecka",
    description:
      "Dla jednego lub kilku dni. Termin i sposób usprawiedliwiania określa statut szkoły.",
    audience: ["PARENT", "HOMEROOM"],
    adjustToStatute: true,
    messageReady: true,
    keywords: ["nieobecność", "choroba", "zwolnienie"],
    fields: [
      ...parentLetterFields,
      templateField("od", "Nieobecność od", "date"),
      templateField("do", "Nieobecność do", "date"),
      selectTemplateField("przyczyna", "Przyczyna", [
        "choroba",
        "wizyta lekarska",
        "ważne sprawy rodzinne",
        "inna przyczyna (opisana poniżej)",
      ]),
      optionalTemplateField("opis", "Dodatkowe wyjaśnienie", "textarea"),
    ],
    body: markup`
      ${letterToFormTutor}

      # USPRAWIEDLIWIENIE NIEOBECNOŚCI
      Proszę o usprawiedliwienie nieobecności mojego dziecka ({{uczen}}, klasa {{klasa}}) od {{od}} do
        {{do}}.
      Przyczyna nieobecności: {{przyczyna}}. {{opis}}

      Dopilnuję, aby dziecko uzupełniło zaległości.

      ${parentSignature}
    `,
  },
  {
    id: "usprawiedliwienie-spoznienia",
    group: "usprawiedliwienia",
    title: "Usprawiedliwienie spóźnienia",
    description: "Wyjaśnia, dlaczego dziecko spóźniło się na pierwszą lub kolejną lekcję.",
    audience: ["PARENT", "HOMEROOM"],
    adjustToStatute: true,
    messageReady: true,
    keywords: ["spóźnienie"],
    fields: [
      ...parentLetterFields,
      templateField("termin", "Dzień spóźnienia", "date"),
      templateField("lekcja", "Lekcja (numer lub godzina)"),
      templateField("przyczyna", "Przyczyna", "textarea"),
    ],
    body: markup`
      ${letterToFormTutor}

      # USPRAWIEDLIWIENIE SPÓŹNIENIA
      Proszę o usprawiedliwienie spóźnienia mojego dziecka ({{uczen}}, klasa {{klasa}}) w dniu
        {{termin}} (lekcja: {{lekcja}}).
      Przyczyna: {{przyczyna}}

      ${parentSignature}
    `,
  },
  {
    id: "prosba-zwolnienie-z-lekcji",
    group: "usprawiedliwienia",
    title: "Prośba o zwolnienie dziecka z części zajęć",
    description:
      "Gdy dziecko musi tego dnia wyjść wcześniej. Podaje godzinę i to, kto odbierze dziecko.",
    audience: ["PARENT", "HOMEROOM"],
    adjustToStatute: true,
    messageReady: true,
    keywords: ["wcześniejsze wyjście", "wizyta u lekarza"],
    fields: [
      ...parentLetterFields,
      day,
      templateField("godzina", "Od godziny lub lekcji"),
      reason,
      selectTemplateField("odbior", "Sposób opuszczenia szkoły", [
        "dziecko odbierze rodzic",
        "dziecko odbierze osoba upoważniona na piśmie",
        "dziecko wyjdzie samodzielnie (ukończyło 7 lat)",
      ]),
    ],
    body: markup`
      ${letterToFormTutor}

      # PROŚBA O ZWOLNIENIE Z ZAJĘĆ
      Proszę o zwolnienie mojego dziecka ({{uczen}}, klasa {{klasa}}) z zajęć w dniu {{termin}} (od
        godziny lub lekcji: {{godzina}}).
      Przyczyna: {{przyczyna}}. Sposób opuszczenia szkoły: {{odbior}}.

      Od chwili zwolnienia z zajęć ponoszę odpowiedzialność za bezpieczeństwo dziecka.

      ${parentSignature}
    `,
  },
  {
    id: "informacja-planowana-nieobecnosc",
    group: "usprawiedliwienia",
    title: "Informacja o planowanej dłuższej nieobecności",
    description:
      "Zapowiada wyjazd lub leczenie w trakcie roku szkolnego, aby dziecko wiedziało, jaki materiał ma uzupełnić.",
    audience: ["PARENT", "HOMEROOM"],
    adjustToStatute: true,
    messageReady: true,
    keywords: ["wyjazd", "leczenie", "sanatorium"],
    fields: [
      ...parentLetterFields,
      templateField("od", "Od", "date"),
      templateField("do", "Do", "date"),
      templateField("przyczyna", "Przyczyna nieobecności"),
    ],
    body: markup`
      ${letterToFormTutor}

      # INFORMACJA O PLANOWANEJ NIEOBECNOŚCI
      Informuję, że od {{od}} do {{do}} moje dziecko ({{uczen}}, klasa {{klasa}}) będzie nieobecne
        w szkole ({{szkola}}). Przyczyna nieobecności: {{przyczyna}}.
      Proszę o wskazanie materiału, który dziecko powinno uzupełnić. Nieobecność usprawiedliwię zgodnie
        ze statutem szkoły.

      ${parentSignature}
    `,
  },
  {
    id: "prosba-zwolnienie-z-cwiczen-jednorazowo",
    group: "usprawiedliwienia",
    title: "Prośba o zwolnienie z ćwiczeń na lekcji wychowania fizycznego (jednorazowo)",
    description:
      "Na chwilową niedyspozycję. Dłuższe zwolnienie wymaga opinii lekarza i wniosku do dyrektora.",
    audience: ["PARENT", "TEACHER"],
    adjustToStatute: true,
    messageReady: true,
    keywords: ["WF", "w-f", "niećwiczenie"],
    fields: [...parentLetterFields, day, reason],
    body: markup`
      ${parentLetterHeader}
      >> Nauczyciel wychowania fizycznego
      >> {{szkola}}

      # PROŚBA O ZWOLNIENIE Z ĆWICZEŃ
      Proszę o zwolnienie mojego dziecka ({{uczen}}, klasa {{klasa}}) z ćwiczeń na lekcji wychowania
        fizycznego w dniu {{termin}} (przyczyna: {{przyczyna}}).
      Dziecko pozostanie na lekcji pod opieką nauczyciela.

      ${parentSignature}
    `,
  },
];
