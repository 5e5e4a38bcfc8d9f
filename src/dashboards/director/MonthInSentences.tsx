import type { ReactNode } from "react";
import { Icon } from "../../core/kit/Icon";
import { plural } from "../../core/text/plural";
import { attentionAreaLabels, shownArea } from "./attentionAreas";
import type { AttentionArea, DirectorDashboardData } from "./directorDashboard";
import { useDirectorFormats } from "./useDirectorFormats";

export function MonthInSentences({ data }: { data: DirectorDashboardData }) {
  return (
    <ul className="month-sentences">
      <Sentence>
        <Attendance attendance={data.attendance} />
      </Sentence>
      <Sentence>
        <Activity activity={data.activity} accounts={data.counts.accounts} />
      </Sentence>
      <Sentence>
        <TeachersWork created={data.report.created} average={data.grades.month.avg} />
      </Sentence>
      <Sentence>
        <Attention attention={data.attention} />
      </Sentence>
      <Sentence>
        <Safety safety={data.safety} />
      </Sentence>
    </ul>
  );
}

function Sentence({ children }: { children: ReactNode }) {
  return (
    <li>
      <Icon name="CheckCircle2" size={22} />
      <p>{children}</p>
    </li>
  );
}

function Attendance({
  attendance: { month, monthChangePp },
}: Pick<DirectorDashboardData, "attendance">) {
  const { number, percent, signed } = useDirectorFormats();
  if (!month.total) return "Brak wpisów frekwencji w ostatnich 30 dniach.";
  return (
    <>
      {"Frekwencja w ostatnich 30 dniach: "}
      <b>{percent(month.rate)}</b>
      {monthChangePp !== null && ` (${signed(monthChangePp, 1)} pp wobec poprzednich 30 dni)`}
      {", "}
      {`${number(month.absent)} ${plural(month.absent, "nieobecność", "nieobecności", "nieobecności")}`}
      .
    </>
  );
}

interface ActivityProps extends Pick<DirectorDashboardData, "activity"> {
  accounts: number;
}

function Activity({ activity, accounts }: ActivityProps) {
  const { number, percent, signed } = useDirectorFormats();
  const { month, monthChangePct, activeUsersMonth, activeMonthPct } = activity;
  return (
    <>
      {"Społeczność szkoły wykonała "}
      <b>{number(month)}</b> {plural(month, "działanie", "działania", "działań")}
      {monthChangePct !== null && ` (${signed(monthChangePct, 1)}%)`}
      {`; aktywnych było ${number(activeUsersMonth)} z ${number(accounts)} kont (${percent(activeMonthPct)}).`}
    </>
  );
}

interface TeachersWorkProps {
  created: DirectorDashboardData["report"]["created"];
  average: number | null;
}

function TeachersWork({ created, average }: TeachersWorkProps) {
  const { number } = useDirectorFormats();
  const [materials, assignments, grades] = [
    created.materials.month,
    created.assignments.month,
    created.grades.month,
  ];
  return (
    <>
      {`Nauczyciele dodali ${number(materials)} ${plural(materials, "materiał", "materiały", "materiałów")}, `}
      {/* Translated as one phrase, since elsewhere "zadań" means the questions of a test, which is
          another word in English. */}
      {plural(
        assignments,
        `${number(assignments)} zadanie i `,
        `${number(assignments)} zadania i `,
        `${number(assignments)} zadań i `,
      )}
      {`${number(grades)} ${plural(grades, "ocenę", "oceny", "ocen")}`}
      {average !== null && ` (średnia ${number(average, 2)})`}.
    </>
  );
}

function Attention({ attention }: Pick<DirectorDashboardData, "attention">) {
  const { number } = useDirectorFormats();
  const classes = new Set(attention.map(({ classId }) => classId)).size;
  const area = mostFrequentArea(attention.map(({ area }) => area));
  if (!area) return "Żadna klasa nie spełnia teraz reguł wymagających uwagi.";
  return (
    <>
      {/* A separate sentence for one class, since its English verb differs too. */}
      {classes === 1
        ? "Uwagi wymaga 1 klasa — najczęściej obszar: "
        : `Uwagi wymaga ${number(classes)} ${plural(classes, "klasa", "klasy", "klas")} — najczęściej obszar: `}
      <b>{attentionAreaLabels[shownArea(area)]}</b>.
    </>
  );
}

/** If several areas are equally frequent, returns the first. */
function mostFrequentArea(areas: readonly AttentionArea[]): AttentionArea | undefined {
  const count = (area: AttentionArea) => areas.filter((other) => other === area).length;
  return areas.toSorted((one, other) => count(other) - count(one))[0];
}

function Safety({
  safety: { open, inProgress, resolvedMonth },
}: Pick<DirectorDashboardData, "safety">) {
  const { number } = useDirectorFormats();
  const waiting = open + inProgress;
  if (waiting) {
    const noun = plural(
      waiting,
      "zgłoszenie bezpieczeństwa czeka",
      "zgłoszenia bezpieczeństwa czekają",
      "zgłoszeń bezpieczeństwa czeka",
    );
    return `${number(waiting)} ${noun} na decyzję.`;
  }
  const noun = plural(resolvedMonth, "sprawa zamknięta", "sprawy zamknięte", "spraw zamkniętych");
  return (
    <>
      {"Brak otwartych zgłoszeń bezpieczeństwa"}
      {resolvedMonth > 0 && `; ${number(resolvedMonth)} ${noun} w 30 dniach`}.
    </>
  );
}
