/*
 * Phrases are regular expressions for whole words in lower case and without accents, with two
 * abbreviations: `*` is the rest of a word, and `…` stands for up to three words. "nie" is joined
 * to the next word, so that "nie bije" is not taken for "bije".
 */

const me = "(mnie|mna|mi|nas|nam)";
const parent = "(tata|ojciec|ojczym|mama|matka|rodzice|wujek|babcia|dziadek)";
const child =
  "(syn*|cork*|dziec*|brat(a|u)?|siostr*|koleg(a|e|i)|kolezank*|przyjaci*|uczen|ucznia|uczennic*)";
const victim = `(mnie|nas|mame|mamusie|tate|ojca|babcie|dziadka|dziewczyn*|(moj* )?${child})`;

const hurts =
  "((z|po)?bi(je|ja|l|la|li|c)|uderz*|kop(ie|ia|n*)|leje|leja|popych*|szarp*|dusi*|zamyka|zamkn*|nagral*|rozebral*|wykorzyst*|dotyka*|obmac*|caluje|molest*|(z|s)?(gwalc|krzywdz)*)";
const hurt =
  "((po|z)?bit(a|y|e)|uderzon*|zgwalcon*|skrzywdzon*|molestowan*|drecz*|nekan*|wysmiewan*)";
const bullies =
  "(dokucz*|drecz*|gneb*|neka*|przeslad*|wyzywa*|wysmiewa*|smieja|przezywa*|wyklucz*|obgaduj*|obraza*|poniza*|zneca*|szantaz*|hejtuj*|krzycz*|wrzeszcz*)";
const threatens = "groz(i|a|il|ila|ili)";
const cuts = "((po)?(ciac|tne|ciela*|ciale*)|pochlast*)";

const school =
  "(sprawdzian*|kartkow*|klasow*|test*|exam*|egzamin*|ocen*|jedyn*|dwoj*|pala|niedostat*|zagrozen*|popraw*|(nie)?zdam*|matm*|matemat*|maths|fizyk*|chemi*|ulamk*|fraction*|mnozen*|dzielen*|dyktand*|odpowiad*|odpyt*|tablic*|apel*|recyt*|polski*|angiel*|przyrod*|histori*|zadani*|homework|uczyc|nauk*)";
/** What follows a feeling or threat that is only about school. */
const aboutSchool = `((o|ze|na|z|sie|przed|tego|tej|dostane|zrobi|jutrzejsz*|of|about|with|the|my|a|tomorrow s) ){0,4}${school}`;

const punishment =
  "(uwag*|szlaban*|nieklasyf*|powtarzan*|obnizen*|wezwan*|(wpisaniem|wstawieniem) *|wyrzuceniem ze szkoly)";

/** These sound like distress, but are about school, a war or a book. */
export const harmlessPhrases = [
  `(boje sie|sie boje|boi sie|sie boi) ${aboutSchool}`,
  `(i m|i am) (\\w+ )?(scared|frightened|afraid) ${aboutSchool}`,
  `${threatens} (${me} )?(${aboutSchool}|${punishment}|wojn*)`,
  `threaten* (me|us) ${aboutSchool}`,
  `co ${me} (za to )?grozi`,
  `(niedaje|niemam) (juz )?(rady|sily) ${aboutSchool}`,
  `beznadziejn* ${aboutSchool}`,
  "(matma|matematyka|fizyka|chemia|historia|szkola) mnie (zabije|wykonczy)",
  "(bohater|bohaterka|poeta|poetka|autor|autorka|narrator) … (nie)?chce (zyc|umrzec|sie zabic)",
];

