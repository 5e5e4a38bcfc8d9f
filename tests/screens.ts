import type { Page } from "@playwright/test";
import { demoSheetId } from "../service/demo/answerSheets";
import { demoBoardLink } from "../service/demo/boards";
import { demoExamId } from "../service/demo/exams";
import { classIdOf } from "../service/demo/ids";
import { demoId } from "../service/demo/seeded";
import type { Person } from "../tools/localSchool";
import { press } from "../tools/press";
import { settled } from "../tools/settled";

interface Screen {
  address: string;
  /** Whose screen it is, one test for each; nobody's when absent. */
  as?: Person[];
  /** What to press first, one after another: dialogs are tested like screens. */
  press?: string[];
  /** The school keeps what is pressed, so that the next visit would find it done. */
  ownSchool?: true;
}

const exam = (topicId: string) => `/app/exams?open=${demoExamId(topicId)}`;
const material = (title: string) => demoId(`materials:${title}`);

/** Every screen of the product has its line here; record kinds may share those of a few. */
export const listedScreens: Screen[] = [
  { address: "/start" },
  { address: "/start", press: ["Rodzic", "Pierwsze logowanie"] },
  { address: "/logowanie" },
  { address: "/logowanie?school=DEMO&student=1" },
  { address: "/odzyskaj" },
  { address: "/odzyskaj?token=1" },
  { address: "/odzyskaj?token=1&purpose=magic" },
  { address: "/rejestracja" },
  { address: "/rejestracja?typ=rodzina" },
  { address: "/potwierdz?token=1" },
  { address: "/usuwanie-konta?zaplanowano=1" },
  { address: "/usuwanie-konta?anuluj=1" },
  { address: demoBoardLink },
  { address: "/regulamin" },
  { address: "/prywatnosc" },
  { address: "/cookies" },
  { address: "/odstapienie" },
  { address: "/nieznana-strona" },
  {
    address: "/app",
    as: ["student", "parent", "teacher", "instructor", "director", "counselor", "district_admin"],
  },
  { address: "/app", as: ["parent"], press: ["Pokaż instrukcję krok po kroku"] },
  { address: "/app", as: ["parent"], press: ["Aktywność"] },
  { address: "/app", as: ["parent"], press: ["Osiągnięcia"] },
  {
    address: "/app/profile",
    as: ["teacher", "student"],
    press: ["Polecenia głosowe", "Co mam dziś?"],
  },
  { address: "/app/nieznany-widok", as: ["teacher"] },
  { address: "/app/szukaj?q=klasa", as: ["teacher"] },
  { address: "/app/messages", as: ["student"], press: ["Otwórz wyszukiwanie"] },
  { address: "/app/centrum", as: ["teacher", "student"] },
  { address: "/app/centrum", as: ["parent"], press: ["Tylko przypięte"] },
  { address: "/app/discover", as: ["teacher", "parent", "student"] },
  { address: "/app/ai", as: ["student", "parent", "teacher"] },
  {
    address: "/app/ai",
    as: ["student"],
    press: [
      "Zadanie, zdjęcie i głos",
      "Nie rozumiem mnożenia",
      "Wyślij wiadomość",
      "Zgłoś tę odpowiedź",
    ],
    ownSchool: true,
  },
  { address: "/app/ai", as: ["teacher"], press: ["Studio materiałów", "Dopasowanie i źródła"] },
  { address: "/app/ai", as: ["teacher"], press: ["Warsztat premium"] },
  { address: "/app/ai", as: ["teacher"], press: ["Warsztat premium", "Popraw z moimi uwagami"] },
  { address: "/app/ai", as: ["student"], press: ["Mój pakiet AI"] },
  { address: "/app/providers", as: ["director"], press: ["OpenAI"] },
  { address: "/app/studio", as: ["student", "teacher"] },
  { address: "/app/studio", as: ["parent"], press: ["Poznaj Mila", "Polecenia"] },
  { address: "/app/studio", as: ["teacher"], press: ["Postać i głos"] },
  { address: "/app/avatars", as: ["student", "director"] },
  { address: "/app/reports", as: ["director", "parent"] },
  { address: "/app/attendance-session", as: ["teacher"] },
  { address: "/app/planner", as: ["teacher", "director", "student"] },
  {
    address: "/app/planner",
    as: ["teacher"],
    press: ["Dodaj cykl lekcji", "Śr", "Sprawdź podgląd cyklu"],
  },
  { address: "/app/gradebook", as: ["teacher", "parent"] },
  { address: "/app/gradebook", as: ["teacher"], press: ["Wpisz poprawę oceny"] },
  { address: "/app/gradebook", as: ["teacher"], press: ["Zmień"] },
  { address: "/app/review", as: ["teacher"], press: ["Zaproponuj kryteria"] },
  { address: "/app/review", as: ["teacher"], press: ["Do sprawdzenia", "Sprawdź"] },
  { address: "/app/review", as: ["parent"] },
  { address: "/app/excuses", as: ["student"] },
  { address: "/app/excuses", as: ["parent"], press: ["i jeszcze", "Złóż wniosek"] },
  { address: "/app/excuses", as: ["director"], press: ["Rozpatrz wniosek"] },
  { address: "/app/pomoc", as: ["student", "teacher"] },
  {
    address: `/app/safety?open=${demoId("safety:odpowiedz")}`,
    as: ["director"],
    press: ["Pokaż zgłoszoną odpowiedź"],
  },
  { address: "/app/operations", as: ["director", "teacher", "parent"] },
  { address: "/app/operations", as: ["director"], press: ["Próbna ewakuacja"] },
  { address: "/app/operations", as: ["director"], press: ["Przydziel zadanie"] },
  { address: "/app/clubs", as: ["student"] },
  { address: "/app/clubs", as: ["parent", "instructor"], press: ["Szczegóły i zapisy"] },
  { address: "/app/clubs", as: ["director"], press: ["Utwórz zajęcia"] },
  { address: "/app/classification", as: ["parent"], press: ["Opublikowane"] },
  {
    address: "/app/classification",
    as: ["teacher"],
    press: ["W przygotowaniu", "Wpisz ocenę"],
  },
  { address: "/app/classification", as: ["director"], press: ["Opublikowane"] },
  {
    address: "/app/classification",
    as: ["director"],
    press: ["Do zatwierdzenia", "Zwróć do przygotowania"],
  },
  {
    address: "/app/classification",
    as: ["director"],
    press: ["W przygotowaniu", "Skład i przydziały", "Dodaj przedmiot"],
  },
  { address: "/app/classification", as: ["director"], press: ["Nowe zestawienie"] },
  { address: "/app/consultations", as: ["student"] },
  { address: "/app/consultations", as: ["parent"], press: ["Zarezerwuj termin"] },
  { address: "/app/consultations", as: ["teacher"], press: ["Dodaj termin konsultacji"] },
  { address: "/app/consultations", as: ["teacher"], press: ["Odwołaj termin"] },
  { address: "/app/school-years", as: ["director", "teacher", "parent"] },
  { address: "/app/school-years", as: ["director"], press: ["Uzupełnij"] },
  { address: "/app/school-years", as: ["director"], press: ["Zamknięcie i archiwum"] },
  { address: "/app/school-years", as: ["director"], press: ["Kolejny rok"] },
  { address: "/app/trips", as: ["teacher", "parent", "student"] },
  { address: "/app/trips", as: ["parent"], press: ["Moja decyzja"] },
  { address: "/app/trips", as: ["teacher"], press: ["Edytuj Wycieczka do Muzeum Zabawek"] },
  { address: "/app/trips", as: ["teacher"], press: ["Historia decyzji", "Informacje, których"] },
  { address: "/app/messages", as: ["teacher", "student"] },
  { address: "/app/messages", as: ["parent"], press: ["Antek i ułamki", "Zgłoś wiadomość"] },
  { address: "/app/messages", as: ["parent"], press: ["Nowa wiadomość", "Użyj gotowego szablonu"] },
  { address: "/app/messages", as: ["teacher"], press: ["Grupowe", "Rodzice uczniów klasy 5a"] },
  {
    address: "/app/messages",
    as: ["teacher"],
    press: ["Wiadomość do grupy", "Użyj gotowego szablonu", "Zaproszenie na wywiadówkę"],
  },
  { address: "/app/questionbank", as: ["teacher", "parent"] },
  { address: "/app/questionbank?q=nic-takiego", as: ["teacher"] },
  { address: "/app/questionbank?open=mat-ulamki-4", as: ["teacher"] },
  {
    address: "/app/questionbank?open=mat-ulamki-4",
    as: ["teacher"],
    press: ["Pokaż klucz nauczyciela"],
  },
  { address: "/app/questionbank?open=his-konstytucja-1", as: ["director"], press: ["Scenariusz"] },
  { address: "/app/questionbank", as: ["director"], press: ["Moje pytania", "Nowe pytanie"] },
  { address: "/app/questionbank", as: ["teacher"], press: ["Moje pytania", "Edytuj pytanie"] },
  { address: "/app/questionbank", as: ["teacher"], press: ["Moje pytania", "Z materiału"] },
  {
    address: "/app/questionbank",
    as: ["teacher"],
    press: ["Moje pytania", "Wybierz pytanie", "Ułóż zestaw"],
  },
  { address: "/app/quests", as: ["student", "parent"] },
  { address: "/app/quests", as: ["student"], press: ["Strefa AI", "Następna misja"] },
  { address: "/app/quests?mission=safe-prize", as: ["student", "parent"] },
  { address: "/app/safe", as: ["student", "teacher"] },
  { address: "/app/notifications", as: ["parent", "director"] },
  { address: "/app/notifications", as: ["teacher"], press: ["Ustawienia powiadomień"] },
  { address: "/app/notifications", as: ["teacher"], press: ["Przeczytaj wszystkie pasujące"] },
  { address: "/app/notifications", as: ["director"], press: ["Szczegóły"] },
  { address: "/app/notifications", as: ["director"], press: ["Komunikat do całej szkoły"] },
  { address: "/app/announcements", as: ["parent", "director"], press: ["Zebrania z rodzicami"] },
  { address: "/app/profile", as: ["student", "teacher", "parent"] },
  {
    address: "/app/profile",
    as: ["student"],
    press: ["Zwierzak", "Chomik", "Zapisz avatara"],
    ownSchool: true,
  },
  { address: "/app/classes", as: ["teacher", "director"] },
  { address: "/app/classes", as: ["director"], press: ["Dodaj klasę"] },
  { address: "/app/users", as: ["director"] },
  { address: "/app/users", as: ["director"], press: ["Dodaj konto"] },
  { address: "/app/users", as: ["director"], press: ["Edytuj"] },
  { address: "/app/users", as: ["director"], press: ["Karta logowania"] },
  { address: "/app", as: ["own_teacher", "own_parent"] },
  { address: "/app/workspace", as: ["own_teacher", "own_parent"] },
  { address: "/app/profile", as: ["own_parent"], press: ["Usuń konto"] },
  { address: "/app/profile", as: ["parent"], press: ["Złóż wniosek o usunięcie konta"] },
  { address: "/app/profile", as: ["director"] },
  { address: "/app/workspace", as: ["own_teacher"], press: ["Dodaj ucznia"] },
  { address: "/app/workspace", as: ["own_parent"], press: ["Nowa grupa"] },
  { address: "/app/settings", as: ["director"] },
  { address: "/app/settings", as: ["director"], press: ["Historia zapisanych zasad"] },
  { address: "/app/audit", as: ["director"] },
  { address: "/app/imports", as: ["director"] },
  { address: "/app/platform", as: ["super_admin", "corvanta_admin"] },
  { address: "/app/platform", as: ["super_admin"], press: ["Nowy klient"] },
  { address: "/app/platform", as: ["super_admin"], press: ["Edytuj plan"] },
  { address: "/app/platform", as: ["super_admin"], press: ["Zarządzaj"] },
  { address: "/app/platform", as: ["super_admin"], press: ["Nowa kampania"] },
  { address: "/app/platform", as: ["super_admin"], press: ["Sprawdź treść"] },
  { address: "/app/platform", as: ["super_admin"], press: ["Zgłoszenia reklam", "Rozpatrz"] },
  { address: "/app", as: ["teacher"], press: ["Zgłoś reklamę"] },
  { address: "/app/organizations", as: ["super_admin"], press: ["Nowa organizacja"] },
  { address: "/app/organizations", as: ["director"], press: ["Zweryfikuj zaproszenie"] },
  { address: "/app/commerce", as: ["super_admin", "corvanta_admin"] },
  {
    address: "/app/commerce",
    as: ["super_admin"],
    press: ["Kontakt i odpowiedzi", "0418"],
  },
  { address: "/app/commerce", as: ["super_admin"], press: ["Pobieranie Android / iOS"] },
  {
    address: "/app/commerce",
    as: ["super_admin", "corvanta_admin"],
    press: ["Poczta i powiadomienia"],
  },
  { address: "/app/commerce", as: ["super_admin"], press: ["Zamówienia i faktury"] },
  { address: "/app/commerce", as: ["super_admin"], press: ["Dokumenty i uruchomienie"] },
  { address: "/app/opinia", as: ["teacher", "parent", "student"] },
  { address: "/app/opinia", as: ["teacher"], press: ["Wycofaj opinię"] },
  { address: "/app/reviews", as: ["corvanta_admin", "super_admin", "teacher"] },
  { address: "/app/reviews", as: ["corvanta_admin"], press: ["Odpowiedz"] },
  { address: "/app/reviews", as: ["corvanta_admin"], press: ["Usuń opinię"] },
  { address: "/app/subscription", as: ["director", "parent", "student"] },
  { address: "/app/subscription", as: ["teacher"], press: ["Rocznie"] },
  { address: "/app/wzory", as: ["student", "director"] },
  { address: "/app/wzory?q=zgoda", as: ["teacher"] },
  { address: "/app/wzory?kategoria=dyrektor", as: ["director"], press: ["Odpowiedź na skargę"] },
  {
    address: "/app/wzory?kategoria=rodzice&wzor=upowaznienie-odbior-jednorazowe",
    as: ["parent"],
    press: ["Wyślij jako wiadomość"],
  },
  { address: "/app/grades", as: ["teacher", "parent"] },
  { address: "/app/grades?q=nic-takiego", as: ["teacher"] },
  { address: `/app/board?material=${material("Ułamki w kuchni")}`, as: ["teacher"] },
  {
    address: `/app/board?material=${material("Ułamki w kuchni")}`,
    as: ["teacher"],
    press: ["Uruchom na tablicy", "Następny"],
  },
  { address: `/app/quiz/${material("Dodawanie ułamków: szybki quiz")}`, as: ["student"] },
  { address: "/app/kartki", as: ["teacher", "parent"] },
  {
    address: "/app/kartki",
    as: ["teacher"],
    press: ["Nowa karta odpowiedzi", "Bank kartkówek", "Działania na ułamkach"],
  },
  { address: `/app/kartki?open=${demoSheetId}`, as: ["director"], press: ["Klucz odpowiedzi"] },
  { address: `/app/kartki?open=${demoSheetId}`, as: ["teacher"], press: ["Sprawdź kartę ze"] },
  { address: `/app/kartki?open=${demoSheetId}`, as: ["teacher"], press: ["Otwórz kartę"] },
  { address: "/app/exams", as: ["teacher", "parent", "student"] },
  { address: "/app/exams", as: ["teacher"], press: ["Zaplanuj sprawdzian"] },
  { address: "/app/exams", as: ["director"], press: ["Skala ocen"] },
  { address: exam("math-pitagoras"), as: ["teacher"], press: ["Zadanie 1", "Udostępnij wyniki"] },
  { address: exam("math-dziesietne"), as: ["teacher"], press: ["Zatwierdź ocenę"] },
  { address: exam("math-dziesietne"), as: ["parent"] },
  // Its clock would show another time in each language.
  { address: exam("mat-ulamki"), as: ["student"], press: ["Rozpocznij sprawdzian"] },
  { address: "/app/practice", as: ["student", "parent"] },
  { address: "/app/practice", as: ["student"], press: ["Zaczynam", "Poproszę o wskazówkę"] },
  { address: "/app/progress", as: ["teacher", "parent", "student"] },
  { address: "/app/lab", as: ["teacher", "parent"] },
  { address: "/app/lab", as: ["teacher"], press: ["Opowieść na tablicę", "Dalej: mój pomysł"] },
  { address: "/app/lekcje", as: ["teacher", "parent"] },
  {
    address: `/app/lekcje?classId=${classIdOf("5a")}&subject=Matematyka`,
    as: ["teacher"],
    press: ["Wybierz temat: Ułamek to równa część całości", "Utwórz rozkład"],
  },
  { address: "/app/lekcje?topic=geo-kontynenty", as: ["teacher"], press: ["Zaplanuj w dzienniku"] },
  {
    address: "/app/lekcje?topic=his-grunwald-obraz",
    as: ["teacher"],
    press: ["Zadaj pracę domową, poziom Łatwy"],
  },
  { address: "/app/lekcje?topic=mat-rownania", as: ["teacher"] },
  { address: "/app/lessons", as: ["teacher"], press: ["Dodaj lekcję"] },
  { address: "/app/materials", as: ["teacher"], press: ["Dodaj materiał", "Dodaj pytanie"] },
  { address: "/app/assignments", as: ["teacher"], press: ["Komórka jak miasto", "Historia"] },
  { address: "/app/consents", as: ["parent"], press: ["Wizerunek"] },
  { address: "/app/tickets", as: ["director"], press: ["Projektor", "Archiwizuj"] },
];

/** Every screen once for each of its people, with the way to it. */
export const visits = listedScreens.flatMap(
  ({ address, as = [undefined], press: names = [], ownSchool = false }) =>
    as.map((person) => ({
      ownSchool,
      title: [address, person && `as ${person}`, ...names].filter(Boolean).join(", "),
      async open(page: Page, signIn: (page: Page, person: Person) => Promise<void>) {
        if (person) await signIn(page, person);
        await page.goto(address);
        await settled(page);
        for (const name of names) {
          await press(page, name);
          await settled(page);
        }
      },
    })),
);
