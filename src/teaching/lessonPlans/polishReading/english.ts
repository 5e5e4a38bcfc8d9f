/**
 * Maps whole Polish lesson sentences to their English wording, so the Polish text itself is the
 * lookup key. A lookup succeeds only on an exact match, including „ ” quotes, the single …
 * character and final punctuation; rewording a Polish sentence means changing its key too. A
 * missing key gives undefined at run time even though the type says string. Entries are grouped by
 * lesson id, and a sentence can appear only once across all groups, because keys share one object.
 * Some values keep Polish on purpose: “droga babciu, czekam na ciebie…” stays untranslated since
 * the task is about Polish capital letters, which English would lose.
 */
export const english: Record<string, string> = {
  // pol-czytanie
  "Czytamy między wierszami": "Reading between the lines",
  "Uczeń odróżnia informację podaną wprost od tego, czego się domyśla.":
    "The pupil tells what a text says from what they infer.",
  "Uczeń odróżnia fakt od opinii.": "The pupil tells a fact from an opinion.",
  "Uczeń uzasadnia odczytanie utworu cytatem.":
    "The pupil supports a reading of the text with a quotation.",
  "Do każdego wniosku wskazuję słowa, z których go wyciągam.":
    "I point to the words from which I draw each conclusion.",
  "Pytam tekst o to, czego nie mówi wprost.": "I ask the text about what it does not say outright.",
  "Bajka „Ptaszki w klatce” Ignacego Krasickiego":
    "The fable “Ptaszki w klatce” by Ignacy Krasicki",
  "Zakreślacze w dwóch kolorach": "Highlighters in two colours",
  "Powiedz „świetnie, że już jesteś” trzema tonami i zapytaj, skąd wiadomo, co naprawdę myślisz.":
    "Say “great, you’re here already” in three tones and ask how they know what you really think.",
  "Uczniowie czytają bajkę i zaznaczają jednym kolorem to, co wiedzą, a drugim miejsca na domysły.":
    "Pupils read the fable and mark in one colour what they know and in the other where they must guess.",
  "Pary wymieniają się trzema pytaniami: co jest w tekście, co z niego wynika i co o tym sądzimy.":
    "Pairs swap three questions: what the text says, what follows from it and what we think.",
  "Podaj sześć zdań o bajce; uczniowie dzielą je na fakty i opinie, a przy faktach podają numer wersu.":
    "Give six sentences about the fable; pupils sort facts from opinions and add the line number to the facts.",
  "Przeczytajcie bajkę na dwa głosy i sprawdźcie, po czyjej stronie jest klasa: młodego czy starego czyżyka.":
    "Read the fable in two voices and see whose side the class is on: the young siskin’s or the old one’s.",
  "Torba poszlak: z trzech rzeczy, które w niej są, klasa odtwarza dzień właściciela.":
    "A bag of clues: from three things in it the class works out their owner’s day.",
  "Dwa sprawozdania z tego samego meczu i szukanie słów, które zdradzają kibica.":
    "Two reports on one match, and a search for the words that give away a fan.",
  "Dopisany wers: co odpowiedziałby młody czyżyk?":
    "One more line: what would the young siskin reply?",
  "Przeczytaj: „Ola trzeci raz spojrzała na zegar i sięgnęła po płaszcz”; co wiesz, a czego się domyślasz?":
    "Read: “Ola looked at the clock a third time and reached for her coat”; what do you know, what do you infer?",
  "Fakt czy opinia: „Kraków leży nad Wisłą”, „Kraków jest najpiękniejszy”, „W Krakowie jest Wawel”?":
    "Fact or opinion: “Kraków lies on the Vistula”, “Kraków is the most beautiful”, “Wawel is in Kraków”?",
  "Napisz dwa tytuły notatki o klasie, która zebrała 120 kg karmy dla schroniska: rzeczowy i zachęcający.":
    "Write two titles for a note on a class that collected 120 kg of food for an animal shelter: a plain one and an inviting one.",
  "Wybierz stronę ulubionej książki i wypisz z niej trzy informacje podane wprost.":
    "Choose a page of your favourite book and list three things that it says outright.",
  "Znajdź w domu ulotkę lub reklamę i wypisz z niej jeden fakt, jedną opinię i jedną zachętę.":
    "Find a leaflet or advertisement at home and copy out one fact, one opinion and one appeal.",
  "Porównaj dwa teksty o tym samym wydarzeniu i opisz w pięciu zdaniach, co każdy z nich pomija.":
    "Compare two texts on the same event and describe in five sentences what each of them leaves out.",
  "Rozdaj pocięte wersy; klasa najpierw układa bajkę, a dopiero potem ją czyta.":
    "Hand out the lines cut apart; the class puts the fable together and only then reads it.",
  "Objaśnij dawne słowa przed czytaniem i pytaj najpierw o to, kto mówi i do kogo.":
    "Explain the old words before reading and ask first who speaks, and to whom.",
  "Po każdym wniosku zapytaj: „po czym to poznajesz?”.":
    "After each conclusion ask: “how can you tell?”.",
  "Osadź bajkę w jej czasie: co mogła znaczyć dla czytelników po pierwszym rozbiorze?":
    "Set the fable in its time: what could it have meant to readers after the first partition?",
  // pol-lektura
  "Sąd nad bohaterem lektury": "A character on trial",
  "Uczeń ocenia postępowanie bohatera i podaje przykład z książki.":
    "The pupil judges a character’s conduct and gives an example from the book.",
  "Uczeń przedstawia racje innej osoby, nawet gdy się z nią nie zgadza.":
    "The pupil presents somebody’s reasons even when they disagree.",
  "Uczeń szybko odnajduje w lekturze potrzebną scenę.":
    "The pupil quickly finds a scene in the book.",
  "Każdą cechę bohatera popieram sceną z książki.":
    "I support each trait of the character with a scene.",
  "Zmieniam zdanie, gdy usłyszę mocniejszy dowód.":
    "I change my mind when I hear stronger evidence.",
  "Egzemplarze omawianej lektury": "Copies of the book being read",
  "Karty ról: sąd, obrona, oskarżenie, świadkowie":
    "Role cards: court, defence, prosecution, witnesses",
  "Odczytaj akt oskarżenia bohatera, np. Gereba z „Chłopców z Placu Broni”, który zdradził swoich.":
    "Read the charge against a character, such as Gereb, who betrayed his side in “Chłopcy z Placu Broni”.",
  "Oskarżenie i obrona zaznaczają w książce sceny, a świadkowie ćwiczą zeznania w imieniu postaci.":
    "Prosecution and defence mark scenes in the book, and witnesses rehearse speaking as their characters.",
  "Trwa rozprawa: każda strona ma trzy minuty, świadkowie po jednej, a sąd notuje tylko dowody.":
    "The trial: each side has three minutes, each witness one, and the court notes only the evidence.",
  "Sąd pisze wyrok w dwóch zdaniach i wskazuje scenę, która przeważyła; reszta pisze, czy się z nim zgadza.":
    "The court writes its verdict in two sentences and names the scene that decided; the rest say if they agree.",
  "Ustawcie się na linii od „winny” do „niewinny” i posłuchajcie osoby, która zmieniła dziś miejsce.":
    "Stand on a line from “guilty” to “not guilty” and listen to somebody who has moved today.",
  "Plecak postaci: pięć przedmiotów, bez których nie da się jej zrozumieć.":
    "The character’s backpack: five things without which we cannot understand them.",
  "List po latach od bohatera do osoby, którą skrzywdził.":
    "A letter years later from the character to somebody they hurt.",
  "Mapa książki: miejsca akcji z krótkim cytatem na każdym przystanku.":
    "A map of the book: its places, with a short quotation at every stop.",
  "Wpisz do tabeli trzy cechy wybranego bohatera i numery stron, które ich dowodzą.":
    "Put three traits of a character into a table with the numbers of the pages that prove them.",
  "Napisz trzy pytania, które zadasz bohaterowi jako świadkowi.":
    "Write three questions that you would ask the character as a witness.",
  "Wskaż chwilę, w której bohater mógł postąpić inaczej, i opisz, co by się wtedy stało.":
    "Find a moment when the character could have acted differently and describe what would have happened.",
  "Narysuj bohatera lektury, podpisz trzy jego cechy i pokaż rysunek na lekcji.":
    "Draw a character from the book, label three of their traits and show the drawing in class.",
  "Napisz w pięciu zdaniach mowę w obronie postaci, której nie lubisz.":
    "Write a speech of five sentences in defence of a character you do not like.",
  "Porównaj bohatera lektury z postacią z filmu lub gry: opisz dwa podobieństwa i dwie różnice.":
    "Compare the character with one from a film or game: describe two similarities and two differences.",
  "Odegrajcie jedną scenę dwa razy: tak jak w książce i tak, jak mogła się potoczyć.":
    "Act out one scene twice: as in the book and as it might have gone.",
  "Podaj numery trzech stron, na których warto szukać dowodów.":
    "Give the numbers of three pages where evidence can be found.",
  "Szukajcie dowodów na te cechy, których narrator nie nazywa.":
    "Look for evidence of the traits that the narrator never names.",
  "Powierz rolę sędziego i poproś o pytania, na które trudno odpowiedzieć jednym słowem.":
    "Offer the role of judge and ask for questions that are hard to answer in one word.",
  // pol-srodki
  "Wiersz, który rusza ze stacji": "A poem that pulls out of the station",
  "Uczeń rozpoznaje epitet, porównanie, uosobienie i wyraz dźwiękonaśladowczy.":
    "The pupil recognises epithets, similes, personification and onomatopoeia.",
  "Uczeń wyjaśnia, co dany środek robi z wyobraźnią czytelnika.":
    "The pupil explains what a device does to the reader’s imagination.",
  "Uczeń używa środków poetyckich we własnym tekście.":
    "The pupil uses poetic devices in their own text.",
  "Nazywam środek poetycki i mówię, po co poeta go użył.":
    "I name a poetic device and say why the poet used it.",
  "Zamieniam zwykłe zdanie na takie, które słychać lub widać.":
    "I turn a plain sentence into one that can be heard or seen.",
  "Tekst „Lokomotywy” Juliana Tuwima": "The text of “Lokomotywa” by Julian Tuwim",
  "Kredki w czterech kolorach": "Crayons in four colours",
  "Paski papieru": "Strips of paper",
  "Przeczytaj wymyśloną instrukcję obsługi lokomotywy, a zaraz potem początek wiersza; co się zmieniło?":
    "Read a made-up manual for a steam engine and straight after it the poem’s opening; what has changed?",
  "Czytajcie „Lokomotywę” chórem, przyspieszając, a potem zaznaczcie słowa, które naprawdę słychać.":
    "Read “Lokomotywa” in chorus, faster and faster; then mark the words that can really be heard.",
  "Każda z czterech grup wypisuje przykłady jednego środka i dodaje, co dzięki nim widać lub słychać.":
    "Each of four groups lists examples of one device and adds what they let us see or hear.",
  "Pary zapisują cytat z wiersza zwykłym zdaniem, a sąsiedzi nazywają środek, który przy tym zginął.":
    "Pairs rewrite a quotation from the poem as a plain sentence, and neighbours name the device that got lost.",
  "Każdy pisze na pasku wers o szkolnym dzwonku; ułóżcie z pasków wspólny wiersz i przeczytajcie go.":
    "Everybody writes a line about the school bell on a strip; make one poem of them all and read it.",
  "Pocztówka dźwiękowa z przerwy zapisana samymi wyrazami dźwiękonaśladowczymi.":
    "A sound postcard from break, written in nothing but onomatopoeia.",
  "Aukcja porównań: klasa licytuje najświeższe dokończenie słów „cicho jak…”.":
    "Simile auction: the class bids for the freshest ending of “as quiet as…”.",
  "Poezja w sporcie: które słowa komentatorów są przenośne?":
    "Poetry in sport: which of the commentators’ words are figurative?",
  "Nazwij środki w zdaniu: „Srebrny księżyc zagląda do okna jak ciekawski sąsiad”.":
    "Name the devices: “Srebrny księżyc zagląda do okna jak ciekawski sąsiad”.",
  "Dopisz po dwa nieoczywiste epitety do słów: deszcz, cisza, korytarz.":
    "Add two unusual epithets to each of the words: rain, silence, corridor.",
  "Zapisz „Wiał silny wiatr” trzy razy: z porównaniem, z uosobieniem i z wyrazem dźwiękonaśladowczym.":
    "Write “A strong wind blew” three times: with a simile, with personification and with onomatopoeia.",
  "Wypisz z tekstu ulubionej piosenki trzy epitety i wybierz najciekawszy z nich.":
    "Copy three epithets from the words of your favourite song and choose the most interesting.",
  "Opisz śniadanie w czterech wersach, używając porównania i wyrazu dźwiękonaśladowczego.":
    "Describe breakfast in four lines with a simile and an onomatopoeic word.",
  "Napisz wiersz o miejscu, którego nie nazwiesz, tak aby czytelnik odgadł je dzięki środkom poetyckim.":
    "Write a poem about a place you never name, so that the reader guesses it from your poetic devices.",
  "Zróbcie słuchowisko na żywo: jedna grupa czyta wiersz, druga gra pociąg na ławkach i kartkach.":
    "Make a live radio play: one group reads the poem, the other plays the train on desks and paper.",
  "Zostaw dwa środki i daj po jednym przykładzie jako wzór.":
    "Keep two devices and give an example of each as a model.",
  "Wykreślcie jeden epitet i sprawdźcie, co wiersz na tym traci.":
    "Cross out one epithet and see what the poem loses.",
  "Zapytaj, jak rytm i długość wersów pomagają pociągowi jechać.":
    "Ask how the rhythm and the length of the lines help the train along.",
  // pol-formy
  "Zaproszenie, które działa": "An invitation that works",
  "Uczeń pisze zaproszenie i ogłoszenie ze wszystkimi potrzebnymi informacjami.":
    "The pupil writes an invitation and a notice with all the details they need.",
  "Uczeń dopasowuje słowa do adresata.": "The pupil suits the words to the reader.",
  "Uczeń poprawia tekst po uwagach kolegi lub koleżanki.":
    "The pupil improves a text after a classmate’s comments.",
  "Z mojego tekstu wiadomo: kto, kogo, na co, kiedy i gdzie.":
    "My text says who is inviting whom, to what, when and where.",
  "Zwracam się do adresata grzecznie i wielką literą.":
    "I address my reader politely, with a capital letter.",
  "Przykłady zaproszeń i ogłoszeń": "Examples of invitations and notices",
  "Kartki pocztowe lub bloczki": "Postcards or notepads",
  "Odczytaj: „Zapraszam, będzie super, przyjdźcie wszyscy!”, spakuj torbę i zapytaj, dokąd idziemy.":
    "Read “You are invited, it will be great, do come!”, pack your bag and ask where we are going.",
  "Grupy porównują zaproszenie, ogłoszenie i SMS i układają listę informacji, bez których tekst zawodzi.":
    "Groups compare an invitation, a notice and a text message and list the details without which they fail.",
  "Każdy pisze zaproszenie na wymyślone wydarzenie, np. Noc Planszówek, a sąsiad sprawdza je z listą.":
    "Everybody invites the class to an invented event, such as a board-games night; a neighbour checks it against the list.",
  "Powieś teksty w sali; klasa stawia kropkę przy tych, dzięki którym trafiłaby tam na czas.":
    "Hang up the texts; the class puts a dot on those that would get them there on time.",
  "Uczniowie skreślają ze swojego tekstu jedno zbędne słowo i dopisują jedno, którego zabrakło.":
    "Pupils cross one needless word out of their text and add one that was missing.",
  "Klasowa poczta: prawdziwe zaproszenie na lekcję dla dyrekcji lub młodszej klasy.":
    "Class post: a real invitation to a lesson for the head or a younger class.",
  "Ogłoszenie parami: jedna osoba zgubiła smoka, a druga właśnie go znalazła.":
    "Paired notices: one person has lost a dragon and the other has just found it.",
  "Ten sam tekst trzy razy: do przyjaciela, do babci i do burmistrza.":
    "The same text three times: to a friend, to grandma and to the mayor.",
  "Dopisz to, czego brakuje: „Zgubiono niebieską rękawiczkę, proszę o kontakt”.":
    "Add what is missing: “A blue glove has been lost, please get in touch”.",
  "Zamień SMS „kino 17 przy fontannie?” na uprzejme zaproszenie dla nowej osoby w klasie.":
    "Turn the text “cinema 5 pm by the fountain?” into a polite invitation for somebody new in the class.",
  "Popraw zapis zwrotów w liście: „droga babciu, czekam na ciebie i na twój list”.":
    "Correct the capital letters in this letter: “droga babciu, czekam na ciebie i na twój list”.",
  "Napisz zaproszenie na swoje urodziny i sprawdź, czy wiadomo, kiedy i gdzie się odbędą.":
    "Write an invitation to your birthday and check that it says when and where.",
  "Napisz ogłoszenie o klasowej zbiórce książek, które zmieści się na kartce wielkości dłoni.":
    "Write a notice about a class book collection that fits on a sheet the size of your hand.",
  "Napisz dwa zaproszenia na ten sam pokaz, dla kolegi i dla dyrekcji, i podkreśl różnice.":
    "Write two invitations to the same show, for a friend and for the head, and underline the differences.",
  "Puśćcie zaproszenie głuchym telefonem; które szczegóły przepadły i dlatego trzeba je zapisać?":
    "Pass an invitation round in whispers: which details got lost and so need to be written down?",
  "Daj kartę z pytaniami: kto, kogo, na co, kiedy i gdzie.":
    "Give a card with the questions who, whom, to what, when and where.",
  "Jedno zdanie ma naprawdę zachęcać, i to bez słowa „super”.":
    "One sentence should really make people want to come, without the word “great”.",
  "Poproś o odpowiedź odmowną, po której nikomu nie będzie przykro.":
    "Ask for a refusal that will not hurt anybody.",
  // pol-rozprawka
  "Teza, argument, przykład: rozprawka": "Claim, argument, example: the essay",
  "Uczeń formułuje tezę, której da się bronić.":
    "The pupil puts forward a claim that can be defended.",
  "Uczeń popiera argument przykładem z lektury.":
    "The pupil supports an argument with an example from a set book.",
  "Uczeń buduje akapit, który prowadzi czytelnika krok po kroku.":
    "The pupil builds a paragraph that leads the reader step by step.",
  "Odróżniam argument od przykładu.": "I tell an argument from an example.",
  "Każdy akapit kończę powrotem do tezy.": "I end every paragraph by returning to my claim.",
  "Wzorcowy akapit pocięty na zdania": "A model paragraph cut into sentences",
  "Zakreślacze w trzech kolorach": "Highlighters in three colours",
  "Lista lektur": "The list of set books",
  "Podaj tezę „Telefony powinny spędzać przerwę w szafkach”; każdy staje po jednej ze stron i podaje powód.":
    "Give the claim “Phones should spend break in lockers”; everybody takes a side and gives a reason.",
  "Uczniowie składają pocięty akapit i nazywają rolę zdań: argument, wyjaśnienie, przykład, powrót do tezy.":
    "Pupils rebuild the paragraph and name what each sentence does: argument, explanation, example, return.",
  "Pary piszą jeden akapit w obronie swojej tezy, z przykładem z lektury, i oddają go przeciwnikom do oceny.":
    "Pairs write a paragraph for their claim with an example from a set book and pass it to their opponents.",
  "Przeciwnicy zakreślają trzema kolorami argument, wyjaśnienie i przykład; brak koloru to wskazówka.":
    "The opponents mark argument, explanation and example in three colours; a missing colour is a hint.",
  "Ułóżcie klasową listę pierwszych zdań, które nie zaczynają się od „W dzisiejszych czasach”.":
    "Make a class list of opening sentences that do not begin with “Nowadays”.",
  "Argument na wagę: klasa układa pięć argumentów od najsłabszego do najmocniejszego.":
    "Weighing arguments: the class puts five of them in order from the weakest to the strongest.",
  "Adwokat diabła: minuta na obronę tezy, z którą się nie zgadzam.":
    "Devil’s advocate: a minute to defend a claim that I do not believe.",
  "Bank przykładów: jedna lektura i trzy tezy, do których się przyda.":
    "Bank of examples: one set book and three claims that it can support.",
  "Zamień pytanie „Czy warto czasem przegrać?” na tezę i dopisz do niej dwa argumenty.":
    "Turn the question “Is it sometimes worth losing?” into a claim and add two arguments.",
  "Co jest argumentem, a co przykładem: „Przyjaźń dodaje odwagi”, „Nemeczek wraca bronić placu”?":
    "Which is the argument and which the example: “Friendship gives courage”, “Nemeczek returns to defend the yard”?",
  "Napisz kontrargument do zdania „Zadania domowe uczą systematyczności” i odpowiedz na niego.":
    "Write an objection to “Homework teaches us to work regularly” and answer it.",
  "Napisz tezę i dwa argumenty na temat: czy warto mówić prawdę, gdy jest niewygodna?":
    "Write a claim and two arguments on this question: is the truth worth telling when it is awkward?",
  "Napisz akapit z przykładem z lektury do tezy „Odwaga to nie brak strachu”.":
    "Write a paragraph with an example from a set book for the claim “Courage is not the absence of fear”.",
  "Napisz rozprawkę na co najmniej 200 słów z dwoma przykładami: czy jeden człowiek może coś zmienić?":
    "Write an essay of at least 200 words with two examples: can one person change anything?",
  "Zdania zapisane na paskach papieru łatwo przełożyć, zanim trafią na czysto.":
    "Sentences written on strips of paper are easy to move about before the fair copy.",
  "Daj początki zdań: „Uważam, że…”, „Świadczy o tym…”, „Widać to w…”.":
    "Give sentence openings: “I think that…”, “This is shown by…”, “We can see it in…”.",
  "Po przykładzie musi paść zdanie, które łączy go z tezą.":
    "The example must be followed by a sentence that links it to the claim.",
  "Poproś o akapit z kontrargumentem i odpowiedzią, która nikogo nie obraża.":
    "Ask for a paragraph with an objection and a reply that insults nobody.",
};
