/*
 * Defines the documents prepared before a trip: the trip card, the list of pupils, the rules, the
 * programme and the letter to parents. The card, the programme and the letter start from one
 * shared list of fields and add their own, while the pupil list and the rules name a shorter set
 * themselves. Values reach the bodies through {{name}} placeholders, so renaming a field means
 * changing each body that uses it. A placeholder that gets no value prints as a dotted blank and
 * raises no error, so a misspelt name shows up only in the printed document.
 */
import { legalBasis } from "../legalBasis";
import { markup } from "../markup";
import { commonTemplateFields, optionalTemplateField, templateField } from "../templateFields";
import type { TemplateRecord } from "../templatesOf";
import { tripAudience, tripLeader } from "./tripParts";

/**
 * The school and class fields common to the whole library, used both in tripFields and directly in
 * the shorter templates.
 */
const { szkola, klasa } = commonTemplateFields;

/**
 * Asks for the purpose alone, because the templates that use it have separate date fields. The
 * rules have no date field, so they define their own "cel" whose label asks for the purpose and
 * the dates together. Both fill {{cel}}, so a template should contain one or the other and not
 * both.
 */
const tripPurpose = templateField("cel", "Cel wycieczki");

/**
 * Spread at the start of a template's fields, so these questions come before the template's own.
 * The order matters beyond the form, as missing required fields are also listed in field order.
 * Adding a field here adds the question to the card, the programme and the letter at once, and
 * each of those bodies then needs a placeholder for it or the answer is never printed.
 */
const tripFields = [
  szkola,
  tripPurpose,
  templateField("trasa", "Miejscowość docelowa lub trasa"),
  templateField("od", "Termin — od", "date"),
  templateField("do", "Termin — do", "date"),
  klasa,
  tripLeader,
];

/**
 * Table rows begin with "|", and the first row of a table becomes its header in HTML. In the card,
 * the row that starts with "Data i godzina wyjazdu" runs over two source lines: the second is
 * indented deeper, so markup joins it to the first. At equal indentation it would become a
 * separate row and the four headings would no longer stand above the four values. A heading right
 * after a table needs no blank line, because a different kind of line starts a new block. In the
 * card "opiekunowie" is the number of supervisors and "opiekunowie_lista" holds their names, so
 * the two are easy to swap.
 */
