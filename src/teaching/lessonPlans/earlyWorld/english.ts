/**
 * Maps each Polish lesson text to its English wording, with the whole Polish sentence as the key,
 * so "Szyszka, kora i mech" gives "A cone, some bark and some moss". The keys repeat the strings
 * of the plans object character for character, including the „…” quotes and final full stops. Edit
 * a sentence there and its key must change too, or a lookup by the new text yields undefined
 * although Record<string, string> still promises a string. The compiler compares neither side with
 * the other. Entries are grouped under plan ids for readers only; the map is flat, so a sentence
 * shared by two plans needs one entry.
 */
export const english: Record<string, string> = {
  // wcz-pory-roku
  "Rok w czterech walizkach": "The year in four suitcases",
  "Uczeń wymienia pory roku we właściwej kolejności.":
    "The pupil names the seasons in the right order.",
  "Uczeń podaje oznaki każdej pory roku w przyrodzie.":
    "The pupil gives signs of each season in nature.",
  "Uczeń dobiera ubranie do pogody.": "The pupil chooses clothes to suit the weather.",
  "Wymieniam pory roku, zaczynając od dowolnej.": "I name the seasons, starting with any of them.",
  "Podaję dwie oznaki pory roku, którą mamy dzisiaj.":
    "I give two signs of the season that it is today.",
  "Cztery pudełka po butach": "Four shoeboxes",
  "Szalik i okulary słoneczne": "A scarf and sunglasses",
  "Papier i kredki": "Paper and crayons",
  "Wyjmij z torby szalik i okulary słoneczne i zapytaj, dokąd i kiedy wybiera się ich właściciel.":
    "Take a scarf and sunglasses out of a bag and ask where and when their owner is going.",
  "Wyjrzyjcie przez okno i zapiszcie znaki dzisiejszej pory roku: na niebie, na drzewach i na ludziach.":
    "Look out of the window and note the signs of the season: in the sky, on the trees and on people.",
  "Cztery grupy pakują pudełka-walizki: rysują pogodę, ubranie, zabawę i zwierzę swojej pory roku.":
    "Four groups pack the boxes: they draw the weather, clothes, a game and an animal of their season.",
  "Grupy pokazują zawartość walizek bez podawania nazwy, a reszta zgaduje i mówi, co ją zdradziło.":
    "Groups show what they packed without naming the season; the others guess and say what gave it away.",
  "Ustawcie pudełka po kolei i zastanówcie się, czy lepszy jest rząd, czy koło.":
    "Put the boxes in order and decide whether a row or a circle is better.",
  "Dyżurny pogody: codzienny rysunek pogody w kalendarzu i wspólne liczenie po miesiącu.":
    "Weather monitor: a picture of the weather in the calendar each day, counted together after a month.",
  "Taniec drzewa, które budzi się, szumi, gubi liście i zasypia.":
    "The dance of a tree that wakes up, rustles, loses its leaves and falls asleep.",
  "Nasze drzewo: klasa wybiera jedno przy szkole i rysuje je w każdej porze roku.":
    "Our tree: the class chooses one near the school and draws it in every season.",
  "Narysuj to samo drzewo cztery razy, w każdej porze roku.":
    "Draw the same tree four times, in every season.",
  "Dopisz brakującą porę roku: wiosna, lato, __, zima.":
    "Add the missing season: spring, summer, __, winter.",
  "Dopasuj porę roku: sanki, żniwa, przylot bocianów, grzybobranie.":
    "Match each with a season: sledging, the harvest, the storks’ return, mushroom picking.",
  "W drodze do domu znajdź trzy znaki pory roku i opowiedz o nich przy kolacji.":
    "On your way home find three signs of the season and talk about them at supper.",
  "Zapytaj kogoś starszego, jak bawił się zimą, i naucz się jednej takiej zabawy.":
    "Ask somebody older how they played in winter and learn one of those games.",
  "Przez trzy dni patrz rano w to samo miejsce za oknem i opowiedz, co się w nim zmieniło.":
    "For three mornings look at the same place outside your window and tell somebody what has changed.",
  "Wybierzcie się na spacer wokół szkoły i przynieście do pudełka prawdziwe znaki pory roku.":
    "Go for a walk around the school and bring real signs of the season back for the box.",
  "Daj gotowe obrazki do włożenia do dwóch pudełek: lata i zimy.":
    "Give pictures to put into two boxes: summer and winter.",
  "Poproś o dwa znaki z przyrody i jeden z życia ludzi.":
    "Ask for two signs from nature and one from people’s lives.",
  "Porównajcie, co robią zimą jeż, bocian i wiewiórka i dlaczego każde co innego.":
    "Compare what a hedgehog, a stork and a squirrel do in winter, and why each does something different.",
  // wcz-przyroda
  "Las ma piętra: kto gdzie mieszka?": "The forest has floors: who lives where?",
  "Uczeń pokazuje na rysunku runo, podszyt i korony drzew.":
    "The pupil shows the forest floor, the shrubs and the treetops in a picture.",
  "Uczeń mówi, na którym piętrze lasu żyje wybrane zwierzę.":
    "The pupil says on which floor of the forest an animal lives.",
  "Uczeń podaje zasady zachowania się w lesie.": "The pupil gives rules of behaviour in a forest.",
  "Pokazuję piętro lasu i nazywam jednego jego mieszkańca.":
    "I point to a floor of the forest and name somebody who lives there.",
  "Podaję jedną zasadę dobrego gościa w lesie i mówię, po co ona jest.":
    "I give one rule for guests of the forest and say what it is for.",
  "Długi pas szarego papieru": "A long strip of brown paper",
  "Obrazki leśnych roślin i zwierząt": "Pictures of forest plants and animals",
  "Szyszka, kora i mech": "A cone, some bark and some moss",
  "Puść w obieg szyszkę, korę i mech; dzieci z zamkniętymi oczami zgadują, z jakiego miejsca pochodzą.":
    "Pass a cone, bark and moss round; with their eyes closed the children guess what place they are from.",
  "Narysuj na papierze wysoki las i opowiedz o nim jak o domu: runo, nad nim podszyt, a najwyżej korony.":
    "Draw a tall forest and describe it like a house: the ground, the shrubs above it, the treetops at the top.",
  "Grupy przyklejają swoje obrazki na właściwym piętrze, a przy każdym mówią, co zwierzę tam robi.":
    "Groups stick their pictures on the right floor and say what each animal does there.",
  "Udawaj turystę, który szuka dzięcioła w mchu, a jagód na czubku sosny, i pozwól się poprawiać.":
    "Play a tourist who looks for a woodpecker in the moss and berries in a treetop, and let the children correct you.",
  "Ustalcie trzy zasady gości lasu i znajdźcie do każdej gest bez słów.":
    "Agree on three rules for guests of the forest and find a gesture for each.",
  "Leśna orkiestra: każde piętro ma swój odgłos, a dyrygent budzi las o świcie.":
    "Forest orchestra: each floor has its own sound, and the conductor wakes the forest at dawn.",
  "Sieć ze sznurka: dziecko podaje go zwierzęciu lub roślinie, której potrzebuje.":
    "A web of string: each child passes it to an animal or plant that their own one needs.",
  "Ślady na piasku lub w plastelinie i zagadka, kto tędy szedł.":
    "Tracks in sand or modelling clay, and the riddle of who came this way.",
  "Narysuj drzewo i umieść tam, gdzie żyją, wiewiórkę, dzięcioła i mrówki.":
    "Draw a tree and put a squirrel, a woodpecker and some ants where they live.",
  "Skreśl to, co nie rośnie w polskim lesie: mech, jagoda, kaktus, paproć, sosna.":
    "Cross out what does not grow in a Polish forest: moss, bilberry, cactus, fern, pine.",
  "Dokończ zdanie: „W lesie nie hałasuję, bo…”.":
    "Finish the sentence: “I make no noise in the forest because…”.",
  "Opowiedz domownikom, kto mieszka w lesie najwyżej, a kto przy samej ziemi.":
    "Tell your family who lives highest in the forest and who lives on the ground.",
  "Znajdź na spacerze trzy różne liście i powiedz, czym się różnią.":
    "Find three different leaves on a walk and say how they differ.",
  "Opowiedz komuś, co stałoby się z wiewiórką, gdyby z lasu zniknęły wysokie drzewa.":
    "Tell somebody what would happen to a squirrel if the tall trees disappeared.",
  "Idźcie do parku i poszukajcie trzech pięter między trawą a czubkami drzew.":
    "Go to a park and look for three floors between the grass and the treetops.",
  "Zostaw dwa piętra i zwierzęta, które dziecko już zna.":
    "Keep two floors and animals that the child already knows.",
  "Zapytaj, co zwierzę je i czy znajdzie to na swoim piętrze.":
    "Ask what an animal eats and whether it finds that on its own floor.",
  "Daj zwierzę, które zmienia piętra, np. kunę, i poproś o wyjaśnienie po co.":
    "Give an animal that changes floors, such as a marten, and ask why it does.",
  // wcz-droga
  "Lewo, prawo, lewo: droga do szkoły": "Left, right, left: the way to school",
  "Uczeń przechodzi przez jezdnię po pasach dopiero wtedy, gdy jest to bezpieczne.":
    "The pupil uses the zebra crossing only when it is safe.",
  "Uczeń wyjaśnia, co znaczą światła dla pieszych.":
    "The pupil explains what the pedestrian lights mean.",
  "Uczeń pokazuje, gdzie nosić odblask i po co.":
    "The pupil shows where to wear a reflector and why.",
  "Staję przed pasami, patrzę w obie strony i dopiero wtedy idę.":
    "I stop at the crossing, look both ways, and only then walk.",
  "Mówię, kto mnie widzi dzięki odblaskowi.": "I say who can see me thanks to a reflector.",
  "Biała taśma na pasy": "White tape for a zebra crossing",
  "Czerwone i zielone kółko": "A red and a green circle",
  "Latarka i odblask": "A torch and a reflector",
  "Zgaś światło, oświetl latarką najpierw ciemną kurtkę, potem odblask, i zapytaj, co zauważy kierowca.":
    "Turn off the light, shine a torch on a dark jacket, then on a reflector: what will a driver notice?",
  "Naklej na podłodze pasy i przećwiczcie krok po kroku: stań, popatrz, posłuchaj, przejdź.":
    "Tape the crossing onto the floor and practise step by step: stop, look, listen, cross.",
  "Grupy grają pieszych, samochody i światła; co trzy minuty na Twój znak role się zmieniają.":
    "Groups play pedestrians, cars and lights; every three minutes they change at your signal.",
  "Podawaj sytuacje, np. „zielone, ale jedzie karetka”; dzieci przy pasach idą lub stoją i mówią dlaczego.":
    "Name cases, such as “green, but an ambulance is coming”; at the crossing the children walk or wait, and say why.",
  "Z zamkniętymi oczami dzieci idą w myślach do szkoły i mówią, gdzie trzeba uważać najbardziej.":
    "With their eyes closed the children walk to school in their minds and say where to take most care.",
  "Wyjście do najbliższego przejścia i liczenie, ilu kierowców zatrzymało się przed pasami.":
    "A walk to the nearest crossing to count how many drivers stop.",
  "Pokaz mody odblaskowej: czy widać nas z przodu, z tyłu i z boku?":
    "A reflector fashion show: can we be seen from the front, the back and the side?",
  "Zabawa ruchowa: czerwone kółko zamienia w posągi, zielone pozwala iść spokojnym krokiem.":
    "A movement game: the red circle turns everybody into statues, the green one lets them walk calmly.",
  "Narysuj światła dla pieszych i pokoloruj to, przy którym wolno wejść na pasy.":
    "Draw the pedestrian lights and colour the one that lets you cross.",
  "Ponumeruj po kolei: przechodzę, staję przed pasami, patrzę w lewo, w prawo i znowu w lewo.":
    "Number in order: I cross, I stop at the crossing, I look left, right and left again.",
  "Piłka wypadła Ci na ulicę; narysuj, co robisz.":
    "Your ball has rolled into the street; draw what you do.",
  "Pokaż komuś w domu, gdzie masz odblask, i sprawdźcie razem, czy widać go z każdej strony.":
    "Show somebody at home your reflector and check together whether it can be seen from every side.",
  "W drodze ze szkoły policz przejścia dla pieszych i powiedz, które jest najtrudniejsze i dlaczego.":
    "On the way home count the crossings and say which is the hardest and why.",
  "Wybierz z dorosłym najbezpieczniejszą drogę na plac zabaw i wyjaśnij, dlaczego właśnie tę.":
    "With an adult choose the safest way to the playground and explain why you chose it.",
  "Na dywanie ułóżcie ulicę z gazet, klocków i skakanek, a pieszymi niech będą maskotki.":
    "Lay out a street of newspapers, blocks and skipping ropes on the carpet, with soft toys as pedestrians.",
  "Przejdź z dzieckiem za rękę i mówcie kroki na głos, zanim pójdzie samo.":
    "Cross hand in hand and say the steps aloud before the child goes alone.",
  "Dodaj przejście bez świateł i zapytaj, po czym poznać, że można iść.":
    "Add a crossing without lights and ask how to tell that it is safe.",
  "Postaw przy pasach pudełko, które zasłania widok, i zapytaj, co zrobić teraz.":
    "Put a box that blocks the view beside the crossing and ask what to do now.",
  // wcz-emocje
  "Pogoda w środku: nazywam emocje": "The weather inside: naming feelings",
  "Uczeń nazywa radość, smutek, złość i strach.": "The pupil names joy, sadness, anger and fear.",
  "Uczeń rozpoznaje emocje po twarzy i głosie.": "The pupil recognises feelings by face and voice.",
  "Uczeń zna spokojny sposób na złość.": "The pupil knows a calm way to deal with anger.",
  "Mówię, co czuję, zdaniem „Czuję…, bo…”.":
    "I say what I feel with the sentence “I feel… because…”.",
  "Pokazuję jeden sposób, który pomaga mi się uspokoić.":
    "I show one thing that helps me to calm down.",
  "Karty pogody dla każdego: słońce, deszcz, burza, mgła":
    "Weather cards for everybody: sun, rain, storm, fog",
  "Pacynka lub maskotka": "A hand puppet or a soft toy",
  "Powiedz „dzień dobry” cztery razy: wesoło, smutno, ze złością i ze strachem; dzieci zgadują, co czujesz.":
    "Say “good morning” four times: happily, sadly, angrily and in fear; the children guess what you feel.",
  "Dzieci wybierają kartę pogody, która pasuje do ich nastroju; kto chce, mówi dlaczego.":
    "The children pick the weather card that suits their mood; whoever wants to says why.",
  "Pacynka opowiada kłopoty, np. „ktoś zburzył mi wieżę”, a grupy odgrywają, jak jej pomóc.":
    "The puppet tells its troubles, such as “somebody knocked down my tower”; groups act out how to help.",
  "Pokaż miną emocję; dzieci podnoszą kartę i kończą zdanie „Ktoś tak się czuje, gdy…”.":
    "Show a feeling with your face; the children hold up a card and finish “Somebody feels like this when…”.",
  "Trzy razy powąchajcie wymyślony kwiat i zdmuchnijcie wymyśloną świeczkę, a potem porównajcie nastrój.":
    "Smell an imaginary flower and blow out an imaginary candle, three times; then compare your moods.",
  "Kącik spokoju: klasa wybiera, co w nim leży i kiedy można z niego skorzystać.":
    "A calm corner: the class decides what is in it and when it may be used.",
  "Malowanie muzyki: jakie kolory ma utwór wesoły, a jakie smutny?":
    "Painting music: what colours does a happy piece have, and what colours a sad one?",
  "Poczta dobrych słów: każdy losuje osobę i mówi jej jedną miłą i prawdziwą rzecz.":
    "Kind words post: everybody draws a name and tells that person one thing that is nice and true.",
  "Narysuj swoją twarz, gdy ktoś Cię pochwali, i drugą, gdy zgubisz ulubioną zabawkę.":
    "Draw your face when somebody praises you, and another when you lose your favourite toy.",
  "Dokończ zdanie: „Złoszczę się, kiedy…, a wtedy pomaga mi…”.":
    "Finish the sentence: “I get angry when…, and then it helps me to…”.",
  "Kuba nie chce wejść do ciemnego pokoju; nazwij to, co czuje, i narysuj, jak mu pomożesz.":
    "Kuba does not want to go into a dark room; name what he feels and draw how you will help.",
  "Powiedz komuś w domu, co Cię dziś ucieszyło.":
    "Tell somebody at home what made you happy today.",
  "Zapytaj bliską osobę, co pomaga jej w złości, i wypróbujcie to razem.":
    "Ask somebody close to you what helps them when they are angry, and try it together.",
  "Opowiedz domownikom bajkę o kimś, kto się bał i znalazł na to sposób.":
    "Tell your family a tale about somebody who was afraid and found a way.",
  "Zagrajcie w lustro: jedno dziecko robi minę, a drugie odbija ją i nazywa.":
    "Play mirrors: one child makes a face, the other reflects and names it.",
  "Zostaw dwie emocje i pozwól pokazać kartę zamiast mówić.":
    "Keep two feelings and let the child show a card instead of speaking.",
  "Zachęć do podania powodu i poproś o zdanie z „bo”.":
    "Encourage a reason and ask for a sentence with “because”.",
  "Poszukajcie chwil, w których czuje się dwie rzeczy naraz, np. radość i strach przed występem.":
    "Look for moments when we feel two things at once, such as joy and fear before going on stage.",
  // early-otoczenie
  "Nasza okolica na wielkiej mapie": "Our neighbourhood on a giant map",
  "Uczeń nazywa ważne miejsca w okolicy i mówi, kto w nich pracuje.":
    "The pupil names important places nearby and says who works there.",
  "Uczeń pokazuje na prostym planie drogę do szkoły.":
    "The pupil shows the way to school on a simple plan.",
  "Uczeń wie, kiedy i jak zadzwonić pod numer 112.": "The pupil knows when and how to call 112.",
  "Pokazuję na planie szkołę i mówię, co stoi w pobliżu.":
    "I show the school on the plan and say what stands nearby.",
  "Wiem, kogo poprosić o pomoc, gdy się zgubię.": "I know who to ask for help when I am lost.",
  "Arkusz papieru z zaznaczoną szkołą": "A sheet of paper with the school marked on it",
  "Pudełka po herbacie i klej": "Tea boxes and glue",
  Samochodzik: "A toy car",
  "Opisz miejsce z okolicy bez jego nazwy, np. „rano pachnie tu chlebem”, i poczekaj na odpowiedź.":
    "Describe a local place without naming it, such as “it smells of bread here in the morning”, and wait.",
  "Rozłóż na podłodze arkusz ze szkołą w środku i dorysujcie drogi, którymi dzieci przychodzą.":
    "Lay out the sheet with the school in the middle and draw the roads that the children take.",
  "Grupy robią z pudełek sklep, bibliotekę, przychodnię i straż pożarną i szukają im miejsca na planie.":
    "Groups make a shop, a library, a surgery and a fire station from boxes and find their places.",
  "Jedno dziecko prowadzi samochodzik, a klasa mówi tylko „prosto”, „w lewo” i „w prawo”, aż do celu.":
    "One child drives the toy car while the class says only “straight on”, “left” and “right” until it arrives.",
  "Podaj kłopot, np. „pali się śmietnik”; dzieci pokazują na planie, kto pomoże, i ćwiczą rozmowę ze 112.":
    "Name a problem, such as “a bin is on fire”; the children show who will help and practise the call to 112.",
  "Wywiad z kimś, kto pracuje w szkole, o tym, co robi przed pierwszym dzwonkiem.":
    "An interview with somebody who works at school about what they do before the first bell.",
  "Trzy zdania na wagę złota: co się stało, gdzie jestem, jak się nazywam; zabawa w telefon alarmowy.":
    "Three golden sentences for an emergency call: what has happened, where I am, what my name is.",
  "Pocztówka z rysunkiem miejsca, które warto pokazać gościom.":
    "A postcard with a drawing of a place worth showing to guests.",
  "Narysuj drogę ze szkoły do sklepu i zaznacz na niej przejście dla pieszych.":
    "Draw the way from school to a shop and mark a pedestrian crossing on it.",
  "Połącz w pary: chleb, książka, gorączka oraz biblioteka, przychodnia, piekarnia.":
    "Match: bread, a book, a fever, and a library, a surgery, a bakery.",
  "Napisz nazwę swojej miejscowości i dwa miejsca, które w niej lubisz.":
    "Write the name of the place where you live and two spots you like there.",
  "Nazwij na głos trzy budynki, które mijasz w drodze do szkoły.":
    "Name aloud three buildings that you pass on your way to school.",
  "Zapytaj dorosłego, jak wyglądała jego okolica, gdy chodził do pierwszej klasy.":
    "Ask an adult what their neighbourhood looked like when they were in the first class.",
  "Opowiedz domownikom drogę ze szkoły do domu tak, jakby mieli iść nią pierwszy raz.":
    "Describe the way home from school to your family as if they were to walk it for the first time.",
  "Krótki spacer zastąpi mapę w internecie; plan powstanie z tego, co dzieci zapamiętają.":
    "A short walk replaces the online map; the plan is drawn from what the children remember.",
  "Zostaw na planie tylko szkołę i dwa miejsca, które dziecko zna.":
    "Leave only the school and two places the child knows on the plan.",
  "Drogę dziecko opisuje słowami „obok”, „naprzeciwko” i „za”.":
    "The child describes the way with “beside”, “opposite” and “behind”.",
  "Dziecko projektuje coś, czego w okolicy brakuje, i szuka na to dobrego miejsca.":
    "The child designs something the neighbourhood lacks and finds a good place for it.",
};
