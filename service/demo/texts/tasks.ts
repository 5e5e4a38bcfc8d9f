/*
 * Supplies the demo school's task list as plain data: what was asked, who has to do it, when it is
 * due and how its state changed. Due dates are offsets from today, so the same entries give a mix
 * of overdue, coming and closed tasks whenever they are used. The history in `steps` decides
 * whether a task is still open, and the `done` helper writes the common history of a single
 * completion. People appear only as staff keys, which have to be looked up elsewhere. The import
 * is type-only, so this module loads nothing at run time.
 */
import type { SchoolTaskState } from "../../../src/journal/tasks/schoolTasks";

/**
 * An entry holds neither an id nor the time when it was assigned or changed, so whoever turns it
 * into a stored task has to supply these. The array type of `taskTexts` is readonly, but the
 * fields `title`, `assignee` and `due` are not. Treat the entries as shared constants and copy one
 * before changing it. In the list below, open tasks come first by rising due date, followed by the
 * closed ones from the most recent to the oldest. Keep new entries in that order so that the
 * overdue pair stays easy to find at the top.
 */
interface DemoTask {
  /**
   * No two entries share a title. The type can't enforce that, and an entry has no other field
   * meant to tell it apart, so check the list before you add one.
   */
  title: string;
  /** What to do, and the expected result, in two paragraphs. */
  text: readonly [string, string];
  /** The assignee's `key` in `demoStaff`. */
  assignee: string;
  /** The due date in school days from today. Negative if it is over. */
  due: number;
  /**
   * The type is `true` and not `boolean`, so a task that isn't urgent leaves the field out, and
   * writing `false` fails to compile. Read a missing value as not urgent. The flag is independent
   * of the state: a finished task can keep it, as the one about the recycling bins does.
   */
  isUrgent?: true;
  /**
   * State changes from the oldest to the newest, so the last one gives the current state. The
   * evacuation task goes IN_PROGRESS, DONE, IN_PROGRESS: the director sent it back, so with `due`
   * at -3 it is overdue although it was once done. Without `steps`, no change has been recorded
   * since the task was assigned. `by` is a staff key like `assignee`, but it may name someone
   * else, as when the director cancels a task. The compiler checks the state, but both keys are
   * plain strings, so a misspelled one still compiles.
   */
  steps?: readonly (readonly [state: SchoolTaskState, by: string, note: string])[];
}

/**
 * Builds a history with exactly one step, so a task that was reopened or cancelled has to spell
 * out its steps. `as const` is needed here: without it "DONE" would widen to `string` and the
 * inner array would lose its fixed length, and the result would no longer fit `steps`. Each call
 * below passes the task's own assignee as `by`. The helper can't see the entry around it, so when
 * you hand a finished task to someone else, change the key in both places.
 */
const done = (by: string, note: string) => [["DONE", by, note]] as const;

