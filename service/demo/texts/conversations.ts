/** How many days ago and at what time someone wrote, who it was, and the text. */
export type DemoLine = readonly [ago: number, at: string, by: string, text: string];

/**
 * One thread between exactly two people. The starter in `people` is also the author of the first
 * line, and each later line is written by one of the two. The type checks neither rule, because
 * keys and names are all plain strings, so a typo in an author would add a third person to the
 * thread unnoticed. No two threads share the same pair of people, which keeps a pair enough to
 * tell them apart when editing.
 */
interface DemoConversation {
  /** Staff by their keys, families by their names. */
  people: readonly [starter: string, other: string];
  /**
   * Plain display text that links to nothing. One subject reads the same as the title of a chess
   * club in the club list, but no code here ties the two together, so renaming the club leaves
   * this subject as it is. Several subjects and texts do mention rooms, classes and lessons that
   * the other demo texts also use, so a change there is worth following up here by hand.
   */
  subject: string;
  /**
   * The tuple type demands at least one line, so an empty thread fails the type check and
   * `lines[0]` always has a value. Lines run from oldest to newest: `ago` never rises from one
   * line to the next, and lines of the same day are ordered by time. In the first thread `ago`
   * goes 6, 5, 4, 1. The authors need not take turns, since the same person sometimes writes two
   * lines in a row. A new line belongs at the end, because `isUnread` speaks of the last message.
   */
  lines: readonly [DemoLine, ...DemoLine[]];
  /** True if the last message is still unread. */
  isUnread?: true;
}

/**
 * One message sent to a whole group, together with the private threads that grew out of it. The
 * message itself is described by the fields up to `text`, and `replies` holds a separate list of
 * lines for each recipient who wrote back. Recipients who did not answer have no entry, so the
 * data never says how many people got the message.
 */
interface DemoGroupMessage {
  /**
   * The sender's staff key, written the same way as the staff keys in `DemoLine`. When the sender
   * answers inside `replies`, the line must carry this same key. In the message about the museum
   * trip, for instance, "teacher" sends the message and also writes the later answers to two of
   * the parents.
   */
  by: string;
  /**
   * Chooses the kind of recipients, while `className` narrows the two class audiences to one
   * class. The keys in `replies` have to suit this choice: the message to parents has parents'
   * names as keys, and the one to staff has a staff key. The type accepts any string there, so a
   * mismatch would go unnoticed.
   */
  audience: "CLASS_PARENTS" | "CLASS_STUDENTS" | "STAFF";
  /**
   * Names the class for `CLASS_PARENTS` and `CLASS_STUDENTS`, and is an empty string for `STAFF`,
   * which belongs to no class. The type does not connect this field with `audience`, so the two
   * have to be kept in step by hand. The class names are spelled out here instead of being
   * imported, so a class added to the demo school must be added to this union as well before a
   * message can go to it.
   */
  className: "4a" | "5a" | "7b" | "";
  /**
   * Stands once for the message and all the threads below it, since the lines in `replies` have no
   * subject of their own.
   */
  subject: string;
  /** How many days ago the message was sent. */
  ago: number;
  /**
   * Hours and minutes with a leading zero, as in "07:50", in the same form as in `DemoLine`.
   * Together with `ago` it fixes the moment of sending, and the replies have to come after it. A
   * message with `ago` 2 and time "16:20" can be answered on the same day at "18:11", but an
   * answer with `ago` 2 and "15:00" would come before the message it replies to. Nothing checks
   * this, so moving a message means moving its replies too.
   */
  at: string;
  /**
   * The whole letter in one string, with `\n\n` between the greeting, the body and the signature.
   * The signature is ordinary text and does not follow from `by`, so a new sender needs a new
   * signature as well. The same goes for the wording, as Polish verb forms can show whether the
   * writer is a man or a woman.
   */
  text: string;
  /** The messages that followed, by the recipient's name or key. */
  replies: Readonly<Record<string, readonly DemoLine[]>>;
}

/**
 * Shared by the `people` pairs and the lines of the first three threads, so the spelling agrees in
 * both places and a rename needs one edit here. The constant is private to this module, and the
 * texts themselves do not use it: they mention the children by short forms of their names, which
 * would have to be changed by hand.
 */