export const planning: readonly TemplateRecord[] = [
  {
    id: "karta-wycieczki",
    group: "karty",
    title: "Karta wycieczki",
    description:
      "Ułożona według wzoru z rozporządzenia. Zatwierdza ją dyrektor, a dołącza się do niej listę uczniów.",
    audience: tripAudience,
    adjustToStatute: true,
    legal: legalBasis(
      "Dyrektor wyraża zgodę na wycieczkę, zatwierdzając jej kartę, której wzór określa załącznik do rozporządzenia.",
      ["WYCIECZKI", "§ 6 ust. 1–3"],
    ),
    keywords: ["karta wycieczki", "zgoda dyrektora", "program"],
    fields: [
      ...tripFields,
      optionalTemplateField("kraj", "Nazwa kraju (wycieczka za granicą)"),
      templateField("telefon_kierownika", "Telefon kierownika wycieczki"),
      templateField("liczba", "Liczba uczniów", "number"),
      templateField("opiekunowie", "Liczba opiekunów", "number"),
      templateField("transport", "Środek transportu"),
      templateField("wyjazd", "Data i godzina wyjazdu"),
      templateField("przyjazd", "Godzina przyjazdu"),
      optionalTemplateField("dlugosc", "Długość trasy (km)"),
      templateField("program", "Szczegółowy program wycieczki", "textarea"),
      optionalTemplateField(
        "nocleg",
        "Adres miejsca noclegowego i żywieniowego oraz przystanki",
        "textarea",
      ),
      templateField("opiekunowie_lista", "Opiekunowie wycieczki (imiona i nazwiska)", "textarea"),
    ],
    body: markup`
      {{szkola}}

      # KARTA WYCIECZKI
      | Pozycja | Dane |
      | Cel wycieczki | {{cel}} |
      | Nazwa kraju (wycieczka za granicą) | {{kraj}} |
      | Termin | od {{od}} do {{do}} |
      | Numer telefonu kierownika wycieczki | {{telefon_kierownika}} |
      | Liczba uczniów | {{liczba}} |
      | Klasa | {{klasa}} |
      | Liczba opiekunów wycieczki | {{opiekunowie}} |
      | Środek transportu | {{transport}} |
      ## Program wycieczki
      | Data i godzina wyjazdu | Godzina przyjazdu | Długość trasy (km)
        | Miejscowość docelowa i trasa powrotna |
      | {{wyjazd}} | {{przyjazd}} | {{dlugosc}} | {{trasa}} |
      Szczegółowy program: {{program}}
      Adres miejsca noclegowego i żywieniowego oraz przystanki: {{nocleg}}
      ## Oświadczenie
      Zobowiązuję się do przestrzegania zasad bezpieczeństwa podczas wycieczki.
      ::podpis Kierownik wycieczki: {{kierownik}}
      ::podpis Opiekunowie wycieczki: {{opiekunowie_lista}}
      ## Zatwierdzam
      ::podpis Data i podpis dyrektora szkoły
    `,
  },
  {
    id: "lista-uczestnikow-wycieczki",
    group: "listy",
    title: "Lista uczniów biorących udział w wycieczce",
    description:
      "Załącznik do karty wycieczki: uczniowie i telefony ich rodziców. Podpisuje ją dyrektor.",
    audience: tripAudience,
    legal: legalBasis(["WYCIECZKI", "§ 6 ust. 3 i § 7 pkt 1"]),
    keywords: ["lista uczestników", "telefon rodzica"],
    fields: [szkola, tripPurpose, templateField("od", "Termin", "date"), klasa],
    body: markup`
      # LISTA UCZNIÓW BIORĄCYCH UDZIAŁ W WYCIECZCE
      {{szkola}} — {{cel}}, {{od}}, klasa {{klasa}}

      | Lp. | Imię i nazwisko ucznia | Telefon rodzica |
      | 1 | | |
      | 2 | | |
      | 3 | | |
      | 4 | | |
      | 5 | | |
      | 6 | | |
      | 7 | | |
      | 8 | | |
      | 9 | | |
      | 10 | | |

      Dyrektor nie przekazuje tej listy organom, którym przesyła kartę wycieczki za granicę.

      ::podpis Podpis dyrektora szkoły
    `,
  },
  {
    id: "regulamin-uczestnika-wycieczki",
    group: "regulaminy",
    title: "Regulamin uczestnika wycieczki",
    description:
      "Zasady zachowania i bezpieczeństwa, które kierownik omawia z uczniami, rodzicami i opiekunami.",
    audience: [...tripAudience, "STUDENT", "PARENT"],
    adjustToStatute: true,
    legal: legalBasis(["WYCIECZKI", "§ 10 pkt 1–4"]),
    keywords: ["regulamin", "zasady", "bezpieczeństwo"],
    fields: [szkola, templateField("cel", "Cel i termin wycieczki"), tripLeader],
    body: markup`
      # REGULAMIN UCZESTNIKA WYCIECZKI
      {{szkola}} — {{cel}}

      ## Uczestnik wycieczki:
      - trzyma się programu i wykonuje polecenia kierownika oraz opiekunów,
      - nie oddala się od grupy bez zgody opiekuna i punktualnie przychodzi na zbiórki,
      - w środku transportu zajmuje wyznaczone miejsce i przestrzega zasad bezpieczeństwa,
      - pilnuje swoich rzeczy, kulturalnie zachowuje się w miejscach publicznych, szanuje przyrodę
        i zabytki,
      - od razu mówi opiekunowi, gdy źle się czuje, zgubi się lub zauważy niebezpieczeństwo,
      - nie ma przy sobie i nie używa alkoholu, tytoniu, e-papierosów ani innych szkodliwych
        substancji,
      - korzysta z telefonu na zasadach, które ustala kierownik,
      - podczas ciszy nocnej pozostaje w swoim pokoju (wycieczka z noclegiem).

      ## Postanowienia końcowe
      O poważnym naruszeniu regulaminu kierownik zawiadamia rodziców i dyrektora szkoły. Konsekwencje
        określa statut szkoły.

      ::podpis Kierownik wycieczki: {{kierownik}}
    `,
  },
  {
    id: "program-wycieczki",
    group: "harmonogramy",
    title: "Program i harmonogram wycieczki",
    description:
      "Plan godzina po godzinie, z miejscami zbiórek i postojów. Do przekazania rodzicom.",
    audience: [...tripAudience, "PARENT"],
    messageReady: true,
    legal: legalBasis(["WYCIECZKI", "§ 10 pkt 1–2"]),
    keywords: ["program", "harmonogram", "plan"],
    fields: [
      ...tripFields,
      templateField("harmonogram", "Harmonogram (godzina — punkt programu)", "textarea"),
      optionalTemplateField("zabrac", "Co zabrać", "textarea"),
    ],
    body: markup`
      # PROGRAM WYCIECZKI
      {{szkola}} — klasa {{klasa}}
      Cel: {{cel}}. Trasa: {{trasa}}. Termin: od {{od}} do {{do}}. Kierownik: {{kierownik}}.

      ## Harmonogram
      {{harmonogram}}

      ## Co zabrać
      {{zabrac}}
    `,
  },
  {
    id: "informacja-dla-rodzicow-o-wycieczce",
    group: "pisma",
    title: "Informacja dla rodziców o planowanej wycieczce",
    description:
      "List z celem, trasą i kosztem wycieczki, terminem złożenia zgód i zaproszeniem na spotkanie organizacyjne.",
    audience: [...tripAudience, "PARENT"],
    messageReady: true,
    legal: legalBasis(["WYCIECZKI", "§ 8 i § 10 pkt 2"]),
    keywords: ["list do rodziców", "zgoda", "koszt"],
    fields: [
      ...tripFields,
      templateField("koszt", "Koszt i sposób wpłaty"),
      templateField("termin_zgody", "Termin złożenia zgody", "date"),
      optionalTemplateField("spotkanie", "Spotkanie organizacyjne (termin, miejsce)"),
    ],
    body: markup`
      Szanowni Państwo,
      planujemy wycieczkę klasy {{klasa}}. Cel: {{cel}}. Trasa: {{trasa}}. Termin: od {{od}} do {{do}}.
      Koszt udziału: {{koszt}}.

      Do {{termin_zgody}} proszę o pisemną zgodę na udział dziecka. Program i regulamin omówimy na
        spotkaniu organizacyjnym ({{spotkanie}}).
      Uczniowie, którzy nie jadą na wycieczkę, mają w tym czasie zajęcia w szkole.

      Z pozdrowieniami
      {{kierownik}}, kierownik wycieczki
      {{szkola}}
    `,
  },
];
