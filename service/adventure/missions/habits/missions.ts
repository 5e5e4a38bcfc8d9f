/*
 * Holds four story missions as plain data, keyed by mission id. The missions module merges the
 * object with those of other topics, looks up an entry by its story's id, and takes the grades
 * from the story list, which is why no entry here has an id or grades. A mission has exactly three
 * steps, and a step pairs a prompt with options, where an option is its text followed by the reply
 * to it. Nothing here marks the right answer except its place: it's written first, and the
 * missions module moves it elsewhere before the mission is exported.
 */
import type { StoryMission } from "../Mission";

/**
 * Keep the right option first in every step: for a bedtime of 8 with the tablet an hour earlier, 8
 * − 1 = 7, so "O 7" leads. Two or three wrong ones may follow in any order. The Polish texts of
 * the steps double as keys of the English translations, so changing even one character here means
 * changing the key as well. The minutes also set the reward: 3 give 40 xp, 4 give 50 and 5 give
 * 60. `satisfies` checks the shape but keeps the exact keys, so the merged record can be checked
 * for a missing story.
 */
export const habitMissions = {
  "safe-break": {
    title: "Gniazdo na głowie",
    skill: "Przerwa od ekranu",
    description: "Albert grał tak długo, że ktoś na nim zamieszkał.",
    minutes: 3,
    steps: [
      {
        prompt: "Alberta pieką oczy i zdrętwiało mu skrzydło. Co zrobi?",
        options: [
          [
            "Wstanie i popatrzy daleko",
            "Aaach! Oczy odpoczywają, gdy patrzą daleko, a skrzydła, gdy się ruszają.",
          ],
          ["Zagra jeszcze raz", "Oczy pieką bardziej. Czego im trzeba?"],
          ["Przysunie tablet bliżej", "Widać każdą kropkę, a oczy pieką dalej."],
        ],
      },
      {
        prompt: "Ale w gnieździe na głowie Alberta śpi wróbelek! Jaka przerwa go nie zbudzi?",
        options: [
          ["Cichy spacer po dachu", "Krok, krok, krok. Wróbelek śpi, a Albert znów czuje nogi."],
          ["Fikołek", "Wróbelek właśnie nauczył się latać. Spróbuj spokojniej."],
          ["Cicha gra na tablecie", "Jest cicho. Ale czy to przerwa?"],
        ],
      },
      {
        prompt: "Jutro Albert znów chce grać. Kiedy ustali, o której skończy?",
        options: [
          [
            "Zanim zacznie",
            "Wtedy głowa jest spokojna. Wróbelek obiecał ćwierknąć, gdy minie czas.",
          ],
          ["Gdy przegra", "Po przegranej każdy chce zagrać jeszcze raz."],
          ["W środku gry", "W środku gry Albert myśli tylko o grze."],
        ],
      },
    ],
  },
  "safe-screen-time": {
    title: "Latarnia morska Stasia",
    skill: "Dobry sen",
    description: "Kto świeci w nocy pod kołdrą?",
    minutes: 3,
    steps: [
      {
        prompt: "Staś ziewa tak, że gubi łyżkę w płatkach. Dlaczego w nocy nie spał?",
        options: [
          ["Ekran świecił mu w oczy", "Jasny ekran i ciekawa gra budzą głowę, zamiast ją usypiać."],
          ["Kołdra była za gruba", "Pod tą kołdrą zwykle śpi jak suseł. Co było inaczej?"],
          ["Zosia za głośno patrzyła", "Patrzenia nie słychać. Ale co Zosia zobaczyła?"],
        ],
      },
      {
        prompt:
          "Staś idzie spać o 8 wieczorem, a tablet godzinę przed nim. O której zasypia tablet?",
        options: [
          ["O 7", "Tablet śpi, a Staś ma całą godzinę na kąpiel i książkę."],
          ["O 8", "To pora Stasia. Tablet idzie spać pierwszy."],
          ["O 9", "Wtedy Staś już śpi, a tablet dopiero ziewa. Miało być na odwrót."],
        ],
      },
      {
        prompt: "Gdzie tablet prześpi noc, żeby nie kusić Stasia?",
        options: [
          [
            "W kuchni obok chleba",
            "Daleko od łóżka i blisko śniadania. „Latarnia zgasła!” — dziwi się Zosia.",
          ],
          ["Pod poduszką", "„Pik!” — mówi poduszka o północy."],
          ["Na półce nad łóżkiem", "Wystarczy wyciągnąć rękę. Ręka już o tym wie."],
        ],
      },
    ],
  },
  "safe-ai": {
    title: "Gołębie pod wodą",
    skill: "Sprawdzanie AI",
    description: "AI napisała referat. Albert szuka maski z rurką.",
    minutes: 4,
    steps: [
      {
        prompt: "Albert stoi już w kaloszach. Gdzie Franek najlepiej sprawdzi, jak zimują gołębie?",
        options: [
          [
            "W atlasie ptaków",
            "Gołębie zostają na zimę w mieście. Atlas napisali ludzie, którzy badają ptaki i się pod tym podpisali.",
          ],
          [
            "Zapyta AI, czy jest pewna",
            "AI sprawdzi AI i będzie z siebie zadowolona. Zapytaj kogoś spoza tej rozmowy.",
          ],
          [
            "Pod filmem o nurkowaniu",
            "Albert ogląda z zapartym tchem, ale o gołębiach nie ma tam ani słowa.",
          ],
        ],
      },
      {
        prompt:
          "W starej księdze Franek czyta, że dawniej wierzono w jaskółki śpiące zimą pod wodą. Skąd więc mógł się wziąć błąd AI?",
        options: [
          [
            "AI uczyła się też z pomyłek",
            "Układa zdania podobne do tych, które poznała. Stara pomyłka brzmi w nich równie mądrze jak prawda.",
          ],
          ["AI zajrzała do jeziora", "AI nie ma oczu ani kaloszy. Skąd bierze swoje zdania?"],
          [
            "AI chciała nabrać Alberta",
            "To żadna sztuka, ale AI niczego nie chce. Pomyśl, na czym się uczyła.",
          ],
        ],
      },
      {
        prompt: "Jutro Franek opowiada klasie o gołębiach. Co zrobi z referatem od AI?",
        options: [
          [
            "Napisze własny o tym, co sprawdził",
            "Jest krótszy, ale Franek umie odpowiedzieć na każde pytanie. Albert siedzi w pierwszym rzędzie, bez maski.",
          ],
          [
            "Skreśli w nim tylko słowa „pod wodą”",
            "Jeden błąd mniej. A ile siedzi w pozostałych dwunastu zdaniach?",
          ],
          ["Poprosi AI o dłuższy", "W trzecim akapicie gołębie mają już skrzela."],
        ],
      },
    ],
  },
  "safe-ai-homework": {
    title: "Trzy babcie, jeden sum",
    skill: "Uczciwa praca z AI",
    description: "Trzy wypracowania, a w każdym ta sama babcia z wędką.",
    minutes: 5,
    steps: [
      {
        prompt:
          "„To moja babcia!” — mówią naraz Eryk, Łucja i Kamil. Skąd w trzech pracach ta sama?",
        options: [
          [
            "AI wymyśliła typowe wakacje",
            "Ich prawdziwych nie znała, więc napisała to, co zwykle się pisze. Trzy podobne prośby, trzy podobne sumy.",
          ],
          [
            "AI podejrzała wszystkie ich zeszyty",
            "Nie ma w nich babci ani suma. Co AI wiedziała o ich wakacjach?",
          ],
          [
            "AI zna jedną słynną babcię",
            "Miło byłoby ją poznać, ale AI nie zna nikogo. Z czego układa zdania?",
          ],
        ],
      },
      {
        prompt:
          "Piszą o wakacjach jeszcze raz, a AI może im pomagać. Przy którym poleceniu Łucja nadal myśli sama?",
        options: [
          [
            "„Zadaj mi pięć pytań o moje wakacje”",
            "AI pyta, Łucja sobie przypomina: babcia zgubiła w jeziorze klapek i wyłowiła go wędką.",
          ],
          [
            "„Napisz to tak, żeby była szóstka”",
            "Szóstkę dostałaby AI. Kto w tym poleceniu przypomina sobie wakacje?",
          ],
          ["„Zamień suma na szczupaka”", "Ryba nowa, babcia stara. O Łucji nadal ani słowa."],
          ["„Pisz tak, żeby nikt nie poznał AI”", "To przebranie, a nie pomoc. Kto tu myśli?"],
        ],
      },
      {
        prompt:
          "Kamil napisał wszystko sam, a AI sprawdziła mu tylko przecinki. Co dopisze pod pracą?",
        options: [
          [
            "„Przecinki sprawdziła mi AI”",
            "Jedno zdanie i wszystko jasne. Nauczycielka wie, co Kamil umie, a co warto poćwiczyć.",
          ],
          [
            "„Napisane przez AI”",
            "A kto wymyślił krowę, która zjadła namiot? Kamil oddaje właśnie własną zasługę.",
          ],
          [
            "Nic, bo przecinki to drobiazg",
            "Nauczycielka chwali go za przecinki. Czy Kamilowi będzie z tym wygodnie?",
          ],
        ],
      },
    ],
  },
} satisfies Record<string, StoryMission>;
