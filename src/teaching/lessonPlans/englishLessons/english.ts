/**
 * Maps each Polish sentence of the English-language lessons to its English version, with the whole
 * sentence as the key. A key has to equal the text in `plans.ts` character for character, with its
 * „ ” quotes, dashes, `__` gaps and final stop: "Kredki i kartki" and "Kartki i kredki" are two
 * entries because two lessons word it differently. Rewording a sentence there means changing its
 * key here too. The `Record<string, string>` type accepts any string as a key, so the compiler
 * won't report a mismatch, and a lookup simply finds `undefined`. The `keywords` lines have no
 * entries here. The groups follow the topic ids in `plans`.
 */
export const english: Record<string, string> = {
  // ang-basic
  "Hello! Poznajmy się po angielsku": "Hello! Getting to know each other in English",
  "Uczeń wita się, przedstawia i żegna po angielsku.":
    "The pupil says hello and goodbye and introduces themselves in English.",
  "Uczeń pyta o imię i wiek i rozumie odpowiedź.":
    "The pupil asks for a name and an age and understands the answer.",
  "Uczeń używa form „I am” i „you are”.": "The pupil uses “I am” and “you are”.",
  "Mówię po angielsku, jak mam na imię i ile mam lat.": "I say my name and age in English.",
  "Zadaję pytanie „What’s your name?” i słucham odpowiedzi.":
    "I ask “What’s your name?” and listen to the answer.",
  "Karty postaci z imieniem i wiekiem": "Character cards with a name and an age",
  "Rozmowa pocięta na dymki": "A conversation cut into speech bubbles",
  "Miękka piłka": "A soft ball",
  "Zapukaj, wejdź jako gość z Londynu i witaj się z dziećmi: „Hello! I’m Sam. What’s your name?”.":
    "Knock, come in as a guest from London and greet the children: “Hello! I’m Sam. What’s your name?”.",
  "Klasa układa rozmowę z dymków, a potem powtarza ją szeptem, wesoło i jak dwa roboty.":
    "The class puts the conversation together, then says it in a whisper, cheerfully and like two robots.",
  "Przyjęcie: każdy dostaje kartę postaci, pyta innych o imię i wiek i szuka kogoś w swoim wieku.":
    "Party: everybody gets a character card, asks others for name and age and looks for somebody of the same age.",
  "Rzucajcie piłkę z pytaniem; kto ją złapie, odpowiada pełnym zdaniem i rzuca z nowym pytaniem.":
    "Throw the ball with a question; whoever catches it answers in a full sentence and throws it on with a new question.",
  "Przy drzwiach każdy wybiera pożegnanie: „Bye!”, „See you!” albo „Have a nice day!”.":
    "At the door everybody picks a goodbye: “Bye!”, “See you!” or “Have a nice day!”.",
  "Wizytówka na ławkę: „I’m…”, „I’m … years old”, „I like…”.":
    "A card for the desk: “I’m…”, “I’m … years old”, “I like…”.",
  "Wywiad z maskotką, która odpowiada głosem chętnej osoby.":
    "An interview with a soft toy that answers in a volunteer’s voice.",
  "Kto to?: klasa słucha trzech zdań o kimś z sali i zgaduje.":
    "Who is it?: the class hears three sentences about somebody in the room and guesses.",
  "Ułóż pytania: name / what’s / your; you / old / how / are.":
    "Put the questions in order: name / what’s / your; you / old / how / are.",
  "Wpisz am, is lub are: „Hello! My name __ Tom. I __ ten. You __ my friend”.":
    "Put in am, is or are: “Hello! My name __ Tom. I __ ten. You __ my friend”.",
  "Wybierz odpowiedź na „How old are you?”: „I’m fine”, „I’m nine” czy „I’m Anna”?":
    "Choose the answer to “How old are you?”: “I’m fine”, “I’m nine” or “I’m Anna”?",
  "Przywitaj domowników po angielsku i powiedz im, jak masz na imię.":
    "Greet your family in English and tell them your name.",
  "Naucz kogoś pytania „How old are you?” i odpowiedzi na nie.":
    "Teach somebody the question “How old are you?” and how to answer it.",
  "Powiedz o sobie pięć zdań po angielsku tak, jakby poznawała Cię osoba z innego kraju.":
    "Say five sentences about yourself in English as if to somebody from another country.",
  "Poproście starszą klasę o pomoc: trzy osoby odegrają rozmowę na żywo zamiast nagrania.":
    "Ask an older class for help: three pupils act out the conversation live instead of a recording.",
  "Zostaw na ławce dymki, z których można czytać.":
    "Leave the speech bubbles on the desk to read from.",
  "Dodaj pytanie „Where are you from?”.": "Add the question “Where are you from?”.",
  "Poproś o przedstawienie kolegi: „This is… He is…” lub „She is…”.":
    "Ask the children to introduce a classmate: “This is… He is…” or “She is…”.",
  // ang-kids
  "Colours and animals: kolorowe zoo": "Colours and animals: a colourful zoo",
  "Uczeń nazywa po angielsku sześć kolorów i sześć zwierząt.":
    "The pupil names six colours and six animals in English.",
  "Uczeń reaguje ruchem na proste polecenia.":
    "The pupil follows simple instructions with movement.",
  "Uczeń mówi, jakiego koloru jest zwierzę.": "The pupil says what colour an animal is.",
  "Pokazuję zwierzę, gdy słyszę jego angielską nazwę.":
    "I point to an animal when I hear its English name.",
  "Mówię „My cat is green” o swoim rysunku.": "I say “My cat is green” about my drawing.",
  "Maskotki lub obrazki sześciu zwierząt": "Toys or pictures of six animals",
  "Pudełko z otworem": "A box with a hole",
  "Kredki i kartki": "Crayons and paper",
  "Wysuwaj maskotkę z pudełka po kawałku i pytaj „Is it a cat? Is it a frog?”, aż klasa zgadnie.":
    "Let a toy peep out of the box bit by bit and ask “Is it a cat? Is it a frog?” until the class guesses.",
  "Ruszajcie się jak zwierzęta: „Jump like a frog!”, „Walk like an elephant!”, „Sleep like a cat!”.":
    "Move like the animals: “Jump like a frog!”, “Walk like an elephant!”, “Sleep like a cat!”.",
  "Dzieci malują zwierzę na niezwykły kolor, chodzą po sali i przedstawiają je: „My dog is blue”.":
    "The children colour an animal in an unusual way, walk about and introduce it: “My dog is blue”.",
  "Wołaj „Touch something red!”, a po trzech poleceniach oddaj głos chętnym dzieciom.":
    "Call “Touch something red!” and after three instructions let volunteers take over.",
  "Odkładajcie rysunki do zoo na tablicy i żegnajcie każde zwierzę: „Bye-bye, pink elephant!”.":
    "Put the drawings into the zoo on the board and say goodbye to each: “Bye-bye, pink elephant!”.",
  "Czego brakuje?: dzieci zamykają oczy, znika jedna maskotka, „What’s missing?”.":
    "What’s missing?: the children close their eyes and one toy disappears.",
  "Tęcza z klocków układana według dyktowanych kolorów.":
    "A rainbow of blocks built from dictated colours.",
  "Orkiestra zwierząt: dyrygent pokazuje obrazek, a klasa wydaje głos i mówi nazwę.":
    "Animal orchestra: the conductor shows a picture, the class makes the sound and says the name.",
  "Narysuj: a red fish, a blue bird, a yellow cat.": "Draw: a red fish, a blue bird, a yellow cat.",
  "Połącz zwierzę z głosem: dog, cow, cat oraz miau, muu, hau.":
    "Match the animals and their Polish sounds: dog, cow, cat, and miau, muu, hau.",
  "Wyjmij trzy kredki i powiedz po angielsku, jakiego są koloru.":
    "Take out three crayons and say their colours in English.",
  "Pokaż w domu trzy rzeczy i powiedz po angielsku, jakiego są koloru.":
    "Point to three things at home and say their colours in English.",
  "Udawaj zwierzę i poproś domowników, żeby odgadli jego angielską nazwę.":
    "Pretend to be an animal and ask your family to guess its English name.",
  "Wymyśl zwierzę w dwóch kolorach i opowiedz o nim po angielsku w trzech zdaniach.":
    "Invent an animal in two colours and say three sentences about it in English.",
  "Zaśpiewajcie nazwy kolorów na melodię „Panie Janie”, bez podkładu i bez teledysku.":
    "Sing the colours to the tune of “Frère Jacques”, with no backing track and no video.",
  "Ogranicz zoo do trzech zwierząt i trzech kolorów i pozwól odpowiadać gestem.":
    "Keep the zoo to three animals and three colours and accept gestures as answers.",
  "Zachęcaj do całego zdania zamiast jednego słowa.":
    "Encourage a whole sentence instead of one word.",
  "Dodaj „big” i „small” i poproś o połączenie ich z kolorem.":
    "Add “big” and “small” and ask the children to combine them with a colour.",
  // ang-family
  "My family: kto jest na rysunku?": "My family: who is in the picture?",
  "Uczeń nazywa po angielsku członków rodziny.": "The pupil names members of a family in English.",
  "Uczeń mówi o rodzinie, używając „I’ve got”.": "The pupil talks about a family with “I’ve got”.",
  "Uczeń rozumie krótki opis osoby.": "The pupil understands a short description of a person.",
  "Przedstawiam po angielsku trzy osoby z rysunku.":
    "I introduce three people in my drawing in English.",
  "Pytam „Who’s this?” i rozumiem odpowiedź.": "I ask “Who’s this?” and understand the answer.",
  "Rodzina maskotek różnej wielkości": "A family of soft toys of different sizes",
  "Karty z nazwami członków rodziny": "Cards with the names of family members",
  "Kartki i kredki": "Paper and crayons",
  "Przedstaw rodzinę misiów i pomyl się: największego nazwij „baby”, a najmniejszego „grandpa”.":
    "Introduce a family of bears and get it wrong: call the largest “baby” and the smallest “grandpa”.",
  "Ułóżcie z kart drzewo rodziny misiów i dopytujcie: „Who’s this? Is she his sister?”.":
    "Build the bears’ family tree from the cards and ask: “Who’s this? Is she his sister?”.",
  "Każdy rysuje rodzinę, prawdziwą albo wymyśloną, i opowiada o niej trzem osobom: „I’ve got a brother”.":
    "Everybody draws a family, real or made up, and tells three people about it: “I’ve got a brother”.",
  "Opisz jednego misia: „He’s small and he’s got a red hat”, a dzieci pokazują, o kim mowa.":
    "Describe one bear, “He’s small and he’s got a red hat”, and let the children show who it is.",
  "Dokończcie razem „A family is…” słowami, które dzieci już znają, np. „love”, „fun”, „home”.":
    "Together finish “A family is…” with words the children know, such as “love”, “fun” and “home”.",
  "Paluszkowy teatrzyk: pięć palców, pięć osób i rozmowa przy śniadaniu.":
    "Finger theatre: five fingers, five people and a chat at breakfast.",
  "Memory: obrazek osoby i jej angielska nazwa.":
    "A game of pairs: the picture of a person and the English word.",
  "Sławna rodzina z bajki przedstawiona klasie bez wymieniania imion.":
    "A famous family from a cartoon, introduced to the class without names.",
  "Dokończ: „My mum’s mum is my __. My dad’s dad is my __”.":
    "Finish this: “My mum’s mum is my __. My dad’s dad is my __”.",
  "Wpisz have got lub has got: „I __ a sister. She __ two cats”.":
    "Put in have got or has got: “I __ a sister. She __ two cats”.",
  "Narysuj rodzinę z ulubionej bajki i podpisz po angielsku trzy osoby.":
    "Draw the family from your favourite cartoon and label three people in English.",
  "Nazwij po angielsku osoby, które są dziś w domu.":
    "Name in English the people who are at home today.",
  "Pokaż komuś zdjęcie lub rysunek i powiedz o nim trzy zdania po angielsku.":
    "Show somebody a photo or a drawing and say three sentences about it in English.",
  "Zadaj domownikom zagadkę „She is my mum’s sister. Who is she?” i wymyśl drugą.":
    "Ask your family the riddle “She is my mum’s sister. Who is she?” and make up another.",
  "Rysunki zawieście na sznurku i spacerujcie jak w galerii, pytając: „Who’s this?”.":
    "Hang the drawings on a line and stroll as in a gallery, asking “Who’s this?”.",
  "Zostań przy słowach mum, dad, sister, brother i pokazywaniu na rysunku.":
    "Stick to mum, dad, sister and brother, and to pointing at the drawing.",
  "Do każdej osoby dochodzi wiek lub kolor, np. „She’s seven”.":
    "Every person gets an age or a colour as well, such as “She’s seven”.",
  "Dodaj słowa aunt, uncle i cousin oraz pytanie „Have you got…?”.":
    "Add aunt, uncle and cousin and the question “Have you got…?”.",
  // ang-past
  "Who ate the cake? Past Simple w śledztwie": "Who ate the cake? A Past Simple investigation",
  "Uczeń opowiada po angielsku o wydarzeniach z przeszłości.":
    "The pupil tells in English what happened in the past.",
  "Uczeń tworzy pytania i przeczenia z „did” i „didn’t”.":
    "The pupil forms questions and negatives with “did” and “didn’t”.",
  "Uczeń używa najczęstszych czasowników nieregularnych.":
    "The pupil uses the most common irregular verbs.",
  "Pytam o wczorajszy dzień i po „did” nie zmieniam czasownika.":
    "I ask about yesterday and leave the verb unchanged after “did”.",
  "Opowiadam swoje alibi w pięciu zdaniach.": "I tell my alibi in five sentences.",
  "Trzy krótkie zeznania świadków": "Three short statements by witnesses",
  "Lista czasowników nieregularnych": "A list of irregular verbs",
  "Pusty talerz po cieście": "An empty cake plate",
  "Postaw na biurku talerz z okruszkami i ogłoś: „Last night somebody ate the class cake!”.":
    "Put a plate of crumbs on your desk and announce: “Last night somebody ate the class cake!”.",
  "Uczniowie podkreślają w zeznaniach czasowniki i dzielą je na regularne i takie, które trzeba zapamiętać.":
    "Pupils underline the verbs in the statements and sort them into regular ones and those that have to be learnt.",
  "Gra w alibi: dwie osoby szeptem ustalają wspólny wieczór, a potem każdą wypytuje inna połowa klasy.":
    "The alibi game: two pupils agree on an evening together in whispers; then each half of the class questions one.",
  "Pary z obu połów klasy szukają sprzeczności: „She said… but he said…”, i sprawdzają w nich czasowniki.":
    "Pairs from both halves look for contradictions, “She said… but he said…”, and check the verbs in them.",
  "Ogłoście werdykt trzema zdaniami: kto co zrobił, czego nie zrobił i skąd to wiecie.":
    "Announce the verdict in three sentences: who did what, who did not, and how you know.",
  "Dziennik sławnej osoby: jeden dzień w pięciu zdaniach i zgadywanie autora.":
    "A famous person’s diary: one day in five sentences, and guessing whose it is.",
  "Łańcuch nieszczęść: każdy dodaje zdanie do najgorszych wakacji świata.":
    "Chain of disasters: everybody adds a sentence to the worst holiday ever.",
  "Czasownikowe kółko i krzyżyk: pole zajmuje ten, kto poda formę przeszłą w zdaniu.":
    "Verb noughts and crosses: whoever uses the past form in a sentence takes the square.",
  "Zapisz w czasie przeszłym: go, buy, see, watch, stop, write.":
    "Write in the past: go, buy, see, watch, stop, write.",
  "Popraw błędy: „I didn’t went to school. Did you saw Tom?”.":
    "Correct the mistakes: “I didn’t went to school. Did you saw Tom?”.",
  "Ułóż pytania do odpowiedzi: „At seven o’clock”, „With my sister”, „Because it was raining”.":
    "Write questions for these answers: “At seven o’clock”, “With my sister”, “Because it was raining”.",
  "Napisz po angielsku pięć zdań o wczorajszym dniu, w tym dwa przeczące.":
    "Write five English sentences about yesterday, two of them negative.",
  "Napisz po angielsku sześć pytań detektywa i podejrzane odpowiedzi na dwa z nich.":
    "Write six detective’s questions in English and suspicious answers to two of them.",
  "Opisz po angielsku w ośmiu zdaniach dzień, w którym wszystko poszło nie tak.":
    "Describe in eight English sentences a day when everything went wrong.",
  "Rozwieś zeznania w całej sali; detektywi krążą z notesami i wracają z dowodami.":
    "Hang the statements all round the room; detectives walk about with notebooks and return with evidence.",
  "Daj początki zdań i tabelę z dziesięcioma czasownikami.":
    "Give sentence openings and a table of ten verbs.",
  "Śledztwo posuwają naprzód tylko pytania z „where”, „when” lub „why”.":
    "Only questions with “where”, “when” or “why” move the investigation on.",
  "Poproś o połączenie dwóch wydarzeń słowem „while” lub „when”.":
    "Ask the pupils to join two events with “while” or “when”.",
  // ang-compare
  "Bigger, better, best: porównujemy": "Bigger, better, best: comparing",
  "Uczeń porównuje po angielsku dwie rzeczy lub dwa zwierzęta.":
    "The pupil compares two things or animals in English.",
  "Uczeń tworzy stopień wyższy i najwyższy przymiotników.":
    "The pupil forms comparatives and superlatives.",
  "Uczeń uzasadnia swoje zdanie, używając „because”.": "The pupil gives a reason with “because”.",
  "Wybieram między „-er” a „more” i wiem dlaczego.":
    "I choose between “-er” and “more” and know why.",
  "Nie zapominam o „than”, gdy porównuję dwie rzeczy.":
    "I remember “than” when I compare two things.",
  "Karty z przymiotnikami": "Cards with adjectives",
  "Karty ze zwierzętami": "Cards with animals",
  "Trzy przedmioty z sali": "Three things from the classroom",
  "Postaw na biurku termos, kubek i butelkę i poczekaj w milczeniu na zdanie z „bigger” lub „smaller”.":
    "Put a flask, a mug and a bottle on your desk and wait for a sentence with “bigger” or “smaller”.",
  "Grupy rozkładają przymiotniki na trzy kolumny: „-er”, „more” i dziwaki, i same zapisują regułę.":
    "Groups sort the adjectives into three columns, “-er”, “more” and oddballs, and write the rule themselves.",
  "Bitwa zwierząt: gracz mówi „My lion wins because it’s stronger than your cat”, a drugi przebija kartę.":
    "Battle of the animals: one says “My lion wins because it’s stronger than your cat”, the other tops the card.",
  "Mów zdania dobre i złe, np. „This is more bigger”; uczniowie wstają przy złych i od razu je poprawiają.":
    "Say right and wrong sentences, such as “This is more bigger”; pupils stand up for the wrong ones and correct them at once.",
  "Przyznajcie rekordy rzeczom, nie osobom: „the longest pencil”, „the heaviest bag”.":
    "Give out records to things, not to people: “the longest pencil”, “the heaviest bag”.",
  "Trzy miasta i jeden weekend: które wybrać i dlaczego „it’s cheaper and more interesting”?":
    "Three cities and one weekend: which to choose, and why “it’s cheaper and more interesting”?",
  "Aukcja zdań: zespoły kupują tylko te, które uważają za poprawne.":
    "Sentence auction: teams buy only those that they believe to be right.",
  "Księga rekordów klasy ilustrowana pomiarami.":
    "The class book of records, illustrated with measurements.",
  "Utwórz stopień wyższy i najwyższy: hot, happy, expensive, good.":
    "Form the comparative and the superlative: hot, happy, expensive, good.",
  "Porównaj po angielsku w trzech zdaniach rower, pociąg i samolot.":
    "Compare a bicycle, a train and a plane in three English sentences.",
  "Wpisz właściwą formę: „An elephant is __ (heavy) than a horse. It’s the __ (big) land animal”.":
    "Put in the right form: “An elephant is __ (heavy) than a horse. It’s the __ (big) land animal”.",
  "Porównaj po angielsku dwa przedmioty z pokoju w trzech zdaniach.":
    "Compare two things from your room in three English sentences.",
  "Napisz po angielsku reklamę zwykłego ołówka z pięcioma porównaniami.":
    "Write an English advertisement, with five comparisons, for an ordinary pencil.",
  "Porównaj po angielsku w ośmiu zdaniach dwie gry lub dwa filmy i wskaż lepszy wybór na deszczowy dzień.":
    "Compare two games or films in eight English sentences and choose one for a rainy day.",
  "Ułóżcie piórniki w szereg i opisujcie go po angielsku: „longer than”, „the heaviest”.":
    "Put your pencil cases in a row and describe it in English: “longer than”, “the heaviest”.",
  "Zacznij od krótkich przymiotników i rysunku pod każdym zdaniem.":
    "Start with short adjectives and a drawing under every sentence.",
  "Zdanie jest pełne dopiero z powodem po „because”.":
    "A sentence is complete only with a reason after “because”.",
  "Dodaj „not as … as” i poproś o to samo zdanie na dwa sposoby.":
    "Add “not as … as” and ask for the same sentence in two ways.",
};
