/**
 * Maps each Polish text of the AI missions to its English version. The key is the whole Polish
 * text, so any change to the original, even in a quotation mark or an ellipsis, needs the same
 * change here. Under each mission's id come its steps: the prompt, then options followed by their
 * replies. Replies lean on the wording around them. The hint about the word “so”, for example,
 * works only while the English question contains that word. Hints must also not give the answer
 * away. Names stay the same within a mission, such as Gus for Gucio.
 */
export const english: Record<string, string> = {
  // ai-robot
  "Robot Bip słyszy: „Załóż buty. Załóż skarpetki”. Jak teraz wygląda?":
    "Bip the robot hears: “Put on your shoes. Put on your socks.” What does he look like now?",
  "Ma skarpetki na butach": "Socks on top of his shoes",
  "Bip robi wszystko po kolei. Kto wydaje polecenia, dba o kolejność.":
    "Bip does everything in order. Whoever gives the instructions has to think about the order.",
  "Ma buty na skarpetkach": "Shoes on top of his socks",
  "Tak ubierasz się Ty. A co Bip usłyszał najpierw?":
    "That’s how you get dressed. But what did Bip hear first?",
  "Stoi boso": "Barefoot",
  "Bip nie zapomniał o niczym. Przeczytaj polecenia jeszcze raz.":
    "Bip didn’t forget a thing. Read the instructions again.",
  "Bip stoi przodem do drzwi. Kwiatek jest po jego prawej stronie. Jak do niego dojdzie?":
    "Bip is facing the door. There’s a flower on his right. How does he get to it?",
  "Obrót w prawo, 2 kroki": "Turn right, 2 steps",
  "Kwiatek dostaje wodę, a drzwi nie dostają guza.":
    "The flower gets its water, and the door doesn’t get a dent.",
  "2 kroki, obrót w prawo": "2 steps, turn right",
  "Bum! To były drzwi. Od czego Bip powinien zacząć?":
    "Bang! That was the door. What should Bip do first?",
  "Obrót w lewo, 2 kroki": "Turn left, 2 steps",
  "Bip mówi „dzień dobry” szafie. Pokaż ręką, gdzie jest kwiatek.":
    "Bip is saying hello to the wardrobe. Point to where the flower is.",
  "Bip ma klasnąć 5 razy. Co mu powiesz?": "Bip has to clap 5 times. What do you tell him?",
  "„Powtórz 5 razy: klaśnij!”": "“Do this 5 times: clap!”",
  "Klap, klap, klap, klap, klap! Krótko i dokładnie, tak lubią roboty.":
    "Clap, clap, clap, clap, clap! Short and exact, just how robots like it.",
  "„Klaskaj!”": "“Keep clapping!”",
  "Bip klaszcze, klaszcze i klaszcze… Skąd ma wiedzieć, kiedy przestać?":
    "Bip claps, and claps, and claps… How is he supposed to know when to stop?",
  "„Klaśnij!”": "“Clap!”",
  "Klap. I cisza. Bip zrobił dokładnie to, co usłyszał.":
    "Clap. And silence. Bip did exactly what he heard.",
  // ai-sandwich
  "Ser leży w papierku. Bip słyszy: „Połóż ser na chleb”. Co zrobi?":
    "The cheese is in its wrapper. Bip hears: “Put the cheese on the bread.” What does he do?",
  "Położy go razem z papierkiem": "Puts it on, wrapper and all",
  "Chrup, szeleści! O papierku nikt Bipowi nie powiedział.":
    "Crunch, it rustles! Nobody told Bip about the wrapper.",
  "Odwinie ser z papierka": "Unwraps the cheese first",
  "Tak robi ktoś, kto już jadł kanapki. A co usłyszał Bip?":
    "That’s what someone who has eaten sandwiches does. But what did Bip hear?",
  "Zje ser": "Eats the cheese",
  "Bip nie ma buzi. Ma za to polecenie. Jak ono brzmiało?":
    "Bip has no mouth. What he has is an instruction. How did it go?",
  "Teraz powiesz mu wszystko po kolei. Od czego Bip ma zacząć?":
    "Now you tell him everything in order. What should Bip do first?",
  "„Weź kromkę”": "“Take a slice of bread”",
  "Dobry początek! Reszta ma się teraz na czym położyć.":
    "Good start! Now the rest has something to lie on.",
  "„Połóż pomidora na serze”": "“Put the tomato on the cheese”",
  "Plask, prosto na stół! Co leży na samym dole kanapki?":
    "Splat, right on the table! What’s at the very bottom of a sandwich?",
  "„Podaj kanapkę”": "“Serve the sandwich”",
  "Bip uprzejmie podaje pusty talerz. Co trzeba zrobić wcześniej?":
    "Bip politely serves an empty plate. What has to happen before that?",
  "Kanapka spadła na podłogę. Bip stoi i czeka. Dlaczego jej nie podnosi?":
    "The sandwich has fallen on the floor. Bip stands and waits. Why doesn’t he pick it up?",
  "Nikt mu nie kazał": "Nobody told him to",
  "Robot sam się nie domyśla. Ty myślisz, a on pomaga.":
    "A robot can’t guess what you want. You do the thinking, and he helps.",
  "Obraził się na kanapkę": "He’s cross with the sandwich",
  "Roboty się nie obrażają. Na co czekają, zanim coś zrobią?":
    "Robots don’t get cross. What do they wait for before they do something?",
  "Lubi bałagan": "He likes a mess",
  "Bip nie lubi bałaganu ani porządku. Na co więc czeka?":
    "Bip likes neither mess nor order. So what is he waiting for?",
  // ai-speaker
  "Głośnik Gucio mówi bardzo pewnie: „Krowy śpią na drzewach”. Co zrobisz?":
    "Gus the speaker says, very sure of himself: “Cows sleep in trees.” What do you do?",
  "Sprawdzę w książce": "Check in a book",
  "Krowy śpią na łące albo w oborze. Pewny głos to jeszcze nie prawda.":
    "Cows sleep in a meadow or a barn. Sounding sure doesn’t make it true.",
  "Powiem o tym całej klasie": "Tell the whole class",
  "Teraz myli się już cała klasa. Co warto zrobić najpierw?":
    "Now the whole class has got it wrong. What’s worth doing first?",
  "Poszukam krowy na drzewie": "Look for a cow in a tree",
  "Szukaj, szukaj… Masz czas do zimy? Gdzie szybciej znajdziesz odpowiedź?":
    "Keep looking… Have you got until winter? Where could you find out faster?",
  "Gucio pyta, gdzie mieszkasz. Co robisz?": "Gus asks where you live. What do you do?",
  "Pytam kogoś dorosłego": "Ask a grown-up",
  "Adres to sprawa całej rodziny. Gucio poradzi sobie bez niego.":
    "Your address belongs to the whole family. Gus can do without it.",
  "Podaję ulicę i numer domu": "Tell him the street and the number",
  "Stop! Nie wiesz, kto tego jeszcze słucha. Z kim warto porozmawiać?":
    "Stop! You don’t know who else is listening. Who could you talk to?",
  "Mówię tylko, jaka to ulica": "Tell him just the street",
  "To też kawałek adresu. Kto pomoże Ci zdecydować?":
    "That’s a piece of your address too. Who can help you decide?",
  "Gucio ułożył wierszyk o psie Leny. Pies jest w nim zielony. Skąd ten błąd?":
    "Gus has made up a rhyme about Lena’s dog. In it the dog is green. Why did he get it wrong?",
  "Gucio go nie widział": "Gus has never seen him",
  "Gucio dobiera słowa, które do siebie pasują. Psa zna Lena, a nie on.":
    "Gus picks words that go well together. It’s Lena who knows the dog, not Gus.",
  "Pies zzieleniał w nocy": "The dog turned green overnight",
  "Rano był brązowy jak zawsze i merdał ogonem. Kto pisał o nim, choć go nie zna?":
    "In the morning he was as brown as ever and wagging his tail. Who wrote about him without knowing him?",
  "Gucio chciał Ci dokuczyć": "Gus wanted to tease you",
  "Głośnik nikomu nie dokucza. Skąd miał znać kolor psa?":
    "A speaker doesn’t tease anyone. How could he know the dog’s colour?",
  // ai-cats
  "Lusia pokazała komputerowi sto zdjęć rudych kotów. Teraz patrzy on na jej czarnego kota i mówi: „To nie kot”. Co pomoże?":
    "Lusia showed the computer a hundred photos of ginger cats. Now it looks at her own black cat and says: “Not a cat.” What will help?",
  "Koty w różnych kolorach": "Cats of different colours",
  "AI zna tylko to, co jej pokazano. Widziała same rude, więc uznała, że takie są wszystkie.":
    "AI only knows what it has been shown. It had seen ginger cats only, so it decided that they all are.",
  "Jeszcze sto rudych kotów": "Another hundred ginger cats",
  "Teraz jest dwa razy pewniejszy, że koty są rude. Czego jeszcze nie widział?":
    "Now it’s twice as sure that cats are ginger. What hasn’t it seen yet?",
  "Głośne „miau”": "A loud “miaow”",
  "Komputer patrzy na zdjęcia i nie ma uszu. Za to kot się obraził.":
    "The computer looks at photos and has no ears. The cat, however, is offended.",
  "Teraz komputer woła „Kot!” na widok puchatej czapki. Jakie zdjęcia mu dołożyć?":
    "Now the computer shouts “Cat!” when it sees a fluffy hat. Which photos should it get?",
  "Czapki i lisy podpisane „nie kot”": "Hats and foxes labelled “not a cat”",
  "Żeby poznać kota, trzeba zobaczyć też nie-koty. Komputer zaczyna szukać wąsów.":
    "To know a cat, you have to see some not-cats too. The computer starts looking for whiskers.",
  "Kota w czapce": "A cat wearing a hat",
  "Uroczy! Ale komputer dalej nie wie, czym jest czapka bez kota.":
    "Adorable! But the computer still doesn’t know what a hat is without a cat.",
  "Tę samą czapkę, ale podpisaną „kot”": "The same hat, but labelled “cat”",
  "Wtedy komputer będzie mylić się z Twoją pomocą. Co naprawdę jest na zdjęciu?":
    "Then the computer will be getting it wrong with your help. What’s really in the photo?",
  "Skąd Lusia będzie wiedzieć, że komputer naprawdę umie poznać kota?":
    "How will Lusia know that the computer can really recognise a cat?",
  "Da mu zdjęcia, których nie widział": "Give it photos that it hasn’t seen",
  "Nowe koty, nowe czapki i dobre odpowiedzi. Czarny kot nareszcie jest kotem.":
    "New cats, new hats and the right answers. At long last, the black cat is a cat.",
  "Zapyta go, czy umie": "Ask it whether it can",
  "„Umiem!” — mówi komputer. O czapce też był pewien.":
    "“I can!” says the computer. It was sure about the hat, too.",
  "Pokaże mu jeszcze raz te same zdjęcia": "Show it the same photos once more",
  "Te mógł po prostu zapamiętać. Jak sprawdzić, czy coś zrozumiał?":
    "It may simply have memorised those. How can you check whether it has understood?",
  // ai-cactus
  "Automat podlewa kaktusa. Co godzinę robi to samo: „Wlej szklankę wody”. Na co zamienisz to polecenie?":
    "A machine waters a cactus. Every hour it does the same thing: “Pour in a glass of water”. What will you tell it instead?",
  "„Jeżeli ziemia jest sucha, wlej szklankę”": "“If the soil is dry, pour in a glass”",
  "Program najpierw pyta, a dopiero potem leje. Kaktus wraca na brzeg.":
    "The program asks first and pours afterwards. The cactus wades ashore.",
  "„Jeżeli ziemia jest mokra, wlej szklankę”": "“If the soil is wet, pour in a glass”",
  "Wtedy pada tylko tam, gdzie już chlupie. Przeczytaj warunek oczami kaktusa.":
    "Then it only rains where it’s already squelching. Read the condition as a cactus would.",
  "„Wlej pół szklanki”": "“Pour in half a glass”",
  "Za dobę to nadal 12 szklanek. Kaktus woli, gdy ktoś najpierw sprawdzi ziemię.":
    "That’s still 12 glasses a day. A cactus prefers someone to check the soil first.",
  "Konewka jest pusta. Program: „Dopóki jest w niej mniej niż 10 szklanek, dolej 3 szklanki”. Ile będzie w niej na końcu?":
    "The watering can is empty. The program says: “While there are fewer than 10 glasses in it, add 3 glasses.” How many will there be in the end?",
  "3, 6, 9, 12. Przy dziewięciu warunek jeszcze działał, więc program dolał ostatni raz.":
    "3, 6, 9, 12. At nine the condition was still true, so the program poured one last time.",
  "Po pierwszej dolewce program wraca do warunku. Co wtedy sprawdza?":
    "After its first go, the program returns to the condition. What does it check then?",
  "9 to wciąż mniej niż 10. Co robi wtedy program?":
    "9 is still fewer than 10. What does the program do then?",
  "Dolewaj po trzy i licz na głos. Czy trafisz dokładnie w 10?":
    "Add three at a time and count out loud. Do you land exactly on 10?",
  "Czujnik wypadł z doniczki i w kółko powtarza „Sucho!”. Co uratuje kaktusa?":
    "The sensor has fallen out of the pot and keeps saying “Dry!” What will save the cactus?",
  "„Podlewaj najwyżej raz na dwa tygodnie”": "“Water once a fortnight at most”",
  "Czujniki się psują, więc dobry program ma granicę. Kaktus chce Cię uściskać, uważaj.":
    "Sensors break, so a good program has a limit. The cactus wants to hug you. Careful.",
  "„Podlewaj, dopóki czujnik nie zamilknie”": "“Water until the sensor goes quiet”",
  "Leży na dywanie i nie zamilknie nigdy. Kaktus prosi o koło ratunkowe.":
    "It’s lying on the carpet and never will. The cactus is asking for a lifebelt.",
  "„Sprawdzaj czujnik co minutę”": "“Check the sensor every minute”",
  "Zepsuty czujnik będzie się mylić co minutę. Pomyśl o zasadzie, która działa bez niego.":
    "A broken sensor will be wrong every minute. Think of a rule that works without it.",
  // ai-penguins
  "Film o pingwinach grał całą noc, a Nadia spała. Rano serwis poleca jej same pingwiny. Na czym oparł się algorytm?":
    "A film about penguins played all night while Nadia slept. In the morning, the website suggests nothing but penguins. What did the algorithm go by?",
  "Na czasie odtwarzania": "How long the film played",
  "Osiem godzin pingwinów wygląda jak wielka miłość. Algorytm nie widzi, że ktoś śpi.":
    "Eight hours of penguins look like true love. An algorithm can’t see that someone’s asleep.",
  "Na tym, co Nadia lubi": "What Nadia likes",
  "Do głowy Nadii nie zajrzy. Jakie ślady zostawiła w nocy na koncie?":
    "It can’t look inside Nadia’s head. What traces did she leave on her account that night?",
  "Na jakości filmu": "How good the film was",
  "Pingwiny były nieostre. Poszukaj czegoś, co serwis zmierzył na koncie Nadii.":
    "The penguins were out of focus. Look for something that the website measured on Nadia’s account.",
  "Nadia szuka filmu wśród 1000 tytułów ułożonych alfabetycznie. Sprawdza środkowy, odrzuca połowę bez filmu i tak w kółko. Ile sprawdzeń czeka ją w najgorszym razie?":
    "Nadia is looking for a film in an alphabetical list of 1000. She checks the middle title, drops the half without her film, and does it all again. How many checks will she need at worst?",
  "Zostaje 500, 250, 125, 62, 31, 15, 7, 3 i 1. Dziesiąte sprawdzenie musi trafić.":
    "That leaves 500, 250, 125, 62, 31, 15, 7, 3 and 1. The tenth check has to find it.",
  "To połowa listy. Ale druga połowa odpadła już po pierwszym sprawdzeniu.":
    "That’s half the list. But the other half was gone after the very first check.",
  "Dziel 1000 na pół, aż zostanie jeden tytuł. Zapisuj, który to raz.":
    "Keep halving 1000 until only one title is left. Write down how many times you did it.",
  "Kto ogląda pingwiny, kupuje więcej czapek. Serwis uznał więc, że pingwiny budzą ochotę na czapki. Gdzie jest błąd?":
    "People who watch penguins buy more hats. So the website decided that penguins make you want a hat. Where’s the mistake?",
  "We wniosku o przyczynie": "In what it says about the cause",
  "Jedno i drugie może brać się z zimy. Dane mówią, co idzie w parze, ale nie mówią dlaczego.":
    "Both may come from winter. Data tells you what goes together, but it doesn’t tell you why.",
  "W danych o czapkach": "In the figures about hats",
  "Liczby się zgadzają. Przyjrzyj się słowu „więc”.":
    "The figures are right. Take a close look at the word “so”.",
  "W liczbie pingwinów": "In the number of penguins",
  "Milion pingwinów więcej i wniosek będzie tak samo kulawy. Czy jedno na pewno wynika z drugiego?":
    "A million more penguins, and the conclusion would be just as wobbly. Does one really follow from the other?",
};