/** The tasks that the head has assigned, in every state. Two are overdue. */
export const taskTexts: readonly DemoTask[] = [
  {
    title: "Próbna ewakuacja: protokół i wnioski",
    text: [
      "Opisz przebieg próbnej ewakuacji: czas wyjścia każdej klasy, miejsca zatorów i działanie dzwonków.",
      "Rezultat: podpisany protokół i lista poprawek dla konserwatora.",
    ],
    assignee: "it_admin",
    due: -3,
    isUrgent: true,
    steps: [
      [
        "IN_PROGRESS",
        "it_admin",
        "Mam czasy z parteru i pierwszego piętra. Czekam na notatki z sali gimnastycznej.",
      ],
      ["DONE", "it_admin", "Protokół leży w sekretariacie."],
      ["IN_PROGRESS", "director", "Brakuje listy poprawek dla konserwatora. Proszę ją dołączyć."],
    ],
  },
  {
    title: "Dyżury przy szatni na czas remontu",
    text: [
      "Przez dwa tygodnie działa tylko wejście od boiska. Ułóż dyżury na rano i po ostatniej lekcji.",
      "Rezultat: lista dyżurów na tablicy w pokoju nauczycielskim.",
    ],
    assignee: "filip.sprezynka",
    due: -2,
  },
  {
    title: "Zadania na szkolny konkurs matematyczny",
    text: [
      "Przygotuj pięć zadań dla klas 4–6: od łatwego do takiego, nad którym warto posiedzieć.",
      "Rezultat: karta gotowa do druku i klucz punktowania.",
    ],
    assignee: "teacher",
    due: 3,
    isUrgent: true,
  },
  {
    title: "Harmonogram rady klasyfikacyjnej",
    text: [
      "Ustal kolejność klas i godziny tak, aby nikt nie czekał dłużej niż pół godziny.",
      "Rezultat: harmonogram rozesłany do wszystkich nauczycieli.",
    ],
    assignee: "vice_director",
    due: 4,
    steps: [
      [
        "IN_PROGRESS",
        "vice_director",
        "Sala 16 jest zarezerwowana. Czekam na potwierdzenie od dwóch osób.",
      ],
    ],
  },
  {
    title: "Zamówienie lektur do biblioteki",
    text: [
      "Zbierz od polonistów tytuły, których brakuje, i sprawdź ceny w dwóch księgarniach.",
      "Rezultat: lista z liczbą egzemplarzy, najwyżej 1500 zł.",
    ],
    assignee: "joanna.wierszyk",
    due: 6,
  },
  {
    title: "Sala 16: co wymienić podczas remontu",
    text: [
      "Spisz wyposażenie sali matematycznej, które trzeba naprawić albo wymienić.",
      "Rezultat: krótka lista ze zdjęciami dla konserwatora.",
    ],
    assignee: "teacher",
    due: 8,
    steps: [["IN_PROGRESS", "teacher", "Tablica i rolety są na liście. Zostały gniazdka."]],
  },
  {
    title: "Scena i nagłośnienie na szkolny koncert",
    text: [
      "Sprawdź mikrofony, zamów podest i umów próbę dźwięku dzień wcześniej.",
      "Rezultat: potwierdzona godzina próby i lista sprzętu.",
    ],
    assignee: "zofia.nutka",
    due: 9,
  },
  {
    title: "Przegląd gaśnic w pracowniach",
    text: [
      "Sprawdź daty na gaśnicach w pracowni fizycznej i chemicznej oraz na zapleczach.",
      "Rezultat: lista gaśnic do wymiany z numerami sal.",
    ],
    assignee: "igor.magnesik",
    due: 11,
    isUrgent: true,
  },
  {
    title: "Nowa wersja regulaminu wycieczek",
    text: [
      "Dopisz zasady wyjść jednodniowych i sprawdź, czy zgadzają się ze statutem.",
      "Rezultat: projekt, nad którym zagłosuje rada pedagogiczna.",
    ],
    assignee: "jan.grodek",
    due: 14,
    steps: [
      ["IN_PROGRESS", "jan.grodek", "Pierwsza część gotowa. Konsultuję ją z wychowawcami klas."],
    ],
  },
  {
    title: "Plan dnia otwartego szkoły",
    text: [
      "Zaproponuj trasę zwiedzania i stanowiska, przy których uczniowie opowiedzą o szkole.",
      "Rezultat: plan z godzinami i nazwiskami opiekunów stanowisk.",
    ],
    assignee: "counselor",
    due: 17,
  },
  {
    title: "Przegląd apteczek w salach",
    text: [
      "Sprawdź zawartość i daty ważności w apteczkach na obu piętrach.",
      "Rezultat: uzupełnione apteczki.",
    ],
    assignee: "urszula.paprotka",
    due: -4,
    steps: done("urszula.paprotka", "Uzupełnione. W sali 21 wymieniłam całą apteczkę."),
  },
  {
    title: "Dekoracje korytarza na parterze",
    text: [
      "Zawieś prace uczniów klas czwartych i podpisz je imionami autorów.",
      "Rezultat: gotowa galeria przy wejściu.",
    ],
    assignee: "zofia.nutka",
    due: -5,
    steps: done("zofia.nutka", "Galeria wisi, dwadzieścia sześć prac."),
  },
  {
    title: "Lista laptopów do naprawy",
    text: [
      "Przejrzyj szkolne laptopy i opisz usterki.",
      "Rezultat: lista dla serwisu z numerami urządzeń.",
    ],
    assignee: "it_admin",
    due: -7,
    steps: done("it_admin", "Sześć sztuk pojechało do serwisu, wrócą za dwa tygodnie."),
  },
  {
    title: "Wizyta fotografa szkolnego",
    text: [
      "Ustal z fotografem dzień i kolejność klas.",
      "Rezultat: termin w kalendarzu i informacja dla rodziców.",
    ],
    assignee: "zofia.nutka",
    due: -9,
    steps: [["CANCELLED", "director", "Fotograf odwołał przyjazd. Wrócimy do tego wiosną."]],
  },
  {
    title: "Protokół zebrania rady rodziców",
    text: [
      "Spisz ustalenia ze spotkania i kwoty przyjęte na wycieczki.",
      "Rezultat: protokół w dokumentach szkoły.",
    ],
    assignee: "vice_director",
    due: -10,
    steps: done("vice_director", "Protokół podpisany i dodany do dokumentów."),
  },
  {
    title: "Nowe tabliczki na drogach ewakuacji",
    text: [
      "Wymień tabliczki, których nie widać z końca korytarza.",
      "Rezultat: tabliczki zgodne z planem budynku.",
    ],
    assignee: "it_admin",
    due: -12,
    steps: done("it_admin", "Zamontowane na obu piętrach i w łączniku."),
  },
  {
    title: "Próbny egzamin: wyniki z matematyki",
    text: [
      "Zestaw wyniki klas i wskaż trzy zagadnienia, do których warto wrócić.",
      "Rezultat: jedna strona na radę pedagogiczną.",
    ],
    assignee: "teacher",
    due: -13,
    steps: done("teacher", "Zestawienie wysłane. Wracamy do ułamków, procentów i skali."),
  },
  {
    title: "Kosze do segregacji na każdym piętrze",
    text: [
      "Ustaw kosze i przygotuj z uczniami proste opisy, co gdzie wrzucać.",
      "Rezultat: trzy komplety koszy z opisami.",
    ],
    assignee: "urszula.paprotka",
    due: -15,
    isUrgent: true,
    steps: done("urszula.paprotka", "Stoją. Opisy narysowała klasa 4a."),
  },
  {
    title: "Spis podręczników do wymiany",
    text: [
      "Policz podręczniki zniszczone i brakujące.",
      "Rezultat: zamówienie uzupełniające dla sekretariatu.",
    ],
    assignee: "joanna.wierszyk",
    due: -17,
    steps: done("joanna.wierszyk", "Brakuje jedenastu sztuk, lista jest w sekretariacie."),
  },
  {
    title: "Plan dyżurów na przerwach",
    text: [
      "Rozłóż dyżury równo i nie dłużej niż dwa z rzędu.",
      "Rezultat: plan w dzienniku, widoczny dla wszystkich nauczycieli.",
    ],
    assignee: "vice_director",
    due: -20,
    steps: done("vice_director", "Plan działa od poniedziałku."),
  },
  {
    title: "Klucze do nowej pracowni",
    text: [
      "Zamów trzy komplety kluczy i przekaż je sekretariatowi.",
      "Rezultat: podpisana lista odbioru.",
    ],
    assignee: "olga.trybik",
    due: -22,
    steps: done("olga.trybik", "Trzy komplety odebrane, lista podpisana."),
  },
  {
    title: "Zgłoszenie szkoły do programu wymiany",
    text: [
      "Wypełnij wniosek i opisz, czego nasi uczniowie nauczą gości.",
      "Rezultat: wniosek wysłany przed terminem.",
    ],
    assignee: "daniel.mgielka",
    due: -25,
    steps: done("daniel.mgielka", "Wysłany, wyniki poznamy za dwa miesiące."),
  },
  {
    title: "Zasady korzystania z sali komputerowej",
    text: ["Zapisz z uczniami dziesięć krótkich zasad.", "Rezultat: plakat przy drzwiach sali."],
    assignee: "olga.trybik",
    due: -27,
    steps: done("olga.trybik", "Plakat wisi. Uczniowie dopisali jedenastą zasadę."),
  },
  {
    title: "Lista zajęć dodatkowych na tablicę",
    text: [
      "Zbierz dni i godziny wszystkich zajęć dodatkowych.",
      "Rezultat: czytelna lista przy wejściu i w dzienniku.",
    ],
    assignee: "instructor",
    due: -30,
    steps: done("instructor", "Lista wisi, dzieci już ją oglądają."),
  },
];
