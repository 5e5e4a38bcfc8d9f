/*
 * Builds the records for letters that free a pupil from lessons or state a choice about them. Each
 * record pairs a list of fields with a body, and the link between the two is the key: a field
 * created with "od" supplies the {{od}} placeholder in the text. The ${...} parts, header and
 * signature, are put in once when the module loads, while {{...}} stays in the text as a
 * placeholder. Three records carry the group "wnioski" and three "oswiadczenia", yet they share
 * this one array. The order of the array is the order in which the records are handed on.
 */
import { legalBasis } from "../legalBasis";
import { markup } from "../markup";
import { parentLetterFields } from "../parentLetter";
import {
  commonTemplateFields,
  optionalTemplateField,
  selectTemplateField,
  templateField,
} from "../templateFields";
import type { TemplateRecord } from "../templatesOf";
import { applicantAudience, applicantSignature, applicationHeader } from "./applicationParts";

/**
 * Only the health education resignation uses this shared field, for "w roku szkolnym {{rok}}". The
 * other letters here mark time differently: the two medical exemptions take a pair of dates, the
 * change of declaration takes one start date, the second language exemption is worded to last
 * until the end of the educational stage, and the religion or ethics declaration says it holds
 * until changed in writing. Adding a year to one of those means adding both this field to its list
 * and {{rok}} to its body, since neither has an effect on the letter alone.
 */
const { rok } = commonTemplateFields;

/**
 * One field object serves both medical exemptions, so a new label or type here changes both forms.
 * The key must stay "od", because both bodies contain {{od}}. The change of declaration also uses
 * the key "od" but defines its own field, as its label speaks of the day a decision takes effect,
 * not of an exemption period; a key needs to be unique only within one record. Select options are
 * worded to fit their sentence: choosing "informatyka" for "zajecia" gives "z realizacji zajęć
 * (informatyka)", and the brackets let the option stay in its basic form.
 */
const exemptFrom = templateField("od", "Okres zwolnienia od", "date");
/**
 * Closes the period opened by the field above; the two are listed together, start first, to match
 * "od {{od}} do {{do}}" in both bodies. Nothing here compares the two dates, so this list does not
 * enforce their order. In the records below, the religion or ethics declaration keeps its four
 * choices as "[ ]" lines in the body, with no field behind them, and only "wyznanie" is asked for.
 * The later change of declaration does use a select: picking "rezygnacja z lekcji etyki" yields
 * "obowiązuje nowa decyzja: rezygnacja z lekcji etyki".
 */
const exemptUntil = templateField("do", "Okres zwolnienia do", "date");

