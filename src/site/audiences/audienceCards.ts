/*
 * Holds the short description of each audience, and derives from that list the type of the valid
 * ids. audiencePages.ts walks the list in order and adds the longer story with the same id to each
 * card, so a card is one half of a page. The order here is therefore also the order of
 * `audiencePages`. The field names of a card and a story must stay distinct, because the story is
 * spread last and would overwrite a card's field of the same name.
 */
import type { IconName } from "../../core/kit/iconRegistry";

/** An audience as the site shows it in links to its page. */
export interface AudienceCard {
  /** The last part of its page's address. */
  id: string;
  /**
   * A noun for the audience itself, such as "Szkoła", where `title` has the form "Dla szkoły". The
   * test of the page lookup compares this value, so rewording the school's name means changing the
   * test too.
   */
  name: string;
  /**
   * Has to read well in the middle of a sentence as well as alone. The breadcrumbs show it as it
   * is, RoleHero puts it into capitals, and RolePage puts it into lower case after "Możliwości",
   * as in "Możliwości dla rodzica".
   */
  title: string;
  /**
   * Its exact Polish wording is the key of its entry in english.ts. Changing even a comma here
   * separates the two, so both places must be edited together. The same holds for `title` and
   * `lead`.
   */
  tagline: string;
  /**
   * Limited to the registered icon names, so a misspelt icon stops the build instead of leaving a
   * gap on the page.
   */
  icon: IconName;
  /** The photo in links to the page. `home` and `institution` have none and show the icon. */
  art: "student" | "teacher" | "parent" | "director" | "home" | "institution";
  /**
   * Appears beyond the links too: RoleHero passes it to the page heading, above the story's
   * `intro`. It should therefore make sense before the longer text and not merely repeat it.
   */
  lead: string;
}

/**
 * `as const` keeps each id as a literal, and `satisfies` checks the cards against AudienceCard
 * without widening them to `string`. Ids must be unique, because the page lookup stops at the
 * first match and a second card with the same id could never be opened. Renaming an id also
 * changes the page's address. `audiencesWithPlan` in RoleDay and `demos` in RolePage repeat some
 * ids as plain strings, so the compiler does not point them out after a rename.
 */
export const audienceCards = [
  {
    id: "ucznia",
    name: "Uczeń",
    title: "Dla ucznia",
    tagline: "Odkrywaj po swojemu",
    icon: "Rocket",
    art: "student",
    lead: "Misje, krótkie ćwiczenia i tutor, który pyta, zamiast podawać wynik.",
  },
  {
    id: "nauczyciela",
    name: "Nauczyciel",
    title: "Dla nauczyciela",
    tagline: "Twórz i prowadź lekcje",
    icon: "Sparkles",
    art: "teacher",
    lead: "Przygotowanie lekcji, dziennik i sprawdziany na jednym biurku.",
  },
  {
    id: "rodzica",
    name: "Rodzic",
    title: "Dla rodzica",
    tagline: "Bądź blisko, wspieraj",
    icon: "Heart",
    art: "parent",
    lead: "Oceny, obecność i wiadomości ze szkoły w jednym spokojnym widoku.",
  },
  {
    id: "dyrektora",
    name: "Dyrektor",
    title: "Dla dyrektora",
    tagline: "Organizuj z jasnym obrazem",
    icon: "ChartNoAxesCombined",
    art: "director",
    lead: "Plan, frekwencja, dokumenty i decyzje całej szkoły pod ręką.",
  },
  {
    id: "szkoly",
    name: "Szkoła",
    title: "Dla szkoły",
    tagline: "Połącz szkolny dzień",
    icon: "School",
    art: "home",
    lead: "Dziennik, nauka i kontakt z rodzicami na jednej platformie.",
  },
  {
    id: "samorzadu",
    name: "Samorząd",
    title: "Dla samorządu",
    tagline: "Zaplanuj wspólny pilotaż",
    icon: "Building2",
    art: "institution",
    lead: "Wspólny pilotaż dla kilku szkół, z liczbami zbiorczymi zamiast danych uczniów.",
  },
  {
    id: "ministerstwa",
    name: "Ministerstwo",
    title: "Dla instytucji edukacyjnych",
    tagline: "Rozmowa o edukacji",
    icon: "Landmark",
    art: "institution",
    lead: "Otwarta rozmowa o AI w szkole i o tym, co da się uczciwie zmierzyć.",
  },
] as const satisfies readonly AudienceCard[];

/**
 * The union of the ids in the list, "ucznia" | "nauczyciela" and so on, so it grows with each new
 * card. `stories` in audiencePages.ts is a record over this type: a card added without a story, or
 * a story left behind after its card is removed, is a type error. This is why the merge there
 * needs no check for a missing story.
 */
export type AudienceId = (typeof audienceCards)[number]["id"];
