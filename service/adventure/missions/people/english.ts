/**
 * Maps Polish text to English, using the whole Polish sentence as the key. The keys match the
 * prompts, answers and replies of the people missions character for character, including „ ”
 * quotes and dashes, so rewording a Polish string there means changing its key here too, or a
 * lookup gives undefined although the type promises a string. Entries follow mission order under a
 * comment with the mission id, each answer followed by its reply, but lookup ignores that order.
 * The answers 39, 9 and 27 have no entry, being the same in both languages. A sentence used twice
 * would share one translation, since a key can appear only once.
 */
export const english: Record<string, string> = {
  // safe-kindness
  "Tymek chce odpisać: „A Ty śpiewasz jak odkurzacz!”. Co się wtedy najpewniej stanie?":
    "Tymek wants to write back: “And you sing like a vacuum cleaner!” What will most likely happen then?",
  "Zacznie się kłótnia": "A row will start",
  "Byłoby zaraz trzydzieści wiadomości i ani jednej dla Hani. Tymek kasuje odkurzacz.":
    "There’d soon be thirty messages, and not one for Hania. Tymek deletes the vacuum cleaner.",
  "Autor przeprosi Hanię": "The writer will say sorry to Hania",
  "Czy odkurzacz brzmi jak zaproszenie do przeprosin?":
    "Does “vacuum cleaner” sound like an invitation to say sorry?",
  "Buźki przestaną się śmiać": "The faces will stop laughing",
  "Buźki lubią, gdy coś się dzieje. Przyjdą następne.":
    "Those faces love it when there’s something going on. More will turn up.",
  "Iga pisze do Hani. Po której wiadomości Hani zrobi się lżej?":
    "Iga is writing to Hania. Which message will make Hania feel better?",
  "„Świetny refren! Idziemy jutro razem?”": "“Great chorus! Shall we walk in together tomorrow?”",
  "Hania wie już, że ktoś słuchał i że jutro nie wejdzie do szkoły sama.":
    "Now Hania knows that somebody listened, and that she won’t walk into school alone tomorrow.",
  "„Widziałaś, co o Tobie piszą?!”": "“Have you seen what they’re saying about you?!”",
  "Widziała. Teraz przeczyta to jeszcze raz.": "She has. Now she’ll read it all over again.",
  "„Nie przesadzaj, przecież to tylko żart”": "“Don’t make such a fuss, it’s only a joke”",
  "Hani jest przykro, a teraz jeszcze głupio, że jej przykro. Co Iga myśli o piosence?":
    "Hania feels sad, and now she feels silly for being sad. What does Iga think of the song?",
  "Rano buziek jest już dwadzieścia. „Nie mówcie nikomu” — prosi Hania. Co odpowiedzą Iga i Tymek?":
    "By morning there are twenty faces. “Don’t tell anyone,” begs Hania. What should Iga and Tymek say?",
  "„Pójdziemy do pani razem z Tobą”": "“We’ll go to our teacher with you”",
  "We troje łatwiej zapukać. Pani rozmawia z autorem, a wpis znika razem z buźkami.":
    "It’s easier to knock when there are three of you. The teacher talks to the writer, and the post is gone, faces and all.",
  "„Dobrze, nikomu nie powiemy”": "“All right, we won’t tell anyone”",
  "Chcą dotrzymać słowa i to miłe. Ale kto zatrzyma buźkę numer dwadzieścia jeden?":
    "They want to keep their word, and that’s kind. But who will stop face number twenty-one?",
  "„Zapytamy całą klasę, kto to napisał”": "“We’ll ask the whole class who wrote it”",
  "Wtedy o wpisie dowiedzą się też ci, którzy go nie widzieli.":
    "Then those who never saw the post will hear about it, too.",
  // safe-group-chat
  "Danylo chowa stopy pod ławkę. Co powie mu Igor?":
    "Danylo is hiding his feet under the bench. What should Igor tell him?",
  "„Nie było Cię na czacie. Przepraszam!”": "“You weren’t in the chat. I’m sorry!”",
  "Danylo już się bał, że zrobił coś źle. A to nie on się pomylił.":
    "Danylo was afraid he’d done something wrong. But it wasn’t his mistake.",
  "„Wszyscy o tym wiedzieli, tylko nie Ty!”": "“Everyone knew about it except you!”",
  "Stopy chowają się jeszcze głębiej. Co Danylo chciałby usłyszeć?":
    "The feet hide even further back. What would Danylo like to hear?",
  "„Nie patrz na skarpetki!”": "“Don’t look at your socks!”",
  "Teraz Danylo patrzy tylko na skarpetki. Nadal nie wie, co się stało.":
    "Now Danylo looks at nothing but his socks. He still doesn’t know what happened.",
  "Igor ma dwie żółte skarpetki, a Danylo dwie szare. Chcą wyglądać tak samo. Co zrobią?":
    "Igor has two yellow socks, and Danylo has two grey ones. They want to look the same. What should they do?",
  "Zamienią się jedną skarpetką": "Swap one sock",
  "Każdy ma jedną żółtą i jedną szarą. Ola też szuka kogoś na zamianę!":
    "Each has one yellow sock and one grey. Now Ola is looking for someone to swap with!",
  "Zamienią się dwiema skarpetkami": "Swap two socks",
  "Teraz Igor jest w szarych, a Danylo w żółtych. Blisko!":
    "Now Igor’s in grey and Danylo’s in yellow. So close!",
  "Zdejmą po jednej skarpetce": "Take off one sock each",
  "Skaczą na jednej nodze: Igor na żółtej, Danylo na szarej.":
    "They’re hopping on one leg: Igor on a yellow one, Danylo on a grey one.",
  "Jutro dzień kapeluszy. Jak Ola sprawdzi, czy na czacie jest cała drużyna?":
    "Tomorrow is Hat Day. How can Ola check that the whole team is in the chat?",
  "Porówna czat z listą drużyny": "Compare the chat with the team list",
  "Na liście jest 14 osób, na czacie 13. Jedno kliknięcie i są wszyscy.":
    "There are 14 names on the list and 13 in the chat. One click, and everyone’s there.",
  "Napisze WIELKIMI LITERAMI": "Write in CAPITAL LETTERS",
  "Zobaczą je ci, którzy już tam są. A reszta?":
    "Those who are already there will see them. What about the rest?",
  "Zapyta na czacie, kogo brakuje": "Ask in the chat who’s missing",
  "Ten, kogo brakuje, nie odpowie.": "Whoever’s missing won’t answer.",
  // safe-hurtful-meme
  "Gdyby Oskar posłał mema 3 osobom, każda z nich 3 nowym, a te znów po 3, ile osób by go dostało?":
    "If Oskar sent it to 3 people, each of them to 3 new ones, and each of those to 3 more, how many would get it?",
  "3 + 9 + 27 = 39. Oskar nie wysyła nic i 39 osób ma dziś coś lepszego do roboty.":
    "3 + 9 + 27 = 39. Oskar sends nothing, and 39 people have something better to do today.",
  "Tyle osób dostałoby go w drugiej turze. A w pozostałych?":
    "That’s how many would get it in the second round. What about the others?",
  "To sama ostatnia tura. Ktoś musiał go dostać wcześniej.":
    "That’s only the last round. Somebody must have got it before them.",
  "„Luz, Gabrysia też się śmieje” — pisze Maks. Jak Oskar sprawdzi, czy to prawda?":
    "“Chill, Gabrysia’s laughing too,” writes Maks. How can Oskar find out whether that’s true?",
  "Zapyta ją, gdy będą sami": "Ask her when nobody’s around",
  "„Śmieję się, żeby nikt nie widział, że mi przykro” — mówi Gabrysia.":
    "“I laugh so that nobody sees I’m upset,” says Gabrysia.",
  "Zapyta ją na czacie klasy": "Ask her in the class chat",
  "Gdy patrzy cała klasa, łatwiej się śmiać, niż przyznać, że boli.":
    "With the whole class watching, it’s easier to laugh than to admit that it hurts.",
  "Policzy buźki pod memem": "Count the faces under the meme",
  "Buźki stawiali inni. Kto wie, jak czuje się Gabrysia?":
    "Other people put those there. Who knows how Gabrysia feels?",
  "Gabrysia chce, żeby jej zdjęcie zniknęło z sieci. Od czego zaczną ona i Oskar?":
    "Gabrysia wants her photo off the internet. Where should she and Oskar begin?",
  "Od zrzutów ekranu dla wychowawcy": "With screenshots for their form tutor",
  "Widać na nich, kto i kiedy je wysłał. Razem zgłaszają zdjęcie serwisowi, a Maksa czeka rozmowa.":
    "They show who sent it and when. Together they report the photo to the website, and Maks is in for a talk.",
  "Od skasowania go u siebie": "By deleting it from their own phones",
  "U innych zostanie, a oni nie będą mieli czym tego udowodnić.":
    "Others will still have it, and the two of them will have nothing left to prove it with.",
  "Od mema z kichającym Maksem": "With a meme of Maks sneezing",
  "Wtedy krążą dwa memy i przykro jest dwóm osobom.":
    "Then there are two memes going round, and two people who are upset.",
  // safe-stranger-chat
  "Co Nela odpisze Pandzie?": "What should Nela write back to Panda?",
  "Nic, odłoży tablet": "Nothing, just put the tablet down",
  "Kto chce takiego sekretu, nie musi dostać odpowiedzi. Albert zbiera pióra.":
    "If somebody wants a secret like that, you needn’t answer. Albert is picking up his feathers.",
  "Nazwę swojej ulicy": "The name of her street",
  "Panda pyta już o numer domu. Czy Nela musi odpowiadać?":
    "Now Panda wants the number of the house. Does Nela have to answer?",
  "Zmyślony adres": "A made-up address",
  "Panda pisze dalej i pyta o szkołę. Jak skończyć tę rozmowę?":
    "Panda keeps writing, and asks about her school. How can she end this chat?",
  "Komu Nela opowie o Pandzie?": "Who should Nela tell about Panda?",
  "Babci na ławce": "Granny, on the bench",
  "„Dobrze, że mówisz” — babcia przytula Nelę. Razem blokują Pandę.":
    "“I’m glad you told me.” Granny gives Nela a hug. Together they block Panda.",
  "Koledze z gry": "A friend from the game",
  "Nela zna go tak samo jak Pandę: tylko z obrazka.":
    "Nela knows him just as she knows Panda: only from a picture.",
  "Nikomu, bo to sekret": "Nobody, it’s a secret",
  "Taki sekret jest ciężki jak kamień w plecaku. Kto pomoże go wyjąć?":
    "A secret like that is as heavy as a stone in your rucksack. Who could help to take it out?",
  "„Ale na obrazku była miła panda!” — mówi Albert. Kto mógł pisać do Neli?":
    "“But the picture showed a nice panda!” says Albert. Who may have been writing to Nela?",
  "Każdy, nawet dorosły": "Anyone, even a grown-up",
  "Obrazek wybiera się samemu. Albert ma lwa i nikt nie zgadł, że to gołąb.":
    "You choose your own picture. Albert’s is a lion, and nobody has guessed that he’s a pigeon.",
  "Tylko jakieś inne dziecko": "Only some other child",
  "Czy z obrazka widać, ile ktoś ma lat?": "Can you tell from a picture how old somebody is?",
  "Prawdziwa panda": "A real panda",
  "Pandy jedzą bambus i nie mają tabletów. Kto ma?":
    "Pandas eat bamboo and have no tablets. Who does have one?",
  // safe-stranger-meet
  "Nova13 zna plan lekcji Tosi, a Tosia nie wie o tej osobie nic na pewno. Co to znaczy?":
    "Nova13 knows Tosia’s timetable, but Tosia knows nothing for sure about Nova13. What does that mean?",
  "Ktoś wypytuje, a sam się ukrywa": "Somebody asks but stays hidden",
  "Miesiąc rozmów i ani jednej rzeczy, którą da się sprawdzić. To nie przypadek.":
    "A month of messages, and not one thing that can be checked. That’s no accident.",
  "Nova13 jest bardzo nieśmiała": "Nova13 is very shy",
  "Nieśmiała, a zna plan lekcji Tosi? Policz, kto tu zadaje pytania.":
    "Shy, and yet knows Tosia’s timetable? Count who’s asking the questions here.",
  "Tosia za mało pytała": "Tosia hasn’t asked enough",
  "Odpowiedzi można zmyślić. Popatrz z boku na te rozmowy: kto opowiada, a kto zbiera?":
    "Answers can be made up. Look at these chats from outside: who does the telling, and who does the collecting?",
  "Nova13 pisze: „Jak komuś powiesz, to koniec przyjaźni”. Po co to zdanie?":
    "Nova13 writes: “If you tell anyone, we’re not friends any more.” What is that sentence for?",
  "Żeby Tosia została z tym sama": "To leave Tosia alone with this",
  "Groźba ma ją odciąć od ludzi, którzy pomogą. Tosia bierze telefon i idą z Adamem do jej mamy.":
    "The threat is meant to cut her off from people who could help. Tosia takes her phone, and she and Adam go to her mum.",
  "Żeby przyjaźń była wyjątkowa": "To make the friendship special",
  "Przyjaciele nie stawiają takich warunków. Kogo Tosia miałaby nie prosić o radę?":
    "Friends don’t set conditions like that. Who is Tosia not supposed to ask for advice?",
  "Żeby Adam nie był zazdrosny": "To keep Adam from being jealous",
  "Adam się martwi, a nie zazdrości. Co się stanie, jeśli Tosia zamilknie?":
    "Adam is worried, not jealous. What will happen if Tosia keeps quiet?",
  "„Skasuję najpierw ten czat, wstyd mi” — mówi Tosia przed drzwiami kuchni. Co odpowie Adam?":
    "“I’ll delete the chat first, I’m so embarrassed,” says Tosia outside the kitchen door. What should Adam say?",
  "„Zostaw. Nie zrobiłaś nic złego”": "“Keep it. You’ve done nothing wrong”",
  "Dzięki czatowi policja ochroni też innych. Gdy trudno zacząć w domu, jest bezpłatny telefon zaufania 116 111.":
    "The chat will help the police to protect others too. If it’s hard to start at home, there’s a free helpline, 116 111.",
  "„Skasuj, opowiesz własnymi słowami”": "“Delete it and use your own words”",
  "Własne słowa wystarczą mamie. A co pomoże znaleźć tego, kto pisał?":
    "Your own words are enough for Mum. But what will help to find whoever was writing?",
  "„Napisz tam, że idziesz do mamy”": "“Write that you’re going to your mum”",
  "Uprzedzona osoba zniknie razem ze swoimi wiadomościami.":
    "Somebody who’s been warned will vanish, and the messages with them.",
};
