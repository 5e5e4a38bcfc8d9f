/*
 * Defines the closed set of topic ids and, for each id, the Polish label, description and icon
 * that present it. Stories carry only the id. The full entry is found by searching the array for
 * that id, so the id is the link between a story and its topic, while the other fields can be
 * reworded freely.
 */
import type { IconName } from "../../../core/kit/iconRegistry";

/**
 * An id is written the same way here, in its topic entry and in the rows of the story list, so
 * renaming one means changing all of them. The ids leave out Polish diacritics, which the labels
 * keep: "hasla" goes with "Hasła".
 */
export type SafetyTopicId =
  | "phishing"
  | "oszustwa"
  | "falszywe-reklamy"
  | "hasla"
  | "prywatnosc"
  | "cyberprzemoc"
  | "deepfake"
  | "tresci-ai"
  | "fake-news"
  | "nieznajomi"
  | "higiena-cyfrowa"
  | "odpowiedzialne-ai";

export interface SafetyTopic {
  /**
   * Must be unique among the topics, because the lookup stops at the first match and a second
   * entry with the same id would never be found.
   */
  id: SafetyTopicId;
  label: string;
  description: string;
  /**
   * Typed as a name from the icon registry, so a misspelt icon fails the type check.
   */
  icon: IconName;
}

/**
 * The element type rejects an unknown id but doesn't demand an entry for every id. If one is left
 * out, the code still compiles, and a story with that topic gets undefined as its topic.
 */
export const safetyTopics: readonly SafetyTopic[] = [
  {
    id: "phishing",
    label: "Phishing",
    description:
      "Wiadomości i strony, które podszywają się pod znane osoby lub serwisy, by wyłudzić hasło albo dane.",
    icon: "Mail",
  },
  {
    id: "oszustwa",
    label: "Oszustwa w sieci",
    description:
      "Kody z SMS-ów, „darmowe” monety, nieuczciwe wymiany w grach i prośby o pieniądze.",
    icon: "ShieldAlert",
  },
  {
    id: "falszywe-reklamy",
    label: "Fałszywe reklamy",
    description: "Migające okienka „Wygrałeś!”, nierealne promocje i sklepy, które nie istnieją.",
    icon: "Megaphone",
  },
  {
    id: "hasla",
    label: "Hasła",
    description: "Jak tworzyć długie, unikalne hasła i chronić je przed innymi.",
    icon: "KeyRound",
  },
  {
    id: "prywatnosc",
    label: "Prywatność",
    description: "Zdjęcia, lokalizacja, dane osobowe i uprawnienia aplikacji.",
    icon: "LockKeyhole",
  },
  {
    id: "cyberprzemoc",
    label: "Cyberprzemoc",
    description:
      "Krzywdzące wiadomości, memy i wykluczanie — oraz jak wspierać innych i szukać pomocy.",
    icon: "HeartHandshake",
  },
  {
    id: "deepfake",
    label: "Deepfake",
    description: "Podrobione nagrania, zdjęcia i głosy, które wyglądają lub brzmią prawdziwie.",
    icon: "Camera",
  },
  {
    id: "tresci-ai",
    label: "Treści z AI",
    description: "Rozpoznawanie obrazów i tekstów, które mogła wygenerować sztuczna inteligencja.",
    icon: "ScanSearch",
  },
  {
    id: "fake-news",
    label: "Fałszywe informacje",
    description: "Plotki, sensacyjne nagłówki i zrzuty ekranu bez źródła — jak je sprawdzać.",
    icon: "Search",
  },
  {
    id: "nieznajomi",
    label: "Nieznajomi w sieci",
    description: "Prośby o sekrety, zdjęcia lub spotkanie od osób poznanych w internecie.",
    icon: "Users",
  },
  {
    id: "higiena-cyfrowa",
    label: "Higiena cyfrowa",
    description: "Przerwy od ekranu, sen, powiadomienia i własny plan dnia.",
    icon: "Timer",
  },
  {
    id: "odpowiedzialne-ai",
    label: "Odpowiedzialne AI",
    description: "Korzystanie z AI uczciwie: własne myślenie, sprawdzanie i zasady nauczyciela.",
    icon: "Bot",
  },
];
