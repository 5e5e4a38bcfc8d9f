/*
 * Holds the fixed list of activities that a parent and a child can do together, and the shape of
 * an entry. `chooseIdeas` picks from the list by class level, day and difficult subjects. The
 * Polish texts also serve as keys of the `english` table, so a changed comma or letter here needs
 * the same change there, or readers of English get the Polish text. The list's type demands at
 * least one entry, so its first item can be read without a check for undefined.
 */
import type { SchoolSubject } from "../../../src/core/school/subjects";

/** The texts are Polish. Translate them with `call.translate`. */
export interface Idea {
  /**
   * The tests recognise an idea by its title, for example "Pizza z papieru" as the first choice
   * for class 5 when Matematyka is difficult. A new wording therefore has to be carried into the
   * tests as well as into the `english` table.
   */
  title: string;
  /**
   * Addresses parent and child together and completes the promise of the activity: what both will
   * see, work out or tell by the end.
   */
  goal: string;
  /**
   * Decides, with `grades`, which idea can answer a difficult subject. For Matematyka, class 5
   * fits only the pizza (3 to 6) and class 7 only the shop (6 to 8), while class 6 lies in both
   * ranges.
   */
  subject: SchoolSubject;
  /** Other subjects for which the idea is useful. */
  helps?: readonly SchoolSubject[];
  /** The lowest and the highest suitable class level. */
  grades: readonly [first: number, last: number];
  /**
   * A plain number, so unlike the texts it needs no entry in the `english` table.
   */
  minutes: number;
  /**
   * Each item is translated on its own. Ideas that share a thing should spell it alike, as with
   * "ołówek" and "karteczki", because one entry in the table then serves them all.
   */
  materials: readonly string[];
  /**
   * The order matters, since later steps build on earlier ones. In the pepper experiment the clean
   * finger has to come before the one with washing-up liquid, or there is nothing to compare.
   */
  steps: readonly string[];
  /**
   * Questions for afterwards, or an explanation, as with the pepper. A calculation carries its
   * result in brackets: 40 zł at half price is 20 zł, and 30 zł less 30% is 21 zł.
   */
  talk: readonly string[];
  /**
   * A variant for a child who finds the steps too hard. It replaces or shortens them, so it has to
   * make sense without further instructions.
   */
  easier: string;
  /**
   * A variant for a child who wants more, with the answer where one can be wrong. In the shop, 20%
   * and then 10% off leave 0.8 × 0.9 = 0.72 of the price, hence 28% and not 30%.
   */
  harder: string;
}

/**
 * Short activities without a screen, with things that every home has. Difficult questions come with
 * their answer, so parents don't have to remember what they learnt at school.
 */
