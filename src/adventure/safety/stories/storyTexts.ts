/*
 * Holds the Polish wording of the stories, keyed by mission id and apart from the list that sets
 * their topics, classes and characters. The texts are merged into the story objects when those are
 * built, so an edit here reaches the stories without any other change. The intro sets the scene
 * and the takeaway states its lesson. Of the two questions, talkPrompt gives parentTalk to pupils
 * and parents and classTalk to teaching staff.
 */
import type { StoryTexts } from "./MissionStory";
import type { StoryId } from "./storyList";

/**
 * The key type comes from the rows of storyList, so a new row there fails the type check until its
 * texts are added here, and a key without a row fails too. The order of the keys has no effect,
 * since the list sets the order of the stories. Names and numbers are not checked: safe-prize
 * lists Albert and Zuzia and its intro names both, so change them together. Some texts also count
 * on from each other: in safe-kindness the intro has fourteen laughing faces, and classTalk asks
 * about the fifteenth message.
 */
export const storyTexts: Record<StoryId, StoryTexts> = {
  "safe-prize": {
    intro:
      "W CyberMieście gołąb Albert wygrał rower, choć nie brał udziału w konkursie. „Chcą tylko hasła” — mówi Zuzi i już przymierza kask.",
    takeaway: "Za prawdziwą nagrodę nie płaci się hasłem, nawet jeśli rower ma dzwonek.",
    parentTalk:
      "Jaka wygrana skusiłaby Cię tak, że trudno byłoby się zatrzymać? A jaka skusiłaby dorosłych?",
    classTalk:
      "Jaka wiadomość o wygranej nabrałaby gołębia? Wymyślcie ją i poszukajcie w niej haczyka.",
  },
  "safe-password": {
    intro:
      "Gołąb Albert ma wszędzie to samo hasło: „gruch”. „Zamówiłeś sto kilo grochu?” — pyta Olek, bo na placu Pikseli trąbi ciężarówka.",
    takeaway:
      "Daj każdemu kontu własne, długie hasło, żeby jeden klucz nie otwierał wszystkich drzwi.",
    parentTalk:
      "Kto w domu ma najdłuższe hasło? Niczego nie zdradzajcie, porównajcie tylko liczbę znaków.",
    classTalk:
      "Jak z czterech przypadkowych słów ułożyć hasło, które pamięta się lepiej niż „gruch”?",
  },
  "safe-photo": {
    intro:
      "W tramwaju 404 gołąb Albert zasnął z frytką na głowie. Lena ma zdjęcie, które rozbawiłoby całą klasę, i palec tuż nad „Wyślij”.",
    takeaway: "Zdjęcie z kimś innym wysyłasz dopiero wtedy, gdy ta osoba je widziała i mówi „tak”.",
    parentTalk:
      "Które zdjęcia z Tobą dorośli mogą pokazywać innym, a przy których mają najpierw zapytać?",
    classTalk: "Co zrobić, gdy zdjęcie już krąży po klasie, a osoba na nim wcale się nie śmieje?",
  },
  "safe-kindness": {
    intro:
      "Po koncercie w parku Pod Anteną ktoś napisał, że Hania śpiewa jak czajnik. Iga i Tymek widzą pod spodem czternaście roześmianych buziek.",
    takeaway:
      "Osobie, z której się śmieją, napisz coś dobrego, a potem razem powiedzcie o tym dorosłemu.",
    parentTalk:
      "Czyje miłe słowa pamiętasz do dziś? Komu w tym tygodniu przydałyby się takie od Ciebie?",
    classTalk: "Co Iga i Tymek mogą napisać do Hani, żeby piętnasta wiadomość była inna niż tamte?",
  },
  "safe-deepfake": {
    intro:
      "Na ekranie przy placu Pikseli dyrektorka odwołuje piątkowe lekcje. Wiktor już tańczy, a Amina patrzy, czy głos pasuje do ust.",
    takeaway:
      "Im bardziej chcesz, żeby nagranie było prawdziwe, tym uważniej sprawdź, skąd pochodzi.",
    parentTalk:
      "W jakie nagranie uwierzylibyście od razu, bo bardzo byście chcieli? Gdzie można je sprawdzić?",
    classTalk: "Jak w trzy minuty ustalić, czy dyrektorka naprawdę odwołała lekcje?",
  },
  "safe-ai": {
    intro:
      "W bibliotece CyberMiasta Franek czyta referat od AI: gołębie zimują pod wodą. Albert mruga i pyta, gdzie jest jego maska z rurką.",
    takeaway: "AI myli się z wielką pewnością siebie, więc ważne rzeczy sprawdzaj w drugim źródle.",
    parentTalk: "Zapytajcie AI o coś, na czym świetnie się znacie. Co trzeba po niej poprawić?",
    classTalk:
      "Jak znaleźć błąd w odpowiedzi AI, gdy dopiero poznajemy temat i wszystko brzmi mądrze?",
  },
  "safe-break": {
    intro:
      "Gołąb Albert usiadł na ratuszu CyberMiasta, żeby pograć minutkę. Słońce zaszło, wzeszło, a na jego głowie ktoś uwił sobie gniazdo.",
    takeaway:
      "Umów się na koniec gry, zanim zaczniesz: łatwiej wtedy wstać i rozprostować skrzydła.",
    parentTalk:
      "Przy jakiej zabawie bez ekranu czas mija Wam najszybciej? Kiedy znów się w nią pobawicie?",
    classTalk: "Co mogłoby przypominać o przerwie w grze: piosenka, minutnik, a może gruchanie?",
  },
  "safe-stranger-chat": {
    intro:
      "W parku Pod Anteną Nela gra na tablecie. „Gdzie mieszkasz? To będzie nasz sekret” — pisze Panda7, a Albertowi wypadają trzy pióra.",
    takeaway: "Gdy ktoś z internetu chce mieć z Tobą sekret, od razu opowiedz o tym dorosłemu.",
    parentTalk:
      "Komu opowiesz, gdy ktoś w grze poprosi Cię o sekret? Wybierz dwie osoby, na wypadek gdyby jedna spała.",
    classTalk: "Czym różni się niespodzianka na urodziny od sekretu, którego chce Panda7?",
  },
  "safe-fake-ad": {
    intro:
      "Na przystanku tramwaju 404 tablet Kuby miga: „Jesteś milionowym gościem!”. Gołąb Albert też nim jest, trzeci raz od śniadania.",
    takeaway: "Gdy okienko miga i woła „kliknij”, nie klikaj, tylko pokaż je komuś dorosłemu.",
    parentTalk:
      "Poszukajcie razem reklam w ulubionej grze. Po czym poznajecie, że to nie część zabawy?",
    classTalk: "Dlaczego reklamy migają i krzyczą? Jak wyglądałaby taka, która mówi szeptem?",
  },
  "safe-password-pet": {
    intro:
      "Pies Klops uciekł na Most Kablowy i woła go już pół CyberMiasta. Pola robi się czerwona: „Klops” to przecież jej hasło!",
    takeaway: "Imię psa zna całe podwórko, więc na hasło wybierz coś, czego nikt nie zgadnie.",
    parentTalk:
      "Ułóżcie najdziwniejsze zdanie, jakie da się zapamiętać. Czy byłoby z niego dobre hasło?",
    classTalk:
      "Co wie o nas pół klasy, na przykład jak wabi się pies? Czemu to słabe pomysły na hasło?",
  },
  "safe-screen-time": {
    intro:
      "Tablet Stasia świeci w nocy pod kołdrą. Rano Zosia z domu naprzeciwko pyta, od kiedy w CyberMieście jest latarnia morska.",
    takeaway: "Tablet też idzie spać: najlepiej trochę przed Tobą i w innym pokoju.",
    parentTalk:
      "Gdzie w Waszym domu mogłyby nocować wszystkie telefony i tablety, te dorosłych też?",
    classTalk: "Co pomaga Wam zasnąć, a po czym oczy wcale nie chcą się zamknąć?",
  },
  "safe-game-coins": {
    intro:
      "Strona obiecuje milion darmowych monet za hasło do gry. Gołąb Albert pcha już taczkę przez całe CyberMiasto, ale Bartek się waha.",
    takeaway: "Darmowe monety, za które oddajesz hasło, wcale nie są darmowe.",
    parentTalk: "Czy ktoś w grze obiecywał Ci coś za darmo? Co chciał dostać w zamian?",
    classTalk:
      "Co Bartek straciłby razem z hasłem? Wyliczcie wszystko, co można mieć na koncie w grze.",
  },
  "safe-share-location": {
    intro:
      "Nowa gra rysuje na mapie CyberMiasta kropkę: tu jest Maja. Po chwili gołąb Albert puka w okno: „Trafiłem bez adresu!”",
    takeaway: "To, gdzie jesteś, niech widzą tylko osoby, które wybierzesz razem z dorosłym.",
    parentTalk:
      "Sprawdźcie razem, które aplikacje wiedzą, gdzie jesteście. Której z nich to potrzebne?",
    classTalk: "Co zdradza zdjęcie zrobione przed domem, nawet gdy nikt nie podpisze go adresem?",
  },
  "safe-group-chat": {
    intro:
      "Na czacie drużyny Ola ogłosiła dzień żółtych skarpetek. Igor widzi, że tylko Danylo przyszedł w szarych, bo nikt go tam nie dodał.",
    takeaway: "Zanim napiszesz „hej, wszyscy!”, sprawdź, czy na czacie naprawdę są wszyscy.",
    parentTalk: "Czy zdarzyło Ci się dowiedzieć o czymś na samym końcu? Co by Ci wtedy pomogło?",
    classTalk: "Co Igor może zrobić jeszcze przed dzwonkiem, żeby Danylo nie był z tym sam?",
  },
  "safe-ai-picture": {
    intro:
      "Na zdjęciu od Julki Albert podnosi tramwaj 404 jednym skrzydłem. „Nie pamiętam tego dnia” — mówi, ale na wszelki wypadek pręży pierś.",
    takeaway: "Obrazek z komputera może wyglądać jak zdjęcie czegoś, co nigdy się nie wydarzyło.",
    parentTalk:
      "Jaki wymyślony obrazek nabrałby całą Waszą rodzinę? Kto pierwszy by się zorientował?",
    classTalk:
      "O co zapytać, zanim uwierzymy w niezwykłe zdjęcie? Zacznijcie od tego, kto je zrobił.",
  },
  "safe-mail-link": {
    intro:
      "„Kliknij albo stracisz skrzynkę!” — pisze do gołębia Alberta poczta CyberMiasta. Lena widzi w adresie „p0czta”, z zerem zamiast „o”.",
    takeaway: "Gdy e-mail Cię pogania, nie klikaj w link, tylko wejdź na stronę tak jak zawsze.",
    parentTalk:
      "Poszukajcie w skrzynce dorosłego dziwnego e-maila. Co go zdradza, zanim cokolwiek się kliknie?",
    classTalk: "Dlaczego oszuści tak lubią słowo „natychmiast”? Co pośpiech robi z naszą głową?",
  },
  "safe-sms-code": {
    intro:
      "W tramwaju 404 Lena dostaje wiadomość od Zosi: „Podaj mi szybko kod z SMS-a!”. Zosia siedzi obok i spokojnie je kanapkę.",
    takeaway:
      "Kod z SMS-a jest jak klucz do domu: nikomu go nie wysyłasz, nawet gdy prosi ktoś bliski.",
    parentTalk:
      "Znajomy prosi w wiadomości o coś dziwnego. Jak sprawdzicie, czy to na pewno on, bez odpisywania?",
    classTalk: "Ktoś pisze z konta Zosi. Co ona i Lena powinny zrobić najpierw, a co zaraz potem?",
  },
  "safe-fake-news-school": {
    intro:
      "Rano w szkolnej szatni widziano jeża, a w południe borsuka. O drugiej Filip ostrzega Ninę: po CyberMieście chodzi niedźwiedź!",
    takeaway: "Zanim podasz plotkę dalej, znajdź kogoś, kto widział to na własne oczy.",
    parentTalk:
      "Jaka plotka krążyła po szkole, gdy dorośli z Twojego domu byli dziećmi? Ile było w niej prawdy?",
    classTalk:
      "W którym miejscu jeż zamienił się w niedźwiedzia? Odegrajcie tę plotkę krok po kroku.",
  },
  "safe-fake-shop": {
    intro:
      "Buty za 29 zł, ale tylko przez cztery minuty! Marcel pędzi przez CyberMiasto po kartę taty, a Kornelia odświeża stronę: znów cztery.",
    takeaway: "Gdy sklep odlicza minuty, poświęć kilka z nich na sprawdzenie, kto w nim sprzedaje.",
    parentTalk:
      "Jak dorośli w domu sprawdzają nowy sklep, zanim zapłacą? Czy kiedyś dali się nabrać?",
    classTalk: "Czego szukać na stronie nieznanego sklepu, zanim ktokolwiek kliknie „Kup teraz”?",
  },
  "safe-app-permissions": {
    intro:
      "Na ulicy Baterii gaśnie światło, a latarka w telefonie Bruna żąda dostępu do kontaktów. „Szuka kolegów?” — pyta po ciemku Sara.",
    takeaway: "Aplikacja dostaje od Ciebie tylko to, bez czego nie może działać.",
    parentTalk:
      "Zajrzyjcie do uprawnień trzech aplikacji w telefonie. Która chce wiedzieć za dużo?",
    classTalk: "Po co latarce lista kontaktów? Kto mógłby na niej zarobić i w jaki sposób?",
  },
  "safe-stranger-meet": {
    intro:
      "Po miesiącu pisania Nova13 chce spotkać się z Tosią na Moście Kablowym. „Przyjdź sama” — czyta na głos Adam i przestaje się uśmiechać.",
    takeaway: "„Przyjdź bez nikogo” to znak, by nie iść wcale i od razu pokazać rozmowę dorosłemu.",
    parentTalk:
      "Co ułatwiłoby Ci pokazanie w domu takiej rozmowy, nawet gdyby trwała w tajemnicy od miesiąca?",
    classTalk: "Co Adam może powiedzieć Tosi, żeby nie poczuła się głupio i żeby nie poszła?",
  },
  "safe-ai-text": {
    intro:
      "Najlepsza lodziarnia w CyberMieście ma pięćset zachwyconych recenzji. Leon i Miłka stoją pod jej adresem, a tam jest pralnia.",
    takeaway: "Gładkie zdania AI pisze w sekundę, więc szukaj faktów, które da się sprawdzić.",
    parentTalk: "Przeczytajcie razem opinie o znanym Wam miejscu. Które napisał ktoś, kto tam był?",
    classTalk:
      "Czym recenzja kogoś, kto jadł te lody, różni się od wymyślonej? Napiszcie po jednej.",
  },
  "safe-hurtful-meme": {
    intro:
      "Zdjęcie Gabrysi, która kicha na apelu, krąży po CyberMieście z dziewięcioma podpisami. Maks śle je Oskarowi: „Dodaj dziesiąty!”",
    takeaway: "Każdego mema można zatrzymać: nie podawaj go dalej i pokaż go komuś dorosłemu.",
    parentTalk:
      "Kiedy żart z Ciebie bawił także Ciebie, a kiedy już nie? Na czym polegała różnica?",
    classTalk:
      "Co Oskar może odpisać Maksowi w pięciu słowach? Która odpowiedź podziałałaby u Was?",
  },
  "safe-headline": {
    intro:
      "„Lekcje szkodzą!” — krzyczy gazeta CyberMiasta i Tymon śle to klasie. Róża czyta do końca: chodzi o lekcje gry na tubie po północy.",
    takeaway:
      "Zanim wyślesz nagłówek, przeczytaj artykuł i sprawdź, czy potwierdza to ktoś jeszcze.",
    parentTalk:
      "Jaki nagłówek ostatnio Was zdenerwował? Ile z niego zostało po przeczytaniu całości?",
    classTalk: "Ułóżcie krzykliwy nagłówek o zwykłym dniu w szkole. Co trzeba było przemilczeć?",
  },
  "safe-voice-clone": {
    intro:
      "W telefonie babci Jadzi płacze Szymon i prosi o pieniądze. Tymczasem w jej kuchni przy ulicy Baterii Szymon smaży naleśniki.",
    takeaway: "Głos można podrobić, więc rozłącz się i zadzwoń na numer, który masz od dawna.",
    parentTalk:
      "O co zapytacie, gdy zadzwoni ktoś, kto brzmi jak jedno z Was? Niech odpowiedzi nie ma w sieci.",
    classTalk: "Skąd oszust bierze próbkę głosu? Które Wasze nagrania może dziś usłyszeć każdy?",
  },
  "safe-ai-homework": {
    intro:
      "W szkole w CyberMieście Eryk, Łucja i Kamil oddają wypracowania od AI. W każdym ta sama babcia łowi na wakacjach tego samego suma.",
    takeaway:
      "Jeśli nauczyciel się zgadza, niech AI podpowiada, ale o swojej babci napisz po swojemu.",
    parentTalk:
      "Przy której pracy domowej AI mogłaby Ci pomóc, a która bez Ciebie nie miałaby sensu?",
    classTalk:
      "Jakie zasady dla AI w pracach domowych są uczciwe? Co wolno, a o czym trzeba powiedzieć?",
  },
};
