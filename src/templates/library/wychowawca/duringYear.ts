/*
 * Defines four document templates that a form tutor needs in the course of the school year: an
 * award request to the head teacher, a penalty notice, a schedule of meetings and an incident
 * letter. Each record pairs a list of fields with a body whose {{name}} placeholders refer to
 * those fields. The two letters to parents take their opening, field list and signature from
 * formTutorParts, while the request and the schedule write their own heading. Inserts in ${...}
 * are resolved once, when the module loads; the {{name}} markers stay in the text as placeholders.
 * templates.ts spreads the array into the full set.
 */
import { markup } from "../markup";
import { commonTemplateFields, optionalTemplateField, templateField } from "../templateFields";
import type { TemplateRecord } from "../templatesOf";
import {
  formTutorAudience,
  formTutorSignature,
  letterFields,
  letterHeader,
  teacherSignature,
} from "./formTutorParts";

/**
 * The award request and the schedule list these shared fields one by one; the two letters get
 * school, place, date, parent, pupil and class through letterFields. The signature decides which
 * person field a record must carry: formTutorSignature contains {{wychowawca}}, so the award
 * request ends its fields with wychowawca, and teacherSignature contains {{nauczyciel}}, so both
 * letters end with nauczyciel.
 */
const { szkola, data, rok, uczen, klasa, uzasadnienie, nauczyciel, wychowawca } =
  commonTemplateFields;

/**
 * A field key and its placeholder must be changed together: templateField("kara", ...) feeds
 * {{kara}}, so renaming one alone leaves a marker with no field. Spreading formTutorAudience
 * builds a new array for each record, so adding "PARENT" to the schedule leaves the shared list as
 * it was. The schedule has no signature line and so needs no person field. Titles, descriptions
 * and field labels are also keys in english.ts, where an edit here has to be repeated exactly.
 */
export const duringYear: readonly TemplateRecord[] = [
  {
    id: "wniosek-o-nagrode-dla-ucznia",
    group: "wnioski",
    title: "Wniosek wychowawcy o nagrodę dla ucznia",
    description: "Do dyrektora szkoły, o nagrodę lub wyróżnienie przewidziane w statucie.",
    audience: [...formTutorAudience, "LEADERSHIP"],
    adjustToStatute: true,
    keywords: ["nagroda", "wyróżnienie", "pochwała dyrektora"],
    fields: [
      szkola,
      data,
      uczen,
      klasa,
      templateField("nagroda", "Rodzaj nagrody (zgodnie ze statutem)"),
      uzasadnienie,
      wychowawca,
    ],
    body: markup`
      >> {{data}}

      >> Dyrektor
      >> {{szkola}}

      # WNIOSEK O PRZYZNANIE NAGRODY
      Proszę o przyznanie uczniowi (uczennicy): {{uczen}}, klasa {{klasa}}, nagrody przewidzianej
        w statucie szkoły: {{nagroda}}.

      ## Uzasadnienie
      {{uzasadnienie}}

      ${formTutorSignature}
    `,
  },
  {
    id: "informacja-o-karze-statutowej",
    group: "pisma",
    title: "Informacja dla rodziców o zastosowaniu kary statutowej",
    description: "Podaje rodzaj kary, przepis statutu, opis zachowania i tryb odwołania.",
    audience: [...formTutorAudience, "LEADERSHIP"],
    adjustToStatute: true,
    keywords: ["upomnienie", "nagana", "kara"],
    fields: [
      ...letterFields,
      templateField("kara", "Rodzaj kary"),
      templateField("statut", "Przepis statutu"),
      templateField("opis", "Opis zachowania (fakty)", "textarea"),
      templateField("odwolanie", "Tryb odwołania według statutu", "textarea"),
      nauczyciel,
    ],
    body: markup`
      ${letterHeader("INFORMACJA O ZASTOSOWANIU KARY")}
      Informuję, że wobec Państwa dziecka ({{uczen}}, klasa {{klasa}}) zastosowano karę: {{kara}}.
        Podstawą jest statut szkoły ({{statut}}).

      ## Opis zachowania
      {{opis}}

      ## Tryb odwołania
      {{odwolanie}}

      Kara ma przede wszystkim cel wychowawczy. Zapraszam Państwa na rozmowę o tym, jak wspólnie
        wesprzeć dziecko.

      ${teacherSignature}
    `,
  },
  {
    id: "harmonogram-zebran-i-konsultacji",
    group: "harmonogramy",
    title: "Harmonogram zebrań i konsultacji z rodzicami",
    description: "Terminy spotkań na cały rok szkolny. Rodzice otrzymują go na pierwszym zebraniu.",
    audience: [...formTutorAudience, "LEADERSHIP", "PARENT"],
    adjustToStatute: true,
    messageReady: true,
    keywords: ["zebrania", "konsultacje", "dni otwarte", "terminarz"],
    fields: [
      szkola,
      rok,
      templateField("terminy", "Terminy (data — rodzaj spotkania — godzina)", "textarea"),
      optionalTemplateField("konsultacje", "Stałe godziny konsultacji nauczycieli", "textarea"),
    ],
    body: markup`
      # HARMONOGRAM ZEBRAŃ I KONSULTACJI Z RODZICAMI
      {{szkola}}, rok szkolny {{rok}}

      ## Terminy spotkań
      {{terminy}}

      ## Konsultacje indywidualne
      {{konsultacje}}

      Aktualne terminy są w kalendarzu szkoły w aplikacji.
    `,
  },
  {
    id: "informacja-po-zdarzeniu-wychowawczym",
    group: "pisma",
    title: "Informacja dla rodziców o zdarzeniu w szkole",
    description:
      "Rzeczowo opisuje zdarzenie z udziałem ucznia i działania szkoły oraz proponuje spotkanie.",
    audience: [...formTutorAudience, "SPECIALIST"],
    adjustToStatute: true,
    messageReady: true,
    keywords: ["konflikt", "zdarzenie", "zachowanie"],
    fields: [
      ...letterFields,
      templateField("zdarzenie", "Data i opis zdarzenia (fakty)", "textarea"),
      templateField("dzialania", "Działania podjęte przez szkołę", "textarea"),
      nauczyciel,
    ],
    body: markup`
      ${letterHeader("INFORMACJA O ZDARZENIU W SZKOLE")}
      Informuję o zdarzeniu, w którym brało udział Państwa dziecko ({{uczen}}, klasa {{klasa}}).

      ## Przebieg zdarzenia
      {{zdarzenie}}

      ## Działania szkoły
      {{dzialania}}

      Przekazuję Państwu fakty, bez oceniania dziecka. Proponuję rozmowę o tym, jak możemy je wspólnie
        wesprzeć.

      ${teacherSignature}
    `,
  },
];