export const ideas: readonly [Idea, ...Idea[]] = [
  {
    title: "Pizza z papieru",
    goal: "Zobaczycie, ile to pół, ćwierć i trzy czwarte",
    subject: "Matematyka",
    grades: [3, 6],
    minutes: 10,
    materials: ["2 kartki", "talerzyk", "ołówek", "nożyczki"],
    steps: [
      "Odrysujcie talerzyk na obu kartkach i wytnijcie dwie takie same pizze.",
      "Jedną złóżcie na pół i rozetnijcie. Drugą złóżcie na pół dwa razy i rozetnijcie na ćwiartki.",
      "Przykryjcie połówkę ćwiartkami. Ile się zmieściło?",
      "Niech dziecko zamówi u Ciebie trzy czwarte pizzy. Potem zamieńcie się rolami.",
    ],
    talk: [
      "Kiedy kawałek jest większy: gdy pizzę dzielą cztery osoby czy osiem?",
      "Gdzie jeszcze w domu widać połówki i ćwiartki?",
    ],
    easier: "Zostańcie przy połówkach i całych pizzach.",
    harder: "Ile to razem połówka i ćwiartka? Ułóżcie, a potem zapiszcie: 1/2 + 1/4 = 3/4.",
  },
  {
    title: "Sklepik z promocją",
    goal: "Policzycie w pamięci, ile naprawdę daje zniżka",
    subject: "Matematyka",
    grades: [6, 8],
    minutes: 10,
    materials: ["5 rzeczy z kuchni", "karteczki", "ołówek"],
    steps: [
      "Ustawcie pięć rzeczy na stole i dajcie im okrągłe ceny, na przykład 8, 20 albo 40 zł.",
      "Ogłoś promocję: wszystko 25% taniej. To znaczy o ćwierć ceny, więc 40 zł zmienia się w 30 zł.",
      "Dziecko liczy nowe ceny i sprzedaje Ci dwie rzeczy. Ile płacisz razem?",
      "Zamieńcie się miejscami. Pomyl się raz specjalnie i daj się na tym złapać.",
    ],
    talk: [
      "Co wyjdzie taniej: rzecz za 40 zł o połowę taniej czy rzecz za 30 zł z rabatem 30%? (20 zł i 21 zł)",
    ],
    easier: "Weźcie tylko zniżki 50% i 10%.",
    harder: "Najpierw 20% taniej, a potem od nowej ceny jeszcze 10%. Czy to razem 30%? (Nie, 28%.)",
  },
  {
    title: "Trzy rzeczy z czapki",
    goal: "Opowiecie historię, która ma początek, kłopot i zakończenie",
    subject: "Język polski",
    grades: [1, 8],
    minutes: 10,
    materials: ["czapka", "6 drobiazgów", "kartka", "ołówek"],
    steps: [
      "Wrzućcie do czapki sześć drobiazgów: klucz, guzik, łyżeczkę, co jest pod ręką.",
      "Dziecko losuje trzy i zaczyna opowieść o kimś, kto bardzo czegoś chce. Pierwszy drobiazg musi się w niej pojawić.",
      "Z drugim drobiazgiem Ty dodajesz kłopot. Z trzecim dziecko wymyśla, jak się z niego wydostać.",
      "Ułóżcie razem ostatnie zdanie i zapiszcie je na pamiątkę.",
    ],
    talk: [
      "Które słowo z tej historii podoba Wam się najbardziej?",
      "Co bohater czuł, kiedy zaczął się kłopot?",
    ],
    easier: "Wylosujcie jedną rzecz i opowiedzcie, skąd się wzięła w czapce.",
    harder: "Opowiedzcie to jeszcze raz, tym razem oczami kogoś, kto bohaterowi przeszkadzał.",
  },
  {
    title: "Mieszkanie po angielsku",
    goal: "Nazwiecie rzeczy, które widzicie codziennie",
    subject: "Język angielski",
    grades: [2, 8],
    minutes: 10,
    materials: ["8 karteczek", "ołówek", "taśma klejąca"],
    steps: [
      "Wybierzcie osiem rzeczy w jednym pokoju i napiszcie ich angielskie nazwy, na przykład table, chair, window.",
      "Przyklejcie karteczki na miejsca i przeczytajcie je na głos, raz szeptem, raz jak robot.",
      "Zagrajcie w zgadywanie. Jedna osoba mówi: I spy something beginning with T. Druga pyta: Is it the table?",
      "Zdejmijcie karteczki, wymieszajcie je i przyklejcie jeszcze raz z pamięci.",
    ],
    talk: ["Które angielskie nazwy brzmią podobnie do polskich? (Na przykład lamp i sofa.)"],
    easier: "Weźcie cztery rzeczy i narysujcie je obok słów.",
    harder: "Dodajcie, co gdzie stoi: The lamp is next to the sofa.",
  },
  {
    title: "Pieprz, który ucieka",
    goal: "Sprawdzicie, że woda ma na wierzchu coś w rodzaju skórki",
    subject: "Przyroda",
    helps: ["Fizyka", "Chemia"],
    grades: [1, 8],
    minutes: 10,
    materials: ["głęboki talerz", "woda", "mielony pieprz", "płyn do naczyń"],
    steps: [
      "Nalejcie do talerza wody i posypcie ją cienko pieprzem. Zobaczcie, że pływa.",
      "Dotknijcie środka czystym palcem. Co się stało? Prawie nic.",
      "Niech każdy zgadnie, co będzie z odrobiną płynu do naczyń na palcu.",
      "Dotknijcie wody jeszcze raz. Pieprz ucieka na brzegi!",
    ],
    talk: [
      "Cząsteczki wody mocno się trzymają i napinają jej powierzchnię. Płyn ją w środku rozluźnia, a mocniej napięta woda przy brzegu ciągnie pieprz do siebie.",
    ],
    easier: "Po prostu patrzcie i opowiadajcie, co widać.",
    harder:
      "Spróbujcie drugi raz w tej samej wodzie. Dlaczego już nie działa? (Płyn jest wszędzie, więc nic już nie ciągnie.)",
  },
  {
    title: "Sznurek czasu",
    goal: "Ułożycie historię rodziny po kolei",
    subject: "Historia",
    helps: ["Wiedza o społeczeństwie"],
    grades: [3, 8],
    minutes: 10,
    materials: ["długi sznurek", "karteczki", "ołówek", "klamerki"],
    steps: [
      "Rozciągnijcie sznurek między krzesłami. Prawy koniec to dzisiaj, lewy to najdawniejsze wspomnienie w rodzinie.",
      "Zapiszcie kilka wydarzeń z rokiem: czyjeś narodziny, przeprowadzkę, pierwszy dzień szkoły.",
      "Przypnijcie je po kolei. Im więcej lat między nimi, tym większy odstęp.",
      "Dodajcie rok 2004, kiedy Polska weszła do Unii Europejskiej. Kto z Was był już wtedy na świecie?",
    ],
    talk: ["O co zapytacie najstarszą osobę w rodzinie, gdy znów się zobaczycie?"],
    easier: "Ułóżcie po kolei tylko trzy wydarzenia z życia dziecka.",
    harder: "Zaznaczcie, gdzie kończy się XX wiek. (Z ostatnim dniem roku 2000.)",
  },
];
