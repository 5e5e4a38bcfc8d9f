/*
 * Turns an entry about a class that needs attention into two texts: what the problem is and what
 * may help. The entry's `area` selects the case, and with it the shape of `values`. Numbers pass
 * through the formats given by the caller, so the function calls no hook and needs no component
 * around it. Parts without data are left out of the sentence rather than shown as zero or blank.
 */
import type { ReactNode } from "react";
import { plural } from "../../../core/text/plural";
import { pointsWord } from "../../charts/changeText";
import type { ClassAttentionEntry } from "../directorDashboard";
import type { DirectorFormats } from "../directorFormats";

/**
 * `description` is a node because most cases join optional pieces in a fragment, where React draws
 * nothing for false.
 */
interface AttentionRowText {
  description: ReactNode;
  recommendation: string;
}

/** The problem in a class, and what may help. */
export function attentionRowText(
  entry: ClassAttentionEntry,
  { number, percent, signed }: DirectorFormats,
): AttentionRowText {
  // Checking `area` also narrows the type of `entry.values`, so it must be read inside each case
  // and not before the switch.
  switch (entry.area) {
    case "ATTENDANCE": {
      const { rate, change, absences = 0 } = entry.values;
      // The check is for a number and not for truthiness, so a change of 0 is still shown, while a
      // missing one leaves out the brackets.
      const points = typeof change === "number" && ` (${signed(change, 1)} ${pointsWord(change)})`;
      return {
        description: (
          <>
            {`Frekwencja ${percent(rate)} w 7 dni`}
            {points}
            {", "}
            {`${number(absences)} ${plural(absences, "nieobecność", "nieobecności", "nieobecności")}`}
          </>
        ),
        recommendation: "Rozmowa z wychowawcą, kontakt z rodzicami.",
      };
    }
    case "ENGAGEMENT": {
      // The comparison with the week before appears only if there were actions then; a missing
      // `prevActions` counts as 0 and drops it.
      const { active, students, actions, prevActions = 0 } = entry.values;
      return {
        description: (
          <>
            {`${number(active)} z ${number(students)} uczniów aktywnych w 7 dni`}
            {prevActions > 0 &&
              `; ${number(actions)} działań wobec ${number(prevActions)} tydzień wcześniej`}
          </>
        ),
        recommendation: "Zmotywować uczniów, wsparcie wychowawcy.",
      };
    }
    case "RESULTS": {
      // Two different problems share this area. An average below 3 is reported as the problem, so
      // 2.99 leads to the text on grades. With 3 or more, or no grades to average, the text is
      // about exercises solved without help.
      const { avg, grades, independentPct } = entry.values;
      return avg !== null && avg < 3
        ? {
            description: `Średnia ocen ${number(avg, 2)} z ${number(grades)} ${plural(grades, "oceny", "ocen", "ocen")} (60 dni)`,
            recommendation: "Zajęcia wyrównawcze, analiza przyczyn.",
          }
        : {
            description: `${percent(independentPct)} ćwiczeń rozwiązanych samodzielnie (60 dni)`,
            recommendation: "Powtórka z nauczycielem, ćwiczenia z podpowiedziami.",
          };
    }
    // Takes every area not named above. The comma depends on `praise` too, so that the text
    // doesn't end in one when there is no praise.
    default: {
      const { warnings, praise } = entry.values;
      return {
        description: (
          <>
            {`${number(warnings)} ${plural(warnings, "uwaga", "uwagi", "uwag")} w ostatnich 30 dniach`}
            {praise > 0 && ", "}
            {praise > 0 && `${number(praise)} ${plural(praise, "pochwała", "pochwały", "pochwał")}`}
          </>
        ),
        recommendation: "Rozmowa z pedagogiem, działania profilaktyczne.",
      };
    }
  }
}
