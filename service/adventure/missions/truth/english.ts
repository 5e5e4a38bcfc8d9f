/**
 * Maps the Polish text of the missions in missions.ts to English, with the whole Polish sentence
 * serving as the key. The prompts, the answers and the replies to them sit in one flat table,
 * grouped by mission id and in playing order, while mission titles, skills and descriptions have
 * no entry. A key has to match its source character for character, including „ ” quotes, dashes
 * and final punctuation, so editing a Polish sentence means editing its key too. The
 * Record<string, string> type accepts any key, so the compiler won't report a mismatch. Identical
 * Polish text in two missions would share one translation.
 */
export const english: Record<string, string> = {
  // safe-deepfake
  "Amina ogląda film klatka po klatce. Co najmocniej zdradza, że ktoś go podrobił?":
    "Amina watches the video frame by frame. What is the strongest sign that it’s a fake?",
  "Mówi „p”, a usta ma szeroko otwarte": "She says “p” with her mouth wide open",
  "Spróbuj powiedzieć „p” bez zamykania ust! Lepsze podróbki nie robią tego błędu, więc Amina szuka dalej.":
    "Try saying “p” without closing your lips! Better fakes don’t make that mistake, so Amina keeps looking.",
  "Dyrektorka ma całkiem nową fryzurę": "The head teacher has a brand-new haircut",
  "Fryzjer działa też w CyberMieście. Szukaj czegoś, czego człowiek nie potrafi.":
    "CyberCity has a hairdresser. Look for something that no human can do.",
  "Obraz jest trochę nieostry i drży": "The picture is a bit blurred and shaky",
  "Prawdziwe filmy z wakacji też bywają nieostre. Przyjrzyj się temu, jak dyrektorka mówi.":
    "So are real holiday videos. Look closely at how the head teacher speaks.",
  "„Ten film jest na trzech kontach!” — woła Wiktor. Każde podpisuje go: „Z ekranu na placu”. Ile to źródeł?":
    "“This video is on three accounts!” shouts Wiktor. They all say: “From the screen in the square”. How many sources is that?",
  "Jedno, skopiowane trzy razy": "One, copied three times",
  "Kopie niczego nie potwierdzają. Amina dzwoni do kogoś, kto wie to skądinąd: do sekretariatu.":
    "Copies don’t confirm anything. Amina rings someone who knows without the video: the school office.",
  "Trzy, więc to prawda": "Three, so it’s true",
  "Skąd te trzy konta wzięły film?": "Where did those three accounts get the video?",
  "Żadne, bo internet zawsze kłamie": "None, the internet always lies",
  "Strona szkoły też jest w internecie. Zobacz lepiej, skąd pochodzi każda kopia.":
    "The school’s website is on the internet too. Find out where each copy came from.",
  "Sekretariat mówi: w piątek są lekcje. Wiktor wysłał już film siedmiu osobom. Co im teraz napisze?":
    "The school office says: there are lessons on Friday. Wiktor has already sent the video to seven people. What should he write to them now?",
  "„To podróbka. Lekcje są, wiem ze szkoły”": "“It’s a fake. School’s on, I’ve asked the office”",
  "Krótko, jasno i ze źródłem. W piątek Wiktor tańczy na WF-ie.":
    "Short, clear, and with a source. On Friday, Wiktor does his dancing in PE.",
  "Nic, w piątek sami zobaczą": "Nothing, they’ll find out on Friday",
  "W piątek siedem osób będzie spać, a szkoła będzie pełna.":
    "On Friday seven people will be asleep, and the school will be full.",
  "„Podobno coś z tym filmem jest nie tak…”":
    "“Apparently there’s something odd about that video…”",
  "„Podobno” i „coś” brzmią jak następna plotka. Co Wiktor wie na pewno?":
    "“Apparently” and “something” sound like the next rumour. What does Wiktor know for sure?",
  // safe-voice-clone
  "Babcia patrzy na Szymona z patelnią. Co powie głos, żeby oszustwo się nie wydało?":
    "Granny looks at Szymon and his frying pan. What will the voice say so as not to be found out?",
  "„Nie rozłączaj się i nikomu nie mów!”": "“Don’t hang up, and don’t tell anyone!”",
  "Póki babcia słucha, nie zadzwoni do prawdziwego wnuka. Po pośpiechu i tajemnicy poznasz takie rozmowy.":
    "As long as Granny is listening, she can’t ring her real grandson. Hurry and secrecy give such calls away.",
  "„Oddzwoń do mnie, babciu”": "“Ring me back, Granny”",
  "Wtedy telefon zadzwoniłby tuż obok patelni. Czy oszust tego chce?":
    "Then a phone would ring right next to the frying pan. Is that what the scammer wants?",
  "„Co tak pachnie u Ciebie w kuchni?”": "“What’s that lovely smell in your kitchen?”",
  "Naleśniki. Ale oszustowi zależy na czasie, a nie na przepisie.":
    "Pancakes. But the scammer is after a quick result, not a recipe.",
  "Babcia chce sprawdzić głos jednym pytaniem. Które wybierze?":
    "Granny wants to test the voice with one question. Which one should she pick?",
  "„Co wczoraj przypaliliśmy?”": "“What did we burn yesterday?”",
  "W słuchawce cisza. „Szarlotkę” — szepcze Szymon. Tego nie ma w żadnej sieci.":
    "Silence on the line. “The apple pie,” whispers Szymon. That isn’t online anywhere.",
  "„Jak masz na imię?”": "“What’s your name?”",
  "Od tego zaczął rozmowę. Poszukaj czegoś trudniejszego.":
    "That’s how the call began. Look for something harder.",
  "„Do której szkoły chodzisz?”": "“Which school do you go to?”",
  "Nazwa szkoły jest w sieci, pod zdjęciem z apelu.":
    "The school’s name is online, under a photo of assembly.",
  "Oszust się rozłączył i nie dostał ani złotówki. Co jeszcze zrobią babcia i Szymon?":
    "The scammer has hung up without a single złoty. What else should Granny and Szymon do?",
  "Powiedzą policji i sąsiadkom": "Tell the police and the neighbours",
  "Oszust ma długą listę numerów. Sąsiadki dowiadują się przy naleśnikach, zanim zadzwoni do nich.":
    "Scammers have a long list of numbers. The neighbours hear about it over pancakes, before their own phones ring.",
  "Oddzwonią i powiedzą mu parę słów": "Ring back and give him a piece of their mind",
  "Oszust dowie się z nich, że numer działa i ktoś chętnie odbiera.":
    "All he’ll learn is that the number works and someone likes to chat.",
  "Nic, bo się nie udało": "Nothing, it didn’t work",
  "U babci nie. A u następnej osoby na jego liście?":
    "It didn’t work on Granny. What about the next person on his list?",
  // safe-ai-picture
  "„Ten obrazek zrobił komputer” — mówi Julka. Po czym to widać?":
    "“A computer made this picture,” says Julka. How can you tell?",
  "Albert ma trzy nogi": "Albert has three legs",
  "Albert liczy swoje nogi. Dwie! Komputer czasem myli się przy nogach i palcach.":
    "Albert counts his legs. Two! Computers sometimes get legs and fingers wrong.",
  "Tramwaj ma numer 404": "The tram is number 404",
  "Taki numer ma naprawdę. Przyjrzyj się gołębiowi.":
    "That really is its number. Have a good look at the pigeon.",
  "Świeci słońce": "The sun is shining",
  "Na prawdziwych zdjęciach też świeci. Spróbuj coś policzyć.":
    "It shines in real photos too. Try counting something.",
  "Na drugim obrazku wszystko się zgadza. Kto powie, czy Albert naprawdę podniósł tramwaj?":
    "In a second picture, everything looks right. Who can say whether Albert really lifted the tram?",
  "Motorniczy tramwaju 404": "The driver of tram 404",
  "„Cały dzień stał na szynach” — śmieje się. Był tam i widział.":
    "“It was on its rails all day,” he laughs. He was there and saw it.",
  Albert: "Albert",
  "„Chyba tak…” — mówi i pręży pierś. Znajdź kogoś, kto nie wierzy we wszystko.":
    "“I think so…” he says, puffing out his chest. Find somebody who doesn’t believe everything.",
  "Kolega, któremu obrazek się podoba": "A friend who likes the picture",
  "Ładny nie znaczy prawdziwy. Kto był wtedy przy tramwaju?":
    "Nice doesn’t mean true. Who was with the tram at the time?",
  "Julka wiesza obrazek w klasie. Co napisze pod spodem, żeby nikogo nie nabrać?":
    "Julka is putting the picture up in class. What should she write under it so that nobody is fooled?",
  "„To obrazek z komputera”": "“A computer made this picture”",
  "Wszyscy się śmieją i nikt nie jest nabrany. Albert rozdaje autografy.":
    "Everyone’s laughing, and nobody’s been fooled. Albert is signing autographs.",
  "„Nowy rekord świata!”": "“A new world record!”",
  "Troje dzieci chce już trenować z Albertem. O czym nie wiedzą?":
    "Three children already want to train with Albert. What don’t they know?",
  "„Zdjęcie z wczorajszego dnia”": "“A photo from yesterday”",
  "Wczoraj Albert cały dzień spał. I czy to na pewno zdjęcie?":
    "Yesterday Albert slept all day. And is it really a photo?",
  // safe-ai-text
  "Jedną z tych recenzji napisał ktoś, kto naprawdę był pod tym adresem. Którą?":
    "One of these reviews was written by somebody who has really been to this address. Which one?",
  "„Pralka nr 3 zjadła mi skarpetkę”": "“Machine number 3 ate my sock”",
  "Konkret, który można sprawdzić na miejscu. Miłka zagląda do trójki: skarpetka wciąż tam jest.":
    "A detail that you can check on the spot. Miłka looks inside number three: the sock is still there.",
  "„Magiczne miejsce dla całej rodziny!”": "“A magical place for the whole family!”",
  "Pasuje do lodów, zamku i myjni samochodowej. Szukaj czegoś, co pasuje tylko tutaj.":
    "That would do for ice cream, a castle or a car wash. Look for something that only fits here.",
  "„Niezapomniana podróż smaków!”": "“An unforgettable journey of flavours!”",
  "Jakich smaków? Kto jadł, ten zwykle pamięta chociaż jeden.":
    "Which flavours? People who ate there would remember at least one.",
  "„Obsługa na najwyższym poziomie!”": "“First-class service!”",
  "Czyja obsługa i co zrobiła? Stoisz przed pralnią, w której nikogo nie ma.":
    "Whose service, and what did they do? You’re standing outside a launderette with nobody in it.",
  "Jednej nocy, między 2:00 a 3:00, przyszło 480 recenzji. Co wylicza z tego Leon?":
    "480 reviews came in on a single night, between 2 and 3 a.m. What does Leon work out from that?",
  "8 na minutę: to raczej program": "8 a minute: more like a program",
  "480 : 60 = 8. Ludzie nie piszą co kilka sekund w środku nocy, zwłaszcza o lodach.":
    "480 ÷ 60 = 8. People don’t write every few seconds in the middle of the night, least of all about ice cream.",
  "8 na godzinę: to spokojni goście": "8 an hour: a few quiet customers",
  "Wszystkie przyszły w jedną godzinę. Podziel je na minuty.":
    "They all came within one hour. Split them up into minutes.",
  "80 na minutę: lody były za darmo": "80 a minute: the ice cream was free",
  "Przez godzinę dałoby to 4800 recenzji. Policz jeszcze raz.":
    "In an hour, that would make 4800 reviews. Work it out again.",
  "Leon i Miłka zgłaszają serwisowi z recenzjami lodziarnię, której nie ma. Co go przekona?":
    "Leon and Miłka tell the review site about the ice-cream parlour that isn’t there. What will convince it?",
  "Zdjęcie pralni i godziny recenzji": "A photo of the launderette and the times",
  "To fakty, które serwis sprawdzi sam. Lodziarnia znika, a oni idą tam, gdzie naprawdę stoi kolejka.":
    "Those are facts that the site can check for itself. The parlour disappears, and the two of them go where there’s a real queue.",
  "„To wszystko jest jakieś dziwne”": "“It’s all a bit odd”",
  "Jest. Ale co dokładnie i jak to sprawdzić?":
    "It is. But what exactly, and how could anybody check?",
  "Sto ich własnych recenzji z jedną gwiazdką": "A hundred of their own one-star reviews",
  "Wtedy zmyślonych recenzji będzie już sześćset.": "Then there’ll be six hundred made-up reviews.",
  // safe-fake-news-school
  "Nina pyta wszystkich, skąd to wiedzą. Czyja odpowiedź jest najwięcej warta?":
    "Nina asks everyone how they know. Whose answer is worth the most?",
  "„Widziałem jeża przy kaloszach”": "“I saw a hedgehog by the wellies”",
  "Woźny był w szatni i patrzył. Reszta powtarza, co usłyszała.":
    "The caretaker was in the cloakroom and looked. The rest are repeating what they’ve heard.",
  "„Cała szkoła od rana o tym mówi”": "“The whole school’s been talking about it”",
  "Cała szkoła usłyszała to od całej szkoły. Kto był w szatni?":
    "The whole school heard it from the whole school. Who was in the cloakroom?",
  "„Podobno było wielkie”": "“Apparently it was huge”",
  "„Podobno” znaczy: sam tego nie widziałem.": "“Apparently” means: I didn’t see it myself.",
  "Na czat trafia zdjęcie „Niedźwiedź w naszej szatni!”. Na co Nina spojrzy najpierw?":
    "A photo turns up in the chat: “A bear in our cloakroom!” What should Nina look at first?",
  "Na miejsce za niedźwiedziem": "The place behind the bear",
  "Rosną tam świerki, a w szatni rosną tylko kurtki. Zdjęcie jest prawdziwe, ale z lasu.":
    "There are fir trees growing there, and nothing but coats in the cloakroom. It’s a real photo, but from a forest.",
  "Na jego zęby": "Its teeth",
  "Zęby są prawdziwe. A miejsce?": "The teeth are real. Is the place?",
  "Na liczbę serduszek pod zdjęciem": "The number of hearts under the photo",
  "Serduszka mówią, że zdjęcie się podoba. Nie mówią, gdzie je zrobiono.":
    "Hearts say that people like a photo. They don’t say where it was taken.",
  "Filip chce zatrzymać plotkę o niedźwiedziu. Co napisze klasie?":
    "Filip wants to stop the rumour about the bear. What should he write to the class?",
  "„To był jeż. Widział go woźny”": "“It was a hedgehog. The caretaker saw it”",
  "Prawda i świadek w jednej linijce. Jeż prosi, żeby nie robić mu zdjęć.":
    "The truth and a witness, all in one line. The hedgehog would rather not have its picture taken.",
  "„Nie ma żadnego niedźwiedzia!!!”": "“There is NO bear!!!”",
  "Kto nie słyszał plotki, zaczyna się bać dopiero teraz. Co naprawdę było w szatni?":
    "Those who’d missed the rumour are only getting scared now. What was really in the cloakroom?",
  "„Ciekawe, kto to wymyślił”": "“I wonder who made that up”",
  "Klasa szuka winnego, a niedźwiedź dalej grasuje.":
    "The class is hunting for the culprit, and the bear is still on the loose.",
  // safe-headline
  "Gazeta zapytała 12 osób, które mieszkają nad salą prób. Czego się dowiedziała?":
    "The paper had asked 12 people who live above a rehearsal room. What did it find out?",
  "Że tuba nocą przeszkadza sąsiadom": "That a tuba at night disturbs the neighbours",
  "Tyle i nic więcej. Dwanaście osób znad jednej sali nie mówi za całe miasto.":
    "That, and nothing more. Twelve people above one room don’t speak for the whole city.",
  "Że lekcje szkodzą uczniom": "That lessons are bad for pupils",
  "Czy ktoś pytał uczniów?": "Did anybody ask the pupils?",
  "Że gra na tubie szkodzi zdrowiu": "That playing the tuba is bad for your health",
  "Pytano sąsiadów, a nie tubistów. Co dokucza komuś, kto chce spać?":
    "It was neighbours who were asked, not tuba players. What bothers people who want to sleep?",
  "Tymon układa lepszy nagłówek: prawdziwy, a jednak ciekawy. Który to?":
    "Tymon is writing a better headline: true, but still interesting. Which one is it?",
  "„Tuba po północy budzi sąsiadów”": "“Midnight tuba wakes the neighbours”",
  "Jest bohater, pora i kłopot, a wszystko się zgadza. Róża i tak chce czytać dalej.":
    "There’s a hero, a time and a problem, and it’s all correct. Róża wants to read on anyway.",
  "„Nie uwierzysz, co robi ta tuba!”": "“You won’t believe what this tuba does!”",
  "Ciekawość jest, wiadomości brak. O czym jest artykuł?":
    "It makes you curious, but there’s no news in it. What is the article about?",
  "„Muzyka odbiera miastu sen”": "“Music robs the city of its sleep”",
  "Cała muzyka i całe miasto? Porównaj to z artykułem.":
    "All music, and the whole city? Compare that with the article.",
  "Dlaczego gazeta wolała jednak „Lekcje szkodzą!”?":
    "So why did the paper prefer “Lessons are bad for you!”?",
  "Bo na kliknięciach się zarabia": "Because clicks make money",
  "Im więcej kliknięć, tym więcej pieniędzy z reklam. Tymon dopisuje klasie: „Przeczytałem całość, chodzi o tubę”.":
    "The more clicks, the more money from adverts. Tymon adds for the class: “I’ve read all of it now, it’s about a tuba.”",
  "Bo prawda by się nie zmieściła": "Because the truth wouldn’t fit",
  "„Tuba budzi sąsiadów” ma tylko trzy słowa. Co daje gazecie krzyk?":
    "“Tuba wakes neighbours” is only three words long. What does the paper gain by screaming?",
  "Bo redaktor nie znosi szkoły": "Because the editor can’t stand school",
  "Tak samo krzyczą nagłówki o pogodzie. Co łączy je wszystkie?":
    "Headlines about the weather scream just as loudly. What do they all have in common?",
};
