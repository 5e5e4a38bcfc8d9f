import type { PlanTexts } from "../PlanTexts";

export const plans = {
  "wf-zdrowie": {
    title: "Rozgrzewka według własnego planu",
    goals: [
      "Uczeń wyjaśnia, po co ciału rozgrzewka.",
      "Uczeń układa rozgrzewkę we właściwej kolejności.",
      "Uczeń bezpiecznie prowadzi ćwiczenie dla grupy.",
    ],
    successCriteria: [
      "Dobieram ćwiczenia do sportu, który potem uprawiam.",
      "Zwalniam, gdy ciało daje mi sygnał, że ma dość.",
    ],
    materials: ["Skakanki i piłki", "Pachołki", "Stoper"],
    flow: [
      "Poproś o spokojny skłon i zapamiętanie, dokąd sięgają dłonie; ten sam skłon wróci na koniec lekcji.",
      "Prowadź rozgrzewkę od marszu do podskoków i przy każdym ćwiczeniu pytaj, którą część ciała budzi.",
      "Cztery stacje po trzy minuty: skakanka, slalom, rzuty do celu, podpór; między nimi minuta oddechu.",
      "Grupy losują sport, w trzy minuty układają do niego rozgrzewkę i prowadzą ją dla sąsiadów.",
      "Powtórzcie w kole skłon z początku lekcji i porównajcie, co się zmieniło.",
    ],
    activities: [
      "Rozgrzewka z talii kart: kolor wybiera ćwiczenie, a liczba powtórzenia.",
      "Cień: jedna osoba się porusza, druga odbija każdy jej ruch.",
      "Przerwa w ruchu: klasa układa dwuminutowy zestaw dla młodszych uczniów.",
    ],
    worksheet: [
      "Ułóż od najspokojniejszego: sprint, trucht, krążenia ramion, marsz.",
      "Dobierz po dwa ćwiczenia rozgrzewające do pływania, piłki nożnej i skoku w dal.",
      "Zapisz w tabeli tygodnia, kiedy się ruszasz, i podkreśl dzień, w którym przyda się spacer.",
    ],
    homework: [
      "Zrób pięciominutową rozgrzewkę z kimś z domu.",
      "Przez tydzień zapisuj minuty ruchu i zaznacz dni, w których uzbierało się co najmniej 60.",
      "Ułóż trzy krótkie treningi na tydzień i napisz, po czym po miesiącu poznasz postęp.",
    ],
    offline:
      "Każda osoba pokazuje jeden ruch, a klasa powtarza go w kole; nagranie nie jest potrzebne.",
    differentiation: [
      "Zaproponuj wolniejsze tempo i ćwiczenie przy ścianie lub w parze.",
      "Niech uczeń sam znajdzie tempo, przy którym w biegu można jeszcze rozmawiać.",
      "Powierz prowadzenie stacji i poprawianie techniki bez oceniania osób.",
    ],
    keywords: "rozgrzewka, aktywność fizyczna, zdrowie, ćwiczenia, trening, wychowanie fizyczne",
  },
  wychowawcza: {
    title: "Umowa klasowa, która działa",
    goals: [
      "Uczeń mówi, czego potrzebuje, żeby dobrze czuć się w klasie.",
      "Uczeń współtworzy zasady i uzasadnia swoje propozycje.",
      "Uczeń przyjmuje decyzję grupy, nawet gdy głosował inaczej.",
    ],
    successCriteria: [
      "Formułuję zasadę tak, że da się sprawdzić, czy jej przestrzegamy.",
      "Słucham do końca, zanim odpowiem.",
    ],
    materials: ["Karteczki i kropki samoprzylepne", "Arkusz na umowę", "Talia kart"],
    flow: [
      "Zagrajcie w karty według reguł, które zmieniasz bez zapowiedzi, i zapytaj, co było w tym najgorsze.",
      "Każdy pisze anonimowo, co pomaga mu w klasie, a co przeszkadza; wspólnie połączcie podobne kartki.",
      "Grupy zamieniają kartki w zasady bez słowa „nie” i dopisują, po czym poznać, że zasada działa.",
      "Klasa wybiera kropkami pięć zasad i przy każdej ustala, co robimy, gdy ktoś o niej zapomni.",
      "Podpiszcie umowę, wybierzcie dzień jej przeglądu i osoby, które o nim przypomną.",
    ],
    activities: [
      "Minuta wdzięczności: na koniec tygodnia trzy osoby dziękują komuś za konkretną rzecz.",
      "Most z gazet i taśmy: zespół buduje w ciszy, a potem omawia, kto jak pomagał.",
      "Skrzynka spraw: kartki z problemami omawiane raz w tygodniu w kręgu.",
    ],
    worksheet: [
      "Zamień zakazy na zasady: „nie krzycz”, „nie spóźniaj się”, „nie wyśmiewaj”.",
      "Dopisz do zasady „słuchamy się nawzajem” trzy zachowania, które można zobaczyć.",
      "Opisz sytuację, w której dobra zasada pomogła komuś, kto sam bał się odezwać.",
    ],
    homework: [
      "Zapytaj kogoś w domu o zasadę z jego klasy i oceń, czy przydałaby się dzisiaj.",
      "Ułóż trzy zasady klasowego czatu i zaznacz tę, której najtrudniej dotrzymać.",
      "Zaplanuj, jak sprawdzić po miesiącu, czy umowa działa: ułóż trzy pytania i sposób zebrania odpowiedzi.",
    ],
    offline: "Głosujcie guzikami wrzucanymi do kubków podpisanych zasadami.",
    differentiation: [
      "Daj początek zdania: „Dobrze mi się uczy, gdy…”.",
      "Sprawdźcie, czy zasada dotyczy także nauczycieli.",
      "Powierz prowadzenie rozmowy i pilnowanie, by odezwał się każdy, kto chce.",
    ],
    keywords: "kontrakt klasowy, zasady, integracja, współpraca, godzina wychowawcza, relacje",
  },
  "wych-emocje": {
    title: "Stres przed sprawdzianem: co pomaga?",
    goals: [
      "Uczeń rozpoznaje u siebie objawy stresu.",
      "Uczeń poznaje i wypróbowuje trzy sposoby na napięcie.",
      "Uczeń wie, do kogo w szkole zwrócić się po pomoc.",
    ],
    successCriteria: [
      "Nazywam to, co czuję, zanim zacznę działać.",
      "Wybieram sposób, który pomaga mnie, a nie ten, który jest modny.",
    ],
    materials: [
      "Zarys postaci na dużym arkuszu",
      "Karteczki dla każdego",
      "Adresy pomocy: pedagog, psycholog, telefon 116 111",
    ],
    flow: [
      "Opowiedz o własnym stresie przed ważnym dniem i zapytaj, gdzie w ciele czuje się go najwcześniej.",
      "Uczniowie przyklejają na zarysie postaci objawy stresu i oddzielają mobilizujące od blokujących.",
      "Trzy stacje: oddech z dłuższym wydechem, plan powtórki na trzy dni, rozmowa ze sobą jak z przyjacielem.",
      "Przeczytaj list Kuby, który uczy się dopiero w noc przed sprawdzianem; pary piszą mu dwie rady.",
      "Każdy zapisuje dla siebie jeden sposób na ten tydzień i nazwisko dorosłego, któremu ufa.",
    ],
    activities: [
      "Słoik spokoju: pomysły klasy na kartkach, z których można losować przed trudnym dniem.",
      "Gość na lekcji: pedagog lub psycholog odpowiada na anonimowe pytania.",
      "Spacer w parach z pytaniem „co ostatnio Ci się udało?”.",
    ],
    worksheet: [
      "Zaznacz w skali od 0 do 10 swój stres przed sprawdzianem, występem i wizytą u dentysty.",
      "Zamień myśl „na pewno mi się nie uda” na zdanie, które jest prawdziwe i pomaga.",
      "Rozłóż powtórkę czterech tematów na trzy dni po 30 minut i zaplanuj przerwy.",
    ],
    homework: [
      "Wypróbuj wieczorem pięć spokojnych oddechów i zapisz, co się zmieniło.",
      "Przez trzy dni notuj, kiedy pojawia się stres i co choć trochę pomaga.",
      "Przygotuj dla młodszej klasy jednostronicowy poradnik „Dzień przed sprawdzianem”.",
    ],
    offline:
      "Wystarczą okno i minuta ciszy: pięć rzeczy widzę, cztery słyszę, trzy czuję pod palcami.",
    differentiation: [
      "Pozwól pisać lub rysować zamiast mówić i nie dopytuj o szczegóły.",
      "Podzielcie sposoby na te przed sprawdzianem i te w jego trakcie.",
      "Narysujcie wykres: kiedy stres pomaga, a od kiedy jest go za dużo?",
    ],
    keywords:
      "emocje, stres, sprawdzian, radzenie sobie ze stresem, pomoc psychologiczna, odpoczynek",
  },
} satisfies Record<string, PlanTexts>;
