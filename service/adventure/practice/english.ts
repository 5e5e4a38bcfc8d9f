/** English for the exercises, whose Polish is in their code. */
export const english: Record<string, string> = {
  "Nie ma takiego ćwiczenia. Wybierz je z listy.":
    "This exercise doesn’t exist. Choose one from the list.",
  "To ćwiczenie jest już w innym miejscu. Otwórz je jeszcze raz.":
    "This exercise has moved on. Please open it again.",

  // Addition
  Dodawanie: "Addition",
  "Na zakupach zgadujcie, ile razem kosztują dwie rzeczy. Najpierw dopełnijcie pierwszą cenę do okrągłej kwoty, potem dodajcie resztę. Kto był bliżej paragonu?":
    "When you’re out shopping, guess what two things cost together. Round the first price up, then add what’s left. Whose guess was closer to the receipt?",
  "W słoiku na wycieczkę jest {p0} zł. Dziś przybywa {p1} zł. Jak wygodnie policzysz całość?":
    "There’s {p0} zł in the school trip jar. Today another {p1} zł goes in. What’s a handy way to find the total?",
  "W pierwszej rundzie zdobywasz {p0} pkt, w drugiej {p1} pkt. Jak wygodnie policzysz całość?":
    "You score {p0} points in the first round and {p1} points in the second. What’s a handy way to find the total?",
  "Smok Bazyli ma w jaskini {p0} zł i znajduje jeszcze {p1} zł. Jak wygodnie policzysz jego skarb?":
    "Basil the dragon has {p0} zł in his cave and finds another {p1} zł. What’s a handy way to count his treasure?",
  "Ślimak Turbo przeszedł wczoraj {p0} cm, a dziś {p1} cm. Jak wygodnie policzysz całą trasę?":
    "Turbo the snail did {p0} cm yesterday and {p1} cm today. What’s a handy way to work out the whole trip?",
  "Najpierw dopełnię {p0} do {p1}": "First I’ll make {p0} up to {p1}",
  "Najpierw odejmę {p0} od {p1}": "First I’ll take {p0} away from {p1}",
  "Zapiszę obie liczby obok siebie": "I’ll write the two numbers side by side",
  "Do okrągłej liczby dodaje się najłatwiej. Jaka okrągła liczba jest tuż za {p0}?":
    "Adding to a round number is easiest. Which round number comes just after {p0}?",
  "Z {p0} bierzesz {p1} i już masz {p2}. Ile zostało jeszcze do dodania?":
    "You take {p1} out of the {p0}, and now you have {p2}. How much is still left to add?",
  "Od {p0} odejmij {p1}, które już wykorzystujesz.":
    "Take the {p1} you’ve already used away from {p0}.",
  "Masz {p0}, a do dodania zostało {p1}. Ile to razem?":
    "You have {p0}, and there’s {p1} left to add. What does that make?",
  "{p0} to okrągła liczba. Dołóż do niej {p1} i przeczytaj wynik na głos.":
    "{p0} is a round number. Put {p1} on top and read the answer out loud.",

  // Subtraction
  Odejmowanie: "Subtraction",
  "Połóżcie na stole 20 guzików. Jedno z Was zamyka oczy, drugie chowa kilka pod kubkiem. Ile zniknęło? Sprawdźcie i zamieńcie się rolami.":
    "Put 20 buttons on the table. One of you shuts their eyes while the other hides a few under a cup. How many have vanished? Check, then swap.",
  "W skarbonce masz {p0} zł. Kupujesz prezent za {p1} zł. Jak wygodnie policzysz, ile zostanie?":
    "You have {p0} zł in your money box and buy a present for {p1} zł. What’s a handy way to work out what’s left?",
  "Szlak ma {p0} km. Za Tobą już {p1} km. Jak wygodnie policzysz, ile zostało do mety?":
    "The trail is {p0} km long. You’ve already done {p1} km. What’s a handy way to work out how far it is to the end?",
  "Smok Bazyli miał {p0} zł. Za gaśnicę zapłacił {p1} zł. Jak wygodnie policzysz, ile mu zostało?":
    "Basil the dragon had {p0} zł. He paid {p1} zł for a fire extinguisher. What’s a handy way to work out what he has left?",
  "Rekord szkoły w rzucie kapciem to {p0} cm. Twój kapeć leci {p1} cm. Jak wygodnie policzysz, ile brakuje do rekordu?":
    "The school record for slipper throwing is {p0} cm. Your slipper flies {p1} cm. What’s a handy way to work out how far off the record that is?",
  "Najpierw zejdę z {p0} do {p1}": "First I’ll go down from {p0} to {p1}",
  "Najpierw dodam {p0} i {p1}": "First I’ll add {p0} and {p1}",
  "Najpierw odejmę {p0} dwa razy": "First I’ll take away {p0} twice",
  "Od okrągłej liczby odejmuje się najłatwiej. Jaka okrągła liczba jest tuż przed {p0}?":
    "Taking away from a round number is easiest. Which round number comes just before {p0}?",
  "Z {p0} schodzisz o {p1} i masz {p2}. Do odjęcia było {p3}. Ile jeszcze zostało?":
    "You go down from {p0} by {p1} and get to {p2}. You had {p3} to take away. How much of that is still left?",
  "Od {p0} odejmij {p1}, które masz już za sobą.":
    "Take away the {p1} you’ve already done from {p0}.",
  "Jesteś przy {p0}. Odejmij jeszcze {p1}. Ile wychodzi?":
    "You’re at {p0}. Take away another {p1}. What do you get?",
  "Narysuj oś liczbową i cofnij się od {p0} o {p1}.":
    "Draw a number line and go back from {p0} by {p1}.",

  // Multiplication
  Mnożenie: "Multiplication",
  "Poszukajcie w domu rzeczy ułożonych w rzędy: kafelków, jajek w pudełku, okien w bloku obok. Policzcie rzędy i ile jest w każdym. Ile to razem, bez liczenia po jednym?":
    "Look for things in rows at home: tiles, eggs in a box, the windows across the road. Count the rows and how many are in each one. How many altogether, without counting one by one?",
  "Bilet do planetarium kosztuje {p0} zł. Liczba osób: {p1}. Jak rozłożysz {p2} × {p3} na łatwe części?":
    "A planetarium ticket costs {p0} zł. Number of people: {p1}. How can you split {p2} × {p3} into easy parts?",
  "Jedno okrążenie toru ma {p0} km. Liczba okrążeń: {p1}. Jak rozłożysz {p2} × {p3} na łatwe części?":
    "One lap of the track is {p0} km. Number of laps: {p1}. How can you split {p2} × {p3} into easy parts?",
  "Żyrafa zjada na śniadanie {p0} kg liści. Liczba żyraf: {p1}. Jak rozłożysz {p2} × {p3} na łatwe części?":
    "A giraffe eats {p0} kg of leaves for breakfast. Number of giraffes: {p1}. How can you split {p2} × {p3} into easy parts?",
  "Jeden odcinek bajki trwa {p0} min. Liczba odcinków: {p1}. Jak rozłożysz {p2} × {p3} na łatwe części?":
    "One episode of a cartoon lasts {p0} minutes. Number of episodes: {p1}. How can you split {p2} × {p3} into easy parts?",
  "Policzę {p0} × {p1} i dodam {p2} × {p3}": "I’ll do {p0} × {p1} and add {p2} × {p3}",
  "Policzę {p0} × {p1} i dodam {p2}": "I’ll do {p0} × {p1} and add {p2}",
  "Dodam {p0} do {p1}": "I’ll add {p0} to {p1}",
  "{p0} to {p1} i {p2}. Każdą z tych części trzeba pomnożyć przez {p3}.":
    "{p0} is {p1} and {p2}. Each of those parts has to be multiplied by {p3}.",
  "Zacznij od łatwiejszej części. Ile to {p0} × {p1}?":
    "Start with the easier part. What is {p0} × {p1}?",
  "Licz po {p0}, pięć razy. Pomogą palce jednej ręki.":
    "Count in steps of {p0}, five times. The fingers of one hand will help.",
  "Policz {p0} × {p1} i dopisz na końcu zero.": "Work out {p0} × {p1} and put a zero on the end.",
  "Masz {p0}. Dodaj do tego {p1} × {p2}. Ile wychodzi {p3} × {p4}?":
    "You have {p0}. Now add {p1} × {p2}. So what is {p3} × {p4}?",
  "{p0} × {p1} to {p2}. Dodaj to do {p3}.": "{p0} × {p1} is {p2}. Add that to {p3}.",

  // Division
  Dzielenie: "Division",
  "Weźcie garść klocków albo makaronu i podzielcie po równo dla wszystkich w domu. Ile dostaje każdy? Co zrobicie z tym, co zostało?":
    "Grab a handful of bricks or pasta and share it out equally for everyone at home. How many does each person get? What will you do with the leftovers?",
  "Wstążka ma {p0} cm. Tniesz ją na kawałki po {p1} cm. Jak rozłożysz {p2}, żeby łatwo podzielić przez {p3}?":
    "A ribbon is {p0} cm long. You cut it into pieces of {p1} cm. How can you split {p2} so that it’s easy to divide by {p3}?",
  "Na grę zbierasz {p0} zł i odkładasz po {p1} zł tygodniowo. Jak rozłożysz {p2}, żeby łatwo podzielić przez {p3}?":
    "You’re saving {p0} zł for a game and put away {p1} zł a week. How can you split {p2} so that it’s easy to divide by {p3}?",
  "Sweter dla węża ma mieć {p0} cm. Jeden kłębek wełny starcza na {p1} cm. Jak rozłożysz {p2}, żeby łatwo podzielić przez {p3}?":
    "A jumper for a snake has to be {p0} cm long. One ball of wool is enough for {p1} cm. How can you split {p2} so that it’s easy to divide by {p3}?",
  "Kapitan ma {p0} zł i daje każdemu piratowi {p1} zł. Jak rozłożysz {p2}, żeby łatwo podzielić przez {p3}?":
    "The captain has {p0} zł and gives each pirate {p1} zł. How can you split {p2} so that it’s easy to divide by {p3}?",
  "Rozłożę na {p0} i {p1}": "I’ll split it into {p0} and {p1}",
  "Obie części muszą się dzielić przez {p0}. Zacznij od {p1} × {p2}.":
    "Both parts have to divide by {p0}. Start with {p1} × {p2}.",
  "Zacznij od większej części. Ile to {p0} : {p1}?":
    "Start with the bigger part. What is {p0} ÷ {p1}?",
  "Ile razy {p0} mieści się w {p1}? Sprawdź mnożeniem.":
    "How many times does {p0} go into {p1}? Check by multiplying.",
  "Masz {p0}. Dodaj do tego {p1} : {p2}. Ile wychodzi {p3} : {p4}?":
    "You have {p0}. Now add {p1} ÷ {p2}. So what is {p3} ÷ {p4}?",
  "{p0} : {p1} to {p2}. Dodaj to do {p3}.": "{p0} ÷ {p1} is {p2}. Add that to {p3}.",

  // Time
  "Czas na zegarze": "Telling the time",
  "Zgadnijcie, ile minut zajmie nakrycie do stołu, droga do sklepu albo mycie zębów. Potem zmierzcie to na zegarze ze wskazówkami. Kto był najbliżej?":
    "Guess how many minutes it takes to lay the table, walk to the shop or brush your teeth. Then time it on a clock with hands. Who was closest?",
  "Pociąg nad morze odjeżdża o {p0} i dojeżdża o {p1}. Jak wygodnie policzysz czas podróży?":
    "The train to the seaside leaves at {p0} and gets there at {p1}. What’s a handy way to work out how long the journey takes?",
  "Turniej zaczyna się o {p0} i kończy o {p1}. Jak wygodnie policzysz, ile trwa?":
    "The tournament starts at {p0} and ends at {p1}. What’s a handy way to work out how long it lasts?",
  "Kot zasypia o {p0} i budzi się o {p1}. Jak wygodnie policzysz, ile spał?":
    "The cat falls asleep at {p0} and wakes up at {p1}. What’s a handy way to work out how long it slept?",
  "Maraton opowiadania żartów trwa od {p0} do {p1}. Jak wygodnie policzysz, ile to czasu?":
    "The joke-telling marathon goes on from {p0} to {p1}. What’s a handy way to work out how long that is?",
  "Najpierw policzę minuty do {p0}": "First I’ll count the minutes to {p0}",
  "Policzę tylko pełne godziny": "I’ll only count the whole hours",
  "Od pełnej godziny liczy się najłatwiej. Jaka pełna godzina jest tuż po {p0}?":
    "Counting on from a full hour is easiest. Which full hour comes just after {p0}?",
  "Ile minut mija od {p0} do {p1}?": "How many minutes are there from {p0} to {p1}?",
  "Godzina ma 60 minut. Od 60 odejmij {p0}.": "An hour has 60 minutes. Take {p0} away from 60.",
  "Do {p0} minęło {p1} min. Ile minut mija razem, od {p2} do {p3}?":
    "It’s {p1} minutes to {p0}. How many minutes is it altogether, from {p2} to {p3}?",
  "Od {p0} do {p1} mija {p2} min. Dodaj do tego {p3}.":
    "From {p0} to {p1} is {p2} minutes. Add {p3} to that.",

  // Fractions
  Ułamki: "Fractions",
  "Pokrójcie razem jabłko, kanapkę albo pizzę: najpierw na pół, potem na ćwiartki. Ułóżcie na talerzu trzy czwarte. Czy to więcej niż połowa? Po czym to widać?":
    "Cut up an apple, a sandwich or a pizza together: first in half, then into quarters. Put three quarters on a plate. Is that more than half? How can you tell?",
  "Trasa rajdu ma {p0} km. Za Tobą już {p1} trasy. Co zrobisz najpierw, żeby policzyć, ile to kilometrów?":
    "The bike ride is {p0} km long. You’ve already done {p1} of it. What will you do first to work out how many kilometres that is?",
  "Planszówka kosztuje {p0} zł. Masz już {p1} tej kwoty. Co zrobisz najpierw, żeby policzyć, ile to złotych?":
    "A board game costs {p0} zł. You’ve already saved {p1} of that. What will you do first to work out how much you have?",
  "Chomik ma {p0} g ziarenek. W policzkach trzyma już {p1} z nich. Co zrobisz najpierw, żeby policzyć, ile to gramów?":
    "A hamster has {p0} g of seeds and has already stuffed {p1} of them into its cheeks. What will you do first to work out how many grams that is?",
  "Film trwa {p0} min. Za Tobą już {p1} filmu. Co zrobisz najpierw, żeby policzyć, ile to minut?":
    "A film is {p0} minutes long. You’ve already seen {p1} of it. What will you do first to work out how many minutes that is?",
  "Podzielę {p0} przez {p1}": "I’ll divide {p0} by {p1}",
  "Odejmę {p0} od {p1}": "I’ll take {p0} away from {p1}",
  "Dolna liczba ułamka {p0} mówi, na ile równych części dzielisz całość.":
    "The bottom number of {p0} tells you how many equal parts to split the whole into.",
  "Całość to {p0}. Ile to jest {p1} z {p2}?": "The whole is {p0}. What is {p1} of {p2}?",
  "Podziel {p0} na równe części. Ma ich być {p1}.":
    "Share {p0} into equal parts. You need {p1} of them.",
  "Jedna część to {p0}. Ile to jest {p1} z {p2}?": "One part is {p0}. What is {p1} of {p2}?",
  "Górna liczba mówi, ile części bierzesz. Policz {p0} × {p1}.":
    "The top number tells you how many parts to take. Work out {p0} × {p1}.",
};
