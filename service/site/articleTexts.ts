interface ArticleText {
  category: string;
  title: string;
  summary: string;
  /** Line breaks are shown as they are. */
  content: string;
}

export interface Article {
  slug: string;
  pl: ArticleText;
  en?: ArticleText;
}

const paragraphs = (...all: string[]) => all.join("\n\n");

/** untranslated: each article contains its own English text, or has none. */
export const articleTexts: readonly Article[] = [
  {
    slug: "ai-ktore-nie-odrabia-lekcji",
    pl: {
      category: "Odpowiedzialne AI",
      title: "Jak poznać, że AI uczy, a nie odrabia lekcje",
      summary: "Trzy pytania, które warto zadać po każdej rozmowie ucznia z tutorem.",
      content: paragraphs(
        "Gotowa odpowiedź wygląda jak pomoc. Zeszyt jest pełny, wieczór spokojny, a na kartkówce okazuje się, że nic nie zostało w głowie. Różnicę między podpowiedzią a wyręczaniem widać dopiero po rozmowie, dlatego warto zadać trzy pytania.",
        "1. Kto zrobił pierwszy krok?\nJeśli uczeń zaczął od własnej próby, choćby błędnej, tutor miał do czego się odnieść. Jeśli zaczął od wklejenia treści zadania, najpewniej czekał na wynik.",
        "2. Czy umiesz to wytłumaczyć bez ekranu?\nZamknij laptop i poproś o wyjaśnienie jednym zdaniem. „Rozłożyłem 24 na 20 i 4” to dobra odpowiedź. „Tak wyszło” to sygnał, żeby wrócić o krok.",
        "3. Co zrobisz przy następnym takim zadaniu?\nWskazówka, która działa, zostawia po sobie sposób. Zmień liczby i zobacz, czy nadal się przydaje.",
        "W VovazEzozer tutor odpowiada pytaniem i podaje jedną wskazówkę naraz. Szkoła decyduje, od jakiego wieku i w jakim zakresie uczniowie z niego korzystają, a każdy z nich potrzebuje też zgody rodzica lub opiekuna. Żaden model nie jest jednak nieomylny, więc ostatnie słowo należy do nauczyciela.",
      ),
    },
    en: {
      category: "Responsible AI",
      title: "How to tell that AI is teaching, not doing the homework",
      summary: "Three questions worth asking whenever a pupil has been talking to an AI tutor.",
      content: paragraphs(
        "A ready-made answer looks like help. The exercise book is full, the evening is peaceful, and then the next test shows that nothing has stuck. Whether it was a hint or the whole answer only comes out afterwards, so ask three questions.",
        "1. Who took the first step?\nIf the pupil began with an attempt, even a wrong one, the tutor had something to work with. If they began by pasting in the question, they were probably waiting for the answer.",
        "2. Can you explain it without the screen?\nClose the laptop and ask for one sentence. “I split 24 into 20 and 4” is a good answer. “That’s just what I got” is a sign to go back a step.",
        "3. What will you do with the next one like it?\nA hint that works leaves a method behind. Change the numbers and see whether the method still helps.",
        "In VovazEzozer the tutor answers with a question and gives one hint at a time. The school decides from what age and how far pupils may use it, and each of them also needs the consent of a parent or guardian. No model is infallible, though, so the last word is the teacher’s.",
      ),
    },
  },
  {
    slug: "wiadomosc-do-rodzica",
    pl: {
      category: "Szkoła i dom",
      title: "Cztery zdania, po których rodzic chce odpisać",
      summary: "Prosty układ wiadomości o trudnej sprawie, bez oskarżeń i bez ogólników.",
      content: paragraphs(
        "Wiadomość ze szkoły otwiera się z lekkim niepokojem. Im trudniejsza sprawa, tym bardziej liczy się kolejność zdań.",
        "Pierwsze zdanie: co dobrego widzisz.\n„Antek świetnie pracuje w grupie i chętnie pomaga innym.”",
        "Drugie: co się stało, jednym faktem.\n„W tym tygodniu trzy razy nie miał zeszytu z matematyki.”",
        "Trzecie: co już robisz.\n„Umówiliśmy się, że zeszyt zostaje w szafce w klasie.”",
        "Czwarte: o co prosisz.\n„Czy mogą Państwo zapytać go wieczorem, czy ten sposób mu odpowiada?”",
        "Nie ma tu słów „zawsze” i „nigdy”, ocen charakteru ani listy dawnych przewinień. Jest sprawa, którą da się załatwić w jeden wieczór. Jeśli po dwóch wiadomościach nic się nie zmienia, lepsza będzie rozmowa: w VovazEzozer rodzic może wybrać wolny termin konsultacji.",
      ),
    },
    en: {
      category: "School and home",
      title: "Four sentences that make a parent want to reply",
      summary:
        "A simple shape for a message about something difficult, with no blame and no vagueness.",
      content: paragraphs(
        "Nobody opens a message from school without a little unease. The harder the subject, the more it matters which sentence comes first.",
        "First: the good that you see.\n“Antek works very well in a group and likes to help others.”",
        "Second: what happened, as one fact.\n“Three times this week he came without his maths exercise book.”",
        "Third: what you are already doing.\n“We’ve agreed that the book stays in the classroom cupboard.”",
        "Fourth: what you are asking for.\n“Could you ask him tonight whether that suits him?”",
        "There is no “always” and no “never” here, no judgement of character and no list of old offences. There is one thing that can be settled in one evening. If nothing has changed after two messages, it’s time to talk: in VovazEzozer parents can book a free slot for a meeting.",
      ),
    },
  },
  {
    slug: "dziesiec-minut-bez-ekranu",
    pl: {
      category: "Szkoła i dom",
      title: "Dziesięć minut matematyki przy kuchennym stole",
      summary: "Pięć zabaw z rzeczami, które macie w domu.",
      content: paragraphs(
        "Krótko i codziennie działa lepiej niż długo i raz w tygodniu. Wystarczy dziesięć minut, najlepiej zanim ktokolwiek będzie zmęczony.",
        "Rzędy z klocków. Ułóżcie sześć rzędów po siedem i policzcie razem. Potem zabierzcie jeden rząd i zapytajcie, ile zostało.",
        "Pół pizzy. Narysujcie koło i podzielcie je na osiem. Kto zjadł więcej: ten, kto wziął trzy kawałki, czy ten, kto zjadł jedną czwartą?",
        "Sklep. Trzy rzeczy z szafki, ceny na karteczkach, dwadzieścia złotych w ręku. Czy wystarczy? Ile reszty?",
        "Waga na oko. Która szklanka jest cięższa, z kaszą czy z ryżem? Najpierw zgadnijcie, potem zważcie.",
        "Zadanie dla dorosłego. Niech dziecko wymyśli działanie, a Wy rozwiążcie je z jednym błędem. Kto szuka cudzej pomyłki, liczy jeszcze raz.",
        "Kończcie, zanim się znudzi. Liczy się próba, a nie wynik.",
      ),
    },
    en: {
      category: "School and home",
      title: "Ten minutes of maths at the kitchen table",
      summary: "Five games with things you already have at home.",
      content: paragraphs(
        "Short and daily works better than long and once a week. Ten minutes will do, ideally before anybody is tired.",
        "Rows of bricks. Lay out six rows of seven and count them together. Then take one row away and ask how many are left.",
        "Half a pizza. Draw a circle and cut it into eight. Who has eaten more: the one with three slices, or the one who ate a quarter?",
        "The shop. Three things from the cupboard, prices on slips of paper, twenty zloty in hand. Is it enough? How much change?",
        "Weighing by eye. Which glass is heavier, the one with oats or the one with rice? Guess first, then weigh.",
        "A problem for the grown-up. Let your child set you a sum, and make one mistake in it. Whoever hunts for a slip works it all out again.",
        "Stop before it gets boring. It is trying that counts, not the result.",
      ),
    },
  },
  {
    slug: "pierwszy-pilotaz-w-szkole",
    pl: {
      category: "Wdrożenie",
      title: "Pierwszy pilotaż: jedna klasa, sześć tygodni, trzy pytania",
      summary: "Jak sprawdzić nowe narzędzie, zanim zmieni się cała szkoła.",
      content: paragraphs(
        "Szkoła, która zmienia wszystko we wrześniu, w październiku szuka winnych. Spokojniej jest zacząć od jednej klasy i jednego procesu, na przykład frekwencji albo zadań domowych.",
        "Tydzień 1. Wybierzcie troje nauczycieli, w tym jednego sceptyka. Zapiszcie, ile czasu dana czynność zajmuje dzisiaj.",
        "Tydzień 2. Sprawdźcie dane na podglądzie importu i załóżcie konta. Nie przenoście jeszcze niczego, z czego korzysta reszta szkoły.",
        "Tygodnie 3–5. Pracujcie naprawdę, także w dniu, w którym ktoś zachoruje i trzeba zastępstwa. Uwagi zbierajcie w jednym miejscu.",
        "Tydzień 6. Odpowiedzcie na trzy pytania. Czy dane są poprawne? Czy zajmuje to mniej czasu? Czy rodzice wiedzą więcej, a piszą mniej?",
        "Trzy razy „tak” to powód, by zaplanować kolejną klasę. Jedno „nie” to też dobry wynik: wiecie, co poprawić, zanim dotknie to wszystkich.",
      ),
    },
  },
];
