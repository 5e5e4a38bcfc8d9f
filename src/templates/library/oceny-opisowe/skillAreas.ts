/*
 * Holds the wording from which phrase sheets are built for the practical subjects, physical
 * education, computing, foreign language and behaviour. Each area offers the same three levels,
 * pelny, dobry and wsparcie, once under phrases as a list of sentences describing the pupil and
 * once under next as a single piece of advice on what to do further. templates.ts walks the array
 * and asks for one sheet per area and level, so the level keys here must match the names it lists.
 * Nothing is computed in this module; array order is what carries through to the sheets.
 */
import type { AssessmentArea } from "./assessmentPhraseSheet";

/**
 * Sentences are parallel across levels: the same index covers the same aspect. In "muzyczna",
 * index 0 is singing, 1 is rhythm and 2 is listening, at pelny, dobry and wsparcie alike, so add,
 * move or drop a sentence in all three lists together. Areas have three sentences per level,
 * except "zachowanie", which has four. Wording stays in the third person present, which shows no
 * gender in Polish; where an adjective would, both endings are written, as in "życzliwy/-a". The
 * wsparcie sentences say what the pupil does with help, not what is lacking; keep that tone in new
 * ones.
 */
export const skillAreas: readonly AssessmentArea[] = [
  {
    id: "plastyczna",
    label: "Edukacja plastyczna",
    keywords: ["plastyka", "techniki", "prace"],
    phrases: {
      pelny: [
        "Tworzy pomysłowe prace w różnych technikach i samodzielnie dobiera do nich materiały.",
        "Pracuje starannie, doprowadza prace do końca i ciekawie opowiada o dziełach sztuki.",
        "Świadomie posługuje się barwą i kompozycją oraz rozróżnia malarstwo, rzeźbę i architekturę.",
      ],
      dobry: [
        "Wykonuje prace na podany temat w poznanych technikach.",
        "Zwykle pracuje starannie i kończy prace na czas; krótko opowiada, co przedstawiają.",
        "Dobiera barwy do tematu, wykorzystuje całą kartkę i podaje przykłady malarstwa i rzeźby.",
      ],
      wsparcie: [
        "Wykonuje proste prace i poznaje nowe techniki, gdy nauczyciel pokazuje kolejne czynności.",
        "Uczy się doprowadzać prace do końca; dzięki zachęcie dodaje szczegóły i mówi, co przedstawia praca.",
        "Nazywa podstawowe barwy; w rozplanowaniu pracy i rozpoznawaniu dziedzin sztuki korzysta z przykładów.",
      ],
    },
    next: {
      pelny:
        "Warto poznawać nowe techniki, odwiedzać muzea i galerie oraz brać udział w konkursach plastycznych.",
      dobry:
        "Pomoże częstsze rysowanie, malowanie i lepienie dla przyjemności oraz rozmowa o ilustracjach w książkach.",
      wsparcie:
        "Dłonie usprawnią krótkie, częste zabawy, takie jak lepienie, wydzieranie i kolorowanie; warto chwalić wysiłek, a nie efekt.",
    },
  },
  {
    id: "techniczna",
    label: "Edukacja techniczna",
    keywords: ["technika", "narzędzia", "konstrukcje"],
    phrases: {
      pelny: [
        "Samodzielnie planuje i starannie wykonuje prace techniczne, często według własnych pomysłów.",
        "Bezpiecznie posługuje się narzędziami, oszczędnie używa materiałów i utrzymuje porządek w miejscu pracy.",
        "Wyjaśnia, jak działają proste urządzenia, i samodzielnie ustala kolejne etapy pracy.",
      ],
      dobry: [
        "Wykonuje prace techniczne według wzoru lub instrukcji.",
        "Używa narzędzi zgodnie z zasadami bezpieczeństwa i zwykle pamięta o porządku w miejscu pracy.",
        "Wie, do czego służą proste urządzenia, i wymienia najważniejsze etapy pracy.",
      ],
      wsparcie: [
        "Buduje proste konstrukcje z papieru lub klocków, gdy ma gotowy wzór i pomoc nauczyciela.",
        "Uczy się bezpiecznie używać nożyczek i innych narzędzi; miejsce pracy porządkuje po przypomnieniu.",
        "Nazywa urządzenia używane w domu i w szkole, a kolejne etapy pracy odtwarza z pomocą obrazków.",
      ],
    },
    next: {
      pelny:
        "Pomysłowość rozwinie budowanie trudniejszych modeli, także z ruchomymi częściami, i projektowanie przydatnych przedmiotów.",
      dobry:
        "Przyda się składanie modeli według instrukcji i omawianie kolejnych etapów przed rozpoczęciem pracy.",
      wsparcie:
        "Pomoże częste budowanie z klocków i składanie papieru razem z dorosłym, który doceni wytrwałość.",
    },
  },
  {
    id: "muzyczna",
    label: "Edukacja muzyczna",
    keywords: ["muzyka", "śpiew", "rytm"],
    phrases: {
      pelny: [
        "Śpiewa czysto i wyraziście, pamięta słowa i melodie wielu piosenek.",
        "Dokładnie odtwarza rytmy, układa własne i gra je na instrumentach perkusyjnych.",
        "Uważnie słucha muzyki, opisuje jej nastrój i rozpoznaje brzmienie poznanych instrumentów.",
      ],
      dobry: [
        "Śpiewa w grupie poznane piosenki i zna ich słowa.",
        "Powtarza proste rytmy, klaszcząc i grając na instrumentach perkusyjnych.",
        "Słucha krótkich utworów i prostymi słowami określa ich nastrój i tempo.",
      ],
      wsparcie: [
        "Włącza się we wspólny śpiew, a słowa piosenek zapamiętuje dzięki powtórkom i gestom.",
        "Powtarza krótkie rytmy razem z nauczycielem i poznaje proste instrumenty perkusyjne.",
        "Słucha krótkich utworów, gdy może się przy nich poruszać, i z pomocą pytań mówi o swoich wrażeniach.",
      ],
    },
    next: {
      pelny:
        "Zdolności muzyczne warto rozwijać w chórze lub zespole albo podczas nauki gry na instrumencie.",
      dobry:
        "Pewności doda częste wspólne śpiewanie, wyklaskiwanie rytmów i słuchanie różnych rodzajów muzyki.",
      wsparcie:
        "Przydadzą się krótkie, codzienne zabawy z dorosłym: nucenie, wyklaskiwanie rytmu i taniec.",
    },
  },
  {
    id: "wf",
    label: "Wychowanie fizyczne",
    keywords: ["WF", "ruch", "sport", "zaangażowanie"],
    phrases: {
      pelny: [
        "Z zapałem uczestniczy w zajęciach ruchowych, ćwiczy dokładnie i wytrwale poprawia swoją sprawność.",
        "Zna zasady gier, przestrzega ich bez przypominania i z szacunkiem odnosi się do rywali, także po przegranej.",
        "Ćwiczy bezpiecznie, właściwie używa sprzętu i zwraca uwagę na bezpieczeństwo innych.",
      ],
      dobry: [
        "Uczestniczy w zajęciach ruchowych i poprawnie wykonuje większość ćwiczeń.",
        "Zna zasady poznanych gier, zwykle ich przestrzega i uczy się spokojnie przyjmować przegraną.",
        "Zna zasady bezpieczeństwa i używa sprzętu zgodnie z poleceniami nauczyciela.",
      ],
      wsparcie: [
        "Bierze udział w zabawach ruchowych, a trudniejsze ćwiczenia wykonuje w swoim tempie i z pomocą nauczyciela.",
        "Poznaje zasady gier i łatwiej ich przestrzega, gdy nauczyciel przypomni je przed zabawą.",
        "Uczy się ćwiczyć bezpiecznie: czekać na swoją kolej i zatrzymywać się na umówiony sygnał.",
      ],
    },
    next: {
      pelny:
        "Dalszemu rozwojowi posłużą zajęcia sportowe, udział w zawodach i poznawanie nowych dyscyplin.",
      dobry:
        "Sprawność poprawi codzienny ruch na świeżym powietrzu, na przykład jazda na rowerze, gra w piłkę lub skakanie na skakance.",
      wsparcie:
        "Pomogą krótkie, codzienne zabawy ruchowe z bliskimi, na przykład rzucanie i łapanie piłki, i dobre słowo za każdą próbę.",
    },
  },
  {
    id: "informatyczna",
    label: "Edukacja informatyczna",
    keywords: ["komputer", "programowanie", "bezpieczeństwo w sieci"],
    phrases: {
      pelny: [
        "Sprawnie posługuje się komputerem i tabletem, samodzielnie tworzy i zapisuje rysunki i krótkie teksty.",
        "Układa ciągi poleceń i proste programy, a błędy samodzielnie znajduje i poprawia.",
        "Wie, jak bezpiecznie korzystać z internetu, chroni swoje dane i pamięta o odpoczynku od ekranu.",
      ],
      dobry: [
        "Uruchamia poznane programy i wykonuje w nich proste zadania na komputerze lub tablecie.",
        "Układa krótkie ciągi poleceń, a błędy znajduje z niewielką pomocą.",
        "Zna zasady bezpiecznego korzystania z internetu i urządzeń, a w razie wątpliwości pyta dorosłego.",
      ],
      wsparcie: [
        "Korzysta z komputera i tabletu z pomocą nauczyciela; ćwiczy posługiwanie się myszą i klawiaturą.",
        "Układa po kolei kilka poleceń, gdy może je najpierw wykonać ruchem lub ułożyć z obrazków.",
        "Poznaje zasady bezpiecznego korzystania z internetu i urządzeń oraz stosuje je pod opieką dorosłego.",
      ],
    },
    next: {
      pelny: "Nowym wyzwaniem może być tworzenie własnych animacji i gier.",
      dobry:
        "Przydadzą się gry i łamigłówki ćwiczące planowanie oraz rozmowa o tym, czego nie podaje się w internecie.",
      wsparcie:
        "Pomogą krótkie ćwiczenia przy komputerze razem z dorosłym i zabawy w wydawanie poleceń bez użycia ekranu.",
    },
  },
  {
    id: "jezyk-obcy",
    label: "Język obcy nowożytny",
    keywords: ["angielski", "język obcy", "słownictwo"],
    phrases: {
      pelny: [
        "Rozumie polecenia i krótkie wypowiedzi nauczyciela oraz właściwie na nie reaguje.",
        "Swobodnie używa poznanych słów w krótkich rozmowach, recytuje rymowanki i śpiewa piosenki.",
        "Poprawnie czyta i zapisuje poznane słowa i proste zdania.",
      ],
      dobry: [
        "Rozumie polecenia, które często słyszy na zajęciach; nowe wykonuje po powtórzeniu.",
        "Odpowiada na pytania poznanymi słowami, w grupie recytuje rymowanki i śpiewa piosenki.",
        "Nazywa poznane przedmioty i czynności, czyta większość poznanych słów i zapisuje je według wzoru.",
      ],
      wsparcie: [
        "Rozumie proste polecenia, gdy towarzyszy im gest lub obrazek.",
        "Powtarza słowa za nauczycielem i włącza się we wspólne rymowanki i piosenki.",
        "Z pomocą obrazków nazywa część poznanych przedmiotów i łączy obrazki z podpisami.",
      ],
    },
    next: {
      pelny:
        "Warto sięgać po książeczki, piosenki i bajki w języku obcym i układać własne dialogi.",
      dobry:
        "Pomoże częste powtarzanie poznanych słów w zabawie i słuchanie piosenek w języku obcym.",
      wsparcie:
        "Przyda się codzienne powtarzanie kilku słów z obrazkami lub piosenką i pochwała za odwagę w mówieniu.",
    },
  },
  {
    id: "zachowanie",
    label: "Zachowanie",
    keywords: ["zachowanie", "kultura", "obowiązki ucznia"],
    phrases: {
      pelny: [
        "Jest życzliwy/-a i uprzejmy/-a wobec rówieśników i dorosłych, z własnej inicjatywy pomaga innym.",
        "Sumiennie wypełnia obowiązki ucznia, jest punktualny/-a i przygotowany/-a do zajęć.",
        "Przestrzega zasad obowiązujących w szkole i dba o bezpieczeństwo swoje i innych.",
        "Aktywnie uczestniczy w życiu klasy, podejmuje się dodatkowych zadań, cieszy się z pochwał i docenia starania innych.",
      ],
      dobry: [
        "Zwykle odnosi się do rówieśników i dorosłych życzliwie i używa zwrotów grzecznościowych.",
        "Na ogół wypełnia obowiązki ucznia, przychodzi punktualnie i ma potrzebne przybory.",
        "Zna zasady obowiązujące w szkole, także zasady bezpieczeństwa, i zwykle ich przestrzega.",
        "Bierze udział w życiu klasy i wykonuje powierzone zadania, a pochwała zachęca do dalszych starań.",
      ],
      wsparcie: [
        "Uczy się odnosić do innych życzliwie; po rozmowie z dorosłym potrafi przeprosić i naprawić sytuację.",
        "Pracuje nad punktualnością i przygotowaniem do zajęć; potrzebuje przypominania o obowiązkach ucznia.",
        "Utrwala zasady obowiązujące w szkole; potrzebuje pomocy dorosłych, aby zachowywać się bezpiecznie.",
        "Włącza się w życie klasy, gdy otrzymuje konkretne zadanie, i dobrze reaguje na pochwałę.",
      ],
    },
    next: {
      pelny:
        "Następnym krokiem może być odpowiedzialna funkcja w klasie lub pomoc młodszym uczniom.",
      dobry:
        "Pomogą stały plan dnia, samodzielne pakowanie plecaka i spokojne przypominanie zasad.",
      wsparcie:
        "Pomogą krótkie, jasne zasady, takie same w domu i w szkole, codzienna chwila rozmowy i pochwała za każdą poprawę.",
    },
  },
];
