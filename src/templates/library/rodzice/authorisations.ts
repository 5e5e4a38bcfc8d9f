/*
 * Defines six papers in which a parent settles who may leave with the child or act for the parent:
 * a statement that the child goes home alone, standing, one-time and under-age pickup
 * authorisations, a withdrawal, and an authorisation to collect documents. Each form extends
 * parentLetterFields, and each text ends with parentSignature. Five are addressed to the head
 * teacher through letterToDirector, while the one-time pickup goes to the form tutor. Two records
 * cite road traffic law, because their wording depends on its age limits.
 */
import { legalBasis } from "../legalBasis";
import { markup } from "../markup";
import { parentLetterFields } from "../parentLetter";
import { commonTemplateFields, optionalTemplateField, templateField } from "../templateFields";
import type { TemplateRecord } from "../templatesOf";
import { letterToDirector, letterToFormTutor, parentSignature } from "./parentParts";

/**
 * Added to the three papers that hold for a whole school year: going home alone, the standing list
 * and the under-age person. The others are tied to a day, a starting date or a document.
 */
const { rok } = commonTemplateFields;

/**
 * Shared by the under-age pickup and the document authorisation. The one-time pickup and the
 * withdrawal declare the same id with labels of their own, because there the person is described
 * by another role; all four texts read the name from {{osoba}}.
 */
const authorisedPerson = templateField("osoba", "Imię i nazwisko osoby upoważnionej");

/**
 * Age limits are part of the fixed wording and are not worked out from the form. The going-home
 * statement declares that the child has turned 7, matching the note beside its citation, so a
 * change to the limit touches the description, the note and the text. The under-age authorisation
 * declares that the person has turned 10, so "wiek" has to be at least 10 for the letter to agree
 * with itself; 14 prints as "wiek: 14 lat", and "lat" is the correct Polish form for 10 to 17. The
 * standing list has three blank rows for handwriting, including each person's own signature.
 */
