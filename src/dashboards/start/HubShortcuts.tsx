import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";

const shortcuts = [
  { path: "/app/ai", icon: "Sparkles", label: "Pomoc w nauce" },
  { path: "/app/messages", icon: "MessagesSquare", label: "Rozmowy ze szkołą" },
  { path: "/app/exams", icon: "ClipboardCheck", label: "Sprawdziany online" },
  { path: "/app/trips", icon: "BusFront", label: "Wycieczki i zgody" },
  { path: "/app/consultations", icon: "CalendarDays", label: "Konsultacje" },
];

export function HubShortcuts() {
  return (
    <nav className="hub-shortcuts" aria-label="Na skróty">
      {shortcuts.map(({ path, icon, label }) => (
        <Link key={path} className="card" to={path}>
          <Icon name={icon} />
          {label}
          <Icon name="ArrowUpRight" size={18} />
        </Link>
      ))}
    </nav>
  );
}
