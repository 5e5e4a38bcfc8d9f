/*
 * Supplies the letters about marks and examinations: asking for an exam, announcing a resit,
 * objecting to a yearly mark, and asking for reasons, access to a marked work or a higher mark.
 * The parent letter fields come first in each list, then the fields peculiar to the letter, and
 * their keys are what the {{...}} placeholders in the body refer to. The body places them between
 * a common header and signature. Subject and justification are the two pieces reused between
 * records, so the constants above the array affect several letters at once.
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
 * These two are taken ready-made because several letters need them unchanged. The subject goes to
 * the four letters that concern a particular subject or work from it. The justification goes to
 * the classification exam and the higher mark request, in each case under the heading
 * "Uzasadnienie". The objection to a yearly mark has the same heading but fills it from its own
 * "naruszenie" field, since that letter has to name the breached rules and not give general
 * reasons. Swapping one for the other means changing the placeholder as well as the field.
 */
const { przedmiot, uzasadnienie } = commonTemplateFields;

/**
 * Optional variant for the two letters that may concern behaviour instead of a subject. When
 * "rocznej oceny klasyfikacyjnej zachowania" is chosen there is no subject to name, so the form
 * must not demand one. It keeps the key "przedmiot" so that the bodies can use the same
 * {{przedmiot}} placeholder as the other letters. A record lists either this field or the shared
 * one, never both, because two fields with one key would compete for one placeholder.
 */
const subjectIfAny = optionalTemplateField("przedmiot", "Zajęcia edukacyjne (jeśli dotyczy)");

/**
 * Options are inflected to fit the sentence around them: "Zgłaszam zastrzeżenia do {{ocena}}"
 * needs the genitive, hence "rocznej oceny", and "Nieobecność była {{nieobecnosc}}" needs
 * "usprawiedliwiona". Reword option and sentence together. The unexcused option also carries the
 * request for the council's consent, so picking it puts that request into the letter. The key
 * "ocena" is a choice of mark type in the objection but free text in the request for reasons. The
 * objection cites art. 44n in its body as well as in its legal basis, so a change of article
 * touches both places.
 */
