/*
 * Turns short act codes into the full legal citations that templates carry. The legalActs table
 * holds each act's printed title and link once, so a template names only a code and an article,
 * and a newly published text of an act is entered in one place. legalBasis looks the codes up,
 * adds the article to each act, and stamps the result with the one date shared by the whole
 * library. Changing that date therefore vouches for every act and every cited article at once.
 */
import type { TemplateLegalBasis } from "./DocumentTemplate";

/** The date when all legal bases of the library were last checked. */
const legalVerifiedDate = "2026-11-06";

/**
 * The register's document id is the year followed by the position padded to seven digits: 2026 and
 * 820 give WDU20260000820. The same two numbers are also typed into the act's printed title, so
 * both places change together when a new consolidated text is cited. The EU regulation isn't in
 * this register and spells out its own link.
 */
const legalRegisterUrl = (year: number, position: number) =>
  `https://isap.sejm.gov.pl/isap.nsf/DocDetails.xsp?id=WDU${year}${String(position).padStart(7, "0")}`;

/** The acts that documents cite, as they are printed, each with its page in the public register. */
export const legalActs = {
  PO: {
    act: "Ustawa z dnia 14 grudnia 2016 r. – Prawo oświatowe (Dz.U. z 2026 r. poz. 820 ze zm.)",
    url: legalRegisterUrl(2026, 820),
  },
  UOSO: {
    act: "Ustawa z dnia 7 września 1991 r. o systemie oświaty (Dz.U. z 2025 r. poz. 881 ze zm.)",
    url: legalRegisterUrl(2025, 881),
  },
  OCENIANIE: {
    act: "Rozporządzenie MEN z dnia 22 lutego 2019 r. w sprawie oceniania, klasyfikowania i promowania uczniów i słuchaczy w szkołach publicznych (Dz.U. z 2023 r. poz. 2572)",
    url: legalRegisterUrl(2023, 2572),
  },
  WYCIECZKI: {
    act: "Rozporządzenie MEN z dnia 25 maja 2018 r. w sprawie warunków i sposobu organizowania przez publiczne przedszkola, szkoły i placówki krajoznawstwa i turystyki (Dz.U. z 2018 r. poz. 1055)",
    url: legalRegisterUrl(2018, 1055),
  },
  PPP: {
    act: "Rozporządzenie MEN z dnia 9 sierpnia 2017 r. w sprawie zasad organizacji i udzielania pomocy psychologiczno-pedagogicznej w publicznych przedszkolach, szkołach i placówkach (Dz.U. z 2023 r. poz. 1798)",
    url: legalRegisterUrl(2023, 1798),
  },
  SPECJALNE: {
    act: "Rozporządzenie MEN z dnia 9 sierpnia 2017 r. w sprawie warunków organizowania kształcenia, wychowania i opieki dla dzieci i młodzieży niepełnosprawnych, niedostosowanych społecznie i zagrożonych niedostosowaniem społecznym (Dz.U. z 2020 r. poz. 1309)",
    url: legalRegisterUrl(2020, 1309),
  },
  ITN: {
    act: "Rozporządzenie MEN z dnia 9 sierpnia 2017 r. w sprawie warunków i trybu udzielania zezwoleń na indywidualny program lub tok nauki oraz organizacji indywidualnego programu lub toku nauki (Dz.U. z 2017 r. poz. 1569)",
    url: legalRegisterUrl(2017, 1569),
  },
  INDYWIDUALNE: {
    act: "Rozporządzenie MEN z dnia 9 sierpnia 2017 r. w sprawie indywidualnego obowiązkowego rocznego przygotowania przedszkolnego dzieci i indywidualnego nauczania dzieci i młodzieży (Dz.U. z 2023 r. poz. 2468 ze zm.)",
    url: legalRegisterUrl(2023, 2468),
  },
  RELIGIA: {
    act: "Rozporządzenie MEN z dnia 14 kwietnia 1992 r. w sprawie warunków i sposobu organizowania nauki religii w publicznych przedszkolach i szkołach (Dz.U. z 2020 r. poz. 983 ze zm.)",
    url: legalRegisterUrl(2020, 983),
  },
  EDUKACJA_ZDROWOTNA: {
    act: "Rozporządzenie Ministra Edukacji z dnia 17 lipca 2026 r. w sprawie sposobu nauczania szkolnego oraz zakresu treści dotyczących wiedzy o życiu seksualnym człowieka (Dz.U. z 2026 r. poz. 966)",
    url: legalRegisterUrl(2026, 966),
  },
  BHP: {
    act: "Rozporządzenie MENiS z dnia 31 grudnia 2002 r. w sprawie bezpieczeństwa i higieny w publicznych i niepublicznych szkołach i placówkach (Dz.U. z 2020 r. poz. 1604 ze zm.)",
    url: legalRegisterUrl(2020, 1604),
  },
  ROK_SZKOLNY: {
    act: "Rozporządzenie MEN z dnia 11 sierpnia 2017 r. w sprawie organizacji roku szkolnego (Dz.U. z 2023 r. poz. 1211 ze zm.)",
    url: legalRegisterUrl(2023, 1211),
  },
  DRUKI: {
    act: "Rozporządzenie MEiN z dnia 7 czerwca 2023 r. w sprawie świadectw, dyplomów państwowych i innych druków szkolnych (Dz.U. z 2023 r. poz. 1120 ze zm.)",
    url: legalRegisterUrl(2023, 1120),
  },
  MALOLETNI: {
    act: "Ustawa z dnia 13 maja 2016 r. o przeciwdziałaniu zagrożeniom przestępczością na tle seksualnym i ochronie małoletnich (Dz.U. z 2026 r. poz. 110)",
    url: legalRegisterUrl(2026, 110),
  },
  KPA: {
    act: "Ustawa z dnia 14 czerwca 1960 r. – Kodeks postępowania administracyjnego (Dz.U. z 2025 r. poz. 1691)",
    url: legalRegisterUrl(2025, 1691),
  },
  AUTORSKIE: {
    act: "Ustawa z dnia 4 lutego 1994 r. o prawie autorskim i prawach pokrewnych (Dz.U. z 2025 r. poz. 24)",
    url: legalRegisterUrl(2025, 24),
  },
  RUCH_DROGOWY: {
    act: "Ustawa z dnia 20 czerwca 1997 r. – Prawo o ruchu drogowym (Dz.U. z 2024 r. poz. 1251 ze zm.)",
    url: legalRegisterUrl(2024, 1251),
  },
  RODO: {
    act: "Rozporządzenie Parlamentu Europejskiego i Rady (UE) 2016/679 (RODO)",
    url: "https://eur-lex.europa.eu/eli/reg/2016/679/oj",
  },
};

