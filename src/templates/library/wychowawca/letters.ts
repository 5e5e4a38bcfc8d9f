/*
 * Defines the letters that go from the school to parents: warnings about grades and absence, the
 * list of predicted grades, a meeting invitation and a letter of congratulation. All but the last
 * follow one pattern: letterFields plus their own fields, then letterHeader with a title, the text
 * and a signature line. The congratulation letter addresses both parents in its own words, so it
 * spells out its fields and opening. The four letters on grades and attendance also carry a legal
 * basis, given as pairs of an act's short key and a provision. The finished array is the first
 * group that templates.ts spreads into the set.
 */
import { legalBasis } from "../legalBasis";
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
 * szkola, miejscowosc, data, uczen and klasa are listed directly just by the congratulation
 * letter, which replaces the single rodzic field with its own "rodzice"; the other letters receive
 * these five through letterFields, and naming them there again would list a field twice. przedmiot
 * belongs to the two warnings that concern one subject. nauczyciel or wychowawca is chosen to
 * match the signature constant at the end of the body: the predicted grades and the attendance
 * letter are signed by the form tutor, the others by a teacher.
 */
const { szkola, miejscowosc, data, uczen, klasa, przedmiot, nauczyciel, wychowawca } =
  commonTemplateFields;

/**
 * In the warning about missing classification the percent sign stands in the body, after
 * {{frekwencja}}, so the field is meant to hold the bare number: 52 reads as 52%. That figure is
 * attendance, while the sentence after it sets the limit in terms of absence. Attendance of 52%
 * means 48% absence, still under half; at 49% the absence is 51% and the limit is passed. The
 * attendance letter counts missed hours instead and names the period in {{okres}}. The list of
 * predicted grades has a second ::podpis line, with fixed text and no placeholder, on which a
 * parent confirms receipt.
 */
