/*
 * Supplies two ready-to-fill Polish templates for grades I–III: a full descriptive assessment
 * report and a short progress message to parents. Each record pairs a list of input fields with a
 * body, and the two halves meet only through names: a field's id has to be spelled exactly like a
 * {{placeholder}} in the body. Pupil, class and teacher fields are shared with both records, while
 * assessmentKind comes from the phrase-sheet module and is used in the full report alone. The
 * finished array is plain data, which templates.ts places after the phrase sheets.
 */
import { legalBasis } from "../legalBasis";
import { markup } from "../markup";
import { commonTemplateFields, optionalTemplateField, templateField } from "../templateFields";
import type { TemplateRecord } from "../templatesOf";
import { assessmentKind } from "./assessmentPhraseSheet";

/**
 * These constants are shared field objects, so the same uczen, klasa and wychowawca objects sit in
 * both records below, and changing one in place would change both templates. The bodies don't read
 * the constants: {{uczen}} is literal text inside the template string, not a ${} interpolation.
 * Renaming a constant here therefore leaves the placeholders as they were, and the compiler won't
 * report a mismatch between the two.
 */
const { szkola, uczen, klasa, rok, wychowawca } = commonTemplateFields;

/**
 * To add or rename a section, change both its field and its place in the body. For example, the
 * field "wf" is printed by {{wf}} under the heading "Wychowanie fizyczne". Four sections of the
 * full report are optional (artystyczna, techniczna, wf, jezyk), yet their headings are fixed text
 * in the body, which holds no condition of its own. {{okres}} matches no id spelled out here;
 * assessmentKind is the entry left to supply it. Only the full report carries a legal basis, and
 * only the parent message is marked messageReady. Titles and ids are independent: changing a title
 * doesn't touch the id.
 */
export const reports: readonly TemplateRecord[] = [
  {
    id: "ocena-opisowa-pelny-szablon",
    group: "ocena-opisowa",
    title: "Śródroczna lub roczna ocena opisowa — pełny szablon",
    description:
      "Cała ocena ucznia klasy I–III na jednym druku: osiągnięcia we wszystkich obszarach edukacji, ocena zachowania i potrzeby rozwojowe.",
    audience: ["TEACHER", "HOMEROOM"],
    adjustToStatute: true,
    legal: legalBasis(["UOSO", "art. 44i ust. 1 pkt 2"], ["OCENIANIE", "§ 8 i § 11 ust. 1"]),
    keywords: ["ocena opisowa", "świadectwo klasy 1-3", "klasyfikacja"],
    fields: [
      szkola,
      uczen,
      klasa,
      rok,
      assessmentKind,
      templateField("polonistyczna", "Edukacja polonistyczna", "textarea"),
      templateField("matematyczna", "Edukacja matematyczna", "textarea"),
      templateField("przyrodnicza", "Edukacja przyrodnicza", "textarea"),
      templateField("spoleczna", "Edukacja społeczna", "textarea"),
      optionalTemplateField("artystyczna", "Edukacja plastyczna i muzyczna", "textarea"),
      optionalTemplateField("techniczna", "Edukacja techniczna i informatyczna", "textarea"),
      optionalTemplateField("wf", "Wychowanie fizyczne", "textarea"),
      optionalTemplateField("jezyk", "Język obcy nowożytny", "textarea"),
      templateField("zachowanie", "Zachowanie", "textarea"),
      templateField("potrzeby", "Potrzeby rozwojowe i edukacyjne, mocne strony", "textarea"),
      wychowawca,
    ],
    body: markup`
      # OCENA OPISOWA ({{okres}})
      Uczeń (uczennica): {{uczen}}, klasa {{klasa}}, rok szkolny {{rok}}, szkoła: {{szkola}}
      ## Edukacja polonistyczna
      {{polonistyczna}}
      ## Edukacja matematyczna
      {{matematyczna}}
      ## Edukacja przyrodnicza
      {{przyrodnicza}}
      ## Edukacja społeczna
      {{spoleczna}}
      ## Edukacja plastyczna i muzyczna
      {{artystyczna}}
      ## Edukacja techniczna i informatyczna
      {{techniczna}}
      ## Wychowanie fizyczne
      {{wf}}
      ## Język obcy nowożytny
      {{jezyk}}
      ## Zachowanie
      {{zachowanie}}
      ## Mocne strony i potrzeby rozwojowe
      {{potrzeby}}
      ::podpis Wychowawca: {{wychowawca}}
    `,
  },
  {
    id: "ocena-opisowa-informacja-dla-rodzica",
    group: "informacje",
    title: "Krótka informacja dla rodzica o postępach dziecka (klasy I–III)",
    description:
      "Życzliwa i konkretna: co dziecku wychodzi, nad czym pracuje i jak pomóc mu w domu.",
    audience: ["TEACHER", "HOMEROOM"],
    adjustToStatute: true,
    messageReady: true,
    keywords: ["informacja zwrotna", "postępy", "rodzic", "klasy 1-3"],
    fields: [
      uczen,
      klasa,
      templateField("mocne", "Co dziecku dobrze wychodzi", "textarea"),
      templateField("praca", "Nad czym teraz pracujemy", "textarea"),
      templateField("dom", "Jak można pomóc w domu", "textarea"),
      wychowawca,
    ],
    body: markup`
      Szanowni Państwo,
      chcę krótko opowiedzieć o postępach Państwa dziecka ({{uczen}}, klasa {{klasa}}).
      ## Co dziecku dobrze wychodzi
      {{mocne}}
      ## Nad czym teraz pracujemy
      {{praca}}
      ## Jak można pomóc w domu
      {{dom}}

      Z pozdrowieniami
      {{wychowawca}}
    `,
  },
];
