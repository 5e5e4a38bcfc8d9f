/*
 * Provides letters on everyday school matters: a duplicate card, after-school care, an opinion on
 * learning difficulties, adjusted requirements and leaving for another school. Each record is
 * plain data built once at load: shared parent fields, then its own fields, then a body whose
 * {{...}} names match the field keys. Header and signature come from common parts, so a change to
 * them reaches each letter here. The pupil and class placeholders have no field of their own in
 * these records and depend on the shared parent list.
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
 * Each of these serves a single letter here. The year belongs to the after-school care request,
 * where a place is asked for "w roku szkolnym {{rok}}", and the justification to the request for
 * an opinion on learning difficulties, where it fills the section of that name. Both are shared
 * field objects, so a label that should differ for one letter calls for a separate field with the
 * same key, not a change to the common one. Their position in a record's list is independent of
 * where the placeholder stands in the body.
 */
const { rok, uzasadnienie } = commonTemplateFields;

/**
 * Keys have meaning only inside their record, so check the body before reusing one. For adjusted
 * requirements "dokument" is the kind of paper and "numer_dokumentu" its number and date: choosing
 * "opinia lekarza" and typing "12/3" gives "Przekazuję dokument: opinia lekarza (12/3)". For
 * leaving the school, "od" is the last day of attendance, not the start of something. That letter
 * also names the current school through {{szkola}}, which its own fields do not define. Audiences
 * are extended by spreading, which makes a new array and leaves the shared applicantAudience
 * untouched for the other records.
 */
