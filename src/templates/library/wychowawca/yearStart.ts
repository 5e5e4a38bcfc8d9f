/*
 * Defines the documents prepared when a school year begins: information on subject requirements,
 * information on behaviour grades, the form tutor's plan, a table of topics for form time and a
 * class agreement. Most of them are frames whose sections are filled from long text fields; the
 * topics table instead comes with its content written out and takes just the details of the class.
 * All are tied to a school, a class and a school year rather than to a day, so none has a date
 * field. The closing lines come from formTutorParts, and the array joins the other groups in
 * templates.ts.
 */
import { legalBasis } from "../legalBasis";
import { markup } from "../markup";
import {
  commonTemplateFields,
  optionalTemplateField,
  selectTemplateField,
  templateField,
} from "../templateFields";
import type { TemplateRecord } from "../templatesOf";
import { formTutorAudience, formTutorSignature, teacherSignature } from "./formTutorParts";

/**
 * szkola, rok and klasa occur in each record below. przedmiot and nauczyciel are needed by the
 * subject requirements alone, since that document concerns one subject and ends with
 * teacherSignature. The other four name the form tutor: the behaviour information through
 * formTutorSignature, the topics table in its opening line, the plan in both places, and the
 * agreement through its signature. Changing which signature a body inserts therefore means
 * changing its person field as well.
 */
const { szkola, rok, przedmiot, klasa, nauczyciel, wychowawca } = commonTemplateFields;

/**
 * The choice made in "etap" appears in the line under the heading and nowhere else; the ten
 * monthly rows, September to June, are the same for every stage, which is why the closing sentence
 * asks the tutor to adapt them. Each row has four cells, the last left empty for remarks. The
 * September and October rows run over two source lines, the second indented two spaces deeper like
 * the wrapped sentences in other bodies, so keep that indent when editing. The four option texts
 * are also keys in english.ts. The agreement ends with an extra signature line for the pupils,
 * which needs no field.
 */
