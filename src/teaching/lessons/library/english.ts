/**
 * Maps Polish interface texts of the topic library to English. A key has to repeat the Polish text
 * exactly, with its punctuation and capitals: "Tematy" and "tematy" are separate entries. `{p0}`
 * marks an inserted value, so "Otwórz temat: {p0}" belongs to the label that TopicCard builds with
 * the title. Polish has more plural forms than English, which is why "kartkówki" and "kartkówek"
 * both become "short tests". Any string is accepted as a key, so the type check does not notice a
 * misspelled one. When a component's wording changes, change its key here as well.
 */
export const english: Record<string, string> = {
  "Wybór klasy i przedmiotu": "Class and subject",
  "Bez wyboru klasy": "No class chosen",
  "Poziom klasy": "Class level",
  Poziom: "Level",
  "Wszystkie poziomy": "All levels",
  "Szukaj tematu": "Search for a topic",
  "np. ułamki, rozgrzewka, Present Simple": "e.g. fractions, warm-up, Present Simple",
  "Tylko ze scenariuszem": "Only with a lesson plan",
  "Pokaż wszystkie tematy": "Show all topics",

  // Subjects
  tematy: "topics",
  tematów: "topics",
  scenariusz: "lesson plan",
  scenariusze: "lesson plans",
  scenariuszy: "lesson plans",
  "Brak tematów dla tego wyboru": "No topics for this choice",
  "Zmień lub wyczyść wyszukiwanie.": "Change or clear your search.",
  "Wybierz inny poziom klasy. Biblioteka jest stale uzupełniana.":
    "Choose another class level. The library keeps growing.",
  "Wybierz przedmiot, aby zobaczyć listę tematów z gotowymi scenariuszami.":
    "Choose a subject to see its topics and their lesson plans.",

  // Topics
  "Tematy lekcji": "Topics",
  "Ten przedmiot nie ma jeszcze tematów dla wybranego poziomu.":
    "This subject has no topics for the chosen level yet.",
  "Nie znaleziono tematu": "No topic found",
  "Zmień wyszukiwanie albo wybierz inny przedmiot.":
    "Change your search or choose another subject.",
  "Strony tematów": "Pages of topics",
  "Pozostałe tematy": "Other topics",
  "Wybierz temat: {p0}": "Pick the topic: {p0}",
  "Otwórz temat: {p0}": "Open the topic: {p0}",
  "Scenariusz lekcji": "Lesson plan",
  "Tylko zestawy zadań": "Tests only",
  "Egzamin ósmoklasisty": "Exam after class 8",
  sprawdzian: "test",
  kartkówka: "short test",
  kartkówki: "short tests",
  kartkówek: "short tests",
  "kartkówka i sprawdzian": "short test and a test",
  "kartkówki i sprawdzian": "short tests and a test",
  "kartkówek i sprawdzian": "short tests and a test",

  // The size of the library
  "Gotowe materiały nauczyciela": "Ready materials for teachers",
  Tematy: "Topics",
  Scenariusze: "Lesson plans",
  "Kartkówki i sprawdziany": "Tests",
  "Propozycje pracy domowej": "Homework ideas",
  "Szybki wybór poziomu": "Choose a level",
  "Wybierz poziom, aby zobaczyć dostępne przedmioty i tematy. Zakres lekcji dostosuj do programu swojej klasy.":
    "Choose a level to see its subjects and topics. Fit each lesson to what your class is learning.",
  "PRZYGOTUJ DOBRĄ LEKCJĘ": "PREPARE A GOOD LESSON",
  "Gotowe materiały na Twój dzień": "Ready materials for your day",
  "Wybierz temat, przeczytaj scenariusz i dopasuj zadania do swojej klasy.":
    "Choose a topic, read the lesson plan and fit the tasks to your class.",
  "Wybierz sprawdzian": "Choose a test",

  // Packages
  "Pakiety szkoły podstawowej": "Packages for the primary school",
  "GOTOWE DO WYBORU · KLASY 1–8": "READY TO CHOOSE · CLASSES 1–8",
  "Pakiety przedmiotowe · klasa {p0}": "Subject packages · class {p0}",
  "Lekcje, trzy poziomy kartkówek, sprawdziany i prace domowe. Wybierz przedmiot, aby przejść do tematów.":
    "Lessons, short tests on three levels, tests and homework. Choose a subject to go to its topics.",
  "Pobierz zakres pakietu": "Download the range",
  zestawów: "tests",
  "propozycji pracy domowej": "homework ideas",
  "To zakres dostępnych materiałów. W klasach 1–3 treści łączą się w edukację zintegrowaną. Nauczyciel dobiera program, kolejność i przedmioty zgodnie z planem szkoły; lista nie jest certyfikacją pełnej podstawy programowej.":
    "This is what the library offers. In classes 1 to 3 its contents are taught together. Teachers choose the programme, the order and the subjects by the school’s plan; the list does not certify the whole core curriculum.",

  // Units
  "Liczby i liczenie": "Numbers and counting",
  "Miary w codziennym życiu": "Measures in daily life",
  "Figury i kształty": "Shapes",
  "Czytanie i pisanie": "Reading and writing",
  "Przyroda wokół nas": "Nature around us",
  "Ja i inni": "Me and others",
  "Mnożenie i dzielenie": "Multiplication and division",
  "Liczby naturalne": "Natural numbers",
  "Ułamki zwykłe": "Fractions",
  "Ułamki dziesiętne": "Decimals",
  "Liczby całkowite": "Integers",
  Procenty: "Percentages",
  "Wyrażenia i równania": "Expressions and equations",
  "Geometria na płaszczyźnie": "Plane geometry",
  "Bryły i objętość": "Solids and volume",
  "Dane i diagramy": "Data and diagrams",
  Ortografia: "Spelling",
  "Nauka o języku": "Language",
  "Bajki, wiersze i lektury": "Fables, poems and set books",
  "Tworzenie wypowiedzi": "Writing and speaking",
  "Poznawanie przyrody": "Exploring nature",
  "Organizm człowieka": "The human body",
  "Składniki pogody": "Elements of the weather",
  "Budowa roślin": "How plants are built",
  "Krajobrazy Polski": "Landscapes of Poland",
  "Ziemia na mapie i globusie": "The Earth on maps and globes",
  Średniowiecze: "The Middle Ages",
  "Rzeczpospolita szlachecka": "The noble republic",
  "Rzeczpospolita w XVIII wieku": "Poland-Lithuania in the 18th century",
  "Pierwsze rozmowy": "First conversations",
  "Czasy przeszłe": "Past tenses",
  "Opisujemy i porównujemy": "Describing and comparing",
  "Algorytmy i programowanie": "Algorithms and coding",
  "Informacje w sieci": "Information online",
  Dynamika: "Dynamics",
  "Reakcje chemiczne": "Chemical reactions",
  "Rytm i zapis nutowy": "Rhythm and notation",
  "Techniki plastyczne": "Art techniques",
  "Bezpieczeństwo na drodze": "Safety on the road",
  "Zdrowie i ruch": "Health and movement",
  "Nasza klasa": "Our class",

  // Topics without a lesson
  "Równania i waga w równowadze": "Equations, or scales in balance",
  "Uczeń rozwiązuje równania pierwszego stopnia i układa je do zadań z życia.":
    "The pupil solves linear equations and writes them for everyday problems.",
  "Funkcja liniowa i jej wykres": "Linear functions and their graphs",
  "Uczeń odczytuje z wykresu i ze wzoru własności funkcji liniowej.":
    "The pupil reads the properties of a linear function from its graph and formula.",
};
