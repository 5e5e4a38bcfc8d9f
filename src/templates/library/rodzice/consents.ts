/*
 * Builds a fixed list of Polish letters that parents sign: consents for trips, outings, image use,
 * activities, support and health matters, plus a resignation and a medicine request. Each record
 * pairs the fields a form asks for with a body whose {{name}} placeholders stand for the answers,
 * so the two halves must agree on field ids. Shared pieces come in two ways: field lists are
 * spread into `fields`, while the header and signature are interpolated into the body with ${...}.
 * All of this runs once, when the module loads, and the result is plain data with no later step
 * here.
 */
import { legalBasis } from "../legalBasis";
import { markup } from "../markup";
import { parentLetterFields, parentLetterHeader } from "../parentLetter";
import {
  commonTemplateFields,
  optionalTemplateField,
  selectTemplateField,
  templateField,
} from "../templateFields";
import type { TemplateRecord } from "../templatesOf";
import { letterToDirector, parentSignature } from "./parentParts";

/**
 * Taken from the common set so that the four letters covering a whole school year share one field
 * definition: local outings, image use, publication of work and head checks. Each of those bodies
 * writes {{rok}}, so a letter that drops this field from its list must lose the placeholder too,
 * and a new year-long letter needs both. The four lists hold the same object, not copies, so
 * changing it in place would change every one of them.
 */
const { rok } = commonTemplateFields;

/**
 * Shared by the sign-up for an extra activity and the resignation from one, so that both forms ask
 * for the name under the same id and label. The first argument is what the bodies refer to: both
 * write „{{zajecia}}” with the Polish quotation marks already in the text. Renaming the id means
 * editing both bodies, while changing the label leaves the letters as they are.
 */
const activity = templateField("zajecia", "Nazwa zajęć");
/**
 * Used by the one-day and the multi-day trip, and optional in both. The words "koszt udziału:" are
 * literal text in each body and only {{koszt}} stands for the answer, so the sentence around it is
 * written the same whether or not a parent gives a cost. The label is also a key in the English
 * map, where "Koszt udziału" gives "Cost"; a reworded label needs the same edit there.
 */
const cost = optionalTemplateField("koszt", "Koszt udziału");

/**
 * Field ids need to be unique only within one record, because the same id carries different
 * questions in different letters. For example, `powrot` is free text for the time and place of
 * return in the one-day trip, but a choice of three phrases in the extra activities letter; `od`
 * is a departure date in the multi-day trip and the first day of absence from a club in the
 * resignation. Moving a paragraph between bodies therefore means checking what its placeholders
 * mean in the new record, not just that the ids exist.
 */
