import { letter } from "./letter";

export const toWholeSchool = {
  "zebranie-rady-rodzicow": {
    title: "Zebranie rady rodziców",
    ...letter`
      Zebranie rady rodziców, {data}

      Szanowni Państwo,
      zapraszam przedstawicieli klas na zebranie rady rodziców: {data}, godz. {godzina}, sala {sala}.
      W programie: {tematy}
      Inne sprawy do omówienia można zgłosić wcześniej w sekretariacie.
      Z poważaniem
      {dyrektor}`,
  },
  "dzien-otwarty": {
    title: "Dzień otwarty szkoły",
    ...letter`
      Dzień otwarty szkoły, {data}

      Szanowni Państwo,
      otwieramy drzwi dla wszystkich, którzy chcą nas poznać: {data}, od godz. {godzina}.
      Można będzie zajrzeć do sal, porozmawiać z nauczycielami i zapytać o rekrutację.
      Znają Państwo kogoś, kto wybiera szkołę? Prosimy przekazać mu to zaproszenie.
      Dyrekcja, {szkola}`,
  },
  "dzien-wolny-od-zajec": {
    title: "Dzień wolny od lekcji",
    ...letter`
      Dzień wolny od lekcji: {data}

      Szanowni Państwo,
      przypominamy, że {data} nie będzie lekcji.
      Dla dzieci, które potrzebują opieki, otwarta będzie świetlica. Godziny: {swietlica}.
      Prosimy zgłosić dziecko w sekretariacie do {termin}.
      Dyrekcja, {szkola}`,
  },
  "ferie-zimowe": {
    title: "Ferie zimowe",
    ...letter`
      Ferie zimowe od {od} do {do}

      Drodzy Uczniowie, szanowni Państwo,
      ferie zimowe trwają od {od} do {do}. Czas schować plecaki i wyciągnąć sanki!
      Świetlica zaprasza w godzinach {swietlica}. Zapisy przyjmuje sekretariat.
      Bawcie się bezpiecznie: z dala od ulic i zamarzniętych stawów.
      {dyrektor}`,
  },
  "przerwa-swiateczna": {
    title: "Przerwa świąteczna i życzenia",
    ...letter`
      Przerwa świąteczna: wracamy {data}

      Szanowni Państwo,
      przerwa świąteczna trwa od {od} do {do}. Na lekcje wracamy {data}.
      Życzymy Państwu spokojnych świąt, dobrych rozmów przy stole i prawdziwego odpoczynku.
      Dyrekcja, {szkola}`,
  },
  "dzien-edukacji-narodowej": {
    title: "Dzień Edukacji Narodowej",
    ...letter`
      Dzień Edukacji Narodowej: świętujemy {data}

      Szanowni Państwo,
      z okazji Dnia Edukacji Narodowej dziękujemy wszystkim, którzy uczą nasze dzieci i o nie dbają.
      Zapraszamy na wspólne świętowanie {data} o {godzina}. Miejsce: {miejsce}.
      Uczniowie przygotowali występ i bardzo liczą na brawa!
      {dyrektor}`,
  },
  "ostrzezenie-phishing": {
    title: "Ostrzeżenie przed fałszywymi wiadomościami",
    ...letter`
      Uwaga: ktoś podszywa się pod szkołę

      Szanowni Państwo,
      otrzymujemy sygnały o fałszywych wiadomościach wysyłanych w imieniu naszej szkoły.
      Szkoła nigdy nie prosi o hasła, kody ani dane karty. Prosimy nie otwierać podejrzanych linków.
      Kto podał już hasło, powinien od razu je zmienić i zawiadomić sekretariat.
      Dyrekcja, {szkola}`,
  },
  "wydarzenie-zaproszenie": {
    title: "Zaproszenie na szkolne wydarzenie",
    ...letter`
      Zapraszamy: {wydarzenie}, {data}

      Szanowni Państwo,
      przed nami {wydarzenie}! Spotykamy się {data} o {godzina}.
      Miejsce: {miejsce}
      Zapraszamy całe rodziny. Im więcej nas będzie, tym weselej!
      Do zobaczenia!
      {dyrektor}`,
  },
  "ogloszenie-ogolne": {
    title: "Ogłoszenie dla całej szkoły",
    ...letter`
      Ważna wiadomość dla całej szkoły, {data}

      Szanowni Państwo,
      prosimy o uwagę, bo ta wiadomość dotyczy nas wszystkich.
      {sytuacja}
      Na pytania odpowie sekretariat.
      Dyrekcja, {szkola}`,
  },
  "proba-ewakuacji": {
    title: "Próbna ewakuacja",
    ...letter`
      Próbna ewakuacja szkoły między {od} a {do}

      Szanowni Państwo,
      między {od} a {do} przećwiczymy ewakuację szkoły. Dokładnego dnia celowo nie podajemy.
      Po sygnale wszyscy spokojnie wychodzą z budynku. Miejsce zbiórki: {miejsce}.
      Prosimy uprzedzić dzieci, że alarm będzie głośny, ale nic im nie grozi.
      Z poważaniem
      {dyrektor}`,
  },
  "zmiana-organizacji-zajec": {
    title: "Zmiana organizacji zajęć w szkole",
    ...letter`
      Zmiana organizacji zajęć, {data}

      Szanowni Państwo,
      informujemy, że {data} szkoła będzie pracować inaczej niż zwykle.
      Zmiana: {zmiana}
      Świetlica będzie czynna w godzinach {swietlica}.
      Dyrekcja, {szkola}`,
  },
  "gratulacje-laureaci": {
    title: "Gratulacje dla laureatów konkursu",
    ...letter`
      Gratulacje dla laureatów! Konkurs „{konkurs}”

      Szanowni Państwo,
      w konkursie „{konkurs}” nasi uczniowie pokazali klasę! Ich sukces: {osiagniecie}.
      Gratulujemy uczniom, a rodzicom i nauczycielom dziękujemy za wsparcie.
      {dyrektor}`,
  },
  "rekrutacja-informacja": {
    title: "Informacja o rekrutacji",
    ...letter`
      Rekrutacja: wnioski od {od} do {do}

      Szanowni Państwo,
      wnioski o przyjęcie do naszej szkoły przyjmujemy od {od} do {do}.
      Co trzeba złożyć: {dokument}
      W razie pytań zapraszamy do sekretariatu.
      Dyrekcja, {szkola}`,
  },
  "rozpoczecie-roku": {
    title: "Rozpoczęcie roku szkolnego",
    ...letter`
      Rozpoczęcie roku szkolnego, {data}

      Drodzy Uczniowie, szanowni Państwo,
      witamy po wakacjach! Nowy rok szkolny zaczynamy {data} o {godzina}.
      Miejsce: {miejsce}
      Później każda klasa spotka się z wychowawcą. Podręczniki mogą jeszcze zostać w domu.
      Do zobaczenia!
      {dyrektor}`,
  },
  "zakonczenie-roku": {
    title: "Zakończenie roku szkolnego",
    ...letter`
      Zakończenie roku szkolnego, {data}

      Drodzy Uczniowie, szanowni Państwo,
      ostatni dzwonek już blisko! Kończymy rok szkolny {data} o {godzina}.
      Miejsce: {miejsce}
      Po uroczystości wychowawcy rozdadzą w klasach świadectwa.
      Dziękujemy za ten wspólny rok i życzymy słonecznych, bezpiecznych wakacji!
      {dyrektor}`,
  },
};
