/**
 * Maps whole Polish lesson sentences to their English versions, in one flat table grouped by
 * lesson id. The Polish text itself is the key, so a lookup needs every character to match,
 * including „ ” quotes and final punctuation; rewording a Polish sentence means changing its key
 * here. One sentence can have only one translation across all groups. A missing key yields
 * undefined, although the Record type promises a string. Figures must agree in both languages,
 * because answers depend on them: 40 N against 25 N leaves 15 N forward. “Dzisiaj gramy na
 * kubkach” stays Polish in the English text, since pupils notate the rhythm of those very words.
 */
export const english: Record<string, string> = {
  // fiz-sily
  "Tarcie: wróg czy sprzymierzeniec?": "Friction: enemy or ally?",
  "Uczeń mierzy siłę tarcia siłomierzem.": "The pupil measures friction with a force meter.",
  "Uczeń wskazuje, od czego zależy tarcie.": "The pupil says what friction depends on.",
  "Uczeń wyznacza siłę wypadkową działającą na ciało.":
    "The pupil finds the resultant force on a body.",
  "Rysuję siły strzałkami o właściwym kierunku, zwrocie i długości.":
    "I draw forces as arrows with the right direction and length.",
  "Wyjaśniam, dlaczego raz chcemy więcej tarcia, a raz mniej.":
    "I explain why we sometimes want more friction and sometimes less.",
  "Siłomierz i klocek z haczykiem dla grupy":
    "A force meter and a block with a hook for each group",
  "Papier ścierny, okrągłe ołówki i obciążniki": "Sandpaper, round pencils and weights",
  "Dwa zeszyty": "Two exercise books",
  "Papier w kratkę i linijki": "Squared paper and rulers",
  "Przełóż na przemian kartki dwóch zeszytów i poproś dwie osoby, by rozdzieliły je, ciągnąc za grzbiety.":
    "Interleave the pages of two exercise books and ask two pupils to pull them apart by the spines.",
  "Uczniowie ciągną klocek równym ruchem, odczytują siłomierz i uzasadniają, że odczyt mówi im o tarciu.":
    "Pupils pull the block steadily, read the force meter and explain why the reading tells them about friction.",
  "Grupy badają po jednej zmianie: podłoże, obciążenie, ołówki pod klockiem, i wpisują wyniki do tabeli.":
    "Groups test one change each, the surface, the load or pencils under the block, and fill in a table.",
  "Podaj sytuacje, np. hamowanie, zacięty zamek, oblodzony chodnik; uczniowie piszą „więcej” lub „mniej”.":
    "Name situations, such as braking, a stuck zip or an icy path; pupils write “more” or “less”.",
  "Narysujcie siły działające na klocek ciągnięty ze stałą prędkością i sprawdźcie długości strzałek.":
    "Draw the forces on a block pulled at constant speed and check the lengths of the arrows.",
  "Bieżnik na próbę: buty całej klasy na pochylonej desce i pytanie, które zsuną się ostatnie.":
    "Sole test: the class’s shoes on a sloping board, and which will slide last.",
  "Poduszkowiec z balonu i płyty CD: co zrobiło się z tarciem?":
    "A hovercraft made of a balloon and a CD: what has become of the friction?",
  "Dzień bez tarcia: opowiadanie, w którym znika ono o siódmej rano.":
    "A day without friction: a story in which it vanishes at seven in the morning.",
  "Na sanki działa siła 40 N do przodu i 25 N tarcia; podaj wartość i zwrot siły wypadkowej.":
    "A sledge is pulled forward with 40 N and held back by 25 N of friction; give the size and direction of the resultant force.",
  "Klocek ciągnięty siłą 3 N porusza się ze stałą prędkością; ile wynosi siła tarcia?":
    "A block pulled with 3 N moves at constant speed; how large is the friction?",
  "Podaj dwa miejsca w rowerze, w których tarcie ma być duże, i dwa, w których ma być małe.":
    "Name two places on a bicycle where friction should be large and two where it should be small.",
  "Narysuj biegnącą osobę, zaznacz, gdzie tarcie nie daje jej się poślizgnąć, i pokaż rysunek na lekcji.":
    "Draw somebody running, mark where friction keeps them from slipping and show the drawing in class.",
  "Połóż gumkę i monetę na książce, unoś jej brzeg i zapisz, co zsunie się pierwsze i dlaczego.":
    "Put a rubber and a coin on a book, raise its edge and write which slides first and why.",
  "Wózek o masie 5 kg pcha siła 20 N, a tarcie wynosi 5 N; oblicz jego przyspieszenie.":
    "A trolley of 5 kg is pushed with 20 N against 5 N of friction; find its acceleration.",
  "Prawdziwe klocki wystarczą za symulację, a wyniki zbierze wielki wykres rysowany kredą.":
    "Real blocks do better than a simulation, and a giant chalk chart collects the results.",
  "Porównaj tylko dwa podłoża i narysuj strzałki razem z uczniem.":
    "Compare only two surfaces and draw the arrows together.",
  "Przewidźcie, co zmieni położenie klocka na węższym boku, i dopiero wtedy zmierzcie.":
    "Predict what changes when the block lies on its narrower side, and only then measure.",
  "Dlaczego ruszyć ciężką szafę jest trudniej niż potem ją przesuwać?":
    "Why is it harder to get a heavy wardrobe moving than to keep it moving?",
  // chem-reakcje
  "Reakcja czy przemiana fizyczna?": "A reaction or a physical change?",
  "Uczeń odróżnia reakcję chemiczną od przemiany fizycznej.":
    "The pupil tells a chemical reaction from a physical change.",
  "Uczeń podaje oznaki reakcji, które zaobserwował.":
    "The pupil names signs of a reaction that they observed.",
  "Uczeń zapisuje przebieg reakcji słownie, wskazując substraty i produkty.":
    "The pupil writes a reaction in words and points out reactants and products.",
  "Pytam, czy powstała nowa substancja, zanim powiem „reakcja”.":
    "I ask whether there is a new substance before I say “reaction”.",
  "Pracuję w okularach i niczego nie próbuję.": "I wear goggles and taste nothing.",
  "Soda oczyszczona, ocet, sól i cukier": "Baking soda, vinegar, salt and sugar",
  "Sok z czerwonej kapusty i kostki lodu": "Red cabbage juice and ice cubes",
  "Okulary ochronne i szklanki": "Goggles and glasses",
  "Wsyp cukier do wody, a sodę do octu, i zapytaj, w której szklance powstało coś, czego nie było.":
    "Stir sugar into water and soda into vinegar, and ask in which glass something new has appeared.",
  "Spiszcie oznaki reakcji, a potem poszukajcie takich, które mylą, np. bąbelków w gotującej się wodzie.":
    "List the signs of a reaction and then look for misleading ones, such as bubbles in boiling water.",
  "Grupy szukają nowych substancji: lód w cieple, sól w wodzie, ocet z sodą, ocet z sokiem z kapusty.":
    "Groups look for new substances: ice in the warm, salt in water, vinegar with soda, vinegar with cabbage juice.",
  "Czytaj: gwóźdź rdzewieje, masło się topi, ciasto się piecze, kreda się kruszy; przy reakcji klasa wstaje.":
    "Read: a nail rusts, butter melts, a cake bakes, chalk crumbles; pupils stand up for a reaction.",
  "Zapiszcie słownie reakcję z dzisiejszej lekcji i wskażcie produkt, który uciekł ze szklanki.":
    "Write a reaction from the lesson in words and point to the product that left the glass.",
  "Kuchnia chemika: przepis na naleśniki z zaznaczonymi przemianami i reakcjami.":
    "The chemist’s kitchen: a pancake recipe with its changes and reactions marked.",
  "Gaszenie świeczki gazem z sody i octu, przelanym jak woda; pokaz nauczyciela.":
    "The teacher puts out a candle with the gas from soda and vinegar, poured like water.",
  "Atomy z klocków: rozbierz substraty i zbuduj z tych samych części produkty.":
    "Atoms in bricks: take the reactants apart and build the products from the same pieces.",
  "Dokończ słownie: magnez + tlen → __, i nazwij typ tej reakcji.":
    "Finish in words: magnesium + oxygen → __, and name the type of this reaction.",
  "Z 4 g wodoru i 32 g tlenu, które przereagowały całkowicie, powstała woda; ile gramów?":
    "4 g of hydrogen and 32 g of oxygen reacted completely to give water; how many grams of it?",
  "Reakcja czy przemiana fizyczna: parowanie wody, spalanie świecy, rozpuszczanie soli, rdzewienie?":
    "Reaction or physical change: water evaporating, a candle burning, salt dissolving, rust forming?",
  "Wypisz z domu dwie przemiany fizyczne i dwie reakcje chemiczne.":
    "List two physical changes and two chemical reactions from your home.",
  "Z dorosłym wlej łyżkę octu na łyżeczkę sody i opisz, po czym poznajesz, że to reakcja.":
    "With an adult pour a spoonful of vinegar onto a teaspoon of soda and describe how you know it is a reaction.",
  "Zapisz i uzgodnij równanie spalania magnezu w tlenie i policz atomy po obu stronach.":
    "Write and balance the equation for magnesium burning in oxygen and count the atoms on both sides.",
  "Porównajcie z bliska zardzewiałe i nowe gwoździe i opiszcie, co się zmieniło, a co nie.":
    "Look closely at rusty and new nails and describe what has changed and what has not.",
  "Daj kartę z pytaniami: co było, co jest i czy to nadal ta sama substancja.":
    "Give a card with the questions: what was there, what is there now, and is it still the same substance.",
  "Każda próba kończy się nazwaną oznaką i zapisem słownym.":
    "Every test ends with a named sign and an equation in words.",
  "Zapytaj, dlaczego podarcie kartki nie jest reakcją, choć nie da się go cofnąć.":
    "Ask why tearing paper is not a reaction, though it cannot be undone.",
  // muz-nuty
  "Rytm na kubkach: wartości nut": "Cup rhythms: note values",
  "Uczeń rozpoznaje całą nutę, półnutę, ćwierćnutę i ósemkę.":
    "The pupil recognises semibreves, minims, crotchets and quavers.",
  "Uczeń wykonuje rytm z zapisu w metrum 4/4.": "The pupil performs a written rhythm in 4/4 time.",
  "Uczeń układa własny rytm i go zapisuje.": "The pupil makes up a rhythm and writes it down.",
  "Utrzymuję równy puls, gdy inni grają coś innego.":
    "I keep a steady pulse while others play something else.",
  "Sprawdzam, czy wartości nut wypełniają cały takt.":
    "I check that the note values fill the whole bar.",
  "Plastikowy kubek dla każdego": "A plastic cup for everybody",
  "Karty z nutami i pauzami": "Cards with notes and rests",
  "Dzwonki lub pianino": "A glockenspiel or a piano",
  "Maszerujcie w równym pulsie i klaszczcie najpierw na każdy krok, potem na co drugi i na co czwarty.":
    "March to a steady pulse and clap first on every step, then on every second and every fourth.",
  "Dopasujcie do tych klaśnięć karty z nutami i sprawdźcie, jak zmieścić dwa klaśnięcia w jednym kroku.":
    "Match note cards to these claps and find out how to fit two claps into one step.",
  "Grupy układają z kart dwa takty na 4/4 i ćwiczą je na kubkach, używając dna, brzegu i ławki.":
    "Groups lay out two bars of 4/4 in cards and practise them on cups, using the base, the rim and the desk.",
  "Jedna grupa gra, a pozostałe zapisują, co słyszą; o różnicach rozstrzyga powtórka, nie głosowanie.":
    "One group plays and the others write what they hear; differences are settled by a repeat, not by a vote.",
  "Złóżcie rytmy grup w jeden utwór i zakończcie go wspólną całą nutą na dzwonkach.":
    "Join the groups’ rhythms into one piece and end it with a semibreve together on the glockenspiel.",
  "Rytm z imion: klasa wystukuje listę obecności i szuka imion o takim samym rytmie.":
    "Rhythm of names: the class taps the register and looks for names with the same rhythm.",
  "Dyrygent ciszy: pauza na znak ręki w najmniej oczekiwanym miejscu.":
    "Conductor of silence: a rest at a hand signal, where nobody expects it.",
  "Odgłosy kuchni ułożone w utwór z refrenem.":
    "Kitchen sounds arranged into a piece with a chorus.",
  "Ile ćwierćnut trwa tyle co cała nuta, a ile ósemek tyle co półnuta?":
    "How many crotchets last as long as a semibreve, and how many quavers as long as a minim?",
  "Uzupełnij takt na 4/4: półnuta, ćwierćnuta, __.":
    "Complete the bar of 4/4: minim, crotchet, __.",
  "Zapisz nutami rytm zdania „Dzisiaj gramy na kubkach” i wyklaszcz go.":
    "Write the rhythm of “Dzisiaj gramy na kubkach” in notes and clap it.",
  "Wyklaszcz refren ulubionej piosenki i sprawdź, czy liczy się go na trzy, czy na cztery.":
    "Clap the chorus of your favourite song and find out whether it counts in threes or fours.",
  "Zapisz dwa takty na 4/4 z półnut, ćwierćnut i ósemek i naucz ich kogoś w domu.":
    "Write two bars of 4/4 with minims, crotchets and quavers and teach them to somebody at home.",
  "Ułóż rytm na dwa kuchenne przedmioty, zapisz go nutami i wykonaj z drugą osobą.":
    "Make up a rhythm for two kitchen objects, write it in notes and perform it with somebody.",
  "Puls trzyma jedna grupa, stukając stopami, bez podkładu z głośnika; co minutę zmienia ją następna.":
    "One group keeps the pulse with its feet, with no backing track; every minute the next takes over.",
  "Zostań przy ćwierćnutach i półnutach i licz na głos razem z grupą.":
    "Stick to crotchets and minims and count aloud with the group.",
  "Dodaj ósemki i jedną pauzę w każdym takcie.": "Add quavers and one rest to every bar.",
  "Dodaj nutę z kropką lub takt na 3/4 i poproś o opis, co się zmieniło.":
    "Add a dotted note or a bar of 3/4 and ask what has changed.",
  // plast-techniki
  "Miasto z odcisków: frotaż i kolaż": "A city of rubbings: frottage and collage",
  "Uczeń wykonuje frotaż, czyli odbitkę faktury.":
    "The pupil makes a frottage, a rubbing of a texture.",
  "Uczeń komponuje kolaż z własnych odbitek.":
    "The pupil composes a collage from their own rubbings.",
  "Uczeń opisuje pracę, używając słów „faktura” i „kompozycja”.":
    "The pupil describes a work with the words texture and composition.",
  "Dobieram fakturę do tego, co przedstawiam.": "I choose a texture that suits what I show.",
  "Układam elementy na próbę, zanim je przykleję.":
    "I try out where the pieces go before I glue them.",
  "Cienki papier i kredki świecowe": "Thin paper and wax crayons",
  "Liście, monety, siatka i tektura falista": "Leaves, coins, netting and corrugated card",
  "Nożyczki, klej i karton na tło": "Scissors, glue and card for the background",
  "Ukryj pod kartką przedmiot i pocieraj ją kredką, aż ktoś rozpozna, co wyłania się spod spodu.":
    "Hide something under a sheet and rub it with a crayon until somebody recognises what appears.",
  "Uczniowie zbierają w sali pięć różnych odbitek i sprawdzają, jak zmienia je nacisk i kolor kredki.":
    "Pupils collect five rubbings in the classroom and see how pressure and colour change them.",
  "Z odbitek powstaje miasto: uczniowie wycinają domy, drzewa i ulice, przesuwają je i dopiero potem kleją.":
    "The rubbings become a city: pupils cut out houses, trees and streets, move them about and only then glue.",
  "Cicha galeria: każdy zostawia przy dwóch pracach karteczkę z nazwą faktury, która działa najmocniej.":
    "Silent gallery: everybody leaves a note beside two works, naming the texture that is most effective.",
  "Autorzy podpisują prace jak w muzeum: tytuł, technika, rok, i czytają jeden podpis na głos.":
    "The artists label their works as in a museum, with title, technique and year, and read one label out.",
  "Las Maxa Ernsta: jak z odbitek desek powstały drzewa, ptaki i niepokój?":
    "Max Ernst’s forest: how did rubbings of floorboards become trees, birds and unease?",
  "Spacer po fakturach wokół szkoły z kredką i notesem.":
    "A walk among the textures around the school with a crayon and a notebook.",
  "Wspólna mapa: miasta z całej klasy połączone jedną ulicą.":
    "A shared map: everybody’s cities joined by one street.",
  "Narysuj samymi kreskami faktury: futro, mur, woda, trawa.":
    "Draw these textures with nothing but lines: fur, a wall, water, grass.",
  "Nazwij techniki: odbijanie faktury przez pocieranie, naklejanie skrawków, malowanie farbą wodną.":
    "Name the techniques: rubbing a texture onto paper, gluing scraps, painting with watercolour.",
  "Zaprojektuj w dwóch szkicach to samo miasto: spokojne i pełne ruchu.":
    "Design the same city in two sketches: a calm one and a busy one.",
  "Odbij ołówkiem pięć faktur ze swojego domu i podpisz, skąd pochodzą.":
    "Make pencil rubbings of five textures at home and write where they are from.",
  "Zrób pocztówkę z wycinków starej gazety w najwyżej trzech kolorach i przynieś ją na lekcję.":
    "Make a postcard of old newspaper cuttings in three colours at most and bring it to class.",
  "Połącz frotaż i rysunek w pracy „Niewidzialny lokator mojego domu” i przynieś ją na lekcję.":
    "Combine frottage and drawing in a work called “The invisible lodger in my house” and bring it to class.",
  "Przynieście książki o sztuce i szukajcie w nich prac, których chce się dotknąć.":
    "Bring art books and look for works that you want to touch.",
  "Przyklej przedmiot do ławki taśmą, żeby nie uciekał spod kartki.":
    "Tape the object to the desk so that it does not slip from under the sheet.",
  "Ogranicz paletę do dwóch kolorów i poproś o pokazanie głębi.":
    "Keep the palette to two colours and ask the pupils to show depth.",
  "Poproś o kompozycję, w której jedna faktura gra zupełnie inną rolę niż w naturze.":
    "Ask for a composition where a texture plays a very different part from the one it has in nature.",
  // tech-rower
  "Rower gotowy do drogi": "A bicycle ready for the road",
  "Uczeń sprawdza stan techniczny roweru według listy.":
    "The pupil checks a bicycle against a list.",
  "Uczeń wymienia obowiązkowe wyposażenie roweru.":
    "The pupil names the equipment that a bicycle must have.",
  "Uczeń sygnalizuje ręką zamiar skrętu.": "The pupil signals a turn by hand.",
  "Znajduję w rowerze usterkę i mówię, czym grozi.":
    "I find a fault in a bicycle and say what it could lead to.",
  "Wyjaśniam, komu ustępuję na skrzyżowaniu bez znaków.":
    "I explain who I give way to at a junction without signs.",
  "Rower z trzema przygotowanymi usterkami": "A bicycle with three faults prepared",
  "Pompka, kask i klucz do siodełka": "A pump, a helmet and a spanner for the saddle",
  "Makieta skrzyżowania i autka": "A model junction and toy cars",
  "Wprowadź do sali rower z trzema usterkami i ogłoś, że wracasz nim dziś do domu; kto Cię powstrzyma?":
    "Bring in the faulty bicycle and announce that you will ride it home today; who will stop you?",
  "Uczniowie oglądają rower od kół w górę, tworzą listę przeglądu i zaznaczają, co jest obowiązkowe.":
    "Pupils look at the bicycle from the wheels up, write a checklist and mark what the law requires.",
  "Trzy stacje po pięć minut: pompowanie koła, dopasowanie kasku i siodełka, znaki ręką w marszu.":
    "Three stations of five minutes: pumping a tyre, fitting helmet and saddle, hand signals on foot.",
  "Ustaw rower i auta na makiecie bez znaków; pary wskazują, kto jedzie pierwszy i dlaczego.":
    "Place a bicycle and cars at the model junction without signs; pairs say who goes first, and why.",
  "Każdy wpisuje do karty przeglądu jedną rzecz, którą sprawdzi przed najbliższą jazdą.":
    "Everybody enters on a check card one thing to check before the next ride.",
  "Tor na boisku: slalom, jazda po linii i zatrzymanie przed kredową kreską.":
    "A course on the playground: a slalom, riding along a line and stopping at a chalk mark.",
  "Znaki z pudełka: losowanie znaku i pokazanie bez słów, co robi rowerzysta.":
    "Signs from a box: picking a sign and showing without words what a cyclist does.",
  "Rozmowa z policjantem o karcie rowerowej i najczęstszych błędach.":
    "A conversation with a police officer about the cycling permit and common mistakes.",
  "Skreśl to, co nie jest obowiązkowe w rowerze: hamulec, bagażnik, dzwonek, tylne światło odblaskowe.":
    "Cross out what a bicycle does not have to have: a brake, a luggage rack, a bell, a rear reflector.",
  "Narysuj skrzyżowanie bez znaków i zaznacz pojazd, któremu rowerzysta jadący prosto ustępuje.":
    "Draw a junction without signs and mark the vehicle that a cyclist going straight on gives way to.",
  "Ponumeruj kroki skrętu w lewo: sygnał ręką, spojrzenie za siebie, skręt, ustąpienie pierwszeństwa.":
    "Number the steps of a left turn: hand signal, looking back, turning, giving way.",
  "Sprawdź z dorosłym hamulce i opony w rowerze lub hulajnodze i zapisz, co wymaga naprawy.":
    "With an adult check the brakes and tyres of a bicycle or scooter and write what needs repair.",
  "Zaprojektuj kartę przeglądu roweru z sześcioma punktami i rysunkami i pokaż ją na lekcji.":
    "Design a bicycle check card with six points and drawings, and show it in class.",
  "Narysuj drogę do szkoły i opisz, jak pokonać trzy trudne miejsca; rysunek pokaż na lekcji.":
    "Draw your way to school and describe how to pass three difficult places; show the drawing in class.",
  "Narysujcie skrzyżowanie kredą na boisku i przejdźcie je pieszo, każdy jako inny pojazd.":
    "Chalk a junction on the playground and walk through it, everybody as a different vehicle.",
  "Daj rower z jedną usterką i listę z obrazkami.":
    "Give a bicycle with one fault and a list with pictures.",
  "Usterki ułóżcie od najgroźniejszej i uzasadnijcie kolejność.":
    "Put the faults in order, the most dangerous first, and give reasons.",
  "Dodaj na makiecie tramwaj lub drogę dla rowerów i zapytaj, co się zmienia.":
    "Add a tram or a cycle path to the model and ask what changes.",
};
