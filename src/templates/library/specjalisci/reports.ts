/*
 * Builds the records for confidential papers about a single pupil: opinions, an intervention card,
 * a support plan and a meeting note. Each record pairs a list of fields with a body, and the two
 * meet only through names: a {{key}} in the body refers to the field with that key in the same
 * record. ${...} parts such as the protection notice are put in when the module loads, while
 * {{key}} stays in the text as a placeholder. The list goes to templates.ts, which adds the
 * category, so records here carry none.
 */
import { legalBasis } from "../legalBasis";
import { markup } from "../markup";
import { commonTemplateFields, optionalTemplateField, templateField } from "../templateFields";
import type { TemplateRecord } from "../templatesOf";
import { protectionNotice, specialistAudience, supportTeamAudience } from "./specialistParts";

/**
 * These are the same field objects that other template modules take from commonTemplateFields, so
 * a changed label or prefill there shows up here as well. Not every record needs all of them:
 * numer, miejscowosc and dyrektor serve only the reply to a summons, and wychowawca only the
 * opinion for the poradnia. dyrektor, numer and miejscowosc have no prefill source, unlike the
 * others in this list.
 */
const { szkola, numer, miejscowosc, data, uczen, klasa, wychowawca, dyrektor } =
  commonTemplateFields;

/**
 * Shared by the intervention card and the support plan, which print name and class through the
 * single placeholder {{dziecko}}. It replaces the common uczen and klasa fields in those two
 * records, so {{uczen}} or {{klasa}} would match no field there. With the defaults of
 * templateField it becomes a required "text" field without a prefill source, so name and class are
 * not taken over from studentName and className.
 */
const dziecko = templateField("dziecko", "Dziecko (imię i nazwisko, klasa)");

/**
 * When you rename a key, change the field and its {{key}} together, because the compiler doesn't
 * compare the strings. Keys need to be distinct only within a record: "osoba" occurs in two
 * records with different labels. Each record here sets confidential and also prints
 * protectionNotice; these are separate settings, so a new confidential record needs both. Optional
 * fields such as zawiadomienia, rodzice, instytucje and kolejny still have a fixed heading or
 * label in the body, so that text must make sense with nothing after it. Only the opinion uses the
 * wider supportTeamAudience.
 */
