import type { ReactNode } from "react";
import { Icon } from "../../core/kit/Icon";
import { plural } from "../../core/text/plural";
import { attentionAreaLabels } from "./attentionAreas";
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
  const { n, pct, signed } = useDirectorFormats();
  if (!month.total) return "Brak wpisów frekwencji w ostatnich 30 dniach.";
  return (
    <>
      {"Frekwencja w ostatnich 30 dniach: "}
      <b>{pct(month.rate)}</b>
      {monthChangePp !== null && ` (${signed(monthChangePp, 1)} pp wobec poprzednich 30 dni)`}
      {", "}
      {`${n(month.absent)} ${plural(month.absent, "nieobecność", "nieobecności", "nieobecności")}`}.
    </>
  );
}

interface ActivityProps extends Pick<DirectorDashboardData, "activity"> {
  accounts: number;
}

function Activity({ activity, accounts }: ActivityProps) {
  const { n, pct, signed } = useDirectorFormats();
  const { month, monthChangePct, activeUsersMonth, activeMonthPct } = activity;
  return (
    <>
      {"Społeczność szkoły wykonała "}
      <b>{n(month)}</b> {plural(month, "działanie", "działania", "działań")}
      {monthChangePct !== null && ` (${signed(monthChangePct, 1)}%)`}
      {`; aktywnych było ${n(activeUsersMonth)} z ${n(accounts)} kont (${pct(activeMonthPct)}).`}
    </>
  );
}

interface TeachersWorkProps {
  created: DirectorDashboardData["report"]["created"];
  average: number | null;
}

function TeachersWork({ created, average }: TeachersWorkProps) {
  const { n } = useDirectorFormats();
  const [materials, assignments, grades] = [
    created.materials.month,
    created.assignments.month,
    created.grades.month,
  ];
  return (
    <>
      {`Nauczyciele dodali ${n(materials)} ${plural(materials, "materiał", "materiały", "materiałów")}, `}
      {/* Translated as one phrase, since elsewhere "zadań" means the questions of a test, which is
          another word in English. */}
      {plural(
        assignments,
        `${n(assignments)} zadanie i `,
        `${n(assignments)} zadania i `,
        `${n(assignments)} zadań i `,
      )}
      {`${n(grades)} ${plural(grades, "ocenę", "oceny", "ocen")}`}
      {average !== null && ` (średnia ${n(average, 2)})`}.
    </>
  );
}

function Attention({ attention }: Pick<DirectorDashboardData, "attention">) {
  const { n } = useDirectorFormats();
  const classes = new Set(attention.map(({ classId }) => classId)).size;
  const area = mostFrequentArea(attention.map(({ area }) => area));
  if (!area) return "Żadna klasa nie spełnia teraz reguł wymagających uwagi.";
  return (
    <>
      {/* A separate sentence for one class, since its English verb differs too. */}
      {classes === 1
        ? "Uwagi wymaga 1 klasa — najczęściej obszar: "
        : `Uwagi wymaga ${n(classes)} ${plural(classes, "klasa", "klasy", "klas")} — najczęściej obszar: `}
      <b>{attentionAreaLabels[area]}</b>.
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
  const { n } = useDirectorFormats();
  const waiting = open + inProgress;
  if (waiting) {
    const noun = plural(
      waiting,
      "zgłoszenie bezpieczeństwa czeka",
      "zgłoszenia bezpieczeństwa czekają",
      "zgłoszeń bezpieczeństwa czeka",
    );
    return `${n(waiting)} ${noun} na decyzję.`;
  }
  const noun = plural(resolvedMonth, "sprawa zamknięta", "sprawy zamknięte", "spraw zamkniętych");
  return (
    <>
      {"Brak otwartych zgłoszeń bezpieczeństwa"}
      {resolvedMonth > 0 && `; ${n(resolvedMonth)} ${noun} w 30 dniach`}.
    </>
  );
}
