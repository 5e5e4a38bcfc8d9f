/**
 * Maps Polish lesson sentences to their English wording, with the whole Polish text as the key, in
 * one flat table grouped by lesson only through comments. A lookup must match character for
 * character, including typographic quotes, ellipses and the final full stop: "Talia kart" gives "A
 * pack of cards", while "talia kart" gives undefined. The Record type accepts any string as a key,
 * so the compiler reports no missing entry, and rewording a Polish sentence means changing its key
 * here too. Because lessons share one namespace, a sentence used in two of them has a single
 * translation. Keys that are valid identifiers, such as Stoper, need no quotes.
 */
export const english: Record<string, string> = {
  // wf-zdrowie
  "Rozgrzewka według własnego planu": "A warm-up to our own plan",
  "Uczeń wyjaśnia, po co ciału rozgrzewka.": "The pupil explains what a warm-up does for the body.",
  "Uczeń układa rozgrzewkę we właściwej kolejności.":
    "The pupil puts a warm-up together in the right order.",
  "Uczeń bezpiecznie prowadzi ćwiczenie dla grupy.":
    "The pupil leads an exercise for a group safely.",
  "Dobieram ćwiczenia do sportu, który potem uprawiam.":
    "I choose exercises that suit the sport to follow.",
  "Zwalniam, gdy ciało daje mi sygnał, że ma dość.":
    "I slow down when my body tells me that it has had enough.",
  "Skakanki i piłki": "Skipping ropes and balls",
  Pachołki: "Cones",
  Stoper: "A stopwatch",
  "Poproś o spokojny skłon i zapamiętanie, dokąd sięgają dłonie; ten sam skłon wróci na koniec lekcji.":
    "Ask for a gentle forward bend and have the pupils remember how far their hands reach; they will repeat it at the end.",
  "Prowadź rozgrzewkę od marszu do podskoków i przy każdym ćwiczeniu pytaj, którą część ciała budzi.":
    "Lead a warm-up from walking to jumping and with every exercise ask which part of the body it wakes.",
  "Cztery stacje po trzy minuty: skakanka, slalom, rzuty do celu, podpór; między nimi minuta oddechu.":
    "Four stations of three minutes: skipping, slalom, throwing at a target, plank; a minute’s rest between them.",
  "Grupy losują sport, w trzy minuty układają do niego rozgrzewkę i prowadzą ją dla sąsiadów.":
    "Groups pick a sport, plan a warm-up for it in three minutes and lead it for their neighbours.",
  "Powtórzcie w kole skłon z początku lekcji i porównajcie, co się zmieniło.":
    "In a circle repeat the bend from the start of the lesson and compare what has changed.",
  "Rozgrzewka z talii kart: kolor wybiera ćwiczenie, a liczba powtórzenia.":
    "A warm-up from a pack of cards: the suit picks the exercise, the number the repetitions.",
  "Cień: jedna osoba się porusza, druga odbija każdy jej ruch.":
    "Shadow: one pupil moves, the other mirrors every movement.",
  "Przerwa w ruchu: klasa układa dwuminutowy zestaw dla młodszych uczniów.":
    "Active break: the class plans two minutes of movement for younger pupils.",
  "Ułóż od najspokojniejszego: sprint, trucht, krążenia ramion, marsz.":
    "Put in order, the calmest first: sprint, jog, arm circles, walk.",
  "Dobierz po dwa ćwiczenia rozgrzewające do pływania, piłki nożnej i skoku w dal.":
    "Choose two warm-up exercises each for swimming, football and the long jump.",
  "Zapisz w tabeli tygodnia, kiedy się ruszasz, i podkreśl dzień, w którym przyda się spacer.":
    "Note in a weekly table when you move, and underline the day that could do with a walk.",
  "Zrób pięciominutową rozgrzewkę z kimś z domu.":
    "Do a five-minute warm-up with somebody at home.",
  "Przez tydzień zapisuj minuty ruchu i zaznacz dni, w których uzbierało się co najmniej 60.":
    "For a week note your minutes of movement and mark the days with at least 60.",
  "Ułóż trzy krótkie treningi na tydzień i napisz, po czym po miesiącu poznasz postęp.":
    "Plan three short workouts a week and write how you will recognise progress after a month.",
  "Każda osoba pokazuje jeden ruch, a klasa powtarza go w kole; nagranie nie jest potrzebne.":
    "Everybody shows one movement and the class repeats it in a circle; no video is needed.",
  "Zaproponuj wolniejsze tempo i ćwiczenie przy ścianie lub w parze.":
    "Offer a slower pace and exercises at the wall or in pairs.",
  "Niech uczeń sam znajdzie tempo, przy którym w biegu można jeszcze rozmawiać.":
    "Let the pupil find the pace at which they can still talk while running.",
  "Powierz prowadzenie stacji i poprawianie techniki bez oceniania osób.":
    "Let the pupil lead a station and correct technique, without judging people.",
  // wychowawcza
  "Umowa klasowa, która działa": "A class agreement that works",
  "Uczeń mówi, czego potrzebuje, żeby dobrze czuć się w klasie.":
    "The pupil says what they need to feel well in class.",
  "Uczeń współtworzy zasady i uzasadnia swoje propozycje.":
    "The pupil helps to make rules and gives reasons for their proposals.",
  "Uczeń przyjmuje decyzję grupy, nawet gdy głosował inaczej.":
    "The pupil accepts the group’s decision even after voting differently.",
  "Formułuję zasadę tak, że da się sprawdzić, czy jej przestrzegamy.":
    "I word a rule so that we can see whether we keep it.",
  "Słucham do końca, zanim odpowiem.": "I listen to the end before I answer.",
  "Karteczki i kropki samoprzylepne": "Sticky notes and dots",
  "Arkusz na umowę": "A sheet for the agreement",
  "Talia kart": "A pack of cards",
  "Zagrajcie w karty według reguł, które zmieniasz bez zapowiedzi, i zapytaj, co było w tym najgorsze.":
    "Play cards by rules that you change without notice, and ask what was worst about it.",
  "Każdy pisze anonimowo, co pomaga mu w klasie, a co przeszkadza; wspólnie połączcie podobne kartki.":
    "Everybody writes anonymously what helps them in class and what gets in the way; group similar notes.",
  "Grupy zamieniają kartki w zasady bez słowa „nie” i dopisują, po czym poznać, że zasada działa.":
    "Groups turn the notes into rules without the word “not” and add how to tell that a rule works.",
  "Klasa wybiera kropkami pięć zasad i przy każdej ustala, co robimy, gdy ktoś o niej zapomni.":
    "The class picks five rules with dots and agrees for each what we do when somebody forgets it.",
  "Podpiszcie umowę, wybierzcie dzień jej przeglądu i osoby, które o nim przypomną.":
    "Sign the agreement, choose a day to review it and the people who will remind us.",
  "Minuta wdzięczności: na koniec tygodnia trzy osoby dziękują komuś za konkretną rzecz.":
    "A minute of thanks: at the end of the week three people thank somebody for something particular.",
  "Most z gazet i taśmy: zespół buduje w ciszy, a potem omawia, kto jak pomagał.":
    "A bridge of newspaper and tape: a team builds in silence, then talks about who helped and how.",
  "Skrzynka spraw: kartki z problemami omawiane raz w tygodniu w kręgu.":
    "Problem box: notes on problems, talked over in a circle once a week.",
  "Zamień zakazy na zasady: „nie krzycz”, „nie spóźniaj się”, „nie wyśmiewaj”.":
    "Turn the bans into rules: “don’t shout”, “don’t be late”, “don’t mock”.",
  "Dopisz do zasady „słuchamy się nawzajem” trzy zachowania, które można zobaczyć.":
    "Add to the rule “we listen to each other” three kinds of behaviour that can be seen.",
  "Opisz sytuację, w której dobra zasada pomogła komuś, kto sam bał się odezwać.":
    "Describe a situation where a good rule helped somebody who was afraid to speak up.",
  "Zapytaj kogoś w domu o zasadę z jego klasy i oceń, czy przydałaby się dzisiaj.":
    "Ask somebody at home for a rule from their class and judge whether it would be useful today.",
  "Ułóż trzy zasady klasowego czatu i zaznacz tę, której najtrudniej dotrzymać.":
    "Write three rules for a class chat and mark the hardest to keep.",
  "Zaplanuj, jak sprawdzić po miesiącu, czy umowa działa: ułóż trzy pytania i sposób zebrania odpowiedzi.":
    "Plan how to check after a month that the agreement works: three questions and a way to collect answers.",
  "Głosujcie guzikami wrzucanymi do kubków podpisanych zasadami.":
    "Vote with buttons dropped into cups labelled with the rules.",
  "Daj początek zdania: „Dobrze mi się uczy, gdy…”.":
    "Give the beginning of a sentence: “I learn well when…”.",
  "Sprawdźcie, czy zasada dotyczy także nauczycieli.":
    "Check whether the rule applies to teachers too.",
  "Powierz prowadzenie rozmowy i pilnowanie, by odezwał się każdy, kto chce.":
    "Let the pupil lead the discussion and see that everybody who wants to speak can.",
  // wych-emocje
  "Stres przed sprawdzianem: co pomaga?": "Stress before a test: what helps?",
  "Uczeń rozpoznaje u siebie objawy stresu.": "The pupil recognises signs of stress in themselves.",
  "Uczeń poznaje i wypróbowuje trzy sposoby na napięcie.":
    "The pupil learns and tries out three ways to deal with tension.",
  "Uczeń wie, do kogo w szkole zwrócić się po pomoc.":
    "The pupil knows who to ask for help at school.",
  "Nazywam to, co czuję, zanim zacznę działać.": "I name what I feel before I act.",
  "Wybieram sposób, który pomaga mnie, a nie ten, który jest modny.":
    "I choose the way that helps me, not the one in fashion.",
  "Zarys postaci na dużym arkuszu": "The outline of a figure on a large sheet",
  "Karteczki dla każdego": "Small notes for everybody",
  "Adresy pomocy: pedagog, psycholog, telefon 116 111":
    "Where to find help: school counsellor, psychologist, helpline 116 111",
  "Opowiedz o własnym stresie przed ważnym dniem i zapytaj, gdzie w ciele czuje się go najwcześniej.":
    "Talk about your own stress before an important day and ask where in the body it is felt first.",
  "Uczniowie przyklejają na zarysie postaci objawy stresu i oddzielają mobilizujące od blokujących.":
    "Pupils stick signs of stress onto the figure and separate those that spur us on from those that block us.",
  "Trzy stacje: oddech z dłuższym wydechem, plan powtórki na trzy dni, rozmowa ze sobą jak z przyjacielem.":
    "Three stations: breathing out slowly, a revision plan for three days, talking to yourself as you would to a friend.",
  "Przeczytaj list Kuby, który uczy się dopiero w noc przed sprawdzianem; pary piszą mu dwie rady.":
    "Read a letter from Kuba, who only studies the night before a test; pairs write him two pieces of advice.",
  "Każdy zapisuje dla siebie jeden sposób na ten tydzień i nazwisko dorosłego, któremu ufa.":
    "Everybody writes for themselves one way to try this week and the name of an adult they trust.",
  "Słoik spokoju: pomysły klasy na kartkach, z których można losować przed trudnym dniem.":
    "Jar of calm: the class’s ideas on slips to draw from before a hard day.",
  "Gość na lekcji: pedagog lub psycholog odpowiada na anonimowe pytania.":
    "A guest in class: the school counsellor or psychologist answers anonymous questions.",
  "Spacer w parach z pytaniem „co ostatnio Ci się udało?”.":
    "A walk in pairs with the question “what has gone well for you lately?”.",
  "Zaznacz w skali od 0 do 10 swój stres przed sprawdzianem, występem i wizytą u dentysty.":
    "Mark on a scale from 0 to 10 your stress before a test, a performance and a visit to the dentist.",
  "Zamień myśl „na pewno mi się nie uda” na zdanie, które jest prawdziwe i pomaga.":
    "Turn the thought “I am sure to fail” into a sentence that is true and helps.",
  "Rozłóż powtórkę czterech tematów na trzy dni po 30 minut i zaplanuj przerwy.":
    "Spread the revision of four topics over three days of 30 minutes and plan the breaks.",
  "Wypróbuj wieczorem pięć spokojnych oddechów i zapisz, co się zmieniło.":
    "Try five calm breaths in the evening and write what has changed.",
  "Przez trzy dni notuj, kiedy pojawia się stres i co choć trochę pomaga.":
    "For three days note when stress appears and what helps even a little.",
  "Przygotuj dla młodszej klasy jednostronicowy poradnik „Dzień przed sprawdzianem”.":
    "Make a one-page guide for a younger class: “The day before a test”.",
  "Wystarczą okno i minuta ciszy: pięć rzeczy widzę, cztery słyszę, trzy czuję pod palcami.":
    "A window and a quiet minute will do: five things I see, four I hear, three I feel under my fingers.",
  "Pozwól pisać lub rysować zamiast mówić i nie dopytuj o szczegóły.":
    "Let pupils write or draw instead of speaking, and do not press for details.",
  "Podzielcie sposoby na te przed sprawdzianem i te w jego trakcie.":
    "Sort the methods into those for before a test and those for during it.",
  "Narysujcie wykres: kiedy stres pomaga, a od kiedy jest go za dużo?":
    "Draw a chart: when does stress help, and when does it become too much?",
};