/**
 * Taking the codes from the keys of legalActs makes a misspelt or removed code a compile error in
 * the template that cites it. The article is free text and isn't checked.
 */
export type LegalReference = [act: keyof typeof legalActs, article: string];

/**
 * For example `legalBasis(["PO", "art. 37 ust. 1–4"], …)`. A text before the references becomes the
 * note.
 */
export function legalBasis(
  ...parts: [string, ...LegalReference[]] | LegalReference[]
): TemplateLegalBasis {
  // Widens the union of two tuple shapes to one array type, so that find and filter below see a
  // single element type.
  const all: readonly (string | LegalReference)[] = parts;
  // The signature allows a string in first place only, so the first string found is the only one
  // there can be. Without a note this is undefined.
  const note = all.find((part) => typeof part === "string");
  // References keep the order of the arguments, and each is a fresh object, so adding the article
  // doesn't touch the shared entry in legalActs. Arrays count as "object" for typeof, which is how
  // the pairs are told from the note. For example, ["UOSO", "art. 44m ust. 2"] becomes the act's
  // title and link plus that article. With no note, or an empty one, the spread adds nothing and
  // the result has no note key at all.
  return {
    references: all
      .filter((part) => typeof part === "object")
      .map(([code, article]) => ({ ...legalActs[code], article })),
    verified: legalVerifiedDate,
    ...(note && { note }),
  };
}
