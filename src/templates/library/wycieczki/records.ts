/*
 * Defines the papers that document a trip: the safety briefing sheet, the accounts, the report and
 * the checklist for the preparations. All of them use tripAndDates and tripLeader, so {{cel}}
 * holds the purpose and the dates as one free text and {{kierownik}} names the trip leader. The
 * bodies mix typed values with empty table rows and tick boxes that are completed on the printed
 * page. The array ends up last in the category's list in templates.ts.
 */
import { legalBasis } from "../legalBasis";
import { markup } from "../markup";
import { commonTemplateFields, optionalTemplateField, templateField } from "../templateFields";
import type { TemplateRecord } from "../templatesOf";
import { tripAndDates, tripAudience, tripLeader } from "./tripParts";

/**
 * The one "data" field serves two purposes: on the briefing sheet it is the day of the briefing,
 * and in the accounts the day of the settlement. The fixed words beside {{data}} in each body tell
 * the reader which is meant. The full stop after it is not doubled when the printed date already
 * ends in "r.".
 */
const { szkola, klasa, data } = commonTemplateFields;

/**
 * Nothing here calculates. In the accounts the income, spending and balance are separate text
 * fields, so with 1200 and 1150 typed in, the user also types the balance of 50 and may add in the
 * same field how it is settled. The heading between the two tables keeps them apart: consecutive
 * table lines form one block, and only the first row of a block becomes the header. The rows
 * without text are left for handwriting, and their number is fixed by the body. In the checklist
 * "[ ] " at the start of a line makes a tick box, printed as ☐ in plain text.
 */
export const records: readonly TemplateRecord[] = [
  {
    id: "instruktaz-bezpieczenstwa-wycieczka",
    group: "listy",
    title: "Potwierdzenie zapoznania uczniów z zasadami bezpieczeństwa",
    description: "Uczniowie podpisują je po instruktażu przed wycieczką.",
    audience: tripAudience,
    legal: legalBasis(["WYCIECZKI", "§ 10 pkt 4"]),
    keywords: ["instruktaż", "bezpieczeństwo", "BHP"],
    fields: [
      szkola,
      tripAndDates,
      data,
      tripLeader,
      templateField("tematy", "Omówione zasady", "textarea"),
    ],
    body: markup`
      # POTWIERDZENIE ZAPOZNANIA Z ZASADAMI BEZPIECZEŃSTWA
      {{szkola}} — {{cel}}. Data instruktażu: {{data}}.

      ## Omówione zasady
      {{tematy}}

      | Lp. | Imię i nazwisko ucznia | Podpis ucznia |
      | 1 | | |
      | 2 | | |
      | 3 | | |
      | 4 | | |
      | 5 | | |
      | 6 | | |

      ::podpis Kierownik wycieczki: {{kierownik}}
    `,
  },
  {
    id: "rozliczenie-wycieczki",
    group: "listy",
    title: "Rozliczenie finansowe wycieczki",
    description:
      "Wpływy i wydatki po zakończeniu wycieczki, dla dyrektora i rodziców, w formie przyjętej w szkole.",
    audience: tripAudience,
    adjustToStatute: true,
    legal: legalBasis(["WYCIECZKI", "§ 10 pkt 9–10"]),
    keywords: ["rozliczenie", "koszty", "finanse"],
    fields: [
      szkola,
      tripAndDates,
      tripLeader,
      templateField("uczestnicy", "Liczba uczestników", "number"),
      templateField("wplywy", "Wpływy razem (zł)"),
      templateField("wydatki", "Wydatki razem (zł)"),
      templateField("saldo", "Saldo i sposób rozliczenia nadwyżki lub niedoboru"),
      data,
    ],
    body: markup`
      # ROZLICZENIE FINANSOWE WYCIECZKI
      {{szkola}} — {{cel}}. Liczba uczestników: {{uczestnicy}}.

      | Pozycja | Kwota |
      | Wpływy razem | {{wplywy}} |
      | Wydatki razem | {{wydatki}} |
      | Saldo | {{saldo}} |

      ## Szczegółowe wydatki
      | Rodzaj wydatku | Dokument | Kwota |
      | | | |
      | | | |
      | | | |

      Data rozliczenia: {{data}}.

      ::podpis Kierownik wycieczki: {{kierownik}}
      ::podpis Zatwierdzam — dyrektor szkoły
    `,
  },
  {
    id: "sprawozdanie-z-wycieczki",
    group: "pisma",
    title: "Podsumowanie i ocena wycieczki",
    description:
      "Krótko o programie, udziale uczniów, zdarzeniach i wnioskach. Dla dyrektora i rodziców.",
    audience: [...tripAudience, "PARENT"],
    messageReady: true,
    legal: legalBasis(["WYCIECZKI", "§ 10 pkt 10"]),
    keywords: ["sprawozdanie", "podsumowanie", "ocena"],
    fields: [
      szkola,
      klasa,
      tripAndDates,
      tripLeader,
      templateField("realizacja", "Realizacja programu", "textarea"),
      optionalTemplateField("zdarzenia", "Zdarzenia wymagające odnotowania", "textarea"),
      templateField("wnioski", "Wnioski na przyszłość", "textarea"),
    ],
    body: markup`
      # PODSUMOWANIE WYCIECZKI
      {{szkola}} — klasa {{klasa}}: {{cel}}

      ## Realizacja programu
      {{realizacja}}

      ## Zdarzenia
      {{zdarzenia}}

      ## Wnioski
      {{wnioski}}

      {{kierownik}}, kierownik wycieczki
    `,
  },
  {
    id: "wycieczka-lista-kontrolna",
    group: "listy",
    title: "Lista kontrolna przygotowania wycieczki",
    description:
      "Do sprawdzenia przed wyjazdem: karta, zgody, lista uczniów, ubezpieczenie, apteczka i transport.",
    audience: tripAudience,
    adjustToStatute: true,
    legal: legalBasis(["WYCIECZKI", "§ 6–§ 10"]),
    keywords: ["lista kontrolna", "przygotowanie", "checklista"],
    fields: [szkola, tripAndDates, tripLeader],
    body: markup`
      # LISTA KONTROLNA PRZYGOTOWANIA WYCIECZKI
      {{szkola}} — {{cel}}

      [ ] Dyrektor zatwierdził kartę wycieczki.
      [ ] Dyrektor podpisał listę uczniów z telefonami rodziców.
      [ ] Rodzice wszystkich niepełnoletnich uczestników wyrazili pisemną zgodę.
      [ ] Kierownik i opiekunowie są wyznaczeni, a zadania podzielone.
      [ ] Uczniowie i rodzice znają program i regulamin.
      [ ] Uczestnicy są ubezpieczeni (na wycieczce za granicą to obowiązek).
      [ ] Dyrektor zawiadomił o wycieczce za granicę organ prowadzący i organ nadzoru pedagogicznego.
      [ ] Apteczka i informacje o zdrowiu uczestników są przygotowane.
      [ ] Transport, wyżywienie i noclegi są potwierdzone.
      [ ] Uczniowie, którzy nie jadą, mają zapewnione zajęcia w szkole.

      ::podpis Kierownik wycieczki: {{kierownik}}
    `,
  },
];