export const yearStart: readonly TemplateRecord[] = [
  {
    id: "informacja-o-wymaganiach-edukacyjnych",
    group: "pisma",
    title: "Informacja o wymaganiach edukacyjnych i sposobach sprawdzania osiągnięć",
    description: "Nauczyciel przekazuje ją uczniom i rodzicom na początku roku szkolnego.",
    audience: formTutorAudience,
    adjustToStatute: true,
    messageReady: true,
    legal: legalBasis(["UOSO", "art. 44b ust. 8"]),
    keywords: ["wymagania", "PZO", "przedmiotowe zasady oceniania", "początek roku"],
    fields: [
      szkola,
      rok,
      przedmiot,
      klasa,
      templateField("wymagania", "Wymagania edukacyjne na poszczególne oceny", "textarea"),
      templateField("sprawdzanie", "Sposoby sprawdzania osiągnięć", "textarea"),
      templateField(
        "wyzsza",
        "Warunki i tryb uzyskania wyższej niż przewidywana oceny rocznej",
        "textarea",
      ),
      nauczyciel,
    ],
    body: markup`
      # INFORMACJA O WYMAGANIACH EDUKACYJNYCH
      {{szkola}} — {{przedmiot}}, klasa {{klasa}}, rok szkolny {{rok}}

      ## Wymagania edukacyjne niezbędne do uzyskania ocen
      {{wymagania}}

      ## Sposoby sprawdzania osiągnięć
      {{sprawdzanie}}

      ## Warunki i tryb uzyskania wyższej niż przewidywana rocznej oceny
      {{wyzsza}}

      ${teacherSignature}
    `,
  },
  {
    id: "informacja-o-ocenianiu-zachowania",
    group: "pisma",
    title: "Informacja wychowawcy o zasadach oceniania zachowania",
    description:
      "Na początek roku szkolnego: kryteria oceniania i droga do oceny wyższej niż przewidywana.",
    audience: formTutorAudience,
    adjustToStatute: true,
    messageReady: true,
    legal: legalBasis(["UOSO", "art. 44b ust. 9"], ["OCENIANIE", "§ 11"]),
    keywords: ["zachowanie", "kryteria", "wychowawca"],
    fields: [
      szkola,
      rok,
      klasa,
      templateField("kryteria", "Warunki i sposób oraz kryteria oceniania zachowania", "textarea"),
      templateField(
        "tryb",
        "Warunki i tryb uzyskania wyższej niż przewidywana oceny zachowania",
        "textarea",
      ),
      wychowawca,
    ],
    body: markup`
      # INFORMACJA O OCENIANIU ZACHOWANIA
      {{szkola}} — klasa {{klasa}}, rok szkolny {{rok}}

      ## Warunki, sposób i kryteria oceniania zachowania
      {{kryteria}}

      ## Warunki i tryb uzyskania wyższej niż przewidywana oceny zachowania
      {{tryb}}

      ${formTutorSignature}
    `,
  },
  {
    id: "plan-pracy-wychowawcy",
    group: "plany",
    title: "Plan pracy wychowawcy klasy",
    description:
      "Zgodny z programem wychowawczo-profilaktycznym szkoły: cele, działania, terminy i współpraca z rodzicami.",
    audience: formTutorAudience,
    adjustToStatute: true,
    legal: legalBasis(["PO", "art. 26 ust. 1–2"]),
    keywords: ["plan wychowawczy", "program wychowawczo-profilaktyczny", "cele"],
    fields: [
      szkola,
      klasa,
      rok,
      wychowawca,
      templateField("diagnoza", "Wnioski z diagnozy potrzeb klasy", "textarea"),
      templateField("cele", "Cele wychowawcze na rok szkolny", "textarea"),
      templateField("dzialania", "Działania (działanie — termin — odpowiedzialni)", "textarea"),
      templateField("rodzice", "Współpraca z rodzicami", "textarea"),
      optionalTemplateField("ewaluacja", "Sposób oceny efektów", "textarea"),
    ],
    body: markup`
      # PLAN PRACY WYCHOWAWCY KLASY {{klasa}}
      {{szkola}}, rok szkolny {{rok}}. Wychowawca: {{wychowawca}}.

      ## Wnioski z diagnozy potrzeb klasy
      {{diagnoza}}

      ## Cele wychowawcze
      {{cele}}

      ## Działania
      {{dzialania}}

      ## Współpraca z rodzicami
      {{rodzice}}

      ## Ocena efektów
      {{ewaluacja}}

      ${formTutorSignature}
    `,
  },
  {
    id: "tematyka-godzin-wychowawczych",
    group: "plany",
    title: "Tematyka godzin wychowawczych na rok szkolny",
    description:
      "Propozycje tematów i celów na każdy miesiąc, do dopasowania do etapu edukacyjnego i potrzeb klasy.",
    audience: formTutorAudience,
    adjustToStatute: true,
    legal: legalBasis(["PO", "art. 26 ust. 1"]),
    keywords: ["godzina wychowawcza", "tematy", "plan"],
    fields: [
      szkola,
      klasa,
      rok,
      wychowawca,
      selectTemplateField("etap", "Etap", [
        "klasy I–III",
        "klasy IV–VI",
        "klasy VII–VIII",
        "szkoła ponadpodstawowa",
      ]),
    ],
    body: markup`
      # TEMATYKA GODZIN WYCHOWAWCZYCH
      {{szkola}} — klasa {{klasa}} ({{etap}}), rok szkolny {{rok}}. Wychowawca: {{wychowawca}}.

      | Miesiąc | Temat | Cel | Uwagi |
      | Wrzesień | Poznajemy się i ustalamy zasady klasy. Bezpieczna droga do szkoły
        | Integracja, kontrakt klasowy | |
      | Październik | Jak uczyć się skutecznie oraz dbać o siebie i innych
        | Organizacja nauki, empatia | |
      | Listopad | Nasza mała ojczyzna i jej tradycje | Postawa obywatelska | |
      | Grudzień | Emocje: jak je rozpoznawać i wyrażać | Umiejętności emocjonalne | |
      | Styczeń | Podsumowanie półrocza. Moje mocne strony | Samoocena, motywacja | |
      | Luty | Bezpieczny internet i higiena cyfrowa | Profilaktyka | |
      | Marzec | Skąd się biorą konflikty i jak je rozwiązywać | Komunikacja, mediacja | |
      | Kwiecień | Zdrowy styl życia: ruch i odpoczynek | Profilaktyka zdrowotna | |
      | Maj | Moje zainteresowania i moja przyszłość | Doradztwo zawodowe, rozwój | |
      | Czerwiec | Podsumowanie roku. Bezpieczne wakacje | Refleksja, bezpieczeństwo | |

      Tematy należy dostosować do wieku uczniów, diagnozy ich potrzeb i programu
        wychowawczo-profilaktycznego szkoły.
    `,
  },
  {
    id: "kontrakt-klasowy",
    group: "regulaminy",
    title: "Kontrakt klasowy",
    description:
      "Zasady, które klasa ustala wspólnie, także to, jak się docenia i co robi po ich złamaniu. Podpisują go uczniowie i wychowawca.",
    audience: [...formTutorAudience, "STUDENT"],
    adjustToStatute: true,
    keywords: ["zasady klasy", "umowa", "kontrakt"],
    fields: [
      szkola,
      klasa,
      rok,
      wychowawca,
      templateField("zasady", "Nasze zasady", "textarea"),
      optionalTemplateField("docenianie", "Jak się doceniamy", "textarea"),
      optionalTemplateField("konsekwencje", "Co robimy, gdy zasada zostanie złamana", "textarea"),
    ],
    body: markup`
      # KONTRAKT KLASY {{klasa}}
      {{szkola}}, rok szkolny {{rok}}

      ## Nasze zasady
      {{zasady}}

      ## Jak się doceniamy
      {{docenianie}}

      ## Co robimy, gdy zasada zostanie złamana
      {{konsekwencje}}

      Ten kontrakt ustaliliśmy wspólnie i będziemy go przestrzegać. Możemy go zmienić, jeśli cała
        klasa tak zdecyduje.

      ${formTutorSignature}
      ::podpis Podpisy uczniów
    `,
  },
];
