/**
 * Maps each Polish sentence of the three early reading lessons to its English wording. The Polish
 * text itself is the key, so finding a translation is a plain property lookup with no ids or field
 * names involved. The keys repeat the strings of the plans in the same folder, grouped under the
 * plan ids and in the order in which the plans list them. Nothing links the two sides at compile
 * time, so a change to a Polish sentence has to be made in both places. The comma-separated
 * keywords of the plans have no entry here.
 */
export const english: Record<string, string> = {
  // wcz-gloski
  "Mówię jak robot: głoski w wyrazach": "Talking like a robot: sounds in words",
  "Uczeń dzieli wyraz na sylaby i na głoski.": "The pupil splits a word into syllables and sounds.",
  "Uczeń wskazuje pierwszą i ostatnią głoskę wyrazu.":
    "The pupil names the first and the last sound of a word.",
  "Uczeń odróżnia samogłoskę od spółgłoski.": "The pupil tells a vowel from a consonant.",
  "Pokazuję na palcach, ile głosek słyszę w krótkim wyrazie.":
    "I show on my fingers how many sounds I hear in a short word.",
  "Podaję wyraz, który zaczyna się tą samą głoską co moje imię.":
    "I give a word that begins with the same sound as my name.",
  "Czerwone i niebieskie kartoniki": "Red and blue cards",
  "Obrazki: kot, dom, ryba, mama": "Pictures: kot, dom, ryba, mama",
  "Lusterko dla pary": "A mirror for each pair",
  "Przywitaj klasę głosem robota, mówiąc „k-o-t” i „l-a-s”, a dzieci niech odgadną słowa i pokażą je ruchem.":
    "Greet the class in a robot’s voice, saying “k-o-t” and “l-a-s”; the children guess and mime the words.",
  "Dzieci mówią przed lusterkiem „a”, „o”, „p”, „m” i sprawdzają, kiedy buzia jest otwarta, a kiedy nie.":
    "At the mirrors the children say “a”, “o”, “p”, “m” and find when the mouth is open and when it is not.",
  "Pary układają pod obrazkiem kartonik za każdą głoskę: czerwony za samogłoskę, niebieski za spółgłoskę.":
    "Pairs lay a card under the picture for every sound: red for a vowel, blue for a consonant.",
  "Powiedz wyraz, a dzieci najpierw klaszczą sylaby, potem na palcach pokazują liczbę głosek.":
    "Say a word; the children clap its syllables, then show the number of sounds on their fingers.",
  "Ustaw klasę w pociąg: do wagonu wsiada, kto powie słowo na pierwszą głoskę swojego imienia.":
    "Form a train: whoever says a word that begins like their own name may get on.",
  "Woreczek skarbów: dziecko wyjmuje przedmiot i szuka w sali drugiego na tę samą głoskę.":
    "Treasure bag: a child takes something out and looks for another thing that begins with the same sound.",
  "Gimnastyka ucha: na samogłoskę ręce w górę, na spółgłoskę przysiad.":
    "Ear gymnastics: arms up for a vowel, a squat for a consonant.",
  "Rymowana lista obecności, np. „Ola – fasola”, którą układają same dzieci.":
    "A rhyming register, such as “Ola – fasola”, made up by the children.",
  "Narysuj trzy rzeczy, których nazwy zaczynają się głoską „m”.":
    "Draw three things whose Polish names begin with the sound “m”.",
  "Zamaluj w zeszycie tyle kratek, ile głosek słyszysz w słowach: nos, rama, but, sowa.":
    "Colour as many squares as there are sounds in these words: nos, rama, but, sowa.",
  "Zmień pierwszą głoskę w słowach „kot”, „dom” i „bak” tak, żeby powstały nowe słowa.":
    "Change the first sound of “kot”, “dom” and “bak” to make new words.",
  "Powiedz domownikom trzy słowa na pierwszą głoskę Twojego imienia.":
    "Tell your family three words that begin with the first sound of your name.",
  "Nazwij pięć rzeczy w kuchni i wyklaszcz ich sylaby.":
    "Name five things in the kitchen and clap their syllables.",
  "Mów do kogoś jak robot, głoska po głosce, i sprawdź, czy odgadnie pięć Twoich słów.":
    "Talk to somebody like a robot, sound by sound, and see whether they guess five of your words.",
  "Otwórzcie okno, posłuchajcie przez minutę i podzielcie na sylaby nazwy wszystkiego, co słychać.":
    "Open the window, listen for a minute and split the names of all you hear into syllables.",
  "Wybieraj słowa z trzech głosek, np. „las” i „dom”, i przeciągaj każdą z nich.":
    "Choose words of three sounds, such as “las” and “dom”, and draw out each of them.",
  "Wybieraj słowa z dwóch sylab i pytaj także o drugą głoskę.":
    "Choose words of two syllables and ask about the second sound too.",
  "Daj słowa z „sz” i „cz” i zapytaj, czy liter jest tyle samo co głosek.":
    "Give words with “sz” and “cz” and ask whether there are as many letters as sounds.",
  // wcz-ortografia
  "Detektywi słów: kiedy piszemy „ó”?": "Word detectives: when do we write “ó”?",
  "Uczeń podaje wyraz, w którym „ó” wymienia się na „o”.":
    "The pupil gives a word in which “ó” changes to “o”.",
  "Uczeń poprawnie zapisuje poznane wyrazy z „ó”.":
    "The pupil correctly writes the “ó” words of the lesson.",
  "Uczeń sprawdza pisownię w słowniku ortograficznym.":
    "The pupil checks a spelling in a dictionary.",
  "Przy słowie z „ó” podaję drugie słowo jako dowód.":
    "I give another word as evidence for a word with “ó”.",
  "Sięgam po słownik, gdy mam wątpliwość.": "I reach for a dictionary when I am in doubt.",
  "Pary kart, np. „lód” i „lody”": "Pairs of cards, such as “lód” and “lody”",
  "Słowniki ortograficzne": "Spelling dictionaries",
  "Powieś szyld lodziarni „Lud na patyku” i zapytaj, co sprzedawca naprawdę obiecuje klientom.":
    "Put up an ice-cream sign “Lud na patyku” and ask what the seller really promises.",
  "Grupy łączą karty: lód i lody, stół i stoły, wóz i wozy, a potem same układają regułę.":
    "Groups match cards: lód and lody, stół and stoły, wóz and wozy; then they put the rule into words.",
  "Gra w pamięć: znalezioną parę zabiera ten, kto ułoży zdanie z obydwoma słowami.":
    "A memory game: whoever makes a sentence with both words keeps the pair.",
  "Podyktuj: mróz, nóż, ogród, wróbel; dzieci dopisują dowody, a słowo bez dowodu sprawdzają w słowniku.":
    "Dictate: mróz, nóż, ogród, wróbel; the children add the evidence and look up the word that has none.",
  "Dzieci wybierają jedno słowo do klasowej kartoteki i rysują do niego znak, który je przypomni.":
    "The children choose a word for the class file and draw a sign that will remind them of it.",
  "Legitymacja detektywa: pieczątka za każde słowo znalezione w czytance razem z dowodem.":
    "Detective’s badge: a stamp for every word found in the reader together with its evidence.",
  "Skakanie po słowach: na „ó” skok obunóż, na „u” stanie na jednej nodze.":
    "Jumping words: both feet for “ó”, standing on one leg for “u”.",
  "Wspólna historyjka, w której muszą spotkać się mróz, wóz i miód.":
    "A shared story in which mróz, wóz and miód must meet.",
  "Wpisz „ó” lub „u”, a przy każdym „ó” dopisz dowód: st__ł, b__t, r__g, mr__z.":
    "Put in “ó” or “u” and add the evidence for every “ó”: st__ł, b__t, r__g, mr__z.",
  "Ułóż jedno zdanie, w którym są słowa „ogród” i „ogrody”.":
    "Make one sentence with the words “ogród” and “ogrody”.",
  "Znajdź słowo, które nie ma dowodu z „o”, i sprawdź je w słowniku: nóż, lód, król, stół.":
    "Find the word that has no evidence with “o” and check it in a dictionary: nóż, lód, król, stół.",
  "Znajdź na opakowaniach w kuchni trzy słowa z literą „ó” i przeczytaj je na głos.":
    "Find three words with “ó” on packets in the kitchen and read them aloud.",
  "Mów komuś słowa z „ó”, a ta osoba niech szuka dowodu; potem się zamieńcie.":
    "Say words with “ó” to somebody who looks for the evidence; then swap.",
  "Wymyśl rymowankę, która pomoże zapamiętać pisownię słowa „ogórek”, i naucz jej domowników.":
    "Make up a rhyme that helps to remember how to spell “ogórek” and teach it to your family.",
  "Rozwieś słowa na korytarzu; pary chodzą z notesem i zbierają do nich dowody.":
    "Hang words in the corridor; pairs walk along with a notebook and collect evidence.",
  "Pokaż kilka przedmiotów i niech dziecko powie „stoły”, zanim zapisze „stół”.":
    "Show several things and let the child say “stoły” before writing “stół”.",
  "Dowód pada na głos przed zapisaniem słowa, a nie po nim.":
    "The evidence is said aloud before the word is written, not after.",
  "Pokaż, że „ó” wymienia się też na „e” i „a”, np. w parach pióro i pierze, wrócić i wracać.":
    "Show that “ó” also changes to “e” and “a”, as in pióro and pierze, wrócić and wracać.",
  // early-czytanie
  "Czytam, robię, rozumiem": "I read, I do, I understand",
  "Uczeń wykonuje polecenie, które czyta po cichu.":
    "The pupil follows an instruction that they read silently.",
  "Uczeń odpowiada na pytania: kto, gdzie i dlaczego.":
    "The pupil answers the questions who, where and why.",
  "Uczeń pokazuje w tekście zdanie, z którego pochodzi odpowiedź.":
    "The pupil points to the sentence that holds the answer.",
  "Czytam po cichu i robię dokładnie to, co jest napisane.":
    "I read silently and do exactly what it says.",
  "Pokazuję palcem miejsce w tekście, z którego to wiem.":
    "I put my finger on the place that told me.",
  "Paski z poleceniami, np. „Dotknij okna”": "Strips with instructions, such as “Touch the window”",
  "Krótkie opowiadanie z czytanki": "A short story from the reader",
  Kredki: "Crayons",
  "Bez słowa pokazuj polecenia na paskach i czekaj, aż każde przeczyta i wykona cała klasa.":
    "Show the instructions without saying a word and wait each time until the whole class has read and followed them.",
  "Przeczytaj opowiadanie do połowy, zbierz pomysły na zakończenie i dopiero wtedy czytajcie dalej.":
    "Read the story halfway, collect ideas for the ending, and only then read on.",
  "Pary losują pytania kto, gdzie i dlaczego i kredką zaznaczają w tekście odpowiedzi.":
    "Pairs pick the questions who, where and why and mark the answers in the text with a crayon.",
  "Przeczytaj pięć zdań o opowiadaniu, w tym dwa zmyślone; na zmyślone dzieci wstają i pokazują dowód.":
    "Read five sentences about the story, two made up; the children stand up for those and show the evidence.",
  "Każde dziecko czyta sąsiadowi na ucho jedno zdanie, które warto zapamiętać.":
    "Each child whispers to a neighbour one sentence worth remembering.",
  "Skarb w sali: pięć karteczek, z których każda mówi, gdzie szukać następnej.":
    "Treasure in the classroom: five notes, each telling where to look for the next.",
  "Teatr bez prób: jedna osoba czyta, a reszta od razu gra to, co słyszy.":
    "Theatre without rehearsal: one child reads and the others act what they hear.",
  "Rozsypane opowiadanie: zdania na paskach, które trzeba ułożyć po kolei.":
    "Scattered story: sentences on strips to be put in order.",
  "Przeczytaj i narysuj: mały pies siedzi pod dużym stołem, a na stole stoi dzbanek.":
    "Read and draw: a small dog is sitting under a big table, and there is a jug on the table.",
  "Przeczytaj zdanie „Tosia wzięła parasol, bo padało” i odpowiedz, po co jej był parasol.":
    "Read “Tosia took an umbrella because it was raining” and say what she needed it for.",
  "Ponumeruj zdania po kolei: Ala zjadła bułkę, Ala poszła do sklepu, Ala kupiła bułkę.":
    "Number the sentences in order: Ala ate the roll, Ala went to the shop, Ala bought the roll.",
  "Przeczytaj komuś na głos trzy zdania z ulubionej książki.":
    "Read three sentences from your favourite book aloud to somebody.",
  "Przeczytaj krótką bajkę i opowiedz domownikom, kto w niej był i co zrobił.":
    "Read a short tale and tell your family who was in it and what they did.",
  "Przerwij czytanie w połowie, opowiedz własne zakończenie i sprawdź, co wymyślił autor.":
    "Stop reading halfway, tell your own ending and see what the author came up with.",
  "Przynieście książki z biblioteki i wybierzcie opowiadanie, głosując na okładki.":
    "Bring library books and choose a story by voting on the covers.",
  "Daj trzy krótkie zdania dużym drukiem i pierwsze przeczytaj razem z dzieckiem.":
    "Give three short sentences in large print and read the first together.",
  "Po cichej lekturze poproś o wymyślenie pytania dla sąsiada.":
    "After silent reading ask for a question to put to a neighbour.",
  "Zapytaj o coś, czego tekst nie mówi wprost, np. co czuje bohater i po czym to poznać.":
    "Ask about something the text does not say outright, such as what the hero feels and how we know.",
};