export const letters: readonly TemplateRecord[] = [
  {
    id: "informacja-przewidywana-ocena-niedostateczna",
    group: "pisma",
    title: "Informacja o przewidywanej niedostatecznej ocenie rocznej",
    description:
      "Uprzedza rodziców w terminie i formie określonych w statucie. Mówi, co trzeba uzupełnić i jak szkoła w tym pomoże.",
    audience: formTutorAudience,
    adjustToStatute: true,
    messageReady: true,
    legal: legalBasis(["UOSO", "art. 44b ust. 6 pkt 7 i ust. 10"]),
    keywords: ["zagrożenie", "jedynka", "ocena niedostateczna", "przewidywana ocena"],
    fields: [
      ...letterFields,
      przedmiot,
      templateField("wymagania", "Zakres materiału lub umiejętności do uzupełnienia", "textarea"),
      templateField("wsparcie", "Proponowane wsparcie (konsultacje, zadania)", "textarea"),
      nauczyciel,
    ],
    body: markup`
      ${letterHeader("INFORMACJA O PRZEWIDYWANEJ OCENIE NIEDOSTATECZNEJ")}
      Informuję, że przewidywaną roczną oceną Państwa dziecka ({{uczen}}, klasa {{klasa}}) z zajęć
        ({{przedmiot}}) jest ocena niedostateczna.

      ## Co wymaga uzupełnienia
      {{wymagania}}

      ## Jak możemy pomóc
      {{wsparcie}}

      Zależy mi na tym, aby dziecko miało realną szansę poprawić ocenę. Zapraszam Państwa na rozmowę,
        podczas której ustalimy plan pracy. Ocena roczna zostanie ustalona zgodnie ze statutem szkoły.

      ${teacherSignature}
    `,
  },
  {
    id: "informacja-zagrozenie-nieklasyfikowaniem",
    group: "pisma",
    title: "Informacja o zagrożeniu nieklasyfikowaniem",
    description:
      "Ostrzega, że nieobecności mogą przekroczyć połowę czasu zajęć i uniemożliwić ustalenie oceny.",
    audience: formTutorAudience,
    adjustToStatute: true,
    messageReady: true,
    legal: legalBasis(["UOSO", "art. 44k ust. 1–3"]),
    keywords: ["nieklasyfikowanie", "nieobecności", "frekwencja"],
    fields: [
      ...letterFields,
      przedmiot,
      templateField("frekwencja", "Obecność na zajęciach (%)"),
      nauczyciel,
    ],
    body: markup`
      ${letterHeader("INFORMACJA O ZAGROŻENIU NIEKLASYFIKOWANIEM")}
      Informuję, że obecność Państwa dziecka ({{uczen}}, klasa {{klasa}}) na zajęciach ({{przedmiot}})
        wynosi obecnie {{frekwencja}}%. Jeżeli nieobecności przekroczą połowę czasu przeznaczonego na
        te zajęcia w okresie klasyfikacji, może zabraknąć podstaw do ustalenia oceny.
      Uczeń nieklasyfikowany z powodu usprawiedliwionej nieobecności może zdawać egzamin
        klasyfikacyjny. Gdy nieobecność była nieusprawiedliwiona, potrzebna jest zgoda rady
        pedagogicznej.

      Proszę o kontakt. Wspólnie zaplanujemy, jak nadrobić zaległości.

      ${teacherSignature}
    `,
  },
  {
    id: "informacja-przewidywane-oceny",
    group: "pisma",
    title: "Informacja o przewidywanych rocznych ocenach klasyfikacyjnych",
    description:
      "Wykaz przewidywanych ocen z zajęć i oceny zachowania. Rodzice otrzymują go w terminie określonym w statucie.",
    audience: formTutorAudience,
    adjustToStatute: true,
    legal: legalBasis(["UOSO", "art. 44b ust. 6 pkt 6–7, ust. 8 pkt 3 i ust. 9 pkt 2"]),
    keywords: ["przewidywane oceny", "klasyfikacja", "koniec roku"],
    fields: [
      ...letterFields,
      templateField("oceny", "Przewidywane oceny (zajęcia — ocena)", "textarea"),
      templateField("zachowanie", "Przewidywana ocena zachowania"),
      wychowawca,
    ],
    body: markup`
      ${letterHeader("INFORMACJA O PRZEWIDYWANYCH OCENACH ROCZNYCH")}
      Przekazuję Państwu przewidywane roczne oceny klasyfikacyjne dziecka ({{uczen}}, klasa {{klasa}}):
      {{oceny}}
      Przewidywana roczna ocena zachowania: {{zachowanie}}.

      Warunki i tryb uzyskania ocen wyższych niż przewidywane określa statut szkoły.

      ${formTutorSignature}
      ::podpis Potwierdzam otrzymanie informacji — podpis rodzica
    `,
  },
  {
    id: "informacja-frekwencja",
    group: "pisma",
    title: "Informacja o niskiej frekwencji ucznia",
    description:
      "Podaje liczbę opuszczonych godzin i zaprasza rodziców, aby wspólnie zadbać o regularną obecność.",
    audience: formTutorAudience,
    adjustToStatute: true,
    messageReady: true,
    legal: legalBasis(["PO", "art. 40 ust. 1 pkt 2"]),
    keywords: ["frekwencja", "nieobecności", "wagary"],
    fields: [
      ...letterFields,
      templateField("okres", "Okres"),
      templateField("nieobecnosci", "Liczba godzin nieobecności (w tym nieusprawiedliwionych)"),
      wychowawca,
    ],
    body: markup`
      ${letterHeader("INFORMACJA O FREKWENCJI UCZNIA")}
      W okresie, którego dotyczy pismo ({{okres}}), Państwa dziecko ({{uczen}}, klasa {{klasa}}) często
        było nieobecne na zajęciach. Liczba opuszczonych godzin: {{nieobecnosci}}.
      Regularna obecność pomaga w nauce i w relacjach z klasą. Rodzice dziecka objętego obowiązkiem
        szkolnym są obowiązani ją zapewnić.

      Proszę o kontakt i rozmowę o przyczynach nieobecności. Chętnie pomożemy dziecku nadrobić
        zaległości.

      ${formTutorSignature}
    `,
  },
  {
    id: "zaproszenie-na-rozmowe",
    group: "pisma",
    title: "Zaproszenie rodzica na rozmowę do szkoły",
    description: "Uprzejme zaproszenie z celem spotkania i terminem, który można zmienić.",
    audience: [...formTutorAudience, "SPECIALIST", "LEADERSHIP"],
    messageReady: true,
    keywords: ["wezwanie", "spotkanie", "rozmowa"],
    fields: [
      ...letterFields,
      templateField("cel", "Cel spotkania"),
      templateField("termin", "Proponowany termin", "date"),
      templateField("godzina", "Godzina"),
      optionalTemplateField("sala", "Miejsce"),
      nauczyciel,
    ],
    body: markup`
      ${letterHeader("ZAPROSZENIE NA ROZMOWĘ")}
      Zapraszam Państwa do szkoły na rozmowę o dziecku ({{uczen}}, klasa {{klasa}}). Cel spotkania:
        {{cel}}.
      Proponowany termin: {{termin}}, godz. {{godzina}}, miejsce: {{sala}}.
      Jeśli ten termin Państwu nie odpowiada, proszę o kontakt. Ustalimy inny.

      ${teacherSignature}
    `,
  },
  {
    id: "list-gratulacyjny",
    group: "pisma",
    title: "List gratulacyjny dla rodziców",
    description: "Dziękuje rodzicom za wychowanie dziecka i gratuluje jego osiągnięć lub postawy.",
    audience: [...formTutorAudience, "LEADERSHIP"],
    messageReady: true,
    keywords: ["gratulacje", "świadectwo z paskiem", "osiągnięcia"],
    fields: [
      szkola,
      miejscowosc,
      data,
      templateField("rodzice", "Rodzice (np. Państwo …)"),
      uczen,
      klasa,
      templateField("osiagniecia", "Osiągnięcia i postawa ucznia", "textarea"),
      nauczyciel,
    ],
    body: markup`
      {{szkola}}
      >> {{miejscowosc}}, {{data}}

      # LIST GRATULACYJNY
      Szanowni {{rodzice}},
      z radością gratuluję osiągnięć Państwa dziecka ({{uczen}}, klasa {{klasa}}):
      {{osiagniecia}}

      Dziękuję za trud wychowania, wsparcie okazywane dziecku i dobrą współpracę ze szkołą. Życzę całej
        rodzinie kolejnych powodów do dumy.

      ${teacherSignature}
    `,
  },
];
