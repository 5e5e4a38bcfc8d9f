/**
 * Maps Polish texts of the safety topics, story panel and stories to English. The Polish text
 * itself is the key, so a change to its wording, quotation marks or dashes needs the same change
 * here, or the entry no longer matches. `{p0}` holds the place of the character names that the
 * panel joins with commas, and has to stay in both languages. Under each mission id come the
 * opening scene, the takeaway, the question for home and the one for class. Details recur within a
 * story: the password “gruch” is “coo” in both the scene and the class question, so change them
 * together.
 */
export const english: Record<string, string> = {
  Phishing: "Phishing",
  "Wiadomości i strony, które podszywają się pod znane osoby lub serwisy, by wyłudzić hasło albo dane.":
    "Messages and websites that pretend to be people or services you know, to get at your password or details.",
  "Oszustwa w sieci": "Online scams",
  "Kody z SMS-ów, „darmowe” monety, nieuczciwe wymiany w grach i prośby o pieniądze.":
    "Codes from texts, “free” coins, unfair swaps in games and requests for money.",
  "Fałszywe reklamy": "Fake adverts",
  "Migające okienka „Wygrałeś!”, nierealne promocje i sklepy, które nie istnieją.":
    "Flashing “You’ve won!” windows, offers too good to be true and shops that don’t exist.",
  Hasła: "Passwords",
  "Jak tworzyć długie, unikalne hasła i chronić je przed innymi.":
    "How to make long, unique passwords and keep them to yourself.",
  Prywatność: "Privacy",
  "Zdjęcia, lokalizacja, dane osobowe i uprawnienia aplikacji.":
    "Photos, location, personal details and what apps are allowed to do.",
  Cyberprzemoc: "Cyberbullying",
  "Krzywdzące wiadomości, memy i wykluczanie — oraz jak wspierać innych i szukać pomocy.":
    "Hurtful messages, memes and leaving people out — and how to support others and find help.",
  Deepfake: "Deepfakes",
  "Podrobione nagrania, zdjęcia i głosy, które wyglądają lub brzmią prawdziwie.":
    "Faked videos, photos and voices that look or sound real.",
  "Treści z AI": "Made by AI",
  "Rozpoznawanie obrazów i tekstów, które mogła wygenerować sztuczna inteligencja.":
    "Spotting pictures and texts that artificial intelligence may have made.",
  "Fałszywe informacje": "Fake news",
  "Plotki, sensacyjne nagłówki i zrzuty ekranu bez źródła — jak je sprawdzać.":
    "Rumours, sensational headlines and screenshots without a source — and how to check them.",
  "Nieznajomi w sieci": "Strangers online",
  "Prośby o sekrety, zdjęcia lub spotkanie od osób poznanych w internecie.":
    "Requests for secrets, photos or a meeting from people you only know online.",
  "Higiena cyfrowa": "Healthy screen habits",
  "Przerwy od ekranu, sen, powiadomienia i własny plan dnia.":
    "Screen breaks, sleep, notifications and planning your own day.",
  "Odpowiedzialne AI": "Using AI responsibly",
  "Korzystanie z AI uczciwie: własne myślenie, sprawdzanie i zasady nauczyciela.":
    "Using AI honestly: thinking for yourself, checking, and keeping to your teacher’s rules.",

  "Historia z VirirIvedud": "A VirirIvedud story",
  "Bohaterowie: {p0}": "Who is in it: {p0}",
  Zapamiętaj: "Remember",

  // Who talks with whom
  "Porozmawiaj w domu": "Talk about it at home",
  "Pytanie do rozmowy z dzieckiem": "A question to talk over with your child",
  "Pytanie do rozmowy w klasie": "A question to talk over in class",

  // safe-prize
  "W CyberMieście gołąb Albert wygrał rower, choć nie brał udziału w konkursie. „Chcą tylko hasła” — mówi Zuzi i już przymierza kask.":
    "Albert the pigeon has won a bike in CyberCity, though he never entered a competition. “They only want my password,” he tells Zuzia, trying on a helmet.",
  "Za prawdziwą nagrodę nie płaci się hasłem, nawet jeśli rower ma dzwonek.":
    "You never pay for a real prize with a password, even if the bike has a bell.",
  "Jaka wygrana skusiłaby Cię tak, że trudno byłoby się zatrzymać? A jaka skusiłaby dorosłych?":
    "What prize would be so tempting that you’d find it hard to stop and think? And what would tempt the grown-ups?",
  "Jaka wiadomość o wygranej nabrałaby gołębia? Wymyślcie ją i poszukajcie w niej haczyka.":
    "What message about a prize would fool a pigeon? Make one up, then look for the catch in it.",

  // safe-password
  "Gołąb Albert ma wszędzie to samo hasło: „gruch”. „Zamówiłeś sto kilo grochu?” — pyta Olek, bo na placu Pikseli trąbi ciężarówka.":
    "Albert the pigeon uses the same password everywhere: “coo”. “Did you order a hundred kilos of peas?” asks Olek, as a lorry hoots in Pixel Square.",
  "Daj każdemu kontu własne, długie hasło, żeby jeden klucz nie otwierał wszystkich drzwi.":
    "Give every account its own long password, so that one key can’t open every door.",
  "Kto w domu ma najdłuższe hasło? Niczego nie zdradzajcie, porównajcie tylko liczbę znaków.":
    "Who has the longest password at home? Don’t give anything away, just compare the number of characters.",
  "Jak z czterech przypadkowych słów ułożyć hasło, które pamięta się lepiej niż „gruch”?":
    "How could you turn four random words into a password that’s easier to remember than “coo”?",

  // safe-photo
  "W tramwaju 404 gołąb Albert zasnął z frytką na głowie. Lena ma zdjęcie, które rozbawiłoby całą klasę, i palec tuż nad „Wyślij”.":
    "On tram 404, Albert the pigeon has nodded off with a chip on his head. Lena has a photo that would make the whole class laugh, and her finger is hovering over “Send”.",
  "Zdjęcie z kimś innym wysyłasz dopiero wtedy, gdy ta osoba je widziała i mówi „tak”.":
    "Only send a photo of someone else once they’ve seen it and said yes.",
  "Które zdjęcia z Tobą dorośli mogą pokazywać innym, a przy których mają najpierw zapytać?":
    "Which photos of you may the grown-ups show to other people, and when should they ask you first?",
  "Co zrobić, gdy zdjęcie już krąży po klasie, a osoba na nim wcale się nie śmieje?":
    "What can you do when a photo is already going round the class and the person in it isn’t laughing at all?",

  // safe-kindness
  "Po koncercie w parku Pod Anteną ktoś napisał, że Hania śpiewa jak czajnik. Iga i Tymek widzą pod spodem czternaście roześmianych buziek.":
    "After the concert in Aerial Park, somebody wrote that Hania sings like a kettle. Iga and Tymek can see fourteen laughing faces underneath.",
  "Osobie, z której się śmieją, napisz coś dobrego, a potem razem powiedzcie o tym dorosłemu.":
    "When people laugh at someone, send them a kind message, then tell a grown-up about it together.",
  "Czyje miłe słowa pamiętasz do dziś? Komu w tym tygodniu przydałyby się takie od Ciebie?":
    "Whose kind words do you still remember? Who could do with some from you this week?",
  "Co Iga i Tymek mogą napisać do Hani, żeby piętnasta wiadomość była inna niż tamte?":
    "What could Iga and Tymek write to Hania, so that message number fifteen is different from the rest?",

  // safe-deepfake
  "Na ekranie przy placu Pikseli dyrektorka odwołuje piątkowe lekcje. Wiktor już tańczy, a Amina patrzy, czy głos pasuje do ust.":
    "On the big screen in Pixel Square, the head teacher is cancelling Friday’s lessons. Wiktor is already dancing; Amina is checking whether the voice matches the lips.",
  "Im bardziej chcesz, żeby nagranie było prawdziwe, tym uważniej sprawdź, skąd pochodzi.":
    "The more you want a video to be true, the harder you should look at where it came from.",
  "W jakie nagranie uwierzylibyście od razu, bo bardzo byście chcieli? Gdzie można je sprawdzić?":
    "What video would you believe straight away, just because you’d love it to be true? Where could you check it?",
  "Jak w trzy minuty ustalić, czy dyrektorka naprawdę odwołała lekcje?":
    "How could you find out in three minutes whether the head teacher really has cancelled lessons?",

  // safe-ai
  "W bibliotece CyberMiasta Franek czyta referat od AI: gołębie zimują pod wodą. Albert mruga i pyta, gdzie jest jego maska z rurką.":
    "In CyberCity library, Franek is reading the talk that AI wrote for him: pigeons spend the winter under water. Albert blinks and asks where his snorkel is.",
  "AI myli się z wielką pewnością siebie, więc ważne rzeczy sprawdzaj w drugim źródle.":
    "AI can be wrong and sound completely sure, so check what matters somewhere else too.",
  "Zapytajcie AI o coś, na czym świetnie się znacie. Co trzeba po niej poprawić?":
    "Ask AI about something you know inside out. What would you have to put right?",
  "Jak znaleźć błąd w odpowiedzi AI, gdy dopiero poznajemy temat i wszystko brzmi mądrze?":
    "How do you spot a mistake in an AI answer when the topic is new to you and it all sounds clever?",

  // safe-break
  "Gołąb Albert usiadł na ratuszu CyberMiasta, żeby pograć minutkę. Słońce zaszło, wzeszło, a na jego głowie ktoś uwił sobie gniazdo.":
    "Albert the pigeon sat down on top of CyberCity town hall to play a game for just a minute. The sun set, the sun rose, and somebody has built a nest on his head.",
  "Umów się na koniec gry, zanim zaczniesz: łatwiej wtedy wstać i rozprostować skrzydła.":
    "Agree when a game will end before you start it: it’s easier to get up then and stretch your wings.",
  "Przy jakiej zabawie bez ekranu czas mija Wam najszybciej? Kiedy znów się w nią pobawicie?":
    "Which game without a screen makes time fly for all of you? When will you play it again?",
  "Co mogłoby przypominać o przerwie w grze: piosenka, minutnik, a może gruchanie?":
    "What could remind you to take a break from a game: a song, a timer, or maybe some cooing?",

  // safe-stranger-chat
  "W parku Pod Anteną Nela gra na tablecie. „Gdzie mieszkasz? To będzie nasz sekret” — pisze Panda7, a Albertowi wypadają trzy pióra.":
    "Nela is playing on her tablet in Aerial Park. “Where do you live? It’ll be our secret,” writes Panda7, and three of Albert’s feathers fall out.",
  "Gdy ktoś z internetu chce mieć z Tobą sekret, od razu opowiedz o tym dorosłemu.":
    "If someone online wants to share a secret with you, tell a grown-up straight away.",
  "Komu opowiesz, gdy ktoś w grze poprosi Cię o sekret? Wybierz dwie osoby, na wypadek gdyby jedna spała.":
    "Who will you tell if someone in a game asks you to keep a secret? Pick two people, in case one is asleep.",
  "Czym różni się niespodzianka na urodziny od sekretu, którego chce Panda7?":
    "How is a birthday surprise different from the secret that Panda7 wants?",

  // safe-fake-ad
  "Na przystanku tramwaju 404 tablet Kuby miga: „Jesteś milionowym gościem!”. Gołąb Albert też nim jest, trzeci raz od śniadania.":
    "At the stop for tram 404, Kuba’s tablet is flashing: “You are our millionth visitor!” So is Albert the pigeon, for the third time since breakfast.",
  "Gdy okienko miga i woła „kliknij”, nie klikaj, tylko pokaż je komuś dorosłemu.":
    "When a window flashes and shouts “click me”, don’t click: show it to a grown-up.",
  "Poszukajcie razem reklam w ulubionej grze. Po czym poznajecie, że to nie część zabawy?":
    "Look for adverts in a favourite game together. How can you tell that they aren’t part of the fun?",
  "Dlaczego reklamy migają i krzyczą? Jak wyglądałaby taka, która mówi szeptem?":
    "Why do adverts flash and shout? What would one look like that only whispered?",

  // safe-password-pet
  "Pies Klops uciekł na Most Kablowy i woła go już pół CyberMiasta. Pola robi się czerwona: „Klops” to przecież jej hasło!":
    "Klops the dog has run off to Cable Bridge, and half of CyberCity is calling him. Pola turns bright red: “Klops” is her password!",
  "Imię psa zna całe podwórko, więc na hasło wybierz coś, czego nikt nie zgadnie.":
    "Everyone on your street knows your dog’s name, so pick a password that nobody could guess.",
  "Ułóżcie najdziwniejsze zdanie, jakie da się zapamiętać. Czy byłoby z niego dobre hasło?":
    "Make up the strangest sentence that you could still remember. Would it make a good password?",
  "Co wie o nas pół klasy, na przykład jak wabi się pies? Czemu to słabe pomysły na hasło?":
    "What does half the class know about you, like the name of your dog? Why does that make a poor password?",

  // safe-screen-time
  "Tablet Stasia świeci w nocy pod kołdrą. Rano Zosia z domu naprzeciwko pyta, od kiedy w CyberMieście jest latarnia morska.":
    "Staś’s tablet glows under his duvet all night. In the morning, Zosia from across the road asks how long CyberCity has had a lighthouse.",
  "Tablet też idzie spać: najlepiej trochę przed Tobą i w innym pokoju.":
    "Tablets need their sleep too: a little before you do, and in another room.",
  "Gdzie w Waszym domu mogłyby nocować wszystkie telefony i tablety, te dorosłych też?":
    "Where at home could all the phones and tablets spend the night, the grown-ups’ ones too?",
  "Co pomaga Wam zasnąć, a po czym oczy wcale nie chcą się zamknąć?":
    "What helps you fall asleep, and what makes your eyes refuse to close?",

  // safe-game-coins
  "Strona obiecuje milion darmowych monet za hasło do gry. Gołąb Albert pcha już taczkę przez całe CyberMiasto, ale Bartek się waha.":
    "A website promises a million free coins in return for a game password. Albert the pigeon is already pushing a wheelbarrow across CyberCity, but Bartek isn’t so sure.",
  "Darmowe monety, za które oddajesz hasło, wcale nie są darmowe.":
    "Free coins that cost you your password aren’t free at all.",
  "Czy ktoś w grze obiecywał Ci coś za darmo? Co chciał dostać w zamian?":
    "Has anyone in a game ever promised you something for nothing? What did they want in return?",
  "Co Bartek straciłby razem z hasłem? Wyliczcie wszystko, co można mieć na koncie w grze.":
    "What would Bartek lose along with his password? List everything that a game account can hold.",

  // safe-share-location
  "Nowa gra rysuje na mapie CyberMiasta kropkę: tu jest Maja. Po chwili gołąb Albert puka w okno: „Trafiłem bez adresu!”":
    "A new game puts a dot on the map of CyberCity: Maja is here. A moment later, Albert the pigeon taps on her window: “I didn’t even need the address!”",
  "To, gdzie jesteś, niech widzą tylko osoby, które wybierzesz razem z dorosłym.":
    "Only share where you are with people you’ve picked together with a grown-up.",
  "Sprawdźcie razem, które aplikacje wiedzą, gdzie jesteście. Której z nich to potrzebne?":
    "Find out together which apps know where you are. Which of them really need to?",
  "Co zdradza zdjęcie zrobione przed domem, nawet gdy nikt nie podpisze go adresem?":
    "What does a photo taken outside your house give away, even if nobody writes the address under it?",

  // safe-group-chat
  "Na czacie drużyny Ola ogłosiła dzień żółtych skarpetek. Igor widzi, że tylko Danylo przyszedł w szarych, bo nikt go tam nie dodał.":
    "In the team’s chat, Ola announced Yellow Sock Day. Igor can see that only Danylo has come in grey ones, because nobody ever added him.",
  "Zanim napiszesz „hej, wszyscy!”, sprawdź, czy na czacie naprawdę są wszyscy.":
    "Before you write “Hi, everyone!”, check that everyone really is in the chat.",
  "Czy zdarzyło Ci się dowiedzieć o czymś na samym końcu? Co by Ci wtedy pomogło?":
    "Have you ever been the last to hear about something? What would have helped?",
  "Co Igor może zrobić jeszcze przed dzwonkiem, żeby Danylo nie był z tym sam?":
    "What can Igor do before the bell goes, so that Danylo isn’t left on his own with this?",

  // safe-ai-picture
  "Na zdjęciu od Julki Albert podnosi tramwaj 404 jednym skrzydłem. „Nie pamiętam tego dnia” — mówi, ale na wszelki wypadek pręży pierś.":
    "In Julka’s photo, Albert is lifting tram 404 with one wing. “I don’t remember that day,” he says, but he puffs out his chest just in case.",
  "Obrazek z komputera może wyglądać jak zdjęcie czegoś, co nigdy się nie wydarzyło.":
    "A picture made by a computer can look like a photo of something that never happened.",
  "Jaki wymyślony obrazek nabrałby całą Waszą rodzinę? Kto pierwszy by się zorientował?":
    "What made-up picture would fool your whole family? Who would be the first to see through it?",
  "O co zapytać, zanim uwierzymy w niezwykłe zdjęcie? Zacznijcie od tego, kto je zrobił.":
    "What should you ask before you believe an amazing photo? Start with who made it.",

  // safe-mail-link
  "„Kliknij albo stracisz skrzynkę!” — pisze do gołębia Alberta poczta CyberMiasta. Lena widzi w adresie „p0czta”, z zerem zamiast „o”.":
    "“Click or lose your mailbox!” writes the CyberCity post office to Albert the pigeon. Lena looks at the address: it says “p0st”, with a zero instead of an “o”.",
  "Gdy e-mail Cię pogania, nie klikaj w link, tylko wejdź na stronę tak jak zawsze.":
    "When an e-mail rushes you, don’t click its link: go to the website the way you always do.",
  "Poszukajcie w skrzynce dorosłego dziwnego e-maila. Co go zdradza, zanim cokolwiek się kliknie?":
    "Look for a strange e-mail in a grown-up’s inbox. What gives it away before anyone clicks anything?",
  "Dlaczego oszuści tak lubią słowo „natychmiast”? Co pośpiech robi z naszą głową?":
    "Why are scammers so fond of the word “immediately”? What does hurrying do to the way we think?",

  // safe-sms-code
  "W tramwaju 404 Lena dostaje wiadomość od Zosi: „Podaj mi szybko kod z SMS-a!”. Zosia siedzi obok i spokojnie je kanapkę.":
    "On tram 404, Lena gets a message from Zosia: “Quick, send me the code you’ve just been texted!” Zosia is sitting next to her, calmly eating a sandwich.",
  "Kod z SMS-a jest jak klucz do domu: nikomu go nie wysyłasz, nawet gdy prosi ktoś bliski.":
    "A code in a text is like your front-door key: never send it on, even if a friend asks.",
  "Znajomy prosi w wiadomości o coś dziwnego. Jak sprawdzicie, czy to na pewno on, bez odpisywania?":
    "A friend’s message asks for something odd. How could you make sure it’s really them without replying?",
  "Ktoś pisze z konta Zosi. Co ona i Lena powinny zrobić najpierw, a co zaraz potem?":
    "Someone is writing from Zosia’s account. What should she and Lena do first, and what comes next?",

  // safe-fake-news-school
  "Rano w szkolnej szatni widziano jeża, a w południe borsuka. O drugiej Filip ostrzega Ninę: po CyberMieście chodzi niedźwiedź!":
    "This morning a hedgehog was seen in the school cloakroom; by noon it was a badger. At two o’clock Filip warns Nina: there’s a bear loose in CyberCity!",
  "Zanim podasz plotkę dalej, znajdź kogoś, kto widział to na własne oczy.":
    "Before you pass a rumour on, find someone who saw it with their own eyes.",
  "Jaka plotka krążyła po szkole, gdy dorośli z Twojego domu byli dziećmi? Ile było w niej prawdy?":
    "What rumour went round school when the grown-ups at home were children? How much of it was true?",
  "W którym miejscu jeż zamienił się w niedźwiedzia? Odegrajcie tę plotkę krok po kroku.":
    "At what point did the hedgehog turn into a bear? Act the rumour out, step by step.",

  // safe-fake-shop
  "Buty za 29 zł, ale tylko przez cztery minuty! Marcel pędzi przez CyberMiasto po kartę taty, a Kornelia odświeża stronę: znów cztery.":
    "Trainers for 29 zł, but only for the next four minutes! Marcel races across CyberCity to get his dad’s card, while Kornelia reloads the page: four minutes again.",
  "Gdy sklep odlicza minuty, poświęć kilka z nich na sprawdzenie, kto w nim sprzedaje.":
    "When a shop counts down the minutes, spend a few of them finding out who runs it.",
  "Jak dorośli w domu sprawdzają nowy sklep, zanim zapłacą? Czy kiedyś dali się nabrać?":
    "How do the grown-ups at home check a new shop before they pay? Have they ever been caught out?",
  "Czego szukać na stronie nieznanego sklepu, zanim ktokolwiek kliknie „Kup teraz”?":
    "What should you look for on an unknown shop’s website before anyone clicks “Buy now”?",

  // safe-app-permissions
  "Na ulicy Baterii gaśnie światło, a latarka w telefonie Bruna żąda dostępu do kontaktów. „Szuka kolegów?” — pyta po ciemku Sara.":
    "The lights go out in Battery Street, and the torch app on Bruno’s phone demands to see his contacts. “Is it looking for friends?” asks Sara in the dark.",
  "Aplikacja dostaje od Ciebie tylko to, bez czego nie może działać.":
    "Only give an app what it can’t work without.",
  "Zajrzyjcie do uprawnień trzech aplikacji w telefonie. Która chce wiedzieć za dużo?":
    "Look at what three apps on a phone are allowed to do. Which one wants to know too much?",
  "Po co latarce lista kontaktów? Kto mógłby na niej zarobić i w jaki sposób?":
    "Why would a torch need a list of contacts? Who could make money from it, and how?",

  // safe-stranger-meet
  "Po miesiącu pisania Nova13 chce spotkać się z Tosią na Moście Kablowym. „Przyjdź sama” — czyta na głos Adam i przestaje się uśmiechać.":
    "After a month of messages, Nova13 wants to meet Tosia on Cable Bridge. “Come on your own,” Adam reads aloud, and he stops smiling.",
  "„Przyjdź bez nikogo” to znak, by nie iść wcale i od razu pokazać rozmowę dorosłemu.":
    "“Come on your own” is a sign not to go at all, and to show the chat to a grown-up straight away.",
  "Co ułatwiłoby Ci pokazanie w domu takiej rozmowy, nawet gdyby trwała w tajemnicy od miesiąca?":
    "What would make it easier to show a chat like that at home, even if it had been secret for a month?",
  "Co Adam może powiedzieć Tosi, żeby nie poczuła się głupio i żeby nie poszła?":
    "What can Adam say to Tosia, so that she doesn’t feel silly and doesn’t go?",

  // safe-ai-text
  "Najlepsza lodziarnia w CyberMieście ma pięćset zachwyconych recenzji. Leon i Miłka stoją pod jej adresem, a tam jest pralnia.":
    "The best ice-cream parlour in CyberCity has five hundred glowing reviews. Leon and Miłka are standing at its address, and it’s a launderette.",
  "Gładkie zdania AI pisze w sekundę, więc szukaj faktów, które da się sprawdzić.":
    "AI turns out smooth sentences in a second, so look for facts that you can check.",
  "Przeczytajcie razem opinie o znanym Wam miejscu. Które napisał ktoś, kto tam był?":
    "Read some reviews of a place you all know. Which ones were written by someone who has been there?",
  "Czym recenzja kogoś, kto jadł te lody, różni się od wymyślonej? Napiszcie po jednej.":
    "How does a review by someone who ate the ice cream differ from a made-up one? Write one of each.",

  // safe-hurtful-meme
  "Zdjęcie Gabrysi, która kicha na apelu, krąży po CyberMieście z dziewięcioma podpisami. Maks śle je Oskarowi: „Dodaj dziesiąty!”":
    "A picture of Gabrysia sneezing in assembly is going round CyberCity with nine different captions. Maks sends it to Oskar: “Make it ten!”",
  "Każdego mema można zatrzymać: nie podawaj go dalej i pokaż go komuś dorosłemu.":
    "Any meme can be stopped: don’t pass it on, and show it to a grown-up.",
  "Kiedy żart z Ciebie bawił także Ciebie, a kiedy już nie? Na czym polegała różnica?":
    "When was a joke about you funny for you too, and when wasn’t it? What made the difference?",
  "Co Oskar może odpisać Maksowi w pięciu słowach? Która odpowiedź podziałałaby u Was?":
    "What could Oskar write back to Maks in five words? Which answer would work in your class?",

  // safe-headline
  "„Lekcje szkodzą!” — krzyczy gazeta CyberMiasta i Tymon śle to klasie. Róża czyta do końca: chodzi o lekcje gry na tubie po północy.":
    "“Lessons are bad for you!” screams the CyberCity paper, and Tymon sends it to the whole class. Róża reads to the end: it’s about tuba lessons after midnight.",
  "Zanim wyślesz nagłówek, przeczytaj artykuł i sprawdź, czy potwierdza to ktoś jeszcze.":
    "Before you share a headline, read the article and check whether anyone else confirms it.",
  "Jaki nagłówek ostatnio Was zdenerwował? Ile z niego zostało po przeczytaniu całości?":
    "Which headline annoyed you lately? How much of it was left once you’d read the whole story?",
  "Ułóżcie krzykliwy nagłówek o zwykłym dniu w szkole. Co trzeba było przemilczeć?":
    "Write a screaming headline about an ordinary day at school. What did you have to leave out?",

  // safe-voice-clone
  "W telefonie babci Jadzi płacze Szymon i prosi o pieniądze. Tymczasem w jej kuchni przy ulicy Baterii Szymon smaży naleśniki.":
    "On Granny Jadzia’s phone, Szymon is crying and asking for money. Meanwhile, in her kitchen in Battery Street, Szymon is making pancakes.",
  "Głos można podrobić, więc rozłącz się i zadzwoń na numer, który masz od dawna.":
    "A voice can be faked, so hang up and ring the number you’ve always had.",
  "O co zapytacie, gdy zadzwoni ktoś, kto brzmi jak jedno z Was? Niech odpowiedzi nie ma w sieci.":
    "What will you ask if a caller sounds just like one of you? Choose something that nobody could find online.",
  "Skąd oszust bierze próbkę głosu? Które Wasze nagrania może dziś usłyszeć każdy?":
    "Where do scammers get a sample of a voice? Which recordings of you could anyone listen to today?",

  // safe-ai-homework
  "W szkole w CyberMieście Eryk, Łucja i Kamil oddają wypracowania od AI. W każdym ta sama babcia łowi na wakacjach tego samego suma.":
    "At school in CyberCity, Eryk, Łucja and Kamil hand in essays written by AI. In all three, the same granny spends her holiday catching the same catfish.",
  "Jeśli nauczyciel się zgadza, niech AI podpowiada, ale o swojej babci napisz po swojemu.":
    "If your teacher agrees, let AI give you ideas, but write about your granny in your own words.",
  "Przy której pracy domowej AI mogłaby Ci pomóc, a która bez Ciebie nie miałaby sensu?":
    "Which piece of homework could AI help you with, and which would be pointless without you?",
  "Jakie zasady dla AI w pracach domowych są uczciwe? Co wolno, a o czym trzeba powiedzieć?":
    "What would be fair rules for AI in homework? What’s allowed, and what do you have to own up to?",
};
