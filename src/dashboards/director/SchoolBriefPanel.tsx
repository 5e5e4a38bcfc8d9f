/*
 * Renders the card that sums up the school: contact details, four headline facts and a breakdown
 * of its accounts by kind. `SchoolBriefPanel` splits the dashboard data into `school` and
 * `counts`, fills the facts itself and hands `counts` on to `AccountStructure`. That component
 * narrows a fixed list of account kinds to those in use, then draws the bar, its spoken label and
 * the legend from that one narrowed list, so the three agree. Nothing here holds state or loads
 * data.
 */
import type { ReactNode } from "react";
import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { IconChip, type Tone } from "../../core/kit/IconChip";
import { plural } from "../../core/text/plural";
import { useUiText } from "../../core/translation/useUiText";
import { ChartLegend } from "../charts/ChartLegend";
import { DashboardPanel } from "../pieces/DashboardPanel";
import type { DirectorDashboardData } from "./directorDashboard";
import { useDirectorFormats } from "./useDirectorFormats";
import "./SchoolBriefPanel.css";

/**
 * Empty strings steer the contact block. An empty name or address gets a substitute text, the
 * latter with a link to the settings, while an empty email or phone leaves out its whole row.
 */
export function SchoolBriefPanel({ data }: { data: DirectorDashboardData }) {
  const { school, counts } = data;
  const { number } = useDirectorFormats();
  return (
    <DashboardPanel
      className="card school-brief"
      title="Twoja szkoła w skrócie"
      icon="School"
      beside={school.isTest && <span className="badge info">Szkoła przykładowa</span>}
    >
      <img src="/art/photos/school-600.webp" alt="" width={600} height={343} loading="lazy" />
      <div className="brief-contact">
        {school.name ? <b translate="no">{school.name}</b> : <b>Twoja szkoła</b>}
        {school.address ? (
          <p translate="no">
            <Icon name="MapPin" size={16} />
            {school.address}
          </p>
        ) : (
          <p className="muted">
            {"Adres nieuzupełniony — "}
            <Link to="/app/settings">uzupełnij w ustawieniach</Link>
          </p>
        )}
        {school.email && (
          <p translate="no">
            <Icon name="Mail" size={16} />
            {school.email}
          </p>
        )}
        {school.phone && (
          <p translate="no">
            <Icon name="Phone" size={16} />
            {school.phone}
          </p>
        )}
      </div>
      <ul className="brief-facts">
        <Fact icon="Users" tone="blue">
          <b>{number(counts.students)}</b> {plural(counts.students, "uczeń", "uczniów", "uczniów")}
        </Fact>
        <Fact icon="GraduationCap" tone="violet">
          <b>{number(counts.teachers)}</b>{" "}
          {plural(
            counts.teachers,
            "nauczyciel i specjalista",
            "nauczycieli i specjalistów",
            "nauczycieli i specjalistów",
          )}
        </Fact>
        <Fact icon="School" tone="mint">
          <b>{number(counts.classes)}</b>{" "}
          {plural(counts.classes, "oddział (klasa)", "oddziały (klasy)", "oddziałów (klas)")}
        </Fact>
        <Fact icon="CalendarDays" tone="sky">
          {school.year ? (
            <>
              {"Rok szkolny "}
              <b>{school.year}</b>
            </>
          ) : (
            "Rok szkolny nieustawiony"
          )}
        </Fact>
      </ul>
      <blockquote>
        <Icon name="Heart" size={18} />
        „Każde dziecko ma w sobie ogromny potencjał. Naszą rolą jest pomóc mu go odkryć.”
      </blockquote>
      <AccountStructure counts={counts} />
    </DashboardPanel>
  );
}

function Fact({ icon, tone, children }: { icon: string; tone: Tone; children: ReactNode }) {
  return (
    <li>
      <IconChip name={icon} tone={tone} size={18} />
      <span>{children}</span>
    </li>
  );
}

/**
 * The kinds must not overlap, because their counts are added up. That is why the key is
 * `teachersOnly`: `counts.teachers` includes specialists, so with 20 teachers and 5 specialists it
 * would bring the sum to 30 instead of 25. The order here is the order in the bar and the legend.
 */
const accountKinds = [
  { key: "students", label: "Uczniowie", color: "var(--chart-1)" },
  { key: "parents", label: "Rodzice", color: "var(--chart-3)" },
  { key: "teachersOnly", label: "Nauczyciele", color: "var(--chart-2)" },
  { key: "specialists", label: "Specjaliści", color: "var(--chart-4)" },
  { key: "leadership", label: "Dyrekcja", color: "var(--chart-5)" },
] as const;

function AccountStructure({ counts }: Pick<DirectorDashboardData, "counts">) {
  const { number } = useDirectorFormats();
  // Needed for the `aria-label`, which joins each translated label with its number into one
  // string. The legend gets the labels untranslated.
  const uiText = useUiText();
  // A missing count drops out here too, since `undefined > 0` is false, and so cannot turn the sum
  // into NaN.
  const parts = accountKinds.filter(({ key }) => counts[key] > 0);
  // Adds up the parts shown rather than reading `counts.accounts`, so the heading matches the bar.
  // The raw counts also serve as `flexGrow`: 30 and 10 share the free space 3 to 1. The initial 0
  // lets `reduce` accept an empty list, and that 0 then selects the text for no accounts.
  const total = parts.reduce((sum, { key }) => sum + counts[key], 0);
  return (
    <div className="brief-accounts">
      <h3>
        Struktura kont w szkole
        <span>
          <b>{number(total)}</b> {plural(total, "konto", "konta", "kont")}
        </span>
      </h3>
      {total ? (
        <>
          <div
            role="img"
            aria-label={parts
              .map(({ key, label }) => `${uiText(label)}: ${number(counts[key])}`)
              .join(", ")}
          >
            {parts.map(({ key, color }) => (
              <span key={key} style={{ flexGrow: counts[key], background: color }} />
            ))}
          </div>
          <ChartLegend
            items={parts.map(({ key, label, color }) => ({
              name: label,
              color,
              figure: number(counts[key]),
            }))}
          />
        </>
      ) : (
        <p className="muted">Brak aktywnych kont.</p>
      )}
    </div>
  );
}
