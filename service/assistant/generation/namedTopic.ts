import type { SchoolSubject } from "../../../src/core/school/subjects";
import { foldSearchText } from "../../../src/core/search/searchText";
import { findTopic, type SchoolTopic } from "../../teaching/lessons/schoolTopics";

/**
 * The words by which a text names a topic, in lower case and without Polish accents. Only words
 * that mean nothing else are listed, since tasks on a wrong topic are worse than none.
 */
const names: Readonly<Record<string, RegExp>> = {
  "wcz-zegar": /\b(zegar|ktora godzina)/,
  "wcz-pieniadze": /\b(pieniadz|monety|banknot)/,
  "wcz-figury": /\bfigur\w* geometryczn/,
  "wcz-pory-roku": /\bpor\w* roku/,
  "wcz-emocje": /\bemocj/,

  "mat-mnozenie": /\btabliczk\w* mnozenia/,
  "mat-ulamki": /\bulam(ek|k)\w*\b(?! (dziesietn|algebraiczn))/,
  "math-dziesietne": /\bulam(ek|k)\w* dziesietn/,
  "math-kolejnosc": /\bkolejnosc\w* (wykonywania )?dzialan/,
  "math-ujemne": /\bliczb\w* (ujemn|calkowit)/,
  "mat-procenty": /\bprocent/,
  "math-wyrazenia": /\bwyrazeni\w* algebraiczn/,
  "mat-rownania": /\brownani\w*\b(?! (kwadratow|prostej|okregu))/,
  "mat-funkcja-liniowa": /\bfunkcj\w* liniow/,
  "math-katy": /\b(katy|katow|katomierz\w*)\b/,
  "math-pitagoras": /\bpitagoras/,
  "math-objetosc": /\bobjetosc/,
  "math-statystyka": /\b(diagram\w* slupkow|sredni\w* arytmetyczn)/,

  "pol-ortografia": /\bortografi/,
  "pol-gramatyka": /\bczes(ci|ciach) mowy/,
  "pol-zdania": /\b(podmiot\w* i orzeczeni|czesci zdania)/,
  "pol-frazeologia": /\b(frazeologi|zwiazk\w* frazeologiczn)/,
  "pol-srodki": /\bsrodk\w* (stylistyczn|poetyck)/,
  "pol-rozprawka": /\brozprawk/,

  "prz-organizm": /\buklad\w* pokarmow/,
  "prz-woda": /\b(stan\w* skupienia|obieg\w* wody|przemian\w* wody|woda i jej przemiany)/,
  "bio-czlowiek": /\b(serc[ea]|uklad\w* (krwionosn|krazenia))/,
  "geo-kontynenty": /\bkontynent/,
  "geo-polska": /\bpas\w* (rzezby|uksztaltowania)/,
  "his-sredniowiecze": /\bmia(sto|sta|st|stach) sredniowieczn|\bsredniowieczn\w* mia/,
  "his-rzeczpospolita": /\bwoln\w* elekcj/,
  "his-konstytucja": /\bkonstytucj\w* (3|trzeciego) maja/,
  "ang-past": /\bpast simple/,
  "ang-compare": /\bstopniowani\w* przymiotnik/,

  "inf-algorytm": /\balgorytm/,
  "safe-prywatnosc": /\b(prywatnosc|dan\w* osobow)/,
  "safe-ai": /\bsztuczn\w* inteligencj/,
  "fiz-sily": /\b(tarci|sil\w* wypadkow|sily i )/,
  "chem-reakcje": /\breakcj\w* chemiczn/,
  "muz-nuty": /\bwartosci\w* nut/,
  "plast-techniki": /\b(frotaz|kolaz)/,
  "tech-rower": /\b(rower|karta rowerowa)/,
  "wf-zdrowie": /\brozgrzewk/,
};

/** For how many years after its own grades a topic is still revised. */
const REVISION_YEARS = 2;

interface TopicQuery {
  chapter: string;
  subject: SchoolSubject;
  /** The grade of the class. */
  grade: number;
}

/**
 * Of the topics for this subject and grade, returns the one that `chapter` mentions first. Teachers
 * also type wishes after the topic, such as "without percentages", and these may mention other
 * topics.
 */
export function namedTopic({ chapter, subject, grade }: TopicQuery): SchoolTopic | undefined {
  const text = foldSearchText(chapter);
  const found = Object.entries(names).flatMap(([topicId, name]) => {
    const topic = findTopic(topicId);
    const position = text.search(name);
    if (topic?.subject !== subject || position < 0) return [];
    const [first = 0] = topic.grades;
    const last = topic.grades.at(-1) ?? first;
    return grade >= first && grade <= last + REVISION_YEARS ? { topic, position } : [];
  });
  return found.sort((one, other) => one.position - other.position)[0]?.topic;
}
