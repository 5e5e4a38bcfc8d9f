import { IconChip } from "../../core/kit/IconChip";
import type { IconName } from "../../core/kit/iconRegistry";
import { teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { DashboardPanel } from "../pieces/DashboardPanel";
import { DiscoverRow } from "./DiscoverRow";

interface Step {
  to: string;
  label: string;
  icon: IconName;
}

const forTeaching: readonly Step[] = [
  { to: "/app/assignments", label: "Wyślij zadanie", icon: "Send" },
  { to: "/app/materials", label: "Otwórz materiały", icon: "Files" },
  { to: "/app/attendance", label: "Sprawdź obecność", icon: "ClipboardCheck" },
];
const forOthers: readonly Step[] = [
  { to: "/app/grades", label: "Zobacz oceny", icon: "GraduationCap" },
  { to: "/app/messages", label: "Napisz wiadomość", icon: "Mail" },
  { to: "/app/events", label: "Sprawdź kalendarz", icon: "CalendarDays" },
];

export function QuickSteps() {
  const { role } = useSchool().b.user;
  return (
    <DashboardPanel className="card discover-card quick-steps" title="Szybkie kroki">
      <ul>
        {(teachingStaffRoles.includes(role) ? forTeaching : forOthers).map(
          ({ to, label, icon }) => (
            <DiscoverRow key={to} to={to} endIcon="ChevronRight">
              <IconChip name={icon} tone="blue" size={19} />
              <b>{label}</b>
            </DiscoverRow>
          ),
        )}
      </ul>
    </DashboardPanel>
  );
}