export const grades: readonly TemplateRecord[] = [
  {
    id: "wniosek-egzamin-klasyfikacyjny",
    group: "wnioski",
    title: "Wniosek o egzamin klasyfikacyjny",
    description:
      "Dla ucznia nieklasyfikowanego z powodu nieobecności. Gdy nie były usprawiedliwione, zgodę wyraża rada pedagogiczna.",
    audience: [...applicantAudience, "TEACHER"],
    adjustToStatute: true,
    legal: legalBasis(["UOSO", "art. 44k ust. 1–3 i art. 44l"], ["OCENIANIE", "§ 15"]),
    keywords: ["nieklasyfikowany", "egzamin", "nieobecności"],
    fields: [
      ...parentLetterFields,
      przedmiot,
      selectTemplateField("nieobecnosc", "Nieobecność była", [
        "usprawiedliwiona",
        "nieusprawiedliwiona (wniosek o zgodę rady pedagogicznej)",
      ]),
      uzasadnienie,
    ],
    body: markup`
      ${applicationHeader}

      # WNIOSEK O EGZAMIN KLASYFIKACYJNY
      Proszę o przeprowadzenie egzaminu klasyfikacyjnego z zajęć: {{przedmiot}}, dla ucznia (uczennicy):
        {{uczen}}, klasa {{klasa}}. Powodem nieklasyfikowania jest nieobecność na zajęciach. Nieobecność
        była {{nieobecnosc}}.

      ## Uzasadnienie
      {{uzasadnienie}}

      Proszę o uzgodnienie terminu egzaminu z uczniem i jego rodzicami.

      ${applicantSignature}
    `,
  },
  {
    id: "deklaracja-egzamin-poprawkowy",
    group: "wnioski",
    title: "Deklaracja przystąpienia do egzaminu poprawkowego",
    description:
      "Potwierdza, że uczeń klasy IV lub starszej przystąpi do poprawki z jednych lub dwóch obowiązkowych zajęć.",
    audience: [...applicantAudience, "TEACHER"],
    adjustToStatute: true,
    legal: legalBasis(["UOSO", "art. 44m ust. 1–3"], ["OCENIANIE", "§ 16 ust. 4"]),
    keywords: ["egzamin poprawkowy", "ocena niedostateczna", "poprawka"],
    fields: [...parentLetterFields, przedmiot],
    body: markup`
      ${applicationHeader}

      # DEKLARACJA PRZYSTĄPIENIA DO EGZAMINU POPRAWKOWEGO
      Informuję, że uczeń (uczennica): {{uczen}}, klasa {{klasa}}, przystąpi do egzaminu poprawkowego
        z zajęć: {{przedmiot}}.
      Proszę o podanie terminu, który wyznaczy dyrektor szkoły, i zakresu wymagań na egzaminie.

      ${applicantSignature}
    `,
  },
  {
    id: "zastrzezenia-ocena-roczna",
    group: "wnioski",
    title: "Zastrzeżenia do rocznej oceny klasyfikacyjnej",
    description:
      "Gdy ocenę ustalono niezgodnie z przepisami. Zastrzeżenia zgłasza się od dnia ustalenia oceny, najpóźniej 2 dni robocze po zakończeniu rocznych zajęć.",
    audience: applicantAudience,
    legal: legalBasis(["UOSO", "art. 44n ust. 1, 3 i 4"], ["OCENIANIE", "§ 17"]),
    keywords: ["odwołanie od oceny", "sprawdzian", "zachowanie"],
    fields: [
      ...parentLetterFields,
      selectTemplateField("ocena", "Zastrzeżenia dotyczą", [
        "rocznej oceny klasyfikacyjnej z zajęć edukacyjnych",
        "rocznej oceny klasyfikacyjnej zachowania",
      ]),
      subjectIfAny,
      templateField(
        "naruszenie",
        "Wskazanie, które przepisy trybu ustalania oceny zostały naruszone",
        "textarea",
      ),
    ],
    body: markup`
      ${applicationHeader}

      # ZASTRZEŻENIA DO ROCZNEJ OCENY KLASYFIKACYJNEJ
      Zgłaszam zastrzeżenia do {{ocena}} ({{przedmiot}}), wystawionej uczniowi (uczennicy): {{uczen}},
        klasa {{klasa}}. Uważam, że ocenę ustalono niezgodnie z przepisami dotyczącymi trybu jej
        ustalania.

      ## Uzasadnienie
      {{naruszenie}}

      Proszę o rozpatrzenie zastrzeżeń zgodnie z art. 44n ustawy z dnia 7 września 1991 r. o systemie
        oświaty.

      ${applicantSignature}
    `,
  },
  {
    id: "wniosek-uzasadnienie-oceny",
    group: "wnioski",
    title: "Prośba o uzasadnienie ustalonej oceny",
    description:
      "Nauczyciel wyjaśnia, skąd wzięła się ocena. Sposób przekazania uzasadnienia określa statut szkoły.",
    audience: [...applicantAudience, "TEACHER", "STUDENT"],
    adjustToStatute: true,
    messageReady: true,
    legal: legalBasis(["UOSO", "art. 44e ust. 2–3"]),
    keywords: ["uzasadnienie", "ocena", "jawność ocen"],
    fields: [
      ...parentLetterFields,
      przedmiot,
      templateField("ocena", "Ocena, której dotyczy prośba"),
      optionalTemplateField("termin", "Data wystawienia oceny", "date"),
    ],
    body: markup`
      ${applicationHeader}

      # PROŚBA O UZASADNIENIE OCENY
      Proszę o uzasadnienie oceny: {{ocena}} (zajęcia: {{przedmiot}}, data: {{termin}}), wystawionej
        uczniowi (uczennicy): {{uczen}}, klasa {{klasa}}.
      Chcę się dowiedzieć, co zostało już opanowane, a nad czym trzeba jeszcze pracować.

      ${applicantSignature}
    `,
  },
  {
    id: "wniosek-wglad-do-pracy",
    group: "wnioski",
    title: "Wniosek o udostępnienie sprawdzonej pracy lub dokumentacji egzaminu",
    description:
      "Pozwala obejrzeć ocenioną pracę pisemną albo dokumentację egzaminu klasyfikacyjnego, poprawkowego lub sprawdzianu po zastrzeżeniach.",
    audience: [...applicantAudience, "TEACHER", "STUDENT"],
    adjustToStatute: true,
    messageReady: true,
    legal: legalBasis(["UOSO", "art. 44e ust. 4–5"]),
    keywords: ["wgląd", "praca klasowa", "sprawdzian"],
    fields: [
      ...parentLetterFields,
      templateField("dokument", "Praca lub dokumentacja, której dotyczy wniosek"),
      przedmiot,
    ],
    body: markup`
      ${applicationHeader}

      # WNIOSEK O UDOSTĘPNIENIE PRACY LUB DOKUMENTACJI
      Proszę o udostępnienie do wglądu: {{dokument}} (zajęcia: {{przedmiot}}). Wniosek dotyczy ucznia
        (uczennicy): {{uczen}}, klasa {{klasa}}.
      Proszę o wskazanie czasu i miejsca wglądu zgodnie z zasadami obowiązującymi w szkole.

      ${applicantSignature}
    `,
  },
  {
    id: "wniosek-wyzsza-ocena-przewidywana",
    group: "wnioski",
    title: "Wniosek o ustalenie wyższej niż przewidywana rocznej oceny",
    description:
      "Poprawa przewidywanej oceny z zajęć lub zachowania, aby na koniec roku była wyższa. Warunki i termin złożenia określa statut szkoły.",
    audience: [...applicantAudience, "TEACHER", "HOMEROOM", "STUDENT"],
    adjustToStatute: true,
    legal: legalBasis(["UOSO", "art. 44b ust. 6 pkt 6, ust. 8 pkt 3 i ust. 9 pkt 2"]),
    keywords: ["ocena przewidywana", "podwyższenie oceny"],
    fields: [
      ...parentLetterFields,
      selectTemplateField("dotyczy", "Wniosek dotyczy", [
        "rocznej oceny z zajęć edukacyjnych",
        "rocznej oceny zachowania",
      ]),
      subjectIfAny,
      templateField("przewidywana", "Ocena przewidywana"),
      templateField("oczekiwana", "Ocena, o którą uczeń się ubiega"),
      uzasadnienie,
    ],
    body: markup`
      ${applicationHeader}

      # WNIOSEK O USTALENIE WYŻSZEJ NIŻ PRZEWIDYWANA ROCZNEJ OCENY
      Proszę o umożliwienie uczniowi (uczennicy): {{uczen}}, klasa {{klasa}}, uzyskania wyższej niż
        przewidywana {{dotyczy}} ({{przedmiot}}). Ocena przewidywana: {{przewidywana}}; ocena oczekiwana:
        {{oczekiwana}}.

      ## Uzasadnienie
      {{uzasadnienie}}

      Wniosek składam w terminie i trybie określonym w statucie szkoły.

      ${applicantSignature}
    `,
  },
];
