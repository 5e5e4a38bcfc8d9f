import { type Role, teachingStaffRoles } from "../../core/school/roles";
import type { RecordKindKey } from "../../journal/records/recordKinds";

/** Limits who can open a screen. */
interface Access {
  /** Only these roles. */
  roles?: readonly Role[];
  /** Only users who may see these records. */
  permission?: RecordKindKey;
}

export const classroomRoles: readonly Role[] = ["STUDENT", "PARENT", ...teachingStaffRoles];
const teachers: Access = { roles: teachingStaffRoles };
const pupils: Access = { roles: ["STUDENT"] };

/**
 * The screens that a spoken or typed command can open. Each has a pattern for the command in lower
 * case without accents, the key of its address, and its title. The first match applies.
 */
export const commandScreens: readonly (readonly [
  pattern: RegExp,
  key: string,
  label: string,
  access?: Access,
])[] = [
  [/rozwoj ucznia|postep.*dziecka|mocne strony|raport rodzica/, "progress", "Rozwój ucznia"],
  [/zajecia dodatkowe|kola zainteresowan|swietlica|lista rezerwowa/, "clubs", "Zajęcia dodatkowe"],
  [
    /popros.*pomoc|potrzebuje pomocy|prosba o rozmowe|zglos.*problem.*szkol|porozmawia.*pedagog/,
    "pomoc",
    "Poproś o pomoc",
  ],
  [
    /klasyfikacj|oceny roczne|oceny srodroczne|zestawieni.*ocen/,
    "classification",
    "Zestawienia klasyfikacji",
    { roles: classroomRoles },
  ],
  [
    /konsultacj|spotkani.*nauczyciel|dyzur.*nauczyciel|rezerwacj.*termin/,
    "consultations",
    "Konsultacje",
  ],
  [
    /sprawdzian.*online|kartkowk.*online|test.*online|wyniki sprawdzian/,
    "exams",
    "Sprawdziany online",
    { roles: classroomRoles, permission: "materials" },
  ],
  [/powiadomien|skrzynk.*informacji/, "notifications", "Powiadomienia"],
  // This screen is not in the list of modules, where the English names of other screens are found.
  [/centrum mozliwosci|katalog modulow|all features/, "centrum", "Centrum możliwości"],
  [/studio rozmowy|wybor awatara|moj asystent/, "studio", "Studio rozmowy"],
  [/pracowni.*lekcji/, "lab", "Pracownia lekcji", teachers],
  [/bank pytan/, "questionbank", "Bank pytań", teachers],
  [/ocenian|oddane prace|sprawdz prace/, "review", "Pracownia oceniania", teachers],
  [/usprawiedliw/, "excuses", "Usprawiedliwienia", { permission: "excuses" }],
  [
    /co mam dzis|moj plan|plan lekcji|dzisiejsz|otworz plan/,
    "planner",
    "Plan tygodnia",
    { permission: "lessons" },
  ],
  [/frekwenc|obecnosc/, "attendance", "Frekwencja", { permission: "attendance" }],
  [/oceny|ocenami/, "grades", "Oceny", { permission: "grades" }],
  [/zadania|prace domowe/, "assignments", "Zadania", { permission: "assignments" }],
  [/wiadomos/, "messages", "Wiadomości"],
  [/material|bibliotek/, "materials", "Materiały", { permission: "materials" }],
  [/ogloszeni/, "announcements", "Ogłoszenia", { permission: "announcements" }],
  [/projekt/, "projects", "Projekty", { permission: "projects" }],
  [/moj profil|ustawienia konta/, "profile", "Mój profil"],
  [/cwiczeni|sciezk|codzienn.*nauk/, "practice", "Codzienna nauka"],
  [/bezpiecz|cybermiast/, "safe", "DazirOdur", pupils],
  [/misje|quest/, "quests", "VeltaQuest", pupils],
  [/asystent|tutor|velta ai/, "ai", "Velta AI"],
  [/start|pulpit/, "", "Start"],
];