export const consents: readonly TemplateRecord[] = [
  {
    id: "zgoda-wycieczka-jednodniowa",
    group: "zgody",
    title: "Zgoda na udział dziecka w wycieczce jednodniowej",
    description:
      "Pisemna zgoda na wycieczkę bez noclegu, z godziną zbiórki i powrotu oraz informacjami o zdrowiu. Każda wycieczka wymaga osobnej zgody.",
    audience: ["PARENT", "TEACHER", "HOMEROOM"],
    adjustToStatute: true,
    legal: legalBasis(["WYCIECZKI", "§ 8"]),
    keywords: ["wyjazd", "wyjście", "zgoda rodzica"],
    fields: [
      ...parentLetterFields,
      templateField("cel", "Cel i miejsce wycieczki"),
      templateField("termin", "Data wycieczki", "date"),
      templateField("zbiorka", "Godzina i miejsce zbiórki"),
      templateField("powrot", "Planowana godzina i miejsce powrotu"),
      cost,
      optionalTemplateField(
        "zdrowie",
        "Informacje o zdrowiu ważne w czasie wycieczki",
        "textarea",
        {
          hint: "np. choroba lokomocyjna, alergie, przyjmowane leki",
        },
      ),
    ],
    body: markup`
      ${parentLetterHeader}

      # ZGODA NA UDZIAŁ DZIECKA W WYCIECZCE
      Wyrażam zgodę na udział mojego dziecka ({{uczen}}, klasa {{klasa}}) w wycieczce: {{cel}}.
        Wycieczkę, która odbędzie się {{termin}}, organizuje {{szkola}}.
      Zbiórka: {{zbiorka}}; planowany powrót: {{powrot}}; koszt udziału: {{koszt}}.

      Oświadczam, że:
      - program i regulamin wycieczki są mi znane i zostały omówione z dzieckiem,
      - nie wiem o przeciwwskazaniach zdrowotnych do udziału dziecka w wycieczce,
      - w dniu wycieczki można się ze mną skontaktować pod podanym wyżej numerem telefonu.

      Informacje o zdrowiu ważne w czasie wycieczki: {{zdrowie}}

      ${parentSignature}
    `,
  },
  {
    id: "zgoda-wycieczka-wielodniowa",
    group: "zgody",
    title: "Zgoda na udział dziecka w wycieczce wielodniowej (z noclegiem)",
    description:
      "Zgoda na wycieczkę z noclegiem: wyjazd i powrót, zakwaterowanie, kontakt, gdy trwa wycieczka, oraz informacje o zdrowiu, diecie i lekach.",
    audience: ["PARENT", "TEACHER", "HOMEROOM"],
    adjustToStatute: true,
    legal: legalBasis(["WYCIECZKI", "§ 8"]),
    keywords: ["zielona szkoła", "obóz", "nocleg"],
    fields: [
      ...parentLetterFields,
      templateField("cel", "Cel i trasa wycieczki"),
      templateField("od", "Wyjazd (data)", "date"),
      templateField("do", "Powrót (data)", "date"),
      templateField("nocleg", "Miejsce zakwaterowania"),
      cost,
      optionalTemplateField("telefon_dodatkowy", "Drugi telefon kontaktowy"),
      optionalTemplateField("zdrowie", "Informacje o zdrowiu, diecie i lekach", "textarea"),
    ],
    body: markup`
      ${parentLetterHeader}

      # ZGODA NA UDZIAŁ DZIECKA W WYCIECZCE WIELODNIOWEJ
      Wyrażam zgodę na udział mojego dziecka ({{uczen}}, klasa {{klasa}}) w wycieczce: {{cel}}.
        Wycieczkę, która potrwa od {{od}} do {{do}}, organizuje {{szkola}}.
      Zakwaterowanie: {{nocleg}}; koszt udziału: {{koszt}}.

      Oświadczam, że:
      - znam program i regulamin wycieczki, a moje dziecko zobowiązało się przestrzegać regulaminu,
      - podczas wycieczki można się ze mną skontaktować pod numerami: {{telefon}},
        {{telefon_dodatkowy}},
      - jeżeli dziecko zachoruje lub poważnie naruszy regulamin, odbiorę je z wycieczki albo zapewnię
        jego odbiór.

      W razie nagłego zagrożenia zdrowia dziecka proszę wezwać pomoc medyczną i od razu mnie
        zawiadomić.
      Informacje o zdrowiu, diecie i lekach: {{zdrowie}}

      ${parentSignature}
    `,
  },
  {
    id: "zgoda-wyjscia-w-roku",
    group: "zgody",
    title: "Zgoda na krótkie wyjścia w obrębie miejscowości w roku szkolnym",
    description:
      "Jedna zgoda na wszystkie wyjścia podczas lekcji, na przykład do biblioteki, kina, teatru lub parku. Szkoła zapowiada każde z nich.",
    audience: ["PARENT", "TEACHER", "HOMEROOM"],
    adjustToStatute: true,
    legal: legalBasis(["WYCIECZKI", "§ 4 i § 8"]),
    keywords: ["wyjście", "kino", "teatr", "biblioteka"],
    fields: [...parentLetterFields, rok],
    body: markup`
      ${parentLetterHeader}

      # ZGODA NA WYJŚCIA W OBRĘBIE MIEJSCOWOŚCI
      Wyrażam zgodę na udział mojego dziecka ({{uczen}}, klasa {{klasa}}) w wyjściach w obrębie
        miejscowości, które w czasie zajęć w roku szkolnym {{rok}} organizuje {{szkola}}. Uczniowie
        wychodzą pod opieką nauczycieli, na przykład do biblioteki, kina, teatru lub parku.

      Przyjmuję do wiadomości, że:
      - szkoła zapowiada każde wyjście w dzienniku elektronicznym,
      - wycieczka z przejazdem lub dłuższa niż zajęcia jednego dnia wymaga odrębnej zgody,
      - mogę wycofać tę zgodę na piśmie w każdej chwili.

      ${parentSignature}
    `,
  },
  {
    id: "zgoda-wizerunek",
    group: "zgody",
    title: "Zgoda na rozpowszechnianie wizerunku dziecka",
    description:
      "Rodzic wybiera, gdzie szkoła może publikować wizerunek dziecka, czyli zdjęcia i nagrania. Zgodę można w każdej chwili wycofać.",
    audience: ["PARENT", "TEACHER", "HOMEROOM", "LEADERSHIP"],
    adjustToStatute: true,
    legal: legalBasis(
      ["AUTORSKIE", "art. 81 ust. 1"],
      ["RODO", "art. 6 ust. 1 lit. a i art. 7 ust. 3"],
    ),
    keywords: ["zdjęcia", "RODO", "publikacja", "wideo"],
    fields: [...parentLetterFields, rok],
    body: markup`
      ${letterToDirector}

      # ZGODA NA ROZPOWSZECHNIANIE WIZERUNKU
      Wyrażam zgodę na nieodpłatne rozpowszechnianie przez szkołę ({{szkola}}) wizerunku mojego dziecka
        ({{uczen}}, klasa {{klasa}}), utrwalonego na zajęciach, uroczystościach i wydarzeniach szkolnych
        w roku szkolnym {{rok}}. Zgoda obejmuje tylko zaznaczone miejsca publikacji:
      [ ] strona internetowa szkoły
      [ ] profile szkoły w mediach społecznościowych
      [ ] kronika, gazetka i tablice szkolne
      [ ] materiały informacyjne szkoły i prasa lokalna

      Przyjmuję do wiadomości, że:
      - zgoda jest dobrowolna, a jej brak nie wpływa na udział dziecka w zajęciach i wydarzeniach,
      - mogę ją w każdej chwili wycofać, co nie wpływa na zgodność z prawem wcześniejszych publikacji,
      - administratorem danych jest szkoła, która udostępnia szczegółowe informacje o ich
        przetwarzaniu.

      ${parentSignature}
    `,
  },
  {
    id: "zgoda-publikacja-prac",
    group: "zgody",
    title: "Zgoda na publikację prac dziecka z imieniem i nazwiskiem",
    description:
      "Pozwala pokazywać podpisane prace plastyczne, teksty i projekty dziecka na wystawach, w gazetce i na stronie szkoły.",
    audience: ["PARENT", "TEACHER", "HOMEROOM"],
    adjustToStatute: true,
    legal: legalBasis(["RODO", "art. 6 ust. 1 lit. a i art. 7 ust. 3"]),
    keywords: ["prace plastyczne", "wystawa", "konkurs"],
    fields: [...parentLetterFields, rok],
    body: markup`
      ${parentLetterHeader}

      # ZGODA NA PUBLIKACJĘ PRAC DZIECKA
      Wyrażam zgodę na nieodpłatne prezentowanie prac mojego dziecka ({{uczen}}, klasa {{klasa}}),
        z podaniem imienia, nazwiska i klasy, na wystawach, w gazetkach, w kronice i na stronie
        internetowej szkoły ({{szkola}}) w roku szkolnym {{rok}}.
      Zgoda obejmuje prace plastyczne, teksty i projekty przygotowane w szkole lub na szkolne zajęcia.
        Jest dobrowolna i mogę ją w każdej chwili wycofać; nie wpływa to na zgodność z prawem
        wcześniejszych publikacji.

      ${parentSignature}
    `,
  },
  {
    id: "zgoda-zajecia-dodatkowe",
    group: "zgody",
    title: "Zgoda na udział w zajęciach dodatkowych",
    description:
      "Zapis na zajęcia dodatkowe po lekcjach, na przykład na koło, z informacją, dokąd dziecko pójdzie po ich zakończeniu.",
    audience: ["PARENT", "TEACHER", "HOMEROOM"],
    adjustToStatute: true,
    keywords: ["koło", "zajęcia pozalekcyjne", "zapisy"],
    fields: [
      ...parentLetterFields,
      activity,
      optionalTemplateField("prowadzacy", "Prowadzący zajęcia"),
      templateField("termin_zajec", "Dzień i godziny zajęć"),
      selectTemplateField("powrot", "Po zajęciach dziecko", [
        "zostanie odebrane przez rodzica lub osobę upoważnioną",
        "wraca samodzielnie (zgodnie ze złożonym oświadczeniem)",
        "przechodzi pod opiekę świetlicy szkolnej",
      ]),
    ],
    body: markup`
      ${parentLetterHeader}

      # ZGODA NA UDZIAŁ W ZAJĘCIACH DODATKOWYCH
      Wyrażam zgodę na udział mojego dziecka ({{uczen}}, klasa {{klasa}}) w zajęciach „{{zajecia}}”.
        Organizuje je {{szkola}}, a prowadzi {{prowadzacy}}.
      Dzień i godziny zajęć: {{termin_zajec}}
      Po zajęciach dziecko {{powrot}}.

      O planowanych nieobecnościach dziecka będę informować osobę prowadzącą zajęcia.

      ${parentSignature}
    `,
  },
  {
    id: "rezygnacja-zajecia-dodatkowe",
    group: "oswiadczenia",
    title: "Rezygnacja z udziału w zajęciach dodatkowych",
    description:
      "Informacja, że od podanego dnia dziecko nie będzie chodzić na koło lub inne zajęcia nieobowiązkowe.",
    audience: ["PARENT", "TEACHER", "HOMEROOM"],
    adjustToStatute: true,
    messageReady: true,
    keywords: ["wypisanie", "koło"],
    fields: [
      ...parentLetterFields,
      activity,
      templateField("od", "Rezygnacja od dnia", "date"),
      optionalTemplateField("przyczyna", "Przyczyna (opcjonalnie)", "textarea"),
    ],
    body: markup`
      ${parentLetterHeader}

      # REZYGNACJA Z UDZIAŁU W ZAJĘCIACH DODATKOWYCH
      Informuję, że od {{od}} moje dziecko ({{uczen}}, klasa {{klasa}}) nie będzie uczestniczyć
        w zajęciach „{{zajecia}}”, które organizuje {{szkola}}.
      Przyczyna: {{przyczyna}}
      Dziękuję osobom prowadzącym za pracę z moim dzieckiem.

      ${parentSignature}
    `,
  },
  {
    id: "zgoda-pomoc-pp",
    group: "zgody",
    title: "Zgoda na objęcie dziecka pomocą psychologiczno-pedagogiczną",
    description:
      "Zgoda na pomoc psychologiczną lub pedagogiczną, którą proponuje szkoła, na przykład zajęcia logopedyczne, wyrównawcze lub rozwijające uzdolnienia.",
    audience: ["PARENT", "HOMEROOM", "SPECIALIST"],
    adjustToStatute: true,
    legal: legalBasis(
      "Korzystanie z pomocy psychologiczno-pedagogicznej jest dobrowolne i nieodpłatne.",
      ["PPP", "§ 3 i § 23 ust. 1–2"],
    ),
    keywords: ["PPP", "pedagog", "logopeda", "terapia"],
    fields: [
      ...parentLetterFields,
      selectTemplateField("forma", "Forma pomocy", [
        "zajęcia rozwijające uzdolnienia",
        "zajęcia dydaktyczno-wyrównawcze",
        "zajęcia korekcyjno-kompensacyjne",
        "zajęcia logopedyczne",
        "zajęcia rozwijające kompetencje emocjonalno-społeczne",
        "zajęcia rozwijające umiejętności uczenia się",
        "porady i konsultacje",
        "inna forma określona przez szkołę",
      ]),
      optionalTemplateField("okres", "Okres udzielania pomocy"),
    ],
    body: markup`
      ${letterToDirector}

      # ZGODA NA OBJĘCIE DZIECKA POMOCĄ PSYCHOLOGICZNO-PEDAGOGICZNĄ
      Wyrażam zgodę na objęcie mojego dziecka ({{uczen}}, klasa {{klasa}}) pomocą
        psychologiczno-pedagogiczną w formie: {{forma}} (okres: {{okres}}).

      Przyjmuję do wiadomości, że:
      - korzystanie z tej pomocy jest dobrowolne i nieodpłatne,
      - szkoła poinformuje mnie na piśmie o formach i okresie pomocy oraz o wymiarze godzin,
      - mogę w każdej chwili zrezygnować z pomocy, o czym zawiadomię dyrektora szkoły na piśmie.

      ${parentSignature}
    `,
  },
  {
    id: "zgoda-obserwacja-specjalisty",
    group: "zgody",
    title: "Zgoda na obserwację i rozpoznanie potrzeb przez specjalistę szkolnego",
    description:
      "Specjalista obserwuje dziecko podczas zajęć i rozmawia z nim, aby poznać jego potrzeby i zaproponować wsparcie.",
    audience: ["PARENT", "SPECIALIST"],
    adjustToStatute: true,
    legal: legalBasis(["PPP", "§ 3"]),
    keywords: ["psycholog", "pedagog", "diagnoza", "obserwacja"],
    fields: [
      ...parentLetterFields,
      selectTemplateField("specjalista", "Specjalista", [
        "pedagog szkolny",
        "psycholog szkolny",
        "pedagog specjalny",
        "logopeda",
        "terapeuta pedagogiczny",
      ]),
      templateField("zakres", "Cel obserwacji (uzgodniony z rodzicem)", "textarea"),
    ],
    body: markup`
      ${parentLetterHeader}

      # ZGODA NA OBSERWACJĘ I ROZPOZNANIE POTRZEB DZIECKA
      Wyrażam zgodę na obserwację mojego dziecka ({{uczen}}, klasa {{klasa}}) podczas zajęć i na
        rozmowę z nim. Przeprowadzi je specjalista ({{specjalista}}, {{szkola}}).
      Cel: {{zakres}}

      Specjalista omówi ze mną wnioski i proponowane wsparcie. Wyników nie otrzyma nikt inny, chyba że
        pozwalają na to przepisy prawa lub wyrażę na to zgodę.

      ${parentSignature}
    `,
  },
  {
    id: "zgoda-zawody-konkurs",
    group: "zgody",
    title: "Zgoda na udział w zawodach lub konkursie poza szkołą",
    description:
      "Zgoda na zawody, olimpiadę lub konkurs. Obejmuje regulamin oraz dane, które otrzyma organizator.",
    audience: ["PARENT", "TEACHER"],
    adjustToStatute: true,
    legal: legalBasis(["WYCIECZKI", "§ 8"], ["RODO", "art. 6 ust. 1 lit. a"]),
    keywords: ["olimpiada", "sport", "turniej"],
    fields: [
      ...parentLetterFields,
      templateField("wydarzenie", "Nazwa zawodów lub konkursu"),
      templateField("organizator", "Organizator"),
      templateField("termin", "Termin", "date"),
      templateField("miejsce", "Miejsce"),
      templateField("opiekun", "Opiekun z ramienia szkoły"),
    ],
    body: markup`
      ${parentLetterHeader}

      # ZGODA NA UDZIAŁ W ZAWODACH LUB KONKURSIE
      Wyrażam zgodę na udział mojego dziecka ({{uczen}}, klasa {{klasa}}, {{szkola}}) w wydarzeniu
        „{{wydarzenie}}”, które organizuje {{organizator}}. Wydarzenie odbędzie się {{termin}}
        (miejsce: {{miejsce}}). Opiekunem z ramienia szkoły jest {{opiekun}}.
      [ ] Znam regulamin wydarzenia i go akceptuję.
      [ ] Wyrażam zgodę na przekazanie organizatorowi danych dziecka, których wymaga regulamin:
        imienia, nazwiska, klasy i nazwy szkoły.
      [ ] Wyrażam zgodę na opublikowanie przez organizatora imienia, nazwiska i wyniku dziecka.

      ${parentSignature}
    `,
  },
  {
    id: "zgoda-kontrola-czystosci",
    group: "zgody",
    title: "Zgoda na kontrolę czystości skóry głowy dziecka",
    description:
      "Pozwala pielęgniarce szkolnej dyskretnie sprawdzić głowę dziecka, gdy w grupie pojawi się podejrzenie wszawicy.",
    audience: ["PARENT", "HOMEROOM"],
    adjustToStatute: true,
    keywords: ["wszawica", "higienistka", "pielęgniarka"],
    fields: [...parentLetterFields, rok],
    body: markup`
      ${parentLetterHeader}

      # ZGODA NA KONTROLĘ CZYSTOŚCI SKÓRY GŁOWY
      Wyrażam zgodę na to, aby w roku szkolnym {{rok}} pielęgniarka szkolna dyskretnie sprawdzała
        czystość skóry głowy mojego dziecka ({{uczen}}, klasa {{klasa}}), gdy w szkole ({{szkola}})
        pojawi się podejrzenie wszawicy.
      Kontrola odbywa się z poszanowaniem prywatności dziecka. Jej wynik poznaje tylko rodzic.

      ${parentSignature}
    `,
  },
  {
    id: "zgoda-samodzielne-przyjmowanie-leku",
    group: "oswiadczenia",
    title: "Wniosek o umożliwienie przyjmowania leku przez dziecko w szkole",
    description:
      "Podawanie leków podczas zajęć: prośba o ustalenie, jak dziecko przyjmuje lek. Szkoła rozpatruje ją według swojej procedury.",
    audience: ["PARENT", "HOMEROOM", "LEADERSHIP"],
    adjustToStatute: true,
    keywords: ["leki", "choroba przewlekła", "cukrzyca", "astma"],
    fields: [
      ...parentLetterFields,
      templateField("lek", "Nazwa leku i dawkowanie według zaleceń lekarza", "textarea"),
      templateField("pory", "Pora przyjmowania"),
      selectTemplateField("sposob", "Sposób", [
        "dziecko przyjmuje lek samodzielnie pod nadzorem dorosłego",
        "lek podaje osoba przeszkolona zgodnie z procedurą szkoły",
      ]),
      optionalTemplateField("zalaczniki", "Załączniki (np. zaświadczenie lekarskie)"),
    ],
    body: markup`
      ${letterToDirector}

      # WNIOSEK O UMOŻLIWIENIE PRZYJMOWANIA LEKU W SZKOLE
      Proszę o umożliwienie mojemu dziecku ({{uczen}}, klasa {{klasa}}) przyjmowania w szkole leku:
        {{lek}}
      Pora przyjmowania: {{pory}}. Proponowany sposób: {{sposob}}.

      Oświadczam, że lek przepisał lekarz, a podane informacje są aktualne. Zmiany zgłoszę niezwłocznie.
        Lek dostarczę w oryginalnym opakowaniu producenta.
      Załączniki: {{zalaczniki}}

      ${parentSignature}
    `,
  },
];
