/*
 * Defines the step-by-step procedures for a child nobody collects, a pupil's accident and an
 * evacuation drill. The records are built once, when the module loads. At that point
 * ${directorApprovalSignature} is already put into each body, while {{key}} stays in the text as a
 * mark to be filled with the user's answer. The fields of a record and the marks in its body
 * therefore have to agree in both directions, and mistakesIn reports a key that stands on one side
 * only. The finished array goes to templates.ts, which spreads it between the rules and the
 * schedules.
 */
import { legalBasis } from "../legalBasis";
import { markup } from "../markup";
import { commonTemplateFields, templateField } from "../templateFields";
import type { TemplateRecord } from "../templatesOf";
import { directorApprovalSignature, organisationAudience } from "./organisationParts";

/**
 * Take the shared object itself and not a copy of it. The isCommon check in outlineOf compares
 * fields by identity, so a copy with the same key and label would count as a special field and add
 * a line of its own to the outline.
 */
const { szkola } = commonTemplateFields;

/**
 * Fields, audience and keywords appear in the outline in the order given here, so moving an entry
 * changes what outlineOf returns. Dropping {{osoba}} from the accident body would make mistakesIn
 * say "procedura-wypadek-ucznia never prints osoba", and a mark without a field would give "has no
 * field". Units belong to the body: with 30 as the answer for czas the line reads "Jeżeli przez 30
 * min", so the answer is the bare number. The title and the # heading are separate texts, and
 * changing one leaves the other as it was.
 */
export const procedures: readonly TemplateRecord[] = [
  {
    id: "procedura-nieodebrane-dziecko",
    group: "procedury",
    title: "Procedura postępowania w przypadku nieodebrania dziecka ze szkoły",
    description:
      "Co robi nauczyciel krok po kroku, gdy nikt nie przychodzi po dziecko po lekcjach lub po zajęciach w świetlicy.",
    audience: [...organisationAudience, "PARENT"],
    adjustToStatute: true,
    keywords: ["procedura", "nieodebrane dziecko", "świetlica"],
    fields: [
      szkola,
      templateField("czas", "Czas oczekiwania przed powiadomieniem dyrekcji (min)", "number"),
      templateField("kontakt", "Kogo powiadamia się w dalszej kolejności"),
    ],
    body: markup`
      # PROCEDURA POSTĘPOWANIA W PRZYPADKU NIEODEBRANIA DZIECKA
      {{szkola}}

      - Nauczyciel pozostaje z dzieckiem i zapewnia mu opiekę.
      - Dzwoni do rodziców, a potem do osób upoważnionych do odbioru dziecka.
      - Jeżeli przez {{czas}} min nie uda się z nikim skontaktować, nauczyciel zawiadamia dyrektora lub
        wicedyrektora.
      - Gdy kontaktu nadal nie ma, dyrektor podejmuje dalsze kroki i powiadamia kolejne osoby lub
        instytucje ({{kontakt}}).
      - Nauczyciel sporządza notatkę ze zdarzenia.
      - Jeżeli takie sytuacje się powtarzają, wychowawca klasy informuje o tym rodziców na piśmie
        i zaprasza ich na rozmowę.

      ${directorApprovalSignature}
    `,
  },
  {
    id: "procedura-wypadek-ucznia",
    group: "procedury",
    title: "Procedura postępowania w razie wypadku ucznia",
    description:
      "Pierwsza pomoc, zabezpieczenie miejsca, zawiadomienia i dokumentacja, których wymaga rozporządzenie o bezpieczeństwie w szkołach.",
    audience: [...organisationAudience, "HOMEROOM"],
    adjustToStatute: true,
    legal: legalBasis(["BHP", "§ 40–§ 43"]),
    keywords: ["wypadek", "pierwsza pomoc", "procedura", "BHP"],
    fields: [
      szkola,
      templateField("osoba", "Osoba odpowiedzialna za rejestr wypadków"),
      templateField("telefony", "Ważne numery telefonów (pielęgniarka, sekretariat)"),
    ],
    body: markup`
      # PROCEDURA POSTĘPOWANIA W RAZIE WYPADKU UCZNIA
      {{szkola}}

      ## Pierwsze działania
      - Pracownik, który dowiaduje się o wypadku, niezwłocznie zapewnia uczniowi opiekę, sprowadza
        fachową pomoc medyczną i w miarę możliwości udziela pierwszej pomocy.
      - Pozostałych uczniów przejmuje pod opiekę inny nauczyciel.

      ## Zawiadomienia
      - O każdym wypadku dyrektor lub upoważniony pracownik niezwłocznie zawiadamia rodziców ucznia,
        pracownika służby bhp, społecznego inspektora pracy, organ prowadzący szkołę i radę rodziców.
      - O wypadku śmiertelnym, ciężkim lub zbiorowym zawiadamia się także prokuratora i kuratora oświaty,
        a o wypadku w wyniku zatrucia – państwowego inspektora sanitarnego.

      ## Dokumentacja
      - Dyrektor zabezpiecza miejsce wypadku i powołuje zespół powypadkowy, który sporządza protokół.
      - Wypadek wpisuje się do rejestru wypadków. Osoba odpowiedzialna: {{osoba}}.

      Numer alarmowy: 112. Inne ważne numery: {{telefony}}

      ${directorApprovalSignature}
    `,
  },
  {
    id: "procedura-ewakuacji",
    group: "procedury",
    title: "Instrukcja i harmonogram próbnej ewakuacji",
    description:
      "Sygnał alarmowy, drogi ewakuacyjne, miejsce zbiórki i zadania nauczycieli podczas ćwiczeń.",
    audience: organisationAudience,
    adjustToStatute: true,
    keywords: ["ewakuacja", "alarm", "próbna ewakuacja", "bezpieczeństwo"],
    fields: [
      szkola,
      templateField("termin", "Termin ćwiczeń", "date"),
      templateField("sygnal", "Sygnał alarmowy"),
      templateField("zbiorka", "Miejsce zbiórki"),
      templateField("koordynator", "Koordynator ewakuacji"),
    ],
    body: markup`
      # INSTRUKCJA PRÓBNEJ EWAKUACJI
      {{szkola}} — termin ćwiczeń: {{termin}}
      Sygnał alarmowy: {{sygnal}}. Miejsce zbiórki: {{zbiorka}}. Koordynator: {{koordynator}}.

      ## Obowiązki nauczyciela
      - Po sygnale przerywa zajęcia, zabiera listę uczniów i wyprowadza klasę wyznaczoną drogą
        ewakuacyjną.
      - Wychodzi z sali jako ostatni, sprawdza, czy nikt w niej nie został, i zamyka drzwi, ale nie na
        klucz.
      - Na miejscu zbiórki sprawdza obecność i od razu zgłasza wynik koordynatorowi.

      ## Obowiązki ucznia
      - Zachowuje spokój, zostawia swoje rzeczy i wykonuje polecenia nauczyciela.
      - Idzie z klasą, nie zawraca i nie oddala się z miejsca zbiórki bez zgody nauczyciela.

      ## Podsumowanie
      Po ćwiczeniach koordynator sporządza notatkę, w której podaje czas ewakuacji i wnioski.

      ${directorApprovalSignature}
    `,
  },
];
