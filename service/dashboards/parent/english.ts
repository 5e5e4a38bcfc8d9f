/** English for the server's sentences on the parents' start screen, whose Polish is in the code. */
export const english: Record<string, string> = {
  // What is counted
  ocena: "grade",
  oceny: "grades",
  ocen: "grades",
  "nowa ocena": "new grade",
  "nowe oceny": "new grades",
  "nowych ocen": "new grades",
  ćwiczenie: "exercise",
  ćwiczenia: "exercises",
  ćwiczeń: "exercises",
  misja: "mission",
  misje: "missions",
  misji: "missions",
  lekcja: "lesson",
  lekcje: "lessons",
  lekcji: "lessons",
  dzień: "day",
  dni: "days",

  // Subjects
  "średnia {p0}": "average {p0}",
  "ostatnio {p0}": "latest {p0}",
  "{p0}% samodzielnie": "{p0}% without help",
  "{p0}% drogi": "{p0}% of the way",
  "zmiana od miesiąca": "change since last month",
  "Coraz lepiej": "Improving",
  "Duży postęp": "Great progress",
  "Warto poćwiczyć": "Worth practising",
  "Pierwsza ocena": "First grade",
  "Trochę trudniej": "A little harder",
  Świetnie: "Excellent",
  "Dobrze idzie": "Going well",
  "W porządku": "All right",
  "Pierwsze próby": "First attempts",
  "Coraz pewniej": "Growing in confidence",
  "Jeszcze z podpowiedzią": "Still with hints",
  "Ciekawość rośnie": "Curiosity is growing",

  // The weekly summary
  "W tych dniach nie było lekcji, był czas na odpoczynek.":
    "There were no lessons in this period, so there was time to rest.",
  "Z tych dni nie ma wpisów frekwencji.": "No attendance has been entered for this period.",
  "{p0} ma obecność na wszystkich lekcjach z tych dni.": "{p0} was at every lesson in this period.",
  "{p0} ma obecność na {p1} z {p2} lekcji.": "{p0} was at {p1} of {p2} lessons.",
  "Nieobecności do usprawiedliwienia: {p0}.": "Absences to explain: {p0}.",
  "Zadania po terminie: {p0}.": "Overdue assignments: {p0}.",
  "W dzienniku: {p0}.": "In the gradebook: {p0}.",
  "W dzienniku: {p0}, średnio {p1}.": "In the gradebook: {p0}, {p1} on average.",
  "Coraz lepiej idzie {p0}.": "{p0} is improving.",
  "Żaden przedmiot nie potrzebuje teraz dodatkowej uwagi.":
    "No subject needs extra attention right now.",
  "Więcej uwagi potrzebuje teraz {p0}.": "{p0} needs a little more attention right now.",
  "Więcej uwagi potrzebują teraz {p0} i {p1}.":
    "{p0} and {p1} need a little more attention right now.",
  "Więcej uwagi potrzebują teraz {p0}, {p1} i inne przedmioty.":
    "{p0}, {p1} and other subjects need a little more attention right now.",
  "Po lekcjach: {p0}, razem około {p1} min nauki.":
    "After school: {p0}, about {p1} minutes of learning in all.",
  "Po lekcjach: {p0} i {p1}, razem około {p2} min nauki.":
    "After school: {p0} and {p1}, about {p2} minutes of learning in all.",

  // Dates ahead
  "Do oddania": "To hand in",
  "Do potwierdzenia": "To confirm",
  "Oceny przewidywane": "Predicted grades",
  przedmiot: "subject",
  przedmioty: "subjects",
  przedmiotów: "subjects",
  "Po terminie": "Overdue",
  "Zgoda udzielona": "Consent given",
  "Bez zgody": "No consent",
  "Czeka na zgodę": "Awaits consent",
  "Można pisać": "Open now",
  Dzisiaj: "Today",
  Jutro: "Tomorrow",
  "Za {p0} dni": "In {p0} days",

  // What has happened
  "Nieobecność do usprawiedliwienia": "Absence to explain",
  "Usprawiedliwienie czeka na decyzję": "Absence note awaits a decision",
  "Nieobecność usprawiedliwiona": "Excused absence",
  Spóźnienie: "Late",
  "Praca oddana": "Work handed in",
  "Praca sprawdzona": "Work marked",
  "bez podpowiedzi": "without hints",
  "{p0} bez podpowiedzi": "{p0} without hints",

  // Together
  "{p0} idzie teraz trochę trudniej. Kilka spokojnych minut razem bywa warte więcej niż kolejna strona zadań.":
    "{p0} is a little harder right now. A few calm minutes together can be worth more than another page of exercises.",
  "Krótka zabawa przy stole to dobra okazja, żeby pogadać o tym, co ostatnio cieszy, a co martwi.":
    "A short game at the table is also a good time to chat about what has been fun lately, and what has been a worry.",

  "Pizza z papieru": "Paper pizza",
  "Zobaczycie, ile to pół, ćwierć i trzy czwarte":
    "You will see how much a half, a quarter and three quarters are",
  "2 kartki": "2 sheets of paper",
  talerzyk: "a small plate",
  ołówek: "a pencil",
  nożyczki: "scissors",
  "Odrysujcie talerzyk na obu kartkach i wytnijcie dwie takie same pizze.":
    "Trace the plate on both sheets and cut out two pizzas of the same size.",
  "Jedną złóżcie na pół i rozetnijcie. Drugą złóżcie na pół dwa razy i rozetnijcie na ćwiartki.":
    "Fold one in half and cut it. Fold the other in half twice and cut it into quarters.",
  "Przykryjcie połówkę ćwiartkami. Ile się zmieściło?": "Cover a half with quarters. How many fit?",
  "Niech dziecko zamówi u Ciebie trzy czwarte pizzy. Potem zamieńcie się rolami.":
    "Let your child order three quarters of a pizza from you. Then swap roles.",
  "Kiedy kawałek jest większy: gdy pizzę dzielą cztery osoby czy osiem?":
    "When is a slice bigger: when four people share a pizza, or eight?",
  "Gdzie jeszcze w domu widać połówki i ćwiartki?":
    "Where else at home can you see halves and quarters?",
  "Zostańcie przy połówkach i całych pizzach.": "Stick to halves and whole pizzas.",
  "Ile to razem połówka i ćwiartka? Ułóżcie, a potem zapiszcie: 1/2 + 1/4 = 3/4.":
    "How much are a half and a quarter together? Lay them out, then write it down: 1/2 + 1/4 = 3/4.",

  "Sklepik z promocją": "A shop with a sale",
  "Policzycie w pamięci, ile naprawdę daje zniżka":
    "You will work out in your heads what a discount is really worth",
  "5 rzeczy z kuchni": "5 things from the kitchen",
  karteczki: "slips of paper",
  "Ustawcie pięć rzeczy na stole i dajcie im okrągłe ceny, na przykład 8, 20 albo 40 zł.":
    "Put five things on the table and give them round prices, such as 8, 20 or 40 zł.",
  "Ogłoś promocję: wszystko 25% taniej. To znaczy o ćwierć ceny, więc 40 zł zmienia się w 30 zł.":
    "Announce a sale: 25% off everything. That is a quarter of the price, so 40 zł becomes 30 zł.",
  "Dziecko liczy nowe ceny i sprzedaje Ci dwie rzeczy. Ile płacisz razem?":
    "Your child works out the new prices and sells you two things. How much do you pay in all?",
  "Zamieńcie się miejscami. Pomyl się raz specjalnie i daj się na tym złapać.":
    "Swap places. Make one mistake on purpose and let yourself be caught.",
  "Co wyjdzie taniej: rzecz za 40 zł o połowę taniej czy rzecz za 30 zł z rabatem 30%? (20 zł i 21 zł)":
    "Which is cheaper: something that costs 40 zł at half price, or something that costs 30 zł with 30% off? (20 zł and 21 zł)",
  "Weźcie tylko zniżki 50% i 10%.": "Only use discounts of 50% and 10%.",
  "Najpierw 20% taniej, a potem od nowej ceny jeszcze 10%. Czy to razem 30%? (Nie, 28%.)":
    "First 20% off, then another 10% off the new price. Is that 30% in all? (No, 28%.)",

  "Trzy rzeczy z czapki": "Three things from a hat",
  "Opowiecie historię, która ma początek, kłopot i zakończenie":
    "You will tell a story with a beginning, some trouble and an ending",
  czapka: "a hat",
  "6 drobiazgów": "6 little things",
  kartka: "a sheet of paper",
  "Wrzućcie do czapki sześć drobiazgów: klucz, guzik, łyżeczkę, co jest pod ręką.":
    "Drop six little things into a hat: a key, a button, a teaspoon, whatever is at hand.",
  "Dziecko losuje trzy i zaczyna opowieść o kimś, kto bardzo czegoś chce. Pierwszy drobiazg musi się w niej pojawić.":
    "Your child picks three without looking and begins a story about someone who wants something very much. The first thing has to appear in it.",
  "Z drugim drobiazgiem Ty dodajesz kłopot. Z trzecim dziecko wymyśla, jak się z niego wydostać.":
    "With the second thing you add some trouble. With the third your child finds a way out of it.",
  "Ułóżcie razem ostatnie zdanie i zapiszcie je na pamiątkę.":
    "Make up the last sentence together and write it down to keep.",
  "Które słowo z tej historii podoba Wam się najbardziej?":
    "Which word in this story do you like best?",
  "Co bohater czuł, kiedy zaczął się kłopot?": "How did the hero feel when the trouble began?",
  "Wylosujcie jedną rzecz i opowiedzcie, skąd się wzięła w czapce.":
    "Pick one thing without looking and say how it got into the hat.",
  "Opowiedzcie to jeszcze raz, tym razem oczami kogoś, kto bohaterowi przeszkadzał.":
    "Tell it once more, this time through the eyes of someone who stood in the hero’s way.",

  "Mieszkanie po angielsku": "Home in English",
  "Nazwiecie rzeczy, które widzicie codziennie": "You will name the things that you see every day",
  "8 karteczek": "8 slips of paper",
  "taśma klejąca": "sticky tape",
  "Wybierzcie osiem rzeczy w jednym pokoju i napiszcie ich angielskie nazwy, na przykład table, chair, window.":
    "Choose eight things in one room and write their English names, such as table, chair, window.",
  "Przyklejcie karteczki na miejsca i przeczytajcie je na głos, raz szeptem, raz jak robot.":
    "Stick the slips in their places and read them aloud, once in a whisper, once like a robot.",
  "Zagrajcie w zgadywanie. Jedna osoba mówi: I spy something beginning with T. Druga pyta: Is it the table?":
    "Play a guessing game. One of you says: I spy something beginning with T. The other asks: Is it the table?",
  "Zdejmijcie karteczki, wymieszajcie je i przyklejcie jeszcze raz z pamięci.":
    "Take the slips off, mix them up and stick them back from memory.",
  "Które angielskie nazwy brzmią podobnie do polskich? (Na przykład lamp i sofa.)":
    "Which English names sound like the Polish ones? (Lamp and sofa, for example.)",
  "Weźcie cztery rzeczy i narysujcie je obok słów.":
    "Take four things and draw them beside the words.",
  "Dodajcie, co gdzie stoi: The lamp is next to the sofa.":
    "Add where things stand: The lamp is next to the sofa.",

  "Pieprz, który ucieka": "Pepper on the run",
  "Sprawdzicie, że woda ma na wierzchu coś w rodzaju skórki":
    "You will find that water has a kind of skin",
  "głęboki talerz": "a soup plate",
  woda: "water",
  "mielony pieprz": "ground pepper",
  "płyn do naczyń": "washing-up liquid",
  "Nalejcie do talerza wody i posypcie ją cienko pieprzem. Zobaczcie, że pływa.":
    "Pour water into the plate and sprinkle it thinly with pepper. See how it floats.",
  "Dotknijcie środka czystym palcem. Co się stało? Prawie nic.":
    "Touch the middle with a clean finger. What happened? Hardly anything.",
  "Niech każdy zgadnie, co będzie z odrobiną płynu do naczyń na palcu.":
    "Let everyone guess what will happen with a little washing-up liquid on your finger.",
  "Dotknijcie wody jeszcze raz. Pieprz ucieka na brzegi!":
    "Touch the water again. The pepper runs to the edge!",
  "Cząsteczki wody mocno się trzymają i napinają jej powierzchnię. Płyn ją w środku rozluźnia, a mocniej napięta woda przy brzegu ciągnie pieprz do siebie.":
    "The particles of water hold on to each other tightly and stretch its surface. The liquid loosens it in the middle, and the tighter water at the edge pulls the pepper over.",
  "Po prostu patrzcie i opowiadajcie, co widać.": "Just watch and say what you see.",
  "Spróbujcie drugi raz w tej samej wodzie. Dlaczego już nie działa? (Płyn jest wszędzie, więc nic już nie ciągnie.)":
    "Try again in the same water. Why doesn’t it work any more? (The liquid is everywhere, so nothing pulls now.)",

  "Sznurek czasu": "A string of time",
  "Ułożycie historię rodziny po kolei": "You will put your family’s story in order",
  "długi sznurek": "a long piece of string",
  klamerki: "clothes pegs",
  "Rozciągnijcie sznurek między krzesłami. Prawy koniec to dzisiaj, lewy to najdawniejsze wspomnienie w rodzinie.":
    "Stretch the string between two chairs. The right end is today, the left one the earliest memory in the family.",
  "Zapiszcie kilka wydarzeń z rokiem: czyjeś narodziny, przeprowadzkę, pierwszy dzień szkoły.":
    "Write down a few events with their year: someone’s birth, a move, a first day at school.",
  "Przypnijcie je po kolei. Im więcej lat między nimi, tym większy odstęp.":
    "Peg them up in order. The more years between them, the wider the gap.",
  "Dodajcie rok 2004, kiedy Polska weszła do Unii Europejskiej. Kto z Was był już wtedy na świecie?":
    "Add the year 2004, when Poland joined the European Union. Which of you had already been born?",
  "O co zapytacie najstarszą osobę w rodzinie, gdy znów się zobaczycie?":
    "What will you ask the oldest person in your family when you next meet?",
  "Ułóżcie po kolei tylko trzy wydarzenia z życia dziecka.":
    "Put just three events from your child’s life in order.",
  "Zaznaczcie, gdzie kończy się XX wiek. (Z ostatnim dniem roku 2000.)":
    "Mark where the 20th century ends. (With the last day of the year 2000.)",
};
