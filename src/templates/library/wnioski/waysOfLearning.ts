/*
 * Holds the letters asking for a different way of learning: an individual programme or course,
 * home education, and individual teaching at the pupil's state of health. Each record joins the
 * shared parent fields with its own and refers to them by key from the body. The fixed paragraphs
 * carry the statements and undertakings that the applicant signs, so they are part of the letter
 * and not hints for the form. Header and signature are inserted from the common parts when the
 * array is built.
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
 * Used by the home education letter alone, where it marks a beginning: "od roku szkolnego
 * {{rok}}". Individual teaching takes its period from the "okres" field instead, as free text,
 * because the letter repeats whatever period the certificate states and that need not be a school
 * year or a pair of dates.
 */
const { rok } = commonTemplateFields;

/**
 * Select options complete a sentence, so their case matters: "indywidualny tok nauki" gives
 * "zezwolenie na indywidualny tok nauki", and "obowiązek nauki" gives "spełniało obowiązek nauki
 * poza szkołą". The name typed for "poradnia" follows "które wydała" and is the subject of that
 * clause. The first letter fills "Uzasadnienie" from "osiagniecia", whose label asks for talents
 * and achievements, instead of the common justification field. Supervisor and home address are
 * optional, but their surrounding words are fixed text in the body. Wrapped body lines are
 * indented two spaces deeper than the line they continue; keep that pattern, since markup receives
 * the whitespace too.
 */
export const waysOfLearning: readonly TemplateRecord[] = [
  {
    id: "wniosek-itn-ipn",
    group: "wnioski",
    title: "Wniosek o zezwolenie na indywidualny program lub tok nauki",
    description:
      "Dla ucznia szczególnie uzdolnionego. Dyrektor zasięga opinii rady pedagogicznej i poradni.",
    audience: [...applicantAudience, "TEACHER"],
    legal: legalBasis(["PO", "art. 115 ust. 1 i 3"], ["ITN", "§ 4–7"]),
    keywords: ["ITN", "IPN", "uzdolniony", "tok nauki"],
    fields: [
      ...parentLetterFields,
      selectTemplateField("rodzaj", "Wnioskowana forma", [
        "indywidualny program nauki",
        "indywidualny tok nauki",
        "indywidualny program i tok nauki",
      ]),
      templateField("zajecia", "Zajęcia edukacyjne, których dotyczy wniosek"),
      templateField("osiagniecia", "Uzasadnienie: uzdolnienia i osiągnięcia ucznia", "textarea"),
      optionalTemplateField("opiekun", "Proponowany nauczyciel – opiekun"),
    ],
    body: markup`
      ${applicationHeader}

      # WNIOSEK O ZEZWOLENIE NA INDYWIDUALNY PROGRAM LUB TOK NAUKI
      Proszę o zezwolenie na {{rodzaj}} dla ucznia (uczennicy): {{uczen}}, klasa {{klasa}}. Wniosek
        dotyczy zajęć: {{zajecia}}.
      Proponowany nauczyciel – opiekun: {{opiekun}}.

      ## Uzasadnienie
      {{osiagniecia}}

      Przyjmuję do wiadomości, że dyrektor szkoły rozstrzyga po zasięgnięciu opinii rady pedagogicznej
        i publicznej poradni psychologiczno-pedagogicznej, a odmowa ma formę decyzji administracyjnej.

      ${applicantSignature}
    `,
  },
  {
    id: "wniosek-edukacja-domowa",
    group: "wnioski",
    title: "Wniosek o zezwolenie na spełnianie obowiązku szkolnego poza szkołą (edukacja domowa)",
    description:
      "Zawiera wymagane prawem oświadczenie o warunkach nauki i zobowiązanie do corocznych egzaminów klasyfikacyjnych.",
    audience: applicantAudience,
    legal: legalBasis(["PO", "art. 37 ust. 1–4 i 7"]),
    keywords: ["edukacja domowa", "nauczanie domowe", "obowiązek szkolny"],
    fields: [
      ...parentLetterFields,
      selectTemplateField("obowiazek", "Rodzaj obowiązku", [
        "obowiązek szkolny",
        "obowiązek nauki",
      ]),
      rok,
      optionalTemplateField("adres", "Adres zamieszkania dziecka"),
    ],
    body: markup`
      ${applicationHeader}

      # WNIOSEK O ZEZWOLENIE NA SPEŁNIANIE OBOWIĄZKU POZA SZKOŁĄ
      Proszę o zezwolenie, aby moje dziecko ({{uczen}}, klasa {{klasa}}, adres zamieszkania: {{adres}})
        spełniało {{obowiazek}} poza szkołą od roku szkolnego {{rok}}.

      ## Oświadczenie
      Oświadczam, że zapewnię dziecku warunki umożliwiające realizację podstawy programowej
        obowiązującej na danym etapie edukacyjnym.

      ## Zobowiązanie
      Zobowiązuję się, że w każdym roku szkolnym dziecko przystąpi do rocznych egzaminów
        klasyfikacyjnych z części podstawy programowej uzgodnionej na dany rok z dyrektorem szkoły.

      Przyjmuję do wiadomości, że dziecku nie ustala się oceny zachowania, a dziecko i rodzice mogą
        korzystać ze wsparcia szkoły na zasadach określonych w ustawie.

      ${applicantSignature}
    `,
  },
  {
    id: "wniosek-indywidualne-nauczanie",
    group: "wnioski",
    title: "Wniosek o zorganizowanie indywidualnego nauczania",
    description:
      "Dla ucznia, któremu stan zdrowia uniemożliwia lub znacznie utrudnia chodzenie do szkoły. Wymaga orzeczenia publicznej poradni.",
    audience: applicantAudience,
    legal: legalBasis(["PO", "art. 127 ust. 2"], ["INDYWIDUALNE", "§ 3"]),
    keywords: ["nauczanie indywidualne", "orzeczenie", "stan zdrowia"],
    fields: [
      ...parentLetterFields,
      templateField("orzeczenie", "Numer i data orzeczenia"),
      templateField("poradnia", "Poradnia, która wydała orzeczenie"),
      templateField("okres", "Okres wskazany w orzeczeniu"),
    ],
    body: markup`
      ${applicationHeader}

      # WNIOSEK O ZORGANIZOWANIE INDYWIDUALNEGO NAUCZANIA
      Na podstawie orzeczenia o potrzebie indywidualnego nauczania ({{orzeczenie}}), które wydała
        {{poradnia}}, proszę o zorganizowanie indywidualnego nauczania dla ucznia (uczennicy): {{uczen}},
        klasa {{klasa}}, na okres wskazany w orzeczeniu: {{okres}}
      Proszę o ustalenie miejsca i rozkładu zajęć zgodnie z zaleceniami zawartymi w orzeczeniu.

      Załącznik: orzeczenie o potrzebie indywidualnego nauczania.

      ${applicantSignature}
    `,
  },
];
