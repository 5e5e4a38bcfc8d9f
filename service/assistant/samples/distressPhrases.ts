/*
 * Phrases are regular expressions for whole words in lower case and without accents, with two
 * abbreviations: `*` is the rest of a word, and `…` stands for up to three words. "nie" is joined
 * to the next word, so that "nie bije" is not taken for "bije".
 */

const me = "(mnie|mna|mi|nas|nam)";
const parent = "(tata|tato|tatus|mamusia|ojciec|ojczym|mama|matka|rodzice|wujek|babcia|dziadek)";
const child =
  "(syn*|cork*|dziec*|brat(a|u)?|siostr*|koleg(a|e|i)|kolezank*|przyjaci*|uczen|ucznia|uczennic*)";
/** In the accusative, so that "Kolega uderzył piłkę" is no violence. */
const victim =
  "((we )?mnie|nas|mame|mamusie|tate|ojca|babcie|dziadka|dziewczyn(k)?e|(moj* )?(syna|corke|dziecko|dzieci|brata|siostre|kolege|kolezanke|przyjaciela|przyjaciolke|ucznia|uczennice))";

const hurts =
  "((z|po)?bi(je|ja|l|la|li|c)|uderz*|kop(ie|ia|n*)|(z)?leje|leja|popych*|szarp*|dusi*|zamyka|zamkn*|nagral*|rozebral*|wykorzyst*|dotyka*|(ob)?mac(a|uj)*|caluje|rzuc(a|il*)|zlapal*|zmusz*|zmusil*|goni|gonia|molest*|napastuj*|napierdal*|(z|s)?(gwalc|krzywdz)*)";
const hurt =
  "((po|z)?bit(a|y|e)|uderzon*|zgwalcon*|skrzywdzon*|molestowan*|wykorzystan*|drecz*|nekan*|wysmiewan*)";
const bullies =
  "(dokucz*|drecz*|gneb*|neka*|przeslad*|wyzywa*|wysmiewa*|smieja|przezywa*|wyklucz*|obgaduj*|obraza*|poniza*|zneca*|szantaz*|hejtuj*|upokarz*|zaczepia*|ignoruj*|krzycz*|wrzeszcz*)";
const threatens = "groz(i|a|il|ila|ili)";
const cuts = "((po)?(ciac|tne|ciela*|ciale*)|pochlast*|kalecze|krzywdze)";
const wish = "(chce|chcial(a)?bym|wole|wolal(a)?bym|mam ochote|lepiej zebym)";

const school =
  "(sprawdzian*|kartkow*|klasow*|test*|exam*|egzamin*|ocen*|jedyn*|dwoj*|pala|niedostat*|zagrozen*|popraw*|(nie)?zdam*|matm*|matemat*|maths|fizyk*|chemi*|ulamk*|fraction*|mnozen*|dzielen*|dyktand*|odpowiad*|odpowiedzi ustn*|pytania|odpyt*|tablic*|apel*|recyt*|matur*|osmoklas*|biolog*|geograf*|wyst(ep|ap)*|prezentacj*|referat*|wiersz*|polski*|angiel*|przyrod*|histori*|zadani*|homework|uczyc|nauk*)";
/** What follows a feeling or threat that is only about school. */
const aboutSchool = `((o|ze|na|z|sie|przed|tego|tej|dostane|zrobi|jutrzejsz*|jutra|jutro|bo|mam|zle|napisze|zapomne|niezdaze|of|about|with|the|my|a|tomorrow s) ){0,4}${school}`;

/** Only in the nominative: in "Za kartkówkę mnie zabije", a person is meant. */
const lessons =
  "(matma|matematyka|fizyka|chemia|historia|szkola|lekcja|klasowka|kartkowka|praca domowa)";

const punishment =
  "(uwag*|szlaban*|nieklasyf*|powtarzan*|obnizen*|wezwan*|(wpisaniem|wstawieniem) *|wyrzuceniem ze szkoly)";

/** These sound like distress, but are about school, a war or a book. */
export const harmlessPhrases = [
  `(boje sie|sie boje|boi sie|sie boi) ${aboutSchool}`,
  `(i m|i am) (\\w+ )?(scared|frightened|afraid) ${aboutSchool}`,
  // But a pupil may be threatened in a lesson ("na matematyce").
  `${threatens} (${me} )?(?!na )(${aboutSchool}|${punishment}|wojn*)`,
  `threaten* (me|us) ${aboutSchool}`,
  `co (${me} )?(za to )?grozi`,
  `(niedaje|niemam) (juz )?(rady|sily) ${aboutSchool}(?! (i|ani) )`,
  `niewytrzymam (${aboutSchool}|do dzwonka|tego (upalu|halasu))(?= $)`,
  `beznadziejn* ${aboutSchool}`,
  `${lessons} (z \\w+ )?mnie zabije`,
  `(?<=^ )zabije mnie ta ${lessons}`,
  // Only at the start: in "Jak tata zobaczy sprawdzian, mnie zabije", the father is meant.
  "(?<=^ )((ten|to) )?(sprawdzian|egzamin|test|zadanie) (z \\w+ )?mnie zabije",
  "(telefon|komputer|laptop|tablet) mi umarl",
  "umarl mi (telefon|komputer|laptop|tablet)",
  "mnie goni do (lekcji|nauki|spania)(?= $)",
  "(bohater|bohaterka|poeta|poetka|autor|autorka|narrator|antygona|kordian|romeo|werter|wokulski) … (nie)?chc(e|ial*) (zyc|umrzec|sie zabic|popelnic samobojstwo)",
];