export const reports: readonly TemplateRecord[] = [
  {
    id: "opinia-o-uczniu-do-poradni",
    group: "opinie",
    title: "Opinia nauczycieli o uczniu dla poradni psychologiczno-pedagogicznej",
    description:
      "Opisuje, jak uczeń radzi sobie w szkole, językiem faktów, a nie ocen. Trafia do poradni za wiedzą rodziców.",
    audience: supportTeamAudience,
    adjustToStatute: true,
    confidential: true,
    keywords: ["opinia", "poradnia", "PPP", "diagnoza"],
    fields: [
      szkola,
      data,
      uczen,
      klasa,
      templateField("edukacja", "Funkcjonowanie edukacyjne (mocne strony, trudności)", "textarea"),
      templateField("spoleczne", "Funkcjonowanie emocjonalno-społeczne", "textarea"),
      templateField("pomoc", "Udzielana dotąd pomoc i jej efekty", "textarea"),
      templateField("pytania", "Pytania do poradni", "textarea"),
      wychowawca,
    ],
    body: markup`
      {{szkola}}
      >> {{data}}

      # OPINIA O UCZNIU
      Uczeń: {{uczen}}, klasa {{klasa}}.

      ## Funkcjonowanie edukacyjne
      {{edukacja}}

      ## Funkcjonowanie emocjonalno-społeczne
      {{spoleczne}}

      ## Udzielana pomoc i jej efekty
      {{pomoc}}

      ## Pytania do poradni
      {{pytania}}

      Opinię przekazuje się poradni za wiedzą rodziców ucznia.
      ${protectionNotice}
      ::podpis Wychowawca: {{wychowawca}}
      ::podpis Pedagog lub psycholog szkolny
    `,
  },
  {
    id: "opinia-o-uczniu-na-wezwanie",
    group: "opinie",
    title: "Informacja o uczniu na wezwanie sądu lub innej uprawnionej instytucji",
    description:
      "Fakty o frekwencji, wynikach, zachowaniu i współpracy z rodzicami. Podaje się tylko to, o co pyta wezwanie.",
    audience: specialistAudience,
    adjustToStatute: true,
    confidential: true,
    keywords: ["sąd", "kurator", "policja", "wezwanie", "opinia"],
    fields: [
      szkola,
      numer,
      miejscowosc,
      data,
      templateField("adresat", "Instytucja i sygnatura sprawy"),
      uczen,
      klasa,
      templateField("frekwencja", "Frekwencja"),
      templateField("nauka", "Wyniki w nauce"),
      templateField("zachowanie", "Zachowanie i relacje (fakty)", "textarea"),
      templateField("wspolpraca", "Współpraca szkoły z rodzicami", "textarea"),
      dyrektor,
    ],
    body: markup`
      {{szkola}}
      Znak sprawy: {{numer}}
      >> {{miejscowosc}}, {{data}}

      >> {{adresat}}

      # INFORMACJA O UCZNIU
      W odpowiedzi na wezwanie przekazuję informacje, którymi dysponuje szkoła, dotyczące ucznia
        (uczennicy): {{uczen}}, klasa {{klasa}}.

      | Obszar | Informacja |
      | Frekwencja | {{frekwencja}} |
      | Wyniki w nauce | {{nauka}} |

      ## Zachowanie i relacje
      {{zachowanie}}

      ## Współpraca z rodzicami
      {{wspolpraca}}

      Informacje pochodzą z dokumentacji szkoły i obserwacji nauczycieli. Nie zawierają oceny
        diagnostycznej.
      ${protectionNotice}
      ::podpis {{dyrektor}} — dyrektor szkoły
    `,
  },
  {
    id: "karta-interwencji-som",
    group: "karty",
    title: "Karta interwencji — Standardy Ochrony Małoletnich",
    description:
      "Ochrona małoletnich w praktyce: zapis działań, które szkoła podejmuje według swojej procedury, gdy podejrzewa krzywdzenie dziecka.",
    audience: specialistAudience,
    adjustToStatute: true,
    confidential: true,
    legal: legalBasis(
      "Szkoła stosuje własne standardy ochrony małoletnich i wskazane w nich procedury oraz osoby odpowiedzialne.",
      ["MALOLETNI", "art. 22b pkt 1 i art. 22c ust. 1"],
    ),
    keywords: ["SOM", "standardy ochrony małoletnich", "interwencja", "krzywdzenie"],
    fields: [
      szkola,
      data,
      dziecko,
      templateField("zgloszenie", "Przyczyna interwencji (fakty, źródło informacji)", "textarea"),
      templateField("dzialania", "Podjęte działania (data — działanie — osoba)", "textarea"),
      optionalTemplateField(
        "zawiadomienia",
        "Zawiadomienia (np. sąd opiekuńczy, policja, procedura „Niebieskie Karty”)",
        "textarea",
      ),
      optionalTemplateField("rodzice", "Spotkania z opiekunami dziecka", "textarea"),
      templateField("osoba", "Osoba prowadząca interwencję"),
    ],
    body: markup`
      # KARTA INTERWENCJI
      {{szkola}} — data założenia karty: {{data}}
      Dziecko: {{dziecko}}

      ## Przyczyna interwencji
      {{zgloszenie}}

      ## Podjęte działania
      {{dzialania}}

      ## Zawiadomienia
      {{zawiadomienia}}

      ## Spotkania z opiekunami
      {{rodzice}}

      Kartę przechowuje się zgodnie z obowiązującymi w szkole standardami ochrony małoletnich.
      ${protectionNotice}
      ::podpis Osoba prowadząca interwencję: {{osoba}}
    `,
  },
  {
    id: "plan-wsparcia-maloletniego",
    group: "plany",
    title: "Plan wsparcia małoletniego po interwencji",
    description:
      "Ustala, co zapewni dziecku bezpieczeństwo i wsparcie, gdy krzywdzenie wyszło na jaw.",
    audience: specialistAudience,
    adjustToStatute: true,
    confidential: true,
    legal: legalBasis(["MALOLETNI", "art. 22c ust. 1"]),
    keywords: ["SOM", "plan wsparcia", "bezpieczeństwo dziecka"],
    fields: [
      szkola,
      data,
      dziecko,
      templateField("bezpieczenstwo", "Działania zapewniające bezpieczeństwo", "textarea"),
      templateField("wsparcie", "Formy wsparcia w szkole", "textarea"),
      optionalTemplateField("instytucje", "Współpraca z instytucjami", "textarea"),
      templateField("przeglad", "Termin przeglądu planu", "date"),
      templateField("osoba", "Osoba odpowiedzialna"),
    ],
    body: markup`
      # PLAN WSPARCIA MAŁOLETNIEGO
      {{szkola}}, {{data}}. Dziecko: {{dziecko}}.

      ## Bezpieczeństwo
      {{bezpieczenstwo}}

      ## Wsparcie w szkole
      {{wsparcie}}

      ## Współpraca z instytucjami
      {{instytucje}}
      Przegląd planu: {{przeglad}}.

      ${protectionNotice}
      ::podpis Osoba odpowiedzialna: {{osoba}}
    `,
  },
  {
    id: "notatka-specjalisty-ze-spotkania",
    group: "protokoly",
    title: "Notatka specjalisty ze spotkania z uczniem lub rodzicem",
    description:
      "Zapis celu, przebiegu i ustaleń spotkania, bez treści, które nie są potrzebne w dalszej pracy.",
    audience: specialistAudience,
    adjustToStatute: true,
    confidential: true,
    keywords: ["pedagog", "psycholog", "notatka", "konsultacja"],
    fields: [
      szkola,
      data,
      templateField("uczestnicy", "Uczestnicy spotkania"),
      templateField("cel", "Cel spotkania"),
      templateField("ustalenia", "Ustalenia i zalecenia", "textarea"),
      optionalTemplateField("kolejny", "Kolejne spotkanie", "date"),
      templateField("specjalista", "Specjalista (imię, nazwisko, funkcja)"),
    ],
    body: markup`
      # NOTATKA ZE SPOTKANIA
      {{szkola}}, {{data}}
      Uczestnicy: {{uczestnicy}}
      Cel: {{cel}}

      ## Ustalenia i zalecenia
      {{ustalenia}}
      Kolejne spotkanie: {{kolejny}}

      ${protectionNotice}
      ::podpis {{specjalista}}
    `,
  },
];
