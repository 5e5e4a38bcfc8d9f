/*
 * Builds the head teacher's administrative decisions as records that pair form fields with body
 * markup. Six of the seven records put their own legal basis and ruling between `decisionStart`
 * and `decisionEnd` and take their fields from `decisionFields`. The permission for an individual
 * programme or pace of study has no reasons or appeal notice, so it lists its own fields and joins
 * `decisionHeader` and `directorSignature` itself. `${...}` parts are inserted while the module
 * loads, so the constants must stand above the array, whereas `{{...}}` is plain text at that
 * point and waits for the values of the form.
 */
import { type LegalReference, legalBasis } from "../legalBasis";
import { markup } from "../markup";
import {
  commonTemplateFields,
  optionalTemplateField,
  selectTemplateField,
  templateField,
} from "../templateFields";
import type { TemplateRecord } from "../templatesOf";
import { decisionHeader, directorAudience, directorSignature } from "./directorParts";

/**
 * These are the shared field objects themselves, not copies, so changing a property of one here
 * would also change it in the other documents that use it. To vary a field for one document,
 * create a new one with `templateField`, as the permission for an individual programme does with
 * its own `strona`. All of these except `rok` go into `decisionFields`; `rok` is added only to the
 * home education permission, whose ruling names the school year from which it applies.
 */
const { szkola, numer, miejscowosc, data, uczen, klasa, rok, uzasadnienie, dyrektor } =
  commonTemplateFields;

/**
 * Kept in a constant because the decision to remove a pupil has no application behind it and drops
 * this field with `field !== applicationDate`. That test compares object identity, not keys. If
 * `decisionFields` held a separate object with the same key and label, the filter would remove
 * nothing, and the form would ask for a date that the body never prints.
 */
const applicationDate = templateField("wniosek_z_dnia", "Data wniosku", "date");

/**
 * The fields behind the placeholders in `decisionStart` and `decisionEnd`, plus the pupil, the
 * class and the date of the application, which the rulings mention. Removing `strona`,
 * `organ_odwolawczy` or `uzasadnienie` would leave a placeholder without a field in six documents,
 * and a field added here appears in all six forms. The appeal body must be typed in the genitive,
 * since the notice reads “odwołanie do …”; the hint shows this form with “Mazowieckiego Kuratora
 * Oświaty”. The two refusals use this very array, so extend it by spreading it into a new one,
 * never by pushing to it.
 */
const decisionFields = [
  szkola,
  numer,
  miejscowosc,
  data,
  templateField(
    "strona",
    "Strona (imiona i nazwiska rodziców lub pełnoletniego ucznia, adres)",
    "textarea",
  ),
  uczen,
  klasa,
  applicationDate,
  templateField("organ_odwolawczy", "Organ odwoławczy", "text", true, {
    hint: "np. Mazowieckiego Kuratora Oświaty",
  }),
  uzasadnienie,
  dyrektor,
];

/**
 * Puts the references of the given decision first and adds the code of administrative procedure as
 * the last one, so a record names only the law specific to it. For the PE exemption, the pairs for
 * `UOSO` and `OCENIANIE` go in and `legalBasis` receives three, ending with `KPA`. The added
 * articles support the text that `decisionEnd` prints, such as the 14 days for an appeal and the
 * right to waive it. Keep the two in step, and call `legalBasis` directly for a document without
 * that notice, as the individual programme permission does.
 */
const decisionLegalBasis = (...references: LegalReference[]) =>
  legalBasis(...references, [
    "KPA",
    "art. 104 § 1, art. 107 § 1, art. 127 § 1, art. 127a i art. 129 § 2",
  ]);

/**
 * Ends with the main heading, so whatever follows it in a body becomes the first text under
 * “DECYZJA”. A document with another heading can't use it: the individual programme permission
 * repeats the header and the addressee line in order to put “ZEZWOLENIE” there. The form must have
 * a `strona` field as well as the four fields that `decisionHeader` needs.
 */
const decisionStart = markup`
  ${decisionHeader}

  >> {{strona}}

  # DECYZJA
`;

/**
 * Follows the ruling directly, and its first heading closes the ruling's section, so text placed
 * after it in a body would land below the list of recipients. The form needs `uzasadnienie`,
 * `organ_odwolawczy`, `szkola` and `dyrektor`. The school's name stands in brackets because a
 * value typed in the nominative would not fit the grammar of the sentence around it. The deeper
 * indented lines carry on the sentence above them; a line at the base indent starts a new one.
 */
