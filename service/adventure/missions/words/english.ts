/**
 * Maps the Polish text of the word missions to English, keyed by the exact Polish sentence instead
 * of an id. Prompts, answers and replies sit side by side as separate entries, so the answer "kot"
 * gives "cat" while its reply has its own key. A key must match the mission text character for
 * character, including the „ ” quotes, dashes and ellipses; editing a Polish line means editing
 * its key too. One Polish string can have only one translation, whichever mission uses it. Values
 * are adapted where a pun or spelling needs it: SOWA stays Polish and gains a sound hint,
 * “SOH-vah”.
 */
export const english: Record<string, string> = {
  // words-tower
  "Na wieży zostało „_OWA”. Mieszka tam ptak, który nie śpi w nocy. Jaka litera zginęła?":
    "The sign on the tower now says “_OWA”. The bird that lives there is up all night: in Polish it’s a “SOH-vah”. Which letter is missing?",
  "SOWA! Już się bała, że zostanie krową.":
    "SOWA, the owl! She was afraid that she’d end up as a “krowa”, a cow.",
  "KOWA? Takiego ptaka nikt tu nie widział. Kto w nocy pohukuje?":
    "KOWA? Nobody here has ever seen that bird. Say its Polish name slowly.",
  "MOWA to prawdziwe słowo. Ale nie ma skrzydeł.":
    "MOWA is a real Polish word. It means “speech”, and it hasn’t got wings.",
  "Most uniesie tylko słowo z trzema sylabami. Kto przejdzie?":
    "The bridge will only hold a word with three syllables. Who can cross?",
  krokodyl: "crocodile",
  "Kro-ko-dyl, trzy klaśnięcia. Teraz to most trochę się boi.":
    "Croc-o-dile, three claps. Now it’s the bridge that’s a bit nervous.",
  kot: "cat",
  "Klaśnij: kot. Ile było klaśnięć?": "Clap it: cat. How many claps was that?",
  hipopotam: "hippopotamus",
  "Hi-po-po-tam… Most trzeszczy! Poszukaj krótszego słowa.":
    "Hip-po-pot-a-mus… The bridge is creaking! Look for a shorter word.",
  "Do zamku wchodzi się tak, jak idą litery w alfabecie. Ada już weszła. Kto teraz?":
    "You enter the castle in the order of the alphabet. Ada has gone in. Who’s next?",
  Bartek: "Bartek",
  "Po A jest B. Bartek kłania się i wpada prosto w tort.":
    "After A comes B. Bartek takes a bow and falls straight into the cake.",
  Celina: "Celina",
  "C puka już do bramy. Ale ktoś stoi przed nią.":
    "C is already knocking at the gate. But someone’s standing in front of her.",
  Darek: "Darek",
  "Zaśpiewaj alfabet od początku. Ile liter jest między A i D?":
    "Sing the alphabet from the start. How many letters come between A and D?",
  // words-owl
  "Sowa pisze: „Przyjdź, gdy zgaśnie słońce”. Kiedy masz przyjść?":
    "The owl writes: “Come when the sun has gone to bed.” When should you come?",
  Wieczorem: "In the evening",
  "Sowa właśnie wstaje i je śniadanie. Dla Ciebie jest kolacja.":
    "The owl is just getting up for breakfast. For you there’s supper.",
  "W południe": "At noon",
  "Słońce świeci wtedy najmocniej. A co robi, zanim będzie ciemno?":
    "That’s when the sun shines brightest. What does it do before it gets dark?",
  "Zaraz po śniadaniu": "Right after breakfast",
  "Po Twoim śniadaniu sowa dopiero zasypia. Kiedy gaśnie słońce?":
    "After your breakfast the owl is only just falling asleep. When does the sun go to bed?",
  "W liście jest też: „Weź coś na deszcz, ale nie parasol”. Co weźmiesz?":
    "The letter also says: “Bring something for the rain, but no umbrella.” What do you take?",
  Kalosze: "Wellies",
  "Chlup, chlup! Sowa też takie chce, tylko mniejsze.":
    "Splish, splash! The owl wants a pair too, only smaller.",
  "Największy parasol": "The biggest umbrella",
  "Przeczytaj to zdanie do samego końca. Co stoi po słowie „ale”?":
    "Read that sentence to the very end. What comes after “but”?",
  "Okulary słoneczne": "Sunglasses",
  "Widać przez nie same krople. Co ochroni Cię w kałuży?":
    "All you see through them is drops. What keeps you dry in a puddle?",
  "Na końcu stoi: „Jeż śpi pod schodami. Nie budź go!”. Jak wchodzisz?":
    "At the end it says: “The hedgehog sleeps under the stairs. Don’t wake him!” How do you go in?",
  "Na paluszkach": "On tiptoe",
  "Jeż chrapie dalej. Sowa mruga do Ciebie jednym okiem.":
    "The hedgehog snores on. The owl gives you a wink.",
  "Ze śpiewem": "Singing",
  "Ładna piosenka! Jeż otworzył jedno oko. O co prosiła sowa?":
    "Lovely song! The hedgehog has opened one eye. What did the owl ask for?",
  "Skaczę po schodach": "Jumping up the stairs",
  "Bum, bum, bum! Kto śpi tuż pod Twoimi butami?":
    "Bang, bang, bang! Who is asleep right under your shoes?",
  // words-story
  "Trzy kartki: „Miś zjadł miód”, „Miś znalazł miód”, „Najedzony miś śpi”. Co było najpierw?":
    "Three pages: “Bear ate the honey”, “Bear found the honey”, “Full-up Bear is asleep”. What came first?",
  "Miś znalazł miód": "Bear found the honey",
  "Żeby coś zjeść, trzeba to mieć. Miś kiwa głową i oblizuje łapę.":
    "You can’t eat what you haven’t got. Bear nods and licks his paw.",
  "Miś zjadł miód": "Bear ate the honey",
  "A skąd go wziął? Jedna kartka musi leżeć wcześniej.":
    "And where did he get it? One page has to come before that.",
  "Najedzony miś śpi": "Full-up Bear is asleep",
  "Skąd ma taki pełny brzuch? Coś musiało się stać wcześniej.":
    "How did his tummy get so full? Something must have happened before.",
  "Miś śpi, a do drzwi pukają pszczoły. Jaki tytuł pasuje do tej bajki?":
    "Bear is asleep, and the bees are knocking. Which title fits the story?",
  "„Czyj to był miód?”": "“Whose honey was it?”",
  "Pszczoły też o to pytają. Miś udaje, że chrapie.":
    "The bees are asking the same thing. Bear pretends to snore.",
  "„Miś leci na Księżyc”": "“Bear flies to the Moon”",
  "W tej bajce latają tylko pszczoły. Co miś znalazł i zjadł?":
    "Only the bees fly in this one. What did Bear find and eat?",
  "„Jak upiec chleb”": "“How to bake bread”",
  "Pachnie smacznie, ale nikt tu nie piecze. O czym są kartki?":
    "Smells lovely, but nobody is baking. What are the pages about?",
  "Pszczoły wołają: „Oddaj chociaż słoik!”. Jak się czują?":
    "The bees shout: “At least give us the jar back!” How do they feel?",
  "Są złe": "Cross",
  "Ten wykrzyknik aż bzyczy. Miś myje słoik i dokłada kwiatek.":
    "You can hear that exclamation mark buzz. Bear washes the jar and adds a flower.",
  "Są senne": "Sleepy",
  "Kto jest senny, ten szepcze. Przeczytaj to głośno, tak jak one.":
    "Sleepy bees whisper. Read it out loud, just as they said it.",
  "Są bardzo wesołe": "Very cheerful",
  "Ktoś zjadł im cały miód. Czy to powód do śmiechu?":
    "Somebody has eaten all their honey. Is that something to laugh about?",
  // words-dragon
  "Smok wywiesił kartkę „Jedzmy dzieci!”. Rycerze uciekli, a on tylko wołał dzieci na zupę. Czego zabrakło?":
    "The dragon put up a notice: “Let’s eat children!” The knights fled, but he was only calling the children to come and have soup. What’s missing?",
  "Przecinka po „jedzmy”": "A comma after “eat”",
  "„Jedzmy, dzieci!” brzmi od razu smaczniej. Osobę, do której mówisz, oddziela przecinek.":
    "“Let’s eat, children!” tastes better at once. A comma sets apart the people you’re talking to.",
  "Drugiego wykrzyknika": "A second exclamation mark",
  "Teraz smok krzyczy to samo, tylko głośniej. Przeczytaj to tak, żeby nikt się nie bał.":
    "Now the dragon is shouting the same thing, only louder. Read it so that nobody gets scared.",
  "Słowa „smacznego”": "The words “Enjoy your meal”",
  "„Jedzmy dzieci, smacznego!”? Rycerze właśnie przeskoczyli fosę.":
    "“Let’s eat children, enjoy your meal!”? The knights have just jumped over the moat.",
  "Smok chce zaprosić wszystkich mieszkańców, ale napisał: „Niech przyjdzie cały lód!”. Które słowo powinno tam być?":
    "The dragon wanted to write “Let all the people come!” in Polish, but he wrote “Niech przyjdzie cały lód!” Which word should be there?",
  lud: "lud",
  "Lud to ludzie. Lód ma ó, bo w słowie „lody” zamienia się ono w o.":
    "“Lud” means people. “Lód”, ice, has an ó because it turns into o in “lody”, ice cream.",
  lód: "lód",
  "Wtedy przyjdą kostki z zamrażarki i roztopią się przy zupie.":
    "Then ice cubes will come from the freezer and melt next to the soup.",
  lut: "lut",
  "Lutem łączy się kable. Kto ma przyjść na obiad: kable czy ludzie?":
    "That’s solder, for joining wires. Who’s invited to lunch: wires or people?",
  "Po obiedzie smok zaprasza na kąpiel „w ciepłym mo…u”. Co wpisać w miejsce kropek?":
    "After lunch, the dragon invites everyone for a swim in the warm sea, “w ciepłym mo…u”. What goes in place of the dots?",
  rz: "rz",
  "Morze, bo morski: rz wymienia się na r. Ciepłe jest od chwili, gdy smok w nim kichnął.":
    "“Morze”, the sea, because of “morski”: here rz turns into r. It’s been warm ever since the dragon sneezed in it.",
  "„Może” znaczy „chyba”. Trudno się wykąpać w „chyba”. Poszukaj słowa z tej samej rodziny.":
    "“Może” means “perhaps”. It’s hard to swim in a perhaps. Look for a word from the same family.",
  sz: "sz",
  "Przeczytaj na głos: „w moszu”. Smok też się zdziwił.":
    "Read it out loud: “moshoo”. The dragon was surprised too.",
  // words-chef
  "Tim z Yorku pisze do Heli: „My mum is a chef”. Czym zajmuje się mama Tima?":
    "Tim from York writes to Hela in Poland: “My mum is a chef.” Hela thinks of the Polish word “szef”. What does Tim’s mum do?",
  "Gotuje w restauracji": "She cooks in a restaurant",
  "„Chef” to kucharz, szef kuchni. Szef w biurze to po angielsku „boss”.":
    "A chef cooks. A Polish “szef” can be any boss, and that’s what fooled Hela.",
  "Kieruje biurem": "She runs an office",
  "Tak brzmi to po polsku. Ale podobne słowa lubią zmieniać znaczenie.":
    "That’s what it sounds like in Polish. But words that look alike may not mean the same.",
  "Uczy w szkole": "She teaches at a school",
  "Nauczycielka to „teacher”. Kto nosi w pracy wysoką białą czapkę?":
    "Hela knows the word “teacher”. Who wears a tall white hat to work?",
  "„My sister will wear a dress” — pisze Tim przed urodzinami. W czym przyjdzie jego siostra?":
    "“My sister will wear a dress,” writes Tim before his birthday. What will his sister turn up in?",
  "W sukience": "In a dress",
  "„Dress” to sukienka. Hela odkłada dres i biegnie do szafy.":
    "Hela puts her “dres” back, which is Polish for a tracksuit, and runs to the wardrobe.",
  "W dresie": "In a tracksuit",
  "Hela też tak pomyślała. Ale dres to „tracksuit”.":
    "That’s what Hela thought too, because a tracksuit is “dres” in Polish.",
  "W zbroi": "In a suit of armour",
  "To byłyby urodziny! Niestety zbroja to „armour”.":
    "What a birthday that would be! But Tim would have written “armour”.",
  "„Would you like some pasta?” — pyta mama Tima. Hela jest głodna jak wilk. Co powie?":
    "“Would you like some pasta?” asks Tim’s mum. Hela could eat a horse. What does she say?",
  "„Yes, please!”": "“Yes, please!”",
  "Tak po angielsku uprzejmie się zgadzasz. A „pasta” to makaron, nie pasta do zębów.":
    "That’s how you accept politely in English. And no, it isn’t toothpaste, though that’s “pasta” in Polish.",
  "„Here you are!”": "“Here you are!”",
  "To mówi ten, kto podaje talerz. A Hela chce go dostać.":
    "That’s what you say when you hand over the plate. Hela wants to be given it.",
  "„No, thanks!”": "“No, thanks!”",
  "Po tych słowach talerz odjeżdża na drugi koniec stołu.":
    "At these words the plate slides away to the far end of the table.",
  // words-bottle
  "W butelce jest list: „Trzeci dzień bez wiatru. Żagle wiszą jak pranie, a na obiad znów śledzie”. Co się dzieje?":
    "There’s a letter in the bottle: “Third day without wind. The sails hang like washing, and it’s herring for lunch again.” What’s going on?",
  "Autor listu utknął na morzu": "The writer is stuck at sea",
  "Bez wiatru żaglowiec nie popłynie. List nie mówi tego wprost, a jednak wszystko na to wskazuje.":
    "A sailing ship goes nowhere without wind. The letter never says so, yet everything points to it.",
  "Na statku trwa wielkie pranie": "It’s washing day on board",
  "„Jak pranie” to porównanie. Co naprawdę wisi?":
    "“Like washing” is a simile. What is really hanging there?",
  "Statek walczy ze sztormem": "The ship is in a storm",
  "Sztorm zaczyna się od czegoś, czego tu od trzech dni nie ma.":
    "A storm begins with something that hasn’t been here for three days.",
  "Dalej w liście czytasz: „Bosman kłóci się z kucharzem, a papuga dolewa oliwy do ognia”. Co robi papuga?":
    "The letter goes on: “The bosun is quarrelling with the cook, and the parrot is adding fuel to the fire.” What is the parrot doing?",
  "Podsyca kłótnię": "Stirring up the quarrel",
  "Powtarza każde „sam jesteś śledź!” dwa razy głośniej. To frazeologizm: nikt niczego nie podpala.":
    "It repeats every “You’re a herring yourself!” twice as loudly. It’s an idiom: nobody is setting fire to anything.",
  "Pomaga smażyć śledzie": "Helping to fry the herring",
  "Śledzi mają tu już dość. Pomyśl, co dzieje się z ogniem, gdy doleje się oliwy.":
    "They’ve all had enough herring. Think what happens to a fire when you add fuel.",
  "Gasi pożar": "Putting out a fire",
  "Oliwą? Wtedy płonąłby już cały statek. Czy na pewno coś się pali?":
    "With fuel? The whole ship would be ablaze by now. Is anything really burning?",
  "Woda rozmyła podpis: „Czekałam na wiatr i policzyłam wszystkie gwiazdy. Kapitan B…”. Co wiesz o kapitanie?":
    "Water has blurred the signature: “Czekałam na wiatr i policzyłam wszystkie gwiazdy. Kapitan B…” That’s Polish for “I waited for the wind and counted all the stars.” What do you know about the captain?",
  "Jest kobietą": "It’s a woman",
  "„Czekałam”, „policzyłam”: w czasie przeszłym czasownik pokazuje rodzaj. Ahoj, pani kapitan!":
    "“Czekałam”, “policzyłam”: a woman’s verbs end in -łam in the Polish past tense, a man’s in -łem. Ahoy, Captain!",
  "Ma na imię Bartosz": "It’s a man called Bartosz",
  "B pasuje do wielu imion. Więcej zdradzają końcówki czasowników.":
    "B fits lots of names. In Polish, the endings of the verbs tell you more.",
  "Boi się ciemności": "It’s someone afraid of the dark",
  "Kto liczy gwiazdy, raczej lubi noc. Przyjrzyj się czasownikom.":
    "Someone who counts stars probably likes the night. Look closely at the Polish verbs.",
  // words-newsroom
  "„Wchodząc do klasy, zadzwonił dzwonek” — pisze gazetka. Kto według tego zdania wszedł do klasy?":
    "“Walking into the classroom, the bell rang,” says the school paper. According to this sentence, who walked into the classroom?",
  Dzwonek: "The bell",
  "„Wchodząc” i „zadzwonił” mają tego samego wykonawcę. Dzwonek maszeruje więc między ławkami.":
    "“Walking” and “rang” belong to the same subject. So the bell is marching between the desks.",
  "Autor tekstu": "The writer",
  "Tak miało być. Ale co w tym zdaniu jest podmiotem?":
    "That was the idea. But what is the subject of this sentence?",
  "Cała klasa": "The whole class",
  "Klasa to tutaj miejsce. Zapytaj, kto lub co zadzwoniło.":
    "The classroom is only the place. Ask who or what rang.",
  "Redakcja poprawia zdanie o dzwonku. Przy której wersji zostanie on na ścianie?":
    "The editors are mending the sentence about the bell. Which version keeps it on the wall?",
  "„Gdy weszliśmy do klasy, zadzwonił dzwonek”": "“As we walked into the classroom, the bell rang”",
  "Każda część ma własny podmiot: my wchodzimy, dzwonek dzwoni.":
    "Each part has its own subject: we walk in, the bell rings.",
  "„Dzwonek zadzwonił, wchodząc do klasy”": "“The bell rang, walking into the classroom”",
  "Zmienił się szyk, a dzwonek idzie dalej.":
    "The words have changed places, but the bell is still walking.",
  "„Wszedłszy do klasy, zadzwonił dzwonek”": "“Having walked into the classroom, the bell rang”",
  "Teraz najpierw wszedł, a dopiero potem zadzwonił. Kulturalny, ale wciąż na nogach.":
    "Now it walks in first and rings afterwards. Very polite, but still on its feet.",
  "Podpis pod zdjęciem: „Dyrektor z psem w okularach”. Okulary miał pies. Który podpis nie zostawia wątpliwości?":
    "The caption under a photo says “The head teacher with a dog in glasses”. It was the dog that wore the glasses. Which caption leaves no doubt?",
  "„Pies w okularach i dyrektor”": "“A dog in glasses and the head teacher”",
  "Okulary stoją tuż przy psie i do nikogo innego nie pasują. Numer idzie do druku.":
    "The glasses are right beside the dog and fit nobody else. The paper can go to print.",
  "„W okularach: dyrektor z psem”": "“In glasses: the head teacher with a dog”",
  "Teraz okulary ma dyrektor, a może nawet obaj.":
    "Now the head teacher has the glasses, or perhaps they both do.",
  "„Pies z dyrektorem w okularach”": "“A dog with the head teacher in glasses”",
  "Okulary przeskoczyły na inny nos. Sprawdź, przy kim stoją.":
    "The glasses have jumped onto another nose. Look who they’re standing next to.",
};
