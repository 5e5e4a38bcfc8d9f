/**
 * Maps the Polish wording of the planet missions to English, with the full Polish sentence as the
 * key. Keys are the prompts, answer labels and replies from planetMissions, grouped under comments
 * that match the mission ids. A lookup succeeds only on an identical string, so changing even a
 * comma or a curly quote in missions.ts means changing the key here too. Record<string, string>
 * accepts any key, so the compiler does not notice a mismatch, and a plain lookup then yields
 * undefined. "60 kg" maps to itself so that it still has an entry. A Polish string can have only
 * one English wording across all the missions here.
 */
export const english: Record<string, string> = {
  // planet-shadow
  "Słońce świeci Ani w plecy. Gdzie jest jej cień?":
    "The sun is shining on Ania’s back. Where is her shadow?",
  "Przed Anią": "In front of Ania",
  "Ania stoi słońcu na drodze. Cień idzie pierwszy, jakby wiedział, dokąd.":
    "Ania is standing in the sun’s way. Her shadow goes first, as if it knew the way.",
  "Za Anią": "Behind Ania",
  "Z tyłu świeci słońce i jest jasno. Gdzie światło nie doleci?":
    "The sun is back there, and it’s bright. Where can’t the light get to?",
  "Nad Anią": "Above Ania",
  "Nad Anią leci tylko wróbel. Cień lubi leżeć na ziemi.":
    "There’s only a sparrow above Ania. Shadows like to lie on the ground.",
  "Ania chce mieć cień dłuższy niż tata. Kiedy ma wyjść na dwór?":
    "Ania wants a shadow longer than her dad. When should she go outside?",
  "Pod koniec dnia": "Late in the day",
  "Niskie słońce rysuje długie cienie. Ania ma nogi jak żyrafa!":
    "A low sun draws long shadows. Ania has legs like a giraffe!",
  "W samo południe": "At noon",
  "Słońce jest wtedy wysoko i cień chowa się pod butami.":
    "The sun is high up then, and your shadow hides under your shoes.",
  "Gdy pada deszcz": "When it’s raining",
  "Słońce siedzi za chmurą i nie rysuje cieni.":
    "The sun is behind a cloud and isn’t drawing any shadows.",
  "Lampka świeci na ścianę. Ania robi z dłoni królika i zbliża go do lampki. Co zrobi cień?":
    "A lamp shines on the wall. Ania makes a rabbit with her hands and moves it closer to the lamp. What will its shadow do?",
  Urośnie: "Grow",
  "Bliżej lampki dłonie zasłaniają więcej światła. Uwaga, królik wielki jak szafa!":
    "Close to the lamp, her hands block more of the light. Watch out, a rabbit as big as a wardrobe!",
  Zmaleje: "Shrink",
  "Tak jest, gdy dłonie idą do ściany. A one idą w drugą stronę.":
    "That happens when hands move towards the wall. Hers are going the other way.",
  "Ucieknie pod łóżko": "Hide under the bed",
  "Cień nie ma łapek. Jest tam, gdzie dłonie zasłaniają światło.":
    "Shadows have no paws. This one is wherever her hands block the light.",
  // planet-bean
  "Fasola Fela śpi w suchej ziemi. Czego potrzebuje, żeby wykiełkować?":
    "Fay the bean is asleep in dry soil. What does she need to sprout?",
  Wody: "Water",
  "Fela wypiła, spęczniała i wystawiła biały ogonek. To korzeń!":
    "Fay drank, swelled up and stuck out a little white tail. It’s a root!",
  "Bajki na dobranoc": "A bedtime story",
  "Śpi już bardzo mocno. Dotknij ziemi. Czego w niej brakuje?":
    "She’s fast asleep already. Touch the soil. What’s missing in it?",
  "Kołderki ze śniegu": "A blanket of snow",
  "Brr! Na zimnie Fela śpi jeszcze dłużej. Jaka jest ta ziemia?":
    "Brrr! In the cold Fay sleeps even longer. What is the soil like?",
  "Fela stoi w kącie pokoju i pochyla się w stronę okna. Dlaczego?":
    "Fay stands in the corner of the room and leans towards the window. Why?",
  "Szuka światła": "She’s looking for light",
  "Dzięki światłu liście robią jedzenie. Fela idzie na obiad, tylko bez nóg.":
    "Leaves use light to make food. Fay is off to lunch, just without legs.",
  "Chce wyjść na spacer": "She wants to go for a walk",
  "Nie ma butów ani nóg. Co wpada przez okno, a do kąta ledwo dociera?":
    "No shoes, no legs. What comes in through the window but hardly reaches the corner?",
  "Ktoś ją popchnął": "Somebody pushed her",
  "Obróć doniczkę i poczekaj kilka dni. Fela znów się pochyli. Do czego?":
    "Turn the pot and wait a few days. Fay will lean over again. Towards what?",
  "Fela przekwitła. Po kwiatku został mały zielony strąk. Co w nim rośnie?":
    "Fay’s flower has gone. Now there’s a small green pod instead. What’s growing inside?",
  "Nowe fasolki": "New beans",
  "Siedzą w rzędzie jak w autobusie. Każda chce mieć na imię Fela.":
    "They sit in a row as if on a bus. Each of them wants to be called Fay.",
  "Drugi kwiatek": "Another flower",
  "W strąku jest ciemno i ciasno. Z czego wyrosła sama Fela?":
    "It’s dark and cramped in a pod. What did Fay herself grow from?",
  "Malutka gąsienica": "A tiny caterpillar",
  "Czasem wpada w gości, ale tu nie mieszka. Co jest w strąku grochu?":
    "One may drop in now and then, but it doesn’t live here. What’s inside a pea pod?",
  // planet-stork
  "Bocian Klemens spędza zimę w Afryce. Kiedy wraca do gniazda w Polsce?":
    "Clement the stork spends the winter in Africa. When does he return to his nest in Poland?",
  Wiosną: "In spring",
  "Klekocze już z komina. Żaby wolałyby, żeby jeszcze poleciał na wycieczkę.":
    "He’s clattering on the chimney. The frogs wish he’d go on another trip.",
  Jesienią: "In autumn",
  "Wtedy jest już daleko na południu. Kiedy u nas robi się ciepło?":
    "By then he’s far away in the south. When does it get warm here?",
  "W środku zimy": "In the middle of winter",
  "Gniazdo jest wtedy pełne śniegu. Poszukaj cieplejszej pory.":
    "The nest is full of snow then. Look for a warmer time.",
  "W listopadzie jeż wszedł pod stertę liści i zrobiło się cicho. Co tam robi?":
    "In November the hedgehog went under a pile of leaves, and now it’s quiet. What’s he doing?",
  "Śpi do wiosny": "Sleeping until spring",
  "Ciii! Tej sterty lepiej nie ruszać, bo ma lokatora.":
    "Shhh! Better leave that pile alone: somebody lives there.",
  "Szuka prezentów": "Looking for presents",
  "Nic tam nie szeleści. Kto zimą jest tak cicho?":
    "Nothing is rustling in there. Who is that quiet in winter?",
  "Czeka na autobus": "Waiting for the bus",
  "Poczeka do marca. Co można robić tak długo z zamkniętymi oczami?":
    "He’ll be waiting until March. What can you do for that long with your eyes shut?",
  "Gronostaj latem jest brązowy, a zimą biały. Po co zmienia futro?":
    "The stoat is brown in summer and white in winter. Why does he change his coat?",
  "Żeby zniknąć na śniegu": "To vanish in the snow",
  "Widać tylko czarny czubek ogona. Reszta bawi się w chowanego.":
    "All you see is the black tip of his tail. The rest of him is playing hide-and-seek.",
  "Bo brązowe jest w praniu": "The brown one is in the wash",
  "Futra nie da się zdjąć. Jakiego koloru jest zimą pole?":
    "You can’t take fur off. What colour is a field in winter?",
  "Żeby wyglądać jak bałwan": "To look like a snowman",
  "Marchewki nie założył. Kto mógłby go wypatrzyć na białym polu?":
    "He isn’t wearing a carrot. Who might spot him on a white field?",
  // planet-drop
  "Kropla Tekla opalała się na parapecie. Po godzinie parapet jest suchy. Gdzie jest Tekla?":
    "Tekla the drop was sunbathing on a windowsill. An hour later, the sill is dry. Where is Tekla?",
  "W powietrzu": "In the air",
  "Wyparowała. Pary wodnej nie widać, więc Tekla może właśnie siedzieć na Twoim nosie.":
    "She evaporated. You can’t see water vapour, so Tekla may be sitting on your nose right now.",
  "Wsiąkła w parapet": "Soaked into the sill",
  "Parapet jest z kamienia i nie pije. Dokąd Teklę mogło zabrać słońce?":
    "The sill is made of stone, and stone doesn’t drink. Where could the sun have taken Tekla?",
  "Nigdzie, już jej nie ma": "Nowhere, she’s gone for good",
  "Woda lubi się przebierać, ale nie znika. W co przebrało ją ciepło?":
    "Water loves dressing up, but it never disappears. What has the warmth dressed her up as?",
  "Tekla poleciała wysoko, gdzie jest zimno, i trafiła do chmury. Z czego jest chmura?":
    "Tekla flew up high, where it’s cold, and ended up in a cloud. What is a cloud made of?",
  "Z kropelek i lodu": "Droplets and ice",
  "W zimnie para zamienia się w malutkie kropelki i kryształki lodu. Dopiero je widać z ziemi.":
    "In the cold, vapour turns into tiny droplets and ice crystals. Those we can see from the ground.",
  "Z samej pary wodnej": "Nothing but water vapour",
  "Pary nie widać, a chmurę owszem. Co zrobił z parą chłód?":
    "You can’t see vapour, but you can see a cloud. What did the cold do to the vapour?",
  "Z waty": "Cotton wool",
  "Tekla sprawdziła. Jest mokro i wcale nie miękko.":
    "Tekla has checked. It’s wet, and not soft at all.",
  "Tekla spadła z deszczem do szklanej butelki. Butelka, pełna po korek, pękła w nocy na mrozie. Dlaczego?":
    "Tekla fell with the rain into a glass bottle. It was full to the cork, and it cracked in the frosty night. Why?",
  "Lód zajmuje więcej miejsca": "Ice takes up more room",
  "Woda, gdy zamarza, rozpycha się na wszystkie strony. Tekla przeprasza i prosi o większy pokój.":
    "When water freezes, it pushes out in all directions. Tekla is sorry and asks for a bigger room.",
  "Na mrozie każde szkło pęka": "All glass cracks in frost",
  "Obok stała pusta butelka i jest cała. Czym się różniły?":
    "An empty bottle stood next to it, and it’s fine. What was different about them?",
  "Lód waży więcej niż woda": "Ice weighs more than water",
  "Tekla waży tyle samo co wieczorem. Zmieniło się coś innego.":
    "Tekla weighs just what she did last night. Something else has changed.",
  // planet-museum
  "W muzeum ktoś zamienił tabliczki: pod wielorybem wisi „Ryba”. Co dowodzi, że to ssak?":
    "Someone has swapped the labels in the museum: the whale’s says “Fish”. What proves that it’s a mammal?",
  "Karmi młode mlekiem": "It feeds its young on milk",
  "Robią to tylko ssaki. Tabliczka „Ryba” wraca do rekina, który mruczy: „Nareszcie”.":
    "Only mammals do that. The “Fish” label goes back to the shark, who mutters, “At last.”",
  "Mieszka w morzu": "It lives in the sea",
  "Rekin też, a jest rybą. Szukaj czegoś, co łączy wieloryba z kotem.":
    "So does a shark, and that’s a fish. Look for something that a whale shares with a cat.",
  "Jest ogromny": "It’s enormous",
  "Rekin wielorybi ma kilkanaście metrów i nadal jest rybą.":
    "A whale shark grows longer than a bus, and it’s still a fish.",
  "Na szkielecie widać dłoń z bardzo długimi palcami. Obok leży kartka: „Futro, zęby, lata nocą”. Czyj to szkielet?":
    "A skeleton has a hand with very long fingers. A card beside it says: “Fur, teeth, flies at night”. Whose skeleton is it?",
  Nietoperza: "A bat’s",
  "Jego skrzydło to dłoń: między długimi palcami rozpina się skóra.":
    "Its wing is a hand, with skin stretched between the long fingers.",
  Sowy: "An owl’s",
  "Pora lotów się zgadza. A teraz zajrzyj sowie do dzioba i policz zęby.":
    "It’s out at the right time. Now look into the owl’s beak and count its teeth.",
  Ćmy: "A moth’s",
  "Ćma nie ma ani jednej kości, więc szkieletu po sobie nie zostawi.":
    "A moth hasn’t got a single bone, so it leaves no skeleton behind.",
  "W terrarium siedzi ktoś podobny do jaszczurki. Skórę ma wilgotną, bez łusek, a jako larwa oddychał skrzelami. Jaka tabliczka?":
    "Somebody in the tank looks like a lizard. Its skin is moist and has no scales, and as a larva it breathed through gills. Which label?",
  Płaz: "Amphibian",
  "To traszka, krewna żab. Muzeum się otwiera, a rekin nikomu nic nie powie.":
    "It’s a newt, a cousin of the frogs. The museum opens, and the shark won’t say a word.",
  Gad: "Reptile",
  "Gady noszą suchy płaszcz z łusek. A co ma na sobie ten tutaj?":
    "Reptiles wear a dry coat of scales. What’s this one wearing?",
  Ryba: "Fish",
  "Skrzela miał tylko jako larwa. Za to nogi ma aż cztery.":
    "It only had gills as a larva. But it’s got four legs.",
  // planet-moon
  "Astronautka upuszcza na Księżycu młotek i piórko z tej samej wysokości. Co spadnie pierwsze?":
    "On the Moon, an astronaut drops a hammer and a feather from the same height. Which lands first?",
  "Oba naraz": "Both at once",
  "Nie ma powietrza, które hamowałoby piórko. W 1971 roku sprawdzono to na Księżycu przed kamerą.":
    "There’s no air to slow the feather down. In 1971 it was tried out on the Moon in front of a camera.",
  Młotek: "The hammer",
  "Na Ziemi tak. Zastanów się, co na Ziemi hamuje piórko.":
    "On Earth, yes. Think about what slows a feather down on Earth.",
  Piórko: "The feather",
  "Lekkość nie dodaje prędkości. A co zwykle ją piórku odbiera?":
    "Being light doesn’t make you faster. What usually makes a feather so slow?",
  "Na Ziemi astronautka ma masę 60 kg. Księżyc przyciąga ją sześć razy słabiej. Jaką masę ma na Księżycu?":
    "On Earth, the astronaut has a mass of 60 kg. The Moon pulls on her six times less strongly. What is her mass on the Moon?",
  "60 kg": "60 kg",
  "Masa podróżuje z nią bez zmian. Zmalał ciężar, dlatego skacze wyżej niż w domu.":
    "Her mass travels with her, unchanged. It’s her weight that has dropped, so she jumps higher than at home.",
  "10 kg": "10 kg",
  "Sześć razy mniejsza jest siła, która ją przyciąga. Czy ubyło też jej samej?":
    "It’s the force pulling on her that is six times smaller. Is there any less of her?",
  "360 kg": "360 kg",
  "Słabsze przyciąganie nie dodaje nikomu kilogramów. Co naprawdę się zmieniło?":
    "A weaker pull gives nobody extra kilos. What has really changed?",
  "Na Księżycu zepsuło się radio, a kolega musi coś powiedzieć astronautce. Co zrobi, żeby go usłyszała?":
    "On the Moon, an astronaut’s radio breaks just when he has to tell his colleague something. How can he make her hear him?",
  "Dotknie hełmem jej hełmu": "Touch her helmet with his",
  "W próżni dźwięk nie ma po czym biec, ale przez stykające się hełmy przejdzie.":
    "Sound has nothing to run along in a vacuum, but it will pass through two helmets that touch.",
  "Krzyknie sześć razy głośniej": "Shout six times louder",
  "Nawet największy krzyk musi po czymś biec. Czego tu brakuje?":
    "Even the loudest shout needs something to run along. What’s missing here?",
  "Krzyknie w stronę krateru": "Shout towards a crater",
  "Echo to też dźwięk i ma ten sam kłopot co krzyk.":
    "An echo is sound too, and it has the same trouble as the shout.",
};
