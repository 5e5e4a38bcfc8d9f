/**
 * Supplies the English wording for five science lessons: scientific method, digestion, states of
 * water, plants, and the heart and circulation. Each property pairs a full Polish sentence with
 * its translation, and the Polish sentence itself is what a caller looks up. The lessons sit one
 * after another in a single flat object, separated only by comments with their ids, and within
 * each the sentences run from title and goals through materials, classroom steps and tasks to
 * differentiation hints. The export has the same name as the maths table, so a module using both
 * by name has to rename one or import them as namespaces.
 */
export const english: Record<string, string> = {
  // przyroda
  "Badacz pyta, mierzy i sprawdza": "A scientist asks, measures and checks",
  "Uczeń planuje proste doświadczenie, zmieniając w nim tylko jedną rzecz.":
    "The pupil plans a simple experiment in which only one thing changes.",
  "Uczeń zapisuje wyniki pomiarów w tabeli.": "The pupil writes measurements in a table.",
  "Uczeń odróżnia obserwację od wniosku.": "The pupil tells an observation from a conclusion.",
  "Mówię, co w doświadczeniu zmieniam, a co zostawiam takie samo.":
    "I say what I change in an experiment and what I keep the same.",
  "Wyciągam wniosek dopiero po obejrzeniu wszystkich wyników.":
    "I draw a conclusion only when I have seen all the results.",
  "Paski ręcznika papierowego, gazety i zeszytu":
    "Strips of kitchen towel, newspaper and exercise book",
  "Kubki z zabarwioną wodą": "Cups of coloured water",
  "Linijki i zegar z sekundnikiem": "Rulers and a clock with a second hand",
  "Rozlej odrobinę wody, podaj trzy rodzaje papieru i zapytaj, czym wytrzeć i skąd ta pewność.":
    "Spill a little water, offer three kinds of paper and ask which to wipe it with and how they can be sure.",
  "Zaplanujcie uczciwą próbę: co musi być równe w każdym kubku i po czym poznamy zwycięzcę?":
    "Plan a fair test: what must be equal in every cup, and how will we know which paper wins?",
  "Grupy zanurzają końce pasków na dwie minuty, mierzą, jak wysoko doszła woda, i powtarzają próbę.":
    "Groups dip the ends of the strips for two minutes, measure how high the water climbed, and repeat the test.",
  "Zbierzcie wyniki w jednej tabeli i poszukajcie pomiaru, który nie pasuje do innych, oraz jego przyczyny.":
    "Collect the results in one table and look for a measurement that does not fit, and for its cause.",
  "Dokończcie: „Teraz wiemy, że…, ale nadal nie wiemy, czy…”.":
    "Finish the sentence: “Now we know that…, but we still do not know whether…”.",
  "Dziennik pogody: dwa tygodnie pomiarów i własna prognoza na piętnasty dzień.":
    "Weather diary: two weeks of measurements and our own forecast for the fifteenth day.",
  "Lupa na parapecie: pięć szczegółów, których gołym okiem nie widać.":
    "Magnifying glass on the window sill: five details that the naked eye misses.",
  "Rzeżucha w trzech miejscach klasy i codzienny pomiar linijką.":
    "Cress in three places in the classroom, measured every day with a ruler.",
  "Ola chce sprawdzić, czy rzeżucha kiełkuje w ciemności; co powinna zmienić, a co zostawić takie samo?":
    "Ola wants to know whether cress sprouts in the dark; what should she change, and what should she keep the same?",
  "Wskaż obserwację: „liść ma 7 cm”, „liść jest najładniejszy”, „liść jutro spadnie”.":
    "Point to the observation: “the leaf is 7 cm long”, “the leaf is the prettiest”, “the leaf will fall tomorrow”.",
  "Dobierz przyrząd (lupa, termometr, kompas) do pytania: gdzie jest północ, jak ciepło, ile nóg ma mrówka?":
    "Match a magnifier, a thermometer and a compass to: where is north, how warm is it, how many legs has an ant?",
  "Patrz przez pięć minut w jedno miejsce za oknem i zapisz pięć faktów, bez ocen i domysłów.":
    "Watch one place outside your window for five minutes and write five facts, with no opinions or guesses.",
  "Powieś dwie mokre chusteczki w różnych miejscach domu i zapisz, która wyschła szybciej i dlaczego.":
    "Hang two wet tissues in different places at home and write which dried faster and why.",
  "Sprawdź, czy sól przyspiesza topnienie kostki lodu; zapisz pytanie, przewidywanie, wynik i wniosek.":
    "Find out whether salt makes an ice cube melt faster; write the question, prediction, result and conclusion.",
  "Relację z doświadczenia narysujcie w czterech kadrach, jak komiks, zamiast nagrywać film.":
    "Draw the report of the experiment in four frames, like a comic, instead of filming it.",
  "Daj gotową tabelę i prowadź pomiary krok po kroku.":
    "Give a table to fill in and take the measurements step by step.",
  "Przed zanurzeniem pasków każdy zapisuje przewidywanie i jego powód.":
    "Before the strips go in everybody writes down a prediction and the reason for it.",
  "Niech uczeń zaplanuje następną próbę, która sprawdzi wpływ szerokości paska.":
    "Let the pupil plan the next test, on whether the width of the strip matters.",
  // prz-organizm
  "Podróż kanapki przez organizm": "A sandwich’s journey through the body",
  "Uczeń wymienia po kolei odcinki przewodu pokarmowego.":
    "The pupil names the parts of the digestive tract in order.",
  "Uczeń opisuje, co dzieje się z pokarmem w każdym z nich.":
    "The pupil describes what happens to food in each of them.",
  "Uczeń uzasadnia, dlaczego warto dokładnie gryźć.":
    "The pupil explains why food should be chewed well.",
  "Pokazuję na sobie, którędy wędruje pokarm.": "I show on my own body which way food goes.",
  "Wyjaśniam, po co organizm trawi pokarm.": "I explain why the body digests food.",
  "Kromki chleba i wafle ryżowe bez glutenu": "Slices of bread and gluten-free rice cakes",
  "Sznurki o długości 25 cm, 6 m i 1,5 m": "String in lengths of 25 cm, 6 m and 1.5 m",
  "Kartki z nazwami narządów": "Cards with the names of organs",
  "Zapytaj o alergie, rozdaj po kęsie chleba lub wafla i niech klasa żuje go minutę; jak zmienia się smak?":
    "Ask about allergies, give out a bite of bread or rice cake to chew for a minute: how does the taste change?",
  "Opowiedz drogę kęsa; uczniowie pokazują ją na sobie i przy każdym narządzie mówią, co się tam dzieje.":
    "Tell the story of the bite; pupils trace its path on their own bodies and say what happens in each organ.",
  "Grupy układają przewód pokarmowy ze sznurków, podpisują go i szukają sposobu, by zmieścić 6 m w brzuchu.":
    "Groups lay out the tract in string, label its parts and look for a way to fit 6 m into a belly.",
  "Jedna osoba idzie wzdłuż sznurka jako kanapka, a klasa opowiada, co spotyka ją na przystankach.":
    "One pupil walks along the string as the sandwich; the class tells what meets it at every stop.",
  "Uczniowie piszą do swojego żołądka jedno zdanie: podziękowanie albo obietnicę.":
    "Pupils write one sentence to their stomach: a thank-you or a promise.",
  "Żywy model: klasa ustawia się jak przełyk i przesuwa piłkę kolejnymi uściskami.":
    "Living model: the class lines up as a gullet and squeezes a ball along.",
  "Talerz na jutro: śniadanie złożone z obrazków i uzasadnienie każdego wyboru.":
    "A plate for tomorrow: a breakfast of pictures and a reason for every choice.",
  "Wyścig tabletek musujących: cała kontra pokruszona, i rozmowa, co to mówi o gryzieniu.":
    "A race of fizzy tablets, a whole one against a crushed one, and what it says about chewing.",
  "Ułóż po kolei: żołądek, jama ustna, jelito cienkie, przełyk, jelito grube.":
    "Put in order: stomach, mouth, small intestine, gullet, large intestine.",
  "Narysuj zarys ciała i zaznacz w nim serce, płuca i żołądek.":
    "Draw the outline of a body and mark the heart, the lungs and the stomach in it.",
  "Wyjaśnij, po co gryziemy, używając słów: zęby, ślina, kawałki.":
    "Explain why we chew, using the words teeth, saliva and pieces.",
  "Policz, ile razy gryziesz jeden kęs chleba, i porównaj wynik z kimś z domu.":
    "Count how many times you chew one bite of bread and compare with somebody at home.",
  "Napisz w pięciu zdaniach pamiętnik ziarnka grochu, które wędruje przez układ pokarmowy.":
    "Write the diary of a pea on its way through the digestive system, in five sentences.",
  "Ułóż jadłospis na jeden dzień i przy każdym posiłku napisz, co daje organizmowi.":
    "Plan the meals of one day and write what each gives the body.",
  "Odrysujcie na szarym papierze jedną osobę i wklejcie w sylwetkę narządy z kolorowych kartek.":
    "Draw round somebody on brown paper and stick in organs cut from coloured sheets.",
  "Daj kartki z rysunkami narządów i poproś o ułożenie trzech pierwszych.":
    "Give cards with drawings of the organs and ask for the first three in order.",
  "Do każdego odcinka poproś o jeden czasownik, np. miażdży, miesza, wchłania.":
    "Ask for one verb for each part, such as crushes, mixes, absorbs.",
  "Zapytaj, po co jelito cienkie jest tak długie i pofałdowane od środka.":
    "Ask what the small intestine gains by being so long and folded inside.",
  // prz-woda
  "Woda zmienia postać": "Water changes its form",
  "Uczeń rozpoznaje trzy stany skupienia wody.": "The pupil recognises the three states of water.",
  "Uczeń nazywa topnienie, krzepnięcie, parowanie i skraplanie.":
    "The pupil names melting, freezing, evaporation and condensation.",
  "Uczeń opisuje krążenie wody w przyrodzie.": "The pupil describes the water cycle.",
  "Podaję przykład każdej przemiany z własnego domu.":
    "I give an example of each change from my own home.",
  "Wyjaśniam, skąd biorą się krople na zimnej szybie.":
    "I explain where the drops on a cold window come from.",
  "Kostki lodu": "Ice cubes",
  "Czajnik, rękawica kuchenna i zimna pokrywka do pokazu":
    "A kettle, an oven glove and a cold lid for a demonstration",
  "Metalowy talerzyk, wełniana szmatka i kubek wody":
    "A metal plate, a woollen cloth and a cup of water",
  "Karty z nazwami przemian": "Cards with the names of the changes",
  "Połóż kostkę lodu na dłoni chętnej osoby i zapytaj, co znika, co się pojawia i skąd bierze się zimno.":
    "Put an ice cube on a volunteer’s hand and ask what disappears, what appears and why it feels cold.",
  "Z dala od uczniów trzymaj w rękawicy zimną pokrywkę nad parą z czajnika; grupy rysują, co widzą.":
    "Away from the pupils hold a cold lid, in an oven glove, over a steaming kettle; groups draw what they see.",
  "Grupy kładą lód na metalu, na wełnie i w wodzie, zgadują kolejność topnienia i co 3 minuty notują zmiany.":
    "Groups put ice on metal, on wool and in water, guess which melts first and note changes every 3 minutes.",
  "Opisuj zdarzenia, np. „okulary zaparowały po wejściu do domu”; uczniowie unoszą kartę z nazwą przemiany.":
    "Describe events, such as “my glasses misted up indoors”; pupils hold up the name of the change.",
  "Narysujcie wspólnie drogę kropli z kałuży do chmury i z powrotem i podpiszcie strzałki.":
    "Together draw the journey of a drop from a puddle to a cloud and back, and label the arrows.",
  "Wyścig kałuż: obrysowanie kałuży kredą i sprawdzanie jej brzegu na każdej przerwie.":
    "Puddle race: chalking round a puddle and checking its edge every break.",
  "Deszcz w słoiku z ciepłą wodą, przykrytym talerzykiem z lodem.":
    "Rain in a jar of warm water, covered by a plate with ice on it.",
  "Sztuka lodu: zamrażanie liści w foremkach i wystawa, która znika.":
    "Ice art: freezing leaves in moulds for an exhibition that disappears.",
  "Nazwij przemiany: lód → woda, woda → para, para → woda, woda → lód.":
    "Name the changes: ice → water, water → vapour, vapour → water, water → ice.",
  "Wyjaśnij, dlaczego pranie schnie także wtedy, gdy nie świeci słońce.":
    "Explain why washing dries even when the sun is not shining.",
  "Wybierz temperaturę, w której zamarza czysta woda: 0°C, 10°C czy 100°C.":
    "Choose the temperature at which pure water freezes: 0°C, 10°C or 100°C.",
  "Wlej po trzy łyżki wody na talerz i do szklanki, zaczekaj dobę i zapisz, skąd ubyło więcej.":
    "Pour three spoonfuls of water onto a plate and into a glass, wait a day and note which lost more.",
  "Chuchnij na zimne lustro, poczekaj minutę i opisz dwie przemiany, które na nim zaszły.":
    "Breathe on a cold mirror, wait a minute and describe the two changes that took place on it.",
  "Zaznacz poziom wody w plastikowym kubku, zamroź ją i wyjaśnij, co się zmieniło.":
    "Mark the water level in a plastic cup, freeze it and explain what has changed.",
  "Obieg wody da się odegrać: krople wstają, łączą się w chmurę, stygną i spadają na dywan.":
    "The water cycle can be acted out: drops rise, join in a cloud, cool and fall on the carpet.",
  "Zacznij od topnienia i zamarzania, a parę dodaj na końcu.":
    "Start with melting and freezing and add vapour at the end.",
  "Przy każdej przemianie dopiszcie, czy woda ciepło pobiera, czy oddaje.":
    "Add to each change whether the water takes heat in or gives it off.",
  "Dlaczego lód pływa i co by było z rybami w stawie, gdyby tonął?":
    "Why does ice float, and what would become of the fish in a pond if it sank?",
  // bio-rosliny
  "Jak pije roślina?": "How does a plant drink?",
  "Uczeń rozpoznaje organy rośliny i nazywa ich zadania.":
    "The pupil recognises the organs of a plant and names their jobs.",
  "Uczeń opisuje drogę wody od korzenia do liścia.":
    "The pupil describes how water travels from the root to the leaf.",
  "Uczeń wyjaśnia, do czego roślinie potrzebne jest światło.":
    "The pupil explains what a plant needs light for.",
  "Pokazuję na żywej roślinie, którędy płynie woda.":
    "I show on a live plant which way the water flows.",
  "Przewiduję, co stanie się z rośliną, gdy jeden organ zawiedzie.":
    "I predict what happens to a plant when one organ fails.",
  "Białe kwiaty i seler naciowy od wczoraj w barwionej wodzie":
    "White flowers and celery, in coloured water since yesterday",
  "Lupy i nożyczki": "Magnifying glasses and scissors",
  "Rośliny wyjęte z ziemi razem z korzeniami": "Plants taken out of the soil with their roots",
  "Postaw na biurku kwiaty, które od wczoraj stoją w niebieskiej wodzie, i poczekaj na pytania klasy.":
    "Put flowers that have stood in blue water since yesterday on your desk and wait for questions.",
  "Uczniowie przecinają seler w poprzek, pod lupą szukają barwnych punktów i domyślają się, czym one są.":
    "Pupils cut the celery across, look for coloured dots with a magnifier and work out what they are.",
  "Trzy stacje z żywą rośliną: korzeń, łodyga, liść; grupy rysują szczegół i piszą, do czego służy.":
    "Three stations with live plants, root, stem and leaf: groups draw a detail and write what it is for.",
  "Ogłoś awarię „korzeń bez włośników”, potem „tydzień bez światła”; pary piszą, co stanie się z rośliną.":
    "Announce a breakdown, “a root without hairs”, then “a week without light”; pairs write what will happen to the plant.",
  "Ułóżcie od lewej do prawej rysunki z całej klasy tak, by pokazały podróż jednej kropli wody.":
    "Put the drawings of the whole class in order so that they show the journey of one drop of water.",
  "Warzywniak botanika: sortowanie marchwi, sałaty, kalarepy i pomidora według organów.":
    "The botanist’s greengrocer: sorting carrot, lettuce, kohlrabi and tomato by organ.",
  "Hotel dla fasoli: trzy słoiki, trzy warunki i kartoteka gości na dwa tygodnie.":
    "Bean hotel: three jars, three sets of conditions and a guest book for two weeks.",
  "Mapa drzew wokół szkoły narysowana z odcisków liści.":
    "A map of the trees around the school drawn with leaf prints.",
  "Nazwij organ: pobiera wodę z gleby, unosi liście ku światłu, wytwarza pokarm.":
    "Name the organ: takes water from the soil, lifts the leaves to the light, makes food.",
  "Który organ jemy: marchew, sałata, kalafior, jabłko?":
    "Which organ do we eat: carrot, lettuce, cauliflower, apple?",
  "Roślina stoi w ciemnej szafie, ale jest podlewana; wyjaśnij, dlaczego mimo to marnieje.":
    "A plant stands in a dark cupboard but is watered; explain why it withers all the same.",
  "Obejrzyj trzy warzywa w kuchni i zapisz, jaką częścią rośliny jest każde z nich.":
    "Look at three vegetables in the kitchen and write which part of a plant each of them is.",
  "Osłoń na dobę liść rośliny przezroczystym woreczkiem i opisz, co pojawiło się w środku i skąd.":
    "Cover a leaf of a plant with a clear bag for a day and describe what has appeared inside and where it came from.",
  "Zaplanuj doświadczenie, które pokaże, czy fasola potrzebuje światła, żeby wykiełkować.":
    "Plan an experiment to show whether beans need light to sprout.",
  "Obejrzyjcie rośliny na szkolnych parapetach i sprawdźcie, w którą stronę zwracają liście.":
    "Look at the plants on the school’s window sills and find which way they turn their leaves.",
  "Zacznij od podpisania trzech organów na żywej roślinie.":
    "Start by labelling three organs on a live plant.",
  "Łącz budowę z zadaniem: dlaczego liść jest płaski, a korzeń rozgałęziony?":
    "Link shape and job: why is a leaf flat and a root branched?",
  "Dołóż kaktus: skąd bierze pokarm, skoro nie ma zwykłych liści?":
    "Add a cactus: where does it get its food, since it has no ordinary leaves?",
  // bio-czlowiek
  "Serce na treningu": "The heart in training",
  "Uczeń mierzy tętno i zapisuje wyniki w tabeli.":
    "The pupil measures a pulse and writes the results in a table.",
  "Uczeń opisuje drogę krwi w małym i dużym obiegu.":
    "The pupil describes how blood travels through the lungs and through the body.",
  "Uczeń wyjaśnia, dlaczego wysiłek przyspiesza pracę serca.":
    "The pupil explains why effort makes the heart beat faster.",
  "Z wykresu odczytuję, jak szybko moje serce wraca do spokoju.":
    "I read from a chart how fast my heart calms down.",
  "Śledzę krwinkę i mówię, gdzie oddaje tlen, a gdzie go pobiera.":
    "I follow a blood cell and say where it gives off oxygen and where it takes it up.",
  "Zegar z sekundnikiem": "A clock with a second hand",
  "Duży schemat krążenia krwi": "A large diagram of the circulation",
  "Papier w kratkę": "Squared paper",
  "Niech klasa zaciśnie pięść 70 razy w ciągu minuty i policzy, ile takich ruchów robi serce przez dobę.":
    "Let the class clench a fist 70 times in a minute and then work out how often a heart does it in a day.",
  "Uczniowie śledzą na schemacie oba obiegi krwi, a potem odnajdują tętno i liczą je przez 15 sekund.":
    "Pupils follow both circuits of the blood on the diagram, then find their pulse and count it for 15 seconds.",
  "Pary mierzą tętno w spoczynku, po minucie przysiadów i co minutę odpoczynku, po czym rysują wykres.":
    "Pairs take the pulse at rest, after a minute of squats and each minute of rest, and draw a chart.",
  "Zakryj podpisy schematu; pary piszą, jak krew płynie z serca do dłoni i z powrotem i gdzie oddaje tlen.":
    "Cover the labels; pairs write how blood flows from the heart to the hand and back, and where it gives off oxygen.",
  "Porównajcie kształt wykresów, a nie rekordy, i ustalcie, o czym taki pomiar jeszcze nic nie mówi.":
    "Compare the shapes of the charts, not the records, and agree what a measurement like this does not tell us.",
  "Serce z krzeseł: uczniowie są zastawkami, a krew to czerwone i niebieskie kartki.":
    "A heart of chairs, with pupils for valves and red and blue cards for blood.",
  "Rozmowa z pielęgniarką szkolną o ciśnieniu i o tym, jak się je mierzy.":
    "A conversation with the school nurse about blood pressure and how it is measured.",
  "Muzyka a tętno: pomiar po spokojnym i po szybkim utworze.":
    "Music and the pulse: measuring after a slow piece and after a fast one.",
  "Tętno Oli to 19 uderzeń w ciągu 15 sekund; ile to uderzeń na minutę?":
    "Ola’s pulse is 19 beats in 15 seconds; how many is that a minute?",
  "Ułóż w kolejności, w jakiej płynie krew: lewy przedsionek, tętnica płucna, prawa komora, żyła płucna.":
    "Put these in the order in which blood flows through them: left atrium, pulmonary artery, right ventricle, pulmonary vein.",
  "Wyjaśnij, dlaczego podczas biegu jednocześnie szybciej oddychamy i szybciej bije nam serce.":
    "Explain why during a run we breathe faster and our heart beats faster at the same time.",
  "Zmierz tętno rano po przebudzeniu i wieczorem i zapisz oba wyniki.":
    "Take your pulse when you wake up and in the evening and write down both results.",
  "Zmierz tętno dwóm osobom w spoczynku i po minucie marszu i przedstaw wyniki w tabeli.":
    "Take two people’s pulse at rest and after a minute’s walk and put the results in a table.",
  "Wyjaśnij w pięciu zdaniach, dlaczego lewa komora serca ma grubsze ściany niż prawa.":
    "Explain in five sentences why the left ventricle has thicker walls than the right.",
  "Tętno liczcie palcami, bez zegarków i aplikacji; prowadzący mówi tylko „start” i „stop”.":
    "Count the pulse with your fingers, without watches or apps; somebody only says “start” and “stop”.",
  "Kto nie może ćwiczyć, mierzy czas i prowadzi tabelę pary.":
    "Anyone who cannot exercise keeps the time and fills in the pair’s table.",
  "Wykres dostaje podpis: jedno zdanie, w którym jest liczba.":
    "The chart gets a caption: one sentence with a number in it.",
  "Zapytaj, dlaczego serce sportowca bije w spoczynku wolniej niż serce innych ludzi.":
    "Ask why an athlete’s heart beats more slowly at rest than other people’s.",
};