const decisionEnd = markup`
  ## Uzasadnienie
  {{uzasadnienie}}

  ## Pouczenie
  Od decyzji służy stronie odwołanie do {{organ_odwolawczy}} za pośrednictwem dyrektora szkoły
    ({{szkola}}) w terminie 14 dni od dnia jej doręczenia.
  W tym terminie strona może zrzec się prawa do odwołania. Z dniem doręczenia dyrektorowi oświadczenia
    o zrzeczeniu się tego prawa przez ostatnią ze stron decyzja staje się ostateczna i prawomocna.

  ${directorSignature}

  Otrzymują:
  - strona (adresat decyzji),
  - dokumentacja szkoły (a/a).
`;

/**
 * In the six decisions the legal basis has no full stop: the sentence runs on through the `##`
 * heading into the text below, as in “po rozpatrzeniu wniosku z dnia … / zwalniam / ucznia …”.
 * Nothing may come between these parts. Options of a `select` are also pieces of a sentence, so a
 * new one must fit its grammar: with “z realizacji zajęć informatyki” the ruling reads “klasa 5a,
 * z realizacji zajęć informatyki w okresie od … do …”. The optional `cwiczenia` comes last in its
 * paragraph, after “(jeśli dotyczy)”, so the text still reads well when it is empty. Polish
 * titles, descriptions, labels, hints and options serve as keys in `english`, so change both
 * together.
 */
