/*
 * Holds the ready sentences for four areas of early education, as plain data for
 * assessmentPhraseSheet. That function takes one area and one level, lists the phrases of that
 * level as bullets, and puts the matching next sentence under the heading about further steps. The
 * wording reaches the document unchanged, so each string has to be a complete sentence that reads
 * well on its own after the pupil's name.
 */
import type { AssessmentArea } from "./assessmentPhraseSheet";

/**
 * Within an area, the sentences at the same position describe the same skill at each level: in
 * "polonistyczna" the second is about reading, from fluent reading of new texts, through short
 * texts, to reading by syllables. Add or remove a sentence at all three levels together, because
 * the counts must match: five each in the first three areas, four in "spoleczna". The ids end up
 * in document ids, and the library test expects ocena-opisowa-matematyczna-dobry and its siblings
 * when searching for "dodawanie", which is found through the keywords. A changed label needs a new
 * lower-case entry among the translations.
 */
export const knowledgeAreas: readonly AssessmentArea[] = [
  {
    id: "polonistyczna",
    label: "Edukacja polonistyczna",
    keywords: ["czytanie", "pisanie", "mówienie", "słuchanie"],
    phrases: {
      pelny: [
        "Wypowiada się płynnie i na temat, używa bogatego słownictwa, uważnie słucha innych i nawiązuje do ich słów.",
        "Czyta płynnie, wyraziście i ze zrozumieniem, także teksty, które widzi po raz pierwszy.",
        "Pisze czytelnie i starannie, samodzielnie układa zdania i krótkie, spójne teksty.",
        "Stosuje poznane zasady ortografii oraz samodzielnie wyszukuje i poprawia błędy.",
        "Często sięga po książki, ciekawie o nich opowiada, ocenia postępowanie bohaterów i wyciąga wnioski.",
      ],
      dobry: [
        "Wypowiada się zrozumiale, zwykle pełnymi zdaniami, słucha innych i odpowiada na pytania.",
        "Poprawnie czyta krótkie teksty i rozumie ich treść; pracuje nad płynnością.",
        "Pisze czytelnie, poprawnie przepisuje zdania, a krótkie teksty układa według podanego planu.",
        "Zna podstawowe zasady ortografii i zwykle je stosuje, a wskazane błędy potrafi poprawić.",
        "Zna omawiane lektury, wymienia ich bohaterów i najważniejsze wydarzenia oraz odnajduje w tekście potrzebne informacje.",
      ],
      wsparcie: [
        "Wypowiada się krótko; dzięki pytaniom nauczyciela rozwija wypowiedź i coraz dłużej słucha innych.",
        "Czyta sylabami krótkie, znane teksty, a ich treść lepiej rozumie, gdy czyta je dorosły.",
        "Przepisuje krótkie zdania i ćwiczy kształt liter; własne zdania zapisuje z pomocą nauczyciela.",
        "Poznaje podstawowe zasady ortografii i stosuje je, gdy ma przed sobą wzór.",
        "Słucha czytanych książek, a na pytania do tekstu odpowiada z pomocą ilustracji i nauczyciela.",
      ],
    },
    next: {
      pelny:
        "Warto rozwijać zainteresowania czytelnicze: sięgać po dłuższe książki, prowadzić dziennik lektur i pisać własne opowiadania.",
      dobry:
        "Przyda się codzienne głośne czytanie przez kilka minut i zapisywanie kilku zdań o przeczytanej książce.",
      wsparcie:
        "Pomoże codzienne, kilkuminutowe czytanie na zmianę z dorosłym, układanie wyrazów z liter i pochwała za wysiłek.",
    },
  },
  {
    id: "matematyczna",
    label: "Edukacja matematyczna",
    keywords: ["liczenie", "dodawanie", "zadania tekstowe", "figury"],
    phrases: {
      pelny: [
        "Sprawnie liczy w pamięci w zakresie przewidzianym dla klasy i wyjaśnia, jak otrzymuje wynik.",
        "Samodzielnie rozwiązuje zadania tekstowe, także złożone, i układa własne.",
        "Bezbłędnie odczytuje, zapisuje i porównuje liczby oraz dostrzega zależności między nimi.",
        "Pewnie posługuje się zegarem, kalendarzem i pieniędzmi, dokładnie mierzy i waży oraz wykonuje potrzebne obliczenia.",
        "Rozpoznaje figury geometryczne w różnych położeniach, starannie je rysuje i opisuje ich cechy.",
      ],
      dobry: [
        "Poprawnie liczy w zakresie przewidzianym dla klasy, a w trudniejszych przykładach pomaga sobie zapisem lub rysunkiem.",
        "Rozwiązuje proste zadania tekstowe i zapisuje potrzebne działania; w dłuższych zadaniach korzysta ze wskazówek.",
        "Odczytuje, zapisuje i porównuje liczby w poznanym zakresie, a pomyłki poprawia po ponownym sprawdzeniu.",
        "Odczytuje godziny i daty, liczy pieniądze oraz mierzy długość i masę; utrwala nazwy jednostek.",
        "Rozpoznaje i nazywa poznane figury geometryczne oraz rysuje je według wzoru.",
      ],
      wsparcie: [
        "Liczy na konkretach: dodaje i odejmuje z pomocą patyczków, klocków lub osi liczbowej.",
        "Rozwiązuje proste zadania tekstowe, gdy może przedstawić ich treść na rysunku lub za pomocą przedmiotów.",
        "Odczytuje i zapisuje mniejsze liczby, a porównuje je, układając przedmioty w zbiory.",
        "Z pomocą dorosłego odczytuje godziny, liczy monety i mierzy linijką; utrwala nazwy dni tygodnia i miesięcy.",
        "Wskazuje koło, kwadrat i trójkąt wśród przedmiotów z otoczenia, a inne figury poznaje w zabawie.",
      ],
    },
    next: {
      pelny: "Dobrym wyzwaniem będą łamigłówki, gry strategiczne i konkursy matematyczne.",
      dobry:
        "Sprawność w liczeniu poprawią krótkie ćwiczenia kilka razy w tygodniu, także podczas zakupów i gier planszowych.",
      wsparcie:
        "Przyda się krótkie, codzienne liczenie przedmiotów w zabawie z dorosłym, bez pośpiechu i z pochwałą za każdą próbę.",
    },
  },
  {
    id: "przyrodnicza",
    label: "Edukacja przyrodnicza",
    keywords: ["przyroda", "obserwacje", "zdrowie", "pory roku"],
    phrases: {
      pelny: [
        "Ma dużą wiedzę o roślinach i zwierzętach, wyjaśnia, czego potrzebują do życia i jak od siebie zależą.",
        "Samodzielnie prowadzi obserwacje i proste doświadczenia, zapisuje wyniki i wyciąga trafne wnioski.",
        "Z własnej inicjatywy dba o przyrodę: oszczędza wodę, segreguje odpady i zachęca do tego innych.",
        "Wie, jak dbać o zdrowie i bezpieczeństwo, stosuje tę wiedzę na co dzień i potrafi wezwać pomoc.",
        "Opisuje cechy pór roku i zjawiska pogodowe oraz odnajduje drogę w okolicy, także z pomocą planu.",
      ],
      dobry: [
        "Rozpoznaje i nazywa rośliny i zwierzęta z najbliższej okolicy oraz wie, czego potrzebują do życia.",
        "Uważnie obserwuje przyrodę, wykonuje proste doświadczenia według instrukcji i mówi, co zauważa.",
        "Wie, jak chronić przyrodę, i zwykle o tym pamięta, na przykład wyrzuca odpady do właściwych pojemników.",
        "Zna zasady higieny, zdrowego odżywiania i bezpiecznej drogi do szkoły oraz zwykle ich przestrzega.",
        "Nazywa pory roku i ich cechy, opisuje pogodę i orientuje się w okolicy szkoły.",
      ],
      wsparcie: [
        "Rozpoznaje najbardziej znane rośliny i zwierzęta, a nowe nazwy zapamiętuje dzięki ilustracjom i spacerom.",
        "Bierze udział w obserwacjach i doświadczeniach, a o tym, co widzi, mówi z pomocą pytań nauczyciela.",
        "Uczy się dbać o przyrodę; zachęcony/-a przez nauczyciela podlewa rośliny i segreguje odpady.",
        "Poznaje zasady dbania o zdrowie i bezpieczeństwo oraz stosuje je, gdy dorosły o nich przypomni.",
        "Z pomocą ilustracji nazywa pory roku i opisuje pogodę; uczy się orientować w budynku i otoczeniu szkoły.",
      ],
    },
    next: {
      pelny:
        "Ciekawość świata rozwiną własne doświadczenia, dziennik obserwacji i książki popularnonaukowe.",
      dobry:
        "Wiedzę poszerzą wspólne spacery, podczas których można nazywać rośliny, zwierzęta i zjawiska pogodowe.",
      wsparcie:
        "Pomogą krótkie, codzienne rozmowy z dorosłym o pogodzie i przyrodzie za oknem oraz opieka nad własną rośliną.",
    },
  },
  {
    id: "spoleczna",
    label: "Edukacja społeczna",
    keywords: ["współpraca", "zasady", "tradycje", "emocje"],
    phrases: {
      pelny: [
        "Zgodnie współpracuje w grupie, dzieli się zadaniami i pomaga innym doprowadzić wspólną pracę do końca.",
        "Zna zasady dobrego zachowania i stosuje je w różnych sytuacjach, także poza szkołą.",
        "Ciekawie opowiada o swojej miejscowości, regionie i tradycjach, zna symbole narodowe i okazuje im szacunek.",
        "Trafnie nazywa emocje swoje i innych, a spory rozwiązuje w spokojnej rozmowie.",
      ],
      dobry: [
        "Współpracuje w grupie i wykonuje swoją część zadania; uczy się uwzględniać pomysły innych.",
        "Na ogół stosuje zasady dobrego zachowania; czasem wystarcza krótkie przypomnienie.",
        "Zna nazwę swojej miejscowości i regionu, rozpoznaje symbole narodowe i wymienia najważniejsze tradycje.",
        "Nazywa podstawowe emocje i stara się rozwiązywać spory rozmową, a w trudniejszych prosi o pomoc dorosłego.",
      ],
      wsparcie: [
        "Uczy się współpracować; najlepiej radzi sobie w parze, z jasno określonym zadaniem.",
        "Poznaje zasady dobrego zachowania i stosuje je, gdy nauczyciel wcześniej o nich przypomni.",
        "Z pomocą ilustracji rozpoznaje symbole narodowe, utrwala nazwę swojej miejscowości i poznaje jej tradycje.",
        "W sporach potrzebuje pomocy dorosłego; uczy się nazywać emocje i szukać porozumienia.",
      ],
    },
    next: {
      pelny: "Kolejnym krokiem może być kierowanie pracą grupy i mały projekt o historii okolicy.",
      dobry:
        "Przydadzą się gry zespołowe i rozmowy o tym, co czują inni, a także wspólne poznawanie okolicy i jej tradycji.",
      wsparcie:
        "Pomogą krótkie zabawy w parach, codzienna rozmowa z dorosłym o emocjach i docenianie zgodnej współpracy.",
    },
  },
];