const parent = "Agnieszka Skowronek";
/**
 * Starts two threads of his own, one with the mathematics teacher and one about a rain gauge. The
 * same name is typed out as a literal in the club list and among the consultation talks, because
 * this constant is not exported. Renaming the pupil only here would therefore turn one pupil into
 * two different names across the demo texts.
 */
const pupil = "Antoni Skowronek";

/** What people of the demo school have written to each other in the last days. */
export const conversations: readonly DemoConversation[] = [
  {
    people: [parent, "teacher"],
    subject: "Antek i ułamki",
    isUnread: true,
    lines: [
      [
        6,
        "19:12",
        parent,
        "Dzień dobry, Antek wrócił dziś przekonany, że ułamków nie da się zrozumieć. Czy na lekcji też się poddaje, czy to tylko zmęczenie? Chętnie z nim poćwiczę, tylko nie wiem, od czego zacząć.",
      ],
      [
        5,
        "15:26",
        "teacher",
        "Dzień dobry, na lekcji pracuje dobrze, gubi się dopiero przy różnych mianownikach. Proponuję dziesięć minut dziennie z kartką w kratkę: proszę narysować prostokąt 3 na 4 i pokolorować najpierw jedną trzecią, a potem jedną czwartą. Od razu widać, skąd bierze się dwunastka.",
      ],
      [
        4,
        "20:03",
        parent,
        "Rysowaliśmy wczoraj i dzisiaj. Wspólny mianownik już nie straszy, za to skończyła się zielona kredka. Antek chce zabrać rysunki do szkoły.",
      ],
      [
        1,
        "14:48",
        "teacher",
        "Widziałam, świetna robota! Antek sam wytłumaczył przy tablicy, dlaczego jedna trzecia to więcej niż jedna czwarta. Przed sprawdzianem proszę jeszcze o dwa zadania z karty pracy: 4 i 6.",
      ],
    ],
  },
  {
    people: [parent, "daniel.mgielka"],
    subject: "Wyjazd w góry: jedzenie",
    lines: [
      [
        8,
        "17:35",
        parent,
        "Dzień dobry, Ala nie je mięsa. Czy w schronisku znajdzie się dla niej coś poza chlebem z dżemem?",
      ],
      [
        7,
        "12:10",
        "daniel.mgielka",
        "Dzień dobry, rozmawiałem z kuchnią. Będzie zupa jarzynowa i pierogi z serem. Zaznaczyłem to na liście. Czy Ala ma jakieś alergie?",
      ],
      [7, "18:02", parent, "Żadnych. Dziękuję, to uspokoi i ją, i nas."],
    ],
  },
  {
    people: [parent, "instructor"],
    subject: "Szachy od zera",
    lines: [
      [
        5,
        "20:15",
        parent,
        "Dzień dobry, Antek chciałby dołączyć do szachów, ale na razie wie tylko, jak chodzi wieża i goniec. Czy to nie za mało?",
      ],
      [
        4,
        "16:40",
        "instructor",
        "Dzień dobry, w sam raz! Połowa grupy zaczynała od tego samego. Szachownice mamy na miejscu, wystarczy przyjść.",
      ],
      [4, "19:21", parent, "W takim razie przyjdzie. Dziękuję!"],
    ],
  },
  {
    people: [pupil, "teacher"],
    subject: "Zadanie 5 z karty pracy",
    lines: [
      [
        3,
        "16:35",
        pupil,
        "Dzień dobry, w zadaniu 5 wychodzi mi 13/12. Czy to w ogóle może być więcej niż jeden?",
      ],
      [
        3,
        "17:02",
        "teacher",
        "Dzień dobry, Antku! Może, i liczysz dobrze. To ułamek niewłaściwy. Spróbuj zapisać go jako całość i to, co zostało.",
      ],
      [2, "15:10", pupil, "1 i 1/12. Dziękuję!"],
    ],
  },
  {
    people: [pupil, "urszula.paprotka"],
    subject: "Deszczomierz",
    isUnread: true,
    lines: [
      [
        2,
        "18:20",
        pupil,
        "Dzień dobry, mamy już butelkę na deszczomierz do naszej stacji. Jak zaznaczyć na niej milimetry?",
      ],
      [
        1,
        "13:55",
        "urszula.paprotka",
        "Dzień dobry, Antku. Przyklejcie pasek papieru milimetrowego i zabezpieczcie go taśmą. Dno butelki jest wypukłe, więc wlejcie najpierw trochę wody i dopiero od jej poziomu zacznijcie liczyć.",
      ],
    ],
  },
  {
    people: ["Karolina Brzózka", "teacher"],
    subject: "Nowe okulary Łucji",
    isUnread: true,
    lines: [
      [
        0,
        "07:24",
        "Karolina Brzózka",
        "Dzień dobry, Łucja ma od wczoraj okulary i trochę się ich wstydzi. Czy mogłaby przez jakiś czas siedzieć w pierwszej ławce, żeby zakładała je bez proszenia?",
      ],
    ],
  },
  {
    people: ["Paweł Wrzos", "teacher"],
    subject: "Zgubiona bluza",
    lines: [
      [
        3,
        "18:05",
        "Paweł Wrzos",
        "Dzień dobry, Franek wrócił bez granatowej bluzy z kapturem. Czy mogła zostać w sali 16?",
      ],
      [
        2,
        "08:02",
        "teacher",
        "Dzień dobry, wisi na haczyku przy drzwiach. Franek zabierze ją dziś po ostatniej lekcji.",
      ],
      [2, "16:44", "Paweł Wrzos", "Bluza uratowana. Dziękujemy!"],
    ],
  },
  {
    people: ["Katarzyna Gwiazdka", "teacher"],
    subject: "Zosia i skręcony palec",
    lines: [
      [
        5,
        "21:08",
        "Katarzyna Gwiazdka",
        "Dzień dobry, Zosia skręciła palec prawej ręki i przez tydzień nie może pisać. Co z notatkami i sprawdzianem?",
      ],
      [
        4,
        "07:45",
        "teacher",
        "Dzień dobry, proszę ją uściskać. Notatki będę jej kopiować po każdej lekcji, a sprawdzian napisze wtedy, gdy palec będzie zdrowy. Nic jej nie ucieknie.",
      ],
      [4, "08:30", "Katarzyna Gwiazdka", "Bardzo dziękuję, kamień z serca."],
    ],
  },
  {
    people: ["pedagogue", "teacher"],
    subject: "Godzina wychowawcza w 5a",
    isUnread: true,
    lines: [
      [
        3,
        "12:15",
        "pedagogue",
        "Pani Marto, chciałbym przez kwadrans porozmawiać z 5a o przezywaniu. Bez nazwisk i bez wywoływania kogokolwiek. Czy najbliższa godzina wychowawcza wchodzi w grę?",
      ],
      [
        3,
        "14:52",
        "teacher",
        "Tak, bardzo tego potrzebujemy. Zostawiam Panu pierwszą połowę lekcji i chętnie zostanę w sali.",
      ],
      [
        1,
        "09:40",
        "pedagogue",
        "Dziękuję, proszę zostać. Przyniosę karty z sytuacjami, wystarczy ustawić krzesła w kręgu.",
      ],
    ],
  },
  {
    people: ["director", "teacher"],
    subject: "Ułamki w kuchni na stronie szkoły",
    lines: [
      [
        4,
        "11:05",
        "director",
        "Pani Marto, chciałabym opowiedzieć na stronie szkoły o Pani lekcji z przepisami. Czy napisze Pani dwa, trzy zdania i wybierze zdjęcie, na którym nie widać twarzy dzieci?",
      ],
      [
        4,
        "15:30",
        "teacher",
        "Z przyjemnością. Mam zdjęcie samych miarek i ciasta, dzieci bardzo je lubią. Tekst podeślę jutro.",
      ],
      [
        3,
        "16:05",
        "teacher",
        "„Ile to jest pół z trzech czwartych szklanki? Klasa 5a sprawdziła to z mąką na rękach. Ciasto wyszło, a ułamki zostały w głowach na dłużej”. Czy tak może być?",
      ],
      [2, "09:10", "director", "Lepiej bym tego nie ujęła. Dziękuję!"],
    ],
  },
  {
    people: ["teacher", "vice_director"],
    subject: "Zamiana dyżuru",
    lines: [
      [
        2,
        "10:38",
        "teacher",
        "Czy mogę zamienić się z Filipem jednym dyżurem na boisku? Mam wtedy rozmowę z rodzicami. Filip się zgadza.",
      ],
      [
        2,
        "11:20",
        "vice_director",
        "Jasne, zapisałem. Dziękuję, że od razu z gotowym rozwiązaniem.",
      ],
    ],
  },
  {
    people: ["it_admin", "teacher"],
    subject: "Projektor w sali 16",
    lines: [
      [
        2,
        "12:05",
        "it_admin",
        "Cześć, Marto! Projektor gaśnie, bo się przegrzewa: filtr jest cały w kredzie. Mogę go wyczyścić jutro przed pierwszą lekcją. Pasuje?",
      ],
      [2, "13:50", "teacher", "Pasuje, będę od 7:30. Przyniosę kawę."],
      [1, "08:10", "it_admin", "Gotowe, działa od pół godziny bez przerwy. Kawa znakomita."],
    ],
  },
  {
    people: ["psychologist", "Marcin Borówka"],
    subject: "Spokojniej przed sprawdzianami",
    isUnread: true,
    lines: [
      [
        5,
        "14:20",
        "psychologist",
        "Dzień dobry, ułożyłyśmy dziś z Marysią plan na czas przed sprawdzianem: kwadrans powtórki przez cztery dni zamiast jednego długiego wieczoru. Marysia prosi, żeby o dwudziestej przypomnieć jej, że na dziś wystarczy.",
      ],
      [
        4,
        "21:15",
        "Marcin Borówka",
        "Dzień dobry, dziękuję. Wczoraj o dwudziestej zamknęliśmy zeszyt i poszliśmy z psem na spacer. Zasnęła od razu, pierwszy raz od dawna.",
      ],
      [
        1,
        "18:50",
        "Marcin Borówka",
        "Jutro jest kartkówka. Marysia pyta, czy mogłaby wpaść do Pani na pięć minut przed lekcjami.",
      ],
    ],
  },
  {
    people: ["counselor", "Grzegorz Strumyk"],
    subject: "Technikum dla Heleny",
    isUnread: true,
    lines: [
      [
        3,
        "14:30",
        "counselor",
        "Dzień dobry, rozmawiałyśmy z Heleną o szkołach. Ciągnie ją do mechaniki i rysunku technicznego, mamy trzy technika do porównania. Zapraszam Państwa na następne spotkanie, obejrzymy plany zajęć.",
      ],
      [
        2,
        "20:40",
        "Grzegorz Strumyk",
        "Dzień dobry, w domu rozkręciła już dwa rowery, więc nie jesteśmy zaskoczeni. Przyjdziemy oboje. Czy któraś z tych szkół ma dzień otwarty?",
      ],
    ],
  },
  {
    people: ["pedagogue", "Paweł Wrzos"],
    subject: "Franek czyta",
    lines: [
      [
        4,
        "15:15",
        "pedagogue",
        "Dzień dobry, Franek przeczytał dziś całą stronę bez zatrzymania i sam ułożył do niej trzy pytania. W domu wystarczy pięć minut dziennie, najlepiej z komiksem, który lubi.",
      ],
      [
        4,
        "19:48",
        "Paweł Wrzos",
        "Dzień dobry, to najlepsza wiadomość tygodnia. Komiksów mamy pół szafy. Dziękujemy!",
      ],
    ],
  },
  {
    people: ["Karolina Poziomka", "instructor"],
    subject: "Żaglówka Mai",
    isUnread: true,
    lines: [
      [
        1,
        "17:12",
        "Karolina Poziomka",
        "Dzień dobry, Maja zostawiła na kole swój model, bo odkleił się maszt. Czy może go Pan przechować do następnych zajęć? Przyniesie lepszy klej.",
      ],
    ],
  },
  {
    people: ["school_admin", "it_admin"],
    subject: "Drukarka w sekretariacie",
    isUnread: true,
    lines: [
      [
        3,
        "11:32",
        "school_admin",
        "Adamie, drukarka znów nie widzi sieci, a czekają trzy zaświadczenia. Zerkniesz?",
      ],
      [
        3,
        "11:50",
        "it_admin",
        "Będę po przerwie. Na razie drukuj w bibliotece, dodałem Ci tamtą drukarkę.",
      ],
      [
        1,
        "10:05",
        "school_admin",
        "Wydrukowałam, dziękuję. Nasza działa, ale tylko z jednej strony kartki. Da się to ustawić?",
      ],
    ],
  },
  {
    people: ["Robert Kamyczek", "school_admin"],
    subject: "Legitymacja Igi",
    lines: [
      [
        5,
        "09:12",
        "Robert Kamyczek",
        "Dzień dobry, Iga zgubiła legitymację w autobusie. Co trzeba przynieść, żeby dostać nową?",
      ],
      [
        5,
        "10:30",
        "school_admin",
        "Dzień dobry, wystarczy zdjęcie i krótki wniosek, druk czeka w sekretariacie. Duplikat będzie gotowy w trzy dni.",
      ],
      [
        1,
        "12:45",
        "school_admin",
        "Legitymacja jest gotowa. Iga może ją odebrać na każdej przerwie.",
      ],
      [1, "13:20", "Robert Kamyczek", "Już wie. Dziękuję za błyskawiczną pomoc."],
    ],
  },
  {
    people: ["district_admin", "director"],
    subject: "Liczba uczniów na przyszły rok",
    isUnread: true,
    lines: [
      [
        4,
        "10:00",
        "district_admin",
        "Dzień dobry, przygotowujemy plan oddziałów na przyszły rok. Proszę o przewidywaną liczbę uczniów w klasach czwartych.",
      ],
      [
        3,
        "13:15",
        "director",
        "Dzień dobry, spodziewamy się 48 uczniów, czyli dwóch oddziałów. Pięcioro dzieci przyjdzie spoza obwodu.",
      ],
      [
        1,
        "09:25",
        "district_admin",
        "Dziękuję. Czy przy dwóch oddziałach wystarczy obecna liczba sal, czy wracamy do pomysłu z salą po dawnej czytelni?",
      ],
      [
        1,
        "14:35",
        "director",
        "Obecne sale wystarczą. Czytelnię chcielibyśmy zostawić na zajęcia w małych grupach, uczniowie bardzo ją lubią.",
      ],
    ],
  },
  {
    people: ["Sylwia Promyk", "director"],
    subject: "Grządki przy boisku",
    isUnread: true,
    lines: [
      [
        1,
        "20:22",
        "Sylwia Promyk",
        "Dzień dobry, w kilka rodzin chcielibyśmy pomóc przy szkolnych grządkach. Mamy taczki, sadzonki malin i wolną sobotę. Czy możemy się umówić?",
      ],
    ],
  },
  {
    people: ["urszula.paprotka", "vice_director"],
    subject: "Zastępstwo na historii",
    isUnread: true,
    lines: [
      [
        1,
        "14:12",
        "urszula.paprotka",
        "Czy na zastępstwie w 5a mam czytać teksty źródłowe z zeszytu pana Jana, czy przygotować coś swojego? Mam w zanadrzu mapę dawnych szlaków handlowych.",
      ],
    ],
  },
  {
    people: ["corvanta_admin", "director"],
    subject: "Pół godziny dla nowych nauczycieli",
    lines: [
      [
        6,
        "10:40",
        "corvanta_admin",
        "Dzień dobry, możemy pokazać nowym nauczycielom dziennik i wiadomości. To pół godziny, zdalnie, z czasem na pytania.",
      ],
      [
        5,
        "08:55",
        "director",
        "Dzień dobry, chętnie, najlepiej po ostatniej lekcji. Będą trzy osoby.",
      ],
      [5, "11:10", "corvanta_admin", "Zapisane. Do zobaczenia!"],
    ],
  },
  {
    people: ["super_admin", "school_admin"],
    subject: "Nocna przerwa techniczna",
    isUnread: true,
    lines: [
      [
        3,
        "09:00",
        "super_admin",
        "Dzień dobry, w nocy z soboty na niedzielę dziennik będzie niedostępny od 1:00 do 2:00. Po przerwie wszystko zostanie na swoim miejscu.",
      ],
      [3, "09:35", "school_admin", "Dziękuję za wiadomość, uprzedzę dyrekcję."],
      [1, "11:15", "school_admin", "Rodzice pytają, czy w tym czasie dotrą do nich wiadomości."],
    ],
  },
  {
    people: ["joanna.wierszyk", "Monika Sosenka"],
    subject: "Wiersz na apel",
    isUnread: true,
    lines: [
      [
        2,
        "17:30",
        "joanna.wierszyk",
        "Dzień dobry, Klara zgłosiła się do recytacji na apelu. Tekst ma w zeszycie, wystarczy czytać go na głos raz dziennie, bez wkuwania.",
      ],
      [
        1,
        "20:10",
        "Monika Sosenka",
        "Dzień dobry, umie już cały i recytuje go psu. Czy ma być strój galowy?",
      ],
    ],
  },
];

