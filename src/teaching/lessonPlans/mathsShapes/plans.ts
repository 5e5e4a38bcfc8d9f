/*
 * Holds the Polish text of three maths lesson plans, keyed by lesson id, as plain data with no
 * logic. Each plan has the same fields, running from title and goals through the lesson flow to
 * homework, differentiation and a comma-separated keywords string. Apart from keywords, these
 * strings double as keys of the English table for the same lessons, so the Polish wording is both
 * what is displayed in Polish and what the translation is found by. The import is type-only: it
 * serves the check at the end of the object and leaves nothing behind at run time.
 */
import type { PlanTexts } from "../PlanTexts";

/**
 * The closing satisfies checks every plan against PlanTexts but keeps the inferred type, so the
 * three ids stay known as exact keys: plans["math-katy"] compiles, while a mistyped id is an
 * error. Annotating the constant as Record<string, PlanTexts> would accept any string as an id and
 * lose that. Ids containing a hyphen need their quotes. Field shapes matter as well: offline and
 * keywords are single strings, while goals, flow and the other groups are arrays, even when short,
 * as with the two materials of "math-pitagoras". The check does not compare sentences with the
 * English table, so a reworded line compiles and simply stops matching its translation.
 */
export const plans = {
  "math-katy": {
    title: "Kąt to obrót: od drzwi do kątomierza",
    goals: [
      "Uczeń rozpoznaje kąt ostry, prosty i rozwarty.",
      "Uczeń mierzy kąt kątomierzem.",
      "Uczeń rysuje kąt o podanej mierze.",
    ],
    successCriteria: [
      "Przed pomiarem mówię, czy kąt jest mniejszy, czy większy od prostego.",
      "Przykładam kątomierz tak, że jego środek leży w wierzchołku kąta.",
    ],
    materials: [
      "Kątomierz dla każdego",
      "Ruchome kąty, każdy z dwóch pasków tektury",
      "Taśma malarska",
    ],
    flow: [
      "Otwieraj powoli drzwi sali; uczniowie wołają „stop”, gdy widzą kąt prosty.",
      "Uczniowie ustawiają ruchome kąty i rogiem kartki sprawdzają, czy są mniejsze, czy większe od prostego.",
      "Naklej na ławkach skrzyżowane paski taśmy; pary najpierw szacują, potem mierzą i liczą swoją pomyłkę.",
      "Podyktuj miary 40°, 90° i 125°; uczniowie rysują kąty, wymieniają się kartkami i mierzą rysunek sąsiada.",
      "Narysuj dwa kąty po 40°, o krótkich i o bardzo długich ramionach, i zapytaj, który jest większy.",
    ],
    activities: [
      "Bilard na kartce: pod jakim kątem piłka odbije się od bandy narysowanej linijką?",
      "Papierowy samolot: które złożenia dają kąt prosty, a które jego połowę?",
      "Żywy robot: polecenia „krok” i „obrót o 90°” prowadzą go do celu na korytarzu.",
    ],
    worksheet: [
      "Narysuj kąt 35° i kąt 110° i napisz, jakiego są rodzaju.",
      "Jaki kąt tworzą wskazówki zegara o 3.00, a jaki o 6.00?",
      "Kąt prosty podzielono na dwie części, a jedna z nich ma 25°; ile ma druga?",
    ],
    homework: [
      "Znajdź w domu trzy kąty proste i jeden ostry, narysuj te przedmioty i pokaż rysunek na lekcji.",
      "Narysuj kąty 45°, 90° i 135° i napisz, o ile różnią się sąsiednie; rysunek pokaż na lekcji.",
      "Oblicz, o ile stopni obraca się wskazówka minutowa w ciągu 10, 20 i 45 minut.",
    ],
    offline: "Kredą na boisku narysujcie wielki kątomierz i zmierzcie nim, o ile kto się obrócił.",
    differentiation: [
      "Zacznij od porównywania z rogiem kartki, a kątomierz podaj dopiero przy drugim zadaniu.",
      "Przed każdym pomiarem poproś o szacunek z dokładnością do 10°.",
      "Pokaż kąt większy od półpełnego; czy zwykły kątomierz wystarczy, by go zmierzyć?",
    ],
    keywords: "kąty, kątomierz, kąt prosty, kąt ostry i rozwarty, mierzenie kątów, stopnie",
  },
  "math-objetosc": {
    title: "Ile się zmieści? Objętość pudełka",
    goals: [
      "Uczeń wyjaśnia, co mierzy objętość.",
      "Uczeń oblicza objętość prostopadłościanu.",
      "Uczeń zamienia centymetry sześcienne i decymetry sześcienne na litry.",
    ],
    successCriteria: [
      "Wyjaśniam wzór na objętość, opisując warstwy klocków.",
      "Przed liczeniem sprawdzam, czy wszystkie wymiary są w tych samych jednostkach.",
    ],
    materials: ["Sześcienne klocki o krawędzi 1 cm", "Trzy różne pudełka na grupę", "Linijki"],
    flow: [
      "Postaw pudełko niskie i szerokie obok wysokiego i wąskiego; klasa typuje, do którego wejdzie więcej.",
      "Ułóżcie na dnie małego pudełka jedną warstwę klocków i ustalcie, jak bez układania poznać całość.",
      "Grupy mierzą trzy pudełka, obliczają ich objętość i ustawiają je w kolejności, a potem wracają do typów.",
      "Zapytaj, czy litr mleka zmieści się w kartonie 10 cm na 10 cm na 9 cm; odpowiedź musi mieć rachunek.",
      "Uczniowie zgadują, ile razy wzrośnie objętość, gdy każda krawędź będzie dwa razy dłuższa, i budują dowód.",
    ],
    activities: [
      "Skrytka na paczki: które z pudełek wejdą do takiej o wymiarach 38 cm na 64 cm na 8 cm?",
      "Archimedes w słoiku: o ile podniesie się woda po włożeniu kamienia?",
      "Ile powietrza przypada na osobę w naszej sali i co z tego wynika dla wietrzenia?",
    ],
    worksheet: [
      "Akwarium ma wymiary 40 cm, 25 cm i 30 cm; ile litrów wody mieści?",
      "Ile kostek o krawędzi 2 cm zmieści się w pudełku 10 cm na 6 cm na 4 cm?",
      "Prostopadłościan ma objętość 72 cm³, a jego podstawa wymiary 6 cm na 4 cm; znajdź wysokość.",
    ],
    homework: [
      "Zmierz karton po soku lub mleku, oblicz jego objętość i porównaj ją z napisem na opakowaniu.",
      "Basen ma 10 m długości, 5 m szerokości i 1,2 m głębokości; oblicz, ile litrów wody się w nim zmieści.",
      "Zaprojektuj dwa różne pudełka o objętości 1000 cm³ i oblicz, na które potrzeba mniej kartonu.",
    ],
    offline:
      "Pudełka po butach i kostki cukru pozwalają policzyć palcem to, co program tylko obraca.",
    differentiation: [
      "Pozwól wypełnić małe pudełko klockami do końca i policzyć warstwy.",
      "Podaj jeden wymiar w innej jednostce i poczekaj, aż ktoś to zauważy.",
      "Pokaż schodki z dwóch prostopadłościanów; ich objętość da się znaleźć na dwa sposoby.",
    ],
    keywords: "objętość, prostopadłościan, sześcian, jednostki objętości, litry, bryły",
  },
  "math-pitagoras": {
    title: "Pitagoras: trzy kwadraty, jeden trójkąt",
    goals: [
      "Uczeń podaje, co łączy boki trójkąta prostokątnego.",
      "Uczeń oblicza brakujący bok trójkąta prostokątnego.",
      "Uczeń sprawdza rachunkiem, czy trójkąt jest prostokątny.",
    ],
    successCriteria: [
      "Wskazuję przeciwprostokątną, zanim zacznę liczyć.",
      "Oceniam, czy wynik pasuje do rysunku.",
    ],
    materials: ["Sznurek z 12 równymi odcinkami, związany w pętlę", "Papier w kratkę i nożyczki"],
    flow: [
      "Troje uczniów napina pętlę w trójkąt o bokach 3, 4 i 5 odcinków, a klasa bada jego kąty rogiem zeszytu.",
      "Uczniowie wycinają kwadraty o bokach 3, 4 i 5 kratek, kładą je przy trójkącie i porównują pola.",
      "Pary liczą, jak wysoko sięga drabina 2,5 m odsunięta od ściany o 0,7 m, i układają podobne zadanie.",
      "Podaj boki trzech trójkątów: 6, 8, 10; 5, 6, 8; 9, 12, 15, i poproś o wskazanie intruza.",
      "Uczniowie opisują rysunek, przy którym tego wzoru użyć nie wolno, i sprawdzają opis z sąsiadem.",
    ],
    activities: [
      "Boisko na skos: obliczenie przekątnej i porównanie jej z pomiarem taśmą.",
      "Muszla z trójkątów o przyprostokątnych 1 i 1, √2 i 1, √3 i 1…: jak długa jest ósma przeciwprostokątna?",
      "Dowód z układanki: cztery takie same trójkąty w dużym kwadracie, ułożone na dwa sposoby.",
    ],
    worksheet: [
      "Przyprostokątne mają 9 cm i 12 cm; oblicz długość przeciwprostokątnej.",
      "Ekran ma 80 cm szerokości i 60 cm wysokości; oblicz jego przekątną.",
      "Przeciwprostokątna ma 13 cm, a jedna z przyprostokątnych 5 cm; oblicz pole trójkąta.",
    ],
    homework: [
      "Oblicz przekątną prostokąta o bokach 8 cm i 15 cm, a potem narysuj go i sprawdź linijką.",
      "Kasia idzie 600 m na północ i 800 m na wschód; oblicz, o ile krótsza byłaby droga na wprost.",
      "Trójkąt równoboczny ma bok 10 cm; oblicz jego wysokość z dokładnością do 0,1 cm.",
    ],
    offline:
      "Dowód zmieści się na ławce: każda para przekłada cztery papierowe trójkąty w kwadracie z kartonu.",
    differentiation: [
      "Daj trójkąty narysowane na kratkach i boki, które są liczbami całkowitymi.",
      "Mieszaj zadania o przeciwprostokątną z zadaniami o przyprostokątną.",
      "Ukryj trójkąt prostokątny w trapezie lub w sześcianie i pozwól go odnaleźć.",
    ],
    keywords:
      "twierdzenie Pitagorasa, trójkąt prostokątny, przeciwprostokątna, przekątna, pierwiastki",
  },
} satisfies Record<string, PlanTexts>;