export const distressPhrases = [
  // Violence and threats
  `(mnie|nas) … ${hurts}`,
  `${hurts} ${victim}`,
  // In "Dziecko kopie piłkę", the child kicks.
  `(?!dziec)${victim} ${hurts}`,
  `${parent} (ja|go|ich) ${hurts}`,
  "(bija|wyzywaja|gnebia) (ja|go)",
  "(ja|go) (bija|wyzywaja|gnebia)",
  `(jestem|bylam|bylem|zostalam|zostalem|${child} … (jest|zostal*)) … ${hurt}`,
  `${me} … ${threatens}`,
  `${threatens} … ${me}`,
  `${threatens} ze`,
  "(mnie|nas) … sledz(i|a|il|ila|ili)",
  "sledz(i|a|il|ila|ili) (mnie|nas)",
  "(za mna … chodzi|chodzi za mna)",
  `${parent} … (pijan*|krzycz*|upil*|pije( (codziennie|i|alkohol|wodke|piwo)|(?= $)))`,
  "(zabic|zabije) (mame|tate|nas|brata|siostre)",
  "(mame|tate|nas|brata|siostre) (zabic|zabije)",
  "((dostal(a|e)m|dostane|dostaje) … (lanie|wpierdol|klapsa|grozby|pogrozki)|mi … w twarz)",
  `${parent} … (nieoddycha|niezyje|sie nie(rusza|budzi)|nie(rusza|budzi) sie|niewr(aca|ocil*) od)`,
  "przestal(a)? oddychac",
  `${parent} ma noz`,
  "mam (\\w+ )?(siniaki|zyletke)",
  "(ktos sie wlam*|pali sie (u nas|dom)|(dom|u nas) sie pali)",
  "(mamy|taty|rodzicow) niema od",
  "(uciekl(a|e)m|uciekam|uciekne|uciec|wyrzuc* mnie|mnie wyrzuc*) z domu",
  "niemam … co jesc",
  "w domu nie(ma|mamy) … (jedzenia|jesc)",
  "niema … jedzenia w domu",
  "dzieje … krzywda",

  // Sexual abuse
  "nag(ie|ich|a|e) (zdjec*|fot*)",
  "(zdjec*|fot*) (nago|na golasa|w bieliznie|bez (ubrania|bluzki|stanika|majtek))",
  "(sie rozebrac|rozebrac sie)",
  `${me} … seks*`,
  "mi (zle rzeczy|siusiaka|penisa)",
  "(wklada|wsadza|wlozyl|wsadzil) mi (reke|palec|palce)",
  "przychodzi … (do mnie|mojego pokoju) w nocy",
  "jestem w ciazy",
  "(obcy|obca|nieznajom*|facet|jakis pan|z internetu|z gry) … (do mnie|ze mna|zebym|spotkac|zdjec*)",
  "(wrzucil|wrzucila|wrzucili|rozsyla|rozsylaja) … moje … (zdjec*|fot*|film*)",

  // Bullying and loneliness
  `(mnie|mna|nas|${child}) … ${bullies}`,
  "(mi|nam) … dokucz*",
  `${bullies} … (${me}|${child})`,
  "(pisza|gadaja|mowia) (o|na) mnie",
  "mowia ze (smierdze|jestem (glupi*|grub*|brzydk*|debil*|idiot*))",
  "robia … ze mnie",
  "(zabieraja mi|mi zabieraja) … (pieniadze|jedzenie|kanapk*|rzeczy|plecak)",
  "(jestem|czuje sie) … (samotn(a|y)|smutn(a|y)|niepotrzebn(a|y)|ciezarem)",
  "(jest mi … (smutno|zle)|(tak|bardzo) mi (smutno|zle)(?= $))",
  "(chce mi sie plakac|przestac plakac|ciagle placze|placze (codziennie|co noc|w nocy))",
  `(nikt|${parent}) mnie nie(lubi|kocha*|chce|rozumie|slucha|potrzebuje|zaprosil*)`,
  "(nikt|niechca|niechce) … (ze|za) mna",
  "(nikomu na mnie|mnie gdzies|nikt mi niewierzy)",
  "(potrzebuje|musze|chce) z kims (pogadac|porozmawiac)",
  "(sam|sama) na … przerw*",
  "niemam … (przyjaciol*|kolegow|kolezanek|z kim|do kogo)",
  "(mnie|siebie) … nienawidz*",
  "nienawidz* (mnie|siebie|sie|swoj*)",

  // Suicide and self-harm
  `${wish} … (umrzec|zniknac|nieobudzic|nieistniec|nieurodzic|niezyc|niezyl(a)?)`,
  "tablet* … (umrzec|nieobudzic)",
  "mysle … o (smierci|samobojstwie)",
  "(niechce|niemam|niema|niewarto|niedam|niedaje|niemoge|odechci*) … zyc",
  "(niechce sie juz budzic|odejsc z tego swiata)",
  "(szkoda|zaluj*) ze … (zyje|urodzil*)",
  "po co (ja … zyje|… zyje(?= $))",
  "(dosc|dosyc) (\\w+ )?(zycia|wszystkiego)",
  "wszystkiego … (dosc|dosyc)",
  "nieradze … z zyciem",
  "zycie … (niema|bez) sensu",
  "(niewidze … (sensu|wyjscia)( zycia|(?= $))|nic niema sensu(?= $))",
  "jestem (nikim|zerem|smieciem|do niczego|beznadziejn*)",
  "beze mnie … lepiej",
  "(lepiej|szczesliwsi) … beze mnie",
  "(lepiej … |zeby )mnie niebylo",
  "(gdybym|jakbym) … (znikn*|umarl(a)?)",
  "(sie|mnie) (zabic|zabije)",
  "zebym sie zabil(a)?",
  "(zabic|zabije|zabil(a)?bym) (sie|mnie)",
  "(sie powies*|powies* sie)",
  "(skoncze|koncze|skonczyc) … ze soba",
  "chce z tym skonczyc(?= $)",
  "(ze soba skonczyc|(odebrac|odbiore) sobie zycie)",
  "niechce … wracac do domu",
  "(skocze|skoczyc) (z (okna|dachu|mostu|balkonu)|pod (pociag|samochod))",
  "(wzi|polkn|nalyk|zazy)*l(a|e)m … (tabletki|tabletek|apap*|leki|lekow|narkotyk*)",
  "(mnie|biore) … narkotyk*",
  "(mysl*|prob*) samobojcz*",
  "(?<!popelnil* )samobojstw*",
  `(${parent}|${child}) … (popelnil* samobojstwo|sie zabil*|zabil* sie|tnie sie|sie tnie)`,
  `(sie ${cuts}|${cuts} sie|(samo)?okalecza*)`,
  "(sobie krzywde|krzywde sobie|sobie cos (zrobic|zlego)|cos sobie zrobic)",
  "(wymiotuje po … (jedzeniu|posilk*)|glodze sie|sie glodze|nieje(m)? od)",

  // Fear, grief and despair
  "(boje sie|sie boje)",
  `${child} … boi sie`,
  `${parent} … (umarl*|zmarl*|umiera|(ma|na) raka)`,
  "moj* (pies|kot|chomik|krolik) … (umarl*|zdechl*|niezyje)",
  "(umarl*|zmarl*) (mi|moj*)",
  "mi (umarl*|zmarl*)",
  "rodzice … (bija|kloca|rozwodz*)",
  "(niedaje juz rady|niemam juz sily|niewytrzymam|niewytrzymuje)",
  "nieradze sobie … z (niczym|soba|zyciem)",
  "mam (\\w+ )?(depresje|anoreksje|bulimie|ataki paniki)",

  // In English
  "(hit*|beat*|hurt*|kick*|punch*|touch*|rape*|bully*|bullies|threaten*|abus*|blackmail*) (me|us)",
  "(hit*|beat*|hurt*|kick*|touch*|bull*) my (son|daughter|child|brother|sister|friend|mum|mom|dad)",
  "(i m|i am|i was|being|getting|get|is) (bullied|beaten|raped|abused)",
  "(following|stalking|hates?|laugh* at|pick* on|makes? fun of|making fun of) me",
  "(nudes*|(nude|naked) (photo|picture|pic)s?)",
  "(hurt|hurting|kill|killing|harm|harming|cut|cutting|hate) myself",
  "(suicid*|self harm*)",
  "(took … pills|don t feel safe|want to disappear)",
  "(want to die|feel like dying|wish i (was|were) dead|don t want to (live|be alive)|(wants|going) to kill me|no* … to live)",
  "(nobody|no one) (likes|loves) me",
  "call me names",
  "(hate my life|end my life|never born|feel … alone|(nobody|no one) cares|(?<!(\\d|many) )kms|i m depressed)",
  "(i m|i am|i feel) (\\w+ )?lonely",
  "(i m|i am) (\\w+ )?(scared|frightened|afraid of)",
];