/**
 * The key of each entry in `replies` is also the author of its first line, and the sender may join
 * in after that. Take the trip message, sent two days ago at 16:20: two parents answer that
 * evening at 18:11 and 20:36, the sender replies to them the next morning at 07:50 and 07:52, and
 * a third parent writes at 19:05 that day and is still waiting for an answer. Each of these
 * threads keeps its own order from oldest to newest, but the threads are not sorted among
 * themselves. An empty `replies` object means that nobody has written back.
 */
export const groupMessageTexts: readonly DemoGroupMessage[] = [
  {
    by: "teacher",
    audience: "CLASS_PARENTS",
    className: "5a",
    subject: "Muzeum Zabawek: co zabrać",
    ago: 2,
    at: "16:20",
    text: "Dzień dobry,\n\nna wyjazd do Muzeum Zabawek proszę spakować drugie śniadanie, wodę i kurtkę przeciwdeszczową. Będziemy dużo chodzić, więc przydadzą się wygodne buty. Autokar odjeżdża punktualnie o 8:30 sprzed szkoły.\n\nMarta Poranek",
    replies: {
      "Marcin Borówka": [
        [
          1,
          "19:05",
          "Marcin Borówka",
          "Dzień dobry, Marysia źle znosi jazdę autokarem. Czy może usiąść z przodu?",
        ],
      ],
      "Aneta Listek": [
        [
          2,
          "18:11",
          "Aneta Listek",
          "Dziękuję za listę. Mam wtedy wolne, chętnie pojadę jako dodatkowa opiekunka.",
        ],
        [1, "07:50", "teacher", "Wspaniale, zapisuję Panią. Szczegóły omówimy na zebraniu."],
      ],
      "Sebastian Lipka": [
        [2, "20:36", "Sebastian Lipka", "Czy dzieci potrzebują pieniędzy na pamiątki?"],
        [1, "07:52", "teacher", "Nie są konieczne. Kilka złotych w zupełności wystarczy."],
        [1, "08:15", "Sebastian Lipka", "Jasne, dziękuję."],
      ],
    },
  },
  {
    by: "daniel.mgielka",
    audience: "CLASS_STUDENTS",
    className: "7b",
    subject: "Góry: rozchodźcie buty",
    ago: 3,
    at: "15:05",
    text: "Cześć!\n\nDo wyjazdu zostało trochę czasu, ale nowe buty warto zacząć nosić już teraz, choćby po domu. Kto nie ma plecaka, niech da mi znać: szkoła ma trzy do pożyczenia.\n\nDaniel Mgiełka",
    replies: {},
  },
  {
    by: "director",
    audience: "STAFF",
    className: "",
    subject: "Dziękuję za ostatni tydzień",
    ago: 4,
    at: "15:40",
    text: "Drodzy Państwo,\n\nto był pracowity tydzień, a mimo to na korytarzach słychać było śmiech. Dziękuję za cierpliwość i pomysły. W pokoju nauczycielskim czeka szarlotka, proszę się częstować.\n\nHalina Klonowicz",
    replies: {
      "zofia.nutka": [[4, "16:30", "zofia.nutka", "Szarlotka przepyszna. Poprosimy o przepis!"]],
    },
  },
];
