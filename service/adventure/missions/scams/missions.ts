/*
 * Holds Polish story lessons about recognising online scams, from false prizes and lookalike links
 * to login codes and sham shops, as plain data with no logic. Each mission leads through an
 * ordered set of questions, and each answer sits beside the reply it earns. The prompts, answers
 * and replies also serve, character for character, as the lookup keys of the English table in this
 * folder, so the wording here is both shown text and identifier. A rewording therefore has to be
 * made in both places, or the English entry no longer matches.
 */
import type { StoryMission } from "../Mission";

/**
 * The fitting answer is the first pair of each step, and only its position says so. Details inside
 * the strings carry the lesson and must survive editing: "poczta.miast0" agrees with the real
 * "poczta.miasto" for twelve characters and differs in the thirteenth, a zero for a letter, while
 * "poczta.miasto-nagrody" contains the whole real address and then goes on. Correcting the zero as
 * if it were a typing slip would make two answers identical and leave the question with no clear
 * solution. Steps also lean on each other: the "safe-sms-code" call from the bank refers back to
 * the false Zosia. `satisfies` checks the shape while keeping the literal mission ids in the type.
 */
export const scamMissions = {
  "safe-prize": {
    title: "Rower z haczykiem",
    skill: "Podejrzane nagrody",
    description: "Albert wygrał rower. Tylko skąd on się wziął?",
    minutes: 4,
    steps: [
      {
        prompt:
          "Albert trzyma już skrzydło nad klawiaturą. Jakie pytanie Zuzi najprędzej go zatrzyma?",
        options: [
          [
            "„W jakim konkursie brałeś udział?”",
            "Albert myśli i myśli. W żadnym! Kto nie brał udziału, nie mógł wygrać.",
          ],
          [
            "„Jaki kolor ma ten rower?”",
            "Albert opowiada o czerwonym lakierze i chce go jeszcze bardziej. Zapytaj o coś, czego nie umie wyjaśnić.",
          ],
          [
            "„Czy kask nie jest za mały?”",
            "Kask pasuje jak ulał, a rower nadal jest podejrzany. Dlaczego?",
          ],
        ],
      },
      {
        prompt: "Na stronie z rowerem są trzy napisy. Który zdradza, czego oszust chce naprawdę?",
        options: [
          [
            "„Podaj hasło do poczty”",
            "Kto ma hasło, czyta listy Alberta i pisze w jego imieniu. Rower był tylko na niby.",
          ],
          [
            "„Gratulacje, Albercie!”",
            "Miłe słowa nic nie kosztują. Co Albert miałby za nie oddać?",
          ],
          [
            "„Rower ma dzwonek!”",
            "Dzwonek to przynęta, żeby patrzeć tylko na rower. Spójrz na resztę strony.",
          ],
        ],
      },
      {
        prompt:
          "„Ojej” — szepcze Albert. „Wpisałem hasło, zanim przyszłaś”. Co on i Zuzia zrobią najpierw?",
        options: [
          [
            "Z kimś dorosłym zmienią hasło",
            "Stare hasło niczego już nie otwiera. Oszust zostaje za drzwiami, a Albert odwiesza kask.",
          ],
          [
            "Poczekają na rower",
            "Rower nie jedzie, a oszust ma czas, żeby się rozejrzeć. Co zamknie mu drzwi?",
          ],
          [
            "Wyłączą tablet i będą cicho",
            "Tablet śpi, ale hasło zna już ktoś obcy. Kto mógłby teraz pomóc?",
          ],
        ],
      },
    ],
  },
  "safe-mail-link": {
    title: "Zero zamiast o",
    skill: "Podejrzane linki",
    description: "Poczta straszy Alberta. Czy to na pewno poczta?",
    minutes: 4,
    steps: [
      {
        prompt: "Albert boi się o swoją skrzynkę. Jak sprawdzi, czy coś jej grozi?",
        options: [
          [
            "Wejdzie na pocztę tak jak co dzień",
            "Skrzynka działa i nikt jej nie zamyka. W środku czeka list od babci.",
          ],
          [
            "Kliknie link, ale tylko na chwilkę",
            "Fałszywej stronie chwilka wystarczy. Czy do skrzynki nie ma innej drogi?",
          ],
          [
            "Odpisze i zapyta, czy to prawda",
            "Odpowie ten sam, kto wysłał e-mail. Zgadnij, co powie.",
          ],
        ],
      },
      {
        prompt:
          "Na drzwiach prawdziwej poczty wisi jej adres w sieci: poczta.miasto. Który link prowadzi właśnie tam?",
        options: [
          [
            "poczta.miasto",
            "Znak w znak to samo. Lena i tak woli wpisać adres sama, bo linki umieją się przebierać.",
          ],
          ["poczta.miast0", "Spójrz na ostatni znak. Jest okrągły, ale czy to litera?"],
          ["poczta.miasto-nagrody", "Zaczyna się dobrze. Porównuj dalej, aż do samego końca."],
        ],
      },
      {
        prompt: "Ten e-mail to oszustwo. Co Albert z nim zrobi, żeby nie nabrał się nikt inny?",
        options: [
          [
            "Zgłosi go razem z kimś dorosłym",
            "Poczta uczy się wtedy łapać takie e-maile, zanim dolecą do innych gołębi.",
          ],
          ["Wyśle go kolegom dla śmiechu", "Jeden się zaśmieje, a drugi z rozpędu kliknie."],
          [
            "Zostawi go sobie na pamiątkę",
            "Za miesiąc Albert zapomni, skąd go ma, i znów się przestraszy.",
          ],
        ],
      },
    ],
  },
  "safe-game-coins": {
    title: "Milion w taczce",
    skill: "Prezenty w grach",
    description: "Albert już pcha taczkę po monety. Bartek się waha.",
    minutes: 3,
    steps: [
      {
        prompt: "„Chcą nam dać milion!” — woła Albert. Ale po co im hasło Bartka?",
        options: [
          [
            "Żeby wejść na jego konto",
            "Kto daje prezent, nie potrzebuje klucza do Twojego domu. Klucz jest po to, żeby wynosić.",
          ],
          [
            "Żeby trafić do niego z monetami",
            "Listonosz nie zna Twojego hasła, a trafia. Co otwiera hasło?",
          ],
          [
            "Żeby wkleić je do albumu",
            "Haseł nikt nie zbiera jak naklejek. Co można z nimi zrobić?",
          ],
        ],
      },
      {
        prompt:
          "Na stronie z monetami jest wpis: „Działa! Mam milion! Maciek, lat 9”. Kto mógł go napisać?",
        options: [
          [
            "Ktoś, kto zrobił tę stronę",
            "Każdy może podpisać się „Maciek” i pochwalić sam siebie.",
          ],
          ["Tylko prawdziwy Maciek, lat 9", "Czy ktoś widział tego Maćka?"],
          [
            "Taczka Alberta",
            "Taczka nie umie pisać, Albert sprawdzał. Komu przyda się taka pochwała?",
          ],
        ],
      },
      {
        prompt: "Albert dalej chce monet. Jak je zdobędzie i nic nie straci?",
        options: [
          [
            "Wygra je w grze",
            "Po godzinie ma dwanaście monet i mieści je w jednym skrzydle. Taczkę oddał do ogrodu.",
          ],
          ["Pożyczy hasło od Bartka", "Teraz kłopot mają dwaj. Czy monety można mieć bez hasła?"],
          [
            "Znajdzie stronę, która daje dwa miliony",
            "To ten sam haczyk, tylko z większym robakiem.",
          ],
        ],
      },
    ],
  },
  "safe-sms-code": {
    title: "Kod z SMS-a",
    skill: "Ochrona konta",
    description: "Zosia prosi o kod. Ale Zosia siedzi obok i je kanapkę.",
    minutes: 4,
    steps: [
      {
        prompt:
          "Lena dostaje SMS-a z kodem do logowania, choć nigdzie się nie loguje. Co się dzieje?",
        options: [
          [
            "Ktoś próbuje wejść na konto Leny",
            "Brakuje mu już tylko tego kodu. Dlatego udaje Zosię i tak się spieszy.",
          ],
          [
            "Zosia zmieniła numer",
            "Zosia siedzi obok i nadal je kanapkę. Kto jeszcze czeka na ten kod?",
          ],
          [
            "Telefon się pomylił",
            "Kod przyszedł, bo ktoś o niego poprosił. Lena tego nie zrobiła.",
          ],
        ],
      },
      {
        prompt: "Z konta Zosi ktoś pisze już do całej klasy. Jak Lena i Zosia ostrzegą innych?",
        options: [
          [
            "Napiszą z konta Leny i zadzwonią",
            "Nad tymi drogami oszust nie ma władzy. Nikt już nie wysyła mu kodu.",
          ],
          [
            "Napiszą z konta Zosi",
            "Rządzi nim ktoś inny i skasuje ostrzeżenie, zanim klasa je przeczyta.",
          ],
          [
            "Poczekają, aż mu się znudzi",
            "Trzy osoby szukają już kodu w swoich telefonach. Jak dotrzeć do nich szybciej?",
          ],
        ],
      },
      {
        prompt: "Wieczorem dzwoni „pan z banku” i prosi Lenę o kod z telefonu mamy. Co zrobi Lena?",
        options: [
          [
            "Rozłączy się i pójdzie do mamy",
            "Bank nie prosi o kody przez telefon. Mama dzwoni na numer ze swojej karty i słyszy: „To nie my”.",
          ],
          [
            "Poda kod, bo to przecież bank",
            "Tak się przedstawił. A w tramwaju ktoś przedstawił się jako Zosia.",
          ],
          [
            "Poda tylko trzy pierwsze cyfry",
            "„Dziękuję, a teraz następne trzy” — mówi uprzejmie głos.",
          ],
        ],
      },
    ],
  },
  "safe-fake-ad": {
    title: "Milionowy gość",
    skill: "Reklamy w grach",
    description: "Okienko miga i krzyczy do Kuby. O co mu chodzi?",
    minutes: 3,
    steps: [
      {
        prompt: "Kuba się dziwi. Ilu gości może być milionowym gościem?",
        options: [
          ["Jeden", "Tak jak pierwszy jest tylko jeden. Okienko mówi to każdemu, nawet gołębiom."],
          ["Trzech", "Albert był nim trzy razy. I to właśnie jest dziwne!"],
          ["Milion", "Tylu jest gości razem. A ilu z nich stoi na samym końcu?"],
        ],
      },
      {
        prompt: "Okienko zasłania całą grę. Co zrobi Kuba?",
        options: [
          [
            "Zawoła tatę i zamkną stronę",
            "Krzyżyk w rogu bywa tylko namalowany. Gdy znika strona, znika też okienko.",
          ],
          ["Naciśnie „Odbierz nagrodę”", "Hop, są już trzy okienka! Kto pomoże Kubie?"],
          ["Będzie klikał, gdzie popadnie", "Kuba stuka jak dzięcioł, a okienek przybywa."],
        ],
      },
      {
        prompt: "W nowej grze ludzik zbiera jabłka. Co tu jest reklamą?",
        options: [
          [
            "Napis „Pobierz inną grę!”",
            "Ma te same kolory, ale woła Cię gdzie indziej. To reklama.",
          ],
          [
            "Jabłko, które daje 5 punktów",
            "Mniam, ludzik już je ma. Szukaj czegoś, co nie jest częścią zabawy.",
          ],
          ["Drabina oparta o drzewo", "Ludzik wchodzi po niej na górę. Bez niej nie ma zabawy."],
        ],
      },
    ],
  },
  "safe-fake-shop": {
    title: "Wieczne cztery minuty",
    skill: "Zakupy w sieci",
    description: "Buty za 29 zł i licznik, który nigdy nie dochodzi do zera.",
    minutes: 5,
    steps: [
      {
        prompt:
          "Kornelia odświeża stronę trzeci raz i licznik znów pokazuje 4:00. Co z tego wynika?",
        options: [
          [
            "Licznik tylko udaje, że odlicza",
            "Dla każdego zaczyna od nowa. Ma skrócić nie promocję, tylko namysł Marcela.",
          ],
          [
            "Sklep dał im więcej czasu",
            "Miło z jego strony. A ile czasu dostanie ktoś, kto wejdzie tu jutro?",
          ],
          ["Strona wolno się wczytuje", "Wtedy minut byłoby mniej, a nie znowu cztery."],
        ],
      },
      {
        prompt: "Marcel broni sklepu. Po czym da się naprawdę sprawdzić, kto w nim sprzedaje?",
        options: [
          [
            "Po nazwie firmy i jej NIP-ie",
            "Spis firm jest w sieci za darmo. Kornelia sprawdza: takiej firmy nie ma.",
          ],
          [
            "Po kłódce przy adresie",
            "Kłódka znaczy, że nikt nie podsłuchuje połączenia. Nie mówi, kto jest po drugiej stronie.",
          ],
          [
            "Po samych piątkach w opiniach",
            "Te piątki wiszą w tym samym sklepie. Kto je tam powiesił?",
          ],
          [
            "Po ładnych zdjęciach butów",
            "Te same zdjęcia ma jeszcze dziesięć sklepów. Ładne, ale czyje?",
          ],
        ],
      },
      {
        prompt: "W drzwiach staje tata: „Te buty? Kupiłem je rano, kartą”. Co robią najpierw?",
        options: [
          [
            "Dzwonią do banku",
            "Bank zastrzega kartę i przyjmuje reklamację. Zrzuty ekranu ze sklepu przydadzą się policji.",
          ],
          [
            "Czekają na paczkę",
            "Paczka, której nie ma, idzie bardzo długo. A numer karty oszust ma już teraz.",
          ],
          [
            "Piszą sklepowi złą opinię",
            "Zniknie, zanim wystygnie herbata. Co jest teraz pilniejsze od butów?",
          ],
        ],
      },
    ],
  },
} satisfies Record<string, StoryMission>;