export const schoolLife: readonly TemplateRecord[] = [
  {
    id: "wniosek-duplikat-legitymacji",
    group: "wnioski",
    title: "Wniosek o wydanie duplikatu legitymacji szkolnej",
    description:
      "Po utracie lub zniszczeniu legitymacji. Potrzebne są zdjęcie i opłata równa opłacie skarbowej za poświadczenie podpisu.",
    audience: [...applicantAudience, "STUDENT"],
    legal: legalBasis(["DRUKI", "§ 61 i § 67 ust. 1–2"]),
    keywords: ["legitymacja", "duplikat", "zgubiona"],
    fields: [
      ...parentLetterFields,
      selectTemplateField("przyczyna", "Przyczyna", ["zgubienie", "kradzież", "zniszczenie"]),
      selectTemplateField(
        "mlegitymacja",
        "Czy uczeń korzysta z mLegitymacji",
        ["tak", "nie"],
        false,
      ),
    ],
    body: markup`
      ${applicationHeader}

      # WNIOSEK O WYDANIE DUPLIKATU LEGITYMACJI SZKOLNEJ
      Proszę o wydanie duplikatu legitymacji szkolnej dla ucznia (uczennicy): {{uczen}}, klasa {{klasa}}.
        Przyczyna: {{przyczyna}}.
      Uczeń korzysta z mLegitymacji: {{mlegitymacja}}.

      Dołączam aktualne zdjęcie ucznia i potwierdzenie wpłaty na rachunek wskazany przez dyrektora
        szkoły.

      ${applicantSignature}
    `,
  },
  {
    id: "wniosek-przyjecie-do-swietlicy",
    group: "wnioski",
    title: "Wniosek o przyjęcie dziecka na zajęcia świetlicowe",
    description:
      "Gdy dziecko potrzebuje opieki ze względu na godziny pracy rodziców lub dojazd do szkoły.",
    audience: [...applicantAudience, "TEACHER"],
    adjustToStatute: true,
    legal: legalBasis(["PO", "art. 105 ust. 1"]),
    keywords: ["świetlica", "opieka", "dojazd"],
    fields: [
      ...parentLetterFields,
      rok,
      selectTemplateField("powod", "Powód", [
        "czas pracy rodziców",
        "organizacja dojazdu do szkoły",
        "inne okoliczności wymagające opieki w szkole",
      ]),
      templateField("godziny", "Planowane godziny pobytu"),
      optionalTemplateField("informacje", "Informacje ważne dla wychowawcy świetlicy", "textarea"),
    ],
    body: markup`
      ${applicationHeader}

      # WNIOSEK O PRZYJĘCIE NA ZAJĘCIA ŚWIETLICOWE
      Proszę o przyjęcie mojego dziecka ({{uczen}}, klasa {{klasa}}) na zajęcia świetlicowe w roku
        szkolnym {{rok}}. Powód: {{powod}}.
      Planowane godziny pobytu: {{godziny}}.
      Informacje ważne dla wychowawcy świetlicy: {{informacje}}

      Będę przestrzegać regulaminu świetlicy. Dziecko odbiorę osobiście albo odbierze je osoba, którą
        upoważnię na piśmie.

      ${applicantSignature}
    `,
  },
  {
    id: "wniosek-opinia-trudnosci-szkola-ponadpodstawowa",
    group: "wnioski",
    title:
      "Wniosek o skierowanie do poradni w sprawie opinii o specyficznych trudnościach w uczeniu się",
    description:
      "Dla ucznia szkoły ponadpodstawowej. Dyrektor przekazuje wniosek do poradni po zasięgnięciu opinii rady pedagogicznej.",
    audience: [...applicantAudience, "SPECIALIST", "STUDENT"],
    legal: legalBasis(["OCENIANIE", "§ 3 ust. 2–3"]),
    keywords: ["dysleksja", "dysortografia", "poradnia", "opinia"],
    fields: [...parentLetterFields, uzasadnienie],
    body: markup`
      ${applicationHeader}

      # WNIOSEK O WYDANIE OPINII O SPECYFICZNYCH TRUDNOŚCIACH W UCZENIU SIĘ
      Proszę o przekazanie do poradni psychologiczno-pedagogicznej wniosku o wydanie dla ucznia
        (uczennicy): {{uczen}}, klasa {{klasa}}, opinii o specyficznych trudnościach w uczeniu się.

      ## Uzasadnienie
      {{uzasadnienie}}

      Przyjmuję do wiadomości, że dyrektor szkoły przekaże wniosek do poradni po zasięgnięciu opinii rady
        pedagogicznej i poinformuje mnie o tym.

      ${applicantSignature}
    `,
  },
  {
    id: "wniosek-dostosowanie-wymagan",
    group: "wnioski",
    title: "Wniosek o dostosowanie wymagań edukacyjnych na podstawie opinii poradni",
    description:
      "Rodzic przekazuje szkole opinię lub orzeczenie i prosi o wymagania odpowiednie do potrzeb ucznia.",
    audience: [...applicantAudience, "TEACHER", "SPECIALIST"],
    legal: legalBasis(["UOSO", "art. 44c ust. 2"], ["OCENIANIE", "§ 2"]),
    keywords: ["opinia poradni", "dostosowanie", "orzeczenie"],
    fields: [
      ...parentLetterFields,
      selectTemplateField("dokument", "Dokument", [
        "opinia poradni psychologiczno-pedagogicznej",
        "orzeczenie o potrzebie kształcenia specjalnego",
        "orzeczenie o potrzebie indywidualnego nauczania",
        "opinia lekarza",
      ]),
      templateField("numer_dokumentu", "Numer i data dokumentu"),
    ],
    body: markup`
      ${applicationHeader}

      # WNIOSEK O DOSTOSOWANIE WYMAGAŃ EDUKACYJNYCH
      Przekazuję dokument: {{dokument}} ({{numer_dokumentu}}), który dotyczy ucznia (uczennicy): {{uczen}},
        klasa {{klasa}}. Proszę o dostosowanie wymagań edukacyjnych do indywidualnych potrzeb dziecka
        zgodnie z zaleceniami zawartymi w dokumencie.
      Proszę o informację o wprowadzonych dostosowaniach i o rozmowę z wychowawcą klasy.

      Załącznik: kopia dokumentu.

      ${applicantSignature}
    `,
  },
  {
    id: "wniosek-wypisanie-ze-szkoly",
    group: "wnioski",
    title: "Wniosek o wypisanie ucznia ze szkoły (zmiana szkoły)",
    description:
      "Przepisanie do innej szkoły, na przykład po przeprowadzce. Wniosek składają rodzice na piśmie.",
    audience: applicantAudience,
    legal: legalBasis(["PO", "art. 68 ust. 4"]),
    keywords: ["przeniesienie", "zmiana szkoły", "przeprowadzka"],
    fields: [
      ...parentLetterFields,
      templateField("od", "Ostatni dzień nauki w szkole", "date"),
      templateField("nowa_szkola", "Nazwa i adres nowej szkoły"),
    ],
    body: markup`
      ${applicationHeader}

      # WNIOSEK O WYPISANIE UCZNIA ZE SZKOŁY
      Proszę o wypisanie z listy uczniów szkoły ({{szkola}}) mojego dziecka: {{uczen}}, klasa {{klasa}},
        w związku ze zmianą szkoły. Ostatni dzień nauki: {{od}}; nowa szkoła: {{nowa_szkola}}.
      Proszę o przygotowanie dokumentów dziecka dla nowej szkoły.

      Dziecko zostało przyjęte do nowej szkoły. Potwierdzenie dołączam do wniosku albo prześle je
        ta szkoła.

      ${applicantSignature}
    `,
  },
];
