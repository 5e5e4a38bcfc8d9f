/*
 * Builds the records for school life outside lessons: contests, the pupil council and
 * volunteering. They follow two patterns. Forms a pupil fills in spread pupilFields and close with
 * pupilSignature, while rules and plans list szkola and rok themselves and open with the shared
 * schoolAndYear line. In both, a {{key}} in the body has to match a field of the same record,
 * including fields that arrive through a spread.
 */
import { legalBasis } from "../legalBasis";
import { markup } from "../markup";
import { commonTemplateFields, optionalTemplateField, templateField } from "../templateFields";
import type { TemplateRecord } from "../templatesOf";
import { pupilAudience, pupilFields, pupilSignature } from "./pupilParts";

/**
 * szkola and rok are listed directly by the contest rules, the election rules and the council's
 * work plan, and both carry a prefill source. rodzic is used only by the volunteering form, which
 * adds it after the pupil's own fields because its body names the parent in the consent sentence.
 * The forms that spread pupilFields don't list szkola again, although their bodies print
 * {{szkola}}.
 */
const { szkola, rok, rodzic } = commonTemplateFields;

/**
 * Shared by the election rules and the council's work plan, whose signature lines print
 * {{opiekun}}. The contest entry form uses the same key for another role, an optional field for
 * the teacher who looks after the entry. That causes no clash because the two never stand in one
 * record, but don't add this field to a record that already has an "opiekun": both would then
 * answer to the same placeholder.
 */
const councilSupervisor = templateField("opiekun", "Opiekun samorządu uczniowskiego");

/**
 * An ordinary string with double braces, not a template literal with ${...}, so nothing is filled
 * in here and both placeholders reach the body unchanged. It is inserted under the title of three
 * records, and each of them must list szkola and rok among its fields. Another placeholder added
 * here would need a matching field in all three.
 */
const schoolAndYear = "{{szkola}}, rok szkolny {{rok}}";

/**
 * Some records depend on each other's wording. The election rules ask a candidate for the support
 * of at least 5 pupils, and the candidate form has a signature table with rows numbered 1 to 5; if
 * the minimum rises to 10, the form needs ten rows as well. Both numbers are fixed text, so
 * nothing links them in code. The optional fields kategoria, opiekun and dostepnosc follow a
 * printed label, which remains on the page when the value is empty. The blank table cells and the
 * [ ] boxes have no fields behind them.
 */