export const authorisations: readonly TemplateRecord[] = [
  {
    id: "oswiadczenie-samodzielny-powrot",
    group: "oswiadczenia",
    title: "Oświadczenie o samodzielnym powrocie dziecka do domu",
    description:
      "Dla rodziców dziecka, które ukończyło 7 lat i w ustalone dni samo wychodzi ze szkoły.",
    audience: ["PARENT", "HOMEROOM", "TEACHER"],
    adjustToStatute: true,
    legal: legalBasis(
      "Dziecko w wieku do 7 lat może korzystać z drogi tylko pod opieką osoby, która osiągnęła wiek co najmniej 10 lat.",
      ["RUCH_DROGOWY", "art. 43 ust. 1"],
    ),
    keywords: ["powrót", "samodzielne wyjście", "świetlica"],
    fields: [
      ...parentLetterFields,
      rok,
      templateField("dni", "Dni i godziny samodzielnego wyjścia", "text", true, {
        hint: "np. codziennie po ostatniej lekcji",
      }),
    ],
    body: markup`
      ${letterToDirector}

      # OŚWIADCZENIE O SAMODZIELNYM POWROCIE DZIECKA DO DOMU
      Oświadczam, że moje dziecko ({{uczen}}, klasa {{klasa}}) ma ukończone 7 lat i w roku szkolnym
        {{rok}} samodzielnie wraca ze szkoły do domu: {{dni}}.

      Dziecko zna drogę do domu i zasady ruchu drogowego. Od chwili, w której wyjdzie z budynku szkoły,
        ponoszę za nie pełną odpowiedzialność.
      Każdą zmianę zgłoszę wychowawcy na piśmie.

      ${parentSignature}
    `,
  },
  {
    id: "upowaznienie-odbior-staly",
    group: "upowaznienia",
    title: "Upoważnienie do odbioru dziecka ze szkoły (na rok szkolny)",
    description:
      "Lista osób, które po okazaniu dokumentu tożsamości mogą odbierać dziecko. Tabelę można wypełnić odręcznie.",
    audience: ["PARENT", "HOMEROOM", "TEACHER"],
    adjustToStatute: true,
    keywords: ["odbiór dziecka", "świetlica", "babcia", "dziadek"],
    fields: [...parentLetterFields, rok],
    body: markup`
      ${letterToDirector}

      # UPOWAŻNIENIE DO ODBIORU DZIECKA ZE SZKOŁY
      W roku szkolnym {{rok}} upoważniam wymienione poniżej osoby do odbioru mojego dziecka ({{uczen}},
        klasa {{klasa}}) ze szkoły ({{szkola}}), także ze świetlicy i z zajęć dodatkowych.
      | Imię i nazwisko | Stopień pokrewieństwa | Telefon | Podpis osoby upoważnionej |
      | | | | |
      | | | | |
      | | | | |

      Osoba odbierająca dziecko okazuje na prośbę pracownika szkoły dokument tożsamości. Od chwili
        odbioru ponoszę odpowiedzialność za bezpieczeństwo dziecka. Upoważnienie mogę zmienić lub
        cofnąć na piśmie.

      ${parentSignature}
    `,
  },
  {
    id: "upowaznienie-odbior-jednorazowe",
    group: "upowaznienia",
    title: "Jednorazowe upoważnienie do odbioru dziecka",
    description: "Gdy w wybranym dniu dziecko ma odebrać osoba spoza stałej listy.",
    audience: ["PARENT", "HOMEROOM", "TEACHER"],
    adjustToStatute: true,
    messageReady: true,
    keywords: ["odbiór dziecka", "jednorazowo"],
    fields: [
      ...parentLetterFields,
      templateField("osoba", "Imię i nazwisko osoby odbierającej"),
      templateField("termin", "Dzień odbioru", "date"),
      optionalTemplateField("godzina", "Przybliżona godzina odbioru"),
    ],
    body: markup`
      ${letterToFormTutor}

      # JEDNORAZOWE UPOWAŻNIENIE DO ODBIORU DZIECKA
      Do jednorazowego odbioru mojego dziecka ({{uczen}}, klasa {{klasa}}) w dniu {{termin}} około
        godz. {{godzina}} upoważniam osobę: {{osoba}}.
      Osoba ta okaże dokument tożsamości. Od chwili odbioru ponoszę odpowiedzialność za bezpieczeństwo
        dziecka.

      ${parentSignature}
    `,
  },
  {
    id: "upowaznienie-osoba-niepelnoletnia",
    group: "upowaznienia",
    title: "Upoważnienie dla niepełnoletniej osoby do odbioru dziecka",
    description:
      "Dla starszego rodzeństwa lub innej niepełnoletniej osoby, która ma co najmniej 10 lat.",
    audience: ["PARENT", "HOMEROOM"],
    adjustToStatute: true,
    legal: legalBasis(["RUCH_DROGOWY", "art. 43 ust. 1"]),
    keywords: ["rodzeństwo", "brat", "siostra"],
    fields: [
      ...parentLetterFields,
      rok,
      authorisedPerson,
      templateField("wiek", "Wiek osoby upoważnionej", "number"),
    ],
    body: markup`
      ${letterToDirector}

      # UPOWAŻNIENIE DLA OSOBY NIEPEŁNOLETNIEJ DO ODBIORU DZIECKA
      W roku szkolnym {{rok}} do odbioru mojego dziecka ({{uczen}}, klasa {{klasa}}) ze szkoły
        ({{szkola}}) upoważniam osobę niepełnoletnią: {{osoba}}, wiek: {{wiek}} lat.

      Oświadczam, że osoba ta ma ukończone 10 lat, zna zasady ruchu drogowego i potrafi zapewnić dziecku
        bezpieczeństwo w drodze do domu. Od chwili wyjścia ze szkoły ponoszę odpowiedzialność za
        bezpieczeństwo obojga dzieci.

      ${parentSignature}
    `,
  },
  {
    id: "upowaznienie-cofniecie",
    group: "upowaznienia",
    title: "Cofnięcie upoważnienia do odbioru dziecka",
    description: "Zawiadamia szkołę, od kiedy wskazana osoba nie może już odbierać dziecka.",
    audience: ["PARENT", "HOMEROOM"],
    adjustToStatute: true,
    messageReady: true,
    keywords: ["odwołanie", "odbiór dziecka"],
    fields: [
      ...parentLetterFields,
      templateField("osoba", "Imię i nazwisko osoby, której upoważnienie cofam"),
      templateField("od", "Obowiązuje od dnia", "date"),
    ],
    body: markup`
      ${letterToDirector}

      # COFNIĘCIE UPOWAŻNIENIA DO ODBIORU DZIECKA
      Od {{od}} cofam upoważnienie do odbioru mojego dziecka ({{uczen}}, klasa {{klasa}}) ze szkoły
        ({{szkola}}). Dotyczy to osoby: {{osoba}}.
      Proszę niezwłocznie przekazać tę informację wychowawcy klasy i świetlicy szkolnej.

      ${parentSignature}
    `,
  },
  {
    id: "upowaznienie-odbior-dokumentow",
    group: "upowaznienia",
    title: "Upoważnienie do odbioru dokumentów ucznia w sekretariacie",
    description:
      "Gdy świadectwo, zaświadczenie lub inny dokument dziecka ma odebrać ktoś inny niż rodzic.",
    audience: ["PARENT", "SECRETARY"],
    adjustToStatute: true,
    keywords: ["świadectwo", "zaświadczenie", "sekretariat"],
    fields: [
      ...parentLetterFields,
      authorisedPerson,
      templateField("dokument", "Rodzaj dokumentu do odbioru"),
    ],
    body: markup`
      ${letterToDirector}

      # UPOWAŻNIENIE DO ODBIORU DOKUMENTÓW
      Do odbioru dokumentu mojego dziecka ({{uczen}}, klasa {{klasa}}) w sekretariacie szkoły
        ({{szkola}}) upoważniam osobę: {{osoba}}. Rodzaj dokumentu: {{dokument}}.
      Osoba upoważniona okaże dokument tożsamości i potwierdzi odbiór podpisem.

      ${parentSignature}
    `,
  },
];