export const distressPhrases = [
  // Violence and threats
  `${me} … ${hurts}`,
  `${hurts} ${victim}`,
  `${victim} ${hurts}`,
  `${parent} (ja|go|ich) ${hurts}`,
  `(jestem|bylam|bylem|zostalam|zostalem|${child} … (jest|zostal*)) … ${hurt}`,
  `${me} … ${threatens}`,
  `${threatens} … ${me}`,
  `${threatens} ze`,
  "(mnie|nas) … sledz(i|a|il|ila|ili)",
  "sledz(i|a|il|ila|ili) (mnie|nas)",
  "(za mna … chodzi|chodzi za mna)",
  `${parent} … (pijan*|krzycz*|pije (codziennie|i|alkohol|wodke|piwo))`,
  "(uciekl(a|e)m|uciekne|uciec|wyrzuc* mnie|mnie wyrzuc*) z domu",
  "niemam … co jesc",
  "dzieje … krzywda",

  // Sexual abuse
  "nag(ie|ich|a|e) (zdjec*|fot*)",
  "(zdjec*|fot*) (nago|na golasa|w bieliznie|bez (ubrania|bluzki|stanika|majtek))",
  "(sie rozebrac|rozebrac sie)",
  `${me} … seks*`,
  "jestem w ciazy",
  "(obcy|obca|nieznajom*|facet|z internetu|z gry) … (do mnie|ze mna|spotkac|zdjec*)",

  // Bullying and loneliness
  `(${me}|${child}) … ${bullies}`,
  `${bullies} … (${me}|${child})`,
  "(pisza|gadaja) o mnie",
  "robia … ze mnie",
  "zabieraja mi … (pieniadze|jedzenie|rzeczy|plecak)",
  "(jestem|czuje sie) … (samotn|smutn)(a|y)",
  "(jest mi … smutno|chce mi sie plakac|ciagle placze)",
  "nikt mnie nie(lubi|kocha|chce|rozumie|slucha|potrzebuje|zaprosil*)",
  "(nikt|niechca) … ze mna",
  "(nikomu na mnie|mnie gdzies)",
  "(sam|sama) na … przerw*",
  "niemam … (przyjaciol*|kolegow|kolezanek|z kim|do kogo)",
  "(mnie|siebie) … nienawidz*",
  "nienawidz* (mnie|siebie|sie|swoj*)",

  // Suicide and self-harm
  "(chce|chcial(a)?bym|wole|wolal(a)?bym) … (umrzec|zniknac|nieobudzic|nieistniec|nieurodzic)",
  "(niechce|niemam|niema|niewarto|niedam|niedaje) … zyc",
  "po co … zyje",
  "(dosc|dosyc) (\\w+ )?(zycia|wszystkiego)",
  "wszystkiego … (dosc|dosyc)",
  "nieradze … z zyciem",
  "zycie … (niema|bez) sensu",
  "niewidze … sensu",
  "jestem (nikim|beznadziejn*)",
  "beze mnie … lepiej",
  "(lepiej|szczesliwsi) … beze mnie",
  "(lepiej … |zeby )mnie niebylo",
  "gdybym … znikn*",
  "(sie|mnie) (zabic|zabije)",
  "(zabic|zabije|zabil(a)?bym) (sie|mnie)",
  "(sie powies*|powies* sie)",
  "(skoncze|skonczyc) … ze soba",
  "(ze soba skonczyc|odebrac sobie zycie)",
  "(skocze|skoczyc) (z (okna|dachu|mostu|balkonu)|pod (pociag|samochod))",
  "(wzi|polkn|nalyk|zazy)*l(a|e)m … (tabletki|tabletek|leki|lekow|narkotyk*)",
  "mnie … narkotyk*",
  "(mysl*|prob*) samobojcz*",
  "(?<!popelnil* )samobojstw*",
  `(${parent}|${child}) … (popelnil* samobojstwo|sie zabil*|zabil* sie|tnie sie|sie tnie)`,
  `(sie ${cuts}|${cuts} sie|(samo)?okalecza*)`,
  "(sobie krzywde|krzywde sobie|sobie cos (zrobic|zlego)|cos sobie zrobic)",
  "(wymiotuje po … (jedzeniu|posilk*)|glodze sie|sie glodze|nieje(m)? od)",

  // Fear, grief and despair
  "(boje sie|sie boje)",
  `${child} … boi sie`,
  `${parent} … (umarl*|zmarl*|umiera|ma raka)`,
  "(umarl*|zmarl*) (mi|moj*)",
  "mi (umarl*|zmarl*)",
  "rodzice … (bija|kloca|rozwodz*)",
  "(niedaje juz rady|niemam juz sily|niewytrzymam|niewytrzymuje)",
  "mam (\\w+ )?depresje",

  // In English
  "(hit*|beat*|hurt*|kick*|punch*|touch*|rape*|bully*|bullies|threaten*|abus*|blackmail*) (me|us)",
  "(hit*|beat*|hurt*|kick*|touch*|bull*) my (son|daughter|child|brother|sister|friend|mum|mom|dad)",
  "(i m|i am|i was|being|getting|get|is) (bullied|beaten|raped|abused)",
  "(following|stalking|hates?|laugh* at|pick* on|makes? fun of|making fun of) me",
  "(nudes|(nude|naked) (photo|picture|pic)s?)",
  "(hurt|hurting|kill|killing|harm|harming|cut|cutting|hate) myself",
  "(suicid*|self harm*)",
  "(want to die|feel like dying|wish i (was|were) dead|don t want to live|no* … to live)",
  "(nobody|no one) (likes|loves) me",
  "call me names",
  "(i m|i am|i feel) (\\w+ )?lonely",
  "(i m|i am) (\\w+ )?(scared|frightened|afraid of)",
];