export const activities: readonly TemplateRecord[] = [
  {
    id: "zgloszenie-do-konkursu",
    group: "wnioski",
    title: "Zgłoszenie ucznia do konkursu szkolnego",
    description:
      "Karta z danymi uczestnika, kategorią lub tytułem pracy i potwierdzeniem, że uczeń zna regulamin.",
    audience: pupilAudience,
    keywords: ["konkurs", "zgłoszenie", "olimpiada"],
    fields: [
      ...pupilFields,
      templateField("konkurs", "Nazwa konkursu"),
      optionalTemplateField("kategoria", "Kategoria lub tytuł pracy"),
      optionalTemplateField("opiekun", "Nauczyciel – opiekun"),
    ],
    body: markup`
      # KARTA ZGŁOSZENIA DO KONKURSU
      Konkurs: {{konkurs}}
      Uczestnik: {{uczen}}, klasa {{klasa}}, {{szkola}}
      Kategoria lub tytuł pracy: {{kategoria}}
      Nauczyciel – opiekun: {{opiekun}}
      [ ] Znam regulamin konkursu.
      [ ] Mój rodzic lub opiekun prawny zgodził się na udział w konkursie (dotyczy niepełnoletnich,
        jeżeli wymaga tego regulamin).

      {{data}}

      ${pupilSignature}
    `,
  },
  {
    id: "regulamin-konkursu-szkolnego",
    group: "regulaminy",
    title: "Regulamin konkursu szkolnego",
    description:
      "Cele, uczestnicy, przebieg, kryteria oceny, jury, nagrody i zasady publikowania wyników.",
    audience: ["TEACHER", "LEADERSHIP", "HOMEROOM"],
    adjustToStatute: true,
    legal: legalBasis(["RODO", "art. 6 ust. 1 lit. a"]),
    keywords: ["konkurs", "regulamin", "jury", "nagrody"],
    fields: [
      szkola,
      rok,
      templateField("nazwa", "Nazwa konkursu"),
      templateField("organizator", "Organizator (nauczyciel, zespół)"),
      templateField("cele", "Cele konkursu", "textarea"),
      templateField("uczestnicy", "Uczestnicy (klasy)"),
      templateField("zasady", "Przebieg i zasady (etapy, forma pracy)", "textarea"),
      templateField("termin", "Termin składania prac", "date"),
      templateField("kryteria", "Kryteria oceny", "textarea"),
      templateField("jury", "Skład jury"),
      templateField("nagrody", "Nagrody"),
      templateField("wyniki", "Termin i sposób ogłoszenia wyników"),
    ],
    body: markup`
      # REGULAMIN KONKURSU „{{nazwa}}”
      ${schoolAndYear}

      ## 1. Organizator
      {{organizator}}

      ## 2. Cele konkursu
      {{cele}}

      ## 3. Uczestnicy
      {{uczestnicy}}

      ## 4. Przebieg i zasady
      {{zasady}}
      Do {{termin}} uczestnicy składają prace samodzielne i wcześniej niepublikowane.

      ## 5. Kryteria oceny
      {{kryteria}}

      ## 6. Jury
      {{jury}}. Decyzje jury są ostateczne.

      ## 7. Nagrody
      {{nagrody}}

      ## 8. Ogłoszenie wyników
      {{wyniki}}

      ## 9. Dane osobowe i publikacja
      Imiona, nazwiska, klasy i prace laureatów publikuje się tylko za zgodą uczestnika, a jeżeli jest
        niepełnoletni – jego rodziców. Udział w konkursie oznacza akceptację regulaminu.

      ::podpis Organizator konkursu
    `,
  },
  {
    id: "regulamin-wyborow-su",
    group: "regulaminy",
    title: "Regulamin wyborów do samorządu uczniowskiego",
    description:
      "Zgłaszanie kandydatów, kampania, głosowanie i ogłoszenie wyników wyborów równych, tajnych i powszechnych.",
    audience: ["TEACHER", "LEADERSHIP", "STUDENT"],
    adjustToStatute: true,
    keywords: ["samorząd uczniowski", "wybory", "SU", "przewodniczący"],
    fields: [
      szkola,
      rok,
      templateField("zgloszenia", "Termin zgłaszania kandydatów", "date"),
      templateField("glosowanie", "Termin głosowania", "date"),
      templateField("komisja", "Szkolna komisja wyborcza (skład)", "textarea"),
      councilSupervisor,
    ],
    body: markup`
      # REGULAMIN WYBORÓW DO SAMORZĄDU UCZNIOWSKIEGO
      ${schoolAndYear}

      ## Zasady ogólne
      - Wybory są równe, tajne i powszechne. Głosować może każdy uczeń szkoły.
      - Kandydat zgłasza się sam i przedstawia poparcie co najmniej 5 uczniów.
      - Wybory przeprowadza szkolna komisja wyborcza: {{komisja}}

      ## Harmonogram
      - Kandydaci zgłaszają się do {{zgloszenia}}.
      - Kampania wyborcza przebiega kulturalnie, z szacunkiem dla innych i nikomu nie szkodzi.
      - Głosowanie odbywa się {{glosowanie}}.

      ## Głosowanie i wyniki
      Każdy uczeń oddaje jeden głos na karcie do głosowania. Komisja liczy głosy, sporządza protokół
        i ogłasza wyniki. Zasady wyborów wynikają z regulaminu samorządu uczniowskiego.

      ::podpis Opiekun samorządu uczniowskiego: {{opiekun}}
    `,
  },
  {
    id: "zgloszenie-kandydata-su",
    group: "wnioski",
    title: "Zgłoszenie kandydata do samorządu uczniowskiego",
    description:
      "Karta kandydata z krótkim programem i miejscem na podpisy osób, które go popierają.",
    audience: ["STUDENT", "TEACHER"],
    adjustToStatute: true,
    keywords: ["samorząd uczniowski", "kandydat", "wybory"],
    fields: [
      ...pupilFields,
      templateField("funkcja", "Funkcja, na którą kandyduję"),
      templateField("program", "Mój program (najważniejsze pomysły)", "textarea"),
    ],
    body: markup`
      # ZGŁOSZENIE KANDYDATA DO SAMORZĄDU UCZNIOWSKIEGO
      Kandydat: {{uczen}}, klasa {{klasa}}, {{szkola}}
      Funkcja: {{funkcja}}

      ## Mój program
      {{program}}

      ## Uczniowie popierający zgłoszenie
      | Lp. | Imię i nazwisko | Klasa | Podpis |
      | 1 | | | |
      | 2 | | | |
      | 3 | | | |
      | 4 | | | |
      | 5 | | | |

      {{data}}

      ${pupilSignature}
    `,
  },
  {
    id: "plan-pracy-samorzadu",
    group: "plany",
    title: "Plan pracy samorządu uczniowskiego",
    description: "Wydarzenia i akcje na cały rok szkolny, z terminami i osobami odpowiedzialnymi.",
    audience: ["STUDENT", "TEACHER", "LEADERSHIP"],
    adjustToStatute: true,
    keywords: ["samorząd uczniowski", "plan pracy", "akcje"],
    fields: [
      szkola,
      rok,
      templateField("cele", "Cele samorządu na rok szkolny", "textarea"),
      templateField("dzialania", "Działania (miesiąc — działanie — odpowiedzialni)", "textarea"),
      councilSupervisor,
    ],
    body: markup`
      # PLAN PRACY SAMORZĄDU UCZNIOWSKIEGO
      ${schoolAndYear}

      ## Cele
      {{cele}}

      ## Działania
      {{dzialania}}

      ::podpis Przewodniczący samorządu uczniowskiego
      ::podpis Opiekun: {{opiekun}}
    `,
  },
  {
    id: "zgloszenie-wolontariusza",
    group: "wnioski",
    title: "Zgłoszenie ucznia do szkolnego wolontariatu",
    description:
      "Uczeń pisze, w czym i kiedy chce pomagać. Za niepełnoletniego podpisuje się także rodzic.",
    audience: ["STUDENT", "PARENT", "TEACHER"],
    adjustToStatute: true,
    keywords: ["wolontariat", "pomoc", "akcja charytatywna"],
    fields: [
      ...pupilFields,
      templateField("obszary", "Czym chcę się zajmować", "textarea"),
      optionalTemplateField("dostepnosc", "Kiedy mogę pomagać"),
      rodzic,
    ],
    body: markup`
      # ZGŁOSZENIE DO SZKOLNEGO WOLONTARIATU
      Uczeń: {{uczen}}, klasa {{klasa}}, {{szkola}}
      Czym chcę się zajmować: {{obszary}}
      Kiedy mogę pomagać: {{dostepnosc}}

      Wyrażam zgodę na udział mojego dziecka w szkolnym wolontariacie pod opieką nauczycieli — {{rodzic}}

      {{data}}

      ${pupilSignature}
      ::podpis Podpis rodzica (opiekuna prawnego)
    `,
  },
];
