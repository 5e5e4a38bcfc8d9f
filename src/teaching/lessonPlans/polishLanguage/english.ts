/**
 * Maps Polish lesson plan sentences to their English versions, grouped by topic id in the inner
 * comments. The key is the whole Polish text, so a lookup succeeds only if every character
 * matches, including „ ”, the final full stop and the gaps written as __. Rewording a Polish
 * sentence therefore means changing its key here too. A text shared by several plans needs one
 * entry, as keys cannot repeat. Words being taught stay Polish inside the English, such as “morze”
 * and “morski”, because the exercise would lose its point in translation. An unknown key gives
 * undefined at run time, although the Record type promises a string.
 */
export const english: Record<string, string> = {
  // pol-ortografia
  "Rz czy ż? Pisownia z dowodem": "Rz or ż? Spelling with evidence",
  "Uczeń uzasadnia pisownię „rz” i „ż” wymianą głosek lub regułą.":
    "The pupil explains why a word has “rz” or “ż” by a change of sounds or by a rule.",
  "Uczeń odróżnia wyrazy, które brzmią tak samo, a znaczą co innego.":
    "The pupil tells apart words that sound the same and mean different things.",
  "Uczeń poprawia własny tekst, korzystając ze słownika.":
    "The pupil corrects their own text with a dictionary.",
  "Podaję dowód na pisownię, np. morze, bo morski.":
    "I give evidence for a spelling, such as morze because of morski.",
  "Znajduję w swoim tekście miejsca, które warto sprawdzić.":
    "I find the places in my text that are worth checking.",
  "Karty z wyrazami z „rz” i „ż”": "Cards with “rz” and “ż” words",
  "Krótki tekst powieszony w rogu sali": "A short text hung up in a corner of the classroom",
  "Słowniki ortograficzne": "Spelling dictionaries",
  "Zapisz „może” i „morze” i poproś o zdanie, które przez taką pomyłkę staje się śmieszne.":
    "Write “może” and “morze” and ask for a sentence that becomes funny through this mistake.",
  "Zespoły dzielą karty według dowodu: wymiana głosek, „rz” po spółgłosce, słowa do zapamiętania.":
    "Teams sort the cards by evidence: a change of sounds, “rz” after a consonant, words to remember.",
  "Dyktando w ruchu: jedna osoba czyta zdanie w rogu sali, wraca i dyktuje je z pamięci drugiej.":
    "Dictation on the move: one pupil reads a sentence in the corner, comes back and dictates it from memory.",
  "Pary wymieniają się tekstami i stawiają kropkę przy linijce z błędem; autor szuka go ze słownikiem.":
    "Pairs swap texts and put a dot beside each line with a mistake; its author looks for it with a dictionary.",
  "Uczniowie wybierają wyraz, który ich dziś zaskoczył, i dopisują do niego skojarzenie na plakacie.":
    "Pupils choose the word that surprised them today and add something to remember it by to a poster.",
  "Zdania-potworki: kto zmieści najwięcej wyrazów z „rz” w jednym sensownym zdaniu?":
    "Monster sentences: who can fit the most “rz” words into one sentence that makes sense?",
  "Szpital wyrazów: klasa leczy szyldy i ogłoszenia z błędami sfotografowane w okolicy.":
    "Word hospital: the class cures the mistakes in signs and notices photographed nearby.",
  "Ortograficzne kalambury: drużyna zgaduje wyraz, ale punkt daje dopiero poprawny zapis.":
    "Spelling charades: the team guesses the word, but only the right spelling scores.",
  "Wpisz „rz” lub „ż” i podaj dowód: wie__yć, ksią__ka, dru__yna, rowe__ysta.":
    "Put in “rz” or “ż” and give the evidence: wie__yć, ksią__ka, dru__yna, rowe__ysta.",
  "Popraw trzy błędy: „Jeż spszedał gżyby na targu pżed szkołą”.":
    "Correct three mistakes: “Jeż spszedał gżyby na targu pżed szkołą”.",
  "Ułóż zdania ze słowami „każe” i „karze” tak, żeby było widać różnicę znaczeń.":
    "Make sentences with “każe” and “karze” that show the difference in meaning.",
  "Znajdź w książce pięć wyrazów z „rz” i przeliteruj je komuś na głos.":
    "Find five words with “rz” in a book and spell them aloud to somebody.",
  "Wybierz trzy wyrazy z „ż” i wytłumacz domownikom, skąd wiadomo, jak je zapisać.":
    "Choose three words with “ż” and explain to your family how we know their spelling.",
  "Opowiedz historię, w której wystąpi co najmniej sześć wyrazów z „rz” po spółgłosce.":
    "Tell a story with at least six words that have “rz” after a consonant.",
  "Pary siadają plecami do siebie, dyktują sobie zdania, a potem porównują kartki.":
    "Pairs sit back to back, dictate sentences to each other and then compare sheets.",
  "Daj tylko wyrazy z dowodem i podpowiedz, jakiego pokrewnego słowa szukać.":
    "Give only words that have evidence and hint at the related word to look for.",
  "W czasie pisania uczeń stawia kropkę nad słowem, co do którego ma wątpliwość, i sprawdza je na końcu.":
    "While writing, the pupil puts a dot over a doubtful word and checks it at the end.",
  "Dodaj wyjątki po „p” i „k”, np. „kształt”, i poproś o ułożenie z nich rymowanki.":
    "Add exceptions after “p” and “k”, such as “kształt”, and ask the pupils to make up a rhyme with them.",
  // pol-gramatyka
  "Mecz bez czasowników: części mowy": "A match without verbs: parts of speech",
  "Uczeń rozpoznaje rzeczownik, czasownik, przymiotnik i przysłówek.":
    "The pupil recognises nouns, verbs, adjectives and adverbs.",
  "Uczeń zadaje pytania, na które odpowiadają części mowy.":
    "The pupil asks the questions that the parts of speech answer.",
  "Uczeń świadomie dobiera słowa, aby zdanie mówiło więcej.":
    "The pupil chooses words carefully so that a sentence says more.",
  "Nazywam część mowy i podaję pytanie, które mi pomogło.":
    "I name a part of speech and give the question that helped me.",
  "Wyjaśniam, co przymiotnik lub przysłówek dodał do zdania.":
    "I explain what an adjective or adverb has added to a sentence.",
  "Opis meczu z usuniętymi czasownikami": "A match report with the verbs taken out",
  "Kostka do gry dla grupy": "A die for each group",
  "Kartki w czterech kolorach": "Paper in four colours",
  "Przeczytaj z emocjami opis meczu bez ani jednego czasownika i zapytaj, kto właściwie wygrał.":
    "Read out with feeling a match report without a single verb and ask who actually won.",
  "Uczniowie uzupełniają opis i dzielą jego słowa według pytań: kto lub co, co robi, jaki, jak.":
    "Pupils complete the report and sort the words by question: who or what, does what, what kind, how.",
  "Rosnące zdanie: liczba oczek od 1 do 4 wskazuje część mowy, którą gracz dokłada, a 5 i 6 dają wybór.":
    "Growing sentence: rolls of 1 to 4 name the part of speech that the player adds; 5 and 6 leave a choice.",
  "Czytaj słowa: szybki, szybko, szybkość, przyspieszyć; uczniowie unoszą kartkę w kolorze części mowy.":
    "Read szybki, szybko, szybkość, przyspieszyć; pupils hold up the colour of the part of speech.",
  "Skreślcie z opisu wszystkie przymiotniki i zdecydujcie, które z nich warto przywrócić.":
    "Strike all the adjectives out of the report and decide which are worth bringing back.",
  "Komentator sportowy: uczeń relacjonuje, co robi klasa, używając samych czasowników.":
    "Sports commentator: a pupil reports on what the class is doing in nothing but verbs.",
  "Rodziny wyrazów: z jednego rdzenia powstają cztery części mowy na jednej gałęzi.":
    "Word families: four parts of speech grow from one root on one branch.",
  "Zwariowane zdania: każdy dopisuje część mowy na złożonej kartce, nie widząc reszty.":
    "Silly sentences: everybody adds a part of speech on a folded sheet without seeing the rest.",
  "Wypisz rzeczowniki, czasownik i przymiotniki: „Stary zegar głośno tyka w pustym pokoju”.":
    "List the nouns, the verb and the adjectives: “Stary zegar głośno tyka w pustym pokoju”.",
  "Utwórz od słowa „praca” czasownik, przymiotnik i przysłówek.":
    "Make a verb, an adjective and an adverb from the word “praca”.",
  "Ułóż zdanie według wzoru: przymiotnik, rzeczownik, czasownik, przysłówek.":
    "Make a sentence to this pattern: adjective, noun, verb, adverb.",
  "Opisz swój pokój w trzech zdaniach i podkreśl wszystkie rzeczowniki.":
    "Describe your room in three sentences and underline all the nouns.",
  "Rozbuduj zdanie „Pies biegnie” o dwa przymiotniki i przysłówek i podpisz części mowy.":
    "Add two adjectives and an adverb to “Pies biegnie” and label the parts of speech.",
  "Napisz opowiadanie z czterech zdań, z których każde zaczyna się inną częścią mowy.":
    "Write a story of four sentences, each beginning with a different part of speech.",
  "Zróbcie żywe zdanie: osoby trzymające słowa siadają, gdy klasa zawoła ich część mowy.":
    "Make a living sentence: pupils holding the words sit down when the class calls out their part of speech.",
  "Zacznij od dwóch kolorów: rzeczowników i czasowników.":
    "Start with two colours: nouns and verbs.",
  "Dodaj słowa, które łatwo pomylić, np. „bieg” i „biega”.":
    "Add words that are easy to mix up, such as “bieg” and “biega”.",
  "Użyjcie słowa „piec” w dwóch zdaniach i poszukajcie innych, które tak zmieniają część mowy.":
    "Use “piec” in two sentences and look for other words that change their part of speech like that.",
  // pol-zdania
  "Kto to zrobił? Podmiot i orzeczenie": "Who did it? Subject and predicate",
  "Uczeń znajduje w zdaniu podmiot i orzeczenie.":
    "The pupil finds the subject and the predicate of a sentence.",
  "Uczeń odróżnia zdanie od równoważnika zdania.":
    "The pupil tells a sentence from a phrase without a verb.",
  "Uczeń rozwija zdanie tak, by podawało więcej informacji.":
    "The pupil extends a sentence so that it gives more information.",
  "Zaczynam od orzeczenia i pytam, kto lub co wykonuje czynność.":
    "I start with the predicate and ask who or what does it.",
  "Sprawdzam, czy podmiot pasuje do orzeczenia.":
    "I check that the subject agrees with the predicate.",
  "Nagłówki wycięte z gazet": "Headlines cut out of newspapers",
  "Nożyczki i koperty": "Scissors and envelopes",
  "Napisz nagłówek „Wczoraj w szkolnej stołówce zniknęło” i pozwól dopytać, czego najbardziej w nim brakuje.":
    "Write the headline “Wczoraj w szkolnej stołówce zniknęło” and let the class ask what it lacks most.",
  "Uczniowie szukają w nagłówkach orzeczenia, potem podmiotu, a te bez orzeczenia odkładają na osobny stos.":
    "Pupils look for each headline’s predicate, then its subject; those without a predicate get a separate pile.",
  "Pary tną trzy zdania na słowa i oddają koperty sąsiadom, którzy je składają i rozwijają o szczegóły.":
    "Pairs cut three sentences into words and give the envelopes to neighbours, who rebuild and extend them.",
  "Przeczytaj „Ania biegnie” i „Biegniemy na autobus”; uczniowie tłumaczą, gdzie schował się drugi podmiot.":
    "Read “Ania biegnie” and “Biegniemy na autobus”; pupils explain where the second subject is hiding.",
  "Każdy układa nagłówek o tej lekcji, a klasa wybiera ten, który najwięcej mówi w pięciu słowach.":
    "Everybody writes a headline for this lesson, and the class picks the one that says most in five words.",
  "Milczący świadek: podmiot pokazuje się gestem, a klasa dopowiada orzeczenie.":
    "Silent witness: somebody mimes the subject and the class supplies the predicate.",
  "Zdanie na sznurku: określenia wiesza się obok słowa, o którym coś mówią.":
    "Sentence on a line: descriptions hang beside the word that they describe.",
  "Redakcja: skracanie przydługich zdań z podręcznika do samego podmiotu i orzeczenia.":
    "Newsroom: cutting long textbook sentences down to subject and predicate.",
  "Podkreśl podmiot jedną linią, a orzeczenie dwiema: „Nad rzeką krążą białe mewy”.":
    "Underline the subject once and the predicate twice: “Nad rzeką krążą białe mewy”.",
  "Zamień równoważnik „Wyjazd o ósmej” na zdanie.":
    "Turn the phrase “Wyjazd o ósmej” into a sentence.",
  "Dopisz orzeczenia: „Mój brat i moja siostra __”, „Cała klasa __”, „Nikt nie __”.":
    "Add the predicates: “Mój brat i moja siostra __”, “Cała klasa __”, “Nikt nie __”.",
  "Napisz trzy zdania o swoim weekendzie i podkreśl w nich podmioty i orzeczenia.":
    "Write three sentences about your weekend and underline the subjects and predicates.",
  "Rozwiń zdanie „Pociąg odjeżdża” tak, aby było wiadomo, jaki to pociąg, skąd i kiedy rusza.":
    "Extend “Pociąg odjeżdża” so that we know what kind of train it is and where and when it leaves.",
  "Napisz zagadkę z pięciu zdań, w której podmiot pojawi się dopiero w ostatnim.":
    "Write a riddle of five sentences in which the subject appears only in the last.",
  "Przynieście stare gazety i rozwińcie ich najkrótsze nagłówki w pełne zdania.":
    "Bring old newspapers and turn their shortest headlines into full sentences.",
  "Wybieraj krótkie zdania, w których podmiot stoi na początku.":
    "Choose short sentences with the subject at the beginning.",
  "Przestaw szyk zdania i zapytaj, czy podmiot się zmienił.":
    "Change the word order and ask whether the subject has changed.",
  "Daj zdania typu „Świta” lub „Zimno mi” i zapytaj, co z ich podmiotem.":
    "Give sentences such as “Świta” or “Zimno mi” and ask about their subject.",
  // pol-frazeologia
  "Co ma piernik do wiatraka?": "What’s gingerbread got to do with a windmill?",
  "Uczeń wyjaśnia znaczenie związków frazeologicznych.": "The pupil explains what idioms mean.",
  "Uczeń odróżnia znaczenie dosłowne od przenośnego.":
    "The pupil tells the literal meaning from the figurative one.",
  "Uczeń używa związku frazeologicznego w pasującej sytuacji.":
    "The pupil uses an idiom where it fits.",
  "Objaśniam powiedzenie, nie powtarzając jego słów.":
    "I explain a saying without repeating its words.",
  "Wiem, kiedy powiedzenie pasuje, a kiedy brzmi nie na miejscu.":
    "I know when a saying fits and when it sounds out of place.",
  "Karty ze związkami frazeologicznymi": "Cards with idioms",
  "Słowniki frazeologiczne": "Dictionaries of idioms",
  "Kartki A4 i flamastry": "A4 paper and felt-tips",
  "Pokaż bez słów „bujać w obłokach” i „mieć muchy w nosie”, a klasa niech odgadnie oba powiedzenia.":
    "Mime “bujać w obłokach” and “mieć muchy w nosie” and let the class guess both sayings.",
  "Grupy rysują znaczenie dosłowne swojej karty po jednej stronie kartki, a przenośne po drugiej.":
    "Groups draw the literal meaning of their card on one side of a sheet and the figurative one on the other.",
  "Pary piszą rozmowę w sklepie lub w autobusie, w której trzy powiedzenia padają w dobrym momencie.":
    "Pairs write a conversation in a shop or on a bus where three sayings come at the right moment.",
  "Odczytaj przekręcone powiedzenia, np. „wziąć nogi za plecy”; uczniowie przywracają poprawną postać.":
    "Read out twisted sayings, such as “wziąć nogi za plecy”; pupils put them right.",
  "Uczniowie opisują dzisiejszy dzień jednym związkiem frazeologicznym, a sąsiad zgaduje, co się stało.":
    "Pupils sum up their day in one idiom, and a neighbour guesses what happened.",
  "Muzeum dosłowności: wystawa rysunków, do których goście dopisują powiedzenia.":
    "Museum of the literal: an exhibition of drawings to which visitors add the sayings.",
  "Śladami mitów: skąd się wzięły puszka Pandory i koń trojański?":
    "On the trail of myths: where do Pandora’s box and the Trojan horse come from?",
  "Wyprawa do innych języków: po angielsku nie leje jak z cebra, tylko padają koty i psy.":
    "A trip to other languages: in English it does not pour from a bucket, it rains cats and dogs.",
  "Połącz w pary: syzyfowa praca, pięta achillesowa, nić Ariadny oraz ratunek, słaby punkt, trud bez końca.":
    "Match: syzyfowa praca, pięta achillesowa, nić Ariadny, and a rescue, a weak spot, endless toil.",
  "Dokończ: rzucać słowa na __, mieć dwie lewe __, kupić kota w __.":
    "Finish these: rzucać słowa na __, mieć dwie lewe __, kupić kota w __.",
  "Ułóż zdania ze zwrotami „złamać nogę” i „złamać słowo” i zaznacz znaczenie przenośne.":
    "Make sentences with “złamać nogę” and “złamać słowo” and mark the figurative meaning.",
  "Zapytaj kogoś w domu o ulubione powiedzenie i napisz, co ono znaczy.":
    "Ask somebody at home for their favourite saying and write what it means.",
  "Napisz ogłoszenie o zaginionym parasolu, używając dwóch związków frazeologicznych.":
    "Write a notice about a lost umbrella that uses two idioms.",
  "Wymyśl związek frazeologiczny o telefonie i napisz do niego hasło słownikowe z przykładem.":
    "Invent an idiom about a phone and write a dictionary entry for it with an example.",
  "Zapytajcie po kolei trzy dorosłe osoby w szkole, co znaczy wylosowane powiedzenie.":
    "Ask three adults at school in turn what the saying you picked means.",
  "Daj powiedzenia o częściach ciała i trzy znaczenia do wyboru.":
    "Give sayings about parts of the body and three meanings to choose from.",
  "Poproś o sytuację, w której powiedzenie by pasowało, i o taką, w której uraziłoby kogoś.":
    "Ask for a situation where the saying fits and for one where it would offend somebody.",
  "Zmieńcie w powiedzeniu jedno słowo i poszukajcie miejsc, w których ktoś zrobił to celowo.":
    "Change one word of a saying and look for places where somebody has done so on purpose.",
};
