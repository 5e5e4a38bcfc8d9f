import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { MascotIllustration } from "../../core/kit/MascotIllustration";
import { type Role, teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import "./VeltaOffer.css";

/** Invites users to Velta, the AI assistant, and parents to an activity with their child. */
export function VeltaOffer() {
  const { user, ai } = useSchool().b;
  const { title, text, action, to } = offer(user.role);
  return (
    <section className="velta-offer">
      <Icon name="Sparkles" size={24} />
      <h2>{title}</h2>
      <p>{text}</p>
      <Link className="button" to={to}>
        {action}
        <Icon name="ArrowRight" size={18} />
      </Link>
      <small>
        {ai.configured
          ? "Nauczyciel zachowuje kontrolę nad materiałami."
          : "AI oczekuje na konfigurację szkoły."}
      </small>
      <MascotIllustration />
    </section>
  );
}

function offer(role: Role) {
  if (teachingStaffRoles.includes(role)) {
    return {
      title: "Przygotuj lekcję z AI",
      text: "Od pomysłu do scenariusza. Twoje doświadczenie, wsparcie Velty.",
      action: "Otwórz VeltaTeacher",
      to: "/app/ai",
    };
  }
  if (role === "PARENT") {
    return {
      title: "Wspólnie przez 10 minut",
      text: "Odkryj prostą aktywność do wykonania razem z dzieckiem.",
      action: "Zobacz postępy",
      to: "/app/reports",
    };
  }
  return {
    title: "Rozłóżmy to na małe kroki.",
    text: "Velta zada pytania i pomoże Ci znaleźć własny sposób.",
    action: "Porozmawiaj z Veltą",
    to: "/app/ai",
  };
}
