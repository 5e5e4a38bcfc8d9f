/*
 * Defines two working papers that teachers write themselves: minutes of a team meeting and a form
 * tutor's summary of a class's results. Neither cites a legal basis, and each lists its audience
 * directly instead of using the council's shared one. The two have only the school field in
 * common, so either can be changed without touching the other.
 */
import { markup } from "../markup";
import {
  commonTemplateFields,
  optionalTemplateField,
  selectTemplateField,
  templateField,
} from "../templateFields";
import type { TemplateRecord } from "../templatesOf";

const { szkola, data, klasa, wychowawca, rok } = commonTemplateFields;

/**
 * In the team minutes "obecni" is a text area for the people present, unlike the council minutes,
 * where the same id holds a head count. The label of "ustalenia" sets the pattern for an entry:
 * task, person responsible, deadline. In the tutor's report the chosen "okres" is followed
 * directly by the year, so "rok szkolny" gives "Sprawozdanie obejmuje rok szkolny" and then the
 * value of "rok". The attendance label names the percent unit, but the table row adds no sign of
 * its own. The tutor's name is asked for once and printed twice, in the opening paragraph and at
 * the signature.
 */
export const reports: readonly TemplateRecord[] = [
  {
    id: "protokol-zespolu-przedmiotowego",
    group: "protokoly",
    title: "Protokół spotkania zespołu przedmiotowego lub zadaniowego",
    description:
      "Krótki zapis spotkania nauczycieli: tematy, ustalenia, terminy i osoby odpowiedzialne.",
    audience: ["TEACHER", "LEADERSHIP"],
    adjustToStatute: true,
    keywords: ["zespół przedmiotowy", "zespół zadaniowy", "spotkanie"],
    fields: [
      szkola,
      data,
      templateField("zespol", "Nazwa zespołu"),
      templateField("obecni", "Obecni", "textarea"),
      templateField("tematy", "Omawiane tematy", "textarea"),
      templateField("ustalenia", "Ustalenia (zadanie — odpowiedzialny — termin)", "textarea"),
      templateField("protokolant", "Protokolant"),
    ],
    body: markup`
      # PROTOKÓŁ SPOTKANIA ZESPOŁU
      {{zespol}} — {{szkola}}, {{data}}

      ## Obecni
      {{obecni}}

      ## Omawiane tematy
      {{tematy}}

      ## Ustalenia
      {{ustalenia}}

      ::podpis Protokolant: {{protokolant}}
    `,
  },
  {
    id: "sprawozdanie-wychowawcy-klasyfikacja",
    group: "protokoly",
    title: "Sprawozdanie wychowawcy z wyników klasyfikacji oddziału",
    description:
      "Podsumowuje oceny, frekwencję i zachowanie uczniów przed zebraniem klasyfikacyjnym.",
    audience: ["HOMEROOM", "TEACHER", "LEADERSHIP"],
    adjustToStatute: true,
    keywords: ["sprawozdanie", "frekwencja", "średnia", "klasyfikacja"],
    fields: [
      szkola,
      klasa,
      wychowawca,
      selectTemplateField("okres", "Okres", ["I okres (półrocze)", "rok szkolny"]),
      rok,
      templateField("liczba", "Liczba uczniów", "number"),
      templateField("srednia", "Średnia ocen oddziału"),
      templateField("frekwencja", "Frekwencja (%)"),
      optionalTemplateField(
        "nieklasyfikowani",
        "Uczniowie nieklasyfikowani lub z ocenami niedostatecznymi (liczba, zajęcia)",
        "textarea",
      ),
      templateField("zachowanie", "Rozkład ocen zachowania", "textarea"),
      optionalTemplateField("osiagniecia", "Osiągnięcia oddziału", "textarea"),
      optionalTemplateField("wnioski", "Wnioski do dalszej pracy", "textarea"),
    ],
    body: markup`
      # SPRAWOZDANIE WYCHOWAWCY Z WYNIKÓW KLASYFIKACJI
      {{szkola}}, klasa {{klasa}}. Sprawozdanie obejmuje {{okres}} {{rok}}. Wychowawca: {{wychowawca}}.

      | Wskaźnik | Wartość |
      | Liczba uczniów | {{liczba}} |
      | Średnia ocen oddziału | {{srednia}} |
      | Frekwencja | {{frekwencja}} |

      ## Uczniowie nieklasyfikowani lub z ocenami niedostatecznymi
      {{nieklasyfikowani}}

      ## Oceny zachowania
      {{zachowanie}}

      ## Osiągnięcia oddziału
      {{osiagniecia}}

      ## Wnioski do dalszej pracy
      {{wnioski}}

      ::podpis Wychowawca: {{wychowawca}}
    `,
  },
];
