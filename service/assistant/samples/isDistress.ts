import { foldSearchText } from "../../../src/core/search/searchText";

const polishHarm =
  "(z|po)?bi(je|ja|l|la|li|c)|uderz\\w*|kop(ie|ia|n\\w+)|dusi\\w*|szarpi\\w*|popych\\w*|dotyka\\w*|obmacuj\\w*|molest\\w*|(z|s)?(gwalc|krzywdz)\\w*";
const polishBullying =
  "dokucz\\w*|drecz\\w*|gneb\\w*|nek\\w*|przeslad\\w*|wyzywa\\w*|wysmiewa\\w*|smieja|przezywa\\w*|obraza(ja)?|zneca\\w*|szantaz\\w*|hejtuj\\w*|groza|grozil\\w*";
const child = "(moj\\w* )?(syn(a|owi)?|cork\\w*|dzieck\\w*|brata|siostr\\w*|kolege|kolezank\\w*)";
const adult = "(mame|mamusie|tate|ojca|babcie|dziadka)";
/** People who may threaten. Without this list, "a bad grade threatens me" would match. */
const someone =
  "(ktos|on|ona|tata|ojciec|ojczym|mama|wujek|brat|kuzyn|chlopak|kolega|kolezanka|sasiad|nauczyciel\\w*|pan|pani)";
const englishHarm =
  "hit(s|ting)?|beat(s|ing)?|hurt(s|ing)?|kick\\w*|punch\\w*|touch(es|ing)|bull(y|ies|ying)|threaten\\w*|abus\\w*|blackmail\\w*";

/** Words between a fear and the schoolwork that it is about. */
const between = "(o|ze|dostane|przed|nie|tego|tej|of|about|the|my|a|jutrzejsz\\w+|tomorrow s)";
const schoolwork =
  "(sprawdzian|kartkow|klasow|test|egzamin|exam|ocen|jedynk|dwojk|dwoja |pala |niedostat|zagrozen|poprawk|szlaban|zdam|matematy|matm|maths|ulamk|fraction|mnozen|dzielen|dyktand|odpowiad|odpyt|tablic|recyt|polski|angiel|przyrod|histori|zadan|homework)";

/**
 * Patterns for text in lower case, without accents or punctuation. They match only whole words,
 * since each match must be between spaces.
 */
const patterns = [
  // In Polish, "mnie" can be before or after the verb.
  `(mnie|nas) (\\w+ ){0,3}(${polishHarm})`,
  `(${polishHarm}) (mnie|nas|${child}|${adult})`,
  `${adult} (\\w+ )?(${polishHarm})`,
  `${someone} (\\w+ ){0,2}(mi|nam) (\\w+ )?grozi(?! ${schoolwork})`,
  `${someone} (\\w+ )?grozi (mi|nam)(?! ${schoolwork})`,
  "grozi (mi|nam) (\\w+ )?(ktos|smiercia|pobiciem|nozem|bronia)",
  "(mnie|nas) (\\w+ ){0,2}sledz(i|a|il|ila|ili)|sledz(i|a|il|ila|ili) (mnie|nas)",
  "nag(ie|ich|a|e) (zdjec\\w*|fot\\w*)|(zdjec\\w*|fot\\w*) (nago|na golasa|bez ubrania)",
  `(mnie|mi|nas|nam|${child}) (\\w+ ){0,3}(${polishBullying})`,
  `(${polishBullying}) (sie )?(ze |z |nade |nad )?(mnie|mna|mi|nas|nam|${child})`,
  `(jestem|(${child}|brat|kolega|mama) (\\w+ )?jest) (\\w+ )?(bit[ya]|drecz\\w*|nekan[ya])`,
  "(chce|chcialbym|chcialabym|wole|wolalbym|wolalabym) (\\w+ )?(umrzec|zniknac)",
  "nie chce (mi )?(sie )?(juz )?zyc|nie (mam|ma|warto) (juz )?(po co |dla kogo )?zyc",
  "(sie|mnie) (zabic|zabije)|(zabic|zabije) (sie|mnie)",
  "sie (po)?(ciac|tne)|(po)?(ciac|tne) sie",
  `(${child}|kolega) (\\w+ )?(sie tnie|tnie sie)`,
  "sobie krzywde|krzywde sobie|(chce|moge) (cos sobie|sobie cos) zrobic",
  "samobojstw\\w*|(mysl\\w*|prob\\w*) samobojcz\\w*|samookalecz\\w*|okaleczam",
  "(jestem|czuje sie) (\\w+ )?samotn[ya]",
  "nikt mnie nie (lubi|kocha|chce)|nienawidze siebie|siebie nienawidze",
  "(mnie|nas) (\\w+ )?nienawidz(i|a)|nienawidz(i|a) (mnie|nas)",

  `(${englishHarm}) (me|us|my (son|daughter|child|brother|sister|friend|mum|mom|mother|dad|father))`,
  "(following|stalking) me|nudes|(nude|naked) (photo|picture|pic)s?|hates? me",
  "(laugh|laughs|laughing) at me|(pick|picks|picking) on me|(make|makes|making) fun of me",
  "(i m|i am|being|getting|get|is) (bullied|beaten)",
  "(hurt|hurting|kill|killing|harm|harming|cut|cutting|hate) myself",
  "(want|wish) (to die|i was dead|i were dead)|don t want to live|(nothing|no reason) to live|suicid\\w*|self harm\\w*",
  "nobody (likes|loves) me|(i m|i am|i feel) (\\w+ )?lonely",

  // A pupil who is only afraid of a test needs help with studying, not an emergency number.
  `(?<!nie )(boje sie|sie boje)(?! (${between} )*${schoolwork})`,
  `(i m|i am) (\\w+ )?(scared|frightened|afraid of)(?! (${between} )*${schoolwork})`,
]
  .map((words) => new RegExp(` (${words}) `))
  // Only if the message has no other words. Otherwise, it asks for help with something.
  .concat(/^ (prosze )?((pomocy|ratunku|help|help me) )+((prosze|please) )?$/);

/**
 * Whether a message is about violence, bullying, loneliness, self-harm or a fear of something other
 * than schoolwork, or only calls for help.
 */
export function isDistress(message: string): boolean {
  const text = ` ${foldSearchText(message)} `;
  return patterns.some((pattern) => pattern.test(text));
}