export const decisions: readonly TemplateRecord[] = [
  {
    id: "decyzja-zezwolenie-edukacja-domowa",
    group: "decyzje",
    title: "Decyzja zezwalająca na spełnianie obowiązku szkolnego poza szkołą",
    description:
      "Zgoda na edukację domową wydawana na wniosek rodziców, z warunkami z Prawa oświatowego i pouczeniem o odwołaniu.",
    audience: directorAudience,
    legal: decisionLegalBasis(["PO", "art. 37 ust. 1–4"]),
    keywords: ["edukacja domowa", "zezwolenie", "decyzja"],
    fields: [...decisionFields, rok],
    body: markup`
      ${decisionStart}
      Na podstawie art. 37 ust. 1–4 ustawy z dnia 14 grudnia 2016 r. – Prawo oświatowe oraz art. 104
        § 1 Kodeksu postępowania administracyjnego, po rozpatrzeniu wniosku z dnia {{wniosek_z_dnia}}

      ## zezwalam
      na spełnianie obowiązku szkolnego poza szkołą przez ucznia (uczennicę): {{uczen}}, klasa
        {{klasa}}, od roku szkolnego {{rok}}.
      Roczne oceny klasyfikacyjne uczeń uzyskuje na podstawie egzaminów klasyfikacyjnych z części
        podstawy programowej uzgodnionej na dany rok szkolny z dyrektorem szkoły. Oceny zachowania
        nie ustala się.

      ${decisionEnd}
    `,
  },
  {
    id: "decyzja-odmowa-edukacja-domowa",
    group: "decyzje",
    title: "Decyzja odmawiająca zezwolenia na spełnianie obowiązku szkolnego poza szkołą",
    description:
      "Odmowa zgody na edukację domową, na przykład gdy do wniosku nie dołączono wymaganego oświadczenia lub zobowiązania. Zawiera uzasadnienie i pouczenie o odwołaniu.",
    audience: directorAudience,
    legal: decisionLegalBasis(["PO", "art. 37 ust. 1–2"]),
    keywords: ["edukacja domowa", "odmowa", "decyzja"],
    fields: decisionFields,
    body: markup`
      ${decisionStart}
      Na podstawie art. 37 ust. 1–2 ustawy z dnia 14 grudnia 2016 r. – Prawo oświatowe oraz art. 104
        § 1 Kodeksu postępowania administracyjnego, po rozpatrzeniu wniosku z dnia
        {{wniosek_z_dnia}} dotyczącego ucznia (uczennicy): {{uczen}}, klasa {{klasa}},

      ## odmawiam
      wydania zezwolenia na spełnianie obowiązku szkolnego poza szkołą.

      ${decisionEnd}
    `,
  },
  {
    id: "decyzja-zwolnienie-wf",
    group: "decyzje",
    title: "Decyzja o zwolnieniu z zajęć wychowania fizycznego lub informatyki",
    description:
      "Rozstrzyga wniosek poparty opinią lekarza: zwalnia z określonych ćwiczeń albo z całych zajęć.",
    audience: directorAudience,
    adjustToStatute: true,
    legal: decisionLegalBasis(["UOSO", "art. 44d"], ["OCENIANIE", "§ 4 ust. 1–3"]),
    keywords: ["WF", "informatyka", "zwolnienie", "decyzja"],
    fields: [
      ...decisionFields,
      selectTemplateField("zakres", "Zakres zwolnienia", [
        "z wykonywania określonych ćwiczeń fizycznych na zajęciach wychowania fizycznego",
        "z realizacji zajęć wychowania fizycznego",
        "z realizacji zajęć informatyki",
      ]),
      templateField("od", "Od", "date"),
      templateField("do", "Do", "date"),
      optionalTemplateField(
        "cwiczenia",
        "Ćwiczenia objęte zwolnieniem (jeśli dotyczy)",
        "textarea",
      ),
    ],
    body: markup`
      ${decisionStart}
      Na podstawie art. 44d ustawy z dnia 7 września 1991 r. o systemie oświaty, § 4 ust. 1–3
        rozporządzenia Ministra Edukacji Narodowej z dnia 22 lutego 2019 r. w sprawie oceniania,
        klasyfikowania i promowania uczniów i słuchaczy w szkołach publicznych oraz art. 104 § 1
        Kodeksu postępowania administracyjnego, po rozpatrzeniu wniosku z dnia {{wniosek_z_dnia}}
        i na podstawie dołączonej do niego opinii lekarza

      ## zwalniam
      ucznia (uczennicę): {{uczen}}, klasa {{klasa}}, {{zakres}} w okresie od {{od}} do {{do}}.
      Gdy zwolnienie uniemożliwia ustalenie oceny klasyfikacyjnej, zamiast niej wpisuje się
        „zwolniony” albo „zwolniona”. Ćwiczenia objęte zwolnieniem (jeśli dotyczy): {{cwiczenia}}

      ${decisionEnd}
    `,
  },
  {
    id: "decyzja-zwolnienie-drugi-jezyk",
    group: "decyzje",
    title: "Decyzja o zwolnieniu z nauki drugiego języka obcego",
    description:
      "Zwalnia do końca etapu edukacyjnego na podstawie opinii poradni psychologiczno-pedagogicznej lub orzeczenia.",
    audience: directorAudience,
    legal: decisionLegalBasis(["OCENIANIE", "§ 6 ust. 1–2"]),
    keywords: ["język obcy", "zwolnienie", "decyzja"],
    fields: [
      ...decisionFields,
      templateField("jezyk", "Język"),
      templateField("dokument", "Opinia lub orzeczenie (numer i data)"),
    ],
    body: markup`
      ${decisionStart}
      Na podstawie § 6 ust. 1–2 rozporządzenia Ministra Edukacji Narodowej z dnia 22 lutego 2019 r.
        w sprawie oceniania, klasyfikowania i promowania uczniów i słuchaczy w szkołach publicznych
        oraz art. 104 § 1 Kodeksu postępowania administracyjnego, po rozpatrzeniu wniosku z dnia
        {{wniosek_z_dnia}} i dołączonego do niego dokumentu ({{dokument}})

      ## zwalniam
      ucznia (uczennicę): {{uczen}}, klasa {{klasa}}, z nauki drugiego języka obcego nowożytnego
        (język: {{jezyk}}) do końca etapu edukacyjnego. W dokumentacji przebiegu nauczania zamiast
        oceny klasyfikacyjnej wpisuje się „zwolniony” albo „zwolniona”.

      ${decisionEnd}
    `,
  },
  {
    id: "zezwolenie-itn-ipn",
    group: "decyzje",
    title: "Zezwolenie na indywidualny program lub tok nauki",
    description:
      "Wydawane po pozytywnych opiniach rady pedagogicznej i publicznej poradni; wyznacza nauczyciela – opiekuna.",
    audience: directorAudience,
    legal: legalBasis(["PO", "art. 115 ust. 1"], ["ITN", "§ 7"]),
    keywords: ["ITN", "IPN", "tok nauki", "opiekun"],
    fields: [
      szkola,
      numer,
      miejscowosc,
      data,
      templateField("strona", "Adresat (rodzice lub pełnoletni uczeń)", "textarea"),
      uczen,
      klasa,
      selectTemplateField("rodzaj", "Forma", [
        "indywidualny program nauki",
        "indywidualny tok nauki",
        "indywidualny program i tok nauki",
      ]),
      templateField("zajecia", "Zajęcia edukacyjne"),
      templateField("opiekun", "Nauczyciel – opiekun"),
      templateField("okres", "Okres obowiązywania"),
      dyrektor,
    ],
    body: markup`
      ${decisionHeader}

      >> {{strona}}

      # ZEZWOLENIE
      Na podstawie art. 115 ust. 1 ustawy z dnia 14 grudnia 2016 r. – Prawo oświatowe oraz § 7
        rozporządzenia Ministra Edukacji Narodowej z dnia 9 sierpnia 2017 r. w sprawie warunków
        i trybu udzielania zezwoleń na indywidualny program lub tok nauki oraz organizacji
        indywidualnego programu lub toku nauki, po uzyskaniu pozytywnych opinii rady pedagogicznej
        i publicznej poradni psychologiczno-pedagogicznej, zezwalam uczniowi (uczennicy): {{uczen}},
        klasa {{klasa}}, na {{rodzaj}} z zajęć: {{zajecia}}, na okres: {{okres}}
      Nauczyciel – opiekun ucznia: {{opiekun}}.

      ${directorSignature}
    `,
  },
  {
    id: "decyzja-odmowa-itn-ipn",
    group: "decyzje",
    title: "Decyzja odmawiająca zezwolenia na indywidualny program lub tok nauki",
    description:
      "Odmowa zezwolenia, która ma formę decyzji administracyjnej: z uzasadnieniem i pouczeniem o odwołaniu.",
    audience: directorAudience,
    legal: decisionLegalBasis(["PO", "art. 115 ust. 1"], ["ITN", "§ 7 ust. 1"]),
    keywords: ["ITN", "odmowa", "decyzja"],
    fields: decisionFields,
    body: markup`
      ${decisionStart}
      Na podstawie art. 115 ust. 1 ustawy z dnia 14 grudnia 2016 r. – Prawo oświatowe, § 7 ust. 1
        rozporządzenia Ministra Edukacji Narodowej z dnia 9 sierpnia 2017 r. w sprawie warunków
        i trybu udzielania zezwoleń na indywidualny program lub tok nauki oraz organizacji
        indywidualnego programu lub toku nauki, a także art. 104 § 1 Kodeksu postępowania
        administracyjnego, po rozpatrzeniu wniosku z dnia {{wniosek_z_dnia}} dotyczącego ucznia
        (uczennicy): {{uczen}}, klasa {{klasa}}, i po zapoznaniu się z opiniami rady pedagogicznej
        oraz publicznej poradni psychologiczno-pedagogicznej

      ## odmawiam
      udzielenia zezwolenia na indywidualny program lub tok nauki.

      ${decisionEnd}
    `,
  },
  {
    id: "decyzja-skreslenie",
    group: "decyzje",
    title: "Decyzja o skreśleniu z listy uczniów",
    description:
      "Tylko w przypadkach określonych w statucie, na podstawie uchwały rady pedagogicznej i po opinii samorządu uczniowskiego. Nie dotyczy ucznia objętego obowiązkiem szkolnym.",
    audience: directorAudience,
    adjustToStatute: true,
    legal: decisionLegalBasis(["PO", "art. 68 ust. 2–3 i art. 70 ust. 1 pkt 5"]),
    keywords: ["skreślenie", "usunięcie ze szkoły", "decyzja"],
    fields: [
      ...decisionFields.filter((field) => field !== applicationDate),
      templateField("uchwala", "Numer i data uchwały rady pedagogicznej"),
      templateField("opinia_su", "Data opinii samorządu uczniowskiego", "date"),
      templateField("statut", "Przepis statutu (przypadek skreślenia)"),
    ],
    body: markup`
      ${decisionStart}
      Na podstawie art. 68 ust. 2 ustawy z dnia 14 grudnia 2016 r. – Prawo oświatowe oraz art. 104
        § 1 Kodeksu postępowania administracyjnego, w związku ze statutem szkoły ({{szkola}},
        {{statut}}) i uchwałą rady pedagogicznej ({{uchwala}}), po zasięgnięciu opinii samorządu
        uczniowskiego z dnia {{opinia_su}}

      ## skreślam
      ucznia (uczennicę): {{uczen}}, klasa {{klasa}}, z listy uczniów szkoły ({{szkola}}).

      ${decisionEnd}
    `,
  },
];
