import type { SchoolSubject } from "../../../src/core/school/subjects";
import type { LessonPlan } from "../../../src/teaching/lessonPlans/LessonPlan";
import { lessonPlans } from "../../../src/teaching/lessonPlans/lessonPlans";
import { attributedLessons } from "./attributedLessons";

/** A topic of the lesson library. */
export interface SchoolTopic {
  topicId: string;
  title: string;
  subject: SchoolSubject;
  grades: readonly number[];
  objectives: string;
  unit: string;
  exam8: boolean;
  lesson?: LessonPlan;
}

/** The id of each topic with its unit of the curriculum, in the order of the library. */
const topicUnits = [
  ["Liczby i liczenie", "wcz-liczby20 wcz-liczby100 mat-liczenie"],
  ["Miary w codziennym życiu", "wcz-zegar wcz-pieniadze"],
  ["Figury i kształty", "wcz-figury"],
  ["Czytanie i pisanie", "wcz-gloski wcz-ortografia early-czytanie"],
  ["Przyroda wokół nas", "wcz-pory-roku wcz-przyroda"],
  ["Ja i inni", "wcz-droga wcz-emocje early-otoczenie"],

  ["Mnożenie i dzielenie", "mat-mnozenie"],
  ["Liczby naturalne", "math-kolejnosc"],
  ["Ułamki zwykłe", "mat-ulamki"],
  ["Ułamki dziesiętne", "math-dziesietne"],
  ["Liczby całkowite", "math-ujemne"],
  ["Procenty", "mat-procenty"],
  ["Wyrażenia i równania", "math-wyrazenia mat-rownania mat-funkcja-liniowa"],
  ["Geometria na płaszczyźnie", "math-katy math-pitagoras"],
  ["Bryły i objętość", "math-objetosc"],
  ["Dane i diagramy", "math-statystyka"],

  ["Ortografia", "pol-ortografia"],
  ["Nauka o języku", "pol-gramatyka pol-zdania pol-frazeologia"],
  ["Bajki, wiersze i lektury", "pol-czytanie pol-lektura pol-srodki pol-bajka-krasicki"],
  ["Tworzenie wypowiedzi", "pol-formy pol-rozprawka"],

  ["Poznawanie przyrody", "przyroda"],
  ["Organizm człowieka", "prz-organizm bio-czlowiek"],
  ["Składniki pogody", "prz-woda"],
  ["Budowa roślin", "bio-rosliny"],
  ["Krajobrazy Polski", "geo-polska"],
  ["Ziemia na mapie i globusie", "geo-kontynenty geo-ziemia-zdjecie"],
  ["Średniowiecze", "his-sredniowiecze his-grunwald-obraz"],
  ["Rzeczpospolita szlachecka", "his-rzeczpospolita"],
  ["Rzeczpospolita w XVIII wieku", "his-konstytucja"],

  ["Pierwsze rozmowy", "ang-basic ang-kids ang-family"],
  ["Czasy przeszłe", "ang-past"],
  ["Opisujemy i porównujemy", "ang-compare"],

  ["Algorytmy i programowanie", "inf-kodowanie inf-algorytm"],
  ["Informacje w sieci", "inf-internet safe-prywatnosc safe-ai"],
  ["Dynamika", "fiz-sily"],
  ["Reakcje chemiczne", "chem-reakcje"],
  ["Rytm i zapis nutowy", "muz-nuty"],
  ["Techniki plastyczne", "plast-techniki"],
  ["Bezpieczeństwo na drodze", "tech-rower"],
  ["Zdrowie i ruch", "wf-zdrowie"],
  ["Nasza klasa", "wychowawcza wych-emocje"],
].flatMap(([unit = "", topics = ""]) =>
  topics.split(" ").map((topicId) => [topicId, unit] as const),
);

const unitById = new Map(topicUnits);
const indexById = new Map(topicUnits.map(([topicId], index) => [topicId, index]));

/** Topics that prepare for the exam after the eighth grade. */
const examTopics =
  "mat-procenty math-objetosc math-wyrazenia math-pitagoras mat-rownania " +
  "pol-czytanie pol-srodki pol-rozprawka ang-past";

/** Topics with quizzes and tests, but without a lesson. */
const withoutLesson = [
  {
    topicId: "mat-rownania",
    title: "Równania i waga w równowadze",
    subject: "Matematyka",
    grades: [7, 8],
    objectives: "Uczeń rozwiązuje równania pierwszego stopnia i układa je do zadań z życia.",
  },
  {
    topicId: "mat-funkcja-liniowa",
    title: "Funkcja liniowa i jej wykres",
    subject: "Matematyka",
    grades: [9, 10],
    objectives: "Uczeń odczytuje z wykresu i ze wzoru własności funkcji liniowej.",
  },
] as const;

const indexOf = ({ topicId }: { topicId: string }) => indexById.get(topicId) ?? topicUnits.length;

/** All topics of the library, sorted by unit. */
export const schoolTopics: readonly SchoolTopic[] = [
  ...[...lessonPlans, ...attributedLessons].map((lesson) => {
    const { topicId, title, subject, grades, goals } = lesson;
    return { topicId, title, subject, grades, objectives: goals[0] ?? "", lesson };
  }),
  ...withoutLesson,
]
  .map((topic) => ({
    ...topic,
    unit: unitById.get(topic.topicId) ?? "",
    exam8: examTopics.split(" ").includes(topic.topicId),
  }))
  .sort((one, other) => indexOf(one) - indexOf(other));

export const findTopic = (topicId: string): SchoolTopic | undefined =>
  schoolTopics.find((topic) => topic.topicId === topicId);