/** Applications about lessons that a pupil need not attend or can choose. */
export const exemptions: readonly TemplateRecord[] = [
  {
    id: "wniosek-zwolnienie-z-cwiczen-wf",
    group: "wnioski",
    title: "Wniosek o zwolnienie z wykonywania określonych ćwiczeń na wychowaniu fizycznym",
    description:
      "Uczeń chodzi na lekcje, ale nie wykonuje ćwiczeń wskazanych w opinii lekarza, przez czas w niej określony.",
    audience: [...applicantAudience, "TEACHER"],
    adjustToStatute: true,
    legal: legalBasis(["UOSO", "art. 44d"], ["OCENIANIE", "§ 4 ust. 1"]),
    keywords: ["WF", "w-f", "opinia lekarza", "ćwiczenia"],
    fields: [
      ...parentLetterFields,
      templateField("cwiczenia", "Ćwiczenia, których dziecko nie może wykonywać", "textarea"),
      exemptFrom,
      exemptUntil,
    ],
    body: markup`
      ${applicationHeader}

      # WNIOSEK O ZWOLNIENIE Z WYKONYWANIA OKREŚLONYCH ĆWICZEŃ FIZYCZNYCH
      Na podstawie dołączonej opinii lekarza proszę o zwolnienie ucznia (uczennicy): {{uczen}}, klasa
        {{klasa}}, z wykonywania na zajęciach wychowania fizycznego następujących ćwiczeń: {{cwiczenia}}
      Okres zwolnienia: od {{od}} do {{do}}.

      Załącznik: opinia lekarza o ograniczonych możliwościach wykonywania przez ucznia określonych
        ćwiczeń fizycznych.

      ${applicantSignature}
    `,
  },
  {
    id: "wniosek-zwolnienie-z-wf-informatyki",
    group: "wnioski",
    title: "Wniosek o zwolnienie z realizacji zajęć wychowania fizycznego lub informatyki",
    description:
      "Gdy według opinii lekarza uczeń nie może uczestniczyć w zajęciach. Jeżeli nie da się ustalić oceny, zamiast niej wpisuje się „zwolniony” lub „zwolniona”.",
    audience: [...applicantAudience, "TEACHER"],
    adjustToStatute: true,
    legal: legalBasis(["UOSO", "art. 44d"], ["OCENIANIE", "§ 4 ust. 2–3"]),
    keywords: ["WF", "informatyka", "zwolniony"],
    fields: [
      ...parentLetterFields,
      selectTemplateField("zajecia", "Zajęcia", ["wychowanie fizyczne", "informatyka"]),
      exemptFrom,
      exemptUntil,
    ],
    body: markup`
      ${applicationHeader}

      # WNIOSEK O ZWOLNIENIE Z REALIZACJI ZAJĘĆ
      Na podstawie dołączonej opinii lekarza proszę o zwolnienie ucznia (uczennicy): {{uczen}}, klasa
        {{klasa}}, z realizacji zajęć ({{zajecia}}) od {{od}} do {{do}}.

      Przyjmuję do wiadomości, że w czasie tych zajęć szkoła zapewnia uczniowi opiekę. O zwolnienie
        z obecności na pierwszej lub ostatniej lekcji w danym dniu mogę wystąpić w odrębnym wniosku,
        zgodnie ze statutem szkoły.

      Załącznik: opinia lekarza.

      ${applicantSignature}
    `,
  },
  {
    id: "wniosek-zwolnienie-drugi-jezyk",
    group: "wnioski",
    title: "Wniosek o zwolnienie z nauki drugiego języka obcego",
    description:
      "Na podstawie opinii poradni lub orzeczenia o potrzebie kształcenia specjalnego. Zwolnienie obowiązuje do końca etapu edukacyjnego.",
    audience: applicantAudience,
    legal: legalBasis(["UOSO", "art. 44d"], ["OCENIANIE", "§ 6 ust. 1–2"]),
    keywords: ["język obcy", "dysleksja", "afazja", "poradnia"],
    fields: [
      ...parentLetterFields,
      selectTemplateField("podstawa", "Dokument stanowiący podstawę", [
        "opinia poradni psychologiczno-pedagogicznej",
        "orzeczenie o potrzebie kształcenia specjalnego",
      ]),
      templateField("dokument", "Numer i data dokumentu"),
      templateField("jezyk", "Język"),
    ],
    body: markup`
      ${applicationHeader}

      # WNIOSEK O ZWOLNIENIE Z NAUKI DRUGIEGO JĘZYKA OBCEGO
      Proszę o zwolnienie ucznia (uczennicy): {{uczen}}, klasa {{klasa}}, z nauki drugiego języka obcego
        nowożytnego (język: {{jezyk}}) do końca obecnego etapu edukacyjnego.
      Potrzeba zwolnienia wynika z dokumentu: {{podstawa}} ({{dokument}}).

      Załącznik: kopia dokumentu poradni psychologiczno-pedagogicznej. Oryginał przedstawię do wglądu.

      ${applicantSignature}
    `,
  },
  {
    id: "deklaracja-religia-etyka",
    group: "oswiadczenia",
    title: "Deklaracja udziału w lekcjach religii lub etyki",
    description:
      "Pisemne życzenie rodziców, a w szkole ponadpodstawowej także ucznia. W następnych latach nie trzeba go ponawiać.",
    audience: applicantAudience,
    legal: legalBasis(
      "Oświadczenie nie musi być ponawiane w kolejnym roku szkolnym, ale może zostać zmienione.",
      ["UOSO", "art. 12 ust. 1"],
      ["RELIGIA", "§ 1 ust. 1–2"],
    ),
    keywords: ["religia", "etyka", "deklaracja"],
    fields: [
      ...parentLetterFields,
      optionalTemplateField("wyznanie", "Wyznanie (dotyczy nauki religii)"),
    ],
    body: markup`
      ${applicationHeader}

      # DEKLARACJA UDZIAŁU W LEKCJACH RELIGII LUB ETYKI
      Wyrażam życzenie, aby moje dziecko ({{uczen}}, klasa {{klasa}}) uczestniczyło w lekcjach
        zaznaczonych poniżej:
      [ ] religii — wyznanie: {{wyznanie}}
      [ ] etyki
      [ ] religii i etyki
      [ ] dziecko nie będzie uczestniczyć w lekcjach religii ani etyki

      Deklaracja obowiązuje także w następnych latach szkolnych, dopóki nie zmienię jej na piśmie.

      ${applicantSignature}
    `,
  },
  {
    id: "zmiana-deklaracji-religia-etyka",
    group: "oswiadczenia",
    title: "Zmiana deklaracji udziału w lekcjach religii lub etyki",
    description:
      "Rezygnacja, czyli zwolnienie z religii lub etyki, albo zamiana jednych zajęć na drugie od podanego dnia.",
    audience: applicantAudience,
    adjustToStatute: true,
    legal: legalBasis(["RELIGIA", "§ 1 ust. 2–3"]),
    keywords: ["rezygnacja z religii", "etyka"],
    fields: [
      ...parentLetterFields,
      templateField("od", "Zmiana obowiązuje od", "date"),
      selectTemplateField("wybor", "Nowa decyzja", [
        "rezygnacja z lekcji religii",
        "rezygnacja z lekcji etyki",
        "udział w lekcjach religii zamiast etyki",
        "udział w lekcjach etyki zamiast religii",
        "rezygnacja z lekcji religii i etyki",
      ]),
    ],
    body: markup`
      ${applicationHeader}

      # ZMIANA DEKLARACJI UDZIAŁU W LEKCJACH RELIGII LUB ETYKI
      Zmieniam wcześniejszą deklarację dotyczącą ucznia (uczennicy): {{uczen}}, klasa {{klasa}}. Od {{od}}
        obowiązuje nowa decyzja: {{wybor}}.
      Proszę o zapewnienie uczniowi opieki w czasie lekcji, w których nie uczestniczy.

      ${applicantSignature}
    `,
  },
  {
    id: "rezygnacja-edukacja-zdrowotna-zdrowie-seksualne",
    group: "oswiadczenia",
    title: "Rezygnacja z udziału w zajęciach „Edukacja zdrowotna – zdrowie seksualne”",
    description:
      "Składają ją na piśmie rodzice niepełnoletniego ucznia albo pełnoletni uczeń. Dotyczy zajęć prowadzonych od roku szkolnego 2026/2027.",
    audience: applicantAudience,
    legal: legalBasis(
      "Zajęcia nie podlegają ocenie i nie wpływają na promocję ani ukończenie szkoły.",
      ["EDUKACJA_ZDROWOTNA", "§ 5 ust. 1–3"],
    ),
    keywords: ["WDŻ", "wychowanie do życia w rodzinie", "edukacja zdrowotna", "rezygnacja"],
    fields: [...parentLetterFields, rok],
    body: markup`
      ${applicationHeader}

      # REZYGNACJA Z UDZIAŁU W ZAJĘCIACH „EDUKACJA ZDROWOTNA – ZDROWIE SEKSUALNE”
      Rezygnuję z udziału ucznia (uczennicy): {{uczen}}, klasa {{klasa}}, w zajęciach „Edukacja zdrowotna –
        zdrowie seksualne” w roku szkolnym {{rok}}.
      Przyjmuję do wiadomości, że w czasie tych zajęć szkoła zapewnia uczniowi opiekę.

      ${applicantSignature}
    `,
  },
];
