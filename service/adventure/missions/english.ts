/**
 * Maps Polish mission texts to English, using the full Polish sentence as the key, so a lookup
 * succeeds only when letters, spaces and punctuation match exactly. Under each mission id comment
 * stand three entries, in the order title, skill, description; for the ai- missions they repeat
 * the strings of the mission list, so an edit to the Polish there needs the same edit here. The
 * ids are only comments and play no part in a lookup, which means two missions sharing a phrase
 * would share its translation. An unknown key gives undefined at run time, although the Record
 * type promises a string. Single-word keys without quotes are ordinary string keys too.
 */
export const english: Record<string, string> = {
  // numbers-tracks
  "Ślady na śniegu": "Tracks in the snow",
  "Dodawanie i odejmowanie": "Adding and taking away",
  "Kto tędy biegł i kto siedzi w norce?": "Who ran past here, and who is sitting in the burrow?",
  // numbers-pantry
  "Spiżarnia wiewiórki": "The squirrel’s pantry",
  "Liczenie zapasów": "Counting supplies",
  "Orzechy, szyszki i ktoś, kto podjada.": "Nuts, pine cones and someone who nibbles.",
  // numbers-market
  "Jeż otwiera stragan": "The hedgehog opens a stall",
  Pieniądze: "Money",
  "Jeż sprzedaje jabłka i nie lubi wydawać reszty.":
    "The hedgehog sells apples and hates giving change.",
  // numbers-train
  "Kolejka o 9:45": "The 9:45 train",
  "Czas i dzielenie": "Time and division",
  "Dziki jadą na wycieczkę. Policz, czy wszystkie się zmieszczą.":
    "The wild boars are off on a day trip. Work out whether they’ll all fit in.",
  // numbers-treehouse
  "Domek na drzewie": "The tree house",
  "Ułamki i pola": "Fractions and areas",
  "Deski, farba i Borys, który chce wszystko większe.":
    "Planks, paint, and Borys, who wants everything bigger.",
  // numbers-shortcuts
  "Przeczucie zbłądziło w lesie": "A hunch gets lost in the woods",
  "Procenty, droga, prędkość": "Percentages, distance, speed",
  "Trzy pytania, w których pierwsza myśl prowadzi w krzaki.":
    "Three questions where your first idea leads straight into the nettles.",
  // words-tower
  "Wiatr porwał litery": "The wind took the letters",
  "Litery i sylaby": "Letters and syllables",
  "Zamek ma dziury w napisach. Pomóż go naprawić.":
    "The castle has gaps in its signs. Help to mend it.",
  // words-owl
  "List od sowy": "A letter from the owl",
  "Uważne czytanie": "Reading closely",
  "Sowa pisze krótko. Trzeba czytać do końca.":
    "The owl’s letters are short. Read to the very end.",
  // words-story
  "Bajka się rozsypała": "The story fell apart",
  "Kolejność w bajce": "What comes first",
  "Kartki leżą na podłodze. Ułóż je po kolei.":
    "The pages are all over the floor. Put them in order.",
  // words-dragon
  "Smok zaprasza na obiad": "The dragon’s lunch party",
  "Przecinek i pisownia": "Commas and spelling",
  "Miało być miło, a rycerze uciekli. Wszystko przez jeden znak.":
    "He meant to be nice, and the knights ran away. All because of one little mark.",
  // words-chef
  "Podstępne słówka": "Tricky words",
  "Język angielski": "English",
  "Brzmią jak polskie, a znaczą coś innego. Hela już się nabrała.":
    "They sound like Polish words but mean something else. Hela has already been fooled.",
  // words-bottle
  "List w butelce": "Message in a bottle",
  "Czytanie między wierszami": "Reading between the lines",
  "Morze wyrzuciło list. Kto go napisał i co się tam działo?":
    "The sea has washed up a letter. Who wrote it, and what was going on there?",
  // words-newsroom
  "Dzwonek wszedł do klasy": "The bell walked into the classroom",
  "Jasne zdania": "Clear sentences",
  "Gazetka idzie do druku, a zdania robią, co chcą.":
    "The school paper is off to the printer’s, and the sentences won’t behave.",
  // planet-shadow
  "Dokąd uciekł cień?": "Where did the shadow go?",
  "Światło i cień": "Light and shadow",
  "Zagadki, które sprawdzisz wieczorem z lampką.":
    "Riddles that you can try out tonight with a lamp.",
  // planet-bean
  "Fasola Fela się budzi": "Fay the bean wakes up",
  Rośliny: "Plants",
  "Fela śpi w ziemi. Co ją obudzi?": "Fay is asleep in the soil. What will wake her?",
  // planet-stork
  "Bocian Klemens wraca do domu": "Clement the stork comes home",
  "Pory roku": "The seasons",
  "Gniazdo jest puste, a żaby mają święty spokój.":
    "The nest is empty, and the frogs are enjoying the peace.",
  // planet-drop
  "Kropla Tekla znika": "Tekla the drop disappears",
  "Przemiany wody": "How water changes",
  "Była na parapecie i jej nie ma. Idź jej śladem aż do chmur.":
    "She was on the windowsill and now she’s gone. Follow her, all the way to the clouds.",
  // planet-museum
  "Noc pomylonych tabliczek": "The night of the muddled labels",
  Kręgowce: "Animals with backbones",
  "W muzeum ktoś pozamieniał podpisy, a za godzinę otwarcie.":
    "Someone has swapped the labels in the museum, and it opens in an hour.",
  // planet-moon
  "Młotek i piórko": "Hammer and feather",
  "Siły i dźwięk": "Forces and sound",
  "Trzy zagadki z Księżyca, na którym nie ma powietrza.":
    "Three riddles from the Moon, where there’s no air.",
  // ai-robot
  "Robot Bip wychodzi z domu": "Bip the robot goes out",
  "Polecenia po kolei": "Step-by-step instructions",
  "Bip robi dokładnie to, co usłyszy. Ani trochę więcej.":
    "Bip does exactly what he hears. And not a bit more.",
  // ai-sandwich
  "Bip robi kanapkę": "Bip makes a sandwich",
  "Dokładne polecenia": "Exact instructions",
  "Bip nie wie, czym jest kanapka. Ty wiesz.": "Bip doesn’t know what a sandwich is. You do.",
  // ai-speaker
  "Głośnik Gucio zgaduje": "Gus the speaker is guessing",
  "Sprawdzanie odpowiedzi": "Checking answers",
  "Gucio odpowiada na wszystko. Nawet gdy nie wie.":
    "Gus has an answer to everything. Even when he doesn’t know.",
  // ai-cats
  "Czy każdy kot jest rudy?": "Is every cat ginger?",
  "Jak uczy się AI": "How AI learns",
  "Lusia uczy komputer rozpoznawać koty. Kot nie jest zachwycony.":
    "Lusia is teaching a computer to recognise cats. Her cat is not impressed.",
  // ai-cactus
  "Kaktus woła o ratunek": "A cactus calls for help",
  Programowanie: "Programming",
  "Automat miał podlewać kaktusa. Kaktus uczy się pływać.":
    "A machine was supposed to water the cactus. The cactus is learning to swim.",
  // ai-penguins
  "Wszędzie pingwiny": "Penguins everywhere",
  Algorytmy: "Algorithms",
  "Nadia zasnęła przy jednym filmie. Serwis wyciągnął wnioski.":
    "Nadia fell asleep during one film. The website drew its own conclusions.",
  // safe-prize
  "Rower z haczykiem": "A bike with a catch",
  "Podejrzane nagrody": "Suspicious prizes",
  "Albert wygrał rower. Tylko skąd on się wziął?":
    "Albert has won a bike. But where did it come from?",
  // safe-mail-link
  "Zero zamiast o": "A zero for an o",
  "Podejrzane linki": "Suspicious links",
  "Poczta straszy Alberta. Czy to na pewno poczta?":
    "The post office is scaring Albert. But is it really the post office?",
  // safe-game-coins
  "Milion w taczce": "A million in a wheelbarrow",
  "Prezenty w grach": "Presents in games",
  "Albert już pcha taczkę po monety. Bartek się waha.":
    "Albert is off to fetch the coins. Bartek isn’t so sure.",
  // safe-sms-code
  "Kod z SMS-a": "The code in the text",
  "Ochrona konta": "Guarding your account",
  "Zosia prosi o kod. Ale Zosia siedzi obok i je kanapkę.":
    "Zosia is asking for a code. But Zosia is sitting right here, eating a sandwich.",
  // safe-fake-ad
  "Milionowy gość": "The millionth visitor",
  "Reklamy w grach": "Adverts in games",
  "Okienko miga i krzyczy do Kuby. O co mu chodzi?":
    "A window is flashing and shouting at Kuba. What’s it after?",
  // safe-fake-shop
  "Wieczne cztery minuty": "Four minutes for ever",
  "Zakupy w sieci": "Shopping online",
  "Buty za 29 zł i licznik, który nigdy nie dochodzi do zera.":
    "Trainers for 29 zł, and a countdown that never gets to zero.",
  // safe-password
  "Sto kilo grochu": "A hundred kilos of peas",
  "Mocne hasła": "Strong passwords",
  "Jedno hasło, siedem kont i ciężarówka na placu.":
    "One password, seven accounts and a lorry in the square.",
  // safe-password-pet
  "Pies, który był hasłem": "The dog who was a password",
  "Dobre hasło": "A good password",
  "Klops uciekł, a pół miasta krzyczy hasło Poli.":
    "Klops has run away, and half the city is shouting Pola’s password.",
  // safe-photo
  "Frytka na głowie": "A chip on his head",
  "Zgoda na zdjęcie": "Asking before you share",
  "Zdjęcie jest świetne. Tylko co na to Albert?":
    "It’s a brilliant photo. But what does Albert say?",
  // safe-share-location
  "Kropka na mapie": "A dot on the map",
  "Twoja lokalizacja": "Where you are",
  "Gra pokazuje, gdzie jest Maja. Albert już puka w okno.":
    "A game shows where Maja is. Albert is already knocking on her window.",
  // safe-app-permissions
  "Ciekawska latarka": "The nosy torch",
  "Uprawnienia aplikacji": "What apps may do",
  "Miała tylko świecić, a chce poznać wszystkich znajomych.":
    "All it had to do was shine, but it wants to meet everyone Bruno knows.",
  // safe-kindness
  "Piętnasta wiadomość": "Message number fifteen",
  "Wsparcie dla innych": "Standing by others",
  "Czternaście buziek śmieje się z Hani. Co zrobią Iga i Tymek?":
    "Fourteen faces are laughing at Hania. What will Iga and Tymek do?",
  // safe-group-chat
  "Dzień żółtych skarpetek": "Yellow Sock Day",
  "Bycie w drużynie": "Being a team",
  "Wszyscy są w żółtych, a jeden w szarych. Jak to naprawić?":
    "Everyone’s in yellow, and one boy’s in grey. How can they put it right?",
  // safe-hurtful-meme
  "Dziesiąty podpis": "Caption number ten",
  "Reagowanie na memy": "What to do about a meme",
  "Mem krąży i rośnie. Teraz trafił do Oskara.":
    "The meme is going round and growing. Now it has reached Oskar.",
  // safe-stranger-chat
  "Panda pyta za dużo": "A panda with too many questions",
  "Obcy w grze": "Strangers in games",
  "Panda7 chce wiedzieć, gdzie mieszka Nela. Po co jej to?":
    "Panda7 wants to know where Nela lives. Whatever for?",
  // safe-stranger-meet
  "Przyjdź sama": "Come on your own",
  "Znajomi z sieci": "Friends from the internet",
  "Nova13 chce się spotkać. Adam ma złe przeczucie.":
    "Nova13 wants to meet. Adam has a bad feeling about it.",
  // safe-deepfake
  "Piątek odwołany?": "Friday cancelled?",
  "Sprawdzanie nagrań": "Checking videos",
  "Dyrektorka odwołuje lekcje. A może ktoś odwołuje je za nią?":
    "The head teacher is cancelling lessons. Or is somebody doing it for her?",
  // safe-voice-clone
  "Dwóch Szymonów": "Two Szymons",
  "Podrobiony głos": "Faked voices",
  "Jeden płacze w telefonie, drugi smaży naleśniki.":
    "One is crying on the phone, the other is making pancakes.",
  // safe-ai-picture
  "Najsilniejszy gołąb świata": "The strongest pigeon in the world",
  "Obrazki z komputera": "Pictures made by computer",
  "Albert podnosi tramwaj. Nikt tego nie pamięta, nawet on.":
    "Albert is lifting a tram. Nobody remembers it, not even Albert.",
  // safe-ai-text
  "Lody z pralni": "Ice cream from the launderette",
  "Fałszywe recenzje": "Fake reviews",
  "Pięćset zachwytów i ani jednej gałki.": "Five hundred rave reviews, and not a single scoop.",
  // safe-fake-news-school
  "Od jeża do niedźwiedzia": "From hedgehog to bear",
  "Sprawdzanie plotek": "Checking rumours",
  "Zwierzę w szatni rośnie z każdą przerwą.": "The animal in the cloakroom grows with every break.",
  // safe-headline
  "Lekcje szkodzą!": "Lessons are bad for you!",
  "Czytanie nagłówków": "Reading headlines",
  "Nagłówek krzyczy, a prawda gra na tubie.":
    "The headline is screaming, and the truth is playing the tuba.",
  // safe-break
  "Gniazdo na głowie": "A nest on his head",
  "Przerwa od ekranu": "A break from the screen",
  "Albert grał tak długo, że ktoś na nim zamieszkał.":
    "Albert played for so long that somebody moved in on top of him.",
  // safe-screen-time
  "Latarnia morska Stasia": "Staś the lighthouse",
  "Dobry sen": "A good night’s sleep",
  "Kto świeci w nocy pod kołdrą?": "Who’s glowing under the duvet?",
  // safe-ai
  "Gołębie pod wodą": "Pigeons under water",
  "Sprawdzanie AI": "Checking AI",
  "AI napisała referat. Albert szuka maski z rurką.":
    "AI has written a talk. Albert is looking for his snorkel.",
  // safe-ai-homework
  "Trzy babcie, jeden sum": "Three grannies, one catfish",
  "Uczciwa praca z AI": "Using AI honestly",
  "Trzy wypracowania, a w każdym ta sama babcia z wędką.":
    "Three essays, and the same granny with a fishing rod in each of them.",
};
