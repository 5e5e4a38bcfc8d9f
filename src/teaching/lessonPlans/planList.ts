/**
 * Lists the lesson plans as rows that tie a topic id to a subject name and a range of class
 * levels. Subjects with several rows share a constant, so their spelling cannot drift apart, while
 * a subject with a single row is written in place. Both levels are included in the range, so 8, 8
 * means level 8 alone. The closing `as const` makes the rows readonly tuples with literal types,
 * from which a union of the topic ids can be derived; without it the ids would widen to string.
 */
const early = "Edukacja wczesnoszkolna";
/**
 * Rows of this subject use both the "mat-" and the "math-" prefix, so the prefix of an id is no
 * substitute for the subject column.
 */
const maths = "Matematyka";
const polish = "Język polski";
/**
 * Each row with this subject is for level 4 alone; the biology and geography rows start at level
 * 5. The id "wcz-przyroda" belongs to early education in spite of its ending.
 */
const nature = "Przyroda";
const biology = "Biologia";
const geography = "Geografia";
const history = "Historia";
const english = "Język angielski";
const computing = "Informatyka";
/**
 * One of its rows, "safe-ai", runs from 6 to 10 and is the only one in the list to go above level
 * 8, so code that reads the ranges must not assume 8 as the top.
 */
const safety = "Bezpieczeństwo cyfrowe";
const tutorTime = "Godzina wychowawcza";

/**
 * All plans in the order of the library: topic, subject, and the first and last class level that
 * the plan suits.
 */
export const planList = [
  ["wcz-liczby20", early, 1, 2],
  ["wcz-liczby100", early, 2, 3],
  ["wcz-zegar", early, 1, 3],
  ["wcz-pieniadze", early, 1, 3],
  ["wcz-figury", early, 1, 3],
  ["wcz-gloski", early, 1, 2],
  ["wcz-ortografia", early, 2, 3],
  ["wcz-pory-roku", early, 1, 3],
  ["wcz-przyroda", early, 1, 3],
  ["wcz-droga", early, 1, 3],
  ["wcz-emocje", early, 1, 3],
  ["early-czytanie", early, 1, 3],
  ["early-otoczenie", early, 1, 3],

  ["mat-liczenie", maths, 1, 3],
  ["mat-mnozenie", maths, 2, 4],
  ["mat-ulamki", maths, 4, 6],
  ["mat-procenty", maths, 6, 8],
  ["math-kolejnosc", maths, 4, 5],
  ["math-dziesietne", maths, 4, 6],
  ["math-ujemne", maths, 6, 7],
  ["math-katy", maths, 4, 6],
  ["math-statystyka", maths, 5, 7],
  ["math-objetosc", maths, 6, 7],
  ["math-wyrazenia", maths, 6, 7],
  ["math-pitagoras", maths, 8, 8],

  ["pol-ortografia", polish, 3, 6],
  ["pol-gramatyka", polish, 4, 6],
  ["pol-czytanie", polish, 5, 8],
  ["pol-zdania", polish, 4, 6],
  ["pol-lektura", polish, 4, 6],
  ["pol-srodki", polish, 5, 8],
  ["pol-formy", polish, 4, 6],
  ["pol-frazeologia", polish, 5, 7],
  ["pol-rozprawka", polish, 7, 8],

  ["przyroda", nature, 4, 4],
  ["prz-organizm", nature, 4, 4],
  ["prz-woda", nature, 4, 4],
  ["bio-rosliny", biology, 5, 6],
  ["bio-czlowiek", biology, 7, 8],
  ["geo-polska", geography, 7, 8],
  ["geo-kontynenty", geography, 5, 6],
  ["his-sredniowiecze", history, 5, 6],
  ["his-rzeczpospolita", history, 6, 6],
  ["his-konstytucja", history, 6, 7],

  ["ang-basic", english, 2, 5],
  ["ang-kids", english, 1, 3],
  ["ang-family", english, 2, 4],
  ["ang-past", english, 6, 8],
  ["ang-compare", english, 5, 7],

  ["inf-kodowanie", computing, 1, 3],
  ["inf-algorytm", computing, 4, 8],
  ["inf-internet", computing, 4, 6],
  ["safe-prywatnosc", safety, 4, 8],
  ["safe-ai", safety, 6, 10],

  ["fiz-sily", "Fizyka", 7, 8],
  ["chem-reakcje", "Chemia", 7, 8],
  ["muz-nuty", "Muzyka", 4, 5],
  ["plast-techniki", "Plastyka", 4, 6],
  ["tech-rower", "Technika", 4, 5],
  ["wf-zdrowie", "WF", 4, 8],
  ["wychowawcza", tutorTime, 4, 8],
  ["wych-emocje", tutorTime, 4, 8],
] as const;
