/**
 * Translates the playable text of four missions about breaks, sleep and using AI, again keyed by
 * the exact Polish wording. Within a mission, each question comes first, followed by its answers,
 * each with its reply directly below; that order helps a reader but does not affect lookups.
 * Because the map is flat, a short key such as "O 7" can have only one translation, whatever
 * question it belongs to. Wording must agree across entries: bedtime at 8 less one hour gives 7,
 * and the catfish, snorkel and lighthouse jokes rely on the same words in the mission titles and
 * descriptions. The export shares its name with the title map, so importing both into one module
 * needs an alias.
 */
export const english: Record<string, string> = {
  // safe-break
  "Alberta pieką oczy i zdrętwiało mu skrzydło. Co zrobi?":
    "Albert’s eyes are stinging, and his wing has gone to sleep. What should he do?",
  "Wstanie i popatrzy daleko": "Get up and look far away",
  "Aaach! Oczy odpoczywają, gdy patrzą daleko, a skrzydła, gdy się ruszają.":
    "Aaah! Eyes rest when they look far away, and wings rest when they move.",
  "Zagra jeszcze raz": "Play one more time",
  "Oczy pieką bardziej. Czego im trzeba?": "His eyes sting even more. What do they need?",
  "Przysunie tablet bliżej": "Move the tablet closer",
  "Widać każdą kropkę, a oczy pieką dalej.": "Now he can see every dot, and his eyes still sting.",
  "Ale w gnieździe na głowie Alberta śpi wróbelek! Jaka przerwa go nie zbudzi?":
    "But there’s a baby sparrow asleep in the nest on Albert’s head! Which break won’t wake it?",
  "Cichy spacer po dachu": "A quiet walk on the roof",
  "Krok, krok, krok. Wróbelek śpi, a Albert znów czuje nogi.":
    "Step, step, step. The sparrow sleeps on, and Albert can feel his legs again.",
  Fikołek: "A somersault",
  "Wróbelek właśnie nauczył się latać. Spróbuj spokojniej.":
    "The little sparrow has just learnt to fly. Try something calmer.",
  "Cicha gra na tablecie": "A quiet game on the tablet",
  "Jest cicho. Ale czy to przerwa?": "It’s quiet. But is it a break?",
  "Jutro Albert znów chce grać. Kiedy ustali, o której skończy?":
    "Tomorrow, Albert wants to play again. When should he decide what time to stop?",
  "Zanim zacznie": "Before he starts",
  "Wtedy głowa jest spokojna. Wróbelek obiecał ćwierknąć, gdy minie czas.":
    "That’s when his head is calm. The sparrow has promised to chirp when time’s up.",
  "Gdy przegra": "When he loses",
  "Po przegranej każdy chce zagrać jeszcze raz.": "After losing, everyone wants one more go.",
  "W środku gry": "In the middle of the game",
  "W środku gry Albert myśli tylko o grze.":
    "In the middle of the game, Albert thinks of nothing but the game.",
  // safe-screen-time
  "Staś ziewa tak, że gubi łyżkę w płatkach. Dlaczego w nocy nie spał?":
    "Staś yawns so hard that he loses his spoon in his cereal. Why didn’t he sleep last night?",
  "Ekran świecił mu w oczy": "The screen was shining in his eyes",
  "Jasny ekran i ciekawa gra budzą głowę, zamiast ją usypiać.":
    "A bright screen and an exciting game wake your head up instead of sending it to sleep.",
  "Kołdra była za gruba": "His duvet was too thick",
  "Pod tą kołdrą zwykle śpi jak suseł. Co było inaczej?":
    "He usually sleeps like a log under that duvet. What was different?",
  "Zosia za głośno patrzyła": "Zosia was looking too loudly",
  "Patrzenia nie słychać. Ale co Zosia zobaczyła?":
    "You can’t hear someone look. But what did Zosia see?",
  "Staś idzie spać o 8 wieczorem, a tablet godzinę przed nim. O której zasypia tablet?":
    "Staś goes to bed at 8 o’clock, and his tablet an hour before him. What time does the tablet go to sleep?",
  "O 7": "At 7",
  "Tablet śpi, a Staś ma całą godzinę na kąpiel i książkę.":
    "The tablet’s asleep, and Staś has a whole hour for a bath and a book.",
  "O 8": "At 8",
  "To pora Stasia. Tablet idzie spać pierwszy.": "That’s bedtime for Staś. The tablet goes first.",
  "O 9": "At 9",
  "Wtedy Staś już śpi, a tablet dopiero ziewa. Miało być na odwrót.":
    "By then Staś is asleep, and the tablet is only just yawning. It should be the other way round.",
  "Gdzie tablet prześpi noc, żeby nie kusić Stasia?":
    "Where should the tablet spend the night so that it doesn’t tempt Staś?",
  "W kuchni obok chleba": "In the kitchen, by the bread",
  "Daleko od łóżka i blisko śniadania. „Latarnia zgasła!” — dziwi się Zosia.":
    "Far from his bed and close to breakfast. “The lighthouse has gone out!” says Zosia in surprise.",
  "Pod poduszką": "Under his pillow",
  "„Pik!” — mówi poduszka o północy.": "“Ping!” says the pillow at midnight.",
  "Na półce nad łóżkiem": "On the shelf above his bed",
  "Wystarczy wyciągnąć rękę. Ręka już o tym wie.":
    "All he has to do is reach out a hand. The hand already knows.",
  // safe-ai
  "Albert stoi już w kaloszach. Gdzie Franek najlepiej sprawdzi, jak zimują gołębie?":
    "Albert is already in his wellies. Where’s the best place for Franek to check how pigeons spend the winter?",
  "W atlasie ptaków": "In a bird guide",
  "Gołębie zostają na zimę w mieście. Atlas napisali ludzie, którzy badają ptaki i się pod tym podpisali.":
    "Pigeons stay in town for the winter. The guide was written by people who study birds and put their names to it.",
  "Zapyta AI, czy jest pewna": "Ask AI whether it’s sure",
  "AI sprawdzi AI i będzie z siebie zadowolona. Zapytaj kogoś spoza tej rozmowy.":
    "AI will check AI and be very pleased with itself. Ask somebody who isn’t part of this chat.",
  "Pod filmem o nurkowaniu": "Under a film about diving",
  "Albert ogląda z zapartym tchem, ale o gołębiach nie ma tam ani słowa.":
    "Albert is watching with bated breath, but there’s not a word in it about pigeons.",
  "W starej księdze Franek czyta, że dawniej wierzono w jaskółki śpiące zimą pod wodą. Skąd więc mógł się wziąć błąd AI?":
    "In an old book, Franek reads that people used to believe swallows slept under water all winter. So where might AI’s mistake have come from?",
  "AI uczyła się też z pomyłek": "AI had learnt from mistakes, too",
  "Układa zdania podobne do tych, które poznała. Stara pomyłka brzmi w nich równie mądrze jak prawda.":
    "It makes sentences like the ones it has met. In them, an old mistake sounds just as clever as the truth.",
  "AI zajrzała do jeziora": "AI had a look in the lake",
  "AI nie ma oczu ani kaloszy. Skąd bierze swoje zdania?":
    "AI has no eyes and no wellies. Where does it get its sentences from?",
  "AI chciała nabrać Alberta": "AI wanted to fool Albert",
  "To żadna sztuka, ale AI niczego nie chce. Pomyśl, na czym się uczyła.":
    "That isn’t hard, but AI doesn’t want anything. Think about what it learnt from.",
  "Jutro Franek opowiada klasie o gołębiach. Co zrobi z referatem od AI?":
    "Tomorrow, Franek is telling the class about pigeons. What should he do with the talk from AI?",
  "Napisze własny o tym, co sprawdził": "Write his own about what he has checked",
  "Jest krótszy, ale Franek umie odpowiedzieć na każde pytanie. Albert siedzi w pierwszym rzędzie, bez maski.":
    "It’s shorter, but Franek can answer every question. Albert sits in the front row, without his snorkel.",
  "Skreśli w nim tylko słowa „pod wodą”": "Just cross out the words “under water”",
  "Jeden błąd mniej. A ile siedzi w pozostałych dwunastu zdaniach?":
    "One mistake fewer. And how many are there in the other twelve sentences?",
  "Poprosi AI o dłuższy": "Ask AI for a longer one",
  "W trzecim akapicie gołębie mają już skrzela.": "By the third paragraph, pigeons have gills.",
  // safe-ai-homework
  "„To moja babcia!” — mówią naraz Eryk, Łucja i Kamil. Skąd w trzech pracach ta sama?":
    "“That’s my granny!” say Eryk, Łucja and Kamil, all at once. How did she get into all three essays?",
  "AI wymyśliła typowe wakacje": "AI made up a typical holiday",
  "Ich prawdziwych nie znała, więc napisała to, co zwykle się pisze. Trzy podobne prośby, trzy podobne sumy.":
    "It knew nothing of their real ones, so it wrote what people usually write. Three similar requests, three similar catfish.",
  "AI podejrzała wszystkie ich zeszyty": "AI peeped into all their exercise books",
  "Nie ma w nich babci ani suma. Co AI wiedziała o ich wakacjach?":
    "There’s no granny in them, and no catfish. What did AI know about their holidays?",
  "AI zna jedną słynną babcię": "AI knows one famous granny",
  "Miło byłoby ją poznać, ale AI nie zna nikogo. Z czego układa zdania?":
    "It would be nice to meet her, but AI doesn’t know anybody. What does it make its sentences from?",
  "Piszą o wakacjach jeszcze raz, a AI może im pomagać. Przy którym poleceniu Łucja nadal myśli sama?":
    "They’re writing about their holidays again, and AI is allowed to help. Which request still leaves the thinking to Łucja?",
  "„Zadaj mi pięć pytań o moje wakacje”": "“Ask me five questions about my holiday”",
  "AI pyta, Łucja sobie przypomina: babcia zgubiła w jeziorze klapek i wyłowiła go wędką.":
    "AI asks, and Łucja remembers: Granny lost a flip-flop in the lake and fished it out with her rod.",
  "„Napisz to tak, żeby była szóstka”": "“Write it so that I get top marks”",
  "Szóstkę dostałaby AI. Kto w tym poleceniu przypomina sobie wakacje?":
    "Those marks would belong to AI. Who is remembering the holiday here?",
  "„Zamień suma na szczupaka”": "“Change the catfish to a pike”",
  "Ryba nowa, babcia stara. O Łucji nadal ani słowa.":
    "New fish, same old granny. Still not a word about Łucja.",
  "„Pisz tak, żeby nikt nie poznał AI”": "“Write it so that nobody can tell it’s AI”",
  "To przebranie, a nie pomoc. Kto tu myśli?":
    "That’s a disguise, not help. Who’s doing the thinking?",
  "Kamil napisał wszystko sam, a AI sprawdziła mu tylko przecinki. Co dopisze pod pracą?":
    "Kamil wrote everything himself, and AI only checked his commas. What should he add at the end?",
  "„Przecinki sprawdziła mi AI”": "“AI checked my commas”",
  "Jedno zdanie i wszystko jasne. Nauczycielka wie, co Kamil umie, a co warto poćwiczyć.":
    "One sentence, and everything’s clear. The teacher knows what Kamil can do and what he could practise.",
  "„Napisane przez AI”": "“Written by AI”",
  "A kto wymyślił krowę, która zjadła namiot? Kamil oddaje właśnie własną zasługę.":
    "And who made up the cow that ate the tent? Kamil is giving away his own credit.",
  "Nic, bo przecinki to drobiazg": "Nothing, commas hardly matter",
  "Nauczycielka chwali go za przecinki. Czy Kamilowi będzie z tym wygodnie?":
    "The teacher praises him for his commas. Will Kamil feel comfortable about that?",
};
