/**
 * Maps Polish quiz wording about passwords, photos, location sharing and app permissions to
 * English, keyed by the exact Polish text including its curly quotes, dashes and ellipses. Some
 * values are adapted, not literal, because replies refer to the answers. The repeated password is
 * called the longest, so "gruch" six times becomes "coo" ten times: 30 characters either way,
 * against 27 for the four-word password in both languages. "Alb3rt!" stays unchanged since its
 * reply discusses the 3 standing for an "e". Likewise "The shoe swims in…" must remain half of the
 * shoe-in-soup sentence. Change an answer and its reply together.
 */
export const english: Record<string, string> = {
  // safe-password
  "Ktoś odgadł „gruch” i zamówił groch. Dokąd Albert powinien teraz szybko zajrzeć?":
    "Somebody guessed “coo” and ordered the peas. Where should Albert take a quick look now?",
  "Na inne konta z tym hasłem": "At his other accounts with that password",
  "Jeden klucz otworzył też pocztę, grę i bibliotekę. Ktoś wypożyczył tam „Sto zup z grochu”.":
    "The same key opened his mail, his game and the library. Somebody has borrowed “A Hundred Pea Soups”.",
  "Do szafy, czy groch się zmieści": "In the cupboard, to see if the peas fit",
  "Nie zmieści się. Ale groch to najmniejszy kłopot.":
    "They don’t. But the peas are the least of his worries.",
  "Tylko do sklepu z grochem": "Only at the pea shop",
  "Tam już po wszystkim. Do czego jeszcze pasuje „gruch”?":
    "The damage is done there. What else does “coo” open?",
  "Albert wymyśla nowe hasło. Które najdłużej wytrzyma zgadywanie?":
    "Albert is making up a new password. Which one will stand up to guessing the longest?",
  "kapeć-tramwaj-chmura-ogórek": "slipper-tram-cloud-cucumber",
  "Długie i bez związku, a łatwo je zobaczyć w głowie. Ułóż własne, bo to zna już pół szkoły.":
    "Long and unconnected, yet easy to picture. Make up your own though, half the school knows this one by now.",
  gruch1: "coo1",
  "Jedynka na końcu to pierwsza rzecz, jakiej próbuje program oszusta.":
    "A 1 at the end is the first thing that a scammer’s program tries.",
  "Alb3rt!": "Alb3rt!",
  "Trójkę zamiast „e” programy znają od dawna, a imię zna całe miasto.":
    "Programs have long known about a 3 for an “e”, and the whole city knows his name.",
  gruchgruchgruchgruchgruchgruch: "coocoocoocoocoocoocoocoocoocoo",
  "Najdłuższe ze wszystkich, ale w kółko to samo. Programy lubią powtórki.":
    "The longest of them all, but round and round in circles. Programs love repeats.",
  "Siedem kont i siedem długich haseł. Jak Albert je spamięta?":
    "Seven accounts and seven long passwords. How will Albert remember them?",
  "Schowa je w menedżerze haseł": "Keep them in a password manager",
  "To taki sejf w komputerze lub telefonie. Albert pamięta jedno hasło, a sejf całą resztę.":
    "It’s a kind of safe on your computer or phone. Albert remembers one password, and the safe remembers the rest.",
  "Naklei je na monitor": "Stick them on his screen",
  "Przeczyta je każdy, kto wpadnie na ziarno.": "Anyone who pops in for some corn will read them.",
  "Weźmie jedno i doda cyfry od 1 do 7": "Take one and add the numbers 1 to 7",
  "Kto pozna jedno, zgadnie wszystkie. Znów jeden klucz do siedmiu drzwi.":
    "Whoever finds out one can guess them all. That’s one key for seven doors again.",
  // safe-password-pet
  "Kto zna teraz hasło Poli?": "Who knows Pola’s password now?",
  "Każdy, kto woła psa": "Everyone who’s calling the dog",
  "Krzyczą jej hasło i nic o tym nie wiedzą! Najpierw pies, potem nowe hasło.":
    "They’re shouting her password, and they have no idea! First the dog, then a new password.",
  "Tylko Pola i jej mama": "Only Pola and her mum",
  "Posłuchaj, co krzyczą ludzie na moście.":
    "Listen to what the people on the bridge are shouting.",
  "Tylko Klops": "Only Klops",
  "Klops zna swoje imię. Ale nie on jeden.": "Klops knows his name. But he’s not the only one.",
  "Klops wraca z cudzym butem. Z czego Pola zrobi nowe hasło?":
    "Klops comes back with somebody’s shoe. What should Pola make her new password from?",
  "Ze zdania o bucie w zupie": "A sentence about a shoe in soup",
  "Wymyśliła je przed chwilą, więc nikt go nie zna. A takiej zupy się nie zapomina!":
    "She’s only just made it up, so nobody else knows it. And who could forget a soup like that?",
  "Z imienia kota sąsiadów": "The name of the neighbours’ cat",
  "Kota też ktoś woła wieczorem przez okno.":
    "Somebody calls the cat out of the window every evening, too.",
  "Z dnia i miesiąca swoich urodzin": "The day and month she was born",
  "Był tort i śpiewała cała klasa. Kto nie zna tego dnia?":
    "There was cake, and the whole class sang. Who doesn’t know that day?",
  "„Powiedz mi hasło, nikomu nie powiem!” — prosi koleżanka. Co odpowie Pola?":
    "“Tell me your password, I won’t tell anyone!” begs a friend. What should Pola say?",
  "„Nie, ale chodź się bawić!”": "“No, but let’s go and play!”",
  "Można się bardzo lubić i nie znać swoich haseł. Pola mówi swoje tylko mamie.":
    "You can be the best of friends without knowing each other’s passwords. Pola tells hers only to her mum.",
  "„Dobrze, szepnę Ci na ucho”": "“All right, I’ll whisper it to you”",
  "Teraz hasło zna już czworo uszu. Czyje ono miało być?":
    "Now four ears have heard the password. Whose was it meant to be?",
  "„Powiem Ci tylko połowę”": "“I’ll only tell you half of it”",
  "„But pływa w…” Koleżanka już zgaduje resztę.":
    "“The shoe swims in…” Her friend is already guessing the rest.",
  // safe-photo
  "Palec Leny wisi nad „Wyślij”, a Albert chrapie. Co teraz?":
    "Lena’s finger is hovering over “Send”, and Albert is snoring. What now?",
  "Poczeka, aż Albert się obudzi": "Wait until Albert wakes up",
  "Albert otwiera oko, ogląda zdjęcie i zjada frytkę. O swoim zdjęciu decyduje on.":
    "Albert opens one eye, looks at the photo and eats the chip. It’s his photo, so he decides.",
  "Wyśle, bo Albert i tak śpi": "Send it, Albert’s asleep anyway",
  "Skoro śpi, nie może nic powiedzieć. Czyja to głowa i czyja frytka?":
    "If he’s asleep, he can’t say anything. Whose head is it, and whose chip?",
  "Wyśle tylko połowie klasy": "Send it to half the class only",
  "Połowa klasy pokaże je drugiej połowie jeszcze przed dzwonkiem.":
    "Half the class will have shown it to the other half before the bell goes.",
  "„No… może…” — mruczy Albert nad zdjęciem z frytką. Co to znaczy dla Leny?":
    "“Well… maybe…” mumbles Albert, looking at the photo with the chip. What does that mean for Lena?",
  "Że trzeba poczekać": "That she has to wait",
  "„Może” to nie „tak”. Zdjęcie nigdzie nie leci, a Albert myśli, aż mu burczy w brzuchu.":
    "“Maybe” isn’t “yes”. The photo isn’t going anywhere, and Albert is thinking so hard that his tummy rumbles.",
  "Że się zgadza": "That he agrees",
  "Powiedz na głos „tak”, a potem „no… może…”. Słychać różnicę?":
    "Say “yes” out loud, and then “well… maybe…”. Can you hear the difference?",
  "Że trzeba go namawiać": "That she should talk him round",
  "Namawiany gołąb zgodzi się w końcu dla świętego spokoju. Czy o to chodzi Lenie?":
    "A pigeon will say anything in the end to be left in peace. Is that what Lena wants?",
  "Albert mówi „tak”. Ale na zdjęciu widać też pasażerkę, która dłubie w nosie. Co zrobi Lena?":
    "Albert says “yes”. But the photo also shows a passenger picking her nose. What should Lena do?",
  "Przytnie zdjęcie do Alberta": "Crop the photo so it’s only Albert",
  "Ciach! Zostają dziób, frytka i dobry humor. Pasażerka o sławę nie prosiła.":
    "Snip! That leaves a beak, a chip and a good mood. The passenger never asked to be famous.",
  "Dorysuje pasażerce wąsy": "Draw a moustache on the passenger",
  "Wąsy nie pomogły, dalej widać, kto to jest.":
    "The moustache doesn’t help, you can still tell who it is.",
  "Podpisze: „Uwaga na panią z tyłu!”": "Write: “Look at the lady behind him!”",
  "Teraz wszyscy patrzą właśnie na nią. Czy ktoś pytał ją o zgodę?":
    "Now everyone is looking at her. Did anybody ask whether she minds?",
  // safe-share-location
  "Pod mapą jest napis: „Kropki widzą wszyscy gracze”. Kto może trafić do Mai?":
    "Under the map it says: “All players can see the dots”. Who could find Maja?",
  "Każdy, kto ma tę grę": "Anyone who has the game",
  "Nawet ktoś, kogo Maja nie zna. Dobrze, że pierwszy zapukał Albert.":
    "Even someone Maja doesn’t know. Lucky that Albert was the first to knock.",
  "Tylko jej przyjaciele": "Only her friends",
  "Przeczytaj napis jeszcze raz. Jest tam słowo „przyjaciele”?":
    "Read the words again. Does it say “friends”?",
  "Nikt, bo kropka jest mała": "Nobody, the dot is too small",
  "Mała, a Albert trafił za pierwszym razem.": "It’s small, and Albert got there first time.",
  "W tej grze układa się klocki. Kiedy gra ma wiedzieć, gdzie jest Maja?":
    "In this game, you stack blocks. When should it know where Maja is?",
  Nigdy: "Never",
  "Maja i mama wyłączają lokalizację. Kropka znika, a klocki układają się tak samo.":
    "Maja and her mum switch the location off. The dot is gone, and the blocks stack just as well.",
  Zawsze: "Always",
  "Kropka pójdzie za Mają do szkoły i na basen. Po co to klockom?":
    "The dot will follow Maja to school and to the pool. What good is that to the blocks?",
  "Tylko podczas gry": "Only while she’s playing",
  "Maja gra w swoim pokoju. Co pokaże wtedy kropka?":
    "Maja plays in her bedroom. What will the dot show then?",
  "Maja chce pokazać w sieci swój rysunek. Które zdjęcie nie zdradzi, gdzie mieszka?":
    "Maja wants to show her drawing online. Which photo won’t give away where she lives?",
  "Rysunek na stole": "The drawing on a table",
  "Stoły są wszędzie podobne. Albert zgaduje i ląduje u sąsiadów.":
    "Tables look much the same everywhere. Albert has a guess and lands at the neighbours’.",
  "Rysunek na furtce z numerem 12": "The drawing on a gate with a number 12",
  "Rysunek widać pięknie. Co jeszcze widać pięknie?":
    "You can see the drawing beautifully. What else can you see beautifully?",
  "Rysunek pod nazwą ulicy": "The drawing under a street sign",
  "Albert przeczytał i już leci.": "Albert has read it and is on his way.",
  // safe-app-permissions
  "Jest ciemno, a latarka czeka na dostęp do kontaktów. Co Bruno naciśnie?":
    "It’s dark, and the torch is waiting to see his contacts. What should Bruno tap?",
  "„Nie zezwalaj” i sprawdzi, czy świeci": "“Don’t allow”, and see if it shines",
  "Świeci! Lampa nie musi nikogo znać. Zgodę zawsze można dać później.":
    "It does! A light doesn’t need to know anybody. You can always say yes later.",
  "„Zezwól”, bo inaczej nie zaświeci": "“Allow”, or it won’t shine",
  "Skąd to wiadomo? Nikt jeszcze nie sprawdził.": "How do we know that? Nobody has tried yet.",
  "„Zezwól”, a potem skasuje kontakty": "“Allow”, and delete the contacts later",
  "Skopiowanie listy trwa sekundę. Kasowanie u siebie nic tu nie da.":
    "Copying the list takes a second. Deleting it on his own phone won’t help after that.",
  "W świetle latarki Sara czyta, o co proszą inne aplikacje. Która prośba ma sens?":
    "By torchlight, Sara reads what other apps are asking for. Which request makes sense?",
  "Mapa chce wiedzieć, gdzie jesteś": "The map wants to know where you are",
  "Bez tego nie powie, gdzie skręcić. Wystarczy jej zgoda „tylko podczas używania”.":
    "It can’t tell you where to turn without that. “Only while using the app” is enough for it.",
  "Kalkulator chce używać mikrofonu": "The calculator wants to use the microphone",
  "Do dodawania nie trzeba podsłuchiwać.": "You don’t have to eavesdrop to do sums.",
  "Tapeta z kotem chce czytać SMS-y": "The cat wallpaper wants to read your texts",
  "Kot na tapecie nie umie czytać. Ktoś inny owszem.":
    "A cat on a wallpaper can’t read. Somebody else can.",
  "Budzik chce oglądać zdjęcia": "The alarm clock wants to see your photos",
  "Budzik ma dzwonić o siódmej. Czego potrzebuje do tego poza zegarem?":
    "It’s supposed to ring at seven. What does it need for that, apart from a clock?",
  "Ulubiona gra Bruna od roku może używać mikrofonu, choć do niczego go nie potrzebuje. Co zrobi Bruno, żeby grać dalej?":
    "Bruno’s favourite game has been allowed to use the microphone for a year, though it doesn’t need it for anything. What can he do and still go on playing?",
  "Odbierze jej mikrofon w ustawieniach": "Switch its microphone off in the settings",
  "Gra działa jak dawniej, tylko już nie słucha. A na ulicy Baterii wraca światło.":
    "The game works as before, only it has stopped listening. And in Battery Street, the lights come back on.",
  "Będzie grać szeptem": "Play in a whisper",
  "Mikrofon słyszy też szept. Gdzie w telefonie zmienia się takie zgody?":
    "Microphones can hear whispers, too. Where on a phone do you change what apps may do?",
  "Usunie grę razem ze wszystkimi wynikami": "Delete the game and all his scores",
  "Mikrofon jest bezpieczny, ale grać nie ma w co. Da się zabrać tylko jedno?":
    "The microphone is safe, but there’s nothing left to play. Could he take away just one of the two?",
};
