import type { IconName } from "../../core/kit/iconRegistry";
import { leadershipRoles, type Role, teachingStaffRoles } from "../../core/school/roles";

interface RoleWelcome {
  look: "for-student" | "for-parent" | "for-director" | "for-teacher";
  title: string;
  text: string;
}

const forStudent: RoleWelcome = {
  look: "for-student",
  title: "Ciekawość prowadzi dalej.",
  text: "Wybierz mały krok, odkryj swój sposób i zobacz, ile już potrafisz.",
};
const forParent: RoleWelcome = {
  look: "for-parent",
  title: "Blisko dziecka. Każdego dnia.",
  text: "Zaplanuj spokojne dziesięć minut razem. Sprawdź zadania i szkolne wiadomości.",
};
const forLeaders: RoleWelcome = {
  look: "for-director",
  title: "Twoja szkoła. Wspólny kierunek.",
  text: "Przejdź od informacji do działania: plan, kadra, komunikacja i zasady w jednym miejscu.",
};
const forTeacher: RoleWelcome = {
  look: "for-teacher",
  title: "Twoje pomysły. Wyjątkowe lekcje.",
  text: "Zaplanuj zajęcia, dopasuj materiały i zostaw więcej miejsca na rozmowę z uczniami.",
};
const forOthers: RoleWelcome = {
  look: "for-teacher",
  title: "Jedna przestrzeń. Wiele możliwości.",
  text: "Wybierz obszar, którym chcesz się dziś zająć. Wszystko w zakresie Twoich uprawnień.",
};

export function roleWelcome(role: Role): RoleWelcome {
  if (role === "STUDENT") return forStudent;
  if (role === "PARENT") return forParent;
  if (leadershipRoles.includes(role)) return forLeaders;
  return role === "TEACHER" ? forTeacher : forOthers;
}

interface FirstStep {
  to: string;
  icon: IconName;
  label: string;
}

/** The main button of the welcome. */
export function firstStep(role: Role): FirstStep {
  if (teachingStaffRoles.includes(role)) {
    return { to: "/app/lab", icon: "Palette", label: "Otwórz pracownię" };
  }
  if (role === "STUDENT") {
    return { to: "/app/practice", icon: "Footprints", label: "Rozpocznij naukę" };
  }
  const to = role === "PARENT" ? "/app/assignments" : "/app/centrum";
  return { to, icon: "Compass", label: "Wybierz działanie" };
}
