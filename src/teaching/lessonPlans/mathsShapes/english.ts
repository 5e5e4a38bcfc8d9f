/**
 * Maps Polish lesson sentences to their English versions for three maths lessons, on angles,
 * volume and Pythagoras. The whole Polish sentence is the key, so a lookup takes text exactly as
 * it stands in the plans object and gets the translation back, with no separate ids to keep.
 * Inside each lesson the entries follow the order of the plan: title, goals, success criteria,
 * materials, flow, activities, worksheet, homework, offline idea and differentiation. The keywords
 * string of each plan has no entry here. The table is flat, so the lesson ids in the comments only
 * group entries and play no part in a lookup.
 */
export const english: Record<string, string> = {
  // math-katy
  "Kąt to obrót: od drzwi do kątomierza": "An angle is a turn: from doors to protractors",
  "Uczeń rozpoznaje kąt ostry, prosty i rozwarty.":
    "The pupil recognises acute, right and obtuse angles.",
  "Uczeń mierzy kąt kątomierzem.": "The pupil measures an angle with a protractor.",
  "Uczeń rysuje kąt o podanej mierze.": "The pupil draws an angle of a given size.",
  "Przed pomiarem mówię, czy kąt jest mniejszy, czy większy od prostego.":
    "Before I measure I say whether an angle is smaller or larger than a right angle.",
  "Przykładam kątomierz tak, że jego środek leży w wierzchołku kąta.":
    "I place the protractor with its centre on the vertex.",
  "Kątomierz dla każdego": "A protractor for everybody",
  "Ruchome kąty, każdy z dwóch pasków tektury": "Movable angles, each made of two strips of card",
  "Taśma malarska": "Masking tape",
  "Otwieraj powoli drzwi sali; uczniowie wołają „stop”, gdy widzą kąt prosty.":
    "Slowly open the classroom door; pupils call “stop” when they see a right angle.",
  "Uczniowie ustawiają ruchome kąty i rogiem kartki sprawdzają, czy są mniejsze, czy większe od prostego.":
    "Pupils set the movable angles and check with the corner of a sheet whether they are smaller or larger than a right angle.",
  "Naklej na ławkach skrzyżowane paski taśmy; pary najpierw szacują, potem mierzą i liczą swoją pomyłkę.":
    "Tape crossing strips onto desks; pairs estimate first, then measure and count how far off they were.",
  "Podyktuj miary 40°, 90° i 125°; uczniowie rysują kąty, wymieniają się kartkami i mierzą rysunek sąsiada.":
    "Dictate 40°, 90° and 125°; pupils draw the angles, swap sheets and measure their neighbour’s drawing.",
  "Narysuj dwa kąty po 40°, o krótkich i o bardzo długich ramionach, i zapytaj, który jest większy.":
    "Draw two angles of 40°, one with short and one with very long arms, and ask which is larger.",
  "Bilard na kartce: pod jakim kątem piłka odbije się od bandy narysowanej linijką?":
    "Billiards on paper: at what angle will the ball bounce off a cushion drawn with a ruler?",
  "Papierowy samolot: które złożenia dają kąt prosty, a które jego połowę?":
    "Paper aeroplane: which folds make a right angle, and which half of one?",
  "Żywy robot: polecenia „krok” i „obrót o 90°” prowadzą go do celu na korytarzu.":
    "Human robot: “step” and “turn by 90°” guide it to a target in the corridor.",
  "Narysuj kąt 35° i kąt 110° i napisz, jakiego są rodzaju.":
    "Draw angles of 35° and 110° and write what kind they are.",
  "Jaki kąt tworzą wskazówki zegara o 3.00, a jaki o 6.00?":
    "What angle do the hands of a clock make at 3 o’clock, and what at 6 o’clock?",
  "Kąt prosty podzielono na dwie części, a jedna z nich ma 25°; ile ma druga?":
    "A right angle is cut into two parts, one of them 25°; how large is the other?",
  "Znajdź w domu trzy kąty proste i jeden ostry, narysuj te przedmioty i pokaż rysunek na lekcji.":
    "Find three right angles and one acute angle at home, draw the things and show the drawing in class.",
  "Narysuj kąty 45°, 90° i 135° i napisz, o ile różnią się sąsiednie; rysunek pokaż na lekcji.":
    "Draw angles of 45°, 90° and 135° and write how much each differs from the next; show the drawing in class.",
  "Oblicz, o ile stopni obraca się wskazówka minutowa w ciągu 10, 20 i 45 minut.":
    "Work out how many degrees the minute hand turns through in 10, 20 and 45 minutes.",
  "Kredą na boisku narysujcie wielki kątomierz i zmierzcie nim, o ile kto się obrócił.":
    "Chalk a giant protractor on the playground and measure how far everybody has turned.",
  "Zacznij od porównywania z rogiem kartki, a kątomierz podaj dopiero przy drugim zadaniu.":
    "Start by comparing with the corner of a sheet and hand out the protractor for the second task.",
  "Przed każdym pomiarem poproś o szacunek z dokładnością do 10°.":
    "Ask for an estimate to within 10° before each measurement.",
  "Pokaż kąt większy od półpełnego; czy zwykły kątomierz wystarczy, by go zmierzyć?":
    "Show a reflex angle: is an ordinary protractor enough to measure it?",
  // math-objetosc
  "Ile się zmieści? Objętość pudełka": "How much fits in? The volume of a box",
  "Uczeń wyjaśnia, co mierzy objętość.": "The pupil explains what volume measures.",
  "Uczeń oblicza objętość prostopadłościanu.": "The pupil finds the volume of a cuboid.",
  "Uczeń zamienia centymetry sześcienne i decymetry sześcienne na litry.":
    "The pupil converts cubic centimetres and cubic decimetres to litres.",
  "Wyjaśniam wzór na objętość, opisując warstwy klocków.":
    "I explain the formula for volume by describing layers of blocks.",
  "Przed liczeniem sprawdzam, czy wszystkie wymiary są w tych samych jednostkach.":
    "Before I calculate I check that all the sizes are in the same units.",
  "Sześcienne klocki o krawędzi 1 cm": "Cubes with 1 cm edges",
  "Trzy różne pudełka na grupę": "Three different boxes for each group",
  Linijki: "Rulers",
  "Postaw pudełko niskie i szerokie obok wysokiego i wąskiego; klasa typuje, do którego wejdzie więcej.":
    "Put a low, wide box beside a tall, narrow one; the class guesses which holds more.",
  "Ułóżcie na dnie małego pudełka jedną warstwę klocków i ustalcie, jak bez układania poznać całość.":
    "Cover the bottom of a small box with one layer of cubes and work out the total without filling it.",
  "Grupy mierzą trzy pudełka, obliczają ich objętość i ustawiają je w kolejności, a potem wracają do typów.":
    "Groups measure three boxes, find their volumes and put them in order; then they go back to their guesses.",
  "Zapytaj, czy litr mleka zmieści się w kartonie 10 cm na 10 cm na 9 cm; odpowiedź musi mieć rachunek.":
    "Ask whether a litre of milk fits into a carton of 10 by 10 by 9 cm; every answer needs a sum.",
  "Uczniowie zgadują, ile razy wzrośnie objętość, gdy każda krawędź będzie dwa razy dłuższa, i budują dowód.":
    "Pupils guess how many times the volume grows when every edge doubles, and build the proof.",
  "Skrytka na paczki: które z pudełek wejdą do takiej o wymiarach 38 cm na 64 cm na 8 cm?":
    "Parcel locker: which of the boxes fit into one of 38 by 64 by 8 cm?",
  "Archimedes w słoiku: o ile podniesie się woda po włożeniu kamienia?":
    "Archimedes in a jar: how far does the water rise when a stone goes in?",
  "Ile powietrza przypada na osobę w naszej sali i co z tego wynika dla wietrzenia?":
    "How much air is there for each person in our room, and what does it mean for opening windows?",
  "Akwarium ma wymiary 40 cm, 25 cm i 30 cm; ile litrów wody mieści?":
    "A fish tank measures 40 cm, 25 cm and 30 cm; how many litres of water does it hold?",
  "Ile kostek o krawędzi 2 cm zmieści się w pudełku 10 cm na 6 cm na 4 cm?":
    "How many cubes with 2 cm edges fit into a box of 10 by 6 by 4 cm?",
  "Prostopadłościan ma objętość 72 cm³, a jego podstawa wymiary 6 cm na 4 cm; znajdź wysokość.":
    "A cuboid has a volume of 72 cm³ and a base of 6 by 4 cm; find its height.",
  "Zmierz karton po soku lub mleku, oblicz jego objętość i porównaj ją z napisem na opakowaniu.":
    "Measure a juice or milk carton, find its volume and compare it with what the packet says.",
  "Basen ma 10 m długości, 5 m szerokości i 1,2 m głębokości; oblicz, ile litrów wody się w nim zmieści.":
    "A pool is 10 m long, 5 m wide and 1.2 m deep; find how many litres of water it holds.",
  "Zaprojektuj dwa różne pudełka o objętości 1000 cm³ i oblicz, na które potrzeba mniej kartonu.":
    "Design two different boxes with a volume of 1000 cm³ and find which needs less card.",
  "Pudełka po butach i kostki cukru pozwalają policzyć palcem to, co program tylko obraca.":
    "Shoeboxes and sugar cubes let a finger count what a program only turns round.",
  "Pozwól wypełnić małe pudełko klockami do końca i policzyć warstwy.":
    "Let the pupils fill a small box to the top and count the layers.",
  "Podaj jeden wymiar w innej jednostce i poczekaj, aż ktoś to zauważy.":
    "Give one size in another unit and wait until somebody notices.",
  "Pokaż schodki z dwóch prostopadłościanów; ich objętość da się znaleźć na dwa sposoby.":
    "Show steps made of two cuboids; their volume can be found in two ways.",
  // math-pitagoras
  "Pitagoras: trzy kwadraty, jeden trójkąt": "Pythagoras: three squares, one triangle",
  "Uczeń podaje, co łączy boki trójkąta prostokątnego.":
    "The pupil states what connects the sides of a right-angled triangle.",
  "Uczeń oblicza brakujący bok trójkąta prostokątnego.":
    "The pupil finds the missing side of a right-angled triangle.",
  "Uczeń sprawdza rachunkiem, czy trójkąt jest prostokątny.":
    "The pupil checks with a sum whether a triangle is right-angled.",
  "Wskazuję przeciwprostokątną, zanim zacznę liczyć.":
    "I point to the hypotenuse before I calculate.",
  "Oceniam, czy wynik pasuje do rysunku.": "I judge whether the result fits the drawing.",
  "Sznurek z 12 równymi odcinkami, związany w pętlę": "A loop of string marked in 12 equal lengths",
  "Papier w kratkę i nożyczki": "Squared paper and scissors",
  "Troje uczniów napina pętlę w trójkąt o bokach 3, 4 i 5 odcinków, a klasa bada jego kąty rogiem zeszytu.":
    "Three pupils pull the loop into a triangle of 3, 4 and 5 lengths, and the class tests its angles with the corner of a book.",
  "Uczniowie wycinają kwadraty o bokach 3, 4 i 5 kratek, kładą je przy trójkącie i porównują pola.":
    "Pupils cut out squares with sides of 3, 4 and 5, lay them beside the triangle and compare areas.",
  "Pary liczą, jak wysoko sięga drabina 2,5 m odsunięta od ściany o 0,7 m, i układają podobne zadanie.":
    "Pairs find how high a 2.5 m ladder reaches if it stands 0.7 m from the wall, and write a similar problem.",
  "Podaj boki trzech trójkątów: 6, 8, 10; 5, 6, 8; 9, 12, 15, i poproś o wskazanie intruza.":
    "Give the sides of three triangles, 6, 8, 10; 5, 6, 8; 9, 12, 15, and ask for the odd one out.",
  "Uczniowie opisują rysunek, przy którym tego wzoru użyć nie wolno, i sprawdzają opis z sąsiadem.":
    "Pupils describe a drawing for which the formula must not be used and check it with a neighbour.",
  "Boisko na skos: obliczenie przekątnej i porównanie jej z pomiarem taśmą.":
    "Across the playground: working out the diagonal and comparing it with a tape measure.",
  "Muszla z trójkątów o przyprostokątnych 1 i 1, √2 i 1, √3 i 1…: jak długa jest ósma przeciwprostokątna?":
    "A shell of triangles with short sides 1 and 1, √2 and 1, √3 and 1…: how long is the eighth hypotenuse?",
  "Dowód z układanki: cztery takie same trójkąty w dużym kwadracie, ułożone na dwa sposoby.":
    "A jigsaw proof: four equal triangles in a large square, arranged in two ways.",
  "Przyprostokątne mają 9 cm i 12 cm; oblicz długość przeciwprostokątnej.":
    "The short sides measure 9 cm and 12 cm; find the hypotenuse.",
  "Ekran ma 80 cm szerokości i 60 cm wysokości; oblicz jego przekątną.":
    "A screen is 80 cm wide and 60 cm high; find its diagonal.",
  "Przeciwprostokątna ma 13 cm, a jedna z przyprostokątnych 5 cm; oblicz pole trójkąta.":
    "The hypotenuse is 13 cm and one of the short sides 5 cm; find the area of the triangle.",
  "Oblicz przekątną prostokąta o bokach 8 cm i 15 cm, a potem narysuj go i sprawdź linijką.":
    "Find the diagonal of a rectangle of 8 by 15 cm; then draw it and check with a ruler.",
  "Kasia idzie 600 m na północ i 800 m na wschód; oblicz, o ile krótsza byłaby droga na wprost.":
    "Kasia walks 600 m north and 800 m east; find how much shorter the straight way would be.",
  "Trójkąt równoboczny ma bok 10 cm; oblicz jego wysokość z dokładnością do 0,1 cm.":
    "An equilateral triangle has sides of 10 cm; find its height to the nearest 0.1 cm.",
  "Dowód zmieści się na ławce: każda para przekłada cztery papierowe trójkąty w kwadracie z kartonu.":
    "The proof fits on a desk: each pair moves four paper triangles about in a cardboard square.",
  "Daj trójkąty narysowane na kratkach i boki, które są liczbami całkowitymi.":
    "Give triangles drawn on squared paper with whole numbers for sides.",
  "Mieszaj zadania o przeciwprostokątną z zadaniami o przyprostokątną.":
    "Mix questions about the hypotenuse with questions about the short sides.",
  "Ukryj trójkąt prostokątny w trapezie lub w sześcianie i pozwól go odnaleźć.":
    "Hide a right-angled triangle in a trapezium or a cube and let the pupils find it.",
};
