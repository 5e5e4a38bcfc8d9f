/**
 * Maps the Polish prompts, answers and replies of the scam missions to English, with the whole
 * Polish sentence as the key. A match must be exact down to quotation marks, dashes and full
 * stops, so changing one comma in a mission text means changing its key here. Titles, skills and
 * descriptions have no entries. The `Record<string, string>` type accepts any key, so a missing
 * entry goes unnoticed by the compiler and reads as undefined. One sentence can have only one
 * translation, whichever mission uses it. Some pairs are adapted together: "poczta.miast0" has its
 * zero last, but "post.t0wn" has it second after the dot, so its hint says so.
 */
export const english: Record<string, string> = {
  // safe-prize
  "Albert trzyma już skrzydło nad klawiaturą. Jakie pytanie Zuzi najprędzej go zatrzyma?":
    "Albert’s wing is already hovering over the keyboard. Which of Zuzia’s questions will stop him soonest?",
  "„W jakim konkursie brałeś udział?”": "“Which competition did you enter?”",
  "Albert myśli i myśli. W żadnym! Kto nie brał udziału, nie mógł wygrać.":
    "Albert thinks and thinks. None! If you weren’t in it, you can’t have won it.",
  "„Jaki kolor ma ten rower?”": "“What colour is the bike?”",
  "Albert opowiada o czerwonym lakierze i chce go jeszcze bardziej. Zapytaj o coś, czego nie umie wyjaśnić.":
    "Albert raves about its red paint and wants it even more. Ask something that he can’t explain.",
  "„Czy kask nie jest za mały?”": "“Isn’t that helmet too small?”",
  "Kask pasuje jak ulał, a rower nadal jest podejrzany. Dlaczego?":
    "The helmet fits perfectly, and the bike is as fishy as before. Why?",
  "Na stronie z rowerem są trzy napisy. Który zdradza, czego oszust chce naprawdę?":
    "There are three messages on the page with the bike. Which one shows what the scammer really wants?",
  "„Podaj hasło do poczty”": "“Enter your e-mail password”",
  "Kto ma hasło, czyta listy Alberta i pisze w jego imieniu. Rower był tylko na niby.":
    "With the password, someone can read Albert’s letters and write in his name. The bike was only make-believe.",
  "„Gratulacje, Albercie!”": "“Congratulations, Albert!”",
  "Miłe słowa nic nie kosztują. Co Albert miałby za nie oddać?":
    "Kind words cost nothing. What is Albert supposed to give for them?",
  "„Rower ma dzwonek!”": "“The bike has a bell!”",
  "Dzwonek to przynęta, żeby patrzeć tylko na rower. Spójrz na resztę strony.":
    "The bell is bait, so that you look at nothing but the bike. Check the rest of the page.",
  "„Ojej” — szepcze Albert. „Wpisałem hasło, zanim przyszłaś”. Co on i Zuzia zrobią najpierw?":
    "“Oops,” whispers Albert. “I typed in my password before you came.” What should he and Zuzia do first?",
  "Z kimś dorosłym zmienią hasło": "Change it with a grown-up",
  "Stare hasło niczego już nie otwiera. Oszust zostaje za drzwiami, a Albert odwiesza kask.":
    "The old password opens nothing any more. The scammer is locked out, and Albert hangs up his helmet.",
  "Poczekają na rower": "Wait for the bike",
  "Rower nie jedzie, a oszust ma czas, żeby się rozejrzeć. Co zamknie mu drzwi?":
    "No bike is coming, and the scammer has time to look around. What would shut the door on him?",
  "Wyłączą tablet i będą cicho": "Switch off the tablet and keep quiet",
  "Tablet śpi, ale hasło zna już ktoś obcy. Kto mógłby teraz pomóc?":
    "The tablet is asleep, but a stranger knows the password. Who could help now?",
  // safe-mail-link
  "Albert boi się o swoją skrzynkę. Jak sprawdzi, czy coś jej grozi?":
    "Albert is worried about his mailbox. How can he check whether it’s in danger?",
  "Wejdzie na pocztę tak jak co dzień": "Go to the post office site the usual way",
  "Skrzynka działa i nikt jej nie zamyka. W środku czeka list od babci.":
    "The mailbox works, and nobody is closing it. There’s a letter from Granny inside.",
  "Kliknie link, ale tylko na chwilkę": "Click the link, but only for a second",
  "Fałszywej stronie chwilka wystarczy. Czy do skrzynki nie ma innej drogi?":
    "A second is all a fake site needs. Is there no other way to his mailbox?",
  "Odpisze i zapyta, czy to prawda": "Write back and ask if it’s true",
  "Odpowie ten sam, kto wysłał e-mail. Zgadnij, co powie.":
    "Whoever sent the e-mail will answer. Guess what they’ll say.",
  "Na drzwiach prawdziwej poczty wisi jej adres w sieci: poczta.miasto. Który link prowadzi właśnie tam?":
    "The door of the real post office shows its web address: post.town. Which link goes there?",
  "poczta.miasto": "post.town",
  "Znak w znak to samo. Lena i tak woli wpisać adres sama, bo linki umieją się przebierać.":
    "The same, letter for letter. Lena would still rather type it in herself, because links can wear disguises.",
  "poczta.miast0": "post.t0wn",
  "Spójrz na ostatni znak. Jest okrągły, ale czy to litera?":
    "Look at the second character after the dot. It’s round, but is it a letter?",
  "poczta.miasto-nagrody": "post.town-prizes",
  "Zaczyna się dobrze. Porównuj dalej, aż do samego końca.":
    "A good start. Keep comparing, right to the very end.",
  "Ten e-mail to oszustwo. Co Albert z nim zrobi, żeby nie nabrał się nikt inny?":
    "This e-mail is a scam. What can Albert do with it so that nobody else gets fooled?",
  "Zgłosi go razem z kimś dorosłym": "Report it together with a grown-up",
  "Poczta uczy się wtedy łapać takie e-maile, zanim dolecą do innych gołębi.":
    "That teaches the mail service to catch such e-mails before they fly to other pigeons.",
  "Wyśle go kolegom dla śmiechu": "Send it to his friends for a laugh",
  "Jeden się zaśmieje, a drugi z rozpędu kliknie.":
    "One will laugh, and another will click before thinking.",
  "Zostawi go sobie na pamiątkę": "Keep it as a souvenir",
  "Za miesiąc Albert zapomni, skąd go ma, i znów się przestraszy.":
    "In a month, Albert will have forgotten where it came from, and get scared all over again.",
  // safe-game-coins
  "„Chcą nam dać milion!” — woła Albert. Ale po co im hasło Bartka?":
    "“They want to give us a million!” shouts Albert. But what do they need Bartek’s password for?",
  "Żeby wejść na jego konto": "To get into his account",
  "Kto daje prezent, nie potrzebuje klucza do Twojego domu. Klucz jest po to, żeby wynosić.":
    "Someone with a present doesn’t need the key to your house. The key is for carrying things out.",
  "Żeby trafić do niego z monetami": "To find him with the coins",
  "Listonosz nie zna Twojego hasła, a trafia. Co otwiera hasło?":
    "The postman doesn’t know your password, and he finds you. What does a password open?",
  "Żeby wkleić je do albumu": "To stick it in an album",
  "Haseł nikt nie zbiera jak naklejek. Co można z nimi zrobić?":
    "Nobody collects passwords like stickers. What can you do with them?",
  "Na stronie z monetami jest wpis: „Działa! Mam milion! Maciek, lat 9”. Kto mógł go napisać?":
    "On the page with the coins, somebody wrote: “It works! I’ve got a million! Maciek, aged 9”. Who could have written that?",
  "Ktoś, kto zrobił tę stronę": "Whoever made the website",
  "Każdy może podpisać się „Maciek” i pochwalić sam siebie.":
    "Anyone can call themselves Maciek and pat themselves on the back.",
  "Tylko prawdziwy Maciek, lat 9": "Only the real Maciek, aged 9",
  "Czy ktoś widział tego Maćka?": "Has anybody ever seen this Maciek?",
  "Taczka Alberta": "Albert’s wheelbarrow",
  "Taczka nie umie pisać, Albert sprawdzał. Komu przyda się taka pochwała?":
    "Wheelbarrows can’t write, Albert has checked. Who would find that kind of praise useful?",
  "Albert dalej chce monet. Jak je zdobędzie i nic nie straci?":
    "Albert still wants coins. How can he get them without losing anything?",
  "Wygra je w grze": "Win them in the game",
  "Po godzinie ma dwanaście monet i mieści je w jednym skrzydle. Taczkę oddał do ogrodu.":
    "After an hour he has twelve coins, and they fit under one wing. The wheelbarrow has gone back to the garden.",
  "Pożyczy hasło od Bartka": "Borrow Bartek’s password",
  "Teraz kłopot mają dwaj. Czy monety można mieć bez hasła?":
    "Now two of them are in trouble. Can you get coins without a password?",
  "Znajdzie stronę, która daje dwa miliony": "Find a website that gives away two million",
  "To ten sam haczyk, tylko z większym robakiem.": "That’s the same hook with a fatter worm on it.",
  // safe-sms-code
  "Lena dostaje SMS-a z kodem do logowania, choć nigdzie się nie loguje. Co się dzieje?":
    "Lena is texted a login code, though she isn’t logging in anywhere. What’s going on?",
  "Ktoś próbuje wejść na konto Leny": "Someone is trying to get into her account",
  "Brakuje mu już tylko tego kodu. Dlatego udaje Zosię i tak się spieszy.":
    "All they need now is this code. That’s why they’re pretending to be Zosia, and in such a hurry.",
  "Zosia zmieniła numer": "Zosia has a new number",
  "Zosia siedzi obok i nadal je kanapkę. Kto jeszcze czeka na ten kod?":
    "Zosia is sitting next to her, still eating her sandwich. Who else is waiting for this code?",
  "Telefon się pomylił": "The phone has made a mistake",
  "Kod przyszedł, bo ktoś o niego poprosił. Lena tego nie zrobiła.":
    "The code came because someone asked for it. It wasn’t Lena.",
  "Z konta Zosi ktoś pisze już do całej klasy. Jak Lena i Zosia ostrzegą innych?":
    "By now, someone is writing to the whole class from Zosia’s account. How can Lena and Zosia warn the others?",
  "Napiszą z konta Leny i zadzwonią": "Write from Lena’s account and ring them",
  "Nad tymi drogami oszust nie ma władzy. Nikt już nie wysyła mu kodu.":
    "The scammer has no power over either of these. Nobody sends him any more codes.",
  "Napiszą z konta Zosi": "Write from Zosia’s account",
  "Rządzi nim ktoś inny i skasuje ostrzeżenie, zanim klasa je przeczyta.":
    "Somebody else is in charge of it, and will delete the warning before the class can read it.",
  "Poczekają, aż mu się znudzi": "Wait until the scammer gets bored",
  "Trzy osoby szukają już kodu w swoich telefonach. Jak dotrzeć do nich szybciej?":
    "Three people are already looking for a code on their phones. What would reach them faster?",
  "Wieczorem dzwoni „pan z banku” i prosi Lenę o kod z telefonu mamy. Co zrobi Lena?":
    "That evening, “the man from the bank” rings and asks Lena for the code on her mum’s phone. What should Lena do?",
  "Rozłączy się i pójdzie do mamy": "Hang up and go and tell Mum",
  "Bank nie prosi o kody przez telefon. Mama dzwoni na numer ze swojej karty i słyszy: „To nie my”.":
    "Banks don’t ask for codes over the phone. Mum rings the number on her card and hears: “That wasn’t us.”",
  "Poda kod, bo to przecież bank": "Give him the code, it’s the bank after all",
  "Tak się przedstawił. A w tramwaju ktoś przedstawił się jako Zosia.":
    "That’s what he said. And on the tram, someone said they were Zosia.",
  "Poda tylko trzy pierwsze cyfry": "Only give him the first three digits",
  "„Dziękuję, a teraz następne trzy” — mówi uprzejmie głos.":
    "“Thank you, and now the next three,” says the voice politely.",
  // safe-fake-ad
  "Kuba się dziwi. Ilu gości może być milionowym gościem?":
    "Kuba is puzzled. How many visitors can be the millionth visitor?",
  Jeden: "One",
  "Tak jak pierwszy jest tylko jeden. Okienko mówi to każdemu, nawet gołębiom.":
    "Just as there’s only one first. The window says it to everybody, even to pigeons.",
  Trzech: "Three",
  "Albert był nim trzy razy. I to właśnie jest dziwne!":
    "Albert was, three times over. And that’s exactly what’s odd!",
  Milion: "A million",
  "Tylu jest gości razem. A ilu z nich stoi na samym końcu?":
    "That’s how many there are altogether. How many of them come last?",
  "Okienko zasłania całą grę. Co zrobi Kuba?":
    "The window is covering the whole game. What should Kuba do?",
  "Zawoła tatę i zamkną stronę": "Call Dad and close the page",
  "Krzyżyk w rogu bywa tylko namalowany. Gdy znika strona, znika też okienko.":
    "The little cross in the corner may only be painted on. When the page goes, the window goes with it.",
  "Naciśnie „Odbierz nagrodę”": "Press “Claim your prize”",
  "Hop, są już trzy okienka! Kto pomoże Kubie?":
    "Whoosh, now there are three windows! Who could help Kuba?",
  "Będzie klikał, gdzie popadnie": "Click all over the place",
  "Kuba stuka jak dzięcioł, a okienek przybywa.":
    "Kuba taps away like a woodpecker, and more windows pop up.",
  "W nowej grze ludzik zbiera jabłka. Co tu jest reklamą?":
    "In a new game, a little man is picking apples. Which of these is an advert?",
  "Napis „Pobierz inną grę!”": "The words “Get another game!”",
  "Ma te same kolory, ale woła Cię gdzie indziej. To reklama.":
    "They have the same colours as the game, but they call you away from it. That’s an advert.",
  "Jabłko, które daje 5 punktów": "An apple worth 5 points",
  "Mniam, ludzik już je ma. Szukaj czegoś, co nie jest częścią zabawy.":
    "Yum, the little man has got it. Look for something that isn’t part of the fun.",
  "Drabina oparta o drzewo": "A ladder against the tree",
  "Ludzik wchodzi po niej na górę. Bez niej nie ma zabawy.":
    "The little man climbs up it. Without the ladder there’s no game.",
  // safe-fake-shop
  "Kornelia odświeża stronę trzeci raz i licznik znów pokazuje 4:00. Co z tego wynika?":
    "Kornelia reloads the page for the third time, and the countdown says 4:00 again. What does that tell you?",
  "Licznik tylko udaje, że odlicza": "The countdown is only pretending",
  "Dla każdego zaczyna od nowa. Ma skrócić nie promocję, tylko namysł Marcela.":
    "It starts afresh for everybody. What it cuts short isn’t the offer, it’s the time Marcel has to think.",
  "Sklep dał im więcej czasu": "The shop has given them more time",
  "Miło z jego strony. A ile czasu dostanie ktoś, kto wejdzie tu jutro?":
    "How kind. And how much time will somebody get if they drop in tomorrow?",
  "Strona wolno się wczytuje": "The page is slow to load",
  "Wtedy minut byłoby mniej, a nie znowu cztery.":
    "Then there’d be fewer minutes left, not four all over again.",
  "Marcel broni sklepu. Po czym da się naprawdę sprawdzić, kto w nim sprzedaje?":
    "Marcel sticks up for the shop. What would really let them check who runs it?",
  "Po nazwie firmy i jej NIP-ie": "Its company name and tax number",
  "Spis firm jest w sieci za darmo. Kornelia sprawdza: takiej firmy nie ma.":
    "The register of companies is online and free. Kornelia looks it up: there’s no such company.",
  "Po kłódce przy adresie": "The padlock next to the address",
  "Kłódka znaczy, że nikt nie podsłuchuje połączenia. Nie mówi, kto jest po drugiej stronie.":
    "The padlock means that nobody is listening in. It doesn’t say who’s at the other end.",
  "Po samych piątkach w opiniach": "The five-star reviews on its page",
  "Te piątki wiszą w tym samym sklepie. Kto je tam powiesił?":
    "Those stars hang in the very same shop. Who put them up?",
  "Po ładnych zdjęciach butów": "The nice photos of the trainers",
  "Te same zdjęcia ma jeszcze dziesięć sklepów. Ładne, ale czyje?":
    "Ten other shops have the same photos. Nice, but whose are they?",
  "W drzwiach staje tata: „Te buty? Kupiłem je rano, kartą”. Co robią najpierw?":
    "Dad appears in the doorway: “Those trainers? I bought them this morning, by card.” What do they do first?",
  "Dzwonią do banku": "Ring the bank",
  "Bank zastrzega kartę i przyjmuje reklamację. Zrzuty ekranu ze sklepu przydadzą się policji.":
    "The bank blocks the card and takes up their complaint. Screenshots of the shop will be useful to the police.",
  "Czekają na paczkę": "Wait for the parcel",
  "Paczka, której nie ma, idzie bardzo długo. A numer karty oszust ma już teraz.":
    "A parcel that doesn’t exist takes a very long time. And the scammer has the card number right now.",
  "Piszą sklepowi złą opinię": "Write the shop a bad review",
  "Zniknie, zanim wystygnie herbata. Co jest teraz pilniejsze od butów?":
    "It’ll be gone before the tea gets cold. What’s more urgent than trainers now?",
};
